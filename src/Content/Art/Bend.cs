using System.Numerics;
using SkiaSharp;

namespace Nivra.Content;

/// <summary>
/// Where a pose puts the point that lies on the middle of the canvas at a height, and what it does to all beside it.
/// </summary>
/// <param name="Tilt">Degrees, clockwise.</param>
/// <param name="Turn">How far the middle slides towards one side while the sides stay: a face or a chest that turns away.</param>
sealed record Joint(float Height, float X, float Y, float Tilt, float Wide = 1, float Turn = 0);

/// <summary>
/// A line of action. Parts are drawn upright and from the front, then laid along a smooth curve through its joints.
/// What lies above the first joint or below the last stays stiff.
/// </summary>
sealed class Bend(Joint[] joints)
{
    const float Middle = 360, Side = 96;
    const int Cell = 12;

    /// <summary>Where a point of the canvas goes.</summary>
    public Vector2 Move(Vector2 point)
    {
        var (at, beside) = (At(point.Y), point.X - Middle);
        var front = Math.Max(0, 1 - beside * beside / (Side * Side));
        return new Vector2(at.X, at.Y) + Turned(new(beside * at.Wide + at.Turn * front * front, 0), at.Tilt);
    }

    /// <summary>The same for what doesn't bend, such as a sword: it goes with one of its points.</summary>
    public Func<Vector2, Vector2> Carry(Vector2 grip)
    {
        var (to, tilt) = (Move(grip), At(grip.Y).Tilt);
        return point => to + Turned(point - grip, tilt);
    }

    /// <summary>
    /// Draws a picture with each of its points moved. It has <paramref name="detail"/> pixels for a unit of the canvas.
    /// </summary>
    public static void Draw(SKCanvas canvas, Cutout upright, float detail, Func<Vector2, Vector2> move)
    {
        var box = upright.Box;
        using var paint = new SKPaint();
        using var texture = upright.Picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp,
            new SKSamplingOptions(SKCubicResampler.CatmullRom), SKMatrix.CreateTranslation(box.Left, box.Top));
        paint.Shader = texture;
        for (var y = box.Top; y < box.Bottom; y += Cell)
        {
            var strip = new SKPoint[(box.Width / Cell + 2) * 2];
            for (var i = 0; i < strip.Length; i++) strip[i] = new(box.Left + i / 2 * Cell, y + i % 2 * Cell);
            SKPoint[] moved = [.. strip.Select(point => (SKPoint)(move((Vector2)point / detail) * detail))];
            canvas.DrawVertices(SKVertexMode.TriangleStrip, moved, strip, null, paint);
        }
    }

    Joint At(float height)
    {
        var next = Array.FindIndex(joints, joint => joint.Height > height);
        if (next <= 0) return Beyond(next == 0 ? joints[0] : joints[^1], height);
        var (a, b) = (joints[next - 1], joints[next]);
        var (before, after) = (next > 1 ? joints[next - 2] : Beyond(a, a.Height - 1000),
            next + 1 < joints.Length ? joints[next + 1] : Beyond(b, b.Height + 1000));
        float span = b.Height - a.Height, t = (height - a.Height) / span;
        return new(height, Smooth(j => j.X), Smooth(j => j.Y), Smooth(j => j.Tilt), Smooth(j => j.Wide), Smooth(j => j.Turn));

        float Smooth(Func<Joint, float> of) => float.Lerp(of(a), of(b), t * t * (3 - 2 * t))
            + span * t * (1 - t) * ((1 - t) * Slope(of, before, b) - t * Slope(of, a, after));

        static float Slope(Func<Joint, float> of, Joint from, Joint to) => (of(to) - of(from)) / (to.Height - from.Height);
    }

    static Joint Beyond(Joint end, float height)
    {
        var way = Turned(new(0, height - end.Height), end.Tilt);
        return end with { Height = height, X = end.X + way.X, Y = end.Y + way.Y };
    }

    static Vector2 Turned(Vector2 way, float degrees) =>
        Vector2.Transform(way, Matrix3x2.CreateRotation(float.DegreesToRadians(degrees)));
}
