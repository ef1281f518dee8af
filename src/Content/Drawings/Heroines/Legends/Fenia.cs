/*
 * Draws what one legendary heroine wears and carries, as vector shapes put on a Sketch. Own hands
 * the methods over as delegates in a Regalia, and Legends.Beside lists them under her name, layer
 * by layer. The methods paint from back to front, so the order of statements decides what covers
 * what, and shapes gathered in a Pieces reach the sketch only at Draw. Eye is a shared motif:
 * Tail, Outfit and Weapon place it with At, so a change to it shows in all three.
 */
namespace Nivra.Content.Legendary;

using static Palette;

/// <summary>
/// The phoenix of the hot springs: a skirt of tail feathers, a fan of embers, and a flame for each of eleven lives.
/// </summary>
static class Fenia
{
    static readonly Ramp Jade = Ramp.Of("#3fc0a8"), Flame = new("#fffbe0", "#ffd45c", "#ff9a3d", "#c2472e");

    /// <summary>
    /// Guard and Footwear stay null, and Beside skips a null part, so those layers get no entry
    /// under her name. Cloak has to be named because Guard stands before it in the record.
    /// </summary>
    public static readonly Regalia Own = new(Nimbus, Outfit, Collar, Crown, Sleeve, Weapon, Cloak: Tail, Wings: Wings);

    static void Nimbus(Sketch s)
    {
        s.Pane(134, "#a01f48", "#f2603a");
        s.Hoop(134, "#ffe9a8");
        s.Line(Disc(0, 0, 122), "#ffe9a8", 1.4);
        // With i from -5 to 5 the flames stand at -115 to 115 degrees, 0 being the top, which
        // leaves the lowest 130 degrees open.
        for (var i = -5; i <= 5; i++) Crowns.Fire(s, Polar(140, i * 23).X, Polar(140, i * 23).Y + 10, 0.66);
    }

    static void Wings(Sketch s) => s.Both(() => s.At(40, 400, () =>
    {
        // The feathers share one pivot and turn from 52 to -39 degrees in steps of 13, while their
        // last x grows from 172 to 270.
        for (var i = 0; i < 8; i++)
            s.Group($"rotate({52 - i * 13})", () => new Pieces(new Material(Flame, Accent, -70, 10))
                .Lock($"0,0,14 {80 + i * 6},6,36 {140 + i * 11},-12,26 {172 + i * 14},-58,0", 0.3, 0.8, 5).Draw(s, 4.4));
        for (var i = 0; i < 7; i++) s.Leaf(0, 0, 112 + i * 8, -48 - i * 16, Accent, Flame, 0.13);
    }));

    static void Tail(Sketch s) => s.Both(() =>
    {
        // The end of a spine and the place of its eye belong together: this one ends at 212,830
        // and the eye hangs from 209,826, hiding the tip.
        Plume("40,520,8 146,660,20 184,780,14 212,830,6", 209, 826, -40);
        Plume("40,560,8 150,800,22 190,950,14 226,1010,6", 222, 1004, -34);

        void Plume(string spine, int x, int y, int turn)
        {
            new Pieces(new Material(Accent, Flame, 560, 1000)).Lock(spine, 0.3, 0.7).Draw(s, 4.4);
            s.At(x, y, 0.9, turn, () => Eye(s));
        }
    });

    static void Outfit(Sketch s)
    {
        // Bottom, half width and depth (1128, 190, 34) are the same as those of the skirt below,
        // so change them in both.
        Cloth.Petticoat(s, 1128, 190, 5, 34);
        new Pieces(new Material(Second, Accent, 500, 1140))
            .Skirt(392, 60, 1128, 190, 8, sway: 5, depth: 34, border: Metal, width: 8, lift: 6)
            .Stitched("-170,1110 5,1138 180,1110", 9, _ => s.Fill(
                Curve.Closed("-20,0! -16,-26 -2,-44 -6,-80! 12,-52 10,-30! 20,-40! 20,0!"),
                    s.Down(-80, 0, Flame.Light, Flame.Shade))).Draw(s);
        foreach (var (x, y) in (Spot[])[(-128, 850), (132, 850), (-50, 920), (54, 920), (-92, 690), (94, 690), (0, 750)])
        {
            // For -128,850 the feather runs from -53.76,400 through -92.16,625 to -128,870. Its
            // eye is then hung from y 850, over the last 20 units.
            new Pieces(new Material(Main, Flame, 480, y + 40))
                .Lock($"{N(x * 0.42)},400,22 {N(x * 0.72)},{N(y * 0.5 + 200)},36 {N(x)},{N(y + 20)},22", shade: 5)
                .Folds($"{N(x * 0.5)},440,0 {N(x * 0.72)},{N(y * 0.5 + 200)},1.6 {N(x)},{N(y)},1").Draw(s, 4);
            s.At(x, y, 1, -x / 14, () => Eye(s));
        }
        // Hides the upper ends of the feathers, which start at y 400.
        new Pieces(Accent).Even("0,390 64,386! 68,424! 0,436", 4).Edged(3, Metal)
            .Stitched("-50,412 0,420 50,412", 6, _ => s.Spark(0, 0, 6, Metal.Ground)).Draw(s, 4.6);
        // The two collar borders are not mirrored: the right one is drawn second and runs on to
        // -30,372, so it laps over the left one, which stops at 8,334.
        new Pieces(Main).Even("0,310! 20,268! 36,276 62,292 74,310! 66,350 67,390! 30,404 0,398", 8)
            .Within((k, _) => k.Both(() => k.Scroll(30, 392, 0.9, 0, Metal.Shade)))
            .Border("-28,266 -4,316 8,334", 17, Accent).Border("28,266 4,316 -18,350 -30,372", 17, Accent)
            .Stitched("28,272 4,316 -18,350 -28,368", 6, _ => s.Spark(0, 0, 4.6, Metal.Ground))
            .Border("-21,266 0,311", 5, Cloth.Linen).Border("21,266 0,311 -14,332", 5, Cloth.Linen).Draw(s);
    }

