/*
 * Paints a harbour from back to front: sky and lighthouse, the ship, the boards of the quay, then
 * shop, crates, stall and figures. The constructor calls the section methods once each, and they
 * paint on the same inherited sketch s, so what a later one paints covers the earlier. Things are
 * placed by the point they stand on, and what rests on a barrel or a crate has its y worked out by
 * hand from that support. The sunbeam and the vignette go on Front instead of s.
 */
using static Nivra.Content.Puzzles.Paints;
using static Nivra.Content.Puzzles.Props;

namespace Nivra.Content.Puzzles;

/// <summary>Cloud Harbour: the Second Opinion takes on cargo at the chandler's, and one piece of it is a sheep.</summary>
sealed class Quay : Scene
{
    static readonly Ramp Weatherboard = Ramp.Of("#6f9fdc"), Hull = Ramp.Of("#a8623f"), Sail = Ramp.Of("#e8645a");

    /// <summary>
    /// The order of these calls is the depth of the picture. Shadows must follow Boards and come
    /// before whatever stands on them, or it would darken the goods instead of the floor. Laundry
    /// comes after Chandlery so that its line and flags pass in front of the wall.
    /// </summary>
    public Quay() : base((380, 270))
    {
        Air();
        Lighthouse();
        Ship();
        Boards(452, Ramp.Of("#d9ae7c"), 86);
        Shadows();
        Edge();
        Chandlery();
        Laundry();
        Cargo();
        Crates();
        FishStall();
        Angler();
        Front.Sunbeam((200, -40), (480, 560), 240, "#fffbe0", 0.22);
        Vignette(370, 300, 0.26, "#23308a");
    }

    void Air()
    {
        // The gradient ends at 300 although the box goes on to 460; a paler band is laid over it
        // from 280 down.
        Wash(Box(0, 0, Side, 460), 0, 300, "0 #4f9fec", "0.65 #a9dafb", "1 #fff1dc");
        Land.Cloud(s, 330, 250, 300, "#ffffff", "#c6dcf8", 0.9, 3);
        Land.Birds(s, "#ffffff", (268, 150, 11), (292, 166, 8), (470, 128, 10));
        s.Fill(Box(0, 280, Side, 180), "#cfdcf7");
        // Both banks of billows take their numbers from this one seeded generator. The picture
        // comes out the same each time, but a change to the first bank can reshape the second. The
        // far ship is painted between them, so the nearer bank can cover it.
        var random = new Random(2);
        Land.Billows(s, random, "#ffffff", "#cfdcf7", 330, (230, 292, 30), (300, 298, 26), (370, 290, 32), (440, 296, 28),
            (500, 290, 30));
        s.Faint(0.55, () => Paint(ToyShip, 462, 206, 0.6, -4));
        Land.Billows(s, random, "#ffffff", "#b9c6f2", 470, (220, 420, 60), (320, 430, 56), (410, 410, 60));
    }

    void Lighthouse()
    {
        // The same outline is filled and then used to clip the stripes, which are drawn wider than
        // the tower and slanted. Reshape it here and both follow.
        const string Tower = "M246 322L254 214H274L282 322Z";
        s.Fill("M220 322H312L304 340L292 344L286 362L276 358L264 388L252 360L242 364L234 342Z", "#aab0de")
            .Fill("M276 322H312L304 340L292 344L286 362L276 358L264 388L268 350Z", "#8e96d0")
            .Fill(Curve.Closed("218,322! 240,313 290,313 314,322! 300,330 280,327 258,333 238,328"), "#a5d8b4")
            .Fill("M280 322V304H302V322Z", "#f6eef4").Fill("M277 305l8 -10h13l8 10Z", "#dd8490")
            .Fill(Tower, "#fffaf2").Within(Tower, () => s.Line("M240 244l50 -10M240 280l50 -10M240 316l50 -10", "#ee9494", 15)
                .Fill(Box(268, 200, 20, 130), "#7a80c8", 0.25));
        s.Light(264, 204, 36, "#fff3b0", 0.9).Fill(Box(256, 196, 16, 16), "#ffe9a0")
            .Fill("M251 197L264 183L277 197ZM249 211h30v4h-30Z", "#dd8490");
    }

