namespace Nivra.Engine;

/// <summary>
/// A named movement of an object and its parts, written once and played on any object that has parts of these names.
/// Positions are distances from where the layout put the part; all other values stand for themselves.
/// <code>
/// new Clip("open", .25)
///     .Scale("", (0, .9f), (.25, 1)).Fade("", (0, 0), (.1, 1))
///     .Move("Title", (0, new(0, -20)), (.25, new(0, 0)))
///     .Event(.1, "sound", "popup")
/// </code>
/// </summary>
public sealed class Clip(string name, double length, bool loops = false)
{
    internal readonly List<Track> Tracks = [];
    internal readonly List<(double At, string What, string Argument)> Events = [];

    public string Name => name;
    public double Length => length;
    public bool Loops => loops;

    public Clip Move(string part, params ReadOnlySpan<(double At, Vector2 Value)> keys) =>
        Add(part, keys, Vector2.Lerp, (node, value, rest) => node.Position = rest + value);

    public Clip Scale(string part, params ReadOnlySpan<(double At, float Value)> keys) =>
        Add(part, keys, float.Lerp, (node, value, _) => node.Scale = new(value));

    public Clip Fade(string part, params ReadOnlySpan<(double At, float Value)> keys) =>
        Add(part, keys, float.Lerp, (node, value, _) => node.Opacity = value);

    /// <summary>Switches a part; it keeps its state between the keys.</summary>
    public Clip Show(string part, params ReadOnlySpan<(double At, bool Value)> keys) =>
        Add(part, keys, (from, _, _) => from, (node, value, _) => node.On = value);

    public Clip Event(double at, string what, string argument = "")
    {
        Events.Add((at, what, argument));
        return this;
    }

    /// <summary>How the values run from key to key; the tracks added after this call follow it.</summary>
    public Clip Ease(Ease ease)
    {
        curve = ease;
        return this;
    }

    Ease curve = Engine.Ease.InOutQuad;

    Clip Add<T>(string part, ReadOnlySpan<(double, T)> keys, Func<T, T, float, T> mix, Action<Node, T, Vector2> set)
    {
        Tracks.Add(new Track<T>(part, keys.ToArray(), curve, mix, set));
        return this;
    }

    internal abstract class Track(string part)
    {
        public string Part => part;
        public abstract void Apply(Node node, Vector2 rest, double time);
    }

    sealed class Track<T>(
        string part, (double At, T Value)[] keys, Ease ease, Func<T, T, float, T> mix, Action<Node, T, Vector2> set)
        : Track(part)
    {
        public override void Apply(Node node, Vector2 rest, double time)
        {
            var next = 0;
            while (next < keys.Length && keys[next].At <= time) next++;
            if (next == 0 || next == keys.Length) { set(node, keys[next == 0 ? 0 : ^1].Value, rest); return; }
            var (from, to) = (keys[next - 1], keys[next]);
            set(node, mix(from.Value, to.Value, ease.At((float)((time - from.At) / (to.At - from.At)))), rest);
        }
    }
}
