namespace Nivra.Game;

/// <summary>Counts a time down: hours, minutes and seconds, or whole days.</summary>
public sealed class TimeLeft : Component, IUpdate
{
    /// <summary>Seconds beyond which nobody asks how long it is: what lasts for years has no end.</summary>
    public const int NoEnd = 365 * 24 * 3600;

    readonly Label text = Kit.Count(Place.Fill(), align: Align.Middle);
    readonly Func<CustomTimer> timer;
    readonly string until;
    int shown = -1;

    /// <param name="until">What happens then, said before the time; else it is just what is left.</param>
    public TimeLeft(Func<CustomTimer> timer, Words until = default, Align align = Align.Middle)
    {
        (this.timer, this.until, text.Align) = (timer, until.Text ?? "", align);
        Node.Add(text);
    }

    public void Update()
    {
        if (timer().REMAIN_TIME is var now && now == shown) return;
        var time = UIUtil.GetTimeEx(shown = now);
        text.Text = now >= NoEnd ? "" : until == "" ? Kit.Say(Texts.TimeLeft, time) : $"{until} {time}";
    }
}
