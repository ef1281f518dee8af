/*
 * Draws small household things: telescopes, crockery, bottles, plants, candles, paper, a curtain
 * and a cat. Most stand at a point of the room and are drawn there through Turned, Stand or Soft,
 * while Herbs and Curtain work straight in points of the picture. Colours pass through Tone or
 * Tones to take on the light of their place; what shines by itself skips that step. Shapes lie
 * over each other in the order of the calls, and seeds fix the random ones, so that the same
 * arguments give the same picture.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

// What lies about where people live.
sealed partial class Indoors
{
    public const string China = "#f6f2ff", Enamel = "#3d4ca8", Iron = "#565b7c", Steel = "#c9d4f0", Leaves = "#56a878";

    /// <summary>What the corners of a room sink into. Indigo would turn sunlit wood grey.</summary>
    public static string Gloom(bool day) => day ? "#6a2f6c" : "#15153f";

    /// <summary>
    /// Soft things are drawn flat like the figures, four units to a centimetre, in the light of their spot.
    /// </summary>
    public void Soft(Point3 at, string colour, Func<Pieces, Pieces> shapes, double size = 1) =>
        Stand(at, contour => shapes(new(Tones(colour, at + (0, 20, 0)))).Draw(s, contour), size / 4);

    /// <summary>The tube alone, from the eyepiece to the lens.</summary>
    public void Telescope(Point3 eyepiece, Point3 lens, double radius)
    {
        (double From, double To, double Width, string Colour)[] parts =
        [
            (0, 0.025, 0.3, Walnut), (0.025, 0.1, 0.2, Brass), (0.1, 0.2, 0.4, Brass), (0.2, 0.225, 0.74, Brass),
            (0.225, 0.42, 0.66, Enamel), (0.42, 0.44, 0.88, Brass), (0.44, 0.56, 0.8, Brass), (0.56, 0.58, 0.92, Brass),
            (0.58, 0.82, 0.84, Enamel), (0.82, 0.84, 1.06, Brass), (0.84, 0.98, 0.98, Brass), (0.98, 1, 1.12, Brass),
        ];
        // Below zero, the lens points away from the eye. The parts are then drawn from the lens
        // back to the eyepiece, so that the nearer end covers the farther one in either case.
        var (finder, backwards) = (new Point3(0, radius * 1.5, 0), (lens - eyepiece).Dot(Eye - lens) < 0);
        Point3 At(double part) => eyepiece.Towards(lens, part);
        // Posts and finder come before the tube, which hides the feet of the posts.
        foreach (var part in (double[])[0.28, 0.38])
            Tube(At(part), At(part) + finder, radius * 0.07, Brass);
        Tube(At(0.2) + finder, At(0.45) + finder, radius * 0.14, Brass, radius * 0.22);
        // Each part begins where the one before ends, so a changed length must be changed in its
        // neighbour too. Glass is put in the last part, and just when the lens faces the eye.
        foreach (var (from, to, width, colour) in backwards ? Enumerable.Reverse(parts) : parts)
            Tube(At(from), At(to), radius * width, colour, end: to == 1 && !backwards ? "#bfe4ff" : null);
        foreach (var (part, size) in ((double, double)[])[(0.64, 0.2), (0.7, 0.36), (0.76, 0.2)])
            s.Spark(See(At(part)).X, See(At(part)).Y, radius * size * Scale(At(part)), Tone("#ffe08a", At(part)));
    }

    /// <summary>A telescope on three legs that looks along a direction.</summary>
    public void Tripod(Point3 foot, double high, Point3 reach, double radius)
    {
        var head = foot + (0, high, 0);
        Shadow(foot, high * 0.45);
        // Toes in shares of the height, the farthest first, so that nearer legs cover it. A new
        // leg must be put in by its depth.
        foreach (var leg in (Point3[])[(0.05, 0, 0.34), (-0.32, 0, -0.12), (0.28, 0, -0.2)])
        {
            var toe = foot + leg * high;
            // A brace from the middle, at 0.42 of the height, out to 0.4 of the way up the leg,
            // slightly falling.
            Tube(foot + (0, high * 0.42, 0), toe.Towards(head, 0.4), 0.8, Brass);
            Tube(toe, toe.Towards(head, 0.12), 1.4, Brass, 2.4);
            Tube(toe.Towards(head, 0.12), head, 2.4, Oak, 3.4);
        }
        Turned(head + (0, -8, 0), "9,0 9,6! 4,7! 3.4,22", Brass);
        // The tube rests a little behind its middle, with 0.48 of reach behind the pivot and 0.52
        // before it, so reach is its whole length as well as its direction.
        Telescope(head + (0, 22, 0) - reach * 0.48, head + (0, 22, 0) + reach * 0.52, radius);
        Wheel(head + (0, 18, -radius), radius * 0.7);
    }

    /// <summary>A toothed wheel that faces the eye.</summary>
    public void Wheel(Point3 hub, double radius)
    {
        var on = Plane.Facing(hub);
        // The cast comes before the division, so the number of teeth is whole: a radius of 7.9
        // gives 8 + 7 / 2 = 11.
        Flat(on, StarPoints(0, 0, radius, 8 + (int)radius / 2, 0.86), Brass, 1.2);
        Flat(on, Arc(0, 0, radius * 0.68, steps: 20), Walnut);
        Wire(Many(Arc(0, 0, radius * 0.68, 20, 380, 6), end => Line(on, (0, 0), end)), hub, radius * 0.12, Brass);
        Ball(hub, radius * 0.2, Brass);
    }

    public void Cup(Point3 at, bool hot = true)
    {
        Turned(at, "5,0 8.5,1.4", China);
        // The handle is drawn before the cup, whose side then covers the open ends.
        Wire(Line(Plane.Facing(at), Arc(5.6, 5, 2.2, -110, 110, 6)), at, 0.8, China);
        Turned(at + (0, 1, 0), "2.6,0 4.8,3 5.4,7", China, Tone("#c8783c", at));
        if (hot) Steam(at + (0, 10, 0), 20);
    }

    public void Teapot(Point3 at, string colour = China, double size = 1)
    {
        // In the units of Soft the body is 64 high and the knob reaches 80, which is 16 and 20
        // centimetres at size 1.
        Soft(at, colour, pot => pot.Lock("-26,-22,20 -48,-36,12 -58,-58,8", shade: 2)
            .Lock("26,-52,7 52,-54,7 54,-28,7 28,-16,7", shade: 2).Even("0,-64 26,-58 40,-32 34,-8 22,0! 0,2", 8)
            .Border("-42,-34 0,-27 42,-34", 7, Tones(Enamel, at)).In(Tones(Brass, at))
            .Even("0,-80 6,-76 4,-69! 20,-60! 0,-57", 2), size);
    }

    /// <summary>A corked flask, cone, bottle or jar. With a glow, what is in it shines whatever the room's light.</summary>
    public void Bottle(Point3 at, string colour, int shape, double size = 1, double glow = 0) => Stand(at, contour =>
    {
        // Glass, what is in it, cork and gleam share one set of coordinates, so a new outline
        // needs all four to fit. The shape wraps round: 5 is the cone again, and a remainder that
        // isn't 0, 1 or 2 gives the jar.
        var (glass, liquid, cork, gleam) = (shape % 4) switch
        {
            0 => ("M-3-30V-21A11 11 0 1 0 3-21V-30Z", "M-9.4-13A9.8 9.8 0 1 0 9.4-13Z", Shapes.Box(-3, -34, 6, 4), "M-6-8l2-6"),
            1 => ("M-3-32V-22L-11-3Q-12 0-8 0H8Q12 0 11-3L3-22V-32Z", "M-5.5-13L-10-1H10L5.5-13Z", Shapes.Box(-3, -36, 6, 4),
                "M-6-8l2-6"),
            2 => ("M-2.5-38V-29Q-7-27-7-22V0H7V-22Q7-27 2.5-29V-38Z", "M-6-21V-1H6V-21Z", Shapes.Box(-3, -42, 6, 4), "M-4-21v4"),
            _ => ("M-7-25Q-10-23-10-19V-3Q-10 0-7 0H7Q10 0 10-3V-19Q10-23 7-25Z", "M-9-17V-1H9V-17Z", Shapes.Box(-8, -29, 16, 4),
                "M-7-21v4"),
        };
        var brew = glow > 0 ? Ramp.Of(colour) : Tones(colour, at);
        // The light lies under the glass, which must therefore be drawn after it.
        if (glow > 0) s.Light(0, -11, 36, colour, glow);
        s.Line(glass + cork, InkAt(at), contour * 0.8);
        s.Fill(glass, Tone("#c4dcf4", at));
        s.Fill(liquid, s.Gradient(-6, -20, 6, 0, "0 " + brew.Light, "0.4 " + brew.Ground, "1 " + brew.Shade));
        s.Fill(cork, Tone("#d8a068", at));
        // Just the straight-sided shapes 2 and 3 get a label.
        if (shape % 4 > 1) s.Fill("M-4-14H5V-6H-4Z", Tone(Paper, at));
        s.Line(gleam, "#ffffff", 1.4, 0.9);
    }, size * 0.72);

    /// <summary>A bunch that dries on a string from the ceiling, tied at a point of the picture.</summary>
    public void Herbs(double x, double y, string colour)
    {
        // The seed comes from x, so a bunch looks the same at each drawing while others along the
        // ceiling differ.
        var (random, at) = (new Random((int)x), Behind(x, y, 300));
        var tones = Tones(colour, at);
        s.Line($"M{x} 0V{y}", Ink, 3);
        for (var i = 0; i < 26; i++)
        {
            // This falls from 1 to 1/26, so the lowest leaves come first and higher ones lie over
            // them. It also scales the spread, which makes the bunch narrow at the string and up
            // to 26 wide on either side below.
            var (down, aside) = (1 - i / 26.0, random.Between(-1, 1));
            var leaf = Leaf((x + aside * down * 26, y + down * 84), 36, 90 - aside * 34, 0.34);
            s.Line(leaf, Ink, 3.6);
            s.Fill(leaf, aside < -0.4 ? Mix(tones.Ground, tones.Light, 0.5) : aside < 0.3 ? tones.Ground : tones.Shade);
        }
        Cloth.Bow(s, x, y + 4, 0.4, Tones("#e0607a", at));
    }

    /// <summary>
    /// The wisps are drawn 100 units tall, so a height of 20 scales them to a fifth.
    /// </summary>
    public void Steam(Point3 at, double high) => Stand(at, _ => s.Fill(
        Curve.Strand("0,0,0 -8,-26,9 6,-58,12 -4,-100,0") + Curve.Strand("12,-10,0 18,-34,6 14,-62,0"), "#ffffff", 0.35),
        high / 100);

    public void Candle(Point3 at, bool lit = true)
    {
        // The wax starts at 4 and is 14 tall, so the flame stands right on its top at 18. Change
        // these together.
        var flame = at + (0, 18, 0);
        Turned(at, "6,0 6.5,1.4! 2,2 3,4", Brass);
        Turned(at + (0, 4, 0), "1.9,0 1.9,14", Paper);
        if (!lit) return;
        Glow(flame + (0, 3, 0), 42);
        Stand(flame, _ => s.Fill("M0 0C-3-1-2-5 0-8C1-5 3-1 0 0Z", "#fff8d8"));
    }

    /// <summary>An envelope or a written sheet that lies at u, v.</summary>
    public void Letter(Plane table, double u, double v, double turn, bool closed = true)
    {
        var on = table.Moved(u, v).Tilted(turn);
        Flat(on, closed ? Oblong(-11, 11, -7, 7) : Oblong(-10, 10, -14, 14), Paper, 0.6);
        // A closed letter shows the two edges of its flap. An open one has six lines of writing,
        // whose right ends at 7, 6, 5, 4, 7 and 6 look like uneven text.
        s.Line(closed ? Line(on, (-11, 7), (0, -1), (11, 7))
            : Many(6, row => Line(on, (-7, 10 - row * 4), (7 - row * 5 % 4, 10 - row * 4))),
            Tone("#8a6a8c", on.Origin), Scale(on.Origin) * 0.4, 0.8);
        // The seal sits on the tip of the flap, at (0, -1).
        if (closed) Flat(on, Arc(0, -1, 2.4, steps: 10), "#e6508b", 0);
    }

    /// <summary>A framed chart of the sky.</summary>
    public void Chart(Plane wall, double u, double v, double wide, double high, int seed)
    {
        // The plane is moved 3 towards the room and the frame reaches 3 back from it, so its back
        // touches the wall.
        var (on, random) = (wall.Moved(u, v, 3), new Random(seed));
        // The array holds the random heights fast. Without it, each pass would roll new ones, and
        // the line would miss the stars drawn later.
        var stars = Enumerable.Range(0, 6).Select(i => (U: wide * (i - 2.5) * 0.13, V: high * random.Between(-0.3, 0.3)))
            .ToArray();
        Box(on, (-wide / 2, wide / 2), (-high / 2, high / 2), (-3, 0), Brass);
        Flat(on, Oblong(4 - wide / 2, wide / 2 - 4, 4 - high / 2, high / 2 - 4), "#343c94");
        s.Line(Line(on, stars) + Path(on, Arc(0, 0, Math.Min(wide, high) * 0.38, steps: 24)), "#b8c4ff", 1, 0.6);
        s.Fill(Many(stars, star => Path(on, StarPoints(star.U, star.V, 4, 4, 0.35))), "#ffe6a0");
    }

    /// <summary>A pot with leaves that arch out of it.</summary>
    public void Plant(Point3 foot, double size = 1, string pot = "#d88a68", int seed = 1, string? flowers = null)
    {
        var random = new Random(seed);
        Shadow(foot, 20 * size);
        Turned(foot, "12,0 17,14 18,27! 20,27 20,33", pot, "#3a2848", size);
        // The leaves start at 32, just below the pot's rim at 33, and are drawn after it, so they
        // seem to grow out of the earth.
        Stand(foot + (0, 32 * size, 0), contour =>
        {
            // The tall dark leaves come first, and the low light ones are laid in front of them.
            foreach (var (spread, tall, green) in ((double, double, string)[])[(34, 52, "#3c8a72"), (40, 30, Leaves)])
            {
                var tones = Tones(green, foot + (0, 60 * size, 0));
                foreach (var side in (double[])[-1, 1, -0.55, 0.6, -0.15, 0.25])
                {
                    // Leaves farther to the side end lower: at the very side 0.38 of the height is
                    // left, so 52 becomes about 20 before the random factor. Negative is up.
                    Spot tip = (side * spread * 0.55, -tall * (1 - Math.Abs(side) * 0.62) * random.Between(0.8, 1.1));
                    var (turn, length) = (-90 + side * 88 + random.Between(-10, 10), random.Between(20, 27));
                    s.Line($"M{N(side * 5)} 0Q{N(side * 6)} {N(tip.Y * 0.7)} {N(tip)}", tones.Line, 1.3);
                    s.Line(Leaf(tip, length, turn), InkAt(foot), Math.Min(3, contour * 0.8));
                    s.Fill(Leaf(tip, length, turn), side > 0 ? tones.Shade : tones.Ground);
                    s.Fill(Leaf(tip, length * 0.85, turn - 6, 0.14), side > 0 ? tones.Ground : tones.Light, 0.7);
                }
            }
            // Without a flower colour there are none; otherwise seven are spread from -24 to 24.
            for (var i = 0; flowers != null && i < 7; i++)
                Blossom(-24 + i * 8, -random.Between(22, 56), 7, Tones(flowers, foot), contour);
        }, size);
    }

    public void Blossom(double x, double y, double radius, Ramp petals, double contour)
    {
        // Seeding by place keeps the shape of a blossom steady, whatever else is drawn.
        var head = Billow(new((int)(x * y)), x, y, radius * 0.7, radius * 0.62, 5);
        s.Line(head, petals.Line, contour * 0.6);
        s.Fill(head, petals.Ground);
        s.Oval(x, y, radius * 0.26, radius * 0.24, "#ffe9a8");
    }

    /// <summary>A tendril that hangs down from a spot.</summary>
    public void Ivy(Point3 top, double length, int seed) => Stand(top, contour =>
    {
        var random = new Random(seed);
        // The stem begins and ends straight under its spot and swings up to 7 to either side
        // between, at 0.35 and 0.7 of its length.
        var stem = $"0,0 {random.Next(-7, 8)},{N(length * 0.35)} {random.Next(-7, 8)},{N(length * 0.7)} 0,{N(length)}";
        Creeper(s, stem, (int)(length / 4.5), 12, Tones(Leaves, top + (0, -length / 2, 0)), contour * 0.7);
    });

    /// <summary>A star of brass on a thread from the ceiling.</summary>
    public void HangingStar(Point3 at, double radius, bool lit)
    {
        // The remainder of x gives each star its own small tilt of less than 14 degrees, with the
        // sign of x.
        var (on, (x, y)) = ((Plane.Facing(at)).Tilted(at.X % 14), See(at));
        var (points, gold) = (StarPoints(0, 0, radius), lit ? Ramp.Of("#ffd76e") : Tones("#ffd05e", at));
        s.Line($"M{N(x)} 0V{N(y)}", Tone(Brass, at), 1.3, 0.8);
        if (lit) Glow(at, radius * 4.5, Flame, 0.55);
        s.Line(Path(on, points), gold.Line, Contour(at) * 0.7);
        s.Fill(Path(on, points), lit ? gold.Light : gold.Ground);
        // Pairs of neighbouring points with the centre make triangles. As each point is in just
        // one pair, every second facet stays light, and the star looks folded.
        s.Fill(Many(points.Chunk(2), pair => Path(on, [(0, 0), .. pair])), lit ? gold.Ground : gold.Shade);
    }

    /// <summary>
    /// A curtain in points of the picture: it hangs between two x, is gathered at a spot, and falls from there to its hem.
    /// </summary>
    public void Curtain(double from, double to, double top, Spot gathered, double hem, Ramp cloth, double contour = 5)
    {
        const int Folds = 6;
        var wide = to - from;
        // One line from top to hem as five points, parted by single spaces. Band splits at those,
        // so there must be no space within a point.
        string Fold(double part)
        {
            // At the tie the cloth keeps a fifth of its width: 200 wide and gathered at 100, its
            // edges pass at 80 and 120. Below that it spreads again to 0.46 of the width at the
            // hem.
            var (x, waist) = (from + wide * part, gathered.X + wide * 0.2 * (part - 0.5));
            return $"{N(x)},{N(top)}! {N(double.Lerp(x, waist, 0.3))},{N(double.Lerp(top, gathered.Y, 0.55))} " +
                $"{N(waist)},{N(gathered.Y)}! " +
                $"{N(waist + wide * 0.16 * (part - 0.4))},{N(double.Lerp(gathered.Y, hem, 0.3))} " +
                $"{N(waist + wide * 0.26 * (part - 0.5))},{N(hem + Math.Sin(part * 19) * 7)}!";
        }
        // Down along one line and back up along the other: the points of the second are put in
        // reverse order to close the strip.
        string Band(double a, double b) =>
            Curve.Closed($"{Fold(a)} {string.Join(' ', Enumerable.Reverse(Fold(b).Split(' ')))}");
        // The sine moves each cut by at most 0.22 of a fold, so folds differ in width but their
        // cuts stay in rising order. The first stays at 0, and the added 1 closes the last of the
        // six.
        var folds = Enumerable.Range(0, Folds).Select(i => (i + Math.Sin(i * 2.4) * 0.22) / Folds).Append(1).ToArray();
        var bands = folds.Zip(folds[1..]).ToArray();
        // All outlines go under all fills, or the line of one fold would lie over the cloth of its
        // neighbour.
        s.Line(Many(bands, band => Band(band.First, band.Second)), Ink, contour);
        foreach (var (a, b) in bands)
        {
            s.Fill(Band(a, b), s.Down(top, gathered.Y, "0 " + cloth.Shade, "0.6 " + cloth.Ground));
            s.Fill(Band(a, double.Lerp(a, b, 0.38)), cloth.Shade);
            s.Fill(Band(a, double.Lerp(a, b, 0.1)), cloth.Line, 0.6);
            s.Fill(Band(double.Lerp(a, b, 0.72), double.Lerp(a, b, 0.86)), cloth.Light, 0.22);
        }
        var gold = Mix(Ramp.Of(Brass), cloth.Ground, 0.25);
        // The gold hem follows the edge at to. When from is the greater, the width is negative and
        // the curtain is mirrored, with the trim still at to.
        s.Fill(Band(0.965, 1), gold.Ground);
        // The tie comes last, to cover the narrow place where the folds meet.
        new Pieces(gold).Lock($"{N(gathered.X - wide * 0.13)},{N(gathered.Y - 8)},9 {N(gathered.X)},{N(gathered.Y + 2)},11 " +
            $"{N(gathered.X + wide * 0.12)},{N(gathered.Y)},9", shade: 3).Draw(s, contour);
    }

    /// <summary>Midnight, asleep wherever it is warmest.</summary>
    public void Cat(Point3 at, double size = 1)
    {
        Soft(at, "#3a3a74", cat => cat.Shape("-50,0 -58,-34 -20,-66 40,-66 80,-34 70,0 10,6", 9)
            .Lock("72,-14,24 44,2,24 -4,6,20 -30,-2,12", shade: 4)
            .Shape("-92,-14 -94,-42 -92,-74! -70,-58 -50,-58 -30,-76! -24,-44 -26,-14 -58,-2", 6), size);
        // The same scale as in Soft, so that the face fits the body drawn before; these colours
        // aren't toned and stay clear in the dark.
        Stand(at, _ =>
        {
            s.Line("M-85-30q8 7 15 0M-52-31q8 7 15 0", "#ffe08a", 3);
            s.Fill("M-65-23h8l-4 5ZM-88-65l10 9-9 5ZM-33-66l-10 9 10 5Z", "#e88ab0");
            s.Line("M0-44L24-52L40-36L60-38", "#b8c4ff", 1.5, 0.6);
            // The sparks sit on the corners of the line above, so both lists of points must be
            // changed together.
            foreach (var (x, y) in (Spot[])[(0, -44), (24, -52), (40, -36), (60, -38)])
                s.Spark(x, y, 6);
        }, size / 4);
    }
}
