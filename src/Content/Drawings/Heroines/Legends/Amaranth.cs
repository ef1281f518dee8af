/*
 * Draws one legend's things as static methods on a Sketch and hands them out through a single
 * Regalia, Own. Kit takes the nimbus, outfit, collar, crown, weapon and cloak from there and draws
 * each around its layer's own origin, so the same numbers mean different places in different
 * methods. Within a method the order of calls is the order of painting: frills and hose come
 * first, trimmings last. Nimbus, Crown and Weapon share Card, whose number picks the suit.
 */
namespace Nivra.Content.Legendary;

using static Palette;

/// <summary>The phantom thief: a harlequin's cape with a tall collar, and cards that cut.</summary>
static class Amaranth
{
    /// <summary>
    /// The first six go by position, so swapping two that take only a Sketch would still compile
    /// and put a drawing in the wrong layer.
    /// </summary>
    public static readonly Regalia Own = new(Nimbus, Outfit, Collar, Crown, Sleeve, Weapon, Cloak: Cape, Footwear: Boot);

    static void Nimbus(Sketch s)
    {
        s.Pane(150, "#f59ad0", "#fff0f6");
        s.Hoop(150, "#ffe0f0", 2.4);
        // The count is even so that the two suits alternate all the way round: card 13 is odd and
        // meets card 0.
        s.Around(14, i => s.At(0, -158, 0.56, () => Card(s, i)), 13);
    }

    static void Cape(Sketch s)
    {
        const string Hem = "-268,800! -214,812 -190,900! -140,884 -100,966! -50,930 4,990! 56,930 112,960! 150,880 204,890! " +
            "224,800 284,770!";
        new Pieces(new Material(Second, Accent, 400, 1000)).Shape($"-56,292! -112,380 -176,600 {Hem} 186,590 112,380 56,292!", 9)
            .Chequered(330, 1000, 24, Second.Line, 0.3).Shadow("-60,320! -84,600 -60,800! 60,800! 84,600 60,320!")
            .Folds("-190,900,0 -146,660,3 -96,440,0", "204,890,0 152,660,3 96,440,0").Border(Hem, 9, Metal).Draw(s);
        s.Both(() =>
        {
            new Pieces(Main).Shape("56,290! 104,330 176,540 282,772! 232,740 176,630 110,430", 6).Edged(2.6, Metal).Draw(s);
            new Pieces(Second).Shape("10,300! 40,200! 90,196 136,160! 122,210 132,240! 104,256 76,306!", 5)
                .Folds("40,290,0 84,230,2 130,168,0", "56,296,0 90,260,2 128,240,0").Edged(7, Main).Edged(2.4, Metal).Draw(s);
        });
        // These are four of the points of Hem, written out again, so they have to move along when
        // the hem does.
        foreach (var (x, y) in (Spot[])[(-190, 900), (-100, 966), (112, 960), (204, 890)]) s.Drop(x, y, 8, 6, Metal);
    }

    static void Outfit(Sketch s)
    {
        s.Frill("-84,626 0,648 86,610", 44, Cloth.Linen);
        new Pieces(Second).Skirt(474, 44, 622, 92, 7, border: Metal, width: 3, lift: 5).Chequered(490, 650, 13, Main.Ground, 0.8)
            .Draw(s);
        s.Both(() => new Pieces(Main).Shape("14,474! 46,462! 84,540 116,680 140,812! 100,760 84,770! 72,640 44,540", 7)
            .Edged(4, Metal).Stitched("58,520 92,640 112,740", 4, _ => s.Fill("M-9 0L0-5L9 0L0 5Z", Accent.Ground)).Draw(s));
        new Pieces(Cloth.Linen).Shape(Outfits.Bodice, 8).Shadow(Outfits.Bust)
            .In(Second).Even("0,392! 28,376 58,384! 48,430 44,474! 16,490 0,480!", 6).Chequered(380, 490, 9, Second.Line, 0.35)
            .Edged(2.4, Metal).Buttons(Metal, 3.4, (0, 410), (0, 432), (0, 454)).Draw(s);
        s.Both(() => new Pieces(Main).Shape("30,276! 60,292 72,308! 63,350 63,384 52,424 48,452! 30,420 26,370", 6)
            .Edged(2.4, Metal)
            .In(Accent).Shape("28,274! 54,300! 46,314! 60,324! 28,388! 22,330", 3).Edged(2, Metal).Draw(s, 4.6));
        s.Beads("0,454 22,486 48,470", 2, Metal);
        Crowns.Rose(s, -44, 476, 15, Accent);
    }

