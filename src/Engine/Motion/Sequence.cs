namespace Nivra.Engine;

/// <summary>What a step sequence waits for. <c>yield return default</c> waits for the next frame.</summary>
public readonly struct Wait
{
    internal enum Kind { Frame, Game, Real, Until, Other, Task }

    internal Kind What { get; private init; }
    internal double Seconds { get; private init; }
    internal object? Thing { get; private init; }

    public static Wait Frame => default;
    public static Wait For(double gameSeconds) => new() { What = Kind.Game, Seconds = gameSeconds };
    public static Wait Real(double seconds) => new() { What = Kind.Real, Seconds = seconds };
    public static Wait Until(Func<bool> condition) => new() { What = Kind.Until, Thing = condition };

    /// <summary>Until work that runs aside has ended, well or not.</summary>
    public static Wait Done(Task task) => new() { What = Kind.Task, Thing = task };
    public static implicit operator Wait(Sequence other) => new() { What = Kind.Other, Thing = other };
}

/// <summary>Work that waits in between; ends when it is stopped or its owner is hidden.</summary>
public sealed class Sequence
{
    internal readonly Node Owner;
    internal readonly IEnumerator<Wait> Steps;
    internal Wait Wait;
    internal double Due;

    internal Sequence(Node owner, IEnumerator<Wait> steps) => (Owner, Steps) = (owner, steps);

    public bool Running { get; internal set; } = true;

    /// <summary>
    /// It ended by a fault. A sequence that waits for it fails with it; to outlive it, wait until it isn't running.
    /// </summary>
    public bool Failed { get; private set; }

    internal void Fail()
    {
        Failed = true;
        Stop();
    }

    public void Stop()
    {
        if (!Running) return;
        Running = false;
        Sequences.Remove(this);
    }
}

public static class Sequences
{
    static readonly Roll<Sequence> all = new();

    /// <summary>Runs the first part at once, inside this call. Nothing runs for a hidden owner.</summary>
    public static Sequence Run(this Node owner, IEnumerable<Wait> steps)
    {
        var sequence = new Sequence(owner, steps.GetEnumerator());
        if (!owner.Active) { sequence.Running = false; return sequence; }
        all.Add(sequence);
        Advance(sequence);
        return sequence;
    }

    public static Sequence Run(this Component owner, IEnumerable<Wait> steps) => owner.Node.Run(steps);

    /// <summary>
    /// Blocks until all work is done that a sequence waits for. Whoever makes up the time of his frames calls it between them:
    /// else minutes of his would pass during a moment of the disk or the line.
    /// </summary>
    /// <param name="milliseconds">At most so long for each.</param>
    public static void AwaitTasks(int milliseconds = Timeout.Infinite)
    {
        foreach (var sequence in all) if (sequence.Wait.Thing is Task task) Task.WaitAny([task], milliseconds);
    }

    static void Advance(Sequence sequence)
    {
        try
        {
            if (sequence.Steps.MoveNext())
            {
                var wait = sequence.Wait = sequence.Steps.Current;
                sequence.Due = wait.Seconds + (wait.What == Wait.Kind.Real ? Time.Real : Time.Now);
                return;
            }
        }
        catch (Exception error)
        {
            Node.Report(sequence.Owner, error);
            sequence.Fail();
        }
        sequence.Stop();
    }

    internal static void Step()
    {
        foreach (var sequence in all) if (IsDue(sequence)) Advance(sequence);
    }

    static bool IsDue(Sequence sequence)
    {
        switch (sequence.Wait.What)
        {
            case Wait.Kind.Frame: return true;
            case Wait.Kind.Game: return Time.Now >= sequence.Due;
            case Wait.Kind.Real: return Time.Real >= sequence.Due;
            case Wait.Kind.Task: return ((Task)sequence.Wait.Thing!).IsCompleted;
            case Wait.Kind.Other:
                var other = (Sequence)sequence.Wait.Thing!;
                if (other.Failed) sequence.Fail();
                return !other.Running && !other.Failed;
            case Wait.Kind.Until:
                try { return ((Func<bool>)sequence.Wait.Thing!)(); }
                catch (Exception error)
                {
                    Node.Report(sequence.Owner, error);
                    sequence.Fail();
                    return false;
                }
            default: return false;
        }
    }

    internal static void Stop(Node owner)
    {
        foreach (var sequence in all) if (sequence.Owner == owner) sequence.Stop();
    }

    internal static void Remove(Sequence sequence) => all.Remove(sequence);
    internal static void Clear() => all.Clear();
}
