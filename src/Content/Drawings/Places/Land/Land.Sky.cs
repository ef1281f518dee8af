/*
 * Paints the sky and what is in it: stars, moon, clouds, mist and birds. Sky covers the whole
 * picture and so has to come first. Cloud and CloudSea share Billows, which models heaps by laying
 * darker copies inside a light body; both then hide the lower edge of the heaps. Numerous small
 * marks are gathered into one path where they can share a colour, and seeds keep a scene the same
 * each time it is drawn.
 */
namespace Nivra.Content;

static partial class Land
{
    /// <summary>
    /// The gradient ends at the horizon, not at the foot of the picture; below it the last colour
    /// goes on.
    /// </summary>
    public static void Sky(Sketch s, double horizon, params string[] stops) =>
        s.Fill($"M0 0H{Width}V{Height}H0Z", s.Down(0, horizon, stops));

    /// <summary>Many faint ones and few bright ones; all pale towards the horizon.</summary>
    public static void Stars(Sketch s, int seed, int count, double bottom, string colour = "#fff8e0")
    {
        var random = new Random(seed);
        var dust = "";
        for (var i = 0; i < count; i++)
        {
            // low is the share of the way down to bottom. It leans towards 0, so stars gather
            // higher up, and it also dims those further down.
            double x = random.Between(0, Width), low = Math.Pow(random.NextDouble(), 1.3), y = low * bottom;
            // Between 0.7 and 2.2, mostly small: a draw of 0.5 gives just under 1.
            var r = 0.7 + Math.Pow(random.NextDouble(), 2.5) * 1.5;
            // Every fourteenth star, beginning with the first, gets a halo and a spark: 8 out of
            // 100.
            if (i % 14 == 0)
            {
                s.Light(x, y, r * 14, colour, 0.3);
                s.Spark(x, y, 3 + r * 3.6, colour, 1 - low * 0.4);
            }
            else
                s.Oval(x, y, r, r, i % 3 == 0 ? Mix(colour, "#8fc4ff", 0.6) : colour, random.Between(0.5, 1) * (1 - low * 0.6));
            // Two specks of dust for each star, as lines of almost no length that show as dots by
            // their width. One path holds them all and is drawn once, after the stars.
            for (var k = 0; k < 2; k++)
                dust += $"M{random.Next((int)Width)} {(int)(Math.Pow(random.NextDouble(), 1.6) * bottom)}h.1";
        }
        s.Line(dust, colour, 1.2, 0.4);
    }

    /// <summary>The river of stars, from one spot of the sky to another.</summary>
    public static void StarRiver(Sketch s, Spot from, Spot to, double width, string colour, string heart, int seed = 1)
    {
        var random = new Random(seed);
        var turn = double.RadiansToDegrees(Math.Atan2(to.Y - from.Y, to.X - from.X));
        Spot Near(double t, double spread) => (double.Lerp(from.X, to.X, t) + Scatter() * spread,
            double.Lerp(from.Y, to.Y, t) + Scatter() * spread);
        // The sum of two draws less 1 lies between -1 and 1 and mostly near 0, so the river is
        // dense along its middle and thins out sideways.
        double Scatter() => random.NextDouble() + random.NextDouble() - 1;
        // Nine overlapping pairs from end to end: a wide haze turned along the river, with a
        // narrower bright one near it at a slightly different angle.
        for (var i = 0; i <= 8; i++)
        {
            var (x, y) = Near(i / 8.0, width * 0.3);
            s.Haze(x, y, width * 1.7, width, colour, 0.24, turn);
            s.Haze(x, y, width, width * 0.3, heart, 0.2, turn + random.Between(-16, 16));
        }
        foreach (var (count, size) in ((int, double)[])[(380, 1.1), (90, 1.9)])
            s.Line(Many(Enumerable.Range(0, count).Select(_ => Near(random.NextDouble(), width * 0.8)),
                star => $"M{star.X:0} {star.Y:0}h.1"), "#ffffff", size, 0.6);
    }

    public static void Moon(Sketch s, double x, double y, double r, string colour = "#fff6d8")
    {
        s.Light(x, y, r * 5.5, colour, 0.36);
        s.Light(x, y, r * 2.2, colour, 0.7);
        // The halos above use r directly. From here the disc has a radius of 50 and is scaled, so
        // an r of 25 halves everything.
        s.At(x, y, r / 50, () =>
        {
            var sea = Mix(colour, "#9a94c8", 0.3);
            s.Oval(0, 0, 50, 50, s.Glow(-16, -18, 76, "0 #ffffff", "0.55 " + colour, "1 " + Mix(colour, sea, 0.6)));
            s.Fill(Curve.Closed("2,-30 18,-34 30,-22 36,-4 28,4 18,-6 6,-10 8,-20")
                + Curve.Closed("-30,0 -18,-6 -10,6 2,12 -2,26 -16,28 -22,16"), sea, 0.42);
            foreach (var (dx, dy, size) in ((int, int, double)[])[(20, 24, 6), (-16, -26, 4), (8, 37, 3), (34, 14, 2.5)])
                s.Oval(dx, dy, size, size * 0.9, sea, 0.5);
        });
    }

