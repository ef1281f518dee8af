namespace Nivra.Content;

/// <summary>An arm or a leg in its pose, with what ends it.</summary>
/// <param name="Points">Shoulder, upper arm, elbow, forearm, wrist; or hip, thigh, knee, calf, ankle.</param>
/// <param name="Bent">The forearm lies over the upper arm.</param>
sealed record Limb((double X, double Y)[] Points, string End, Action<Sketch, Ramp> Draw, bool Bent = false)
{
    public Limb Mirrored => this with { Points = [.. Points.Select(point => (-point.X, point.Y))], End = "scale(-1 1) " + End };

    /// <summary>The stretch between two joints, with a width at each.</summary>
    public string Spine(double from, params double[] widths)
    {
        var line = string.Join(' ', Points.Select(p => $"{p.X},{p.Y}"));
        return string.Join(' ', widths.Select((width, i) =>
        {
            var (x, y) = Curve.Along(line, Math.Min(1, (from + i) / 4));
            return $"{Curve.Number(x)},{Curve.Number(y)},{Curve.Number(width)}";
        }));
    }

    /// <summary>A short piece of the limb, for cuffs and bracelets.</summary>
    public string Band(double from, double length, double width)
    {
        var ((ax, ay), (bx, by)) = (At(from), At(from + length));
        return $"{Curve.Number(ax)},{Curve.Number(ay)},{Curve.Number(width)} " +
            $"{Curve.Number(bx)},{Curve.Number(by)},{Curve.Number(width * 1.04)}";
    }

    public (double X, double Y) At(double joint) => Curve.Along(string.Join(' ', Points.Select(p => $"{p.X},{p.Y}")), joint / 4);
}
