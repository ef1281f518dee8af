using System.Text;

namespace Nivra.Content;

/// <summary>
/// Smooth outlines from a few points. Shapes are written as text: "x,y x,y! x,y", where ! marks a corner;
/// tapering strands as "x,y,width …" from root to tip.
/// </summary>
static class Curve
{
    readonly record struct Knot(double X, double Y, bool Corner, double Width = 0)
    {
        public static Knot operator +(Knot a, Knot b) => a with { X = a.X + b.X, Y = a.Y + b.Y };
        public static Knot operator -(Knot a, Knot b) => a with { X = a.X - b.X, Y = a.Y - b.Y };
        public static Knot operator *(Knot a, double by) => a with { X = a.X * by, Y = a.Y * by };
        public double Length => Math.Sqrt(X * X + Y * Y);
    }

    public static string Closed(string points) => Path(Parse(points), closed: true);

    public static string Open(string points) => Path(Parse(points), closed: false);

    /// <summary>A shape that is the same on both sides of x = 0; only its right half is given, from top to bottom.</summary>
    public static string Even(string half) =>
        Closed($"{half} {Mirror(string.Join(' ', half.Split(' ').Where(point => !point.StartsWith("0,"))))}");

    /// <summary>The same points on the other side of the axis x = 0, in reverse order, so that outlines can be joined.</summary>
    public static string Mirror(string points) =>
        string.Join(' ', points.Split(' ', StringSplitOptions.RemoveEmptyEntries).Reverse()
            .Select(p => p[0] == '-' ? p[1..] : "-" + p));

    /// <summary>An outline around a spine with a width at each point; a width of 0 makes a pointed end.</summary>
    public static string Strand(string spine)
    {
        var knots = Parse(spine);
        List<Knot> left = [], right = [];
        for (var i = 0; i < knots.Count; i++)
        {
            var at = knots[i];
            var end = i == 0 || i == knots.Count - 1;
            AddSides(at, Tangent(knots, i, false) ?? EndTangent(knots, i), at.Width, end);
            if (i == knots.Count - 1)
                break;
            var next = knots[i + 1];
            var (one, two) = Handles(knots, i, false);
            var middle = (at + next) * 0.125 + (one + two) * 0.375;
            var along = (next - at) * 0.75 + (two - one) * 0.75;
            // A pointed end keeps some belly, as hair and cloth do.
            var belly = at.Width == 0 || next.Width == 0 ? 0.6 : 0.5;
            AddSides(middle, along * (1 / Math.Max(along.Length, 1e-6)), (at.Width + next.Width) * belly, false);
        }
        right.Reverse();
        if (knots[^1].Width == 0)
            right.RemoveAt(0);
        if (knots[0].Width == 0)
            right.RemoveAt(right.Count - 1);
        return Path([.. left, .. right], closed: true);

        void AddSides(Knot at, Knot along, double width, bool corner)
        {
            var half = width / 2;
            left.Add(new(at.X + along.Y * half, at.Y - along.X * half, corner));
            right.Add(new(at.X - along.Y * half, at.Y + along.X * half, corner));
        }
    }

    /// <summary>The same spine with round ends: a shoulder, an elbow.</summary>
    public static string Round(string spine, bool start = true, bool end = false)
    {
        var knots = Parse(spine);
        if (start)
            knots.InsertRange(0, Cap(knots[0], knots[1]).Reverse());
        if (end)
            knots.AddRange(Cap(knots[^1], knots[^2]));
        return string.Join(' ', knots.Select(knot => $"{N(knot.X)},{N(knot.Y)},{N(knot.Width)}"));

        static IEnumerable<Knot> Cap(Knot at, Knot from)
        {
            var along = (at - from) * (at.Width / 2 / Math.Max((at - from).Length, 1e-6));
            foreach (var reach in (double[])[0.5, 0.85, 1])
                yield return (at + along * reach) with { Width = at.Width * Math.Sqrt(1 - reach * reach) };
        }
    }

