namespace Nivra.Server;

/// <summary>The weeks in which players compete, numbered from 1 on.</summary>
static class Season
{
    public static int Current => 1 + Math.Max(0, (Day.Today - Day.FirstMonday).Days / 7);
    public static int SecondsLeft => Day.WeekSecondsLeft;

    /// <summary>The player's way through the season that runs.</summary>
    /// <param name="number">Of the season that is kept.</param>
    public static T Turn<T>(this Later<T> later, int number, T kept, Func<T, T> begin, Action<T> end) =>
        number == Current || number > Current && Day.Holds(StartOf(number), Span.Week)
            ? kept
            : later.Turn(StartOf(number), kept, StartOf(Current), begin, end);

    static DateTime StartOf(int season) => EndOf(season).AddDays(-6);

    /// <summary>Its Sunday.</summary>
    public static DateTime EndOf(int season) => Day.FirstMonday.AddDays(season * 7 - 1);
}
