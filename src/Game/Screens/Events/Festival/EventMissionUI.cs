namespace Nivra.Game;

/// <summary>What there is to do for an event.</summary>
public sealed class EventMissionUI : baseUI
{
    Grid<MissionData, MissionCell> list = null!;
    Label titleText = null!, amount = null!;
    Image picture = null!;
    UI_Button recevieBtn = null!;
    EventSubData? part;

    static EventManager Events => EventManager.I;

    protected override void Layout(Node root)
    {
        root.Add(Page(out titleText, Leave, scene: "places/festival", parts: [
            Dusk(1080),
            Glimpse(Place.Top(224, side: 16), "masks/shop", out picture,
                amount = Count(Place.BottomLeft(28, 20, 400, 48), Style.Large, Align.Left)),
            list = List<MissionData, MissionCell>(Place.Fill(16, 232, 16, 116), MissionCell.Height),
            Picture("panels/bottom_bar", Place.Bottom(116)),
            recevieBtn = Button(Texts.ClaimAll, Verb.Claim, Place.BottomMiddle(0, 14, 400, 80), () => NetManager.EventMissionRewardAll(part!.m_RefData.m_Index, Refresh))]));
        list.Chosen = mission => NetManager.EventMissionReward(part!.m_RefData.m_Index, mission, Refresh);
    }

    public override void Sample() => Preview.OpenEvent(EVENT_TYPE.MISSION);

    public void Apply(EventSubData data)
    {
        part = data;
        Open();
        list.GoTo(0);
        NetManager.EventMissionInfo(ofPasses: false, worked =>
        {
            if (!worked) return;
            Events.m_MissionIssueIdxList.Clear();
            if (isActiveUI) OnReveal();
        });
    }

    protected internal override void OnReveal()
    {
        if (part is not { m_RefData: var row }) return;
        var missions = Events.GetMissionList(row.m_Index) ?? [];
        titleText.Text = StringTBL.GetData(row.m_NameId);
        picture.Sprite = $"event_Mission_bg_{row.m_TypeValue1}";
        amount.Text = missions.Find(mission => mission.missionType == MISSION_TYPE.CASH_RECHARGE_POINT) is { } paid ? $"{paid.count:N0}" : "";
        list.Show([.. missions.OrderBy(mission => mission.state switch { MissionState.Reward => 0, MissionState.Ready => 1, _ => 2 }).ThenBy(mission => mission.index)]);
        var waits = Events.CheckIssue(part);
        recevieBtn.SetButtonActive(waits);
        recevieBtn.SetButtonNotifyCation(waits);
    }
}
