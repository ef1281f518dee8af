/*
 * Paints a suit of plate with a sunrise for its sign, a winged sword and a halo of rays. Own
 * passes the methods on as delegates, and its holder decides when they run; those for arm and leg
 * also get the Limb they must follow. Sun is the shared emblem: it draws around 0,0, and outfit,
 * crown, sleeve, greave and weapon set it in place and scale it with At. Layers follow the order
 * of calls, and many shapes here have their ends hidden by a later one, so statements can't be
 * swapped freely.
 */
namespace Nivra.Content.Legendary;

using static Palette;

/// <summary>The guard of the last stair: a sunrise in plate, with Brielle's latest letter in her belt.</summary>
static class Solveig
{
    static readonly Ramp Day = new("#ffffff", "#fff6c8", "#ffd470", "#c27a1f"), Morning = Ramp.Of("#4a6ad0"),
        Laurel = Ramp.Of("#7fc060");

    public static readonly Regalia Own = new(Nimbus, Outfit, Collar, Crown, Sleeve, Weapon, Cloak: Cape, Footwear: Greave);

    static void Nimbus(Sketch s)
    {
        // The feet of the rays lie about 134.6 from the centre, so the pane of radius 138 drawn
        // next covers them. Long and short rays share one gradient from -226 to -134, which means
        // a short tip at -180 starts halfway through its colours.
        s.Around(24, i =>
            s.Fill(Polygon((-13, -134), (0, i % 2 == 0 ? -226 : -180), (13, -134)), s.Down(-226, -134, "#fffbe0", "#ffb83f")));
        s.Pane(138, "#2f4ab8", "#6aa0f5");
        s.Hoop(138, "#fff6c8", 5);
        s.Around(24, _ => s.Oval(0, -124, 2.6, 2.6, "#fff6c8"));
    }

    /// <summary>Lined with the last of the night, and with the dawn below it.</summary>
    static void Cape(Sketch s)
    {
        // The hem is spliced into the middle of the outline, so it must run from left to right and
        // start and end near the points on either side of it.
        const string Hem = "-232,990! -170,1040 -110,1030! -50,1070 10,1050! 70,1070 130,1030! 190,1020 246,950!";
        // The dawn is a box clipped to the cape, with a gradient that goes from clear at 820 to
        // full at 1060. The box ends at 1080, below the lowest hem point of 1070. Of the two edges
        // the 12 wide one must come first, or it would hide the 4 wide one.
        new Pieces(new Material(Morning, Accent, 380, 900)).Shape($"-56,292! -110,380 -160,660 {Hem} 170,650 110,380 56,292!", 9)
            .Within((k, _) => k.Fill(Box(-300, 820, 600, 260), k.Down(820, 1060, "0 #ffd470 0", "1 #ffd470")))
            .Folds("-110,1030,0 -110,760,3 -84,480,0", "130,1030,0 122,760,3 84,480,0", "10,1050,0 4,900,3 0,760,0")
            .Edged(12, Main).Edged(4, Metal).Draw(s);
    }

    static void Outfit(Sketch s)
    {
        new Pieces(Morning).Skirt(470, 46, 680, 94, 7, border: Metal, width: 4, lift: 6).Draw(s);
        s.Both(() =>
        {
            // Three plates fan out from one point at the hip, each laid over the one before. The
            // sides of a plate end 80 above its tip, so 330 gives sides of 250, and a length must
            // stay well above 80.
            foreach (var (turn, length, ramp) in ((int, int, Ramp)[])[(-19, 330, Metal), (-14, 420, Main), (-9, 300, Metal)])
                s.At(34, 474, 1, turn, () => new Pieces(ramp).Even($"0,0 10,0! 25,{length - 80}! 0,{length}!", 6)
                    .Shadow($"0,0! 30,0! 30,{length}! 0,{length}!").Edged(3.4, Metal).Draw(s, 4.6));
            new Pieces(Main).Shape("22,476! 48,466! 78,520 92,580! 62,596! 34,550", 6).Edged(4, Metal)
                .Within((k, _) => k.Scroll(54, 566, 0.8, -34, Metal.Shade)).Draw(s, 4.6);
        });
        new Pieces(Main).Even("0,480 22,480! 32,760! 0,812!", 5).Edged(8, Accent).Edged(3.4, Metal).Draw(s, 4.6);
        s.At(0, 716, 0.6, () => Sun(s));
        new Pieces(Morning).Shape(Outfits.Bodice, 8).Draw(s);
        new Pieces(Main).Even("0,420 46,414! 43,444! 0,462!", 4).Edged(2.6, Metal)
            .Even("0,306 46,290! 63,318 67,380 54,412! 26,420 0,438!", 8)
            .Shadow("-64,392! -34,406 0,398! 34,406 66,380! 60,440! -60,440!")
            .Edged(4, Metal).Draw(s);
        s.At(0, 364, () => Sun(s));
        // The letter reaches down to 456 + 10 = 466, and the belt drawn after it begins at 458 at
        // the sides. That order is what tucks the letter in.
        s.At(-36, 456, 1, -16, () => new Pieces(Ramp.Of("#fff3df")).Add(Box(-16, -14, 32, 24), 2)
            .Folds("-16,-14,1 0,0,1.6 16,-14,1").Draw(s, 3.6));
        new Pieces(Accent).Even("0,468 46,458! 50,478! 0,492", 4).Edged(2.4, Metal).Draw(s, 4.4);
        s.Jewel(0, 480, 9, Morning);
    }

