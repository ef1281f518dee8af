/*
 * Paints a study at night and notes the spots in it where things can be hidden. The constructor
 * works from the walls forward to the desk and ends with the floating ledger, all on the shared
 * sketch s, where later paint covers earlier. Furniture comes before what stands on or in it, and
 * the feet of those props are plain numbers that match the furniture only by agreement. Free and
 * loose props are not painted but become Hidings, numbered in the order of the calls.
 */
using static Nivra.Content.Puzzles.Paints;
using static Nivra.Content.Puzzles.Props;

namespace Nivra.Content.Puzzles;

/// <summary>Folia's study long after midnight: the ledger is open, and Inkling copies it with every arm.</summary>
sealed class Study : Scene
{
    static readonly Ramp Paper = Ramp.Of("#48599e"), Case = Ramp.Of("#96604c");

    public Study() : base((300, 190))
    {
        Walls();
        Window();
        Bookcase();
        Ladder();
        WindowSeat();
        Floor();
        Desk();
        Ledger();
        Front.Sunbeam((130, 100), (420, 620), 240, "#cfe0ff", 0.2);
        // The glow of the lantern that Desk puts at (52, 520), centred 50 above its foot. It has
        // to follow if the lantern moves, and lies on Front to warm the hidden things as well.
        Front.Light(52, 470, 220, "#ffc46a", 0.18);
        Vignette(330, 380, 0.38, "#15153f");
    }

    void Walls()
    {
        Panelling(0, 0, Side, 480, Paper, 22);
        Under(0, 0, Side, 160, 0.6);
        Boards(470, Case);
        Rug(380, 860, 740, 0.36, Plum, Navy);
        Nail(Chart(Lemon), 318, 150, 5);
        Nail(Chart(Cream), 340, 128, -6);
        // Being loose, this chart gets no shade and is not painted on the wall. It lies over all
        // of Back, so the painting nailed up after it cannot cover it.
        Nail(Chart(Pink).Loose, 376, 158, 8);
        Nail(Painting(Violet), 344, 196, 3);
        Pin(334, 224, -10);
        Nail(Free, 380, 244);
        Nail(Beads(Sky), 340, 254);
        Nail(Clock(Wood), 32, 14);
    }

    void Window()
    {
        var pane = Disc(166, 178, 122);
        s.Light(166, 178, 230, "#a8bcff", 0.5).Cel(Disc(166, 178, 136), Case, 6).Inked(pane, Navy.Ground).Within(pane, () =>
        {
            Wash(pane, 50, 290, "0 #1f2468", "0.6 #4a4fae", "1 #a88ad8");
            Land.Stars(s, 4, 150, 260);
            Land.Moon(s, 116, 124, 28);
            Land.Mountain(s, 220, 300, 130, 90, "#6a68c0", "#45479c", "#5c58ae", 3, "#d5d8ff");
            s.Fill("M30 262Q110 240 290 290V310H30Z", "#30357e").Dots("112,268 124,272 140,268 160,278", "#ffd98a", 1.6);
        });
        // The bars join the ring of 50 to the pane of 122 around (166, 178): the upper one runs
        // from 178 - 122 = 56 to 178 - 50 = 128. They come after the sky, which would otherwise
        // cover them.
        s.Rod(Disc(166, 178, 50) + "M166 56V128M166 228V300M44 178H116M216 178H288", Gold, 3.4).Rod(pane, Gold, 3.4);
        Dangle(PaperStar(Lemon).Loose, 214, 0, 84);
        Dangle(PaperStar(Pink), 258, 0, 40, 0.8);
        Dangle(Free, 78, 0, 30);
        Dangle(GlassLamp(Violet), 124, 0, 8);
        // About 124 from the middle of the window, so on the frame, which lies between 122 and
        // 136.
        Perch(56, 236, -24);
        s.Rod("M318 0V14M382 0V14", Gold, 2);
        Aide("gloom", 350, 125, 0.37, "closed");
    }

