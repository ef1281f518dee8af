/*
 * Builds props of food and plants on the same terms as the household ones, with the foot at y 0
 * and the shape rising into negative y. Many outlines give Curve.Even only the right half, from
 * the top down to the foot, and depend on it for the left. Repeated pieces come from small lists
 * of positions whose order settles which piece covers which. The potted plants draw their growth
 * first and finish with Flowerpot, which hides the roots.
 */
using static Nivra.Content.Puzzles.Paints;

namespace Nivra.Content.Puzzles;

/// <summary>What can be eaten, and what grows.</summary>
static partial class Props
{
    /// <summary>
    /// The points run only from x 0 out to 24 and back, while the loaf is stated as 50 wide:
    /// Curve.Even supplies the other side. Editing one point therefore changes both sides.
    /// </summary>
    public static Prop Loaf => new(50, 26, s => s.Cel(Curve.Even("0,-26 17,-21 24,-8 19,0 0,1"), Crust, 5)
        .Line("M-14 -18q4 2 5 8M-3 -22q4 3 5 10M8 -21q4 3 5 9", Cream.Ground, 2.8));

    public static Prop Baguette => new(16, 84, s => s.Cel(Box(-7, -84, 14, 84, 7), Crust, 4)
        .Line("M-3 -66l5 -8M-3 -50l5 -8M-3 -34l5 -8M-3 -18l5 -8", Cream.Ground, 2.6));

    public static Prop Pretzel => new(42, 36, s => s
        .Rod("M-11 -6L5 -27C14 -38 24 -22 15 -10C8 -1 -8 -1 -15 -10C-24 -22 -14 -38 -5 -27L11 -6", Crust, 5)
        .Dots("-16,-24 -9,-30 12,-30 17,-19 0,-4 -8,-6", "#ffffff", 0.9));

    public static Prop Cupcake(Ramp icing) => new(30, 38, s => s
        .Cel("M-13 -15H13L9 0H-9Z", Straw, 3, () => s.Line("M-7 -15l2 15M0 -15V0M7 -15l-2 15", Straw.Line, 0.9))
        .Cel("M-12 -13Q-19 -19 -10 -23Q-10 -31 0 -31T10 -23Q19 -19 12 -13Q0 -10 -12 -13Z", icing, 3)
        .Line("M-10 -23Q0 -19 8 -23", icing.Line, 0.9).Cel(Disc(0, -33, 3.6), Red, 1));

    /// <summary>
    /// The lattice strips run beyond the filling on purpose and are held in by Cel's callback. The
    /// crust traces the same disc afterwards and covers their cut ends, so the two discs must
    /// change together.
    /// </summary>
    public static Prop Pie => new(60, 28, s => s.Cel("M-28 -15H28L23 -2Q0 4 -23 -2Z", Steel, 5)
        .Cel(Disc(0, -17, 27, 10), Plum, 2, () => s
            .Line("M-26 -10l18 -18M-12 -6l20 -22M4 -6l18 -20M-22 -26l20 20M-6 -28l20 20M10 -28l18 16", Crust.Ground, 3.2))
        .Rod(Disc(0, -17, 27, 10), Crust, 4));

    /// <summary>
    /// The drum has no lid of its own. The sauce starts at -30, above the drum's upper edge, and
    /// fills the whole top, so no separate disc is needed there.
    /// </summary>
    public static Prop Pudding => new(44, 36, s => s.Cel(Disc(0, -4, 21, 5), White, 2)
        .Cel(Drum(-26, -7, 10, 15), Lemon, 4,
            () => s.Fill("M-14 -30H14v9q-3 5 -6 0q-4 8 -8 1q-4 4 -7 -1q-4 3 -7 0Z", Wood.Ground))
        .Cel(Disc(0, -31, 3.6), Red, 1));

    public static Prop Cheese => new(42, 30, s => s.Inked("M-20 -18L10 -29Q19 -26 20 -18Z", Lemon.Light)
        .Cel(Box(-20, -18, 40, 18), Lemon, 2, () => s.Dots("-10,-8 13,-12 6,0", Gold.Shade, 3.6)
            .Dots("1,-12 -17,-15", Gold.Shade, 2)));

    public static Prop Fruit(Ramp peel) => new(24, 28, s => s.Cel(Curve.Even("0,-20! 7,-22 12,-13 7,-1 0,0"), peel, 4)
        .Line("M0 -20l-1 -6", Ink, 1.6).Inked("M0 -23q3 -6 9 -4q-3 6 -9 4Z", Leaf.Ground, 1.6).Gleam("M-7 -13q0 -3 2 -4", 1.8));

