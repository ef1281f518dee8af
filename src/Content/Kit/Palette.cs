namespace Nivra.Content;

/// <summary>The markers of the kit: the colours of Serin, which the baker exchanges for those of each other heroine.</summary>
static class Palette
{
    public static readonly Ramp
        Skin = new("#fff6ee", "#ffe9dd", "#f9c3b9", "#a9505f"),
        Hair = new("#fffffe", "#f1edfc", "#c6c0ea", "#7a75b4"),
        Tips = new("#d9fff0", "#86e6c1", "#43ad9f", "#2a7f83"),
        Eyes = new("#b6ffb8", "#17a08c", "#0f4a63", "#2a1d4e"),
        Main = Ramp.Of("#f7f5ff"),
        Second = Ramp.Of("#3b4396"),
        Accent = Ramp.Of("#ea6aa4"),
        Metal = new("#fff3c4", "#ffd76e", "#d99a2b", "#8a4f1e");
}
