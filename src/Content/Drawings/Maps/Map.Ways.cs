/*
 * Turns stretches of the road into paths, stairs, decks and walls, and paints them into the sketch
 * at once. Beside converts a stage and a sideways distance into a point on the page, Steps spaces
 * the stages along a stretch, and Ribbon joins both into an outline; the surfaces are built from
 * these. Each method lays shadows and contours first and lighter tones on top. Things that are
 * queued with Place are drawn only by Raise, so they end up above road pieces painted before it.
 */
using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

// What the road is made of. Stretches are given in stages: 2.5 is half the way from the second to the third.
abstract partial class Map
{
    /// <summary>A point so far to the right of the road, measured on the ground.</summary>
    protected Spot Beside(double stage, double aside)
    {
        // The direction comes from two points close by on either side, so at the ends of the road
        // Stage is asked for values slightly beyond them.
        var way = Stage(stage + 0.01) - Stage(stage - 0.01);
        // Dividing by 0.7 undoes the slant of the ground before the quarter turn, and the return
        // multiplies it back. At depth 1, an aside of 32 moves 32 to the right on a road going up
        // the page, but 22.4 down on one going right. Negative values go to the left of the
        // direction of travel.
        var scale = aside * Road.Depth(Stage(stage).Y) / double.Hypot(way.X, way.Y / 0.7);
        return Stage(stage) + (-way.Y / 0.7 * scale, way.X * scale * 0.7);
    }

    /// <summary>Points of a stretch, about so many pixels apart.</summary>
    protected double[] Steps(double from, double to, double apart)
    {
        List<double> steps = [from];
        // The spacing shrinks with the depth, so distant steps lie closer together on the page.
        for (var t = from; t < to; t += 0.004)
            if (Distance(Stage(t), Stage(steps[^1])) >= apart * Road.Depth(Stage(t).Y)) steps.Add(t);
        // A last step too near the end would leave a sliver, so the end replaces it. The start is
        // never removed, and the result has at least two entries, even when from equals to.
        if (steps.Count > 1 && Distance(Stage(to), Stage(steps[^1])) < apart / 2) steps.RemoveAt(steps.Count - 1);
        return [.. steps, to];
    }

    /// <summary>
    /// Outline of a stretch: out along the left side, back along the right one, which closes the
    /// ring without crossing. Each point strays sideways by up to rough.
    /// </summary>
    protected string Ribbon(double from, double to, double half, double rough = 0)
    {
        var steps = Steps(from, to, 12);
        return Polygon([.. steps.Select(t => Beside(t, -half + random.Between(-rough, rough))),
            .. steps.Reverse().Select(t => Beside(t, half + random.Between(-rough, rough)))]);
    }

    /// <summary>A trodden path, wider where a stage stands.</summary>
    protected void Trail(double from, double to, Ramp earth)
    {
        const double Half = 23;
        // Only whole stages inside the stretch get a wider patch, and stage 0 gets none: 3.7 to
        // 6.4 widens at 4, 5 and 6.
        var path = Ribbon(from, to, Half, 2.2) + Many(Enumerable.Range(1, Road.Stages).Where(i => i >= from && i <= to),
            i => Region.Around(Stage(i) + (0, 3), 62 * Road.Depth(Stage(i).Y), 34 * Road.Depth(Stage(i).Y)).Outline);
        s.Trace(path, earth.Line, 9, 0.2);
        s.Trace(path, earth.Shade, 3);
        s.Again(path, earth.Shade);
        // Moved by 1 and 3 and clipped to the path, the lighter earth leaves a dark rim at the
        // upper edge, as if the path were trodden in.
        s.Within(path, () => s.Again(path, earth.Ground, 1, 3));
        s.Fill(Ribbon(from, to, Half * 0.42, 4), earth.Light, 0.35);
        foreach (var colour in (string[])[earth.Shade, earth.Light])
            s.Fill(Many(Steps(from, to, 20).Select(t => Beside(t, random.Between(-0.85, 0.85) * Half)),
                at => Disc(at.X, at.Y + 1, random.Between(1.6, 4), 1.5)), colour);
    }

