/*
 * Paints the surfaces and furniture that scenes are built from, on the sketch s that the scene's
 * parts share. Block is the base of most solid pieces: it paints the front at full size and adds
 * those sides that the eye can see, by means of Face and Deeper, which lead points into the
 * picture. Slab, Shelf and Crate build on it, while Boards, Flagstones and Rug use Deeper directly
 * for what lies flat. A call paints at once over what is there, so callers go from back to front.
 * Generators start from fixed seeds, which keeps a scene the same each time it is drawn.
 */
using static Nivra.Content.Puzzles.Paints;

namespace Nivra.Content.Puzzles;

/// <summary>Walls, floors and furniture. Each is given by its face towards the player, and a depth.</summary>
abstract partial class Scene
{
    /// <summary>
    /// The gradient is placed by top and bottom and not by the path, so the two may differ. A stop
    /// reads as position, colour and, if wanted, opacity.
    /// </summary>
    protected void Wash(string path, double top, double bottom, params string[] stops) =>
        s.Fill(path, s.Down(top, bottom, stops));

    /// <summary>The shadow below something that juts out.</summary>
    protected void Under(double x, double y, double width, double reach, double strength = 0.45) =>
        Wash(Box(x, y, width, reach), y, y + reach, $"0 {Dusk} {strength}", $"1 {Dusk} 0");

    /// <summary>The shadow that something tall throws on the wall beside it; a negative reach goes left.</summary>
    protected void Beside(double x, double y, double height, double reach, double strength = 0.45) =>
        s.Fill(Box(x, y, reach, height), s.Across(x, x + reach, $"0 {Dusk} {strength}", $"1 {Dusk} 0"));

    /// <summary>
    /// The path clips the wall and area says where stones are laid, so area has to cover the path.
    /// Joints take 3 from each side of a stone: with length 40 the widths run from 30 to 50 and the
    /// stones from 24 to 44. Course and each rounded width must therefore be more than 6, and
    /// neither may be 0, or the loops wouldn't advance.
    /// </summary>
    protected void Masonry(string path, (double X, double Y, double Width, double Height) area, Ramp stone, double length,
        double course, int seed = 1) => s.Within(path, () =>
    {
        var random = new Random(seed);
        string[] tones = [stone.Ground, Mix(stone.Ground, stone.Light, 0.22), Mix(stone.Ground, stone.Shade, 0.45)];
        s.Fill(path, Mix(stone.Shade, stone.Line, 0.35));
        var (stones, rims) = (new string[tones.Length], "");
        // Each course starts up to one length left of the area, so that the upright joints don't
        // line up and the left edge is covered.
        for (var y = area.Y; y < area.Y + area.Height; y += course)
            for (double x = area.X - random.Between(0, length), wide; x < area.X + area.Width; x += wide)
            {
                // The order of the random draws is part of the pattern: width, tone, then rim. One
                // more draw in between would change the stones that follow.
                wide = Math.Round(length * random.Between(0.75, 1.25));
                stones[random.Next(tones.Length)] += Box(Math.Round(x) + 3, y + 3, wide - 6, course - 6);
                rims += $"M{x + 4:0} {y + 2.5}h{wide * random.Between(0.3, 0.7):0}";
            }
        // The stones are gathered in one path per tone and painted together. A tone that no stone
        // has picked is still null, which is why the empty string stands in.
        foreach (var (tone, shapes) in tones.Zip(stones))
            s.Outline([shapes ?? ""], 4, tone);
        s.Line(rims, stone.Light, 1.3, 0.4);
    });

    /// <summary>Upright boards or stripes.</summary>
    protected void Panelling(double x, double y, double width, double height, Ramp paint, double each, double contrast = 0.3)
    {
        // The cast cuts off a part board: 100 wide at 30 each gives three boards, and the last 10
        // show only the ground colour. Even-numbered boards get the shade on top.
        var boards = Enumerable.Range(0, (int)(width / each)).Select(i => x + i * each).ToArray();
        s.Fill(Box(x, y, width, height), paint.Ground)
            .Fill(Many(boards.Where((_, i) => i % 2 == 0), left => Box(left, y, each, height)), paint.Shade, contrast)
            .Line(Many(boards, left => $"M{N(left)} {y}v{height}"), paint.Line, 1, contrast);
    }

