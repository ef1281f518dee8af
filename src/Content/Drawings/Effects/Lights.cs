/*
 * Draws the glowing artwork of a letter's answer as named vector pictures. Write is the way in:
 * for each of four grades it pairs a heart, a ring and a rule, then adds four single pictures, and
 * hands each painter to the folder with its box and scale. A painter works around its own origin
 * with y growing downwards, so ring motifs are drawn once at the top, at negative y, and repeated
 * by Around. What is painted later covers what came before, so the order of calls matters. The
 * painters share only the colour tables and small helpers such as Shining and Pane.
 */
using static Nivra.Content.Ornament;

namespace Nivra.Content;

/// <summary>
/// How the stars answer a letter. Each grade has a heart and a ring that turns around it: a glimmer, the moon's silver, the sun's
/// gold, and a window of all colours. They are made of light and have no contour.
/// </summary>
static class Lights
{
    /// <summary>
    /// Six entries are assumed throughout: Brilliant indexes by i / 2 up to 5, RoseWindow wraps
    /// with % 6, and Wing counts down from 5.
    /// </summary>
    static readonly string[] Rainbow = ["#ff7ac8", "#ffb070", "#ffe878", "#70f0c0", "#68c0ff", "#b484ff"];

    static readonly Ramp Ember = new("#ffffff", "#ffe8c8", "#ffb878", "#c87848"),
        Frost = new("#ffffff", "#dff0ff", "#8fb8f5", "#5a7ad8"),
        Blaze = new("#ffffff", "#ffe88a", "#ffb030", "#d87818");

    public static void Write(Folder folder)
    {
        (Action<Sketch> Heart, Action<Sketch> Ring, int Pixels)[] grades =
            [(Glimmer, Fireflies, 480), (Compass, Moons, 640), (Sun, Astrolabe, 800), (Brilliant, RoseWindow, 900)];
        // The index also picks from Metal.Grades, so both lists must keep the same order.
        for (var i = 0; i < grades.Length; i++)
        {
            folder.Draw($"heart_{i + 1}", (-250, -250, 500, 500), 0.5 + 0.16 * i, grades[i].Heart);
            // Pixels is divided by the 1000 units of the box, so 480 gives a scale of 0.48.
            folder.Draw($"ring_{i + 1}", (-500, -500, 1000, 1000), grades[i].Pixels / 1000.0, grades[i].Ring);
            // The lambda reads i only when it runs, and a for loop has a single i, so Draw has to
            // call it before the loop moves on.
            folder.Draw($"rule_{i + 1}", (-330, -30, 660, 60), 1, s => Rule(s, Metal.Grades[i]));
        }
        folder.Draw("comet", (-400, -40, 440, 80), 0.8, Comet);
        folder.Draw("wing", (0, -480, 560, 640), 0.78, Wing);
        folder.Draw("aurora", (0, 0, 900, 700), 0.55, Aurora);
        folder.Draw("reverse", (0, 0, 320, 400), 1, Reverse);
    }

    /// <summary>
    /// Fakes a glow without a blur by stacking strokes from wide and faint to narrow and strong. A
    /// width of 3 gives strokes of 21, 10 and 3; the pale core must come last to stay on top.
    /// </summary>
    static void Shining(Sketch s, string path, string colour, double width)
    {
        s.Line(path, colour, width + 18, 0.1);
        s.Line(path, colour, width + 7, 0.25);
        s.Line(path, Mix(colour, "#ffffff", 0.55), width);
    }

    static void Glimmer(Sketch s)
    {
        s.Light(0, 0, 240, "#ffb070", 0.8);
        s.Group("rotate(45)", () => s.Spark(0, 0, 110, Ember.Shade));
        s.Spark(0, 0, 220, Ember.Ground);
        s.Spark(0, 0, 140, "#ffffff");
    }

