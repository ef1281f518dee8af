/*
 * Draws a legendary heroine of sky, cloud and harbour on a Sketch. Own collects the methods as
 * delegates, and Legends.Beside lists each part under her name. A pattern returns throughout:
 * shapes or hanging drops are drawn first and a strip of white fur afterwards, as a cloud that
 * hides their ends. Sun and Bell are small motifs drawn round or below 0,0, which the callers
 * place and scale with At.
 */
namespace Nivra.Content.Legendary;

using static Palette;

/// <summary>
/// The harbour's priestess: tiers of sky hemmed with cloud, a rainbow, and a staff at which a small ship is moored.
/// </summary>
static class Nuvola
{
    static readonly Ramp Day = Ramp.Of("#7fbcff"), Dawn = Ramp.Of("#ffc0dc"), Dusk = Ramp.Of("#a898f5"),
        Sail = Ramp.Of("#f0605a"),
        Rain = new("#ffffff", "#8fd8ff", "#4a9cee", "#2c5aa8");

    public static readonly Regalia Own = new(Nimbus, Outfit, Collar, Crown, Sleeve, Weapon, Cloak: Stole);

    static void Nimbus(Sketch s)
    {
        s.Pane(150, "#3f80e8", "#7fc0ff");
        // Half circles round 0,20, one inside the other: i 0 starts at -192 with radius 192 and
        // spans 384, i 5 starts at -142 with radius 142. Lines of 10.6 at a step of 10 overlap
        // slightly, so no gap shows. The fur then covers the feet of the bow.
        foreach (var (i, colour) in ((string[])["#ff9fb8", "#ffcf8f", "#fff3a0", "#a0f0c0", "#8fd0ff", "#c0a8ff"]).Index())
            s.Line($"M{i * 10 - 192} 20a{192 - i * 10} {192 - i * 10} 0 1 1 {384 - i * 20} 0", colour, 10.6);
        s.Both(() => s.Fur("140,36 176,24 212,38", 24, Guards.Snow));
    }

    /// <summary>It doesn't touch the ground either.</summary>
    static void Stole(Sketch s) => s.Both(() =>
    {
        new Pieces(new Material(Dawn, Metal, 480, 900))
            .Lock("40,440,20 150,520,40 206,620,14 170,720,38 206,820,16 250,850,30 262,800,0", 0.1, 0.5).Edged(2, Cloth.Linen)
            .Draw(s, 4);
    });

    static void Outfit(Sketch s)
    {
        // Longest tier first, so each shorter one falls over it. The sizes are ints and the
        // divisions below drop fractions: half widths 186, 146 and 104 give 8, 6 and 4 drops and
        // fur of 25, 22 and 19.
        foreach (var (bottom, hem, sky) in ((int, int, Ramp)[])[(1030, 186, Dusk), (840, 146, Day), (650, 104, Main)])
        {
            new Pieces(new Material(bottom > 1000 ? Dawn : Second, sky, bottom - 260, bottom - 20))
                .Skirt(440, 44, bottom, hem, 6, depth: 30)
                .Starry(bottom - 130, bottom, 26, "#ffffff").Draw(s);
            var line = $"{-hem},{bottom} {-hem / 2},{bottom + 26} 0,{bottom + 34} {hem / 2},{bottom + 26} {hem},{bottom}";
            foreach (var (i, (x, y)) in Curve.Spread(line, hem / 22).Index()) s.Drop(x, y, 30 + i % 2 * 20, 5, Rain);
            s.Fur(line, 12 + hem / 14, Guards.Snow);
        }
        new Pieces(Second).Shape(Outfits.Bodice, 8).Shadow(Outfits.Bust).Draw(s);
        new Pieces(Day).Even("0,420 54,408! 46,464! 0,476", 5).Edged(3.4, Metal).Draw(s, 4.6);
        // The anchor is one path of relative moves: after the stem and crossbar the pen stands at
        // -13,566, and the curve ends at 13,566, so it stays centred.
        new Pieces(Day).Even("0,460 17,460! 24,590! 0,622!", 4).Edged(3.4, Metal)
            .Within((k, _) => k.Line("M0 530v50m-9-40h18m-22 26q13 24 26 0", Metal.Ground, 3.4)).Draw(s, 4.6);
        s.At(0, 444, 0.8, () => Sun(s));
    }