    void Bookcase()
    {
        Beside(412, 0, 480, -40);
        Block(416, -5, 320, 510, 0.08, Case);
        // Six shelves, 81 apart. Feet in the rows below stand above the bottom of their niche by
        // 1, 1, 2, 4, 6 and 8, more the further the shelf is below the eye: the top niche ends at
        // 79 and its row stands at 78, the lowest ends at 484 and its row stands at 476.
        for (var i = 0; i < 6; i++)
        {
            Niche(428, 8 + i * 81, 150, 71, Case, Pile(5, i), Books(6, 30 + i));
            Niche(588, 8 + i * 81, 140, 71, Case, Books(5, 40 + i), Pile(5, i));
        }
        Row(428, 578, 78, Books(6, 1), Rolls);
        Row(588, 722, 78, Free, Books(5, 2));
        Row(428, 578, 159, Books(2, 3), Free, ToyShip.Loose);
        Row(588, 722, 159, Books(9, 14));
        // Ends at 490 and not at 578, to leave the rest of the shelf to Midnight, who is drawn
        // there at 530.
        Row(428, 490, 239, Books(3, 5));
        Row(588, 722, 239, Flask(Rose).Loose, Pile(3, 6), Crystal(Sky));
        Row(428, 578, 318, Pile(2, 7), Plant(Blue), Flask(Mint));
        Row(588, 732, 318, Books(1, 8), Free, Books(4, 8));
        Row(428, 578, 397, Free, Books(6, 9));
        Row(588, 722, 397, Casket(Teal).Loose, Books(5, 10));
        Row(428, 578, 476, Books(10, 11));
        Row(588, 722, 476, Rolls, Books(5, 12));

        // Midnight has been told about the ink.
        s.Light(530, 204, 66, "#d8d0ff", 0.9);
        Aide("midnight", 530, 242, 0.3, "half");
    }

    void Ladder()
    {
        s.Line("M706 0L664 560", Dusk, 9, 0.25);
        // Six rungs, as far apart as the shelves. The left ends move in by 0.06 for each unit
        // down, close to the slope of the rail, from 697.6 for the first to 673.3 for the last.
        // The rail is drawn afterwards and covers them.
        for (var y = 40; y < 480; y += 81)
            s.Rod($"M{N(700 - y * 0.06)} {y + 44}H730", Oak, 6);
        s.Rod("M702 -5L666 566", Oak, 8);
    }

    void WindowSeat()
    {
        Block(-5, 392, 400, 100, 0.13, Case);
        Niche(6, 404, 182, 74, Case, Books(12, 50));
        Niche(198, 404, 186, 74, Case, Books(8, 51), Globe);
        Row(300, 384, 473, Books(5, 52));
        Put(Telescope, 156, 374, 1.1);
        Put(Cushion(Rose).Under(Cushion(Teal), 6, 4), 40, 382);
        Put(Mug(Lemon).Loose, 40, 334);
        Put(Free, 104, 386);
        Put(Teacup(Rose), 204, 386);
        s.Haze(282, 382, 60, 9, Dusk, 0.6);
        Put(Pile(2, 3), 364, 386);
        // On top of the pile, 23 above its foot. Nothing ties the two together, so a change to the
        // pile's place, count or size means working out this height again; on the nine in Floor it
        // is 124.
        Put(Free, 364, 363);
    }

    void Floor()
    {
        // Boo believes that nobody can see him there.
        Aide("boo", 596, 600, 0.42, "wide", 14);
        // Painted after Boo and partly in front of him, which is what he hides behind.
        Put(Pile(9, 21), 548, 606, 1.15);
        Put(Free, 548, 482);
        Put(Pile(2, 23).Under(Teacup(Sky)), 604, 624, 1.15);
        Put(Globe, 488, 596, 1.2);
        Lay(Chart(Cream), 500, 640, -60);
        Lay(Chart(Sky), 544, 640, 80);
        Lay(Free, 566, 654, 72);
        Put(Slipper(Rose).Loose, 496, 700, 1.1);
        // The painted partner of the loose slipper. If both were loose, the second would make
        // Keeps throw, since a name may be loose only once.
        Put(Slipper(Rose), 560, 708, 1.1);
        Holder(Tub(Wood), 664, 724, 1.3, Wood, () =>
        {
            Paint(Scroll(Red), 642, 670, 1.2, -14);
            Paint(Scroll(Blue), 690, 664, 1.3, 10);
            Tuck(664, 652, -2);
        });
    }

