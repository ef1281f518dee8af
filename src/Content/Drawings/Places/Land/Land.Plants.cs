/*
 * Draws trees, grass, reeds, ferns and creepers, mostly from a few path builders: Leaf and Leafy
 * make the leaves, Foliage layers them into masses, Tree sets several masses around a trunk, and
 * Meadow repeats one Tuft. Builders return path text, so that many pieces can share a single fill;
 * the other methods paint, from back to front. Sizes and turns vary by a Random seeded from a
 * parameter, a place or the text of a spine, so the same input gives the same plant.
 */
using System.Text;

namespace Nivra.Content;

static partial class Land
{
    /// <summary>A broad tree with a trunk that spreads into roots and boughs.</summary>
    public static void Tree(Sketch s, double x, double y, double size, Ramp bark, Ramp leaves, int seed = 1,
        double outline = 5) =>
        s.At(x, y, size, () =>
    {
        var ink = outline / Math.Abs(size);
        s.Footing(8, 2, 70, 0.3);
        // A darker mass goes behind the trunk and three lighter ones in front, where they hide the
        // ends of the boughs. Different seeds keep the masses from looking alike.
        Foliage(s, 6, -178, 92, 40, Mix(leaves, leaves.Line, 0.45), seed + 9, ink, 11);
        new Pieces(bark).Shape("-50,4! -22,-22 -14,-70 -24,-116 -62,-160! -52,-166! -10,-128! -6,-190! 8,-190! 10,-122! " +
            "54,-168! 62,-160! 22,-108 16,-64 24,-22 52,4! 22,-2 10,8! -4,0 -24,6!", 7)
            .Folds("-6,-120,0 -3,-70,2.2 -12,-8,0", "8,-96,0 7,-50,2 14,-8,0").Draw(s, ink);
        Foliage(s, 2, -222, 70, 52, leaves, seed, ink, 11);
        Foliage(s, 66, -188, 52, 34, leaves, seed + 1, ink, 11);
        Foliage(s, -58, -186, 56, 36, leaves, seed + 2, ink, 11);
    });

    /// <summary>A mass of leaves: a bush, or one part of a crown. Without an outline it stands far away.</summary>
    public static void Foliage(Sketch s, double x, double y, double rx, double ry, Ramp leaves, int seed = 1, double outline = 0,
        double leaf = 14)
    {
        var random = new Random(seed);
        // Offsets and size are shares of the radii, so a mass keeps its build at any proportion.
        string Clump(double dx, double dy, double size) =>
            Leafy(random, x + dx * rx, y + dy * ry, rx * size, ry * size * 0.92, leaf);
        var body = Clump(0, -0.1, 0.84) + Clump(-0.52, 0.24, 0.5) + Clump(0.5, 0.3, 0.52);
        // The line is drawn before the fill, which covers its inner half and the edges where the
        // three clumps overlap; only the outer contour stays.
        if (outline > 0)
            s.Line(body, Ink, outline);
        s.Fill(body, s.Down(y - ry, y + ry, "0.3 " + leaves.Shade, "1 " + Mix(leaves.Shade, leaves.Line, 0.5)));
        // The lighter clumps are smaller and sit further up and to the left, so the shade beneath
        // stays visible as the lower right side.
        s.Fill(Clump(-0.12, -0.34, 0.6) + Clump(-0.58, 0.08, 0.35) + Clump(0.44, 0.06, 0.32), leaves.Ground);
        var bright = Mix(leaves.Ground, leaves.Light, 0.5);
        s.Fill(Clump(-0.26, -0.56, 0.32) + Clump(-0.68, -0.04, 0.16), bright);
        // Loose leaves soften the borders: mid-toned ones over the dark lower part, bright ones
        // over the upper. Turns between 40 and 140 degrees let them hang.
        foreach (var (colour, dy) in ((string, double)[])[(leaves.Ground, 0.34), (bright, -0.24)])
            s.Fill(Many(7, _ => Leaf(Anywhere(random, x, y + dy * ry, rx * 0.66, ry * 0.32),
                leaf * random.Between(0.7, 1), random.Between(40, 140))), colour);
    }

