namespace Nivra.Server;

/// <summary>The weeks in which players compete, numbered from 1 on.</summary>
static class Season
{
    static readonly DateTime first = new(2025, 1, 6);

    public static int Current => 1 + (Day.Today - first).Days / 7;
    public static int SecondsLeft => Day.WeekSecondsLeft;

    /// <summary>Its Sunday.</summary>
    public static DateTime EndOf(int season) => first.AddDays(season * 7 - 1);
}