    static void Fireflies(Sketch s)
    {
        Shining(s, Disc(0, 0, 400), Ember.Shade, 3);
        // Every sixth dot gets opacity 0, because the six sparks below stand at those same 60
        // degree steps.
        s.Around(36, i => s.Oval(0, -436, 4, 4, Ember.Ground, i % 6 == 0 ? 0 : 0.8));
        s.Around(6, _ =>
        {
            s.Light(0, -420, 76, Ember.Shade, 0.7);
            s.Spark(0, -420, 44, "#fff6e4");
        });
    }

    static void Compass(Sketch s)
    {
        s.Light(0, 0, 250, "#78b0ff", 0.9);
        s.Line(Disc(0, 0, 104), Frost.Ground, 4, 0.9);
        // The smaller diagonal star goes first so that the main one covers its middle. The with
        // expression makes a copy, so Frost itself keeps its colour.
        s.Group("rotate(45)", () => CutStar(s, 4, 150, 34, Frost with { Ground = "#b0d0ff" }, 0));
        CutStar(s, 4, 244, 44, Frost, 0);
        s.Light(0, 0, 80, "#ffffff", 1);
    }

    /// <summary>The moon waxes and wanes once around the ring.</summary>
    static void Moons(Sketch s)
    {
        s.Line(Disc(0, 0, 392), "#6f98f0", 96, 0.2);
        Shining(s, Disc(0, 0, 440), Frost.Shade, 5);
        Shining(s, Disc(0, 0, 344), Frost.Shade, 3);
        s.Around(12, i =>
        {
            // 1 is a full moon, 0 a half and -1 a new one: i = 0 is full, i = 3 half, i = 6 dark.
            var lit = Math.Cos(i * Math.PI / 6);
            // The outline keeps the moon visible at i = 6, where the lit part shrinks to nothing.
            s.Line(Disc(0, -392, 32), Frost.Shade, 2);
            // The first arc is the right half of the disc, the second the edge of the shadow. At i
            // = 2 its radius is 16.1 and it bulges left, leaving three quarters lit; at i = 4 it
            // bulges right and leaves a crescent. The 0.1 keeps the radius above zero at a half
            // moon. Past i = 6 the shape is mirrored, so the light is on the other side.
            s.Group(i > 6 ? "scale(-1 1)" : "scale(1 1)", () =>
                s.Fill($"M0 -424A32 32 0 0 1 0 -360A{N(Math.Abs(lit) * 32 + 0.1)} 32 0 0 {(lit > 0 ? 1 : 0)} 0 -424Z",
                    "#f0f8ff"));
            s.Group("rotate(15)", () =>
            {
                s.Spark(0, -392, 18, Frost.Ground);
                s.Fill("M0 -496L9 -446L0 -436L-9 -446Z", Frost.Ground);
            });
        });
        // Ticks stand 5 degrees apart, so every sixth, the long one, points at a moon.
        s.Around(72, i => s.Line($"M0 -338v{(i % 6 == 0 ? 26 : 10)}", Frost.Ground, 2.4, 0.8));
    }

    static void Sun(Sketch s)
    {
        s.Light(0, 0, 250, "#ffa830", 1);
        // Starting at 22.5, half of the 45 degree step, sets the flames between the places where
        // eight even points would fall.
        s.Around(8, _ => s.Fill(Curve.Strand("0,-60,50 12,-110,34 -10,-156,20 4,-206,0"),
            s.Down(-60, -206, "#fff0a0", "#ff9828")), first: 22.5);
        CutStar(s, 8, 246, 74, Blaze, 0);
        s.Oval(0, 0, 82, 82, s.Glow(0, 0, 82, "0 #ffffff", "0.7 #fff4c0", "1 #ffc840"));
        s.Line(Disc(0, 0, 82), "#f09820", 4);
        s.Around(16, _ => s.Oval(0, -68, 3.4, 3.4, "#f0a028"));
        CutStar(s, 5, 50, 24, Blaze, 0);
    }

