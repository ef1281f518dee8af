/*
 * Paints a bare face in several varieties, chosen by name. Cut turns half a contour into a closed
 * outline, and Face fills that outline with skin, shading, cheeks and the small mark in the
 * middle. Scars, soot and the like are painted after Face, which would otherwise cover them. Only
 * nape goes without Face: it draws hair alone.
 */
namespace Nivra.Content;

/// <summary>The face. x counts from the middle of the face, y from the crown; the chin is at 180.</summary>
static class Head
{
    public static readonly string Outline = Cut("40,38 62,70 67,100 66,122 59,143 41,162 15,176.5");

    /// <summary>
    /// Both share their first point and the ends that Cut adds with Outline, so only cheeks and jaw
    /// differ: near y 143 the half width is 54.5 here, 59 in Outline and 62 in Round.
    /// </summary>
    static readonly string
        Slim = Cut("40,38 61,70 65.5,100 63.5,120 54.5,141 37.5,162 14,177.5"),
        Round = Cut("40,38 62,70 67.5,100 67.5,124 62,146 44,164.5 17,177");

    public static readonly Dictionary<string, Action<Sketch>> Faces = new()
    {
        ["plain"] = s => Face(s, Outline),
        ["slim"] = s => Face(s, Slim),
        ["round"] = s => Face(s, Round),
        ["freckled"] = Freckled,
        ["scarred"] = s =>
        {
            Face(s, Slim);
            s.Fill(Curve.Strand("52,78,0 45,92,3 40,146,2.6 36,158,0"), Palette.Skin.Line, 0.75);
        },
        ["sooty"] = s =>
        {
            Freckled(s);
            s.Fill(Curve.Strand("-50,132,0 -42,138,7 -30,140,5 -24,136,0"), "#4b3f55", 0.45);
            s.Fill(Curve.Strand("40,150,0 48,146,6 56,138,0"), "#4b3f55", 0.5);
        },
        ["sunburnt"] = s =>
        {
            Face(s, Round);
            s.Fill(Curve.Closed("-17,140 -8,136 8,136 17,140 11,146 0,148 -11,146"), "#ff6f5e", 0.4);
            foreach (var x in (int[])[-12, -4, 4, 12])
                s.Fill(Curve.Strand($"{x + 1.6},137,0 {x},140,1.2 {x - 1.6},143,0"), "#e8566f", 0.6);
        },
        // A head from behind: long hair over the hollow that a neck would hide.
        ["nape"] = s => new Pieces(new Material(Palette.Hair, Palette.Tips, 60, 660))
            .Shape("0,6 52,28 76,90 78,200 70,310 54,420! 34,390 24,360! 12,430 -6,476! -18,420 -26,366! -40,400 -58,424! " +
                "-72,310 -78,200 -76,90 -52,28", 9)
            .Folds("24,360,0 30,240,2.6 12,60,0", "-26,366,0 -34,240,2.6 -16,60,0", "54,400,0 62,260,2.2 46,90,0")
            .Light(Curve.Strand("-62,96,0 -30,74,11 20,74,9 52,92,0")).Draw(s, 0),
        ["blushing"] = s =>
        {
            Face(s, Outline);
            // The squashed circle becomes a band 120 wide and about 29 high. It fades out at x 60,
            // roughly where the face ends at that height, and adds to the cheeks that Face has
            // already coloured.
            s.Group("translate(0 140) scale(1 0.24)", () =>
                s.Oval(0, 0, 60, 60, s.Glow(0, 0, 60, "0.6 #ff6f8a 0.3", "1 #ff6f8a 0")));
        },
    };

    /// <summary>
    /// The half must run from the top down to the chin, because the path goes down that side,
    /// through 0,181 and back up the mirrored one.
    /// </summary>
    static string Cut(string half) => Curve.Closed($"0,30 {half} 0,181 {Curve.Mirror(half)}");

    static void Face(Sketch s, string outline)
    {
        s.Outline([outline], 5);
        s.Fill(outline, Palette.Skin.Shade);
        s.Within(outline, () =>
        {
            // Moved up and left over the shade, the ground leaves a strip of shade along the right
            // and lower edge. Within cuts off what would stick out on the other side.
            s.Again(outline, Palette.Skin.Ground, -3.5, -3);
            s.Fill(outline, s.Down(60, 124, $"0 {Palette.Skin.Shade}", $"1 {Palette.Skin.Shade} 0"), 0.5);
            foreach (var x in (int[])[-42, 42])
            {
                s.Group($"translate({x} 143) scale(1 0.62)", () =>
                    s.Oval(0, 0, 24, 24, s.Glow(0, 0, 24, "0 #ff7f93 0.52", "0.5 #ff7f93 0.3", "1 #ff7f93 0")));
                // The same offsets serve both cheeks, giving -46 and -40, then 38 and 44, so the
                // strokes all slant one way and are not mirrored.
                foreach (var line in (int[])[x - 4, x + 2])
                    s.Fill(Curve.Strand($"{line + 1.6},140.5,0 {line},143.5,1.3 {line - 1.6},146.5,0"), "#e8566f", 0.45);
            }
        });
        s.Fill(Curve.Strand("-0.6,142,0 1.4,145,1.9 -1.2,146.8,0"), Palette.Skin.Line, 0.8);
        s.Oval(-2.6, 141.2, 1.5, 1.1, "#ffffff", 0.9);
    }

    /// <summary>
    /// Brings its own Round face, so callers such as sooty must not call Face as well.
    /// </summary>
    static void Freckled(Sketch s)
    {
        Face(s, Round);
        foreach (var (x, y) in ((double, double)[])[(-34, 140), (-27, 144), (-38, 147), (-20, 141), (-30, 150), (34, 140),
            (27, 144), (38, 147), (20, 141), (30, 150), (-8, 143), (9, 143)])
            s.Oval(x, y, 1.5, 1.3, "#c9705c", 0.8);
    }
}
