/*
 * Draws one heroine's costume as separate layers, handed over together in one Regalia so that
 * other code can call each layer when its turn comes. The methods keep no state between calls;
 * they paint onto the Sketch they are given, and what is painted later covers what was there.
 * Outfit and Crown share the Compass ornament, and Greatcoat builds its two lapels with Front.
 * Sleeve and Boot get a posed limb and measure along it, while the other layers use fixed
 * coordinates with y growing downwards.
 */
namespace Nivra.Content.Legendary;

using static Palette;

/// <summary>The admiral by her own vote: a greatcoat full of wind, a ship's wheel, and a sabre with a wing for a guard.</summary>
static class Zephine
{
    static readonly Ramp Wood = Ramp.Of("#b8743f"), Sky = Ramp.Of("#7fe0f0");

    /// <summary>
    /// Legs.Parts reads the Footwear slot through Legends.Beside and calls an entry once for each
    /// leg of a pose, so Boot has to work for a leg on either side.
    /// </summary>
    public static readonly Regalia Own = new(Nimbus, Outfit, Collar, Crown, Sleeve, Weapon, Cloak: Greatcoat, Footwear: Boot);

    static void Nimbus(Sketch s)
    {
        s.Pane(150, "#4aa0ea", "#c8f4ff");
        // Spokes and jewels get the same 22.5, half of the 45 degrees between eight neighbours.
        // Change both together, or the jewels leave the ends of their spokes.
        s.Around(8, _ => new Pieces(Wood).Even("0,-212 9,-202 5,-176 6,-60!", 3).Draw(s, 4), 22.5);
        s.Rod(Disc(0, 0, 152), Wood.Ground, 20, 4).Line(Disc(0, 0, 160), Metal.Ground, 3).Line(Disc(0, 0, 144), Metal.Ground, 3);
        s.Around(8, _ => s.Jewel(0, -152, 5, Sky), 22.5);
    }

    static void Greatcoat(Sketch s)
    {
        // The hem is written once because the outline and both borders must follow the same
        // points. The wide band comes before the narrow metal one, which would otherwise be
        // buried.
        const string Hem = "-250,820! -200,886 -130,916 -70,962 10,962 80,972 150,934 200,916 226,880!";
        new Pieces(Accent).Shape($"-56,292! -112,380 -170,620 {Hem} 156,620 112,380 56,292!", 9)
            .Shadow("-60,320! -96,640 -130,900! -76,700! 10,950! 30,680! 150,940! 96,600 60,320!")
            .Border(Hem, 44, Second).Border(Hem, 9, Metal)
            .Stitched("-220,846 -130,886 10,938 150,926 210,890", 12, _ => s.Spark(0, 0, 7, Metal.Ground)).Draw(s);
        // The left front is drawn mirrored, so 256,822 lands at -256,822, just outside the hem's
        // left end at -250,820. The right one at 232,882 meets the end at 226,880 in the same way.
        // Move these numbers with the hem.
        s.Group("scale(-1 1)", () => Front(s, 256, 822));
        Front(s, 232, 882);
    }

    /// <summary>
    /// x and y give the outer lower corner, and the rest of the lower edge is derived from it:
    /// 232,882 puts the inner corner at 178,862 and ends the row of stitches at 192,822.
    /// </summary>
    static void Front(Sketch s, int x, int y) => new Pieces(Second)
        .Shape($"56,290! 110,330 160,540 {x},{y}! {x - 54},{y - 20}! 126,600 84,400", 7).Edged(4, Metal)
        .Stitched($"128,500 156,640 {x - 40},{y - 60}", 6, _ => s.Line("M0-12V12", Metal.Ground, 3)
        .Oval(0, 0, 4.6, 4.6, Metal.Light)).Draw(s);

    static void Outfit(Sketch s)
    {
        new Pieces(Second).Skirt(474, 46, 646, 92, 8, depth: 16, border: Main, width: 4, lift: 7).Draw(s);
        s.Both(() => new Pieces(Main).Shape("6,480! 46,464! 80,540 104,640! 70,650 48,610! 26,560", 7).Edged(4, Metal)
            .Within((k, _) => k.Scroll(62, 622, 0.8, -24, Metal.Shade)).Draw(s));
        // The cross bars shrink towards the waist as the panel does: half a bar is 30 - 4i, so 30
        // at i = 0 and 14 at i = 4, with a dot on both ends.
        new Pieces(Main).Shape(Outfits.Bodice, 8).Shadow(Outfits.Bust)
            .In(Second).Even("0,300 36,304! 44,340 32,400 20,468! 0,470", 4).Edged(3, Metal)
            .Stitched("0,350 0,446", 5, i => s.Line($"M0 {i * 4 - 30}Q8 0 0 {30 - i * 4}", Metal.Ground, 3.4)
                .Fill(Disc(0, i * 4 - 30, 4) + Disc(0, 30 - i * 4, 4), Metal.Light)).Draw(s);
        s.At(58, 540, 1, -18, () => new Pieces(Metal).Add(Box(-6, 30, 12, 44), 2).Add(Box(-9, 0, 18, 40), 3)
            .In(Wood).Add(Box(-12, -44, 24, 52), 4).Edged(2.4, Metal).Draw(s, 4.4));
        new Pieces(Accent).Lock("-40,486,18 -84,560,30 -110,640,30 -150,690,24").Border("-166,676 -136,704", 12, Metal)
            .Lock("-36,490,16 -56,580,26 -62,690,26").Border("-80,688 -44,690", 12, Metal)
            .Shape("-48,452! 0,464 48,456! 56,496! 0,500 -52,486!", 5).Folds("-44,466,0 0,480,2 50,478,0").Draw(s, 4.6);
        s.At(-36, 480, 0.8, () => Compass(s));
    }

