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
    /// <summary>More than this at once is never drawn.</summary>
    const int Most = 1000;

    /// <summary>How many of them there are, for machines that find it hard: 1 is what the style says.</summary>
    public static float Amount { get; set; } = 1;

    struct Particle
    {
        public Vector2 At, Speed;
        public float Age, Life, Size, Angle, Spin;
    }

    Particle[] flying = new Particle[Math.Min(Most, 16 + style.Burst + (int)(style.Rate * style.Life.To))];
    float age, due;
    bool once;
    Sprite? sprite;

    public ParticleStyle Style { get; set; } = style;

    internal override bool Shines => Glow || Style.Glow;

    /// <summary>Particles in flight.</summary>
    public int Count { get; private set; }

    /// <summary>Neither in flight nor to be born.</summary>
    public bool Over => Count == 0 && (Style.Rate == 0 && age > 0 || Style.Duration > 0 && age >= Style.Duration);

    protected internal override void Activated() => Restart();

    public void Restart()
    {
        (Count, age, due, sprite) = (0, 0, 0, null);
        for (var i = 0; i < Style.Burst; i++) Bear(0);
        for (var t = 0f; t < Style.Head; t += .05f) Pass(.05f);
    }

    /// <summary>Shows them until they are over or their screen goes: no later visit sees them anew.</summary>
    public void PlayOnce()
    {
        Node.Hide();
        once = true;
        Node.Show();
    }

    protected internal override void Deactivated()
    {
        if (once) Node.Hide();
    }

    public void Update()
    {
        Pass(Time.Delta);
        if (once && Over) Node.Hide();
    }

    /// <summary>Where one of those in flight is on the canvas.</summary>
    public Vector2 PositionOf(int particle) => Vector2.Transform(Node.Bounds.Center + flying[particle].At, Node.World);

    /// <summary>Draws all in flight towards a point of the canvas, until only a share of their way is left.</summary>
    public void Pull(Vector2 canvasPoint, float left)
    {
        if (!Matrix3x2.Invert(Node.World, out var inward)) return;
        var target = Vector2.Transform(canvasPoint, inward) - Node.Bounds.Center;
        for (var i = 0; i < Count; i++) flying[i].At = target - left * (target - flying[i].At);
    }

    void Pass(float seconds)
    {
        var (style, count) = (Style, 0);
        var keep = MathF.Pow(1 - Math.Clamp(style.Drag, 0, .999f), seconds);
        for (var i = 0; i < Count; i++)
        {
            var one = flying[i];
            one.Age += seconds;
            if (one.Age >= one.Life) continue;
            one.Speed = (one.Speed + style.Gravity * seconds) * keep;
            one.At += one.Speed * seconds;
            one.Angle += one.Spin * seconds;
            flying[count++] = one;
        }
        Count = count;
        var birth = style.Duration > 0 && age >= style.Duration ? 0 : seconds;
        age += seconds;
        for (due += style.Rate * Amount * birth; due >= 1; due--) Bear(Time.Random.NextSingle() * seconds);
    }

    void Bear(float head)
    {
        if (Count == Most) return;
        if (Count == flying.Length) Array.Resize(ref flying, Count * 2);
        var (style, random) = (Style, Time.Random);
        var half = (style.Area == default ? Node.Size : style.Area) / 2;
        var turn = random.NextSingle() * MathF.Tau;
        var way = new Vector2(MathF.Cos(turn), MathF.Sin(turn));
        var at = style.Shape switch
        {
            SpawnShape.Ring => way * half,
            SpawnShape.Circle => way * half * MathF.Sqrt(random.NextSingle()),
            SpawnShape.Box => half * new Vector2(random.NextSingle() * 2 - 1, random.NextSingle() * 2 - 1),
            _ => Vector2.Zero,
        };
        if (!style.Outward || at == default)
        {
            var angle = style.Angle.Pick(random) * MathF.PI / 180;
            way = new(MathF.Cos(angle), MathF.Sin(angle));
        }
        else way = Vector2.Normalize(at);
        var speed = way * style.Speed.Pick(random);
        flying[Count++] = new()
        {
            At = at + speed * head, Speed = speed, Age = head, Life = style.Life.Pick(random), Size = style.Size.Pick(random),
            Angle = style.Turn.Pick(random) * MathF.PI / 180, Spin = style.Spin.Pick(random) * MathF.PI / 180,
        };
    }

    protected internal override void Draw(Painter painter)
    {
        if (Count == 0 || (sprite ??= Assets.Sprite(Style.Sprite))?.Picture.Texture is not { } texture) return;
        var uv = Painter.Uv(sprite!, new(0, 0, 1, 1));
        var (middle, shape) = (Node.Bounds.Center, sprite!.Height / (float)sprite.Width);
        for (var i = 0; i < Count; i++)
        {
            ref readonly var one = ref flying[i];
            var share = one.Age / one.Life;
            var size = one.Size / 2 * At(Style.Growth, share);
            var color = Style.Colors.Length == 0 ? Color : Mix(At(Style.Colors, share));
            if (size <= 0 || color.A == 0) continue;
            var along = new Vector2(MathF.Cos(one.Angle), MathF.Sin(one.Angle)) * size;
            var across = new Vector2(-along.Y, along.X) * shape;
            if (Style.Stretch > 0 && one.Speed != default)
            {
                var way = Vector2.Normalize(one.Speed);
                along = way * (size + one.Speed.Length() * Style.Stretch);
                across = new Vector2(-way.Y, way.X) * size * shape;
            }
            var at = middle + one.At;
            painter.Quad(texture,
                at - along + across, at + along + across, at - along - across, at + along - across,
                uv, painter.Tint(color));
        }
    }

    Color Mix(Color color) => Color == Color.White ? color
        : new(color.R * Color.R / 255, color.G * Color.G / 255, color.B * Color.B / 255, color.A * Color.A / 255);

    static float At(float[] steps, float share)
    {
        if (steps.Length < 2) return steps.Length == 0 ? 1 : steps[0];
        var at = share * (steps.Length - 1);
        var from = Math.Min((int)at, steps.Length - 2);
        return steps[from] + (steps[from + 1] - steps[from]) * (at - from);
    }

    static Color At(Color[] steps, float share)
    {
        if (steps.Length < 2) return steps[0];
        var at = share * (steps.Length - 1);
        var from = Math.Min((int)at, steps.Length - 2);
        return Color.Lerp(steps[from], steps[from + 1], at - from);
    }
}
