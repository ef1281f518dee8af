/*
 * Paints an evening lake seen from a landing: sky and hills, then the water, the island town, the
 * jetty and things afloat, and last the landing and the willow in front. Draw fixes this order,
 * and Surface must precede whatever stands in or floats on the lake, because it repaints the page
 * from Shore down. Town is drawn twice, mirrored by Surface and upright by Island. Jetty,
 * LanternsAfloat and Landing share the Lake plane for position and scale. Generators have fixed
 * seeds, so the order of their draws is part of the picture.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>Evening after rain. From the ferry's landing one looks over to the island, whose tower has lost its bell.</summary>
static class LanternLake
{
    /// <summary>
    /// Shore is the line where the lake begins and the axis for the far hills' reflection.
    /// Waterline lies lower, at the island's foot, and is the axis for the town's. Town has its
    /// heights written out to stand on 566, so a change to Waterline needs those numbers changed
    /// too.
    /// </summary>
    const double Shore = 506, Waterline = 566;

    static readonly Plain Lake = new(350, 480);

    static readonly Ramp
        Timber = new("#e8b890", "#8c6070", "#5c4064", "#2c2650"), Rope = new("#ffe8b8", "#d8ac7c", "#96707a", "#4c3858"),
        Plaster = new("#ffe6c0", "#d9b0a0", "#84749c", "#443c6c"), Tiles = new("#9fe6d8", "#2f8a9c", "#23588a", "#1c3468"),
        RedTiles = new("#ffb898", "#c8606c", "#84406c", "#4a2c5c"), Stone = new("#a8c0d0", "#56749c", "#3a4e84", "#24306a"),
        Leaves = new("#8fe0c0", "#2c8088", "#1f5876", "#183560"), Bronze = new("#e0ffd8", "#62bca4", "#357c8c", "#1f4468"),
        Blossom = new("#fff0e0", "#f0a8b8", "#a878b0", "#5c5498");

    public static void Draw(Sketch s)
    {
        Evening(s);
        Mountains(s);
        RisingLanterns(s);
        s.Nearer();
        Surface(s);
        Village(s);
        Island(s);
        Jetty(s);
        LanternsAfloat(s);
        DrownedBell(s, 96, 742);
        Ferry(s, 590, 820);
        Landing(s);
        s.Nearer();
        Willow(s);
        Rushes(s, 5, 6, 1320, 400, 0.14, 15, Leaves, Timber);
        Rushes(s, 12, 716, 1330, 330, -0.16, 13, Leaves, Timber);
    }

    static void Evening(Sketch s)
    {
        Sky(s, Shore, "0 #161a52", "0.3 #22397e", "0.56 #2f74a0", "0.76 #74bcb8", "0.9 #ffdcae", "1 #ffb890");
        StarRiver(s, (200, 250), (760, -20), 80, "#7f7fe8", "#c8f4ff", 3);
        Stars(s, 15, 70, 330);
        Moon(s, 286, 142, 42);
        Wisp(s, 350, 182, 230, "#8fb4e0", 0.5, 2);
        s.Haze(290, 450, 380, 170, "#ffd9a0", 0.85);
        Cloud(s, 640, 400, 520, "#ffd8c0", "#5c86b4", 1, 4);
        Cloud(s, 70, 392, 430, "#ffe0c4", "#6c9cbc", 1, 9);
        Wisp(s, 300, 350, 220, "#ffe6cc", 0.7, 5);
        Wisp(s, 340, 412, 260, "#fff4dc", 0.8, 7);
    }

    static void Mountains(Sketch s)
    {
        Mountain(s, 400, Shore, 200, 84, "#b8b0c4", "#9098c0", "#f0d0b4", 5);
        Mountain(s, 130, Shore, 250, 160, "#7c94bc", "#5674ac", "#a8c8c4", 8);
        Mountain(s, 690, Shore, 270, 170, "#6488b4", "#4668a4", "#88b8bc", 2);
        Mountain(s, -10, Shore + 4, 250, 116, "#44749f", "#345c94", "#68a4b0", 12);
        Mist(s, Shore - 34, 60, "#d8f0dc", 0.55);
        // Hides the feet of the mountains. Surface later fills from Shore down, so of these 60
        // units just the top 2 stay in view, as a pale line along the far shore.
        s.Fill(Box(0, Shore - 2, Width, 60), "#8cbcbc");
        Treeline(s, 3, -40, 330, Shore + 2, 26, "#4f8aa4");
    }

    static void RisingLanterns(Sketch s)
    {
        var random = new Random(8);
        for (var i = 0; i < 40; i++)
        {
            // The power 1.5 crowds lanterns at the far start of the path: i 13 lands at about 0.19
            // instead of 0.33. Size grows with the square of this, from 0.14 to 0.74 before the
            // random factor, and the sideways spread widens from 36 to 126.
            var along = Math.Pow(i / 39.0, 1.5);
            var (x, y) = Curve.Along("330,470 380,380 420,270 500,150 690,50", along);
            var size = (0.14 + along * along * 0.6) * random.Between(0.6, 1.25);
            s.At(x + random.Between(-1, 1) * (36 + along * 90), y + random.Between(-36, 36), size, random.Between(-6, 14), () =>
                s.Stamp(() =>
                {
                    s.Light(0, 0, 78, Lamplight, 0.6);
                    s.Fill("M-10 20C-22-8-20-22 0-22S22-8 10 20Q0 24-10 20Z", s.Down(-22, 20, "#ff9450", "#ffcf78", "#fffbe0"));
                    s.Oval(0, 20, 9, 2.6, "#ffffff");
                }));
        }
    }

    static void Surface(Sketch s)
    {
        s.Fill(Box(0, Shore, Width, Height),
            s.Down(Shore, Height, "0 #ffdcb0", "0.07 #8fd0c4", "0.2 #3494a8", "0.45 #1f5a90", "1 #161f58"));
        Mirrored(s, Shore, 0.4, () =>
        {
            s.Fill(Curve.Closed("-20,506! -20,400 60,410 130,380 230,450 330,506!"), "#2f6498");
            s.Fill(Curve.Closed("450,506! 560,430 690,370 740,400 740,506!"), "#2f6498");
        });
        // Uses the very method that Island calls, so the reflection follows the buildings when
        // they change. The wash after it rises from nothing at 600 to 0.95 at 900 and lets the
        // image sink into the depth.
        Mirrored(s, Waterline, 0.4, () => s.Stamp(() => Town(s)));
        s.Fill(Box(0, 600, Width, 680), s.Down(600, 900, "#2f84a4 0", "#24689a 0.6", "#1e5088 0.95"));
        Ripples(s, Shore, 1150, "#1a4080", "#c8fff0");
        s.Fill(Streaks(new Random(4), Waterline, 800, 70, 90, 6), "#48a4b0", 0.55);
        // Stands at x 286, the moon's x in Evening, so the two have to move together.
        Glitter(s, 286, Shore + 4, 46, 300, Wick, 0.9, 3);
    }

    static void Village(Sketch s)
    {
        Treeline(s, 6, -60, 215, 538, 62, "#27608c", 0.6);
        s.Fill("M-10 532Q120 528 226 544Q100 550-10 549Z", "#23527f");
        foreach (var (x, y, size, roof) in ((double, double, double, Ramp)[])[(158, 540, 0.3, Tiles), (104, 542, 0.4, RedTiles),
            (42, 546, 0.5, Tiles)])
        {
            Glitter(s, x - 6, y + 8, size * 44, size * 170, "#ffd488", 0.75, (int)x);
            Cottage(s, x, y, size, Mix(Plaster, "#4f8aa4", 0.4), Mix(roof, "#4f8aa4", 0.35), 0);
        }
        Mist(s, 528, 44, "#c8f0e4", 0.25);
    }

    static void Island(Sketch s)
    {
        foreach (var (x, width, length) in ((double, double, double)[])[(452, 22, 100), (560, 30, 190), (664, 26, 130)])
            Glitter(s, x, Waterline + 10, width, length, "#ffd07c", 0.9, (int)x);
        s.Stamp(() => Town(s));
        s.Fill(Streak(560, Waterline + 5, 190, 4) + Streak(470, Waterline + 11, 70, 2.4), "#d8fff0", 0.6);
    }

    /// <summary>
    /// Draws from back to front with fixed numbers, so the mirrored and the upright town agree.
    /// Trees come first, then the tower, then the terrace, whose top at 476 hides the tower's foot
    /// at 480.
    /// </summary>
    static void Town(Sketch s)
    {
        Pine(s, 668, 456, 0.95, "#2f7c94", "#1f5480");
        Foliage(s, 640, 440, 64, 52, Mix(Leaves, "#3f84a4", 0.3), 3, 0, 9);
        Foliage(s, 490, 436, 48, 36, Blossom, 5, 0, 7);
        Foliage(s, 466, 470, 40, 30, Mix(Leaves, "#3f84a4", 0.3), 6, 0, 8);
        BellTower(s, 560, 480);
        s.Inked("M470 566 480 476H660L730 490V566Z", s.Down(470, 566, Stone.Ground, Stone.Shade), 2, () =>
        {
            Masonry(s, 2, 470, 484, 260, 80, 7, Stone);
            s.Line("M478 478H660L730 492", Stone.Light, 4, 0.8);
            s.Light(560, 500, 90, Lamplight, 0.5);
        });
        s.Fill("M546 476H574L580 566H520Z", s.Down(476, 566, "#ffd89c", "#8c88a8"));
        s.Line(Many(12, i => $"M{N(545 - i * 2.1)} {482 + i * 7}H{N(574.5 + i * 0.46)}"), Stone.Shade, 2, 0.7);
        StiltHouse(s, 668, 540, 0.74, RedTiles);
        StiltHouse(s, 456, 542, 0.62, Tiles);
        Foliage(s, 606, 486, 28, 17, Blossom, 8, 1.6, 6);
        foreach (var (x, y, size) in ((double, double, double)[])[(600, 566, 0.42), (506, 566, 0.3), (628, 569, 0.24)])
            Rock(s, x, y, size, Stone, 1.6);
        foreach (var (from, to) in ((Spot, Spot)[])[((500, 322), (444, 482)), ((622, 322), (730, 440))])
        {
            s.Line(Sag(from, to, 22), Tiles.Line, 1);
            // Runs from 1 to 7, so no lamp sits on either end of the cord. OnSag needs the same
            // end points and the same sag of 22 as the line above, or the lamps would leave the
            // cord.
            for (var i = 1; i < 8; i++)
            {
                var (x, y) = OnSag(from, to, 22, i / 8.0);
                s.Light(x, y + 4, 17, Lamplight, 0.7);
                s.Oval(x, y + 4, 3.4, 4.2, i % 2 == 0 ? Wick : "#ffb090");
            }
        }
    }

    static void StiltHouse(Sketch s, double x, double y, double size, Ramp roof)
    {
        // Six posts spread from -60 to 70 times size and end 4 below Waterline. The floor beam
        // drawn last runs from -66 to 74, so it reaches past the posts on both sides.
        s.Line(Many(6, i => $"M{N(x + (i * 26 - 60) * size)} {N(y)}V{Waterline + 4}"), Timber.Line, 3);
        Cottage(s, x, y, size, Plaster, roof);
        s.Rod($"M{N(x - 66 * size)} {N(y + 1)}h{N(140 * size)}", Timber, 4, 1.6);
    }

    /// <summary>
    /// Builds upwards from a foot at local y 0. A roof is painted after the storey it covers, and
    /// the next storey after that roof, so the upper part hides the join.
    /// </summary>
    static void BellTower(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        // The gradient is squeezed between x 15 and 17, so it reads as a sharp corner between a
        // lit front and a shaded side. The two upper storeys get their corner in the same way.
        s.Inked("M-50 0-42-160H42L50 0Z", s.Across(15, 17, Plaster.Ground, Plaster.Shade), 2.4, () =>
        {
            Masonry(s, 5, -50, -150, 100, 150, 7, Plaster);
            s.Fill(Box(-60, -160, 120, 60), s.Down(-156, -116, Plaster.Line + " 0.8", Plaster.Line + " 0"));
            s.Line("M-50-66H50", Plaster.Line, 5, 0.5);
            s.Line("M-50-69H50", Plaster.Light, 2.4, 0.7);
        });
        Panes(s, -8, -2, 24, 46);
        Panes(s, -24, -88, 11, 28, 2, 22);
        Panes(s, 31, -88, 7, 26);
        Eaves(s, -158, 70, 40, 30);
        s.Light(0, -236, 170, Lamplight, 0.7);
        s.Inked(Box(-38, -286, 76, 98), s.Across(15, 17, RedTiles.Ground, RedTiles.Shade), 2.4);
        s.Fill(Arch(-11, -192, 40, 80), s.Glow(-11, -222, 54, "0.2 #fffdea", "0.6 #ffdc86", "1 #ff9c50"));
        s.Fill(Arch(27, -192, 12, 76), s.Down(-268, -192, "#e8804c", "#ffd488"));
        // The arch holds just the outline of a bell, in an orange close to the glow behind it; the
        // solid bell is the one in DrownedBell.
        s.Line("M-27-216Q-21-224-21-238C-21-254-1-254-1-238Q-1-224 5-216ZM-11-250V-270", "#f09c50", 1.6, 0.7);
        s.Spark(-11, -231, 9, "#f09c50");
        s.Line("M-47-206H47M-47-189H47" + Many(11, i => $"M{N(-46 + i * 9.2)}-206v17"), RedTiles.Line, 2.4);
        s.Line("M-47-208H47", RedTiles.Light, 1.4);
        Eaves(s, -282, 66, 20, 36);
        s.Inked(Box(-18, -342, 36, 26), s.Across(7, 9, Plaster.Ground, Plaster.Shade), 2.4);
        Panes(s, -10, -320, 6, 13, 2, 11);
        Eaves(s, -340, 38, 1, 44);
        s.Line("M0-382V-404", "#ffd884", 2.4);
        s.Light(0, -408, 30, Wick, 0.7);
        s.Spark(0, -408, 12);
        // The x values repeat the reach of the two lower Eaves calls, 66 and 70, which hangs the
        // lamps at the roof tips; change them together.
        foreach (var (dx, dy) in ((int, int)[])[(-66, -286), (66, -286), (-70, -162), (70, -162)])
            PaperLamp(s, dx, dy, 0.22);
    });

    /// <summary>
    /// Reach is half the width at the foot and top half the width at the ridge. The path text
    /// writes a minus sign in front of the formatted numbers for the left half, so none of them may
    /// be negative. Bend lies a quarter of the way from top to reach, 47.5 for top 40 and reach 70,
    /// and pulls the slope into a hollow curve.
    /// </summary>
    static void Eaves(Sketch s, double y, double reach, double top, double height) => s.At(0, y, () =>
    {
        string r = N(reach), t = N(top), h = N(height), bend = N(top + (reach - top) * 0.25);
        s.Inked($"M-{t}-{h}H{t}Q{bend}-6 {r}-8Q{N(reach * 0.8)} 5 0 4Q-{N(reach * 0.8)} 5-{r}-8Q-{bend}-6-{t}-{h}Z",
            s.Down(-height, 4, Tiles.Shade, Tiles.Ground), 2.4, () =>
        {
            s.Fill($"M{N(top * 0.4)}-{h}Q{N(top * 0.45)}-8 {N(reach * 0.5)} 6H99V-{h}Z", Tiles.Line, 0.5);
            s.Line(Many(11, i => $"M{N(top * (i - 5) / 5)}-{h}Q{N(top * (i - 5) / 4)}-8 {N(reach * (i - 5) / 5.6)} 4"),
                Tiles.Line, 1, 0.5);
            s.Line($"M-{t}-{h}Q-{bend}-6-{r}-8", Tiles.Light, 3.4);
            s.Line($"M{r}-8Q{N(reach * 0.8)} 5 0 4Q-{N(reach * 0.8)} 5-{r}-8", "#ffd48c", 3.4);
        });
    });

    /// <summary>
    /// The corners are listed from near to far, and the loop takes the legs backwards so that
    /// nearer ones cover farther ones. Stroke widths and posts scale with 1 / to.Far, the leg's far
    /// end.
    /// </summary>
    static void Jetty(Sketch s)
    {
        (double Aside, double Far)[] way = [(150, 1.8), (130, 3), (-30, 3.7), (120, 5), (900, 6.6), (1700, 8.6)];
        for (var leg = way.Length - 1; leg > 0; leg--)
        {
            var (from, to) = (way[leg - 1], way[leg]);
            // Share goes from 0 at the leg's near end to 1 at its far end. Side -1 and 1 are the
            // two edges, 125 units from the middle, and up lifts the point above the water.
            Spot On(double share, double side, double up = 0) =>
                Lake.At(double.Lerp(from.Aside, to.Aside, share) + side * 125, double.Lerp(from.Far, to.Far, share), up);
            var size = 1 / to.Far;
            foreach (var (share, side) in ((double, int)[])[(1, -1), (1, 1), (0.5, -1), (0.5, 1)])
                s.Line(Polyline(On(share, side, -50), On(share, side, 44)), Timber.Line, 20 * size);
            var deck = Polygon(On(0, -1), On(1, -1), On(1, 1), On(0, 1));
            s.Again(deck, Timber.Line, 0, 18 * size);
            s.Inked(deck, s.Down(560, 900, "#d0a090", Timber.Ground, Mix(Timber.Ground, Timber.Shade, 0.4)), 1.4);
            s.Fill(Many(5, i => Polygon(On(i * 0.2, -1), On(i * 0.2, 1), On(i * 0.2 + 0.08, 1), On(i * 0.2 + 0.08, -1))),
                Timber.Shade, 0.3);
            s.Line(Polyline(On(0, -1), On(1, -1)), Timber.Light, 7 * size, 0.8);
            s.Line(Many(12, i => Polyline(On(i / 12.0, -1), On(i / 12.0, 1))), Timber.Line, 4 * size, 0.6);
            // Odd legs give 1 and even legs -1, so the lamp posts change sides from leg to leg.
            var (x, y) = On(1, leg % 2 * 2 - 1);
            s.Haze(x, y, 260 * size, 80 * size, Lamplight, 0.8);
            s.Line($"M{N(x)} {N(y)}v{N(-190 * size)}", Timber.Line, 11 * size);
            CageLamp(s, x, y - 190 * size, size * 0.9, Timber);
        }
    }

    static void LanternsAfloat(Sketch s)
    {
        var random = new Random(21);
        List<Spot> spots = [(196, 800), (40, 872), (268, 716), (676, 716), (486, 700), (590, 668), (196, 668), (278, 842)];
        // AddRange runs the query at once, so 34 pairs are drawn before the lily pads take their
        // random sizes, and a changed filter leaves the pads alone. Since && binds before ||, a
        // spot stays if it is left of 330, or if it is right of 480 and below 600, clear of the
        // island's foot.
        spots.AddRange(Enumerable.Range(0, 34).Select(_ => (X: random.Between(0, Width), Y: random.Between(556, 650)))
            .Where(spot => spot.X < 330 || spot.X > 480 && spot.Y > 600));
        // Sorting by Y lets nearer lamps cover farther ones. The hand-placed spots lie beyond 660
        // and get the detailed lamp, while the scattered ones end at 650 and get the plain one.
        foreach (var (x, y) in spots.OrderBy(spot => spot.Y))
            s.At(x, y, Lake.Size(y) * 1.35, () => s.Stamp(() => LotusLamp(s, y > 660)));
        foreach (var (x, y) in (Spot[])[(22, 790), (168, 764), (124, 812), (86, 836), (20, 960), (700, 1010), (664, 880)])
            LilyPad(s, x, y, Lake.Size(y) * random.Between(0.8, 1.15));
    }

    /// <summary>
    /// Draws around its own origin, so the caller sets place and scale. With near false the ink
    /// width is 0 and the fine seams are left out.
    /// </summary>
    public static void LotusLamp(Sketch s, bool near)
    {
        s.Haze(0, 44, 40, 84, "#ffc870", 0.6);
        s.Light(0, -20, 100, Lamplight, 0.6);
        s.Light(0, -24, 56, Wick, 0.7);
        s.Fill(Streak(0, 16, 42, 8) + Streak(5, 32, 30, 7) + Streak(-4, 48, 24, 6) + Streak(3, 64, 14, 5), "#ffe4a4", 0.75);
        s.Inked("M-21-52-4-57 22-53 19 0H-18Z", s.Glow(-2, -20, 44, "0.1 #fffdea", "0.55 #ffdc86", "1 #ff9c50"), near ? 3 : 0);
        if (near)
            s.Line("M-21-52 4-48 22-53M4-48V0", "#c86c48", 1.8, 0.8);
        s.Inked("M0 8Q-32 10-44-14Q-30-14-22-8Q-24-18-22-24Q-10-18-7-10Q-4-20 1-23Q6-18 8-10Q14-20 23-23" +
            "Q25-16 22-8Q32-14 44-14Q32 10 0 8Z", s.Down(-24, 10, "#fff0dc", "#ffa8a8", "#c8588c"), near ? 3 : 0);
        if (near)
            s.Line("M-22-8Q-16 4-4 7Q-9-2-7-10M8-10Q9-2 4 7Q16 4 22-8", "#b04c80", 1.3, 0.7);
    }

    static void LilyPad(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        s.Oval(2, 6, 66, 19, "#16306c", 0.4);
        // Both points lie close to an ellipse of 60 by 18 around 0,0. The large-arc flag takes the
        // long way round it, so the pad lacks just the narrow wedge between 38,14 and 54,8.
        s.Inked("M0 0 38 14A60 18 0 1 1 54 8Z", s.Across(-60, 60, "#58bca0", Leaves.Ground), 3.4);
        s.Line("M0 0-46-5M0 0-24-13M0 0 14-14M0 0 44-7M0 0-30 11M0 0 4 14", Leaves.Light, 1.4, 0.5);
    });

    static void DrownedBell(Sketch s, double x, double y) => s.At(x, y, 0.9, () =>
    {
        s.Haze(0, 8, 170, 66, "#7fffdc", 0.6);
        foreach (var reach in (int[])[84, 112])
            s.Line($"M{-reach} 2a{reach} {reach / 5} 0 1 0 {reach * 2} 0", "#d8fff0", 1.6, 40.0 / reach);
        s.Fill("M-62 6Q0 24 66 4Q50 70 0 78Q-40 60-62 6Z", s.Down(6, 76, Bronze.Line + " 0.6", Bronze.Line + " 0"));
        // The clip lies outside the tilt, so the water's edge stays level while the bell leans by
        // 14.
        s.Within("M-120-200H120V0Q0 30-120 0Z", () => s.At(6, 26, 1, -14, () =>
        {
            s.Rod("M-13-122C-20-156 20-156 13-122", Bronze, 8);
            s.Inked("M-70 0Q-46-30-44-84C-42-136 42-136 44-84Q46-30 70 0Z", s.Round(-56, 56, Bronze), 3.6, () =>
            {
                s.Rod("M-50-98Q0-84 50-98M-60-40Q0-22 60-40", new Ramp("#fff4c8", "#e8c070", "#a88458", ""), 4, 1.4);
                foreach (var (dx, dy, r) in ((int, int, int)[])[(-8, -60, 16), (-34, -65, 7), (22, -62, 8)])
                    s.Spark(dx, dy, r, "#ffe8a0");
                s.Line("M30-110 22-92 30-80 26-70", Bronze.Line, 1.6);
            });
        }));
        s.Fill(Streak(-20, 14, 52, 5) + Streak(44, 10, 26, 4), "#e8fff4", 0.9);
    });

    static void Ferry(Sketch s, double x, double y) => s.At(x, y, 0.95, () =>
    {
        s.Fill("M-112 0Q0 30 124-6Q90 60 0 62Q-80 52-112 0Z", s.Down(0, 62, "#142860 0.75", "#142860 0"));
        Glitter(s, -96, 20, 26, 90, "#ffd488", 0.7, 4);
        // The inside of the far hull comes first, then the oar, then the near hull, which covers
        // the oar's foot and so seats it in the boat.
        s.Inked("M-128-62Q0-74 140-58Q60-10-40-22Z", Timber.Line, 3.4, () =>
        {
            s.Fill("M-128-62Q0-74 140-58V-46Q0-58-128-50Z", Timber.Shade);
            s.Fill("M-62-64H-40L-26-20H-52ZM44-66H66L84-24H58Z", Timber.Light, 0.8);
        });
        s.Rod("M-4-30 78-118", Rope, 5);
        s.Inked("M72-108Q72-128 102-154L114-142Q92-112 72-108Z", Rope.Ground);
        s.Inked("M58-98q-16-14-20 0q10 6 20 0q4 20 14 26l4-8q-12-6-18-18q22 0 14 10Z", "#f05c68", 2.4);
        s.Inked("M-138-78Q-90-30 10-32Q90-32 146-66Q130-14 96 4Q0 22-84 6Q-124-20-138-78Z",
            s.Down(-50, 14, Tiles.Ground, Tiles.Line), 3.6, () =>
        {
            s.Line("M-140-66Q-90-20 10-22Q90-22 146-56", "#f4e0c4", 8);
            s.Line("M-136-40Q-80-2 10-4Q90-4 140-32", Tiles.Line, 1.6);
        });
        s.Rod("M-138-78Q-90-30 10-32Q90-32 146-66M-136-76Q-146-140-104-146", Timber, 5);
        PaperLamp(s, -104, -146, 0.5);
        s.Fill(Streak(-30, 14, 76, 4) + Streak(84, 8, 40, 3), "#c8fff0", 0.7);
    });

    static void Landing(Sketch s)
    {
        const double Left = -470, Right = 500, Far = 1.92;
        s.Line(Lake.Patch(Left, Right, 0.9, Far), Ink, 7);
        Lake.Boards(s, 3, Left, Right, 0.95, Far, 0.062, Timber);
        s.Within(Lake.Patch(Left, Right, 0.9, Far), () =>
        {
            s.Haze(330, 900, 380, 130, "#8fe0e0", 0.4);
            s.Haze(130, 960, 260, 120, Lamplight, 0.6);
            s.Haze(620, 990, 200, 90, Lamplight, 0.4);
            s.Fill(Streaks(new Random(6), 900, Height, 26, 150, 12), "#8fd8e0", 0.16);
            Glitter(s, 296, 904, 70, 300, "#d8fff0", 0.4, 8);
            Glitter(s, 128, 920, 36, 190, "#ffd488", 0.6, 2);
            Glitter(s, 650, 1050, 44, 190, "#ffd488", 0.6, 5);
            Puddle(s, 236, 1120, 140, "#8fdcd8", "#3c74ac", 0.6);
            Puddle(s, 480, 990, 90, "#ffdcb0", "#58a8bc", 0.55);
            Dusk(s, 940, "#161a52", 0.6);
            var random = new Random(3);
            s.Fill(Many(26, _ => Leaf((random.Between(60, 660), random.Between(910, 1240)), random.Between(7, 13),
                random.Between(-30, 30))), Blossom.Ground, 0.7);
        });
        // The back posts come first, and 1.05 / far scales them: about 0.56 at 1.89 and 0.72 at
        // 1.46. The ropes and lamps below repeat these positions, so a moved post needs them
        // changed as well.
        foreach (var (aside, far) in ((double, double)[])[(Left + 20, Far - 0.03), (Right - 20, Far - 0.03), (Right - 20, 1.46),
            (Left + 20, 1.42)])
        {
            var (x, y) = Lake.At(aside, far);
            s.Footing(x, y, 30 / far);
            Bollard(s, x, y, 1.05 / far, Timber, Rope);
        }
        s.Rod(Sag(Lake.At(Right - 20, Far - 0.03, 90), Lake.At(Right - 20, 1.46, 90), 26), Rope, 4.4);
        s.Rod(Sag(Lake.At(Left + 20, Far - 0.03, 90), Lake.At(Left + 20, 1.42, 90), 26), Rope, 4.4);
        Basket(s, 560, 944);
        var (lampX, lampY) = Lake.At(Left + 20, Far - 0.03, 126);
        CageLamp(s, lampX, lampY, 0.62, Stone);
        (lampX, lampY) = Lake.At(Right - 20, 1.46, 126);
        CageLamp(s, lampX, lampY, 0.8, Stone);
    }

    /// <summary>Lanterns that wait to be set on the water.</summary>
    static void Basket(Sketch s, double x, double y) => s.At(x, y, 0.8, () =>
    {
        s.Footing(0, 0, 50);
        s.Rod("M-40-44C-40-116 40-116 40-44", Rope, 4);
        PaperLamp(s, 17, -84, 0.6, "#f0687c");
        PaperLamp(s, -16, -78, 0.62);
        // Drawn after the lamps so that they seem to stand inside. The weave is three rows of
        // seven dashes, 14 apart, with the middle row shifted by 7 like bricks.
        s.Inked("M-46-44Q0-30 46-44L36-2Q0 10-36-2Z", s.Round(-46, 46, Rope), 3.4, () =>
            s.Line(Many(21, i => $"M{i % 7 * 14 - 48 + i / 7 % 2 * 7} {i / 7 * 10 - 27}h8"), Rope.Line, 1.6, 0.6));
        s.Rod("M-46-44Q0-30 46-44", Rope, 5);
    });

    static void Willow(Sketch s)
    {
        var random = new Random(14);
        var night = Mix(Leaves, "#161a52", 0.25);
        // A dark layer of full length without outline hangs behind a lighter one at 0.78 of the
        // length. Ink also sets the highlight through ink / 6: none behind, 0.4 in front.
        foreach (var (colour, reach, ink) in ((string, double, double)[])[(night.Shade, 1, 0), (night.Ground, 0.78, 2.4)])
            for (var x = random.Between(0, 10); x < 230; x += random.Between(17, 30))
            {
                // Strands shorten to the right: 430 at x 0 and 120 at x 200, before reach and the
                // random factor. With x under 230 the shortest is about 40, which keeps count at 3
                // or more; a loop running past 277 would make the length negative.
                var length = (430 - x * 1.55) * reach * random.Between(0.7, 1.1);
                var twig = $"{N(x - 16)},0 {N(x + 2)},{N(length * 0.45)} {N(x + 2)},{N(length)}";
                var count = (int)(length / 13);
                s.Line(Curve.Open(twig), night.Line, 1.6);
                s.Inked(Many(count, i => Leaf(Curve.Along(twig, (i + 1.0) / count), random.Between(20, 30),
                    90 + (i % 2 * 2 - 1) * random.Between(14, 36), 0.24)),
                    s.Down(0, length + 30, night.Line, colour, Mix(colour, Leaves.Light, ink / 6)), ink);
            }
        // Boughs and leaf masses follow the strands and cover where these start at the top of the
        // page.
        new Pieces(Mix(Timber, "#161a52", 0.4)).Bough("30,92,16 104,110,10 186,106,0", 4, 2)
            .Bough("-20,130,44 60,84,30 150,62,20 250,0,10", 8).Draw(s, 5);
        foreach (var (x, y, size) in ((double, double, double)[])[(200, 0, 0.68), (40, 20, 1)])
            s.At(x, y, size, () => s.Stamp(() => Foliage(s, 0, 0, 120, 56, night, 4, 3, 18)));
        s.Line("M64 92V214M140 112V140", Ink, 2);
        PaperLamp(s, 64, 212, 0.95);
        PaperLamp(s, 140, 136, 0.66, "#f0687c");
    }
}
