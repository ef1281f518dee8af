namespace Nivra.Content;

/// <summary>What the aides have in common: coats, paws, snouts. A face is drawn around the point between its eyes.</summary>
static class Critter
{
    public static readonly Ramp
        White = Ramp.Of("#fbf8ff"), Cream = Ramp.Of("#fff0d6"), Rose = Ramp.Of("#f48bb4"), Red = Ramp.Of("#e0524a"),
        Wood = Ramp.Of("#a9744d"), Steel = Ramp.Of("#c9d4f0"),
        Gold = new("#fff6cc", "#ffd268", "#dd9433", "#8a4f22"), Ember = new("#fff3b0", "#ffb347", "#f0692f", "#9c3322"),
        Paper = new("#ffffff", "#fff6e2", "#e4cdb8", "#8d6a5c");

    /// <summary>Fur that is lit from above and grows deeper towards the ground.</summary>
    public static Material Coat(string colour, double top = -140, double bottom = 0, double depth = 0.2)
    {
        var light = Ramp.Lightness(colour);
        return new(Ramp.Of(Ramp.Turn(colour, Math.Min(light + 0.05, 0.98), 0.95, 0)),
            Ramp.Of(Ramp.Turn(colour, light * (1 - depth), 1.1, 0.18)), top, bottom);
    }

    /// <summary>White has no colour to grow deeper, and takes that of the evening.</summary>
    public static Material Snow(double top, double bottom) => new(White, Ramp.Of("#c6cdf8"), top, bottom);

    /// <summary>The same for a head, which has its own light.</summary>
    public static Material Scalp(string colour, double depth = 0.14) => Coat(colour, -70, 66, depth);

    public static void Head(Sketch s, Material coat, string half, double tuft = 10) =>
        new Pieces(coat).Even(Curve.Tufts(half, tuft), 10).Gloss(7).Draw(s);

    /// <summary>Marks and muzzles, which lie on the fur without a contour.</summary>
    public static void Patch(Sketch s, string half, Ramp ramp) =>
        s.Fill(Curve.Even(half), s.Down(-20, 66, ramp.Ground, Mix(ramp.Ground, ramp.Shade, 0.55)));

    /// <summary>An arm or a leg from its joint to the paw.</summary>
    public static void Limb(Sketch s, Material coat, string spine) =>
        new Pieces(coat).Lock(Curve.Round(spine, end: true), shade: 5).Gloss(4).Draw(s);

    /// <summary>A foot seen from the front, with its toes.</summary>
    public static void Foot(Sketch s, Ramp coat, double x, double y, double size = 1, double turn = 0) =>
        s.At(x, y, size, turn, () => new Pieces(coat).Shape("-25,-7 -15,-21 0,-25 15,-21 25,-7 18,2 0,4 -18,2", 5).Gloss(4)
            .Folds("-8,-9,0 -9,-3,3 -8,3,0", "8,-9,0 9,-3,3 8,3,0").Draw(s));

    /// <summary>A paw that holds something.</summary>
    public static void Paw(Sketch s, Ramp coat, double x, double y, double size = 1, double turn = 0) =>
        s.At(x, y, size, turn, () => new Pieces(coat).Shape("-20,-4 -16,-20 0,-26 16,-20 20,-4 14,10 0,14 -14,10", 5).Gloss(4)
            .Folds("-7,-25,0 -7,-16,3.4 -6,-9,0", "7,-25,0 7,-16,3.4 6,-9,0").Draw(s, 5.6 / size));

    /// <summary>A sole with its pads.</summary>
    public static void Sole(Sketch s, Ramp coat, Ramp pad, double x, double y, double size, double turn) =>
        s.At(x, y, size, turn, () =>
    {
        new Pieces(coat).Shape("-22,6 -24,-10 -14,-24 0,-28 14,-24 24,-10 22,6 12,18 -12,18", 5).Gloss(4).Draw(s);
        s.Fill(Curve.Closed("-11,4 0,-6 11,4 8,12 0,10 -8,12"), pad.Ground);
        foreach (var (tx, ty) in ((int, int)[])[(-13, -8), (-5, -16), (5, -16), (13, -8)]) s.Oval(tx, ty, 3.8, 4.6, pad.Ground);
    });

    /// <summary>An ear that stands to the right of its root, lined with a lighter colour.</summary>
    public static void Ear(Sketch s, Material coat, string outer, string inner, Ramp lining)
    {
        new Pieces(coat).Shape(outer, 6).Gloss(4).Draw(s);
        s.Fill(Curve.Closed(inner), s.Down(-120, -40, lining.Ground, lining.Shade));
    }

    public static void Nose(Sketch s, double y, double r, string colour) => s
        .Fill(Curve.Closed($"{N(-r)},{N(y - r * 0.45)} 0,{N(y - r * 0.75)} {N(r)},{N(y - r * 0.45)} " +
            $"{N(r * 0.5)},{N(y + r * 0.4)} 0,{N(y + r * 0.75)} {N(-r * 0.5)},{N(y + r * 0.4)}"), colour)
        .Oval(-r * 0.3, y - r * 0.3, r * 0.36, r * 0.2, "#ffffff", 0.85);

