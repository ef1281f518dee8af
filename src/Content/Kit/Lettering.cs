/*
 * Writes the title in two scripts and the sign as SVG files into art/interface/title, making the
 * folder if needed and replacing files of the same name. Each letter is a set of overlapping
 * strokes that Union melts into one path; Word sets these paths in a row and paints outlines, fill
 * and shine over each other. Sign is separate and public, so it can also be drawn into another
 * sketch at any place and size.
 */
using SkiaSharp;

namespace Nivra.Content;

/// <summary>The name of the game in both languages, and its sign: a lent star in the ring of its promise.</summary>
static class Lettering
{
    // Letters stand on 0 and are 100 high; x counts from the left edge of each.
    static readonly (double Width, string[] Strokes)[] Latin =
    [
        (88, [Closed("4,-97! 13,-97! 14,-4! 5,-4!"), Closed("0,-100! 26,-100! 80,3! 62,-8! 4,-88!"),
            Closed("68,-97! 78,-97! 80,3! 67,-18!"), Serif(9, 0), Serif(73, -100), Closed("-8,-101! 18,-101! 12,-92 -2,-95")]),
        (34, [Closed("5,-66! 27,-72! 25,-30 27,-2! 7,-2! 9,-30"), Serif(17, 0, 20)]),
        (90, [Closed("4,-100! 30,-100! 58,-24! 46,3!"), Closed("74,-100! 86,-100! 46,3! 43,-18!"), Serif(15, -100, 20),
            Serif(80, -100, 15)]),
        (88, [Closed("6,-98! 27,-98! 25,-50 27,-2! 8,-2! 10,-50"),
            Curve.Strand("14,-95,10 50,-96,12 64,-73,21 48,-51,11 18,-50,9"),
            Curve.Strand("36,-52,10 56,-26,21 78,-6,19 108,2,0"), Serif(17, 0, 19), Serif(12, -100, 15)]),
        (92, [Closed("42,-104! 52,-98! 14,-2! 4,-2!"), Closed("36,-104! 54,-104! 92,-2! 66,-2!"), Serif(9, 0, 15),
            Serif(79, 0, 20), Curve.Strand("16,-34,6 44,-38,7 70,-34,6")]),
    ];

    /// <summary>
    /// These strokes overlap freely, because Union removes the edges between them; the width of an
    /// entry decides only where the next one starts.
    /// </summary>
    static readonly (double Width, string[] Strokes)[] Hangul =
    [
        (104, [Curve.Strand("10,-96,17 11,-60,15 10,-22,17"), Curve.Strand("3,-20,14 34,-20,15 68,-30,17"),
            Curve.Strand("88,-108,18 87,-50,16 88,8,19")]),
        (112, [Curve.Strand("24,-104,16 25,-76,14 25,-44,15"), Curve.Strand("78,-104,16 77,-76,14 77,-44,15"),
            Curve.Strand("22,-78,12 52,-78,12 80,-78,12"), Curve.Strand("20,-48,13 52,-47,13 82,-48,13"),
            Curve.Strand("-2,-14,16 50,-17,15 106,-14,18")]),
        (116, [Curve.Strand("8,-96,14 34,-96,14 58,-97,15"), Curve.Strand("54,-94,14 54,-78,14 54,-62,14"),
            Curve.Strand("10,-62,14 34,-62,13 58,-62,13"), Curve.Strand("14,-62,14 14,-42,14 13,-24,14"),
            Curve.Strand("10,-22,14 36,-22,14 66,-28,16"), Curve.Strand("86,-108,18 85,-50,16 86,8,19"),
            Curve.Strand("86,-54,14 100,-54,13 114,-52,15")]),
    ];

    public static void Write(string content)
    {
        var folder = Directory.CreateDirectory(Path.Combine(content, "art", "interface", "title")).FullName;
        Save("nivra", 640, 240, s => Word(s, Latin, 34, (180, 60), 1.34));
        Save("nivra_ko", 640, 240, s => Word(s, Hangul, 106, (0, 0), 1.28));
        Save("sign", 256, 256, s => Sign(s, 128, 128, 1));

        void Save(string name, double width, double height, Action<Sketch> draw)
        {
            var sketch = new Sketch(width, height);
            draw(sketch);
            File.WriteAllText(Path.Combine(folder, name + ".svg"), sketch.Svg());
        }
    }

