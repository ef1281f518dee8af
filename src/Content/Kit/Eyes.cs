/*
 * Builds the drawings for eyes and brows by crossing each style with six states, under names such
 * as star-half. Open states go through Pair and Open, which bend one set of points by lid, frown
 * and tilt; closed and happy eyes go through Shut, which draws strands alone. Shapes are given for
 * the side of positive x and mirrored by a group with scale(-1 1). Move does the bending by
 * rewriting the y values inside the point strings.
 */
using System.Text.RegularExpressions;

namespace Nivra.Content;

/// <summary>How the eyes of a heroine are cut, and what shines in them.</summary>
/// <param name="Tilt">Pixels by which the outer corner is raised; below 0 the look is gentle.</param>
/// <param name="Lid">How far the upper lid always hangs.</param>
/// <param name="Other">The colour of the right eye, if it has its own.</param>
sealed record Gaze(string Name, Action<Sketch> Pupil, double Tilt = 0, double Lid = 0, Ramp? Other = null);

/// <summary>
/// Eyes and brows in each state. Each eye is drawn as the right-hand one and mirrored; its highlights stay towards the light.
/// </summary>
static partial class Eyes
{
    /// <summary>
    /// The x of the iris centre, shared by the pupils; the star path has it written out as 32.2.
    /// </summary>
    const double Middle = 32.2;

    /// <summary>
    /// Has to stand above Parts: static fields are initialised in the order of the text, and Parts
    /// reads this array at once.
    /// </summary>
    static readonly Gaze[] Gazes =
    [
        new("star", s => s.Fill("M32.2 108C33 115 34.8 117 39.4 118C34.8 119 33 121 32.2 128C31.4 121 29.6 119 25 118C29.6 " +
            "117 31.4 115 32.2 108Z", Palette.Eyes.Light)),
        new("round", Dark),
        new("gentle", Dark, -3.4),
        new("sharp", Dark, 3.6),
        new("slit", s => s.Oval(Middle, 118, 2.2, 11, Palette.Eyes.Line), 3.2),
        new("sleepy", Dark, -2.4, 0.24),
        new("glowing", s => s.Oval(Middle, 118, 4.6, 6.6, Palette.Eyes.Light), 2),
        new("odd", Dark, 1, 0, Palette.Metal with { Shade = Palette.Metal.Line, Light = Palette.Metal.Light }),
    ];

    /// <summary>
    /// Cast finds the style by cutting at the last hyphen, so a state must not contain one. The
    /// half state takes back part of the resting lid that Open adds again: sleepy gets 0.42 - 0.096
    /// + 0.24 = 0.564, a gaze without a resting lid 0.42.
    /// </summary>
    public static readonly Dictionary<string, Action<Sketch>> Parts = Gazes.SelectMany(gaze =>
        new (string State, Action<Sketch> Draw)[]
    {
        ("open", s => Pair(s, gaze)),
        ("half", s => Pair(s, gaze, lid: 0.42 - gaze.Lid * 0.4)),
        ("closed", s => Shut(s, gaze, "12.5,124,0 21,131,3.2 33,134,4.2 45,131,4 55,122.5,0",
            "44,131.5,1.5 50,134,1.8 56.5,133.5,0", "49,128,1.5 55,128.8,1.8 60.5,126.8,0")),
        ("happy", s => Shut(s, gaze, "12,127,0 20,115.5,3.8 32.5,110.5,4.8 45,115.5,4.6 54.5,127,0",
            "47,117.5,1.5 54,117.5,2 59.5,114,0", "51,122,1.5 57,123,1.8 62,121,0")),
        ("angry", s => Pair(s, gaze, lid: 0.14, frown: 8)),
        ("wide", s => Pair(s, gaze, lid: -0.13, iris: 0.84)),
    }.Select(state => (Name: $"{gaze.Name}-{state.State}", state.Draw))).ToDictionary(part => part.Name, part => part.Draw);

