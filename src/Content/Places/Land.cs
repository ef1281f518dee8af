/*
 * Supplies the skies, lights, clouds, hills, water, trees and stones from which the scenes are
 * composed. Each helper paints straight onto the Sketch it gets and keeps nothing afterwards, so
 * the caller decides depth by calling from far to near. Those that scatter or roughen things make
 * their own Random from a seed, which lets the same arguments repeat the same picture. Broad forms
 * are built as a path in scene coordinates, then filled with a gradient; single figures are
 * written around their foot and set in place by a group.
 */
namespace Nivra.Content;

/// <summary>
/// What landscapes are made of. Far things have no contour and take the colour of the air; near ones stand in ink like
/// everything else.
/// </summary>
static class Land
{
    /// <summary>
    /// The size of the scene space. Many paths also carry 720 and 1280, or values just beyond them,
    /// as plain numbers, so changing these constants alone does not resize a scene.
    /// </summary>
    public const double Width = 720, Height = 1280;

    /// <summary>
    /// Fills the whole scene, although the gradient runs only down to the horizon. Each stop is a
    /// position from 0 to 1 and a colour, with an optional opacity after it.
    /// </summary>
    public static void Sky(Sketch s, double horizon, params string[] stops) =>
        s.Fill($"M0 0H{Width}V{Height}H0Z", s.Gradient(0, 0, 0, horizon, stops));

