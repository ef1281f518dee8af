/*
 * Paints a market stall in the desert as one crowded picture and notes the spots in it where
 * things can be hidden. The constructor runs one method for each part of the scene, roughly from
 * the sky to the goods nearest the viewer, and each paints over what is already on the shared
 * sketch s. The helpers of Scene sort the props: Free and loose ones go unpainted into Hidings,
 * the others are drawn at once. Spots are numbered in the order of these calls, so moving a call
 * changes both what overlaps and the numbers that follow.
 */
using static Nivra.Content.Puzzles.Paints;
using static Nivra.Content.Puzzles.Props;

namespace Nivra.Content.Puzzles;

/// <summary>Paprika's stall at the caravan market. She is off haggling, and Pepper has raised the prices.</summary>
sealed class Stall : Scene
{
    static readonly Ramp Coral = Ramp.Of("#f0806c"), Hanging = Ramp.Of("#8f3f72");

    public Stall() : base((280, 250))
    {
        Desert();
        Tent();
        Awning();
        Steps();
        Mirror();
        Merchant();
        Cacti();
        Spices();
        // The beam goes on Front because on s it would lie beneath the hidden things and leave
        // them unlit.
        Front.Sunbeam((20, 120), (380, 700), 260, "#fff0c0", 0.26);
        Vignette(300, 340, 0.36, "#6a1460");
    }

    void Desert()
    {
        Wash(Box(0, 0, Side, 300), 60, 270, "0 #58c4d8", "0.6 #c8eedd", "1 #ffe2b8");
        s.Light(70, 150, 110, "#fffbe0", 1).Fill(Disc(70, 150, 20), "#fffef4")
            .Fill("M140 280V216h8v-14l4 -12l4 12v22h10q-4 -22 16 -32q20 10 16 32h10v-30l5 -14l5 14v86Z", "#e8b4b8")
            .Fill("M0 250Q60 226 130 250T300 246V330H0Z", "#f9cfa4")
            .Fill("M50 239Q100 240 130 250T220 262Q120 284 50 239Z", "#eeb09c");
        Wash("M0 300Q90 262 170 286T330 290H720V720H0Z", 280, 720, "0 #ffe6b0", "1 #eeb97c");
        s.Fill("M110 278Q190 300 260 296V330Q150 330 110 278Z", "#f0bc92", 0.8);
        foreach (var (x, y, size, cloth) in ((int, int, double, string)[])[(26, 284, 0.6, "#8fd0c8"), (150, 300, 0.8, "#f0a090"),
            (214, 326, 1.1, "#8fd0c8")])
            s.At(x, y, size, () => s.Fill(Disc(8, 0, 40, 4), "#dca088").Fill("M-28 0V-20Q-8 -26 0 -42Q8 -26 28 -20V0Z", "#fff4e0")
                .Fill("M-28 0V-20L-20 -23V0ZM-11 0V-28L0 -42L11 -28V0ZM20 0V-23L28 -20V0Z", cloth)
                .Fill("M-7 0L0 -20L7 0Z", "#a8708c"));
        foreach (var (x, y, radius) in ((int, int, int)[])[(104, 262, 7), (176, 344, 6), (14, 330, 5), (160, 396, 5)])
            s.Spark(x, y, radius, "#ffffff");
        // The fixed seed scatters the dots alike for each new stall. One generator serves all
        // three colours, so each takes the next 50 points instead of landing on the last ones.
        // Heights start at 320 to stay below the edge of the sand.
        var random = new Random(8);
        foreach (var glass in (Ramp[])[Teal, White, Coral])
            s.Dots(string.Join(' ', Enumerable.Range(0, 50).Select(_ => $"{random.Next(Side)},{random.Next(320, Side)}")),
                glass.Ground, 1.6, 0.6);
        Rug(150, 900, 706, 0.44, Teal, Hanging);
    }

