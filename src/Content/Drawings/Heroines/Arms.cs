using System.Numerics;

namespace Nivra.Content;

/// <summary>
/// Arms: what one does, combined with what is worn on it. A part is named ACTION-SLEEVE. The right arm is hers, so it is on
/// the left.
/// </summary>
static class Arms
{
    const double HandSize = 1.12;

    /// <summary>What the right arm does; the left does the same mirrored.</summary>
    public static readonly Dictionary<string, Limb> Actions = new()
    {
        ["letter"] = Reach((-106, 442), (-166, 382), 158, Hands.Pinch with { Held = Letter }),
        ["hold"] = Reach((-100, 444), (-172, 410), 98, Hands.Grip, thumb: -1, held: -6),
        ["raise"] = Reach((-150, 404), (-184, 322), 112, Hands.Grip, thumb: -1, held: 3),
        ["low"] = Reach((-100, 440), (-122, 534), -6, Hands.Grip, thumb: -1, held: -153),
        ["plant"] = Reach((-120, 432), (-192, 470), 98, Hands.Grip, thumb: -1, held: -177),
        ["carry"] = Reach((-102, 440), (-140, 528), 14, Hands.Grip),
        ["rest"] = Reach((-98, 442), (-126, 538), 28, Hands.Relaxed),
        ["spread"] = Reach((-112, 436), (-176, 512), 48, Hands.Relaxed),
        ["fold"] = Reach((-98, 442), (-36, 510), -48, Hands.Relaxed),
        ["wave"] = Reach((-128, 424), (-158, 336), 156, Hands.Open, thumb: -1),
        ["hip"] = Reach((-146, 418), (-84, 482), -58, Hands.Relaxed),
        ["heart"] = Reach((-104, 444), (-42, 402), -124, Hands.Relaxed),
        ["offer"] = Reach((-100, 444), (-166, 412), 110, Hands.Open, thumb: -1),
        ["reach"] = Reach((-134, 386), (-206, 366), 82, Hands.Open, thumb: -1),
        ["pull"] = Reach((-114, 432), (-178, 492), 62, Hands.Grip),
        ["across"] = Reach((-106, 432), (-28, 424), -96, Hands.Grip),
        ["guard"] = Reach((-110, 438), (-92, 496), -30, Hands.Grip),
        ["up"] = Reach((-144, 276), (-170, 192), 164, Hands.Open, thumb: -1),
        ["strike"] = Reach((-150, 306), (-202, 234), 140, Hands.Grip, thumb: -1, held: -20, near: 1.45),
        ["aloft"] = Reach((-150, 306), (-202, 234), 140, Hands.Grip, thumb: -1, held: -38, near: 1.32),
        ["ward"] = Reach((-132, 394), (-188, 352), 128, Hands.Grip, near: 1.45),
        ["cast"] = Reach((-150, 306), (-210, 240), 132, Hands.Open, thumb: -1, near: 1.5),
        ["toss"] = Reach((-150, 306), (-206, 238), 150, Hands.Pinch with { Held = Letter }, near: 1.5),
    };

    static readonly double[] Slim = [34, 33, 26, 29, 19], Fitted = [38, 37, 31, 33, 27];