    void Ship()
    {
        // Whatever stands on deck is painted before this hull, whose side then hides its foot: the
        // barrel stands at 336, while the hull's edge is at 316 there.
        const string Planks = "M432 268Q470 312 540 316H730V480H520Q452 420 432 268Z";
        s.Rod("M470 306L404 262", Wood, 8).Rod("M642 -5V320", Wood, 15);
        s.Cel("M512 44H740V196Q640 160 498 204Q534 130 512 44Z", Sail, 14, () => s
            .Line("M566 44q16 76 -6 146M676 44q10 76 0 140", Cream.Ground, 26).Line("M500 74H740", Sail.Line, 1.2, 0.5)
            .Fill(Star(624, 120, 24, 45, 4, 0.3), Gold.Ground).Fill(Star(624, 120, 36, 0, 4, 0.26), Cream.Ground));
        Perch(566, 150, -16);
        s.Rod("M330 66L740 36", Wood, 8).Rod("M444 280L500 54M498 204L486 300", Straw, 1.4);
        // The rungs start 3 further left for each 18 down, from 690 to 675, to keep near the left
        // rope of the shroud, which leans from 694 to 670. The ropes are painted afterwards, over
        // the rung ends.
        for (var i = 0; i < 6; i++)
            s.Rod($"M{690 - i * 3} {206 + i * 18}H730", Straw, 1.2);
        s.Rod("M694 186L670 316M716 190L712 316", Straw, 1.8);

        Crate(506, 262, 62, 56, Oak, 0.05);
        Paint(Hatbox(Teal), 534, 260, 0.9);
        Paint(Oar, 612, 340, 0.8, 8);
        Paint(Sack(Sky), 592, 318, 0.9);
        s.Rod("M470 282Q540 290 730 284M520 287v30M560 288v30M600 288v30M706 285v30", Hull, 4);
        Put(Barrel, 660, 336, 0.9);
        Aide("gust", 660, 254, 0.34, "angry", -4);
        s.Cel(Planks, Hull, 8, () => s
            .Line("M440 330Q480 362 540 364H730M450 366Q490 392 540 392H730M470 402Q500 420 540 420H730" +
                "M490 436Q520 448 560 448H730", Hull.Line, 1.3, 0.8).Rod("M428 288Q470 332 540 336H730", Navy, 20)
            .Dots("460,311 490,327 524,335 560,336 596,336 632,336 668,336 704,336", Gold.Ground, 2.6));
        // This rail repeats the upper edge of Planks point for point, so the two must be changed
        // together. The row of things at 312 stands on it and comes after it.
        s.Rod("M432 268Q470 312 540 316H730", Gold, 6).Cel(Star(428, 262, 15, -20), Gold);
        Row(500, 626, 312, Free, Flowers(Lemon), Mug(Red).Loose);
        foreach (var x in (int[])[570, 664])
            s.Cel(Box(x, 362, 36, 34, 3), Cream, 2).Inked(Box(x + 5, 367, 26, 24), Lemon.Ground, 1.6)
                .Rod($"M{x + 18} 367v24M{x + 5} 379h26", Cream, 1.4);
        Nail(Lifebuoy, 516, 352);
        Dangle(Float(Lemon), 556, 338, 392, 0.9);
        Dangle(Float(Sky), 710, 338, 372, 0.9);
        Nail(Free, 635, 350);
        Dangle(Lantern(Red), 406, 266, 280, 0.9);
    }

    /// <summary>The sun stands behind the chandlery.</summary>
    void Shadows() => s.Fill("M0 520H186L216 480L300 540L270 580H0ZM420 470l34 -2l44 50l-38 4Z", Navy.Shade, 0.2);

    /// <summary>
    /// The ropes are tied to the two posts by numbers. A post stands at 468 and is 76 high, so its
    /// top is at 392, where the bird sits, and the ropes end at 404, just above the turns wound
    /// round it. The posts come after the ropes and cover their ends.
    /// </summary>
    void Edge()
    {
        Block(190, 446, 540, 12, 0.03, Wood);
        Cord((232, 404), (436, 404), 18, 3.6);
        Cord((436, 404), (480, 340), 8, 3.6);
        foreach (var x in (int[])[232, 436])
            s.At(x, 468, () => s.Cel(Drum(-76, 0, 16), Wood, 6).Inked(Disc(0, -76, 16, 4), Oak.Light, 1.4)
                .Rod("M-16 -62q16 7 32 0M-16 -56q16 7 32 0M-16 -50q16 7 32 0", Straw, 3.6));
        Put(Bird(Steel).Loose, 240, 392);
        Put(Free, 436, 393);
        Put(RolledRug(Teal), 392, 470, 0.75, 4);
        Put(Barrel, 300, 468, 0.72);
        // The barrel's lid is 92 up, and at scale 0.72 that is 66 above 468, so the vase stands at
        // 402.
        Put(Vase(Clay, Navy), 296, 402, 0.85);
        // Under sinks the second parcel 4 into the first: 47 + 31 - 4 = 74 high so far, and the
        // plant then stands 3 lower than that, at -71. Under builds a new Prop that isn't loose,
        // so a Loose has to come last in such a chain.
        Put(Parcel(Pink, 50, 40).Under(Parcel(Mint, 40, 24), 4).Under(Plant(Blue)), 350, 466);
        Crate(326, 456, 56, 46, Oak, 0.06);
        Put(Sack(Linen), 266, 494, 0.85);
        Put(OpenSack(Lemon), 304, 508, 0.9);
        Put(Free, 354, 452);
        Put(Coil, 416, 504);
        Put(Bottle(Teal), 416, 488);
        Put(Bucket(Blue, Sky), 454, 528, 0.9);
    }

