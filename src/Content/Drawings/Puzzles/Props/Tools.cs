/*
 * Supplies implements, from kitchenware to arms, as Props that carry a width, a height and a
 * lambda that paints them. Reading a member paints nothing; the strokes are made later, when
 * Prop.Tile, Prop.Under or another caller runs Draw with a Sketch. A drawing stands on 0,0 and
 * grows upwards into negative y. Its strokes cover one another in call order, so where two parts
 * join, the one that hides the joint comes later. Prop.Side and Prop.Under work from the
 * hand-written sizes, so a changed outline needs its width and height checked too.
 */
using static Nivra.Content.Puzzles.Paints;

namespace Nivra.Content.Puzzles;

/// <summary>What people work and fight with. Tools that hang have their handle at the top.</summary>
static partial class Props
{
    /// <summary>
    /// The disc is centred on -22 with radius 21 and so reaches up to -43, just over the handle's
    /// end at -42; painted second, it hides the joint. CallerMemberName passes the member's name on
    /// as Prop.Name, so renaming the member renames the prop.
    /// </summary>
    public static Prop Pan(Ramp metal) => new(44, 72, s => s.Rod("M0 -68V-42", Iron, 5).Dots("0,-67", Ink, 1.3)
        .Cel(Disc(0, -22, 21), metal, 5).Line(Disc(0, -22, 15), metal.Line, 1, 0.6).Dots("-3,-39 3,-39", metal.Line, 1)
        .Gleam("M-17 -25q1 -8 7 -12", 1.6));

    public static Prop Ladle => new(26, 62, s => s.Rod("M4 -60q-4 -4 -4 2V-14", Steel, 2.6)
        .Cel("M-12 -13A12 13 0 0 0 12 -13Z", Steel, 3)
        .Inked(Disc(0, -13, 12, 3), Steel.Shade, 2));

    /// <summary>
    /// Both wire loops start and end at 0,-34, just below the grip, which ends at -35. Move one of
    /// the two and the wires come loose from the handle.
    /// </summary>
    public static Prop Whisk => new(22, 58, s => s.Rod("M0 -34C-22 6 22 6 0 -34C-8 6 8 6 0 -34", Steel, 0.9)
        .Rod("M0 -55V-35", Red, 5));

    public static Prop Spoon => new(16, 58, s => s.Rod("M0 -2V-40", Oak, 3.4).Cel(Disc(0, -47, 7, 10), Oak, 3));

    public static Prop RollingPin => new(84, 16, s => s.Rod("M-39 -8H39", Wood, 5).Cel(Box(-28, -16, 56, 16, 4), Oak, 4));

    public static Prop Mitten(Ramp wool) => new(32, 44, s => s
        .Cel(Curve.Closed("-9,-36! 9,-36! 11,-26! 16,-20 14,-13 10,-15! 8,-3 -2,0 -11,-7"), wool, 3,
            () => s.Fill(Star(-1, -17, 6), White.Ground))
        .Cel(Box(-11, -43, 22, 9, 3), White, 2));

    public static Prop Broom => new(44, 170, s => s.Rod("M0 -168V-46", Wood, 4.5)
        .Cel("M-7 -52H7Q19 -28 21 -1Q0 4 -21 -1Q-19 -28 -7 -52Z", Straw, 6)
        .Line("M-5 -38L-13 -2M0 -38L-3 0M3 -38L6 0M7 -38L14 -2", Straw.Line, 0.9).Rod("M-10 -42H10", Red, 3));

    public static Prop Hammer => new(36, 58, s => s.Rod("M0 -55V-14", Oak, 5)
        .Line("M-2 -50l4 2M-2 -45l4 2M-2 -40l4 2", Red.Shade, 2)
        .Cel("M-17 -18H8L18 -12V-6L8 0H-17Z", Steel, 3).Line("M-11 -17V-1", Steel.Line, 1));

    public static Prop Tongs => new(24, 72, s => s.Rod("M-8 -70Q-5 -36 0 -24Q14 -10 3 -2", Steel, 2.8)
        .Rod("M8 -70Q5 -36 0 -24Q-14 -10 -3 -2", Steel, 2.8).Cel(Disc(0, -24, 2.6), Gold, 1));

    /// <summary>
    /// The toothed edge is a chain of relative steps: after the first, seven pairs of 2,3 and -3,4
    /// each go 7 down and 1 inwards. That leads from 8,-53 to 1,-4, and the last step lands on 2,0.
    /// Adding or dropping a pair moves the foot off 0.
    /// </summary>
    public static Prop Saw => new(26, 78, s => s
        .Cel("M-9 -58H11l-3 5l2 3l-3 4l2 3l-3 4l2 3l-3 4l2 3l-3 4l2 3l-3 4l2 3l-3 4l2 3l-3 4l1 4H-9Z", Steel, 2)
        .Rod(Box(-7, -74, 16, 15, 5), Red, 5));

