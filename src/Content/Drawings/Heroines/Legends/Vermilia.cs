/*
 * Paints dragon armour with wings, a tail and a sword built like a wing. Own lists the drawing
 * methods as delegates; its holder calls them with a Sketch, and with a Limb for an arm or a leg.
 * The methods hold no state and depend on one another only through the ramps. Wings and sword work
 * alike: a web or blade is drawn first, then tapering bones whose ends must meet its points. Those
 * numbers are repeated in separate strings, so an outline can't be changed without its bones.
 */
namespace Nivra.Content.Legendary;

using static Palette;

/// <summary>The heir of dragons: wings, tail and scales, a sword like a third wing, and a pudding on her belt.</summary>
static class Vermilia
{
    static readonly Ramp Ember = new("#fff6c2", "#ffb03f", "#f2702f", "#a8352a"), Ruby = Ramp.Of("#ff3d55"),
        Horn = Dye("#5a3450");

    public static readonly Regalia Own = new(Nimbus, Outfit, Collar, Crown, Sleeve, Weapon, Cloak: Train, Wings: Wings,
        Footwear: Greave);

    static void Nimbus(Sketch s)
    {
        s.Pane(142, "#2a1040", "#8a2048");
        // The gradient is given in the flame's own coordinates, so small flames show the whole
        // range of colours too. Tips reach radius 202 at full size and about 177 at 0.6. The hoop
        // comes last and runs over the feet.
        s.Around(18, i => s.At(0, -140, i % 2 == 0 ? 1 : 0.6, () => s.Fill(
            Curve.Closed("-22,2! -16,-20 -2,-34 -4,-62! 14,-40 12,-22! 22,-30! 22,2!"), s.Down(-62, 0, "#ff5a3a", "#ffd45c"))));
        s.Hoop(142, "#ffe08a", 4);
    }

    static void Wings(Sketch s) => s.Both(() =>
    {
        // The web is drawn first, with two shaded panels to give it depth between the fingers.
        new Pieces(new Material(Second, Ember, 150, 560))
            .Shape("30,380! 130,300 208,150! 296,214 346,372! 312,352 286,366 282,470! 250,436 222,440 196,530! 170,478 " +
                "120,460 50,500!", 8)
            .Shadow("208,150! 262,290 282,470! 240,400 226,280", "208,150! 204,340 196,530! 170,420 186,290").Draw(s);
        // Three fingers start at the joint 208,152 and narrow to nothing 4 below the web's points,
        // as 346,376 does for the point 346,372. The thick arm is added last, so it lies over the
        // place where they meet.
        new Pieces(Main).Lock("208,152,13 292,216,10 346,376,0").Lock("208,152,12 262,290,8 282,474,0")
            .Lock("208,152,12 206,340,8 196,534,0").Lock("30,384,28 132,298,20 208,152,18", 0.2, 0.8, 5).Draw(s, 4.6);
        new Pieces(Metal).Lock("208,160,20 212,124,14 194,92,0", 0.2, 0.7, 3).Lock("140,292,14 132,266,9 138,246,0", shade: 2)
            .Draw(s, 4);
    });

    static void Train(Sketch s)
    {
        // The hem runs from left to right and is spliced between the two sides of the train, so
        // its ends must keep that order.
        const string Hem =
            "-196,1010! -160,984 -140,940! -126,1010 -96,1056! -72,1000 -50,960! -30,1020 4,1070! 30,1010 52,960! " +
            "76,1010 110,1050! 126,990 136,940! 160,980 204,1000!";
        new Pieces(new Material(Second, Ember, 640, 1120)).Shape($"-44,470! -104,640 -150,850 {Hem} 152,840 104,640 44,470!", 9)
            .Within((k, _) => k.Haze(0, 720, 150, 330, Main.Line, 0.9))
            .Folds("-140,940,0 -112,760,3 -70,580,0", "136,940,0 112,760,3 70,580,0").Edged(6, Metal).Draw(s);
        // This line guides the scale marks. The body of the tail below has nearly the same points
        // with a width added to each, so bend both together or the marks slide off the tail.
        const string Tail = "20,640 60,820 150,900 226,850 240,750";
        // The spikes are drawn before the tail, which covers their bases.
        s.Along("110,880 170,890 222,840 234,770", 6, _ => new Pieces(Metal).Shape("-11,8! 8,36! 11,8!", 2).Draw(s, 4));
        new Pieces(Main).Lock("20,640,54 60,820,44 150,896,32 222,846,22 238,750,12", 0.3, 0.8, 7)
            .Stitched(Tail, 18, _ => s.Line("M0-24q9 24 0 48", Main.Line, 1.4)).Draw(s);
        // The blade of the tail reaches down to 760 + 10 = 770, past the tail's end at 750, and so
        // hides the blunt tip.
        s.At(238, 760, 1, 4, () => new Pieces(Metal).Even("0,-70! 12,-34 28,-4! 8,-8! 0,10!", 4).Draw(s, 4.6));
    }