    public static void Smile(Sketch s, double y, double r, string colour = Ink) =>
        s.Fill(Curve.Strand($"{N(-r * 1.4)},{N(y - 3)},0 {N(-r * 0.7)},{N(y + 4)},3 0,{N(y - 1)},3 " +
            $"{N(r * 0.7)},{N(y + 4)},3 {N(r * 1.4)},{N(y - 3)},0"), colour);

    /// <summary>An open mouth, from the line of its upper lip.</summary>
    public static void Laugh(Sketch s, double y, double wide, double high, bool fangs = false)
    {
        var mouth = Curve.Closed($"{N(-wide)},{N(y - 2)}! {N(-wide * 0.45)},{N(y + 2)} 0,{N(y - 1)} " +
            $"{N(wide * 0.45)},{N(y + 2)} {N(wide)},{N(y - 2)}! {N(wide * 0.72)},{N(y + high * 0.72)} 0,{N(y + high)} " +
            $"{N(-wide * 0.72)},{N(y + high * 0.72)}");
        s.Line(mouth, Ink, 4.6);
        s.Fill(mouth, "#5a1638");
        s.Within(mouth, () => s.Oval(0, y + high * 1.02, wide * 0.62, high * 0.5, "#ff8fa8"));
        if (!fangs) return;
        foreach (var side in (int[])[-1, 1])
            s.Fill(Polygon((side * wide * 0.72, y), (side * wide * 0.36, y + 1), (side * wide * 0.5, y + high * 0.46)),
                "#ffffff");
    }

    public static void Blush(Sketch s, double x, double y, double r = 13) => s.Both(() =>
        s.Oval(x, y, r, r * 0.62, "#ff7f9c", 0.5));

    public static void Whiskers(Sketch s, double x, double y, string colour = "#ffffff") => s.Both(() =>
    {
        foreach (var d in (int[])[-7, 0, 7])
            s.Fill(Curve.Strand($"{N(x)},{N(y + d * 0.5)},2.6 {N(x + 20)},{N(y + d * 0.9 - 2)},2 " +
                $"{N(x + 40)},{N(y + d * 1.8 - 1)},0"), colour, 0.9);
    });

    /// <summary>A wisp of steam or breath that rises from a point.</summary>
    public static void Steam(Sketch s, double x, double y, double size = 1) => s.At(x, y, size, () =>
    {
        s.Fill(Curve.Strand("0,0,0 -10,-18,8 6,-38,11 -6,-60,9 6,-82,0"), "#ffffff", 0.75);
        s.Fill(Curve.Strand("14,-12,0 8,-28,5 20,-44,7 12,-60,0"), "#ffffff", 0.55);
    });

    public static void Beak(Sketch s, double y, double size, Ramp ramp) => s.At(0, y, size, () =>
    {
        new Pieces(ramp).Shape("-11,4! 0,14 11,4! 6,20 0,24 -6,20", 2).Draw(s);
        new Pieces(ramp).Shape("-18,1! -10,-13 0,-18 10,-13 18,1! 7,7 0,16! -7,7", 4).Gloss(3).Draw(s);
    });

    /// <summary>The feet of a bird.</summary>
    public static void Claws(Sketch s, Ramp ramp) => s.Both(() =>
    {
        var claws = new Pieces(ramp);
        foreach (var x in (int[])[-14, 14, 0])
            claws.Lock(Curve.Round($"26,-16,9 {26 + x * 0.7},-2,11 {26 + x},5,10", end: true), shade: 2);
        claws.Draw(s);
    });

    /// <summary>Rows of small feathers on a breast.</summary>
    public static void Scales(Sketch s, Ramp ramp, double top, int rows)
    {
        const int Step = 20;
        for (var row = 0; row < rows; row++)
            for (var i = -1.0 + row % 2 * 0.5; i <= 1 - row % 2 * 0.5; i++)
                s.Fill(Curve.Strand($"{N(i * Step - 7)},{N(top + row * 17)},0 {N(i * Step)},{N(top + row * 17 + 7)},4 " +
                    $"{N(i * Step + 7)},{N(top + row * 17)},0"), ramp.Ground);
    }

    public static void Scarf(Sketch s, Ramp ramp, double x, double y) => s.At(x, y, () => new Pieces(ramp)
        .Shape("22,-2! 46,4 50,38 44,58! 36,50! 30,60! 22,50! 14,56! 18,24", 5).Folds("28,8,0 32,28,2.6 30,48,0")
        .Shape("-54,-16! 0,0 54,-16! 62,2 32,20 0,24 -32,20 -62,2", 6).Gloss(5).Folds("-46,2,0 0,14,2.6 46,2,0").Draw(s));

    /// <summary>A cap for the night that hangs down to the right.</summary>
    public static void NightCap(Sketch s, Ramp cloth, double x, double y) => s.At(x, y, () =>
    {
        new Pieces(cloth).Shape("-50,0! -40,-40 0,-62 50,-54 92,-14 100,24! 76,12 50,-6! 48,0!", 8).Gloss(6)
            .Folds("52,-8,0 46,-26,3 30,-40,0", "70,0,0 70,-16,2.6 60,-30,0").Draw(s);
        new Pieces(White).Shape("-58,2 -50,-12 0,-22 50,-12 58,2 48,10 0,0 -48,10", 5).Draw(s);
        Ornament.Bead(s, 98, 30, 11, White, 3);
    });
}