    /// <summary>An oval whose edge is made of hanging leaves.</summary>
    public static string Leafy(Random random, double x, double y, double rx, double ry, double leaf)
    {
        // As many leaves as fit around the rim, whose length is taken as pi * (rx + ry): radii of
        // 70 and 52 with leaves of 11 give 31. Small ovals still get 6.
        var count = Math.Max(6, (int)((rx + ry) * Math.PI / leaf / 1.1));
        Spot On(double step, double beyond) => (x + Math.Cos(step * Math.Tau / count) * (rx + beyond),
            y + Math.Sin(step * Math.Tau / count) * (ry + beyond));
        var from = On(0, 0);
        var path = new StringBuilder($"M{from.X:0} {from.Y:0}");
        // Adds one curve that bulges sideways by a share of its length. Steps are differences of
        // rounded places, not rounded differences, so errors don't add up around the rim: from
        // 10.4 to 12.6 is 13 - 10 = 3.
        void Bow(Spot to)
        {
            double dx = Math.Round(to.X) - Math.Round(from.X), dy = Math.Round(to.Y) - Math.Round(from.Y);
            path.Append($"q{dx / 2 + dy * 0.3:0} {dy / 2 - dx * 0.3:0} {dx:0} {dy:0}");
            from = to;
        }
        for (var i = 0; i < count; i++)
        {
            // Makes the leaves hang on both sides: at the far right the cosine moves the tip a
            // half step on, at the far left a half step back, and both ways lead down.
            var tip = On(i + 0.5 + Math.Cos(i * Math.Tau / count) * 0.5, leaf * random.Between(0.2, 0.7));
            Bow((tip.X, tip.Y + leaf * 0.2));
            // The last leaf returns to the rim without a random offset, so the path ends where it
            // began and Z adds no notch.
            Bow(On(i + 1, i == count - 1 ? 0 : leaf * random.Between(-0.35, 0.1)));
        }
        return path.Append('Z').ToString();
    }

    /// <summary>One leaf from its stalk; at a turn of 0 degrees it points to the right, at 90 down.</summary>
    public static string Leaf(Spot stalk, double length, double turn, double belly = 0.42)
    {
        double dx = Math.Cos(turn * Math.PI / 180) * length, dy = Math.Sin(turn * Math.PI / 180) * length;
        // Out along one side and back along the other, widest nearer the stalk. A length of 10 at
        // 0 degrees puts the tip at 10,0 and the control points at 4,-4.2 and 4,4.2.
        return $"M{N(stalk)}q{N(dx * 0.4 + dy * belly)} {N(dy * 0.4 - dx * belly)} {N(dx)} {N(dy)}" +
            $"q{N(-dx * 0.6 - dy * belly)} {N(-dy * 0.6 + dx * belly)} {N(-dx)} {N(-dy)}Z";
    }

    /// <summary>
    /// A conifer of ragged skirts around its foot at 0,0. The place seeds the shape; without a snow
    /// colour the white layer is left out.
    /// </summary>
    public static void Pine(Sketch s, double x, double y, double size, string top, string foot, string snow = "") =>
        s.At(x, y, size, () =>
        {
            var random = new Random((int)(x * 3 + y));
            var tiers = Math.Abs(size) < 0.7 ? 4 : 6;
            s.Fill("M-5-30H5L7 8H-7Z", Mix(foot, Ink, 0.3));
            // From the lowest skirt upwards, so that each covers the top of the one below.
            for (var tier = tiers; tier > 0; tier--)
            {
                // low is 1 for the bottom skirt and falls towards the top. With six tiers the
                // lowest hem hangs at -4 with a reach near 58, the highest at about -117 with one
                // near 15.
                double low = (double)tier / tiers, hem = -140 + low * 136, tip = hem - 150.0 / tiers - 6 - low * 16,
                    reach = (6 + low * 52) * random.Between(0.9, 1.1);
                // One skirt: from the tip down to the right corner, leftwards along the teeth, and
                // back up. A positive deep pulls the hem up between teeth, a negative one lets it
                // bulge down as snow does.
                string Bough(double wide, double drop, int teeth, double deep, double droop = 0)
                {
                    var path = $"M0 {N(tip)}Q{N(wide * 0.36)} {N(drop - 14)} {N(wide)} {N(drop - 5)}";
                    for (var i = 1; i <= teeth; i++)
                    {
                        // Runs from right to left and ends at -1: four teeth end at 0.5, 0, -0.5
                        // and -1.
                        var at = 1 - 2.0 * i / teeth;
                        // The hem hangs lowest in the middle and rises by the square of at. At the
                        // corners droop cancels out, leaving drop - 5, the height at which the
                        // right side began.
                        path += $"Q{N((at + 0.9 / teeth) * wide * 0.84)} {N(drop - deep * random.Between(0.7, 1.5))} " +
                            $"{N(at * wide)} {N(drop + 4 - droop - at * at * (9 - droop) + random.Between(-2, 2))}";
                    }
                    return path + $"Q{N(-wide * 0.36)} {N(drop - 14)} 0 {N(tip)}Z";
                }
                // The change lies between 42% and 58%, so a skirt has a light left and a dark
                // right half with a soft ridge.
                string Sides(string colour, string dark) => s.Gradient(-20, 0, 30, -4, "0.42 " + colour, "0.58 " + dark);
                var needles = Mix(top, foot, low);
                s.Fill(Bough(reach, hem, 3 + tier, 9), Sides(needles, Mix(needles, Ink, 0.24)));
                // The snow is narrower and 6 higher than the needles, which therefore show below
                // it.
                if (snow != "")
                    s.Fill(Bough(reach * 0.86, hem - 6, 2 + tier / 2, -6, 5), Sides(snow, Mix(snow, "#7080d0", 0.42)));
            }
        });

