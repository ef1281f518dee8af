namespace Nivra.Content.Puzzles;

/// <summary>
/// One box of colours and a few strokes for scenes, props and hidden things, so that none stands out as another hand's.
/// </summary>
static class Paints
{
    public const string Ink = Sketch.Ink, Dusk = "#2a1f55";

    public static readonly Ramp
        White = Ramp.Of("#fbf7ff"), Cream = Ramp.Of("#fff0d6"), Rose = Ramp.Of("#ea6aa4"), Pink = Ramp.Of("#ffb6c4"),
        Red = Ramp.Of("#e0524f"), Orange = Ramp.Of("#f5953f"), Lemon = Ramp.Of("#ffe27a"), Leaf = Ramp.Of("#6cbf62"),
        Pine = Ramp.Of("#3c8a68"), Mint = Ramp.Of("#7fd8b8"), Teal = Ramp.Of("#35a5ad"), Sky = Ramp.Of("#86c3f5"),
        Blue = Ramp.Of("#5580dc"), Navy = Ramp.Of("#3d4796"), Violet = Ramp.Of("#9a7ad8"), Plum = Ramp.Of("#8c4380"),
        Oak = Ramp.Of("#dba56b"), Wood = Ramp.Of("#b0744a"), Walnut = Ramp.Of("#7c4c42"), Straw = Ramp.Of("#ecc985"),
        Crust = Ramp.Of("#e39d52"), Clay = Ramp.Of("#d67c5c"), Copper = Ramp.Of("#ea8f5c"), Steel = Ramp.Of("#c3cdea"),
        Iron = Ramp.Of("#5d5c86"), Linen = Ramp.Of("#e6d2b0"),
        Gold = new("#fff6c8", "#ffd36a", "#dc9a35", "#94561f"), Glass = new("#ffffff", "#d9efff", "#9cc4f0", "#4a6fb5"),
        Ember = new("#fff3b0", "#ffb347", "#f0692f", "#9c3322");

    const double Contour = 3;

    /// <summary>A shape in its contour, shaded on the right and rimmed with light on the left.</summary>
    public static Sketch Cel(this Sketch s, string path, Ramp ramp, double shade = 3.5, Action? inside = null)
    {
        s.Edge(path, Ink, Contour);
        s.Again(path, ramp.Shade, 0, 0);
        s.Within(path, () =>
        {
            var (x, y) = s.Within(-shade, -shade * 0.55);
            var (rimX, rimY) = s.Within(1.2, 1.2);
            s.Again(path, ramp.Ground, x, y);
            s.Edge(path, Land.Mix(ramp.Ground, ramp.Light, 0.75), 1.3, rimX, rimY);
            inside?.Invoke();
        });
        return s;
    }

    /// <summary>A shape of one colour in its contour: an opening, a label, the face of a box.</summary>
    public static Sketch Inked(this Sketch s, string path, string colour, double contour = Contour) =>
        s.Stroke(path, Ink, contour).Flat(path, colour);

    /// <summary>A handle, a rope, a bar.</summary>
    public static Sketch Rod(this Sketch s, string path, Ramp ramp, double width)
    {
        s.Stroke(path, Ink, width + Contour - 0.4).Stroke(path, width < 4 ? ramp.Ground : ramp.Shade, width);
        if (width >= 4) s.Group($"translate({N(-width / 7)} {N(-width / 7)})", () => s.Line(path, ramp.Ground, width * 0.62));
        return s;
    }

    public static Sketch Flat(this Sketch s, string path, string colour, double opacity = 1)
    {
        s.Fill(path, colour, opacity);
        return s;
    }

    public static Sketch Stroke(this Sketch s, string path, string colour, double width = 1.2, double opacity = 1)
    {
        s.Line(path, colour, width, opacity);
        return s;
    }

    public static Sketch Gleam(this Sketch s, string path, double width = 2.2) => s.Stroke(path, "#ffffff", width, 0.8);

    /// <param name="points">"x,y x,y".</param>
    public static Sketch Dots(this Sketch s, string points, string colour, double radius, double opacity = 1) =>
        s.Stroke(string.Concat(points.Split(' ').Select(point => $"M{point}h.1")), colour, radius * 2, opacity);

    public static Sketch Halo(this Sketch s, double x, double y, double radius, string colour, double strength)
    {
        Land.Light(s, x, y, radius, colour, strength);
        return s;
    }

    public static Sketch At(this Sketch s, double x, double y, Action draw, double size = 1, double turn = 0)
    {
        Land.Put(s, x, y, size, draw, turn);
        return s;
    }

    public static string Box(double x, double y, double width, double height, double round = 0)
    {
        if (round == 0) return $"M{N(x)} {N(y)}h{N(width)}v{N(height)}h{N(-width)}Z";
        var (r, w, h) = (N(round), width - 2 * round, height - 2 * round);
        return $"M{N(x + round)} {N(y)}h{N(w)}q{r} 0 {r} {r}v{N(h)}q0 {r} -{r} {r}h{N(-w)}q-{r} 0 -{r} -{r}v{N(-h)}" +
            $"q0 -{r} {r} -{r}Z";
    }

    public static string Disc(double x, double y, double rx, double? ry = null) =>
        $"M{N(x - rx)} {N(y)}a{N(rx)} {N(ry ?? rx)} 0 1 1 {N(2 * rx)} 0a{N(rx)} {N(ry ?? rx)} 0 1 1 {N(-2 * rx)} 0Z";

    /// <summary>A cylinder seen a little from above, without its lid.</summary>
    public static string Drum(double top, double bottom, double radius, double? foot = null) =>
        $"M{N(-radius)} {N(top)}A{N(radius)} {N(radius / 4)} 0 0 1 {N(radius)} {N(top)}L{N(foot ?? radius)} {N(bottom)}" +
        $"A{N(foot ?? radius)} {N((foot ?? radius) / 4)} 0 0 1 {N(-foot ?? -radius)} {N(bottom)}Z";

    /// <summary>An opening with a round head.</summary>
    public static string Arch(double x, double y, double width, double height) =>
        $"M{N(x)} {N(y + height)}V{N(y + width / 2)}a{N(width / 2)} {N(width / 2)} 0 0 1 {N(width)} 0V{N(y + height)}Z";

    public static string Blob(string points) => Curve.Closed(points);

    /// <summary>The right half of a shape that is the same on both sides, from top to bottom.</summary>
    public static string Even(string half) =>
        Blob($"{half} {Curve.Mirror(string.Join(' ', half.Split(' ').Where(point => !point.StartsWith("0,"))))}");

    public static string Star(double x, double y, double radius, double turn = 0, int points = 5, double waist = 0.52) =>
        Land.Polygon(Enumerable.Range(0, points * 2).Select(i =>
        {
            var (sin, cos) = Math.SinCos((i * 180.0 / points + turn) * Math.PI / 180);
            var reach = i % 2 == 0 ? radius : radius * waist;
            return (x + sin * reach, y - cos * reach);
        }));

    public static string N(double value) => Curve.Number(value);
}
