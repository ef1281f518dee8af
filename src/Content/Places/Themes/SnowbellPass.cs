/*
 * Paints a snowy pass by night. Draw is the entry and works from the sky to the foreground on one
 * Sketch, so each step covers what lies behind it and moving a call changes what hides what. Field
 * turns a height on the picture into a scale, which keeps the poles, their strings and the paw
 * prints in one perspective. Figures such as the inn, the bells and the snowman are drawn around
 * an origin of their own and set in place by Put.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Scenery;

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
        Aurora(s, "300,340 420,290 540,280 640,230 750,240", 120, "#ffc0f0", "#a880f0");
        Peaks(s);
        s.Nearer();
        Slopes(s);
        Inn(s, 548, 660);
        Track(s);
        BellPoles(s);
        Snowman(s, 634, 790);
        SnowRabbits(s);
        s.Nearer();
        Boughs(s);
        Snowbells(s, 60, 1290, 1.15);
        Snowbells(s, 676, 1300, -1);
    }

    /// <summary>A curtain of rays that rise from a bright hem.</summary>
    static void Aurora(Sketch s, string hem, double height, string low, string high)
    {
        var random = new Random((int)height);
        // The cast binds before the division, so whole numbers are divided: a hem from -30 to 750
        // gives 156, and with both ends drawn 157 rays. The hem has to run from left to right over
        // at least 5 units, or rays isn't positive and no place along it can be worked out. The
        // seed above comes from height, so changing a height also changes the pattern.
        var rays = (int)(Curve.Along(hem, 1).X - Curve.Along(hem, 0).X) / 5;
        for (var i = 0; i <= rays; i++)
        {
            var (x, y) = Curve.Along(hem, (double)i / rays);
            // The last factor lowers both ends of the curtain: it is 0.3 at the first and last ray
            // and reaches 1 ten rays in. For a height of 190 a ray in the middle gets about 0.82
            // to 2.19.
            var tall = height / 100 * (0.75 + 0.2 * Math.Sin(i * 0.23) + random.Between(-0.12, 0.2))
                * Math.Min(1, 0.3 + Math.Min(i, rays - i) / 14.0);
            // The matrix stretches the ray by tall and leans its top to the right, while its
            // origin stays on the hem. The oval spans -100 to 12, so tall = 2 lifts the top 200
            // above the hem. low is part of the stamp's name, so curtains with different low
            // colours don't share one.
            s.Group($"matrix(1 0 {tall * -0.12:0.##} {tall:0.##} {N(x)} {N(y)})", () => s.Stamp("ray" + low, () => s.Oval(0, -44, 8, 56,
                s.Gradient(0, 12, 0, -100, $"0 {low} 0", $"0.14 {low} 0.42", $"0.42 {high} 0.17", "1 #a070f0 0"))));
        }
    }

    static void Peaks(Sketch s)
    {
        Mountain(s, 330, 540, 220, 170, "#a8a4e4", "#8c88d8", "#e0d0f4", 4, "#f4e8ff");
        Mountain(s, 640, 550, 320, 330, "#6c74c4", "#4c50a8", "#c4c0f0", 6, "#e8ecff");
        Mountain(s, 110, 560, 290, 330, "#5c6cbc", "#404ca0", "#b8bcf0", 3, "#f4fbff");
        Mist(s, 480, 110, "#e8e0fc", 0.7);
        s.Fill(Slab(0, 540, Width, 90), "#d4d4f8");
        Treeline(s, 2, -60, 270, 556, 50, "#8890d4", 1);
        Treeline(s, 4, 350, 780, 556, 56, "#8890d4", 1);
    }

    static void Slopes(Sketch s)
    {
        Drift(s, "-20,548 120,556 290,548 460,560 740,540", 130);
        foreach (var (x, y, size) in ((double, double, double)[])[(206, 576, 0.42), (160, 586, 0.62), (380, 580, 0.45), (414, 596, 0.7),
            (104, 604, 0.95), (30, 622, 1.35), (700, 610, 1.7)])
            Pine(s, x, y, size, "#3c5c9c", "#34448c", Snow.Ground);
        // Follows the pines so that its crest covers the feet of the nearest two, at 610 and 622.
        Drift(s, "-20,606 90,612 240,640 420,622 740,600", 160);
        s.Fill(Slab(0, 700, Width, 580), Down(s, 700, Height, Snow.Shade + " 0", "#98a4e4 0.9", "#5860b4"));
    }

    static void Drift(Sketch s, string crest, double depth)
    {
        // The shape is closed down to the bottom of the canvas, so a drift hides everything below
        // its crest and drifts have to be painted from far to near. Only the open crest is
        // stroked, which leaves the sides and bottom without a line.
        var (from, to) = (Curve.Along(crest, 0), Curve.Along(crest, 1));
        var top = Curve.Along(crest, 0.5).Y;
        s.Fill(Curve.Open(crest) + $"L{N(to.X)} {Height}H{N(from.X)}Z", Down(s, top - 20, top + depth, Snow.Ground, Snow.Shade));
        s.Line(Curve.Open(crest), Snow.Light, 2, 0.9);
    }

    static void Inn(Sketch s, double x, double y) => Put(s, x, y, 1, () =>
    {
        // The origin is the doorstep. Chimney, side wall and belfry come before the front wall and
        // the roof snow, which cover the places where they join. The snow bank and then the light
        // from the door come near the end, so that the light falls on the snow.
        Billows(s, new Random(2), "#e8e8ff", "#8890d8", -280, (168, -366, 30), (138, -340, 22), (116, -314, 13));
        Solid(s, Slab(92, -290, 34, 120), Across(s, 110, 114, Stone.Ground, Stone.Shade), 3, () => Masonry(s, 3, 86, -290, 40, 90, 6, Stone));
        Solid(s, "M86-286q-2-16 22-16t24 16q-8 8-16 2q-14 8-30-2Z", Snow.Ground, 2.4);
        Solid(s, "M60 0V-130H190V-10Z", Logs.Shade, 3, () => s.Line(Many(9, i => $"M60 {-i * 15}l130-8"), Logs.Line, 1.6));
        Belfry(s, 14, -270);
        Solid(s, "M-124 0V-130L-30-252 64-130V0Z", Down(s, -230, -40, Logs.Shade, Logs.Ground), 3, () =>
        {
            s.Line(Many(17, i => $"M-130 {-i * 15}H70"), Logs.Line, 1.6, 0.8);
            s.Line(Many(17, i => $"M-130 {3 - i * 15}H70"), Logs.Light, 1.6, 0.35);
            s.Line("M-140-112-30-246 80-112", Logs.Line, 50, 0.5);
        });
        // The log ends start at -8 and step by 15, the pitch of the wall's log lines, so each sits
        // between two lines.
        foreach (var dx in (int[])[-124, 64])
            Solid(s, Many(8, i => $"M{dx - 7} {-8 - i * 15}a7 7 0 1 0 14 0a7 7 0 1 0-14 0Z"), Mix(Logs.Light, Logs.Ground, 0.4), 2.4);
        Rod(s, "M-146-106Q-80-166-30-250Q20-166 84-106", 11, Logs);
        // The remainder is taken before the sum: i = 1 hangs 12 + 17 = 29 and i = 2 hangs 12 + 34
        // % 23 = 23. The minus sign is part of the path text, so the number after it has to stay
        // positive. In the second row the way up is 4 longer than the way down, which follows the
        // slope of the roof.
        s.Fill(Many(9, i => $"M{88 + i * 13} -112l4 {12 + i * 17 % 23} 5-{12 + i * 17 % 23}Z")
            + Many(4, i => $"M{-150 + i * 12} {-106 - i * 10}l3 {34 - i * 13 % 20} 5-{38 - i * 13 % 20}Z"), "#d0f0ff");
        Solid(s, Curve.Closed("-30,-284 40,-272 130,-262 170,-190 214,-126 190,-106 150,-112 120,-102 84,-108 56,-140 30,-160 -6,-214 " +
            "-30,-244! -56,-206 -84,-178 -104,-146 -146,-112 -162,-128 -110,-186 -62,-256"), Snow.Shade, 3, () =>
        {
            s.Fill(Curve.Closed("-30,-300 150,-280 140,-226 90,-210 40,-226 -4,-238 -30,-258 -70,-204 -150,-124 -190,-140"), Snow.Ground);
            s.Fill(Curve.Strand("10,-236,0 50,-176,12 110,-126,0") + Curve.Strand("100,-206,0 130,-160,9 176,-126,0"), Snow.Ground, 0.7);
        });
        Panes(s, -44, -140, 20, 38, 2, 28);
        Panes(s, -86, -44, 30, 48);
        Panes(s, 102, -48, 20, 40, 2, 44);
        Rod(s, "M-96-112H36M-96-134H36" + Many(9, i => $"M{N(-92 + i * 15.5)}-134v22"), 4, Logs, 2);
        s.Line("M-96-138H36", Snow.Ground, 5);
        Solid(s, Archway(0, 0, 54, 92), s.Glow(0, -40, 60, "0.2 #fffdea", "1 #ffb858"), 5);
        Solid(s, "M27 0V-66Q22-88 4-90V6Z", Ribbon.Shade, 2);
        Light(s, -6, -40, 120, Lamplight, 0.5);
        Rod(s, "M-128-98H-178", 3.4, Stone);
        Bell(s, -164, -96, 0.5, 0);
        s.Fill(Curve.Closed("-190,22! -150,-6 -110,-24 -66,-14 -34,2 20,4 60,-20 120,-30 200,-44! 200,50! -190,50!"),
            Down(s, -30, 50, Snow.Ground, "#d0d6f8", "#c4caf4 0"));
        s.Fill("M-26 4H8L-20 130H-190Z", Down(s, 0, 130, "#ffd890 0.9", "#ffd890 0"));
        Haze(s, -40, 24, 190, 56, "#ffc880", 0.55);
    });

    static void Belfry(Sketch s, double x, double y) => Put(s, x, y, 1, () =>
    {
        Light(s, 0, -40, 90, Lamplight, 0.5);
        Rod(s, "M-26 10V-72M26 10V-72M-26-70H26", 7, Logs);
        Bell(s, 0, -70, 0.8, 8);
        Solid(s, "M-44-66Q-14-90 0-128Q14-90 44-66Z", Logs.Shade, 3);
        Solid(s, "M-48-70Q-18-96-4-132Q0-138 4-132Q18-96 48-70Q36-64 26-76Q12-68 2-80Q-12-68-22-77Q-36-62-48-70Z",
            Across(s, -2, 12, Snow.Ground, Snow.Shade), 2.4);
    });

    /// <summary>
    /// The origin is the point the bell hangs from. Size and turn go to Put, and the stamped
    /// drawing doesn't depend on them. The clapper is painted before the body, which hides its
    /// upper part.
    /// </summary>
    static void Bell(Sketch s, double x, double y, double size, double turn) => Put(s, x, y, size, () => s.Stamp("bell", () =>
    {
        Light(s, 0, 36, 80, Lamplight, 0.4);
        Solid(s, "M-6 58a6 6 0 1 0 12 0a6 6 0 1 0-12 0Z", Brass.Shade, 3.4);
        Solid(s, "M-27 54Q-17 42-17 26C-17 4 17 4 17 26Q17 42 27 54Q0 62-27 54Z", Turned(s, -22, 22, Brass), 3.6, () =>
            s.Line("M-24 45Q0 52 24 45", Brass.Line, 1.4, 0.7));
        Solid(s, "M0 8Q-20-8-20 6T0 8Q20-8 20 6T0 8Z", Ribbon.Ground, 3);
        Spark(s, -9, 26, 6, "#ffffff");
    }), turn);

    static void Track(Sketch s)
    {
        s.Fill(Curve.Closed("286,550! 300,550! 290,590 330,640 370,720 480,850 600,1050 640,1300! 90,1300! 170,1040 240,860 270,730 " +
            "280,650 262,594"), Down(s, 550, Height, "#c0c4f4", "#8c98e0", "#4c54a8"), 0.55);
        foreach (var runner in (string[])["290,560,0 282,600,2 306,680,3 304,820,6 262,1030,10 230,1300,14",
            "294,560,0 290,600,2 326,680,3 390,820,6 450,1030,10 480,1300,14"])
        {
            s.Again(Curve.Strand(runner), Snow.Ground, 3, 1, 0.4);
            s.Again(Curve.Strand(runner), "#5860b4", 0, 0, 0.5);
        }
        foreach (var crest in (string[])["-20,770! 60,736 160,750 250,790! 130,830", "740,850! 640,826 560,842 490,872! 620,930",
            "-20,950! 50,900 130,912 206,950! 80,1030", "740,1060! 680,1020 620,1030 570,1066! 660,1150"])
        {
            var (_, top) = Curve.Along(crest, 0.25);
            // top sets both the start of the fade and the opacity: a crest at 750 gets 0.75 and
            // one at 950 gets 0.55, so nearer drifts are fainter.
            s.Fill(Curve.Closed(crest), Down(s, top, top + 66, Snow.Ground + " 0.85", Snow.Ground + " 0"), 1.5 - top / 1000);
        }
        for (var i = 0; i < 11; i++)
        {
            var (x, y) = Curve.Along("520,700 450,790 380,920 340,1160", i / 10.0);
            // i % 2 * 2 - 1 alternates between -1 and 1, which puts the prints to the left and
            // right of the path in turn, 22 units off at the scale of their depth.
            Put(s, x + (i % 2 * 2 - 1) * 22 * Field.Size(y), y, Field.Size(y), () => s.Stamp("paw", () =>
                s.Line("M-5 4H5M-19-7h1M-8-14h1M7-14h1M19-7h1", "#5860b4", 10, 0.45)));
        }
        Haze(s, 300, 900, 300, 130, "#a8ffe8", 0.2);
        Glimmer(s, 4, 40, 360, 900, 380, 280, "#e8f4ff", 1.3);
    }

    static void BellPoles(Sketch s)
    {
        // The order is from far to near. Each string is painted just before its nearer pole, which
        // then covers the string's end.
        Spot[] feet = [(252, 574), (236, 616), (190, 694), (70, 870)];
        // The string's end lies 1030 * 0.9 = 927 units up at a Field size of 1. The pole is drawn
        // at 2.2 times that size, so the string meets it at 927 / 2.2, about 421, of its own 470
        // units. A change to the 2.2 below has to be matched here.
        Spot Top(Spot foot) => (foot.X, foot.Y - 1030 * Field.Size(foot.Y) * 0.9);
        for (var i = 0; i < feet.Length; i++)
        {
            var size = Field.Size(feet[i].Y) * 2.2;
            if (i > 0)
                Pennants(s, Top(feet[i - 1]), Top(feet[i]), size);
            Put(s, feet[i].X, feet[i].Y, size, () => s.Stamp("pole", () => Pole(s)));
        }
    }

    static void Pennants(Sketch s, Spot from, Spot to, double size)
    {
        s.Line(Sag(from, to, 30 * size), Logs.Line, 1.4 * size);
        for (var i = 1; i < 6; i++)
        {
            // The ends and the sag have to equal those given to Sag above, or the flags leave the
            // cord. Sixths leave both ends free, and the flags grow from 0.56 to 0.8 of size
            // towards the nearer pole.
            var (x, y) = OnSag(from, to, 30 * size, i / 6.0);
            Put(s, x, y, size * (0.5 + i * 0.06), () => Solid(s, "M-9-9 9 9 2 36Z", i % 2 == 0 ? Ribbon.Ground : Brass.Ground, 2));
        }
    }

    static void Pole(Sketch s)
    {
        // The shadow is painted first and the mound at the foot last, so that the snow covers the
        // pole's base. The bell's hook at -442 lies within the stroke of the crossarm at -446.
        s.Fill("M-8 0 150 30 156 22 10-6Z", Across(s, 0, 156, Snow.Line + " 0.6", Snow.Line + " 0"));
        Rod(s, "M0-396 50-444M-16-446H92", 9, Logs);
        Solid(s, "M-10 0-7-470H7L10 0Z", Turned(s, -10, 10, Logs), 3.6, () =>
            s.Line(Many(4, i => $"M-12 {-250 - i * 26}l24-14"), Ribbon.Ground, 10));
        Solid(s, "M-13-468q0-14 13-14t13 14q-13 6-26 0ZM12-450q2-12 20-10q50-4 62 2t-4 9q-10 6-20 0q-30 5-58-1Z", Snow.Ground, 2.4);
        Bell(s, 72, -442, 1.05, -8);
        s.Fill("M-40 10Q-14-18 4-14T44 10Z", Down(s, -16, 10, Snow.Ground, Snow.Ground + " 0"));
    }

    static void Snowman(Sketch s, double x, double y) => Put(s, x, y, 0.85, () =>
    {
        Footing(s, 6, 0, 54, 0.5, Snow.Line);
        Rod(s, "M-30-66-72-98M-58-88-60-108M30-66 66-84", 3.4, Logs, 2);
        // The balls follow the arms and hide their inner ends. With a vertical radius of r - 2 the
        // lower ball reaches up to -80 and the upper one down to -71, and the scarf drawn next
        // covers that overlap.
        foreach (var (dy, r) in ((int, int)[])[(-38, 44), (-100, 31)])
            Solid(s, $"M{-r} {dy}a{r} {r - 2} 0 1 0 {r * 2} 0a{r} {r - 2} 0 1 0 {-r * 2} 0Z", Snow.Shade, 3.4, () =>
                s.Oval(-r * 0.2, dy - r * 0.2, r * 0.94, r * 0.9, Snow.Ground));
        Solid(s, "M-28-82Q0-68 28-82L30-70Q24-66 20-65L26-34 10-32 6-62Q-14-62-30-70Z", Ribbon.Ground, 3);
        Solid(s, "M-20-124-8-152 28-142 26-114Z", Turned(s, -18, 30, Stone), 3);
        s.Line("M-16-106v2M4-104v2M-10-44h.1M-9-26h.1", Sketch.Ink, 5.4);
        s.Line("M-13-89q7 5 14 1", Sketch.Ink, 1.6);
        Solid(s, "M-6-101-30-94-6-94Z", "#ff9850", 2);
    });

    static void SnowRabbits(Sketch s)
    {
        foreach (var (x, y, size) in ((double, double, double)[])[(560, 816, 0.8), (524, 800, 0.5), (140, 800, -0.66)])
            Put(s, x, y, size, () => s.Stamp("rabbit", () =>
            {
                Footing(s, 2, 0, 28, 0.5, Snow.Line);
                Solid(s, "M-28-2C-30-34 28-40 28-2Q0 6-28-2Z", Down(s, -22, 4, Snow.Light, Snow.Shade), 3);
                Solid(s, Leaf((-12, -22), 28, -70, 0.3) + Leaf((-8, -20), 30, -34, 0.3), "#48a088", 2.4);
                s.Oval(-16, -12, 2.8, 2.8, Ribbon.Ground);
            }));
    }

    static void Boughs(Sketch s)
    {
        // The negative sizes belong to the boughs rooted beyond the right edge. The twig is drawn
        // towards the right, so they need it mirrored to reach into the picture.
        foreach (var (x, y, size, turn) in ((double, double, double, double)[])[(750, 30, -1.1, -14), (740, 110, -0.8, -26),
            (-30, 1130, 0.9, -20), (750, 1160, -0.9, 22)])
            Put(s, x, y, size, () => s.Stamp("bough", () =>
            {
                const string Twig = "0,0 70,10 140,6 200,-8";
                // Dividing by 43.0 spreads the 44 leaves from one end of the twig to the other.
                // Their lengths shrink from 66 to about 34. One leaf in four is set at -20; the
                // others vary, as i = 1 gives 30 + 23 - 0.6 = 52.4.
                Solid(s, Many(44, i => Leaf(Curve.Along(Twig, i / 43.0), 66 - i * 0.8 + i * 7 % 13, i % 4 == 0 ? -20 : 30 + i * 23 % 44 - i * 0.6,
                    0.13)), Down(s, 0, 66, "#1f3468", "#3c7c9c"), 3);
                Solid(s, Curve.Closed("-10,-30 40,-26 80,-14 130,-18 190,-22 204,-8 170,6 146,6 120,22 90,16 60,28 26,18 -10,26"),
                    Down(s, -16, 24, Snow.Ground, Snow.Shade), 3);
            }), turn);
    }

    static void Snowbells(Sketch s, double x, double y, double size) => Put(s, x, y, size, () =>
    {
        var green = new Ramp("#a8f0d0", "#48a098", "#2c6880", "#203c68");
        Solid(s, Many(6, i => Leaf((i * 12 - 30, 0), 90 + i * 29 % 40, -116 + i * 15, 0.12)), Down(s, -120, 0, green.Ground, green.Line), 3);
        foreach (var (dx, dy) in ((int, int)[])[(30, -150), (84, -104), (-6, -104)])
        {
            // dx is an int, so dx / 4 drops the fraction: 30, 84 and -6 start their stems at 7, 21
            // and -1. The stem ends at (dx, dy), where the petals below begin.
            Rod(s, $"M{dx / 4} 0Q{dx - 40} {dy - 50} {dx} {dy}", 3.4, green);
            Light(s, dx, dy + 20, 56, "#d8f4ff", 0.6);
            Solid(s, Leaf((dx, dy), 34, 84) + Leaf((dx, dy), 36, 116) + Leaf((dx, dy), 36, 52), Down(s, dy, dy + 40, Snow.Light, "#d0d8ff"), 2.6);
            s.Oval(dx, dy + 1, 5, 5.4, green.Ground);
        }
    });
}