    static readonly Dictionary<string, Action<Sketch, Limb>> Sleeves = new()
    {
        ["cuffed"] = (s, limb) =>
        {
            var sleeve = Sleeve(s, limb, Palette.Main, Palette.Skin);
            new Pieces(Palette.Second).Shape(sleeve.Band(3.35, 4, 4, -2), 5).Border(sleeve.Around(3.45, 8), 3, Palette.Metal)
                .Buttons(Palette.Metal, 2.6, limb.At(3.8)).Draw(s, 4.4);
        },
        ["gloved"] = (s, limb) => Sleeve(s, limb, Palette.Main, Palette.Second).Ring(s, 3.72, 4, Palette.Metal),
        ["bare"] = (s, limb) => Bare(s, limb).Ring(s, 3.62, 3.78, Palette.Metal).Ring(s, 0.95, 1.08, Palette.Metal),
        ["puffed"] = (s, limb) =>
        {
            Bare(s, limb);
            Puff(s, limb);
        },
        ["evening"] = (s, limb) =>
        {
            Bare(s, limb).Ring(s, 3.52, 3.6, Palette.Metal).Ring(s, 3.72, 3.8, Palette.Metal);
            Puff(s, limb);
        },
        ["rolled"] = (s, limb) =>
        {
            Bare(s, limb);
            Short(s, limb, Palette.Main).Ring(s, 1.1, 1.36, Palette.Second, 2);
        },
        ["wide"] = (s, limb) => Bell(s, limb, Palette.Main, 44,
            (cloth, opening) => cloth.Border(opening, 13, Palette.Accent).Border(opening, 3, Palette.Metal)),
        ["plated"] = (s, limb) =>
        {
            Armour(s, limb);
            Pauldron(s, limb);
        },
        ["thick"] = (s, limb) =>
            s.Fur(Sleeve(s, limb, Palette.Main, Palette.Accent, [42, 46, 42, 44, 36]).Around(3.74, -5), 13, Palette.Second),
    };

    public static readonly Dictionary<string, Action<Sketch>> RightParts = Dress(limb => limb),
        LeftParts = Dress(limb => limb.Mirrored);

    static Dictionary<string, Action<Sketch>> Dress(Func<Limb, Limb> side) => (
        from action in Actions
        from sleeve in Legends.Beside(Sleeves, own => own.Sleeve)
        select (Name: $"{action.Key}-{sleeve.Key}", Draw: (Action<Sketch>)(s => sleeve.Value(s, side(action.Value)))))
            .ToDictionary(part => part.Name, part => part.Draw);

    /// <param name="turn">Degrees by which the fingers point clockwise from straight down.</param>
    /// <param name="thumb">-1 turns the hand over.</param>
    /// <param name="held">Degrees by which what it holds leans from upright.</param>
    static Limb Reach(Spot elbow, Spot wrist, double turn, Hand hand, int thumb = 1, double held = 0, double near = 1)
    {
        Spot shoulder = (-67, 326);
        var fore = Vector2.Normalize(new((float)(wrist.X - elbow.X), (float)(wrist.Y - elbow.Y)));
        var (x, y) = (wrist.X + fore.X * 3, wrist.Y + fore.Y * 3);
        var ((sin, cos), size) = (Math.SinCos(double.DegreesToRadians(turn)), HandSize * near);
        return new(shoulder, elbow, wrist, new(x, y, turn, thumb * size, size), hand.Draw,
            (x - sin * 20 * size, y + cos * 20 * size, held), hand, near);
    }

    /// <summary>Arm and hand in one outline: of skin, or of a long glove.</summary>
    public static Girth Bare(Sketch s, Limb limb, Ramp? glove = null)
    {
        var (outer, inner, skin) = (Edge(limb, Slim, 1), Edge(limb, Slim, -1), glove ?? Palette.Skin);
        var palm = limb.End.Place(limb.Hand!.Palm).Split(' ');
        // The outline comes down the outer edge, so the palm has to begin on that side.
        if (limb.End.Wide * limb.Root.X > 0) Array.Reverse(palm);
        var outline = Outline(limb, outer, inner, $" {string.Join(' ', palm)} {P(inner[^1])}");
        Sewn(s, limb, () => limb.Hand.Draw(s, skin, limb.End, outline), palm: true);
        if (Math.Abs(limb.Bent) > 0.5) s.Fill(Curve.Strand(Crease(limb, Slim[2])), skin.Line);
        return new(limb, outline);
    }

