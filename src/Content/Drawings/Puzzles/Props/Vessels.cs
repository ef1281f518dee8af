/*
 * Supplies vessels and containers as Props, built the same way as the tools: a stated size and a
 * lambda that paints upwards from 0,0 when Draw is called. Ramps passed in choose the colours, and
 * a few members also take sizes, a filling or another Prop. Handles are mostly painted before the
 * body, which then hides their ends, while rims, lids and ties come after it. Basket and Tub have
 * no far side, so their contents must be painted before them, as BasketOf does.
 */
using static Nivra.Content.Puzzles.Paints;

namespace Nivra.Content.Puzzles;

/// <summary>The stock from which all scenes are furnished. Here: whatever holds something.</summary>
static partial class Props
{
    /// <summary>
    /// The cloth cover comes last because its scalloped hem hangs to about -23, over the top of the
    /// glass, which begins at -29.
    /// </summary>
    public static Prop Jam(Ramp fruit) => new(28, 36, s => s
        .Cel(Box(-13, -29, 26, 29, 5), fruit, 4).Inked(Box(-7, -18, 14, 11, 2), Cream.Ground, 1.2)
        .Dots("0,-12.5", fruit.Shade, 2.6)
        .Cel("M-11 -36H11L15 -25l-6 2l-4 -2l-5 2l-5 -2l-4 2l-6 -2Z", White, 2,
            () => s.Line("M-7 -36l-2 13M0 -36v13M7 -36l2 13M-14 -32H14M-14 -27H14", Red.Ground, 2.2, 0.5)));

    public static Prop Bottle(Ramp glass) => new(20, 54, s => s.Cel(Box(-3, -54, 6, 8, 1), Oak, 1)
        .Cel(Curve.Even("0,-48! 4,-48! 4,-38 9,-29 9,-3 7,0! 0,1"), glass, 4,
            () => s.Fill("M-9 -22q9 3 18 0v12q-9 3 -18 0Z", Cream.Ground)
            .Dots("-2.4,-14.5 2.4,-14.5 0,-18.4", Red.Ground, 2.2)).Gleam("M-5 -26q0 -4 2 -7", 1.6));

    /// <summary>
    /// The potion is a plain box 32 wide from -18 down, as wide as the flask at its base. Its upper
    /// edge is the level of the liquid, so change the box and the shaded strip together.
    /// </summary>
    public static Prop Flask(Ramp potion) => new(32, 44, s => s.Cel(Box(-3.5, -44, 7, 8, 1), Oak, 1)
        .Cel("M-5 -38H5V-28L15 -5Q16 0 10 0H-10Q-16 0 -15 -5L-5 -28Z", Glass, 2, () => s
            .Fill(Box(-16, -18, 32, 18), potion.Ground).Fill("M5 -18h11v18h-7Z", potion.Shade)
            .Dots("-3,-7 2,-12", potion.Light, 1.6))
        .Gleam("M-10 -6l5 -13", 1.6));

    public static Prop Jug(Ramp glaze) => new(40, 46, s => s.Rod("M9 -38C24 -40 23 -16 12 -14", glaze, 3.4)
        .Cel(Curve.Closed("-16,-46! 0,-44 9,-45! 8,-34 15,-16 10,0! -10,0! -15,-16 -8,-34"), glaze, 5,
            () => s.Line("M-16 -22Q0 -17 16 -22M-16 -11Q0 -6 16 -11", White.Ground, 1.6)
                .Dots("-9,-15 -3,-14 3,-14 9,-15", White.Ground, 1.3)));

    public static Prop Mug(Ramp glaze) => new(32, 26, s => s.Rod("M9 -18C20 -20 19 -5 9 -6", glaze, 2.6)
        .Cel(Drum(-22, -2, 11, 10), glaze, 4, () => s.Dots("-6,-12 2,-7 5,-14 -7,-4", glaze.Light, 1.8))
        .Inked(Disc(0, -22, 9.5, 2.2), Walnut.Shade, 1));

