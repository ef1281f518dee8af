/*
 * Paints a forest queen: a leaf-covered skirt, antlers with lanterns, a bird, and a flute of
 * living wood. Own lists the methods as delegates, which its holder calls with a Sketch, and with
 * a Limb for the sleeve. The recurring parts are leaves set out by loops and lanterns made of a
 * glow with a drop over it; Mushroom is the one private helper and serves the skirt. Layers follow
 * the order of calls, so loops that stack leaves count downwards to let the upper ones overlap the
 * lower.
 */
namespace Nivra.Content.Legendary;

using static Palette;

/// <summary>
/// The queen of the wood: three hundred autumns of leaves, lanterns in her antlers, and a flute that still grows.
/// </summary>
static class Ysolde
{
    /// <summary>
    /// Honey must stay above Seasons, which reads it: static fields are set in the order they are
    /// written, and a later one would still be empty.
    /// </summary>
    static readonly Ramp Wood = Ramp.Of("#a8744c"), Birch = Ramp.Of("#ecd9b0"),
        Honey = new("#fffbe0", "#ffd45c", "#f0a03a", "#a35f1e"),
        Violet = Ramp.Of("#c0a0f5"), Toadstool = Ramp.Of("#e8563f");

    /// <summary>Down her skirt, from the first pale shoots to the fall.</summary>
    static readonly Ramp[] Seasons = [Main, Accent, Accent, Second, Accent, Honey, Ramp.Of("#f0803a")];

    public static readonly Regalia Own = new(Nimbus, Outfit, Collar, Crown, Sleeve, Weapon);

    /// <summary>The rings of a tree, in a wreath that hangs full of wisteria.</summary>
    static void Nimbus(Sketch s)
    {
        s.Pane(156, "#fff8c8", "#b8dc78");
        foreach (var r in (int[])[104, 120, 132, 144]) s.Line(Disc(0, 0, r), "#7fa84a", 1.4, 0.7);
        s.Both(() =>
        {
            // A cluster has count + 1 petals, drawn from the lowest up. With a count of 10 the
            // lowest hangs 130 down and is 16 long, the top one 26. The turn is (i % 2) * 50 - 25,
            // so petals lean left and right by turns; a count of 26 would bring the length to 0.
            foreach (var (x, y, count) in ((int, int, int)[])[(164, -30, 8), (186, 10, 10), (150, 60, 6)])
                for (var i = count; i >= 0; i--) s.Leaf(x, y + i * 13, 26 - i, i % 2 * 50 - 25, Violet, Cloth.Linen, 0.3);
        });
        s.Rod(Disc(0, 0, 158), Wood, 7);
        // Leaf lengths cycle through 30, 37 and 44, and each fifth leaf is Honey, which makes six
        // of them.
        s.Around(30, i => s.Leaf(0, -158, 30 + i % 3 * 7, i % 2 == 0 ? -124 : -70, i % 5 == 0 ? Honey : Accent, width: 0.26));
    }

    static void Outfit(Sketch s)
    {
        new Pieces(Main).Skirt(460, 42, 1136, 150, 7, depth: 28, border: Metal, width: 4, lift: 10).Within((k, _) => k.Both(() =>
        {
            k.Fill(Curve.Strand("14,1150,10 3,1060,7 2,900,4 0,760,0"), Metal.Shade);
            // The vine's five scrolls climb from 1080 to 840 and shrink from 1.7 to 0.74, clipped
            // to the skirt.
            for (var i = 0; i < 5; i++) k.Scroll(2, 1080 - i * 60, 1.7 - i * 0.24, 24, Metal.Shade);
        })).Draw(s);
        s.Both(() =>
        {
            // Rows go from hem to waist, so upper leaves lie over lower ones; at 160 long and
            // about 100 apart they leave no gap between rows. A row holds 2 + row / 2 leaves in
            // whole numbers: 2, 2, 3, 3, 4, 4. Row 5 reads Seasons[6], so six rows need seven
            // ramps.
            for (var row = 5; row >= 0; row--)
                foreach (var (i, (x, y)) in
                    Curve.Spread($"{44 + row * 21},{466 + row * 100} {14 + row * 14},{480 + row * 104}", 2 + row / 2).Index())
                    s.Leaf(x, y, 160, -19 + i * 6, Seasons[row], Seasons[row + 1], 0.17);
            Mushroom(s, 150, 1200, 1);
            Mushroom(s, 116, 1210, 0.6);
        });
        new Pieces(Main).Shape(Outfits.Low, 8).Shadow(Outfits.Bust).Border("-54,290 -34,331 0,341 34,331 54,290", 6, Metal)
            .In(Second).Even("0,412! 26,384 60,378! 50,424 44,470! 0,502!", 6).Edged(3, Metal)
            .Within((k, _) => k.Both(() => k.Scroll(2, 470, 1.1, 0, Metal.Ground))).Draw(s);
        s.Rod(Curve.Open("-48,466 -20,488 0,494 20,488 48,466"), Wood, 6);
        // The two threads start near the middle of the belt, where the flower drawn last hides
        // their upper ends.
        s.Drop(-12, 496, 70, 7, Honey);
        s.Drop(10, 496, 110, 7, Honey);
        Crowns.Flower(s, 0, 494, 15, Cloth.Linen);
    }

