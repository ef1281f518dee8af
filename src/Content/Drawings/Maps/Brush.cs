using static Nivra.Content.Land;

namespace Nivra.Content.Maps;

/// <summary>Something that stands on a map, drawn around its foot; it keeps others this far away.</summary>
sealed record Prop(double Reach, double Height, Action<Sketch> Draw);

/// <summary>
/// The few strokes that small things are made of. A shape is a path, or points as <see cref="Curve"/> reads them.
/// </summary>
static class Brush
{
    /// <summary>Seen at a slant, a circle on the ground is this much lower than wide.</summary>
    public const double Slant = 0.55;

    public const string Ink = Sketch.Ink, Flame = "#ffbe62", Pane = "#ffe9a8";

    public static readonly Ramp Timber = new("#e6b67e", "#b57d52", "#80503f", "#4f3038"),
        Brass = new("#fff3c0", "#f5c456", "#cc8a30", "#84502c"),
        Linen = new("#ffffff", "#fff3dc", "#dcc4bc", "#96809a"),
        Scarlet = new("#ff9f8a", "#e8544e", "#b03652", "#6c2448");

    extension(Spot)
    {
        public static Spot operator +(Spot a, Spot b) => (a.X + b.X, a.Y + b.Y);
        public static Spot operator -(Spot a, Spot b) => (a.X - b.X, a.Y - b.Y);
        public static Spot operator *(Spot a, double by) => (a.X * by, a.Y * by);
    }

    extension(Sketch s)
    {
        /// <summary>With contour, an edge of shade and a rim of light; details lie within it.</summary>
        public void Solid(string shape, Ramp ramp, double shade = 3, Action? details = null, double ink = 3.2)
        {
            var path = Path(shape);
            s.Trace(path, Ink, ink);
            s.Again(path, ramp.Shade, 0, 0);
            s.Within(path, () =>
            {
                s.Again(path, ramp.Ground, -shade, -shade * 0.45);
                s.Group("translate(1.1 1.1)", () => s.Trace(path, ramp.Light, 1.2, 0.7));
                details?.Invoke();
            });
        }

        public void Inked(string shape, string colour, double ink = 2.8)
        {
            s.Trace(Path(shape), Ink, ink);
            s.Again(Path(shape), colour, 0, 0);
        }

        public void Rod(string path, string colour, double width)
        {
            s.Line(path, Ink, width + 2.6);
            s.Line(path, colour, width);
        }

        /// <summary>Draws on a flat face: x runs along one of its edges, y along the other.</summary>
        public void OnFace(Spot origin, Spot x, Spot y, Action draw) =>
            s.Group($"matrix({x.X:0.###} {x.Y:0.###} {y.X:0.###} {y.Y:0.###} {N(origin.X)} {N(origin.Y)})", draw);

        /// <summary>What a thing throws on the ground, away from the light.</summary>
        public void Shadow(double reach, double strength = 0.26) => s.Oval(reach * 0.3, 1, reach, reach * 0.38, Ink, strength);
    }

    public static string At(Spot spot) => $"{N(spot.X)} {N(spot.Y)}";

    /// <summary>Whole pixels keep the files small.</summary>
    public static Spot Whole(Spot spot) => (Math.Round(spot.X), Math.Round(spot.Y));

    public static double Distance(Spot a, Spot b) => double.Hypot(a.X - b.X, a.Y - b.Y);

    public static Spot Lerp(Spot a, Spot b, double t) => a + (b - a) * t;

    public static string Disc(double x, double y, double rx, double ry) =>
        $"M{N(x - rx)} {N(y)}a{N(rx)} {N(ry)} 0 1 1 {N(rx * 2)} 0a{N(rx)} {N(ry)} 0 1 1 {N(-rx * 2)} 0Z";

    /// <summary>A round-headed door or window on its sill.</summary>
    public static string Arch(double x, double y, double width, double height) =>
        $"M{N(x - width / 2)} {N(y)}v{N(width / 2 - height)}a{N(width / 2)} {N(width / 2)} 0 0 1 {N(width)} 0V{N(y)}Z";

    public static string Star(double x, double y, double r, double inner = 0.48, int points = 5) =>
        Polygon(Enumerable.Range(0, points * 2).Select(i =>
            (Spot)(x + Math.Sin(i * Math.PI / points) * r * (i % 2 == 0 ? 1 : inner),
            y - Math.Cos(i * Math.PI / points) * r * (i % 2 == 0 ? 1 : inner))));

    /// <summary>Many small marks as one path.</summary>
    public static string Many(int count, Func<int, string> mark) => string.Concat(Enumerable.Range(0, count).Select(mark));

    static string Path(string shape) => shape[0] == 'M' ? shape : Curve.Closed(shape);
}
