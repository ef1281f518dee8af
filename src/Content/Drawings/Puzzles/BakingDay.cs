/*
 * Builds the kitchen picture for a find game by painting it from back to front, so the order of
 * calls is the depth order. The constructor does all the work: it runs one method for each part of
 * the room, from the walls through the furniture to the figures, and then adds light. These steps
 * hand each other nothing; they add to the drawing inherited from Scene and fit together only
 * through matching coordinates. Once the constructor returns, CrowdedPictures can save the result.
 */
using static Nivra.Content.Puzzles.Paints;
using static Nivra.Content.Puzzles.Props;

namespace Nivra.Content.Puzzles;

/// <summary>The Observatory's kitchen on a morning when the aides have offered to help.</summary>
sealed class BakingDay : Scene
{
    /// <summary>
    /// Paintwork is shared by the dresser and the counter, so a change recolours both; Brick is
    /// used for the oven alone.
    /// </summary>
    static readonly Ramp Paintwork = Ramp.Of("#62aeb4"), Brick = Ramp.Of("#cf7d63");

    /// <summary>
    /// CrowdedPictures numbers scenes by their place in its list, counting from 1. This one stands
    /// first, so its files are puzzle_1 and puzzle_1_front, and moving it there renumbers its table
    /// rows too.
    /// </summary>
    public BakingDay() : base((390, 180))
    {
        Walls();
        Window();
        Dresser();
        Counter();
        Oven();
        Beam();
        Floor();
        Table();
        Cake();
        Baker();
        Thief();
        // Sunbeam and oven glow go on Front, which lies above the loose things, so they tint
        // hidden things along with the room.
        Front.Sunbeam((300, 90), (520, 640), 260, "#fff3c4", 0.3);
        Front.Light(170, 400, 190, "#ffa84a", 0.12);
        Vignette(370, 350, 0.32);
    }

    void Walls()
    {
        // The wall runs to 480, ten past the line where the flagstones start, so no gap shows at
        // the seam.
        Wash(Box(0, 0, Side, 480), 0, 300, "0 #e9b98f", "1 #fbe6bf");
        // The star's opacity is the parity of column plus row. At 180, 240 it is 420 / 30 % 2 = 0
        // and at 210, 240 it is 450 / 30 % 2 = 1, so stars alternate with blank tiles like a
        // chessboard.
        for (var x = 180; x < 500; x += 30)
            for (var y = 240; y < 380; y += 30)
                s.Fill(Box(x, y, 30, 30), "#f4f3fb").Line(Box(x, y, 30, 30), "#b3bce0", 1.2)
                    .Fill(Star(x + 15, y + 15, 8, 0, 4, 0.4), "#86a8e6", (x + y) / 30 % 2);
        Flagstones(470, Clay, Ramp.Of("#f3d9b4"));
    }

    void Window()
    {
        var pane = Arch(345, 282, 166, 220);
        s.Cel(Arch(345, 286, 190, 236), Oak).Inked(pane, Sky.Ground).Within(pane, () =>
        {
            Wash(pane, 60, 240, "0 #7dbcf5", "1 #fff3d8");
            Land.Cloud(s, 380, 135, 130, "#ffffff", "#cfe0fa");
            Land.Mountain(s, 310, 250, 120, 90, "#b5bdee", "#8f9bdc", "#d5e4f2", 2, "#ffffff");
            s.Fill("M250 244Q320 208 440 236V290H250Z", "#a5d6a0").Fill("M250 268Q370 232 440 256V290H250Z", "#7cc088");
        });
        // The glazing bars come after the clipped view so that they cross over it; their ends stop
        // about one unit inside the pane.
        s.Rod("M345 63V280M263 150H427", Cream, 5);
        // One curtain outline serves both sides: a side of -1 mirrors it, so the left one spreads
        // right from 238 and the right one spreads left from 452. The rod follows, to cover their
        // top edges.
        foreach (var (x, side) in ((int, int)[])[(238, 1), (452, -1)])
            s.At(x, 46, side, () => s.Cel(Curve.Closed("0,0! 74,0! 56,64 18,124! 30,176! 14,172 -2,178! 2,124!"), Red, 6, () => s
                .Line("M14 0Q14 70 6 124L6 178M36 0Q32 70 12 124l6 54M58 0Q46 70 16 124", White.Ground, 6, 0.55)
                .Line("M0 16H80M0 40H80M0 64H80M0 88H80M0 150H80", White.Ground, 8, 0.35)).Rod("M1 124H20", Gold, 4));
        s.Rod("M232 46H458", Walnut, 5);
        Shelf(240, 450, 286, Oak, Flowers(Rose), Free, Pie, Bird(Sky).Loose);
        Steam(372, 256);
        Perch(312, 196, -18);
        Pin(420, 84, 20);
    }