    /// <summary>Boards that run into the picture, from the lower edge up to a wall.</summary>
    protected void Boards(double top, Ramp wood, double each = 74)
    {
        var random = new Random(5);
        // The share of the way from the lower edge up to the height of the eye at which the floor
        // meets the wall. A top halfway between them gives 0.5, so top must lie below the eye.
        var depth = (Side - top) / (Side - eye.Y);
        // Boards run together towards the eye, so ones that start far outside the lower edge come
        // into view further back. That is why twelve extra are laid on either side.
        for (var x = -each * 12; x < Side + each * 12; x += each)
        {
            var tone = Mix(wood.Ground, random.Next(2) == 0 ? wood.Light : wood.Shade, random.Between(0, 0.3));
            // The joint falls between a tenth and nine tenths of the way in. The grain line starts
            // in the nearer half and is 0.4 long, so it ends at 0.9 at the latest, short of the
            // wall.
            var (joint, grain, along) = (depth * random.Between(0.1, 0.9), x + each * random.Between(0.2, 0.8),
                random.Between(0, 0.5));
            var board = Polygon((x, Side), (x + each, Side), Deeper(x + each, Side, depth), Deeper(x, Side, depth));
            s.Fill(board, tone).Line(board + Polyline(Deeper(x, Side, joint), Deeper(x + each, Side, joint)), wood.Line, 1.3, 0.7)
                .Line(Polyline(Deeper(grain, Side, depth * along), Deeper(grain, Side, depth * (along + 0.4))), wood.Line,
                    1, 0.25);
        }
        Under(0, top, Side, 60);
    }

    protected void Flagstones(double top, Ramp one, Ramp other, double each = 110)
    {
        var random = new Random(3);
        // Rows get narrower with distance: at 110 each the depths are 0, 0.109, 0.196 and 0.268.
        // The value nears 1, the eye's own height, without reaching it, so the loop below ends
        // only if top lies below the eye.
        double Depth(int row) => 1 - 1 / (1 + row * each / 900);
        s.Within(Box(0, top, Side, Side), () =>
        {
            for (var row = 0; Deeper(0, Side, Depth(row)).Y > top; row++)
                for (var i = -6; i < 13; i++)
                {
                    // The colour test compares with 0, as the remainder of a negative odd number
                    // is -1 in C#; the chequers so go on unbroken through the columns left of 0.
                    var (x, near, far, stone) = (i * each, Depth(row), Depth(row + 1), (i + row) % 2 == 0 ? one : other);
                    // The far edge lies closer to the eye than the near one, so if it is out of
                    // sight to the side, the whole tile is. Skipped tiles draw no random number.
                    if (Deeper(x + each, Side, far).X < 0 || Deeper(x, Side, far).X > Side) continue;
                    var tile = Polygon(Deeper(x, Side, near), Deeper(x + each, Side, near), Deeper(x + each, Side, far),
                        Deeper(x, Side, far));
                    s.Fill(tile, Mix(stone.Ground, stone.Shade, random.Between(0, 0.35))).Line(tile, one.Line, 1.3, 0.6);
                }
        });
        Under(0, top, Side, 70);
    }

    /// <summary>The face that leads into the picture from an edge.</summary>
    protected string Face(Spot from, Spot to, double depth) =>
        Polygon(from, to, Deeper(to.X, to.Y, depth), Deeper(from.X, from.Y, depth));

    /// <summary>
    /// A side is painted only if the eye can see it. With eye.X at 380, a block from 100 to 200
    /// shows its right side, one from 500 its left, and one that spans 380 neither; height works
    /// alike with top and underside. The front comes last and covers the inner edges. A depth of 0
    /// leaves a flat board.
    /// </summary>
    protected void Block(double x, double y, double width, double height, double depth, Ramp ramp)
    {
        var (right, bottom) = (x + width, y + height);
        if (x > eye.X) s.Inked(Face((x, y), (x, bottom), depth), Mix(ramp.Ground, ramp.Shade, 0.55));
        if (right < eye.X) s.Inked(Face((right, y), (right, bottom), depth), Mix(ramp.Shade, ramp.Line, 0.15));
        if (y > eye.Y) s.Inked(Face((x, y), (right, y), depth), Mix(ramp.Ground, ramp.Light, 0.45));
        if (bottom < eye.Y) s.Inked(Face((x, bottom), (right, bottom), depth), ramp.Shade);
        s.Cel(Box(x, y, width, height), ramp, 2.5);
    }

