/*
 * Paints a post room step by step from its constructor. Each step strokes onto the shared sketch
 * s, and later strokes lie over earlier ones, so the calls run from the walls forward to what
 * stands on the floor. Furniture is placed in scene coordinates, while a prop is drawn about its
 * own foot and set down by the x and y handed to Put or Paint. Those heights are worked out by
 * hand, so moving a shelf, the counter or a pile means moving what rests on it as well.
 */
using static Nivra.Content.Puzzles.Paints;
using static Nivra.Content.Puzzles.Props;

namespace Nivra.Content.Puzzles;

/// <summary>Serin's post room on parcel day. The letters have all gone out; all but one.</summary>
sealed class PostRoom : Scene
{
    static readonly Ramp Paper = Ramp.Of("#f7c4c0"), Paintwork = Ramp.Of("#5a68b8"), Kraft = Ramp.Of("#dcae78");

    public PostRoom() : base((400, 170))
    {
        Walls();
        Hatch();
        Board();
        Pigeonholes();
        Tubes();
        Bunting((334, 58), (560, 58), 8, Navy, White, Rose);
        Counter();
        Weighing();
        Express();
        Packed();
        Landing();
        Front.Sunbeam((640, 130), (330, 640), 220, "#fff3d0", 0.22);
        Vignette(380, 350, 0.3);
    }

    /// <summary>
    /// The surfaces overlap so that no gap shows: the upper panelling runs to 330, the lower starts
    /// over it at 320, the white rail from 314 to 323 hides that edge, and the floor from 476
    /// covers the foot of the lower panelling.
    /// </summary>
    void Walls()
    {
        Panelling(0, 0, Side, 330, Paper, 18, 0.2);
        Panelling(0, 320, Side, 160, Mint, 30);
        Block(-5, 314, 730, 9, 0.02, White);
        Under(0, 0, Side, 120, 0.35);
        Flagstones(476, Ramp.Of("#8f9ad8"), Cream, 100);
        Under(0, 516, 310, 40);
        s.Haze(380, 640, 220, 70, "#fff6d8", 0.55);
    }

    void Hatch()
    {
        // The white frame is an arch 22 wider and 14 taller with its foot 3 lower, which leaves an
        // even border of 11 at the sides and the top.
        var opening = Arch(626, 252, 132, 170);
        s.Cel(Arch(626, 255, 154, 184), White).Inked(opening, Sky.Ground).Within(opening, () =>
        {
            Wash(opening, 80, 250, "0 #86b8f5", "1 #ffe6cc");
            Land.Cloud(s, 640, 232, 190, "#ffffff", "#e6d0f0", 1, 5);
            s.Line("M690 120C640 90 590 130 620 146S660 110 630 112S580 160 566 190", "#ffffff", 2, 0.8);
            Land.Birds(s, "#5a68b8", (668, 156, 9), (650, 170, 6));
        });
        Shelf(540, 716, 254, White, Bird(Violet).Loose, Parcel(Pink, 34, 20), Free, Flowers(Blue));
    }

    void Board()
    {
        Under(356, 250, 170, 14);
        // The chart is drawn about its own centre and tilted as one piece. Its route is written
        // twice, once as the red line and once as the navy dots, so a corner has to be moved in
        // both.
        s.Cel(Box(352, 96, 172, 156, 4), Wood).Cel(Box(360, 104, 156, 140), Crust, 0).At(410, 150, 1, -3, () => s
            .Cel(Box(-44, -38, 92, 72), Cream, 2)
            .Fill(Curve.Closed("-36,-8 -22,-30 6,-24 34,-30 40,2 20,26 -6,16 -28,24"), Mint.Ground)
            .Fill(Disc(-10, 2, 9, 6), Sky.Ground).Line("M-26 12L-16 -18L10 -12L28 -20L22 14", Red.Ground, 1.4)
            .Dots("-26,12 -16,-18 10,-12 28,-20 22,14", Navy.Ground, 2.6));
        Nail(Chart(Lemon).Loose, 490, 110, 7);
        Nail(Chart(Sky), 384, 196, -8);
        Pin(432, 214, 8);
        Nail(Painting(Pink), 488, 176, 5, 0.85);
        Rail(344, 492, 262, Gold, Free, Scissors.Loose, Free);
        Nail(Herbs(Violet), 690, 268);
        Nail(Mitten(Teal).Loose, 652, 274);
    }

