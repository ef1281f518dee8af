/*
 * Builds props for plants, mushrooms and stones: each has a reach, a height and an action that
 * draws it around a foot near 0,0, with up as negative y. The action runs only when the prop is
 * stamped, and may run many times. Where a shape needs chance, the generator is made inside the
 * action from a fixed seed, so a prop looks the same each time and takes nothing from the random
 * of the map. Tree and Bush share Crown for their leaves.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

/// <summary>What grows and lies about on maps.</summary>
static class Plants
{
    public static Prop Tree(Ramp leaves, int seed, string fruit = "") => new(24, 66, s =>
    {
        var random = new Random(seed);
        s.Shadow(27);
        // The trunk uses Timber one tone darker, and the crown painted next hides its top.
        s.Cel(Curve.Closed("-9,2! -4,-8 -5,-30! 5,-30! 4,-8 10,2! 0,3"), Timber with { Ground = Timber.Shade,
            Shade = Timber.Line }, 3);
        Crown(s, random, leaves, (random.Between(-4, 4), -52, 18), (15, -35, 15), (-15, -35, 15), (1, -30, 13));
        if (fruit != "") s.Line(Many(9, _ => $"M{random.Next(-22, 22)} {random.Next(-56, -26)}h.1"), fruit, 3.6);
    });

    public static Prop Bush(Ramp leaves, int seed, string flowers = "") => new(14, 18, s =>
    {
        var random = new Random(seed);
        s.Shadow(17);
        Crown(s, random, leaves, (-3, -11, 10), (9, -5, 8), (-9, -4, 7));
        if (flowers != "") s.Line(Many(6, _ => $"M{random.Next(-12, 13)} {random.Next(-17, -3)}h.1"), flowers, 3);
    });

    /// <summary>Clumps of leaves within one contour, each lit by itself.</summary>
    public static void Crown(Sketch s, Random random, Ramp leaves, params (double X, double Y, double R)[] clumps)
    {
        // The shift moves a clump up and to the left, towards the light, by a share of its radius.
        // For a radius of 18, a shift of 0.44 gives 6.3 left and 7.9 up, which leaves the shade in
        // view at the lower right.
        string Clump((double X, double Y, double R) at, double shift, double size) => Billow(random, at.X - at.R * shift * 0.8,
            at.Y - at.R * shift, at.R * size * 1.1, at.R * size * 0.86, (int)(6 + at.R * size / 4));
        // Kept in an array because Billow draws from random: building the shapes again for the
        // fill would no longer match the ink.
        string[] bodies = [.. clumps.Select(clump => Clump(clump, 0, 1))];
        // All contours come before any fill, so the clumps cover the ink between them and only the
        // outer one remains.
        foreach (var body in bodies) s.Trace(body, Ink, 3.2);
        foreach (var (clump, body) in clumps.Zip(bodies))
        {
            s.Again(body, leaves.Shade);
            s.Fill(Clump(clump, 0.19, 0.76), leaves.Ground);
            s.Fill(Clump(clump, 0.44, 0.36), leaves.Light, 0.75);
            s.Line(Many((int)(clump.R / 4), _ => $"M{clump.X + random.Between(-0.6, 0.5) * clump.R:0} " +
                $"{clump.Y + random.Between(-0.2, 0.4) * clump.R:0}q2 3 5 0"), leaves.Shade, 1.2);
        }
    }

    public static Prop Fir(Ramp needles, bool snowy = false) => new(17, 64, s =>
    {
        s.Shadow(21, snowy ? 0.18 : 0.26);
        s.Inked("M-3 1V-12H3V1Z", Timber.Line);
        // Tiers go from the lowest up, and each covers the top of the one below.
        foreach (var (y, r, h) in ((int, int, int)[])[(-9, 22, 32), (-26, 17, 28), (-42, 12, 26)])
            s.At(0, y, () => s.Cel($"M0 {-h}Q{N(r * 0.4)} -9 {r} -1l{N(-r * 0.4)} 0l{N(-r * 0.15)} 4L0 1l{N(-r * 0.4)} 3" +
                $"l{N(-r * 0.2)} -4L{-r} -1Q{N(-r * 0.4)} -9 0 {-h}Z", needles, r * 0.45, !snowy ? null : () =>
            {
                // The snow is all that lies above a wavy line at about y = -8. It is closed at
                // -40, higher than the tallest tier of 32.
                var cap = $"M{-r} -7q{N(r * 0.4)} 5 {N(r * 0.7)} -1q{N(r * 0.3)} 6 {N(r * 0.6)} 0" +
                    $"q{N(r * 0.3)} 4 {N(r * 0.7)} -1V-40H{-r}Z";
                s.Fill(cap, s.Gradient(0, -12, 6, -13, "0.3 #f8fbff", "0.5 #b9c6f2"));
            }, 2.8));
    });

    public static Prop Willow(Ramp leaves) => new(36, 76, s =>
    {
        s.Shadow(38);
        s.Cel(Curve.Closed("-12,3! -4,-12 -8,-48! 6,-48! 6,-12 13,3! 0,4"), Timber with { Ground = Timber.Shade,
            Shade = Timber.Line });
        // The crown in the middle comes first and the two at the sides overlap it. Strands hang
        // unevenly through i * 7 % 11, which gives 0, 7, 3, 10 and 6: a fall of 34 ends at 34, 27,
        // 31, 24 and 28.
        foreach (var (x, y, r, fall) in ((int, int, int, int)[])[(2, -66, 24, 34), (24, -50, 17, 40), (-23, -52, 18, 42)])
            s.At(x, y, () => s.Cel($"M{-r} 0a{r} {N(r * 0.8)} 0 0 1 {r * 2} 0" + Many(5, i =>
                $"Q{N(r * (1.15 - i * 0.42))} {N(fall * 0.6)} {N(r * (0.86 - i * 0.43))} {fall - i * 7 % 11}" +
                $"L{N(r * (0.66 - i * 0.42))} {N(fall * 0.42)}") + "Z", leaves, 6, () =>
                s.Line(Many(5, i => $"M{N((i - 2.3) * r * 0.25)} {N(-r * 0.5 + i % 2 * 5)}q{(i - 2) * 2} 8 {(i - 2) * 2.4:0} 22"),
                    leaves.Light, 1.3, 0.7)));
    });

    public static Prop Reeds(Ramp blades) => new(9, 30, s =>
    {
        s.Line(Disc(1, 0, 13, 3.6), "#ffffff", 1, 0.3);
        s.Inked(Tuft(new(4), 0, 0, 26, 6), blades.Ground, 2);
        s.Line("M-3 0L-6-26M3 0L6-31", blades.Light, 1.2);
        s.Rod("M-5.5-22l-.8-7M5.5-27l.8-7", Timber.Ground, 2.6);
    });

    public static Prop LilyPad(Ramp leaf, bool blooming) => new(11, 4, s =>
    {
        // The outline starts at the centre and goes round the long way, which leaves the notch at
        // the right.
        s.Inked("M0 0L11 3A12 6 0 1 1 12-1Z", leaf.Ground, 1.8);
        s.Line("M-9-1q3-4 10-3.5", leaf.Light, 1.2);
        // Five petals fan upwards, from -160 to -20 degrees in steps of 35.
        if (blooming) s.Inked(Many(5, i => Leaf((-1, -1), 10, -160 + i * 35)), "#ffd0e4", 1.4);
    });

    public static Prop Mushroom(Ramp cap, string glow = "") => new(15, 30, s =>
    {
        s.Shadow(15);
        if (glow != "") s.Light(0, -14, 42, glow, 0.55);
        s.Cel(Curve.Closed("-6,1! -4,-8 -4,-18! 4,-18! 4,-8 7,1! 0,3"), Linen, 3, ink: 2.6);
        s.Cel(Curve.Closed("-18,-16 -11,-28 2,-32 14,-26 18,-15 0,-11"), cap, 4, () =>
            s.Fill(Disc(-8, -23, 3.6, 2.6) + Disc(4, -27, 3, 2) + Disc(9, -18, 3.2, 2.4) + Disc(-2, -16, 2, 1.4), "#fff8e8", 0.9),
                2.6);
    });

    /// <summary>
    /// Rock gets the seed as its position, and the shift by -seed brings the stone back to the foot
    /// of the prop.
    /// </summary>
    public static Prop Boulder(Ramp stone, int seed) => new(15, 18, s =>
        s.At(-seed, 0, () => Rock(s, seed, 0, 0.3, stone, 3)));

    /// <summary>A cluster of pointed stones: crystal, ice, glass, basalt.</summary>
    public static Prop Shards(Ramp stone, string glow = "") => new(16, 44, s =>
    {
        s.Shadow(18, 0.2);
        if (glow != "") s.Light(0, -16, 44, glow, 0.5);
        // The lowest point of the shape is at 3, and the offset of 3 - size * 3 keeps it there at
        // each size: 0.5 gives 1.5 + 1.5. Dividing the contour by the size keeps all three equally
        // thick.
        foreach (var (x, size, turn) in ((int, double, int)[])[(0, 1, 4), (-8, 0.62, -24), (9, 0.5, 30)])
            s.At(x, 3 - size * 3, size, turn, () =>
            {
                s.Inked("M-6 0L-8-33 0-47 8-33 6 0 0 3Z", stone.Ground, 2.8 / size);
                s.Fill("M1 3L2-31 0-47 8-33 6 0Z", stone.Shade);
                s.Fill("M-8-33L0-47 2-31-3-29-4-6Z", stone.Light, 0.85);
            });
        if (glow != "") s.Spark(-3, -38, 6, "#ffffff");
    });
}
