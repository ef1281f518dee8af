namespace Nivra.Engine;

/// <summary>A number chosen anew each time between two limits.</summary>
public readonly record struct Between(float From, float To)
{
    public static implicit operator Between(float value) => new(value, value);
    public static implicit operator Between((float From, float To) limits) => new(limits.From, limits.To);
    public float Pick(Random random) => From + (To - From) * random.NextSingle();
}

public enum SpawnShape { Point, Circle, Ring, Box }

/// <summary>What a cloud of particles looks like. Lengths in canvas pixels, times in seconds, angles in degrees from the right,
/// counter-clockwise.</summary>
public sealed record ParticleStyle
{
    public string Sprite { get; init; } = "spark";

    /// <summary>Particles born at once when it starts, and each second after that.</summary>
    public int Burst { get; init; }
    public float Rate { get; init; }

    /// <summary>How long it goes on being born; 0 for ever.</summary>
    public float Duration { get; init; }

    public SpawnShape Shape { get; init; }

    /// <summary>Width and height of the shape; 0 takes the object's size.</summary>
    public Vector2 Area { get; init; }

    public Between Life { get; init; } = 1;
    public Between Speed { get; init; } = 100;
    public Between Angle { get; init; } = (0, 360);

    /// <summary>Flies away from the middle of the shape instead of at an angle.</summary>
    public bool Outward { get; init; }

    /// <summary>Added to the speed each second.</summary>
    public Vector2 Gravity { get; init; }

    /// <summary>Share of the speed lost each second.</summary>
    public float Drag { get; init; }

    public Between Size { get; init; } = 24;

    /// <summary>Factors of the size at evenly spaced moments of a life.</summary>
    public float[] Growth { get; init; } = [1, 0];

    /// <summary>Colours at evenly spaced moments of a life.</summary>
    public Color[] Colors { get; init; } = [Color.White, Color.Transparent];

    public Between Turn { get; init; } = 0;
    public Between Spin { get; init; } = 0;

    /// <summary>Length by speed: sparks draw lines.</summary>
    public float Stretch { get; init; }

    /// <summary>Adds light instead of covering.</summary>
    public bool Glow { get; init; } = true;

    /// <summary>Seconds that have already passed when it starts: a mist is there at once.</summary>
    public float Head { get; init; }
}

/// <summary>Many small pictures in flight. They start when shown and start anew when hidden and shown again.</summary>
public sealed class Particles(ParticleStyle style) : Visual, IUpdate
{
    public ParticleStyle Style { get; set; } = style;

    /// <summary>Particles in flight.</summary>
    public int Count => 0;

    /// <summary>No more are born; those in flight fade as usual.</summary>
    public void Stop()
    {
    }

    public void Restart()
    {
    }

    public void Update()
    {
    }

    protected internal override void Draw(Painter painter)
    {
    }
}
