/*
 * Draws a set of small effect pictures and writes each under its own name, centred on 0,0. Write
 * holds the table of names, sizes and drawing methods and passes each row to the Folder. Most of
 * the coloured shapes go through Body, which lays contour, gradient and clipped details in a fixed
 * order; the others paint straight onto the Sketch. Smoke takes its outlines from seeded random
 * numbers, so it comes out the same on each run. Whirl reuses Leaf as a detail, so a change to the
 * leaf shows in both pictures.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Ornament;

namespace Nivra.Content;

/// <summary>The small things that fly off blows and spells. White ones get their colour in the game.</summary>
static class Bits
{
    public static void Write(Folder folder)
    {
        (string Name, int Width, int Height, Action<Sketch> Draw)[] all =
        [
            ("flame", 96, 128, Flame), ("drop", 96, 128, Drop), ("leaf", 128, 96, Leaf), ("petal", 96, 112, Petal),
            ("feather", 80, 144, Feather), ("heart", 128, 112, Heart), ("shard", 96, 128, Shard), ("wisp", 128, 128, Wisp),
            ("star", 128, 128, s => s.At(0, 5, () => CutStar(s, 5, 61, 31, Metal.Gold.Ramp))),
            ("smoke", 128, 128, Smoke), ("arrow", 96, 96, Arrow), ("slash", 192, 320, Slash), ("claw", 256, 256, Claw),
            ("dart", 256, 64, Dart), ("whirl", 320, 400, Whirl),
        ];
        // The view starts at minus half the size, so 96 by 128 begins at -48,-64. The division is
        // between integers: sizes should stay even, or the centre moves by half a unit.
        foreach (var (name, width, height, draw) in all) folder.Draw(name, (-width / 2, -height / 2, width, height), 1, draw);
    }

    /// <summary>A shape with its contour, in a colour that flows from top to bottom, and what lies within it.</summary>
    static void Body(Sketch s, string points, string line, string top, string bottom, Action within)
    {
        // The contour goes under the fill, so 3 of its 6 units remain visible outside the shape.
        // Details run last and are clipped, which lets callers draw them beyond the edge.
        var shape = Curve.Closed(points);
        s.Line(shape, line, 6);
        s.Fill(shape, s.Gradient(-10, -50, 10, 50, "0 " + top, "1 " + bottom));
        s.Within(shape, within);
    }

    static void Flame(Sketch s) =>
        Body(s, "0,58 -32,42 -39,8 -28,-22! -20,-4! -12,-30 8,-60! 12,-32 24,-12! 30,-20 31,-32! 42,8 32,44",
            "#8a1f30", "#f04430", "#ff9430", () =>
        {
            // Two smaller flames, one inside the other, grow from nearly the same foot at about y
            // 55, so the brightest colour ends up low in the middle.
            s.Fill(Curve.Closed("0,56 -23,42 -25,16! -14,22! -8,-2 4,-24! 10,2 17,14! 27,4! 24,40"), "#ffcf48");
            s.Fill(Curve.Closed("0,54 -12,44 -6,28 2,14! 12,40"), "#fffbe0");
        });

    static void Drop(Sketch s) =>
        Body(s, "4,-59! 16,-24 37,16 28,48 0,58 -28,48 -36,16 -14,-24", "#1f3a90", "#8fdcff", "#2f84ec", () =>
        {
            s.Fill(Curve.Strand("-20,40,0 4,48,11 28,22,0"), "#b8f4ff");
            s.Fill(Curve.Strand("-4,-30,0 -19,0,10 -24,20,0"), "#ffffff");
            s.Oval(-21, 28, 3.5, 3.5, "#ffffff");
        });

    static void Leaf(Sketch s)
    {
        // The stalk is drawn before the blade, which covers its upper end.
        s.Line("M-58 38L-42 24", "#145c48", 7);
        Body(s, "-46,28! -38,-12 4,-32 59,-38! 38,8 -2,34", "#145c48", "#b4f888", "#48d478", () =>
        {
            // This shade reaches outside the leaf and relies on the clip. Its straight edge runs
            // close to the midrib, which is drawn over it next and hides the join.
            s.Fill(Curve.Closed("-50,32! 4,-4 62,-40! 60,40!"), "#1f9c60", 0.6);
            s.Fill(Curve.Strand("-48,30,5 4,-4,4 52,-33,0"), "#e8ffd8");
            s.Line("M-22 12l-2-22M0-1l2-20M22-15l4-12M-22 12l20 8M0-1l22 4", "#e8ffd8", 2, 0.7);
        });
    }

    static void Petal(Sketch s) =>
        Body(s, "-8,51! -36,10 -32,-30 -8,-50! 4,-34! 22,-48! 39,-18 26,22", "#b04884", "#fff4f8", "#ff8cc0", () =>
        {
            // Darkens one side only; the outer points lie well beyond the petal and are cut off by
            // Body.
            s.Fill(Curve.Closed("-8,52! 18,14 28,-20 22,-50! 50,-20! 40,40!"), "#f070b0", 0.45);
            s.Fill(Curve.Strand("-7,46,0 -5,16,4 0,-14,0"), "#e05c9c", 0.7);
        });

    static void Feather(Sketch s)
    {
        Body(s, "-8,46! -26,26! -16,26! -30,6 -27,-12! -17,-4! -20,-28 18,-67! 32,-30 31,-10! 19,-2! 28,2! 16,30", "#6a5cb8",
            "#ffffff",
            "#ece4ff", () =>
            {
                s.Fill(Curve.Closed("-8,48! 2,-8 18,-68! 44,-20! 30,40!"), "#c4b4f4", 0.5);
                s.Line("M-3 18l-13-12M2-12l-12-16M-1 10l16-4M5-22l17-10", "#a898e0", 1.6);
            });
        // The quill is drawn after Body and not within it, since its foot at y 69 has to stick out
        // below the vane, which ends at 46.
        s.Fill(Curve.Strand("-11,69,5 -4,20,4.5 3,-14,3 14,-54,0"), "#6a5cb8");
    }

    static void Heart(Sketch s) =>
        Body(s, "0,-26! 24,-48 52,-38 56,-6 32,26 0,51! -32,26 -56,-6 -52,-38 -24,-48", "#8a1f58", "#ffa4cc",
        "#f04890", () =>
        {
            s.Fill(Curve.Closed("-4,44! 28,14 46,-14 44,-46! 70,-30! 50,40! 0,56!"), "#c82c74", 0.6);
            s.Fill(Curve.Strand("-44,-8,0 -40,-30,11 -18,-36,0"), "#ffffff", 0.9);
            s.Spark(28, -26, 11, "#ffffff");
        });

    static void Shard(Sketch s) => Body(s, "4,-60! 34,-18! 16,58! -16,54! -34,-8!", "#24489a", "#c8f0ff", "#68b8f8", () =>
    {
        // The facets reuse corners of the outline and meet at 6,-8, where the spark is set as
        // well. Moving that point means changing both facets and the spark.
        s.Fill(Polygon((4, -60), (6, -8), (-34, -8)), "#ffffff", 0.9);
        s.Fill(Polygon((6, -8), (34, -18), (16, 58), (2, 58)), "#3a80dc", 0.8);
        s.Line("M-18 6L-9 40", "#ffffff", 4, 0.8);
        s.Spark(6, -8, 15, "#ffffff");
    });

    static void Wisp(Sketch s) =>
        Body(s, "50,-52! 56,4 24,48 -26,50 -54,10 -42,-34 -4,-44 20,-22 14,6! 2,-14 -18,-12 -20,14 6,24 32,2 " +
        "30,-30! 42,-18!", "#34147c", "#dca8ff", "#7838e0", () =>
        {
            s.Fill(Curve.Strand("44,0,0 14,38,11 -24,36,12 -40,8,0"), "#4c1cb0", 0.6);
            s.Fill(Curve.Strand("-44,0,0 -30,-28,7 2,-34,0"), "#ffffff", 0.85);
        });

    static void Smoke(Sketch s)
    {
        // Each puff has its own generator, so one can be reshaped without disturbing the others.
        // The inner two are smaller, lighter and moved up and to the left, which leaves the dark
        // colour as shade at the lower right.
        var cloud = Billow(new Random(6), 0, 0, 50, 45, 8);
        s.Fill(cloud, "#b4b4cc");
        s.Within(cloud, () =>
        {
            s.Fill(Billow(new Random(2), -7, -9, 45, 39, 8), "#e0e0ec");
            s.Fill(Billow(new Random(4), -17, -21, 30, 24, 6), "#ffffff");
            s.Fill(Curve.Strand("-14,22,0 12,22,6 24,4,6 12,-8,4 4,2,0"), "#b4b4cc");
        });
    }

    static void Arrow(Sketch s)
    {
        const string Shape = "M0-43Q12-18 34 2L13-3L7 46H-7L-13-3L-34 2Q-12-18 0-43Z";
        // Halo and arrow both fade to nothing at y 46, the foot of the shape, so the shaft
        // dissolves instead of ending in an edge.
        s.Line(Shape, s.Down(0, 46, "0 #ffffff 0.35", "1 #ffffff 0"), 8);
        s.Fill(Shape, s.Down(4, 46, "0 #ffffff", "1 #ffffff 0"));
        s.Line("M-24 14V32M24 14V32", "#ffffff", 3, 0.55);
    }

    /// <summary>An arrow of light, flying to the right.</summary>
    static void Dart(Sketch s)
    {
        var arrow = Curve.Closed("124,0! 66,-24! 78,-4! -44,-3! -62,-20! -108,-22! -88,0! -108,22! -62,20! -44,3! 78,4! 66,24!");
        s.Line(arrow, "#8888a8", 5);
        s.Fill(arrow, "#ffffff");
        // Shades the lower half of head and feathers. Apart from 76,0, the points are taken from
        // the outline above and have to follow it.
        s.Fill(Polygon((124, 0), (76, 0), (66, 24)) + Polygon((-44, 0), (-88, 0), (-108, 22), (-62, 20)), "#d0d0e4");
    }

    /// <summary>A gale seen into its eye, with the leaves that it has picked up.</summary>
    static void Whirl(Sketch s) => s.Group("scale(1 1.22)", () =>
    {
        // One gradient is made before the loop and used by all five blades. The stretch of 1.22
        // around the whole picture turns the reach of 154 into 188, within the half height of 200.
        var air = s.Glow(0, 0, 156, "0.1 #f0fff6", "0.5 #58ecb0", "1 #14b484");
        s.Oval(0, 0, 130, 130, s.Glow(0, 0, 130, "0 #d8ffe8", "0.35 #0e9c78", "0.7 #0a5a50", "1 #0a5a50 0"));
        // All contours are drawn in a pass of their own. In a single pass, the contour of one
        // blade would be painted over the blade before it.
        s.Around(5, _ => s.Line(Gust(14, 154, 40), "#0a5a50", 6));
        s.Around(5, _ =>
        {
            s.Fill(Gust(14, 154, 40), air);
            s.Fill(Gust(18, 152, 9), "#f0fff6");
            // The transforms work from right to left: the leaf is shrunk, turned, then moved to
            // the rim. Around repeats it for each blade.
            s.Group("translate(-142 -22) rotate(-30) scale(0.24)", () => Leaf(s));
        });

        // Builds a spiral as eleven points of x, y and width. The distance grows evenly from one
        // radius to the other while the angle goes from 0 to 198 degrees, clockwise from the top.
        // For 14 to 154, it starts at 0,-14 and ends near -48,147.
        static string Gust(double from, double to, double width) =>
            Curve.Strand(string.Join(' ', Enumerable.Range(0, 11).Select(i =>
            {
                var (reach, angle) = (double.Lerp(from, to, i / 10.0), Math.PI * 1.1 * i / 10);
                // Zero at both ends, so the blade is pointed there. The power of 1.7 moves the
                // widest place to about two thirds of the way; a width of 40 gives at most 32.
                var wide = width * Math.Sin(Math.PI * Math.Pow(i / 10.0, 1.7)) * 0.8;
                return $"{N(reach * Math.Sin(angle))},{N(-reach * Math.Cos(angle))},{N(wide)}";
            })));
    });

    /// <summary>The edge leads to the right; the air that it has cut trails behind.</summary>
    static void Slash(Sketch s)
    {
        // Both crescents share the outer arc, which bulges to about x 80. The inner arc of radius
        // 330 is flatter and passes x 8, giving a broad faint trail; that of 181 passes x 52,
        // leaving a bright edge some 29 wide.
        s.Fill("M-28-150A158 158 0 0 1-28 150A330 330 0 0 0-28-150Z", s.Across(0, 76, "0 #ffffff 0.08", "1 #ffffff 0.8"));
        s.Fill("M-28-150A158 158 0 0 1-28 150A181 181 0 0 0-28-150Z", "#ffffff");
        foreach (var spine in (string[])["-22,-116,0 22,-56,5 34,20,0", "22,-8,0 12,64,6 -30,128,0",
            "-34,-70,0 -8,-4,4 -24,72,0"])
            s.Fill(Curve.Strand(spine), "#ffffff", 0.75);
    }

    static void Claw(Sketch s)
    {
        // Three copies of one tear, the middle one largest and the outer ones moved to the sides.
        // The halo is scaled along with them, from 10 wide in the middle to 8 on the left.
        foreach (var (x, y, size) in ((int, int, double)[])[(-72, -18, 0.8), (0, 0, 1), (70, 0, 0.84)])
            s.At(x, y, size, () =>
            {
                var tear = Curve.Closed("26,-122! -6,-66 -19,-20! -12,-26! -23,30! -16,22! -10,122! " +
                    "0,52! 5,58! 6,-6! 11,-2! 12,-60");
                s.Line(tear, "#ffffff", 10, 0.3);
                s.Fill(tear, "#ffffff");
            });
    }
}
