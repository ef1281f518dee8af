/*
 * Paints a lava ravine from back to front onto a Sketch; what Draw calls later covers what came
 * before. The dragon's lower body vanishes behind haze and a ridge, then come the gorge, the
 * bridge with the forge on it, the side walls and the stone shelf in front. Columns builds the
 * basalt pillars at all depths, and Cauldron is shared by the bridge and the near brazier.
 * Positions are plain picture coordinates, so parts that touch, such as forge and bridge or smoke
 * and dragon, have to be moved together.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>A forge on a bridge between walls of basalt, a hot spring below. Behind the bridge the dragon sleeps.</summary>
static class EmberRavine
{
    const string Ember = "#ff7a38", Molten = "#ffd870", Soot = "#1e1638";

    static readonly Plain Floor = new(380, 490);

    static readonly Ramp
        Basalt = new("#b87888", "#56385c", "#38264c", "#20183c"), Paving = new("#a8647c", "#583a5c", "#3e2a4e", "#481c40"),
        Brick = new("#ffb890", "#a05c6c", "#6c3c60", "#3c2448"), Iron = new("#d8b8c8", "#6c6088", "#463c68", "#28224c"),
        Copper = new("#b0f0d8", "#3c9898", "#2c5c78", "#242c58");

    public static void Draw(Sketch s)
    {
        SmokySky(s);
        SleepingDragon(s);
        s.Nearer();
        Gorge(s);
        Bridge(s);
        Forge(s, 470, 318);
        Walls(s);
        Shelf(s);
        Springs(s);
        Anvil(s, 610, 850);
        s.Nearer();
        Brazier(s, 62, 372);
        Columns(s, 4, Mix(Basalt, Soot, 0.35), 5, 1340, 74, (-6, 1010), (52, 1120), (4, 1180), (112, 1226));
        Columns(s, 6, Mix(Basalt, Soot, 0.35), 5, 1340, 74, (724, 1060), (668, 1160), (606, 1244), (716, 1220));
        s.Glimmer(5, 30, 360, 600, 380, 520, "#ff9a4a", 1.8);
    }

    static void SmokySky(Sketch s)
    {
        Sky(s, 560, "0 #241848", "0.3 #5c2c64", "0.58 #c85878", "0.8 #ff9c6c", "1 #ffdc98");
        Stars(s, 4, 30, 170, "#ffd8c8");
        Cloud(s, 620, 230, 420, "#f08c90", "#8c3c70", 0.9, 6);
        Wisp(s, 150, 250, 300, "#ffa890", 0.5, 3);
        var random = new Random(7);
        Billows(s, random, "#c8688c", "#4c2860", 130, (470, 0, 84), (580, -20, 80), (390, 50, 56));
        // The puffs shrink from 38 to 9 on their way down to (358, 214), just above the dragon's
        // nostril at about (351, 238). They have to move with the dragon.
        Billows(s, random, "#f8948c", "#9c4470", 250, (366, 96, 38), (350, 146, 25), (364, 186, 16), (358, 214, 9));
    }

    static void SleepingDragon(Sketch s)
    {
        const string Rim = "#ffb890";
        // Fills the shape with the rim colour, then lays the same shape over it in its real
        // colour, moved 1.2 left and 2.2 down and kept inside the outline. What stays bare is a
        // thin bright edge at the top and right.
        void Part(string path, string hide) => s.Inked(path, Rim, 0, () => s.Again(path, hide, -1.2, 2.2));
        string body = s.Down(150, 330, "#40224e", "#78345c"), horn = s.Down(140, 240, "#f0b898", "#8c4868");
        s.Haze(230, 220, 380, 250, "#ff8868", 1);
        s.Haze(300, 240, 200, 120, Molten, 0.8);
        s.At(-14, -22, () =>
        {
            Part("M60 260Q110 150 172 84L166 62 186 80Q250 110 282 170Q250 150 232 186Q204 164 186 204Q160 190 140 240Z",
                s.Down(80, 220, "#542858", "#a84868"));
            // In a strand the third number of a point is its thickness, so the 0 at the end lets
            // the wing's bones run out to a tip.
            s.Fill(Curve.Strand("176,84,7 216,128,4 232,186,0") + Curve.Strand("176,84,7 187,140,4 186,204,0")
                + Curve.Strand("178,82,9 116,160,12 70,256,18"), "#40224e");
            Part(Many(6, i => Leaf(Curve.Along("70,256 130,216 200,212 250,240", i / 5.0), 34, -128 + i * 12, 0.4)), horn);
            Part("M20 360Q60 206 170 202Q230 204 268 240L280 360Z", body);
            // Two rows of seven scales; i / 7 is a whole-number division that gives the row. The
            // second row is moved by 9, half a step, and down by 14: scale 8 starts at (137, 250).
            s.Line(Many(14, i => $"M{110 + i % 7 * 18 + i / 7 * 9} {236 + i / 7 * 14}q6 9 12 0"), Rim, 1.2, 0.3);
            Part(Curve.Strand("286,238,17 262,204,12 262,164,0"), horn);
            Part("M240 270Q242 230 284 226Q306 228 318 246L356 252Q366 242 376 254Q384 278 368 292Q310 312 262 300Z", body);
            Part("M250 360V322Q290 298 350 308Q376 312 372 360Z", body);
            Part(Curve.Strand("268,248,18 232,226,13 214,184,0"), horn);
            s.Line("M284 252q12 12 25 3", Molten, 3);
            s.Fill("M330 284l4 9 4-10ZM350 282l4 8 3-10Z", "#ffe8d0");
            s.Line("M376 276Q320 292 286 276", Soot, 1.8, 0.7);
            s.Light(365, 260, 20, Ember, 1);
            s.Oval(365, 260, 3.4, 2.4, Molten);
        });
        // Solid colour from 310 down hides the open lower edges of the dragon, which reach to
        // about 338. It has to stay after the dragon and before the ridge.
        s.Fill(Box(0, 310, Width, 300), s.Down(310, 480, "#8c3c68", "#ffa070"));
        Ridge(s, 14, 540, 130, "#d86c74", "#ffc888", 1, 6);
    }

    static void Gorge(Sketch s)
    {
        Columns(s, 1, Mix(Basalt, "#d86468", 0.5), 0, 600, 26, (348, 470), (374, 470), (398, 470), (320, 452), (296, 440), (272,
            452), (248, 410), (224, 380), (200, 390), (422, 456), (444, 450), (468, 420), (492, 430), (516, 390), (540, 380));
        s.Fill(Box(0, 590, Width, 700), s.Down(590, 800, Molten, "#ff9040", "#e8483c"));
        s.Light(370, 540, 230, Molten, 0.6);
        // The remainders scatter the dark streaks without a generator: streak 3 starts at (371.5,
        // 495), is 99 long and points straight down. The outline of the fall cuts off what sticks
        // out.
        s.Inked("M346 462H396Q410 466 411 500L416 596H326L331 500Q332 466 346 462Z",
            s.Down(462, 596, "#fffbe0", "#ffb048", Molten, "#fffbe0"), 0, () =>
            s.Fill(Many(7, i => Leaf((340 + i * 10.5, 474 + i * 17 % 30), 70 + i * 23 % 40, 93 - i, 0.05)), "#f05c38", 0.6));
        Billows(s, new Random(3), "#fffbe0", "#ffc070", 606, (332, 594, 16), (368, 592, 19), (408, 595, 15));
        var random = new Random(6);
        s.Fill(Streaks(random, 604, 790, 60, 90, 9), "#fff6c0", 0.7);
        foreach (var (x, y, reach) in ((int, int, int)[])[(300, 628, 26), (456, 622, 22), (420, 660, 36), (520, 690, 44),
            (340, 690, 30), (440, 722, 34), (600, 720, 40), (370, 644, 12), (486, 648, 16)])
        {
            s.Fill(Spill(x, x, y + 2, reach * 1.9, reach * 0.34), "#f05838", 0.6);
            s.Fill(Spill(y, x, y + 1, reach * 1.2, reach * 0.2), "#b83444", 0.8);
            // Picks the patches that carry a rock by their reach: 26, 22, 30 and 34 leave 2, the
            // other five leave 0. Changing a reach can therefore add or remove a rock as well as
            // resize it.
            if (reach % 4 == 2)
                Rock(s, x, y + 2, reach / 80.0, Mix(Basalt, Ember, 0.2), 1.6);
        }
    }

    static void Bridge(Sketch s)
    {
        const string Arch = "M170 640V520C170 320 570 320 570 520V640";
        s.Inked("M90 322Q370 300 660 322V640H570V520C570 320 170 320 170 520V640H90Z",
            s.Down(310, 600, Brick.Shade, Brick.Ground), 2.4, () =>
        {
            Masonry(s, 3, 90, 322, 570, 200, 9, Brick);
            s.Line(Arch, Brick.Line, 49);
            s.Line(Arch, s.Down(350, 520, Brick.Ground, "#e08468"), 45);
            s.Line(Many(23, i => Polyline(Voussoir(i, 0), Voussoir(i, 25))), Brick.Line, 1.3, 0.8);
            s.Line(Arch, Molten, 6);
        });
        s.Rod("M90 324Q370 302 660 324", Brick, 8, 2.4);
        // A negative sag bends the handrail upwards. Each post takes its top from the same curve:
        // the first, at x = 110, is 20 / 570 along. The posts end at x = 395, where the forge
        // takes over.
        s.Line(Sag((90, 302), (660, 302), -11) + Many(20, i => $"M{110 + i * 15} {N(OnSag((90, 302), (660, 302), -11,
            (20 + i * 15) / 570.0).Y)}v18"), Brick.Line, 2.4);
        CageLamp(s, 590, 294, 0.32, Iron);
        s.Line("M300 378V430M436 378V408", Iron.Line, 2);
        // The height is the lower end of the chain just drawn, since a cauldron hangs from its own
        // origin.
        s.At(300, 430, 0.42, () => Cauldron(s));
        s.At(436, 408, 0.3, () => Cauldron(s));

        // End of a joint between arch stones, on a half ellipse from the left foot (i = 0) over
        // the crown (11) to the right foot (22). At the crown the joint runs from (370, 374), just
        // inside the opening, to (370, 344), just past the band of stones.
        static Spot Voussoir(int i, double beyond) =>
            (370 - Math.Cos(i * Math.PI / 22) * (190 + beyond * 1.4), 520 - Math.Sin(i * Math.PI / 22) * (146 + beyond * 1.2));
    }

    static void Forge(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        Billows(s, new Random(4), "#ffc0b0", "#a8587c", -190, (104, -272, 30), (72, -248, 22), (52, -224, 14));
        s.Light(46, -206, 60, Ember, 0.9);
        s.Inked("M24-60 32-196H62L72-60Z", s.Across(46, 56, Brick.Ground, Brick.Shade), 2.4, () =>
            Masonry(s, 1, 20, -196, 50, 130, 6, Brick));
        s.Inked("M27-206H67V-194H27ZM28-160H67V-154H28Z", s.Across(27, 67, Iron.Ground, Iron.Line), 2.4);
        s.Fill("M33-207q2-12 8-15q0 7 4 7q2-12 8-16q-1 12 8 24Z", Molten);
        // The gradient is only 2 wide, so it acts as a sharp corner at x = 28: lit front on the
        // left, shaded side on the right.
        s.Inked("M-80 0V-66L-26-124 28-66H92V0Z", s.Across(27, 29, Brick.Ground, Brick.Shade), 2.4, () =>
        {
            Masonry(s, 2, -84, -110, 170, 110, 7, Brick);
            s.Light(-26, -20, 110, Ember, 0.9);
        });
        s.Inked("M-26-134H56Q76-84 104-62H36Q0-84-26-134Z", s.Down(-134, -60, Copper.Ground, Copper.Shade), 2.4, () =>
            s.Line(Many(7, i => $"M{-14 + i * 12}-134q22 50 58 72"), Copper.Line, 1.2, 0.7));
        s.Rod("M-94-60Q-52-84-26-132Q0-84 38-62", Copper, 7, 2.4);
        s.Line(Arch(-26, -2, 62, 60), Brick.Line, 7);
        s.Fill(Arch(-26, -2, 60, 60), s.Glow(-26, -8, 56, "0.2 #fffdea", "0.6 " + Molten, "1 " + Ember));
        // The anvil is a dark shape against the fire, so it must follow the glow that fills the
        // mouth.
        s.Fill("M-48-28H-8q-2 7-12 8v8l6 10h-26l6-10v-8q-10-1-14-8Z", Brick.Line);
        Panes(s, -26, -78, 13, 19);
        Panes(s, 48, -20, 12, 24, 2, 26);
        s.Glimmer(2, 12, -40, -50, 70, 50, Molten, 1.3);
    });

    static void Walls(Sketch s)
    {
        Columns(s, 2, Mix(Basalt, "#b8546c", 0.3), 2, 650, 38, (106, 280), (146, 340), (180, 470), (216, 540), (250, 596),
            (630, 270), (596, 372), (566, 490), (536, 570));
        Columns(s, 3, Basalt, 3, 730, 52, (6, 130), (54, 230), (96, 330), (20, 380), (136, 480), (716, 110), (676, 240),
            (700, 420), (644, 470), (606, 600), (668, 620));
        s.Fill(Streak(660, 728, 90, 9) + Streak(544, 650, 30, 5) + Streak(232, 650, 50, 6), Molten, 0.9);
        s.Haze(600, 700, 170, 130, Ember, 0.4);
        s.Haze(220, 600, 110, 110, Ember, 0.4);
    }

    /// <summary>Six-sided pillars from their tops down to a common foot; the faces towards the lava are lit by it.</summary>
    static void Columns(Sketch s, int seed, Ramp stone, double ink, double foot, double width, params Spot[] tops)
    {
        var random = new Random(seed);
        // Higher tops go first, so shorter pillars stand in front of taller ones. The generator is
        // used in this order too, so a changed height can reshape other pillars of the group.
        // Pillars right of the vanishing line are mirrored, which turns the lit face of both sides
        // towards the middle.
        foreach (var (x, y) in tops.OrderBy(top => top.Y))
            s.At(x, y, x < Floor.Vanish ? 1 : -1, () =>
            {
                // h is the way down to the foot, so foot has to lie below the tops. seen is how
                // far the top face opens: the lower the pillar stands in the picture, the more of
                // it shows. A top at y = 450 gives 0.1 of w; 380 and higher stay at 0.04, 730 and
                // lower at 0.5.
                double w = width * random.Between(0.52, 0.6), h = foot - y + random.Between(-10, 6),
                    tilt = random.Between(-0.2, 0.3) * w, seen = Math.Clamp((y - 380) / 700, 0.04, 0.5) * w;
                Spot left = (-w, -tilt), near = (-w * 0.4, seen - tilt * 0.4), edge = (w * 0.5, seen + tilt * 0.5),
                    right = (w, tilt), back = (w * 0.4, -seen + tilt * 0.4), rear = (-w * 0.5, -seen - tilt * 0.5);
                s.Inked(Polygon(left, rear, back, right, (w, h - 5), (edge.X, h), (near.X, h), (-w, h - 5)),
                    s.Down(0, h, stone.Ground, stone.Shade), ink);
                // Only the left and right faces are painted over; the front one, between near and
                // edge, keeps the gradient of the outline.
                s.Fill(Polygon(left, near, (near.X, h), (-w, h - 5)), stone.Line, 0.55);
                s.Fill(Polygon(edge, right, (w, h - 5), (edge.X, h)),
                    s.Down(0, h, Mix(stone.Ground, Ember, 0.25), Mix(stone.Ground, Ember, 0.7)));
                s.Fill(Polygon(left, rear, back, right, edge, near), Mix(stone.Ground, stone.Light, 0.55));
                s.Line(Polyline(near, edge, right) + Polyline(edge, (edge.X, h * 0.5)), stone.Light, 1.2, 0.7);
                // One crack for each full 90 of height, somewhere in the lower part of its
                // stretch: 36 to 90 down for the first. Pillars shorter than 90 get none.
                s.Line(Many((int)(h / 90), i => $"M{N(-w)} {N((i + random.Between(0.4, 1)) * 90)}l{N(w * 0.6)} 4 " +
                    $"{N(w * 0.9)} {N(random.Between(-5, 5))} {N(w * 0.5)}-4"), stone.Line, 1.4, 0.6);
            });
    }

    static void Shelf(Sketch s)
    {
        // Only the upper edge is rugged. The two last points close the shape with straight lines
        // down the sides and along the bottom.
        var shore = Polygon([.. Rugged(new Random(5), 0.1, 2, (-10, 690), (240, 712), (330, 752), (520, 770), (730, 752)),
            (730, 1290), (-10, 1290)]);
        s.Line(shore, Molten, 7, 0.8);
        s.Inked(shore, Soot, 3, () =>
        {
            s.Haze(420, 770, 420, 190, Ember, 1);
            foreach (var (x, y, reach) in ((int, int, int)[])[(330, 900, 170), (200, 1040, 190), (540, 1120, 170)])
            {
                s.Haze(x, y, reach * 1.3, reach * 0.7, "#ff5830", 1);
                s.Haze(x, y, reach * 0.6, reach * 0.3, Molten, 1);
            }
            // The heat is laid down before the flagstones, so it can only show where they leave it
            // uncovered.
            s.Line(Curve.Open("420,760 330,860 400,940 250,1060 330,1180 260,1290"), "#ff6830", 110, 0.8);
            Floor.Flagstones(s, 8, 170, 4, Paving, 0.1, 0.5);
            s.Haze(430, 760, 400, 130, Ember, 0.55);
            s.Haze(280, 980, 300, 160, "#ff5830", 0.16);
            Dusk(s, 900, Soot, 0.55);
        });
    }

    static void Springs(Sketch s)
    {
        Columns(s, 5, Basalt, 3, 720, 46, (12, 600), (56, 586), (100, 612));
        s.Haze(100, 720, 230, 130, "#58f0e0", 0.45);
        // The far half of the rim goes before the water and the near half after it, so the pool
        // and the things in it sit inside the stones.
        Rim(180, 360);
        s.Inked(Disc(96, 752, 136, 42), s.Down(710, 794, "#2890a8", "#58dcd0", "#a8ffe4"), 3, () =>
        {
            s.Line(Disc(84, 736, 34, 8) + Disc(84, 738, 62, 15) + Disc(84, 741, 96, 25), "#ffffff", 1.4, 0.5);
            Glitter(s, 190, 724, 26, 60, "#ffd8a0");
        });
        s.Rod("M20 616 74 640", Ramp.Of("#d89860"), 11);
        s.Fill("M74 636q16 6 17 98H77q2-70-7-88Z", s.Down(636, 734, "#7ce8dc", "#f0fffc"), 0.9);
        s.Fill(Billow(new Random(1), 84, 733, 16, 4, 8), "#ffffff");
        s.Inked("M128 740l3 20q16 7 32 0l3-20Z", s.Round(128, 166, Ramp.Of("#d89860")), 3, () =>
            s.Line("M128 751q19 8 38 0", Iron.Line, 2));
        s.Oval(147, 740, 19, 5, Brick.Line);
        s.Inked("M146 735q12-2 18 3l2 18-14 3q0-14-6-24Z", "#fff0dc", 2.4);
        Rim(0, 180);
        foreach (var (x, y) in (Spot[])[(30, 750), (186, 738), (124, 716)])
        {
            s.Haze(x + 6, y - 50, 66, 70, "#e8f8ff", 0.3);
            s.Fill(Curve.Strand($"{x},{y},0 {x - 10},{y - 30},13 {x + 12},{y - 66},15 {x + 4},{y - 110},0"), "#fff0f0", 0.24);
        }

        void Rim(int from, int to)
        {
            // Eight stones over the given arc, sorted by sine because a greater sine lies lower in
            // the picture: far stones first, near ones over them. The 0.3 keeps them off the ends
            // of the arc, so from 0 to 180 the first angle is 6.75 degrees. The last sine term
            // makes near stones a little larger.
            foreach (var angle in Enumerable.Range(0, 8).Select(i => double.Lerp(from, to, (i + 0.3) / 8) * Math.PI / 180)
                .OrderBy(Math.Sin))
                Rock(s, 96 + Math.Cos(angle) * 142, 758 + Math.Sin(angle) * 50,
                    0.42 + Math.Sin(angle * 7) * 0.09 + Math.Sin(angle) * 0.06, Mix(Iron, Basalt.Ground, 0.3), 3);
        }
    }

    static void Anvil(Sketch s, double x, double y) => s.At(x, y, 0.9, () =>
    {
        s.Footing(0, 0, 66, 0.6, Soot);
        s.Inked("M-44-48V-4Q0 16 44-4V-48Z", s.Round(-44, 44, Brick), 4, () => s.Line("M-46-22Q0-4 46-22", Iron.Shade, 7));
        s.Oval(0, -48, 44, 11, Brick.Light);
        s.Inked("M-92-112H56V-94Q22-90 20-70L36-54V-46H-34V-54L-18-70Q-20-86-40-90Q-72-92-92-112Z",
            s.Down(-110, -60, Iron.Ground, Iron.Shade), 4);
        s.Inked("M-92-112-44-120H50L56-112Z", Iron.Light, 2);
        s.Light(-10, -120, 90, Ember, 0.8);
        s.Inked("M-56-119-40-125H34V-115H-40Z", s.Across(-56, 34, "#fffbe0", Molten, "#e8483c"), 1.6);
        s.Rod("M36-129V-111M38-120H62", Copper, 5);
        s.Rod("M72 0 52-84", Brick, 7);
        s.Inked("M48-10 94-20 100 6 54 16Z", s.Down(-16, 10, Iron.Ground, Iron.Shade), 4);
    });

    static void Brazier(Sketch s, double x, double y)
    {
        // Even links face the viewer, odd ones are seen edge-on as plain bars. Bar 1 runs from 22
        // to 46 above y and so reaches 3 into the links at both its ends. For y = 372 the 19 links
        // go past the top of the picture.
        s.Rod(Many(19, i => i % 2 == 0
            ? $"M{x - 5} {y - 8 - i * 20}v-12a5 5 0 0 1 10 0v12a5 5 0 0 1-10 0" : $"M{x} {y - 2 - i * 20}v-24"), Iron, 3.4);
        s.At(x, y, 0.85, () => Cauldron(s));
    }

    /// <summary>
    /// Hangs from its origin, so callers give the point where the chain ends. The flames come
    /// before the bowl, which covers their lower edge.
    /// </summary>
    static void Cauldron(Sketch s) => s.Stamp(() =>
    {
        s.Light(0, 56, 150, Ember, 0.75);
        s.Fill("M-34 74Q-42 50-24 34Q-24 50-14 50Q-18 26 4 8Q0 34 16 44Q22 40 22 30Q44 54 34 74Z", s.Down(10, 74, Ember, Molten));
        s.Fill("M-18 74Q-22 58-8 52Q-6 44 0 38Q4 54 14 58Q20 66 16 74Z", "#fffbe0");
        s.Line("M-42 72 0 0 42 72", Ink, 2.6);
        s.Inked("M-48 70Q0 80 48 70Q42 108 8 112L0 124-8 112Q-42 108-48 70Z", s.Round(-48, 48, Iron), 4);
        s.Rod("M-48 71Q0 81 48 71", Brick, 5);
        s.Line("M-24 88v7M-8 90v10M8 90v10M24 88v7", Molten, 4);
    });
}
