/*
 * Draws a legendary heroine in fur and ice on a Sketch. Own passes the methods on as delegates,
 * and Legends.Beside offers each part under her name in its layer. Within a method, crystals and
 * cloth mostly come first, and the fur, bands or gems that hide their roots and edges come after,
 * so the statements can't be reordered freely. Flake is the small helper for snowflakes on cape,
 * armour and boots.
 */
namespace Nivra.Content.Legendary;

using static Palette;

/// <summary>The commander of the pass: fur, frost and icicles, and a snow rabbit that she knows nothing about.</summary>
static class Isaura
{
    static readonly Ramp Ice = new("#ffffff", "#aee6ff", "#62aeee", "#3c62a8");

    public static readonly Regalia Own = new(Nimbus, Outfit, Collar, Crown, Sleeve, Weapon, Cloak: Cape, Footwear: Greave);

    static void Nimbus(Sketch s)
    {
        // Six points with an inner ratio of 0.866, the cosine of 30 degrees, put the inner corners
        // on the straight line between the points, so this star is a regular hexagon.
        s.Fill(Star(0, 0, 158, 0, 6, 0.866), s.Glow(0, 0, 158, "0.45 #2a48a8 0.94", "1 #6ab4f5 0.94"))
            .Line(Star(0, 0, 158, 0, 6, 0.866), "#e6f6ff", 2.4);
        s.Around(6, _ =>
        {
            s.Both(() => s.Crystal(0, -128, 46, 52, Ice));
            s.Crystal(0, -100, 112, 0, Ice, 0.11);
        });
        // The start of 30 is half of the 60-degree step, which sets the sparks between the
        // crystals.
        s.Around(6, _ => s.Spark(0, -156, 13, "#ffffff"), 30);
    }

    static void Cape(Sketch s)
    {
        // The cape's outline and the fur along its lower edge both use Hem, so the fur follows
        // when the hem is changed.
        const string Hem = "-226,1040! -120,1078 0,1084 120,1078 226,1036!";
        // The flakes alternate: an even i gives one of radius 16 on the line, an odd i one of
        // radius 22, 40 units higher.
        new Pieces(new Material(Second, Ice, 500, 1300)).Shape($"-60,292! -116,380 -160,660 {Hem} 164,660 116,380 60,292!", 9)
            .Shadow("-60,320! -90,700 -70,1090! 70,1090! 90,700 60,320!")
            .Stitched("-180,970 0,1010 184,966", 7, i => Flake(s, 0, i % 2 * -40, 16 + i % 2 * 6, "#ffffff")).Draw(s);
        s.Fur(Hem, 24, Guards.Snow);
        s.Both(() => s.Fur("104,350 138,520 170,740 222,1020", 15, Guards.Snow));
        s.At(196, 1190, 1.1, () => Collars.SnowRabbit(s));
    }

    static void Outfit(Sketch s)
    {
        new Pieces(Second).Skirt(470, 46, 690, 96, 8, border: Main, width: 4, lift: 8).Draw(s);
        s.Both(() =>
        {
            new Pieces(new Material(Main, Ice, 560, 960))
                .Shape("16,478! 46,466! 88,600 132,830! 108,806! 98,890! 76,820! 58,850! 44,640", 8)
                .Edged(4, Second).Within((k, _) => Flake(k, 84, 750, 20, Second.Ground)).Draw(s);
            // Icicles from long to short, 130 down to 82, turning from 158 to 176 degrees, where
            // 180 points straight down. The belt drawn later covers their roots.
            for (var i = 0; i < 4; i++) s.Crystal(50 - i * 10, 476 + i * 3, 130 - i * 16, 158 + i * 6, Ice, 0.11);
        });
        new Pieces(Second).Shape(Outfits.Bodice, 8).Buttons(Metal, 3, (-14, 444), (14, 444)).Draw(s);
        new Pieces(Main).Even("0,306 46,290! 63,318 67,380! 52,414! 0,444!", 8).Shadow("0,310! 0,444! 52,414! 67,380! 20,392!")
            .Edged(4, Metal).Within((k, _) => Flake(k, 0, 380, 30, Second.Ground)).Draw(s);
        new Pieces(Main).Even("0,466 46,456! 50,478! 0,492", 4).Edged(2.4, Metal).Draw(s, 4.4);
        Collars.Gem(s, 0, 478, 12, Ice);
        Collars.Gem(s, 0, 380, 7, Ice);
    }

