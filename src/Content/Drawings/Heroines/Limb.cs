namespace Nivra.Content;

/// <summary>An arm or a leg in its pose, with what ends it.</summary>
/// <param name="Points">Shoulder, upper arm, elbow, forearm, wrist; or hip, thigh, knee, calf, ankle.</param>
/// <param name="Straight">Its joint is a corner, not a curve.</param>
/// <param name="Fist">Where the hand holds things, and how far it turns them from upright.</param>
sealed record Limb(Spot[] Points, string End, Action<Sketch, Ramp> Draw,
    (double X, double Y, double Turn) Fist = default, bool Straight = false)
{
    public Limb Mirrored => this with
    {
        Points = [.. Points.Select(point => (-point.X, point.Y))], End = "scale(-1 1) " + End,
        Fist = (-Fist.X, Fist.Y, -Fist.Turn),
    };

    /// <summary>The points of a limb from its three joints.</summary>
    public static Spot[] Through(Spot root, Spot joint, Spot end) =>
        [root, ((root.X + joint.X) / 2, (root.Y + joint.Y) / 2), joint, ((joint.X + end.X) / 2, (joint.Y + end.Y) / 2), end];

    /// <summary>A stretch with widths at even distances.</summary>
    public string Taper(double from, double to, params double[] widths) => string.Join(' ', widths.Select((width, i) =>
    {
        var (x, y) = At(Math.Min(4, double.Lerp(from, to, i / (widths.Length - 1.0))));
        return $"{N(x)},{N(y)},{N(width)}";
    }));

    /// <summary>A short piece of the limb, for cuffs and bracelets.</summary>
    public string Band(double from, double length, double width)
    {
        var ((ax, ay), (bx, by)) = (At(from), At(from + length));
        return $"{N(ax)},{N(ay)},{N(width)} " +
            $"{N(bx)},{N(by)},{N(width * 1.04)}";
    }

    public Spot At(double joint) =>
        Curve.Along(string.Join(' ', Points.Select(p => $"{p.X},{p.Y}{(Straight ? "!" : "")}")), joint / 4);
}
