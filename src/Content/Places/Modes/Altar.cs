/*
 * Paints one scene: a night sky with a bright star in an upright ring of signs, above a round dais
 * between four pillars. Draw lays the layers from back to front and uses Circle twice, standing in
 * the sky and lying on the stone. Pillar and Circle draw around their own origin and are moved by
 * a group.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>Where letters are sent to the stars.</summary>
static class Altar
{
    static readonly Ramp Gold = Palette.Metal, Stone = Ramp.Of("#b8b4dc");

    public static void Draw(Sketch s)
    {
        Sky(s, 1100, "0 #0f1140", "0.45 #3a2f92", "0.8 #9a5fc8", "1 #f5a8c8");
        Stars(s, 66, 230, 900);
        Light(s, 360, 470, 430, "#ffe9b8", 0.7);
        // One narrow beam, 800 long, is turned about the star in steps of 30 degrees. The extra 8
        // keep the beams off the vertical.
        for (var i = 0; i < 12; i++)
            s.Group($"rotate({i * 30 + 8} 360 470)", () =>
                s.Fill("M360 470L330-330H390Z", s.Gradient(0, 470, 0, -330, "0 #fff3cf 0.3", "1 #fff3cf 0")));
        Circle(s, 360, 470, 210, "#fff6d8", 0.95, 1);
        Spark(s, 360, 470, 130, "#fffdf4");
        Spark(s, 360, 470, 70, "#ffdf8f");
        foreach (var (x, y, size) in ((double, double, double)[])[(120, 900, 0.8), (600, 900, 0.8), (36, 1060, 1.25),
            (684, 1060, 1.25)])
            Pillar(s, x, y, size);
        // Each ink oval is 4 wider and 4 or 3 higher than the stone upon it, which leaves a
        // contour. The shaded oval lies 10 lower than the light top and shows as the edge of the
        // slab.
        s.Oval(360, 1010, 330, 92, Sketch.Ink);
        s.Oval(360, 1006, 326, 88, Stone.Shade);
        s.Oval(360, 996, 320, 84, Stone.Ground);
        s.Oval(360, 960, 250, 64, Sketch.Ink);
        s.Oval(360, 950, 246, 61, Stone.Light);
        Circle(s, 360, 950, 210, "#e65b9b", 0.8);
        Light(s, 360, 940, 240, "#fff0c0", 0.7);
        // The gradient starts at 1060 and the fill at 1080, so the shadow sets in very faintly.
        s.Fill("M0 1080H720V1280H0Z", s.Gradient(0, 1060, 0, 1280, "0 #6a4fa8 0", "1 #2a2468"));
    }

    /// <summary>A ring of signs drawn on the ground; upright with a flatness of 1.</summary>
    static void Circle(Sketch s, double x, double y, double r, string colour, double opacity, double flat = 0.3) =>
        s.Faint(opacity, () => s.Group($"translate({N(x)} {N(y)}) scale(1 {flat:0.##})", () =>
    {
        // Each ring needs two half arcs, since an arc that ends at its own start draws nothing.
        foreach (var (at, width) in ((double, double)[])[(1, 7), (0.9, 3), (0.56, 3)])
            s.Line($"M{N(-r * at)} 0A{N(r * at)} {N(r * at)} 0 1 1 {N(r * at)} 0A{N(r * at)} {N(r * at)} 0 1 1 {N(-r * at)} 0Z",
                colour, width);
        // Steps of 144 degrees trace a pentagram; the sixth point meets the first.
        var star = string.Join('L', Enumerable.Range(0, 6)
            .Select(i => $"{N(r * 0.88 * Math.Sin(i * 4 * Math.PI / 5))} {N(-r * 0.88 * Math.Cos(i * 4 * Math.PI / 5))}"));
        s.Line($"M{star}", colour, 4);
        for (var i = 0; i < 10; i++)
            Spark(s, r * 0.72 * Math.Sin(i * Math.PI / 5), -r * 0.72 * Math.Cos(i * Math.PI / 5), r * 0.07, colour);
    }));

    static void Pillar(Sketch s, double x, double y, double size) => s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
    {
        new Pieces(Stone).Shape("-34,-330! 34,-330! 30,-20! -30,-20!", 9).Folds("-12,-320,1 -11,-30,2.4", "10,-320,1 10,-30,2.4")
            .Shape("-50,-24! 50,-24! 56,10! -56,10!", 6).Shape("-52,-356! 52,-356! 44,-326! -44,-326!", 6)
            .Border("-56,-340 56,-340", 5, Gold).Draw(s, 6);
        // The glow lies over the pillar but under the crystal, which keeps the crystal's contour
        // dark.
        Light(s, 0, -400, 130, "#b8a0ff", 0.9);
        new Pieces(new Ramp("#ffffff", "#cfc0ff", "#9a7af0", "#5a3fa8")).Shape("0,-450! 20,-400! 0,-352! -20,-400!", 6)
            .Draw(s, 6);
    });
}