    /// <summary>Stones laid in rows between two kerbs.</summary>
    protected void Paving(Ramp stone, double half = 25)
    {
        var path = Ribbon(0, Road.Stages, half);
        s.Trace(path, Ink, 3);
        s.Fill(path, stone.Shade);
        var (steps, tones) = (Steps(0, Road.Stages, 11), (string[])["", "", ""]);
        // Odd rows start a quarter of the half width further left, so joints do not line up. With
        // a half of 25, an even row has four stones, the first from -24 to -13.5; an odd row has
        // five, the first cut short at -24 to -19.75. The gaps let the shade below show as joints.
        for (var i = 1; i < steps.Length; i++)
            for (var across = -1 - i % 2 * 0.25; across < 1; across += 0.5)
            {
                double left = Math.Max(-1, across) * half + 1, right = Math.Min(1, across + 0.5) * half - 1;
                double near = steps[i - 1] + 0.005, far = steps[i] - 0.005;
                tones[random.Next(3)] += Polygon(Beside(near, left), Beside(far, left), Beside(far, right), Beside(near, right));
            }
        foreach (var (i, tone) in tones.Index()) s.Fill(tone, Mix(stone.Ground, stone.Light, i * 0.2));
        foreach (var side in (double[])[-half, half]) s.Line(Polyline(steps.Select(t => Beside(t, side))), stone.Light, 2.4);
    }

    /// <summary>Planks from side to side, on piles of this height or hanging free.</summary>
    protected void Boardwalk(double from, double to, Ramp wood, double piles, double half = 21)
    {
        var deck = Ribbon(from, to, half);
        if (piles > 0)
        {
            // Shadow, water rings and piles come before the planks, which then cover the heads of
            // the piles.
            s.Again(deck, Ink, 5, piles + 4, 0.26);
            Spot[] heads = [.. Steps(from, to, 30).SelectMany(t =>
                (Spot[])[Beside(t, 2 - half), Beside(t, half - 2)]).Select(Whole)];
            s.Line(Many(heads, at => Disc(at.X, at.Y + piles, 7, 3)), "#ffffff", 1.1, 0.4);
            s.Rod(Many(heads, at => $"M{N(at)}v{piles}"), wood.Shade, 3.6);
        }
        var (steps, tones) = (Steps(from, to, 8), (string[])["", "", ""]);
        foreach (var (near, far) in steps.Zip(steps.Skip(1)))
        {
            double left = -half + random.Between(-2, 2), right = half + random.Between(-2, 2);
            tones[random.Next(3)] += Polygon(Beside(near, left), Beside(far, left), Beside(far, right), Beside(near, right));
        }
        var planks = string.Concat(tones);
        // The same planks 3.5 lower give the deck its thickness, and the next strokes leave only
        // their front edge in view.
        s.At(0, 3.5, () => s.Inked(planks, wood.Shade, 3));
        s.Trace(planks, Ink, 3);
        foreach (var (i, tone) in tones.Index()) s.Fill(tone, Mix(wood.Ground, wood.Light, 0.1 + i * 0.25));
        s.Trace(planks, wood.Shade, 0.9);
    }

    /// <summary>Slabs that climb away from the eye, each <paramref name="tread"/> of the way to the next.</summary>
    protected void Stairs(double from, double to, Ramp stone, double half = 24, double apart = 11, double tread = 1,
        string contour = Ink)
    {
        var steps = Steps(from, to, apart);
        foreach (var (near, next) in steps.Zip(steps.Skip(1)))
        {
            // A tread of 1 makes the slabs touch; 0.6 would leave 40% of each step open.
            var far = double.Lerp(near, next, tread);
            var slab = Polygon(Beside(near, -half), Beside(far, -half), Beside(far, half), Beside(near, half));
            // Slabs are painted from the near end on, so the riser of each, 4 lower, covers the
            // back of the one before. This works while the stretch climbs away from the eye.
            s.At(0, 4, () => s.Trace(slab, contour, 1.6, fill: stone.Shade));
            s.Trace(slab, stone.Shade, 1.6);
            s.Trace(slab, stone.Light, 0.8, fill: Mix(stone.Ground, stone.Light, 0.4));
        }
    }