    static void Astrolabe(Sketch s)
    {
        var flame = s.Down(-370, -498, "#ffb838", "#fff6c8");
        s.Around(12, _ =>
        {
            s.Fill("M0 -498L26 -384H-26Z", flame);
            s.Fill("M0 -498L26 -384H0Z", "#e08018", 0.5);
            // 10 and 20 degrees split the 30 between two rays into thirds.
            foreach (var turn in (int[])[10, 20])
                s.Group($"rotate({turn})", () => s.Fill(Curve.Strand("0,-384,24 6,-410,16 -4,-432,9 2,-456,0"), flame, 0.9));
        });
        // The stroke covers radii 317 to 383. The stops at 0.82, 0.91 and 1 of 384 fall at about
        // 315, 349 and 384, so the band is bright at both edges and dark along its middle. Change
        // radius, width and stops together, as well as the rims at 384 and 316 below.
        s.Line(Disc(0, 0, 350), s.Glow(0, 0, 384, "0.82 #ffc040", "0.91 #d87410", "1 #ffc040"), 66, 0.94);
        foreach (var (r, width) in ((int, int)[])[(384, 9), (316, 5), (228, 3)]) Shining(s, Disc(0, 0, r), "#ffc030", width);
        s.Around(12, _ =>
        {
            s.At(0, -350, () => CutStar(s, 5, 25, 12, Blaze, 0));
            s.Group("rotate(15)", () =>
                s.Line("M-46 -348Q-22 -372 0 -350T46 -348M-46 -348Q-22 -328 0 -350T46 -348", Blaze.Ground, 3));
        });
        // A square looks the same after 90 degrees, so turns of 0, 120 and 240 act like 0, 30 and
        // 60 and give twelve even corners.
        s.Around(3, _ => Shining(s, "M0 -314L314 0L0 314L-314 0Z", "#ffb030", 2));
    }

    static void Brilliant(Sketch s)
    {
        s.Light(0, 0, 250, "#ff9ae8", 1);
        s.Around(12, i =>
        {
            // Long and short rays alternate, and i / 2 gives each neighbouring pair one colour.
            // The paler left half makes each ray look folded.
            var reach = i % 2 == 0 ? 246 : 176;
            s.Fill($"M0 0L-30 -84L0 {-reach}Z", Mix(Rainbow[i / 2], "#ffffff", 0.6));
            s.Fill($"M0 0L30 -84L0 {-reach}Z", Rainbow[i / 2]);
            s.Line($"M0 0L-30 -84L0 {-reach}L30 -84Z", "#ffffff", 2.4);
        });
        s.Light(0, 0, 150, "#ffffff", 0.9);
        CutStar(s, 6, 104, 46, Metal.Prism.Ramp, 0);
        s.Spark(0, 0, 70, "#ffffff");
    }

    static void RoseWindow(Sketch s)
    {
        Shining(s, Disc(0, 0, 452), "#ffc8f0", 3);
        s.Around(12, _ => Shining(s, Disc(0, -346, 104), "#c8a8ff", 2));
        s.Around(12, i =>
        {
            Pane(s, 250, 420, 36, Rainbow[(i + 2) % 6], Rainbow[(i + 3) % 6]);
            s.Spark(0, -452, 28, "#ffffff");
        }, first: 15);
        s.Around(12, i => Pane(s, 214, 494, 52, Rainbow[(i + 5) % 6], Rainbow[i % 6]));
        // Covers radii 209 to 255 and so hides the inner tips of the panes, at 214 and 250. It has
        // to follow both sets of panes.
        s.Line(Disc(0, 0, 232), "#3c2490", 46, 0.85);
        Shining(s, Disc(0, 0, 255), "#ffd8a0", 5);
        Shining(s, Disc(0, 0, 209), "#ffd8a0", 4);
        // One for each star that is lent out.
        s.Around(60, i => s.Spark(0, -232, i % 5 == 0 ? 19 : 8, i % 5 == 0 ? "#ffffff" : Rainbow[i / 5 % 6]));
    }

