using System.Numerics;

namespace Nivra.Content;

/// <summary>
/// Arms: what one does, combined with what is worn on it. A part is named ACTION-SLEEVE. The right arm is hers, so it is on
/// the left.
/// </summary>
static class Arms
{
    const double HandSize = 1.2;

    /// <summary>What the right arm does; the left does the same mirrored.</summary>
    public static readonly Dictionary<string, Limb> Actions = new()
    {
        ["letter"] = Reach((-106, 442), (-166, 382), 158, (s, skin) => Hands.Pinch(s, skin, () => Letter(s))),
        ["hold"] = Reach((-100, 444), (-172, 410), 98, Hands.Grip, thumb: -1, held: -6),
        ["raise"] = Reach((-150, 404), (-184, 322), 112, Hands.Grip, thumb: -1, held: 3),
        ["low"] = Reach((-100, 440), (-122, 534), -6, Hands.Grip, thumb: -1, held: -153),
        ["carry"] = Reach((-102, 440), (-140, 528), 14, Hands.Grip),
        ["rest"] = Reach((-98, 442), (-126, 538), 28, Hands.Relaxed),
        ["spread"] = Reach((-112, 436), (-176, 512), 48, Hands.Relaxed),
        ["fold"] = Reach((-98, 442), (-36, 510), -48, Hands.Relaxed),
        ["wave"] = Reach((-128, 424), (-158, 336), 156, Hands.Open, thumb: -1),
        ["hip"] = Reach((-146, 418), (-84, 482), -58, Hands.Relaxed),
        ["heart"] = Reach((-104, 444), (-42, 402), -124, Hands.Relaxed),
        ["offer"] = Reach((-100, 444), (-166, 412), 110, Hands.Open, thumb: -1),
        ["guard"] = Reach((-110, 438), (-92, 496), -30, Hands.Grip),
    };

    static readonly double[] Slim = [34, 33, 26, 29, 19], Fitted = [38, 37, 31, 33, 27];

