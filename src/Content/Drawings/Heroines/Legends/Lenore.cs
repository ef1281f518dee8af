/*
 * Draws a legendary heroine of thorns, dark metal and roses on a Sketch. Own gathers the methods
 * as delegates for Legends.Beside, which lists each part under her name. The methods build from
 * the back forwards, and roses or gems often come last to cover joints. Rose serves nearly every
 * part, Briar only the breastplate in Outfit. Tiara is split from Crown and public, so it can be
 * drawn without the veil.
 */
namespace Nivra.Content.Legendary;

using static Palette;

/// <summary>The knight of the Unsigned: thorns, a torn veil, a star gone dark, and a sword split like a tuning fork.</summary>
static class Lenore
{
    static readonly Ramp Black = Dye("#3a3058"), Hum = new("#ffffff", "#e6c0ff", "#b070ff", "#5a2fa0");

    public static readonly Regalia Own = new(Nimbus, Outfit, Collar, Crown, Sleeve, Weapon, Cloak: Veil, Footwear: Greave);

    static void Nimbus(Sketch s)
    {
        // The glow starts at 0.66 of 200, which is 132, just inside the dark disc of 138, so its
        // brightest part shows right at the rim and fades to nothing at 200.
        s.Oval(0, 0, 200, 200, s.Glow(0, 0, 200, "0.66 #f5c8ff", "0.76 #c070ff 0.55", "1 #9a4cff 0"))
            .Oval(0, 0, 138, 138, s.Glow(0, 0, 138, "0.5 #5a2a70", "1 #1d1440")).Line(Disc(0, 0, 138), "#fff0ff", 3);
        // Twelve pieces, 30 degrees apart, close into a ring because each is 88 wide and the step
        // at that radius only about 78. Even ones carry a thorn up to -208, odd ones to -188. The
        // brackets round the choice are needed, as a bare colon inside an interpolation would
        // begin a format.
        s.Around(12, i => new Pieces(Black).Lock("-44,-146,5 -16,-164,7 16,-146,7 44,-154,5", shade: 1)
            .Lock($"-16,-164,9 -10,{(i % 2 == 0 ? -208 : -188)},0", shade: 1).Draw(s, 2.4));
        foreach (var turn in (int[])[-100, -52, 64, 108]) Rose(s, Polar(156, turn).X, Polar(156, turn).Y, 14, Accent);
        s.Spark(Polar(138, 36).X, Polar(138, 36).Y, 36, "#ffffff");
    }

    /// <summary>
    /// The space at the end of the first string parts two points; without it they would run
    /// together.
    /// </summary>
    static void Veil(Sketch s) => new Pieces(new Material(Second, Accent, 520, 1100))
        .Shape("-44,470! -110,640 -170,850 -240,1010! -190,980! -196,1070! -146,1000! -128,1110! -90,1020! -50,1120! -16,1040! " +
            "26,1130! 60,1030! 110,1110! 130,1000! 190,1070! 186,970! 244,990! 170,840 110,640 44,470!", 9)
        .Within((k, _) => k.Haze(0, 760, 150, 330, Second.Line, 0.8))
        .Folds("-146,1000,0 -120,780,3 -80,600,0", "130,1000,0 116,780,3 80,600,0").Draw(s);

