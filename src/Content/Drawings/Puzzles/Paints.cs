namespace Nivra.Content.Puzzles;

/// <summary>
/// One box of colours and a few strokes for scenes, props and hidden things, so that none stands out as another hand's.
/// </summary>
static class Paints
{
    public const string Dusk = "#2a1f55";

    public static readonly Ramp
        White = Ramp.Of("#fbf7ff"), Cream = Ramp.Of("#fff0d6"), Rose = Ramp.Of("#ea6aa4"), Pink = Ramp.Of("#ffb6c4"),
        Red = Ramp.Of("#e0524f"), Orange = Ramp.Of("#f5953f"), Lemon = Ramp.Of("#ffe27a"), Leaf = Ramp.Of("#6cbf62"),
        Pine = Ramp.Of("#3c8a68"), Mint = Ramp.Of("#7fd8b8"), Teal = Ramp.Of("#35a5ad"), Sky = Ramp.Of("#86c3f5"),
        Blue = Ramp.Of("#5580dc"), Navy = Ramp.Of("#3d4796"), Violet = Ramp.Of("#9a7ad8"), Plum = Ramp.Of("#8c4380"),
        Oak = Ramp.Of("#dba56b"), Wood = Ramp.Of("#b0744a"), Walnut = Ramp.Of("#7c4c42"), Straw = Ramp.Of("#ecc985"),
        Crust = Ramp.Of("#e39d52"), Clay = Ramp.Of("#d67c5c"), Copper = Ramp.Of("#ea8f5c"), Steel = Ramp.Of("#c3cdea"),
        Iron = Ramp.Of("#5d5c86"), Linen = Ramp.Of("#e6d2b0"),
        Gold = new("#fff6c8", "#ffd36a", "#dc9a35", "#94561f"), Glass = new("#ffffff", "#d9efff", "#9cc4f0", "#4a6fb5"),
        Ember = new("#fff3b0", "#ffb347", "#f0692f", "#9c3322");

    public static Sketch Gleam(this Sketch s, string path, double width = 2.2) => s.Line(path, "#ffffff", width, 0.8);

    /// <param name="points">"x,y x,y".</param>
    public static Sketch Dots(this Sketch s, string points, string colour, double radius, double opacity = 1) =>
        s.Line(Many(points.Split(' '), point => $"M{point}h.1"), colour, radius * 2, opacity);

    /// <summary>A cylinder seen a little from above, without its lid.</summary>
    public static string Drum(double top, double bottom, double radius, double? foot = null) =>
        $"M{N(-radius)} {N(top)}A{N(radius)} {N(radius / 4)} 0 0 1 {N(radius)} {N(top)}L{N(foot ?? radius)} {N(bottom)}" +
        $"A{N(foot ?? radius)} {N((foot ?? radius) / 4)} 0 0 1 {N(-foot ?? -radius)} {N(bottom)}Z";
}
