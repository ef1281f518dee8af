/*
 * Draws the game's name in Latin and Korean letters, and a sign with a star inside a ring. Each
 * letter is a list of overlapping strokes in SVG path text, made by Curve and the helpers Serif
 * and Stem. Word sets the letters side by side, melts the strokes of each into one outline with
 * Union, and paints borders, gold and a star. Sign gets its depth from order alone: back of the
 * ring, star, front of the ring.
 */
using SkiaSharp;

namespace Nivra.Content;

/// <summary>The name of the game in both languages, and its sign: a lent star in the ring of its promise.</summary>
static class Lettering
{
    // Letters stand on 0 and are 100 high; x counts from the left edge of each.
    static readonly (double Width, string[] Strokes)[] Latin =
    [
        (88, [Curve.Closed("4,-97! 13,-97! 14,-4! 5,-4!"), Curve.Closed("0,-100! 26,-100! 80,3! 62,-8! 4,-88!"),
            Curve.Closed("68,-97! 78,-97! 80,3! 67,-18!"), Serif(9, 0), Serif(73, -100),
            Curve.Closed("-8,-101! 18,-101! 12,-92 -2,-95")]),
        (34, [Curve.Closed("5,-66! 27,-72! 25,-30 27,-2! 7,-2! 9,-30"), Serif(17, 0, 20)]),
        (90, [Curve.Closed("4,-100! 30,-100! 58,-24! 46,3!"), Curve.Closed("74,-100! 86,-100! 46,3! 43,-18!"),
            Serif(15, -100, 20),
            Serif(80, -100, 15)]),
        (88, [Curve.Closed("6,-98! 27,-98! 25,-50 27,-2! 8,-2! 10,-50"),
            Curve.Strand("14,-95,10 50,-96,12 64,-73,21 48,-51,11 18,-50,9"),
            Curve.Strand("36,-52,10 56,-26,21 78,-6,19 108,2,0"), Serif(17, 0, 19), Serif(12, -100, 15)]),
        (92, [Curve.Closed("42,-104! 52,-98! 14,-2! 4,-2!"), Curve.Closed("36,-104! 54,-104! 92,-2! 66,-2!"), Serif(9, 0, 15),
            Serif(79, 0, 20), Curve.Strand("16,-34,6 44,-38,7 70,-34,6")]),
    ];

    static readonly (double Width, string[] Strokes)[] Hangul =
    [
        (104, [Curve.Closed("-4,-92! 14,-97 29,-90! 26,-60 26,-34! 48,-35 74,-43! 68,-29 44,-18 12,-13! 4,-23! 6,-60 5,-82!"),
            Stem(0)]),
        // One outline with a hole that runs the other way round: joined strokes would lose it.
        (114, [Curve.Closed("8,-102! 24,-106 38,-100! 37,-82! 73,-82! 73,-97! 64,-106! 80,-111 95,-104! " +
            "92,-70 91,-39! 19,-39! 18,-70 17,-93!")
            + Curve.Closed("37,-72! 37,-50! 73,-50! 73,-72!")
            + Curve.Closed("-4,-19! 30,-19 70,-21 98,-26! 112,-19 116,-8! 70,-8 32,-5 10,0!")]),
        (128, [Curve.Closed("0,-99! 24,-98 50,-103! 65,-95! 62,-76 61,-54! 27,-53! 27,-30! 50,-31 76,-38! " +
            "70,-24 44,-14 14,-9! 6,-19! 8,-44 7,-65! 43,-65! 44,-88! 26,-86 12,-84!"), Stem(3),
            Curve.Closed("94,-60! 118,-64! 129,-57 131,-47! 94,-47!")]),
    ];

    public static void Write(Folder folder)
    {
        // The star is placed in letter units and serves as the dot of the second letter: that one
        // begins at 88 + 6 = 94 and its stem is centred on 17, which gives 111. A new width for
        // the first letter or a new gap must move the star too.
        folder.Draw("nivra", 640, 240, s => Word(s, Latin, 34, (111, -92), 1.34));
        folder.Draw("nivra_ko", 640, 240, s => Word(s, Hangul, 70, (-19, -106), 1.36));
        folder.Draw("sign", 256, 256, Sign);
    }

