/*
 * Paints a forest clearing with a tree house and a mushroom tea table on a Sketch, from back to
 * front. Draw is the entry that Themes registers under "wood": pale rows of trunks come first,
 * then the ground and the things on it, then beams of light, and last the dark leaves and ferns
 * that frame the view. Sunlight follows the clearing's contents so that it falls over them, and
 * precedes Canopy so that the frame stays dark. Floor scales the plants on the ground by their
 * height on the page, and helpers such as Cushion, Toadstool and RoundWindow are shared between
 * the larger parts.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>A clearing in honey light, before a tree that somebody lives in. Tea is laid on a mushroom.</summary>
static class WhisperingWood
{
    const string Honey = "#ffe9a0", Violet = "#2e2a62";

    static readonly Plain Floor = new(450, 470);

    static readonly Ramp
        Bark = new("#f0c48c", "#966458", "#5c4068", "#3c2c58"), Moss = new("#e8f08c", "#8cb850", "#4c8858", "#2c5458"),
        Crown = new("#c8e878", "#4f9858", "#2f6860", "#25405c"), Shaded = new("#7cc888", "#2f7064", "#274c60", "#222c58"),
        Stone = new("#fff0c0", "#dcc494", "#b8a088", "#6a6460"), Stem = new("#fffbe8", "#f8e0c0", "#c8a4ac", "#7c5878"),
        Red = new("#ffc0a0", "#f0685c", "#b8446c", "#6c2c58"), Lilac = new("#e8d0ff", "#a07ce8", "#6c54b8", "#3c3080"),
        Teal = new("#a8f0d8", "#3ca0a0", "#2c6c8c", "#20406c");

    public static void Draw(Sketch s)
    {
        Depths(s);
        s.Nearer();
        Clearing(s);
        RootArch(s);
        HomeTree(s);
        TeaTable(s, 596, 790);
        Undergrowth(s);
        Sunlight(s);
        s.Nearer();
        Canopy(s);
        Ferns(s);
    }

    static void Depths(Sketch s)
    {
        Sky(s, 600, "0 #4f9078", "0.4 #a8d088", "0.75 #fff0b0", "1 #f0e8a0");
        s.Haze(470, 380, 330, 380, "#fffbd8", 1);
        var random = new Random(5);
        // Three rows run from far to near, with wider trunks and lower feet each time. A row ends
        // with a band of ground from its foot down, which the next row is then painted over. The
        // trunks and leaves draw on one random sequence, so a change in one row alters the later
        // ones.
        foreach (var (colour, width, foot, places) in ((string, double, double, int[])[])[
            ("#d0dc98", 13, 540, [350, 408, 452, 530, 566, 640]), ("#9cc08c", 24, 556, [330, 388, 590, 690]),
            ("#689884", 44, 580, [10, 300, 640])])
        {
            var paint = s.Down(60, foot, Mix(colour, "#3c6478", 0.4), colour, Mix(colour, Honey, 0.4));
            foreach (var x in places)
            {
                double lean = random.Between(-26, 26), fork = random.Between(200, 340), side = random.Next(2) * 2 - 1;
                s.Fill(Curve.Strand($"{N(x + lean)},-20,{N(width * 0.8)} {N(x - lean * 0.3)},280,{N(width)} " +
                    $"{x},{N(foot - 60)},{N(width * 1.2)} {x},{N(foot)},{N(width * 2.4)}"), paint);
                s.Fill(Curve.Strand($"{N(x - lean * 0.3)},{N(fork)},{N(width * 0.5)} {N(x + side * 44)},{N(fork - 70)}," +
                    $"{N(width * 0.36)} {N(x + side * 70)},{N(fork - 220)},{N(width * 0.2)}"), paint);
            }
            s.Fill(Many(6, i => Leafy(random, 280 + i * 90, 250 - width * 4.4 + random.Between(-50, 30), 70, 44, 19)),
                Mix(colour, "#58a070", 0.3));
            Treeline(s, (int)width, 240, 800, foot + 4, 56, Mix(colour, "#b8d878", 0.4), 0);
            s.Fill(Box(0, foot, Width, 90), Mix(colour, "#b8d878", 0.4));
        }
        Mist(s, 480, 130, "#fff6c0", 0.55);
    }

    static void Clearing(Sketch s)
    {
        Ground(s, 574, "#b8d860", "#14605c", 8, 4);
        // The path's edge is kept in three stretches because it serves twice: joined for the fill,
        // and one stretch at a time for the tufts, which therefore follow a change of shape.
        const string Right = "490,572 520,620 474,700 492,820 570,980 640,1300",
            Left = "60,1300 160,1000 262,860 250,770 190,716", Back = "262,706 340,730 420,680 478,616 462,572";
        s.Fill(Curve.Closed($"{Right}! {Left}! {Back}!"), s.Down(570, Height, "#fff0b0", "#d8b470", "#98805c", "#4c5c60"));
        // Stones lie in a wedge round x 370 that opens downward from y 640: at y 890 it reaches
        // 100 to each side, and above 640 it admits none.
        Floor.Flagstones(s, 3, 170, 3.3, Stone, 0.16, 0.3, at => Math.Abs(at.X - 370) < (at.Y - 640) * 0.4);
        var random = new Random(8);
        var tufts = Tuft(random, -20, 2, 34) + Tuft(random, 16, 4, 42);
        foreach (var verge in (string[])[Right, Left, Back])
            for (var along = 0.04; along < 1; along += 0.055)
            {
                var (x, y) = Curve.Along(verge, along);
                s.At(x + random.Between(-8, 8), y, Floor.Size(y) * random.Between(0.7, 1.2), () => s.Stamp(() =>
                {
                    var green = y > 860 ? "#4c945c" : "#8cc05c";
                    s.Fill(Streak(4, 4, 60, 18), Moss.Line, 0.3);
                    s.Fill(Streak(0, 0, 58, 20) + tufts, green);
                }));
            }
        Meadow(s, Floor, 2, 590, 110, 52, "#2c7858", Grassy);
        Meadow(s, Floor, 7, 590, 90, 40, "#b8e068", Grassy);
        // x also serves as the seed of the shape, so moving a shadow sideways changes its outline
        // too.
        foreach (var (x, y, rx, ry) in ((int, int, int, int)[])[(70, 790, 260, 70), (690, 930, 170, 46), (60, 1060, 240, 60)])
            s.Fill(Spill(x, x, y, rx, ry), "#283878", 0.26);
        Dusk(s, 800, "#1c2c68", 0.72);

        // Keeps grass off the path. The first test clears a wedge round x 370, 105 to each side at
        // y 790, and the second a strip from 440 to 520 for the far end. This wedge is wider than
        // the one for the flagstones, so a spot that passes here fails there.
        static bool Grassy(Spot at) => Math.Abs(at.X - 370) > (at.Y - 540) * 0.42 && Math.Abs(at.X - 480) > 40;
    }

    static void RootArch(Sketch s)
    {
        var bark = Mix(Bark, "#a8b888", 0.3);
        s.Footing(640, 626, 70, 0.3);
        new Pieces(bark).Bough("612,500,30 604,590,28 556,634,0", 7, 3).Bough("630,560,34 680,606,28 740,620,14", 7, 3)
            .Bough("270,500,84 380,412,58 500,398,48 604,480,52 644,630,60", 14, 16).Draw(s, 2.4);
        var random = new Random(3);
        // length / 7 is an integer division, so the strands get 7, 12, 6 and 10 leaves, 7 units
        // apart and turned alternately to either side of straight down.
        foreach (var (x, y, length) in ((int, int, int)[])[(420, 420, 50), (446, 416, 84), (500, 420, 44), (536, 436, 70)])
            s.Fill(Many(length / 7, i => Leaf((x, y + i * 7), 11, 90 + (i % 2 * 2 - 1) * random.Between(30, 60))), Moss.Shade);
        foreach (var (x, y, rx) in ((int, int, int)[])[(400, 384, 44), (478, 374, 52), (556, 406, 30)])
            Cushion(s, x, y, rx);
        Toadstool(s, 512, 370, 0.3, Red, 8);
        Toadstool(s, 534, 384, 0.2, Red, 24);
        // The cord ends 32 / 0.4 = 80 of the lamp's own units above the point where the lamp is
        // placed, and the cords in HomeTree end at about the same height. Move cord and lamp
        // together.
        s.Line("M474 418V452", Bark.Line, 1.4);
        CageLamp(s, 474, 484, 0.4, Teal);
        Foliage(s, 690, 596, 60, 44, Crown, 6, 2, 10);
        Cushion(s, 632, 624, 50);
        Foliage(s, 392, 590, 50, 26, Mix(Crown, Honey, 0.3), 4, 0, 8);
    }

    static void HomeTree(Sketch s)
    {
        s.Footing(190, 716, 210, 0.4);
        new Pieces(Bark).Bough("220,300,90 330,170,64 450,110,44 600,30,26", 18)
            .Bough("190,-20,230 170,250,220 186,500,250 196,700,300", 44, 26)
            .Bough("300,-20,60 262,220,66 282,440,76 326,610,72 380,676,40 446,700,0", 22, 16)
            .Bough("10,-20,90 72,220,84 68,460,90 46,640,84 -30,750,50", 22, 16)
            .Bough("120,250,0 96,440,40 100,600,56 88,716,58 30,786,44 -40,800,30", 16, 14)
            .Bough("244,330,0 268,520,36 282,660,48 318,728,32 386,752,0", 14, 10).Draw(s, 4.4);
        Ivy(s);
        // The two hazes go over the bark and ivy but come before the door, windows and lamps,
        // which therefore are not dimmed.
        s.Haze(190, 60, 330, 300, Violet, 0.75);
        s.Haze(10, 480, 130, 380, Violet, 0.55);
        Door(s, 190, 700);
        RoundWindow(s, 176, 420, 30);
        RoundWindow(s, 214, 210, 21);
        Balcony(s, 168, 318);
        foreach (var (x, y, size) in ((double, double, double)[])[(306, 520, 0.8), (318, 556, 0.55), (50, 470, -0.9),
            (44, 510, -0.6), (296, 330, 0.6)])
            Bracket(s, x, y, size);
        foreach (var (x, y, rx) in ((int, int, int)[])[(366, 646, 36), (30, 668, 46), (84, 756, 40), (350, 742, 30)])
            Cushion(s, x, y, rx);
        s.Line("M366 172V236M432 138V180", Ink, 1.6);
        CageLamp(s, 366, 282, 0.55, Teal);
        CageLamp(s, 432, 212, 0.4, Teal);
    }

    /// <summary>
    /// Foliage is built at a reach of 42 and then scaled, so cushions differ in size but are made
    /// from the same arguments.
    /// </summary>
    static void Cushion(Sketch s, double x, double y, double reach) =>
        s.At(x, y, reach / 42, () => s.Stamp(() => Foliage(s, 0, 0, 42, 16, Moss, 4, 2, 8)));

    static void Ivy(Sketch s)
    {
        var random = new Random(2);
        foreach (var vine in (string[])["30,420 90,380 110,280 60,190 90,120", "300,470 250,400 262,300 296,220 270,110"])
        {
            s.Line(Curve.Open(vine), Crown.Line, 2.4);
            s.Inked(Many(22, i => Leaf(Curve.Along(vine, i / 21.0), random.Between(14, 22),
                90 + (i % 2 * 2 - 1) * random.Between(30, 80), 0.6)), s.Down(120, 460, Crown.Ground, Moss.Ground), 2);
        }
    }

    /// <summary>
    /// The origin is the middle of the threshold. Three arches, 128, 116 and 86 wide, are laid over
    /// one another, so a dark edge of 6 and a stone ring of 15 remain on each side of the door.
    /// </summary>
    static void Door(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        s.Haze(10, 40, 150, 50, Lamplight, 0.7);
        s.Fill(Arch(0, 0, 128, 168), Bark.Line);
        // The joints radiate from (0, -96) in steps of 0.45 radians. Nine angles run from -0.23 to
        // 3.37, a little more than a half circle, so the outermost ones dip below that centre. The
        // door drawn next covers their inner ends.
        s.Inked(Arch(0, 0, 116, 160), s.Across(-58, 58, Stone.Ground, Stone.Shade), 3, () =>
            s.Line(Many(9, i => Polyline((0, -96), (Math.Cos(i * 0.45 - 0.23) * 90, -96 - Math.Sin(i * 0.45 - 0.23) * 90)))
                + "M-60-54H60M-60-26H60", Stone.Line, 1.6));
        s.Inked(Arch(0, 0, 86, 144), s.Down(-144, 0, Teal.Shade, Teal.Ground, Teal.Ground), 3, () =>
        {
            s.Line("M-26 0V-150M-9 0V-150M9 0V-150M26 0V-150", Teal.Line, 1.4, 0.7);
            s.Fill(Leaf((-44, -24), 46, 0, 0.2) + Leaf((-44, -66), 46, 0, 0.2), Bark.Line);
        });
        RoundWindow(s, 0, -102, 16);
        s.Line("M22-50a6 6 0 1 0 12 0a6 6 0 1 0-12 0", "#ffe08a", 2.6);
        // The lower, wider step comes first so that the upper one rests on it. The paint changes
        // between 0.45 and 0.55 of the height, which separates a light tread from a dark front.
        foreach (var (top, reach) in ((int, int)[])[(12, 72), (-3, 60)])
            s.Inked($"M{-reach} {top + 4}Q0 {top - 6} {reach} {top + 4}v10Q0 {top + 28} {-reach} {top + 14}Z",
                s.Down(top, top + 22, "0.45 " + Stone.Light, "0.55 " + Stone.Shade));
        s.Inked("M-88-136Q-70-196 0-200Q70-196 88-136Q60-146 44-158Q0-180-44-158Q-60-146-88-136Z",
            s.Across(-80, 88, Red.Ground, Red.Ground, Red.Shade), 3.4, () =>
        {
            foreach (var (dx, dy, r) in ((int, int, int)[])[(-56, -168, 9), (-18, -188, 10), (26, -182, 7), (62, -162, 8)])
                s.Oval(dx, dy, r, r * 0.6, Stem.Light, 0.9, dx * 0.6);
        });
    });

    /// <summary>
    /// Dividing by 30 makes r roughly the radius of the pane, which is drawn at 27 by 29 inside a
    /// dark rim; the frame reaches about a quarter beyond r.
    /// </summary>
    static void RoundWindow(Sketch s, double x, double y, double r) => s.At(x, y, r / 30, () =>
    {
        s.Light(0, 0, 120, Lamplight, 0.7);
        s.Oval(0, 0, 38, 40, Ink);
        s.Oval(0, 0, 36, 38, s.Across(-36, 36, Bark.Light, Bark.Ground));
        s.Oval(0, 0, 29, 31, Bark.Line);
        s.Oval(0, 1, 27, 29, s.Glow(0, 8, 34, "0.2 #fffdea", "1 #ffb858"));
        s.Line("M0-30V30M-28 0H28", Bark.Shade, 3.4);
    });

    static void Balcony(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        s.Haze(0, 30, 90, 34, Violet, 0.7);
        Panes(s, -14, -2, 32, 62);
        s.Rod("M-50 10-30 46M46 10 28 46", Bark, 6);
        s.Inked("M-76-4Q0 14 76-4V5Q0 25-76 5Z", s.Across(-76, 76, Bark.Light, Bark.Ground));
        // Subtracting the squared distance from the middle, 3.5, makes the feet of the balusters
        // follow the sagging floor: y is -3.35 at both ends and 3.85 for the middle two.
        s.Rod(Many(8, i => $"M{N(-70 + i * 20)} {N(4 - Math.Pow(i - 3.5, 2) * 0.6)}v-28") + "M-74-32Q0-14 74-32", Bark, 4, 2.4);
        Cushion(s, 44, -18, 28);
        s.Line("M30-24h.1M46-28h.1M58-18h.1M40-14h.1", "#ffb8d0", 6);
    });

    static void Bracket(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        s.Inked("M-26 2Q-6 34 46 4Z", Stem.Shade, 4);
        s.Inked("M-34 0Q-20-24 14-18Q46-14 54 2Q10 16-34 0Z", s.Down(-20, 10, "#e87c48", "#ffb860", Honey), 4);
    });

    /// <summary>
    /// The foot stands near y 0, so callers give the spot on the ground. Gills, stem and cap go on
    /// in that order: the stem crosses the gills, and the cap then hides its top. Only the cap
    /// takes its colours from the caller.
    /// </summary>
    static void Toadstool(Sketch s, double x, double y, double size, Ramp cap, double turn = 0) => s.At(x, y, size, turn, () =>
        s.Stamp(() =>
        {
            s.Inked("M-58-62Q0-30 58-62Q0-84-58-62Z", Stem.Shade, 5, () =>
                s.Line(Many(9, i => $"M0-66L{i * 18 - 72}-40"), Stem.Line, 1.4, 0.6));
            s.Inked("M-11-64Q-10-30-19-4Q0 10 19-4Q10-30 11-64Z", s.Round(-17, 17, Stem), 4.4);
            s.Inked("M-62-60C-60-126 60-126 62-60Q0-76-62-60Z", cap.Shade, 5, () =>
            {
                s.Oval(-12, -92, 56, 30, cap.Ground);
                s.Line("M-50-78Q-40-100-14-104", cap.Light, 3.4);
                foreach (var (dx, dy, r) in ((int, int, int)[])[(-28, -82, 9), (6, -96, 9), (36, -80, 8), (4, -76, 5)])
                    s.Oval(dx, dy, r, r * 0.66, Stem.Light, 0.92, dx * 0.7);
            });
        }));

    /// <summary>
    /// The handle and spout come before the pot, whose body hides where they join. The two small
    /// toadstools stand lower on the page than the table's foot, at y 30 and 54, and so are drawn
    /// last, in front of it.
    /// </summary>
    static void TeaTable(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        s.Footing(0, 0, 90);
        s.Inked("M-22-80Q-18-36-36-4Q0 16 36-4Q18-36 22-80Z", s.Round(-30, 30, Stem), 4, () =>
            s.Oval(0, -66, 40, 20, Stem.Line, 0.45));
        s.Inked("M-104-86C-100-132 100-132 104-86C104-52-104-52-104-86Z", s.Across(-100, 104, Red.Ground, Red.Shade), 4, () =>
        {
            s.Oval(-4, -99, 92, 21, Mix(Red.Ground, Red.Light, 0.4));
            foreach (var (dx, dy, r) in ((int, int, int)[])[(-80, -78, 11), (-34, -69, 12), (22, -68, 9), (72, -76, 11),
                (-62, -104, 10)])
                s.Oval(dx, dy, r, r * 0.5, Stem.Light, 0.9, dx * -0.2);
        });
        s.Oval(8, -98, 34, 7, Red.Shade, 0.6);
        s.Rod("M24-132c22-6 20 22 0 22M-14-112q-16-2-20-22", Teal, 5);
        // The arc of the knob ends 0.1 beside its start, because an SVG arc that ends exactly
        // where it starts is not drawn.
        s.Inked("M-10-100C-34-116-16-142 4-142S42-116 18-100ZM4-141a4 4 0 1 1 .1 0Z", s.Round(-22, 30, Teal));
        s.Line("M-12-135Q4-129 20-135", Honey, 2);
        foreach (var (dx, dy) in ((int, int)[])[(-46, -90), (58, -94)])
        {
            s.Oval(dx, dy, 15, 4, Stem.Ground);
            s.Inked($"M{dx - 10} {dy - 14}h20q0 14-10 14t-10-14Z", Stem.Light, 2.4);
            s.Oval(dx, dy - 13, 8, 2, Bark.Ground);
        }
        s.Fill(Curve.Strand("-36,-140,0 -44,-158,6 -32,-178,7 -40,-204,0"), "#ffffff", 0.6);
        s.Footing(-104, 30, 30);
        Toadstool(s, -104, 30, 0.56, Lilac);
        s.Footing(84, 54, 34);
        Toadstool(s, 84, 54, 0.66, Lilac);
    });

    static void Undergrowth(Sketch s)
    {
        foreach (var (x, y, size, turn) in ((double, double, double, double)[])[(350, 716, 0.3, 6), (374, 722, 0.2, 18),
            (40, 850, 0.62, -8), (84, 872, 0.38, 12)])
        {
            s.Footing(x, y, size * 44);
            Toadstool(s, x, y, size, Red, turn);
        }
        var random = new Random(9);
        // Each cluster scatters six flowers wider across, 44 either way, than down, 18, to suit
        // ground seen at a slant. All six take their scale from the cluster's y, not from their
        // own shifted place.
        foreach (var (x, y, colour) in ((int, int, string)[])[(150, 880, "#fff8e0"), (620, 930, "#e8d0ff"), (410, 620, "#fff8e0"),
            (100, 980, "#e8d0ff"), (560, 860, "#fff8e0")])
            for (var i = 0; i < 6; i++)
                s.At(x + random.Between(-44, 44), y + random.Between(-18, 18), Floor.Size(y), () => s.Stamp(() =>
                {
                    s.Line("M0 0q-2 12 1 22", Crown.Shade, 2.4);
                    s.Fill(Many(5, petal => Leaf((0, 0), 13, petal * 72 - 90, 0.7)), colour);
                    s.Oval(0, 0, 3.4, 3.4, "#ffc850");
                }));
    }

    static void Sunlight(Sketch s)
    {
        s.Haze(420, 830, 280, 130, "#ffe070", 0.5);
        var random = new Random(4);
        s.Fill(Many(22, _ => Leaf((random.Between(160, 560), random.Between(760, 1130)), random.Between(26, 74), 0, 0.2)), Honey,
            0.2);
        // reach is the y where a beam ends, and 0.24 of it is the shift to the right: the first
        // goes from (300, 40) to (516, 900). The common factor keeps the three nearly parallel.
        foreach (var (x, reach, width) in ((int, int, int)[])[(300, 900, 90), (400, 760, 56), (490, 700, 70)])
            s.Sunbeam((x, 40), (x + reach * 0.24, reach), width, "#fff6c8", 0.5);
        s.Glimmer(3, 26, 400, 560, 320, 300, Honey);
    }

    static void Canopy(Sketch s)
    {
        new Pieces(Mix(Bark, Violet, 0.6)).Bough("720,230,44 650,130,32 540,70,18", 10, 4)
            .Bough("700,-20,80 726,260,76 742,520,60 790,700,40", 20).Draw(s, 5);
        // The clumps share one foliage shape, so x % 23 - 11 tilts them differently to vary it:
        // 500 gives 6 degrees and 0 gives -11. The tilt stays within 11 degrees either way only
        // while x is not negative, as the remainder takes the sign of x.
        foreach (var (x, y, size, leaves) in ((int, int, double, Ramp)[])[(500, 62, 0.9, Crown), (340, 36, 1.05, Crown), (60, 116,
            0.95, Crown), (660, 130, 0.9, Shaded), (170, 10, 1.2, Shaded), (620, 14, 1.35, Shaded), (0, 26, 1.2, Shaded)])
            s.At(x, y, size, x % 23 - 11, () =>
                s.Stamp(() => Foliage(s, 0, 0, 104, 56, leaves, 60, 3.4, 19)));
    }

    static void Ferns(Sketch s)
    {
        // The ferns on the right have a negative size, which mirrors the drawing for that edge.
        foreach (var (x, y, size, turn) in ((double, double, double, double)[])[(-10, 1210, 1.2, -18), (-10, 1300, 1.25, 2),
            (10, 1330, 1, 30), (740, 1230, -1.1, 14), (730, 1320, -1.15, -8)])
            Fern(s, x, y, size, turn, Shaded);
        s.Light(650, 1200, 150, "#c8a0ff", 0.55);
        Toadstool(s, 690, 1300, 1.2, Lilac, 6);
        Toadstool(s, 606, 1306, 0.76, Lilac, -14);
    }
}