    void Desk()
    {
        s.Haze(440, 690, 110, 70, Dusk, 0.8);
        Block(-20, 620, 476, 120, 0.26, Walnut);
        Drawer(6, 642, 120, 40, Wood);
        Drawer(6, 690, 120, 40, Wood);
        Niche(140, 642, 176, 74, Wood, Books(12, 53));
        Row(140, 316, 708, Pile(4, 2), Free, Rolls);
        Drawer(330, 690, 112, 40, Wood);
        Niche(330, 642, 112, 40, Wood);
        Row(330, 442, 678, Yarn(Red), Mouse.Loose);
        Under(-20, 626, 476, 24);
        // The top comes after the drawers and niches so that its edge lies over them. It sticks
        // out beyond the front by 10 on the left and 14 on the right.
        Slab(-30, 610, 500, 17, 0.29, Wood);
        s.Haze(70, 540, 190, 60, "#ffe2a0", 0.6);
        s.Inked(Face((128, 600), (372, 600), 0.21), Pine.Ground, 2).Line(Face((138, 595), (362, 595), 0.19), Gold.Ground, 1.2);

        Put(Lantern(Gold), 52, 520, 1.5);
        Put(Pile(3, 5), 122, 512, 1.1);
        // Stands on the pile of three, 40 above its foot.
        Put(Pencils.Loose, 122, 472);
        Put(Flask(Violet), 372, 508, 1.15);
        Put(Rolls, 172, 510);
        Put(Free, 412, 530, 1.1);
        Put(Teacup(Mint), 22, 546, 1.15);
        Put(RubberStamp(Teal), 136, 548, 1.1);
        Put(Free, 84, 566, 1.1);
        Put(Pudding, 36, 598, 1.1);
        Lay(Scroll(Rose), 104, 592, 82);
        Lay(Scroll(Pine), 410, 548, -76);
        Scribe();
        Lay(Free, 418, 586, -66);
    }

    void Scribe()
    {
        // Each sheet is placed by its middle. They are laid before Inkling is drawn, so that his
        // arms come out over the paper.
        foreach (var (x, y, turn) in ((int, int, int)[])[(180, 566, -70), (214, 580, 100), (326, 574, 62), (286, 584, -96)])
            Lay(Chart(Cream), x, y, turn, 1.15);
        s.Footing(256, 556, 54);
        Aide("inkling", 254, 560, 0.5);
        Put(Inkwell(Navy), 352, 550, 1.15);
        // The spilt ink runs from 582 on the desk top down to 632, over the edge at 610, and so
        // needs the slab painted first.
        s.Fill(Curve.Closed("330,590 346,582 366,588 360,600 352,604 350,628 344,632 342,604"), Navy.Shade)
            .Dots("372,578 322,600 346,640", Navy.Shade, 2.6);
    }

    /// <summary>It floats, and the stars that are written in it won't lie still.</summary>
    void Ledger()
    {
        // The book is drawn around its own origin, then scaled by 0.9 and tilted by -9 as a whole.
        // The light comes first, to shine from behind it.
        s.Light(272, 324, 110, "#ffe6a0", 0.6).At(272, 354, 0.9, -9, () => s
            .Cel("M0 8L-62 2L-56 -52L0 -44L56 -52L62 2Z", Plum)
            .Cel("M0 2Q-26 -12 -56 -4L-50 -58Q-22 -66 0 -50Z", Cream, 2).Cel("M0 2Q26 -12 56 -4L50 -58Q22 -66 0 -50Z", Cream, 2)
            .Line("M-44 -48q18 -4 36 5M-45 -39q18 -4 37 5M-46 -30q18 -4 38 5M-47 -21q14 -3 26 1", Cream.Line, 1.3, 0.7)
            .Line("M12 -22l10 -20l12 10l10 -14", Blue.Ground, 1.2).Dots("12,-22 22,-42 34,-32 44,-46", Gold.Shade, 2.4)
            .Cel("M-2 2h7v22l-3.5 -4l-3.5 4Z", Red, 1));
        // These sparks are outside the tilted drawing, so their places are the picture's and do
        // not follow the book if it is moved.
        foreach (var (x, y, radius) in ((int, int, int)[])[(262, 284, 9), (288, 270, 6), (244, 270, 5), (272, 254, 4),
            (212, 318, 5)])
            s.Spark(x, y, radius);
    }
}