    static void Collar(Sketch s)
    {
        s.Both(() =>
        {
            new Pieces(Second).Shape("16,270! 30,232! 62,240! 50,272! 74,286! 40,330!", 4).Edged(3, Metal).Draw(s, 4.6);
            // The lean of a fringe depends on where it hangs: at x = 110 it swings 8 outwards over
            // its length of 32, at x = 62 it swings 1.6 inwards.
            foreach (var (x, y) in Curve.Spread("110,316 92,322 62,316", 8))
                s.Rod($"M{N(x)} {N(y)}l{N((x - 70) / 5)} 32", Metal, 5.4, 3);
            new Pieces(Metal).Shape("48,290! 80,286 110,302 114,320! 88,326 56,318!", 4)
                .Border("56,303 82,301 104,313", 5, Second).Draw(s, 4.6);
        });
        s.Beads("64,326 44,372 8,350", 2.6, Metal);
        Collars.Parts["cravat"](s);
    }

    static void Crown(Sketch s)
    {
        // The feathers come before fur and hat, so that the hat covers their roots.
        foreach (var (turn, size, ramp) in ((int, double, Ramp)[])[(78, 1.0, Sky), (48, 1.2, Cloth.Linen), (16, 1.0, Accent)])
            Crowns.Feather(s, 50, 0, size, turn, ramp);
        const string Brim = "-138,24! -104,2 -66,-34 -30,-30 0,-48! 30,-30 66,-34 104,2 138,24!";
        s.Fur("-122,6 -66,-38 0,-46 66,-38 122,6", 11, Guards.Snow);
        new Pieces(Second).Shape($"{Brim} 92,44 44,40 0,58! -44,40 -92,44", 7).Edged(5, Metal).Within((k, _) => k.Both(() =>
        {
            // Three strokes fan out from the middle of the brim, lower and shorter each time: they
            // end at 84,-6, then 75,10, then 66,26.
            for (var i = 0; i < 3; i++)
                k.Fill(Curve.Strand($"16,{10 + i * 4},2 46,{-2 + i * 11},9 {84 - i * 9},{-6 + i * 16},0"), Metal.Ground);
        })).Draw(s);
        s.At(0, 10, () => Compass(s));
        s.Line(Disc(74, 150, 9), Metal.Line, 5.4).Line(Disc(74, 150, 9), Metal.Ground, 3);
    }

    static void Sleeve(Sketch s, Limb arm)
    {
        var sleeve = Arms.Sleeve(s, arm, Main, Cloth.Linen);
        // The cuff stands off 8 at its start and 8 - 6 = 2 near the wrist. Its metal lines reach
        // out 12, beyond the cloth, so that they cross it from edge to edge.
        new Pieces(Second).Shape(sleeve.Band(3.05, 3.96, 8, -6), 5).Border(sleeve.Around(3.14, 12), 4, Metal)
            .Border(sleeve.Around(3.38, 12), 2.4, Metal).Border(sleeve.Around(3.58, 12), 2.4, Metal).Draw(s, 4.6);
    }

    static void Boot(Sketch s, Limb leg)
    {
        // The hose goes first since the boot must cover it. Starting at 1.7, above the knee at 2,
        // also makes Legs.Boot add the folds of the knee, which it does below 1.8.
        Legs.Hose(leg, Main).Draw(s);
        var boot = Legs.Boot(s, leg, 1.7, Second, 7).Ring(s, 3.7, 3.8, Wood);
        new Pieces(Second).Shape(boot.Band(1.72, 2.24, 5, 7), 6).Edged(4, Metal).Draw(s);
        leg.On(s, 3.76, () =>
        {
            for (var i = 0; i < 3; i++) s.Leaf(16, 0, 44 - i * 8, -152 + i * 26, Cloth.Linen);
            s.Jewel(12, 2, 5, Sky);
        });
    }

    static void Weapon(Sketch s)
    {
        // The origin lies within the grip, which runs from -20 to 36, with the blade rising from
        // -24. Guard, wing and jewel follow last to hide where the two meet.
        new Pieces(Finery.Steel).Shape("-8,-24! -18,-150 -14,-270 30,-372! 24,-300! 16,-296! 10,-160 10,-24!", 5)
            .Border("-8,-24 -18,-150 -14,-270 30,-372", 7, Sky)
            .Stitched("0,-50 -3,-150", 3, _ => s.Scroll(0, 4, 0.4, 70, Metal.Shade)).Draw(s, 4.6);
        s.Fill(Curve.Strand("-46,-110,0 0,-134,7 40,-170,4 16,-196,0") + Curve.Strand("-40,-214,0 -6,-232,6 44,-270,0"),
            "#d8fff4", 0.8);
        Weapons.Shaft(s, -20, 36, 12, Second);
        s.Tassel(0, 44, 62, Accent);
        new Pieces(Metal).Lock("-10,-22,8 -38,6,9 -26,38,7 4,42,9", shade: 2).Lock("-30,-26,6 0,-24,12 30,-30,6", shade: 2)
            .Draw(s, 4.4);
        for (var i = 0; i < 4; i++) s.Leaf(-12, -22, 62 - i * 8, 146 - i * 22, Metal, Cloth.Linen, 0.15);
        s.Jewel(0, -26, 7, Accent);
    }

    static void Compass(Sketch s)
    {
        s.Jewel(0, 0, 16, Accent);
        new Pieces(Metal).Add(Star(0, 0, 19, 45, 4, 0.3), 1).Add(Star(0, 0, 30, 0, 4, 0.24), 2).Draw(s, 3);
    }
}