    /// <summary>
    /// Without a filling the inside takes the glaze's own shade, so the bowl looks empty. With one,
    /// the same ellipse takes the filling's ground colour. It is smaller than the rim, 19 against
    /// 22, which leaves a ring of glaze.
    /// </summary>
    public static Prop Bowl(Ramp glaze, Ramp? filling = null) => new(46, 24, s => s.Cel(Box(-9, -4, 18, 4, 1), glaze, 1)
        .Cel("M-22 -19Q-19 -2 0 -2T22 -19Z", glaze, 5, () => s.Line("M-22 -14Q0 -4 22 -14", White.Ground, 2))
        .Inked(Disc(0, -19, 22, 5), glaze.Light, 2.4).Fill(Disc(0, -18.4, 19, 3.4), (filling?.Ground ?? glaze.Shade)));

    public static Prop Plate(Ramp rim) => new(44, 44, s => s.Cel(Disc(0, -22, 21), White, 3)
        .Line(Disc(0, -22, 17), rim.Ground, 3.4).Line(Disc(0, -22, 11.5), White.Shade, 1)
        .Dots("0,-26 4,-22 0,-18 -4,-22", rim.Ground, 2.4).Dots("0,-22", Gold.Ground, 1.8));

    public static Prop Dishes => new(42, 30, s =>
    {
        // The sideways shift i * 7 % 3 - 1 gives -1, 0, 1, -1, 0, a slightly untidy pile without
        // any randomness. A plate is 7 high but the next sits only 5.5 above it, so they nest; the
        // top one ends at 4 * 5.5 + 7 = 29, within the height of 30.
        foreach (var (i, glaze) in ((Ramp[])[Sky, White, Pink, White, Mint]).Index())
            s.At(i * 7 % 3 - 1, -i * 5.5, () => s.Cel("M-20 -7H20Q16 0 9 0H-9Q-16 0 -20 -7Z", glaze, 2));
    });

    public static Prop Pot(Ramp metal) => new(56, 42, s => s.Rod("M-21 -23h-6v6h6M21 -23h6v6h-6", Iron, 2)
        .Cel(Drum(-28, -4, 22, 21), metal, 7).Cel(Disc(0, -38, 3.5), Iron, 1)
        .Cel("M-24 -28Q0 -44 24 -28Q0 -20 -24 -28Z", metal, 3)
        .Gleam("M-15 -19v12", 3));

    public static Prop Tin(Ramp paint) => new(28, 40, s => s.Cel(Drum(-32, -3, 13), paint, 5)
        .Cel(Drum(-36, -31, 14), Gold, 3).Inked(Disc(0, -14, 7, 8), Cream.Ground, 1.2)
        .Fill("M-3 -10q-2 -8 6 -9q2 8 -6 9Z", Pine.Ground));

    /// <summary>
    /// The bands are strokes up to 20 to either side, wider than the body at 17, so that they reach
    /// both edges. The zigzag lies on the broad band and has to be painted after it.
    /// </summary>
    public static Prop Vase(Ramp glaze, Ramp band) =>
        new(40, 62, s => s.Rod("M-6 -53Q-21 -56 -15 -38M6 -53Q21 -56 15 -38", glaze, 2.6)
        .Cel(Curve.Even("0,-60! 9,-60! 6,-50 17,-36 17,-20 8,-4 10,0! 0,1"), glaze, 6, () => s
            .Line("M-20 -31Q0 -25 20 -31", band.Ground, 10)
            .Line("M-18 -27l5 -5l4 7l5 -6l4 6l5 -6l4 6l5 -7l4 4", Cream.Ground, 1.4)
            .Line("M-16 -15Q0 -10 16 -15", band.Ground, 1.8))
        .Inked(Disc(0, -60, 9, 2), glaze.Line, 2).Gleam("M-11 -39l4 -4"));

    /// <summary>
    /// The paler rim is an ellipse 22 wide and the inside one of 19 on top of it, so 3 of the rim
    /// stay visible at the sides. The handle is painted last and hangs down in front.
    /// </summary>
    public static Prop Bucket(Ramp paint, Ramp inside) => new(46, 44, s => s
        .Cel(Drum(-38, -4, 22, 17), paint, 6, () => s.Line("M-22 -13Q0 -4 22 -13", paint.Line, 1.4))
        .Inked(Disc(0, -38, 22, 5.5), paint.Light, 2.4).Fill(Disc(0, -37.6, 19, 4), inside.Ground)
        .Rod("M-22 -34Q0 -8 22 -34", Steel, 1.4));