    public static void Stars(Sketch s, int seed, int count, double bottom, string colour = "#fff8e0")
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            // The power of 1.3 draws the stars upwards: a random 0.5 becomes about 0.41, so with a
            // bottom of 600 that star lies near 244 and not 300.
            double x = random.NextDouble() * Width, y = Math.Pow(random.NextDouble(), 1.3) * bottom, r = 0.8
                + random.NextDouble() * 1.8;
            // Every ninth star, beginning with the first, is a four-pointed spark. The plain ones
            // take one more random number for their opacity, so changing this rule also moves the
            // stars that follow.
            if (i % 9 == 0)
                Spark(s, x, y, r * 4.5, colour, 0.95);
            else
                s.Oval(x, y, r, r, colour, 0.35 + random.NextDouble() * 0.6);
        }
    }

    /// <summary>
    /// Four curves run from tip to tip and all bend towards the centre, which is their control
    /// point. That pulls the sides inwards and leaves four thin points.
    /// </summary>
    public static void Spark(Sketch s, double x, double y, double r, string colour = "#fff8e0", double opacity = 1) =>
        s.Fill($"M{N(x)} {N(y - r)}Q{N(x)} {N(y)} {N(x + r)} {N(y)}Q{N(x)} {N(y)} {N(x)} {N(y + r)}Q{N(x)} {N(y)} {N(x - r)} " +
            $"{N(y)}Q{N(x)} {N(y)} {N(x)} {N(y - r)}Z", colour, opacity);

    /// <summary>
    /// The glow drops to 45 percent of its strength at 0.35 of the radius and to nothing at the
    /// rim, so the oval has no visible edge. A strength of 0.8 gives 0.36 there.
    /// </summary>
    public static void Light(Sketch s, double x, double y, double r, string colour, double strength = 0.8) =>
        s.Oval(x, y, r, r, s.Glow(x, y, r, $"0 {colour} {N(strength)}", $"0.35 {colour} {strength * 0.45:0.##}",
            $"1 {colour} 0"));

    public static void Moon(Sketch s, double x, double y, double r, string colour = "#fff6d8")
    {
        Light(s, x, y, r * 4.2, colour, 0.55);
        s.Oval(x, y, r, r, colour);
        s.Oval(x + r * 0.3, y - r * 0.2, r * 0.2, r * 0.17, "#f0dcb8", 0.8);
        s.Oval(x - r * 0.35, y + r * 0.3, r * 0.26, r * 0.2, "#f0dcb8", 0.7);
        s.Oval(x + r * 0.15, y + r * 0.5, r * 0.12, r * 0.1, "#f0dcb8", 0.7);
    }

    /// <summary>A heap of cloud with a flat foot, lit from the upper left.</summary>
    public static void Cloud(Sketch s, double x, double y, double width, string light, string shade, double opacity = 1,
        int seed = 1)
    {
        var random = new Random(seed);
        var tops = new List<string> { $"{N(x - width / 2)},{N(y)}!" };
        for (var i = 1; i < 6; i++)
        {
            // The sine makes the heap highest in the middle: the third top rises 0.23 to 0.28 of
            // the width, the outermost ones 0.165 to 0.215.
            var rise = 0.1 + 0.13 * Math.Sin(Math.PI * i / 6) + random.NextDouble() * 0.05;
            tops.Add($"{N(x - width / 2 + width * i / 6)},{N(y - width * rise)}!");
        }
        tops.Add($"{N(x + width / 2)},{N(y)}!");
        // Two points just below the foot, without the corner mark, round the underside by 0.03 of
        // the width.
        var path = Curve.Closed(Curve.Scallops(string.Join(' ', tops), 0.3)
            + $" {N(x + width * 0.2)},{N(y + width * 0.03)} {N(x - width * 0.2)},{N(y + width * 0.03)}");
        s.Faint(opacity, () =>
        {
            s.Fill(path, s.Gradient(0, y - width * 0.3, 0, y + width * 0.03, "0 " + light, "1 " + shade));
            // The white line is shifted right and down and kept inside the cloud. What remains of
            // it is a rim along the upper left; on the other side it falls outside.
            s.Within(path, () => s.Group("translate(2 3)", () => s.Line(path, "#ffffff", 4, 0.6)));
        });
    }

    /// <summary>A chain of hills or mountains from edge to edge, fading into mist at its foot.</summary>
    public static void Ridge(Sketch s, int seed, double y, double height, string top, string foot, double sharpness = 0,
        int peaks = 7, double mist = 1)
    {
        var random = new Random(seed);
        var line = new List<string> { $"-20,{N(y)}!" };
        // Even points are valleys at 0.15 to 0.4 of the height, odd ones peaks at 0.55 to 1. There
        // must be at least one peak, because the count divides the width.
        for (var i = 0; i <= peaks * 2; i++)
        {
            var high = i % 2 == 0 ? 0.15 + random.NextDouble() * 0.25 : 0.55 + random.NextDouble() * 0.45;
            // A point strays by at most 0.3 of a step, so neighbours cannot change places and the
            // outline does not fold over itself.
            var x = Width * (i + (random.NextDouble() - 0.5) * 0.6) / (peaks * 2);
            // A sharpness of 0 marks no point as a corner and gives soft hills; 1 marks them all
            // and gives crags.
            line.Add($"{N(x)},{N(y - height * high)}{(random.NextDouble() < sharpness ? "!" : "")}");
        }
        // The body goes down to twice the height below the base line and 20 past both sides, so
        // its lower edge has to be covered by something nearer.
        var path = Curve.Closed(string.Join(' ', line) + $" 740,{N(y)}! 740,{N(y + height * 2)}! -20,{N(y + height * 2)}!");
        s.Fill(path, s.Gradient(0, y - height, 0, y + height * mist, "0 " + top, "1 " + foot));
        s.Within(path, () => s.Group("translate(1 3)", () => s.Line(path, "#ffffff", 3, 0.16)));
    }

    /// <summary>
    /// The colour grows from nothing to its full strength at half height and fades again, so the
    /// band shows no upper or lower edge.
    /// </summary>
    public static void Mist(Sketch s, double y, double height, string colour, double strength) =>
        s.Fill($"M0 {N(y)}H{Width}V{N(y + height)}H0Z",
            s.Gradient(0, y, 0, y + height, $"0 {colour} 0", $"0.5 {colour} {strength:0.##}", $"1 {colour} 0"));

    public static void Ground(Sketch s, double y, string top, string bottom, double wave = 14, int seed = 3)
    {
        var random = new Random(seed);
        // Seven points 127 apart run from -20 to 742, each up to one wave above or below y.
        var line = string.Join(' ', Enumerable.Range(0, 7)
            .Select(i => $"{N(-20 + i * 127)},{N(y + (random.NextDouble() - 0.5) * 2 * wave)}"));
        // The outline ends at 1300 and beyond both sides, which keeps the light line along its
        // edge out of view everywhere but on top.
        var path = Curve.Closed($"-30,{N(y)}! {line} 750,{N(y)}! 750,1300! -30,1300!");
        s.Fill(path, s.Gradient(0, y, 0, Height, "0 " + top, "1 " + bottom));
        s.Within(path, () => s.Group("translate(0 3)", () => s.Line(path, "#ffffff", 4, 0.22)));
    }

    /// <summary>Still water with streaks that grow towards the viewer.</summary>
    public static void Water(Sketch s, double y, string far, string near, string gleam, int seed = 5)
    {
        s.Fill($"M0 {N(y)}H{Width}V{Height}H0Z", s.Gradient(0, y, 0, Height, "0 " + far, "1 " + near));
        var random = new Random(seed);
        for (var i = 0; i < 60; i++)
        {
            // The power of 1.6 gathers the streaks near the far shore: a random 0.5 becomes about
            // 0.33. The same depth then sets their position, length and thickness, so near ones
            // are longer and thicker.
            var depth = Math.Pow(random.NextDouble(), 1.6);
            double wy = y + 8 + depth * (Height - y), x = random.NextDouble() * Width, w = 20 + depth * 130;
            s.Fill(Curve.Strand($"{N(x - w)},{N(wy)},0 {N(x)},{N(wy + 1)},{N(1.4 + depth * 5)} {N(x + w)},{N(wy)},0"), gleam,
                0.16 + random.NextDouble() * 0.24);
        }
    }

    /// <summary>A broad tree with a trunk that spreads into roots.</summary>
    public static void Tree(Sketch s, double x, double y, double size, Ramp bark, Ramp leaves, int seed = 1, double outline = 5)
    {
        s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
        {
            // The group scales lines too, so the outline is divided by the size beforehand. At
            // 0.42, an outline of 4 is passed on as about 9.5 and comes out as 4 again. The size
            // must not be zero.
            new Pieces(bark).Shape("-20,-150! 20,-150! 16,-80 22,-30 52,4! 20,-2 8,8! -4,0 -24,6! -50,4! -22,-30 -16,-80", 6)
                .Folds("-4,-140,0 -6,-70,2.4 -10,-10,0", "8,-120,0 6,-60,2 10,-14,0").Draw(s, outline / size);
            var random = new Random(seed);
            // Ten points, 36 degrees apart, go round an ellipse from its top. The first is
            // appended again so that the last scallop closes the ring.
            string Round(double cx, double cy, double rx, double ry) =>
                Curve.Scallops(string.Join(' ', Enumerable.Range(0, 10).Select(i => (i * 36 - 90) * Math.PI / 180)
                .Append(-Math.PI / 2)
                .Select(a => $"{N(cx + rx * Math.Cos(a))},{N(cy + ry * Math.Sin(a))}!")), 0.24);
            // The middle crown comes last and so lies over the two side crowns, and all three hide
            // the top of the trunk.
            new Pieces(leaves).Shape(Round(-52, -176, 62, 46), 9).Shape(Round(54, -182, 60, 46), 9)
                .Shape(Round(0, -226, 74, 56), 9)
                .Folds("-40,-232,0 -24,-246,2.6 -6,-236,0", "10,-206,0 26,-218,2.6 42,-208,0",
                "-70,-176,0 -56,-188,2.4 -42,-178,0").Draw(s, outline / size);
        });
    }

    public static void Pine(Sketch s, double x, double y, double size, string top, string foot, string snow = "") =>
        s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
    {
        var path = Curve.Closed("0,-150! 14,-116 32,-98! 22,-98 16,-100! 30,-66 52,-50! 36,-50 24,-54! 42,-20 66,0! 20,8 " +
            "-20,8 -66,0! -42,-20 -24,-54! -36,-50 -52,-50! -30,-66 -16,-100! -22,-98 -32,-98! -14,-116");
        s.Fill(path, s.Gradient(0, -150, 0, 0, "0 " + top, "1 " + foot));
        // An empty snow colour leaves the tree bare. Otherwise three patches, wider towards the
        // foot, are clipped to the tree so that they end at its contour.
        if (snow != "")
            s.Within(path, () =>
            {
                foreach (var (dy, w) in ((int, int)[])[(-128, 16), (-78, 26), (-26, 38)])
                    s.Fill(Curve.Closed($"{-w - 10},{dy + 18} 0,{dy - 24} {w},{dy + 12} {w * 0.4:0.#},{dy + 4} 0,{dy + 14} " +
                        $"{-w * 0.5:0.#},{dy + 8}"), snow, 0.9);
            });
    });

    /// <summary>A stone of any size, standing on its foot.</summary>
    public static void Rock(Sketch s, double x, double y, double size, Ramp stone, double outline = 5) =>
        s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
        new Pieces(stone).Shape("-50,0! -56,-24! -34,-52! -6,-62! 26,-50! 50,-22! 54,0! 0,6", 9)
            .Folds("-6,-62,0 2,-36,2.4 -8,-6,0", "26,-50,0 20,-30,2 32,-8,0").Draw(s, outline / size));

    public static void Windows(Sketch s, params (double X, double Y, double Size)[] places)
    {
        foreach (var (x, y, size) in places)
        {
            Light(s, x, y, size * 4, "#ffcf7a", 0.5);
            // The arch springs at 0.4 of the size above the centre. Its control point at 1.2 puts
            // the crown at 0.8, just where the upright bar below begins.
            s.Fill($"M{N(x - size * 0.6)} {N(y + size)}V{N(y - size * 0.4)}Q{N(x)} {N(y - size * 1.2)} {N(x + size * 0.6)} " +
                $"{N(y - size * 0.4)}V{N(y + size)}Z", "#ffe2a0");
            s.Line($"M{N(x)} {N(y - size * 0.8)}V{N(y + size)}M{N(x - size * 0.6)} {N(y + size * 0.2)}H{N(x + size * 0.6)}",
                "#9a5a3a", size * 0.16);
        }
    }

    /// <summary>
    /// A short name for the number format of the path text, shared with the scene classes through
    /// their static using.
    /// </summary>
    public static string N(double value) => Curve.Number(value);
}
