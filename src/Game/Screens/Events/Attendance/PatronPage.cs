namespace Nivra.Game;

/// <summary>Thanks for what the player has bought.</summary>
sealed class PatronPage : AttendancePage
{
    readonly Label total;
    readonly Grid<MissionData, MissionCell> m_MissionListView;

    public PatronPage(Action<bool> refresh) : base("items/friend_heart", refresh)
    {
        Node.Add(
            Panel(Place.Top(120),
                Picture("items/ruby_pile", Place.MiddleLeft(20, 0, 92, 92), Fit.Contain),
                Text(113291, Place.Fill(left: 136, top: 12, right: 16, bottom: 64), align: Align.Left, color: Style.Faint),
                total = Text("", Place.Fill(left: 136, top: 52, right: 16, bottom: 8), 40, Align.Left, Style.Gold)),
            m_MissionListView = List<MissionData, MissionCell>(Place.Fill(top: 132), MissionCell.Height));
        m_MissionListView.Chosen = mission => NetManager.EventMissionReward(SubEvent, mission, refresh);
    }

    static int SubEvent => Part(EVENT_TYPE.MISSION);

    static List<MissionData> Missions => EventManager.I.GetMissionList(SubEvent) ?? [];

    public override void Show()
    {
        total.Text = $"{(Missions is [var first, ..] ? first.count : 0):N0}";
        m_MissionListView.Show([.. Missions.OrderBy(mission => mission.Order)]);
    }

    public override (string Text, bool Active, bool Waits) Offer
    {
        get
        {
            var waits = Missions.Exists(mission => mission.state == MissionState.Reward);
            return (StringTBL.GetData(Texts.ClaimAll), waits, waits);
        }
    }

    public override bool Waits => EventManager.I.GetEventSubData(SubEvent) is { } part && EventManager.I.CheckIssue(part);

    public override void Receive() => NetManager.EventMissionRewardAll(SubEvent, refresh);
}
