namespace Nivra.Server;

/// <summary>
/// Much is kept for one day, week or round at a time. What belonged to a later one when the clock was put back far waits here,
/// and is taken up again when its time is back.
/// </summary>
public sealed class Later<T> : List<Waiting<T>>
{
    /// <summary>The seasons of ten weeks; more wait only for somebody who turns his clock back again and again.</summary>
    const int Most = 12;

    /// <summary>To be asked when what is kept isn't for the period that runs.</summary>
    /// <param name="noted">Some moment of the period for which it is kept.</param>
    /// <param name="start">When the one that runs began.</param>
    /// <param name="begin">What is kept at first in a new period, after this.</param>
    /// <param name="end">What becomes of it when its period is over.</param>
    /// <param name="of">Of several that are kept side by side, which.</param>
    public T Turn(DateTime noted, T kept, DateTime start, Func<T, T> begin, Action<T>? end = null, int of = 0)
    {
        while (noted < start || noted > Day.Now)
        {
            if (noted < start) end?.Invoke(kept);
            else Wait(noted, kept, of);
            if (FindAll(other => other.Of == of && other.Noted <= Day.Now).MinBy(other => other.Noted) is not { } next)
                return begin(kept);
            Remove(next);
            (noted, kept) = (next.Noted, next.Kept);
        }
        return kept;
    }

    public void Wait(DateTime noted, T kept, int of = 0)
    {
        Add(new(of, noted, kept));
        if (FindAll(other => other.Of == of) is { Count: > Most } all) Remove(all.MaxBy(other => other.Noted)!);
    }
}

public sealed record Waiting<T>(int Of, DateTime Noted, T Kept);
