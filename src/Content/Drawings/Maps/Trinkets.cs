/*
 * Holds small drawings that the maps share, each made around its own foot or the point it hangs
 * from. Fixed ones are ready-made Props, while those with a choice of colour are methods that
 * return a new Prop. Bell and Smoke draw straight onto a Sketch instead, so that another drawing
 * can take them in. Larger pieces stamp smaller ones the same way, as the boat and the pole do
 * with GoldLantern.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

/// <summary>What people leave standing in more than one place.</summary>
static class Trinkets
{
    /// <summary>Hangs from its origin.</summary>
    public static Prop Lantern(string paper) => new(0, 0, s =>
    {
        // The light comes first, so the paper lies sharp on top of its own glow.
        s.Light(0, 8, 24, paper, 0.6);
        s.Inked(Disc(0, 8, 6, 6.5), s.Glow(-1, 8, 8, "0.1 #fffbe0", "1 " + paper), 2.2);
        s.Line("M-2.5 1.5h5M-2.5 14.5h5", Timber.Line, 1.8);
    });

    public static readonly Prop GoldLantern = Lantern("#ffb040"), RoseLantern = Lantern("#ff7a9a");

    public static Prop Pennant(string colour) => new(0, 0, s => s.Inked("M-5 0H5L0 12Z", colour, 1.8));

    public static readonly Prop LanternPole = new(8, 46, s =>
    {
        s.Haze(8, 2, 40, 20, Flame, 0.5);
        s.Rod("M0 0V-38Q0-47 11-44", Timber.Shade, 2.4);
        // The pole's hook ends at 11, -44, and the lantern hangs from its origin, so it is stamped
        // there with one pixel of overlap.
        s.Stamp(GoldLantern.Draw, 11, -43, 1);
    });

    public static readonly Prop StreetLamp = new(7, 48, s =>
    {
        s.Haze(0, 3, 46, 24, Flame, 0.55);
        s.Rod("M0 0V-34M-3 0h6", "#3c3a70", 2);
        s.Light(0, -40, 32, Flame, 0.75);
        s.Inked("M-3-34L-5.5-45H5.5L3-34Z", "#fff2c0", 2.4);
        s.Inked("M-7-45L0-51 7-45Z", "#3c3a70", 2);
    });

    public static readonly Prop Cargo = new(16, 22, s =>
    {
        s.Shadow(19);
        // The whole crate is inked in its middle tone, and the side and the lid are then filled
        // over it. The three shapes share corners such as 5, -17, so they have to be changed
        // together.
        s.Inked("M-16-3V-17L-6-21 5-17V-3L-5 1Z", Timber.Ground);
        s.Fill("M-5 1V-13L5-17V-3Z", Timber.Shade);
        s.Fill("M-16-17L-6-21 5-17-5-13Z", Timber.Light);
        s.Line("M-16-17L-5 1M-16-3L-5-13", Timber.Line, 1, 0.7);
        s.Cel(Curve.Closed("4,3! 2,-4 4,-12! 15,-12! 17,-4 15,3! 10,5"), Timber, 4, () =>
            s.Line("M2-7q8 4 16 0M2-1q8 4 16 0", Ink, 1.1), 2.6);
        s.Inked(Disc(9.5, -12, 5.5, 2.4), Timber.Light, 1.6);
    });

    public static readonly Prop Signpost = new(10, 30, s =>
    {
        s.Shadow(8);
        s.Rod("M0 0V-29", Timber.Shade, 2.6);
        s.Inked("M-9-27H9L14-23 9-19H-9Z", Timber.Light, 2.4);
        s.Inked("M8-16H-8L-13-12-8-9H8Z", Timber.Ground, 2.4);
        s.Line("M-5-23H7M-6-12.5H4", Timber.Line, 1);
    });

    public static Prop Boat(Ramp hull) => new(26, 20, s =>
    {
        s.Oval(3, 5, 30, 7, Ink, 0.25);
        s.Line("M-34 4q10 7 30 7M12 11q16-1 22-6", "#ffffff", 1.2, 0.45);
        s.Cel(Curve.Closed("-30,-13! -14,-14 12,-14 26,-9! 20,3 0,7 -20,2"), hull, 3);
        s.Inked(Curve.Closed("-29,-13! -10,-16 12,-15 26,-9! 10,-3 -12,-4"), Timber.Shade, 1.6);
        s.Line("M-9-15l-3 10M10-14l-2 10", Timber.Light, 3);
        s.Rod("M0-8L18 10", Timber.Light, 1.4);
        s.Rod("M-26-12q-2-16-9-17", Timber.Shade, 1.4);
        // The rod starts at -26, -12 and ends 9 to the left and 17 up, at -35, -29, which is where
        // the lantern hangs.
        s.Stamp(GoldLantern.Draw, -35, -29, 0.8);
    });

    /// <summary>A counter with wares under a striped awning.</summary>
    public static Prop Stall(Ramp cloth, params string[] wares) => new(30, 50, s =>
    {
        s.Shadow(33);
        // Inside this block x runs along the counter and sinks by 0.14 a pixel, so 50, 0 comes out
        // at 24, 5. The upright direction stays as it is.
        s.OnFace((-26, -2), (1, 0.14), (0, 1), () =>
        {
            s.Inked("M2-8V-36H54V-14Z", Timber.Line);
            s.Light(24, -20, 34, Flame, 0.9);
            s.Inked("M0 0V-12L8-18H54V-7L46 0Z", Timber.Shade);
            s.Fill("M0-12L8-18H54L46-12Z", Timber.Light);
            s.Fill("M0 0V-12H46V0Z", Timber.Ground);
            s.Line(Many(5, i => $"M{8 + i * 8} 0v-11"), Timber.Shade, 1);
            // Five wares are laid out and the colours repeat: two colours give 0, 1, 0, 1, 0. At
            // least one is needed, as a remainder by zero throws when the stall is drawn.
            foreach (var i in Enumerable.Range(0, 5)) s.Inked(Disc(9 + i * 8, -16, 3.4, 3), wares[i % wares.Length], 1.6);
            s.Rod("M1-12V-34M46-12V-34", Timber.Ground, 1.6);
            s.Inked("M51-33L58-52 60-38Z", cloth.Shade);
            // The six scallops go 9 to the left each, 54 in all, from x 50 back to -4, where the
            // awning began.
            var awning = "M-4-33L7-52H58L50-33v3" + Many(6, _ => "q-4.5 7-9 0") + "Z";
            s.Inked(awning, Linen.Ground);
            s.Within(awning, () =>
            {
                // A stripe is 9 wide at the hem and starts every 18. Its sides lean less with each
                // i, 11 for the first and 9 for the last, to follow the awning, whose left edge
                // leans by 11 and right edge by 8.
                s.Fill(Many(3, i => $"M{i * 18 - 4} -20v-13l{11 - i} -19h8.5l{i - 10.5} 19v13Z"), cloth.Ground);
                s.Fill("M-9-33H60V-20H-9Z", cloth.Line, 0.28);
            });
        });
        s.Haze(0, 8, 46, 18, Flame, 0.35);
    });

    public static Prop Tent(Ramp cloth) => new(32, 60, s =>
    {
        s.Shadow(36);
        Towers.Drum(s, 0, -4, 28, 18, Linen, 26, () => s.Line("M-22-24V8M-8-24V10M20-24V8", cloth.Ground, 6, 0.9));
        s.Light(5, 2, 26, Flame, 0.6);
        s.Inked("M-3 8Q4-2 5-13Q7-2 14 6Z", Pane, 2);
        s.Rod("M0-54v-14", Timber.Light, 1.2);
        s.Inked("M1-68l14 3-14 5Z", cloth.Ground, 2);
        // The roof comes after the walls and the flagpole, so it hides the top of the drum and the
        // foot of the pole at -54.
        s.Cel("M-32-24Q-10-34 0-56Q10-34 32-24q0 7-8 5q-4 8-12 4q-6 7-12 2q-6 5-12-2q-8 4-12-4q-8 2-8-5Z", Linen, 0, () =>
        {
            s.Fill("M0-58L-40-22-26-14ZM0-58L-13-10H0ZM0-58L13-10 27-14Z", cloth.Ground);
            s.Fill("M0-58L8-8H40V-58Z", cloth.Line, 0.25);
        });
    });

    /// <summary>Hangs from its origin.</summary>
    public static void Bell(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        // The clapper is drawn first so that the bell covers its upper part. Ink is divided by the
        // size, which keeps the outline equally thick on small and large bells.
        s.Inked(Disc(0, 18, 2.4), Brass.Shade, 2 / size);
        s.Cel(Curve.Closed("0,0 6,4 7,12 10,16! 0,18 -10,16! -7,12 -6,4"), Brass, 3.5, () =>
            s.Line("M-8 13q8 3 16 0", Brass.Line, 0.8), 2.6 / size);
    });

    public static Prop Hare(Ramp fur) => new(9, 22, s =>
    {
        s.Shadow(9, 0.2);
        s.Inked(Disc(9, -4, 3), "#ffffff", 2);
        // The ears and the tail come before the body, which hides where they join it.
        s.Inked(Leaf((-5, -13), 13, -100, 0.3) + Leaf((-2, -13), 13, -68, 0.3), fur.Ground, 2.2);
        s.Cel(Curve.Closed("-10,-9 -5,-15 1,-11 7,-9 8,-1 0,1 -6,0 -6,-5"), fur, 2, ink: 2.4);
        s.Inked("M-8-13l-3-6 5 5Z", Brass.Ground, 1.4);
        s.Line("M-6-10h.1", Ink, 2);
    });

    /// <summary>People out for a walk.</summary>
    public static readonly Prop[] Folk =
    [
        Walker("#e8544e", "#5c3c40"), Walker("#5c9cec", "#ffe08a"), Walker("#fff3dc", "#c8583c"), Walker("#9c6cec", "#f0f0ff"),
        Walker("#f5c456", "#34346c"),
    ];

    /// <summary>
    /// Folk is built from this, and maps pick a walker by index, such as Folk[4] in RavineMap, so a
    /// change of order there changes who stands where.
    /// </summary>
    static Prop Walker(string coat, string hair) => new(9, 28, s =>
    {
        s.Shadow(8);
        s.Line("M-2.5 0v-4M2.5 0v-4", Ink, 2.4);
        s.Cel("M-7-3Q-6-12-3-16H3Q6-12 7-3Q0 0-7-3Z", Ramp.Of(coat), 2.4, ink: 2.2);
        s.Inked(Disc(0, -21, 6.6, 6.4), hair, 2.2);
        s.Fill("M-5.4-20Q-2-21 0-24Q2-20 4-20Q4-15-1-15T-5.4-20Z", "#ffe0c8");
        s.Line("M-3-19h.1M1.4-19h.1", Ink, 1.5);
    });

    public static Prop Slime(Ramp jelly) => new(11, 18, s =>
    {
        s.Shadow(11, 0.2);
        s.Cel(Curve.Closed("1,-19! 4,-13 11,-5 8,1 -8,1 -11,-5 -4,-13"), jelly, 2.4, () =>
            s.Oval(-5, -9, 1.4, 2.8, "#ffffff", 0.9, 36), 2.2);
        s.Line("M-3-6v1M4-6v1M-.5-3q1 1 2 0", Ink, 1.6);
    });

    /// <summary>
    /// The puff widens from 3 to 12 on its way up and closes in a tip at -40. The fade runs on to
    /// -46, so the tip is not yet at its faintest.
    /// </summary>
    public static void Smoke(Sketch s, double x, double y) => s.At(x, y, () =>
        s.Fill(Curve.Strand("0,0,3 4,-10,7 0,-21,9 10,-33,12 24,-40,0"), s.Down(0, -46, "#ffffff 0.7", "#ffffff 0.1")));
}
