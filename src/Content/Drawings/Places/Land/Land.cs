using System.Text;

namespace Nivra.Content;

/// <summary>
/// What landscapes are made of. Far things have no contour and take the colour of the air; near ones stand in ink like
/// everything else. Here are their uneven outlines; sky, ground, plants and buildings stand in the files beside this one.
/// </summary>
static partial class Land
{
    public const double Width = 720, Height = 1280;

    /// <summary>A line broken again and again at its middles, as the edges of stone are.</summary>
    public static List<Spot> Rugged(Random random, double roughness, int depth, params IEnumerable<Spot> corners)
    {
        List<Spot> line = [.. corners];
        for (var step = 0; step < depth; step++)
            for (var i = line.Count - 1; i > 0; i--)
            {
                var (a, b) = (line[i - 1], line[i]);
                double along = random.Between(0.35, 0.65), aside = random.Between(-roughness, roughness);
                line.Insert(i, Lerp(a, b, along) + (b.Y - a.Y, a.X - b.X) * aside);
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
                var r = N(Distance(at, from) * random.Between(0.54, 0.68));
                path.Append($"a{r} {r} 0 0 1 {N(at - from)}");
            }
            else
                path.Append($"M{N(at)}");
            last = at;
        }
        return path.Append('Z').ToString();
    }
}
