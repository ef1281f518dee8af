/*
 * Paints the landscapes of the journey, each an action stored under its name and called with the
 * Sketch to draw on. A scene combines the general helpers of Land with the figures below, which
 * serve one or several scenes. Painting order is depth order, from sky to foreground. Eight of the
 * scenes call Nearer twice and so fall into a far, a middle and a near group; the moor has no such
 * division. Scattered things use fixed seeds or arithmetic on the loop counter, so a scene comes
 * out the same each time.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>The eight themes of the journey, and what lies between them.</summary>
static class Outdoors
{
    static readonly Ramp Wood = Ramp.Of("#8a6048"), Iron = Ramp.Of("#565b7c"), Gold = Palette.Metal;

    /// <summary>
    /// Assignment by index lets a repeated key replace the earlier scene without an error. When a
    /// call is moved within a lambda, mind on which side of Nearer it lands as well as what it
    /// covers.
    /// </summary>
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["lake"] = s =>
        {
            Sky(s, 560, "0 #1b2255", "0.5 #2f4f86", "0.85 #5f9fa8", "1 #ffd9a0");
            Stars(s, 11, 90, 420);
            Moon(s, 540, 190, 44);
            Cloud(s, 150, 300, 300, "#5c7fb5", "#7fb5bf", 0.7, 2);
            Cloud(s, 600, 360, 260, "#6f93c0", "#a5c8c0", 0.6, 4);
            Ridge(s, 4, 560, 150, "#3a5f92", "#86bcbc", 0, 5);
            Ridge(s, 9, 566, 80, "#27497a", "#5b98a0", 0, 8);
            // Small lit windows at the foot of the hills, just above the water line at 562,
            // suggest houses on the far shore.
            Windows(s, (96, 532, 5), (122, 538, 5), (150, 530, 6), (610, 536, 5), (640, 528, 6));
            s.Nearer();
            Water(s, 562, "#7fc0b8", "#16244f", "#d8fff0");
            // The reflection of the moon stands under it at x 540. It is 40 wide at the shore, 100
            // at y 800, and has faded out by 1000.
            s.Fill(Curve.Closed("520,562! 560,562! 590,800 560,1000 520,1000 490,800"),
                s.Gradient(0, 562, 0, 1000, "0 #fff3cf 0.55", "1 #fff3cf 0"));
            // The sizes follow the distance: lanterns lower in the picture are larger, from 0.36
            // at y 610 to 0.95 at 820. A new one should keep to that.
            foreach (var (x, y, size) in ((double, double, double)[])[(90, 640, 0.5), (220, 610, 0.36), (330, 660, 0.55),
                (640, 650, 0.5), (470, 620, 0.4), (70, 790, 0.85), (655, 820, 0.95), (600, 720, 0.65), (160, 710, 0.62)])
                FloatingLantern(s, x, y, size);
            Pier(s);
            s.Nearer();
            Reeds(s, 30, 1240, 7);
            Reeds(s, 690, 1230, 8);
        },
        ["wood"] = s =>
        {
            Sky(s, 700, "0 #1f3d46", "0.45 #3f7358", "0.8 #b8c77a", "1 #ffe9a8");
            Light(s, 380, 420, 420, "#fff0b0", 0.8);
            // The remainders scatter the trunks without a random source. For i = 1 the x is 90 +
            // 37 - 10 = 117 and the width 24 + 13 = 37.
            for (var i = 0; i < 9; i++)
                Trunk(s, i * 90 + i * 37 % 40 - 10, 640, 24 + i * 13 % 14, "#5c9068", "#a9c27e");
            Ridge(s, 6, 620, 60, "#6fa468", "#a8c67c", 0, 6);
            // Five shafts of light slant across the trees. Their tops are 70 to 94 wide and their
            // feet 100, and they fade to nothing at 800, on the ground painted later.
            for (var i = 0; i < 5; i++)
                s.Fill($"M{260 + i * 70} 0L{330 + i * 76} 0L{150 + i * 120 + 90} 800L{150 + i * 120 - 10} 800Z",
                    s.Gradient(0, 0, 0, 800, "0 #fff6c8 0.22", "1 #fff6c8 0"));
            s.Nearer();
            Ground(s, 610, "#8fb566", "#1e4536", 16);
            // The path is 70 wide at the far end and 410 at the bottom edge, and that widening is
            // what carries the depth.
            s.Fill(Curve.Closed("330,616! 400,616! 440,720 380,860 470,1040 560,1300! 150,1300! 240,1040 300,860 290,720"),
                s.Gradient(0, 616, 0, 1300, "0 #f5e2a8", "0.5 #b99a68", "1 #5e5442"));
            HollowTree(s, 86, 700, 1.15, true);
            HollowTree(s, 640, 730, 1.3, false);
            foreach (var (x, y, size, colour) in ((double, double, double, string)[])[(214, 760, 0.6, "#e8707a"),
                (250, 782, 0.42, "#e8a05a"), (520, 800, 0.66, "#8f7fe0"), (60, 960, 1.05, "#e8707a"),
                (130, 1000, 0.7, "#e8a05a"), (660, 1010, 1.1, "#8f7fe0"), (592, 1050, 0.66, "#e8707a")])
                Mushroom(s, x, y, size, Ramp.Of(colour));
            Fireflies(s, 21, 34, 500, 1150);
            s.Nearer();
            // The leaves go last, in the nearest group, and frame the upper corners in front of
            // everything else.
            Canopy(s, Ramp.Of("#2f6a50"), 3);
        },
        ["ravine"] = s =>
        {
            Sky(s, 620, "0 #2a1838", "0.5 #6f3550", "0.85 #e87a55", "1 #ffd08a");
            Light(s, 360, 560, 420, "#ffb05a", 0.7);
            Cloud(s, 130, 260, 340, "#b5607a", "#e88a7a", 0.55, 3);
            Cloud(s, 590, 180, 300, "#9a4f74", "#d8787a", 0.5, 6);
            Ridge(s, 14, 600, 240, "#7c3f58", "#e8855f", 0.9, 4);
            Ridge(s, 15, 640, 150, "#52294a", "#b05250", 0.9, 6);
            s.Nearer();
            // One outline serves both walls; the second call mirrors it. The ground painted
            // afterwards hides their feet, which reach down to 760.
            Cliff(s, false);
            Cliff(s, true);
            Bridge(s, 520, 190, 530);
            Ground(s, 700, "#4a2c48", "#1c1230", 22, 8);
            s.Fill(Curve.Closed("340,704! 396,704! 420,780 330,880 400,1000 300,1120 340,1300! 130,1300! 180,1120 270,1000 " +
                "230,880 330,780"), s.Gradient(0, 700, 0, 1300, "0 #fff0a8", "0.3 #ffb347", "1 #e2462f"));
            // The bright core repeats the bends of the stream above it, set further in: 398
            // against 420 at y 780. The two outlines have to be changed together.
            s.Fill(Curve.Closed("352,704! 380,704! 398,780 300,880 368,1000 266,1120 290,1300! 200,1300! 214,1120 306,1000 " +
                "258,880 346,780"), "#fff3b8", 0.75);
            Light(s, 300, 980, 330, "#ff8a3d", 0.5);
            foreach (var (x, y, size) in ((double, double, double)[])[(90, 850, 1.1), (610, 880, 1.3), (520, 800, 0.7),
                (180, 780, 0.6)])
                Rock(s, x, y, size, Ramp.Of("#463350"));
            s.Nearer();
            Rock(s, 660, 1120, 1.7, Ramp.Of("#463350"));
            Rock(s, 50, 1130, 1.6, Ramp.Of("#463350"));
            Sparks(s, 31, 46, 250, 1200);
        },
        ["pass"] = s =>
        {
            Sky(s, 600, "0 #232c6e", "0.5 #5c6cc0", "0.9 #c9c8f2", "1 #ffe6d8");
            Stars(s, 8, 70, 380);
            // The same ribbon is drawn three times, shifted down by dy. Its gradient is clear at
            // both ends and strongest, at 0.42, two fifths of the way down, so the ribbons blend
            // where they overlap.
            foreach (var (dy, colour) in ((int, string)[])[(0, "#8ff0c8"), (46, "#9fb0ff"), (84, "#f0a8e0")])
                s.Fill(Curve.Closed($"-20,{190 + dy}! 120,{120 + dy} 280,{220 + dy} 430,{110 + dy} 590,{190 + dy} " +
                    $"740,{90 + dy}! 740,{210 + dy}! 590,{320 + dy} 430,{230 + dy} 280,{340 + dy} 120,{240 + dy} " +
                    $"-20,{320 + dy}!"), s.Gradient(0, 100 + dy, 0, 340 + dy, $"0 {colour} 0", $"0.4 {colour} 0.42",
                    $"1 {colour} 0"));
            SnowPeaks(s, 600);
            Ridge(s, 22, 610, 90, "#8fa0dc", "#dfe6ff", 0.2, 6);
            // Three heights and sizes alternate by i % 3. For i = 4 the tree stands at x 224 + 4 =
            // 228 and y 634, with a size of 0.52. The snow is painted next and covers feet that
            // lie below its edge.
            for (var i = 0; i < 14; i++)
                Pine(s, i * 56 + i * 31 % 30, 622 + i % 3 * 12, 0.42 + i % 3 * 0.1, "#5d74b8", "#a8b8ea", "#ffffff");
            s.Nearer();
            Ground(s, 632, "#f4f7ff", "#8fa2dc", 14, 5);
            Inn(s, 560, 690);
            s.Fill(Curve.Closed("430,650! 470,650! 430,760 300,900 420,1090 470,1300! 190,1300! 200,1090 190,900 360,760"),
                s.Gradient(0, 650, 0, 1300, "0 #d8e2fb", "1 #7688c8"), 0.8);
            foreach (var (x, y, size) in ((double, double, double)[])[(190, 700, 0.5), (120, 800, 0.8), (60, 960, 1.25),
                (662, 980, 1.3)])
                BellPole(s, x, y, size);
            s.Nearer();
            Pine(s, 30, 1010, 1.5, "#3f5596", "#8fa2dc", "#ffffff");
            Pine(s, 700, 1130, 1.8, "#3f5596", "#8fa2dc", "#ffffff");
            Flakes(s, 12, 70);
        },
        ["desert"] = s =>
        {
            Sky(s, 600, "0 #3f74c8", "0.5 #8fc0ea", "0.85 #ffe6c0", "1 #ffc9a0");
            Light(s, 170, 170, 300, "#fff6d0", 0.9);
            s.Oval(170, 170, 48, 48, "#fffbe6");
            Cloud(s, 520, 210, 300, "#ffffff", "#ffe0c8", 0.85, 3);
            Cloud(s, 250, 330, 200, "#ffffff", "#ffe8d0", 0.7, 5);
            Ridge(s, 3, 600, 130, "#f0b890", "#ffe0b8", 0, 4);
            Ridge(s, 5, 620, 80, "#e8a078", "#ffd8a8", 0, 5);
            // Far mirrors, small and tilted either way, are set before the sand so that it covers
            // their feet. The large one at the end of this scene belongs to the near group.
            foreach (var (x, y, size, turn) in ((double, double, double, double)[])[(80, 610, 0.7, -8), (300, 596, 0.5, 5),
                (620, 604, 0.8, 9), (480, 600, 0.45, -4)])
                Mirror(s, x, y, size, turn);
            s.Nearer();
            Ground(s, 622, "#ffe0ac", "#d98f66", 26, 2);
            // The three dunes run down to the bottom edge, each over the one before. The tents
            // stand between the first and the second, and a dune moved up could bury them.
            Dune(s, 720, "#ffd79c", "#e8a672", 4);
            Tent(s, 540, 770, 1, Ramp.Of("#e8605a"), Ramp.Of("#fff0d8"));
            Tent(s, 660, 800, 0.8, Ramp.Of("#3fa8a8"), Ramp.Of("#fff0d8"));
            Tent(s, 426, 780, 0.66, Ramp.Of("#8f6fd0"), Ramp.Of("#fff0d8"));
            Dune(s, 880, "#ffcf92", "#cf8660", 9);
            Dune(s, 1060, "#f5b982", "#b56c55", 13);
            Glints(s, 17, 90, 640, 1270);
            s.Nearer();
            Cactus(s, 74, 900, 1.1);
            Mirror(s, 660, 1070, 1.9, 12);
        },
        ["harbour"] = s =>
        {
            Sky(s, 700, "0 #2f6fd0", "0.5 #7fb8f0", "0.85 #e6f3ff", "1 #fff3dc");
            Light(s, 560, 150, 320, "#fff8dc", 0.8);
            Cloud(s, 140, 180, 260, "#ffffff", "#d8ebff", 0.95, 2);
            Cloud(s, 620, 300, 300, "#ffffff", "#dcecff", 0.95, 4);
            Ship(s, 210, 420, 0.8, Ramp.Of("#e0524a"));
            Ship(s, 520, 500, 0.5, Ramp.Of("#fff3dc"));
            // The tower stands at 650 and the clouds that follow hide its foot, so it seems to
            // rise out of them.
            Lighthouse(s, 628, 650, 1);
            Cloud(s, 100, 600, 420, "#ffffff", "#c8e0fb", 1, 6);
            Cloud(s, 480, 640, 520, "#ffffff", "#c3dcf8", 1, 8);
            Cloud(s, 300, 700, 700, "#fdfeff", "#b8d4f5", 1, 3);
            // This fill begins at 700 with the very colour in which the wide cloud above it ends,
            // so the cloud passes into it without a seam. The mist over the line from 660 to 750
            // softens what is left.
            s.Fill("M0 700H720V1280H0Z", s.Gradient(0, 700, 0, 1280, "0 #b8d4f5", "1 #7fa8e0"));
            Mist(s, 660, 90, "#c4dcf8", 1);
            s.Nearer();
            Cloud(s, 620, 790, 420, "#ffffff", "#c3daf8", 1, 11);
            Cloud(s, 70, 800, 360, "#ffffff", "#c3daf8", 1, 12);
            Quay(s);
            s.Nearer();
            Laundry(s);
        },
        ["city"] = s =>
        {
            Sky(s, 640, "0 #0f1138", "0.5 #2f2562", "0.85 #7a4488", "1 #d8789a");
            Stars(s, 44, 40, 320, "#d8c8ff");
            Cloud(s, 160, 240, 340, "#3f3278", "#6f4a8f", 0.7, 2);
            Cloud(s, 600, 170, 280, "#3a2f72", "#6a4688", 0.6, 5);
            // The city is built of three rows of houses, each lower, larger and darker than the
            // last. Opera and clock tower are painted before the second row, which hides their
            // lower parts.
            Roofs(s, 560, "#3c2f70", "#8a5590", 9, 0.7);
            Opera(s, 360, 600);
            ClockTower(s, 118, 640);
            Roofs(s, 660, "#2a2258", "#5c3f7f", 4, 1);
            s.Nearer();
            Roofs(s, 740, "#241e54", "#4a3578", 6, 1.25);
            // The walls of the houses reach 260 below their row, far into the street. This fill
            // covers them from 760 down.
            s.Fill("M0 760H720V1280H0Z", s.Gradient(0, 760, 0, 1280, "0 #3d3168", "1 #17153c"));
            Cobbles(s, 770);
            foreach (var (x, y, size) in ((double, double, double)[])[(120, 830, 0.8), (610, 840, 0.85)])
                StreetLamp(s, x, y, size);
            s.Nearer();
            StreetLamp(s, 44, 1010, 1.35);
            StreetLamp(s, 682, 1030, 1.4);
            Rain(s, 5, 70);
        },
        ["edge"] = s =>
        {
            Sky(s, 900, "0 #14164a", "0.4 #3a3590", "0.7 #a06cc8", "0.9 #ffb3c4", "1 #ffe6c8");
            Stars(s, 77, 190, 700);
            Light(s, 360, 420, 380, "#ffeec8", 0.8);
            Spark(s, 360, 300, 74, "#fffaf0");
            Spark(s, 360, 300, 40, "#ffe9b0");
            foreach (var (x, y, size, turn) in ((double, double, double, double)[])[(96, 380, 0.8, -14), (628, 330, 0.9, 12),
                (70, 640, 1.1, 9), (660, 620, 1.15, -10)])
                LedgerShelf(s, x, y, size, turn);
            Cloud(s, 90, 830, 360, "#c89ae0", "#ffc8d0", 0.9, 3);
            Cloud(s, 640, 850, 380, "#c89ae0", "#ffc8d0", 0.9, 5);
            s.Nearer();
            for (var i = 0; i < 17; i++)
            {
                // Seventeen steps with t from 0 to 1. The powers let height, width and thickness
                // grow faster towards the viewer: the first step lies at 420 and is 68 wide and 6
                // thick, the last at 1180, 668 wide and 32 thick. The distance between steps stays
                // greater than their thickness, so they float apart.
                double t = i / 16.0, y = 420 + Math.Pow(t, 1.5) * 760, w = 34 + Math.Pow(t, 1.4) * 300, h = 6 + t * 26;
                s.Fill(Curve.Closed($"{N(360 - w)},{N(y)}! {N(360 + w)},{N(y)}! {N(360 + w * 1.04)},{N(y + h)}! " +
                    $"{N(360 - w * 1.04)},{N(y + h)}!"), s.Gradient(0, y, 0, y + h, "0 #fffaf0 0.95", "1 #c8a8f0 0.75"));
                s.Line($"M{N(360 - w)} {N(y)}H{N(360 + w)}", "#ffffff", 1.5 + t * 3);
            }
            s.Nearer();
            Telescope(s, 120, 1060, 1.1, -28);
            Telescope(s, 620, 1100, 1.2, 24);
        },
        ["moor"] = s =>
        {
            Sky(s, 620, "0 #2a3358", "0.5 #5f7088", "0.9 #b8c4b8", "1 #e0dcc8");
            Moon(s, 200, 200, 36, "#f0f0e0");
            Ridge(s, 41, 600, 120, "#6f8494", "#c3ccc0", 0, 4);
            Ridge(s, 42, 630, 70, "#54706f", "#a5b5a2", 0, 6);
            Ground(s, 640, "#7f9474", "#2a4140", 18);
            Mist(s, 560, 170, "#f0f3ec", 0.75);
            foreach (var (x, y, w) in ((double, double, double)[])[(200, 760, 150), (520, 850, 200), (180, 990, 230),
                (560, 1110, 260)])
            {
                // Two flat ovals make a pool. The lighter one is smaller and raised by 0.02 of w,
                // so the dark one shows as a bank that is thicker below: for a w of 150 about 1.5
                // above and 7.5 beneath.
                s.Oval(x, y, w, w * 0.16, "#2f4f5c");
                s.Oval(x, y - w * 0.02, w * 0.93, w * 0.13,
                    s.Gradient(0, y - w * 0.14, 0, y + w * 0.14, "0 #b8c8c8", "1 #44687a"));
            }
            foreach (var (x, y, size) in ((double, double, double)[])[(90, 820, 1.1), (660, 760, 0.8), (620, 980, 1.3),
                (330, 900, 0.7)])
                Rock(s, x, y, size, Ramp.Of("#7c8896"));
            Reeds(s, 60, 1240, 9);
            Reeds(s, 640, 1240, 9);
            Reeds(s, 380, 760, 3);
            // A second, fainter band of mist lies over stones, pools and reeds that are already
            // painted and sets them back; the fireflies follow and stay bright.
            Mist(s, 760, 200, "#f0f3ec", 0.4);
            Fireflies(s, 3, 20, 640, 1150);
        },
    };

    static void FloatingLantern(Sketch s, double x, double y, double size)
    {
        // Glow and reflection are drawn outside the group, so their measures are multiplied by the
        // size by hand. They precede the lantern, which then stands clean upon them.
        Light(s, x, y - 20 * size, 110 * size, "#ffc45c", 0.75);
        s.Fill(Curve.Strand($"{N(x - 46 * size)},{N(y + 26 * size)},0 {N(x)},{N(y + 28 * size)},{N(14 * size)} " +
            $"{N(x + 46 * size)},{N(y + 26 * size)},0"), "#ffd88a", 0.6);
        s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
        {
            new Pieces(new Ramp("#fffbe0", "#ffe08f", "#ffad52", "#a8552c")).Shape("-22,-50! 22,-50! 28,6! -28,6!", 6)
                .Folds("-8,-50,1 -10,6,1.6", "8,-50,1 10,6,1.6").Draw(s, 5);
            // The wooden float comes after the paper body and covers its lower edge.
            new Pieces(Wood).Shape("-36,4! 36,4! 28,18! -28,18!", 3).Draw(s, 5);
        });
    }

    static void Pier(Sketch s)
    {
        var planks = new Pieces(Wood);
        for (var i = 0; i < 12; i++)
        {
            // Half the width of the pier at depth t, from 30 at the far end to 280 at the near
            // one.
            double Edge(double t) => 30 + Math.Pow(t, 1.5) * 250;
            // The height in the picture at depth t, from 700 to 1340. The near end lies beyond the
            // bottom edge of 1280, so the pier runs out of view.
            double At(double t) => 700 + Math.Pow(t, 1.7) * 640;
            // A plank takes 0.93 of its step and leaves the rest as a gap. The first is about 8
            // deep, from 700 to 708; the last begins near 1252.
            double a = i / 12.0, b = (i + 0.93) / 12.0;
            planks.Shape($"{N(360 - Edge(a))},{N(At(a))}! {N(360 + Edge(a))},{N(At(a))}! {N(360 + Edge(b))},{N(At(b))}! " +
                $"{N(360 - Edge(b))},{N(At(b))}!", 3);
        }
        planks.Draw(s, 6);
        foreach (var (side, t) in ((int, double)[])[(-1, 0.2), (1, 0.2), (-1, 0.5), (1, 0.5), (-1, 0.85), (1, 0.85)])
        {
            // The posts use the same curve for y as the planks, and for x one that lies 10 to 22
            // outside the edge. If the shape of the pier changes, both have to follow. They are
            // listed from far to near, so nearer posts cover farther ones.
            double x = 360 + side * (40 + Math.Pow(t, 1.5) * 262), y = 700 + Math.Pow(t, 1.7) * 640, size = 0.4 + t * 1.1;
            s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () => new Pieces(Wood)
                .Shape("-11,-78! 11,-78! 12,30! -12,30!", 5).Shape("-14,-84! 14,-84! 14,-72! -14,-72!", 3).Draw(s, 6));
        }
    }

    static void Reeds(Sketch s, double x, double y, int count)
    {
        // Stalks and heads are gathered in two separate sets, so that the heads can all be drawn
        // over the stalks.
        var reeds = new Pieces(Ramp.Of("#3a7f72"));
        var heads = new Pieces(Ramp.Of("#9a6a48"));
        for (var i = 0; i < count; i++)
        {
            // Remainders vary the lean from -25 to 25 and the height from 150 to 239 without a
            // seed. For i = 1 the lean is (4 - 5) * 5 = -5 and the height 150 + 53 = 203.
            double dx = (i - count / 2.0) * 15, lean = (i * 37 % 11 - 5) * 5, h = 150 + i * 53 % 90;
            // A stalk starts 40 below the point given and thins to nothing at its tip.
            reeds.Lock($"{N(x + dx)},{N(y + 40)},9 {N(x + dx + lean * 0.4)},{N(y - h * 0.5)},7 {N(x + dx + lean)},{N(y - h)},0",
                shade: 2);
            // Every third stalk, the first included, carries a head set around its tip, which
            // hides the thin end.
            if (i % 3 == 0)
                heads.Lock($"{N(x + dx + lean)},{N(y - h - 34)},8 {N(x + dx + lean)},{N(y - h)},12 " +
                    $"{N(x + dx + lean * 0.9)},{N(y - h + 22)},7", shade: 3);
        }
        reeds.Draw(s, 5);
        heads.Draw(s, 5);
    }

    /// <summary>
    /// A distant tree without contour. It starts above the picture, is slimmest at 0.6 of the way
    /// down and spreads at the foot to 2.2 times the width given.
    /// </summary>
    static void Trunk(Sketch s, double x, double y, double width, string top, string foot) =>
        s.Fill(Curve.Closed($"{N(x - width * 0.5)},-10! {N(x + width * 0.5)},-10! {N(x + width * 0.4)},{N(y * 0.6)} " +
            $"{N(x + width * 1.1)},{N(y)}! {N(x - width * 1.1)},{N(y)}! {N(x - width * 0.4)},{N(y * 0.6)}"),
            s.Gradient(0, 0, 0, y, "0 " + top, "1 " + foot), 0.9);

    static void HollowTree(Sketch s, double x, double y, double size, bool door) =>
        s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
    {
        // The trunk is 700 high before scaling. At both places where it is used its top lies above
        // the picture, at -105 and -180, so it needs no crown.
        new Pieces(Ramp.Of("#7d5a4a")).Shape("-78,-700! 74,-700! 62,-420 66,-160 92,-40 150,30! 92,22 70,40! 40,26 0,44! " +
            "-34,28 -66,42! -90,24 -148,32! -92,-40 -70,-160 -70,-420", 16)
            .Folds("-40,-600,0 -46,-300,4 -60,-20,0", "30,-640,0 26,-340,4 44,-30,0", "-10,-500,0 -4,-260,3 -14,-130,0")
            .Draw(s, 7);
        // The door is drawn over the trunk and its own light, and the knob last of all.
        if (door)
        {
            Light(s, 0, -40, 130, "#ffcf7a", 0.6);
            new Pieces(Ramp.Of("#c86a4a")).Shape("-30,26! -30,-46 0,-78 30,-46 30,26!", 5)
                .Folds("-10,-60,1 -10,26,2", "10,-60,1 10,26,2").Draw(s, 7);
            s.Oval(19, -14, 4, 4, "#ffe08a");
        }
        // The windows shift sideways with the door, so the two kinds of tree do not look like
        // copies.
        Windows(s, (door ? 34 : -10, -170, 17), (door ? -28 : 22, -330, 14));
    });

    static void Mushroom(Sketch s, double x, double y, double size, Ramp cap) =>
        s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
    {
        // The stem comes first, so the cap overlaps its upper end.
        new Pieces(Ramp.Of("#fff0dc")).Shape("-16,-50! 16,-50! 14,-16 24,6! 0,12 -24,6! -14,-16", 5).Draw(s, 6);
        new Pieces(cap).Shape("-62,-44! -50,-84 0,-106 50,-84 62,-44! 0,-30", 8).Within((k, _) =>
        {
            // The spots are flattened to 0.8 of their width, in keeping with the curve of the cap.
            foreach (var (dx, dy, r) in ((int, int, int)[])[(-26, -72, 10), (8, -86, 9), (32, -62, 8), (-2, -54, 6)])
                k.Oval(dx, dy, r, r * 0.8, "#fff8ec", 0.9);
        }).Draw(s, 6);
    });

    /// <summary>
    /// Scatters small lights between top and bottom over the full width, each a glow of six times
    /// the radius with a pale core on it. The three random numbers are taken in a fixed order;
    /// changing it rearranges the swarm.
    /// </summary>
    static void Fireflies(Sketch s, int seed, int count, double top, double bottom)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            double x = random.NextDouble() * Width, y = top + random.NextDouble() * (bottom - top), r = 2
                + random.NextDouble() * 3;
            Light(s, x, y, r * 6, "#f6ff9a", 0.7);
            s.Oval(x, y, r, r, "#ffffe0");
        }
    }

    static void Sparks(Sketch s, int seed, int count, double top, double bottom)
    {
        var random = new Random(seed);
        // Embers are 1.5 to 4.5 across and 2 to 6 along, so most look drawn out. Every third is
        // pale, the rest orange.
        for (var i = 0; i < count; i++)
            s.Oval(random.NextDouble() * Width, top + random.NextDouble() * (bottom - top), 1.5 + random.NextDouble() * 3, 2
                + random.NextDouble() * 4, i % 3 == 0 ? "#fff0b0" : "#ffa04a", 0.85, random.Next(90));
    }

    static void Glints(Sketch s, int seed, int count, double top, double bottom)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            // One random depth sets both height and size, so a glint at the top has a radius of 2
            // and one at the bottom nearly 7.
            double depth = random.NextDouble(), x = random.NextDouble() * Width, y = top + depth * (bottom - top), r = 2
                + depth * 5;
            // Every fourth glint is a spark; the others take turquoise, white or coral by the
            // remainder of three.
            if (i % 4 == 0)
                Spark(s, x, y, r * 2.2, "#ffffff", 0.95);
            else
                s.Oval(x, y, r, r * 0.8, i % 3 == 0 ? "#6fe0d8" : i % 3 == 1 ? "#ffffff" : "#ff9f8f", 0.55);
        }
    }

    static void Flakes(Sketch s, int seed, int count)
    {
        var random = new Random(seed);
        // Width and height of a flake come from separate random numbers, each from 1.6 to 5.6, so
        // the flakes are not quite round.
        for (var i = 0; i < count; i++)
            s.Oval(random.NextDouble() * Width, random.NextDouble() * Height, 1.6 + random.NextDouble() * 4, 1.6
                + random.NextDouble() * 4, "#ffffff", 0.5 + random.NextDouble() * 0.45);
    }

    static void Rain(Sketch s, int seed, int count)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            // Drops may start as far right as 760. They slant to the left, and those from beyond
            // the edge keep the right side from looking empty.
            double x = random.NextDouble() * 760, y = random.NextDouble() * Height, l = 24 + random.NextDouble() * 34;
            s.Line($"M{N(x)} {N(y)}L{N(x - l * 0.22)} {N(y + l)}", "#c8c0ff", 1.6, 0.28);
        }
    }

    static void Canopy(Sketch s, Ramp leaves, int seed)
    {
        // One random source runs through both sides, so the right bough is not a mirror image of
        // the left.
        var random = new Random(seed);
        // The boughs start 40 outside either edge, and the sign makes them grow inwards.
        foreach (var (left, sign) in ((double, int)[])[(-40, 1), (760, -1)])
        {
            var bough = new Pieces(leaves);
            for (var i = 0; i < 16; i++)
            {
                // The range for y shrinks with the distance from the edge: beside it leaves start
                // as low as 110, at 250 inwards no lower than about 11. This leaves the middle of
                // the view open. The angle is straight down, give or take 0.8 radians.
                double x = left + sign * random.NextDouble() * 250, y = -20
                    + random.NextDouble() * 130 * (1 - Math.Abs(x - left) / 330), a = Math.PI / 2
                    + (random.NextDouble() - 0.5) * 1.6;
                // A leaf is 66 long, starts narrow, is broadest 30 along and ends in a point.
                bough.Lock($"{N(x)},{N(y)},6 {N(x + Math.Cos(a) * 30)},{N(y + Math.Sin(a) * 30)},28 " +
                    $"{N(x + Math.Cos(a) * 66)},{N(y + Math.Sin(a) * 66)},0", 0.3, 0.7, 5);
            }
            bough.Draw(s, 6);
        }
    }

    /// <summary>
    /// For the right side the group turns x into 720 - x, so the ledge that ends at 220 on the left
    /// ends at 500 on the right. The glowing cracks are mirrored with it.
    /// </summary>
    static void Cliff(Sketch s, bool right) => s.Group(right ? "translate(720 0) scale(-1 1)" : "translate(0 0)", () =>
    {
        new Pieces(Ramp.Of("#4a3048")).Shape("-30,200! 60,240! 96,330! 150,400! 130,480! 186,560! 160,640! 220,740! -30,760!", 16)
            .Folds("60,240,0 50,420,4 90,620,0", "150,400,0 100,470,3 120,620,0", "20,300,0 10,520,4 30,720,0").Draw(s, 6);
        foreach (var (x, y) in ((int, int)[])[(40, 440), (88, 540), (50, 640), (120, 690)])
        {
            Light(s, x, y, 46, "#ff8a3d", 0.8);
            s.Fill(Curve.Strand($"{x - 16},{y + 14},0 {x},{y},6 {x + 20},{y - 16},0"), "#ffd07a");
        }
    });

    static void Bridge(Sketch s, double y, double from, double to)
    {
        // The deck rises 34 in the middle, and two piers reach 100 below y, 70 in from the ends.
        // From 190 to 530 at y 520 this puts the top at (360, 486). The ends must lie more than
        // 140 apart, or the piers would cross.
        var arch = $"{N(from)},{N(y)}! {N((from + to) / 2)},{N(y - 34)} {N(to)},{N(y)}! {N(to)},{N(y + 44)}! " +
            $"{N(to - 50)},{N(y + 40)}! {N(to - 70)},{N(y + 100)}! {N((from + to) / 2)},{N(y + 26)} " +
            $"{N(from + 70)},{N(y + 100)}! {N(from + 50)},{N(y + 40)}! {N(from)},{N(y + 44)}!";
        new Pieces(Ramp.Of("#5d3c54")).Shape(arch, 8).Draw(s, 6);
        // The x in the middle of the bridge, on which the hut with its roof, chimney, windows and
        // smoke is built.
        var hut = (from + to) / 2;
        new Pieces(Ramp.Of("#6a4254")).Shape($"{N(hut - 44)},{N(y - 30)}! {N(hut - 44)},{N(y - 84)}! " +
            $"{N(hut + 44)},{N(y - 84)}! {N(hut + 44)},{N(y - 30)}!", 6).Draw(s, 6);
        // The roof is painted after the walls and reaches 4 below their top, so no gap shows
        // between them.
        new Pieces(Ramp.Of("#8a3f48")).Shape($"{N(hut - 60)},{N(y - 80)}! {N(hut)},{N(y - 128)}! {N(hut + 60)},{N(y - 80)}!", 6)
            .Draw(s, 6);
        new Pieces(Ramp.Of("#5d3c54")).Shape($"{N(hut + 18)},{N(y - 112)}! {N(hut + 18)},{N(y - 152)}! " +
            $"{N(hut + 36)},{N(y - 152)}! {N(hut + 36)},{N(y - 100)}!", 3).Draw(s, 6);
        Windows(s, (hut - 16, y - 56, 12), (hut + 18, y - 56, 12));
        Cloud(s, hut + 60, y - 160, 90, "#ffb8b0", "#e88a8a", 0.7, 2);
    }

    static void SnowPeaks(Sketch s, double y)
    {
        // The tallest peak comes last and stands in front of the two beside it.
        foreach (var (x, h, w) in ((double, double, double)[])[(110, 250, 190), (620, 280, 210), (350, 340, 250)])
        {
            var peak = Curve.Closed($"{N(x - w)},{N(y + 30)}! {N(x - w * 0.4)},{N(y - h * 0.55)} {N(x)},{N(y - h)}! " +
                $"{N(x + w * 0.45)},{N(y - h * 0.5)} {N(x + w)},{N(y + 30)}!");
            s.Fill(peak, s.Gradient(0, y - h, 0, y, "0 #f5f7ff", "0.5 #b8c4f0", "1 #dfe2fb"));
            // The shaded side starts at the summit and reaches past the foot; clipping to the peak
            // trims it to the slope. Its ragged inner edge forms the ridge between light and
            // shade.
            s.Within(peak, () => s.Fill(Curve.Closed($"{N(x)},{N(y - h)}! {N(x + 14)},{N(y - h * 0.7)} " +
                $"{N(x - 10)},{N(y - h * 0.5)}! {N(x + 30)},{N(y - h * 0.3)} {N(x + 6)},{N(y)}! {N(x + w)},{N(y + 40)}! " +
                $"{N(x + w * 0.5)},{N(y - h * 0.5)}"), "#8494d0", 0.6));
        }
    }

    static void Inn(Sketch s, double x, double y) => s.Group($"translate({N(x)} {N(y)})", () =>
    {
        new Pieces(Ramp.Of("#a8704f")).Shape("-80,0! -80,-70! 80,-70! 80,0!", 6).Draw(s, 6);
        // The snow-covered roof hangs over the walls by 22 on either side and hides their upper
        // edge.
        new Pieces(Ramp.Of("#f7faff")).Shape("-102,-62! -50,-128 0,-142 50,-128 102,-62! 60,-56 20,-66 -20,-56 -60,-66", 7)
            .Draw(s, 6);
        new Pieces(Ramp.Of("#8a5a48")).Shape("34,-124! 34,-164! 56,-164! 56,-112!", 3).Draw(s, 6);
        Windows(s, (-46, -34, 15), (46, -34, 15));
        new Pieces(Ramp.Of("#6a4238")).Shape("-16,0! -16,-34 0,-46 16,-34 16,0!", 3).Draw(s, 5);
        // Smoke above the chimney, which stands at x 34 to 56 and ends at -164.
        Cloud(s, 66, -180, 70, "#ffffff", "#d8def8", 0.8, 4);
    });

    static void BellPole(Sketch s, double x, double y, double size) =>
        s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
    {
        // The arm ends at x 44; bell and clapper are centred there and have to move with it.
        new Pieces(Wood).Lock("0,8,11 0,-150,9", shade: 3).Lock("-2,-146,9 44,-150,7", shade: 2).Draw(s, 6);
        new Pieces(Gold).Shape("38,-140! 44,-146 50,-140! 56,-118 66,-100! 44,-96 22,-100! 32,-118", 4).Draw(s, 6);
        s.Oval(44, -94, 5, 5, Sketch.Ink);
        // Snow on the arm goes last, so it lies over the wood and the top of the bell.
        new Pieces(Ramp.Of("#ffffff")).Shape("-14,-150! 0,-164 46,-158! 20,-150", 2).Draw(s, 5);
    });

    /// <summary>
    /// The turn comes between moving and scaling, so the mirror tilts about its foot at the point
    /// given and not about its middle.
    /// </summary>
    static void Mirror(Sketch s, double x, double y, double size, double turn) =>
        s.Group($"translate({N(x)} {N(y)}) rotate({N(turn)}) scale({size:0.##})", () =>
    {
        new Pieces(Gold).Shape("-40,6! -44,-80 0,-140 44,-80 40,6! 0,14", 6).Draw(s, 6);
        var glass = Curve.Closed("-29,-4! -32,-76 0,-122 32,-76 29,-4! 0,2");
        // The glass is set about 11 inside the frame, and the gradient runs slantwise across it
        // from white to a warm tone, like sky over sand.
        s.Fill(glass, s.Gradient(-30, -120, 30, 0, "0 #ffffff", "0.35 #a8ecf0", "0.7 #6fc0e0", "1 #ffd8c8"));
        s.Fill(Curve.Closed("-20,-10! -22,-70! -6,-100! -2,-60!"), "#ffffff", 0.55);
    });

    static void Dune(Sketch s, double y, string top, string bottom, int seed)
    {
        var random = new Random(seed);
        // The crest lies at a random x between 200 and 520, so each seed gives a dune of its own.
        double peak = 200 + random.NextDouble() * 320;
        var path = Curve.Closed($"-30,{N(y + 50)}! {N(peak * 0.5)},{N(y + 20)} {N(peak)},{N(y - 34)}! " +
            $"{N(peak + 140)},{N(y + 30)} 750,{N(y + 20 + random.NextDouble() * 40)}! 750,1300! -30,1300!");
        s.Fill(path, s.Gradient(0, y - 40, 0, y + 300, "0 " + top, "1 " + bottom));
        s.Within(path, () =>
        {
            // The side in shade begins at the crest and follows the same first points as the
            // outline, so both must be changed together. Where it goes beyond the dune it is
            // clipped.
            s.Fill(Curve.Closed($"{N(peak)},{N(y - 34)}! {N(peak + 140)},{N(y + 30)} 760,{N(y + 30)}! 760,{N(y + 150)}! " +
                $"{N(peak + 60)},{N(y + 110)}"), bottom, 0.5);
            s.Group("translate(0 3)", () => s.Line(path, "#fff6dc", 4, 0.6));
        });
    }

    static void Tent(Sketch s, double x, double y, double size, Ramp cloth, Ramp stripe) =>
        s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
    {
        // Each Within stands directly behind the Shape it belongs to: first the stripes on the
        // cloth, then the dark opening.
        new Pieces(cloth).Shape("0,-130! 30,-90 90,-66! 84,0! -84,0! -90,-66! -30,-90", 8)
            .Within((k, _) =>
            {
                // Two stripes mirror each other; the right one takes the darker tone, which gives
                // the tent a side in shade.
                k.Fill("M0-130L-44-60L-40 0L-14 0L-12-60Z", stripe.Ground);
                k.Fill("M0-130L44-60L40 0L14 0L12-60Z", stripe.Shade);
            })
            .Shape("-16,0! -10,-46 0,-60 10,-46 16,0!", 0).Within((k, _) => k.Fill("M-20 0V-70H20V0Z", "#5a3a4a")).Draw(s, 6);
        new Pieces(Gold).Shape("0,-150 7,-140 0,-128 -7,-140", 2).Draw(s, 5);
    });

    /// <summary>
    /// The thick stem comes first and the two arms after it, so the arms overlap it where they
    /// join. The flower sits above the top at -140.
    /// </summary>
    static void Cactus(Sketch s, double x, double y, double size) => s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
    {
        new Pieces(Ramp.Of("#5fae8a")).Lock(Curve.Round("0,10,44 0,-80,46 0,-140,40", false, true), 0.1, 0.8, 8)
            .Lock(Curve.Round("-14,-50,24 -50,-64,24 -54,-100,22", false, true), shade: 5)
            .Lock(Curve.Round("14,-70,24 48,-80,24 52,-116,22", false, true), shade: 5).Draw(s, 6);
        Crowns.Flower(s, 2, -164, 17, Palette.Accent);
    });

    static void Ship(Sketch s, double x, double y, double size, Ramp sail) =>
        s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
    {
        // Masts, sails and hull follow in this order: the sails hide the masts, and the hull hides
        // the foot of both, which ends at -20.
        new Pieces(Wood).Lock("0,-20,9 0,-250,7", shade: 2).Lock("-70,-20,7 -70,-180,5", shade: 2).Draw(s, 5);
        new Pieces(sail).Shape("8,-240! 92,-200 110,-90! 60,-74 8,-80!", 8).Shape("-8,-220! -60,-190 -66,-90! -40,-80 -8,-84!", 6)
            .Shape("-76,-170! -116,-140 -122,-76! -96,-70 -76,-74!", 5).Folds("14,-160,0 60,-150,2.4 104,-140,0").Draw(s, 6);
        new Pieces(Ramp.Of("#9a6448")).Shape("-150,-50! -110,-30 90,-30 170,-66! 150,0 110,34 -90,34 -130,6", 9)
            .Border("-150,-34 -100,-14 90,-14 170,-46", 7, Gold).Draw(s, 6);
        Windows(s, (-60, 10, 7), (-20, 10, 7), (20, 10, 7), (60, 10, 7));
    });

    static void Lighthouse(Sketch s, double x, double y, double size) =>
        s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
    {
        // The beam is painted before the tower, so it seems to come out from behind it. It fades
        // from 0.7 at the lamp to nothing 520 to the left.
        s.Fill("M0-262L-520-330L-520-180Z", s.Gradient(-520, 0, 0, 0, "0 #fff6c8 0", "1 #fff6c8 0.7"));
        new Pieces(Ramp.Of("#fffaf2")).Shape("-34,-220! 34,-220! 52,20! -52,20!", 9).Within((k, _) =>
        {
            // The red bands are wider than the tower and are cut to its slanting sides by Within.
            k.Fill("M-60-170H60V-120H-60ZM-60-60H60V-10H-60Z", "#e0524a", 0.9);
        }).Draw(s, 6);
        new Pieces(new Ramp("#ffffff", "#fff0a8", "#ffc85c", "#a8602c")).Shape("-26,-220! 26,-220! 24,-276! -24,-276!", 4)
            .Draw(s, 6);
        Light(s, 0, -248, 110, "#fff3b8", 0.9);
        // The roof comes after the lamp's glow and so stays dark against it; the railing then
        // covers the joint between lamp and tower.
        new Pieces(Ramp.Of("#e0524a")).Shape("-38,-272! 0,-316! 38,-272! 0,-266", 5).Draw(s, 6);
        new Pieces(Iron).Shape("-44,-224! 44,-224! 44,-210! -44,-210!", 2).Draw(s, 5);
    });

    static void Quay(Sketch s)
    {
        var boards = new Pieces(Ramp.Of("#c89a6c"));
        for (var i = 0; i < 9; i++)
        {
            // Both edges of a board go through the same power, so boards and gaps widen together
            // towards the viewer. The first runs from 900 to about 914, the last from about 1235
            // to 1297.
            double a = Math.Pow(i / 9.0, 1.5), b = Math.Pow((i + 0.95) / 9.0, 1.5);
            boards.Shape($"{N(70 - a * 90)},{N(900 + a * 400)}! {N(650 + a * 90)},{N(900 + a * 400)}! " +
                $"{N(650 + b * 90)},{N(900 + b * 400)}! {N(70 - b * 90)},{N(900 + b * 400)}!", 4);
        }
        boards.Draw(s, 6);
        // The rope wound round each post is centred on it and 4 wider on both sides, so it stands
        // out beyond the wood.
        foreach (var (x, y) in ((double, double)[])[(84, 910), (636, 910)])
        {
            new Pieces(Wood).Shape($"{x - 18},{y - 96}! {x + 18},{y - 96}! {x + 20},{y + 20}! {x - 20},{y + 20}!", 6).Draw(s, 6);
            new Pieces(Ramp.Of("#f0e0c0")).Lock($"{x - 22},{y - 50},10 {x},{y - 42},10 {x + 22},{y - 50},10", shade: 2)
                .Lock($"{x - 22},{y - 36},10 {x},{y - 28},10 {x + 22},{y - 36},10", shade: 2).Draw(s, 5);
        }
        // The rope is the same curve drawn twice, 10 wide in ink and then 5 wide in its colour,
        // which leaves a contour of 2.5. It ends at 102 and 618, the inner sides of the posts at
        // 84 and 636.
        s.Line("M102 870Q360 960 618 870", Sketch.Ink, 10);
        s.Line("M102 870Q360 960 618 870", "#f0dcb8", 5);
    }

    static void Laundry(Sketch s)
    {
        s.Line("M-10 60Q300 190 730 40", "#ffffff", 3.4, 0.9);
        // The heights are set by hand to follow the line: at x 300 it passes near 120 and the
        // piece hangs from 122. If the line changes, they need adjusting. Kind 0 is a plain cloth,
        // kind 1 a garment with sleeves.
        foreach (var (x, y, colour, kind) in ((double, double, string, int)[])[(90, 98, "#e0524a", 0), (190, 116, "#ffffff", 1),
            (300, 122, "#5fa8f0", 0), (420, 112, "#ffd76e", 1), (540, 92, "#ffffff", 0), (640, 66, "#f08ab0", 1)])
            new Pieces(Ramp.Of(colour)).Shape(kind == 0
                ? $"{x - 30},{y}! {x + 30},{y}! {x + 34},{y + 60} {x + 26},{y + 84}! {x},{y + 76} {x - 30},{y + 82}! " +
                    $"{x - 28},{y + 40}"
                : $"{x - 22},{y}! {x + 22},{y}! {x + 44},{y + 26}! {x + 26},{y + 40}! {x + 24},{y + 82}! {x - 22},{y + 82}! " +
                    $"{x - 26},{y + 40}! {x - 44},{y + 26}!", 6).Draw(s, 5);
    }

    /// <summary>
    /// Fills one row with houses of random width, height and roof. The size must be above zero,
    /// since the loop moves on by the width of each house and would otherwise never end.
    /// </summary>
    static void Roofs(Sketch s, double y, string wall, string roof, int seed, double size)
    {
        var random = new Random(seed);
        for (double x = -30; x < 740;)
        {
            // At a size of 1 a house is 70 to 140 wide and 60 to 150 high, with 30 to 80 more for
            // the roof.
            double w = (70 + random.NextDouble() * 70) * size, h = (60 + random.NextDouble() * 90) * size,
                tip = (30 + random.NextDouble() * 50) * size;
            s.Fill($"M{N(x)} {N(y + 260)}V{N(y - h)}H{N(x + w)}V{N(y + 260)}Z",
                s.Gradient(0, y - h, 0, y + 120, "0 " + wall, "1 " + wall));
            // The roof juts out 8 on both sides and reaches 4 below the top of the wall, which
            // closes the seam.
            s.Fill($"M{N(x - 8)} {N(y - h + 4)}L{N(x + w / 2)} {N(y - h - tip)}L{N(x + w + 8)} {N(y - h + 4)}Z",
                s.Gradient(0, y - h - tip, 0, y - h, "0 " + roof, "1 " + wall));
            s.Line($"M{N(x - 8)} {N(y - h + 4)}L{N(x + w / 2)} {N(y - h - tip)}", "#ffffff", 2, 0.25);
            // About one house in five stays dark. The random number is taken either way, so
            // changing the chance does not alter the row.
            if (random.NextDouble() < 0.8)
                Windows(s, (x + w * 0.33, y - h * 0.62, 7 * size), (x + w * 0.67, y - h * 0.62, 7 * size));
            // Moving on by 0.94 of the width lets the next house overlap this one, so no sky shows
            // between them.
            x += w * 0.94;
        }
    }

    static void Opera(Sketch s, double x, double y) => s.Group($"translate({N(x)} {N(y)})", () =>
    {
        Light(s, 0, -110, 260, "#ff9fc0", 0.5);
        s.Fill("M-120 60V-90H120V60Z", s.Gradient(0, -90, 0, 60, "0 #6f4f98", "1 #8f609a"));
        s.Fill("M-96-92C-96-200 96-200 96-92Z", s.Gradient(0, -180, 0, -90, "0 #b888c8", "1 #6a4a98"));
        s.Fill("M-8-176V-214L0-232L8-214V-176Z", "#ffd98a");
        // Nine columns, 12 wide and 25 apart, from -100 to 100. The ledge painted next covers
        // their tops.
        for (var i = -4; i <= 4; i++)
            s.Fill($"M{i * 25 - 6} 60V-70H{i * 25 + 6}V60Z", "#a880b8", 0.8);
        s.Fill("M-132-96H132V-82H-132Z", "#c8a0d0");
        // The windows lie in the gaps between columns, such as -62 between those at -75 and -50.
        Windows(s, (-62, -20, 12), (-12, -20, 12), (38, -20, 12), (88, -20, 12));
    });

    static void ClockTower(Sketch s, double x, double y) => s.Group($"translate({N(x)} {N(y)})", () =>
    {
        s.Fill("M-42 120V-230H42V120Z", s.Gradient(0, -230, 0, 120, "0 #5a4688", "1 #3a2f68"));
        s.Fill("M-54-226L0-320L54-226Z", s.Gradient(0, -320, 0, -226, "0 #a872a8", "1 #4f3c80"));
        Light(s, 0, -170, 90, "#ffe0a0", 0.8);
        // The dark disc is 5 larger than the face upon it and remains as the rim of the clock.
        s.Oval(0, -170, 33, 33, "#2f2660");
        s.Oval(0, -170, 28, 28, "#fff0cc");
        // One short mark at the top of the face is turned about its centre in steps of 30 degrees
        // to give the twelve hours.
        for (var i = 0; i < 12; i++)
            s.Group($"rotate({i * 30} 0 -170)", () => s.Line("M0-194V-189", "#6a4a78", 2.4));
    });

    static void Cobbles(Sketch s, double y)
    {
        // The seed is fixed, so the paving is the same wherever this is called.
        var random = new Random(9);
        for (var row = 0; row < 15; row++)
        {
            // Rows crowd together in the distance: from y 770 the first lies at 780 and the last
            // near 1240. Stones grow with them, and odd rows are shifted by half a stone.
            double t = row / 15.0, ry = y + 10 + Math.Pow(t, 1.5) * (Height - y), h = 5 + t * 26, w = 26 + t * 84;
            for (var x = -w * (row % 2 * 0.5); x < Width + w; x += w)
                s.Oval(x, ry, w * 0.46, h * 0.42, "#ffffff", 0.05 + random.NextDouble() * 0.08);
        }
    }

    static void StreetLamp(Sketch s, double x, double y, double size) =>
        s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
    {
        // A flat pool of light on the ground, 220 wide and 40 high, on which the foot of the lamp
        // stands.
        s.Oval(0, 8, 110, 20, s.Glow(0, 8, 110, "0 #ffcf7a 0.6", "1 #ffcf7a 0"));
        new Pieces(Iron).Shape("-5,-190! 5,-190! 7,-16! 16,6! -16,6! -7,-16!", 3).Draw(s, 6);
        Light(s, 0, -216, 130, "#ffd07a", 0.85);
        // The glass is painted over the glow and the iron cap and collar over the glass, so the
        // lamp stays crisp in its own light.
        new Pieces(new Ramp("#ffffff", "#ffe6a0", "#ffb552", "#9a5a2c")).Shape("-16,-196! 16,-196! 22,-240! -22,-240!", 4)
            .Draw(s, 6);
        new Pieces(Iron).Shape("-28,-238! 0,-264! 28,-238! 0,-234", 3).Shape("-20,-198! 20,-198! 14,-188! -14,-188!", 2)
            .Draw(s, 6);
    });

    static void LedgerShelf(Sketch s, double x, double y, double size, double turn) =>
        s.Group($"translate({N(x)} {N(y)}) rotate({N(turn)}) scale({size:0.##})", () =>
    {
        Ramp[] covers = [Ramp.Of("#c85a8a"), Ramp.Of("#5a6ad0"), Ramp.Of("#e8b04a"), Ramp.Of("#6aa8b8"), Ramp.Of("#8a5ab8")];
        // Books are 15 wide and 17 apart. Stepping by three through the five colours gives
        // neighbours different covers, and i * 7 % 3 lets the heights go 60, 68, 76 and round
        // again.
        for (var i = 0; i < 8; i++)
            new Pieces(covers[i * 3 % 5]).Shape($"{-70 + i * 17},{-60 - i * 7 % 3 * 8}! {-55 + i * 17},{-60 - i * 7 % 3 * 8}! " +
                $"{-55 + i * 17},0! {-70 + i * 17},0!", 3).Draw(s, 5);
        // The board comes after the books and hides their lower contour.
        new Pieces(Wood).Shape("-84,0! 84,0! 78,14! -78,14!", 4).Draw(s, 6);
    });

    /// <summary>
    /// The three legs meet at -90, and the tube turns about a point just above, at -100. The turn
    /// therefore tilts the tube alone and leaves the stand upright.
    /// </summary>
    public static void Telescope(Sketch s, double x, double y, double size, double turn) =>
        s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
    {
        new Pieces(Wood).Lock("0,-90,10 -50,20,9", shade: 2).Lock("0,-90,10 50,20,9", shade: 2).Lock("0,-90,10 4,26,9", shade: 2)
            .Draw(s, 6);
        s.Group($"translate(0 -100) rotate({N(turn)})", () =>
            new Pieces(Gold).Shape("-90,-14! -10,-18! -10,18! -90,14!", 5).Shape("-14,-22! 70,-28! 70,28! -14,22!", 7)
                .Shape("66,-34! 90,-36! 90,36! 66,34!", 5).Draw(s, 6));
    });
}
