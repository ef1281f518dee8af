using System.Diagnostics;

namespace Nivra.Bench;

static class Timing
{
    /// <summary>Seconds of the best of many runs, the first of which the compiler still improves.</summary>
    public static double Fastest(Action work)
    {
        var best = double.MaxValue;
        for (var until = Stopwatch.GetTimestamp() + 2 * Stopwatch.Frequency; Stopwatch.GetTimestamp() < until;)
            best = Math.Min(best, Once(work));
        return best;
    }

    public static double Once(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }
}