    public static Prop Egg => new(18, 22, s => s.Cel(Curve.Even("0,-22 6,-17 8.5,-7 0,0"), Cream, 3));

    public static Prop Pumpkin => new(56, 46, s => s.Rod("M0 -35q0 -7 5 -9", Pine, 4)
        .Cel(Curve.Even("0,-35! 14,-37 27,-20 18,-2 0,0"), Orange, 6)
        .Line("M-5 -34Q-21 -19 -10 -2M5 -34Q21 -19 10 -2M0 -34V-1", Orange.Line, 1, 0.7));

    /// <summary>
    /// Only the lower half of a circle around 0,-24 is outlined, but the cream and red discs are
    /// whole; the callback cuts them at the flat edge. Radii of 24, 20.5 and 18 leave 3.5 of rind
    /// and 2.5 of pale flesh.
    /// </summary>
    public static Prop Melon => new(50, 26, s => s.Cel("M-24 -24A24 24 0 0 0 24 -24Z", Leaf, 2, () => s
        .Fill(Disc(0, -24, 20.5), Cream.Ground).Fill(Disc(0, -24, 18), Red.Ground)
        .Dots("-10,-18 -4,-13 4,-13 10,-18 0,-19", Ink, 1.1)));

    public static Prop Gingerbread => new(34, 42, s => s
        .Cel("M-4 -27A8 8 0 1 1 4 -27H12A4 4 0 0 1 12 -19H7L12 -5A4 4 0 0 1 4 -2L0 -10L-4 -2A4 4 0 0 1 -12 -5" +
            "L-7 -19H-12A4 4 0 0 1 -12 -27Z", Crust, 2)
        .Dots("-3,-35 3,-35", Ink, 1).Line("M-3 -31q3 2 6 0M-11 -26v6M11 -26v6", "#ffffff", 1.1)
        .Dots("0,-22 0,-16", Red.Ground, 1.6));

    public static Prop BakingTray => new(92, 30, s =>
    {
        s.Cel("M-38 -28H38L46 -4L44 0H-44L-46 -4Z", Iron, 2);
        // Two rows of three places with the front middle one left out. The crumbs drawn after the
        // loop lie in that gap.
        foreach (var (x, y) in ((int, int)[])[(-25, -21), (0, -21), (25, -21), (-29, -10), (29, -10)])
            s.At(x, y, () => s.Stamp(() => s.Cel(Disc(0, 0, 10, 5), Crust, 2).Dots("-4,-1 1,1 4,-2", Walnut.Shade, 1.1)));
        s.Dots("-3,-9 2,-11 5,-8", Crust.Ground, 1.1);
    });

    public static Prop Carrot => new(20, 54, s => s.Rod("M0 -38l-6 -13M0 -38v-15M0 -38l6 -12", Leaf, 2.6)
        .Cel(Curve.Even("0,-40 7,-36 5,-18 0,0!"), Orange, 3).Line("M-6 -30h5M1 -22h4M-3 -14h3", Orange.Line, 1));

    public static Prop Garlic => new(28, 70, s =>
    {
        s.Rod("M0 -70V-12", Straw, 2.6);
        // Listed from the top of the string down, so each bulb, 19 tall, laps over the foot of the
        // one above. The last stands at 0 and gives the prop its base.
        foreach (var (x, y) in ((int, int)[])[(-5, -42), (6, -29), (-5, -15), (3, 0)])
            s.At(x, y, () => s.Cel(Curve.Even("0,-19! 3,-14 9,-8 6,-1 0,0"), White, 3)
                .Line("M-1 -13q-5 7 -2 12M2 -13q4 7 1 12", White.Shade, 1));
    });

    public static Prop Herbs(Ramp leaves) => new(32, 56, s => s.Rod("M0 -56V-46M-3 -49L2 -34M3 -49L-2 -34", Pine, 1.4)
        .Cel("M0 -40Q-14 -32 -15 -16l5 -3Q-12 -10 -8 -4l4 -6Q-3 -3 1 0Q5 -5 5 -11l5 6Q13 -13 10 -20l6 3Q13 -33 0 -40Z", leaves, 4)
        .Line("M0 -37Q-7 -27 -7 -14M0 -37L1 -8M0 -37Q7 -28 8 -17", leaves.Line, 0.9).Rod("M-3 -41h6", Red, 2));