    public static readonly Dictionary<string, Action<Sketch>> Brows = new (string Name, double Thick, Action<Sketch>? Over)[]
    {
        ("fine", 1, null),
        ("bold", 1.6, null),
        ("spectacled", 1, Spectacles),
        ("masked", 1, Mask),
    }.SelectMany(brow => new (string State, string Spine)[]
    {
        ("open", "18,84 25,80.5 38,78.5 51,84"),
        ("half", "18,85 26,83 38,82.5 51,88"),
        ("closed", "18,85 25,82 38,80.5 51,86"),
        ("happy", "18,81 25,75.5 38,73 51,80"),
        ("angry", "16,91 24,87 38,79.5 51,79"),
        ("wide", "18,77 25,72.5 38,70.5 51,77"),
    }.Select(state => (Name: $"{brow.Name}-{state.State}", Draw: (Action<Sketch>)(s =>
    {
        // The spine holds four points; thickness is 0 at both ends and scaled in between, so bold
        // gets 4.32 and 4 where fine has 2.7 and 2.5.
        var p = state.Spine.Split(' ');
        foreach (var side in (int[])[1, -1])
            s.Group($"scale({side} 1)", () =>
                s.Fill(Curve.Strand($"{p[0]},0 {p[1]},{Curve.Number(2.7 * brow.Thick)} " +
                $"{p[2]},{Curve.Number(2.5 * brow.Thick)} {p[3]},0"), Palette.Eyes.Line, 0.8));
        // Runs outside the mirrored groups, because spectacles and mask place their own sides, and
        // after the brows, so it covers them.
        brow.Over?.Invoke(s);
    })))).ToDictionary(part => part.Name, part => part.Draw);

    /// <summary>Half a mask, over her right eye.</summary>
    static void Mask(Sketch s)
    {
        var mask = Curve.Closed("4,92! -12,96 -34,86 -58,88 -74,76! -72,108 -66,136 -46,146 -22,144 -6,128!");
        var hole = "M-51 122A19 17 0 1 1-13 122A19 17 0 1 1-51 122Z";
        // With evenodd the area inside both outlines stays empty, whichever way they run, and the
        // eye shows through.
        s.Fill(mask + hole, Palette.Main.Ground, rule: "evenodd");
        s.Line(mask, Sketch.Ink, 2.8);
        s.Line(hole, Palette.Metal.Ground, 2.4);
        s.Fill(Curve.Strand("-66,92,0 -50,98,3 -30,96,0"), Palette.Main.Light, 0.6);
    }

    static void Spectacles(Sketch s)
    {
        foreach (var side in (int[])[1, -1])
        {
            // An ellipse of two half arcs around x = 32 or -32. It is computed for each side
            // instead of mirrored, which keeps the glint below on the left of both lenses.
            var lens = $"M{side * 32 - 24} 120A24 23 0 1 1 {side * 32 + 24} 120A24 23 0 1 1 {side * 32 - 24} 120Z";
            s.Fill(lens, "#ffffff", 0.1);
            s.Line(lens, Sketch.Ink, 4.4);
            s.Line(lens, Palette.Metal.Ground, 2);
            s.Fill(Curve.Strand($"{side * 32 - 17},112,0 {side * 32 - 13},105,3 {side * 32 - 5},101,0"), "#ffffff", 0.8);
        }
        s.Line("M-8 117Q0 112 8 117", Sketch.Ink, 4.4);
        s.Line("M-8 117Q0 112 8 117", Palette.Metal.Ground, 2);
    }

    /// <summary>
    /// Drawn inside the scaled iris group, like each pupil, so it shrinks along with the iris in
    /// the wide state.
    /// </summary>
    static void Dark(Sketch s) => s.Oval(Middle, 117, 4.4, 6.4, Palette.Eyes.Line);

    static void Pair(Sketch s, Gaze gaze, double lid = 0, double frown = 0, double iris = 1)
    {
        foreach (var side in (int[])[1, -1])
            s.Group($"scale({side} 1)", () => Open(s, gaze, side, lid, frown, iris));
    }

