using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>Small things that cards and lights are adorned with. Angles are degrees, clockwise from the top.</summary>
static class Ornament
{
    public static readonly Ramp Rose = new("#ffe0f0", "#ff6fb5", "#d03a8c", "#7a1f5e"),
        Azure = new("#e6fbff", "#6fd8ff", "#3a8ae0", "#24489a"), Pearl = new("#ffffff", "#fff6e4", "#e8c9a8", "#8a6048");

    /// <summary>Draws to the right of x, and the same mirrored to its left.</summary>
    public static void Both(Sketch s, double x, Action draw)
    {
        foreach (var side in (int[])[-1, 1]) s.Group($"translate({N(x)} 0) scale({side} 1)", draw);
    }

    public static void Around(Sketch s, int count, Action<int> draw, double first = 0)
    {
        for (var i = 0; i < count; i++) s.Group($"rotate({first + 360.0 * i / count:0.##})", () => draw(i));
    }

    public static (double X, double Y) Polar(double r, double angle) =>
        (r * Math.Sin(angle * Math.PI / 180), -r * Math.Cos(angle * Math.PI / 180));

    public static string Circle(double r, double x = 0, double y = 0) =>
        $"M{N(x - r)} {N(y)}A{N(r)} {N(r)} 0 1 1 {N(x + r)} {N(y)}A{N(r)} {N(r)} 0 1 1 {N(x - r)} {N(y)}Z";

    public static string Rounded(double x, double y, double width, double height, double r) =>
        $"M{N(x + r)} {N(y)}h{N(width - 2 * r)}a{N(r)} {N(r)} 0 0 1 {N(r)} {N(r)}v{N(height - 2 * r)}" +
        $"a{N(r)} {N(r)} 0 0 1 {N(-r)} {N(r)}h{N(2 * r - width)}a{N(r)} {N(r)} 0 0 1 {N(-r)} {N(-r)}" +
        $"v{N(2 * r - height)}a{N(r)} {N(r)} 0 0 1 {N(r)} {N(-r)}Z";

    /// <summary>The corners of a star, as <see cref="Curve"/> reads them.</summary>
    public static string Star(int points, double outer, double inner) => string.Join(' ', Enumerable.Range(0, 2 * points)
        .Select(i => Polar(i % 2 == 0 ? outer : inner, 180.0 * i / points)).Select(at => $"{N(at.X)},{N(at.Y)}!"));

    /// <summary>A star with a ridge along each point: one side lies in the light, the other in shade.</summary>
    public static void CutStar(Sketch s, int points, double outer, double inner, Ramp ramp, double outline = 6)
    {
        var path = Curve.Closed(Star(points, outer, inner));
        if (outline > 0) s.Line(path, Sketch.Ink, outline);
        s.Fill(path, ramp.Ground);
        for (var i = 0; i < points; i++)
            foreach (var side in (int[])[-1, 1])
            {
                var angle = 360.0 * i / points;
                var (tip, notch) = (Polar(outer, angle), Polar(inner, angle + side * 180.0 / points));
                var lit = Math.Cos((angle + side * 90 + 40) * Math.PI / 180);
                s.Fill($"M0 0L{N(tip.X)} {N(tip.Y)}L{N(notch.X)} {N(notch.Y)}Z", lit > 0
                    ? ramp.Light : ramp.Shade, Math.Abs(lit));
            }
    }

    /// <summary>A cut stone in its setting.</summary>
    public static void Jewel(Sketch s, double x, double y, double r, Ramp stone, Ramp setting, double tall = 1.2) =>
        Put(s, x, y, 1, () =>
        {
            string Diamond(double size) => $"M0 {N(-size * tall)}L{N(size)} 0L0 {N(size * tall)}L{N(-size)} 0Z";
            s.Line(Diamond(r + 3), Sketch.Ink, 8);
            s.Line(Diamond(r + 2), setting.Ground, 3.5);
            s.Fill(Diamond(r), stone.Ground);
            s.Fill($"M0 {N(-r * tall)}V0H{N(-r)}Z", stone.Light, 0.85);
            s.Fill($"M0 {N(r * tall)}V0H{N(r)}Z", stone.Shade);
            s.Fill(Diamond(r * 0.45), stone.Ground);
            s.Line(Diamond(r), stone.Line, 1.4);
        });

    public static void Bead(Sketch s, double x, double y, double r, Ramp ramp, double outline = 2.5)
    {
        s.Oval(x, y, r + outline, r + outline, Sketch.Ink);
        s.Oval(x, y, r, r, ramp.Shade);
        s.Oval(x - r * 0.15, y - r * 0.15, r * 0.8, r * 0.8, ramp.Ground);
        s.Oval(x - r * 0.35, y - r * 0.38, r * 0.3, r * 0.3, "#ffffff", 0.9);
    }
}