    /// <summary>
    /// The baseline lies at y 192, and the size scales the outlines along with the letters.
    /// </summary>
    static void Word(Sketch s, (double Width, string[] Strokes)[] letters, double left, (double X, double Y) star,
        double size) => s.Group($"translate({N(left)} 192) scale({size})", () =>
    {
        var gold = new Ramp("#ffffff", "#ffe9ae", "#f2a94a", "#9a5424");
        double x = 0;
        // Each letter starts 6 after the width of the one before, so the Latin ones stand at 0,
        // 94, 134, 230 and 324. ToArray is needed because the lambda changes x: a lazy query would
        // run again in each loop below, with x carried on from the last run.
        var placed = letters.Select(letter =>
        {
            var at = x;
            x += letter.Width + 6;
            return (At: at, Path: Union(letter.Strokes));
        }).ToArray();
        // Each colour is finished for the whole word before the next begins. The widest line
        // reaches 12.5 beyond a letter, more than the gap of 6, so going letter by letter would
        // paint over neighbours. Rings 3 wide remain of the two outer colours.
        foreach (var (width, colour) in ((double, string)[])[(25, "#e65b9b"), (19, "#ffd6e8"), (13, Sketch.Ink)])
            foreach (var (at, path) in placed)
                s.Group($"translate({N(at)} 0)", () => s.Line(path, colour, width));
        foreach (var (at, path) in placed)
            s.Group($"translate({N(at)} 0)", () =>
            {
                s.Fill(path, gold.Shade);
                s.Within(path, () =>
                {
                    s.Again(path, s.Gradient(0, -104, 0, 2, "0 #fffdf4", "0.45 #ffedb8", "0.55 #ffd77c", "1 #ffb95a"), -2.6, -2);
                    // The white line is shifted inwards and clipped to the letter, so it shows as
                    // a shine along the upper left edges.
                    s.Group("translate(1.4 1.2)", () => s.Line(path, "#ffffff", 1.6, 0.9));
                });
            });
        // A positive X asks for the star. It sits over the middle of the second Latin letter: 94 +
        // 34 / 2 = 111.
        if (star.X > 0)
            s.Group("translate(111 -92)", () => Cloth.Star(s, 0, 0, 22, gold, 8));
    });

    public static void Sign(Sketch s, double x, double y, double size) => s.Group($"translate({N(x)} {N(y)}) scale({size})", () =>
    {
        var gold = Palette.Metal;
        s.Oval(0, 0, 120, 120, s.Glow(0, 0, 120, "0 #fff3c0 0.8", "0.5 #ffd98a 0.3", "1 #ffd98a 0"));
        // The far half of the ring goes under the star and the near half over it, so the star
        // appears to sit inside.
        Ring(back: true);
        s.Group("scale(2.2)", () => Cloth.Star(s, 0, -2, 38, gold));
        s.Oval(-20, -22, 13, 8, "#ffffff", 0.7, -32);
        Ring(back: false);

        void Ring(bool back) => s.Group("rotate(-24)", () =>
        {
            // The control points at 44 pull each curve 33 away from the axis at its middle.
            var half = back ? "M-112 0C-112-44 112-44 112 0" : "M-112 0C-112 44 112 44 112 0";
            s.Line(half, Sketch.Ink, 19);
            s.Line(half, Palette.Accent.Ground, 12);
            s.Line(half, Palette.Accent.Light, 3.4);
        });
    });

    /// <summary>
    /// Zero gives a foot on the baseline, and any other y a serif at the top, at -100. Serif(9, 0)
    /// spans x from -4 to 22 and rises to -10.
    /// </summary>
    static string Serif(double x, double y, double half = 13) => y == 0
        ? Closed($"{N(x - half)},0! {N(x - half * 0.5)},-5 {N(x)},-10 {N(x + half * 0.5)},-5 {N(x + half)},0! {N(x)},-2")
        : Closed($"{N(x - half)},-100! {N(x)},-98 {N(x + half)},-100! {N(x + half * 0.5)},-94 {N(x)},-90 " +
            $"{N(x - half * 0.5)},-94");

    static string Closed(string points) => Curve.Closed(points);

    static string Union(string[] paths)
    {
        var whole = SKPath.ParseSvgPathData(paths[0])!;
        foreach (var path in paths.Skip(1))
            whole = whole.Op(SKPath.ParseSvgPathData(path)!, SKPathOp.Union)!;
        // SVG fills by the nonzero rule unless told otherwise, so the winding form keeps the holes
        // open when only the path text is passed on.
        return whole.ToWinding()!.ToSvgPathData();
    }

    static string N(double value) => Curve.Number(value);
}
