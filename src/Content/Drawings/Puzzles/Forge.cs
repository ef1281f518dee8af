/*
 * Paints a forge in a ravine as a crowded picture for a find game, working from the far wall to
 * the figures in front. The constructor runs one method for each area and then puts firelight on
 * the front layer, above the loose things. The order of calls decides what covers what, and Hearth
 * calls Fire itself because the flames belong between the masonry and the hood. Positions are
 * plain numbers in picture space, so things that rest on each other stay together only if they are
 * moved together.
 */
using static Nivra.Content.Puzzles.Paints;
using static Nivra.Content.Puzzles.Props;

namespace Nivra.Content.Puzzles;

/// <summary>Bronwen's forge above the Ember Ravine, at lunch time.</summary>
sealed class Forge : Scene
{
    /// <summary>
    /// Flags colours the floor as well as the window surround and its shelf, and Stone both the
    /// wall and the hearth's slab, so a new shade shows in several places.
    /// </summary>
    static readonly Ramp Stone = Ramp.Of("#6b5a86"), Brick = Ramp.Of("#a85c58"), Flags = Ramp.Of("#8a6f8c");

    public Forge() : base((350, 190))
    {
        Masonry(Box(0, 0, Side, 470), (0, 0, Side, 470), Stone, 64, 34);
        Under(0, 0, Side, 200, 0.55);
        // The floor starts at 466, four above the wall's lower end at 470, so the two overlap and
        // leave no gap.
        Flagstones(466, Flags, Mix(Flags, Stone.Ground, 0.5), 124);
        s.Light(470, 330, 260, "#ff9a5a", 0.45);
        s.Haze(470, 580, 330, 110, "#ffa860", 0.55);
        Ravine();
        ToolWall();
        Bench();
        Hearth();
        Beam();
        Fitting();
        Anvil();
        Bath();
        Front.Light(520, 380, 300, "#ff9a3d", 0.12);
        Front.Glimmer(3, 16, 520, 330, 150, 170, "#ffb347", 1.6);
        Vignette(440, 380, 0.34, "#1c0f48");
    }

    void Ravine()
    {
        // The view is clipped to this opening, and the surround is 14 wider on each side. Within
        // the clip the sky comes first and the dark cliffs late, so that they frame the glowing
        // stream.
        var opening = Arch(359, 326, 150, 230);
        s.Cel(Arch(359, 330, 178, 248), Flags, 5)
            .Line("M359 82v14M312 96l8 12M406 96l-8 12M280 134l13 6M438 134l-13 6M270 190h14" +
            "M434 190h14M270 256h14M434 256h14", Flags.Line, 1.4).Inked(opening, Ink).Within(opening, () =>
        {
            Wash(opening, 96, 320, "0 #7a3a7e", "0.5 #ee7f80", "1 #ffcf7a");
            Land.Mountain(s, 372, 290, 120, 130, "#b0587c", "#84406e", "#f09a78", 4);
            s.Fill(Curve.Strand("372,168,3 364,210,7 376,250,10 362,330,26"), "#ffd98a").Light(366, 310, 80, "#ffe9a0", 0.9)
                .Fill("M280 226H440v40q-12 -28 -36 -28t-36 34h-10q-12 -34 -36 -34t-42 34Z", "#5c2f5e")
                .Fill("M280 130l26 20l8 60l14 30l-8 90H280ZM440 150l-18 30l-8 70l-14 80h40Z", "#47264f")
                .Dots("346,221 384,221", "#ffe9a0", 2.4);
        });
        Shelf(266, 452, 328, Flags, Crystal(Orange), Free, Cactus(Iron), Crystal(Violet).Loose);
        Put(Barrel, 306, 492);
        // This place is on the barrel's lid, 90 above its foot at the same x; shift the two
        // together.
        Put(Free, 306, 402);
        Holder(Tub(Wood), 402, 494, 1.05, Wood, () =>
        {
            Paint(Sword(Red), 384, 470, 1, -10);
            Paint(Axe, 426, 456, 1, 10);
            Tuck(402, 434, 2, 0.95);
        });
    }

