/*
 * Builds the hair in front of the face as drawing actions by name, which Kit.Layers also offers
 * flipped, with -mirrored added to the name. An action paints from back to front: side locks,
 * Braid, then the fringe, which therefore lies over the top of the plait. Head.Outline is shared
 * with the plain face, so a change to it reaches the hair too.
 */
namespace Nivra.Content;

/// <summary>Fringe, crown and the locks that frame the face.</summary>
static class FrontHair
{
    static Pieces Hair(double bottom = 560) => new(new Material(Palette.Hair, Palette.Tips, 40, bottom));

    static readonly double[] Teeth = [0, .1, .05, .2, .06, .26, .08, .2, .05, .24, .08, .16, .05, .12, 0];

    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["courier"] = s =>
        {
            Hair()
                .Lock("10,10,10 20,-14,12 42,-24,9 66,-16,0", 0.2, 0.6)
                .Lock("-60,50,14 -80,96,22 -79,146,22 -90,196,19 -82,236,13 -104,272,0", 0.14, 0.42)
                .Lock("-62,60,8 -70,104,13 -66,146,12 -70,184,8 -60,212,0")
                .Draw(s, over: Head.Outline);
            Braid(s, "77,112 86,156 90,216 80,276 68,332", 35, 8);
            Hair().Lock("62,60,8 70,104,13 66,146,12 72,182,8 62,210,0")
                .Shape("-73,122! -82,88 -74,38 -46,7 0,-3 46,7 74,38 82,88 73,122! 70,100 62,80! 62,92 52,100! 51,84 43,70! 40,86 27,96! 29,76 17,52! 18,82 -2,113! -1,84 -14,62! -18,82 -34,97! -31,82 -40,69! -45,86 -58,101! -56,90 -62,80! -69,100")
                .Folds("62,80,0 58,52,2 40,27,0", "43,70,0 42,44,2 28,20,0", "17,52,0 20,32,2.2 12,10,0", "-14,62,0 -10,36,2 4,12,0", "-40,69,0 -36,42,2 -14,18,0", "-62,80,0 -58,54,2 -34,26,0")
                .Halo(0, 100, 68, 60, -66, 60, Teeth)
                .Draw(s, over: Head.Outline);
        },
    };

    /// <summary>A plait along a spine, held by a star above its tuft.</summary>
    static void Braid(Sketch s, string spine, double width, int turns)
    {
        var braid = Hair();
        var end = Curve.Along(spine, 1);
        // The tuft swells to 0.8 of the width and then tapers to nothing; for an end at 68,332 it
        // runs from y 328 to 394.
        braid.Lock($"{N(end.X)},{N(end.Y - 4)},{N(width * 0.45)} {N(end.X + 2)},{N(end.Y + 22)},{N(width * 0.8)} {N(end.X - 8)},{N(end.Y + 62)},0", 0.1, 0.6);
        // Strands run from the tip upwards, on alternate sides. Each spans 1.65 turns, so
        // neighbours overlap by 0.65. With 8 turns, strand 8 would end at 8.75 / 8 and is held to
        // 1; its width is 0.72 of the full one.
        for (var i = turns; i >= 1; i--)
        {
            var side = i % 2 == 0 ? 1 : -1;
            var thin = 1 - 0.28 * i / turns;
            var from = Curve.Along(spine, Math.Max(0, (i - 0.9) / turns));
            var to = Curve.Along(spine, Math.Min(1, (i + 0.75) / turns));
            var w = width * thin;
            double ox = from.X + side * w * 0.3, oy = from.Y, ix = to.X - side * w * 0.12, iy = to.Y;
            braid.Lock($"{N(ox - side * w * 0.2)},{N(oy - 4)},0 {N((ox + ix) / 2 + side * w * 0.14)},{N((oy + iy) / 2)},{N(w * 0.66)} {N(ix)},{N(iy)},0", 0.3, 0.8, 3);
        }
        braid.Draw(s);
        Cloth.Star(s, end.X, end.Y + 4, width * 0.55, Palette.Metal, 8);

        static string N(double value) => Curve.Number(value);
    }
}
