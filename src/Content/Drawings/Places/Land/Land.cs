global using Spot = (double X, double Y);
using System.Text;

namespace Nivra.Content;

/// <summary>
/// What landscapes are made of. Far things have no contour and take the colour of the air; near ones stand in ink like
/// everything else. Here are the means of drawing and the lights; sky, ground and plants stand in the files beside this one.
/// </summary>
static partial class Land
{
    public const double Width = 720, Height = 1280;

    public static string N(double value) => Curve.Number(value);

    public static double Between(this Random random, double from, double to) => from + random.NextDouble() * (to - from);

    /// <summary>The colour that lies a share of the way from one to another: how a thing looks through air.</summary>
    public static string Mix(string from, string to, double share)
    {
        int a = Convert.ToInt32(from[1..], 16), b = Convert.ToInt32(to[1..], 16);
        int Channel(int shift) => (int)Math.Round(double.Lerp(a >> shift & 255, b >> shift & 255, Math.Clamp(share, 0, 1)));
        return $"#{Channel(16):x2}{Channel(8):x2}{Channel(0):x2}";
    }

    public static Ramp Mix(Ramp ramp, string air, double share) =>
        new(Mix(ramp.Light, air, share), Mix(ramp.Ground, air, share), Mix(ramp.Shade, air, share), Mix(ramp.Line, air, share));

    public static string Polygon(params IEnumerable<Spot> corners) => Polyline(corners) + "Z";

    public static string Polyline(params IEnumerable<Spot> corners) =>
        "M" + string.Join(' ', corners.Select(corner => $"{N(corner.X)} {N(corner.Y)}"));

    /// <summary>A flat streak with pointed ends: a ripple, a wisp, a line in sand.</summary>
    public static string Streak(double x, double y, double reach, double thickness) =>
        $"M{N(x - reach)} {N(y)}q{N(reach)} {N(-thickness)} {N(reach * 2)} 0q{N(-reach)} {N(thickness)} {N(-reach * 2)} 0Z";

    /// <summary>Draws around an origin of its own; a negative size mirrors.</summary>
    public static void Put(Sketch s, double x, double y, double size, Action draw, double turn = 0) =>
        s.Group(Placed(x, y, turn, size, Math.Abs(size)), draw);

    static string Placed(double x, double y, double turn, double wide, double high) =>
        $"translate({N(x)} {N(y)}){(turn == 0 ? "" : $" rotate({N(turn)})")} scale({wide:0.###} {high:0.###})";

    public static void Light(Sketch s, double x, double y, double r, string colour, double strength = 0.8) =>
        Haze(s, x, y, r, r, colour, strength);

    /// <summary>An oval without an edge: a pool of light, a bank of mist, a blush of colour.</summary>
    public static void Haze(Sketch s, double x, double y, double rx, double ry, string colour, double strength,
        double turn = 0) =>
        s.Group(Placed(x, y, turn, rx / 100, ry / 100), () =>
            s.Oval(0, 0, 100, 100, s.Glow(0, 0, 100, $"0 {colour} 1", $"0.18 {colour} 0.78", $"0.4 {colour} 0.42",
                $"0.62 {colour} 0.17", $"0.82 {colour} 0.04", $"1 {colour} 0"), strength));

    /// <summary>The shadow under what stands on the ground.</summary>
    public static void Footing(Sketch s, double x, double y, double reach, double strength = 0.4, string colour = Sketch.Ink)
    {
        Haze(s, x + reach * 0.2, y, reach * 1.7, reach * 0.42, colour, strength);
        s.Oval(x + reach * 0.1, y, reach, reach * 0.2, colour, strength * 0.6);
    }

    /// <summary>A shaft of light that widens and fades on its way.</summary>
    public static void Sunbeam(Sketch s, Spot from, Spot to, double width, string colour, double strength)
    {
        var paint = s.Gradient(from.X, from.Y, to.X, to.Y, $"0 {colour} 0", $"0.15 {colour} 1", $"0.6 {colour} 0.6",
            $"1 {colour} 0");
        foreach (var share in (double[])[0.5, 0.38, 0.2])
            s.Fill(Curve.Strand($"{N(from.X)},{N(from.Y)},{N(width * share * 0.6)} {N(to.X)},{N(to.Y)},{N(width * share * 2)}"),
                paint, strength / 3);
    }

