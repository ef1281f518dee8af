/*
 * Draws the objects to be hidden in a puzzle and says in which poses each may be left. Every
 * object is a private property that builds a Prop from a width, a height and a drawing callback;
 * outside code reaches them through All and gets the angle for one single pose, not a set of them,
 * from Turn. The drawings share one frame: x is 0 in the middle, y is 0 at the foot and negative
 * upwards. Shapes are laid from back to front, so the order of the calls decides what covers what.
 */
using static Nivra.Content.Puzzles.Paints;

namespace Nivra.Content.Puzzles;

/// <summary>The ways in which a thing can be left somewhere.</summary>
[Flags]
enum Pose { Standing = 1, Hanging = 2, Lying = 4, Tucked = 8, Pinned = 16, Perched = 32 }

/// <summary>What is to be found, in the order of hidden.csv. No prop of any scene may look like one of these.</summary>
static class Things
{
    /// <summary>
    /// Filled once, from the properties further down. Were those static fields, they would still be
    /// unset here, because static initialisers run in the order of the text. Poses are bits joined
    /// with |, so Lying and Tucked make 4 + 8 = 12, and one pose has to be picked out before Turn
    /// can match it.
    /// </summary>
    public static readonly (Prop Prop, Pose Poses)[] All =
    [
        (Teapot, Pose.Standing), (Quill, Pose.Lying | Pose.Tucked), (Key, Pose.Hanging | Pose.Lying),
        (Hourglass, Pose.Standing), (Candle, Pose.Standing), (Magnifier, Pose.Hanging | Pose.Lying | Pose.Tucked),
        (Candy, Pose.Standing), (Bell, Pose.Standing | Pose.Hanging), (Butterfly, Pose.Pinned | Pose.Perched),
            (Mushroom, Pose.Standing),
        (Umbrella, Pose.Hanging | Pose.Tucked), (Letter, Pose.Pinned | Pose.Lying | Pose.Tucked),
        (Shell, Pose.Standing | Pose.Lying), (Crown, Pose.Standing),
    ];

    /// <summary>What is broad lies less askew than what is long, and a magnifying glass hangs by its handle.</summary>
    public static int Turn(Prop thing, Pose pose, int turn) => pose switch
    {
        Pose.Lying when thing.Width > thing.Height => turn / 5,
        Pose.Hanging when thing.Name == nameof(Magnifier) => turn + 180,
        _ => turn,
    };

    /// <summary>
    /// The handle goes first, so that the body covers its ends at x = 16. The knob, with centre -39
    /// and radius 3, reaches up to -42, which gives the height of 42.
    /// </summary>
    static Prop Teapot => new(58, 42, s => s.Rod("M16 -26C31 -31 31 -8 16 -9", Mint, 3.5)
        .Cel(Curve.Closed("-14,-7! -23,-13 -26,-25 -30,-30! -23,-30! -20,-22 -14,-20!"), Mint, 2)
        .Cel(Curve.Even("0,-32 11,-31! 19,-19 17,-6 10,0! 0,1"), Mint, 5, () => s.Line("M-20 -15Q0 -8 20 -15", White.Ground, 5)
            .Dots("-12,-13 -4,-11.6 4,-11.6 12,-13", Rose.Ground, 1.4))
        .Cel(Disc(0, -39, 3), Gold, 1).Cel("M-12 -31Q0 -42 12 -31Q0 -27 -12 -31Z", Mint, 2).Gleam("M-14 -20q1 -4 4 -6"));

    /// <summary>
    /// At 22 by 66 it is long, so Turn leaves its angle whole when it lies.
    /// </summary>
    static Prop Quill => new(22, 66, s => s
        .Cel(Curve.Closed("0,-16! -8,-26 -9,-36! -5,-35! -9,-42 -5,-56 7,-66! 11,-54 10,-44! 6,-41! 10,-39! 7,-26"), Violet, 4,
            () => s.Line("M0 -26l-7 -6M1 -42l-6 -8M0 -25l7 -7M2 -46l7 -7", Violet.Line, 0.9))
        .Line("M0 -14Q-1 -42 6 -62", White.Ground, 1.5).Rod("M0 -17V-10", White, 2)
        .Cel("M-2.5 -11h5l1 4L0 0l-3.5 -7Z", Gold, 1));