    void Dresser()
    {
        Block(486, 44, 250, 330, 0.07, Paintwork);
        Block(478, 34, 260, 14, 0.07, Paintwork);
        Niche(497, 56, 230, 69, Paintwork, Vase(Clay, Navy), Bottle(Teal), Vase(Blue, Cream), Bottle(Plum), Plate(Blue),
            Bottle(Leaf));
        Niche(497, 134, 230, 69, Paintwork, Jam(Plum).Under(Jam(Red)), Bottle(Orange), Tin(Red)
            .Under(Egg), Plate(Rose), Bottle(Teal), Jug(Blue));
        Niche(497, 212, 230, 69, Paintwork, Plate(Blue), Plate(Rose), Plate(Blue), Plate(Rose), Plate(Blue));
        Niche(497, 290, 230, 69, Paintwork, Bottle(Plum), Vase(Clay, Navy), Plate(Rose), Bottle(Leaf), Vase(Blue, Cream));
        // The niches end at y 125, 203, 281 and 359, while the rows stand at 124, 201, 277 and
        // 353. The growing distance shows more of each board the lower the shelf is.
        Row(497, 716, 124, Plate(Blue), Plate(Rose), Free, Jug(Blue), Tin(Red));
        Row(497, 716, 201, Jam(Red), Jam(Orange).Loose, Jam(Plum), Bottle(Leaf), Free, Dishes);
        Row(497, 716, 277, Mug(Rose).Under(Mug(Lemon), 5), Free, Cheese, Mouse.Loose, Bottle(Orange), Tin(Teal));
        Row(497, 716, 353, Books(3, 4), Tin(Navy), Jam(Lemon), Pudding.Loose, Free);
    }

    void Counter()
    {
        Block(196, 396, 540, 100, 0.1, Paintwork);
        // The uneven step leaves room for the open niche, which fills 312 to 482 between the first
        // two drawers.
        foreach (var x in (int[])[226, 492, 576, 660])
            Drawer(x, 410, 76, 76, Paintwork);
        Niche(312, 410, 170, 76, Paintwork, Pot(Copper), Dishes.Under(Bowl(Rose)), Pot(Red));
        Under(196, 398, 540, 22);
        Block(190, 388, 550, 11, 0.12, Oak);
        Put(Loaf.Under(Loaf, 6, 3), 250, 378);
        Holder(Crock, 308, 378, 1.1, Cream, () =>
        {
            Paint(Spoon, 302, 360, 1, -16);
            Tuck(312, 344, 12, 0.95);
        });
        Row(332, 494, 379, Free, Pot(Red), Fruit(Leaf).Loose);
        Row(618, 720, 384, Bowl(Blue, Red), Teacup(Rose));
        Put(Teacup(Lemon), 510, 384);
        Steam(424, 338, 0.9);
    }

    static Prop Crock => new(36, 34, s => s.Cel("M-17 -34Q0 -29 17 -34L15 -3Q0 3 -15 -3Z", Cream, 5,
        () => s.Line("M-18 -23Q0 -17 18 -23M-18 -13Q0 -7 18 -13", Blue.Ground, 3)));

    void Oven()
    {
        const string Chimney = "M-5 0H186V214H-5Z", Body = "M-5 214H200V524H-5Z";
        Beside(186, 0, 380, 56);
        // The ink goes down before the fills, which then cover the inner half of the stroke and
        // leave a clean outer contour. Chimney and Body are closed paths, so joining the strings
        // outlines both at once.
        s.Inked(Face((200, 214), (200, 524), 0.13), Brick.Shade).Inked(Face((186, 0), (186, 214), 0.1), "#d3a382")
            .Line(Chimney + Body, Ink, 3);
        Wash(Chimney, 0, 214, "0 #e8bf98", "1 #fbe9cb");
        Masonry(Body, (0, 214, 200, 310), Brick, 44, 22);
        s.Fill(Box(128, 128, 30, 11, 2) + Box(142, 141, 30, 11, 2) + Box(14, 134, 30, 11, 2), Brick.Ground, 0.5);
        Rail(8, 180, 46, Iron, Pan(Copper), Whisk.Loose, Ladle, Free, Pretzel);
        Under(0, 224, 200, 34);
        Block(-5, 210, 216, 15, 0.1, Walnut);
        Row(6, 208, 208, Tin(Teal), Clock(Red), Free, Bottle(Plum), Jam(Rose));

        // The surround is 16 wider than the mouth on each side and 16 taller. Inside the clip,
        // glow, Coalie, flames and loaf are painted in that order, so the flames pass in front of
        // Coalie.
        var mouth = Arch(100, 408, 156, 140);
        s.Cel(Arch(100, 408, 188, 156), Linen)
            .Line("M100 252v18M62 260l8 16M138 260l-8 16M32 282l12 12M168 282l-12 12M10 320l16 5" +
            "M190 320l-16 5M6 364h16M194 364h-16", Linen.Line, 1.3).Inked(mouth, "#5a2238").Within(mouth, () =>
        {
            s.Light(110, 390, 150, "#ff8a3d", 1).Light(130, 386, 70, "#ffe08a", 0.9);
            Aide("coalie", 70, 408, 0.42, "happy", 6);
            s.Fill(Curve.Closed("86,345! 112,338 134,318! 132,334 160,326! 150,344 174,352! 152,360 164,378! 130,368 108,356"),
                Ember.Shade)
                .Fill(Curve.Closed("88,346! 116,344 140,338! 134,348 152,356! 130,358 110,353"), Ember.Light);
            Put(Loaf, 146, 405);
        });
        Block(-5, 410, 218, 13, 0.04, Linen);
        Niche(14, 444, 170, 72, Brick, Logs.Under(Logs, 22), Sack(Linen), Logs);
        Row(14, 184, 511, Logs, Free, Pumpkin);
    }

