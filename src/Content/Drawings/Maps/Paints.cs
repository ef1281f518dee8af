namespace Nivra.Content.Maps;

/// <summary>The colours that all maps share, and the slant at which they are seen.</summary>
static class Paints
{
    /// <summary>Seen at a slant, a circle on the ground is this much lower than wide.</summary>
    public const double Slant = 0.55;

    public const string Flame = "#ffbe62", Pane = "#ffe9a8";

    public static readonly Ramp Timber = new("#e6b67e", "#b57d52", "#80503f", "#4f3038"),
        Brass = new("#fff3c0", "#f5c456", "#cc8a30", "#84502c"),
        Linen = new("#ffffff", "#fff3dc", "#dcc4bc", "#96809a"),
        Scarlet = new("#ff9f8a", "#e8544e", "#b03652", "#6c2448");

    extension(Sketch s)
    {
        /// <summary>Draws on a flat face: x runs along one of its edges, y along the other.</summary>
        public void OnFace(Spot origin, Spot x, Spot y, Action draw) =>
            s.Group($"matrix({x.X:0.###} {x.Y:0.###} {y.X:0.###} {y.Y:0.###} {N(origin)})", draw);

        /// <summary>What a thing throws on the ground, away from the light.</summary>
        public void Shadow(double reach, double strength = 0.26) => s.Oval(reach * 0.3, 1, reach, reach * 0.38, Ink, strength);
    }

    /// <summary>Whole pixels keep the files small.</summary>
    public static Spot Whole(Spot spot) => (Math.Round(spot.X), Math.Round(spot.Y));
}
