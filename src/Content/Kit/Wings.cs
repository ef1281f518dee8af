/*
 * Maps each name to an action that draws a pair of wings into a sketch. An entry hands Both the
 * drawing of one wing, and Both runs it twice, mirrored and then plain. The feathered entries
 * share Feathers and differ in size and ramps, while "stone" brings an outline of its own, laid
 * out directly in the coordinates of Both's groups.
 */
namespace Nivra.Content;

/// <summary>Wings behind everything, drawn for the right side and mirrored.</summary>
static class Wings
{
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["angel"] = s => Both(s, () => Feathers(s, 1, Palette.Main, Palette.Main, Palette.Accent)),
        ["swan"] = s => Both(s, () => Feathers(s, 1, Palette.Main, Palette.Main, Palette.Tips)),
        ["phoenix"] = s => Both(s, () => Feathers(s, 0.72, Palette.Metal, Palette.Accent, Palette.Accent)),
        ["owl"] = s => Both(s, () => Feathers(s, 0.66, Palette.Hair, Palette.Second, Palette.Tips)),
        ["stone"] = s => Both(s, () =>
            new Pieces(Palette.Hair)
                .Shape("20,360! 70,250 150,180 232,120! 250,100 262,108 254,128! 300,190 318,290! 290,280 262,290! 266,340 " +
                "250,392! 222,370 196,374! 190,420 164,456! 146,424 120,414! 80,420 40,430!", 8)
                .Folds("240,124,3 150,230,4 60,370,2", "262,290,2 200,300,3.4 90,370,0", "196,374,2 150,366,3 80,390,0",
                "120,414,2 96,404,2.4 60,406,0")
                .Shadow("300,200! 250,240 180,300! 250,270 262,290! 290,280",
                "196,374! 160,350 100,380! 150,380 164,456! 180,420")
                .Draw(s)),
    };

    static void Both(Sketch s, Action right)
    {
        // Transforms apply from the right: mirror about x = 0, turn by 4 degrees about (0, 360),
        // move 20 down. The turn keeps the pair from being exact mirror images.
        s.Group("translate(0 20) rotate(-4 0 360) scale(-1 1)", right);
        s.Group("translate(0 20)", right);
    }

    /// <summary>
    /// Coordinates inside count from the wing's root, so size leaves the root at (20, 350): at 0.72
    /// the tip (286, 12) lands near (226, 359).
    /// </summary>
    static void Feathers(Sketch s, double size, Ramp near, Ramp far, Ramp tips) =>
        s.Group($"translate(20 350) scale({size})", () =>
    {
        Material Flow(Ramp ramp) => new(ramp, tips, -160, 260);
        // The long feathers fan out from the bow of the wing, then two rows of shorter ones cover their roots.
        var wing = new Pieces(Flow(far));
        (double X, double Y)[] ends = [(96, 236), (140, 224), (184, 200), (222, 166), (252, 122), (274, 70), (286, 12),
            (286, -50), (272, -116)];
        for (var i = 0; i < ends.Length; i++)
        {
            var (x, y) = ends[i];
            // Nine ends make i / 8.0 run from 0 to 1 along the bow; another end needs another
            // divisor.
            var (rx, ry) = Curve.Along("20,40 70,-30 120,-90 190,-140", i / 8.0);
            wing.Lock($"{N(rx)},{N(ry)},20 {N(rx + (x - rx) * 0.5 + 10)},{N(ry + (y - ry) * 0.5 - 8)},42 " +
                $"{N(rx + (x - rx) * 0.86 + 6)},{N(ry + (y - ry) * 0.86)},30 {x},{y},0", 0.45, 0.85, 6);
        }
        for (var i = 0; i < 7; i++)
        {
            var (rx, ry) = Curve.Along("10,30 66,-40 120,-96 196,-146", i / 6.0);
            // Directions fan from 72 degrees down to -12 in steps of 14; y grows downwards, so the
            // first feather hangs and the last rises a little.
            var angle = (72 - i * 14) * Math.PI / 180;
            wing.Lock($"{N(rx)},{N(ry)},18 {N(rx + Math.Cos(angle) * 52)},{N(ry + Math.Sin(angle) * 52)},32 " +
                $"{N(rx + Math.Cos(angle) * 100)},{N(ry + Math.Sin(angle) * 100)},0", 0.3, 0.7, 5);
        }
        // Has to come before the shape below, which covers the roots of both rows.
        wing.Draw(s);
        new Pieces(near).Shape("0,60! 20,0 70,-74 130,-126 200,-164 224,-150! 214,-128! 196,-112 186,-104! 172,-84 152,-74! " +
            "134,-50 112,-46! 96,-20 76,-14! 60,14 40,18! 26,44 8,66!", 6)
            .Folds("186,-104,0 176,-122,2 184,-136,0", "152,-74,0 136,-92,2 144,-110,0", "112,-46,0 92,-62,2 100,-80,0",
            "76,-14,0 54,-26,2 60,-44,0").Draw(s);
    });

    static string N(double value) => Curve.Number(value);
}