    static void Outfit(Sketch s)
    {
        s.Frill("-92,660 0,686 92,660", 34, Black, Metal);
        new Pieces(Accent).Skirt(470, 46, 660, 94, 7, depth: 26).Draw(s);
        s.Both(() =>
        {
            // Longest first, so the shorter tails lie on top. The outline is worked out from
            // length: 320 gives sides bending at 160, corners at 250 to 270 and a tip at 320.
            foreach (var (length, turn) in ((int, int)[])[(440, -13), (320, -17), (200, -20)])
                s.At(30, 470, 1, turn, () => new Pieces(Main)
                    .Shape($"-10,0! 14,0! 34,{length / 2} 42,{length - 70}! 26,{length - 64}! 10,{length}! " +
                        $"-16,{length - 50}! -30,{length - 60}! -26,{length / 2}", 7)
                    .Edged(3, Metal).Within((k, _) => k.Scroll(-6, length - 56, 0.9, -6, Second.Light)).Draw(s, 4.6));
        });
        new Pieces(Black).Shape(Outfits.Bodice, 8).Draw(s);
        // Belt and breastplate share one Pieces, and Edged and Within apply to the piece added
        // just before them. The crossed lines thus stay on the belt and the briars on the
        // breastplate, which overlaps it.
        new Pieces(Main).Even("0,420 48,412! 42,466! 0,500!", 5).Edged(2.4, Metal)
            .Within((k, _) => k.Line("M-46 430L0 460L46 430M-44 448L0 480L44 448", Metal.Ground, 1.8))
            .Even("0,336! 24,312 52,298! 64,330 67,380 54,410! 24,414 0,440!", 8)
            .Light(Curve.Strand("-54,384,0 -48,360,6 -32,348,0"))
            .Edged(3, Metal).Within((k, _) => k.Both(() => Briar(k))).Draw(s);
        s.Light(0, 374, 40, Hum.Shade);
        s.Crystal(0, 402, 56, 0, Hum, 0.2);
        s.Beads("-46,474 -10,540 56,500", 2.2, Metal);
        Rose(s, -44, 478, 19, Accent);
        Rose(s, -62, 504, 13, Accent);
    }

    static void Collar(Sketch s)
    {
        s.Frill("-40,284 0,304 40,284", 18, Black, Metal);
        new Pieces(Main).Even("0,270! 16,256 28,240! 26,276 40,288! 0,310!", 4).Edged(2.4, Metal).Draw(s, 4.4);
        Rose(s, 0, 294, 11, Accent);
    }

    static void Crown(Sketch s)
    {
        s.Both(() => s.Sheer("10,-10! 66,0 102,60 122,170 164,290! 138,268! 140,330! 118,280! 102,312! 92,170 78,60 50,20",
            s.Down(0, 320, "0 #241a48 0.92", "1 #3a2468 0.6"), "#c8b0f0", "84,40,0 108,170,5 134,280,0"));
        // Comes after the veil so that the band covers the veil's upper edge.
        Tiara(s);
    }

    public static void Tiara(Sketch s)
    {
        s.Both(() =>
        {
            // The turn is x * 0.6, so crystals further out lean more: 12 degrees at 20, 24 at 40,
            // 34.8 at 58.
            foreach (var (x, y, length) in ((int, int, int)[])[(58, 30, 34), (40, 20, 50), (20, 16, 40)])
                s.Crystal(x, y, length, x * 0.6, Metal, 0.1);
        });
        s.Crystal(0, 18, 72, 0, Metal, 0.1);
        new Pieces(Black).Even("0,10 40,14 76,44! 72,54! 38,26 0,32!", 2).Edged(1.6, Metal).Draw(s, 4);
        Collars.Gem(s, 0, 22, 7, Hum);
        s.Drop(78, 70, 30, 4.6, Accent);
        Rose(s, 80, 76, 14, Accent);
        // The with expression makes a changed copy, so Black itself keeps its line colour for the
        // other parts.
        Rose(s, 62, 44, 25, Black with { Line = Hum.Shade });
    }

    static void Sleeve(Sketch s, Limb arm)
    {
        Arms.Armour(s, arm);
        // The lower plate is added first, so the spiked one overlaps it, and the scroll is
        // confined to the spiked one.
        arm.On(s, 0, () => new Pieces(Main).Shape("-20,20! 24,10! 36,64! 16,52! 2,66! -20,46!", 5).Edged(2.4, Metal)
            .Shape("-4,-36! 16,-34 40,-56! 34,-22! 60,-14! 38,4! 46,34! 12,28 -22,24! -18,-10", 7).Edged(2.6, Metal)
            .Within((k, _) => k.Scroll(-6, 16, 0.8, 0, Metal.Ground)).Draw(s));
    }