    /// <summary>
    /// The part of a strand between two fractions of its length, narrowed and pointed at both ends: light on hair.
    /// </summary>
    public static string Gleam(string spine, double from, double to, double width, double side = 0)
    {
        var knots = Parse(spine);
        var text = new StringBuilder();
        const int Steps = 4;
        for (var i = 0; i <= Steps; i++)
        {
            var (at, along) = At(knots, from + (to - from) * i / Steps);
            var full = at.Width;
            var taper = Math.Sin(Math.PI * i / Steps);
            text.Append(N(at.X + along.Y * side * full / 2)).Append(',').Append(N(at.Y - along.X * side * full / 2))
                .Append(',').Append(N(i is 0 or Steps ? 0 : full * width * taper)).Append(' ');
        }
        return Strand(text.ToString());
    }

    /// <summary>The point at a fraction of an open line.</summary>
    public static Spot Along(string points, double fraction)
    {
        var at = At(Parse(points), fraction).Point;
        return (at.X, at.Y);
    }

    /// <summary>So many points on an open line, at even distances from its beginning to its end.</summary>
    public static Spot[] Spread(string points, int count)
    {
        var (fine, lengths) = Measure(points);
        return [.. Enumerable.Range(0, count).Select(i =>
        {
            var far = lengths[^1] * i / (count - 1);
            var next = Math.Clamp(Array.BinarySearch(lengths, far) is var found && found < 0 ? ~found : found, 1,
                fine.Length - 1);
            return Lerp(fine[next - 1], fine[next],
                (far - lengths[next - 1]) / Math.Max(lengths[next] - lengths[next - 1], 1e-6));
        })];
    }

    public static double Length(string points) => Measure(points).Lengths[^1];

    static (Spot[] Points, double[] Lengths) Measure(string points)
    {
        var knots = Parse(points);
        var steps = (knots.Count - 1) * 16;
        Spot[] fine = [.. Enumerable.Range(0, steps + 1).Select(i => At(knots, (double)i / steps).Point)
            .Select(at => (at.X, at.Y))];
        var lengths = new double[fine.Length];
        for (var i = 1; i < fine.Length; i++) lengths[i] = lengths[i - 1] + Distance(fine[i - 1], fine[i]);
        return (fine, lengths);
    }

    /// <summary>Puts an outward bulge between each two points, as clouds and lace have them.</summary>
    public static string Scallops(string points, double bulge)
    {
        var knots = Parse(points);
        var text = new StringBuilder();
        for (var i = 0; i < knots.Count; i++)
        {
            var (a, b) = (knots[i], knots[Math.Min(i + 1, knots.Count - 1)]);
            text.Append($"{N(a.X)},{N(a.Y)}! ");
            if (i < knots.Count - 1)
                foreach (var (t, far) in ((double, double)[])[(0.2, 0.8), (0.5, 1), (0.8, 0.8)])
                {
                    double dx = b.X - a.X, dy = b.Y - a.Y;
                    text.Append($"{N(a.X + dx * t + dy * bulge * far)},{N(a.Y + dy * t - dx * bulge * far)} ");
                }
        }
        return text.ToString().TrimEnd();
    }

