/*
 * Draws stars, cut stones and beads onto a sketch as stacked layers, dark contour first and lights
 * last, so the order of calls decides what stays visible. Colours come from the ramps passed in.
 * CutStar draws around the origin and leaves placing to its caller, as GoldStar does through At;
 * the others take a position.
 */
namespace Nivra.Content;

/// <summary>Small things that cards, lights and places are adorned with.</summary>
static class Ornament
{
    public static readonly Ramp Rose = new("#ffe0f0", "#ff6fb5", "#d03a8c", "#7a1f5e"),
        Azure = new("#e6fbff", "#6fd8ff", "#3a8ae0", "#24489a"), Pearl = new("#ffffff", "#fff6e4", "#e8c9a8", "#8a6048");

    /// <summary>A star with a ridge along each point: one side lies in the light, the other in shade.</summary>
    public static void CutStar(Sketch s, int points, double outer, double inner, Ramp ramp, double outline = 6)
    {
        var path = Star(0, 0, outer, 0, points, inner / outer);
        // Drawn before the fill, which covers its inner half: an outline of 6 shows about 3
        // outside the star.
        if (outline > 0) s.Line(path, Ink, outline);
        s.Fill(path, ramp.Ground);
        for (var i = 0; i < points; i++)
            foreach (var side in (int[])[-1, 1])
            {
                var angle = 360.0 * i / points;
                var (tip, notch) = (Polar(outer, angle), Polar(inner, angle + side * 180.0 / points));
                // Brightest where a side faces 40 degrees left of the top. For the top point the
                // left side gives cos(-50) = 0.64, light, and the right cos(130) = -0.64, shade,
                // each at opacity 0.64 over the ground.
                var lit = Math.Cos((angle + side * 90 + 40) * Math.PI / 180);
                s.Fill($"M0 0L{N(tip)}L{N(notch)}Z", lit > 0
                    ? ramp.Light : ramp.Shade, Math.Abs(lit));
            }
    }

    /// <summary>A cut stone in its setting.</summary>
    public static void Jewel(Sketch s, double x, double y, double r, Ramp stone, Ramp setting, double tall = 1.2) =>
        s.At(x, y, () =>
        {
            string Diamond(double size) => $"M0 {N(-size * tall)}L{N(size)} 0L0 {N(size * tall)}L{N(-size)} 0Z";
            s.Line(Diamond(r + 3), Ink, 8);
            s.Line(Diamond(r + 2), setting.Ground, 3.5);
            s.Fill(Diamond(r), stone.Ground);
            s.Fill($"M0 {N(-r * tall)}V0H{N(-r)}Z", stone.Light, 0.85);
            s.Fill($"M0 {N(r * tall)}V0H{N(r)}Z", stone.Shade);
            // Covers the inner corners of both facets, leaving a flat middle.
            s.Fill(Diamond(r * 0.45), stone.Ground);
            s.Line(Diamond(r), stone.Line, 1.4);
        });

    public static void Bead(Sketch s, double x, double y, double r, Ramp ramp, double outline = 2.5)
    {
        s.Oval(x, y, r + outline, r + outline, Ink);
        s.Oval(x, y, r, r, ramp.Shade);
        s.Oval(x - r * 0.15, y - r * 0.15, r * 0.8, r * 0.8, ramp.Ground);
        s.Oval(x - r * 0.35, y - r * 0.38, r * 0.3, r * 0.3, "#ffffff", 0.9);
    }

    public static void GoldStar(Sketch s, Spot at, double radius, double outline = 3, int points = 5) =>
        s.At(at.X, at.Y, () => CutStar(s, points, radius, radius * 0.48, Metal.Gold.Ramp, outline));
}
