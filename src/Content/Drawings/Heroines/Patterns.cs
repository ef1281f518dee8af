namespace Nivra.Content;

/// <summary>
/// What is woven into the main cloth, printed on it or stitched along a hem. In looks.csv it follows the garment: apron.hearts
/// has hearts all over in a shade of the cloth, apron.hearts-print in that of her bows, apron.hearts-hem a golden row of them.
/// </summary>
/// <param name="Sown">All over the main cloth, under its folds.</param>
/// <param name="Hem">Along the hem of a skirt; the line runs from left to right.</param>
sealed record Pattern(Action<Sketch, Material>? Sown = null, Action<Sketch, string>? Hem = null)
{
    /// <summary>Each within about 10 pixels around 0,0.</summary>
    static readonly Dictionary<string, string> Motifs = new()
    {
        ["dots"] = Disc(0, 0, 5),
        ["stars"] = Star(0, 0, 10),
        ["hearts"] = "M0 9C-14-1-9-10-4-9Q0-8 0-4Q0-8 4-9C9-10 14-1 0 9Z",
        ["drops"] = "M0-11C4-4 7 0 7 4A7 7 0 0 1-7 4C-7 0-4-4 0-11Z",
        ["leaves"] = Curve.Strand("-9,9,0 0,0,10 10,-10,0") + Curve.Strand("-9,-2,0 -3,2,5 0,9,0"),
        ["flowers"] = Many(5, i => Polar(6, i * 72) is var at ? Disc(at.X, at.Y, 4.2) : ""),
        ["flames"] = "M0-13C2-7 8-3 7 4A7 7 0 0 1-7 4C-8 0-4-1-4-5C-2-4-1-8 0-13Z",
        ["crosses"] = Star(0, 0, 12, 0, 4, 0.3),
        ["waves"] = "M-11 5A11 11 0 0 1 11 5H7A7 7 0 0 0-7 5ZM-4 5A4 4 0 0 1 4 5Z",
        ["chevrons"] = "M-14-7L0 4L14-7V-2L0 9L-14-2Z",
    };

    public static readonly Dictionary<string, Pattern> All = Motifs.SelectMany(motif => new[]
    {
        KeyValuePair.Create(motif.Key, new Pattern(Sown: (s, cloth) => Sow(s, cloth.Tone(s, ramp => ramp.Shade), motif.Value))),
        KeyValuePair.Create(motif.Key + "-print", new Pattern(Sown: (s, _) => Sow(s, Palette.Accent.Ground, motif.Value))),
        KeyValuePair.Create(motif.Key + "-hem", new Pattern(Hem: (s, line) => Row(s, line, motif.Value))),
    }).ToDictionary();

    static void Sow(Sketch s, string colour, string motif) => s.Stamp(() =>
    {
        for (var row = 0; row < 26; row++)
            for (var column = -6 + row % 2 * 0.5; column <= 6; column++)
                s.Again(motif, colour, column * 40, 280 + row * 34, 0.8);
    });

    static void Row(Sketch s, string line, string motif) => s.Along(line, (int)(Curve.Length(line) / 30), _ =>
        s.Trace(motif, Palette.Metal.Line, 2.6).Again(motif, Palette.Metal.Ground));
}