    void ToolWall()
    {
        Beside(252, 130, 230, 24);
        // The outline is laid first, and the panelling over the same box leaves just its outer
        // half showing.
        s.Line(Box(-5, 130, 257, 230), Ink, 3);
        Panelling(-5, 130, 257, 230, Wood, 32);
        Shelf(-5, 262, 122, Walnut, Helmet(Red), Free, Helmet(Sky).Loose, Tin(Orange), Gear(Copper), Bottle(Leaf));
        Rail(8, 244, 156, Iron, Hammer, Tongs, Free, Saw, Ladle, Scissors);
        Nail(Horseshoe.Loose, 30, 258);
        Nail(Horseshoe, 70, 266, 10);
        Nail(Chart(Cream), 116, 256, -5);
        Nail(Chart(Lemon), 140, 284, 7);
        Pin(170, 272, 10);
        Nail(Free, 222, 254);
    }

    void Bench()
    {
        s.Haze(120, 510, 190, 40, Dusk, 0.9);
        Block(-5, 404, 250, 108, 0.12, Walnut);
        Niche(6, 424, 228, 76, Walnut, Sack(Linen), Shield(Pine), Logs, Pot(Iron));
        Row(6, 234, 495, Free, Ingots(Gold), Casket(Red), Boot(Wood).Loose);
        // The slab reaches down to 410 and overlaps the bench front, which starts at 404, so it
        // must be painted after it.
        Slab(-10, 394, 264, 16, 0.2, Oak);
        // Things at the back of the bench stand at about 370 and those in front at 392, painted
        // later so that they can overlap the back ones.
        Put(Lantern(Iron), 28, 372);
        Put(Gear(Gold), 68, 368);
        Put(Free, 114, 372);
        Put(Mug(Teal), 160, 366);
        Put(Loaf, 222, 366);
        Put(Goggles.Loose, 56, 392);
        Put(Coins, 122, 392, 0.8);
        Lay(Free, 190, 380, 80, 0.95);
    }

    void Hearth()
    {
        const string Hood = "M520 -5H730V190H470Z", Base = "M478 400H730V530H478Z";
        var mouth = Box(490, 200, 240, 190);
        Beside(478, 190, 280, -36);
        s.Line(mouth, Ink, 3);
        Masonry(mouth, (490, 200, 240, 190), Brick, 40, 20, 2);
        s.Within(mouth, () => s.Light(610, 370, 210, "#ff7a2a", 1).Light(610, 370, 110, "#ffe08a", 1));
        Under(490, 200, 240, 70, 0.7);
        s.Line(Base, Ink, 3);
        Block(478, 400, 260, 130, 0.13, Brick);
        Masonry(Base, (478, 400, 260, 130), Brick, 48, 26, 4);
        // This slab spans 392 to 406 and closes the gap between the mouth, which ends at 390, and
        // the base, which starts at 400.
        Block(470, 392, 270, 14, 0.14, Stone);
        Fire();
        Niche(560, 440, 150, 76, Brick, Logs, Logs);
        Row(560, 710, 509, Ingots(Copper), Free, Bucket(Iron, Ember));
        Nail(Bellows, 504, 418, 4);
        Nail(Mitten(Orange).Loose, 540, 424, 4);

        s.Cel(Hood, Copper, 16, () => s.Line("M572 -5L548 190M640 -5V190M700 -5L716 190M500 70H730", Copper.Line, 1.3, 0.7)
            .Dots("516,78 544,78 580,78 610,78 656,78 686,78", Copper.Light, 2));
        Under(520, 0, 210, 60, 0.35);
        // The swords cross behind the shield: they lie 42 to either side of its x of 604, with
        // opposite turns.
        Paint(Sword(Teal), 562, 116, 1.1, 44);
        Paint(Sword(Teal), 646, 116, 1.1, -44);
        Nail(Shield(Navy), 604, 44);
        Nail(Horseshoe, 690, 26);
        Perch(682, 94, -14);
        // The mantel spans 184 to 202 and hides both the hood's lower edge at 190 and the top of
        // the mouth at 200.
        Block(458, 184, 280, 18, 0.1, Walnut);
        Row(462, 716, 183, Jug(Steel), Clock(Iron), Free, Flask(Orange), Pudding.Loose, Tin(Teal));
    }