    static void Collar(Sketch s)
    {
        s.Both(() =>
        {
            new Pieces(new Material(Main, Day, 280, 380)).Shape("18,262! 54,282 86,302 110,356! 60,372 24,352 2,296!", 6)
                .Edged(3.4, Metal).Draw(s, 4.6);
            s.Fur("108,358 70,372 34,362", 10, Guards.Snow);
        });
        Cloth.Bow(s, 0, 298, 0.8, Dawn);
        s.At(0, 300, 0.5, () => Bell(s));
    }

    static void Crown(Sketch s)
    {
        s.Beads("-82,50 -44,30 0,26 44,30 82,50", 2.6, Metal);
        // Lengths alternate between 6 and 14.
        foreach (var (i, (x, y)) in Curve.Spread("-62,38 0,26 62,38", 5).Index()) s.Drop(x, y, 6 + i % 2 * 8, 4.4, Rain);
        s.Both(() =>
        {
            for (var i = 0; i < 3; i++) s.Leaf(84, 50, 56 - i * 8, -150 + i * 28, Day, Cloth.Linen);
            s.Jewel(84, 50, 7, Dawn);
        });
        s.At(0, -6, 1.05, () => Sun(s));
    }

    static void Sleeve(Sketch s, Limb arm)
    {
        // The opening is known only inside Bell's callback, so it is kept here for the fur. This
        // relies on Bell running the callback before it returns.
        var rim = "";
        var (x, y) = Arms.Bell(s, arm, new(Second, Day, 380, 580), 64, (cloth, opening) =>
            cloth.Border(rim = opening, 30, Metal));
        s.Drop(x, y, 20, 5, Rain);
        s.Fur(rim, 10, Guards.Snow);
    }

    static void Weapon(Sketch s) => s.Group("rotate(-4)", () =>
    {
        Weapons.Shaft(s, -190, 740, 9, Second);
        // The marks run from y -160 to 680, within the shaft's -190 to 740.
        s.Line(Many(31, i => $"M-4 {-160 + i * 28}l8-9"), Day.Ground, 4);
        // The ring of radius 66 round y -256 ends at -190, exactly where the shaft begins; move
        // them together.
        s.At(0, -256, () =>
        {
            s.Pane(66, "#7fc0ff", "#d8f0ff");
            s.Rod(Disc(0, 0, 66), Metal, 8);
            // In changes the colours for the shapes added after it: red sail, linen sail, brown
            // hull.
            new Pieces(Sail).Shape("2,-48! 30,-24 34,6! 2,4!", 3).In(Cloth.Linen).Shape("-4,-38! -4,4! -32,6! -22,-16", 2)
                .In(Ramp.Of("#b8743f")).Shape("-40,12! 42,10! 26,32! -26,32!", 3).Draw(s, 4);
            s.Both(() =>
            {
                s.Beads("56,50 58,70 58,84", 1.8, Metal);
                s.At(58, 84, 0.5, () => Bell(s));
            });
            s.Fur("-58,44 0,54 58,44", 17, Guards.Snow);
            Cloth.Star(s, 0, -78, 14, Metal);
        });
    });

    static void Sun(Sketch s)
    {
        new Pieces(Metal).Add(Star(0, 0, 34, 0, 10, 0.62), 2).Draw(s, 4);
        s.Jewel(0, 0, 12, Rain);
    }

    /// <summary>
    /// The clapper is added first, so the bell covers its upper half. Both callers draw it at half
    /// size.
    /// </summary>
    static void Bell(Sketch s) => new Pieces(Metal).Add(Disc(0, 50, 8), 2).Even("0,0 16,8 20,32 30,46! 0,50", 5).Draw(s, 7);
}
