namespace Nivra.Game;

/// <summary>What may be in something, each with its chance.</summary>
public sealed class ItemRatePopup : baseUI
{
    Grid<DropItem_Info, ItemRateCell> grid = null!;

    protected override void Layout(Node root) => root.Add(Popup(Texts.Chances, 640, 832, Leave,
        Panel(Place.Fill(), grid = ItemBoxInfoPopup.Chances())));

    public override void Sample() => Apply([new(REWARD_ITEM_TYPE.GOLD, 0, 100) { DropRate = 62.5f }, new(REWARD_ITEM_TYPE.CARD, 1102, 1) { DropRate = .0375f }]);

    public void Apply(IReadOnlyList<DropItem_Info> drops)
    {
        grid.Show(drops);
        grid.GoTo(0);
        OnEnter();
    }
}