    public static Prop Chillies => new(30, 66, s =>
    {
        s.Rod("M0 -66V-20", Straw, 1.6);
        foreach (var (y, turn) in ((int, int)[])[(-24, 4), (-32, 34), (-36, -36), (-46, 28), (-50, -26), (-57, 6)])
            s.At(0, y, 1, turn, () => s.Cel("M-4 3Q0 -2 4 3Q5 16 -3 24Q-2 14 -4 3Z", Red, 2).Dots("0,1", Leaf.Ground, 2.4));
    });

    public static Prop Sausage => new(14, 32, s => s.Rod("M-1 -27Q5 -16 -1 -5", Clay, 9).Gleam("M-2 -26q2 4 2 8", 1.4));

    public static Prop Fish(Ramp scales) => new(24, 56, s => s.Cel("M0 -41L-10 -56Q0 -52 10 -56Z", scales, 2)
        .Cel(Curve.Even("0,-45 4,-41 11,-22 8,-7 0,0"), scales, 4, () => s.Fill(Disc(-10, -20, 6, 20), White.Ground, 0.8))
        .Line("M-9 -15Q0 -21 9 -15M-3 -25q3 -3 6 0M-2 -32q3 -3 5 0", scales.Line, 1).Dots("2,-9", "#ffffff", 2.8)
        .Dots("2,-9", Ink, 1.5));

    /// <summary>
    /// Returns the sketch so that it can end a chain. Its rim spans -23 to -16, and plants must
    /// start behind it: the leaves at -19, the flower stems at -20 and the cactus column ending at
    /// -16 are all covered once the pot is drawn last.
    /// </summary>
    static Sketch Flowerpot(this Sketch s, Ramp glaze) => s.Cel("M-13 -18H13L10 -1Q0 2 -10 -1Z", glaze, 4)
        .Cel(Box(-15, -23, 30, 7, 2), glaze, 2);

    public static Prop Plant(Ramp glaze) => new(46, 62, s =>
    {
        // The angle also picks the colour: -52 and -24 divide by 4 and become Pine, while 50, 26
        // and 2 become Leaf. Turning a leaf slightly can thus recolour it.
        foreach (var (turn, size) in ((int, double)[])[(-52, 0.75), (50, 0.8), (-24, 0.95), (26, 0.9), (2, 1.05)])
            s.At(0, -19, size, turn, () => s.Cel(Curve.Even("0,-40! 7,-26 0,0!"), turn % 4 == 0 ? Pine : Leaf, 3)
                .Line("M0 -4V-32", Pine.Line, 0.8));
        s.Flowerpot(glaze);
    });

    public static Prop Flowers(Ramp petals) => new(42, 58, s =>
    {
        s.Rod("M0 -20L-12 -41M0 -20L1 -49M0 -20L13 -39", Leaf, 1.6)
            .Cel("M0 -20Q-18 -20 -19 -32Q-5 -33 0 -20Q6 -32 19 -29Q15 -19 0 -20Z", Leaf, 2);
        // The five petals are inked together before any is coloured, so the ink rims the whole
        // blossom and does not cut across its neighbours. Each centre lies 1 above the end of a
        // stem, as -12,-42 does over -12,-41, so a blossom and its stem have to move together.
        foreach (var (x, y) in ((int, int)[])[(-12, -42), (13, -40), (1, -50)])
            s.Dots($"{x},{y - 4} {x + 4},{y - 1} {x + 3},{y + 3} {x - 3},{y + 3} {x - 4},{y - 1}", Ink, 4.6)
                .Dots($"{x},{y - 4} {x + 4},{y - 1} {x + 3},{y + 3} {x - 3},{y + 3} {x - 4},{y - 1}", petals.Ground, 3.3)
                .Dots($"{x},{y}", Gold.Ground, 2.3);
        s.Flowerpot(Clay);
    });

    public static Prop Cactus(Ramp glaze) => new(38, 62, s => s.Rod("M0 -32H-9q-5 0 -5 -5v-8M0 -38H9q5 0 5 -5v-7", Leaf, 7)
        .Cel(Box(-7, -58, 14, 42, 7), Leaf, 4)
        .Line("M-3 -50l-2 -2M2 -44l2 -2M-2 -36l-2 -2M3 -29l2 -2M-14 -42l-2 -1", Pine.Line, 1)
        .Inked(Star(1, -58, 4.5, 0, 6, 0.7), Rose.Ground, 1.6).Flowerpot(glaze));
}
