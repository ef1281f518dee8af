/*
 * Builds each pairing of an arm pose with a sleeve as a drawing that is found by a name such as
 * wave-bare. Reach turns elbow, wrist and hand angle into a Limb; Dress joins each Limb with each
 * sleeve, as given for the right arm and mirrored for the left. A sleeve draws from back to front:
 * usually the hand, then the arm or cloth over its wrist, then the trimmings. Sewn clips what must
 * end at the shoulder seam. Nothing is drawn until an action from one of the two dictionaries is
 * run on a Sketch.
 */
namespace Nivra.Content;

/// <summary>
/// Arms: what one does, combined with what is worn on it. A part is named ACTION-SLEEVE. The right arm is hers, so it is on
/// the left.
/// </summary>
static class Arms
{
    /// <summary>
    /// Reach scales both the hand and the distance to its fist by this, so the two stay together
    /// when it changes.
    /// </summary>
    const double HandSize = 1.2;

    /// <summary>What the right arm does; the left does the same mirrored.</summary>
    public static readonly Dictionary<string, Limb> Actions = new()
    {
        ["letter"] = Reach((-104, 440), (-156, 368), 156, (s, skin) => Hands.Pinch(s, skin, () => Letter(s))),
        ["hold"] = Reach((-92, 446), (-164, 414), 92, Hands.Grip, thumb: -1, held: -6),
        ["raise"] = Reach((-150, 404), (-184, 322), 112, Hands.Grip, thumb: -1, held: 3),
        ["low"] = Reach((-100, 440), (-128, 532), -14, Hands.Grip, thumb: -1, held: -153),
        ["rest"] = Reach((-90, 444), (-122, 538), 34, Hands.Relaxed),
        ["spread"] = Reach((-112, 436), (-184, 502), 66, Hands.Relaxed),
        ["fold"] = Reach((-92, 444), (-34, 510), -48, Hands.Relaxed),
        ["wave"] = Reach((-128, 424), (-158, 336), 156, Hands.Open, thumb: -1),
        ["hip"] = Reach((-146, 418), (-84, 482), -58, Hands.Relaxed),
        ["heart"] = Reach((-98, 446), (-40, 400), -124, Hands.Relaxed),
        ["offer"] = Reach((-92, 446), (-160, 414), 108, Hands.Open, thumb: -1),
        ["guard"] = Reach((-110, 438), (-92, 496), -30, Hands.Grip),
    };

