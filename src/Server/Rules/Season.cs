namespace Nivra.Server;

/// <summary>How a player did in a season.</summary>
public interface IStanding
{
    int Number { get; }
    bool HasFought { get; }
}

/// <summary>The weeks in which players compete, numbered from 1 on.</summary>
static class Season
{
    const int PastKept = 10;

    public static int Current => 1 + Math.Max(0, (Day.Today - Day.FirstMonday).Days / 7);
    public static int SecondsLeft => Day.WeekSecondsLeft;

    /// <summary>The player's way through the season that runs.</summary>
    /// <param name="past">Those that ended before it, the last one first.</param>
    public static T Turn<T>(this Later<T> later, T kept, List<T> past, Func<T> begin) where T : IStanding
    {
        var goesOn = kept.Number == Current || kept.Number > Current && Day.Holds(StartOf(kept.Number), Span.Week);
        // A season that ended while the clock was ahead has yet to come: until then it is nobody's last one.
        foreach (var ahead in past.FindAll(season => season.Number > (goesOn ? kept.Number : Current - 1)))
        {
            past.Remove(ahead);
            later.Wait(StartOf(ahead.Number), ahead);
        }
        return goesOn ? kept : later.Turn(StartOf(kept.Number), kept, StartOf(Current), _ => begin(), over =>
        {
            if (!over.HasFought) return;
            past.Insert(0, over);
            if (past.Count > PastKept) past.RemoveAt(PastKept);
        });
    }

    static DateTime StartOf(int season) => EndOf(season).AddDays(-6);

    /// <summary>Its Sunday.</summary>
    public static DateTime EndOf(int season) => Day.FirstMonday.AddDays(season * 7 - 1);
}
