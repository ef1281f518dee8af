namespace Nivra.Content;

/// <summary>A folder that drawings and the sheets about them are written to.</summary>
sealed class Folder(string path)
{
    /// <summary>A folder within this one.</summary>
    public Folder this[string name] => new(Directory.CreateDirectory(PathOf(name)).FullName);

    public string PathOf(string file) => Path.Combine(path, file);

    /// <summary>Without the drawings of last time. Only for folders in which nothing is drawn by hand.</summary>
    public Folder Emptied()
    {
        foreach (var old in Directory.GetFiles(path, "*.svg")) File.Delete(old);
        return this;
    }

    public SheetRow[] Rows(string file, Faults faults) => SheetRow.Read(PathOf(file), faults);

    public void Write(string file, string text) => File.WriteAllText(PathOf(file), text);

    public void Write(string file, IEnumerable<string> lines) => Write(file, Many(lines, line => line + "\n"));

    public void Save(string name, Sketch sketch) => Write(name + ".svg", sketch.Svg());

    public void Draw(string name, double width, double height, Action<Sketch> draw)
    {
        var sketch = new Sketch(width, height);
        draw(sketch);
        Save(name, sketch);
    }

    /// <param name="part">What of the drawing is in the picture.</param>
    /// <param name="scale">Pixels for each of its units: soft things need few.</param>
    public void Draw(string name, (double X, double Y, double Width, double Height) part, double scale, Action<Sketch> draw) =>
        Draw(name, Math.Round(part.Width * scale), Math.Round(part.Height * scale),
            s => s.Group($"scale({scale}) translate({0 - part.X} {0 - part.Y})", () => draw(s)));
}
