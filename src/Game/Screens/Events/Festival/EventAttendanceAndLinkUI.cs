/*
 * Shows one part of an event as a calendar with a claim button or as a picture with a button to
 * go, by the part's type. OnReveal switches between the two groups and fills the one in use. A
 * calendar is built when its part is first shown and kept until another part comes. The claim
 * button takes its text and state from the calendar's Offer and calls its Receive.
 */
namespace Nivra.Game;

/// <summary>An event's own calendar. For a part that is only a link it shows that part's picture.</summary>
public sealed class EventAttendanceAndLinkUI : EventPartUI
{
    Label titleText = null!;
    Node m_AttendanceGroup = null!, m_LinkGroup = null!, room = null!;
    Image linkPicture = null!;
    UI_Button recevieBtn = null!;
    /// <summary>
    /// The claim button uses this without a null check, so OnReveal must have built it before a
    /// press.
    /// </summary>
    AttendanceCalendar? calendar;
    EventSubData? calendarOf;

    protected override void Layout(Node root) => root.Add(Page(out titleText, this, scene: "places/festival", parts: [
        Dusk(560),
        Picture("panels/bottom_bar", Place.Bottom(116)),
        m_AttendanceGroup = Group(Place.Fill(),
            room = Group(Place.Fill(16, 0, 16, 124)),
            recevieBtn = Button("", Verb.Claim, Place.BottomMiddle(0, 14, 400, 80), () => calendar!.Receive())
                .WhenGrey(Texts.NothingToClaim)),
        m_LinkGroup = Group(Place.Fill(),
            Glimpse(Place.At(0, 56, 560, 504), "masks/card", out linkPicture),
            Button(Texts.Go, Verb.Go, Place.BottomMiddle(0, 14, 400, 80), OnClickLink)),
        RemainTime(Place.TopMiddle(0, 0, 280, 36))]));

    public override void Sample() => Preview.OpenEvent(EVENT_TYPE.ATTENDANCE);

    protected internal override void OnReveal()
    {
        titleText.Text = Title;
        (m_AttendanceGroup.On, m_LinkGroup.On) = (Data.m_Type == EVENT_TYPE.ATTENDANCE, Data.m_Type == EVENT_TYPE.SIMPLE_LINK);
        if (m_LinkGroup.On) linkPicture.Sprite = $"event_card_{Data.m_Index}";
        // From here on the part is an attendance, so its m_TypeValue1 can be read as an
        // AttendanceType.
        if (!m_AttendanceGroup.On) return;

        // A calendar is bound to one index and type when it is made, so another part needs a new
        // one. The room is cleared first, or both would lie on top of each other.
        if (calendarOf != Part)
        {
            (calendarOf, calendar) = (Part, new(Data.m_Index, (AttendanceType)Data.m_TypeValue1, Refresh));
            room.Clear();
            room.Add(calendar.At(Place.Fill()));
        }
        calendar!.Show();
        var (text, active, waits) = calendar.Offer;
        recevieBtn.Text = text;
        recevieBtn.SetButtonActive(active);
        recevieBtn.SetButtonNotifyCation(waits);
    }

    /// <summary>Leads nowhere: the hub follows its links itself.</summary>
    static void OnClickLink() { }
}
