/*
 * Paints the ground of a map straight into the sketch s, so the order of calls is the order of
 * layers, and what is called later covers what came before. Plateau builds a terrace out of Cliff,
 * a hanging lip and Mottle, while Marks strews the strokes of Grass and Waves over a region.
 * Shapes are path strings in page pixels, with y running downwards. Their unevenness comes from
 * the shared random, so one draw more or less changes the random shapes that follow.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

abstract partial class Map
{
    /// <summary>Everything below a height, in colours that run from there to another.</summary>
    protected void Wash(double top, double bottom, params string[] stops) =>
        s.Fill($"M0 {N(top)}H{Wide}V{High}H0Z", s.Down(top, bottom, stops));

    /// <summary>The air between the eye and what is far.</summary>
    protected void Veil(double y, double reach, string colour, double strength) => s.Fill($"M0 {y - reach}H{Wide}V{y + reach}H0Z",
        s.Down(y - reach, y + reach, $"0 {colour} 0", $"0.5 {colour} 1", $"1 {colour} 0"), strength);

    /// <summary>
    /// Darkens the ground towards the edges; the road and what stands by it come afterwards, and keep their light.
    /// </summary>
    protected void Dusk(string colour, double strength) => s.Group($"translate({Wide / 2} 440) scale(1 1.5)", () =>
        s.Oval(0, 0, 620, 620, s.Glow(0, 0, 540, $"0.42 {colour} 0", $"1 {colour} 1"), strength));

    /// <summary>Water or ice that lies lower than the ground around it.</summary>
    protected void Basin(string shape, Ramp bank, Ramp water, double depth = 8)
    {
        s.Trace(shape, bank.Light, 8, 0.5);
        s.Inked(shape, bank.Shade);
        // The water is the same shape moved down by the depth and clipped to the basin. A strip of
        // the bank's shade stays bare along the far rim, and nothing spills over the near one.
        s.Within(shape, () => s.At(0, depth, () =>
        {
            s.Again(shape, water.Shade);
            s.Again(shape, water.Ground, 2, 7);
            s.Trace(shape, water.Light, 2.4, 0.8);
        }));
    }

    /// <summary>A curtain of water, ice or lava down a cliff.</summary>
    protected void Fall(double x, double y, double half, double height, Ramp flow) => s.At(x, y, () =>
    {
        // The foot is 8 wider than the top, so a half of 15 gives 30 above and 38 below. Streaks
        // start in the upper 0.7 of the height and are 0.3 of it long, so they end at the foot at
        // the latest.
        s.Cel($"M{-half} 0q{half} -7 {half * 2} 0l4 {height}q{-half - 4} 9 {-half * 2 - 8} 0Z", flow, 4, () =>
            s.Line(Many((int)half, _ => $"M{random.Between(-half, half):0} {random.Between(0, height * 0.7):0}v{height * 0.3:0}"),
                flow.Light, 1.6, 0.8), 2.2);
        s.Fill(Billow(random, 0, height + 2, half + 9, 5, 9), flow.Light, 0.95);
    });

    /// <summary>
    /// The crest has to run from left to right: its end is joined to the lower right corner and
    /// then to the lower left, and a crest running the other way would make the outline cross
    /// itself.
    /// </summary>
    protected void Hills(string crest, string top, string foot, double from, double to)
    {
        var path = Curve.Closed($"{crest} {Wide + 20},{to}! -20,{to}!");
        s.Fill(path, s.Down(from, to, top, foot));
        s.Within(path, () => s.At(1, 2, () => s.Line(Curve.Open(crest), "#ffffff", 2, 0.16)));
    }

    /// <summary>
    /// Land on a cliff of its own. With a <paramref name="keel"/> it floats, and tapers to a point so far below.
    /// </summary>
    protected void Plateau(Region land, double height, Ramp top, Ramp rock, double keel = 0, double lip = 5, string glow = "")
    {
        Cliff(land, height, rock, keel, glow);
        // Edges that run leftwards are the front ones, provided the corners go clockwise on the
        // page, as those of the terraces in PassMap do. The middle of each lip hangs a quarter of
        // lip plus half its random drop: with 5, between 3.75 and 8.25 pixels.
        var hem = Many(land.Edges.Where(edge => edge.To.X < edge.From.X), edge =>
            $"M{N(edge.From)}v{N(lip / 2)}Q{N(Lerp(edge.From, edge.To, 0.5) + (0, lip * random.Between(1, 2.8)))} " +
            $"{N(edge.To + (0, lip / 2))}V{edge.To.Y}Z");
        s.Again(hem, Ink, 1, 3, 0.35);
        s.Trace(land.Outline, Ink, 3);
        s.Again(hem, top.Shade);
        s.Trace(land.Outline, top.Shade, 1);
        s.Again(land.Outline, s.Gradient(land.Left, land.Top, Lerp((land.Left, 0), (land.Right, 0), 0.3).X, land.Bottom,
            "0 " + Mix(top.Ground, top.Light, 0.22), "1 " + top.Ground));
        s.Within(land.Outline, () =>
        {
            Mottle(land, top);
            s.Trace(land.Outline, top.Light, 3.4, 0.6);
        });
    }

    void Cliff(Region land, double height, Ramp rock, double keel, string glow)
    {
        double middle = (land.Left + land.Right) / 2, half = (land.Right - land.Left) / 2;
        // Neighbouring faces look up the same foot for a shared corner, so no gap opens between
        // them; Distinct is needed because a repeated key would throw. With a keel, feet move 22%
        // towards the middle and hang lowest there: between 0 and 200, a corner at 50 gets its
        // foot at 61 and half of the keel before the random factor.
        var feet = land.Corners.Distinct().ToDictionary(corner => corner, corner => keel == 0
            ? corner + (0, Math.Round(height * random.Between(0.88, 1.1)))
            : Whole((double.Lerp(corner.X, middle, 0.22),
                corner.Y + height + keel * (1 - Math.Abs(corner.X - middle) / half) * random.Between(0.55, 1.1))));
        var faces = land.Edges.Where(edge => edge.To.X < edge.From.X).OrderBy(edge => edge.From.Y)
            .Select(edge => (edge.From, edge.To, Path: Polygon(edge.From, edge.To, feet[edge.To], feet[edge.From]))).ToArray();
        var wall = Many(faces, face => face.Path);
        // Inked before the faces are filled, so that their fills cover the seams and only the
        // outer contour keeps its ink.
        s.Line(wall, Ink, 3.2);
        foreach (var (from, to, path) in faces)
        {
            // The slope of the edge tells which way the face looks; those turned to the left are
            // lit. From 590,642 to 490,594 it is 48 / 111 = 0.43, which takes the lightest tone
            // unless chance takes more than 0.13 away.
            var lit = (from.Y - to.Y) / Distance(from, to) + random.Between(-0.22, 0.22);
            s.Fill(path, lit > 0.3 ? Mix(rock.Ground, rock.Light, 0.3) : lit > -0.05 ? rock.Ground
                : lit > -0.4 ? Mix(rock.Ground, rock.Shade, 0.6) : rock.Shade);
        }
        Spot Down(Spot corner, double share) => Whole(Lerp(corner, feet[corner], share));
        string Band(double least, double most) => Many(faces, face => random.Between(least, most) is var t
            ? Polygon(Down(face.From, t), Down(face.To, t + random.Between(-0.1, 0.1)), feet[face.To], feet[face.From]) : "");
        // Both bands reach down to the feet, so the rock darkens in two steps. The lower one
        // starts at 0.96 of the way at most, which keeps its upper edge above the feet.
        s.Fill(Band(0.4, 0.65), glow == "" ? rock.Line : glow, 0.24);
        s.Fill(Band(0.72, 0.86), glow == "" ? rock.Line : glow, glow == "" ? 0.3 : 0.55);
        s.Line(Many(faces.Where(_ => random.Next(3) > 0), face =>
            Polyline(face.From, Down(face.From, random.Between(0.4, 1)))), rock.Line, 1.1, 0.6);
    }

    /// <summary>Lighter and darker patches, so that no ground is one flat colour.</summary>
    protected void Mottle(Region land, Ramp ground)
    {
        // Counted from the bounding box: 200 by 110 gives 1 + 2 = 3 pairs of discs for each of the
        // two colours, and the smallest land still gets one.
        var count = 1 + (int)((land.Right - land.Left) * (land.Bottom - land.Top) / 11000);
        foreach (var (colour, strength) in ((string, double)[])[(ground.Shade, 0.3), (ground.Light, 0.18)])
            s.Fill(Many(count, _ => (land.Any(random), random.Between(22, 56)) is var ((x, y), r)
                ? Disc(x, y, r, r * 0.24) + Disc(x + r * 0.5, y + r * 0.24, r * 0.7, r * 0.18) : ""), colour, strength);
    }

    /// <summary>Small marks all over a piece of ground.</summary>
    protected string Marks(Region land, int count, Func<double, double, string> mark) =>
        Many(count, _ => land.Any(random) is var at && land.Holds(at) ? mark(at.X, at.Y) : "");

    /// <summary>
    /// The count is an upper limit, as Marks drops points that the land does not hold. The
    /// divisions are whole: 40 gives up to 40 dark tufts, 20 light ones and 8 flower marks per
    /// colour, and fewer than 5 gives no flowers.
    /// </summary>
    protected void Grass(Region land, int count, Ramp grass, params string[] flowers)
    {
        s.Line(Marks(land, count, (x, y) => $"M{x} {y}l-2-4m4 4v-6m2 6l2-4"), grass.Shade, 1.3);
        s.Line(Marks(land, count / 2, (x, y) => $"M{x} {y}l-1-4m4 4l1-5"), grass.Light, 1.2, 0.7);
        foreach (var colour in flowers) s.Line(Marks(land, count / 5, (x, y) => $"M{x} {y}h.1m6 2h.1m-3-5h.1"), colour, 2.8);
    }

    /// <summary>Shallows and rings of foam, where a cliff will stand in water.</summary>
    protected void Shallows(Region land, double height, string shallow, string foam)
    {
        var foot = land.Moved(height);
        // The narrower stroke lies on the wider one, so the shallows are denser near the cliff:
        // 0.2 outside, 0.36 where both overlap.
        foreach (var width in (double[])[64, 36]) s.Trace(foot.Outline, shallow, width, 0.2);
        s.Again(foot.Outline, Ink, 2, height * 0.9, 0.22);
        s.Trace(foot.Outline, foam, 9, 0.6);
        s.Line(Many(foot.Edges.Where(edge => edge.To.X < edge.From.X && random.Next(3) > 0),
            edge => Polyline(edge.From + (0, 11), edge.To + (0, 11))), foam, 1.5, 0.5);
    }

    /// <summary>
    /// Waves shorten towards the top of the page, in proportion to y: a random 20 at half the
    /// height becomes 10.
    /// </summary>
    protected void Waves(Region water, int count, string colour, double strength, double size = 1) =>
        s.Fill(Marks(water, count, (x, y) => Math.Round(random.Between(8, 30) * size * y / High) is var reach
            ? Streak(x, y, reach + 4, Math.Ceiling(2 * size)) + Streak(x + reach, y + 4, reach, 2) : ""), colour, strength);

    /// <summary>A bank of cloud or steam around a point.</summary>
    protected void Puffs(double x, double y, double reach, string light, string shade, double opacity = 1) =>
        s.Faint(opacity, () =>
        Billows(s, random, light, shade, y + reach * 0.3, (x - reach * 0.1, y - reach * 0.14, reach * 0.36),
            (x - reach * 0.52, y, reach * 0.26), (x + reach * 0.38, y - reach * 0.02, reach * 0.28),
            (x - reach * 0.84, y + reach * 0.1, reach * 0.15), (x + reach * 0.76, y + reach * 0.09, reach * 0.17)));

    /// <summary>A sagging line with something hung on it again and again.</summary>
    protected void Garland(Spot from, Spot to, double sag, int count, double size, params Prop[] things)
    {
        s.Line(Sag(from, to, sag), size > 1 ? Timber.Ground : Ink, 1.4);
        for (var i = 0; i < count; i++)
        {
            // The offsets leave equal room at both ends: four things hang at 0.16, 0.39, 0.61 and
            // 0.84 of the line. At least one thing must be given when the count is above zero.
            var at = OnSag(from, to, sag, (i + 0.7) / (count + 0.4));
            s.Stamp(things[i % things.Length].Draw, at.X, at.Y, size);
        }
    }
}
