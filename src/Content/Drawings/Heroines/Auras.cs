/*
 * Draws the auras that hang around a figure and the soft light behind them, as two tables from a
 * name to a drawing action. Most entries in Parts hand a small drawing to Drift, which repeats it
 * at eighteen places; ripples sets its own places, and cloud adds one shape to the gusts. Glows
 * holds the same names, because Cast.Dress copies the name of the aura into the glow layer and
 * rejects a part that its layer lacks. Nothing is drawn until an action is called with a sketch.
 */
namespace Nivra.Content;

/// <summary>What drifts around the brightest stars: embers, snow, petals.</summary>
static class Auras
{
    /// <summary>
    /// The colours are fixed here and not taken from the Palette ramps, so an aura made of them
    /// looks the same whatever dyes somebody wears.
    /// </summary>
    static readonly Ramp Leaf = Ramp.Of("#7fcf6f"), Snow = new("#ffffff", "#e6f3ff", "#a8ccf5", "#5f8ac8"),
        Petal = Ramp.Of("#ff9fc4"), Dusk = Ramp.Of("#7a55b8"), White = Ramp.Of("#fdfbff"),
        Sun = new("#fffdf0", "#ffeaa0", "#ffc450", "#b5691f");

    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["embers"] = s => Drift(s, (size, i) =>
        {
            // Every third place gets a flame and the others a spark. Drift puts even places on the
            // right, so yellow sparks all fly there and orange ones on the left.
            if (i % 3 == 0)
                Crowns.Fire(s, 0, 10, size * 0.5);
            else
                s.Fill(Curve.Closed($"0,{N(-11 * size)}! {N(5 * size)},0 0,{N(7 * size)} {N(-5 * size)},0"), i % 2 == 0
                    ? "#ffd45c" : "#ff8a3d");
        }),
        ["snow"] = s => Drift(s, (size, i) =>
        {
            // Six of the eighteen are solid crystals; the rest are stars made of one barbed arm
            // drawn six times, 60 degrees apart.
            if (i % 3 == 2)
                new Pieces(Snow).Shape($"0,{N(-20 * size)}! {N(9 * size)},0! 0,{N(20 * size)}! {N(-9 * size)},0!", 2)
                    .Draw(s, 4.4);
            else
                for (var arm = 0; arm < 6; arm++)
                    s.Group($"rotate({arm * 60})", () =>
                        s.Line($"M0 0L0 {N(-14 * size)}M{N(-4 * size)} {N(-12 * size)}L0 {N(-8 * size)}L{N(4 * size)} " +
                        $"{N(-12 * size)}", "#ffffff", 2.6));
        }),
        ["bubbles"] = s => Drift(s, (size, _) => Weapons.Bubble(s, 0, 0, 15 * size)),
        ["drops"] = s => Drift(s, (size, _) => new Pieces(new Ramp("#ffffff", "#a5dcff", "#5aa0ea", "#2c5aa8"))
            .Shape($"0,{N(-18 * size)}! {N(9 * size)},{N(2 * size)} 0,{N(12 * size)} {N(-9 * size)},{N(2 * size)}", 2)
            .Draw(s, 4.4)),
        ["leaves"] = s => Drift(s, (size, i) => new Pieces(i % 3 == 0 ? Sun : Leaf)
            .Lock($"{N(-16 * size)},{N(6 * size)},0 0,0,{N(13 * size)} {N(17 * size)},{N(-7 * size)},0", shade: 2)
            .Folds($"{N(-14 * size)},{N(5 * size)},0 0,{N(0)},1.6 {N(12 * size)},{N(-5 * size)},0").Draw(s, 4.4)),
        ["petals"] = s => Drift(s, (size, _) => new Pieces(Petal)
            .Shape($"0,{N(-12 * size)} {N(9 * size)},{N(-4 * size)} {N(7 * size)},{N(9 * size)} 0,{N(6 * size)}! " +
            $"{N(-7 * size)},{N(9 * size)} {N(-9 * size)},{N(-4 * size)}", 2).Draw(s, 4.4)),
        ["dusk"] = s => Drift(s, (size, _) => new Pieces(Dusk)
            .Lock($"{N(-15 * size)},{N(8 * size)},0 0,0,{N(14 * size)} {N(16 * size)},{N(-10 * size)},0", shade: 2).Draw(s, 4.4)),
        ["feathers"] = s => Drift(s, (size, _) =>
            s.At(0, 24 * size, () => Crowns.Feather(s, 0, 0, size * 0.42, 0, White))),
        ["stars"] = s => Drift(s, (size, i) =>
        {
            if (i % 3 == 0)
                Cloth.Star(s, 0, 0, 13 * size, Sun);
            else
                s.Spark(0, 0, 14 * size, "#fff8d6");
        }),
        ["wisps"] = s => Drift(s, (size, _) =>
        {
            // The gradient has the centre and radius of the oval, so the light has faded to
            // nothing just where the oval ends.
            s.Oval(0, 0, 26 * size, 26 * size, s.Glow(0, 0, 26 * size, "0 #8ff0f0 0.6", "1 #8ff0f0 0"));
            s.Fill(Curve.Strand(Curve.Round($"0,0,{N(14 * size)} 3,{N(-14 * size)},{N(8 * size)} -3,{N(-28 * size)},0")),
                "#e6ffff");
        }),
        ["gusts"] = Gusts,
        // Whoever hovers over a lake touches it now and then.
        ["ripples"] = s =>
        {
            // Rings seen at a slant: each is 0.14 times as high as wide, so the outermost has
            // radii of 330 and 46.2. A broad faint line lies under a narrow bright one, and
            // strength grows towards the middle.
            foreach (var (r, strength) in ((int, double)[])[(330, 0.5), (236, 0.75), (140, 1)])
                s.Line(Disc(0, 1176, r, r * 0.14), "#9fdcff", 12, strength * 0.35)
                    .Line(Disc(0, 1176, r, r * 0.14), "#f2fcff", 4.6, strength);
            // These four feathers have places of their own, clear of the rings below.
            foreach (var (x, y, turn) in ((int, int, int)[])[(-300, 260, 40), (290, 560, -50), (-270, 980, 70), (250, 1060, -20)])
                s.At(x, y, () => Crowns.Feather(s, 0, 0, 0.44, turn, White));
        },
        ["cloud"] = s =>
        {
            // The gusts come first so that the cloud at the feet covers those that drift low.
            Gusts(s);
            s.At(0, 1170, () => new Pieces(Guards.Snow).Shape(Curve.Scallops("-190,20! -160,-20! -104,-44! " +
                "-36,-40! 24,-54! 92,-36! 152,-22! 190,16! 150,44! 60,54! -36,56! -126,48! -190,20!", 0.22), 9).Draw(s));
        },
    };

    /// <summary>The soft light behind each, in a layer of its own that needs few pixels.</summary>
    public static readonly Dictionary<string, Action<Sketch>> Glows = new()
    {
        ["embers"] = Glow("#ff9a4a"), ["snow"] = Glow("#bfe2ff"), ["bubbles"] = Glow("#8fe0f0"), ["drops"] = Glow("#9fdcff"),
        ["leaves"] = Glow("#a8e08a"), ["petals"] = Glow("#ffb3d0"), ["dusk"] = Glow("#9a6cff"), ["feathers"] = Glow("#fff0c8"),
        ["stars"] = Glow("#ffe9a0"), ["wisps"] = Glow("#8fe6f0"), ["gusts"] = Glow("#9ff0d0"), ["ripples"] = Glow("#bfe8ff"),
            ["cloud"] = Glow("#9ff0d0"),
    };

    /// <summary>
    /// The circle of radius 560 is squeezed to 336 across while keeping its height, so the light
    /// reaches from -60 to 1060 around its centre at 500.
    /// </summary>
    static Action<Sketch> Glow(string light) => s => s.Group("translate(0 500) scale(0.6 1)", () =>
        s.Oval(0, 0, 560, 560, s.Glow(0, 0, 560, $"0 {light} 0.5", $"0.35 {light} 0.34", $"0.7 {light} 0.1", $"1 {light} 0")));

    /// <summary>
    /// Also called by the cloud. White strands fall on the right and green ones on the left, as
    /// parity picks the side in Drift too.
    /// </summary>
    static void Gusts(Sketch s) => Drift(s, (size, i) =>
        s.Fill(Curve.Strand($"{N(-30 * size)},{N(6 * size)},0 {N(-4 * size)},{N(-6 * size)},{N(5 * size)} " +
            $"{N(22 * size)},{N(-2 * size)},{N(5 * size)} {N(20 * size)},{N(12 * size)},{N(3.6 * size)} " +
            $"{N(8 * size)},{N(8 * size)},0"), i % 2 == 0 ? "#ffffff" : "#b8f5dc", 0.85));

    /// <summary>Things of one kind around the figure, none before it.</summary>
    static void Drift(Sketch s, Action<double, int> draw)
    {
        // Places come from remainders instead of chance, so a drawing is the same each time it is
        // written.
        for (var i = 0; i < 18; i++)
        {
            // Distance runs from 150 to 319, height from 90 to 1149 and size from 0.7 to 1.3. For
            // i = 1 that is 223 to the left, at height 239, in size 1.
            double side = i % 2 == 0 ? 1 : -1, away = 150 + i * 73 % 170, height = 90 + i * 149 % 1060, size = 0.7
                + i * 31 % 7 * 0.1;
            // Turns lie between -45 and 44 degrees. The scale stays 1 because draw applies the
            // size itself, which keeps the widths of lines equal.
            s.At(side * away, height, 1, i * 47 % 90 - 45, () => draw(size, i));
        }
    }
}