    static void Outfit(Sketch s)
    {
        new Pieces(Second).Skirt(470, 46, 676, 98, 7, border: Metal, width: 4, lift: 6).Draw(s);
        new Pieces(Main).Even("0,480 26,480! 30,620 0,740!", 6).Scaled(500, 740, 9).Edged(4, Metal).Draw(s);
        s.Both(() =>
        {
            // The lowest plate comes first, so each higher one overlaps it as roof tiles do. A
            // plate is 106 tall and the step is 54, which leaves about half of it in view.
            foreach (var (x, y) in (Spot[])[(30, 108), (16, 54), (0, 0)])
                s.At(x, y, () => new Pieces(Main).Shape("22,478! 48,468! 68,510 98,540! 68,542 54,572! 30,530", 6).Edged(4, Metal)
                    .Light(Curve.Strand("44,484,0 54,508,5 68,526,0")).Draw(s, 4.6));
        });
        new Pieces(Second).Shape(Outfits.Bodice, 8).Scaled(400, 480, 7).Draw(s);
        new Pieces(Main).Even("0,322! 26,300 50,290! 64,322 67,380 54,412! 26,418 0,450!", 8)
            .Shadow("0,330! 6,400 0,450! 30,420 14,390").Light(Curve.Strand("-54,384,0 -48,362,7 -30,352,0")).Edged(4, Metal)
            .Draw(s);
        s.Both(() => s.Scroll(6, 402, 1.25, 14, Metal.Ground));
        Collars.Gem(s, 0, 366, 11, Ruby);
        new Pieces(Metal).Even("0,470! 46,456! 50,474! 0,496!", 3).Draw(s, 4.4);
        s.Jewel(0, 482, 9, Ruby);
        // This short chain ends at -42,520, just above the pudding's top edge at 522; they have to
        // move together.
        s.Beads("-40,478 -44,500 -42,520", 2, Metal);
        new Pieces(Ramp.Of("#ffe08a")).Shape("-52,522! -32,522! -27,544! -42,548 -57,544!", 3)
            .Border("-56,524 -42,527 -28,524", 7, Ramp.Of("#8a4a2a")).Draw(s, 4);
    }

    static void Collar(Sketch s)
    {
        new Pieces(Main).Even("0,274! 16,256 34,238! 34,272 52,292! 24,306 0,326!", 5).Edged(3.4, Metal).Draw(s, 4.6);
        s.Jewel(0, 298, 6, Ruby);
    }

    /// <summary>
    /// It is public, unlike the other drawing methods here, so code outside this class can call it
    /// without going through Own.
    /// </summary>
    public static void Crown(Sketch s)
    {
        s.Both(() => new Pieces(Metal).Lock("70,62,18 100,52,13 124,26,0", shade: 3).Draw(s, 4.6), () =>
        {
            new Pieces(new Material(Ember, Horn, -130, -10))
                .Shape("32,26! 46,0 78,-20 90,-58 72,-112! 112,-78 122,-26 100,18 66,46!", 6)
                .Light(Curve.Strand("56,4,0 86,-20,6 98,-58,0")).Border("56,-14 72,4 84,38", 7, Metal)
                .Border("78,-30 98,-20 122,-8", 4, Metal).Draw(s);
            s.Drop(116, 0, 18, 5, Ruby);
            Crowns.Tuft(s, 26, 22, 70, 44);
        });
        s.Beads("-44,22 -22,40 0,46 22,40 44,22", 2.2, Metal);
        Collars.Gem(s, 0, 50, 8, Ruby);
    }