    static void Collar(Sketch s)
    {
        s.Both(() =>
        {
            for (var i = 0; i < 5; i++) s.Leaf(52, 292, 74 - i * 4, -104 + i * 22, Second, Accent, 0.2);
            Crowns.Flower(s, 54, 296, 12, Cloth.Linen);
        });
        s.Beads("-42,300 -20,312 0,316 20,312 42,300", 2, Metal);
        s.Drop(0, 316, 2, 7, Honey);
    }

    static void Crown(Sketch s)
    {
        s.Both(() =>
        {
            foreach (var (x, y, thread) in ((int, int, int)[])[(112, -22, 44), (142, -50, 34)])
            {
                // The glow is centred 12 below the end of the thread, on the lantern itself: for
                // 112,-22 with a thread of 44 that is 34. The antlers are drawn after the lanterns
                // and pass through or near the same points, so the threads seem tied to them.
                s.Light(x, y + thread + 12, 30, "#ffe98a", 0.9);
                s.Drop(x, y, thread, 7, Honey);
            }
            new Pieces(Birch).Lock("62,-6,12 112,-22,10 146,-54,7 154,-92,0", shade: 3)
                .Lock("108,-20,9 116,-52,7 110,-80,0", shade: 2)
                .Lock("66,-40,9 44,-60,7 36,-88,0", shade: 2).Lock("36,28,16 62,-8,14 76,-66,10 68,-122,0", shade: 3)
                .Draw(s, 4.6);
            s.Along("6,22 44,26 80,66", 7, i =>
                s.Leaf(0, 0, 34, i % 2 == 0 ? -130 : -66, Accent, i % 3 == 0 ? Honey : Accent, 0.26));
            Crowns.Flower(s, 48, 26, 13, Cloth.Linen);
            Crowns.Flower(s, 74, 54, 9, Violet);
        });
        new Pieces(Metal).Even("0,0! 10,24 30,30! 10,38 0,58!", 2).Draw(s, 4);
        s.Jewel(0, 30, 6, Honey);
        // The bird stands outside the mirrored block, so there is just one.
        s.At(-92, -30, () =>
        {
            new Pieces(Ramp.Of("#6ab8f0")).Shape("12,-6! 10,-16 0,-19 -8,-8 -28,-8! -14,8 2,13 12,4", 3).Draw(s, 4);
            s.Oval(3, 3, 7, 7, "#ffe9c8").Oval(5, -10, 1.8, 1.8, Ink).Fill("M12-12l8 3l-8 3Z", Honey.Shade);
        });
    }

    static void Sleeve(Sketch s, Limb arm)
    {
        // Bell hands the cloth and the line of its opening to the callback for trimming, and
        // returns the point where the last leaf hangs. The 34 wide border comes first, as it would
        // bury the 5 wide one.
        var (x, y) = Arms.Bell(s, arm, new(Main, Accent, 420, 640), 76, (cloth, opening) => cloth.Border(opening, 34, Second)
            .Border(opening, 5, Metal).Stitched(opening, 7, _ => s.Fill(Streak(0, 9, 8, 7) + Streak(0, -9, 8, 7), Metal.Ground)));
        s.Leaf(x, y - 4, 40, 0, Accent, Honey, 0.26);
    }

    static void Weapon(Sketch s) => s.Group("rotate(5)", () =>
    {
        // One long lock is both the pipe and the curl at its top. The six finger holes run from
        // -56 to -166, 22 apart.
        new Pieces(Wood).Lock("0,800,12 0,250,15 0,0,17 0,-200,17 -6,-250,14 -34,-280,11 -56,-254,8 -38,-238,0", shade: 4)
            .Buttons(Honey, 3, [.. Enumerable.Range(0, 6).Select(i => (0.0, -56.0 - i * 22))]).Draw(s, 4.6);
        foreach (var y in (int[])[-200, -34, 60, 240]) new Pieces(Metal).Add(Box(-11, y, 22, 11, 3), 2).Draw(s, 3.6);
        s.Line(Curve.Open("-9,230 10,190 -10,150 10,110 -9,76"), Second.Ground, 4);
        // The first three leaves sit at the bends of the vine drawn above, so they must follow it
        // if it moves.
        foreach (var (x, y, turn) in
            ((int, int, int)[])[(8, 190, -120), (-8, 150, 110), (8, 110, -130), (4, -236, -130), (-20, -278, 190),
                (-6, -206, 70)])
            s.Leaf(x, y, 40, turn, Accent, Honey, 0.24);
        Crowns.Flower(s, 0, -218, 14, Cloth.Linen);
        // The glow comes before the lantern and is centred on it: -246 plus a thread of 36 is
        // -210, and the light lies 14 below.
        s.Light(-52, -196, 36, "#ffe98a", 0.9);
        s.Drop(-52, -246, 36, 8, Honey);
    });

    /// <summary>
    /// The origin is near the foot of the stem, which reaches 10 below it, so x and y say where the
    /// mushroom stands and size scales it from there. The cap comes after the stem and covers its
    /// top.
    /// </summary>
    static void Mushroom(Sketch s, double x, double y, double size) => s.At(x, y, size, () => new Pieces(Cloth.Linen)
        .Even("0,-34 7,-34! 10,0! 0,3", 3).In(Toadstool).Even("0,-58 20,-50 30,-28! 0,-24", 4)
        .Buttons(Cloth.Linen, 3.4, (-12, -42), (6, -48), (16, -35)).Draw(s, 4.4));
}
