namespace Nivra.Game;

/// <summary>Counts a time down: hours, minutes and seconds, or whole days.</summary>
public sealed class TimeLeft : Component, IUpdate
{
    /// <summary>Seconds beyond which nobody asks how long it is: what lasts for years has no end.</summary>
    public const int NoEnd = 365 * Day;

    const int Day = 24 * 3600;

    readonly Label text = Kit.Count(Place.Fill(), align: Align.Middle);
    readonly Func<CustomTimer> timer;
    readonly string until;
    int shown = int.MinValue;

    /// <param name="until">What happens then, said before the time; else it is just what is left.</param>
    public TimeLeft(Func<CustomTimer> timer, Words until = default, Align align = Align.Middle)
    {
        (this.timer, this.until, text.Align) = (timer, until.Text ?? "", align);
        Node.Add(text);
    }

    /// <summary>How the seconds are written.</summary>
    public Func<long, string> Format { get; init; } = seconds => UIUtil.GetTimeEx(seconds);

    /// <summary>What is left beyond the whole days.</summary>
    public static string Clock(long seconds) => UIUtil.GetTimeEx(seconds % Day);

    /// <summary>For a season: its clock runs from the first day on.</summary>
    public static string DaysAndClock(long seconds) =>
        seconds < Day ? Clock(seconds) : $"{Kit.Say(Texts.Days, seconds / Day)} {Clock(seconds)}";

    public void Update()
    {
        if (timer().REMAIN_TIME is var now && now == shown) return;
        var time = Format(Math.Max(0, shown = now));
        text.Text = now >= NoEnd ? "" : until == "" ? Kit.Say(Texts.TimeLeft, time) : $"{until} {time}";
    }
}
