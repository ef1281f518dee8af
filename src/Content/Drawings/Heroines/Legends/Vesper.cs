/*
 * Paints an evening gown with its train, feathers and boa, a staff with a ringed head, and a halo
 * made of a crescent and music notes. Own offers the methods as delegates for its holder to call
 * with a Sketch, and with a Limb for the sleeve. EveningStar is the shared ornament, drawn around
 * 0,0 and placed on gown and crown with At. Layers follow the order of calls: frills come before
 * the cloth that hides their upper edge, and jewels after the roots they cover.
 */
namespace Nivra.Content.Legendary;

using static Palette;

/// <summary>The diva: a gown of the evening sky lit like a stage, a boa, and the moon for a stave.</summary>
static class Vesper
{
    static readonly Ramp Glass = new("#ffffff", "#d8ecff", "#a0a8f5", "#5a58b8"), Rose = Ramp.Of("#ff8fc0"),
        Boa = Ramp.Of("#f6ecff");

    public static readonly Regalia Own = new(Nimbus, Outfit, Collar, Crown, Sleeve, Weapon, Cloak: Train);

    static void Nimbus(Sketch s)
    {
        s.Pane(170, "#241a68", "#6a48d0");
        // The five lines lie 9 apart, from 134 to 170, and the last falls on the edge of the pane.
        for (var i = 0; i < 5; i++) s.Line(Disc(0, 0, 134 + i * 9), "#fff0c0", 1.3, 0.9);
        s.Group("rotate(24)", () =>
            s.Fill("M40-176A180 180 0 1 0 40 176C-176 160-176-160 40-176Z", s.Across(-180, 40, "#fffbe0", "#ffd86a")));
        // At only moves a note and doesn't turn it, so the notes stay upright around the curve,
        // which Around would not give.
        foreach (var (r, turn) in ((int, int)[])[(150, 48), (136, 70), (158, 92), (142, 114)])
            s.At(Polar(r, turn).X, Polar(r, turn).Y, () => s.Oval(0, 0, 9, 6.4, "#fffbe0", 1, -24)
                .Line("M8-2V-32q4 10 13 13", "#fffbe0", 2.8));
    }

    static void Train(Sketch s)
    {
        // The frill goes under the skirt drawn next. Its ends at 226 match the skirt's half width
        // at the hem, so change both together.
        s.Frill("-226,1090 -110,1128 0,1134 110,1128 226,1090", 48, Rose, Metal);
        new Pieces(new Material(Second, Rose, 560, 1200)).Skirt(470, 46, 1100, 226, 8, depth: 40).Starry(700, 1130, 50).Draw(s);
    }

    static void Outfit(Sketch s)
    {
        // The slanting edge of the overskirt. The frill, the beads and the lights read it from
        // here, but the outline below repeats its points with corner marks of its own and must be
        // changed by hand to match.
        const string Sweep = "-150,1080 -84,960 -20,790 50,690 108,660";
        s.Frill("-140,1090 -70,980 -6,820 56,724 116,700", 60, Rose, Metal);
        s.Frill(Sweep, 50, Second, Metal);
        new Pieces(new Material(Main, Second, 600, 1100))
            .Shape("-44,466! -78,580 -108,780 -176,1070! -150,1080! -84,960 -20,790 50,690 108,660! 76,560 44,466!", 9)
            .Shadow("-130,1040! -80,760 30,500! -40,740", "-20,780! 20,620 40,500! 50,600 40,700!").Starry(500, 1060, 110)
            .Draw(s);
        s.Beads(Sweep, 3, Metal);
        // Nine places are spread along the edge, and the glow is drawn before the spark so that
        // the spark stays sharp.
        foreach (var (x, y) in Curve.Spread(Sweep, 9)) s.Light(x, y, 24, "#ffe9a0", 0.8).Spark(x, y, 11, "#ffffff");
        new Pieces(Main).Even("0,352! 26,328 62,334! 62,384 50,424 42,468! 0,494!", 8).Shadow(Outfits.Bust).Starry(350, 480, 70)
            .Edged(4, Metal).Within((k, _) => k.Both(() => k.Line(Curve.Open("34,330 26,400 10,484"), Metal.Ground, 1.6)))
            .Draw(s);
        s.Beads("-48,478 -10,540 50,500", 2.6, Finery.Pearl);
        s.Beads("-60,520 -6,580 52,504", 2.6, Finery.Pearl);
        s.At(46, 490, 0.8, () => EveningStar(s));
        s.At(0, 362, 0.44, () => EveningStar(s));
    }

