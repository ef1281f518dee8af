/*
 * Builds household props, each a width, a height and a routine that strokes the shape onto a
 * sketch. Shapes are centred near x 0, stand on y 0 and rise into negative y, so a scene can place
 * one by its foot; the stated size has to follow when an outline changes. Strokes go from back to
 * front, and marks that overrun a shape are given to Cel as a callback, not chained after it.
 * Books and Pile draw their colours from the shared Bindings with a Random seeded inside the
 * routine, so the same seed repeats the same picture.
 */
using static Nivra.Content.Puzzles.Paints;

namespace Nivra.Content.Puzzles;

/// <summary>What is read and written with, and what gathers in any house.</summary>
static partial class Props
{
    /// <summary>
    /// The position in this list matters, not just the colour: Spine works out a book's height and
    /// ornament from it. Adding, removing or moving an entry changes the books already standing in
    /// scenes, even with their seeds untouched.
    /// </summary>
    static readonly Ramp[] Bindings = [Red, Teal, Navy, Straw, Plum, Pine, Blue, Clay, Violet, Cream, Rose];

    /// <summary>Books side by side, the last one leaning on the others.</summary>
    public static Prop Books(int count, int seed) => new(count * 13 + 10, 58, s =>
    {
        // Created inside the routine so that each drawing starts the sequence afresh. Kept
        // outside, a second drawing of the same prop would go on with later numbers and show other
        // books.
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            var (binding, leans) = (random.Next(Bindings.Length), i == count - 1);
            // Books stand 13 apart, and dividing by 2.0 keeps odd counts centred, where integer
            // division would shift them by half a place. For three books x is -18.5, -5.5 and
            // 17.5; the last gets 10 extra because its foot must stand off for its top to tilt
            // back by 11 onto its neighbour. A single book leans too, with nothing beside it.
            s.At((i - count / 2.0) * 13 + (leans ? 11 : 1), 0, 1, leans ? -11 : 0, () => s.Stamp(() => Spine(s, binding)));
        }
    });

    static void Spine(Sketch s, int binding)
    {
        // The product is taken before the remainder, so the height runs from 42 to 57 and stays
        // under the 58 that Books states. Binding 3 gives 21 % 16 = 5 and a height of 47. With
        // these eleven bindings no two heights are equal, so books of different colours also
        // differ in size.
        var (ramp, height) = (Bindings[binding], 42 + binding * 7 % 16);
        s.Cel(Box(-6, -height, 12, height, 2), ramp, 3).Line($"M-5 {6 - height}h10M-5 -6h10", Gold.Ground, 1.4)
            .Fill(binding % 2 == 0 ? Box(-3, 12 - height, 6, 13) : Star(0, -height / 2, 4, 0, 4), binding % 2 == 0
                ? ramp.Light : Gold.Ground);
    }

    public static Prop Pile(int count, int seed) => new(56, count * 12, s =>
    {
        // Each book takes three numbers in a fixed order: colour, sideways shift, then -1 or 1.
        // One more draw, or a change of order, would alter the whole pile for a given seed. The
        // shift goes from -4 to 4, since the upper bound of Next is left out, and a book 48 wide
        // therefore fills the stated 56.
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            var ramp = Bindings[random.Next(Bindings.Length)];
            s.At(random.Next(-4, 5), -i * 12,
                    random.Next(2) * 2 - 1, () => s.Stamp(() => s.Cel(Box(-24, -11, 48, 11, 3), ramp, 2)
                .Fill("M-16 -8.5H24.5v6H-16q-3 -3 0 -6Z", Cream.Ground).Line("M-10 -5.5H23", Cream.Shade, 0.9)));
        }
    });

    /// <summary>
    /// Drum leaves its top open, so the disc at the same -59 closes it. The foot is set at -2 and
    /// not 0 because the lower edge bulges by a quarter of the radius, here about 1.6, and so just
    /// reaches the ground.
    /// </summary>
    public static Prop Scroll(Ramp ribbon) => new(16, 62, s => s.Cel(Drum(-59, -2, 6.5), Cream, 3)
        .Inked(Disc(0, -59, 6.5, 2.6), Cream.Shade, 1.6)
        .Dots("0,-59", Cream.Line, 1.3).Rod("M-6 -33q6 2 12 0", ribbon, 3));

    /// <summary>Rolls seen from their ends.</summary>
    public static Prop Rolls => new(48, 42, s =>
    {
        foreach (var (x, y) in ((int, int)[])[(-16, -8), (0, -8), (16, -8), (-8, -21), (8, -21), (0, -34)])
            s.At(x, y, () => s.Stamp(() => s.Cel(Disc(0, 0, 7), Cream, 2)
                .Line("M0 0q2 -2 3 1q-1 4 -5 2q-4 -5 2 -7", Cream.Line, 0.9)));
    });

    /// <summary>A constellation: a sheet with writing on it would pass for the letter.</summary>
    public static Prop Chart(Ramp paper) => new(32, 42, s => s.Cel("M-15 -42H15V-7L8 0H-15Z", paper, 2)
        .Inked("M15 -7H8V0Z", paper.Shade, 1)
        .Line("M-9 -9L-6 -20L4 -16L8 -27", paper.Line, 1).Dots("-9,-9 -6,-20 4,-16", Navy.Ground, 1.9)
        .Fill(Star(8, -28, 5) + "M-7 -35a4.5 4.5 0 1 0 4 7a4 4 0 0 1 -4 -7Z", Navy.Ground));

    public static Prop Inkwell(Ramp ink) =>
        new(28, 28, s => s.Cel("M-6 -24H6V-19Q13 -18 13 -12V-2L11 0H-11L-13 -2V-12Q-13 -18 -6 -19Z", ink, 4)
        .Cel(Box(-7.5, -28, 15, 6, 2), Gold, 2).Fill(Box(-6, -12, 11, 8, 1), Cream.Ground).Gleam("M-10 -11q0 -4 3 -5", 1.4));

    public static Prop Pencils => new(30, 54, s =>
    {
        // The pencils fan out around one point low in the cup and stop short of the ground, which
        // the cup drawn after them conceals. Colour begins at -43, leaving the cream of the
        // outline as the sharpened tip.
        foreach (var (turn, ramp) in ((int, Ramp)[])[(-14, Red), (13, Blue), (-1, Lemon)])
            s.At(0, -2, 1, turn, () => s.Inked("M-2.5 -10V-43L0 -51L2.5 -43V-10Z", Cream.Ground, 2.4)
                .Fill(Box(-2.5, -43, 5, 33), ramp.Ground));
        s.Cel("M-11 -25Q0 -21 11 -25V-2Q0 2 -11 -2Z", Teal, 4).Fill(Star(0, -11, 5), Gold.Ground);
    });

    public static Prop RubberStamp(Ramp grip) => new(28, 36, s => s.Cel(Curve.Even("0,-36 7,-30 3,-20 4,-10! 0,-10!"), grip, 3)
        .Inked(Box(-12, -4, 24, 4), Red.Shade).Cel(Box(-13, -12, 26, 8, 1), Oak, 2));

    public static Prop Yarn(Ramp wool) => new(36, 30, s => s.Rod("M6 -3q8 4 12 -2", wool, 1)
        .Cel(Disc(-2, -15, 14), wool, 4, () => s
        .Line("M-16 -19Q-2 -19 7 -3M-14 -25Q3 -23 11 -9M-7 -29Q7 -26 13 -16M-14 -8l5 -9M-9 -3l6 -11M-2 -1l4 -8", wool.Line,
            0.9)));

    /// <summary>
    /// The lines step relatively while the dots are absolute, yet they must meet: from -15,-49 the
    /// step 9,-10 arrives at -6,-59, the second dot. The last dot, 15,-44, stands alone.
    /// </summary>
    public static Prop Globe => new(58, 76, s => s.Rod("M0 -14V-4", Gold, 5).Cel("M-16 0Q0 -13 16 0Z", Walnut, 2)
        .Cel(Disc(0, -45, 23), Navy, 6, () => s.Line("M-15 -49l9 -10l10 6l9 -5M-11 -34l11 -5l9 7", Sky.Ground, 0.9)
            .Dots("-15,-49 -6,-59 4,-53 13,-58 -11,-34 0,-39 9,-32 15,-44", Lemon.Ground, 1.7))
        .Rod("M11 -71A28 28 0 0 1 -11 -19", Gold, 3));

    public static Prop Clock(Ramp rim) => new(44, 46, s => s.Rod("M-10 -8l-4 7M10 -8l4 7", Gold, 3).Cel(Disc(0, -24, 21), rim, 3)
        .Inked(Disc(0, -24, 15.5), Cream.Light, 1.6).Dots("0,-36 12,-24 0,-12 -12,-24", Ink, 1.1)
        .Line("M-6 -29L0 -24L8 -32", Ink, 1.7));

    /// <summary>A small painting of the valley.</summary>
    public static Prop Painting(Ramp air) => new(54, 44, s => s.Cel(Box(-27, -44, 54, 44, 2), Gold, 2)
        .Cel(Box(-21, -38, 42, 32), air, 0, () => s
        .Dots("10,-29", Cream.Ground, 4).Fill("M-22 -14L-9 -30L3 -16L10 -21L22 -10V0H-22Z", Violet.Shade)
        .Fill("M-22 -10Q0 -19 22 -9V0H-22Z", Pine.Ground)));

    /// <summary>
    /// The wide glow goes down before the lantern and spreads around it. The small white one comes
    /// after the lemon pane, which would otherwise cover it, and before the bars, so that they stay
    /// dark against the light.
    /// </summary>
    public static Prop Lantern(Ramp frame) => new(32, 56, s => s.Light(0, -22, 54, "#ffd37a", 0.55)
        .Rod(Disc(0, -50, 4), frame, 1.6)
        .Cel("M-14 -36H14L10 -5H-10Z", Lemon, 2).Light(0, -20, 13, "#ffffff", 1)
        .Line("M-5 -36l1 31M5 -36l-1 31", frame.Shade, 1.4)
        .Cel("M-16 -35L-5 -46H5L16 -35Z", frame, 3).Cel(Box(-12, -6, 24, 6, 1), frame, 2));

    public static Prop GlassLamp(Ramp glass) => new(38, 58, s => s.Light(0, -26, 44, glass.Light, 0.5).Rod("M0 -58V-2", Gold, 2)
        .Cel(Curve.Even("0,-47! 7,-43 18,-28 11,-13 0,-7!"), glass, 4, () => s.Light(-2, -27, 16, "#fffbe0", 1)
            .Line("M-18 -28l6 -7l6 7l6 -7l6 7l6 -7l6 7l-6 7l-6 -7l-6 7l-6 -7l-6 7Z", glass.Line, 1))
        .Cel("M-9 -42Q0 -56 9 -42Z", Gold, 2).Cel("M-8 -11H8L0 -3Z", Gold, 1));

    public static Prop Crystal(Ramp stone) => new(40, 46, s => s.Cel("M-7 0L-19 -16L-19 -27L-9 -23L1 -4Z", stone, 3)
        .Cel("M4 0L18 -14L20 -25L10 -22L0 -6Z", stone, 3)
        .Cel("M-7 0L-9 -34L0 -46L9 -34L7 0Z", stone, 0, () => s.Fill("M0 -46L2 -32L1 0H10V-46Z", stone.Shade)
            .Fill("M0 -46L2 -32L-9 -34Z", stone.Light)));

    public static Prop Coins => new(40, 26, s =>
    {
        // Two stacks, each listed from the bottom up so that a higher coin covers the one below.
        // The top coin of the right stack has its face at -23 and reaches about -25.4, which is
        // where the height of 26 comes from.
        foreach (var (x, y) in ((int, int)[])[(8, -4), (9, -8), (7, -12), (8, -16), (9, -20), (-9, -2), (-10, -6), (-8, -10)])
            s.At(x, y, () => s.Stamp(() => s.Inked(Drum(-3, 0, 9), Gold.Shade, 2.2).Fill(Disc(0, -3, 9, 2.4), Gold.Ground)));
    });

    public static Prop Beads(Ramp glass) => new(28, 58, s =>
    {
        // The same points are dotted twice, in ink at 4.4 and then in glass at 3.1, which leaves a
        // dark rim of 1.3 around the beads. One constant serves both passes so that they cannot
        // drift apart.
        const string Strung = "-3,-55 3,-55 -7,-48 7,-48 -10,-41 10,-41 -11,-33 11,-33 -9,-25 9,-25 -5,-19 5,-19";
        s.Dots(Strung, Ink, 4.4).Dots(Strung, glass.Ground, 3.1).Cel("M0 -19L7 -9L0 0L-7 -9Z", Gold, 2)
            .Dots("0,-9.5", glass.Shade, 2.2);
    });

    /// <summary>
    /// The stripes reach from -14 to 4 although the leg only spans -13 to 3, and the white toe is
    /// larger than the foot's end. They rely on being inside Cel's callback; chained after it, they
    /// would spill over the outline.
    /// </summary>
    public static Prop Sock(Ramp wool) =>
        new(30, 44, s => s.Cel("M-13 -44H3V-19L12 -12Q17 -3 8 -1Q0 -1 -10 -10Q-14 -14 -13 -20Z", wool, 3,
        () => s.Line("M-14 -41H4M-14 -32H4M-14 -23H4", White.Ground, 4).Dots("13,-3", White.Ground, 7)));

    public static Prop Shirt(Ramp stripes) =>
        new(62, 52, s => s.Cel("M-8 -52Q0 -45 8 -52H19L31 -34L22 -28L16 -36L18 0Q0 3 -17 0L-16 -36L-22 -28L-31 -34L-19 -52Z",
        White, 4, () => s.Line("M-32 -40H32M-20 -30H20M-20 -20H20M-20 -10H20", stripes.Ground, 4.4, 0.9)));

    public static Prop Boot(Ramp leather) => new(42, 46, s => s.Cel("M-18 -40H2V-21Q20 -18 20 -6V-3H-18Z", leather, 4)
        .Cel(Box(-20, -46, 24, 10, 2), Cream, 2).Inked("M-19 -4H21V0H-4V-2H-8V0H-19Z", Walnut.Shade, 2)
        .Line("M-2 -30h4M-2 -25h4M1 -19l3 -2", Gold.Ground, 1.4));

    public static Prop Slipper(Ramp silk) =>
        new(48, 22, s => s.Cel("M-23 -13Q-10 -6 0 -15Q12 -8 18 -13Q21 -17 17 -20Q27 -19 22 -8Q17 0 4 0H-19Q-24 -3 -23 -13Z",
        silk, 3).Dots("0,-10 5,-7 11,-6", Gold.Ground, 1.5));

    public static Prop Cushion(Ramp silk) =>
        new(76, 28, s => s.Cel(Curve.Closed("-36,-24! 0,-28 36,-24! 34,-13 38,-1! 0,2 -38,-1! -34,-13"), silk, 6,
        () => s.Line("M-35 -12Q0 -4 35 -12", Gold.Ground, 1.6)).Dots("-37,-24 37,-24 -38,-1 38,-1", Gold.Ground, 2.6));

    public static Prop RolledRug(Ramp wool) => new(28, 150, s => s.Cel(Drum(-146, -3, 13), wool, 5, () => s
            .Line("M-14 -128q14 6 28 0M-14 -24q14 6 28 0M-14 -76q14 6 28 0", Cream.Ground, 8)
            .Line("M-14 -102l7 6l7 -6l7 6l7 -6M-14 -52l7 6l7 -6l7 6l7 -6", Gold.Ground, 2.4)
            .Dots("-7,-126 0,-125 7,-126 -7,-74 0,-73 7,-74", Navy.Ground, 1.6))
        .Inked(Disc(0, -146, 13, 4), wool.Shade, 2).Line("M0 -146h4q2 2 -5 2q-10 -3 3 -4", wool.Line, 1));

    public static Prop Mouse => new(42, 26, s => s.Rod("M10 -3Q22 -2 18 -14", Pink, 1)
        .Cel(Curve.Closed("-20,-6! -8,-16 4,-17 13,-7 10,0! -10,0"), Steel, 3)
        .Cel(Disc(-6, -19, 5.5), Steel, 1).Dots("-6,-19", Pink.Ground, 3.2).Dots("-12,-9", Ink, 1.4)
        .Dots("-20,-6", Rose.Ground, 1.8));

    public static Prop Bird(Ramp wing) => new(46, 42, s => s.Rod("M-3 -8V0h-4M4 -8V0h-3", Orange, 1)
        .Inked("M-16 -35L-24 -31L-16 -29Z", Orange.Ground, 2)
        .Cel(Curve.Closed("-9,-41 -2,-35 2,-26 22,-24! 12,-11 -2,-7 -15,-16 -17,-33"), White, 3)
        .Cel("M-5 -23Q8 -28 21 -17Q2 -7 -5 -23Z", wing, 2).Dots("-11,-34", Ink, 1.5));

    public static Prop ToyShip => new(54, 54, s => s.Rod("M0 -52V-12", Wood, 2).Cel("M3 -50Q22 -36 21 -19H3Z", Red, 3)
        .Cel("M-3 -44Q-17 -32 -20 -19H-3Z", Cream, 2)
        .Cel("M-26 -16Q0 -11 26 -16Q22 0 12 0H-12Q-22 0 -26 -16Z", Wood, 3).Dots("-10,-7 0,-6 10,-7", Gold.Ground, 1.7));

    public static Prop PaperStar(Ramp paper) => new(36, 36, s => s.Cel(Star(0, -17, 18), paper, 3)
        .Line("M0 -17V-33M0 -17l15 -5M0 -17l9 13M0 -17l-9 13M0 -17l-15 -5", paper.Shade, 0.9));

    /// <summary>
    /// Legs and rung come first so that the seat hides their upper ends. The disc closes the open
    /// top of the drum, and its centre at -48 is the height at which something set on the stool
    /// should stand.
    /// </summary>
    public static Prop Stool(Ramp wood) => new(60, 50, s => s.Rod("M0 -42V-9", Walnut, 5).Rod("M-20 -18H20", wood, 3.4)
        .Rod("M-16 -42L-24 -2M16 -42L24 -2", wood, 6).Cel(Drum(-48, -41, 28), wood, 5)
        .Fill(Disc(0, -48, 27, 6.5), Mix(wood.Ground, wood.Light, 0.45)));

    public static Prop HandDrum(Ramp paint) => new(46, 46, s => s
        .Cel(Drum(-40, -4, 22, 18), paint, 6, () => s.Line("M-22 -36L-14 -2L-8 -32L0 0L8 -32L14 -2L22 -36", Cream.Ground, 1.5))
        .Cel(Drum(-41, -37, 23), Gold, 2).Inked(Disc(0, -41, 21, 5), Cream.Ground, 1.2));

    public static Prop Lute => new(46, 104, s => s.Rod("M-8 -97H8M-8 -91H8", Cream, 1.6).Cel(Box(-4.5, -104, 9, 60, 2), Walnut, 2)
        .Cel(Curve.Even("0,-62 9,-55 22,-24 15,-4 0,0"), Oak, 6).Inked(Disc(0, -34, 7), Walnut.Shade, 1.6)
        .Rod("M-8 -14H8", Walnut, 2.6)
        .Line("M-2 -14V-90M2 -14V-90", Cream.Ground, 0.7));

    /// <summary>
    /// The tube is drawn level along x and then turned by 26 as a whole, so its parts can be
    /// measured straight. Its pivot lies 10 above the point where the three legs meet.
    /// </summary>
    public static Prop Telescope =>
        new(96, 92, s => s.Rod("M0 -52L-20 -1M0 -52L20 -1M0 -52L3 -4", Walnut, 3.4).At(0, -62, 1, 26, () => s
        .Cel(Box(26, -4, 22, 8, 1), Gold, 2).Cel(Box(-34, -8, 62, 16, 1), Navy, 4).Cel(Box(-46, -11, 15, 22, 2), Gold, 3)
        .Cel(Box(-4, -9, 8, 18, 1), Gold, 2).Gleam("M-26 -4H-10", 1.6)));

    public static Prop Folded(params Ramp[] cloths) => new(64, cloths.Length * 11 + 1, s =>
    {
        // The sideways shift looks random but is fixed: cloths 0 to 6 get -3, 2, 0, -2, 3, 1 and
        // -1, and then it repeats. A cloth 58 wide thus stays within 64. Each is 12 high but only
        // 11 above the last, so they overlap by 1; with no cloths nothing is drawn.
        foreach (var (i, cloth) in cloths.Index())
            s.At(i * 5 % 7 - 3, -i * 11, () => s.Cel(Box(-29, -12, 58, 12, 5), cloth, 3,
                () => s.Line("M-16 -12V0M-10 -12V0M12 -12V0", cloth.Light, 2.4).Line("M0 -6H30", cloth.Line, 1)));
    });

    public static Prop Coals =>
        new(64, 34, s => s.Cel("M-31 0L-26 -12L-16 -15L-11 -27L2 -33L12 -24L15 -15L26 -12L31 0Q0 5 -31 0Z", Iron, 6)
        .Line("M-16 -15l10 3l-3 11M-6 -12l8 -8l13 5M2 -20l-4 -9M8 -17l2 12l10 4M-6 -12l16 7", Iron.Line, 1.3)
        .Dots("-7,-24 -20,-9 4,-12", Steel.Ground, 1.2));

    public static Prop Logs => new(64, 40, s =>
    {
        // Three logs below and two above, each of the upper ones over a gap: -10 and 11 lie about
        // midway between -21, 0 and 21. The upper row's centre at -29 and the radius of 10 make up
        // the height.
        foreach (var (x, y) in ((int, int)[])[(-21, -10), (0, -10), (21, -10), (-10, -29), (11, -29)])
            s.At(x, y, () => s.Stamp(() => s.Inked(Disc(0, 0, 10), Walnut.Ground).Fill(Disc(0, 0, 8), Oak.Ground)
                .Line(Disc(0, 0, 4) + "M0 0l6 -4", Oak.Line, 0.8)));
    });
}