    static void Collar(Sketch s)
    {
        new Pieces(Main).Even("0,268 21,250! 28,276 52,292! 26,310 0,316", 4).Edged(3.4, Metal).Draw(s, 4.6);
        Collars.Gem(s, 0, 292, 7, Morning);
    }

    static void Crown(Sketch s)
    {
        s.Both(() =>
        {
            // Four feathers share a root, shrinking from 92 to 53 while they turn from -164 to
            // -101. The jewel at the end of this block covers the root.
            for (var i = 0; i < 4; i++) s.Leaf(78, 74, 92 - i * 13, -164 + i * 21, Main, Main, 0.14);
            s.Along("14,28 48,32 78,66", 5, _ =>
            {
                s.Leaf(6, 0, 30, 124, Laurel, Metal, 0.25);
                s.Leaf(6, 0, 26, 60, Laurel, Metal, 0.25);
            });
            s.Jewel(80, 76, 8, Accent);
        });
        s.At(0, 16, 0.8, () => Sun(s));
    }

    static void Sleeve(Sketch s, Limb arm)
    {
        Arms.Armour(s, arm);
        arm.On(s, 0, () =>
        {
            // The rays come before the shoulder plate so that their common root at 8,0 disappears
            // under it.
            for (var i = 0; i < 4; i++) s.Leaf(8, 0, 74 - i * 5, -112 + i * 26, Metal, Day, 0.16);
            new Pieces(Main).Shape("-2,-36! 24,-24 34,4 30,34! 4,38 -22,26! -18,-8", 7).Edged(4, Metal).Draw(s);
            s.At(6, 4, 0.46, () => Sun(s));
        });
    }

    static void Greave(Sketch s, Limb leg)
    {
        Legs.Hose(leg, Morning).Draw(s);
        // The boot starts at place 1.5 of the leg and lies over the hose; the first ring sits
        // right on its upper edge.
        Legs.Boot(s, leg, 1.5, Main).Ring(s, 1.5, 1.58, Metal).Ring(s, 3.85, 3.97, Metal);
        leg.On(s, 2, () =>
        {
            new Pieces(Metal).Even("0,0 9,30! 0,190!", 2).Draw(s, 2.6);
            s.At(0, 0, 0.9, () => Sun(s));
        });
    }

    static void Weapon(Sketch s)
    {
        s.Haze(0, -250, 76, 240, "#ffe9a0", 0.85);
        new Pieces(Day).Even("0,-460! 25,-400! 19,-200 26,-60!", 6).Edged(2.6, Metal)
            .Light(Curve.Strand("0,-440,0 0,-240,12 0,-70,6")).Stitched("0,-130 0,-330", 5, _ => s.Spark(0, 0, 8, Day.Line))
            .Draw(s, 4);
        Weapons.Shaft(s, -30, 44, 12, Morning);
        s.Jewel(0, 50, 7, Accent);
        s.Both(() =>
        {
            for (var i = 0; i < 3; i++) s.Leaf(10, -48, 72 - i * 10, -122 + i * 20, Metal, Day, 0.14);
        });
        // At 1.05 the sun reaches about 40 from -56, that is from -96 to -16. It thus covers the
        // foot of the blade at -60, the top of the shaft at -30 and the roots of the wings, and
        // has to come after them.
        s.At(0, -56, 1.05, () => Sun(s));
        s.Spark(-20, -400, 26, "#ffffff");
    }

    static void Sun(Sketch s)
    {
        // Both stars have 8 points, 45 degrees apart. Turning the smaller one by 22.5 sets its
        // points in the gaps of the larger.
        new Pieces(Metal).Add(Star(0, 0, 28, 22.5, 8, 0.6), 1).Add(Star(0, 0, 38, 0, 8, 0.44), 2).Draw(s, 3.4);
        s.Jewel(0, 0, 10, Accent);
    }
}
