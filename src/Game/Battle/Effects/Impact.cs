namespace Nivra.Game;

/// <summary>
/// Gives blows their weight: time stands still for some frames, and the field trembles. Also keeps the speed of the battle.
/// </summary>
public sealed class Impact : Component, IUpdate
{
    /// <summary>Seconds of stillness and pixels of trembling for a usual blow, and the most of both.</summary>
    const float Stop = .05f, LongestStop = .16f, Tremble = 4, Strongest = 12;

    /// <summary>Share by which the field grows under a great blow.</summary>
    const float Nearer = .07f;

    /// <summary>Time while it stands still; never 0, or everything that is on its way would look broken.</summary>
    const double Still = .04;

    /// <summary>The last blow of a round is seen slowly, for so many seconds.</summary>
    const double Slow = .22, Lasting = .55;

    double until, slowUntil, speed = 1;
    float tremble, zoom;
    Vector2 focus;

    /// <summary>1, or more for players in a hurry.</summary>
    public double Speed
    {
        get => speed;
        set => Time.Scale = speed = value;
    }

    public void Hit(float weight)
    {
        until = Math.Max(until, Time.Real + Math.Min(Stop * weight, LongestStop));
        tremble = Math.Min(Strongest, Math.Max(tremble, Tremble * weight));
    }

    /// <summary>The eye is pulled to where a great blow falls.</summary>
    public void Zoom(Vector2 at) => (zoom, focus) = (Nearer, at);

    public void Linger() => slowUntil = Time.Real + Lasting;

    public void Update()
    {
        Time.Scale = Time.Real < until ? Still : Time.Real < slowUntil ? Slow : speed;
        if (tremble == 0 && zoom == 0) return;
        zoom = zoom < .001f ? 0 : zoom * MathF.Exp(-7 * Time.Delta);
        tremble *= MathF.Exp(-11 * Time.RealDelta);
        if (tremble < .4f) tremble = 0;
        Node.Position = Tweens.Tremor(Time.Real) * tremble - focus * zoom;
        Node.Scale = new(1 + zoom);
    }

    protected override void Deactivated() => Time.Scale = 1;
}
