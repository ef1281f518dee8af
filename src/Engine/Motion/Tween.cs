namespace Nivra.Engine;

/// <summary>
/// A value on its way. Dies with its target; killed, it stays where it is and never calls back.
/// <code>card.MoveBy(new(0, 40), .2).Ease(Ease.OutBack).Then(Land);</code>
/// </summary>
public sealed class Tween
{
    internal readonly Node Target;
    internal readonly double Seconds;
    internal readonly Action<float> Apply;

    /// <summary>Two tweens of one property would pull at it together: the newer one ends the older.</summary>
    internal readonly string? Property;

    internal double Begin = Time.Now;
    internal Ease Curve = Engine.Ease.OutQuad;
    internal int Rounds = 1;
    internal bool ThereAndBack, OnRealTime;
    internal Action? End;

    internal Tween(Node target, double seconds, Action<float> apply, string? property) =>
        (Target, Seconds, Apply, Property) = (target, seconds, apply, property);

    public bool Running { get; internal set; } = true;

    public Tween Ease(Ease curve) { Curve = curve; return this; }
    public Tween Delay(double seconds) { Begin += seconds; return this; }

    /// <summary>Runs several times, 0 for ever; there and back counts as two.</summary>
    public Tween Loop(int rounds = 0, bool thereAndBack = true) { (Rounds, ThereAndBack) = (rounds, thereAndBack); return this; }

    public Tween Then(Action end) { End += end; return this; }

    /// <summary>Goes on at the same speed while game time is scaled or stopped.</summary>
    public Tween RealTime() { Begin += Time.Real - Time.Now; OnRealTime = true; return this; }

    public void Kill()
    {
        if (!Running) return;
        Running = false;
        Tweens.Remove(this);
    }
}

public static class Tweens
{
    static readonly Roll<Tween> all = new();

    /// <summary>The root of all tweens: calls <paramref name="apply"/> with the eased share from 0 to 1.</summary>
    public static Tween Animate(this Node target, double seconds, Action<float> apply, string? property = null)
    {
        if (property != null)
            foreach (var other in all) if (other.Target == target && other.Property == property) other.Kill();
        var tween = new Tween(target, seconds, apply, property);
        if (!target.IsDestroyed) all.Add(tween);
        return tween;
    }

    public static Tween Number(this Node target, float from, float to, double seconds,
        Action<float> set, string? property = null) =>
        target.Animate(seconds, t => set(from + (to - from) * t), property);

    public static Tween MoveTo(this Node target, Vector2 position, double seconds)
    {
        var from = target.Position;
        return target.Animate(seconds, t => target.Position = Vector2.Lerp(from, position, t), "move");
    }

    public static Tween MoveBy(this Node target, Vector2 way, double seconds) => target.MoveTo(target.Position + way, seconds);

    public static Tween ScaleTo(this Node target, float scale, double seconds) => target.ScaleTo(new Vector2(scale), seconds);

    public static Tween ScaleTo(this Node target, Vector2 scale, double seconds)
    {
        var from = target.Scale;
        return target.Animate(seconds, t => target.Scale = Vector2.Lerp(from, scale, t), "scale");
    }

    public static Tween TurnTo(this Node target, float degrees, double seconds) =>
        target.Number(target.Rotation, degrees, seconds, value => target.Rotation = value, "turn");

    public static Tween FadeTo(this Node target, float opacity, double seconds) =>
        target.Number(target.Opacity, opacity, seconds, value => target.Opacity = value, "fade");

    /// <summary>Trembles around the resting position with falling strength and ends exactly there.</summary>
    public static Tween Shake(this Node target, float strength, double seconds)
    {
        foreach (var other in all)
            if (other.Target == target && other.Property == "shake") { other.Apply(1); other.Kill(); }
        var rest = target.Position;
        return target.Animate(seconds, t => target.Position = rest + Tremor(t * seconds) * strength * (1 - t), "shake")
            .Ease(Ease.Linear);
    }

    /// <summary>
    /// Where something is that trembles with a strength of 1. It swings: fine drawings that jump to another place in every frame
    /// would flicker.
    /// </summary>
    public static Vector2 Tremor(double time)
    {
        const double swings = 8;
        var (sin, cos) = (Math.Sin(1.3 * swings * time * Math.Tau), Math.Cos(swings * time * Math.Tau));
        return new((float)cos, (float)sin);
    }

    internal static void Step()
    {
        foreach (var tween in all)
        {
            var passed = (tween.OnRealTime ? Time.Real : Time.Now) - tween.Begin;
            if (passed < 0) continue;
            var round = tween.Seconds > 0 ? passed / tween.Seconds : tween.Rounds == 0 ? 0 : tween.Rounds;
            var over = tween.Rounds > 0 && round >= tween.Rounds;
            var share = over ? 1 : (float)(round % 1);
            if (tween.ThereAndBack && (over ? tween.Rounds - 1 : (long)round) % 2 == 1) share = 1 - share;
            try
            {
                tween.Apply(tween.Curve.At(share));
                if (!over || !tween.Running) continue;
                tween.Kill();
                tween.End?.Invoke();
            }
            catch (Exception error)
            {
                Node.Report(tween.Target, error);
                tween.Kill();
            }
        }
    }

    /// <summary>Ends all tweens of an object where they are, without their callbacks.</summary>
    public static void Stop(Node target)
    {
        foreach (var tween in all) if (tween.Target == target) tween.Kill();
    }

    internal static void Remove(Tween tween) => all.Remove(tween);
    internal static void Clear() => all.Clear();
}
