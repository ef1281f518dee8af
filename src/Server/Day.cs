namespace Nivra.Server;

/// <summary>The server's day begins at the device's midnight, its week on Monday, its month on the first.</summary>
static class Day
{
    public static DateTime Now => World.Clock.Now;
    public static DateTime Today => Now.Date;
    public static int SecondsLeft => Left(Today.AddDays(1));
    public static int WeekSecondsLeft => Left(Today.AddDays(7 - ((int)Today.DayOfWeek + 6) % 7));
    public static int MonthSecondsLeft => Left(Today.AddDays(1 - Today.Day).AddMonths(1));

    /// <summary>The client adds 23 hours to what it hears and takes the result for the local time.</summary>
    public static long ClientClock() => (long)(Now - DateTime.UnixEpoch).TotalSeconds - 23 * 3600;

    static int Left(DateTime end) => Math.Max(1, (int)Math.Ceiling((end - Now).TotalSeconds));
}