    void Pigeonholes()
    {
        // Contents by compartment, read left to right in rows of five. The loop runs to the length
        // of this list, so its 25 entries also settle how many compartments are built; a 26th
        // would open a sixth row at y 415, at the very foot of the case.
        Prop[] holes =
        [
            Rolls, Parcel(Kraft), Free, Hatbox(Blue), Books(3, 2),
            Parcel(Mint, 36, 20).Under(Parcel(Kraft, 28, 14)), Yarn(Rose).Loose, Pile(3, 8), Jam(Red), Free,
            Free, Rolls, Parcel(Sky, 46, 34), Mouse.Loose, Casket(Plum),
            Tin(Teal), Parcel(Pink), Boot(Red), Free, Rolls,
            Pile(4, 3), Cheese, Parcel(Kraft, 40, 36), Flask(Violet), Parcel(Lemon),
        ];
        Beside(326, 0, 476, 44, 0.35);
        Block(-5, 70, 328, 346, 0.1, Oak);
        for (var i = 0; i < holes.Length; i++)
        {
            // The remainder gives the column and the integer division the row: index 7 is column 2
            // of row 1, so x = 5 + 2 * 63 = 131 and y = 80 + 67 = 147.
            var (x, y) = (5 + i % 5 * 63, 80 + i / 5 * 67);
            Niche(x, y, 56, 56, Oak, i % 3 == 0 ? Books(3, i) : i % 3 == 1 ? Parcel(Kraft, 46, 40) : Rolls);
            Put(holes[i], x + 28, y + 55, 0.94);
            s.Inked(Box(x + 19, y + 58, 18, 6), Cream.Ground, 1.4);
        }
        Block(-5, 62, 336, 11, 0.1, Wood);
        Row(0, 330, 61, Parcel(Kraft, 60, 34), Plant(Navy), Free, Hatbox(Rose), Clock(Navy), Parcel(Mint, 40, 26));
        Block(-5, 440, 310, 80, 0.1, Paintwork);
        foreach (var x in (int[])[6, 106, 206])
            Drawer(x, 456, 90, 54, Paintwork);
        Block(-5, 436, 318, 10, 0.08, Wood);
        Lay(Scroll(Teal), 50, 426, 88);
        Put(Teacup(Rose), 130, 432);
        Put(Coins, 186, 432, 0.8);
    }

    void Tubes()
    {
        s.Line("M362 -5V30q0 22 22 22H730", Dusk, 20, 0.15).Rod("M356 -5V22q0 22 22 22H730", Copper, 17)
            .Rod("M420 -5V0q0 16 16 16H730", Gold, 13).Gleam("M380 39H720M440 12H720", 2);
        s.Inked(Box(470, 33, 110, 22, 3), Glass.Ground);
        // Turned by 90, the scroll lies along the pipe from 496 to about 555, inside the window of
        // 470 to 580. The gleam has to follow it to lie over the glass, and the gold collars then
        // cover the window's ends.
        Paint(Scroll(Red), 496, 44, 0.95, 90);
        s.Gleam("M478 37H570").Cel(Box(464, 31, 9, 26, 2) + Box(577, 31, 9, 26, 2) + Box(660, 31, 9, 26, 2), Gold, 2)
            .Cel(Disc(626, 20, 16), Gold).Inked(Disc(626, 20, 11), White.Ground, 1.4).Line("M626 20l7 -5", Red.Ground, 2);
    }

    void Counter()
    {
        s.Haze(560, 540, 260, 36, Dusk, 0.8);
        Block(376, 432, 360, 108, 0.16, Paintwork);
        Niche(388, 450, 150, 78, Paintwork, Parcel(Kraft, 60, 50), Sack(Linen));
        Row(388, 538, 523, Hatbox(Teal), Yarn(Straw), Free);
        Drawer(550, 450, 80, 78, Paintwork);
        Drawer(640, 450, 80, 78, Paintwork);
        Under(376, 436, 360, 20);
        Slab(368, 424, 370, 12, 0.19, Wood);
        Put(Pencils, 392, 388);
        Put(Pile(2, 4), 440, 386);
        // Stands on the pile before it: two books of 12 bring the top to 386 - 24 = 362, so
        // another count there needs another y here.
        Put(Inkwell(Red), 450, 364);
        Lay(Free, 410, 406, 82, 0.9);
        Put(RubberStamp(Red).Loose, 474, 418);
        Put(Parcel(Kraft, 56, 30).Under(Parcel(Sky, 40, 22), 4, 4), 680, 396);
        Put(Free, 636, 416);
        Put(RubberStamp(Navy), 696, 420);
    }

    /// <summary>Floe is over the limit.</summary>
    void Weighing()
    {
        s.Footing(548, 416, 40);
        // The needle ends 8 right of and 7 below the dial's centre. The red arc runs from 9 right
        // and 6 above to 6 right and 9 below, so the needle points into it.
        s.Cel(Box(540, 360, 16, 14), Steel).Cel("M516 370H580L590 416H506Z", Red, 7).Cel(Disc(548, 394, 18), Gold, 2)
            .Inked(Disc(548, 394, 13.5), White.Ground, 1.4).Line("M557 388a11 11 0 0 1 -3 15", Red.Ground, 3)
            .Line("M548 394l8 7", Ink, 2)
            .Cel("M492 354H604Q598 366 580 366H516Q498 366 492 354Z", Gold, 3);
        // The stamp is drawn from within Floe's own drawing, so -46, -46 counts from Floe's origin
        // and not from the corner of the scene.
        Aide("floe", 544, 355, 0.42, "happy", 0, () => Postage(-46, -46, -14, 2.2, Blue));
    }