    /// <summary>
    /// The rivets are set on the hoops by calculation. The upper hoop runs from -76 with its
    /// control at -58, so its middle is at -67, where the middle rivet sits; 22 to either side the
    /// curve is near -69. If a hoop is bent differently, its three rivets must be moved.
    /// </summary>
    public static Prop Barrel => new(80, 100, s => s.Cel("M-32 -92Q-47 -48 -32 -6Q0 8 32 -6Q47 -48 32 -92Z", Wood, 12, () => s
            .Line("M-20 -90Q-29 -46 -20 0M-6 -88Q-9 -46 -6 2M9 -88Q13 -46 9 2M22 -90Q31 -46 22 0", Wood.Line, 1.1, 0.7)
            .Rod("M-42 -76Q0 -58 42 -76M-42 -28Q0 -8 42 -28", Iron, 5)
            .Dots("-22,-69 0,-67 22,-69 -22,-21 0,-18 22,-21", Steel.Ground, 1.2))
        .Inked(Disc(0, -92, 32, 9), Oak.Shade).Inked(Disc(0, -91.5, 28, 7), Oak.Ground, 1)
        .Line("M-22 -95H22M-26 -90H26", Oak.Line, 0.8, 0.6));

    /// <summary>
    /// Neck and body are two outlines that overlap at -60, and the red tie is painted last to hide
    /// the seam.
    /// </summary>
    public static Prop Sack(Ramp cloth) => new(64, 76, s => s
        .Cel(Curve.Closed("-6,-60! -15,-73! -6,-72 0,-76 7,-72 15,-74! 6,-60!"), cloth, 2)
        .Cel(Curve.Closed("-7,-61! 7,-61! 25,-42 31,-14 31,-1! 0,2 -32,-1! -30,-16 -24,-42"), cloth, 8, () => s
            .Line("M-3 -58q-7 7 -9 15M4 -58q5 6 6 13M-27 -6q5 -1 8 -5", cloth.Line, 1.1)
            .Line(Disc(-1, -24, 12), cloth.Line, 1.6, 0.6).Fill(Star(-1, -24, 8), cloth.Line, 0.6))
        .Rod("M-8 -60H8l5 9", Red, 2));

    /// <summary>Its rim rolled down around a heap of what it holds.</summary>
    public static Prop OpenSack(Ramp heap) => new(56, 58, s => s
        .Cel(Curve.Closed("-23,-36! 23,-36! 27,-14 23,-1 0,2 -23,-1 -27,-14"), Linen, 7,
            () => s.Line("M-27 -15Q0 -7 27 -15", heap.Shade, 3).Line("M-15 -28l-2 9M12 -27l2 7", Linen.Line, 1))
        .Cel(Curve.Closed("-22,-36! -10,-48 0,-57 10,-48 22,-36! 0,-30"), heap, 6,
            () => s.Dots("-8,-42 -1,-49 2,-40 -13,-37", heap.Light, 1))
        .Rod("M-23 -37Q0 -26 23 -37", Linen, 7));

    /// <summary>Only its near side: what it holds is drawn first.</summary>
    public static Prop Basket => new(66, 32, s => s.Cel("M-31 -29Q0 -21 31 -29L25 -3Q0 4 -25 -3Z", Straw, 7, () => s
            .Line("M-31 -20Q0 -12 31 -20M-29 -12Q0 -4 29 -12", Straw.Line, 1, 0.8)
            .Line("M-21 -26l1 7M-7 -24v7M7 -24v7M21 -26l-1 7M-13 -16v7M0 -15v7M13 -16v7M-19 -9l1 7M-6 -7v7M6 -7v7M19 -9l-1 7",
                Straw.Shade, 2.6))
        .Rod("M-31 -29Q0 -21 31 -29", Oak, 4.5));