    /// <summary>A pointed pane, cut like a stone.</summary>
    static void Pane(Sketch s, double from, double to, double wide, string inner, string outer)
    {
        // Both are negative, since the pane points up. For 250 to 420 the waist lies at -345.2 and
        // the middle at -335; that gap bends the crease, so the four facets look cut.
        var (waist, middle) = (-double.Lerp(from, to, 0.56), -double.Lerp(from, to, 0.5));
        var pane = Polygon((0, -from), (-wide, waist), (0, -to), (wide, waist));
        s.Fill(pane, s.Down(-from, -to, "0.15 " + inner, "0.75 " + outer), 0.92);
        // White lightens the outer left facet and violet darkens the inner right one; the other
        // two keep the plain gradient.
        s.Fill(Polygon((0, middle), (-wide, waist), (0, -to)), "#ffffff", 0.42);
        s.Fill(Polygon((0, middle), (wide, waist), (0, -from)), "#4820a8", 0.36);
        s.Line(Polyline((-wide, waist), (0, middle), (wide, waist)) + $"M0 {N(-from)}V{N(-to)}", "#ffffff", 1.6, 0.7);
        Shining(s, pane, "#ffe8c0", 3);
    }

    /// <summary>It flies to the right, as particles do.</summary>
    static void Comet(Sketch s)
    {
        // Three wedges share the tail's point and end in a half circle at the head, each narrower
        // and stronger than the last.
        foreach (var (wide, opacity) in ((int, double)[])[(20, 0.25), (10, 0.5), (4, 1)])
            s.Fill($"M-400 0L0 {-wide}A{wide} {wide} 0 0 1 0 {wide}Z",
                s.Across(-400, 0, "0 #6f98ff 0", "0.7 #a8d0ff", "1 #ffffff"),
                opacity);
        s.Light(0, 0, 40, "#c8e4ff", 1);
        s.Spark(0, 0, 36, "#ffffff");
    }

    /// <summary>The right one, with its root at 20,0.</summary>
    static void Wing(Sketch s)
    {
        const string Arm = "24,0 90,-70 150,-170 240,-260";
        // The longest feathers come first, so the shorter rows lie over their roots.
        foreach (var (count, share) in ((int, double)[])[(11, 1), (10, 0.62), (9, 0.32)])
            for (var i = 0; i < count; i++)
            {
                // The double divisor avoids integer division; t runs from 0 at the root to 1 at
                // the tip, and needs a count of at least 2.
                var t = i / (count - 1.0);
                var (x, y) = Curve.Along(Arm, t);
                var length = (150 + 200 * Math.Sin(t * 1.9)) * share;
                // 5.9 rather than 6 keeps the index in range: t = 1 gives 5 - 5 = 0, where 6 would
                // give -1.
                var colour = Rainbow[5 - (int)(t * 5.9)];
                s.At(x, y, 1, 72 - 110 * t, () =>
                {
                    var feather = Curve.Strand($"0,0,14 {N(length * 0.55)},8,{N(30 + 22 * share)} {N(length)},-12,0");
                    s.Fill(feather, s.Across(0, length, "0.2 #ffffff", "1 " + Mix("#ffffff", colour, share)));
                    s.Line(feather, Mix(colour, "#8a60e0", 0.4), 2, 0.75);
                });
            }
        // Painted last to cover the roots of the feathers along the arm.
        s.Fill(Curve.Strand("16,14,0 40,-14,30 92,-72,36 152,-170,34 240,-260,24 320,-322,0"), "#ffffff");
    }