    void Tent()
    {
        Panelling(256, 0, 480, 460, Hanging, 40, 0.4);
        // Runs at 130, 220 and 310. Each line has 24 zigzags of 20, which makes 480, the width of
        // the wall; a wider wall needs more repeats.
        for (var y = 130; y < 400; y += 90)
            s.Line($"M256 {y}" + string.Concat(Enumerable.Repeat("l10 -9l10 9", 24)), Gold.Ground, 2, 0.4);
        Tapestry(272, 96, 124, 160, Navy, Teal);
        Tapestry(404, 96, 104, 136, Red, Plum);
        Tapestry(268, 296, 112, 124, Pine, Navy);
        Tapestry(580, 252, 130, 100, Navy, Red);
        Under(256, 60, 480, 150, 0.6);
        // Free takes up 46 when the gaps are shared out, though what fills it is scaled by 0.88.
        // Rail draws a hook for Free and for the loose beads too, so the bar looks the same
        // whether or not something hangs there.
        Rail(268, 524, 128, Gold, Beads(Mint), Garlic, Sock(Orange), Free, Chillies, Beads(Rose).Loose, Herbs(Leaf));
        Nail(Plate(Teal), 560, 118);
        Nail(Plate(Orange), 610, 128);
        Nail(Plate(Rose), 690, 112);
        Pin(660, 166, 16);
        Shelf(272, 486, 276, Walnut, Bottle(Teal), Flask(Rose), Free, Tin(Orange), Bottle(Violet), Jam(Lemon));
        Shelf(508, 724, 240, Walnut, Vase(Teal, Navy), Casket(Red).Loose, Free, Jug(Gold));
        Nail(Beads(Lemon), 506, 256);
        // The nail is painted even though the spot is empty. The size becomes 0.95 × 0.88 = 0.836,
        // and each thing that can hang here is placed by its own height, so that tall and short
        // ones both meet the nail with their tops.
        Nail(Free, 608, 256, 0, 0.95);
        Nail(Herbs(Violet), 690, 258);
        // Comes last to cover the seam: 13 thick around x 250, it reaches 256.5, just over the
        // wall that starts at 256.
        s.Rod("M250 40V474", Wood, 13).Rod("M243 200l14 5M243 207l14 5M243 214l14 5", Straw, 3);
    }

    void Awning()
    {
        // The strings start at 60, and the awning must be painted after them to hide those ends:
        // above these lamps its cloth comes down to 74 or lower.
        foreach (var (x, to, glass) in ((int, int, Ramp)[])[(44, 168, Rose), (128, 112, Teal), (212, 128, Orange)])
            Dangle(GlassLamp(glass), x, 60, to);
        Dangle(Free, 170, 60, 130);
        Dangle(PaperStar(Mint).Loose, 88, 60, 214);
        for (var i = 0; i < 13; i++)
        {
            // The hem advances by 60 a strip and the top edge by 60 × 1.2 = 72, matching the
            // widths drawn, so strips meet without gaps while they fan out. The first hem starts
            // at -24 and the last ends at 756, past both sides. Rounding keeps y whole, so it can
            // go into the path without N.
            var (x, y) = (i * 60 - 24, 60 + Math.Round(Math.Sin(i * 0.52) * 9));
            var cloth = i % 2 == 0 ? Coral : Cream;
            s.Cel($"M{N(x * 1.2 - 56)} -5h72L{x + 60} {y}v10a30 22 0 0 1 -60 0v-10Z", cloth, 6, () => s
                    .Fill(Box(x - 4, y, 70, 40), cloth.Shade, 0.5).Line($"M{x} {y}h60", Gold.Ground, 4)
                    .Fill(Star(x + 30, y + 16, 7, 0, 4), Teal.Ground))
                .Cel($"M{x + 30} {y + 32}l4 12h-8Z", Gold, 1);
        }
    }