    /// <summary>A sleeve down to the wrist, with the hand that comes out of it.</summary>
    public static Girth Sleeve(Sketch s, Limb limb, Ramp cloth, Ramp hand, double[]? widths = null)
    {
        widths ??= Fitted;
        var outline = Outline(limb, Edge(limb, widths, 1), Edge(limb, widths, -1));
        s.Group(limb.End.Transform, () => limb.Draw(s, hand));
        Sewn(s, limb, () => new Pieces(cloth).Shape(outline, 7).Folds(Crease(limb, widths[2])).Draw(s));
        return new(limb, outline);
    }

    /// <summary>A sleeve that ends above the elbow.</summary>
    public static Girth Short(Sketch s, Limb limb, Ramp cloth, double half = 20)
    {
        List<Vector2> Side(int edge, double end) => [.. ((double[])[0, 0.8, end])
            .Select(place => Vector(limb.Beside(place, Math.Sign(limb.Root.X) * edge * half)))];
        Sewn(s, limb, () => new Pieces(cloth).Shape(Outline(limb, Side(1, 1.3), Side(-1, 1.3)), 7).Draw(s));
        // A band on its very end is measured as if it went on.
        return new(limb, Outline(limb, Side(1, 1.6), Side(-1, 1.6)));
    }

    /// <summary>Gauntlet and vambrace over a padded sleeve.</summary>
    public static void Armour(Sketch s, Limb limb)
    {
        var arm = Sleeve(s, limb, Palette.Second, Palette.Main, [34, 34, 30, 30, 23]);
        new Pieces(Palette.Main).Shape(arm.Band(2.5, 4, 4.5, -2.5), 6).Border(arm.Around(2.58, 9), 5, Palette.Metal)
            .Border(arm.Around(3.92, 9), 3, Palette.Metal).Draw(s, 4.6);
    }

    /// <summary>A sleeve that widens to the wrist. Its lower edge hangs, the further the more the forearm is lifted.</summary>
    /// <param name="trim">Adorns the cloth, given the line of its opening.</param>
    /// <returns>Its lowest corner.</returns>
    public static Spot Bell(Sketch s, Limb limb, Material cloth, float drop, Func<Pieces, string, Pieces> trim)
    {
        double[] widths = [38, 42, 44, 46, 44];
        var (outer, inner) = (Edge(limb, widths, 1), Edge(limb, widths, -1));
        var (lower, upper) = outer[^1].Y > inner[^1].Y ? (outer, inner) : (inner, outer);
        var (elbow, fore) = (Point(limb, 2), Vector2.Normalize(Point(limb, 4) - Point(limb, 2)));
        var hem = lower[^1] + new Vector2(-fore.X * 6, drop + drop * Math.Min(1, 1 - fore.Y));
        lower.RemoveRange(4, lower.Count - 4);
        lower.AddRange([Vector2.Lerp(lower[^1], hem, 0.55f) + new Vector2(-fore.X * 6, 4), hem]);

        var opening = $"{P(upper[^1])} {P(Vector2.Lerp(upper[^1], hem, 0.45f) - fore * 7)} {P(hem)}";
        new Pieces(Palette.Second)
            .Shape($"{P(upper[^1])}! {P(Vector2.Lerp(upper[^1], hem, 0.4f) + fore * 12)} {P(hem)}! {P(elbow)}!", 0).Draw(s);
        s.Group(limb.End.Transform, () => limb.Draw(s, Palette.Skin));
        Sewn(s, limb, () => trim(new Pieces(cloth).Shape(Outline(limb, outer, inner), 9)
            .Shadow($"{P(Point(limb, 2.6))}! {P(hem - fore * 14)}! {P(hem - fore * 40)}!")
            .Folds(Crease(limb, widths[2])), opening).Draw(s));
        return (hem.X, hem.Y);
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
        var slender = end - fore * 9 + Beside(fore, 4) * 0.04f;
        if (Vector2.Dot(Beside(upper, 2), fore) <= 0)
            return [top, Point(limb, 1) + Beside(upper, 1), elbow + Beside(upper, 2) - upper * 12,
                elbow + Beside(between, 2) * 0.94f, elbow + Beside(fore, 2) * 1.04f + fore * 12, muscle, slender, end];
        var crook = elbow + Beside(between, 2) / Vector2.Dot(between, upper);
        return [top, Vector2.Lerp(top, crook, 0.5f) + Beside(upper, 1) * 0.1f, crook - upper * 8, crook - upper * 2,
            crook + fore * 2, crook + fore * 8, Vector2.Lerp(crook, end, 0.45f) + Beside(fore, 3) * 0.12f, slender, end];
    }

