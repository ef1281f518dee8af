namespace Nivra.Game;

/// <summary>
/// One thing in a box with a choice: how many of it to take. The popup around decides whether there are enough boxes.
/// </summary>
public sealed class SelectRewardCell : Cell<DropItem_Info>
{
    readonly UI_ItemInfo itemInfo = new();
    readonly Label text_UseCount;

    public SelectRewardCell() => Node.Add(
        itemInfo.At(Place.TopMiddle(0, 0, 112, 112)),
        IconButton("buttons/minus", Place.BottomLeft(4, 0, 52, 52), () => Change(-1)),
        text_UseCount = Strong("", Place.Bottom(52, side: 52)),
        IconButton("buttons/plus", Place.BottomRight(4, 0, 52, 52), () => Change(1)));

    public override void Show(DropItem_Info entry)
    {
        itemInfo.SetUp(entry);
        text_UseCount.Text = UIUtil.GetValueToString(entry.nSelectCount);
    }

    void Change(long by) => Node.Tell<IChooseRewards>(owner => owner.SetSelectUpdate(Index, by));
}

/// <summary>Whoever shows a choice of rewards.</summary>
public interface IChooseRewards
{
    void SetSelectUpdate(int index, long by);
}
