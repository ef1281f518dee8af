namespace Nivra.Content;

/// <summary>A flat side of a room or of a thing, with measures of its own: u across it, v up it, w out of it.</summary>
sealed record Plane(Point3 Origin, Point3 Across, Point3 Up, Point3 Out)
{
    /// <summary>Level at a height: u is x, v is z.</summary>
    public static Plane Level(double y = 0) => new((0, y, 0), (1, 0, 0), (0, 0, 1), (0, 1, 0));

    /// <summary>Level around a point.</summary>
    public static Plane Floor(Point3 origin) => Level() with { Origin = origin };

    /// <summary>Facing the eye around a point.</summary>
    public static Plane Facing(Point3 origin) => Back(0) with { Origin = origin };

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