    public static Prop Bellows => new(42, 78, s => s.Rod("M-4 -76V-58M5 -74V-58", Wood, 4).Cel("M-4 -18H4L1.5 0H-1.5Z", Gold, 1)
        .Cel(Curve.Even("0,-64 16,-58 20,-42 6,-16! 0,-16!"), Red, 3).Cel(Curve.Even("0,-60 12,-55 15,-42 4,-20! 0,-20!"), Oak, 4)
        .Dots("0,-48 -5,-41 5,-41", Ink, 1.5));

    /// <summary>
    /// Wheel, trestle and crank meet at 0,-48, and the small hub is painted last to cover the place
    /// where they cross.
    /// </summary>
    public static Prop Grindstone => new(76, 78, s => s.Cel(Disc(0, -48, 29), Steel, 7)
        .Line(Disc(0, -48, 22), Steel.Line, 1, 0.4)
        .Rod("M-28 -2L0 -48L28 -2M-18 -18H18", Wood, 6).Rod("M0 -48l18 -12h16", Iron, 3).Cel(Disc(0, -48, 5), Iron, 1));

    public static Prop Horseshoe => new(34, 34, s => s.Rod("M-9 -3C-21 -22 -8 -31 0 -31S21 -22 9 -3", Steel, 6)
        .Dots("-12,-11 -12,-21 -5,-29 5,-29 12,-21 12,-11", Ink, 0.9));

    public static Prop Gear(Ramp metal) => new(38, 38, s =>
    {
        // Four points make one tooth, two at reach 18 and two at 13.5, so 32 points give eight
        // teeth. Point 0 lies at 0,-1 and point 16 at 0,-37, which keeps the wheel just inside its
        // height of 38.
        var teeth = Enumerable.Range(0, 32).Select(i => (Angle: i * Math.PI / 16, Reach: i % 4 < 2 ? 18 : 13.5));
        s.Cel(Polygon(teeth.Select(tooth =>
            (Math.Sin(tooth.Angle) * tooth.Reach, Math.Cos(tooth.Angle) * tooth.Reach - 19))), metal, 2)
            .Line(Disc(0, -19, 9), metal.Line, 1).Dots("0,-19", Ink, 4);
    });

    public static Prop Ingots(Ramp metal) => new(52, 26, s =>
    {
        // An ingot is 12 high, so the third one, at y -12, rests on the two below. It comes last
        // so that it overlaps them.
        foreach (var (x, y) in ((int, int)[])[(-13, 0), (13, 0), (0, -12)])
            s.At(x, y, () => s.Cel("M-13 0L-9 -12H9L13 0Z", metal, 3).Gleam("M-7 -9H2", 1.4));
    });

    /// <summary>
    /// The point is at 0,0 and the grip at the top. The shade starts at x 0 to darken the right
    /// half of the blade, which is 6 wide on either side.
    /// </summary>
    public static Prop Sword(Ramp grip) =>
        new(32, 112, s => s.Cel("M-6 -86H6V-14L0 0L-6 -14Z", Steel, 0, () => s.Fill(Box(0, -86, 7, 86), Steel.Shade))
        .Rod("M0 -104V-88", grip, 5).Rod("M-14 -84Q0 -90 14 -84", Gold, 4).Cel(Disc(0, -107, 4), Gold, 1));

    public static Prop Axe => new(42, 88, s => s.Rod("M-8 -86V-2", Wood, 5)
        .Cel("M-14 -78H-2Q8 -78 14 -86Q27 -68 14 -48Q8 -62 -2 -63H-14Z", Steel, 3)
        .Gleam("M15 -79q5 11 0 23", 1.6));

    /// <summary>
    /// The points given to Curve.Even run down one side only, from x 0 out to 26 and back to 0,
    /// while the stated width of 54 counts both sides.
    /// </summary>
    public static Prop Shield(Ramp field) => new(54, 64, s => s.Cel(Curve.Even("0,-64! 12,-59 26,-58! 23,-24 0,0!"), Steel, 3)
        .Cel(Curve.Even("0,-58! 11,-54 21,-53! 18,-26 0,-7!"), field, 5, () => s.Line("M-22 -18L0 -32L22 -18", White.Ground, 6))
        .Inked(Star(0, -45, 6.5), Gold.Ground, 1.4));

    public static Prop Helmet(Ramp crest) => new(42, 52, s => s.Cel("M-4 -38Q-8 -54 6 -52Q20 -50 20 -34Q12 -44 4 -38Z", crest, 3)
        .Cel("M-18 -2V-22A18 18 0 0 1 18 -22V-2Q0 4 -18 -2Z", Steel, 6).Rod("M0 -39V0", Gold, 2.6)
        .Line("M-14 -22l10 1M14 -22l-10 1", Ink, 3.2).Dots("-10,-12 -6,-11 -10,-7 -6,-6 10,-12 6,-11 10,-7 6,-6", Ink, 0.9));