    void Chandlery()
    {
        s.Inked(Face((186, -5), (186, 520), 0.16), Weatherboard.Shade).Inked(Box(-5, -5, 191, 525), Weatherboard.Ground);
        // Each board's seam is carried round the corner to Deeper at 0.16, the depth of the side
        // wall, so that it meets the face painted above. The veil of dusk and the corner post come
        // afterwards, to darken the side and to cover the bend.
        for (var y = 8; y < 520; y += 20)
            s.Fill(Box(0, y, 186, 4), Weatherboard.Shade)
                .Line($"M0 {y}H186L{N(Deeper(186, y, 0.16).X)} {N(Deeper(186, y, 0.16).Y)}", Weatherboard.Line, 1, 0.7);
        s.Fill(Face((186, -5), (186, 520), 0.16), Dusk, 0.12);
        Block(176, -5, 12, 527, 0, White);
        Rail(4, 170, 20, Wood, Float(Red), Fish(Pink), Free, Fish(Sky), Float(Teal).Loose);

        Block(-5, 150, 174, 170, 0, White);
        // Niche dims what it is given at the back. The rows for the front are painted after both
        // niches and stay bright, 1 above the lower edges at 234 and 312.
        Niche(2, 160, 158, 74, Walnut, Bottle(Leaf), Vase(Clay, Navy), Bottle(Red), Vase(Teal, Cream), Bottle(Sky));
        Niche(2, 242, 158, 70, Walnut, Books(4, 2), Bottle(Orange), Globe);
        Row(6, 160, 233, ToyShip.Loose, Free, Tin(Red));
        Row(6, 160, 311, Lantern(Copper), Jam(Orange), Clock(Gold), Flask(Sky));
        // The awning's shadow goes over the goods but under the awning itself, so it has to stand
        // between the two.
        Under(0, 146, 176, 36);
        // The stripes are 26 wide at the top and 27 at the hem, and each leans 1 further than the
        // last. Stripe i ends below at 27i + 26, just where the next begins: 26, 53, 80. The arc's
        // radius of 13.5 is half the hem.
        for (var i = 0; i < 7; i++)
            s.Cel($"M{i * 26 - 8} 112h26l{8 + i} 30v6a13.5 11 0 0 1 -27 0v-6Z", i % 2 == 0 ? Red : White, 3);

        Shelf(-5, 182, 388, White, Flowers(Pink), Free, Plant(Clay), Cactus(Sky));
        Nail(Anchor, 36, 400, 4, 0.8);
        Nail(Free, 88, 408);
        Nail(Fish(Teal), 122, 410, -4);
        Paint(Oar, 150, 536, 0.85, 4);
        Paint(Broom, 196, 530, 0.8, -6);
    }

    void Laundry()
    {
        // Cord paints the line and hands back its height at any x, so a garment and its peg stay
        // on the line when only x is changed.
        var low = Cord((190, 14), (520, -2), 10);
        foreach (var (prop, x) in ((Prop, int)[])[(Shirt(Navy), 234), (Sock(Red).Loose, 290), (Sock(Teal), 322),
            (Mitten(Lemon), 372)])
        {
            Hang(prop, x, low(x), 1, -6);
            s.Rod($"M{x - 4} {low(x) - 4}v7", Oak, 2);
        }
        Bunting((196, 76), (340, 68), 26, Lemon, Rose, White, Teal);
    }

