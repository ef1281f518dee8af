namespace Nivra.Content;

/// <summary>An arm or a leg in its pose, with what ends it.</summary>
/// <param name="Points">Shoulder, upper arm, elbow, forearm, wrist; or hip, thigh, knee, calf, ankle.</param>
/// <param name="Straight">Its joint is a corner, not a curve.</param>
/// <param name="Fist">Where the hand holds things, and how far it turns them from upright.</param>
sealed record Limb((double X, double Y)[] Points, string End, Action<Sketch, Ramp> Draw,
    (double X, double Y, double Turn) Fist = default, bool Straight = false)
{
    public Limb Mirrored => this with
    {
        Points = [.. Points.Select(point => (-point.X, point.Y))], End = "scale(-1 1) " + End,
        Fist = (-Fist.X, Fist.Y, -Fist.Turn),
    };

    /// <summary>The points of a limb from its three joints.</summary>
    public static (double X, double Y)[] Through((double X, double Y) root, (double X, double Y) joint,
        (double X, double Y) end) =>
        [root, ((root.X + joint.X) / 2, (root.Y + joint.Y) / 2), joint, ((joint.X + end.X) / 2, (joint.Y + end.Y) / 2), end];

    /// <summary>The stretch from one of its points on, with a width at each.</summary>
    public string Spine(double from, params double[] widths) => Taper(from, from + widths.Length - 1, widths);

    /// <summary>A stretch with widths at even distances.</summary>
    public string Taper(double from, double to, params double[] widths) => string.Join(' ', widths.Select((width, i) =>
    {
        var (x, y) = At(Math.Min(4, double.Lerp(from, to, i / (widths.Length - 1.0))));
        return $"{Curve.Number(x)},{Curve.Number(y)},{Curve.Number(width)}";
    }));

    /// <summary>A short piece of the limb, for cuffs and bracelets.</summary>
    public string Band(double from, double length, double width)
    {
        var ((ax, ay), (bx, by)) = (At(from), At(from + length));
        return $"{Curve.Number(ax)},{Curve.Number(ay)},{Curve.Number(width)} " +
            $"{Curve.Number(bx)},{Curve.Number(by)},{Curve.Number(width * 1.04)}";
    }

    public (double X, double Y) At(double joint) =>
        Curve.Along(string.Join(' ', Points.Select(p => $"{p.X},{p.Y}{(Straight ? "!" : "")}")), joint / 4);
}
