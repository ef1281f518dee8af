/*
 * Describes ground as a polygon that can be drawn, cut, moved and asked whether a spot lies in it.
 * Of turns a few points into a rough outline, and Around feeds it an oval. Holes count in Holds
 * but not in Outline, so a cut region still draws whole.
 */
using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

/// <summary>A piece of ground, its corners clockwise.</summary>
sealed record Region(Spot[] Corners, params Region[] Holes)
{
    /// <summary>Within a smooth line through some points, with a corner about every <paramref name="step"/> pixels.</summary>
    public static Region Of(string points, double step = 13, double rough = 2)
    {
        var knots = points.Split(' ');
        // The last knot goes in front and the first two behind, so the curve runs smoothly through
        // the seam.
        var around = string.Join(' ', [knots[^1], .. knots, knots[0], knots[1]]);
        // The fixed seed gives the same outline each time the same string is used.
        var (random, corners) = (new Random(points.Length), new List<Spot>());
        // Nine knots make 12 points and 11 spans; t runs from 1, the first knot, to 10, the same
        // knot again.
        for (var (t, gap) = (1.0, step); t < knots.Length + 1; t += 0.02)
        {
            var at = Curve.Along(around, t / (knots.Length + 2));
            if (corners.Count > 0 && Distance(at, corners[^1]) < gap) continue;
            corners.Add(Whole(at + (random.Between(-rough, rough), random.Between(-rough, rough))));
            gap = step * random.Between(0.6, 1.5);
        }
        return new([.. corners]);
    }

    public static Region Box(double left, double top, double right, double bottom) =>
        new([(left, top), (right, top), (right, bottom), (left, bottom)]);

    /// <summary>An uneven oval.</summary>
    public static Region Around(Spot middle, double rx, double ry)
    {
        var random = new Random((int)(middle.X * 3 + middle.Y));
        return Of(string.Join(' ', Enumerable.Range(0, 9).Select(i => (Angle: i * Math.Tau / 9, Far: random.Between(0.9, 1.1)))
            .Select(to => $"{middle.X + Math.Cos(to.Angle) * rx * to.Far:0},{middle.Y + Math.Sin(to.Angle) * ry * to.Far:0}")),
            rough: 1.625);
    }

    public string Outline => Polygon(Corners);
    public double Left => Corners.Min(corner => corner.X);
    public double Right => Corners.Max(corner => corner.X);
    public double Top => Corners.Min(corner => corner.Y);
    public double Bottom => Corners.Max(corner => corner.Y);

    public IEnumerable<(Spot From, Spot To)> Edges => Corners.Zip(Corners.Skip(1).Append(Corners[0]));

    public Region Without(params Region[] holes) => this with { Holes = [.. Holes, .. holes] };

    /// <summary>
    /// The copy has no holes.
    /// </summary>
    public Region Moved(double down) => new([.. Corners.Select(corner => corner + (0, down))]);

    public Spot Any(Random random) => Whole((random.Between(Left, Right), random.Between(Top, Bottom)));

    /// <summary>
    /// Counts the edges to the right of the spot; an odd number means inside. Level edges fail the
    /// first test, so the division never meets a zero height.
    /// </summary>
    public bool Holds(Spot at) => !Holes.Any(hole => hole.Holds(at)) && Edges.Count(edge => edge.From.Y > at.Y != edge.To.Y > at.Y
        && at.X < Lerp(edge.From, edge.To, (at.Y - edge.From.Y) / (edge.To.Y - edge.From.Y)).X) % 2 == 1;
}
