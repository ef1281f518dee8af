namespace Nivra.Rules;

/// <summary>
/// A countdown by the clock on the wall, however fast the game runs. It never calls anybody: its owner asks it.
/// </summary>
public sealed class CustomTimer
{
    double start, length, lastTick;

    public bool IsActive { get; private set; }

    static double Now => World.Clock.Real;

    public void StartTimer(double seconds)
    {
        IsActive = true;
        start = Now;
        length = seconds;
    }

    /// <summary>Back to the state of a timer that was never started.</summary>
    public void Reset()
    {
        IsActive = false;
        start = length = lastTick = 0;
    }

    public double ELAPSED_TIME => Now - start;

    public double FLOAT_REMAIN_TIME => length - ELAPSED_TIME;

    /// <summary>The share that has passed, in spite of the name: 0 at the start, 1 from the end on.</summary>
    public double GetRemainTimeRate() => length > 0 ? Math.Min(1, ELAPSED_TIME / length) : 1;

    /// <summary>Whole seconds left, cut toward zero: it reads 0 from one second before the end to one second after it.</summary>
    public int REMAIN_TIME => (int)FLOAT_REMAIN_TIME;

    /// <summary>True one second after the nominal end, and for a timer that was never started.</summary>
    public bool IsEndTime()
    {
        if (REMAIN_TIME >= 0) return false;
        IsActive = false;
        return true;
    }

    /// <summary>True once whenever more than the given seconds have passed; the first call only starts counting.</summary>
    public bool CheckTime(double seconds)
    {
        var armed = lastTick > 0;
        if (armed && Now - lastTick <= seconds) return false;
        lastTick = Now;
        return armed;
    }
}