    /// <summary>Coalie sits in the coals, where it is comfortable, and minds the sausages.</summary>
    void Fire()
    {
        // One flame outline is painted three times, from large and dark to small and bright. It is
        // scaled about its foot at 380, so the layers share a base while their tips lie 156, about
        // 122 and 78 above it.
        foreach (var (ramp, size) in ((string, double)[])[(Ember.Shade, 1), (Ember.Ground, 0.78), (Ember.Light, 0.5)])
            s.At(600, 380, size, () => s.Fill(Curve.Closed("-84,0! -92,-40 -76,-76! -64,-48! -54,-92 -30,-130! -22,-88! " +
                "0,-116 8,-156! 36,-110 40,-76! 62,-112! 70,-70 70,-44! 88,-66! 94,-30 84,0!"), ramp));
        Aide("coalie", 652, 380, 0.42, "happy", -3);
        // The fixed seed gives the coals the same uneven heights on each run.
        var random = new Random(6);
        // Thirteen coals lie at x 520 to 700, with heights from 374 to 385, as the upper bound is
        // exclusive. The quarter turns from x % 4 vary the single shape: 520 gives 0, 535 gives
        // 270, 550 gives 180 and 565 gives 90.
        for (var x = 520; x < 710; x += 15)
            s.At(x, random.Next(374, 386), 1, x % 4 * 90, () => s.Stamp(() => s.Cel("M-10 4L-8 -6L2 -9L11 -2L8 6Z", Iron, 2)
                .Line("M-6 4h11", Ember.Ground, 2)));
        // The forks open from 326 up to 316 and so cradle the spit at 322, on which the sausages
        // are threaded at 321.
        s.Rod("M510 386V326l-6 -10M510 326l6 -10M598 390V326l-6 -10M598 326l6 -10", Iron, 2.6).Rod("M496 322H606v12h8", Steel, 2);
        Paint(Sausage, 520, 321, 1, 90);
        Paint(Sausage, 556, 321, 1, 90);
    }

    void Beam()
    {
        // The beam ends at 525, just past the hood's upper corner at 520, and laps over it because
        // Hearth has already run.
        Block(-5, -5, 530, 30, 0.06, Walnut);
        s.Rod("M358 30V56", Iron, 3);
        Aide("toast", 358, 152, 0.35, "closed");
        Dangle(Free, 286, 34, 50);
        Dangle(Gear(Steel), 446, 34, 52);
        Dangle(Chillies, 486, 30, 36);
    }

    /// <summary>Biscuit has ordered a size to grow into.</summary>
    void Fitting()
    {
        Put(Sack(Iron), 30, 600, 1.1);
        Put(Grindstone, 222, 580, 1.1);
        Put(Coals, 300, 540, 1.1);
        s.Footing(120, 660, 56);
        Aide("biscuit", 116, 632, 0.45, "wide", -5);
        // The armour goes over the finished figure. It is drawn in picture space and is
        // symmetrical about Biscuit's x of 116, so it does not follow if the figure is moved.
        s.Cel(Curve.Closed("74,578! 96,572! 116,584 136,572! 158,578! 166,620 154,660! 116,668 78,660! 66,620"), Steel, 12, () =>
            s
                .Line("M116 586V668", Steel.Line, 1.2).Rod("M66 646Q116 664 166 646", Gold, 5)
                .Inked(Star(116, 614, 13), Gold.Ground, 2))
            .Cel("M50 606Q46 572 86 574Q86 600 50 606Z", Steel, 4).Cel("M182 606Q186 572 146 574Q146 600 182 606Z", Steel, 4)
            .Gleam("M82 606q-3 14 0 26", 3);
        Put(Shield(Red), 40, 712, 1.2, -8);
        Lay(Chart(Cream), 100, 694, -70);
        Lay(Free, 140, 688, 74);
        Put(Helmet(Lemon), 204, 690, 1.15, 12);
    }

