namespace Nivra.Content;

/// <summary>What a grade is made of, wherever it shows: on frames, badges and pieces.</summary>
/// <param name="Sheen">Colours along a polished band, from the upper left to the lower right.</param>
sealed record Metal(Ramp Ramp, params string[] Sheen)
{
    public static readonly Metal
        Bronze = new(new("#f0c09c", "#b97a56", "#8a523c", "#55302e"), "#d9a07a", "#b0714e", "#c68a62", "#9a5e42", "#86503c"),
        Silver = new(new("#ffffff", "#dbe3f5", "#96a3cc", "#525c94"), "#ffffff", "#b4c0e0", "#f2f6ff", "#9aa8d2", "#dbe3f5",
            "#8e9bc8"),
        Gold = new(new("#fff8d0", "#ffd45c", "#e09a28", "#945a21"), "#fff6c0", "#ffc940", "#ffeb9a", "#eda226", "#ffdf70",
            "#dd9020"),
        Prism = new(new("#ffffff", "#ffeefb", "#cfa6f5", "#7a4fc0"),
            "#ffd0f4", "#ff74cc", "#ffe27a", "#5ff0cc", "#66b0ff", "#c474ff", "#ff74cc", "#ffe27a", "#5fe8e8");

    public static readonly Metal[] Grades = [Bronze, Silver, Gold, Prism];

    public string Polish(Sketch s, double x1, double y1, double x2, double y2) => s.Gradient(x1, y1, x2, y2, Sheen);

    /// <summary>A rounded bar along a line: lit on its upper left, shaded on its lower right.</summary>
    public void Band(Sketch s, string path, double width, double across, double down)
    {
        s.Line(path, Ink, width + 8);
        s.Line(path, Ramp.Line, width + 1);
        s.At(-0.8, -0.8, () => s.Line(path, Polish(s, 0, 0, across, down), width - 1.5));
        s.At(width * 0.24, width * 0.24, () => s.Line(path, Ramp.Line, width * 0.26, 0.28));
        s.At(-width * 0.26, -width * 0.26, () => s.Line(path, Ramp.Light, width * 0.17, 0.85));
    }
}
