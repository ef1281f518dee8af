namespace Nivra.Content;

// Light and shadow, which have no contour.
sealed partial class Sketch
{
    public Sketch Light(double x, double y, double r, string colour, double strength = 0.8) =>
        Haze(x, y, r, r, colour, strength);

    /// <summary>An oval without an edge: a pool of light, a bank of mist, a blush of colour.</summary>
    public Sketch Haze(double x, double y, double rx, double ry, string colour, double strength, double turn = 0) =>
        Group(Placed(x, y, turn, rx / 100, ry / 100), () =>
            Oval(0, 0, 100, 100, Glow(0, 0, 100, $"0 {colour} 1", $"0.18 {colour} 0.78", $"0.4 {colour} 0.42",
                $"0.62 {colour} 0.17", $"0.82 {colour} 0.04", $"1 {colour} 0"), strength));

    /// <summary>The shadow under what stands on the ground.</summary>
    public Sketch Footing(double x, double y, double reach, double strength = 0.4, string colour = Ink)
    {
        Haze(x + reach * 0.2, y, reach * 1.7, reach * 0.42, colour, strength);
        return Oval(x + reach * 0.1, y, reach, reach * 0.2, colour, strength * 0.6);
    }

    /// <summary>A shaft of light that widens and fades on its way.</summary>
    public void Sunbeam(Spot from, Spot to, double width, string colour, double strength)
    {
        var paint = Gradient(from.X, from.Y, to.X, to.Y, $"0 {colour} 0", $"0.15 {colour} 1", $"0.6 {colour} 0.6",
            $"1 {colour} 0");
        foreach (var share in (double[])[0.5, 0.38, 0.2])
            Fill(Curve.Strand($"{N(from.X)},{N(from.Y)},{N(width * share * 0.6)} {N(to.X)},{N(to.Y)},{N(width * share * 2)}"),
                paint, strength / 3);
    }

    public Sketch Spark(double x, double y, double r, string colour = "#fff8e0", double opacity = 1) =>
        Fill($"M{N(x)} {N(y - r)}Q{N(x)} {N(y)} {N(x + r)} {N(y)}Q{N(x)} {N(y)} {N(x)} {N(y + r)}Q{N(x)} {N(y)} {N(x - r)} " +
            $"{N(y)}Q{N(x)} {N(y)} {N(x)} {N(y - r)}Z", colour, opacity);

    /// <summary>Small lights strewn over an oval: fireflies, embers, glints.</summary>
    public void Glimmer(int seed, int count, double x, double y, double rx, double ry, string colour, double size = 2)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            var (px, py) = Anywhere(random, x, y, rx, ry);
            var r = size * random.Between(0.45, 1.2);
            if (i % 2 == 0)
                Light(px, py, r * 7, colour, 0.55);
            Oval(px, py, r, r, Mix(colour, "#ffffff", 0.6), random.Between(0.6, 1));
        }
    }
}