    void Postage(double x, double y, int turn, double size, Ramp print) => s.At(x, y,
            size, turn, () => s.Stamp(() => s
        .Inked(Box(-7, -9, 14, 18), "#ffffff", 1.4).Fill(Box(-5, -7, 10, 14), print.Ground).Fill(Star(0, 0, 4), Lemon.Ground)));

    /// <summary>Mossy set out with these last spring.</summary>
    void Express()
    {
        Put(Sack(Linen), 84, 560, 1.05);
        Put(Sack(Sky), 34, 582, 1.15);
        Put(Stool(Oak), 136, 584);
        Put(Free, 136, 538);
        Put(Parcel(Violet, 40, 24), 88, 604);
        s.Footing(216, 690, 66);
        Aide("mossy", 206, 692, 0.6, "half");
        Paint(Parcel(Kraft, 78, 38), 226, 604, 1.1, 2);
        Paint(Hatbox(Red), 222, 560, 1.3, -4);
        Paint(Parcel(Mint, 52, 26), 228, 520, 1.1, 6);
        Put(Free, 232, 487);
        s.Rod("M268 600V536", Wood, 2).Cel("M268 536l36 8l-36 14Z", Red).Fill("M281 540l-7 7h5l-2 6l9 -8h-5l2 -4Z", Lemon.Ground);
        Holder(Basket, 54, 712, 1.4, Oak, () =>
        {
            Paint(Scroll(Blue), 28, 690, 1.15, -10);
            Paint(Baguette, 80, 700, 1, 14);
            Tuck(54, 674, 2);
        });
    }

    /// <summary>Halo has addressed herself to the moon.</summary>
    void Packed()
    {
        Put(RolledRug(Teal), 346, 492, 0.9, -3);
        Put(Parcel(Kraft, 54, 44), 334, 566, 1.1);
        Put(Cupcake(Pink).Loose, 334, 514);
        Put(Hatbox(Lemon), 340, 598);
        s.Footing(440, 660, 60);
        // Halo sits in the box by order alone: the inside and the back come first, then Halo, then
        // the flaps and the front from 596 to 662, which hides all below the rim. Stamps meant for
        // the front must come later still.
        s.Inked(Face((384, 596), (490, 596), 0.07), Kraft.Line).Cel("M385 566l6 -26H478l6 26Z", Kraft);
        Aide("halo", 436, 632, 0.42, "open", 4);
        s.Cel("M384 596l1 -30l-30 -8l-6 28Z", Kraft).Cel("M490 596l-6 -30l32 -10l8 28Z", Kraft)
            .Cel(Box(384, 596, 106, 66), Kraft, 5)
            .Cel(Box(394, 616, 50, 34, 2), White, 1).Fill("M412 622a11 11 0 1 0 10 17a9 9 0 0 1 -10 -17Z", Gold.Shade)
            .Line("M428 628h10M428 635h10", Navy.Ground, 1.4);
        foreach (var (x, y, turn, print) in ((int, int, int, Ramp)[])[(460, 614, 10, Rose), (476, 622, -8, Teal),
            (464, 640, 20, Violet),
            (456, 540, 24, Red), (352, 620, 60, Teal), (306, 690, -50, Rose), (330, 640, -20, Blue)])
            Postage(x, y, turn, 1, print);
        Lay(Free, 358, 686, -72, 1.05);
        Lay(Chart(White), 428, 694, 76);
        Put(Yarn(Red), 524, 668);
        Put(Free, 488, 712, 1.05);
    }

    /// <summary>Air mail: Gust came in through the hatch.</summary>
    void Landing()
    {
        Put(Parcel(Pink, 50, 32), 552, 610);
        Put(Free, 552, 574);
        Put(Parcel(Sky, 44, 28), 556, 706, 1.15, -8);
        s.Footing(650, 712, 60);
        // The mouth of the sack goes first, then Gust, then the sack's front from about 622 down,
        // so that Gust rises out of it. The rolled rim comes after the front to cover its upper
        // edge.
        s.Inked(Disc(648, 622, 52, 13), Linen.Line);
        Aide("gust", 654, 674, 0.44, "closed", -10);
        s.Cel(Curve.Closed("598,624! 648,634 700,622! 714,672 708,716! 648,724 590,716! 586,672"), Linen, 12, () => s
                .Line("M584 656Q648 676 716 656", Navy.Ground, 8).Line("M584 667Q648 687 716 667", Red.Ground, 4)
                .Fill(Star(646, 700, 14), Navy.Ground, 0.8))
            .Rod("M597 622Q648 644 701 620", Linen, 10);
        foreach (var (x, y) in ((int, int)[])[(596, 566), (682, 556), (612, 546), (654, 542)])
            s.Inked(Star(x, y, 7, x), Lemon.Ground, 2);
        Pin(672, 496, -16);
    }
}
