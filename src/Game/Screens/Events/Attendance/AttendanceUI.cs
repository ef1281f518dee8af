namespace Nivra.Game;

/// <summary>What the game gives for coming back: two calendars, two passes, thanks for support, and a box a day.</summary>
public sealed partial class AttendanceUI : baseUI
{
    AttendancePage page = null!;

    public override void Sample() =>
        NetManager.EventMissionInfo(ofPasses: true, _ => NetManager.EventMissionInfo(ofPasses: false, _ => Apply()));

    public void Apply(int selectPage = 0)
    {
        Turn(selectPage);
        tabs.GoTo(selectPage, .5f);
        Open();
        page.Rewind();
    }

    void Turn(int place)
    {
        page = pages[place];
        tabs.Selected = place;
        foreach (var other in pages) other.Node.On = other == page;
        Taken(worked: true);
    }

    void Taken(bool worked)
    {
        if (!worked || !isActiveUI) return;
        OnReveal();
        page.Rewind();
    }

    protected internal override void OnNewDay() => NetManager.EventList(Taken);

    protected internal override void OnReveal()
    {
        page.Show();
        var (text, active, waits) = page.Offer;
        (recevieBtn.Text, recevieBtn.Look) = (text, page.ForAdvert ? Verb.WatchAd : Verb.Claim);
        recevieBtn.SetButtonActive(active);
        recevieBtn.SetButtonNotifyCation(waits);
        tabs.Refresh();
    }
}

/// <summary>One of the boards: shows itself, and says what its button does now.</summary>
abstract class AttendancePage(string icon, Action<bool> refresh) : Component
{
    public string Icon { get; } = icon;

    /// <summary>Shows the page again when a reward has come.</summary>
    protected readonly Action<bool> refresh = refresh;

    public abstract void Show();

    /// <summary>Words of the button, whether it can be pressed, and whether something waits behind it.</summary>
    public abstract (string Text, bool Active, bool Waits) Offer { get; }

    /// <summary>The button begins with an advert.</summary>
    public virtual bool ForAdvert => false;

    /// <summary>Scrolls to where the player begins to read.</summary>
    public virtual void Rewind() { }

    public abstract void Receive();

    /// <summary>The part of the board that is of a kind.</summary>
    protected static int Part(EVENT_TYPE type) =>
        EventSubTBL.GetDataListbyGroupId(EventSubTBL.Attendance).Find(part => part.m_Type == type)?.m_Index ?? 0;
}