    /// <summary>A far wood as one silhouette, of pointed and of round trees.</summary>
    public static void Treeline(Sketch s, int seed, double from, double to, double y, double height, string colour,
        double pointed = 0.5)
    {
        var random = new Random(seed);
        var path = new StringBuilder();
        // The step depends on the height, which must be above zero for the loop to end. Trees
        // stand closer than they are wide and merge.
        for (var x = from; x < to; x += height * random.Between(0.14, 0.36))
        {
            // The wood tapers off at both ends: trees there have 0.35 of their height and reach
            // the whole of it about 1.6 heights further in.
            var high = height * random.Between(0.55, 1) * Math.Min(1, 0.35 + Math.Min(x - from, to - x) / height / 2.5);
            Spot At(double aside, double up) => (Math.Round(x + aside * high), Math.Round(y - up * high));
            path.Append(random.NextDouble() < pointed
                ? Polygon(At(-0.32, 0), At(-0.14, 0.34), At(-0.22, 0.32), At(-0.07, 0.66), At(-0.13, 0.63), At(0, 1.1),
                    At(0.13, 0.63), At(0.07, 0.66), At(0.22, 0.32), At(0.14, 0.34), At(0.32, 0))
                : Billow(random, x, y - high * 0.34, high * 0.4, high * 0.34, 8));
        }
        s.Fill(path.ToString(), colour);
    }

    /// <summary>Blades of grass from one root, as a path, so that a whole meadow can be filled at once.</summary>
    public static string Tuft(Random random, double x, double y, double height, int blades = 5) =>
        Many(blades, i =>
        {
            // side runs from -0.4 to 0.4 for five blades. Outer blades lean outwards and are up to
            // 24% shorter, so the tuft is fullest in the middle.
            double side = (i + 0.5) / blades - 0.5, high = height * random.Between(0.6, 1) * (1 - Math.Abs(side) * 0.6),
                lean = height * (side * 1.2 + random.Between(-0.1, 0.2)), wide = height * 0.11;
            // The second curve comes down to a point wide to the right of the root, so a blade is
            // a sliver standing on y.
            return $"M{N(x + side * height * 0.45)} {N(y)}q{N(lean * 0.1)} {N(-high * 0.65)} {N(lean)} {N(-high)}" +
                $"q{N(wide - lean * 0.8)} {N(high * 0.45)} {N(wide - lean)} {N(high)}Z";
        });