    void Anvil()
    {
        s.Footing(360, 704, 76, 0.5);
        // Block and anvil are drawn around a foot at 356, 696. The block's top lies at -62 and the
        // anvil's base at -58, a little forward of the middle, so the anvil stands on it.
        s.At(356, 696, () => s.Cel(Drum(-62, 0, 62, 70), Walnut, 14, () => s
                .Line("M-48 -46l-5 50M-24 -42l-2 30M4 -40v54M30 -42l3 34M50 -48l5 50", Walnut.Line, 1.6))
            .Inked(Disc(0, -62, 62, 15.5), Oak.Ground).Line(Disc(0, -62, 52, 12), Oak.Line, 1, 0.5)
            .Cel("M-112 -138H84V-116Q40 -112 30 -96Q28 -80 48 -72V-58H-46V-72Q-26 -80 -28 -96Q-34 -108 -50 -110" +
                "Q-92 -114 -112 -138Z", Iron, 9)
            .Inked("M-112 -138Q-80 -150 -50 -150V-156H76L84 -138Z", Steel.Shade).Line("M-40 -134H78", Ember.Ground, 2, 0.8));
        // The hot bar is in picture space. The anvil's top face runs from 696 - 156 = 540 to 558,
        // and the bar at 541 to 553 lies on it; move both together.
        s.Light(346, 546, 70, "#ffb347", 0.8).Cel("M300 548L316 541H386V553H316Z", Ember, 2).Line("M318 547H380", Ember.Light, 3)
            .Rod("M386 538v19", Gold, 4).Rod("M390 547H414", Red, 5);
        Nail(Horseshoe, 326, 656);
        Nail(Hammer, 382, 654);
        Put(Bucket(Iron, Walnut), 246, 646, 1.05);
        Put(Ingots(Steel), 262, 716, 1.1);
        Put(Free, 262, 691);
        Put(Stool(Oak), 466, 690, 1.1);
        // This place is on the stool's seat, 52 above its foot.
        Put(Free, 466, 638, 1.05);
        Put(Mouse.Loose, 456, 708);
    }

    /// <summary>The quenching tub is as good as Fenia's springs, and Floe got there first.</summary>
    void Bath()
    {
        Put(Coil, 500, 566);
        Put(Folded(Pink, White, Mint), 684, 590);
        Put(Free, 684, 557);
        s.Footing(604, 716, 90, 0.5);
        // The tub is built around Floe: rim and water first, then the bather and the toy ship,
        // then the front wall and its edge.
        s.Inked(Disc(604, 630, 96, 27), Oak.Ground).Inked(Disc(604, 631, 88, 22), Teal.Ground, 1.6)
            .Fill(Disc(604, 636, 78, 15), Mint.Ground, 0.6);
        // The clip's lower edge sags from 634 at the sides to about 648 in the middle, like the
        // waterline. Floe stands at 662, so the part below the water is cut off.
        s.Within("M500 500H720V634Q600 662 500 634Z", () => Aide("floe", 590, 662, 0.52, "closed", -4,
            () => s.Inked(Box(-28, -276, 56, 20, 9), Pink.Ground, 6).Line("M-14 -274v16M14 -274v16", White.Ground, 5)));
        Paint(ToyShip, 664, 646, 0.7, 6);
        // The front wall starts on the lower half of the rim's ellipse, 96 to either side of 604,
        // so a change to the rim must be repeated here.
        s.Cel("M508 630A96 27 0 0 0 700 630L690 730H518Z", Wood, 16, () => s
            .Line("M530 640l6 90M562 650l3 80M598 654v76M636 652l-3 78M670 646l-6 84", Wood.Line, 1.3)
            .Rod("M506 664Q604 714 702 664", Iron, 7));
        s.Rod("M510 632A95 25 0 0 0 698 632", Oak, 5);
        Steam(534, 618, 1.3);
        Steam(650, 596, 1.2);
    }
}
