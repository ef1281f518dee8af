/*
 * Lists an event's missions and claims their rewards, one by one or all together. OnReturn fetches
 * the missions and refreshes the screen, and Arrived does the same and scrolls to the top.
 * OnReveal sorts the missions, picks the banner and colours by the first of them, and sets the
 * claim button by whether a reward waits. Both kinds of claim end in Begin.
 */
namespace Nivra.Game;

/// <summary>What there is to do for an event.</summary>
public sealed class EventMissionUI : EventPartUI
{
    /// <summary>The banner of an event that thanks for purchases.</summary>
    const int PatronsBanner = 102;

    static readonly Color patronsAccent = new(0xFE, 0x8A, 0xCC), usualAccent = new(0xFE, 0xE4, 0x8A);

    Grid<MissionData, MissionCell> list = null!;
    Label titleText = null!, amount = null!, note = null!;
    Image picture = null!;
    Node m_BenefitObj = null!;
    UI_Button recevieBtn = null!;

    protected override void Layout(Node root)
    {
        root.Add(Page(out titleText, this, scene: "places/festival", parts: [
            Dusk(1080),
            Glimpse(Place.Top(224, side: 16), "masks/shop", out picture,
                m_BenefitObj = Group(Place.TopLeft(24, 32, 340, 104),
                    Picture("panels/dark_panel", Place.Fill()),
                    Text(Texts.SupportSoFar, Place.Top(40, down: 12, side: 16)),
                    amount = Strong("", Place.Bottom(44, up: 12, side: 16))),
                RemainTime(Place.BottomLeft(24, 20, 340, 36), hasCaption: true)),
            note = Text(Texts.DailyGoneAtMidnight, Place.Top(28, down: 230, side: 16), Style.Small),
            list = List<MissionData, MissionCell>(Place.Fill(16, 264, 16, 116), MissionCell.Height),
            Picture("panels/bottom_bar", Place.Bottom(116)),
            recevieBtn = Button(Texts.ClaimAll, Verb.Claim, Place.BottomMiddle(0, 14, 400, 80), OnClickAllReceiveMission)
                .WhenGrey(Texts.NothingToClaim)]));
        list.Chosen = OnClickReward;
    }

    public override void Sample() => Preview.OpenEvent(EVENT_TYPE.MISSION);

    protected internal override void OnReturn() => NetManager.EventMissionInfo(ofPasses: false, worked =>
    {
        // From now on the missions themselves say whether a reward waits.
        if (worked) Events.m_MissionIssueIdxList.Clear();
        Refresh(worked);
    });

    protected override void Arrived()
    {
        // The first opening needs the same request as coming back from another screen.
        OnReturn();
        list.GoTo(0);
    }

    /// <summary>With what can be taken.</summary>
    void Begin(bool worked)
    {
        Refresh(worked);
        if (worked) list.GoTo(0);
    }

    protected internal override void OnReveal()
    {
        // A missing list counts as empty. The sorting has to come first, because the next step
        // looks at the first mission only.
        List<MissionData> missions =
            [.. (Events.GetMissionList(Data.m_Index) ?? []).OrderBy(mission => mission.Order).ThenBy(mission => mission.index)];
        // Matches when there is at least one mission and the first is of a recharge type. An empty
        // list does not match and gets the usual banner.
        var isForPatrons = missions is [{ missionType: MISSION_TYPE.CASH_RECHARGE_POINT or MISSION_TYPE.CASH_RECHARGE_DATE }, ..];
        picture.Sprite = $"event_Mission_bg_{(isForPatrons ? PatronsBanner : Data.m_TypeValue1)}";
        (titleText.Text, titleText.Color, titleText.Lower) = (Title, Color.White, isForPatrons ? patronsAccent : usualAccent);

        // The sum shown is the count of the first mission of this type; without one the panel is
        // hidden.
        var paid = missions.Find(mission => mission.missionType == MISSION_TYPE.CASH_RECHARGE_POINT);
        m_BenefitObj.On = paid != null;
        amount.Text = $"<size=30><color=#F9D104>{paid?.count ?? 0:n0}</color></size>";

        // One daily mission is enough for the note. A mission without a table row counts as not
        // daily.
        note.Node.On = missions.Exists(mission => EventMissionTBL.GetData(mission.index) is { m_isDaily: true });
        var waits = Events.CheckIssue(Part);
        recevieBtn.SetButtonActive(waits);
        recevieBtn.SetButtonNotifyCation(waits);
        list.Show(missions);
    }

    void OnClickReward(int mission)
    {
        // Shares the condition of the claim-all button, so no request leaves while nothing waits
        // in this part.
        if (recevieBtn.isActive) NetManager.EventMissionReward(Data.m_Index, mission, Begin);
    }

    void OnClickAllReceiveMission() => NetManager.EventMissionRewardAll(Data.m_Index, Begin);
}
