/*
 * Turns measures on flat ground into spots of the picture and back. At sends a place and its
 * distance through the inherited See, and Patch, Ring and Around build their shapes on it;
 * Distance and Size go the other way, from a height in the picture to the ground. Boards and
 * Flagstones paint whole floors with these, each from a Random made with its seed, so the same
 * arguments give the same floor again. Cells and Cut shape the stones while they are still flat,
 * before At puts them in perspective.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>
/// Level ground in perspective. At a distance of 1, the lower edge of the picture, its measures are pixels; at 2 they are half.
/// </summary>
sealed class Plain(double centre, double horizon) : Perspective(centre, horizon, Height - horizon, Depth)
{
    /// <summary>How many pixels of the nearest ground make one step of distance.</summary>
    const double Depth = 1100;

    public Spot At(double aside, double distance, double up = 0) => See((aside, up, distance * Depth));

    /// <summary>
    /// Meant for heights below the horizon: just under it the distance grows without bound, and
    /// above it the result turns negative.
    /// </summary>
    public double Distance(double y) => Eye.Y / (y - Horizon);

    /// <summary>How large a thing is that stands at this height of the picture.</summary>
    public double Size(double y) => 1 / Distance(y);

    public string Patch(double left, double right, double near, double far) =>
        Polygon(At(left, near), At(left, far), At(right, far), At(right, near));

    public string Ring(double aside, double distance, double radius) =>
        Polygon(Enumerable.Range(0, 72).Select(i => Around(aside, distance, radius, i * 5)));

    /// <summary>
    /// The radius is in pixels of the nearest ground but distance counts in steps of Depth, hence
    /// the division: a radius of 110 at 90 degrees adds 0.1 to the distance.
    /// </summary>
    public Spot Around(double aside, double distance, double radius, double degrees) =>
        At(aside + Math.Cos(degrees * Math.PI / 180) * radius, distance + Math.Sin(degrees * Math.PI / 180) * radius / Depth);

    /// <summary>Boards laid across, each of its own shade, with joints, grain and nails.</summary>
    public void Boards(Sketch s, int seed, double left, double right, double near, double far, double step, Ramp wood)
    {
        var random = new Random(seed);
        string edges = "", grain = "", nails = "";
        s.Fill(Patch(left + 6, right - 6, near, far), wood.Line);
        // Rows go from far to near, so that nearer boards paint over farther ones. The step must
        // be above zero or the loop never ends.
        for (var back = far; back > near; back -= step)
        {
            double front = back - step * 0.92, from = left + random.Between(-9, 9), end = right + random.Between(-9, 9);
            while (from < end)
            {
                // A joint that would fall within 120 of the end is dropped and the board runs
                // through, so that no short scrap closes the row.
                var to = from + random.Between(380, 760) is var joint && joint < end - 120 ? joint : end;
                s.Fill(Patch(from, to, front, back), Mix(wood.Ground, wood.Shade, random.Between(0, 0.7)));
                edges += Polyline(At(from + 3, back - step * 0.07), At(to - 3, back - step * 0.07));
                for (var i = 0; i < 3 && back < 2.6; i++)
                {
                    var (x, y) = At(double.Lerp(from, to, random.Between(0.2, 0.8)), back - step * random.Between(0.25, 0.75));
                    grain += Streak(x, y, (to - from) * random.Between(0.08, 0.2) / back, 2.6 / back);
                }
                foreach (var aside in back < 2 ? [from + 16, to - 16] : (double[])[])
                    nails += Polyline(At(aside, back - step * 0.45), At(aside + 2, back - step * 0.45));
                from = to + 4;
            }
        }
        s.Line(edges, wood.Light, 1.2, 0.45);
        s.Fill(grain, wood.Line, 0.4);
        s.Line(nails, wood.Line, 3, 0.7);
    }

    /// <summary>Stones of uneven shape that fit each other; <paramref name="order"/> 1 makes them as regular as basalt.</summary>
    public void Flagstones(Sketch s, int seed, double size, double far, Ramp stone, double joint = 0.06, double order = 0.3,
        Func<Spot, bool>? lies = null)
    {
        var random = new Random(seed);
        string[] shades = ["", "", "", ""];
        // Cells strews all its points before it yields the first stone, so the shades picked below
        // cannot change the shapes.
        foreach (var cell in Cells(random, size, far, order))
        {
            Spot middle = (cell.Average(corner => corner.X), cell.Average(corner => corner.Y));
            var seen = At(middle.X, middle.Y / Depth);
            if (seen.X < -size || seen.X > Width + size || lies?.Invoke(seen) == false)
                continue;
            // Near stones lose their corners: each gives way to two points, 13 percent along the
            // edges that meet there.
            var worn = middle.Y / Depth < 1.8
                ? cell.SelectMany((corner, i) => (Spot[])[Lerp(corner, cell[(i + cell.Count - 1) % cell.Count], 0.13),
                    Lerp(corner, cell[(i + 1) % cell.Count], 0.13)])
                : cell;
            var path = Polygon(worn.Select(corner => Lerp(corner, middle, joint))
                .Select(corner => At(corner.X, corner.Y / Depth)).Select(corner => (Math.Round(corner.X), corner.Y)));
            shades[random.Next(shades.Length)] += path;
        }
        foreach (var (colour, lift) in ((string, double)[])[(stone.Line, 2.4), (stone.Light, -1.1)])
            foreach (var path in shades)
                s.Again(path, colour, lift * 0.3, lift);
        for (var i = 0; i < shades.Length; i++)
            s.Again(shades[i], Mix(stone.Ground, stone.Shade, i / 3.0));
    }

    /// <summary>Around each of a field of strewn points, the ground that is nearer to it than to any other.</summary>
    static IEnumerable<List<Spot>> Cells(Random random, double size, double far, double order)
    {
        List<Spot> points = [];
        double Stray() => random.Between(-0.5, 0.5) * (1 - order) * size;
        for (var row = 0; Depth * 0.9 + row * size * 0.87 < far * Depth; row++)
            for (var x = -Width * far * 0.7 + row % 2 * size / 2; x < Width * far * 0.7; x += size)
                points.Add((x + Stray(), Depth * 0.9 + row * size * 0.87 + Stray()));
        foreach (var point in points)
        {
            var cell = Enumerable.Range(0, 6).Select(i => (point.X + Math.Cos(i * Math.Tau / 6) * size * 0.9,
                point.Y + Math.Sin(i * Math.Tau / 6) * size * 0.9)).ToList<Spot>();
            // The hexagon reaches 0.9 of size from its point and a cut falls halfway to the
            // neighbour, so a point 1.8 sizes away can no longer touch it; 2 is enough.
            foreach (var other in points.Where(p => p != point && Shapes.Distance(p, point) < size * 2))
                cell = Cut(cell, point, other);
            yield return cell;
        }
    }

    static List<Spot> Cut(List<Spot> cell, Spot own, Spot other)
    {
        // Negative on the side of own, zero on the line halfway between the two, positive on the
        // side of other.
        double Beyond(Spot p) =>
            (p.X - (own.X + other.X) / 2) * (other.X - own.X) + (p.Y - (own.Y + other.Y) / 2) * (other.Y - own.Y);
        List<Spot> kept = [];
        for (var i = 0; i < cell.Count; i++)
        {
            var (a, b) = (cell[i], cell[(i + 1) % cell.Count]);
            if (Beyond(a) <= 0)
                kept.Add(a);
            // The edge crosses the line: values of -3 and 1 give a share of 0.75, and the new
            // corner goes there.
            if (Beyond(a) * Beyond(b) < 0 && Beyond(a) / (Beyond(a) - Beyond(b)) is var share)
                kept.Add(Lerp(a, b, share));
        }
        return kept;
    }
}