    static void Collar(Sketch s)
    {
        Collars.Parts["cravat"](s);
        s.Beads("-54,304 -30,340 0,350 30,340 54,304", 2.2, Metal);
        s.Both(() => s.Jewel(56, 302, 6, Accent));
    }

    static void Crown(Sketch s)
    {
        s.At(22, 8, 1, 12, () =>
        {
            Crowns.Feather(s, 46, -14, 1, 22, Cloth.Linen);
            Crowns.Feather(s, 50, -8, 0.8, 58, Accent);
            new Pieces(Main).Even("0,-96 54,-88! 44,-40 46,8! 0,16", 7).Light(Curve.Strand("-38,-80,0 -32,-54,7 -32,-30,0"))
                .Border("-56,-84 0,-76 56,-84", 2.4, Metal).Border("-50,-14 0,-6 50,-14", 20, Second).Draw(s);
            // Suits 0 and 1 give one card of each kind. They come after the hat so that they lie
            // on it: their lower edges reach about -34 + 38 * 0.52 = -14, where the band runs.
            foreach (var i in (int[])[0, 1]) s.At(-22 + i * 18, -34, 0.52, -20 + i * 24, () => Card(s, i));
            new Pieces(Main).Even("0,6 46,0 88,-14! 76,18 0,32", 5).Edged(3, Metal).Draw(s);
            Crowns.Rose(s, 40, -2, 19, Accent);
            s.Drop(80, 4, 26, 5, Accent);
        });
        s.Drop(72, 138, 8, 5, Metal);
    }

    static void Sleeve(Sketch s, Limb arm)
    {
        arm.On(s, 3.8, () => s.Frill("-12,0 0,2 12,0", 16, Cloth.Linen));
        var sleeve = Arms.Sleeve(s, arm, Main, Cloth.Linen);
        new Pieces(Second).Shape(sleeve.Band(3.2, 3.86, 7, -5), 4).Edged(2.4, Metal).Buttons(Metal, 2.8, arm.At(3.56))
            .Draw(s, 4.4);
    }

    static void Boot(Sketch s, Limb leg)
    {
        Legs.Hose(leg, Second).Chequered(620, 900, 11, Second.Line, 0.5).Draw(s);
        var boot = Legs.Boot(s, leg, 1.6, Main).Ring(s, 3.88, 3.96, Metal);
        // Six crossed laces, from 2.4 to 3.5; the next step, 3.72, is past the limit and stays
        // clear of the ring at 3.88.
        for (var place = 2.4; place < 3.7; place += 0.22) leg.On(s, place, () => s.Line("M-7-7L7 7M7-7L-7 7", Metal.Ground, 2));
        new Pieces(Accent).Shape(boot.Band(1.62, 1.8, 5, -1), 3).Edged(2.4, Metal).Draw(s, 4.4);
    }

    static void Weapon(Sketch s)
    {
        s.Fill(Curve.Strand("-20,-110,0 -70,-190,12 -40,-270,8 10,-320,0"), "#ffc2e0", 0.8);
        // The turn serves as the suit too. Both -40 and 30 are even, so both cards are red; an odd
        // angle would change the suit.
        foreach (var (x, y, turn) in ((int, int, int)[])[(-66, -190, -40), (-34, -268, 30)])
            s.At(x, y, 0.6, turn, () => Card(s, turn));
        // Five blades fan out around the fist at -62, -40, -18, 4 and 26 degrees. Each card
        // reaches up to -72 - 38 = -110 and so covers the foot of its blade at -100.
        for (var i = 0; i < 5; i++)
            s.Group($"rotate({-62 + i * 22})", () =>
            {
                new Pieces(Finery.Steel).Even("0,-156! 21,-108! 0,-100", 4).Folds("0,-154,0 0,-130,1.6 0,-104,0").Draw(s, 4);
                s.At(0, -72, () => Card(s, i));
            });
    }

    /// <summary>
    /// An even suit is red, any other dark. Negative numbers work as well, since an odd one leaves
    /// -1 and not 0. The card is centred on 0,0, so callers place and turn it by its middle.
    /// </summary>
    static void Card(Sketch s, int suit)
    {
        new Pieces(Cloth.Linen).Add(Box(-24, -38, 48, 76, 5), 3).Edged(3, Metal).Draw(s, 4.4);
        if (suit % 2 == 0) s.Fill(Curve.Even("0,-8! 8,-16 15,-7 10,5 0,17!"), "#e0305a");
        else s.Fill(Curve.Even("0,-18! 10,-6 15,4 8,11 2,7! 6,18! 0,18"), "#3a2a55");
    }
}
