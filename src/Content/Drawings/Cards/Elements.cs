/*
 * Describes the elements of the cards as data: a name, three colours and three drawing callbacks.
 * Frames goes through All and calls Pattern for a card's back, Corner for the foot of its trim and
 * Sprig for each step above it. Patterns use the coordinates of the 320 by 400 card, while corners
 * and sprigs are drawn around 0,0 and placed and scaled by the caller. The outlines and ramps at
 * the top are shared by the large faint shapes of the patterns and the small solid ones of the
 * corners.
 */
using static Nivra.Content.Ornament;

namespace Nivra.Content;

/// <summary>
/// What an element gives to a card: the back behind the figure, something for the lower corners of the frame, and sprigs that
/// climb from there. Corner and sprig stand on 0,0 and lean to the right, into the card.
/// </summary>
sealed record Elements(string Name, string Bright, string Ground, string Deep, Action<Sketch> Pattern, Action<Sketch> Corner,
    Action<Sketch> Sprig)
{
    /// <summary>
    /// Outlines in local units that grow upwards from about 0,0, so At can plant, turn and scale
    /// them by their foot. A change here reaches both patterns and corners.
    /// </summary>
    const string Tongue = "2,6 -15,-8 -16,-34 -4,-56 -4,-84! 14,-62 15,-40! 22,-47 25,-58! 32,-30 22,-4",
        Blade = "0,4! -14,-16 -12,-42 4,-66! 17,-40 15,-14",
        Moon = "14,-46! -22,-38 -42,-4 -28,32 8,44 42,24! 12,26 -12,12 -16,-18";

    static readonly Ramp Flame = new("#ffc08a", "#ff6b3a", "#d8342e", "#8a1f30"),
        Sea = new("#c8f0ff", "#4aa8ff", "#2a6ad8", "#1f3a90"),
        Green = new("#d8ffc0", "#56dc7c", "#22a060", "#145c48"), Sun = new("#ffffff", "#fffbe0", "#ffdc78", "#b0701f"),
        Night = new("#f0dcff", "#b57cff", "#7a44e0", "#43228a");

    /// <summary>
    /// The name becomes part of the file names that Frames writes, such as back_fire and
    /// trim_fire_1, so renaming an element renames its pictures. Sprigs given as lambdas bring a
    /// corner shape to sprig size.
    /// </summary>
    public static readonly Elements[] All =
    [
        new("fire", "#ffb864", "#c8342e", "#4a1030", Blaze, Flames, s => Fire(s, 0, 14, 0.66, 4)),
        new("water", "#9ae6ff", "#2068cc", "#121c5c", Swell, Breaker, s => s.At(-2, 6, 0.6, -6, () => Wave(s))),
        new("wind", "#c8f8a8", "#178858", "#0a303c", Gusts, Leaves, Twig),
        new("light", "#fff8d0", "#e0a028", "#6a3828", Beams, Sunrise, s => s.At(4, -14, () => CutStar(s, 4, 27, 10, Sun))),
        new("dark", "#c89aff", "#5c30b8", "#1c1048", Moonrise, Crescent, s => s.At(6, -14, 0.46, 10, () => Sickle(s, 13))),
    ];

    static void Blaze(Sketch s)
    {
        // Large tongues first, then paler and smaller ones in front. At size 3.6 the tip at -84
        // rises 302 units, so from y 330 it reaches 28, near the top of the card. The last group
        // are sparks high above the fire.
        foreach (var (x, y, size, turn) in ((int, int, double, int)[])[(20, 330, 3.6, -4), (280, 310, 3.5, 6),
            (150, 220, 2.6, 0)])
            s.At(x, y, size, turn, () => s.Fill(Curve.Closed(Tongue), "#ff9a48", 0.55));
        foreach (var (x, y, size) in ((int, int, double)[])[(36, 370, 2.7), (286, 380, 2.9)])
            s.At(x, y, size, () => s.Fill(Curve.Closed(Tongue), "#ffd878", 0.55));
        foreach (var (x, y, size) in ((int, int, double)[])[(96, 60, 0.26), (236, 70, 0.34), (286, 56, 0.2), (60, 110, 0.2)])
            s.At(x, y, size, 10, () => s.Fill(Curve.Closed(Tongue), "#ffe9a0", 0.9));
    }

    static void Flames(Sketch s)
    {
        Fire(s, 30, 12, 0.66, 42);
        Fire(s, 0, 10, 1.12, 2);
    }

    /// <summary>
    /// Dividing by size undoes the scaling of At for the outline: at 0.66 it is 9.8 wide in local
    /// units and 6.5 once drawn. The two inner flames are clipped to the tongue.
    /// </summary>
    static void Fire(Sketch s, double x, double y, double size, double turn) => s.At(x, y, size, turn, () =>
        new Pieces(Flame).Shape(Tongue, 4).Within((k, _) =>
        {
            k.Fill(Curve.Closed("3,4 -8,-8 -6,-28 4,-48! 8,-28 18,-26! 17,-8"), "#ffc23a");
            k.Fill(Curve.Closed("4,3 -2,-6 4,-24! 11,-7"), "#fff6c8");
        }).Draw(s, 6.5 / size));

    static void Swell(Sketch s)
    {
        // Rows are 46 apart from y 64 to 386, and each one paints over the foot of the row above.
        // Odd rows move by 42, half a wave.
        for (var row = 0; row < 8; row++)
        {
            // One crest advances 44 + 40 = 84 and returns to its starting height. Six make 504, so
            // a row from -70 runs to 434 and more than spans the width of 320.
            var crests = string.Concat(Enumerable.Repeat("q30 4 44 -24q10 28 40 24", 6));
            var line = $"M{-70 + row % 2 * 42} {64 + row * 46}{crests}";
            // The added tail closes the line into a band. The fade runs from the crest, 24 above
            // the row's line, to the band's foot, 26 below it.
            s.Fill(line + "v26H-70Z", s.Down(40 + row * 46, 90 + row * 46, "0 #b8f0ff 0.42", "1 #b8f0ff 0"));
            s.Line(line, "#d8f8ff", 3, 0.5);
        }
        foreach (var (x, y, r) in ((int, int, int)[])[(272, 70, 11), (250, 40, 6), (286, 128, 7), (44, 196, 8)])
        {
            s.Line(Disc(x, y, r), "#ffffff", 2.4, 0.8);
            s.Oval(x - r * 0.35, y - r * 0.35, r * 0.25, r * 0.25, "#ffffff");
        }
    }

    /// <summary>
    /// The small wave is drawn first and leans out from behind the large one.
    /// </summary>
    static void Breaker(Sketch s)
    {
        s.At(34, 8, 0.58, 14, () => Wave(s));
        s.At(0, 4, 1.04, () => Wave(s));
    }

    static void Wave(Sketch s) => new Pieces(Sea)
        .Shape("-14,10 -23,-26 -10,-60 18,-70 40,-56 38,-34! 30,-44 17,-42 12,-26 22,-8 40,6! 12,15", 4).Within((k, _) =>
        {
            // Scallops returns further points for the same outline, which form the ragged lower
            // edge of the foam. The rest of the foam reaches beyond the wave and is clipped by it.
            k.Fill(Curve.Closed("-26,-30! -16,-70 24,-80 50,-56 40,-30! " +
                Curve.Scallops("32,-46! 18,-53! 2,-51! -11,-41! -20,-28!", 0.3)), "#f4fcff");
            k.Fill(Curve.Strand("6,-40,0 -4,-22,4.5 6,2,0"), Sea.Light);
        }).Draw(s, 8);

    static void Gusts(Sketch s)
    {
        foreach (var spine in (string[])["-10,150,0 80,90,20 200,84,22 276,62,13 270,30,8 244,36,5 252,54,0",
            "330,130,0 250,176,20 110,190,22 40,214,14 44,250,8 72,244,5 64,226,0",
            "90,300,0 200,270,18 276,250,14 286,214,8 260,210,0"])
            s.Fill(Curve.Strand(spine), "#e0ffd0", 0.45);
        foreach (var (x, y, size, turn) in ((int, int, double, int)[])[(96, 54, 0.5, 70), (268, 128, 0.6, 30), (30, 190, 0.5, 40),
            (200, 44, 0.36, 100), (280, 196, 0.4, -30)])
            s.At(x, y, size, turn, () => s.Fill(Curve.Closed(Blade), "#eaffc0", 0.8));
    }

    static void Leaves(Sketch s)
    {
        // The two outer leaves come first and the middle one, turned by 40, lies over them. All
        // three share the foot -4,6, which the bead then covers.
        foreach (var (size, turn) in ((double, int)[])[(0.9, 84), (1.22, -4), (1, 40)]) Leaf(s, -4, 6, size, turn);
        Bead(s, -3, 5, 6, Pearl);
    }

    static void Twig(Sketch s)
    {
        Leaf(s, -2, 14, 0.56, -22);
        Leaf(s, -2, 14, 0.72, 28);
    }

    /// <summary>
    /// The shadow covers one side of the midrib, and the fold is drawn along its edge. As in Fire,
    /// the outline is divided by size so that leaves of different sizes have equal contours.
    /// </summary>
    static void Leaf(Sketch s, double x, double y, double size, double turn) => s.At(x, y, size, turn, () =>
        new Pieces(Green).Shape(Blade, 2).Shadow("0,6! 0,-30 4,-68! 30,-40! 24,0!").Folds("0,2,3 0,-28,2.6 3,-54,0")
            .Draw(s, 6.5 / size));

    static void Beams(Sketch s) => s.At(160, 150, () =>
    {
        // Sixteen beams are 22.5 degrees apart, and starting at 11 turns them by about half a
        // step. A beam is 60 wide at a distance of 300, some 11 degrees, so light and gap are
        // nearly equal.
        s.Around(16, _ => s.Fill("M0 0L-30 -300H30Z", "#fffbe0", 0.42), first: 11);
        s.Line(Disc(0, 0, 126), "#ffffff", 4, 0.7);
        s.Line(Disc(0, 0, 137), "#ffffff", 2, 0.5);
        foreach (var (x, y, r) in ((int, int, int)[])[(112, -100, 17), (-70, -116, 10), (124, 30, 11)])
            s.Spark(x, y, r, "#ffffff");
    });

    static void Sunrise(Sketch s) => s.At(4, -4, () =>
    {
        var rays = new Pieces(Sun);
        // Angle and reach of each ray, listed in drawing order and not by angle.
        foreach (var (angle, reach) in ((int, int)[])[(-28, 40), (118, 36), (22, 54), (68, 52), (-2, 82), (92, 62), (45, 66)])
        {
            // A ray is a kite: the centre, two shoulders at radius 24 and 24 degrees to either
            // side, and the tip. The disc drawn at the end hides the centre where they meet.
            var (tip, left, right) = (Polar(reach, angle), Polar(24, angle - 24), Polar(24, angle + 24));
            rays.Shape($"0,0! {N(left.X)},{N(left.Y)}! {N(tip.X)},{N(tip.Y)}! {N(right.X)},{N(right.Y)}!", 3);
        }
        rays.Draw(s, 6);
        Bead(s, 0, 0, 17, new("#ffffff", "#ffd23a", "#f09420", "#b0701f"));
    });

    static void Moonrise(Sketch s)
    {
        s.At(178, 140, 2.9, -110, () => s.Fill(Curve.Closed(Moon), "#e6d0ff", 0.5));
        // The fixed seed gives the same stars on each run. Each star takes two numbers, x then y,
        // so another call inside the loop would move those after it. Next(280) ends at 279, which
        // keeps centres between 20 and 299.
        var random = new Random(5);
        for (var i = 0; i < 34; i++)
            s.Spark(20 + random.Next(280), 20 + random.Next(280), i % 5 == 0 ? 12 : 5, "#fff0ff", 0.85);
    }

    static void Crescent(Sketch s)
    {
        s.At(22, -22, 0.98, () => Sickle(s, 7));
        s.At(34, -32, () => CutStar(s, 4, 15, 6, Pearl, 5));
    }

    /// <summary>
    /// The outline isn't corrected for scale here, so callers choose it: 13 at size 0.46 and 7 at
    /// 0.98 come out at about 6 and 7.
    /// </summary>
    static void Sickle(Sketch s, double outline) => new Pieces(Night).Shape(Moon, 5).Draw(s, outline);
}