    /// <summary>
    /// The downward steps of the bit must add up to its start at -30, or the key won't end at the
    /// foot: 15 + 5 + 3 + 5 + 2 = 30.
    /// </summary>
    static Prop Key => new(24, 50, s => s.Cel("M-2.5 -30h5v15h9v5h-5v3h5v5h-9v2h-5Z", Gold, 1.5)
        .Rod(Disc(0, -39, 8), Gold, 4.5).Cel(Box(-5, -30, 10, 4, 1.5), Gold, 1).Gleam("M-8 -41q1 -5 6 -6", 1.4));

    /// <summary>
    /// The two boards come last and hide the cut ends of the glass and the posts at -43 and -5.
    /// </summary>
    static Prop Hourglass => new(32, 48, s => s
        .Cel(Curve.Even("0,-43! 11,-43! 10,-33 2,-24 10,-15 11,-5! 0,-5!"), Glass, 2, () => s
            .Fill("M-11 -35H11L0 -23ZM-12 -5Q0 -23 12 -5Z", Orange.Ground).Line("M0 -24V-12", Orange.Ground, 1.2))
        .Rod("M-14 -43V-5M14 -43V-5", Gold, 1.6).Cel(Box(-16, -48, 32, 5, 2), Wood, 1).Cel(Box(-16, -5, 32, 5, 2), Wood, 1));

    /// <summary>
    /// The light goes first to shine from behind. The height of 54 is that of the flame's tip; the
    /// glow reaches further, to -44 - 14 = -58, and isn't counted.
    /// </summary>
    static Prop Candle => new(38, 54, s => s.Light(0, -44, 14, "#ffd98a", 0.7).Rod(Disc(15, -10, 4.5), Gold, 2)
        .Cel("M-17 -7Q0 -12 15 -7Q12 1 -1 1T-17 -7Z", Gold, 2)
        .Cel(Drum(-33, -8, 6.5), Cream, 3, () => s.Fill("M-7 -36H7v7q-2 4 -4 0q-1 10 -4 1q-3 3 -6 -1Z", "#ffffff"))
        .Inked(Curve.Closed("1,-54! 5,-43 0,-37 -5,-43"), Ember.Ground, 2)
        .Fill(Curve.Closed("0,-47! 2,-41 0,-38 -2,-41"), Ember.Light));

    /// <summary>
    /// The handle points down and the lens is on top, which is why Turn adds 180 when it hangs: 10
    /// becomes 190.
    /// </summary>
    static Prop Magnifier => new(34, 56, s => s.Rod("M0 -18V-3", Walnut, 6).Rod("M0 -24V-19", Gold, 4)
        .Cel(Disc(0, -39, 14), Glass, 4).Rod(Disc(0, -39, 14), Gold, 3).Gleam("M-8 -39q0 -7 7 -8", 2.6));

    static Prop Candy => new(40, 46, s => s.Cel(Curve.Even("0,-38! 11,-38! 12,-34! 20,-20 17,-5 10,0! 0,1"), Glass, 2, () =>
        {
            // The last argument of Star is x * 3, so the four sweets differ: -24, 24, -33 and 30.
            foreach (var (x, y, ramp) in ((int, int, Ramp)[])[(-8, -7, Rose), (8, -8, Sky), (-11, -21, Mint), (10, -23, Violet)])
                s.Inked(Star(x, y, 7, x * 3), ramp.Ground, 1.4);
            // Drawn after the others to lie on top, as its radius of 9 can touch the two lower
            // sweets.
            s.Inked(Star(0, -18, 9), Gold.Ground, 1.6);
        })
        .Cel(Box(-13, -44, 26, 7, 3), Rose, 2).Gleam("M-15 -25q2 -4 5 -6", 1.8));

    /// <summary>
    /// The clapper is drawn before the body, so that only what hangs below the rim can be seen.
    /// </summary>
    static Prop Bell => new(38, 46, s => s.Rod(Disc(0, -40, 4), Gold, 2.4).Cel(Disc(0, -4, 4), Copper, 1)
        .Cel(Curve.Even("0,-37 9,-33 12,-20 19,-8! 0,-4"), Gold, 5, () => s.Line("M-17 -14Q0 -8 17 -14", Rose.Ground, 2.6))
        .Gleam("M-7 -20q0 -8 3 -11"));

