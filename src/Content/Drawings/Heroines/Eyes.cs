using System.Text.RegularExpressions;

namespace Nivra.Content;

/// <summary>How the eyes of a heroine are cut, and what shines in them.</summary>
/// <param name="Tilt">Pixels by which the outer corner is raised; below 0 the look is gentle.</param>
/// <param name="Lid">How far the upper lid hangs, 1 being shut.</param>
/// <param name="Smile">Pixels by which the cheek lifts the lower lid.</param>
/// <param name="Frown">Pixels by which the upper lid sinks towards the nose.</param>
/// <param name="Other">The colour of the right eye, if it has its own.</param>
/// <param name="Aside">Pixels by which both irises look to the right.</param>
/// <param name="Down">Pixels by which they look down.</param>
/// <param name="Wet">Tears stand on the lower lid.</param>
/// <param name="Playful">She winks when she is proud; the others look on, content, from under their lids.</param>
sealed record Gaze(Action<Sketch> Pupil, double Tilt = 0, double Lid = 0, double Smile = 0, double Frown = 0, double Iris = 1,
    Ramp? Other = null, bool Winks = false, double Aside = 0, double Down = 0, bool Wet = false, bool Playful = false);

/// <summary>
/// Eyes in each state, named CUT.GLANCE-STATE. Each eye is drawn as the right-hand one and mirrored; its highlights stay
/// towards the light.
/// </summary>
static partial class Eyes
{
    const double Middle = 32.2;

    static readonly Dictionary<string, Gaze> Cuts = new()
    {
        ["star"] = new(Star, Tilt: -0.6, Lid: 0.04, Smile: 3, Playful: true),
        ["starlet"] = new(Star, Tilt: 2, Lid: 0.24, Smile: 4, Playful: true),
        ["round"] = new(Dark, Smile: 1, Playful: true),
        ["merry"] = new(Dark, Lid: 0.06, Smile: 6, Playful: true),
        ["wink"] = new(Dark, Tilt: 1.5, Lid: 0.08, Smile: 4, Winks: true, Playful: true),
        ["gentle"] = new(Dark, Tilt: -3.6, Lid: 0.2, Smile: 4),
        ["timid"] = new(Dark, Tilt: -3.6, Lid: 0.04, Frown: -2, Iris: 0.95),
        ["keen"] = new(Dark, Tilt: 1.5, Lid: 0.03, Smile: 3, Frown: 5, Playful: true),
        ["sharp"] = new(Dark, Tilt: 3.4, Lid: 0.16, Smile: 4, Frown: 3, Iris: 0.92),
        ["sly"] = new(Dark, Tilt: 2, Lid: 0.3, Smile: 6, Iris: 0.94, Playful: true),
        ["level"] = new(Dark, Lid: 0.33, Smile: 1, Iris: 0.94),
        ["slit"] = new(s => s.Oval(Middle, 120, 2.2, 10, Palette.Eyes.Line), Tilt: 3.6, Lid: 0.22, Smile: 4, Iris: 0.94,
            Playful: true),
        ["sleepy"] = new(Dark, Tilt: -3, Lid: 0.46),
        ["glowing"] = new(s => s.Oval(Middle, 120, 4, 6, Palette.Eyes.Light), Tilt: 1, Lid: 0.3),
        ["odd"] = new(Dark, Tilt: 2, Lid: 0.24, Smile: 4, Other: Palette.Metal with { Shade = Palette.Metal.Line }),
    };

    /// <summary>The first two look at the player, the others at something in the picture.</summary>
    static readonly (string Name, double Aside, double Down)[] Glances =
    [
        ("left", -2.2, 0), ("right", 2.2, 0), ("far-left", -6.4, 0), ("far-right", 6.4, 0), ("up-left", -5.4, -4.4),
        ("up-right", 5.4, -4.4), ("down-left", -5, 4), ("down-right", 5, 4),
    ];

    static readonly Dictionary<string, Action<Sketch, Gaze>> States = new()
    {
        ["open"] = Pair,
        ["half"] = (s, gaze) => Pair(s, gaze with { Lid = 0.45 + gaze.Lid * 0.4 }),
        ["closed"] = (s, gaze) => Both(s, _ => Shut(s, gaze)),
        ["happy"] = (s, gaze) => Both(s, _ => Laughing(s, gaze)),
        ["proud"] = (s, gaze) => Pair(s, gaze with { Winks = gaze.Playful, Lid = gaze.Lid * 0.7 + 0.06, Frown = 0, Smile = 8 }),
        ["angry"] = (s, gaze) => Pair(s, gaze with { Lid = 0.12, Frown = 9, Smile = 4, Iris = 0.9, Winks = false }),
        ["sad"] = (s, gaze) => Pair(s, gaze with { Tilt = -4, Lid = 0.28, Frown = -3, Smile = 3, Winks = false, Wet = true }),
        ["hurt"] = (s, gaze) => Both(s, _ => Lashes(s, gaze, "13,125,2.6 34,119,5 54,110,0", "13,125,2.6 32,126,4 52,130,0")),
        ["wide"] = (s, gaze) => Pair(s, gaze with { Lid = -0.13, Frown = 0, Smile = 0, Iris = 0.82, Winks = false }),
    };

    public static readonly Dictionary<string, Action<Sketch>> Parts = (
        from cut in Cuts
        from glance in Glances
        from state in States
        select (Name: $"{cut.Key}.{glance.Name}-{state.Key}",
            Draw: (Action<Sketch>)(s => state.Value(s, cut.Value with { Aside = glance.Aside, Down = glance.Down }))))
        .ToDictionary(part => part.Name, part => part.Draw);

