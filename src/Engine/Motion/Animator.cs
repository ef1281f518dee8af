namespace Nivra.Engine;

/// <summary>
/// Plays clips on its object, one at a time. Rules choose the next by named parameters:
/// <code>new Animator(idle, attack, hurt).When("hp", 0, "death").After("attack", "idle")</code>
/// </summary>
public sealed class Animator : Component, IUpdate
{
    readonly Dictionary<string, Clip> clips = [];
    readonly Dictionary<string, int> parameters = [];
    readonly List<(string Parameter, int Value, string Clip)> rules = [];
    readonly Dictionary<string, string> next = [];
    readonly Dictionary<Node, Vector2> rest = [];
    readonly List<(Node Node, Vector2 Home, Clip.Track Track)> bound = [];
    double time;

    public Animator(params ReadOnlySpan<Clip> clips)
    {
        foreach (var clip in clips) this.clips.Add(clip.Name, clip);
    }

    /// <summary>The clip that plays or, ended, still shows its last picture.</summary>
    public Clip? Current { get; private set; }

    public bool Playing { get; private set; }
    public float Speed { get; set; } = 1;

    /// <summary>Goes on at the same speed while game time is scaled or stopped.</summary>
    public bool OnRealTime { get; init; }

    /// <summary>0 at the beginning, 1 at the end; counts on through the rounds of a loop.</summary>
    public float NormalizedTime => Current is { Length: > 0 } clip ? (float)(time / clip.Length) : 1;

    /// <summary>An event of the clip on its way, with its argument.</summary>
    public Action<string, string>? Said { get; set; }

    /// <summary>A clip is at its beginning, or has reached its end: a loop does both in every round.</summary>
    public Action<Clip>? Began { get; set; }
    public Action<Clip>? Ended { get; set; }

    public bool IsPlaying(string clip) => Playing && Current?.Name == clip;

    /// <summary>Begins a clip anew, showing its first picture at once.</summary>
    public bool Play(string clip, float from = 0)
    {
        if (!clips.TryGetValue(clip, out var found))
        {
            Stage.LogOnce($"{this} has no clip {clip}");
            return false;
        }
        (Current, Playing, time) = (found, true, found.Length * from);
        bound.Clear();
        foreach (var track in found.Tracks)
        {
            if ((track.Part == "" ? Node : Node.Find(track.Part)) is not { } part) continue;
            if (!rest.TryGetValue(part, out var place)) rest[part] = place = part.Position;
            bound.Add((part, place, track));
        }
        Pose();
        if (from != 0) return true;
        Began?.Invoke(found);
        Say(double.NegativeInfinity, 0);
        return true;
    }

    /// <summary>Stays where it is, or shows the beginning of the clip again.</summary>
    public void Stop(bool rewind = false)
    {
        Playing = false;
        if (!rewind) return;
        time = 0;
        Pose();
    }

    public int Get(string parameter) => parameters.GetValueOrDefault(parameter);

    /// <summary>
    /// Sets a number, or true and false as 1 and 0; the first rule that fits begins its clip, unless that plays already.
    /// </summary>
    public void Set(string parameter, int value)
    {
        if (parameters.TryGetValue(parameter, out var before) && before == value) return;
        parameters[parameter] = value;
        foreach (var rule in rules)
            if (Get(rule.Parameter) == rule.Value)
            {
                if (!IsPlaying(rule.Clip)) Play(rule.Clip);
                return;
            }
    }

    public void Set(string parameter, bool value) => Set(parameter, value ? 1 : 0);

    /// <summary>Earlier rules win over later ones.</summary>
    public Animator When(string parameter, int value, string clip)
    {
        rules.Add((parameter, value, clip));
        return this;
    }

    /// <summary>What follows a clip that ran to its end.</summary>
    public Animator After(string clip, string following)
    {
        next[clip] = following;
        return this;
    }

    public void Update()
    {
        if (!Playing || Current is not { } clip) return;
        var before = time;
        time += (OnRealTime ? Time.RealDelta : Time.Delta) * Speed;
        var over = !clip.Loops && time >= clip.Length;
        if (over) time = clip.Length;
        Pose();
        if (clip.Loops && clip.Length > 0 && Math.Floor(before / clip.Length) is var round && time >= (round + 1) * clip.Length)
        {
            Say(before - round * clip.Length, clip.Length);
            Ended?.Invoke(clip);
            if (Current != clip) return;
            Began?.Invoke(clip);
            Say(double.NegativeInfinity, time % clip.Length);
        }
        else Say(clip.Loops ? before % clip.Length : before, clip.Loops ? time % clip.Length : time);

        if (!over || Current != clip || time < clip.Length) return;
        Playing = false;
        Ended?.Invoke(clip);
        if (!Playing && next.TryGetValue(clip.Name, out var following)) Play(following);
    }

    void Pose()
    {
        var at = Current is { Loops: true, Length: > 0 } loop ? time % loop.Length : time;
        foreach (var (node, place, track) in bound)
            if (!node.IsDestroyed) track.Apply(node, place, at);
    }

    /// <summary>The events after one moment up to another.</summary>
    void Say(double after, double to)
    {
        if (Said is not { } said || Current is not { } clip) return;
        foreach (var (at, what, argument) in clip.Events)
            if (at > after && at <= to)
            {
                said(what, argument);
                if (Current != clip) return;
            }
    }
}
