/*
 * Draws the scenery that cave pictures have in common: lumps of rock, dripstones, crystals, a ring
 * of signs, falls and a roof. The methods keep no state and paint straight onto the Sketch or room
 * they are given, so the caller's order decides what covers what. Roof is put together from Spikes
 * and Crag; the others stand alone. Crag, Spikes and Fall seed their randomness from their own
 * coordinates, so a shape looks the same at each drawing but changes its edge when it is moved.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>What the dungeons of the five elements share: rock, crystals, and a ring of signs where the keeper waits.</summary>
static class Caves
{
    public const double Horizon = 510, EyeHeight = 260;

    /// <summary>Where the screen of the dungeons puts the keeper's feet.</summary>
    public static readonly Point3 Keeper = (0, 0, 830);

    /// <summary>
    /// A mass of rock. Its light comes from <paramref name="glow"/> and falls off in broken bands, the first of them its rim.
    /// </summary>
    public static void Crag(Sketch s, Spot[] corners, Spot glow, string lit, string dark, double band = 26, double outline = 0)
    {
        // The seed comes from the second corner, so at least two corners are needed. Roof's (-60,
        // 420) gives -180 + 420 = 240.
        var random = new Random((int)(corners[1].X * 3 + corners[1].Y));
        var edge = Rugged(random, 0.13, 2, corners);
        var body = Polygon(edge);
        // The ink lies under the fill, so only the outer half of its width remains visible.
        if (outline > 0) s.Line(body, Ink, outline);
        s.Fill(body, lit);
        s.Within(body, () =>
        {
            // Each pass moves the edge away from the glow and fills it darker. On the side facing
            // the glow this uncovers a rim of the lighter tone; on the far side the shape slides
            // out of the body and the clip cuts it off. With a band of 20 the second pass moves by
            // 9 to 30.
            foreach (var (depth, share) in ((double, double)[])[(0.14, 0.5), (1, 0.76), (2.4, 1)])
                s.Fill(Polygon(edge.Select(at => Away(at, band * depth * random.Between(0.45, 1.5)))), Mix(lit, dark, share));
            // Every third point of the edge starts a crack that bends at a knee and drops. ToArray
            // fixes the random choices once: the list is walked three times below, and without it
            // the shadows, lines and light facets would no longer meet.
            var breaks = edge.Where((_, i) => i % 3 == 1).Select(at => (From: at, Knee: Away(at, band * random.Between(1, 2.2)),
                Drop: band * random.Between(1.4, 3.6))).Select(b => (Spot[])[b.From, (b.Knee.X, b.Knee.Y + band * 0.4),
                Away((b.Knee.X, b.Knee.Y + b.Drop), band * 0.4)]).ToArray();
            s.Fill(Many(breaks, points => Polygon([.. points, (points[1].X, points[1].Y + band * 0.9)])), dark, 0.8);
            s.Line(Many(breaks, points => Polyline(points)), Mix(dark, Ink, 0.4), 0.8 + outline * 0.2, 0.6);
            s.Fill(Many(breaks, points => Polygon(points[1], Away(points[1], band * random.Between(1, 2.4)),
                Away(points[2], band * 0.5), points[2])), lit, 0.09);
        });

        // Moves a point by a set length along the ray from the glow: from a glow at (0, 0), (3, 4)
        // moved by 10 becomes (9, 12). The glow must not coincide with the point, as their
        // distance is the divisor.
        Spot Away(Spot at, double by) => at + (at - glow) * (by / Distance(at, glow));
    }

    /// <summary>Dripstones by their roots; those of negative length stand.</summary>
    public static void Spikes(Sketch s, string lit, string dark, double outline, params (double X, double Y, double Long)[] all)
    {
        foreach (var (x, y, length) in all)
        {
            var random = new Random((int)(x + y));
            // The sign turns the lit side, where aside is positive, towards the middle of the
            // picture. A length of 190 gives 10 + 32.3 = 42.3, and Abs keeps standing stones of
            // negative length just as wide.
            var wide = (10 + Math.Abs(length) * 0.17) * (x < Width / 2 ? 1 : -1);
            Spot At(double aside, double along) => (x + aside * wide, y + along * length);
            // The lit edge runs from root to tip and the body returns along the shaded side. The
            // bright face below starts from the same edge, so both follow one contour.
            var sunny = Rugged(random, 0.07, 1, At(1.2, 0), At(0.7, 0.26), At(0.5, 0.55), At(0.2, 0.66), At(0, 1));
            var body = Polygon([.. sunny, .. Rugged(random, 0.07, 1, At(-0.3, 0.6), At(-0.66, 0.42), At(-1.2, 0))]);
            if (outline > 0) s.Line(body, Ink, outline);
            s.Fill(body, Mix(dark, lit, 0.16));
            s.Fill(Polygon([.. sunny, At(0.04, 0.6), At(0.26, 0.44), At(0.2, 0.2), At(0.6, 0)]),
                s.Down(y, y + length, "0 " + Mix(dark, lit, 0.3), "0.8 " + lit));
        }
    }

    /// <summary>A cluster of crystals that shine from within, 120 high at a size of 1.</summary>
    public static void Crystals(Sketch s, Spot at, double size, string colour, double outline = 4)
    {
        var tones = Ramp.Of(colour);
        // Abs keeps the glow in place for a negative size, which mirrors the cluster.
        s.Light(at.X, at.Y - 40 * Math.Abs(size), 150 * Math.Abs(size), colour, 0.5);
        s.At(at.X, at.Y, size, () =>
        {
            foreach (var (x, turn, high) in ((int, int, double)[])[(-14, -24, 0.72), (16, 20, 0.84), (0, -3, 1.2), (24, 52, 0.5),
                (-20, -55, 0.42), (4, 12, 0.42)])
                s.At(x, 4, high, turn, () =>
                {
                    const string Body = "M-9 0L-15-74L-1-100L15-78L10 0L0 4Z";
                    // The stroke is scaled along with the cluster and the single crystal, so it is
                    // divided by both to come out at the width asked for: 4 at size 0.5 and height
                    // 0.5 is set as 16. Size must not be zero.
                    if (outline > 0) s.Line(Body, Ink, outline / Math.Abs(size) / high);
                    s.Fill(Body, s.Down(-100, 0, "0 " + tones.Light, "0.6 " + tones.Ground, "1 " + tones.Shade));
                    s.Fill("M4 3L6-72L-1-100L15-78L10 0Z", tones.Line, 0.35);
                    s.Fill("M-15-74L-1-100L-6-70Z", "#ffffff", 0.85);
                    s.Line("M-4-10L-6-70L6-72", "#ffffff", 1.2, 0.6);
                });
            s.Spark(-8, -100, 13, "#ffffff");
        });
    }

    /// <summary>Glowing signs in a ring on the floor.</summary>
    public static void Signs(Indoors room, Point3 middle, double radius, string colour)
    {
        var (s, floor) = (room.Sketch, Plane.Floor(middle));
        (double U, double V)[][] signs = [[(-1, -1), (0, 1), (1, -1)], [(-1, 1), (1, 1), (-1, -1), (1, -1)],
            [(0, -1), (1, 0), (0, 1), (-1, 0), (0, -1)], [(-1, -1), (-1, 1), (1, 0), (-1, 0)],
                [(-1, 1), (0, 0), (1, 1), (0, 0), (0, -1)]];
        // Sets 24 signs 15 degrees apart, between the circles at 0.76 and 1 of the radius; V from
        // -1 to 1 spans 0.82 to 0.94. The index i * i % 7 % 5 gives 0, 1, 4, 2, 2, 4, 1 and then
        // repeats, an irregular order that needs no random numbers.
        var lines = Many([1, 0.76], r => room.Path(floor, Arc(0, 0, radius * r, steps: 48)))
            + Many(24, i => room.Line(floor.Tilted(i * 15),
                signs[i * i % 7 % 5].Select(at => (at.U * radius * 0.05, radius * (0.88 + at.V * 0.06)))));
        // With the even-odd rule the inner circle cuts a hole, so only the ring is darkened and
        // the floor in the middle stays clear.
        s.Fill(Many([1.04, 0.72], r => room.Path(floor, Arc(0, 0, radius * r, steps: 48))),
            Mix(colour, Ink, 0.62), 0.7, "evenodd");
        room.Pool(floor, radius * 1.1, colour, 0.4);
        // A wide faint stroke under a thin bright one makes the lines seem to glow.
        s.Line(lines, colour, 7, 0.25);
        s.Line(lines, Mix(colour, "#ffffff", 0.55), 1.8, 0.9);
    }

    /// <summary>A fall of water or lava that widens a little on its way down.</summary>
    public static void Fall(Sketch s, double x, double top, double foot, double wide, string bright, string deep)
    {
        // Foot must lie below top, as high is a divisor further down. For a width of 100 the body
        // is 70 wide at the top and 110 at the foot.
        var (random, half, high) = (new Random((int)x), wide / 2, foot - top);
        var body = Curve.Closed($"{N(x - half * 0.7)},{N(top)}! {N(x + half * 0.7)},{N(top)}! " +
            $"{N(x + half * 0.94)},{N(top + high * 0.2)} {N(x + half * 1.1)},{N(foot)}! " +
            $"{N(x - half * 1.1)},{N(foot)}! {N(x - half * 0.94)},{N(top + high * 0.2)}");
        s.Haze(x, top + high * 0.6, wide * 2.4, high * 0.8, deep, 0.6);
        s.Fill(body, s.Across(x - half, x + half, "0 " + deep, "0.4 " + Mix(deep, bright, 0.7), "1 " + deep));
        s.Within(body, () =>
        {
            // Eight streaks for each entry, with the bright colour listed twice so that it
            // prevails over the deep one. Some start above the top, and the clip trims them there.
            foreach (var colour in (string[])[deep, bright, bright])
                s.Fill(Many(8, _ => Leaf((x + random.Between(-half, half),
                    top + random.Between(-0.2, 0.8) * high), high * random.Between(0.2, 0.5), 90, wide / high * 0.16)), colour,
                        0.7);
        });
        // The foam is drawn outside the clip, so it can spill over both sides and hide the
        // straight lower edge.
        s.Fill(Many([-0.9, 0, 0.9], u => Billow(random, x + half * u, foot - wide * 0.04, half * 0.7,
            half * 0.28, 9)), bright, 0.92);
        s.Haze(x, foot, wide * 1.5, wide * 0.6, bright, 0.7);
    }

    /// <summary>The roof of the cave, close above the eye and dark enough for a heading.</summary>
    public static void Roof(Sketch s, string lit, string dark, bool mirrored = false) =>
        s.At(mirrored ? Width : 0, 0, mirrored ? -1 : 1, () =>
        {
            // The dripstones come first, with their roots above the lower edge of the rock, which
            // then covers them. The glow at (380, 560) lies below the roof and lights its
            // underside.
            Spikes(s, lit, dark, 5, (74, 170, 190), (150, 110, 130), (214, 80, 74), (600, 70, 110), (672, 110, 200));
            Crag(s, [(-60, -90), (-60, 420), (22, 330), (44, 220), (130, 160), (250, 96), (420, 66), (560, 92),
                (660, 150), (780, 260), (780, -90)], (380, 560), lit, dark, 20, 6);
        });
}
