namespace Nivra.Content;

/// <summary>The markers of the kit: the colours of Serin, which the baker exchanges for those of each other heroine.</summary>
static class Palette
{
    public static readonly Ramp
        Skin = Complexion("fair"),
        Hair = Ramp.Of("#f1edfc"),
        Tips = Ramp.Of("#86e6c1"),
        Eyes = Iris("#17a08c"),
        Main = Ramp.Of("#f7f5ff"),
        Second = Ramp.Of("#3b4396"),
        Accent = Ramp.Of("#ea6aa4"),
        Metal = Ramp.Of("#ffd76e");

    public static Ramp Complexion(string name) => name switch
    {
        "fair" => new("#fff6ee", "#ffe9dd", "#f9c3b9", "#a9505f"),
        "pale" => new("#fffafa", "#fff0ef", "#eac6d6", "#96587c"),
        "rosy" => new("#fff1e6", "#ffdfcd", "#f5b3a2", "#a2473f"),
        "tanned" => new("#ffe9cf", "#f6c9a3", "#dd9877", "#8a3f35"),
        "brown" => new("#f3cba6", "#d69c74", "#b0704f", "#6a2f2a"),
        "dark" => new("#d6a07c", "#a86f50", "#824c3c", "#4a1f22"),
        "ghostly" => new("#ffffff", "#eeeefc", "#c9c6ee", "#7a6cae"),
        _ => throw new FormatException($"There is no complexion '{name}'"),
    };

    /// <summary>
    /// Hair and cloth keep their colour where the light would bleach dark ones and the shade would dull pale ones.
    /// </summary>
    public static Ramp Dye(string colour) => (Ramp.Of(colour), Ramp.Lightness(colour)) switch
    {
        (var ramp, < 0.5 and var lightness) => ramp with { Light = Ramp.Turn(colour, lightness + 0.27, 1.25, 0) },
        (var ramp, > 0.8 and < 0.94 and var lightness) => ramp with { Shade = Ramp.Turn(colour, lightness * 0.87, 1.35, 0.22) },
        var (ramp, _) => ramp,
    };

    /// <summary>An iris shines below, is deep above, and has a dark lash line around it.</summary>
    public static Ramp Iris(string colour)
    {
        var ramp = Ramp.Of(colour);
        return ramp with { Light = Ramp.Turn(colour, 0.93, 0.8, -0.35), Shade = Ramp.Turn(colour, 0.38, 0.8, 0.45),
            Line = "#2a1d4e" };
    }
}
