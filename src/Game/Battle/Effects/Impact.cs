namespace Nivra.Game;

/// <summary>Gives blows their weight: time stands still for some frames, and the field trembles. Also keeps the speed of the battle.</summary>
public sealed class Impact : Component, IUpdate
{
    /// <summary>Seconds of stillness and pixels of trembling for a usual blow, and the most of both.</summary>
    const float Stop = .05f, LongestStop = .16f, Tremble = 7, Strongest = 26;

    /// <summary>Time while it stands still; never 0, or everything that is on its way would look broken.</summary>
    const double Still = .04;

    /// <summary>The last blow of a round is seen slowly, for so many seconds.</summary>
    const double Slow = .22, Lasting = .55;

    double until, slowUntil, speed = 1;
    float tremble;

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

    public void Linger() => slowUntil = Time.Real + Lasting;

    public void Update()
    {
        Time.Scale = Time.Real < until ? Still : Time.Real < slowUntil ? Slow : speed;
        if (tremble == 0) return;
        tremble *= MathF.Exp(-11 * Time.RealDelta);
        if (tremble < .4f) tremble = 0;
        var angle = Time.Random.NextSingle() * MathF.Tau;
        Node.Position = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * tremble;
    }

    protected override void Deactivated() => Time.Scale = 1;
}
