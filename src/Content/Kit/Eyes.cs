using System.Text.RegularExpressions;

namespace Nivra.Content;

/// <summary>How the eyes of a heroine are cut, and what shines in them.</summary>
/// <param name="Tilt">Pixels by which the outer corner is raised; below 0 the look is gentle.</param>
sealed record Gaze(string Name, Action<Sketch> Pupil, double Tilt = 0);

/// <summary>Eyes and brows in each state. Each eye is drawn as the right-hand one and mirrored; its highlights stay towards the light.</summary>
static partial class Eyes
{
    const double Middle = 32.2;

    static readonly Gaze[] Gazes =
    [
        new("star", s => s.Fill("M32.2 108C33 115 34.8 117 39.4 118C34.8 119 33 121 32.2 128C31.4 121 29.6 119 25 118C29.6 117 31.4 115 32.2 108Z", Palette.Eyes.Light)),
    ];

    public static readonly Dictionary<string, Action<Sketch>> Parts = Gazes.SelectMany(gaze => new (string State, Action<Sketch> Draw)[]
    {
        ("open", s => Pair(s, gaze)),
        ("half", s => Pair(s, gaze, lid: 0.42)),
        ("closed", s => Shut(s, gaze, "12.5,124,0 21,131,3.2 33,134,4.2 45,131,4 55,122.5,0", "44,131.5,1.5 50,134,1.8 56.5,133.5,0", "49,128,1.5 55,128.8,1.8 60.5,126.8,0")),
        ("happy", s => Shut(s, gaze, "12,127,0 20,115.5,3.8 32.5,110.5,4.8 45,115.5,4.6 54.5,127,0", "47,117.5,1.5 54,117.5,2 59.5,114,0", "51,122,1.5 57,123,1.8 62,121,0")),
        ("angry", s => Pair(s, gaze, lid: 0.14, frown: 8)),
        ("wide", s => Pair(s, gaze, lid: -0.13, iris: 0.84)),
    }.Select(state => (Name: $"{gaze.Name}-{state.State}", state.Draw))).ToDictionary(part => part.Name, part => part.Draw);

    public static readonly Dictionary<string, Action<Sketch>> Brows = new()
    {
        ["fine-open"] = s => Brow(s, "18,84,0 25,80.5,2.6 38,78.5,2.4 51,84,0"),
        ["fine-half"] = s => Brow(s, "18,85,0 26,83,2.6 38,82.5,2.4 51,88,0"),
        ["fine-closed"] = s => Brow(s, "18,85,0 25,82,2.6 38,80.5,2.4 51,86,0"),
        ["fine-happy"] = s => Brow(s, "18,81,0 25,75.5,2.6 38,73,2.4 51,80,0"),
        ["fine-angry"] = s => Brow(s, "16,91,0 24,87,3.2 38,79.5,2.8 51,79,0"),
        ["fine-wide"] = s => Brow(s, "18,77,0 25,72.5,2.6 38,70.5,2.4 51,77,0"),
    };

    static void Brow(Sketch s, string spine)
    {
        foreach (var side in (int[])[1, -1])
            s.Group($"scale({side} 1)", () => s.Fill(Curve.Strand(spine), Palette.Eyes.Line, 0.8));
    }

    static void Pair(Sketch s, Gaze gaze, double lid = 0, double frown = 0, double iris = 1)
    {
        foreach (var side in (int[])[1, -1])
            s.Group($"scale({side} 1)", () => Open(s, gaze, side, lid, frown, iris));
    }

    static void Open(Sketch s, Gaze gaze, int side, double lid, double frown, double iris)
    {
        // The upper lid sinks column by column from where it rests to where it meets the lower one.
        string Lidded(string points) => Move(points, (x, y) => y
            + lid * (133 - 0.012 * (x - 33) * (x - 33) - (102.6 + 0.034 * (x - 33) * (x - 33)))
            + frown * Math.Clamp((46 - x) / 30, 0, 1) - gaze.Tilt * (x - 33) / 20);

        var white = Curve.Closed(Lidded("13.5,119! 18,107 30,99 44,101.5 51.5,113") + " 50.5,126 43,136.5 30,138 19.5,131.5");
        s.Fill(white, "#ffffff");
        s.Within(white, () =>
        {
            s.Group($"translate({Middle} 119) scale({iris}) translate({-Middle} -119)", () =>
            {
                s.Oval(Middle, 119, 15.8, 19.8, Palette.Eyes.Shade);
                s.Oval(Middle, 119.6, 14, 17.8, s.Gradient(0, 101, 0, 137, "0 " + Palette.Eyes.Shade, "0.3 " + Palette.Eyes.Shade, "0.62 " + Palette.Eyes.Ground, "1 " + Palette.Eyes.Light));
                s.Oval(Middle, 118, 6, 8.4, Palette.Eyes.Shade);
                gaze.Pupil(s);
                s.Fill(Curve.Closed("21.5,125! 25,131 32,134.2 39.5,131 43,125! 40.5,132.5 32,136 24,132.5"), "#ffffff", 0.55);
            });
            s.Fill(Curve.Closed(Lidded("8,98! 8,122! 18,112 30,107.5 44,110 54,122! 60,96!")), Palette.Eyes.Line, 0.36);
            var drop = Math.Max(0, lid) * 22;
            s.Oval(Middle - side * 5.6 * iris, 111.4 + drop, 5.3 * iris, 6.6 * iris - drop * 0.2, "#ffffff", 1, side * 16);
            s.Oval(Middle + side * 6.6 * iris, 126.6, 2.8, 3.2, "#ffffff", 0.95);
            s.Oval(Middle - side * 7.2 * iris, 124.4 + drop * 0.4, 1.3, 1.5, "#ffffff", 0.8);
        });
        // The lash line: thin at the nose, thick over the middle, ending in two soft points.
        s.Fill(Curve.Closed(Lidded("12.2,121! 15,110 22,101 33,96.2 44.5,98.4 51.5,105.3 60,105! 55.5,110.5 54.2,112.5! 58.8,114.4! 54,117.5 52.2,121.5! 51,112.5 44,105 33,102.6 22,107 16,114.5")), Palette.Eyes.Line);
        s.Fill(Curve.Strand("29,139,0 38,138.8,1.4 45.5,135,2 51,126,0"), Palette.Eyes.Line, 0.8);
        s.Fill(Curve.Strand(Lidded("19,97.5 30,91.6 43,92.6 52,99.5").Split(' ') is var p ? $"{p[0]},0 {p[1]},1.3 {p[2]},1.5 {p[3]},0" : ""), Palette.Skin.Line, 0.65);
    }

    static void Shut(Sketch s, Gaze gaze, params string[] strands)
    {
        foreach (var side in (int[])[1, -1])
            s.Group($"scale({side} 1)", () =>
            {
                foreach (var strand in strands)
                    s.Fill(Curve.Strand(Move(strand, (x, y) => y - gaze.Tilt * (x - 33) / 25)), Palette.Eyes.Line);
            });
    }

    static string Move(string points, Func<double, double, double> y) => Point().Replace(points, m =>
        $"{m.Groups[1]},{Curve.Number(y(double.Parse(m.Groups[1].Value), double.Parse(m.Groups[2].Value)))}");

    [GeneratedRegex(@"(?<![\d.,])([\d.]+),([\d.]+)")]
    private static partial Regex Point();
}