    static void Collar(Sketch s)
    {
        new Pieces(Main).Shape("-17,252! 0,260 17,252! 18,266! 0,275 -18,266!", 3).Edged(1.6, Metal).Draw(s, 4);
        s.Beads("-26,278 -16,296 0,302 16,296 26,278", 2.2, Metal);
        // Crystals hang from the bead string, so their height follows it: 16 / 3 is 5 in whole
        // numbers, which gives 297 at the sides and 302 in the middle. A turn of 180 - x points
        // them down and leans the outer two outwards.
        foreach (var x in (int[])[-16, 0, 16]) s.Crystal(x, 302 - Math.Abs(x) / 3, x == 0 ? 26 : 18, 180 - x, Glass, 0.24);
        s.Both(() =>
        {
            // Five plumes fan out from one root, 27 degrees apart, and the fur drawn after them
            // covers it.
            for (var i = 0; i < 5; i++) s.Leaf(72, 330, 66 - i * 3, -150 + i * 27, Boa, Rose, 0.16);
            s.Fur("58,336 76,334 94,350", 13, Boa);
        });
    }

    static void Crown(Sketch s)
    {
        // Not mirrored, so the feathers stand on one side only. The jewel at 70,48 comes later to
        // cover their quills.
        for (var i = 0; i < 3; i++) Crowns.Feather(s, 66, 44, 1 - i * 0.14, 4 + i * 30, i == 1 ? Rose : Second);
        s.Beads("-78,58 -40,30 0,34 40,30 78,58", 2.6, Finery.Pearl);
        s.Both(() =>
        {
            // Counting starts at 1 because the middle belongs to the star below; at 0 the two
            // mirrored crystals would fall on each other.
            for (var i = 1; i < 4; i++) s.Crystal(i * 17, 28, 44 - i * 8, i * 13, Glass);
            s.Line("M73 138v18", Metal.Ground, 2);
            Cloth.Star(s, 73, 164, 9, Metal);
        });
        s.Jewel(70, 48, 9, Rose);
        s.At(0, 22, () => EveningStar(s));
    }

    static void Sleeve(Sketch s, Limb arm)
    {
        // The arm is first drawn in Main as a glove, then Skin is laid over its upper part, and
        // the ring at 1.22 to 1.38 hides where they meet. The order can't be changed.
        var glove = Arms.Bare(s, arm, Main);
        Arms.Short(s, arm, Skin, 17.4);
        glove.Ring(s, 1.22, 1.38, Metal, 2.4);
        s.Beads(glove.Around(3.7), 2.8, Finery.Pearl);
    }

    static void Weapon(Sketch s)
    {
        s.Light(0, -160, 100, "#e6e0ff", 0.7);
        Weapons.Shaft(s, -100, 740, 8, Metal);
        // The foot starts at 700 and goes past the shaft's end at 740, covering it.
        new Pieces(Metal).Even("0,700 7,706 14,740 46,760! 0,768", 4).Draw(s, 4.6);
        new Pieces(Rose).Lock("0,-90,6 -30,-40,14 -14,40,5 -40,110,14 -20,190,0", shade: 2).Draw(s, 3.6);
        s.At(0, -160, () =>
        {
            // The crystals stand with their feet at radius 52, where the thick ring drawn next
            // runs over them.
            s.Around(8, i => s.Crystal(0, -52, i % 2 == 0 ? 34 : 20, 0, Glass, 0.22));
            s.Line(Star(0, 0, 52, 45, 4, 0.4), Metal.Light, 1.6).Rod(Disc(0, 0, 52), Metal, 7);
            new Pieces(Glass).Add(Box(-21, -36, 42, 72, 20), 6)
                .Folds([.. Enumerable.Range(0, 4).Select(i => $"-20,{i * 9 - 24},1.4 20,{i * 9 - 24},1.4")])
                .Border("-24,12 0,15 24,12", 7, Metal).Draw(s, 4.4);
            s.Spark(-12, -24, 14, "#ffffff");
        });
        // The bow covers the gap between the ring, which ends near -104, and the top of the shaft
        // at -100.
        Cloth.Bow(s, 0, -84, 0.6, Rose);
    }

    static void EveningStar(Sketch s)
    {
        s.Light(0, 0, 54, "#fffbe0", 0.8);
        // Two stars of four points, the small one turned 45 degrees, make eight rays. In switches
        // the ramp for what is added after it, so only the upright star is in pearl.
        new Pieces(Metal).Add(Star(0, 0, 25, 45, 4, 0.34), 1).In(Finery.Pearl).Add(Star(0, 0, 42, 0, 4, 0.22), 2).Draw(s, 3.6);
        s.Jewel(0, 0, 5, Second);
    }
}
