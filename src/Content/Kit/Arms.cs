namespace Nivra.Content;

/// <summary>
/// Arms: what one does, combined with what is worn on it. A part is named ACTION-SLEEVE. The right arm is hers, so it is on the left.
/// </summary>
static class Arms
{
    static readonly Dictionary<string, Limb> Right = new()
    {
        ["letter"] = new([(-64, 326), (-88, 376), (-114, 438), (-142, 410), (-157, 364)], "translate(-160 352) rotate(158)", (s, skin) => Hands.Pinch(s, skin, () => Letter(s)), true),
        ["hold"] = new([(-64, 326), (-86, 380), (-104, 436), (-126, 432), (-148, 412)], "translate(-154 408) rotate(82)", Hands.Grip, true),
        ["low"] = new([(-64, 326), (-88, 382), (-104, 440), (-112, 494), (-118, 540)], "translate(-119 548) rotate(-38)", Hands.Grip),
        ["rest"] = new([(-64, 326), (-86, 378), (-102, 440), (-110, 494), (-114, 542)], "translate(-115 550) rotate(4)", Hands.Relaxed),
        ["fold"] = new([(-64, 326), (-88, 380), (-98, 438), (-66, 474), (-26, 496)], "translate(-18 500) rotate(-72)", Hands.Relaxed, true),
        ["wave"] = new([(-64, 326), (-92, 374), (-120, 428), (-146, 392), (-158, 340)], "translate(-160 330) rotate(166)", Hands.Open, true),
    };

    static readonly Dictionary<string, Limb> Left = new()
    {
        ["rest"] = new([(66, 326), (86, 376), (99, 440), (92, 492), (68, 540)], "translate(62 552) rotate(28) scale(-1 1)", Hands.Relaxed),
        ["hip"] = new([(66, 326), (98, 372), (126, 430), (102, 468), (72, 490)], "translate(64 494) rotate(66) scale(-1 1)", Hands.Relaxed, true),
        ["heart"] = new([(66, 326), (92, 378), (104, 436), (72, 424), (38, 396)], "translate(30 390) rotate(116) scale(-1 1)", Hands.Relaxed, true),
        ["fold"] = new([(66, 326), (90, 380), (98, 438), (64, 474), (26, 492)], "translate(18 496) rotate(74) scale(-1 1)", Hands.Relaxed, true),
        ["offer"] = new([(66, 326), (90, 378), (104, 436), (134, 428), (158, 404)], "translate(164 398) rotate(-128) scale(-1 1)", Hands.Open, true),
        ["guard"] = new([(66, 326), (92, 378), (106, 436), (108, 470), (92, 496)], "translate(88 502) rotate(30) scale(-1 1)", Hands.Grip, true),
    };