    public static Prop Goggles => new(46, 20, s => s.Rod("M-21 -10H21", Walnut, 5)
        .Cel(Disc(-10, -10, 9) + Disc(10, -10, 9), Copper, 1.5)
        .Inked(Disc(-10, -10, 5.5) + Disc(10, -10, 5.5), Mint.Ground, 1.6).Dots("-12,-12 8,-12", "#ffffff", 1.6));

    public static Prop Scissors => new(28, 50, s => s.Cel("M-4 -32L9 0Q-5 -14 -4 -32Z", Steel, 1)
        .Cel("M4 -32L-9 0Q5 -14 4 -32Z", Steel, 1)
        .Rod(Disc(-7, -42, 5, 7) + Disc(7, -42, 5, 7) + "M-5 -35L0 -26L5 -35", Red, 2.4));

    /// <summary>
    /// T mirrors the control point before it: -20,-4 about 0,-4 becomes 20,-4, so the right arm
    /// follows any change to the left one. The flukes are written out for each side and don't
    /// follow.
    /// </summary>
    public static Prop Anchor => new(60, 76, s => s.Rod(Disc(0, -68, 6), Iron, 3)
        .Rod("M0 -60V-5M-23 -26Q-20 -4 0 -4T23 -26", Iron, 6)
        .Cel("M-30 -21L-25 -36L-15 -24ZM30 -21L25 -36L15 -24Z", Iron, 2).Rod("M-15 -52H15", Wood, 5));

    /// <summary>
    /// A stroke of 12 along radius 21 covers 15 to 27 from the centre, at the top y -56 to -44. The
    /// four red patches are drawn to that band by hand and have to change with it.
    /// </summary>
    public static Prop Lifebuoy => new(58, 58, s => s.Rod(Disc(0, -29, 21), White, 12)
        .Fill("M-8 -55Q0 -58 8 -55L5 -43Q0 -45 -5 -43ZM-8 -3Q0 0 8 -3L5 -15Q0 -13 -5 -15Z" +
            "M-26 -37Q-29 -29 -26 -21L-14 -24Q-16 -29 -14 -34ZM26 -37Q29 -29 26 -21L14 -24Q16 -29 14 -34Z", Red.Ground));

    public static Prop Coil => new(62, 30, s =>
    {
        // The loops go from the lowest to the highest, so that an upper one covers the one below.
        // The dark fill keeps the floor from showing through the middle.
        foreach (var (y, r) in ((int, int)[])[(-10, 27), (-16, 26), (-22, 23)])
            s.Fill(Disc(0, y, r, 7), Straw.Line).Rod(Disc(0, y, r, 7), Straw, 5);
        s.Line("M-18 -20l3 4M-8 -17l3 4M3 -17l3 4M13 -18l3 3M-14 -12l3 4M-2 -11l3 4M10 -12l3 4", Straw.Line, 0.9);
    });

    public static Prop Oar => new(22, 170, s => s.Rod("M0 -3V-112", Oak, 5)
        .Cel(Curve.Even("0,-170 9,-166 10,-130 3,-108! 0,-108!"), Oak, 4, () =>
            s.Line("M-12 -154H12M-12 -144H12", Red.Ground, 5)));

    /// <summary>
    /// The coloured fill ends near the middle of the body, which reaches from -37 to -5, so the
    /// lower part stays white.
    /// </summary>
    public static Prop Float(Ramp paint) => new(26, 52, s => s.Rod("M0 -52V-2", Straw, 2)
        .Cel(Disc(0, -21, 12, 16), White, 4, () => s.Fill("M-13 -38H13V-22Q0 -17 -13 -22Z", paint.Ground))
        .Gleam("M-7 -27q1 -4 4 -6", 1.6));

    /// <summary>
    /// The beam tilts from -58 on the left to -64 on the right, and the strings, the pans at -26
    /// and -34 and the red load are placed to match. Level the beam and they must all move with it.
    /// </summary>
    public static Prop Scales =>
        new(78, 70, s => s.Line("M-27 -58L-38 -26M-27 -58L-16 -26M27 -64L16 -34M27 -64L38 -34", Ink, 1.1)
        .Rod("M0 -66V-5M-27 -58L27 -64", Gold, 3.4).Cel("M-14 0Q0 -14 14 0Z", Gold, 2).Cel("M-36 -26Q-27 -42 -18 -26Z", Red, 3)
        .Cel("M-39 -26H-15Q-27 -14 -39 -26ZM15 -34H39Q27 -22 15 -34Z", Gold, 1.5).Cel(Disc(0, -66, 3.6), Teal, 1));
}