    /// <summary>Bent blades and bulrushes from one root.</summary>
    public static void Rushes(Sketch s, int seed, double x, double y, double height, double lean, int count, Ramp blade,
        Ramp head)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            double root = x + random.Between(-0.14, 0.14) * height, high = height * random.Between(0.5, 1),
                aside = (lean + random.Between(-0.36, 0.36)) * high, wide = height * 0.036;
            // Every fourth stalk, beginning with the second, is a bulrush: six stalks hold two.
            if (i % 4 == 1)
            {
                Spot tip = (root + aside * 0.5, y - height * random.Between(0.8, 1.05));
                s.Rod($"M{N(root)} {N(y)}Q{N(root + aside * 0.1)} {N(y - high * 0.5)} {N(tip)}", blade, wide * 0.3, 3);
                // The head is drawn upright and tilted with its stalk, by 40 degrees for a lean of
                // 1.
                s.At(tip.X, tip.Y, height / 380, aside / high * 40, () =>
                {
                    s.Line("M0-20V-62", Ink, 2);
                    s.Inked("M-7 4V-38A7 8 0 0 1 7-38V4A7 8 0 0 1-7 4Z", s.Round(-7, 7, head), 3);
                });
                continue;
            }
            var spine = $"{N(root)},{N(y)},{N(wide * 0.7)} {N(root + aside * 0.25)},{N(y - high * 0.6)},{N(wide)} " +
                $"{N(root + aside)},{N(y - high)},0";
            // Later blades stand in front. They are darker and gleam less, which sets them off
            // from those behind.
            var front = (double)i / count;
            s.Inked(Curve.Strand(spine), s.Down(y - height, y, Mix(blade.Ground, blade.Shade, front), blade.Line));
            s.Fill(Curve.Gleam(spine, 0.35, 0.98, 0.36, 0.45), blade.Light, 0.7 - front * 0.3);
        }
    }

    /// <summary>A trunk, a root or a bough along its spine, with furrows that follow it.</summary>
    public static Pieces Bough(this Pieces wood, string spine, double shade, int furrows = 10) =>
        wood.Lock(spine, shade: shade).Within((s, bark) =>
        {
            // The sum of the characters is the seed, so a spine keeps its bark from one drawing to
            // the next.
            var random = new Random(spine.Sum(letter => letter));
            string Marks(int count, double width, double left, double right) => Many(count, _ =>
            {
                // A start of at most 0.78 and a length of at most 0.22 keep a mark from running
                // past the end of the spine.
                var from = random.Between(0, 0.78);
                return Curve.Gleam(spine, from, from + random.Between(0.12, 0.22), width, random.Between(left, right));
            });
            s.Fill(Marks(furrows / 2, 0.16, -0.3, 0.7), bark.Ramp.Shade, 0.7);
            s.Fill(Marks(furrows / 2, 0.1, -0.85, -0.3), bark.Ramp.Light, 0.4);
            s.Fill(Marks(furrows, 0.03, -0.8, 0.8), bark.Ramp.Line, 0.7);
        });

    /// <summary>A frond that rolls over to the side.</summary>
    public static void Fern(Sketch s, double x, double y, double size, double turn, Ramp green) => s.At(x, y, size, turn, () =>
        s.Stamp(() =>
        {
            const string Stalk = "0,0 14,-90 56,-170 124,-208";
            // Fifteen leaflets from 14% to 98% of the stalk. They grow from about 37 to 58 near
            // the sixth and shrink to 16 at the tip, while their turn follows the bend of the
            // stalk and their spread narrows.
            string Side(int side) => Many(15, i => Leaf(Curve.Along(Stalk, 0.14 + i * 0.06), 58 * Math.Sin(0.7 + i * 0.155),
                -88 + i * 4.8 + side * (72 - i * 2.6), 0.24));
            // The darker side goes first, then the lighter one over it, and the stalk last to
            // cover where the leaflets join.
            s.Inked(Side(1), s.Down(-220, 0, green.Ground, green.Shade, green.Line));
            s.Inked(Side(-1), s.Down(-220, 0, green.Light, green.Ground, green.Shade));
            s.Line(Curve.Open(Stalk), green.Light, 1.6, 0.7);
        }));

    /// <summary>Tufts of grass over a plain, as high as <paramref name="height"/> at its near end.</summary>
    public static void Meadow(Sketch s, Plain plain, int seed, double top, int count, double height, string colour,
        Func<Spot, bool> grows)
    {
        var random = new Random(seed);
        // The query is lazy and shares its Random with the loop below, so places and sizes are
        // drawn in turn. A different answer from grows therefore moves the later tufts too. The
        // power crowds them towards the far end.
        var spots = Enumerable.Range(0, count)
            .Select(_ => (X: random.Between(0, Width), Y: double.Lerp(top, Height, Math.Pow(random.NextDouble(), 1.5))));
        // Built for the first tuft and then kept, so that each stamp holds the same drawing; only
        // size and direction vary.
        string? tuft = null;
        foreach (var (x, y) in spots.Where(grows))
            s.At(x, y, plain.Size(y) * random.Between(0.6, 1.2) * (random.Next(2) * 2 - 1),
                () => s.Stamp(() => s.Fill(tuft ??= Tuft(random, 0, 0, height, 6), colour)));
    }

    /// <summary>A hanging shoot with leaves to either side.</summary>
    public static void Creeper(Sketch s, string points, int count, double leaf, Ramp green, double outline = 0)
    {
        var random = new Random(count);
        // Leaves sit evenly up to the very end, turn to the right and left of straight down by
        // turns, and shrink from 1.1 to about 0.7 of their size. The seed is the count, so shoots
        // with equal counts vary alike.
        string[] leaves = [.. Enumerable.Range(0, count).Select(i => Leaf(Curve.Along(points, (i + 1.0) / count),
            leaf * random.Between(0.7, 1.2) * (1.1 - 0.4 * i / count), 90 + (i % 2 * 2 - 1) * random.Between(25, 75), 0.55))];
        if (outline > 0) s.Line(string.Concat(leaves) + Curve.Open(points), Ink, outline);
        s.Line(Curve.Open(points), green.Line, leaf * 0.12);
        // Every third leaf shares a colour, so three fills do for the whole shoot, the brightest
        // on top.
        foreach (var (i, colour) in new[] { green.Shade, green.Ground, Mix(green.Ground, green.Light, 0.4) }.Index())
            s.Fill(string.Concat(leaves.Where((_, k) => k % 3 == i)), colour);
    }
}
