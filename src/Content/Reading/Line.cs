namespace Nivra.Content;

/// <summary>A line of a file that people edit. Spreadsheet programs give their rows the same numbers.</summary>
sealed record Line(string File, int Number, string Text)
{
    /// <summary>All lines of a file. In another encoding than UTF-8 its Korean would be lost.</summary>
    public static Line[] Read(string file)
    {
        Line[] lines = [.. System.IO.File.ReadLines(file).Select((text, i) => new Line(file, i + 1, text))];
        return Array.Find(lines, line => line.Text.Contains('\uFFFD')) is { } odd
            ? throw odd.Wrong("these letters can't be read; save the file as UTF-8") : lines;
    }

    /// <summary>Does what the line asks for. Whatever goes wrong with that is told with its place.</summary>
    public T Do<T>(Func<T> work)
    {
        try { return work(); }
        catch (Exception e) when (e is not InvalidDataException) { throw Wrong(e.Message); }
    }

    public InvalidDataException Wrong(string what) => new($"{this}: {what}");

    public override string ToString() => $"{File}, line {Number}";
}