    static readonly Dictionary<string, Action<Sketch, Limb>> Sleeves = new()
    {
        ["cuffed"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Skin);
            Arm(s, limb, Palette.Main, 30, 35, 31, 30, 27);
            new Pieces(Palette.Second).Lock(limb.Band(3.45, 0.6, 33), shade: 5).Draw(s);
        },
        ["gloved"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Second);
            Arm(s, limb, Palette.Main, 30, 35, 31, 30, 27);
            new Pieces(Palette.Metal).Lock(limb.Band(3.66, 0.16, 31), shade: 2).Draw(s, 4);
        },
        ["bare"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Skin);
            Arm(s, limb, Palette.Skin, 26, 28, 24, 24, 17);
            new Pieces(Palette.Metal).Lock(limb.Band(3.5, 0.18, 22), shade: 2).Draw(s, 4);
        },
        ["puffed"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Skin);
            Arm(s, limb, Palette.Skin, 26, 28, 24, 24, 17);
            Puff(s, limb);
        },
        ["evening"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Second);
            Arm(s, limb, Palette.Skin, 26, 28, 24, 24, 17);
            new Pieces(Palette.Second).Lock(limb.Spine(limb.Bent ? 2 : 1.7, 27, 27, 20), shade: 5).Draw(s);
            Puff(s, limb);
        },
        ["rolled"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Skin);
            Arm(s, limb, Palette.Skin, 26, 28, 24, 24, 17);
            new Pieces(Palette.Main).Lock(limb.Spine(0, 30, 37) + " " + limb.Band(1.3, 0.3, 37), shade: 6).Draw(s);
            new Pieces(Palette.Second).Lock(limb.Band(1.4, 0.36, 39), shade: 4).Draw(s);
        },
        ["wide"] = (s, limb) =>
        {
            if (!limb.Bent)
            {
                Hand(s, limb, Palette.Skin);
                new Pieces(Palette.Main).Lock(limb.Spine(0, 30, 38, 48, 62) + " " + limb.Band(3.55, 0.2, 76), shade: 8)
                    .Within((sketch, _) =>
                    {
                        sketch.Fill(Curve.Strand(limb.Band(3.32, 0.2, 96)), Palette.Second.Line);
                        sketch.Fill(Curve.Strand(limb.Band(3.35, 0.14, 96)), Palette.Accent.Ground);
                    }).Draw(s);
                return;
            }
            // The open end hangs from the wrist, whichever way the arm points.
            var ((ex, ey), (wx, wy)) = (limb.At(2), limb.At(3.7));
            var length = Math.Sqrt((wx - ex) * (wx - ex) + (wy - ey) * (wy - ey));
            double nx = (wy - ey) / length, ny = -(wx - ex) / length, side = Math.Sign(wx - ex);
            if (ny > 0)
                (nx, ny) = (-nx, -ny);
            var hang = (X: ex + (wx - ex) * 0.72 + side * 6, Y: Math.Max(ey, wy) + 92);
            new Pieces(Palette.Second).Shape($"{P((wx, wy), nx * 16, ny * 16)}! {P((wx, wy), side * 12, 24)} {P(hang, side * 10, -8)} {P(hang, 0, 0)}! {P((wx, wy), -side * 14, 20)}", 0).Draw(s);
            Hand(s, limb, Palette.Skin);
            new Pieces(Palette.Main)
                .Lock(limb.Spine(0, 30, 38, 38), shade: 6)
                .Shape($"{P((ex, ey), nx * 18 - side * 10, ny * 18)} {P((wx, wy), nx * 17, ny * 17)}! {P((wx, wy), -nx * 12 - side * 3, -ny * 12)} {P(hang, -side * 8, -40)} {P(hang, 0, 0)}! {P(hang, -side * 26, 4)} {P((ex, ey), side * 2, 66)} {P((ex, ey), -side * 16, 24)}", 7)
                .Border($"{P((wx, wy), nx * 20, ny * 20)} {P((wx, wy), -nx * 12 - side * 6, -ny * 12)} {P(hang, -side * 11, -40)} {P(hang, -side * 3, 8)}", 7, Palette.Accent)
                .Draw(s);
        },
        ["plated"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Main);
            Arm(s, limb, Palette.Second, 28, 31, 27, 27, 22);
            new Pieces(Palette.Main).Lock(limb.Spine(2.45, 37, 32) + " " + limb.Band(3.7, 0.3, 26), shade: 6).Draw(s);
            new Pieces(Palette.Metal).Lock(limb.Band(2.42, 0.14, 39), shade: 2).Draw(s, 4.4);
            Pauldron(s, limb);
        },
        ["thick"] = (s, limb) =>
        {
            Hand(s, limb, Palette.Accent);
            Arm(s, limb, Palette.Main, 34, 42, 40, 40, 36);
            new Pieces(Palette.Second).Shape(Curve.Scallops(Ring(limb, 3.4, 4.1, 23), 0.22), 4).Draw(s);
        },
    };

    public static readonly Dictionary<string, Action<Sketch>> RightParts = Combine(Right), LeftParts = Combine(Left);

    static Dictionary<string, Action<Sketch>> Combine(Dictionary<string, Limb> limbs) => (
        from limb in limbs
        from sleeve in Sleeves
        select (Name: $"{limb.Key}-{sleeve.Key}", Draw: (Action<Sketch>)(s => sleeve.Value(s, limb.Value)))).ToDictionary(part => part.Name, part => part.Draw);

    static void Hand(Sketch s, Limb limb, Ramp ramp) => s.Group(limb.End, () => limb.Draw(s, ramp));

    static void Arm(Sketch s, Limb limb, Ramp ramp, double shoulder, double upper, double elbow, double fore, double wrist)
    {
        var arm = new Pieces(ramp);
        if (limb.Bent)
        {
            // Both halves end in a round elbow.
            var ((ax, ay), (ex, ey), (bx, by)) = (limb.Points[1], limb.Points[2], limb.Points[3]);
            arm.Lock(limb.Spine(0, shoulder, upper, elbow) + Round(ax, ay), shade: 6).Lock(Round(bx, by).Trim() + " " + limb.Spine(2, elbow, fore, wrist), shade: 6);
            string Round(double fromX, double fromY)
            {
                double dx = ex - fromX, dy = ey - fromY, reach = elbow * 0.3 / Math.Sqrt(dx * dx + dy * dy);
                return $" {Curve.Number(ex + dx * reach)},{Curve.Number(ey + dy * reach)},{Curve.Number(elbow * 0.5)}";
            }
        }
        else
            arm.Lock(limb.Spine(0, shoulder, upper, elbow, fore, wrist), shade: 6);
        arm.Draw(s);
    }

    static void Puff(Sketch s, Limb limb)
    {
        var side = Math.Sign(limb.Points[0].X);
        var (x, y) = limb.At(0.7);
        new Pieces(Palette.Main)
            .Shape($"{P((x, y), -side * 12, -46)}! {P((x, y), side * 18, -36)} {P((x, y), side * 32, -6)} {P((x, y), side * 24, 20)}! {P((x, y), 0, 30)} {P((x, y), -side * 22, 22)}! {P((x, y), -side * 27, -8)}", 7)
            .Folds($"{P((x, y), side * 16, 22)},0 {P((x, y), side * 14, 0)},2.2 {P((x, y), side * 4, -22)},0", $"{P((x, y), -side * 4, 26)},0 {P((x, y), -side * 4, 6)},2.2 {P((x, y), -side * 8, -14)},0")
            .Draw(s);
        new Pieces(Palette.Second).Shape($"{P((x, y), side * 25, 17)}! {P((x, y), 0, 27)} {P((x, y), -side * 23, 19)}! {P((x, y), -side * 21, 29)}! {P((x, y), 0, 37)} {P((x, y), side * 23, 27)}!", 3).Draw(s, 4.6);
    }

    static void Pauldron(Sketch s, Limb limb)
    {
        var side = Math.Sign(limb.Points[0].X);
        var at = limb.At(0.5);
        new Pieces(Palette.Main)
            .Shape($"{P(at, -side * 20, 8)}! {P(at, side * 6, 18)} {P(at, side * 32, 34)}! {P(at, side * 30, 52)} {P(at, side * 22, 62)}! {P(at, 0, 46)} {P(at, -side * 18, 40)}!", 5)
            .Border($"{P(at, side * 24, 58)} {P(at, 0, 42)} {P(at, -side * 20, 36)}", 5, Palette.Metal)
            .Shape($"{P(at, -side * 26, -26)}! {P(at, side * 4, -34)} {P(at, side * 34, -10)} {P(at, side * 42, 30)}! {P(at, side * 14, 24)} {P(at, -side * 22, 26)}! {P(at, -side * 28, 0)}", 7)
            .Border($"{P(at, side * 44, 26)} {P(at, side * 14, 20)} {P(at, -side * 24, 22)}", 6, Palette.Metal)
            .Draw(s);
    }

    /// <summary>The outline of a soft ring around a limb, for fur.</summary>
    static string Ring(Limb limb, double from, double to, double radius)
    {
        var ((ax, ay), (bx, by)) = (limb.At(from), limb.At(Math.Min(to, 4)));
        var length = Math.Sqrt((bx - ax) * (bx - ax) + (by - ay) * (by - ay));
        double dx = (bx - ax) / length, dy = (by - ay) / length, w = radius;
        string At(double along, double across) => $"{Curve.Number(ax + dx * along - dy * across)},{Curve.Number(ay + dy * along + dx * across)}!";
        return string.Join(' ', At(-4, -w), At(length * 0.5, -w - 3), At(length + 4, -w), At(length + 4, 0), At(length + 4, w), At(length * 0.5, w + 3), At(-4, w), At(-4, 0), At(-4, -w));
    }

    static string P((double X, double Y) at, double dx, double dy) => $"{Curve.Number(at.X + dx)},{Curve.Number(at.Y + dy)}";

    static void Letter(Sketch s) => s.Group("translate(4 50) rotate(186)", () =>
    {
        new Pieces(new Ramp("#fffefd", "#fff3df", "#e9cdb4", "#a57a6a")).Shape("-42,-27! 42,-27! 42,27! -42,27!", 4)
            .Folds("-42,-27,1 0,6,2 42,-27,1", "-42,27,0 -12,-4,1.2 -10,-2,0", "42,27,0 12,-4,1.2 10,-2,0").Draw(s);
        new Pieces(Palette.Accent).Shape("-8,-3 0,-9 8,-3 8,6 0,12 -8,6", 2).Draw(s, 3);
    });
}
