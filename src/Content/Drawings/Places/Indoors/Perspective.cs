namespace Nivra.Content;

/// <summary>A point of a room in centimetres: to the right of the eye, above the floor, away from the eye.</summary>
readonly record struct Point3(double X, double Y, double Z)
{
    public static implicit operator Point3((double X, double Y, double Z) at) => new(at.X, at.Y, at.Z);
    public static Point3 operator +(Point3 a, Point3 b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);
    public static Point3 operator -(Point3 a, Point3 b) => a + b * -1;
    public static Point3 operator *(Point3 a, double by) => new(a.X * by, a.Y * by, a.Z * by);

    public double Length => Math.Sqrt(Dot(this));
    public Point3 Unit => this * (1 / Length);
    public double Dot(Point3 b) => X * b.X + Y * b.Y + Z * b.Z;
    public Point3 Cross(Point3 b) => new(Y * b.Z - Z * b.Y, Z * b.X - X * b.Z, X * b.Y - Y * b.X);
    public Point3 Towards(Point3 b, double part) => this + (b - this) * part;

    public static Point3 Middle(IReadOnlyCollection<Point3> all) => all.Aggregate((a, b) => a + b) * (1.0 / all.Count);
}

/// <summary>A flat side of a room or of a thing, with measures of its own: u across it, v up it, w out of it.</summary>
sealed record Plane(Point3 Origin, Point3 Across, Point3 Up, Point3 Out)
{
    /// <summary>Level at a height: u is x, v is z.</summary>
    public static Plane Level(double y = 0) => new((0, y, 0), (1, 0, 0), (0, 0, 1), (0, 1, 0));

    /// <summary>Facing the eye: u is x.</summary>
    public static Plane Back(double z) => Upright(0, z);

    /// <summary>A wall to the left or right of the eye: u is z.</summary>
    public static Plane Side(double x) => new((x, 0, 0), (0, 0, 1), (0, 1, 0), (-Math.Sign(x), 0, 0));

    /// <summary>Standing on the floor. Turned by 0 degrees it faces the eye, by 90 the right.</summary>
    public static Plane Upright(double x, double z, double turn = 0)
    {
        var (sin, cos) = Math.SinCos(turn * Math.PI / 180);
        return new((x, 0, z), (cos, 0, sin), (0, 1, 0), (sin, 0, -cos));
    }

    public Point3 this[double u, double v, double w = 0] => Origin + Across * u + Up * v + Out * w;

    public Point3[] this[(double U, double V)[] outline] => [.. outline.Select(at => this[at.U, at.V])];

    public Plane Moved(double u, double v, double w = 0) => this with { Origin = this[u, v, w] };

    /// <summary>What lies flat at height v of an upright plane: its own v runs backwards, against w.</summary>
    public Plane Top(double v) => new(this[0, v], Across, Out * -1, Up);

    /// <summary>The end of a thing at u: its own u runs along w.</summary>
    public Plane End(double u) => new(this[u, 0], Out, Up, Across);

    /// <summary>Turned in itself, against the clock.</summary>
    public Plane Tilted(double degrees)
    {
        var (sin, cos) = Math.SinCos(degrees * Math.PI / 180);
        return this with { Across = Across * cos + Up * sin, Up = Up * cos - Across * sin };
    }

    /// <summary>With its top fallen backwards: 90 degrees lie flat.</summary>
    public Plane Leaning(double degrees)
    {
        var (sin, cos) = Math.SinCos(degrees * Math.PI / 180);
        return this with { Up = Up * cos - Out * sin, Out = Out * cos + Up * sin };
    }
}

/// <summary>Outlines on a <see cref="Plane"/>, as corners against the clock.</summary>
static class Outlines
{
    public static (double U, double V)[] Oblong(double left, double right, double foot, double top) =>
        [(left, foot), (right, foot), (right, top), (left, top)];

    public static (double U, double V)[] Arc(double u, double v, double radius, double from = 0, double to = 360,
        int steps = 40) =>
        [.. Enumerable.Range(0, steps + 1).Select(i => Polar(u, v, radius, from + (to - from) * i / steps))];

    public static (double U, double V) Polar(double u, double v, double radius, double degrees) =>
        (u + radius * Math.Cos(degrees * Math.PI / 180), v + radius * Math.Sin(degrees * Math.PI / 180));

    /// <summary>An opening with a round head.</summary>
    public static (double U, double V)[] Arch(double left, double right, double foot, double top) =>
        [(left, foot), (right, foot), .. Arc((left + right) / 2, top - (right - left) / 2, (right - left) / 2, 0, 180, 24)];

    /// <summary>A star that stands on two of its points, or on one if their number is even.</summary>
    public static (double U, double V)[] Star(double u, double v, double radius, int points = 5, double waist = 0.48) =>
        [.. Arc(0, 0, radius, 90, 450, points * 2)[..^1]
            .Select((at, i) => i % 2 == 0 ? (u + at.U, v + at.V) : (u + at.U * waist, v + at.V * waist))];
}