    static void Sleeve(Sketch s, Limb arm)
    {
        // The spike is drawn before the armour, so that its base is covered.
        arm.On(s, 2.6, () => new Pieces(Metal).Shape("10,30! 30,4 36,-24! 10,0!", 2).Draw(s, 4));
        Arms.Armour(s, arm);
        arm.On(s, 0, () =>
        {
            new Pieces(Metal).Lock("14,-16,16 34,-36,10 38,-64,0", shade: 3).Lock("26,6,15 50,-4,9 64,-24,0", shade: 3)
                .Draw(s, 4.4);
            // The lower shoulder plate is added first and the upper one laps over it: the upper
            // reaches down to 36, the lower starts at 10.
            new Pieces(Main).Shape("-20,20! 24,10! 40,66! 6,54 -20,48!", 5).Edged(3.4, Metal)
                .Shape("-2,-38! 22,-26 34,0 50,36! 12,32 -22,22! -18,-10", 7).Light(Curve.Strand("0,-24,0 14,-14,6 22,8,0"))
                .Edged(4, Metal).Draw(s);
        });
    }

    static void Greave(Sketch s, Limb leg)
    {
        Legs.Hose(leg, Second).Draw(s);
        var boot = Legs.Boot(s, leg, 1.4, Main).Ring(s, 1.4, 1.48, Metal).Ring(s, 3.86, 3.97, Metal);
        // Boot returns the shape it drew, and Around gives a line across it at a place along the
        // leg. The bands therefore follow whatever leg is passed in.
        foreach (var place in (double[])[2.7, 3, 3.3]) s.Line(Curve.Open(boot.Around(place, -2)), Metal.Ground, 2.6);
        leg.On(s, 2, () =>
        {
            new Pieces(Main).Even("0,-56! 12,-26 34,-34! 30,8 0,50!", 5).Edged(4, Metal).Draw(s, 4.6);
            Collars.Gem(s, 0, 0, 8, Ruby);
        });
    }

    static void Weapon(Sketch s)
    {
        s.Haze(24, -340, 90, 320, "#ff8a3d", 0.5);
        // The four points on the right edge are matched by the four ribs in the next statement,
        // each ending 2 beyond its point: 86,-532 for 84,-530.
        new Pieces(new Material(Ember, Accent, -700, -160))
            .Shape("-12,-40! -22,-300 -14,-540 14,-668! 40,-590 84,-530! 58,-490 62,-450 98,-404! 64,-372 62,-330 92,-280! " +
                "56,-250 50,-210 72,-160! 36,-126 22,-40!", 7).Edged(3, Ember).Draw(s);
        // The spine is added after the ribs to cover their roots, and the border repeats its
        // points to run along the middle. Change the two lists together.
        new Pieces(Main).Lock("-8,-400,10 30,-480,7 86,-532,0").Lock("-10,-280,10 40,-360,7 100,-406,0")
            .Lock("-8,-170,10 40,-240,7 94,-282,0").Lock("-4,-80,10 34,-130,7 74,-162,0")
            .Lock("0,-30,26 -14,-300,22 -8,-540,16 14,-676,0").Border("0,-30 -14,-300 -8,-540 14,-676", 3, Metal).Draw(s, 4.4);
        Weapons.Shaft(s, -30, 62, 13, Second);
        // The guard spans -88 to -20, so it hides the blade's foot at -40 and the top of the shaft
        // at -30.
        new Pieces(Metal).Even("0,-84! 16,-56 40,-58 62,-88! 58,-46 30,-26 0,-20", 4).Even("0,52 12,62! 0,92!", 2).Draw(s);
        s.Jewel(0, -46, 11, Ruby);
    }
}
