namespace Nivra.Game;

/// <summary>The stamps in play of all effects on one layer of the field.</summary>
/// <param name="most">More than this at once is never drawn.</param>
public sealed class Stamps(int most) : Visual, IUpdate
{
    /// <summary>
    /// The share of a life in which a light appears, and from which on it fades. Things are there at once and go late, and what
    /// flies stays to its end.
    /// </summary>
    const float Appeared = .08f, Fading = .45f, Going = .82f;

    struct Mark
    {
        public Stamp Row;
        public Sprite? Sprite;
        public Vector2 At, Speed, Shift;
        public float Age, Life, Height, Width, Angle, Spin;
        public Color Color;

        /// <summary>Of what flies; it takes its whole life for it.</summary>
        public RandomTrailEffect? Trail;
    }

    readonly Mark[] marks = new Mark[most];

    public int Count { get; private set; }

    public void Clear() => Count = 0;

    /// <param name="delay">Beside the stamp's own.</param>
    /// <param name="size">Factor for large and small targets.</param>
    public void Add(Stamp row, Vector2 at, float direction, Color color, float delay, float size, float life = 0,
        float length = 0, RandomTrailEffect? trail = null)
    {
        if (Count == marks.Length) return;
        var random = Time.Random;
        var (turn, facing) = (random.NextSingle() * MathF.Tau, row.Upright ? MathF.PI / 2 : direction);
        if (row.Spread > 0)
            at += new Vector2(MathF.Cos(turn), MathF.Sin(turn)) * row.Spread * size * MathF.Sqrt(random.NextSingle());
        var angle = (row.Upright ? 0 : direction) + Radians(row.Turn.Pick(random));
        if (row.Shift != default) at += Turned(row.Shift, angle) * size;
        var speed = row.Speed == default ? default
            : Turned(new(row.Speed.Pick(random) * size, 0), facing + Radians(row.Angle.Pick(random)));
        var height = row.Size.Pick(random) * size;
        marks[Count++] = new()
        {
            Row = row, Sprite = Assets.Sprite(row.Sprite), At = at, Speed = speed, Age = -delay - row.Delay.Pick(random),
            Life = life > 0 ? life : row.Life, Height = height, Width = length > 0 ? length : height * row.Wide, Angle = angle,
            Spin = Radians(row.Spin.Pick(random)), Color = color, Trail = trail, Shift = row.Shift * size,
        };
    }

    public void Update()
    {
        var (step, count) = (Time.Delta, 0);
        for (var i = 0; i < Count; i++)
        {
            ref var mark = ref marks[i];
            mark.Age += step;
            if (mark.Age >= mark.Life) continue;
            if (mark.Trail is { } trail)
            {
                var share = Math.Max(0, mark.Age / mark.Life);
                mark.Angle = trail.Direction(share);
                mark.At = trail.At(share) + Turned(mark.Shift, mark.Angle);
            }
            else if (mark.Age > 0)
            {
                // What began within this frame has only had the rest of it.
                var lived = Math.Min(step, mark.Age);
                mark.Speed.Y += mark.Row.Lift * lived;
                if (mark.Row.Drag > 0) mark.Speed *= MathF.Pow(1 - mark.Row.Drag, lived);
                mark.At += mark.Speed * lived;
                mark.Angle += mark.Spin * lived;
            }
            if (count != i) marks[count] = mark;
            count++;
        }
        Count = count;
    }

    protected override void Draw(Painter painter)
    {
        // Things fly before the light, not in it.
        Draw(painter, false);
        Draw(painter, true);
    }

    void Draw(Painter painter, bool solid)
    {
        for (var i = 0; i < Count; i++)
        {
            ref readonly var mark = ref marks[i];
            if (mark.Age < 0 || mark.Row.Solid != solid || mark.Sprite is not { Picture.Texture: { } texture } sprite) continue;
            var (row, share) = (mark.Row, mark.Age / mark.Life);
            var fading = row.Place == StampPlace.Flying ? 1 : solid ? Going : Fading;
            var shown = row.Opacity * Math.Min(solid ? 1 : share / Appeared, share < fading ? 1 : (1 - share) / (1 - fading));
            // Half of a light still looks bright.
            var color = painter.Tint(mark.Color.Fade(solid ? shown : shown * shown));
            if (!solid) color.A = 0;
            var grown = (row.From + (row.To - row.From) * Ease.OutCubic.At(share)) / 2;
            var along = Turned(new(mark.Width * grown, 0), mark.Angle);
            var across = Turned(new(0, mark.Height * grown), mark.Angle);
            if (row.Stretch > 0 && mark.Speed != default)
            {
                var way = Vector2.Normalize(mark.Speed);
                (along, across) = (
                    way * (mark.Width * grown + mark.Speed.Length() * row.Stretch),
                    new Vector2(-way.Y, way.X) * mark.Height * grown);
            }
            painter.Quad(texture,
                mark.At - along + across, mark.At + along + across, mark.At - along - across, mark.At + along - across,
                Painter.Uv(sprite, new(0, 0, 1, 1)), color);
        }
    }

    static float Radians(float degrees) => degrees * MathF.PI / 180;

    static Vector2 Turned(Vector2 way, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new(way.X * cos - way.Y * sin, way.X * sin + way.Y * cos);
    }
}
