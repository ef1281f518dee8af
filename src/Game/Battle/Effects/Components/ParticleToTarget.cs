namespace Nivra.Game;

/// <summary>Draws the particles of its object to another object, wherever that goes.</summary>
public sealed class ParticleToTarget : Component, IUpdate
{
    /// <summary>Frames a second by which <see cref="Speed"/> counts; at other rates the particles take the same time.</summary>
    const float Frames = 60;

    public Node? Target { get; set; }

    /// <summary>The share of its way that a particle has left after a frame.</summary>
    public float Speed { get; init; } = .96f;

    public void Update()
    {
        if (Target.Alive()) Node.Get<Particles>()?.Pull(Target.Center, MathF.Pow(Speed, Time.Delta * Frames));
    }
}
