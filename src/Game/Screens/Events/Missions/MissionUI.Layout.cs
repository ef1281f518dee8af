/*
 * Builds the parts for both faces of the mission screen at once: tabs and points for the usual
 * missions, page tabs and a main mission for the guide. They overlap at the top, and OnReveal
 * decides which are on. The list below serves both and is moved by Room.
 */
namespace Nivra.Game;

public sealed partial class MissionUI
{
    readonly MissionPoints points = new();
    Tabs category = null!;
    /// <summary>
    /// The guide's main mission has a grid of its own, so it stays in place while the others
    /// scroll.
    /// </summary>
    Grid<MissionData, MissionCell> list = null!, guideMain = null!;
    Grid<int, MissionTabCell> guideTabs = null!;
    UI_Button allReceiveBtn = null!;
    Label title = null!;

    protected override void Layout(Node root)
    {
        root.Add(Page(out title, this, parts: [
            category = Tabs(Place.Top(72, side: 16), _ => Turn(), Texts.Today, Texts.ThisWeek, Texts.Achievements)
                .Marked(eIssueMarkMenuType.Mission_Daily, eIssueMarkMenuType.Mission_Weekly, eIssueMarkMenuType.Mission_Achieve),
            points.At(Place.Top(MissionPoints.Height, down: 72, side: 16)),
            guideTabs = new Grid<int, MissionTabCell>(Axes.Horizontal)
            {
                CellSize = new(112, 64), Gap = new(8), Before = 16, After = 16, Chosen = SelectGuide,
            }.At(Place.Top(72)),
            guideMain = List<MissionData, MissionCell>(
                Place.Top(MissionCell.Height + 16, down: 72, side: 16), MissionCell.Height),
            list = List<MissionData, MissionCell>(Place.Fill(), MissionCell.Height),
            Picture("panels/bottom_bar", Place.Bottom(116)),
            allReceiveBtn = Button(Texts.ClaimAll, Verb.Claim, Place.BottomMiddle(0, 14, 360, 80), OnClickAllReceiveMission)
                .WhenGrey(Texts.NothingToClaim)]));
        // Cells and point presents alike send a mission's id, so one handler can claim them all.
        list.Chosen = guideMain.Chosen = points.Chosen = OnClickReward;
    }

    /// <summary>
    /// Fills the list for the new page before it goes back to the top. OnReveal alone keeps the
    /// scroll position out of it, which suits a mere refresh.
    /// </summary>
    void Turn()
    {
        OnReveal();
        list.GoTo(0);
    }

    /// <summary>The list begins below what stands above it.</summary>
    void Room(float above) => list.Node.Place = Place.Fill(left: 16, top: above, right: 16, bottom: 116);
}