    /// <summary>A board with grain on its top.</summary>
    protected void Slab(double x, double y, double width, double thickness, double depth, Ramp wood)
    {
        Block(x, y, width, thickness, depth, wood);
        // Seams lie at 0.25, 0.5 and 0.75 of the depth. They belong to the top face, which Block
        // paints only when y is below the eye.
        for (var seam = 0.25; seam < 1; seam += 0.25)
        {
            var (from, to) = (Deeper(x, y, depth * seam), Deeper(x + width, y, depth * seam));
            // The remainder scatters the knots without a generator: at the three seams they lie at
            // 0.725, 0.6 and 0.475 of the width.
            var knot = double.Lerp(from.X, to.X, seam * 2.7 % 0.8 + 0.05);
            s.Line(Polyline(from, to), wood.Line, 1, 0.35)
                .Fill(Streak(knot, from.Y + depth * 30, 34, 2.5), wood.Shade, 0.4);
        }
    }

    /// <summary>A recess: one compartment of a cupboard, with what has been pushed to its dim back.</summary>
    protected void Niche(double x, double y, double width, double height, Ramp ramp, params Prop[] behind)
    {
        const double Depth = 0.07;
        var (opening, corner) = (Box(x, y, width, height), Deeper(x, y, Depth));
        s.Inked(opening, ramp.Shade, 2.4).Within(opening, () =>
        {
            s.Fill(Box(corner.X, corner.Y, width * (1 - Depth), height * (1 - Depth)), Mix(ramp.Shade, ramp.Line, 0.62));
            if (y + height > eye.Y) s.Fill(Face((x, y + height), (x + width, y + height), Depth), ramp.Ground);
            // Things stand halfway back on the floor. If the niche is above the eye, Deeper would
            // lead downwards, out of the opening, so Min keeps them on its lower edge.
            foreach (var (prop, at) in Spread(x, x + width, behind))
                Paint(prop, at, Math.Min(y + height, Deeper(x, y + height, Depth / 2).Y));
            // The veil goes over the things to push them back and is left out when there are none.
            // What should look near has to be painted by the caller afterwards.
            if (behind.Length > 0) s.Fill(opening, Mix(ramp.Line, Dusk, 0.3), 0.56);
            Under(x, y, width, height * 0.6, 0.5);
        });
    }

    /// <summary>
    /// The shadow and brackets come first, so that the board, 8 thick, covers the bracket tops at y
    /// + 7. The props stand 1 above the board's front edge.
    /// </summary>
    protected void Shelf(double left, double right, double y, Ramp wood, params Prop[] props)
    {
        Under(left + 4, y + 6, right - left, 26, 0.4);
        foreach (var x in (double[])[left + 18, right - 22])
            s.Cel($"M{x} {y + 7}h7v14q-1 8 -7 9Z", wood, 3);
        Block(left, y, right - left, 8, 0.05, wood);
        Row(left, right, y - 1, props);
    }

    /// <summary>
    /// The knob sits in the middle of a shallow drawer but never more than 24 down: at height 30 it
    /// is at 15, at height 80 at 24.
    /// </summary>
    protected void Drawer(double x, double y, double width, double height, Ramp paint) =>
        s.Cel(Box(x, y, width, height, 2), paint, 2.5)
        .Line(Box(x + 7, y + 7, width - 14, height - 14), paint.Line, 1, 0.5)
        .Cel(Disc(x + width / 2, y + Math.Min(height / 2, 24), 4), Gold, 1.5);

    /// <summary>
    /// y is the top edge, so the crate stands on y + height, where its shadow is laid first. The
    /// frame is 10 wide all round, which means that both sizes must exceed 20. The brace runs
    /// almost from corner to corner and is clipped to the panel so that the frame stays whole.
    /// </summary>
    protected void Crate(double x, double y, double width, double height, Ramp wood, double depth = 0.08)
    {
        s.Haze(x + width * 0.56, y + height - 2, width * 0.85, 22, Dusk, 0.8);
        Block(x, y, width, height, depth, wood);
        s.Inked(Box(x + 10, y + 10, width - 20, height - 20), wood.Shade, 1.8)
            .Within(Box(x + 10, y + 10, width - 20, height - 20), () => s
            .Line($"M{x} {N(y + height * 0.37)}h{width}M{x} {N(y + height * 0.63)}h{width}", wood.Line, 1.1)
            .Rod($"M{x + 6} {y + height - 6}L{x + width - 6} {y + 6}", wood, 10));
        s.Dots($"{x + 5},{y + 5} {x + width - 5},{y + 5} {x + 5},{y + height - 5} {x + width - 5},{y + height - 5}", wood.Line,
            1.4);
    }