    /// <summary>A heap of cloud on a long flat foot, lit from the upper left.</summary>
    public static void Cloud(Sketch s, double x, double y, double width, string light, string shade, double opacity = 1,
        int seed = 1) => s.Faint(opacity, () => s.At(x, y, width / 400, () =>
    {
        var random = new Random(seed);
        // The upper heaps are placed from this one value, so the peak wanders while the heaps
        // still overlap.
        var summit = random.Between(-60, 50);
        // The clip cuts the heaps off near 0, which gives the flat foot. The high heaps go first
        // and the low row in front of them; the streaks afterwards lie outside the clip and soften
        // the cut.
        s.Within("M-260-200H260V-4Q0 16-260-4Z", () =>
        {
            Billows(s, random, light, shade, 0, (summit, -66, 58), (summit - 66, -32, 46), (summit + 68, -40, 44),
                (summit + 118, -14, 34));
            Billows(s, random, light, shade, 8, (-160, 0, 22), (-112, -4, 36), (summit * 0.4 - 30, 0, 40), (70, 6, 30),
                (150, 2, 24));
        });
        s.Fill(Streak(-20, 2, 215, 13) + Streak(90, 15, 130, 7), shade);
        s.Fill(Streak(-130, -1, 110, 6) + Streak(150, 11, 70, 3), Mix(light, shade, 0.35));
    }));

    /// <summary>Round heaps that melt into one body of cloud or smoke; its light is lost at <paramref name="foot"/>.</summary>
    public static void Billows(Sketch s, Random random, string light, string shade, double foot,
        params (double X, double Y, double R)[] heaps)
    {
        // A copy of the heaps, moved down and to the right by shift. Each call draws new bumps, so
        // the inner edges don't repeat the outline.
        string Body(double shift, double size, int bumps) => Many(heaps, heap =>
            Billow(random, heap.X + heap.R * shift * 0.8, heap.Y + heap.R * shift, heap.R * 1.15 * size, heap.R * size, bumps));
        // Layers differ at the top but all end in shade at foot, where they melt together. At
        // least one heap is needed, as Min fails on none.
        string Fading(double share) =>
            s.Down(heaps.Min(heap => heap.Y - heap.R), foot, "0.2 " + Mix(light, shade, share), "1 " + shade);
        var body = Body(0, 1, 13);
        s.Fill(body, s.Down(heaps.Min(heap => heap.Y - heap.R), foot, "0.4 " + light, "1 " + Mix(light, shade, 0.6)));
        s.Within(body, () =>
        {
            // Two darker copies, each further down and to the right, leave light rims at the upper
            // left; the clip keeps them inside the body.
            s.Fill(Body(0.2, 0.98, 11), Fading(0.3));
            s.Fill(Body(0.56, 0.95, 9), Fading(0.66));
        });
    }

    /// <summary>A row of billows from edge to edge, with nothing but cloud below it.</summary>
    public static void CloudSea(Sketch s, int seed, double y, double size, string light, string shade)
    {
        var random = new Random(seed);
        s.Fill($"M0 {N(y)}H{Width}V{Height}H0Z", shade);
        // Heaps stand 1.5 sizes apart, and the extra two carry the row past the right edge.
        Billows(s, random, light, shade, y + size * 0.7, [.. Enumerable.Range(0, (int)(Width / size / 1.5) + 2)
            .Select(i => (i * size * 1.5 + random.Between(-0.3, 0.3) * size, y + random.Between(0, 0.5) * size,
                size * random.Between(0.6, 1.1)))]);
        // Fades from clear to solid shade over the lower part of the heaps, so that no round
        // undersides show.
        s.Fill($"M0 {N(y + size * 0.3)}H{Width}V{Height}H0Z",
            s.Down(y + size * 0.3, y + size * 0.9, $"0 {shade} 0", "1 " + shade));
    }

    /// <summary>Thin cloud drawn out by the wind.</summary>
    public static void Wisp(Sketch s, double x, double y, double width, string colour, double opacity = 0.6, int seed = 1)
    {
        // Five rows around y. The middle one is longest; the outer two are drawn half as long, so
        // the wisp tapers.
        var random = new Random(seed);
        s.Fill(Many(Enumerable.Range(-2, 5), row => Streak(x + random.Between(-0.25, 0.25) * width,
            y + row * width * 0.009, width * random.Between(0.3, 0.5) / (1 + Math.Abs(row) * 0.5),
            width * random.Between(0.014, 0.03))), colour, opacity);
    }

    /// <summary>
    /// Clear at its upper and lower edge and densest from 42% to 58% of the height, so the band has
    /// no visible border. y is its top.
    /// </summary>
    public static void Mist(Sketch s, double y, double height, string colour, double strength) =>
        s.Fill($"M0 {N(y)}H{Width}V{N(y + height)}H0Z", s.Down(y, y + height, $"0 {colour} 0", $"0.2 {colour} 0.3",
            $"0.42 {colour} 0.94", $"0.58 {colour} 0.94", $"0.8 {colour} 0.3", $"1 {colour} 0"), strength);

    /// <summary>Far birds, each with its wings at another height.</summary>
    public static void Birds(Sketch s, string colour, params (double X, double Y, double Size)[] birds)
    {
        foreach (var (x, y, size) in birds)
        {
            // Wing height and tilt come from the place, without a Random: a bird at 100,60 has its
            // wing tips at -9 and is turned by -5 degrees.
            var beat = N(-3 - (x + y) % 7);
            s.At(x, y, size / 12,
                x % 30 - 15, () => s.Fill($"M-12 {beat}Q-4-8 0 0Q5-9 13 {beat}Q5-5 1 3L-1 3Q-5-4-12 {beat}Z", colour));
        }
    }
}