    static void Collar(Sketch s)
    {
        new Pieces(Second).Even("0,262 20,248! 26,290! 0,312", 3).Edged(2.4, Metal).Draw(s, 4.4);
        s.Both(() =>
        {
            // Three crystals a side, shorter and leaning further out each time (22, 48, 74
            // degrees). The fur goes on afterwards to cover where they start.
            for (var i = 0; i < 3; i++) s.Crystal(78 + i * 8, 296 + i * 8, 74 - i * 10, 22 + i * 26, Ice);
            s.Fur("108,336 82,326 56,324", 17, Guards.Snow);
            s.Fur("96,308 72,290 46,284 32,304", 18, Guards.Snow);
        });
        s.Beads("-26,318 0,338 26,318", 2.4, Metal);
        s.Both(() => s.Jewel(26, 316, 6, Ice));
    }

    static void Crown(Sketch s)
    {
        s.Both(() =>
        {
            foreach (var (x, y, length, turn) in
                ((int, int, int, int)[])[(70, 50, 44, 56), (56, 34, 62, 34), (38, 26, 52, 20), (20, 26, 76, 10)])
                s.Crystal(x, y, length, turn, Ice);
            s.Drop(78, 60, 22, 4.4, Ice);
        });
        s.Crystal(0, 30, 104, 0, Ice, 0.13);
        // Has to follow the crystals, since the band hides their lower ends.
        new Pieces(Metal).Even("0,22! 36,20 78,46! 76,58! 36,34 0,46!", 3).Draw(s, 4.4);
        Collars.Gem(s, 0, 34, 9, Second);
    }

    static void Sleeve(Sketch s, Limb arm)
    {
        Arms.Armour(s, arm);
        arm.On(s, 0.3, () => new Pieces(Main).Shape("-20,-20! 24,-24! 32,44! 4,34! -20,40!", 5).Edged(3, Metal).Draw(s, 4.6));
        arm.On(s, 3.1, () => Collars.Gem(s, 0, 0, 6, Ice));
    }

    static void Greave(Sketch s, Limb leg)
    {
        Legs.Tights(s, leg);
        // Boot draws and also returns the boot, whose own outline at 3.86 then carries the fur, so
        // the fur fits however wide the boot is.
        var boot = Legs.Boot(s, leg, 1.9, Main);
        leg.On(s, 2.9, () => Flake(s, 0, 0, 15, Second.Ground));
        s.Fur(boot.Around(3.86, -3), 9, Guards.Snow);
        leg.On(s, 2.2, () =>
        {
            s.Both(() => s.Crystal(8, 0, 56, 24, Ice));
            s.Crystal(0, 10, 86, 0, Ice);
        });
    }

    static void Weapon(Sketch s)
    {
        s.Haze(0, -250, 56, 230, "#bfe9ff", 0.6);
        s.Both(() => s.Crystal(6, -60, 84, 16, Ice, 0.12));
        // The shadow keeps to x 0 and above and the lights to x -3 and below, so the blade looks
        // ridged and lit from the left.
        new Pieces(Ice).Even("0,-462! 20,-400! 14,-250! 21,-222! 12,-40!", 0)
            .Shadow("0,-462! 22,-400! 22,-40! 0,-40!")
            .Light(Polygon((0, -450), (-15, -398), (-3, -300)), Polygon((-3, -270), (-16, -222), (-3, -110)))
            .Draw(s, 4.6);
        Weapons.Shaft(s, -30, 44, 11, Second);
        s.Crystal(0, 40, 34, 180, Ice, 0.26);
        // Only i 0 and 3 are 60 long; with the start of 90 degrees these two lie level, right and
        // left, as a crossguard. The jewel then covers the point where all six meet.
        s.At(0, -48, () => s.Around(6, i => s.Crystal(0, 0, i % 3 == 0 ? 60 : 38, 0, Ice), 90));
        s.Jewel(0, -48, 9, Second);
        s.Spark(16, -396, 20, "#ffffff");
    }

    /// <summary>
    /// One arm is 20 units long and repeated six times, so the scale of r / 20 makes r the true
    /// radius: 30 gives 1.5.
    /// </summary>
    static void Flake(Sketch s, double x, double y, double r, string colour) => s.At(x, y, r / 20, () =>
        s.Around(6, _ => s.Line("M0 0V-20M-5-16L0-11L5-16", colour, 1.9)));
}