    /// <summary>Curtains of upright strokes that hang from nothing.</summary>
    static void Aurora(Sketch s)
    {
        // A fixed seed repeats the same strokes on each run. The curtains draw from it in turn, so
        // changing the number of strokes in one alters those after it.
        var random = new Random(7);
        foreach (var (hem, from,
            to) in ((string, string, string)[])[("0,330 200,250 420,330 640,240 900,300", "#ff70d0", "#8f60ff"),
            ("0,470 180,540 420,440 660,520 900,420", "#58c8ff", "#c060ff"),
            ("0,660 240,590 460,670 700,600 900,650", "#58ffb8", "#4890ff")])
            for (var i = 0; i <= 220; i++)
            {
                var (x, y) = Curve.Along(hem, i / 220.0);
                // The first factor fades the curtain in over about 14 strokes at either end, from
                // 0; the second ripples between 0.22 and 0.5.
                var strength = Math.Min(1, 5 * Math.Sin(Math.PI * i / 220)) * (0.36 + 0.14 * Math.Sin(i * 0.23));
                // Only the height is stretched, upwards from the hem: a factor of 2 lifts the top
                // to 200 above it.
                s.Group($"translate({N(x)} {N(y)}) scale(1 {random.Between(1.5, 2.3):0.##})", () => s.Fill("M-6 6V-100H6V6Z",
                    s.Down(6, -100, $"0 {from} 0", "0.07 " + Mix(from, "#ffffff", 0.4), $"0.3 {from} 0.6", $"1 {to} 0"),
                        strength));
            }
    }

    /// <summary>The line under a name.</summary>
    static void Rule(Sketch s, Metal metal)
    {
        s.Both(0, () =>
        {
            s.Fill("M20 -3L328 0L20 3Z", metal.Polish(s, 0, 0, 330, 0));
            if (metal != Metal.Bronze) s.Spark(150, 0, 11, metal.Ramp.Light);
            if (metal == Metal.Gold || metal == Metal.Prism)
                new Pieces(metal.Ramp).Lock("10,4,8 44,13,9 84,9,0", shade: 2).Lock("10,-2,9 50,-11,11 104,-13,0", shade: 2)
                    .Draw(s, 4);
        });
        // The centrepiece follows the lines so that it covers their inner ends.
        if (metal == Metal.Prism) Jewel(s, 0, 0, 15, Rose, Metal.Gold.Ramp);
        else CutStar(s, 4, metal == Metal.Bronze ? 18 : 26, 9, metal.Ramp, 4);
    }

    /// <summary>A card that lies face down; the rim of its grade comes on top.</summary>
    static void Reverse(Sketch s) => s.Within(Frames.Edge, () => s.At(160, 200, () =>
    {
        var gold = Metal.Gold.Ramp;
        // The radius of 300 exceeds the 256 or so from centre to corner, so the whole card is
        // filled and the clip gives it its edge.
        s.Oval(0, 0, 300, 300, s.Glow(0, 0, 240, "0 #6a54d0", "0.55 #302c88", "1 #1a1a54"));
        s.Around(24, i => s.Line($"M0 -112V{(i % 2 == 0 ? -240 : -140)}", gold.Ground, 1.4, 0.4));
        s.Line(Box(-124, -164, 248, 328, 10), gold.Shade, 2);
        s.Line(Disc(0, 0, 104), gold.Ground, 3.4);
        s.Line(Disc(0, 0, 82), gold.Shade, 1.6);
        s.Around(12, _ => s.Spark(0, -93, 8, gold.Light));
        // The half turn makes the back look the same upside down, and with Both it puts a spark in
        // all four corners.
        s.Around(2, _ =>
        {
            s.Fill("M-17 -146A18 18 0 1 0 17 -146A18 15 0 0 1 -17 -146Z", gold.Ground);
            s.Both(0, () => s.Spark(96, -136, 13, gold.Ground));
        });
        s.Light(0, 0, 110, "#ffe0a0", 0.6);
        s.Group("rotate(45)", () => CutStar(s, 4, 52, 18, gold, 5));
        CutStar(s, 4, 80, 22, gold, 5);
    }));
}
