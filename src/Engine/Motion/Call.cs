/*
 * Runs an action once when game time reaches its due moment. Later turns the delay into an
 * absolute time and enters the call in a shared list, which Step checks against the clock. A call
 * leaves that list by running, by Cancel, by Clear or when Stop gets its owner.
 */
namespace Nivra.Engine;

/// <summary>
/// Something that happens once after a delay of game time; it goes on while its owner is hidden and dies with it.
/// </summary>
public sealed class Call
{
    internal readonly Node Owner;
    internal readonly Action Action;
    internal readonly double Due;

    internal Call(Node owner, Action action, double due) => (Owner, Action, Due) = (owner, action, due);

    public void Cancel() => Calls.Remove(this);
}

public static class Calls
{
    static readonly Roll<Call> all = new();

    public static Call Later(this Node owner, double seconds, Action action)
    {
        var call = new Call(owner, action, Time.Now + seconds);
        all.Add(call);
        return call;
    }

    public static Call Later(this Component owner, double seconds, Action action) => owner.Node.Later(seconds, action);

    internal static void Step()
    {
        foreach (var call in all)
        {
            if (Time.Now < call.Due) continue;
            // Taken out before it runs, so an action that throws is reported once and not tried
            // again in the next step.
            all.Remove(call);
            try { call.Action(); }
            catch (Exception error) { Node.Report(call.Owner, error); }
        }
    }

    internal static void Stop(Node owner)
    {
        foreach (var call in all) if (call.Owner == owner) all.Remove(call);
    }

    internal static void Remove(Call call) => all.Remove(call);
    internal static void Clear() => all.Clear();
}
