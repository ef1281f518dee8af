/*
 * Paints one tall picture, a terrace among clouds with a golden crescent above it, from back to
 * front: Draw calls the parts in order, and what comes later covers what came before. Things that
 * stand on the terrace are placed by radius, angle and height through Seen, which uses View; Arc
 * and Drum build level lines and upright walls from it. The sky, the clouds, the crescent, the
 * bowl, the letters and the leaves have picture coordinates written by hand, so they do not follow
 * when View or Away changes. Fixed seeds make the strewn parts repeat.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Ornament;

namespace Nivra.Content;

/// <summary>
/// Where letters are sent to the stars: a round terrace above the clouds, and a golden crescent through which they fly.
/// The game lets the letter start at 360,850 and the stars answer at 360,476.
/// </summary>
static class Altar
{
    /// <summary>Centimetres to the middle of the terrace.</summary>
    const double Away = 860;

    const string Air = "#8a6cc8", Warm = "#ffe2a8";

    static readonly Perspective View = new(360, 700, 300, 900);

    static readonly Ramp Gold = Metal.Gold.Ramp, Marble = new("#fff0f0", "#c8bce8", "#8a7cc4", "#4f4690"),
        Dusky = new("#6f78c8", "#34408c", "#232868", "#171a4c"), Blossom = new("#ffffff", "#e6c4ff", "#b088f0", "#6a48b8");

    public static void Draw(Sketch s)
    {
        Heaven(s);
        SeaOfClouds(s);
        s.Nearer();
        Terrace(s);
        Balustrade(s);
        Colonnade(s);
        Crescent(s);
        Dais(s);
        Font(s);
        Candles(s);
        Letters(s);
        s.Nearer();
        Wisteria(s);
        Moonflowers(s);
    }

    /// <summary>A point by its distance from the middle of the terrace and its angle from straight behind.</summary>
    static (double X, double Y, double Size) Seen(double r, double angle, double height = 0)
    {
        // Away - y turns the place on the terrace into depth from the eye, so that what lies
        // behind the middle comes out farther off and smaller.
        var (x, y) = Polar(r, angle);
        Point3 at = (x, height, Away - y);
        return (View.See(at).X, View.See(at).Y, View.Scale(at));
    }

    /// <summary>
    /// 41 points make 40 equal steps, so 102 to 258 degrees goes by 3.9. When from is greater than
    /// to, the points run backwards, which Drum needs.
    /// </summary>
    static IEnumerable<Spot> Arc(double r, double height, double from = 0, double to = 360) => Enumerable.Range(0, 41)
        .Select(i => Seen(r, double.Lerp(from, to, i / 40.0), height)).Select(at => (at.X, at.Y));

    /// <summary>
    /// The wall between two heights: along the top edge one way, then back along the foot, so that
    /// the outline does not cross itself.
    /// </summary>
    static string Drum(double r, double foot, double top, double from, double to) =>
        Polygon([.. Arc(r, top, from, to), .. Arc(r, foot, to, from)]);

    static void Heaven(Sketch s)
    {
        Sky(s, 740, "0 #0e1040", "0.4 #25237a", "0.7 #5a3fa8", "0.9 #c070c0", "1 #ffb8c0");
        StarRiver(s, (40, 640), (700, 20), 120, "#8f7cf0", "#ffd8f0", 4);
        Stars(s, 66, 150, 660);
        // Where a star is lent out, its place in the figure stays an empty ring.
        foreach (var figure in (Spot[][])[[(470, 70), (530, 120), (604, 104), (640, 170), (570, 200), (530, 120)],
            [(40, 420), (84, 470), (60, 540), (120, 590)]])
        {
            s.Line(Polyline(figure), "#cfd0ff", 1.2, 0.4);
            // The third point and each third one after it get a ring and no spark: in the figure
            // of four that is the one at 60,540.
            for (var i = 0; i < figure.Length; i++)
                if (i % 3 == 2) s.Line(Disc(figure[i].X, figure[i].Y, 5), Warm, 1.4, 0.8);
                else s.Spark(figure[i].X, figure[i].Y, 7);
        }
        Wisp(s, 120, 640, 320, "#f0b0e0", 0.45, 3);
        Wisp(s, 600, 600, 300, "#d8a0e8", 0.35, 5);
    }

    static void SeaOfClouds(Sketch s)
    {
        s.Fill("M0 715H720V1280H0Z", s.Down(715, 1000, "#f0acd0", "#5f4cb0"));
        s.Haze(170, 716, 340, 70, "#ffe0c0", 0.8);
        Mountain(s, 90, 750, 130, 120, "#a884d0", "#7c62bc", "#e8a8d4", 3, "#ffe0f0");
        Mountain(s, 560, 748, 170, 84, "#b48cd4", "#8c6cc4", "#e8a8d4", 8);
        var random = new Random(12);
        for (var row = 0; row < 4; row++)
        {
            // The rows come down at 756, 799, 868 and 963 with bumps of 26, 42, 58 and 74, so that
            // nearer clouds are larger and farther apart.
            double y = 756 + row * row * 13 + row * 30, r = 26 + row * 16;
            // Bumps stand 1.35 r apart and number 560 / r + 2: for r 26 that is 23, the last at
            // about 762, past the right edge at 720.
            Billows(s, random, Mix("#ffe0e4", "#d8b0f0", row / 3.0), Mix("#d898d4", "#5c48ac", row / 3.0), y + r * 0.8,
                [.. Enumerable.Range(0, (int)(560 / r) + 2)
                    .Select(i => (i * r * 1.35 - 10, y + random.Between(-0.4, 0.4) * r, r * random.Between(0.7, 1.2)))]);
        }
    }

    static void Terrace(Sketch s)
    {
        var floor = Polygon(Arc(470, 0));
        s.Fill(floor, s.Down(890, 1280, "0 #9484cc", "0.45 #584ca0", "1 #24225e"));
        // The clip keeps slabs and glows on the floor; the outermost ring of slabs ends at 220 + 5
        // * 50 = 470, the floor's own rim.
        s.Within(floor, () =>
        {
            var random = new Random(2);
            // The rings start at 220, under the lowest step of the dais with its radius of 236.
            // Odd rings begin half a slab later, at 7.5 degrees, so that their joints are
            // staggered.
            for (var ring = 0; ring < 5; ring++)
                for (var angle = ring % 2 * 7.5; angle < 360; angle += 15)
                {
                    double inner = 220 + ring * 50, outer = inner + 50;
                    Spot Corner(double r, double by) => Seen(r, angle + by) is var at ? (at.X, at.Y) : default;
                    var slab = Polygon(Corner(inner, 0), Corner(inner, 7.5), Corner(inner, 15), Corner(outer, 15),
                        Corner(outer, 7.5), Corner(outer, 0));
                    if (random.Next(2) == 0)
                        s.Fill(slab, random.Next(2) == 0 ? "#ffffff" : "#2a2470", random.Between(0.05, 0.12));
                    s.Line(slab, "#26205c", 1.4, 0.4);
                }
            s.Line(Polygon(Arc(320, 0)), Gold.Shade, 3.4, 0.75);
            s.Haze(360, 1060, 430, 170, "#ffc8b0", 0.42);
            s.Haze(360, 1190, 60, 130, Warm, 0.3);
        });
    }

    static void Balustrade(Sketch s)
    {
        var stone = Mix(Marble, Air, 0.3);
        var baluster = Curve.Closed("-5,-70! 5,-70! 3.5,-54 8,-24 4,-8! 7,0! -7,0! -4,-8! -8,-24 -3.5,-54");
        for (var angle = -68.0; angle < 68; angle += 3.4)
        {
            var (x, y, size) = Seen(462, angle);
            s.At(x, y, size, () =>
            {
                s.Again(baluster, stone.Line, 2, 0);
                s.Again(baluster, stone.Ground, -0.5, 0);
            });
        }
        // The rails come after the balusters to cover both their ends: those stand from 0 to 70,
        // the rails from -2 to 9 and from 68 to 82.
        foreach (var (foot, top) in ((int, int)[])[(-2, 9), (68, 82)])
        {
            s.Fill(Drum(458, foot, top, -80, 80), stone.Shade);
            s.Line(Drum(458, foot, top, -80, 80), stone.Line, 1.4);
            s.Line(Polyline(Arc(458, top - 2, -80, 80)), stone.Light, 3);
        }
    }

    /// <summary>What is left of a ring of columns.</summary>
    static void Colonnade(Sketch s)
    {
        Column(s, -42, 170, broken: true);
        foreach (var angle in (int[])[42, 56]) Column(s, angle, 420);
        // The beam's foot of 420 is the height of the two whole columns, so these numbers must
        // change together. It starts at 37 degrees to jut out past the column at 42.
        var beam = Drum(430, 420, 484, 37, 80);
        s.Line(beam, Ink, 4);
        s.Fill(beam, s.Across(540, 720, Marble.Ground, Marble.Shade));
        s.Fill(Drum(430, 420, 432, 37, 80), Marble.Line, 0.55);
        s.Line(Polyline(Arc(430, 479, 37, 80)), Marble.Light, 4);
        s.Line(Polyline(Arc(430, 440, 37, 80)), Gold.Ground, 2.5);
        for (var angle = 40; angle < 80; angle += 6)
            s.Spark(Seen(430, angle, 460).X, Seen(430, angle, 460).Y, 8, Gold.Ground);
        foreach (var (x, y, rx, ry) in ((int, int, int, int)[])[(706, 546, 44, 24), (716, 590, 20, 36)])
            Foliage(s, x, y, rx, ry, Mix(Dusky, Air, 0.25), x, 2.5, 14);
    }

    static void Column(Sketch s, double angle, double height, bool broken = false)
    {
        var (x, y, size) = Seen(430, angle);
        s.Footing(x, y, 40 * size);
        s.At(x, y, size, () =>
        {
            var top = N(-height);
            // A broken top goes from 5 above the given height to 22 below it. The furrows stop at
            // 24 below, so they stay inside the stone either way.
            var column = new Pieces(Marble)
                .Shape($"-27,-24! -23,{top}! " + (broken
                    ? $"-12,{N(-height - 5)}! -4,{N(9 - height)}! 9,{N(5 - height)}! 24,{N(22 - height)}!"
                    : $"23,{top}!") + " 27,-24!", 15)
                .Folds([.. new[] { -14, -2, 11 }.Select(at => $"{at},-30,1.6 {at},{N(24 - height)},1.2")])
                .Shape("-30,-33! 30,-33! 35,-26 30,-19! -30,-19! -35,-26", 5).Shape("-40,-20! 40,-20! 40,2! -40,2!", 9);
            if (!broken)
                column.Shape($"-38,{top}! 38,{top}! 34,{N(20 - height)} 24,{N(38 - height)}! -24,{N(38 - height)}! " +
                    $"-34,{N(20 - height)}", 9).Border($"-30,{N(34 - height)} 30,{N(34 - height)}", 5, Gold);
            column.Draw(s, 5);
        });
    }

    static void Crescent(Sketch s)
    {
        s.Light(360, 476, 330, "#b8a0ff", 0.4);
        s.Footing(360, 944, 90);
        // Moved sideways only, so the heights in these outlines are heights in the picture.
        s.At(360, 0, () =>
        {
            new Pieces(Mix(Marble, "#4a3c98", 0.5)).Even("0,760! 40,760! 34,820 46,890 66,912! 0,912!", 14)
                .Folds("-14,770,1 -13,830,2 -20,904,1", "12,770,1 11,830,2 18,904,1")
                .Even("0,908! 80,908! 84,946! 0,946!", 8).Draw(s, 4);
            s.Both(() =>
                new Pieces(Gold).Lock("6,770,26 56,742,24 116,716,18 150,728,12 138,750,8 124,738,0", shade: 5).Draw(s, 4));
            new Pieces(Gold).Even("0,700! 22,704! 30,744 52,762! 48,776! 0,780", 6).Draw(s, 4);
        });
        s.At(360, 476, () =>
        {
            // The far half of the orbit goes before the ring and the sickle, the near half after
            // them, so that it seems to pass around them.
            Orbit(s, behind: true);
            s.Line(Disc(0, 0, 214), Ink, 8);
            s.Line(Disc(0, 0, 214), Gold.Shade, 4.5);
            s.Around(60, i => s.Line($"M0 -211v{(i % 5 == 0 ? 16 : 7)}", Gold.Ground, 1.8, 0.9));
            Sickle(s);
            Orbit(s, behind: false);
            s.At(132, -169, () => CutStar(s, 4, 36, 12, Gold, 4));
        });
    }

    static void Sickle(Sketch s)
    {
        // The tips lie on the outer circle, since 164 and 150 squared add up to about 222 squared.
        // The inner edge is lowest at 166, which leaves the moon 56 thick at the bottom.
        const string Moon =
            "M164 -150A222 222 0 1 1 -164 -150A200 200 0 0 0 -176 40A186 186 0 0 0 176 40A200 200 0 0 0 164 -150Z";
        s.Group("rotate(38) scale(1.1)", () =>
        {
            s.Line(Moon, Ink, 4.5);
            s.Fill(Moon, Metal.Gold.Polish(s, -220, -150, 220, 220));
            s.Within(Moon, () =>
            {
                s.Line(Disc(0, 0, 222), Gold.Line, 16, 0.4);
                s.Line(Disc(0, -20, 186), Gold.Light, 9, 0.9);
                s.Line(Disc(0, 0, 209), Gold.Line, 1.4, 0.8);
            });
            // Seven ornaments 19 degrees apart: jewels at -2, 0 and 2, sparks at the odd places,
            // both smaller towards the tips as the moon narrows.
            for (var i = -3; i <= 3; i++)
                s.Group($"rotate({i * 19})", () =>
                {
                    if (i % 2 == 0) Jewel(s, 0, 191 + Math.Abs(i) * 2.5, 9 - Math.Abs(i), Azure, Gold);
                    else s.Spark(0, 191 + Math.Abs(i) * 3, 13 - Math.Abs(i) * 2, Gold.Line, 0.8);
                });
        });
    }

    static void Orbit(Sketch s, bool behind) => s.Group("rotate(-22)", () =>
    {
        // A sweep of 1 goes over the top, the far half, and 0 under the bottom, the near one.
        var half = $"M-300 0A300 90 0 0 {(behind ? 1 : 0)} 300 0";
        s.Line(half, Warm, behind ? 1.4 : 2.4, behind ? 0.35 : 0.7);
        if (behind) return;
        // The beads sit on the curve: for x -270 the height is 90 * sqrt(1 - 0.81) = 39. If the
        // ellipse changes, they must be worked out again.
        Bead(s, -270, 39, 12, Rose, 2);
        Bead(s, 236, 55, 8, Azure, 2);
    });

    static void Dais(Sketch s)
    {
        s.Fill(Polygon(Arc(252, -4)), Ink, 0.3);
        for (var step = 0; step < 3; step++)
        {
            // The steps have radii of 236, 200 and 164 and tops at 17, 34 and 51; the inlay below
            // and the places in Candles rely on these numbers.
            double r = 236 - step * 36, top = 17 * (step + 1);
            var (tread, riser) = (Polygon(Arc(r, top)), Drum(r, top - 17, top, 102, 258));
            s.Outline([tread, riser], 4);
            s.Fill(riser, s.Across(110, 610, "0 #8f80c8", "0.3 #7c6cb8", "1 #463c8c"));
            s.Fill(tread, s.Glow(350, 950, 300, "0 #fff0e4", "0.5 #d8c4e8", "1 #9c8cd0"));
            s.Line(Polyline(Arc(r - 1, top, 110, 250)), "#fff4ec", 2, 0.85);
            // Each joint climbs the riser and runs inwards to the foot of the next step, 36 nearer
            // the middle. Starting 9 degrees later on each step keeps the joints from lining up.
            for (var angle = 112 + step * 9; angle < 255; angle += 21)
                s.Line(Polyline([.. new[] { Seen(r, angle, top - 17), Seen(r, angle, top), Seen(r - 36, angle, top) }
                    .Select(at => (at.X, at.Y))]), Marble.Line, 1.2, 0.55);
        }
        s.Fill(Polygon(Arc(148, 51)), s.Glow(360, 960, 170, "0 #7c68d8", "1 #322c88"));
        foreach (var r in (int[])[148, 128]) s.Line(Polygon(Arc(r, 51)), Gold.Ground, r == 148 ? 3 : 1.4);
        // Sixteen points 22.5 degrees apart, by turns at 126 and 62, make a star of eight rays
        // just inside the gold line at 128.
        s.Line(Polygon(Enumerable.Range(0, 16).Select(i => Seen(i % 2 == 0 ? 126 : 62, i * 22.5, 51)).Select(at => (at.X, at.Y))),
            Gold.Light, 1.8);
    }

    /// <summary>The bowl of starlight in which a letter is laid.</summary>
    static void Font(Sketch s) => s.At(360, 962, () =>
    {
        s.Footing(0, 0, 40);
        new Pieces(Marble).Even("0,-62! 15,-62! 11,-38 20,-14 36,-4! 34,4 0,10", 7)
            .Even("0,-92! 64,-92! 54,-70 24,-56 0,-54", 9).Border("-66,-84 0,-70 66,-84", 5, Gold).Draw(s, 4.5);
        s.Oval(0, -93, 67, 17, Ink);
        s.Oval(0, -93, 65, 15, Gold.Ground);
        s.Oval(0, -93, 56, 11, s.Glow(0, -93, 56, "0 #ffffff", "1 #9fe4ff"));
        s.Fill("M-56 -93L-84 -300H84L56 -93Z", s.Down(-93, -300, "0 #e8f8ff 0.55", "1 #e8f8ff 0"));
        s.Light(0, -100, 130, "#e8f4ff", 0.5);
        s.Glimmer(3, 14, 0, -170, 60, 80, "#c8f0ff");
    });

    static void Candles(Sketch s)
    {
        // The third number must suit the radius: 218 to 222 lies on the lowest step, 17 high, 182
        // on the second, 34 high, and 280 or more on the floor at 0.
        foreach (var (r, angle, stand, height) in ((int, int, int, int)[])[(218, 262, 17, 46), (220, 250, 17, 28),
            (182, 244, 34, 20), (218, 112, 17, 36), (222, 124, 17, 22), (280, 226, 0, 40), (292, 219, 0, 24),
            (300, 138, 0, 30)])
        {
            var (x, y, size) = Seen(r, angle, stand);
            s.At(x, y, size, () =>
            {
                s.Haze(0, 0, 44, 14, "#ffc878", 0.6);
                new Pieces(Pearl).Shape($"-6,{-height}! 0,{2 - height} 6,{-height}! 6,0! 0,2 -6,0!", 3).Draw(s, 2.6);
                s.Light(0, -height - 8, 40, "#ffc060", 0.7);
                s.Fill(Curve.Closed($"0,{-height - 1} -3.6,{-height - 6} 0,{-height - 17}! 3.6,{-height - 6}"), "#fff6d0");
            });
        }
    }

    static void Letters(Sketch s)
    {
        // The outer group acts last, so these letters are turned first and then pressed to half
        // their height, and lie flat whatever their turn.
        foreach (var (x, y, turn) in ((int, int, int)[])[(470, 1112, 20), (498, 1124, -28), (214, 1168, -14)])
            s.Group($"translate({x} {y}) scale(1 0.5)", () => s.At(0, 0, 1.2, turn, () => Letter(s)));
        foreach (var (x, y, size, turn) in ((int, int, double, int)[])[(578, 322, 0.7, -18), (626, 272, 0.48, 14),
            (662, 238, 0.32, -10)])
        {
            s.Light(x, y, 70 * size, Warm, 0.5);
            s.At(x, y, size, turn, () => Letter(s));
        }
    }

    static void Letter(Sketch s)
    {
        new Pieces(Pearl).Shape("-22,-15! 22,-15! 22,15! -22,15!", 2).Draw(s, 2.6);
        s.Line("M-21-14L0 3L21-14", Pearl.Line, 1.3);
        s.Oval(0, 3, 4.5, 4.5, Rose.Shade);
    }

    static void Wisteria(Sketch s)
    {
        var random = new Random(9);
        new Pieces(Dusky).Lock("-30,150,44 60,84,32 170,58,22 290,10,14 340,-20,10", shade: 6).Draw(s, 5);
        // Each cluster is drawn from its tip upwards, so that the upper blossoms lie over the
        // lower ones.
        foreach (var (x, y, length) in ((int, int, int)[])[(236, 30, 84), (186, 50, 120), (124, 66, 130), (82, 80, 210),
            (24, 110, 250)])
            for (var down = length; down >= 0; down -= 15)
            {
                // About 20 at the top and 3 at the tip. As down never exceeds length, the root is
                // never taken of a negative number; the cast keeps the division from being cut to
                // whole numbers.
                var wide = 3 + 17 * Math.Sqrt(1 - (double)down / length);
                // Made into an array because contour and fill both read the petals and must get
                // the same random angles.
                var petals = Enumerable.Range(-1, 3).Select(side => Leaf((x + side * wide * 0.4 + down * 0.05, y + down),
                    10 + wide * 0.8, 90 - side * 48 + random.Between(-14, 14), 0.6)).ToArray();
                s.Line(string.Concat(petals), Dusky.Line, 3);
                for (var i = 0; i < 3; i++)
                    s.Fill(petals[i],
                        Mix(i == 2 ? Blossom.Ground : Blossom.Shade, Blossom.Line, random.Between(0, 0.5) + (i == 0 ? 0.3 : 0)));
            }
        foreach (var (x, y, rx, ry) in ((int, int, int, int)[])[(230, 4, 80, 36), (120, 30, 90, 52), (10, 66, 80, 74)])
            Foliage(s, x, y, rx, ry, Dusky, x, 4, 26);
        foreach (var (x, top, y, r) in ((int, int, int, int)[])[(152, 76, 236, 19), (58, 130, 372, 15)])
        {
            s.Line($"M{x} {top}V{y}", Gold.Shade, 1.6);
            s.Light(x, y, r * 5, "#ffc878", 0.7);
            s.At(x, y, () => CutStar(s, 5, r, r * 0.55, Gold, 4));
        }
    }

    static void Moonflowers(Sketch s)
    {
        foreach (var (x, y, rx, ry) in ((int, int, int, int)[])[(720, 1170, 70, 90), (650, 1270, 130, 80), (10, 1260, 110, 74)])
            Foliage(s, x, y, rx, ry, Dusky, x + 1, 5, 30);
        foreach (var (x, y, size) in ((int, int, double)[])[(684, 1140, 0.8), (610, 1232, 1.1), (688, 1218, 0.66),
            (52, 1226, 0.85)])
        {
            s.Light(x, y, 70 * size, "#d0c0ff", 0.45);
            // The flower's x serves as its turn as well, so that the flowers do not all face
            // alike.
            s.At(x, y, size, x, () =>
            {
                s.Around(5, _ => new Pieces(Blossom).Shape("0,0! -13,-16 0,-32! 13,-16", 3).Draw(s, 4));
                Bead(s, 0, 0, 5, Gold, 1.5);
            });
        }
    }
}
