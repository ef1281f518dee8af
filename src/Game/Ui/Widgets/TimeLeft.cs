namespace Nivra.Game;

/// <summary>Counts a time down: hours, minutes and seconds, or whole days.</summary>
public sealed class TimeLeft : Component, IUpdate
{
    readonly Label text = Kit.Count(Place.Fill(), align: Align.Middle);
    readonly Func<CustomTimer> timer;
    int shown = -1;

    public TimeLeft(Func<CustomTimer> timer)
    {
        this.timer = timer;
        Node.Add(text);
    }

    public void Update()
    {
        if (timer().REMAIN_TIME is var now && now == shown) return;
        text.Text = Kit.Say(Texts.TimeLeft, UIUtil.GetTimeEx(shown = now));
    }
}