    static void Greave(Sketch s, Limb leg)
    {
        // Hose gets no sketch and only builds the stocking; Draw paints it, and this must happen
        // before the boot goes over it.
        Legs.Hose(leg, Black).Chequered(620, 900, 6, Second.Ground, 0.5).Draw(s);
        Legs.Boot(s, leg, 2, Main).Ring(s, 3.87, 3.96, Metal);
        leg.On(s, 2, () =>
        {
            s.Line(Curve.Open("-22,60 20,96 -18,140 14,180 -12,220"), Metal.Ground, 2);
            new Pieces(Main).Even("0,-62! 14,-26 30,-20! 26,14 0,52!", 5).Edged(2.6, Metal).Draw(s, 4.6);
            Collars.Gem(s, 0, 0, 7, Accent);
        });
    }

    static void Weapon(Sketch s)
    {
        s.Haze(0, -380, 84, 330, "#b070ff", 0.75);
        // Each half of the blade has its inner edge at x 8, leaving a slit 16 wide. This strip of
        // light is broader than that for most of its length and is drawn first, so the halves trim
        // it to the slit.
        s.Fill(Curve.Strand("0,-90,18 0,-400,20 0,-660,14 0,-700,0"), Hum.Ground);
        s.Both(() => new Pieces(Black).Shape("0,-50! 34,-50! 30,-150! 48,-176! 38,-210! 42,-560! 8,-704! 8,-190! 0,-160!", 5)
            .Border("30,-150! 48,-176! 38,-210! 42,-560! 8,-704!", 8, Metal)
            .Stitched("22,-240 23,-540", 7, _ => s.Spark(0, 0, 7, Hum.Ground)).Draw(s, 4.6));
        // Three thin arcs across the blade, 5 thick in the middle, running out to nothing at both
        // ends and bowed 16 upwards.
        foreach (var (y, r) in ((int, int)[])[(-300, 62), (-410, 76), (-520, 62)])
            s.Fill(Curve.Strand($"{-r},{y},0 0,{y - 16},5 {r},{y},0"), Hum.Ground, 0.9);
        Weapons.Shaft(s, -30, 66, 13, Second);
        new Pieces(Metal).Even("0,-84! 20,-60 48,-64 76,-104! 70,-54! 88,-40! 40,-30 0,-20", 4).Even("0,56 11,68! 0,104!", 2)
            .Draw(s, 4.6);
        Rose(s, 0, -52, 22, Accent);
    }

    /// <summary>
    /// Draws one side only, and Outfit mirrors it. Line and thorns both take Stem, so they stay
    /// together; i % 2 * 24 - 12 gives -12 or 12, which puts the thorns on alternate sides.
    /// </summary>
    static void Briar(Sketch s)
    {
        const string Stem = "2,424 26,396 34,366 58,340";
        s.Line(Curve.Open(Stem), Metal.Ground, 2.4);
        s.Along(Stem, 6, i => s.Fill(Polygon((-4, 0), (5, i % 2 * 24 - 12), (3, 0)), Metal.Ground));
    }

    /// <summary>Hers have no leaves.</summary>
    static void Rose(Sketch s, double x, double y, double r, Ramp ramp) => s.At(x, y, r / 20, () =>
    {
        // Add changes petals in place, so its result can be dropped in the loop. The inner five
        // start at 36 degrees, half of the 72-degree step, and so fill the gaps of the outer five.
        // The outer ring reaches 12 + 10 = 22 units, a little beyond r once scaled.
        var petals = new Pieces(ramp);
        foreach (var (far, size, first) in ((int, int, int)[])[(12, 10, 0), (6, 8, 36)])
            for (var i = 0; i < 5; i++) petals.Add(Disc(Polar(far, first + i * 72).X, Polar(far, first + i * 72).Y, size), 2);
        petals.Add(Disc(0, 0, 7), 2).Folds("-4,2,0 -2,-4,1.8 4,-2,1.6 1,3,0").Draw(s, 4.4);
    });
}
