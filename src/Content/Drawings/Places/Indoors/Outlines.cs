namespace Nivra.Content;

/// <summary>Outlines on a <see cref="Plane"/>, as corners against the clock.</summary>
static class Outlines
{
    public static (double U, double V)[] Oblong(double left, double right, double foot, double top) =>
        [(left, foot), (right, foot), (right, top), (left, top)];

    public static (double U, double V)[] Arc(double u, double v, double radius, double from = 0, double to = 360,
        int steps = 40) =>
        [.. Enumerable.Range(0, steps + 1).Select(i => OnCircle(u, v, radius, from + (to - from) * i / steps))];

    public static (double U, double V) OnCircle(double u, double v, double radius, double degrees) =>
        (u + radius * Math.Cos(degrees * Math.PI / 180), v + radius * Math.Sin(degrees * Math.PI / 180));

    /// <summary>An opening with a round head.</summary>
    public static (double U, double V)[] Archway(double left, double right, double foot, double top) =>
        [(left, foot), (right, foot), .. Arc((left + right) / 2, top - (right - left) / 2, (right - left) / 2, 0, 180, 24)];

    /// <summary>A star that stands on two of its points, or on one if their number is even.</summary>
    public static (double U, double V)[] StarPoints(double u, double v, double radius, int points = 5, double waist = 0.48) =>
        [.. Arc(0, 0, radius, 90, 450, points * 2)[..^1]
            .Select((at, i) => i % 2 == 0 ? (u + at.U, v + at.V) : (u + at.U * waist, v + at.V * waist))];
}