    static void Open(Sketch s, Gaze gaze, int side, double lid, double frown, double iris)
    {
        // At x = 33 the lids lie 30.4 apart, so 0.42 lowers the upper one by about 12.8; a
        // negative lid raises it. A frown acts in full up to x = 16 and fades out at 46, which
        // pulls down the inner corner. Tilt lifts x = 53 by its full value and lowers x = 13 by as
        // much.
        lid += gaze.Lid;
        var colour = side < 0 && gaze.Other is { } other ? other : Palette.Eyes;
        // The upper lid sinks column by column from where it rests to where it meets the lower one.
        string Lidded(string points) => Move(points, (x, y) => y
            + lid * (133 - 0.012 * (x - 33) * (x - 33) - (102.6 + 0.034 * (x - 33) * (x - 33)))
            + frown * Math.Clamp((46 - x) / 30, 0, 1) - gaze.Tilt * (x - 33) / 20);

        // Only the upper edge moves with the lid; the five points of the lower edge are fixed.
        var white = Curve.Closed(Lidded("13.5,119! 18,107 30,99 44,101.5 51.5,113") + " 50.5,126 43,136.5 30,138 19.5,131.5");
        s.Fill(white, "#ffffff");
        s.Within(white, () =>
        {
            // Moving to the centre and back makes the iris shrink in place. The highlights stay
            // outside this group and apply the factor themselves.
            s.Group($"translate({Middle} 119) scale({iris}) translate({-Middle} -119)", () =>
            {
                s.Oval(Middle, 119, 15.8, 19.8, colour.Shade);
                s.Oval(Middle, 119.6, 14, 17.8,
                    s.Gradient(0, 101, 0, 137, "0 " + colour.Shade, "0.3 " + colour.Shade, "0.62 " + colour.Ground, "1 "
                    + colour.Light));
                s.Oval(Middle, 118, 6, 8.4, colour.Shade);
                gaze.Pupil(s);
                s.Fill(Curve.Closed("21.5,125! 25,131 32,134.2 39.5,131 43,125! 40.5,132.5 32,136 24,132.5"), "#ffffff", 0.55);
            });
            s.Fill(Curve.Closed(Lidded("8,98! 8,122! 18,112 30,107.5 44,110 54,122! 60,96!")), Palette.Eyes.Line, 0.36);
            var drop = Math.Max(0, lid) * 22;
            // Multiplying by side undoes the mirroring: x is 26.6 in one eye and 37.8, shown at
            // -37.8, in the other, so both highlights sit left of their iris. A sinking lid pushes
            // them down, by 9.24 at 0.42, while a raised one leaves them where they are.
            s.Oval(Middle - side * 5.6 * iris, 111.4 + drop, 5.3 * iris, 6.6 * iris - drop * 0.2, "#ffffff", 1, side * 16);
            s.Oval(Middle + side * 6.6 * iris, 126.6, 2.8, 3.2, "#ffffff", 0.95);
            s.Oval(Middle - side * 7.2 * iris, 124.4 + drop * 0.4, 1.3, 1.5, "#ffffff", 0.8);
        });
        // The lash line: thin at the nose, thick over the middle, ending in two soft points.
        s.Fill(Curve.Closed(Lidded("12.2,121! 15,110 22,101 33,96.2 44.5,98.4 51.5,105.3 60,105! 55.5,110.5 54.2,112.5! " +
            "58.8,114.4! 54,117.5 52.2,121.5! 51,112.5 44,105 33,102.6 22,107 16,114.5")), Palette.Eyes.Line);
        s.Fill(Curve.Strand("29,139,0 38,138.8,1.4 45.5,135,2 51,126,0"), Palette.Eyes.Line, 0.8);
        // The crease follows the lid, so its points are moved first and given their thicknesses
        // afterwards; the pattern with var always matches and merely names the split points.
        s.Fill(Curve.Strand(Lidded("19,97.5 30,91.6 43,92.6 52,99.5")
            .Split(' ') is var p ? $"{p[0]},0 {p[1]},1.3 {p[2]},1.5 {p[3]},0" : ""), Palette.Skin.Line, 0.65);
    }

    /// <summary>
    /// Each strand point is x, y and thickness. Tilt acts more weakly than on an open eye, over 25
    /// instead of 20, and the resting lid and second colour play no part.
    /// </summary>
    static void Shut(Sketch s, Gaze gaze, params string[] strands)
    {
        foreach (var side in (int[])[1, -1])
            s.Group($"scale({side} 1)", () =>
            {
                foreach (var strand in strands)
                    s.Fill(Curve.Strand(Move(strand, (x, y) => y - gaze.Tilt * (x - 33) / 25)), Palette.Eyes.Line);
            });
    }

    /// <summary>
    /// Replaces each y by a function of x and y and leaves the rest of the string, such as
    /// thicknesses and exclamation marks, as it was.
    /// </summary>
    static string Move(string points, Func<double, double, double> y) => Point().Replace(points, m =>
        $"{m.Groups[1]},{Curve.Number(y(double.Parse(m.Groups[1].Value), double.Parse(m.Groups[2].Value)))}");

    /// <summary>
    /// The lookbehind keeps a match from starting inside a number or at a third value, so in
    /// 38,138.8,1.4 the 1.4 is left alone. Minus signs are not matched, so the points have to be
    /// given with positive coordinates.
    /// </summary>
    [GeneratedRegex(@"(?<![\d.,])([\d.]+),([\d.]+)")]
    private static partial Regex Point();
}
