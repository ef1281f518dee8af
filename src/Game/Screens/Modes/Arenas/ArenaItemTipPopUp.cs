namespace Nivra.Game;

/// <summary>Shows what is in a box beside it, until the next press.</summary>
public sealed class ArenaItemTipPopUp : baseUI, IUpdate
{
    const int Most = 4;

    readonly RewardRow items = new(Most);
    Node box = null!;

    protected override void Layout(Node root)
    {
        root.Add(box = Group(default, Picture("panels/tooltip", Place.Fill()), items.At(Place.Fill(20, 20, 20, 20))));
        box.Touchable = false;
        box.Attach(new Arrival());
    }

    public override void Sample() => Apply(Stage.Scene, [new(REWARD_ITEM_TYPE.GOLD, 0, 1200), new(REWARD_ITEM_TYPE.RUBY, 0, 30)]);

    public void Apply(Node target, IReadOnlyList<DropItem_Info> itemInfos)
    {
        OnEnter();
        items.Show(itemInfos);
        box.Resize(Math.Min(Most, itemInfos.Count) * 128 + 24, 152);
        box.MoveToCanvas(ToolTipUI.Beside(target.Center, box.Size));
    }

    public void Update()
    {
        if (Pointer.IsDown || Pointer.JustPressed) Node.Hide();
    }
}