    /// <summary>Posts on both sides with a rope from each to the next.</summary>
    protected void Handrail(double from, double to, Ramp posts, string rope, double half = 21)
    {
        foreach (var side in (double[])[-half, half])
        {
            Spot[] feet = [.. Steps(from, to, 30).Select(t => Beside(t, side))];
            // The rope is tied 11 above the feet and its control point is 3 above, so on level
            // ground it sags to 7 in the middle. Posts are drawn afterwards and hide the knots.
            var line = string.Concat(feet.Zip(feet.Skip(1), (a, b) =>
                $"M{N(a + (0, -11))}Q{N(Lerp(a, b, 0.5) + (0, -3))} {N(b + (0, -11))}"));
            s.Trace(line, Ink, 3, 0.7);
            s.Trace(line, rope, 1.4);
            s.Rod(Many(feet, foot => $"M{N(foot)}v-13"), posts.Ground, 2.8);
        }
    }

    /// <summary>The wall that carries a paved stretch, on arches.</summary>
    protected void Viaduct(double from, double to, Ramp stone, double height, int arches, double half = 25)
    {
        // Picks the side that faces the eye: the right of travel when the road runs right, the
        // left when it runs left.
        var side = Stage(to).X > Stage(from).X ? half : -half;
        Spot Edge(double share, double down) => Beside(double.Lerp(from, to, share), side) + (0, down);
        // The top edge runs from start to end, and the arches lead back. Each opening takes 0.74
        // of its bay: with four arches the first spans 0.9675 down to 0.7825. Its crown lies about
        // 9 + height / 40 below the road, 10.5 for a height of 60.
        string Wall(double lift) => Polyline(Enumerable.Range(0, 13).Select(i => Edge(i / 12.0, -lift))) + Many(arches, i =>
        {
            double near = 1 - (i + 0.13) / arches, far = 1 - (i + 0.87) / arches;
            return $"L{N(Edge(1 - (double)i / arches, height))}L{N(Edge(near, height))}" +
                $"C{N(Edge(near, 12 - height * 0.3))} {N(Edge(far, 12 - height * 0.3))} {N(Edge(far, height))}";
        }) + $"L{N(Edge(0, height))}Z";
        // The back of the wall, seen through the arches. Its top edge is lowered by 7 to cancel
        // the shift upwards, so that it does not rise above the road.
        s.At(7, -7, () => s.Inked(Wall(-7), stone.Line));
        s.Cel(Wall(0), Mix(stone, stone.Shade, 0.5), 2, () => s.Line(Many(arches * 14, _ =>
            $"M{N(Edge(random.NextDouble(), random.Between(5, height)))}h6"), stone.Line, 1.2, 0.5));
    }

    /// <summary>A round floor for a stage to stand on.</summary>
    protected void Landing(int stage, Ramp floor, double thick = 6, double reach = 56, bool planks = false)
    {
        var (x, y) = Stage(stage);
        s.At(x, y + 3, Road.Depth(y), () =>
        {
            var (top, low) = (Disc(0, 0, reach, reach * Slant), reach * Slant);
            s.Oval(4, thick + 4, reach + 2, low, Ink, 0.25);
            s.Inked($"M{-reach} 0v{thick}a{reach} {N(low)} 0 0 0 {reach * 2} 0v{-thick}Z" + top,
                s.Across(-reach, reach, floor.Shade, floor.Line), 3);
            s.Fill(top, Mix(floor.Ground, floor.Light, 0.3));
            // The 18 spokes are 0.349 radians apart, which closes the circle. They are 200 long,
            // past the rim of the floor, and rely on the clip to end there.
            s.Within(top, () => s.Line(planks ? Many((int)reach / 4, i => $"M{i * 11 - reach * 1.4:0} {reach}l40 {-reach * 2}")
                : Many(18, i => $"M0 0L{Math.Cos(i * 0.349) * 200:0} {Math.Sin(i * 0.349) * 200 * Slant:0}")
                    + Disc(0, 0, reach * 0.8, low * 0.8) + Disc(0, 0, reach * 0.55, low * 0.55), floor.Shade, 1.1));
            s.Line(Disc(0, 0, reach - 1.5, low - 1.2), floor.Light, 2, 0.9);
        });
    }
}
