/*
 * Paints a snowy mountain pass at night on a Sketch, from back to front: sky and aurora, peaks,
 * slopes with an inn, a track lined with bell poles, then boulders and flowers at the lower edge.
 * Draw is the entry that Themes registers under "pass", and its order matters because later shapes
 * cover earlier ones. Field gives the scale for a height on the page, which sizes the footprints
 * and the poles with their strings. Inn, Belfry and Pole share Bell, and the colour ramps tie the
 * parts together.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>Under the aurora a row of bells shows the way over the pass, past the snowed-in inn of the Last Bell.</summary>
static class SnowbellPass
{
    static readonly Plain Field = new(300, 480);

    static readonly Ramp
        Snow = new("#ffffff", "#eef2ff", "#b4bcf0", "#7880cc"), Logs = new("#f0b888", "#a06860", "#684868", "#38305c"),
        Brass = new("#fffbd8", "#ffd470", "#d8904c", "#8c5048"), Ribbon = new("#ffb0a8", "#e85868", "#a83c68", "#602858"),
        Stone = new("#c8d0f8", "#7880b8", "#545898", "#343870");

    public static void Draw(Sketch s)
    {
        Sky(s, 540, "0 #141850", "0.4 #283888", "0.75 #6c74cc", "1 #e8c8f0");
        Stars(s, 8, 110, 400);
        Aurora(s, "-30,330 100,290 210,200 340,190 460,130 600,140 750,70", 190, "#7cffd0", "#48c8e0");
        Aurora(s, "-30,120 90,150 200,110 300,40 400,10", 130, "#a8d8ff", "#9880f0");
        Aurora(s, "400,290 480,250 570,240 660,196 750,200", 120, "#ffc0f0", "#a880f0");
        Peaks(s);
        s.Nearer();
        Slopes(s);
        Inn(s, 548, 660);
        Track(s);
        FrozenPond(s, 110, 760);
        BellPoles(s);
        Snowman(s, 634, 790);
        Fence(s);
        Banks(s);
        SnowRabbits(s);
        s.Nearer();
        Boulder(s, 10, 1300, 1.15);
        Snowbells(s, 96, 1304, 1.05);
        Boulder(s, 730, 1330, 0.9);
        Snowbells(s, 640, 1320, -0.8);
    }

    /// <summary>A curtain of rays that rise from a bright hem.</summary>
    static void Aurora(Sketch s, string hem, double height, string low, string high)
    {
        var random = new Random((int)height);
        // The rays stand about 5 units apart. The first hem spans 780, so rays is 156 and the
        // inclusive loop draws 157. A hem has to run left to right and be at least 5 wide, or rays
        // does not reach 1 and i / rays has no valid divisor.
        var rays = (int)(Curve.Along(hem, 1).X - Curve.Along(hem, 0).X) / 5;
        for (var i = 0; i <= rays; i++)
        {
            var (x, y) = Curve.Along(hem, (double)i / rays);
            // A sine wave and random jitter ripple the upper edge. The last factor tapers the
            // curtain's ends: it is 0.3 on the first and last ray and reaches 1 ten rays in.
            var tall = height / 100 * (0.75 + 0.2 * Math.Sin(i * 0.23) + random.Between(-0.12, 0.2))
                * Math.Min(1, 0.3 + Math.Min(i, rays - i) / 14.0);
            // The oval reaches 100 above its origin, so scaling y by about height / 100 makes a
            // ray roughly height tall while its width stays 22. The third matrix entry moves the
            // top to the right by 0.12 of the ray's height, which makes it lean.
            s.Group($"matrix(1 0 {tall * -0.12:0.##} {tall:0.##} {N(x)} {N(y)})", () => s.Stamp(() => s.Oval(0, -44,
                11, 56, s.Down(12, -100, $"0 {low} 0", $"0.14 {low} 0.36", $"0.42 {high} 0.14", "1 #a070f0 0"))));
        }
    }

    static void Peaks(Sketch s)
    {
        Mountain(s, 170, 540, 220, 130, "#a8a4e4", "#8c88d8", "#e0d0f4", 4, "#f4e8ff");
        Horn(s, 690, 250, 0.9, 6);
        Horn(s, 10, 330, 0.7, 8);
        Horn(s, 380, 216, 1, 3);
        Mist(s, 470, 130, "#d8d0f8", 0.8);
        s.Fill(Box(0, 540, Width, 90), "#c4c8f4");
        Treeline(s, 2, -60, 290, 556, 60, "#7480cc", 1);
        Treeline(s, 4, 330, 780, 556, 60, "#7480cc", 1);
    }

    static void Horn(Sketch s, double x, double y, double size, int seed) => s.At(x, y, size, () =>
    {
        var random = new Random(seed);
        s.Inked(Polygon(Rugged(random, 0.1, 2, (-260, 340), (-190, 150), (-140, 100), (-104, 126), (-40, 50), (0, 0), (40, 70),
            (84, 110), (104, 100), (160, 210), (250, 340))), s.Down(0, 320, "#e8fffc", "#a8b8f0", "#9098e0"), 0, () =>
        {
            s.Fill(Polygon([.. Rugged(random, 0.16, 2, (0, -4), (-8, 70), (24, 130), (-6, 200), (40, 340)), (300, 340), (300, 0)])
                + Polygon(Rugged(random, 0.14, 2, (-140, 96), (-100, 120), (-70, 210), (-90, 330), (-136, 200), (-140, 96))),
                s.Down(0, 320, "#6878cc", "#505cb4", "#8488d8"));
            s.Fill(Many(26, i =>
            {
                // aside is a share of down, so the slivers fan out from the summit at (0, 0), and
                // aside / down carries that slant to the lower corners. With down 100, aside 50
                // and length 40 the corners are (50, 100), (65, 120), (64, 140) and (45, 118).
                // down starts at 36, so the division does not meet zero.
                double down = 36 + i * 8, aside = random.Between(-0.8, 0.75) * down, length = random.Between(18, 46);
                return Polygon((aside, down), (aside + aside / down * length * 0.4 + 7, down + length * 0.5),
                    (aside + aside / down * length * 0.7, down + length), (aside - 5, down + length * 0.45));
            }), s.Down(0, 300, "#404c9c", "#6c74c4"), 0.7);
            s.Fill(Polygon(Rugged(random, 0.14, 2, (104, 100), (74, 170), (96, 260), (112, 180), (104, 100))), "#b8c4f4", 0.7);
        });
    });

    static void Slopes(Sketch s)
    {
        Drift(s, "-20,548 120,556 290,548 460,560 740,540", 130);
        foreach (var (x, y, size) in ((double, double, double)[])[(206, 576, 0.42), (160, 586, 0.62), (380, 580, 0.45),
            (414, 596, 0.7), (104, 604, 0.95), (30, 622, 1.35), (700, 610, 1.7)])
            Pine(s, x, y, size, "#28508c", "#203474", "#d0dcfc");
        Drift(s, "-20,606 90,612 240,640 420,622 740,600", 160);
        s.Fill(Box(0, 700, Width, 580), s.Down(700, Height, Snow.Shade + " 0", "#8894dc 0.9", "#484ea4"));
    }

    static void Drift(Sketch s, string crest, double depth)
    {
        var (from, to) = (Curve.Along(crest, 0), Curve.Along(crest, 1));
        var top = Curve.Along(crest, 0.5).Y;
        // The crest is closed straight down to the foot of the page, so a drift hides what was
        // drawn below it earlier. The bright line then follows the open crest only, not the closed
        // sides.
        s.Fill(Curve.Open(crest) + $"L{N(to.X)} {Height}H{N(from.X)}Z", s.Down(top - 20, top + depth, "#dce2fc", "#a8b0ec"));
        s.Line(Curve.Open(crest), Snow.Light, 2, 0.9);
    }

    /// <summary>
    /// The origin is the middle of the doorstep. Smoke, chimney, side wing and belfry come first,
    /// so that the front wall and the roof snow can overlap them. The snow on the ground comes near
    /// the end, and the light from the door after it, so that it falls across that snow.
    /// </summary>
    static void Inn(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        Billows(s, new Random(2), "#e8e8ff", "#8890d8", -280, (168, -366, 30), (138, -340, 22), (116, -314, 13));
        s.Inked(Box(92, -290, 34, 120), s.Across(110, 114, Stone.Ground, Stone.Shade), 3, () =>
            Masonry(s, 3, 86, -290, 40, 90, 6, Stone));
        s.Inked("M86-286q-2-16 22-16t24 16q-8 8-16 2q-14 8-30-2Z", Snow.Ground, 2.4);
        s.Inked("M60 0V-130H190V-10Z", Logs.Shade, 3, () => s.Line(Many(9, i => $"M60 {-i * 15}l130-8"), Logs.Line, 1.6));
        Belfry(s, 14, -270);
        s.Inked("M-124 0V-130L-30-252 64-130V0Z", s.Down(-230, -40, Logs.Shade, Logs.Ground), 3, () =>
        {
            s.Line(Many(17, i => $"M-130 {-i * 15}H70"), Logs.Line, 1.6, 0.8);
            s.Line(Many(17, i => $"M-130 {3 - i * 15}H70"), Logs.Light, 1.6, 0.35);
            s.Line("M-140-112-30-246 80-112", Logs.Line, 50, 0.5);
        });
        foreach (var dx in (int[])[-124, 64])
            s.Inked(Many(8, i => $"M{dx - 7} {-8 - i * 15}a7 7 0 1 0 14 0a7 7 0 1 0-14 0Z"),
                Mix(Logs.Light, Logs.Ground, 0.4), 2.4);
        s.Rod("M-146-106Q-80-166-30-250Q20-166 84-106", Logs, 11);
        // Remainders give uneven icicles without a random source: those on the right are 12, 29,
        // 23, 17 long and so on. The four on the left climb 10 for each 12 across, along the slope
        // of the eaves. The snow drawn next overlaps their roots.
        s.Fill(Many(9, i => $"M{88 + i * 13} -112l4 {12 + i * 17 % 23} 5-{12 + i * 17 % 23}Z")
            + Many(4, i => $"M{-150 + i * 12} {-106 - i * 10}l3 {34 - i * 13 % 20} 5-{38 - i * 13 % 20}Z"), "#d0f0ff");
        s.Inked(Curve.Closed("-30,-284 40,-272 130,-262 170,-190 214,-126 190,-106 150,-112 120,-102 84,-108 " +
            "56,-140 30,-160 -6,-214 -30,-244! -56,-206 -84,-178 -104,-146 -146,-112 -162,-128 -110,-186 -62,-256"),
            Snow.Shade, 3, () =>
        {
            s.Fill(Curve.Closed("-30,-300 150,-280 140,-226 90,-210 40,-226 -4,-238 -30,-258 -70,-204 -150,-124 -190,-140"),
                Snow.Ground);
            s.Fill(Curve.Strand("10,-236,0 50,-176,12 110,-126,0") + Curve.Strand("100,-206,0 130,-160,9 176,-126,0"),
                Snow.Ground, 0.7);
        });
        Panes(s, -44, -140, 20, 38, 2, 28);
        Panes(s, -86, -44, 30, 48);
        Panes(s, 102, -48, 20, 40, 2, 44);
        s.Rod("M-96-112H36M-96-134H36" + Many(9, i => $"M{N(-92 + i * 15.5)}-134v22"), Logs, 4, 2);
        s.Line("M-96-138H36", Snow.Ground, 5);
        s.Inked(Arch(0, 0, 54, 92), s.Glow(0, -40, 60, "0.2 #fffdea", "1 #ffb858"), 5);
        s.Inked("M27 0V-66Q22-88 4-90V6Z", Ribbon.Shade, 2);
        s.Light(-6, -40, 120, Lamplight, 0.5);
        s.Rod("M-128-98H-178", Stone, 3.4);
        Bell(s, -164, -96, 0.5, 0);
        s.Fill(Curve.Closed("-190,22! -150,-6 -110,-24 -66,-14 -34,2 20,4 60,-20 120,-30 200,-44! 200,50! -190,50!"),
            s.Down(-30, 50, Snow.Ground, "#c4caf4", "#b4bcf0 0"));
        s.Fill("M-26 4H8L-20 130H-190Z", s.Down(0, 130, "#ffd890 0.9", "#ffd890 0"));
        s.Haze(-40, 24, 210, 64, "#ffd8a0", 0.7);
    });

    static void Belfry(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        s.Light(0, -40, 90, Lamplight, 0.5);
        s.Rod("M-26 10V-72M26 10V-72M-26-70H26", Logs, 7);
        Bell(s, 0, -70, 0.8, 8);
        s.Inked("M-44-66Q-14-90 0-128Q14-90 44-66Z", Logs.Shade);
        s.Inked("M-48-70Q-18-96-4-132Q0-138 4-132Q18-96 48-70Q36-64 26-76Q12-68 2-80Q-12-68-22-77Q-36-62-48-70Z",
            s.Across(-2, 12, Snow.Ground, Snow.Shade), 2.4);
    });

    /// <summary>
    /// The origin is the point the bell hangs from, so callers place it at their beam and turn
    /// swings it about that point. The clapper, from y 52 to 64, comes first and the rim at 58
    /// hides its upper half; the ribbon comes later, over the crown.
    /// </summary>
    static void Bell(Sketch s, double x, double y, double size, double turn) => s.At(x, y, size, turn, () => s.Stamp(() =>
    {
        s.Light(0, 36, 80, Lamplight, 0.4);
        s.Inked("M-6 58a6 6 0 1 0 12 0a6 6 0 1 0-12 0Z", Brass.Shade, 3.4);
        s.Inked("M-27 54Q-17 42-17 26C-17 4 17 4 17 26Q17 42 27 54Q0 62-27 54Z", s.Round(-22, 22, Brass), 3.6, () =>
            s.Line("M-24 45Q0 52 24 45", Brass.Line, 1.4, 0.7));
        s.Inked("M0 8Q-20-8-20 6T0 8Q20-8 20 6T0 8Z", Ribbon.Ground);
        s.Spark(-9, 26, 6, "#ffffff");
    }));

    static void Track(Sketch s)
    {
        // Right runs down from the far end and Left comes back up to it, so joined they make one
        // closed outline. The track is 14 wide at the top, x 286 to 300, and 590 at the bottom, x
        // 70 to 660.
        const string Right = "300,552 294,590 340,640 380,720 470,800 520,900 620,1040 660,1300",
            Left = "70,1300 140,1060 216,930 226,820 272,730 276,650 262,594 286,552";
        var road = Curve.Closed($"{Right}! {Left}!");
        s.Line(road, s.Down(550, Height, Snow.Ground + " 0", Snow.Ground + " 0.6", Snow.Shade + " 0.2"), 7);
        s.Inked(road, s.Down(550, Height, "#c4c4f4", "#7880d0", "#40449c"), 0, () =>
            s.Again(road, s.Down(550, Height, "#c0c0f4", "#8c98e0", "#4c54a8"), 12, 8));
        // Each triple is x, y and width, so the marks widen from 0 to 14 as they come nearer. The
        // pale copy, shifted by (3, 1), goes first and shows as a lit edge beside the dark one.
        foreach (var runner in (string[])["290,560,0 282,600,2 306,680,3 314,820,6 272,1030,10 240,1300,14",
            "294,560,0 290,600,2 326,680,3 396,820,6 450,1030,10 490,1300,14"])
        {
            s.Again(Curve.Strand(runner), Snow.Ground, 3, 1, 0.3);
            s.Again(Curve.Strand(runner), "#4850a8", 0, 0, 0.4);
        }
        for (var i = 0; i < 11; i++)
        {
            var (x, y) = Curve.Along("520,700 440,790 370,920 350,1160", i / 10.0);
            // i % 2 * 2 - 1 is -1 for even and 1 for odd prints, which puts them left and right of
            // the line in turn. The offset of 22 is scaled by Field.Size, like the print itself,
            // to keep the gait in proportion.
            s.At(x + (i % 2 * 2 - 1) * 22 * Field.Size(y), y, Field.Size(y), () => s.Stamp(() =>
                s.Line("M-5 4H5M-19-7h1M-8-14h1M7-14h1M19-7h1", "#4850a8", 10, 0.45)));
        }
        s.Haze(300, 880, 300, 130, "#a8ffe8", 0.22);
    }

    static void FrozenPond(Sketch s, double x, double y)
    {
        // The pond is laid out in page coordinates, not through At, hence the x and y in the paths
        // below. One outline is drawn three times: snow 3 lower and shade 5 higher show as rims
        // round the ice that goes on top.
        var ice = Spill(7, x, y, 130, 44);
        s.Again(ice, Snow.Ground, 0, 3, 0.8);
        s.Again(ice, Snow.Line, 0, -5);
        s.Inked(ice, s.Down(y - 44, y + 44, "#6878d0", "#68c8d8", "#98f0d8", "#8888e0"), 0, () =>
        {
            s.Fill(Many(3, i => $"M{x + i * i * 22} {y - 50}h{24 / (i + 1)}l-90 100h{-24 / (i + 1)}Z"), Snow.Light, 0.35);
            s.Line($"M{x + 10} {y + 8}l26-8 12-16m-12 16 34 8 18-6", Snow.Light, 1.2, 0.8);
        });
    }

    static void Banks(Sketch s)
    {
        foreach (var (x, y, size) in ((double, double, double)[])[(660, 930, -0.95), (60, 886, 0.95), (10, 1040, 1.15),
            (730, 1090, -1.1)])
            s.At(x, y, size, () =>
            {
                // Nearer banks get darker: y 886 mixes in 0.17 of the second colour and y 1090
                // mixes in 0.58. y has to stay a double, since an int would make the division 0.
                var (lit, shade) = (Mix("#e8f0ff", "#8c9cf0", (y - 800) / 500), Mix("#98a4ec", "#5058b8", (y - 800) / 500));
                const string Heap = "M-150 30Q-110-34-50-30Q-20-52 24-34Q60-34 84-10Q120-4 150 30Z";
                s.Inked(Heap, s.Down(-4, 30, shade, shade + " 0"), 0, () =>
                    s.Again(Heap, s.Down(-30, 30, lit, Mix(lit, shade, 0.4), shade + " 0"), -22, -2));
            });
        s.Glimmer(4, 40, 360, 900, 380, 280, "#e8f4ff", 1.3);
    }

    static void BellPoles(Sketch s)
    {
        // The feet are listed from far to near, and the loop relies on it: a nearer pole is drawn
        // over what stands behind it, and a string runs from the previous pole to the one about to
        // be drawn.
        Spot[] feet = [(322, 566), (248, 606), (186, 690), (56, 870)];
        // 1180 goes with the factor 2.7 below: 1180 / 2.7 is about 437 of the pole's own units,
        // just under its arm at 446. Changing one alone moves the strings off that spot.
        Spot Top(Spot foot) => (foot.X, foot.Y - 1180 * Field.Size(foot.Y));
        for (var i = 0; i < feet.Length; i++)
        {
            var size = Field.Size(feet[i].Y) * 2.7;
            if (i > 0)
                Pennants(s, Top(feet[i - 1]), Top(feet[i]), size);
            s.At(feet[i].X, feet[i].Y, size, () => s.Stamp(() => Pole(s)));
        }
    }

    /// <summary>
    /// Sag and OnSag get the same drop of 30 * size, which keeps the flags on the line. Flags hang
    /// at one to five sixths of the way, so none sits on a pole, and grow from 0.56 to 0.8 of size
    /// toward the nearer end.
    /// </summary>
    static void Pennants(Sketch s, Spot from, Spot to, double size)
    {
        s.Line(Sag(from, to, 30 * size), Logs.Line, 1.4 * size);
        for (var i = 1; i < 6; i++)
        {
            var (x, y) = OnSag(from, to, 30 * size, i / 6.0);
            s.At(x, y, size * (0.5 + i * 0.06), () =>
                s.Inked("M-9-9 9 9 2 36Z", i % 2 == 0 ? Ribbon.Ground : Brass.Ground, 2));
        }
    }

    static void Pole(Sketch s)
    {
        s.Fill("M-8 0 150 30 156 22 10-6Z", s.Across(0, 156, Snow.Line + " 0.6", Snow.Line + " 0"));
        s.Rod("M0-396 50-444M-16-446H92", Logs, 9);
        s.Inked("M-10 0-7-470H7L10 0Z", s.Round(-10, 10, Logs), 3.6, () =>
            s.Line(Many(4, i => $"M-12 {-250 - i * 26}l24-14"), Ribbon.Ground, 10));
        s.Inked("M-13-468q0-14 13-14t13 14q-13 6-26 0ZM12-450q2-12 20-10q50-4 62 2t-4 9q-10 6-20 0q-30 5-58-1Z",
            Snow.Ground, 2.4);
        Bell(s, 72, -442, 1.05, -8);
        s.Fill("M-40 14Q-14-18 4-14T44 14Z", s.Down(-16, 14, Snow.Ground, "#c4caf4", Snow.Shade + " 0"));
    }

    static void Fence(Sketch s)
    {
        s.Rod("M730 840 610 868M730 870 610 892", Logs, 8);
        s.Rod("M690 824V896M626 850V900", Logs, 13);
        s.Inked(Disc(690, 820, 12, 8) + Disc(626, 846, 12, 8), Snow.Ground, 2.4);
    }

    static void Snowman(Sketch s, double x, double y) => s.At(x, y, 0.85, () =>
    {
        s.Footing(6, 0, 54, 0.5, Snow.Line);
        s.Rod("M-30-66-72-98M-58-88-60-108M30-66 66-84", Logs, 3.4, 2);
        // The body spans y -80 to 4 and the head -129 to -71, so they overlap by 9, and the scarf
        // covers the joint. The lit oval sits a fifth of the radius up and to the left, which
        // leaves shade showing at the lower right.
        foreach (var (dy, r) in ((int, int)[])[(-38, 44), (-100, 31)])
            s.Inked($"M{-r} {dy}a{r} {r - 2} 0 1 0 {r * 2} 0a{r} {r - 2} 0 1 0 {-r * 2} 0Z", Snow.Shade, 3.4, () =>
                s.Oval(-r * 0.2, dy - r * 0.2, r * 0.94, r * 0.9, Snow.Ground));
        s.Inked("M-28-82Q0-68 28-82L30-70Q24-66 20-65L26-34 10-32 6-62Q-14-62-30-70Z", Ribbon.Ground);
        s.Inked("M-20-124-8-152 28-142 26-114Z", s.Round(-18, 30, Stone));
        s.Line("M-16-106v2M4-104v2M-10-44h.1M-9-26h.1", Ink, 5.4);
        s.Line("M-13-89q7 5 14 1", Ink, 1.6);
        s.Inked("M-6-101-30-94-6-94Z", "#ff9850", 2);
    });

    static void SnowRabbits(Sketch s)
    {
        foreach (var (x, y, size) in ((double, double, double)[])[(560, 816, 0.8), (524, 800, 0.5), (176, 842, -0.66)])
            s.At(x, y, size, () => s.Stamp(() =>
            {
                s.Footing(2, 0, 28, 0.5, Snow.Line);
                s.Inked("M-28-2C-30-34 28-40 28-2Q0 6-28-2Z", s.Down(-22, 4, Snow.Light, Snow.Shade));
                s.Inked(Leaf((-12, -22), 28, -70, 0.3) + Leaf((-8, -20), 30, -34, 0.3), "#48a088", 2.4);
                s.Oval(-16, -12, 2.8, 2.8, Ribbon.Ground);
            }));
    }

    static void Boulder(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        s.Inked("M-110 0-100-110-30-160 60-136 116-60 124 0Z", Stone.Shade, 4, () =>
            s.Fill("M40-140 30-70 64 0H130V-140ZM-50-90-30 0H-60Z", Stone.Line, 0.7));
        s.Inked(Curve.Closed("-114,-104 -90,-150 -30,-178 60,-158 112,-96 116,-70 92,-76 "
            + "70,-100 40,-90 10,-110 -30,-96 -64,-112"), "#8c94dc", 4, () =>
            s.Fill(Curve.Closed("-130,-120 -40,-200 70,-160 40,-128 -10,-134 -60,-126"), "#ccd4fc"));
    });

    static void Snowbells(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        var green = new Ramp("#a8f0d0", "#48a098", "#2c6880", "#203c68");
        // The remainder makes the lengths uneven, 90, 119, 108, 97, 126 and 115, while the angles
        // fan evenly from -116 to -41 degrees.
        s.Inked(Many(6, i => Leaf((i * 12 - 30, 0), 90 + i * 29 % 40, -116 + i * 15, 0.12)),
            s.Down(-120, 0, green.Ground, green.Line));
        foreach (var (dx, dy) in ((int, int)[])[(30, -150), (84, -104), (-6, -104)])
        {
            // dx / 4 is an integer division giving 7, 21 and -1, so the stems rise close together
            // and then arch out to their blossoms.
            s.Rod($"M{dx / 4} 0Q{dx - 40} {dy - 50} {dx} {dy}", green, 3.4);
            s.Light(dx, dy + 20, 56, "#d8f4ff", 0.6);
            s.Inked(Leaf((dx, dy), 34, 84) + Leaf((dx, dy), 36, 116) + Leaf((dx, dy), 36, 52),
                s.Down(dy, dy + 40, Snow.Light, "#d0d8ff"), 2.6);
            s.Oval(dx, dy + 1, 5, 5.4, green.Ground);
        }
    });
}
