namespace Nivra.Server;

/// <summary>The server's day begins at the device's midnight, its week on Monday, its month on the first.</summary>
static class Day
{
    /// <summary>Seasons and rounds count from here.</summary>
    public static readonly DateTime FirstMonday = new(2025, 1, 6);

    /// <summary>A moment: written down it has its zone, and after a journey it is as long ago as it is.</summary>
    public static DateTime Now => World.Clock.Now;

    /// <summary>A date has no zone: on a journey westward it would become the day before.</summary>
    public static DateTime Today => DateTime.SpecifyKind(Now.Date, DateTimeKind.Unspecified);

    /// <summary>What was begun in the evening may be ended in the night: until the morning this is still yesterday.</summary>
    public static DateTime Lately => Now.AddHours(-6);

    public static int SecondsLeft => SecondsUntil(Today.AddDays(1));
    public static int WeekSecondsLeft => SecondsUntil(WeekOf(Today).AddDays(7));
    public static int MonthSecondsLeft => SecondsUntil(Today.AddDays(1 - Today.Day).AddMonths(1));

    /// <summary>The Monday of a day's week.</summary>
    public static DateTime WeekOf(DateTime day) => day.Date.AddDays(-(((int)day.DayOfWeek + 6) % 7));

    /// <summary>
    /// Whether what was noted at a time belongs to the period that began <paramref name="since"/>. A clock that is put back by
    /// some days, as on a journey, takes nothing away and gives nothing twice.
    /// </summary>
    public static bool Holds(DateTime noted, DateTime since) => noted >= since && !IsFarAhead(noted);

    /// <summary>Whether what was noted at a time belongs to the day, the week or the round of now.</summary>
    public static bool Holds(DateTime noted, Span span) => Holds(StartOf(span, noted), StartOf(span, Today));

    /// <summary>The clock was wrong then, or is now. Nobody has to wait until that date comes.</summary>
    static bool IsFarAhead(DateTime noted) => noted > Now.AddDays(7);

    public static DateTime StartOf(Span span, DateTime time) => span switch
    {
        Span.Day => time.Date,
        Span.Week => WeekOf(time),
        Span.Round => Period.StartOf(Period.RoundOf(time)),
        _ => default,
    };

    /// <summary>0 for what is over. A day on which summer time begins or ends isn't as long as the others.</summary>
    public static int SecondsUntil(DateTime end)
    {
        var now = Now;
        // Only a device's clock has a zone.
        if (now.Kind == DateTimeKind.Local) (now, end) = (now.ToUniversalTime(), end.ToUniversalTime());
        return (int)Math.Clamp(Math.Ceiling((end - now).TotalSeconds), 0, int.MaxValue);
    }

    /// <summary>0 as long as a clock that was put back hasn't reached that moment again.</summary>
    public static int SecondsSince(DateTime moment) => (int)Math.Clamp((Now - moment).TotalSeconds, 0, int.MaxValue);
}