    /// <summary>
    /// Tufts of fur along an outline that runs with the clock: at each point that ends with ~ the hair stands out so far and
    /// leans onwards.
    /// </summary>
    public static string Tufts(string points, double length = 9)
    {
        var words = points.Split([' ', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries);
        var knots = Parse(points.Replace("~", ""));
        var text = new StringBuilder();
        for (var i = 0; i < words.Length; i++)
        {
            if (words[i][^1] != '~')
            {
                text.Append(words[i]).Append(' ');
                continue;
            }
            var (at, before) = (knots[i], knots[Math.Max(i - 1, 0)]);
            var along = knots[Math.Min(i + 1, knots.Count - 1)] - before;
            along *= 1 / Math.Max(along.Length, 1e-6);
            var outward = new Knot(along.Y, -along.X, false);
            var tip = at + outward * length + along * (length * 0.3);
            var belly = (before + tip) * 0.5 + outward * (length * 0.45);
            text.Append($"{N(belly.X)},{N(belly.Y)} {N(tip.X)},{N(tip.Y)}! {N(at.X)},{N(at.Y)}! ");
        }
        return text.ToString().TrimEnd();
    }

    public static List<Spot> Corners(string points) =>
        [.. Parse(points).Where(knot => knot.Corner).Select(knot => (knot.X, knot.Y))];

    static (Knot Point, Knot Along) At(List<Knot> knots, double fraction)
    {
        var t = fraction * (knots.Count - 1);
        var segment = Math.Clamp((int)t, 0, knots.Count - 2);
        t -= segment;
        Knot a = knots[segment], b = knots[segment + 1];
        var (one, two) = Handles(knots, segment, false);
        var u = 1 - t;
        var along = (one - a) * (u * u) + (two - one) * (2 * u * t) + (b - two) * (t * t);
        return ((a * (u * u * u) + one * (3 * u * u * t) + two * (3 * u * t * t) + b * (t * t * t)) with { Width = a.Width * u
            + b.Width * t },
            along * (1 / Math.Max(along.Length, 1e-6)));
    }

    static List<Knot> Parse(string points)
    {
        var knots = new List<Knot>();
        foreach (var point in points.Split([' ', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries))
        {
            var values = point.TrimEnd('!').Split(',');
            knots.Add(new(double.Parse(values[0]), double.Parse(values[1]), point[^1] == '!',
                values.Length > 2 ? double.Parse(values[2]) : 0));
        }
        return knots;
    }

    static string Path(List<Knot> knots, bool closed)
    {
        var path = new StringBuilder("M").Append(N(knots[0].X)).Append(' ').Append(N(knots[0].Y));
        for (var i = 0; i < knots.Count - (closed ? 0 : 1); i++)
        {
            var to = knots[(i + 1) % knots.Count];
            var (one, two) = Handles(knots, i, closed);
            path.Append('C');
            foreach (var value in (double[])[one.X, one.Y, two.X, two.Y, to.X, to.Y])
                path.Append(N(value)).Append(' ');
            path.Length--;
        }
        return path.Append(closed ? "Z" : "").ToString();
    }

    static (Knot One, Knot Two) Handles(List<Knot> knots, int from, bool closed)
    {
        Knot a = knots[from], b = knots[(from + 1) % knots.Count];
        var length = (b - a).Length;
        Knot? leaving = Tangent(knots, from, closed), arriving = Tangent(knots, (from + 1) % knots.Count, closed);
        if (leaving is { } l && arriving is { } r)
            return (a + l * (length * 0.36), b - r * (length * 0.36));
        if (leaving is { } first)
            return Bent(a + first * (length * 0.5));
        if (arriving is { } last)
            return Bent(b - last * (length * 0.5));
        return (a + (b - a) * (1 / 3.0), a + (b - a) * (2 / 3.0));

        (Knot, Knot) Bent(Knot over) => (a + (over - a) * (2 / 3.0), b + (over - b) * (2 / 3.0));
    }

    /// <summary>The tangent of the circle through a point and its neighbours; none at corners and ends.</summary>
    static Knot? Tangent(List<Knot> knots, int at, bool closed)
    {
        var count = knots.Count;
        if (knots[at].Corner || !closed && (at == 0 || at == count - 1))
            return null;
        Knot before = knots[at] - knots[(at + count - 1) % count], after = knots[(at + 1) % count] - knots[at];
        double a = Math.Max(before.Length, 1e-6), b = Math.Max(after.Length, 1e-6);
        var sum = before * (b / a) + after * (a / b);
        return sum.Length < 1e-6 ? null : sum * (1 / sum.Length);
    }

    static Knot EndTangent(List<Knot> knots, int at)
    {
        var (one, two) = Handles(knots, Math.Min(at, knots.Count - 2), false);
        var along = at == 0 ? one - knots[0] : knots[^1] - two;
        return along * (1 / Math.Max(along.Length, 1e-6));
    }
}
