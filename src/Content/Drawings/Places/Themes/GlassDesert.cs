/*
 * Paints a desert scene on a Sketch from back to front: sky, palace, dunes, mirrors and market,
 * then glass beads, and last the awning and plants nearest the viewer. Draw is the entry point and
 * calls the private methods in painting order, so moving a call changes what covers what. Helpers
 * such as Tent, Jar and Crystals take a foot point and a size and draw in local units, with 0 at
 * the ground and y growing downwards. The colour ramps and the Sand plane are shared and
 * read-only. The scatter in Ripples comes from a generator with a fixed seed.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>Dunes of glass beads, a caravan's market, and mirrors that show the night in broad day.</summary>
static class GlassDesert
{
    static readonly Plain Sand = new(360, 490);

    static readonly Ramp
        Dunes = new("#fff4d0", "#ffd898", "#eca080", "#b86c78"), Gold = new("#fffbd8", "#ffd064", "#d88c48", "#8c5048"),
        Glass = new("#e8fffc", "#6ce4dc", "#38a4c4", "#2c649c"), Coral = new("#ffc0a8", "#f47068", "#c04c6c", "#742c5c"),
        Linen = new("#ffffff", "#fff0dc", "#dcb4b4", "#946c84"), Plum = new("#d8b8ff", "#9068c8", "#64489c", "#3c2c6c"),
        Cactus = new("#c8f8c0", "#50b494", "#2f8088", "#24506c");

    /// <summary>
    /// Palace comes before FarDunes so that sand can rise over its foot. Ripples comes after Market
    /// and would paint over it, which is why Ripples leaves the market's area bare. The two Nearer
    /// calls split the scene into three groups, so a new element belongs in the group that matches
    /// its distance.
    /// </summary>
    public static void Draw(Sketch s)
    {
        Daylight(s);
        Palace(s, 500, 486);
        FarDunes(s);
        s.Nearer();
        NearDunes(s);
        GreatMirror(s, 150, 660, 1, -9);
        Market(s);
        Ripples(s);
        Crystals(s, 60, 866, 0.7);
        Crystals(s, 266, 676, -0.34);
        s.Nearer();
        Awning(s);
        Crystals(s, 690, 1310, -1.5);
        PricklyPear(s, 40, 1310);
    }

    static void Daylight(Sketch s)
    {
        Sky(s, 520, "0 #2c8cc8", "0.35 #68cce0", "0.65 #d0f0dc", "0.85 #ffe8bc", "1 #ffc8a4");
        s.Light(250, 130, 330, "#fffbe0", 0.85);
        s.Light(250, 130, 110, "#ffffff", 1);
        s.Line(Disc(250, 130, 100), "#ffffff", 2, 0.3);
        s.Oval(250, 130, 40, 40, "#fffef4");
        Cloud(s, 660, 400, 400, "#fffaf0", "#ffd0bc", 0.9, 3);
        Cloud(s, 250, 430, 330, "#fffaf0", "#ffd8bc", 0.8, 7);
        Wisp(s, 400, 220, 260, "#ffffff", 0.5, 4);
    }

    /// <summary>
    /// Heights are negative here, so a tower's box starts at its top and takes -top as its height
    /// to reach the ground. The list order is the overlap order: the two thin towers come first and
    /// end up behind the broad ones at -66 and 70.
    /// </summary>
    static void Palace(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        Ramp wall = Mix(Linen with { Shade = "#b88cb0" }, "#f8b0a0", 0.3), dome = Mix(Glass, "#d0f0e8", 0.22);
        s.Light(0, -150, 230, "#ffffff", 0.6);
        foreach (var (dx, top, half) in ((int, int, int)[])[(-84, -196, 9), (92, -214, 9), (0, -150, 50), (-132, -116, 12),
            (140, -128, 12), (-66, -84, 26), (70, -90, 26)])
        {
            s.Fill(Box(dx - half, top, half * 2, -top), s.Round(dx - half, dx + half, wall));
            // Integer division sets the number of windows: half 9 or 12 gives one, 26 gives two
            // and 50 gives five. Subtracting (count - 1) / 2.0 centres the row, so a pair stands
            // 8.5 to either side of dx.
            s.Fill(Many(half / 9, i => Arch(dx + (i - (half / 9 - 1) / 2.0) * 17, top + 34, 7, 22)), dome.Shade);
            s.At(dx, top, half / 40.0 + 0.08, () => s.Stamp(() =>
            {
                s.Inked("M-36 0C-72-44-16-64 0-100C16-64 72-44 36 0Z", s.Round(-50, 50, dome), 0, () =>
                    s.Line("M-18 0C-40-44-8-64 0-100C8-64 40-44 18 0M0 0V-100M-50-30Q0-18 50-30", dome.Light, 1.4, 0.7));
                s.Fill("M-42-3H42V5H-42ZM-2-96 0-128 2-96Z", Gold.Ground);
                s.Spark(-22, -42, 17, "#ffffff");
            }));
        }
        // A repeated piece moves 8 units over a tooth and 8 along the flat, so 20 of them cover
        // 320 units and end at x 160, from where V0 drops to the ground.
        s.Fill("M-160 0V-44" + Many(20, _ => "l4-7 4 7h8") + "V0Z", s.Down(-50, 0, wall.Ground, "#ffd0a8"));
        s.Fill(Many(14, i => Arch(i * 22 - 143, -12, 9, 22)), wall.Shade, 0.8);
        s.Fill("M-32 0V-84H38V0Z", wall.Shade);
        s.Fill("M-32 0V-84H32V0Z", wall.Light);
        s.Line("M-26 0V-78H26V0", Gold.Ground, 2);
        // The palace is a mimic, and not very good at hiding it.
        s.Fill(Arch(0, 0, 42, 66), s.Down(-66, 0, "#9c5888", "#d8789c"));
        // The squared distance from the middle tooth lowers the others along the arch, from y -67
        // at the centre to -54.2 at both ends.
        s.Fill(Many(5, i => $"M{i * 8 - 20} {N(-67 + Math.Pow(i - 2, 2) * 3.2)}h8l-4 14Z"), Linen.Light);
        s.Fill("M-12-8Q0-20 12-8Q14 8 30 20H-4Q-12 8-12-8Z", Coral.Ground, 0.8);
    });

    static void FarDunes(Sketch s)
    {
        var far = Mix(Dunes, "#ffd4b0", 0.45);
        s.Fill(Box(0, 486, Width, 200), far.Ground);
        Dune(s, 60, 440, 300, 110, far);
        Dune(s, 700, 456, 260, 90, far);
        Dune(s, 330, 478, 240, 80, far);
        for (var i = 0; i < 4; i++)
            s.At(250 + i * 23, 486 - i * 1.6, 0.5, () =>
                s.Fill("M-14 0-12-14Q-16-26-6-28Q-2-38 4-28Q12-26 14-22L16-36 25-35 24-31H20L18-17 " +
                "10-13 11 0H8L5-12H-7L-11 0Z", "#b87888"));
    }

    /// <summary>A crest that winds down from its summit, with the lee side in shade.</summary>
    static void Dune(Sketch s, double x, double y, double reach, double height, Ramp sand)
    {
        // Turns shares of reach and height into page points, with the summit as 0,0. For the dune
        // at 60,440 with reach 300 and height 110, At(0.3, 0.14) gives 150 455.4.
        string At(double aside, double down) => $"{N(x + aside * reach)} {N(y + down * height)}";
        var lee = $"M{At(0, 0)}C{At(0.3, 0.14)} {At(0.6, 0.7)} {At(1.2, 1)}";
        // Has no leading command, because it is joined once after an L and once after an M. It
        // runs from the foot up to the summit, so it can close the outline that lee begins.
        var crest = $"{At(0.1, 1)}C{At(0.5, 0.62)} {At(-0.26, 0.42)} {At(0, 0)}";
        s.Fill($"{lee}V{N(y + height * 1.6)}H{N(x - reach * 1.3)}V{N(y + height)}C{At(-0.7, 0.7)} {At(-0.4, 0.06)} {At(0, 0)}Z",
            s.Down(y, y + height, sand.Light, sand.Ground));
        s.Fill($"{lee}L{crest}Z", s.Down(y, y + height, Mix(sand.Shade, sand.Line, 0.2), sand.Shade, sand.Ground));
        s.Line("M" + crest, s.Down(y, y + height, "#ffffff", "#ffffff 0"), 1.6);
    }

    static void NearDunes(Sketch s)
    {
        s.Fill(Box(0, 580, Width, 700), Dunes.Ground);
        Dune(s, 570, 516, 300, 110, Dunes);
        GreatMirror(s, 330, 590, 0.22, 10);
        Dune(s, 40, 520, 380, 170, Dunes);
        // Starts with the dunes' own ground colour at zero opacity, so the wash shows no edge at
        // 660.
        s.Fill(Box(0, 660, Width, 620), s.Down(660, Height, Dunes.Ground + " 0", "#fcc488", "#ec9c7c", "#b4647c"));
    }

    static void GreatMirror(Sketch s, double x, double y, double size, double turn) => s.At(x, y, size, () => s.Stamp(() =>
    {
        const string Pane = "M-76 30V-250C-104-330-30-350 0-404C30-350 104-330 76-250V30Z";
        s.Fill("M-60 0 90-14Q250 10 340 66Q200 84 110 62Z",
            s.Gradient(0, 0, 300, 90, $"0 {Dunes.Line} 0.5", $"1 {Dunes.Line} 0"));
        // The clip lies outside the turn, so the cut at y -4 stays level however far the mirror
        // leans. The pane goes on down to 30, and hiding that part makes it look sunk in the sand.
        // The heap drawn at the end covers the cut.
        s.Within("M-300-600H300V-4H-300Z", () => s.At(0, 0, 1, turn, () =>
        {
            s.At(9, 2, () => s.Line(Pane, Gold.Line, 28));
            s.Inked(Pane, s.Down(-400, 0, "#1c2060", "#3c3c9c", "#9868c8", "#ffb0b8"), 0, () =>
            {
                s.Glimmer(3, 34, 0, -220, 80, 170, "#e0e8ff", 1.5);
                s.Light(14, -270, 80, Wick, 0.5);
                s.Spark(14, -270, 44, Wick);
                s.At(14, -270, 1, 45, () => s.Spark(0, 0, 22, Wick));
                s.Fill("M-80-50Q-30-96 10-70T80-80V30H-80Z", "#6450a8");
                s.Fill("M-80-30Q-10-20 30-46T80-40V30H-80Z", "#443c8c");
                s.Fill("M-90-130 90-260V-216L-90-86ZM-90-70 90-200V-190L-90-60Z", "#ffffff", 0.16);
                s.Line("M76-150 40-130 30-96 8-84M40-130 22-144M30-96 44-70", "#ffffff", 1.3, 0.8);
            });
            s.Rod(Pane, Gold, 20, 4);
            s.Line(Pane, Gold.Line, 1.4, 0.5);
            s.Inked(Many(5, i => Leaf((0, -404), 54 - Math.Abs(i - 2) * 9, -90 + (i - 2) * 34, 0.3)),
                s.Down(-456, -400, Gold.Light, Gold.Shade));
            foreach (var (dx, dy, r) in ((int, int, int)[])[(0, -402, 15), (-77, -250, 12), (77, -250, 12), (-76, -130, 9),
                (76, -130, 9)])
                s.Inked(Polygon((dx, dy - r * 1.3), (dx + r, dy), (dx, dy + r * 1.3), (dx - r, dy)),
                    s.Round(dx - r, dx + r, Glass));
            s.Spark(-74, -312, 24, "#ffffff");
        }));
        s.Fill("M-150 24Q-90-34-30-20T70-16T160 26Z", s.Down(-26, 24, Dunes.Light, Dunes.Ground, Dunes.Ground + " 0"));
    }));

    static void Market(Sketch s)
    {
        Tent(s, 486, 640, 0.56, Glass);
        Tent(s, 640, 716, 1.05, Coral);
        var rug = Polygon((520, 736), (690, 742), (700, 800), (478, 786));
        s.Inked(rug, Plum.Ground, 2.4, () =>
        {
            s.Line(rug, Gold.Ground, 12);
            s.Line(rug, Coral.Shade, 6);
            s.Fill(Many(4, i => Polygon((512 + i * 44, 762 + i * 2), (536 + i * 42, 750 + i * 2), (552 + i * 44, 764 + i * 2),
                (528 + i * 46, 778 + i * 2))), Glass.Ground, 0.8);
        });
        Jar(s, 690, 776, 0.95, Glass);
        Jar(s, 530, 730, 0.6, Plum);
        foreach (var (x, y, spice) in ((int, int, Ramp)[])[(584, 772, Gold), (634, 786, Coral)])
        {
            s.Footing(x, y, 22, 0.3);
            s.Inked($"M{x - 20} {y - 18}q12-10 20-24q8 14 20 24Z", s.Across(x - 2, x + 6, spice.Ground, spice.Shade), 2.4);
            s.Inked($"M{x - 24} {y - 19}q24 7 48 0q-4 20-24 20t-24-20Z", s.Round(x - 24, x + 24, Linen), 2.6);
        }
    }

    static void Tent(Sketch s, double x, double y, double size, Ramp cloth) => s.At(x, y, size, () =>
    {
        // Dividing by size partly undoes the scaling of At: at size 0.56 the line is 4.2 units,
        // about 2.4 on the page, and at 1.05 it comes to about 2.9. A fixed width would leave the
        // small tent with a much thinner outline.
        var ink = 1 + 1.8 / size;
        s.Footing(20, 0, 120, 0.5, Dunes.Line);
        s.Inked("M-92-104H92L104-4Q0 18-104-4Z", s.Round(-104, 104, Linen), ink, () =>
        {
            s.Line("M-76-100-84 0M46-100 52 8M74-100 82 0", Linen.Line, 1.2, 0.5);
            s.Fill("M-20-104Q-30-40-66-24V12H30V-24Q-8-40-20-104Z", s.Down(-100, 10, Plum.Line, "#a04c60"));
            s.Line("M-19-100V-70", Gold.Shade, 1.2);
            CageLamp(s, -19, -40, 0.36, Gold);
            s.Fill(Disc(-34, 0, 20, 10), Glass.Shade);
            s.Fill(Disc(0, 3, 20, 10), Gold.Shade);
            s.Inked("M-20-104Q-30-40-66-24L-62 8-78 4-76-26Q-54-60-50-104ZM-20-104Q-8-40 30-24L26 12H42L40-26Q16-60 10-104Z",
                cloth.Ground, 1.6);
            s.Fill(Many(4, i => Polygon((48 + i * 14, -22 - i), (55 + i * 14, -34 - i), (62 + i * 14, -23 - i),
                (55 + i * 14, -12 - i))), cloth.Shade);
            s.Fill(Box(-110, -104, 220, 30), Linen.Line, 0.35);
        });
        s.Line("M0-200V-244", Ink, 2.4);
        s.Inked("M0-244q16-6 26 2t24 0q-10 14-26 11t-24 3Z", Gold.Ground, 2);
        // Eight scallops step 28 to the left, from 112 back to -112. Their falls of 7, 5, 3, 1,
        // -1, -3, -5 and -7 add up to 0, so the hem sags 16 in the middle and returns to its
        // starting height. Another count of scallops needs new numbers.
        s.Inked("M-112-104Q-30-136 0-204Q30-136 112-104" + Many(8, i => $"q-14 {N(27 - i * 1.9)}-28 {N(7 - i * 2)}") + "Z",
            Linen.Ground, ink, () =>
        {
            s.Fill(Many(4, i => $"M0-204Q{N((i * 56 - 112) * 0.27)}-136 {i * 56 - 112}-100v40h28v-40"
                + $"Q{N((i * 56 - 84) * 0.27)}-136 0-204Z"), cloth.Ground);
            s.Fill("M0-204Q10-130 40-90V-60H120V-204Z", cloth.Line, 0.25);
            s.Line("M-112-104Q0-78 112-104", Gold.Ground, 3);
        });
    });

    static void Jar(Sketch s, double x, double y, double size, Ramp glaze) => s.At(x, y, size, () =>
    {
        s.Footing(0, 0, 24, 0.3);
        s.Inked("M-13 0C-44-40-22-56-9-64V-76L-15-84H15L9-76V-64C22-56 44-40 13 0Z", s.Round(-28, 28, glaze), 3.4, () =>
            s.Line("M-30-44Q0-34 30-44M-10-68H10", Gold.Ground, 4));
    });

    static void Ripples(Sketch s)
    {
        // One generator serves the ridges first and the beads after them, so an extra draw in the
        // ridge loop moves the beads as well.
        var random = new Random(3);
        for (var far = 3.6; far > 1; far -= 0.05 + far * 0.028)
        {
            var y = Sand.At(0, far).Y;
            var ridges = Many(2, side =>
            {
                double from = side * 380 + random.Between(-90, 30), length = random.Between(300, 440);
                // Beyond 2.5 the right-hand ridge is left out, on the side where the market
                // stands. Its two random numbers are already drawn by then, so the sequence stays
                // the same. The width is 0 at both end points and 11 / far between them, which
                // tapers the ridge; at far 2 the middle is 5.5 wide.
                return far > 2.5 && side == 1 ? "" : Curve.Strand(string.Join(' ', Enumerable.Range(0, 5)
                    .Select(i => from + length * i / 4).Select((x, i) =>
                    $"{N(x)},{N(y + (Math.Sin(x / 66 + far * 3) * 15 - (x - 360) * 0.1) / far)},"
                        + $"{N(i % 4 == 0 ? 0 : 11 / far)}")));
            });
            s.Again(ridges, Dunes.Light, 0, -4 / far, 0.15 + far * 0.12);
            s.Again(ridges, Dunes.Line, 0, 0, 0.26);
        }
        foreach (var (x, y, reach) in ((int, int, int)[])[(150, 872, 150), (590, 1040, 130), (370, 742, 56)])
            MoltenGlass(s, x, y, reach);
        for (var i = 0; i < 90; i++)
        {
            // The power 1.4 crowds beads towards 700, the far end: a draw of 0.5 gives about 920.
            // The square root pushes them away from the centre line at 360, so a draw of 0.25
            // already lands 180 to one side.
            double y = 700 + Math.Pow(random.NextDouble(), 1.4) * 580,
                x = 360 + (random.Next(2) * 2 - 1) * Math.Sqrt(random.NextDouble()) * 360;
            var bead = ((Ramp[])[Glass, Glass, Coral, Linen])[i % 4];
            // Keeps beads off the market, whose rug starts at x 478 and ends at y 800. A skipped
            // bead draws no random size, so changing this test shifts the beads that follow.
            if (x < 470 || y > 810)
                s.At(x, y, Sand.Size(y) * random.Between(0.4, 1), () => s.Stamp(() =>
                {
                    s.Oval(6, 7, 12, 4, Dunes.Line, 0.6);
                    s.Oval(0, 0, 9, 9, s.Glow(3, 4, 13, "0 " + bead.Light, "0.5 " + bead.Ground, "1 " + bead.Shade));
                    s.Oval(-3, -4, 2.6, 2, "#ffffff");
                }));
            if (i % 6 == 0)
                s.Spark(x - 3, y - 4, 7 + i % 5, "#ffffff", 0.9);
        }
    }

    static void MoltenGlass(Sketch s, double x, double y, double reach)
    {
        // One outline serves the shadow, the darker rim 2.6 lower and the surface, so they fit
        // together and the pool gains thickness.
        var sheet = Spill((int)y, x, y, reach, reach * 0.22);
        s.Again(sheet, Dunes.Line, 2, 5, 0.4);
        s.Again(sheet, Glass.Shade, 0, 2.6);
        s.Inked(sheet, s.Down(y - reach * 0.2, y + reach * 0.24, Glass.Light, Glass.Ground), 0, () =>
            s.Fill(Many(3, i => $"M{N(x + (i * i * 0.16 - 0.1) * reach)} {y - 40}"
                + $"h{N(reach * 0.2 / (i + 1))}l-90 80h{N(-reach * 0.2 / (i + 1))}Z"), "#ffffff", 0.5));
        s.Spark(x + reach * 0.5, y - reach * 0.06, reach * 0.11, "#ffffff");
    }

    static void Crystals(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        s.Footing(0, 0, 70, 0.5, Dunes.Line);
        s.Haze(70, 16, 130, 30, Glass.Ground, 0.6);
        foreach (var (dx, length, turn) in ((int, double, int)[])[(-22, 0.8, -20), (0, 1.15, 4), (22, 0.72, 30), (-30, 0.42, -44),
            (14, 0.4, 12)])
            s.At(dx, 2, length, turn, () =>
            {
                // Size may be negative, as two calls in Draw show, and Abs keeps the line width
                // positive. Dividing by length evens out the shards: at size 0.7 their outlines
                // all come to 2.72 on the page.
                s.Inked("M-14 0-22-128 0-170 22-132 14 0Z", s.Down(-160, 0, Glass.Light, Glass.Ground, Glass.Shade),
                    (1.6 + 1.6 / Math.Abs(size)) / length);
                s.Fill("M0-170 22-132 14 0H4L7-122Z", Glass.Line, 0.4);
                s.Fill("M0-170-22-128-14 0H-7L-10-120Z", "#ffffff", 0.45);
                s.Line("M-22-128-10-120 7-122 22-132M-8-60 5-84M-7-48 5-68", "#ffffff", 1.2, 0.8);
            });
        s.Spark(4, -156, 20, "#ffffff");
    });

    static void Awning(Sketch s)
    {
        const string Hem = "400,-10 520,60 640,84 740,150";
        // The strings hang from points at 0.2 to 0.9 of the hem and are painted before the cloth,
        // so its border hides where they begin.
        for (var i = 2; i < 10; i++)
        {
            var (x, y) = Curve.Along(Hem, i / 10.0);
            // Varies the strings without a generator: i from 2 to 9 gives 3, 4, 2, 3, 4, 5, 3 and
            // 4 beads.
            var beads = 1 + i * 5 % 4 + i / 4;
            s.Line($"M{N(x)} {N(y)}v{beads * 14 + 14}", Ink, 1.4);
            // A stroke only 0.1 long is nearly all width, which makes it a dot. Coloured dots of 7
            // laid over these of 10 leave a dark rim of 1.5.
            s.Line(Many(beads, k => $"M{N(x)} {N(y + 14 + k * 14)}h.1"), Ink, 10);
            s.Line(Many(beads, k => $"M{N(x)} {N(y + 14 + k * 14)}h.1"), i % 2 == 0 ? Gold.Ground : Coral.Light, 7);
            s.Inked(Polygon((x, y + beads * 14 + 8), (x + 7, y + beads * 14 + 26), (x, y + beads * 14 + 36),
                (x - 7, y + beads * 14 + 26)), s.Round(x - 7, x + 7, Glass), 2.6);
        }
        s.Inked(Curve.Open(Hem) + "V-10Z", Coral.Shade, 5, () =>
        {
            s.Fill(Curve.Strand("460,-10,0 580,34,26 740,70,30") + Curve.Strand("580,-10,0 660,8,18 740,14,22"), Coral.Ground);
            s.Line(Curve.Open(Hem), Gold.Shade, 30);
            s.Line(Curve.Open(Hem), Plum.Shade, 22);
            s.Line(Curve.Open(Hem), Gold.Ground, 7);
        });
    }

    static void PricklyPear(Sketch s, double x, double y) => s.At(x, y, 1.1, () =>
    {
        // Upper pads come first, so the lower ones can cover their feet where they join.
        foreach (var (dx, dy, size, turn) in ((int, int, double, int)[])[(-16, -186, 0.6, 14), (-4, -96, 0.9, -10),
            (36, -84, 0.72, 36), (10, 10, 1.05, 4), (76, 14, 0.7, 30)])
            s.At(dx, dy, size, turn, () => s.Stamp(() => s.Inked("M-10 0C-70-60-40-116 0-116S70-60 10 0Z", Cactus.Shade, 5, () =>
            {
                s.Oval(-9, -70, 38, 50, Cactus.Ground);
                s.Line("M-34-66Q-34-104-4-109", Cactus.Light, 2.4);
                // Multiplying by 37 and wrapping at 56 scatters the spines between -30 and 25,
                // while each sits 10 higher than the one before.
                s.Line(Many(8, i => $"M{i * 37 % 56 - 30} {-28 - i * 10}l3 5 4-6"), Linen.Ground, 1.4);
            })));
        foreach (var (dx, dy) in ((int, int)[])[(2, -252), (86, -148)])
        {
            s.Inked(Many(5, i => Leaf((dx, dy), 28, -140 + i * 32)), s.Down(dy - 26, dy, Coral.Light, Coral.Ground));
            s.Oval(dx + 1, dy - 5, 6, 5, Gold.Ground);
        }
    });
}
