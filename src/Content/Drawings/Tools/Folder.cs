namespace Nivra.Content;

/// <summary>A folder below content/art that drawings are written to.</summary>
sealed class Folder(string content, params string[] names)
{
    readonly string path = Directory.CreateDirectory(Path.Combine([content, "art", .. names])).FullName;

    /// <param name="part">What of the drawing is in the picture.</param>
    /// <param name="scale">Pixels for each of its units: soft things need few.</param>
    public void Draw(string name, (double X, double Y, double Width, double Height) part, double scale, Action<Sketch> draw)
    {
        var sketch = new Sketch(Math.Round(part.Width * scale), Math.Round(part.Height * scale));
        sketch.Group($"scale({scale}) translate({0 - part.X} {0 - part.Y})", () => draw(sketch));
        File.WriteAllText(Path.Combine(path, name + ".svg"), sketch.Svg());
    }
}
