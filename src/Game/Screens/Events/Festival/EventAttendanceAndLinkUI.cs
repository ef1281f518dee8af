namespace Nivra.Game;

/// <summary>An event's own calendar.</summary>
public sealed class EventAttendanceAndLinkUI : baseUI
{
    Label titleText = null!;
    Node room = null!;
    UI_Button recevieBtn = null!;
    AttendanceCalendar? calendar;
    EventSubData? part;

    protected override void Layout(Node root) => root.Add(Page(out titleText, Leave, scene: "places/festival", parts: [
        Dusk(560),
        room = Group(Place.Fill(16, 0, 16, 124)),
        Picture("panels/bottom_bar", Place.Bottom(116)),
        recevieBtn = Button("", Verb.Claim, Place.BottomMiddle(0, 14, 400, 80), () => calendar?.Receive())]));

    public override void Sample() => Preview.OpenEvent(EVENT_TYPE.ATTENDANCE);

    public void Apply(EventSubData data)
    {
        if (part != data)
        {
            room.Clear();
            room.Add((calendar = new(data.m_RefData.m_Index, (AttendanceType)data.m_RefData.m_TypeValue1, Refresh)).At(Place.Fill()));
        }
        part = data;
        titleText.Text = StringTBL.GetData(data.m_RefData.m_NameId);
        Open();
    }

    protected internal override void OnReveal()
    {
        if (calendar == null) return;
        calendar.Show();
        var (text, active, waits) = calendar.Offer;
        recevieBtn.Text = text;
        recevieBtn.SetButtonActive(active);
        recevieBtn.SetButtonNotifyCation(waits);
    }
}