    void Steps()
    {
        // Each row stands a little above the y of its step, at 371 for 380, 447 for 458 and 528
        // for 540, so that feet rest on the top and not on the front. A step comes before its own
        // row and after the row behind it.
        Step(400, 380, Navy);
        Row(388, 716, 371, Crystal(Sky), Free, Scales, Coins.Loose, Vase(Clay, Teal), Crystal(Rose));
        Step(420, 458, Coral);
        Row(404, 716, 447, Heap(Red), Heap(Lemon), Free, Heap(Leaf), Heap(Orange), Flask(Mint).Loose);
        Step(446, 540, Navy);
        Row(430, 716, 528, Melon.Loose, BasketOf(Fruit(Plum)), Free, Hatbox(Teal), Dishes);
        Pin(500, 572, -14);
    }

    void Step(int left, int y, Ramp cloth)
    {
        Block(left, y, 340, 70, 0.1, cloth);
        s.Line($"M{left + 2} {y + 8}h340M{left + 2} {y + 60}h340", Gold.Ground, 2.4);
        // Stops at the edge of the picture, not at the end of the block. That works because left +
        // 340 is past 720 for all three steps; from 400 the stars run from 422 to 702, eight in
        // all.
        for (var x = left + 22; x < Side; x += 40)
            s.Fill(Star(x, y + 34, 15, 0, 8, 0.66), cloth.Light, 0.4).Dots($"{x},{y + 34}", cloth.Shade, 4);
    }

    static Prop Heap(Ramp spice) => new(48, 48, s =>
    {
        Bowl(Gold).Draw(s);
        s.Cel("M-19 -19Q-8 -30 0 -47Q8 -30 19 -19Q0 -13 -19 -19Z", spice, 6);
    });

    /// <summary>Sol sees what he has always known.</summary>
    void Mirror()
    {
        // The frame is the same arch, 10 larger on each side: 124 wide against 104, with its foot
        // at 488 against 478. Change both together, or the rim becomes uneven.
        var glass = Arch(82, 478, 104, 176);
        Put(RolledRug(Red), 226, 478, 1, 5);
        Put(RolledRug(Navy), 198, 472, 0.9, 9);
        Paint(Lute, 222, 500, 1, 8);
        s.Footing(84, 506, 56);
        s.Rod("M36 480l-8 26M128 480l8 26", Walnut, 7).Cel(Arch(82, 488, 124, 196), Gold, 5).Inked(glass, Glass.Ground)
            .Within(glass, () =>
        {
            Wash(glass, 300, 480, "0 #7fd0e8", "1 #fff0d0");
            s.Fill(Star(82, 384, 84, 0, 12, 0.6), Ember.Ground, 0.8).Fill(Star(82, 384, 62, 15, 12, 0.6), Ember.Light);
            // The reflection counts as an aide, so it adds a sight of its own at y 492 - 150 × 0.6
            // = 402. Its foot lies below the glass, where Within cuts it off.
            Aide("sol", 82, 492, 0.6, "angry");
            s.Line("M20 400L130 310M20 424L140 326", "#ffffff", 7, 0.3);
        });
        Put(Folded(Rose, Teal, Lemon), 170, 530);
        Aide("sol", 168, 496, 0.25, "happy", -8);
    }

    void Merchant()
    {
        Put(Vase(Blue, Orange), 292, 468, 1.5);
        Put(Free, 292, 378);
        Put(Cushion(Red).Under(Cushion(Lemon), 8, -3), 350, 560, 1.4);
        // The goggles are in Pepper's units: 214 up becomes about 98 in the picture, and 2.6
        // becomes about 1.2. Only Paint fits here, since Put would note a loose prop's place in
        // these units and not in the picture's.
        Aide("pepper", 346, 504, 0.46, "half", 3, () => Paint(Goggles, 0, -214, 2.6));
        Put(HandDrum(Red), 262, 540, 1.1);
        Put(Casket(Navy), 252, 582, 1.1);
        Put(Coins, 292, 586);
        Lay(Free, 304, 644, 58);
    }

