/*
 * Builds a table of drawings for every pairing of a resting mouth with a mood or sound, under
 * names such as "smile-happy". A resting mouth brings its own drawing, used for "closed", and a
 * manner that some states consult to choose their shape. Closed mouths are mostly tapered strokes,
 * while open ones go through Hollow, which fills, clips and outlines them. Shapes are drawn around
 * the lips' own origin, and Parts moves them down to their place in the face.
 */
namespace Nivra.Content;

/// <summary>
/// Mouths, named for how they rest, in each mood and for the sounds of speech. They count from the middle of the lips.
/// </summary>
static class Mouths
{
    const string Inside = "#b23a55", Tongue = "#ff949c", Rouge = "#e8607a";

    /// <summary>How she shows joy: the reserved never shout, and the cheeky show a fang.</summary>
    enum Manner { Plain, Reserved, Cheeky }

    /// <summary>
    /// Points of a stroke read x, y, width, with y growing downwards, so a raised corner has a
    /// negative y. In "smirk" the left end stays at 0.6 while the right climbs to -4.6.
    /// </summary>
    static readonly Dictionary<string, (Action<Sketch> Draw, Manner Manner)> Resting = new()
    {
        ["smile"] = (s => Lips(s, "-13,-3.4,0.8 -7,1,1.9 0,2.4,2.2 7,1,1.9 13,-3.4,0.8"), Manner.Plain),
        ["faint"] = (s => Lips(s, "-8.6,-0.6,0.6 0,1.8,2 8.6,-0.6,0.6"), Manner.Reserved),
        ["stern"] = (s => Lips(s, "-8,1.8,0.6 0,0.4,2.1 8,1.8,0.6"), Manner.Reserved),
        ["pout"] = (s => Lips(s, "-7.6,3.4,0.6 -3,0,2 1,-0.8,2.1 7.6,3,0.6"), Manner.Reserved),
        ["smirk"] = (s => Lips(s, "-10,0.6,0.6 -3,2.2,2 5,1,2.2 13,-4.6,1"), Manner.Cheeky),
        ["shy"] = (s => Lips(s, "-9,1.6,0.6 -5,-0.2,1.8 0,1.8,1.9 5,-0.2,1.8 9,1,0.6"), Manner.Reserved),
        ["cat"] = (s => Lips(s, "-13,-3,0.6 -9,1.8,1.9 -4,2,2 0,-1.4,1.7 4,2,2 9,1.8,1.9 13,-3,0.6"), Manner.Cheeky),
        ["rouge"] = (Painted, Manner.Plain),
        ["parted"] = (s => Open(s, 9.4, 7.4, 2.2), Manner.Plain),
        ["beam"] = (s => Open(s, 10.6, 11, 2.2), Manner.Plain),
        ["laugh"] = (s => Open(s, 14, 14, 2.4, fang: true), Manner.Cheeky),
        ["grin"] = (Grin, Manner.Cheeky),
        ["oh"] = (s => Round(s, 4, 4.6), Manner.Plain),
    };

    /// <summary>
    /// States that ignore the manner look the same on every heroine. "closed" is left to Parts, and
    /// adding it here as well would make ToDictionary throw on the repeated name.
    /// </summary>
    static readonly Dictionary<string, Action<Sketch, Manner>> States = new()
    {
        ["half"] = (s, _) => Open(s, 9, 5.6, 1.8),
        ["open"] = (s, manner) => Open(s, 9.6, 12.6, 1, manner == Manner.Cheeky),
        ["happy"] = (s, manner) =>
        {
            if (manner == Manner.Reserved) Open(s, 10.6, 7.4, 3);
            else Open(s, 14, 15, 3, manner == Manner.Cheeky);
        },
        ["proud"] = (s, manner) =>
        {
            if (manner == Manner.Reserved) Resting["smile"].Draw(s);
            else if (manner == Manner.Cheeky) Grin(s);
            else Open(s, 12, 10.6, 3);
        },
        ["angry"] = (s, _) => Downturned(s, 8.4, 9.4),
        ["sad"] = (s, _) => Lips(s, "-8.6,3.6,0.6 0,0.2,2.2 8.6,3.6,0.6"),
        ["hurt"] = (s, _) => Downturned(s, 11, 8),
        ["wide"] = (s, _) => Round(s, 5.6, 7.4),
    };