    /// <summary>A line that sags between two points; answers how low it is at each x.</summary>
    protected Func<double, double> Cord(Spot from, Spot to, double sag, double thickness = 1.4)
    {
        s.Rod(Sag(from, to, sag), Straw, thickness);
        // The share along the line is taken from x alone: on a cord from 190 to 520, x 234 is 44 /
        // 330 = 0.13 of the way. The ends must therefore differ in x.
        return x => Math.Round(OnSag(from, to, sag, (x - from.X) / (to.X - from.X)).Y);
    }

    protected void Bunting(Spot from, Spot to, double sag, params Ramp[] colours)
    {
        var low = Cord(from, to, sag, 1);
        // Flags are 22 wide and start 28 apart, and one that wouldn't end before the cord does is
        // left out: from 196 to 340 there are five. Colours start over when used up, so at least
        // one is needed.
        for (var (x, i) = (from.X + 6, 0); x + 22 < to.X; x += 28, i++)
            s.Cel(Polygon((x, low(x)), (x + 22, low(x + 22)), (x + 12, low(x + 11) + 24)), colours[i % colours.Length], 3);
    }

    /// <summary>Cloth with a broad edge that lies on the floor.</summary>
    protected void Rug(double left, double right, double y, double depth, Ramp wool, Ramp edge)
    {
        // An outline of the rug drawn in by a given distance. Sideways that is in pixels, but into
        // the picture it is turned into depth: 26 becomes 0.02 at the near edge and 0.013 at the
        // far one.
        string Inset(double by) => Polygon(Deeper(left + by, y, by / 1300), Deeper(right - by, y, by / 1300),
            Deeper(right - by, y, depth - by / 2000), Deeper(left + by, y, depth - by / 2000));
        s.Inked(Inset(0), edge.Ground).Fill(Inset(26), wool.Ground).Line(Inset(26) + Inset(6), Cream.Ground, 1.6, 0.8)
            .Line(Inset(40), wool.Line, 2, 0.5);
        // Rows of lozenges keep clear of both edges: at depth 0.3 they lie at 0.06, 0.11, 0.16 and
        // 0.21. Odd rows shift by 34, half the spacing, so that they fall between their
        // neighbours.
        for (var (near, row) = (0.06, 0); near < depth - 0.05; near += 0.05, row++)
            for (var x = left + 76 + row % 2 * 34; x < right - 70; x += 68)
                s.Fill(Polygon(Deeper(x - 17, y, near), Deeper(x, y, near - 0.016), Deeper(x + 17, y, near),
                    Deeper(x, y, near + 0.016)),
                    row % 2 == 0 ? Gold.Ground : edge.Light, 0.6);
    }

    /// <summary>A patterned cloth that hangs flat, with a fringe.</summary>
    protected void Tapestry(int x, int y, int width, int height, Ramp wool, Ramp edge)
    {
        // Dividing by 2.0 keeps the half pixel that whole numbers would lose. Reach is half the
        // shorter side less 14, so the largest star stays 5 inside the border of 9: a cloth of 120
        // by 160 gives 46.
        var (middle, reach) = (x + width / 2.0, Math.Min(width, height) / 2.0 - 14);
        s.Fill(Box(x + 5, y + 4, width, height + 4), Dusk, 0.3)
            .Line(Many(width / 5, i => $"M{x + 3 + i * 5} {y + height}v8"), Cream.Shade, 2)
            .Cel(Box(x, y, width, height), edge).Fill(Box(x + 9, y + 9, width - 18, height - 18), wool.Ground)
            .Line(Box(x + 4.5, y + 4.5, width - 9, height - 9), Cream.Ground, 1, 0.6);
        // Largest first, as each star is painted over the one before and would otherwise hide it.
        foreach (var (share, colour) in ((double, string)[])[(1, wool.Shade), (0.72, edge.Ground), (0.46, wool.Light),
            (0.24, wool.Shade)])
            s.Fill(Star(middle, y + height / 2.0, reach * share, 0, 8, 0.74), colour, 0.85);
    }

    /// <summary>Rising steam or smoke.</summary>
    protected void Steam(double x, double y, double size = 1) => s.At(x, y, size, () => s
        .Fill(Curve.Strand("-6,0,0 -11,-12,5 -4,-26,5 -9,-40,0") + Curve.Strand("7,-3,0 3,-17,6 11,-32,5 6,-50,0"), "#ffffff",
            0.6));

    /// <summary>The corners sink into shadow, loose things and all.</summary>
    protected void Vignette(double x, double y, double strength, string colour = "#3a1468") =>
        Front.Fill(Box(0, 0, Side, Side), Front.Glow(x, y, 600, $"0.5 {colour} 0", $"1 {colour} {strength}"));
}
