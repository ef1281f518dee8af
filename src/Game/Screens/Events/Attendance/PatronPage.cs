namespace Nivra.Game;

/// <summary>Thanks for what the player has bought.</summary>
sealed class PatronPage : AttendancePage
{
    readonly Label total;
    readonly Grid<MissionData, MissionCell> m_MissionListView;

    public PatronPage(Action<bool> refresh) : base("items/friend_heart", refresh)
    {
        Node.Add(
            ShopPopup.Banner(Place.Top(224), out var picture,
                Strong(113291, Place.TopLeft(32, 48, 380, 40), align: Align.Left),
                Picture("items/ruby_pile", Place.TopLeft(28, 96, 80, 80), Fit.Contain),
                total = Strong("", Place.TopLeft(120, 100, 280, 72), 48, Align.Left, Style.Gold)),
            m_MissionListView = List<MissionData, MissionCell>(Place.Fill(top: 228), MissionCell.Height));
        picture.Sprite = "attendance_patron";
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