    static Prop Butterfly => new(46, 40, s =>
    {
        // Only the wings with positive x are written down; the sign of side makes the other pair.
        // They reach x = 22, which is 44 of the width of 46.
        foreach (var side in (int[])[-1, 1])
            s.At(0, 0, side, () => s.Cel(Curve.Closed("1,-17! 12,-17 17,-8 11,-1 4,-6"), Rose, 2)
                .Cel(Curve.Closed("1,-21! 9,-34 20,-37 22,-27 15,-17 1,-16!"), Violet, 2).Dots("15,-29 10,-9", White.Ground, 2.6)
                .Dots("9,-23", Lemon.Ground, 1.6).Line("M0 -28Q2 -36 6 -39", Ink, 1.3));
        // The body comes after both sides, to cover the seam where the wings begin at x = 1 and
        // -1.
        s.Rod("M0 -27V-9", Walnut, 3);
    });

    static Prop Mushroom => new(42, 42, s => s.Cel(Curve.Even("0,-22! 6,-22! 6,-10 9,-2 0,1"), Cream, 3)
        .Cel(Curve.Even("0,-42 14,-36 21,-20! 0,-16"), Red, 4, () => s.Dots("-9,-31 3,-36 12,-26", White.Ground, 3.4)
            .Dots("-15,-23 0,-24", White.Ground, 2.4)));

    /// <summary>
    /// Drawn closed and with its crook at the top, so it can hang without the half turn that the
    /// magnifier needs.
    /// </summary>
    static Prop Umbrella => new(34, 76, s => s.Rod("M0 -1V-68C0 -77 -11 -77 -11 -67", Wood, 3)
        .Cel("M0 -6L-17 -52Q-10 -48 -7 -55Q0 -49 7 -55Q10 -48 17 -52Z", Blue, 3, () => s
            .Fill("M0 -6L-7 -56H7Z", Sky.Ground).Line("M-7 -55L0 -6L7 -55", Blue.Line, 1)));

    /// <summary>
    /// Being broader than high, it lies with a fifth of the angle, cut towards zero: 12 becomes 2,
    /// and 4 becomes 0. The seal goes last, over the tip of the flap.
    /// </summary>
    static Prop Letter => new(46, 32, s => s.Cel(Box(-22, -31, 44, 30, 2), Cream, 2.5)
        .Line("M-21 -2L-6 -17M21 -2L6 -17", Cream.Line, 0.9).Inked("M-21 -30L0 -13L21 -30Z", Cream.Light, 1.8)
        .Cel(Disc(0, -14, 4.5), Red, 1.5));

    static Prop Shell => new(42, 38, s => s.Cel("M-10 -9H10L8 0H-8Z", Pink, 2)
        .Cel("M0 -2L-19 -16Q-24 -25 -16 -28Q-15 -36 -6 -34Q0 -41 6 -34Q15 -36 16 -28Q24 -25 19 -16Z", Pink, 3.5,
            () => s.Line("M-16 -28L0 -2L-6 -34M16 -28L0 -2L6 -34", Pink.Line, 1)));

    /// <summary>
    /// The three balls sit on the tips of the spikes at x = -20, 0 and 20, so they must move with
    /// them. The outer ones end at 20 + 2.6 = 22.6, just inside the half width of 23.
    /// </summary>
    static Prop Crown => new(46, 38, s => s.Cel("M-16 -2L-20 -27L-9 -16L0 -32L9 -16L20 -27L16 -2Q0 3 -16 -2Z", Gold, 4,
            () => s.Line("M-18 -9Q0 -4 18 -9", Gold.Line, 1).Dots("-9,-4 0,-3 9,-4", Blue.Ground, 1.6))
        .Cel(Disc(-20, -28, 2.6) + Disc(0, -34, 3) + Disc(20, -28, 2.6), Rose, 0)
        .Inked("M0 -19l3 4l-3 4l-3 -4Z", Rose.Ground, 1.4));
}
