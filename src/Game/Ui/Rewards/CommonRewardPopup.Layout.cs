/*
 * Builds the reward band, which holds both a row of five fixed cells and a grid, and sizes it.
 * Layout gives the band no height; Fit must set it for each list.
 */
namespace Nivra.Game;

public sealed partial class CommonRewardPopup
{
    const float Cell = 112;

    readonly RewardCell[] cells = [new(), new(), new(), new(), new()];
    Node shown = null!, band = null!, row = null!;
    Grid<DropItem_Info, RewardCell> grid = null!;
    Label heading = null!, information = null!;

    protected override void Layout(Node root)
    {
        root.Add(Over(shown = Group(Place.Fill(),
            Pressable(Place.Fill(), Leave),
            Glory(Place.At(0, 96, 1000, 1000)),
            band = Group(Place.At(0, 0, Stage.Width, 0),
                Picture("panels/band", Place.Fill()),
                Ribbon("", Place.TopMiddle(0, -100, 560, 160), out heading),
                row = Row(Place.Top(Cell, down: 88), gap: 16, parts: [.. cells.Select(cell => cell.Node)]),
                grid = Grid<DropItem_Info, RewardCell>(Place.Fill(48, 80, 48, 56), Fixed, new(Cell, Cell)),
                information = Text("", Place.Bottom(32, up: 16), Style.Small, color: Style.Gold)),
            CloseHint(144, Texts.TouchBeside))));
        // A press on the grid's content leaves too, as one beside the band does.
        grid.Content.Add(Pressable(Place.Fill(), Leave));
    }

    /// <summary>One row, or as many as fit on the screen.</summary>
    void Fit(int count)
    {
        // Rounds up: 7 rewards need (7 + 4) / 5 = 2 rows, so 88 + 2 * 120 + 56 = 384 high. From 21
        // rewards on it stays at five rows, and the grid scrolls.
        var rows = Math.Min(5, (count + Fixed - 1) / Fixed);
        band.Resize(Stage.Width, 88 + rows * (Cell + 8) + 56);
    }
}
