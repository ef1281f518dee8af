namespace Nivra.Engine;

/// <summary>Game time runs with the frames and can be scaled or stopped; real time can't.</summary>
public static class Time
{
    /// <summary>Seconds of game time since the start.</summary>
    public static double Now { get; private set; }

    /// <summary>Game seconds of this frame.</summary>
    public static float Delta { get; private set; }

    /// <summary>Real seconds since the start.</summary>
    public static double Real { get; private set; }

    public static float RealDelta { get; private set; }

    /// <summary>Seconds without frames: the window was minimised, or the machine slept.</summary>
    public static double Away { get; private set; }

    /// <summary>0 stands still, 1 is normal.</summary>
    public static double Scale { get; set; }

    public static long Frame { get; private set; }

    /// <summary>The device's local date and time; tests set their own.</summary>
    public static Func<DateTime> Local { get; set; } = () => DateTime.Now;

    public static Random Random { get; set; } = new();

    internal static void Reset()
    {
        (Now, Real, Delta, RealDelta, Frame) = (0, 0, 0, 0, 0);
        (Away, Scale) = (0, 1);
    }

    internal static void Pass(double away) => Away += away;

    internal static void Step(double seconds, double real)
    {
        Frame++;
        Delta = (float)(seconds * Scale);
        Now += seconds * Scale;
        RealDelta = (float)real;
        Real += real;
    }
}
