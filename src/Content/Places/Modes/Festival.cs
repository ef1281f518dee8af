/*
 * Paints an evening fair: fireworks in the sky, a ridge, four stalls on the ground and three
 * strings of lanterns over them. Draw sets the places, sizes and colours, and the helpers below
 * draw one thing each. Order gives depth, so the lanterns come last and hang in front of the
 * stalls.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>The Starlight Festival: stalls, paper lanterns, fireworks.</summary>
static class Festival
{
    static readonly Ramp Wood = Ramp.Of("#8a6048"), Gold = Palette.Metal;

    public static void Draw(Sketch s)
    {
        Sky(s, 640, "0 #1a1c56", "0.5 #4a3690", "0.9 #c86aa0", "1 #ffb98a");
        Stars(s, 3, 80, 420);
        foreach (var (x, y, r, colour) in ((double, double, double, string)[])[(180, 190, 92, "#ffd76e"),
            (520, 150, 110, "#ff8fb8"), (360, 330, 70, "#8fd8ff"), (640, 330, 60, "#a8f0b0")])
            Firework(s, x, y, r, colour);
        Ridge(s, 12, 620, 110, "#4a3a80", "#a05f98", 0, 5);
        s.Fill("M0 680H720V1280H0Z", s.Gradient(0, 680, 0, 1280, "0 #8a5a7a", "1 #34285a"));
        // The far pair comes first; the near pair stands about 190 lower and is larger, 1.35
        // against 0.85, so it may cover the others.
        foreach (var (x, y, size, colour) in ((double, double, double, string)[])[(120, 790, 0.85, "#e0524a"),
            (600, 790, 0.85, "#4a90d8"), (50, 980, 1.35, "#e8a03f"), (676, 990, 1.35, "#8a5ad0")])
            Stall(s, x, y, size, Ramp.Of(colour));
        // The last string hangs highest but has the largest lanterns, which makes it the nearest.
        foreach (var (y, sag, count, size) in ((double, double, int, double)[])[(420, 60, 9, 0.6), (500, 90, 8, 0.85),
            (60, 110, 7, 1.2)])
            LanternString(s, y, sag, count, size);
    }

    static void Firework(Sketch s, double x, double y, double r, string colour)
    {
        Light(s, x, y, r * 1.5, colour, 0.6);
        for (var i = 0; i < 16; i++)
        {
            // Sixteen rays, 22.5 degrees apart. Even ones are coloured and full length, odd ones
            // white and 0.72 as long. Their outer ends are lowered by 6, as if the sparks were
            // falling.
            double a = i * Math.PI / 8, reach = i % 2 == 0 ? 1 : 0.72;
            s.Fill(Curve.Strand($"{N(x + Math.Cos(a) * r * 0.22)},{N(y + Math.Sin(a) * r * 0.22)},0 " +
                $"{N(x + Math.Cos(a) * r * 0.6)},{N(y + Math.Sin(a) * r * 0.6)},4 " +
                $"{N(x + Math.Cos(a) * r * reach)},{N(y + Math.Sin(a) * r * reach + 6)},2"), i % 2 == 0 ? colour : "#ffffff",
                0.95);
            s.Oval(x + Math.Cos(a) * r * reach * 1.1, y + Math.Sin(a) * r * reach * 1.1 + 8, 3, 3, "#fff8e0");
        }
    }

    static void Stall(Sketch s, double x, double y, double size, Ramp cloth) =>
        s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
    {
        new Pieces(Wood).Shape("-84,-60! 84,-60! 80,10! -80,10!", 7).Folds("-30,-56,1 -30,8,2", "30,-56,1 30,8,2")
            .Lock("-78,-50,8 -78,-150,8", shade: 2).Lock("78,-50,8 78,-150,8", shade: 2).Draw(s, 6);
        // The light is painted between the counter and the goods, so it brightens the wood but
        // leaves goods and awning clear.
        Light(s, 0, -100, 110, "#ffd07a", 0.7);
        foreach (var (dx, colour) in ((int, string)[])[(-48, "#ff8a5a"), (-20, "#ffd76e"), (8, "#8fd07a"), (36, "#f08ab0"),
            (58, "#8fb8f0")])
            new Pieces(Ramp.Of(colour)).Shape($"{dx},-82 {dx + 13},-72 {dx + 9},-60 {dx - 9},-60 {dx - 13},-72", 3).Draw(s, 5);
        // The lower hem alternates corners at -150 with soft points at -134, which gives four
        // rounded flaps, each 50 wide.
        new Pieces(cloth).Shape("-100,-150! -78,-204! 78,-204! 100,-150! 75,-134 50,-150! 25,-134 0,-150! -25,-134 -50,-150! " +
            "-75,-134", 7)
            .Within((k, _) => k.Fill("M-50-130L-40-210H0V-130ZM50-130L40-210H78L100-130Z", "#fff6e6", 0.9)).Draw(s, 6);
    });

    static void LanternString(Sketch s, double y, double sag, int count, double size)
    {
        // A curve of this kind reaches half way to its control point, so twice the sag there
        // lowers the middle by exactly one sag.
        s.Line($"M-10 {N(y)}Q360 {N(y + sag * 2)} 730 {N(y)}", "#3a2858", 3 * size);
        for (var i = 0; i < count; i++)
        {
            // This is the same curve solved for t, so the lanterns hang on the line. With y 420, a
            // sag of 60 and nine lanterns, the fifth has t = 0.5 and lies at (360, 480). The half
            // step keeps the end ones off the edges.
            double t = (i + 0.5) / count, x = -10 + 740 * t, ly = y + 4 * sag * t * (1 - t);
            var ramp = new[] { Ramp.Of("#ff8a5a"), Ramp.Of("#ffd05c"), Ramp.Of("#f07aa8") }[i % 3];
            Light(s, x, ly + 26 * size, 70 * size, "#ffc47a", 0.75);
            s.Group($"translate({N(x)} {N(ly)}) scale({size:0.##})", () =>
            {
                new Pieces(ramp).Shape("0,8 20,14 26,30 20,46 0,52 -20,46 -26,30 -20,14", 5)
                    .Folds("-8,10,0 -12,30,1.8 -8,50,0", "8,10,0 12,30,1.8 8,50,0").Draw(s, 5);
                new Pieces(Gold).Shape("-9,2! 9,2! 9,11! -9,11!", 1).Shape("-7,49! 7,49! 0,66!", 1).Draw(s, 4.6);
            });
        }
    }
}
