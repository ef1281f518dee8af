namespace Nivra.Game;

/// <summary>The contents of an item box, each with its share of all chances.</summary>
public sealed class ItemBoxInfoPopup : baseUI
{
    Grid<DropItem_Info, ItemRateCell> grid = null!;
    Label name = null!;

    protected override void Layout(Node root) => root.Add(Popup(out name, 640, 832, Leave, Panel(Place.Fill(), grid = Chances())));

    public override void Sample() => Apply(ItemTBL.All.Find(item => item.MainCategory == ITEM_CATEGORY.RANDOM_BOX)?.ReferenceID ?? 0);

    public void Apply(int item)
    {
        var row = ItemTBL.GetData(item);
        name.Text = row == null ? "" : StringTBL.GetData(row.NameID);
        grid.Show(row == null ? [] : Rewards.ChancesOf(row.CategoryValue));
        grid.GoTo(0);
        OnEnter();
    }

    /// <summary>Four in a row, with room for the chance below each.</summary>
    public static Grid<DropItem_Info, ItemRateCell> Chances() =>
        Grid<DropItem_Info, ItemRateCell>(Place.Fill(8, 4, 8, 4), 4, new(128, 144), Style.Gap);
}