    /// <summary>
    /// Positions along a limb run from 0 at the shoulder over 2 at the elbow to 4 at the wrist. A
    /// sleeve also picks the ramp of the hand, skin or glove. One more key here adds a part for
    /// each action on either side.
    /// </summary>
    static readonly Dictionary<string, Action<Sketch, Limb>> Sleeves = new()
    {
        ["cuffed"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Skin);
            // Drawn after the hand, to cover where that begins. The five widths run from shoulder
            // to wrist.
            Arm(s, limb, Palette.Main, 36, 39, 34, 35, 27);
            new Pieces(Palette.Second).Lock(limb.Band(3.45, 0.5, 36), shade: 5).Draw(s);
        },
        ["gloved"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Second);
            Arm(s, limb, Palette.Main, 36, 39, 34, 35, 27);
            new Pieces(Palette.Metal).Lock(limb.Band(3.66, 0.16, 33), shade: 2).Draw(s, 4);
        },
        ["bare"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Skin);
            // Skin is narrower than a sleeve, 19 at the wrist against 27, which leaves room for
            // cloth over it.
            Arm(s, limb, Palette.Skin, 33, 34, 27, 29, 19);
            new Pieces(Palette.Metal).Lock(limb.Band(3.6, 0.14, 26), shade: 2).Draw(s, 4);
        },
        ["puffed"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Skin);
            Arm(s, limb, Palette.Skin, 33, 34, 27, 29, 19);
            Puff(s, limb);
        },
        ["evening"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Second);
            Arm(s, limb, Palette.Skin, 33, 34, 27, 29, 19);
            // The long glove starts at the elbow and is 2 or 3 wider than the skin below (30, 31,
            // 21 over 27, 29, 19), so no skin shows beside it.
            new Pieces(Palette.Second).Lock(Curve.Round(limb.Spine(2, 30, 31, 21)), shade: 5).Draw(s);
            Puff(s, limb);
        },
        ["rolled"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Skin);
            Arm(s, limb, Palette.Skin, 33, 34, 27, 29, 19);
            Sewn(s, limb, new Pieces(Palette.Main)
                .Lock(Curve.Round(limb.Spine(0, 36, 41) + " " + limb.Band(1.3, 0.3, 40)), shade: 6));
            // At 43 the rolled edge is wider than the 41 of the sleeve, so it stands out on both
            // sides.
            new Pieces(Palette.Second).Lock(limb.Band(1.4, 0.3, 43), shade: 4).Draw(s);
        },
        ["wide"] = (s, limb) =>
        {
            if (!limb.Bent)
            {
                Hand(s, limb, Palette.Skin);
                // On a nearly straight arm the sleeve simply flares along the limb, from 36 at the
                // shoulder to 76 at its open end.
                Sewn(s, limb, new Pieces(Palette.Main)
                    .Lock(Curve.Round(limb.Spine(0, 36, 41, 48, 62) + " " + limb.Band(3.55, 0.2, 76)), shade: 8)
                    .Within((sketch, _) =>
                    {
                        // Both stripes are 96 wide, more than the sleeve, so that they reach its
                        // edges. The second is shorter along the arm, 0.14 against 0.2, and leaves
                        // a dark rim of the first.
                        sketch.Fill(Curve.Strand(limb.Band(3.32, 0.2, 96)), Palette.Second.Line);
                        sketch.Fill(Curve.Strand(limb.Band(3.35, 0.14, 96)), Palette.Accent.Ground);
                    }));
                return;
            }
            // The open end hangs from the wrist, whichever way the arm points: inner is the side of the bend.
            var (a, e, w) = (limb.At(1), limb.At(2), limb.At(3.7));
            var (u, f) = (Towards(a, e), Towards(e, w));
            // The cross product is positive when the forearm turns clockwise on the screen, where
            // y grows downwards. Multiplied by side, the normals of both arm halves point into the
            // bend for the right arm and the mirrored left alike.
            double side = u.X * f.Y - u.Y * f.X > 0 ? 1 : -1;
            (double X, double Y) across = (-u.Y * side, u.X * side), over = (-f.Y * side, f.X * side);
            // The tip lies 72 percent of the way from elbow to wrist and 74 below the lower of the
            // two, as the larger y is the lower one: with the elbow at 446 and the wrist above it,
            // the tip hangs at 520.
            var hang = (X: e.X + (w.X - e.X) * 0.72 + f.X * 6, Y: Math.Max(e.Y, w.Y) + 74);
            // Lining and cloth share this edge, so they meet at the opening without a gap.
            var edge = $"{P(w, over.X * 17, over.Y * 17)}! {P(w, -over.X * 13, -over.Y * 13)} {P(hang, 0, 0)}!";
            new Pieces(Palette.Second).Shape($"{edge} {P(hang, f.X * 14, -34)} " +
                $"{P(w, f.X * 11 - over.X * 8, f.Y * 11 - over.Y * 8 + 14)}", 0).Draw(s);
            // The hand goes between the lining and the outer cloth, which makes it come out of the
            // sleeve.
            Hand(s, limb, Palette.Skin);
            Sewn(s, limb, new Pieces(Palette.Main)
                .Shape($"{P(limb.At(0), across.X * 10, across.Y * 10 - 6)} {P(a, across.X * 18, across.Y * 18)} " +
                $"{P(e, (f.X - u.X) * 13, (f.Y - u.Y) * 13)} {edge} {P(hang, -f.X * 30, 8)} {P(e, u.X * 40 - f.X * 6, 50)} " +
                $"{P(e, -across.X * 16 + u.X * 8, -across.Y * 16 + u.Y * 8)} {P(a, -across.X * 18, -across.Y * 18)} " +
                $"{P(limb.At(0), -across.X * 14, -across.Y * 14)}", 8)
                .Folds($"{P(e, f.X * 6, 2)},0 {P(e, f.X * 14, 26)},2.4 {P(hang, -f.X * 22, -16)},0",
                $"{P(w, -f.X * 20, 6)},0 {P(w, -f.X * 26, 30)},2.2 {P(hang, -f.X * 12, -20)},0")
                .Border($"{P(w, over.X * 22 - f.X * 4, over.Y * 22 - f.Y * 4)} " +
                $"{P(w, -over.X * 13 - f.X * 5, -over.Y * 13 - f.Y * 5)} {P(hang, -f.X * 5, 4)}", 7, Palette.Accent));
        },
        ["plated"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Main);
            Arm(s, limb, Palette.Second, 33, 35, 30, 30, 23);
            // The plate covers only the forearm, from just past the elbow to the wrist, and is
            // wider than the sleeve under it.
            new Pieces(Palette.Main).Lock(limb.Taper(2.35, 4, 41, 36, 27), shade: 6).Draw(s);
            new Pieces(Palette.Metal).Lock(limb.Band(2.32, 0.14, 43), shade: 2).Draw(s, 4.4);
            Pauldron(s, limb);
        },
        ["thick"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Accent);
            Arm(s, limb, Palette.Main, 40, 46, 42, 43, 36);
            // Ring stops at the wrist, so 4.1 counts as 4 here.
            new Pieces(Palette.Second).Shape(Curve.Scallops(Ring(limb, 3.4, 4.1, 23), 0.22), 4).Draw(s);
        },
    };

    /// <summary>
    /// These have to stay below Actions and Sleeves: static fields are set in the order of the
    /// text, and Dress reads both at once.
    /// </summary>
    public static readonly Dictionary<string, Action<Sketch>> RightParts = Dress(limb => limb), LeftParts = Dress(limb => limb.Mirrored);

    /// <summary>
    /// ToDictionary runs the query immediately and would throw on a name that comes twice. The side
    /// is applied only when a part is drawn.
    /// </summary>
    static Dictionary<string, Action<Sketch>> Dress(Func<Limb, Limb> side) => (
        from action in Actions
        from sleeve in Sleeves
        select (Name: $"{action.Key}-{sleeve.Key}", Draw: (Action<Sketch>)(s => sleeve.Value(s, side(action.Value)))))
            .ToDictionary(part => part.Name, part => part.Draw);

    /// <param name="turn">Degrees by which the fingers point clockwise from straight down.</param>
    /// <param name="thumb">-1 turns the hand over.</param>
    /// <param name="held">Degrees by which what it holds leans from upright.</param>
    static Limb Reach((double X, double Y) elbow, (double X, double Y) wrist, double turn, Action<Sketch, Ramp> hand, int thumb = 1,
        double held = 0)
    {
        (double X, double Y) shoulder = (-63, 326);
        var (upper, fore) = (Towards(shoulder, elbow), Towards(elbow, wrist));
        // The hand sits 4 units past the wrist, in the direction of the forearm.
        var (x, y) = (wrist.X + fore.X * 4, wrist.Y + fore.Y * 4);
        var (sin, cos) = Math.SinCos(double.DegreesToRadians(turn));
        // The cosine between the arm halves decides on Bent: below 0.8, a turn of more than about
        // 37 degrees, it is true. Hold gives about -0.18 and is bent, rest 0.99 and isn't. Fist is
        // the point 0,20 of the hand after scaling and turning, 24 units along the fingers; for
        // rest, turned by 34, it is about -136.7,561.7.
        return new(Limb.Through(shoulder, elbow, wrist), $"translate({x:0.#} {y:0.#}) rotate({turn}) scale({thumb * HandSize} {HandSize})",
            hand, Bent: upper.X * fore.X + upper.Y * fore.Y < 0.8, Fist: (x - sin * 20 * HandSize, y + cos * 20 * HandSize, held));
    }

    /// <summary>
    /// The group puts the origin of the hand at the wrist, so hands are drawn without knowing the
    /// pose.
    /// </summary>
    static void Hand(Sketch s, Limb limb, Ramp ramp) => s.Group(limb.End, () => limb.Draw(s, ramp));

    /// <summary>
    /// A bent arm needs two pieces that share the elbow's width; the forearm is added second and so
    /// can pass in front of the upper arm. A straight one is a single piece without a joint.
    /// </summary>
    static void Arm(Sketch s, Limb limb, Ramp ramp, double shoulder, double upper, double elbow, double fore, double wrist)
    {
        var arm = new Pieces(ramp);
        if (limb.Bent)
            arm.Lock(Curve.Round(limb.Spine(0, shoulder, upper, elbow), end: true), shade: 6)
                .Lock(Curve.Round(limb.Spine(2, elbow, fore, wrist)), shade: 6);
        else
            arm.Lock(Curve.Round(limb.Spine(0, shoulder, upper, elbow, fore, wrist)), shade: 6);
        Sewn(s, limb, arm);
    }

    /// <summary>A sleeve ends at the seam of the shoulder, whose line belongs to the outfit.</summary>
    static void Sewn(Sketch s, Limb limb, Pieces sleeve)
    {
        // Above y = 374 only what lies outside the seam stays, roughly x > 67 to 77. Below that
        // the clip reaches across to -300, so a forearm may cross the chest, as in fold. The seam
        // is written for positive x and mirrored for the other shoulder.
        const string Seam = "76,200! 77,304 68,350 67,374! 20,374! -300,374! -300,1000! 500,1000! 500,200!";
        s.Within(Curve.Closed(limb.Points[0].X > 0 ? Seam : Curve.Mirror(Seam)), () => sleeve.Draw(s));
    }

    static void Puff(Sketch s, Limb limb)
    {
        // The sign of the shoulder's x multiplies the offsets across, so one set of numbers bulges
        // outwards on both arms.
        var side = Math.Sign(limb.Points[0].X);
        var (x, y) = limb.At(0.7);
        new Pieces(Palette.Main)
            .Shape($"{P((x, y), -side * 12, -46)}! {P((x, y), side * 18, -36)} {P((x, y), side * 32, -6)} " +
            $"{P((x, y), side * 24, 20)}! {P((x, y), 0, 30)} {P((x, y), -side * 22, 22)}! {P((x, y), -side * 27, -8)}", 7)
            .Folds($"{P((x, y), side * 16, 22)},0 {P((x, y), side * 14, 0)},2.2 {P((x, y), side * 4, -22)},0",
            $"{P((x, y), -side * 4, 26)},0 {P((x, y), -side * 4, 6)},2.2 {P((x, y), -side * 8, -14)},0")
            .Draw(s);
        // The band follows the lower edge of the puff and is drawn over it.
        new Pieces(Palette.Second).Shape($"{P((x, y), side * 25, 17)}! {P((x, y), 0, 27)} {P((x, y), -side * 23, 19)}! " +
            $"{P((x, y), -side * 21, 29)}! {P((x, y), 0, 37)} {P((x, y), side * 23, 27)}!", 3).Draw(s, 4.6);
    }

    static void Pauldron(Sketch s, Limb limb)
    {
        var side = Math.Sign(limb.Points[0].X);
        var at = limb.At(0.5);
        // The lower plate is added before the upper one, which overlaps its top edge.
        new Pieces(Palette.Main)
            .Shape($"{P(at, -side * 20, 8)}! {P(at, side * 6, 18)} {P(at, side * 32, 34)}! {P(at, side * 30, 52)} " +
            $"{P(at, side * 22, 62)}! {P(at, 0, 46)} {P(at, -side * 18, 40)}!", 5)
            .Border($"{P(at, side * 24, 58)} {P(at, 0, 42)} {P(at, -side * 20, 36)}", 5, Palette.Metal)
            .Shape($"{P(at, -side * 26, -26)}! {P(at, side * 4, -34)} {P(at, side * 34, -10)} {P(at, side * 42, 30)}! " +
            $"{P(at, side * 14, 24)} {P(at, -side * 22, 26)}! {P(at, -side * 28, 0)}", 7)
            .Border($"{P(at, side * 44, 26)} {P(at, side * 14, 20)} {P(at, -side * 24, 22)}", 6, Palette.Metal)
            .Draw(s);
    }

    /// <summary>The outline of a soft ring around a limb, for fur.</summary>
    static string Ring(Limb limb, double from, double to, double radius)
    {
        // The two positions must lie apart, since their distance is divided by below.
        var ((ax, ay), (bx, by)) = (limb.At(from), limb.At(Math.Min(to, 4)));
        var length = Math.Sqrt((bx - ax) * (bx - ax) + (by - ay) * (by - ay));
        double dx = (bx - ax) / length, dy = (by - ay) / length, w = radius;
        string At(double along, double across) =>
            $"{Curve.Number(ax + dx * along - dy * across)},{Curve.Number(ay + dy * along + dx * across)}!";
        // The outline runs 4 units past both ends and bulges by 3 in the middle: a radius of 23
        // becomes 26 there. It returns to its first point to close.
        return string.Join(' ', At(-4, -w), At(length * 0.5, -w - 3), At(length + 4, -w), At(length + 4, 0), At(length + 4, w),
            At(length * 0.5, w + 3), At(-4, w), At(-4, 0), At(-4, -w));
    }

    static (double X, double Y) Towards((double X, double Y) from, (double X, double Y) to)
    {
        // Gives a vector of length 1. Equal points would divide zero by zero and give NaN.
        double x = to.X - from.X, y = to.Y - from.Y, length = Math.Sqrt(x * x + y * y);
        return (x / length, y / length);
    }

    static string P((double X, double Y) at, double dx, double dy) => $"{Curve.Number(at.X + dx)},{Curve.Number(at.Y + dy)}";

    /// <summary>
    /// Drawn around its own centre in the space of the hand, so it follows the pose. Its 190
    /// degrees add to the 156 of the hand, 346 in all.
    /// </summary>
    static void Letter(Sketch s) => s.Group("translate(6 54) rotate(190) scale(0.9)", () =>
    {
        new Pieces(new Ramp("#fffefd", "#fff3df", "#e9cdb4", "#a57a6a")).Shape("-42,-27! 42,-27! 42,27! -42,27!", 4)
            .Folds("-42,-27,1 0,6,2 42,-27,1", "-42,27,0 -12,-4,1.2 -10,-2,0", "42,27,0 12,-4,1.2 10,-2,0").Draw(s);
        // The seal comes last, to cover the point where the folds meet.
        new Pieces(Palette.Accent).Shape("-8,-3 0,-9 8,-3 8,6 0,12 -8,6", 2).Draw(s, 3);
    });
}
