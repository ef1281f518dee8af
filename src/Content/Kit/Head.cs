/*
 * Draws faces and mouths as separate layers, each a table from name to drawing action that
 * Kit.Layers picks up. A face action calls Face with one of three outlines and then paints its
 * marks on top, so the marks must follow that call. The mouths come from crossing five characters
 * with six states, which gives keys such as cat-half. Everything is in head coordinates, so a
 * mouth fits each of the faces without being moved.
 */
namespace Nivra.Content;

/// <summary>The face and its mouths. x counts from the middle of the face, y from the crown; the chin is at 180.</summary>
static class Head
{
    /// <summary>
    /// Also handed to the front hair as the shape it is drawn over, so the two have to change
    /// together.
    /// </summary>
    public static readonly string Outline = Cut("40,38 62,70 67,100 66,121 59,141 42,161 17,176.5");

    static readonly string
        Slim = Cut("40,38 61,70 65.5,100 63.5,120 54.5,141 37.5,162 14,177.5"),
        Round = Cut("40,38 62,70 68,100 68.5,124 63,146 46,165 19,177");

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
            // Freckled paints the whole face first; soot put on before it would be covered.
            Freckled(s);
            s.Fill(Curve.Strand("-50,132,0 -42,138,7 -30,140,5 -24,136,0"), "#4b3f55", 0.45);
            s.Fill(Curve.Strand("40,150,0 48,146,6 56,138,0"), "#4b3f55", 0.5);
        },
        ["sunburnt"] = s =>
        {
            Face(s, Round);
            s.Fill(Curve.Closed("-17,144 -8,140 8,140 17,144 11,150 0,152 -11,150"), "#ff6f5e", 0.4);
            foreach (var x in (int[])[-12, -4, 4, 12])
                s.Fill(Curve.Strand($"{x + 1.6},141,0 {x},144,1.2 {x - 1.6},147,0"), "#e8566f", 0.6);
        },
        ["pale"] = s =>
        {
            Face(s, Slim);
            s.Fill(Curve.Strand("30,146,0 31,152,4 30,157,0"), "#ffffff", 0.5);
        },
    };

    /// <summary>For each mood and for the sounds of speech, from shut to wide.</summary>
    public static readonly Dictionary<string, Action<Sketch>> Mouths = new (string Name, string Calm, bool Fang)[]
    {
        ("small", "-10.5,158.6,0 -5,161.8,1.7 0,162.6,2 5,161.8,1.7 10.5,158.6,0", false),
        ("fang", "-11.5,160,0 -5,162.4,1.8 2,162,2 7,160,1.7 13,155.6,0", true),
        ("cat", "-13,157.6,0 -9,162.6,1.7 -4,162.8,1.8 0,158.8,1.6 4,162.8,1.8 9,162.6,1.7 13,157.6,0", true),
        ("quiet", "-7,161.4,0 -3,161.8,1.7 0,162,1.9 3,161.8,1.7 7,161.4,0", false),
        ("wry", "-10,162.6,0 -4,163,1.8 3,161.8,2 9,158.4,1.6 12,155.8,0", false),
    }.SelectMany(mouth => new (string State, Action<Sketch> Draw)[]
    {
        ("closed", s =>
        {
            // Only the shut state uses the character's own line. The half, open and happy states
            // share their shapes and differ by the fang alone, while angry and wide are the same
            // for all five characters.
            Lip(s, mouth.Calm);
            if (mouth.Fang)
                s.Fill("M5 161.4L9.4 160L7.6 165Z", "#ffffff");
        }),
        ("half", s => Open(s, mouth.Fang, "-6.5,159.8! 0,160.8 6.5,159.8! 4.5,164.4 0,166 -4.5,164.4",
            "-8.6,158.8,0 -4,160.6,1.6 0,161,1.5 4,160.6,1.6 8.6,158.8,0", 167.6)),
        ("open", s => Open(s, mouth.Fang, "-8.5,159.5! 0,161.4 8.5,159.5! 6,167 0,170 -6,167",
            "-10.4,158.6,0 -5,160.9,1.7 0,161.4,1.5 5,160.9,1.7 10.4,158.6,0", 170.5)),
        ("happy", s => Open(s, mouth.Fang, "-11.5,157.5! 0,160.4 11.5,157.5! 9,167.5 0,172.5 -9,167.5",
            "-13.6,156.4,0 -6,159.7,1.8 0,160.4,1.6 6,159.7,1.8 13.6,156.4,0", 172)),
        ("angry", s => Lip(s, "-8,163.5,0 -4,160.8,1.8 0,160.2,2 4,160.8,1.8 8,163.5,0")),
        ("wide", s => Open(s, false, "0,157.5 5,161 4.6,167 0,170 -4.6,167 -5,161", "", 171.5)),
    }.Select(state => (Name: $"{mouth.Name}-{state.State}", state.Draw))).ToDictionary(part => part.Name, part => part.Draw);

    /// <summary>
    /// Takes only the right side, listed from top to chin. The path starts at 0,30, goes down that
    /// side to 0,181 and returns through the mirrored points, so both halves stay equal.
    /// </summary>
    static string Cut(string half) => Curve.Closed($"0,30 {half} 0,181 {Curve.Mirror(half)}");

    static void Face(Sketch s, string outline)
    {
        s.Outline([outline], 5);
        s.Fill(outline, Palette.Skin.Shade);
        // The clip keeps the blush on the skin: it reaches 42 + 15 = 57 from the middle, but the
        // slim face is only 54.5 wide to each side at y 141.
        s.Within(outline, () =>
        {
            // The ground colour is laid over the shade with a small offset to the upper left, so a
            // rim of shade remains at the lower right.
            s.Again(outline, Palette.Skin.Ground, -3.5, -3);
            foreach (var x in (int[])[-42, 42])
            {
                s.Oval(x, 144, 15, 8.5, s.Glow(x, 144, 15, "0 #ff7f93 0.6", "0.5 #ff7f93 0.34", "1 #ff7f93 0"));
                foreach (var line in (int[])[x - 4, x + 2])
                    s.Fill(Curve.Strand($"{line + 1.6},140.5,0 {line},143.5,1.3 {line - 1.6},146.5,0"), "#e8566f", 0.65);
            }
        });
        s.Fill(Curve.Strand("-1,147,0 1.4,150,1.9 -1.2,151.8,0"), Palette.Skin.Line, 0.8);
        s.Oval(-2.6, 146.2, 1.5, 1.1, "#ffffff", 0.9);
    }

    static void Freckled(Sketch s)
    {
        Face(s, Round);
        // Five freckles on one cheek are repeated with x negated on the other; the last two sit
        // beside the nose.
        foreach (var (x, y) in ((double, double)[])[(-34, 140), (-27, 144), (-38, 147), (-20, 141), (-30, 150), (34, 140),
            (27, 144), (38, 147), (20, 141), (30, 150), (-8, 143), (9, 143)])
            s.Oval(x, y, 1.5, 1.3, "#c9705c", 0.8);
    }

    static void Lip(Sketch s, string line) => s.Fill(Curve.Strand(line), Palette.Skin.Line);

    static void Open(Sketch s, bool fang, string points, string lip, double tongue)
    {
        var shape = Curve.Closed(points);
        s.Fill(shape, "#a92f49");
        s.Within(shape, () =>
        {
            // The clip shows only the top of the tongue: in the half-open mouth it starts at 167.6
            // - 4.6 = 163 and is cut off at the lower edge, 166.
            s.Oval(0, tongue, 6.4, 4.6, "#ff8f98");
            if (fang)
                s.Fill("M3.4 158L8.6 158L5.8 165.4Z", "#ffffff");
        });
        // Without a lip line, as in the wide state, the whole opening is traced instead. Either
        // line comes last and covers the edge of the fill.
        if (lip == "")
            s.Line(shape, Palette.Skin.Line, 1.3);
        else
            Lip(s, lip);
    }
}