    static readonly Dictionary<string, Action<Sketch, Limb>> Sleeves = new()
    {
        ["cuffed"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Skin);
            Arm(s, limb, Palette.Main, Fitted);
            new Pieces(Palette.Second).Lock(limb.Taper(3.35, 4, 41, 31), shade: 5)
                .Within((k, _) => k.Fill(Curve.Strand(limb.Band(3.42, 0.08, 50)), Palette.Metal.Ground))
                .Buttons(Palette.Metal, 2.6, limb.At(3.75)).Draw(s);
        },
        ["gloved"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Second);
            Arm(s, limb, Palette.Main, Fitted);
            new Pieces(Palette.Metal).Lock(limb.Band(3.66, 0.16, 33), shade: 2).Draw(s, 4);
        },
        ["bare"] = (s, limb) =>
        {
            Bare(s, limb);
            new Pieces(Palette.Metal).Lock(limb.Band(3.7, 0.14, 25), shade: 2).Lock(limb.Band(1, 0.1, 35), shade: 2).Draw(s, 4);
        },
        ["puffed"] = (s, limb) =>
        {
            Bare(s, limb);
            Puff(s, limb);
        },
        ["evening"] = (s, limb) =>
        {
            Bare(s, limb);
            new Pieces(Palette.Metal).Lock(limb.Band(3.62, 0.08, 26), shade: 1).Lock(limb.Band(3.8, 0.08, 24), shade: 1)
                .Draw(s, 3);
            Puff(s, limb);
        },
        ["rolled"] = (s, limb) =>
        {
            Bare(s, limb);
            double[] widths = [39, 41, 40, 40, 40];
            s.Within(Curve.Strand(limb.Taper(-1, 1.4, 100, 60)), () => Arm(s, limb, Palette.Main, widths));
            new Pieces(Palette.Second).Lock(limb.Band(1.3, 0.26, 44), shade: 4).Draw(s);
        },
        ["wide"] = Bell,
        ["plated"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Main);
            Arm(s, limb, Palette.Second, [34, 34, 30, 30, 23]);
            new Pieces(Palette.Main).Lock(limb.Taper(2.35, 4, 41, 36, 27), shade: 6).Draw(s);
            new Pieces(Palette.Metal).Lock(limb.Band(2.32, 0.14, 43), shade: 2).Draw(s, 4.4);
            Pauldron(s, limb);
        },
        ["thick"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Accent);
            Arm(s, limb, Palette.Main, [42, 46, 42, 44, 36]);
            new Pieces(Palette.Second).Shape(Curve.Scallops(Ring(limb, 3.4, 4.1, 23), 0.22), 4).Draw(s);
        },
    };

    public static readonly Dictionary<string, Action<Sketch>> RightParts = Dress(limb => limb),
        LeftParts = Dress(limb => limb.Mirrored);

    static Dictionary<string, Action<Sketch>> Dress(Func<Limb, Limb> side) => (
        from action in Actions
        from sleeve in Sleeves
        select (Name: $"{action.Key}-{sleeve.Key}", Draw: (Action<Sketch>)(s => sleeve.Value(s, side(action.Value)))))
            .ToDictionary(part => part.Name, part => part.Draw);

    /// <param name="turn">Degrees by which the fingers point clockwise from straight down.</param>
    /// <param name="thumb">-1 turns the hand over.</param>
    /// <param name="held">Degrees by which what it holds leans from upright.</param>
    static Limb Reach(Spot elbow, Spot wrist, double turn, Action<Sketch, Ramp> hand, int thumb = 1, double held = 0)
    {
        Spot shoulder = (-67, 326);
        var fore = Vector2.Normalize(new((float)(wrist.X - elbow.X), (float)(wrist.Y - elbow.Y)));
        var (x, y) = (wrist.X + fore.X * 3, wrist.Y + fore.Y * 3);
        var (sin, cos) = Math.SinCos(double.DegreesToRadians(turn));
        return new(Limb.Through(shoulder, elbow, wrist),
            $"translate({x:0.#} {y:0.#}) rotate({turn}) scale({thumb * HandSize} {HandSize})",
            hand, Fist: (x - sin * 20 * HandSize, y + cos * 20 * HandSize, held), Straight: true);
    }

    static void Hand(Sketch s, Limb limb, Ramp ramp) => s.Group(limb.End, () => limb.Draw(s, ramp));

    /// <summary>Arm and hand without a line between them.</summary>
    static void Bare(Sketch s, Limb limb)
    {
        Arm(s, limb, Palette.Skin, Slim);
        s.Group(limb.End, () => s.Within("M-12-6.6H12L90 0V140H-90V0Z", () => limb.Draw(s, Palette.Skin)));
    }

    static void Arm(Sketch s, Limb limb, Ramp ramp, double[] widths) =>
        Sewn(s, limb, new Pieces(ramp).Shape(Outline(limb, Edge(limb, widths, 1), Edge(limb, widths, -1)), 7)
            .Folds(Crease(limb, widths[2])));

    /// <summary>A sleeve that widens to the wrist. Its lower edge hangs, the further the more the forearm is lifted.</summary>
    static void Bell(Sketch s, Limb limb)
    {
        double[] widths = [38, 42, 44, 46, 44];
        var (outer, inner) = (Edge(limb, widths, 1), Edge(limb, widths, -1));
        var (lower, upper) = outer[^1].Y > inner[^1].Y ? (outer, inner) : (inner, outer);
        var (elbow, fore) = (Point(limb, 2), Vector2.Normalize(Point(limb, 4) - Point(limb, 2)));
        var hem = lower[^1] + new Vector2(-fore.X * 6, 44 + 44 * Math.Min(1, 1 - fore.Y));
        lower.RemoveRange(4, lower.Count - 4);
        lower.AddRange([Vector2.Lerp(lower[^1], hem, 0.55f) + new Vector2(-fore.X * 6, 4), hem]);

        var opening = $"{P(upper[^1])} {P(Vector2.Lerp(upper[^1], hem, 0.45f) - fore * 7)} {P(hem)}";
        new Pieces(Palette.Second)
            .Shape($"{P(upper[^1])}! {P(Vector2.Lerp(upper[^1], hem, 0.4f) + fore * 12)} {P(hem)}! {P(elbow)}!", 0).Draw(s);
        Hand(s, limb, Palette.Skin);
        Sewn(s, limb, new Pieces(Palette.Main).Shape(Outline(limb, outer, inner), 9)
            .Shadow($"{P(Point(limb, 2.6))}! {P(hem - fore * 14)}! {P(hem - fore * 40)}!")
            .Folds(Crease(limb, widths[2])).Border(opening, 13, Palette.Accent).Border(opening, 3, Palette.Metal));
    }

    /// <summary>
    /// One edge of an arm from below the shoulder to the wrist: 1 is the outer one. Widths are at the limb's points.
    /// </summary>
    static List<Vector2> Edge(Limb limb, double[] widths, int edge)
    {
        var (shoulder, elbow, wrist) = (Point(limb, 0), Point(limb, 2), Point(limb, 4));
        var (upper, fore) = (Vector2.Normalize(elbow - shoulder), Vector2.Normalize(wrist - elbow));
        Vector2 Beside(Vector2 way, int point) =>
            new Vector2(way.Y, -way.X) * (Math.Sign(shoulder.X) * edge * (float)widths[point] / 2);
        var (between, end) = (Vector2.Normalize(upper + fore), wrist + Beside(fore, 4));
        var (top, muscle) = (shoulder + Beside(upper, 0), Vector2.Lerp(elbow, wrist, 0.4f) + Beside(fore, 3));
        if (Vector2.Dot(Beside(upper, 2), fore) <= 0)
            return [top, Point(limb, 1) + Beside(upper, 1), elbow + Beside(upper, 2) - upper * 12,
                elbow + Beside(between, 2) * 0.94f, elbow + Beside(fore, 2) * 1.04f + fore * 12, muscle, end];
        var crook = elbow + Beside(between, 2) / Vector2.Dot(between, upper);
        return [top, crook - upper * 2, crook + fore * 2, Vector2.Lerp(crook, end, 0.4f) + Beside(fore, 3) * 0.14f, end];
    }

    /// <summary>Both edges, joined at the seam of the shoulder.</summary>
    static string Outline(Limb limb, List<Vector2> outer, List<Vector2> inner)
    {
        var side = Math.Sign(limb.Points[0].X);
        return $"{side * 60},293! {side * 75},301 {string.Join(' ', outer.Select(P))}! {P(inner[^1])}! " +
            $"{string.Join(' ', inner[1..^1].AsEnumerable().Reverse().Select(P))} {side * 59},360! {side * 63},326";
    }

    static string Crease(Limb limb, double width)
    {
        var elbow = Point(limb, 2);
        var (back, fore) = (Vector2.Normalize(Point(limb, 0) - elbow), Vector2.Normalize(Point(limb, 4) - elbow));
        var crook = elbow + (back + fore) * ((float)width / 2 / Math.Abs(back.X * fore.Y - back.Y * fore.X));
        return $"{P(crook + fore * 4)},2.4 {P(Vector2.Lerp(crook, elbow, 0.3f))},1.6 {P(Vector2.Lerp(crook, elbow, 0.7f))},0";
    }

    /// <summary>At the seam of the shoulder a sleeve has only its fine line, not the contour.</summary>
    static void Sewn(Sketch s, Limb limb, Pieces sleeve)
    {
        const string Seam = "59,200! 59,293! 62,326 58,360! -300,360! -300,1000! 500,1000! 500,200!";
        s.Within(Curve.Closed(limb.Points[0].X > 0 ? Seam : Curve.Mirror(Seam)), () => sleeve.Draw(s));
    }

    /// <summary>Draws on the upper arm: the shoulder at 0,0, y towards the elbow, x away from the body.</summary>
    static void OnShoulder(Sketch s, Limb limb, Action draw)
    {
        var (shoulder, way) = (Point(limb, 0), Point(limb, 2) - Point(limb, 0));
        var turn = double.RadiansToDegrees(Math.Atan2(-way.X, way.Y));
        s.Group($"translate({shoulder.X} {shoulder.Y}) rotate({turn:0.#}) scale({Math.Sign(shoulder.X)} 1)", draw);
    }

    static void Puff(Sketch s, Limb limb) => OnShoulder(s, limb, () =>
    {
        new Pieces(Palette.Main).Shape(Curve.Scallops("21,46! 24,58! 8,61! -8,61! -23,58! -20,46!", 0.24), 2)
            .Shape("2,-32! 22,-18 31,12 21,42! 0,46 -20,42! -24,14 -12,-10", 7)
            .Folds("12,42,1.6 17,26,2 17,10,0", "-2,44,1.6 -1,30,2 -3,16,0", "3,-28,1.6 11,-16,1.8 13,-4,0").Draw(s);
        new Pieces(Palette.Accent).Lock("-21,44,7 0,48,7 22,44,7", shade: 2).Draw(s, 3.6);
    });

    static void Pauldron(Sketch s, Limb limb) => OnShoulder(s, limb, () => new Pieces(Palette.Main)
        .Shape("-20,16! 25,10! 30,52! 6,50 -20,44!", 5).Border("32,48 6,46 -22,40", 4, Palette.Metal)
        .Shape("0,-36! 22,-26 33,0 38,28! 10,30 -22,22! -18,-8", 8).Light(Curve.Strand("4,-26,0 17,-16,6 23,6,0"))
        .Border("40,24 10,26 -24,18", 5, Palette.Metal).Buttons(Palette.Metal, 3.4, (-4, 4)).Draw(s));

    /// <summary>The outline of a soft ring around a limb, for fur.</summary>
    static string Ring(Limb limb, double from, double to, double radius)
    {
        var ((ax, ay), (bx, by)) = (limb.At(from), limb.At(Math.Min(to, 4)));
        var length = Math.Sqrt((bx - ax) * (bx - ax) + (by - ay) * (by - ay));
        double dx = (bx - ax) / length, dy = (by - ay) / length, w = radius;
        string At(double along, double across) =>
            $"{N(ax + dx * along - dy * across)},{N(ay + dy * along + dx * across)}!";
        return string.Join(' ', At(-4, -w), At(length * 0.5, -w - 3), At(length + 4, -w), At(length + 4, 0), At(length + 4, w),
            At(length * 0.5, w + 3), At(-4, w), At(-4, 0), At(-4, -w));
    }

    static Vector2 Point(Limb limb, double at) => limb.At(at) is var (x, y) ? new((float)x, (float)y) : default;

    static string P(Vector2 point) => $"{N(point.X)},{N(point.Y)}";

    static void Letter(Sketch s) => s.At(19, 58, 0.84, 188, () =>
    {
        new Pieces(new Ramp("#fffefd", "#fff3df", "#e9cdb4", "#a57a6a")).Shape("-42,-27! 42,-27! 42,27! -42,27!", 4)
            .Folds("-42,-27,1 0,6,2 42,-27,1", "-42,27,0 -12,-4,1.2 -10,-2,0", "42,27,0 12,-4,1.2 10,-2,0").Draw(s);
        new Pieces(Palette.Accent).Shape("0,-9 10,1 0,11 -10,1", 2).Draw(s, 3);
        s.Spark(0, 1, 7, Palette.Metal.Light);
    });
}
