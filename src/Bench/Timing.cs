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

    public static double Once(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }
}
