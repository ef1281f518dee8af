/*
 * Runs the mission screen, either with tabs for daily, weekly and achievement missions or as the
 * guide with its pages. Apply sets the mode and opens it; from then on OnReveal redraws everything
 * from uiType, the chosen tab, selectTab and focus. Handlers change those fields and then call
 * Turn. Claims go to the server through NetManager, and Taken redraws the page when the answer is
 * good.
 */
namespace Nivra.Game;

public enum MissionUIType { Main, Guide }

/// <summary>What there is to do today, this week and some day; or page by page what a new player should have seen.</summary>
public sealed partial class MissionUI : baseUI
{
    /// <summary>
    /// In the order of the captions given to Tabs in Layout, as category.Selected is the index into
    /// both.
    /// </summary>
    static readonly MissionCategory[] tabs = [MissionCategory.Daily, MissionCategory.Weekly, MissionCategory.Achievement];

    MissionUIType uiType;

    /// <summary>Page of the guide on show, and a mission that stands first in it.</summary>
    int selectTab = 1, focus = -1;

    static MissionManager Missions => MissionManager.I;

    /// <summary>
    /// The missions are loaded first, and the screen opens from the callback; the lobby scene must
    /// exist by then.
    /// </summary>
    public override void Sample() => GlobalUI.Get<TopbarUI>().mainscene!.LoadMissionList(() => Apply(MissionUIType.Main));

    /// <summary>
    /// Clears focus, so a mission that was put first on an earlier visit does not stay there.
    /// </summary>
    public void Apply(MissionUIType type)
    {
        (uiType, focus) = (type, -1);
        category.Selected = 0;
        // The guide opens at the current mission's page, or at the last open page when there is no
        // current mission.
        if (type == MissionUIType.Guide) selectTab = Missions.GetCurrentGuideMission()?.guideLevel ?? Missions.guideMaxLevel;
        list.GoTo(0);
        Open();
        // Levels count from 1 and places in the grid from 0, hence the step down.
        guideTabs.GoTo(selectTab - 1, .5f);
    }

    protected internal override void OnReturn()
    {
        // Missions may have moved on while another screen was open, so they are loaded again
        // before drawing. Without a lobby scene nothing is reloaded.
        if (GlobalUI.Get<TopbarUI>().mainscene is { } lobby) this.Run(lobby.LoadMissions(OnReveal));
    }

    /// <summary>Opens the guide where a mission stands.</summary>
    public void ForceGuideMissionPage(int mission)
    {
        // An id that the guide table does not know leaves the page as it is.
        selectTab = GuideMissionTBL.GetData(mission)?.level ?? selectTab;
        focus = mission;
        Turn();
    }

    protected internal override void OnReveal()
    {
        var guide = uiType == MissionUIType.Guide;
        (category.Node.On, guideTabs.Node.On, guideMain.Node.On) = (!guide, guide, guide);
        if (guide) ShowGuide();
        else ShowCategory();
    }

    void ShowCategory()
    {
        var shown = tabs[category.Selected];
        title.Text = StringTBL.GetData(shown switch
        {
            MissionCategory.Daily => Texts.DailyMissions,
            MissionCategory.Weekly => Texts.WeeklyMissions,
            _ => Texts.Achievements,
        });
        var missions = Missions.GetMissionList(shown);
        points.Node.On = shown != MissionCategory.Achievement;
        if (points.Node.On) points.Show(shown);
        // With points the list starts at 72 + 188 + 16 = 276, otherwise at 88, just below the
        // tabs.
        Room(points.Node.On ? 72 + MissionPoints.Height + 16 : 88);
        list.Show(missions);
        // Waits counts only while the points are on show; on the achievements tab it still holds
        // the answer for an earlier tab.
        Ready(missions.Exists(mission => mission.state == MissionState.Reward) || points.Node.On && points.Waits);
    }

    void ShowGuide()
    {
        title.Text = StringTBL.GetData(Texts.GuideMissions);
        points.Node.Hide();
        guideTabs.Show([.. Enumerable.Range(1, GuideMissionTBL.GetGuideLevelCount())]);
        // The cells ask Selected while they draw, so it is set before Refresh has them drawn
        // again.
        guideTabs.Selected = selectTab - 1;
        guideTabs.Refresh();
        // The first mission of a page is its main one and the rest go into the list. An empty page
        // ends here, and list and button keep what they had.
        if (Missions.GetGuideMissionList(selectTab) is not [var main, .. var missions]) return;
        Ready(missions.Exists(mission => mission.state == MissionState.Reward) || main.state == MissionState.Reward);
        guideMain.Show([main]);
        // Comes to 216, where the main mission ends: 72 from the top and 128 + 16 high.
        Room(80 + 136);
        // False sorts before true, so the mission in focus comes first and the others keep their
        // order. With focus at -1 no mission is meant to match.
        list.Show([.. missions.OrderBy(mission => mission.index != focus)]);
    }

    /// <summary>
    /// The button and its badge go together: it is lit just when something can be claimed.
    /// </summary>
    void Ready(bool waits)
    {
        allReceiveBtn.SetButtonActive(waits);
        allReceiveBtn.SetButtonNotifyCation(waits);
    }

    /// <summary>
    /// A locked page is not opened. Instead, the page before it is searched for a mission that
    /// leads on to another, and the message names that mission. If none is found, the press does
    /// nothing.
    /// </summary>
    void SelectGuide(int level)
    {
        if (level <= Missions.guideMaxLevel)
        {
            (selectTab, focus) = (level, -1);
            Turn();
        }
        else if (GuideMissionTBL.GetDataList(level - 1).Find(mission => mission.next_mission > 0) is { } last
            && Missions.GetMissionData(last.ReferenceID) is { } before)
            GlobalUI.ShowShortMessage(Say(Texts.OpenedByStage, before.titleText));
    }

    // ---- rewards ----

    MissionCategory Asked => uiType == MissionUIType.Guide ? MissionCategory.Guide : tabs[category.Selected];

    /// <summary>
    /// The category goes along with the id, taken from the tab that is open at the press.
    /// </summary>
    void OnClickReward(int mission) => NetManager.MissionReward(Asked, mission, Taken);

    /// <summary>
    /// For the guide the highest open level is sent too; the other categories send 0.
    /// </summary>
    void OnClickAllReceiveMission() =>
        NetManager.MissionRewardAll(Asked, uiType == MissionUIType.Guide ? Missions.guideMaxLevel : 0, Taken);

    void Taken(bool worked)
    {
        // The answer can arrive after the screen was closed, and then there is nothing to redraw.
        if (!worked || !isActiveUI) return;
        // The mission in focus may be the one just claimed, so the page returns to its usual
        // order.
        focus = -1;
        Turn();
    }

    // What the tutorial points at.
    /// <summary>With other rewards beside it, the button that brings them all.</summary>
    public Node? GetGuideMissionCellCurrButtonRectTransform(int mission) =>
        list.Items.Count(other => other.state == MissionState.Reward) > 1 ? allReceiveBtn
        : list.Cells.FirstOrDefault(cell => cell.Node.On && cell.Item.index == mission)?.GetCurrentButtonRectTransform();

    public Node TutoHomeRect => Node.GetBelow<Ways>()!.Home;
}
