namespace Nivra.Server;

/// <summary>The weeks in which players compete, numbered from 1 on.</summary>
static class Season
{
    public static int Current => 1 + Math.Max(0, (Day.Today - Day.FirstMonday).Days / 7);
    public static int SecondsLeft => Day.WeekSecondsLeft;

    public static bool Runs(int season) => season == Current || season > Current && Day.Holds(EndOf(season), Span.Week);

    /// <summary>Its Sunday.</summary>
    public static DateTime EndOf(int season) => Day.FirstMonday.AddDays(season * 7 - 1);
}