    /// <summary>Noon was asleep on the wool bales.</summary>
    void Cargo() => s.At(-14, 0, () =>
    {
        // The net's outline clips the mesh and is then stroked over the clipped ends. The sheep is
        // painted before the mesh so that the cords lie across it. The surrounding At shifts the
        // whole load 14 to the left.
        const string Net = "M372 118Q300 170 308 212Q320 252 372 252T436 212Q444 170 372 118Z";
        s.Rod("M372 64V120", Straw, 2.6).Cel(Disc(372, 84, 8, 11), Wood).Dots("372,84", Ink, 2);
        Aide("noon", 372, 250, 0.44, "closed", 5);
        s.Within(Net, () => s.Rod("M300 196l70 60M312 184q40 44 104 56M444 196l-70 60M432 184q-40 44 -104 56" +
            "M300 222l40 34M444 222l-40 34", Walnut, 1));
        s.Rod(Net, Straw, 2.2).Rod(Disc(372, 116, 5), Iron, 2);
        s.Line("M424 140h9l-9 10h9M440 122h7l-7 8h7", "#ffffff", 2.2);
    });

    void Crates()
    {
        Crate(620, 470, 110, 96, Oak);
        Put(Folded(Navy, Cream, Red), 640, 456);
        Put(Vase(Teal, Cream), 660, 460);
        Row(596, 724, 466, Free, Tin(Orange), Hatbox(Rose));
        Nail(Chillies, 640, 480);
        Nail(Garlic, 676, 478);
        Put(RolledRug(Plum), 488, 548, 0.8, 12);
        // At scale 1.1 the lid is 101 above 556, near 455, and the cheese stands at 458 on it.
        Put(Barrel, 552, 556, 1.1);
        Put(Cheese.Loose, 552, 458);
        Put(Sack(Straw), 516, 574, 0.9);
        Crate(590, 606, 140, 120, Wood, 0.1);
        Row(568, 720, 596, Pumpkin, Free, Bottle(Leaf), Bottle(Plum));
        Nail(Chart(Cream), 650, 628, -6);
        Pin(682, 668, 14);
        Crate(476, 650, 110, 80, Oak, 0.1);
        Put(Parcel(Straw, 40, 30).Under(Melon), 492, 630, 1.05);
        Lay(Free, 548, 628, 70);
        Nail(Fish(Orange), 520, 662, 8);
    }

    void FishStall()
    {
        // What stands behind and beneath the counter is painted first, then the legs, then the
        // slab that covers their tops, and last the ice and the fish.
        Put(Sack(Straw), 206, 572);
        Put(Barrel, 40, 596, 1.1);
        Put(Jug(Red), 16, 492, 0.9);
        Put(Free, 50, 500);
        // Midnight is only looking.
        Aide("midnight", 134, 612, 0.42, "wide", 8);
        s.Fill("M0 650H256L280 720H0Z", Navy.Shade, 0.35);
        Put(Bucket(Steel, Sky), 70, 716, 1.1);
        Put(Coil, 160, 694);
        Put(Boot(Lemon).Loose, 128, 714);
        Put(Free, 190, 712, 1.05);
        foreach (var x in (int[])[8, 226])
            Block(x, 640, 18, 90, 0.03, Wood);
        Slab(-20, 636, 276, 14, 0.16, Weatherboard);
        s.Inked(Curve.Closed("20,604 60,584 170,582 206,596 186,626 90,630 24,626"), Glass.Ground, 2)
            .Dots("40,618 186,596 170,622 60,594", "#ffffff", 3);
        // The turn comes from x alone: 76 gives 74 + 1 * 4 = 78 and 138 gives 86. The fish lie a
        // little unevenly, but moving one sideways also turns it.
        foreach (var (x, y, scales) in ((int, int, Ramp)[])[(76, 596, Sky), (138, 594, Pink), (62, 616, Teal),
            (118, 616, Orange), (170, 612, Sky)])
            Lay(Fish(scales), x, y, 74 + x % 5 * 4);
        Lay(Free, 228, 610, -62);
    }

    /// <summary>Somebody has gone to lunch and left a rod; Brook knows about hooks, but it is a pretzel.</summary>
    void Angler()
    {
        s.Footing(400, 640, 44, 0.2);
        Aide("brook", 404, 636, 0.42, "wide", -6);
        Put(BasketOf(Fruit(Orange)), 394, 712, 1.15);
        Put(Mouse, 440, 716);
        Holder(Tub(Red), 302, 716, 0.95, Red, () =>
        {
            // The rod's tip, the line and the pretzel share x 322, and the line runs from the tip
            // at 520 down to 548, past the pretzel's 546. Move them together.
            s.Line("M322 520V548", Ink, 1.2).Rod("M286 680Q244 520 322 520", Walnut, 2.6);
            Hang(Pretzel.Loose, 322, 546);
            Tuck(310, 664, 12);
        });
    }
}