    static void Word(Sketch s, (double Width, string[] Strokes)[] letters, double left, Spot star,
        double size) => s.At(left, 192, size, () =>
    {
        var gold = new Ramp("#ffffff", "#ffe9ae", "#f2a94a", "#9a5424");
        double x = 0;
        // The selector moves x on as it runs, so ToArray is needed to run it just once; enumerated
        // again by the loops below, the letters would wander off to the right.
        var placed = letters.Select(letter =>
        {
            var at = x;
            x += letter.Width + 6;
            return (At: at, Path: Union(letter.Strokes));
        }).ToArray();
        // Each border goes round all letters before the next, so no letter's pink covers its
        // neighbour's ink. Half the width lies outside the outline: ink to 6.5, pale to 9.5, pink
        // to 12.5.
        foreach (var (width, colour) in ((double, string)[])[(25, "#e65b9b"), (19, "#ffd6e8"), (13, Ink)])
            foreach (var (at, path) in placed)
                s.At(at, 0, () => s.Line(path, colour, width));
        foreach (var (at, path) in placed)
            s.At(at, 0, () =>
            {
                s.Fill(path, gold.Shade);
                s.Within(path, () =>
                {
                    // The gradient lies up and to the left, which bares the shade as an edge at
                    // the lower right. The white line moves the other way, and the clip keeps it
                    // mainly along the upper left edges.
                    s.Again(path, s.Down(-104, 2, "0 #fffdf4", "0.45 #ffedb8", "0.55 #ffd77c", "1 #ffb95a"), -2.6, -2);
                    s.At(1.4, 1.2, () => s.Line(path, "#ffffff", 1.6, 0.9));
                });
            });
        s.At(star.X, star.Y, () => Ornament.CutStar(s, 5, 22, 11, Metal.Gold.Ramp, 8));
    });

    static void Sign(Sketch s) => s.At(128, 128, () =>
    {
        var ring = Ornament.Rose;
        s.Light(0, 0, 128, "#ffd98a", 0.9);
        // The back half is 9 thick at its middle and the front half 18, so the ring seems to come
        // towards the viewer.
        s.Group("rotate(-24)", () => Band("M-116 0A116 40 0 0 1 116 0H110A110 31 0 0 0-110 0Z", ring.Shade));
        Ornament.CutStar(s, 5, 94, 47, Metal.Gold.Ramp, 9);
        s.Group("rotate(-24)", () =>
        {
            Band("M-116 0A116 48 0 0 0 116 0H110A110 30 0 0 1-110 0Z", s.Across(-116, 116, "0 " + ring.Shade,
                "0.35 #ffa8d4", "0.7 " + ring.Ground, "1 " + ring.Shade));
            s.Fill(Curve.Strand("-84,24,0 -30,34,4 30,34,0"), "#ffffff");
            Ornament.Bead(s, 78, 28, 11, Ornament.Pearl, 3.5);
        });
        s.Spark(-58, -62, 19, "#ffffff");
        s.Spark(84, 58, 12, "#ffffff");

        // Where the halves meet, the contour has no ends.
        void Band(string half, string paint)
        {
            // Turns the joining edge into a jump and drops the closing Z, so only the two arcs are
            // inked. This relies on each half containing H110 once, where its outer arc ends.
            s.Line(half.Replace("H110", "M110 0").TrimEnd('Z'), Ink, 7);
            s.Fill(half, paint);
            // Covers the seams, centred at 113 between the radii 110 and 116.
            s.Line("M-113-3V3M113-3V3", ring.Shade, 5.5);
        }
    });

    /// <summary>
    /// Only y == 0 is tested: it gives a foot on the base line, and any other value a head at -100.
    /// </summary>
    static string Serif(double x, double y, double half = 13) => y == 0
        ? Curve.Closed($"{N(x - half)},0! {N(x - half * 0.5)},-5 {N(x)},-10 {N(x + half * 0.5)},-5 {N(x + half)},0! {N(x)},-2")
        : Curve.Closed($"{N(x - half)},-100! {N(x)},-98 {N(x + half)},-100! {N(x + half * 0.5)},-94 {N(x)},-90 " +
            $"{N(x - half * 0.5)},-94");

    /// <summary>The upright of a vowel, as a brush sets it down and lifts it.</summary>
    static string Stem(int x) =>
        Curve.Closed($"{x + 68},-106! {x + 86},-111 {x + 102},-104! {x + 99},-50 {x + 97},-4 {x + 87},17! " +
            $"{x + 81},-10 {x + 80},-60 {x + 79},-96!");

    /// <summary>
    /// Needs at least one path. Without the union, the white edge line in Word would cross the
    /// letter wherever strokes overlap. ToWinding orders the directions of the contours so that
    /// holes stay open under SVG's default fill rule.
    /// </summary>
    static string Union(string[] paths)
    {
        var whole = SKPath.ParseSvgPathData(paths[0])!;
        foreach (var path in paths.Skip(1))
            whole = whole.Op(SKPath.ParseSvgPathData(path)!, SKPathOp.Union)!;
        return whole.ToWinding()!.ToSvgPathData();
    }
}
