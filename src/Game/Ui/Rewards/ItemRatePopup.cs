/*
 * Lists drops with their chances in a grid of four columns and fits the box to the number of rows.
 * Apply uses the general title, while a derived popup calls Show with its own; both fill the grid
 * before the popup is entered.
 */
namespace Nivra.Game;

/// <summary>What may be in something, each with its chance. As high as its contents, until they have to be scrolled.</summary>
public class ItemRatePopup : baseUI
{
    const int Columns = 4, MostRows = 5;
    const float Width = 640, Row = 144;

    Grid<DropItem_Info, ItemRateCell> grid = null!;
    Label name = null!;
    Node box = null!;

    protected override void Layout(Node root)
    {
        root.Add(Popup(out box, out name, Width, 0, Leave,
            Panel(Place.Fill(),
                grid = Grid<DropItem_Info, ItemRateCell>(Place.Fill(8, 4, 8, 4), Columns, new(128, Row), Style.Gap))));
    }

    public override void Sample() => Apply(
    [
        new(REWARD_ITEM_TYPE.GOLD, 0, 100) { DropRate = 62.5f },
        new(REWARD_ITEM_TYPE.CARD, 1102, 1) { DropRate = .0375f },
    ]);

    public void Apply(IReadOnlyList<DropItem_Info> drops) => Show(StringTBL.GetData(Texts.Chances), drops);

    protected void Show(string title, IReadOnlyList<DropItem_Info> drops)
    {
        name.Text = title;
        // Rounds up: 9 drops need (9 + 3) / 4 = 3 rows. An empty list keeps one row, and more than
        // 20 drops scroll within five.
        var rows = Math.Clamp((drops.Count + Columns - 1) / Columns, 1, MostRows);
        box.Resize(Width, 112 + rows * (Row + Style.Gap));
        grid.Show(drops);
        grid.GoTo(0);
        OnEnter();
    }
}
