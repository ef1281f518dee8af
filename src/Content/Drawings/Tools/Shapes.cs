global using static Nivra.Content.Shapes;
global using Spot = (double X, double Y);

namespace Nivra.Content;

/// <summary>Paths of plain geometry, in pixels with y downwards. What is drawn freehand is a <see cref="Curve"/>.</summary>
static class Shapes
{
    extension(Spot)
    {
        public static Spot operator +(Spot a, Spot b) => (a.X + b.X, a.Y + b.Y);

        public static Spot operator -(Spot a, Spot b) => (a.X - b.X, a.Y - b.Y);

        public static Spot operator *(Spot a, double by) => (a.X * by, a.Y * by);
    }

    /// <summary>A number in a path: to a tenth, and as short as it can be written.</summary>
    public static string N(double value) => Math.Round(value, 1).ToString("0.#").Replace("-0.", "-.") is var text
        && text.StartsWith("0.") ? text[1..] : text;

    public static string N(Spot at) => $"{N(at.X)} {N(at.Y)}";

    /// <summary>A point as a <see cref="Curve"/> reads it.</summary>
    public static string P(Spot at) => $"{N(at.X)},{N(at.Y)}";

    public static double Between(this Random random, double from, double to) => from + random.NextDouble() * (to - from);

    public static double Distance(Spot a, Spot b) => double.Hypot(a.X - b.X, a.Y - b.Y);

    public static Spot Lerp(Spot a, Spot b, double share) => a + (b - a) * share;

    /// <param name="angle">Degrees, clockwise from the top.</param>
    public static Spot Polar(double r, double angle) =>
        (r * Math.Sin(angle * Math.PI / 180), -r * Math.Cos(angle * Math.PI / 180));

    /// <summary>Many marks as one path, which is filled or traced at once.</summary>
    public static string Many<T>(IEnumerable<T> all, Func<T, string> mark) => string.Concat(all.Select(mark));

    public static string Many(int count, Func<int, string> mark) => Many(Enumerable.Range(0, count), mark);

    public static string Polyline(params IEnumerable<Spot> corners) => "M" + string.Join(' ', corners.Select(N));

    public static string Polygon(params IEnumerable<Spot> corners) => Polyline(corners) + "Z";

    public static string Box(double x, double y, double width, double height, double round = 0)
    {
        var (w, h) = (width - 2 * round, height - 2 * round);
        string Bend(int dx, int dy) => round == 0 ? "" : $"a{N(round)} {N(round)} 0 0 1 {N(dx * round)} {N(dy * round)}";
        return $"M{N(x + round)} {N(y)}h{N(w)}{Bend(1, 1)}v{N(h)}{Bend(-1, 1)}h{N(-w)}" +
            (round == 0 ? "Z" : $"{Bend(-1, -1)}v{N(-h)}{Bend(1, -1)}Z");
    }

    public static string Disc(double x, double y, double r) => Disc(x, y, r, r);

    public static string Disc(double x, double y, double rx, double ry) =>
        $"M{N(x - rx)} {N(y)}a{N(rx)} {N(ry)} 0 1 1 {N(rx * 2)} 0a{N(rx)} {N(ry)} 0 1 1 {N(-rx * 2)} 0Z";

    /// <summary>An opening with a round head, from the middle of its sill.</summary>
    public static string Arch(double x, double y, double width, double height) =>
        $"M{N(x - width / 2)} {N(y)}v{N(width / 2 - height)}a{N(width / 2)} {N(width / 2)} 0 0 1 {N(width)} 0V{N(y)}Z";

    /// <param name="waist">How far the notches are from the middle, as a share of the radius.</param>
    public static string Star(double x, double y, double r, double turn = 0, int points = 5, double waist = 0.5) => Polygon(
        Enumerable.Range(0, points * 2).Select(i => Polar(i % 2 == 0 ? r : r * waist, turn + i * 180.0 / points) + (x, y)));

    /// <summary>A flat streak with pointed ends: a ripple, a wisp, a line in sand.</summary>
    public static string Streak(double x, double y, double reach, double thickness) =>
        $"M{N(x - reach)} {N(y)}q{N(reach)} {N(-thickness)} {N(reach * 2)} 0q{N(-reach)} {N(thickness)} {N(-reach * 2)} 0Z";

    /// <summary>A cord that hangs so much lower in its middle.</summary>
    public static string Sag(Spot from, Spot to, double by) => $"M{N(from)}Q{N(Lerp(from, to, 0.5) + (0, by * 2))} {N(to)}";

    public static Spot OnSag(Spot from, Spot to, double by, double share) =>
        Lerp(from, to, share) + (0, by * 4 * share * (1 - share));

    /// <summary>Any spot of an oval.</summary>
    public static Spot Anywhere(Random random, double x, double y, double rx, double ry)
    {
        double angle = random.Between(0, Math.Tau), far = Math.Sqrt(random.NextDouble());
        return (x + Math.Cos(angle) * rx * far, y + Math.Sin(angle) * ry * far);
    }
}
