using System.Diagnostics;

namespace Nivra.Bench;

static class Timing
{
    /// <summary>Seconds of the best run. The compiler improves running code: the end is when nothing gets better.</summary>
    public static double Fastest(Action work)
    {
        var best = double.MaxValue;
        for (var unchanged = Stopwatch.StartNew(); unchanged.Elapsed.TotalSeconds < 1;)
        {
            var seconds = Once(work);
            if (seconds < best * 0.97) unchanged.Restart();
            best = Math.Min(best, seconds);
        }
        return best;
    }

    /// <summary>
    /// How many times as long as the yardstick the work takes. They run in turn: measured one after the other, the second has
    /// its final code while the first still waits for the compiler, which takes seconds over hundreds of methods.
    /// </summary>
    public static double Ratio(Action work, Action yardstick)
    {
        var (best, unit) = (double.MaxValue, double.MaxValue);
        for (var unchanged = Stopwatch.StartNew(); unchanged.Elapsed.TotalSeconds < 4;)
        {
            var (one, other) = (Once(work), Once(yardstick));
            if (one < best * 0.97 || other < unit * 0.97) unchanged.Restart();
            (best, unit) = (Math.Min(best, one), Math.Min(unit, other));
        }
        return best / unit;
    }

    public static double Once(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }
}