    /// <summary>The ribbon of her jacket, and the pendant of jade that hangs on it.</summary>
    static void Collar(Sketch s)
    {
        s.Beads("4,376 0,410 -4,452", 2.2, Metal);
        foreach (var (x, ramp) in ((int, Ramp)[])[(-17, Jade), (9, Metal), (-4, Accent)]) s.Tassel(x, 470, 74, ramp);
        s.Jewel(-4, 458, 11, Jade);
        new Pieces(Accent).Lock("16,372,11 34,420,15 38,500,17 54,548,15", shade: 3).Edged(1.6, Metal)
            .Shape("12,364! -12,352 -38,354! -40,374! -14,378 12,376!", 3).Edged(1.6, Metal).Draw(s, 4.4);
        s.Jewel(14, 370, 6, Jade);
    }

    static void Crown(Sketch s)
    {
        s.Rod("M70 138L140 112", Metal, 6);
        // Each drop is 12 further right and 5 higher, which follows the slope of the rod; if the
        // rod moves, these have to move too.
        foreach (var i in (int[])[0, 1, 2]) s.Drop(112 + i * 12, 124 - i * 5, 18 + i % 2 * 18, 4.4, i == 1 ? Jade : Accent);
        for (var i = 0; i < 4; i++) s.Leaf(72, 66, 78 - i * 8, -166 + i * 24, Accent, Flame, 0.14);
        Crowns.Flower(s, 78, 76, 16, Cloth.Linen);
        Crowns.Flower(s, 138, 110, 11, Accent);
        s.Both(() =>
        {
            for (var i = 0; i < 3; i++) s.Leaf(4, 20, 56 - i * 4, -92 - i * 24, Metal, Flame, 0.15);
        });
        new Pieces(Metal).Even("0,-46! 9,-22 7,-4 14,14 0,32!", 3).Draw(s, 4.4);
        s.Jewel(0, 12, 7, Accent);
        s.Drop(-72, 138, 6, 4.6, Jade);
    }

    /// <summary>With the stripes of a holiday.</summary>
    static void Sleeve(Sketch s, Limb arm) => Arms.Bell(s, arm, Main, 62, (cloth, opening) => cloth.Border(opening, 74, Flame)
        .Border(opening, 58, Jade).Border(opening, 44, Second).Border(opening, 28, Accent).Border(opening, 6, Metal));

    static void Weapon(Sketch s) => s.At(0, 0, 0.88, -16, () =>
    {
        s.Light(0, -90, 130, "#ffb04a", 0.6);
        // Eye hangs downwards, so 180 turns it upright. The outer feathers come first and the
        // middle one last, on top.
        foreach (var turn in (int[])[-60, 60, -40, 40, -20, 20, 0])
            s.Group($"rotate({180 + turn})", () => s.At(0, 62, 1.05, () => Eye(s)));
        // The folds end at -40 to 40 degrees in steps of 20, in line with the five inner feathers,
        // and the fan covers the roots of the feathers.
        new Pieces(Main).Even("0,-84 40,-72 68,-42! 0,6!", 4)
            .Folds([.. Enumerable.Range(-2, 5).Select(i => $"0,4,1 {P(Polar(84, i * 20))},1.6")])
            .Border("-68,-42 -40,-72 0,-84 40,-72 68,-42", 14, Metal).Draw(s, 4.4);
        // The 20 degrees work against the -16 of the whole weapon, so the tassel hangs almost
        // straight.
        s.At(0, 22, 1, 20, () => s.Tassel(0, 0, 60, Jade));
        s.Glimmer(3, 7, 0, -170, 70, 30, "#ffd45c", 2.4);
    });

    /// <summary>The end of a tail feather, hanging from 0,0.</summary>
    static void Eye(Sketch s)
    {
        new Pieces(new Material(Flame, Accent, 10, 100)).Even("0,-6! 18,16 26,44 22,64! 14,62! 10,82 0,104!", 4).Draw(s, 4);
        s.Fill(Curve.Even("0,14! 14,40 0,62"), Accent.Shade).Fill(Curve.Even("0,26! 9,42 0,55"), Jade.Ground)
            .Oval(-2, 42, 3, 4, "#ffffff");
    }
}