    void Beam()
    {
        Under(0, 22, Side, 30);
        Block(-5, -5, 730, 26, 0.05, Walnut);
        Dangle(Garlic, 218, 24, 40);
        Dangle(Herbs(Leaf), 218, 110, 124);
        Dangle(Chillies, 468, 24, 56);
        Nail(Free, 466, 196);
        Nail(Mitten(Red).Loose, 222, 234, 6);
    }

    void Floor()
    {
        // The shade begins at 636, the underside of the table slab (618 + 18). Move both together.
        s.Fill("M206 636H720V720H222Z", Dusk, 0.3);
        Under(206, 636, 520, 70, 0.6);
        s.Haze(90, 560, 170, 50, "#ffcf7a", 0.5);
        // A nearer prop must follow those it overlaps: the apple basket at 718 comes after the
        // sack and the carrots at 700.
        Put(Sack(Straw), 292, 700);
        Put(BasketOf(Carrot), 388, 700, 0.9);
        Put(Pumpkin, 446, 694);
        Put(BasketOf(Fruit(Red)), 336, 718, 1.1);
        Put(Free, 422, 713, 1.05);
        Put(Sack(Linen), 496, 730, 1.1);
        Put(Bucket(Steel, White), 588, 694);
        Put(Bottle(Teal).Loose, 550, 712);
        Put(BasketOf(Egg), 634, 718, 1.1);
    }

    void Table()
    {
        // The legs start at 630, inside the slab, which is painted next and hides their tops.
        foreach (var x in (int[])[228, 690])
            Block(x, 630, 28, 100, 0.03, Wood);
        Slab(196, 618, 610, 18, 0.27, Oak);
        s.Fill(Face((440, 612), (560, 612), 0.24) + Face((572, 612), (690, 612), 0.24), "#fff6d0", 0.4);
        s.Haze(360, 572, 130, 40, "#ffffff", 1);
        s.Dots("436,580 446,572 264,566 410,566 276,558 424,590", "#ffffff", 2.4, 0.9);
        Put(OpenSack(White), 456, 524, 1.15);
        Put(Bottle(Cream), 416, 516, 1.15);
        Put(Jug(Rose), 268, 520, 1.15);
        Put(Jam(Red), 646, 514, 1.1);
        Put(Free, 680, 540, 1.1);
        Put(Bowl(Lemon, Walnut), 250, 560, 1.1);
        Put(Egg, 432, 556, 1.1);
        Put(Egg, 450, 562, 1.1);
        Put(Fruit(Lemon), 480, 560, 1.1);
        Lay(Free, 256, 592, 68);
        Paint(RollingPin, 340, 608, 1.1, -6);
        Put(BakingTray, 448, 608, 1.1);
        Put(Cupcake(Mint).Loose, 524, 612, 1.1);
        Lay(Gingerbread.Loose, 574, 592, 24);
        Lay(Free, 630, 594, -70);
        Put(Cupcake(Lemon), 676, 582, 1.1);
        Put(Cupcake(Pink), 698, 606, 1.1);
    }

