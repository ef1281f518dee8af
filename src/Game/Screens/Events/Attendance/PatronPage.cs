/*
 * Lists the missions of the event's MISSION part under a banner with the amount counted so far.
 * Show refills banner and list from EventManager each time it is called. Offer and Receive serve
 * the claim of everything at once, while choosing a row claims that one mission. Both claims go to
 * the server through NetManager and hand the answer to refresh.
 */
namespace Nivra.Game;

/// <summary>Thanks for what the player has bought.</summary>
sealed class PatronPage : AttendancePage
{
    readonly int subEvent = Part(EVENT_TYPE.MISSION);
    readonly Label m_TitleText, m_BenefitAmountText;
    readonly Grid<MissionData, MissionCell> m_MissionListView;

    public PatronPage(Action<bool> refresh) : base("items/friend_heart", refresh)
    {
        Node.Add(
            ShopPopup.Banner(Place.Top(224), out var picture,
                m_TitleText = Heading("", Place.TopLeft(28, 16, 400, 48)),
                Picture("items/friend_heart", Place.TopLeft(24, 84, 72, 72), Fit.Contain),
                m_BenefitAmountText = Count(Place.TopLeft(108, 76, 300, 88), Style.Small, Align.Left),
                new MinutesLeft(() => Event?.m_RemainTimer, hasCaption: true).At(Place.BottomLeft(24, 16, 336, 36))),
            m_MissionListView = List<MissionData, MissionCell>(Place.Fill(top: 228), MissionCell.Height));
        (picture.Sprite, m_TitleText.Align) = ("attendance_patron", Align.Left);
        m_MissionListView.Chosen = mission => NetManager.EventMissionReward(subEvent, mission, refresh);
    }

    EventSubData? Event => EventManager.I.GetEventSubData(subEvent);

    /// <summary>
    /// Null from the manager becomes an empty list, so Show and Offer can work on it without a
    /// check.
    /// </summary>
    List<MissionData> Missions => EventManager.I.GetMissionList(subEvent) ?? [];

    public override void Show()
    {
        // The missions are fresh; the server's list of dots may be from the login.
        EventManager.I.m_MissionIssueIdxList.Clear();
        m_TitleText.Text = Event is { } part ? Say(part.m_RefData.m_NameId) : "";
        // Only the first mission's count is read, as the total for the whole page; with no
        // missions it is 0.
        var spent = Missions is [var first, ..] ? first.count : 0;
        m_BenefitAmountText.Text = $"{Say(Texts.SupportSoFar)}\n<size=30><color=#F9D104>{spent:n0}</color></size>";
        m_MissionListView.Show(Missions);
    }

    public override void Rewind() => m_MissionListView.GoTo(0);

    public override (string Text, bool Active, bool Waits) Offer
    {
        get
        {
            // A single mission in the Reward state is enough to turn on both flags.
            var waits = Missions.Exists(mission => mission.state == MissionState.Reward);
            return (StringTBL.GetData(Texts.ClaimAll), waits, waits);
        }
    }

    public override void Receive() => NetManager.EventMissionRewardAll(subEvent, refresh);
}