    /// <summary>Both edges, joined at the seam of the shoulder.</summary>
    /// <param name="hand">What leads from the end of one to the end of the other, if they aren't cut off there.</param>
    static string Outline(Limb limb, List<Vector2> outer, List<Vector2> inner, string? hand = null)
    {
        var side = Math.Sign(limb.Root.X);
        return $"{side * 60},293! {side * 75},301 {string.Join(' ', outer.Select(P))}{hand ?? $"! {P(inner[^1])}!"} " +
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
    /// <param name="palm">A hand may lie before the chest, beyond the seam.</param>
    static void Sewn(Sketch s, Limb limb, Action sleeve, bool palm = false)
    {
        var top = N(Math.Min(200, limb.Tip.Y - 100));
        var seam = $"59,{top}! 59,293! 62,326 58,360! {(palm ? "50,360! 50,330! -300,330!" : "-300,360!")} " +
            $"-300,1000! 500,1000! 500,{top}!";
        s.Within(Curve.Closed(limb.Root.X > 0 ? seam : Curve.Mirror(seam)), sleeve);
    }

    public static void Puff(Sketch s, Limb limb) => limb.On(s, 0, () =>
    {
        new Pieces(Palette.Main).Shape(Curve.Scallops("21,46! 24,58! 8,61! -8,61! -23,58! -20,46!", 0.24), 2)
            .Shape("2,-32! 22,-18 31,12 21,42! 0,46 -20,42! -24,14 -12,-10", 7)
            .Folds("12,42,1.6 17,26,2 17,10,0", "-2,44,1.6 -1,30,2 -3,16,0", "3,-28,1.6 11,-16,1.8 13,-4,0").Draw(s);
        new Pieces(Palette.Accent).Lock("-21,44,7 0,48,7 22,44,7", shade: 2).Draw(s, 3.6);
    });

    static void Pauldron(Sketch s, Limb limb) => limb.On(s, 0, () => new Pieces(Palette.Main)
        .Shape("-20,16! 25,10! 30,52! 6,50 -20,44!", 5).Border("32,48 6,46 -22,40", 4, Palette.Metal)
        .Shape("0,-36! 22,-26 33,0 38,28! 10,30 -22,22! -18,-8", 8).Light(Curve.Strand("4,-26,0 17,-16,6 23,6,0"))
        .Border("40,24 10,26 -24,18", 5, Palette.Metal).Buttons(Palette.Metal, 3.4, (-4, 4)).Draw(s));

    static Vector2 Point(Limb limb, double at) => Vector(limb.At(at));

    static Vector2 Vector(Spot at) => new((float)at.X, (float)at.Y);

    static string P(Vector2 point) => $"{N(point.X)},{N(point.Y)}";

    static void Letter(Sketch s) => s.At(19, 58, 0.84, 188, () =>
    {
        new Pieces(new Ramp("#fffefd", "#fff3df", "#e9cdb4", "#a57a6a")).Shape("-42,-27! 42,-27! 42,27! -42,27!", 4)
            .Folds("-42,-27,1 0,6,2 42,-27,1", "-42,27,0 -12,-4,1.2 -10,-2,0", "42,27,0 12,-4,1.2 10,-2,0").Draw(s);
        new Pieces(Palette.Accent).Shape("0,-9 10,1 0,11 -10,1", 2).Draw(s, 3);
        s.Spark(0, 1, 7, Palette.Metal.Light);
    });
}
