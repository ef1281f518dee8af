/*
 * Lays the banner strip and the buttons over the page of the chosen banner; Layout must have run
 * before Apply or OnReveal, which use these nodes.
 */
namespace Nivra.Game;

public sealed partial class SummonListUI
{
    readonly SummonInfo page = new();
    Grid<summon_Info, SummonSlotCell> listView = null!;
    Node exitBtn = null!, more = null!;

    protected override void Layout(Node root)
    {
        root.Add(
            page.At(Place.Fill(bottom: Style.Menu)),
            listView = new Grid<summon_Info, SummonSlotCell>(Axes.Horizontal)
            {
                CellSize = new(216, 124), Gap = new(8), Before = 12, After = 12, Chosen = MovePageIndex, Scrolled = ShowWayOn,
            }.At(Place.Top(132, down: 76)),
            more = IconButton("buttons/arrow_right", Place.TopRight(8, 110, 64, 64), GoOn),
            exitBtn = new Ways(Leave));
        // As a child of more, the dot comes and goes with it in ShowWayOn.
        more.Add(Picture("marks/red_dot", Place.TopRight(-4, -4, 28, 28)));
    }
}
