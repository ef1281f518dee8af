namespace Nivra.Content;

/// <summary>A point in space: to the right of the eye, above the floor, away from the eye.</summary>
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

/// <summary>How the eye sees space.</summary>
/// <param name="vanish">With <paramref name="horizon"/>, the point of the picture that it looks at.</param>
/// <param name="eye">Its height above the floor.</param>
/// <param name="lens">The distance at which a unit is a pixel.</param>
class Perspective(double vanish, double horizon, double eye, double lens)
{
    public double Vanish => vanish;

    public double Horizon => horizon;

    public Point3 Eye => (0, eye, 0);

    /// <summary>Pixels for a unit.</summary>
    public double Scale(Point3 at) => lens / Math.Max(at.Z, 10);

    public Spot See(Point3 at) => (vanish + at.X * Scale(at), horizon + (eye - at.Y) * Scale(at));

    /// <summary>What is seen at a point of the picture, at that distance.</summary>
    public Point3 Behind(double x, double y, double z) => ((x - vanish) * z / lens, eye - (y - horizon) * z / lens, z);
}
