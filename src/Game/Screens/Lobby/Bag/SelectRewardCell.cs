namespace Nivra.Game;

/// <summary>
/// One thing in a box with a choice: how many of it to take. The popup around decides whether there are enough boxes.
/// </summary>
public sealed class SelectRewardCell : Cell<DropItem_Info>
{
    readonly UI_ItemInfo itemInfo = new();
    readonly Label text_UseCount;
    readonly Slider slider;

    public SelectRewardCell() => Node.Add(
        itemInfo.At(Place.TopMiddle(0, 0, 112, 112)),
        IconButton("buttons/minus", Place.TopLeft(12, 116, 48, 48), () => Change(-1)),
        text_UseCount = Strong("", Place.Top(48, down: 116, side: 60)),
        IconButton("buttons/plus", Place.TopRight(12, 116, 48, 48), () => Change(1)),
        slider = Slide(Place.Top(20, down: 184, side: 28), to => Change((long)to - Item.nSelectCount), whole: true, knob: 40));

    public override void Show(DropItem_Info entry)
    {
        itemInfo.SetUp(entry);
        text_UseCount.Text = UIUtil.GetValueToString(entry.nSelectCount);
        text_UseCount.Color = entry.nSelectCount > 0 ? Style.Gold : Style.Faint;
        slider.SetRange(0, entry.nSelectMaxCount, entry.nSelectCount);
    }

    void Change(long by) => Node.Tell<IChooseRewards>(owner => owner.SetSelectUpdate(Index, by));
}

/// <summary>Whoever shows a choice of rewards.</summary>
public interface IChooseRewards
{
    void SetSelectUpdate(int index, long by);
}