    /// <summary>Only its near side, like the basket's.</summary>
    public static Prop Tub(Ramp staves) => new(68, 60, s => s.Cel("M-32 -57Q0 -44 32 -57L28 -4Q0 6 -28 -4Z", staves, 9, () => s
        .Line("M-16 -56V2M2 -56V2M18 -56V2", staves.Line, 1.2).Rod("M-36 -42Q0 -30 36 -42M-34 -16Q0 -5 34 -16", Iron, 4)));

    /// <summary>
    /// T mirrors the control point 11,-3 to -11,-3, so both sides of the cup curve alike. The
    /// saucer comes first and the cup stands in it at -3.
    /// </summary>
    public static Prop Teacup(Ramp glaze) => new(34, 22, s => s.Cel(Disc(0, -3, 16, 3.5), White, 1)
        .Rod("M9 -15q9 0 5 6l-7 2", glaze, 1.6)
        .Cel("M-11 -18H11Q11 -3 0 -3T-11 -18Z", glaze, 3).Inked(Disc(0, -18, 10.5, 2.6), Wood.Ground, 1.6));

    /// <summary>A basket heaped with one kind of thing.</summary>
    public static Prop BasketOf(Prop one) => new(66, 56, s =>
    {
        // The back pair, at -31 and -32, is painted first, then the nearer three at -19 and -17.
        // The middle of the rim hangs at -25, so the basket's front hides the lower part of the
        // nearer ones.
        foreach (var (x, y, turn) in ((int, int, int)[])[(-9, -31, -14), (10, -32, 16), (-18, -19, -18), (18, -19, 14),
            (0, -17, 4)])
            s.At(x, y, 0.92, turn, () => s.Stamp(() => one.Draw(s)));
        // The front goes on last to hold the heap in. Only the Draw of the given prop is used, so
        // its size, name and Loose mark have no effect here.
        Basket.Draw(s);
    });

    public static Prop Casket(Ramp paint) => new(46, 34, s => s.Cel("M-22 0V-20Q-22 -33 -10 -33H10Q22 -33 22 -20V0Z", paint, 5,
        () => s.Rod("M-13 -34V1M13 -34V1", Gold, 3).Line("M-22 -18H22", Ink, 1.4)).Cel(Box(-4, -22, 8, 10, 2), Gold, 1));

    /// <summary>
    /// The height given is that of the front face; the lid seen from above adds 7, which the Prop's
    /// own height includes so that Prop.Under stacks on the lid's back edge.
    /// </summary>
    public static Prop Parcel(Ramp paper, double width = 44, double height = 30) => new(width, height + 7, s =>
    {
        // The label is tied to the right edge and scaled by height. For 40 by 24 it spans x 3 to
        // 15 and y -10.8 to -3.6, with its line at -7.2, the middle. Below a width of 24 it would
        // reach past the string at x -5.
        var (left, right) = (-width / 2, width / 2);
        s.Inked($"M{N(left)} {N(-height)}l5 -7H{N(right - 5)}l5 7Z", Mix(paper.Ground, paper.Light, 0.6))
            .Cel(Box(left, -height, width, height), paper, 3)
            .Line($"M-5 0V{N(-height)}l1 -7M{N(left)} {N(-height * 0.62)}H{N(right)}", Red.Shade, 1.5)
            .Fill(Box(right - 17, -height * 0.45, 12, height * 0.3), "#ffffff", 0.9)
            .Line($"M{N(right - 15)} {N(-height * 0.3)}h8", Navy.Ground, 0.9);
    });

    /// <summary>
    /// The lid is a drum of 23.5 over a body of 22, painted later so that it juts out and covers
    /// the tops of the stripes.
    /// </summary>
    public static Prop Hatbox(Ramp paint) => new(48, 36, s => s
        .Cel(Drum(-26, -4, 22), White, 5, () => s.Line("M-17 -28V2M-6 -28V2M6 -28V2M17 -28V2", paint.Ground, 5, 0.85))
        .Cel(Drum(-30, -24, 23.5), paint, 4).Inked(Disc(0, -30, 23, 5.5), paint.Light, 1.2));
}