    static void Dark(Sketch s) => s.Oval(Middle, 119, 4.2, 6, Palette.Eyes.Line);

    static void Star(Sketch s) => s.Fill("M32.2 113.6Q33 120 38 121Q33 122 32.2 128.4Q31.4 122 26.4 121Q31.4 120 32.2 113.6Z",
        Palette.Eyes.Light);

    static void Both(Sketch s, Action<int> eye)
    {
        foreach (var side in (int[])[1, -1])
            s.Group($"translate({-side * 0.6} -10.4) scale({side * 1.03} 1.1)", () => eye(side));
    }

    static void Pair(Sketch s, Gaze gaze) => Both(s, side =>
    {
        if (gaze.Winks && side > 0) Laughing(s, gaze);
        else Open(s, gaze, side);
    });

    static void Open(Sketch s, Gaze gaze, int side)
    {
        // The upper lid sinks column by column from where it rests to where it meets the lower one.
        string Upper(string points) => Move(points, (x, y) => y + gaze.Lid * (30 - 0.04 * (x - 33) * (x - 33))
            + gaze.Frown * Math.Clamp((46 - x) / 30, 0, 1) - gaze.Tilt * (x - 33) / 20);
        string Lower(string points) => Move(points, (x, y) => y - gaze.Smile * (1 - (x - 34) * (x - 34) / 500));

        var white = Curve.Closed(Upper("13,118! 19,107 31,101 45,103 54,115") + Lower(" 52,127 45,136 32,138 19,134"));
        s.Fill(white, "#ffffff");
        s.Within(white, () =>
        {
            s.Group($"translate({Middle + gaze.Aside * side:0.#} {120 + gaze.Down:0.#}) scale({gaze.Iris}) " +
                $"translate({-Middle} -120)", () =>
                Iris(s, gaze, side < 0 && gaze.Other is { } other ? other : Palette.Eyes, side));
            s.Fill(Curve.Closed(Upper("8,96! 8,123! 18,113 31,109 45,111 56,122! 60,94!")), Palette.Eyes.Line, 0.3);
            if (gaze.Wet) s.Fill(Curve.Strand(Lower("17,131,0 25,135,3.4 35,136,4.4 45,133,3.4 52,126,0")), "#e4f6ff", 0.85);
            s.Oval(Middle + (gaze.Aside - 6.4) * side, 112.4 + gaze.Down + Math.Max(0, gaze.Lid) * 25 + gaze.Frown * 0.4,
                4.6 * gaze.Iris,
                5 * gaze.Iris - gaze.Lid * 4, "#ffffff", 1, side * 24);
        });
        // The lash line: thin at the nose, heavy over the outer half, ending in a wing.
        s.Fill(Curve.Closed(Upper("11,119! 15,109.5 23,101.4 34,98 45,99.6! 52,97.6! 50.6,102.6! 55,106 62,106.4! 57.4,112! " +
            "61,115.6! 56.4,118 52.6,127! 52,115 44.6,107.4 33,104.6 22.6,107.4 16,113.4")), Palette.Eyes.Line);
        s.Fill(Curve.Strand(Lower("24,137,0 34,138.4,1.5 43,137,2 49,132.6,0")), Palette.Skin.Line);
        s.Fill(Curve.Strand(Move(Upper("17,100,0 27,94.4,1.3 38,93.4,1.4 46,95,0"), (_, y) => y - gaze.Lid * 5)),
            Palette.Skin.Line, 0.6);
    }

    /// <summary>Deep above and shining below, with a crescent of light opposite the highlight.</summary>
    static void Iris(Sketch s, Gaze gaze, Ramp colour, int side)
    {
        s.Oval(Middle, 120, 15.4, 19.6, colour.Shade);
        s.Oval(Middle, 120.4, 13.8, 17.8,
            s.Down(101, 136, "0 " + colour.Shade, "0.3 " + colour.Shade, "0.62 " + colour.Ground, "1 " + colour.Light));
        s.Oval(Middle, 119.4, 6.4, 8.6, colour.Shade);
        gaze.Pupil(s);
        s.Fill(Curve.Strand("21.5,124,0 25.6,130,3.6 32.2,132.4,4.4 38.8,130,3.6 43,124,0"), colour.Light, 0.75);
        s.Oval(Middle + side * 7.6, 126, 2.4, 2.4, "#ffffff", 0.95);
    }

    static void Shut(Sketch s, Gaze gaze) => Lashes(s, gaze, "12.5,124,0 21,130,3.2 33,132.6,4.4 45,130,4.4 57,121.5,0",
        "44,130.5,1.5 50,133,1.8 56.5,132.5,0", "49,127,1.5 55,127.8,1.8 61.5,125.8,0");

    static void Laughing(Sketch s, Gaze gaze) => Lashes(s, gaze, "13,127,0 21,118.5,3.8 33,114.5,5.2 45,118,5 56,127,0",
        "47,119.5,1.5 54,119.5,2.2 60.5,116,0", "51,123,1.5 57,124,1.8 62,122,0");

    static void Lashes(Sketch s, Gaze gaze, params string[] strands)
    {
        foreach (var strand in strands)
            s.Fill(Curve.Strand(Move(strand, (x, y) => y - gaze.Tilt * (x - 33) / 25)), Palette.Eyes.Line);
    }

    static string Move(string points, Func<double, double, double> y) => Point().Replace(points, m =>
        $"{m.Groups[1]},{N(y(double.Parse(m.Groups[1].Value), double.Parse(m.Groups[2].Value)))}");

    [GeneratedRegex(@"(?<![\d.,])([\d.]+),([\d.]+)")]
    private static partial Regex Point();
}