    void Cake()
    {
        s.Footing(572, 556, 50);
        s.At(570, 556, () =>
        {
            s.Cel("M-26 0Q-6 -6 -8 -18H8Q6 -6 26 0Q0 7 -26 0Z", Steel).Cel(Disc(0, -22, 76, 15), White);
            // Here turn is both the sideways shift and the tilt, so a tilted tier also sits a
            // little off centre. The widest tier comes first, as each one overlaps the tier below.
            foreach (var (y, radius, sponge, turn) in ((int, int, Ramp, int)[])[(-28, 62, Wood, 0), (-66, 46, Rose, -3),
                (-100, 32, Lemon, 4)])
                s.At(turn, y, 1, turn, () => Tier(radius, sponge));
        });
        // The top tier ends at 556 - 100 - 32 = 424 and is centred on 570 + 4 = 574, so Acorn at
        // 576, 426 stands on the cake. A change to the tiers must be carried over here by hand.
        Aide("acorn", 576, 426, 0.29, "happy", 5);
    }

    void Tier(int radius, Ramp sponge) => s.Cel(Drum(-32, 0, radius), sponge, 9, () =>
    {
        // Gives how far the front rim hangs below the tier's centre line at x: radius / 4 in the
        // middle and 0 at the edge. Beyond the radius the root is NaN, so both loops below must
        // keep x within it.
        double Bow(double x) => Math.Sqrt(1 - x * x / radius / radius) * radius / 4;
        s.Line($"M{-radius} -9a{radius} {radius / 4} 0 0 0 {radius * 2} 0", Cream.Ground, 4);
        // Icing drips follow the rim, and x * x % 7 * 2 adds 0, 2, 4 or 8 for an uneven but
        // repeatable edge. With radius 62 the first x is -58: 3364 % 7 = 4 adds 8, so the drip
        // ends near 5.5 - 28 + 8 = -14.5.
        for (var x = 4 - radius; x < radius; x += 11)
            s.Line($"M{x} -32V{N(Bow(x) - 28 + x * x % 7 * 2)}", x > radius / 2 ? White.Shade : White.Ground, 11.5);
        // The top comes after the drips to hide their straight upper ends. Dividing by 4.0 keeps
        // the fraction, 15.5 for radius 62, and so matches Bow.
        s.Fill(Disc(0, -32, radius, radius / 4.0), "#ffffff");
        // Cherries sit 5 above the front rim, which lies at Bow(x) - 32.
        for (var x = 8 - radius; x < radius - 4; x += 16)
            s.Cel(Disc(x, Bow(x) - 37, 4), Red, 1.5);
    });

    /// <summary>Pepper has fallen into the dough and means to stay.</summary>
    void Baker()
    {
        // The hat is drawn in Pepper's own coordinates, so it follows the figure's size and tilt.
        // Its thick ink line goes under the fill and shows as a rim.
        const string Toque = "M-44 -238L-50 -290C-100 -300 -76 -362 -34 -342C-20 -384 40 -380 44 -340C92 -352 100 -296 52 -288" +
            "L46 -238Q0 -254 -44 -238Z";
        s.Footing(346, 570, 48);
        // The bowl is painted in two halves around Pepper: the open rim first, the front wall
        // after. The figure stands at 552, below the rim at 518, so the wall hides its lower part.
        s.Inked(Disc(344, 518, 62, 15), Sky.Light).Fill(Disc(344, 519, 56, 11), Cream.Ground);
        Aide("pepper", 342, 552, 0.46, "wide", -7, () => s.Line(Toque, Ink, 7).Cel(Toque, White, 12)
            .Line("M-47 -266Q0 -282 48 -266M-22 -290l-6 -26M20 -290l6 -26", White.Line, 2.4));
        s.Cel("M282 518Q344 548 406 518Q400 572 344 572T282 518Z", Sky, 10,
            () => s.Line("M284 542Q344 572 404 542", White.Ground, 5))
            .Inked(Curve.Closed("300,524! 344,529 380,526! 374,538 366,536 360,552 352,538 330,538 320,546 312,534"),
                Cream.Ground, 2);
        s.Dots("282,470 272,486 400,462 412,478 394,446 290,450", "#ffffff", 3.4, 0.9);
    }

    /// <summary>Biscuit has found one end of the sausages.</summary>
    void Thief()
    {
        Holder(Tub(Oak), 44, 636, 1.1, Oak, () =>
        {
            Paint(Baguette, 24, 604, 1, -10);
            Paint(Baguette, 36, 596, 1, -2);
            Tuck(58, 576, 12);
        });
        s.Footing(142, 702, 42);
        Aide("biscuit", 140, 704, 0.48, "happy", -4);
        // Two strands start side by side near 135, 640 and run apart, three sausages to the right
        // and four to the left. Each turn follows its strand, so a moved link needs a new angle
        // too.
        foreach (var (x, y, turn) in ((int, int, int)[])[(134, 640, 84), (164, 636, 70), (192, 626, 50), (136, 640, -112),
            (108, 652, -140), (88, 676, -130), (64, 696, -96)])
            Paint(Sausage, x, y, 1, turn);
    }
}