    /// <summary>
    /// This must stay below Resting and States: static fields are set in textual order and
    /// ToDictionary reads both at once. 13 mouths with 8 states and "closed" give 117 entries.
    /// </summary>
    public static readonly Dictionary<string, Action<Sketch>> Parts = (
        from mouth in Resting
        from state in States.Append(new("closed", (s, _) => mouth.Value.Draw(s)))
        select (Name: $"{mouth.Key}-{state.Key}",
            Draw: (Action<Sketch>)(s => s.Group("translate(0 157.4)", () => state.Value(s, mouth.Value.Manner)))))
        .ToDictionary(part => part.Name, part => part.Draw);

    static void Lips(Sketch s, string line)
    {
        s.Oval(0, 5, 5.4, 2.4, Rouge, 0.26);
        s.Fill(Curve.Strand(line), Palette.Skin.Line);
    }

    static void Painted(Sketch s)
    {
        // The paint comes first, so that the line between the lips and the gloss stay visible on
        // it.
        s.Fill(Curve.Closed("-10,-0.6! -3,-1.6 0,-0.6! 3,-1.8 10.6,-2! 6,4.6 0,6.4 -6,4.8"), Rouge, 0.85);
        s.Fill(Curve.Strand("-11.6,-1.4,0.6 -5,1.4,1.7 4,1.2,1.8 12.4,-3.2,0.6"), Palette.Skin.Line);
        s.Oval(-2, 3.8, 2.2, 0.9, "#ffffff", 0.7);
    }

    static void Grin(Sketch s)
    {
        var teeth = Curve.Closed("-14,-2.4! 0,-0.6 15,-4.6! 10,5 0,8 -9,5.6");
        s.Fill(teeth, "#ffffff");
        s.Line(teeth, Palette.Skin.Line, 1.7);
        s.Fill(Curve.Strand("8,-2,1 7,1,1.2 8,4,0"), Palette.Skin.Line, 0.7);
    }

    /// <param name="corners">How far they are raised.</param>
    static void Open(Sketch s, double half, double depth, double corners, bool fang = false) => Hollow(s,
        $"{-half},{-corners - 1}! 0,-1 {half},{-corners - 1}! {half * 0.7:0.#},{depth * 0.62 - 1:0.#} 0,{depth - 1} " +
        $"{-half * 0.7:0.#},{depth * 0.62 - 1:0.#}", depth, () =>
        {
            // With half = 14 the tooth spans 4.2 to 11.2 and points down at 7.7. Its base at -4
            // reaches above the lip there, and the clip in Hollow trims it to the lip's curve.
            if (fang) s.Fill($"M{half * 0.3:0.#} -4H{half * 0.8:0.#}L{half * 0.55:0.#} 4Z", "#ffffff");
        });

    /// <summary>
    /// The corners hang almost as low as the lower lip: a depth of 9.4 puts them at 7.4 and the
    /// middle of the lower edge at 6.8.
    /// </summary>
    static void Downturned(Sketch s, double half, double depth) => Hollow(s,
        $"{-half},{depth - 2:0.#}! {-half * 0.62:0.#},0 0,-2 {half * 0.62:0.#},0 {half},{depth - 2:0.#}! 0,{depth - 2.6:0.#}",
        depth + 1, () => { });

    static void Round(Sketch s, double half, double tall) =>
        Hollow(s, $"0,{2 - tall:0.#} {half},2 0,{2 + tall:0.#} {-half},2", 3 + tall, () => { });

    /// <summary>
    /// The outline is drawn last and outside the clip, to cover the cut edges of tongue and teeth.
    /// </summary>
    static void Hollow(Sketch s, string points, double depth, Action teeth)
    {
        var shape = Curve.Closed(points);
        s.Fill(shape, Inside);
        s.Within(shape, () =>
        {
            // The tongue is centred near the lower edge, so the clip leaves mainly its upper part.
            // At depth 15 it is centred at 14 and its top reaches 4.1.
            s.Oval(0, depth - 1, 10, depth * 0.66, Tongue);
            teeth();
        });
        s.Line(shape, Palette.Skin.Line, 1.5);
    }
}