    /// <summary>Puff has been potted and priced by mistake.</summary>
    void Cacti()
    {
        Crate(-10, 640, 216, 90, Wood, 0.1);
        Put(Cactus(Teal), 20, 606, 1.15);
        Put(Free, 46, 636);
        Aide("puff", 112, 606, 0.4, "wide");
        // The pot must follow Puff, whose foot is at 606: its rim starts at 592 and covers his
        // lower end.
        s.Cel("M80 598H144L138 630Q112 636 86 630Z", Clay, 6).Cel(Box(76, 592, 72, 11, 3), Clay, 2);
        s.At(126, 602, 1, -14, () => s.Line("M0 0V8", Ink, 1.2).Cel("M0 6L8 12V30H-8V12Z", Cream, 1)
            .Line("M-3 16v9M1 16h3v9h-3Z", Red.Shade, 1.2));
        Put(Cactus(Rose).Loose, 182, 628);
        Nail(Free, 164, 648);
        Nail(Beads(Mint), 60, 652);
        Nail(Chillies, 108, 650);
    }

    void Spices()
    {
        Put(Slipper(Rose).Loose, 244, 622);
        Put(Folded(Violet, Orange, Sky), 556, 650, 1.05);
        // Stands 34 above the foot of the folded cloths, on top of them, so the two must move
        // together.
        Put(Free, 556, 616);
        TeaTable();
        Put(OpenSack(Lemon), 250, 716, 1.25);
        Put(OpenSack(Red), 308, 738, 1.25);
        Put(OpenSack(Violet), 500, 732, 1.25);
        Put(Vase(Clay, Navy), 584, 712, 1.05);
        Put(Free, 552, 711, 1.1);
        Lay(Chart(Cream), 370, 700, 66);
        Lay(Free, 424, 686, -74);
        // The hamper's near side goes on Front and so covers the lower ends of the scroll, the rug
        // and whatever is tucked in. The coordinates inside are the picture's own, with the mouth
        // centred at 730 - (92 - 3) = 641.
        Holder(Hamper, 662, 730, 1, Oak, () =>
        {
            Paint(Scroll(Teal), 630, 660, 1.1, -14);
            Paint(RolledRug(Orange), 694, 700, 1, 6);
            Tuck(658, 646, -2, 1.05);
        });
    }

    void TeaTable()
    {
        s.Footing(408, 664, 76);
        s.Rod("M352 630l-6 32M464 630l6 32M408 640v30", Walnut, 8).At(408, 0, () => s.Cel(Drum(618, 625, 88), Copper, 5))
            .Inked(Disc(408, 618, 87, 21), Copper.Light, 1.4).Line(Disc(408, 618, 76, 16), Copper.Ground, 1.6);
        // Feet on this table must fall inside the oval of its top, centred on (408, 618) and
        // reaching 87 sideways but only 21 up and down.
        Put(Bottle(Rose), 376, 608);
        Put(Teacup(Teal), 346, 624);
        Put(Free, 416, 616);
        Put(Pie, 462, 626, 0.9);
        Put(Teacup(Violet), 384, 634);
    }

    /// <summary>
    /// Size and outline belong together. Holder puts the mouth at 116 / 2 - 2 = 56 to each side and
    /// 92 - 3 = 89 up, just where the path has the ends of its rim.
    /// </summary>
    static Prop Hamper => new(116, 92, s => s.Cel("M-56 -89Q0 -68 56 -89Q74 -40 46 0H-46Q-74 -40 -56 -89Z", Straw, 12, () => s
            .Line("M-66 -50l14 12l14 -10l14 12l14 -11l14 11l14 -12l14 10l14 -12l14 8", Red.Ground, 6)
            .Line("M-66 -68Q0 -46 68 -68M-66 -26Q0 -8 68 -26", Teal.Ground, 4))
        .Rod("M-56 -89Q0 -68 56 -89", Oak, 7));
}