    public static void Spark(Sketch s, double x, double y, double r, string colour = "#fff8e0", double opacity = 1) =>
        s.Fill($"M{N(x)} {N(y - r)}Q{N(x)} {N(y)} {N(x + r)} {N(y)}Q{N(x)} {N(y)} {N(x)} {N(y + r)}Q{N(x)} {N(y)} {N(x - r)} " +
            $"{N(y)}Q{N(x)} {N(y)} {N(x)} {N(y - r)}Z", colour, opacity);

    /// <summary>Small lights strewn over an oval: fireflies, embers, glints.</summary>
    public static void Glimmer(Sketch s, int seed, int count, double x, double y, double rx, double ry, string colour,
        double size = 2)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            var (px, py) = Within(random, x, y, rx, ry);
            var r = size * random.Between(0.45, 1.2);
            if (i % 2 == 0)
                Light(s, px, py, r * 7, colour, 0.55);
            s.Oval(px, py, r, r, Mix(colour, "#ffffff", 0.6), random.Between(0.6, 1));
        }
    }

    public static void Windows(Sketch s, params (double X, double Y, double Size)[] places)
    {
        foreach (var (x, y, size) in places)
        {
            Light(s, x, y, size * 4.4, "#ffbe62", 0.55);
            Put(s, x, y, size / 10, () =>
            {
                const string Pane = "M-6 10V-3C-6-11 6-11 6-3V10Z";
                s.Line(Pane, "#5c3448", 2.4);
                s.Fill(Pane, s.Gradient(0, -9, 0, 10, "0 #ffc463", "1 #fff4c8"));
                s.Line("M0-9V10M-6 1H6", "#8a4e40", 1.2);
            });
        }
    }

    static Spot Within(Random random, double x, double y, double rx, double ry)
    {
        double angle = random.Between(0, Math.Tau), far = Math.Sqrt(random.NextDouble());
        return (x + Math.Cos(angle) * rx * far, y + Math.Sin(angle) * ry * far);
    }

    /// <summary>A line broken again and again at its middles, as the edges of stone are.</summary>
    public static List<Spot> Rugged(Random random, double roughness, int depth, params IEnumerable<Spot> corners)
    {
        List<Spot> line = [.. corners];
        for (var step = 0; step < depth; step++)
            for (var i = line.Count - 1; i > 0; i--)
            {
                var (a, b) = (line[i - 1], line[i]);
                double along = random.Between(0.35, 0.65), aside = random.Between(-roughness, roughness);
                line.Insert(i, (double.Lerp(a.X, b.X, along) + (b.Y - a.Y) * aside,
                    double.Lerp(a.Y, b.Y, along) - (b.X - a.X) * aside));
            }
        return line;
    }

    /// <summary>An oval of uneven round bumps: cloud, smoke, moss, a far crown.</summary>
    public static string Billow(Random random, double x, double y, double rx, double ry, int bumps = 11)
    {
        var path = new StringBuilder();
        Spot? last = null;
        var start = random.Between(0, 1);
        for (var i = 0; i <= bumps; i++)
        {
            var free = i > 0 && i < bumps;
            double angle = start + (i + (free ? random.Between(-0.36, 0.36) : 0)) * Math.Tau / bumps,
                far = free ? random.Between(0.88, 1.04) : 1;
            Spot at = (x + Math.Cos(angle) * rx * far, y + Math.Sin(angle) * ry * far);
            if (last is { } from)
            {
                var r = N(double.Hypot(at.X - from.X, at.Y - from.Y) * random.Between(0.54, 0.68));
                path.Append($"a{r} {r} 0 0 1 {N(at.X - from.X)} {N(at.Y - from.Y)}");
            }
            else
                path.Append($"M{N(at.X)} {N(at.Y)}");
            last = at;
        }
        return path.Append('Z').ToString();
    }
}
