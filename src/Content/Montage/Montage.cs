using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Nivra.Content;

/// <summary>
/// Pictures put together from others, as montages.txt says: banners, illustrations, thumbnails; one for each row of a table
/// where a line begins with "for".
/// </summary>
sealed partial class Montage
{
    /// <param name="Layers">
    /// Names of pictures with left, top and width; without them a picture covers everything. A width below 0 mirrors. A figure
    /// that doesn't stand on the ground has its height above it, too.
    /// </param>
    sealed record Plan(Line From, string Name, SKSizeI Size, (string Picture, float[] At)[] Layers)
    {
        /// <summary>The same for plans that come out alike.</summary>
        public string Look =>
            $"{Size} {string.Join(' ', Layers.Select(layer => $"{layer.Picture}@{string.Join(',', layer.At)}"))}";
    }

    readonly string content, output;
    readonly Dictionary<string, Dictionary<string, string>[]> tables = [];
    readonly List<Plan> plans = [];

    public Montage(string file, string content, string output)
    {
        (this.content, this.output) = (content, output);
        var (table, lines, faults) = ("", Line.Read(file), new Faults());
        for (var i = 0; i < lines.Length; i++)
        {
            var (line, text) = (lines[i], lines[i].Text.Trim());
            while (i + 1 < lines.Length && lines[i + 1].Text.StartsWith(' ')) text += lines[++i].Text;
            faults.At = line;
            if (text == "") table = "";
            else if (text.StartsWith("for ")) table = text[4..];
            else if (text[0] != '#') faults.Of(() => plans.AddRange(Plans(line, table, text)));
        }
        faults.Throw();
    }

    /// <summary>Lines of the index that announce the montages: a name may stand for one before it is baked.</summary>
    public IEnumerable<string> Coming => plans.Select(plan => $"picture {plan.Name}");

    /// <summary>Every picture that the montages use, whether it exists or not.</summary>
    public IEnumerable<string> Used => plans.SelectMany(p => p.Layers).Select(l => l.Picture)
        .Where(name => !Library.IsFigure(name) && !Library.IsScene(name)).Distinct();

    /// <summary>One for each look; further plans with it become names. Of two plans with one name the later counts.</summary>
    public IEnumerable<Step> Steps(Library library, params string[] code) =>
        plans.AsEnumerable().Reverse().DistinctBy(plan => plan.Name).Reverse().GroupBy(plan => plan.Look).Select(alike =>
        {
            var plan = alike.First();
            string[] names = [.. alike.Skip(1).Select(other => $"name {other.Name} {plan.Name}")];
            return new Step("montage_" + plan.Name,
                [.. code, plan.Look, .. names, .. plan.Layers.SelectMany(l => library.Origins(l.Picture))],
                () => plan.From.Do(() => (Stack(plan, library) ?? Scene(plan, library) ?? Figure(plan, library)
                    ?? [.. Atlas.Write(plan.Name, [(plan.Name, Draw(plan, library))], [], output)]).Concat(names)));
        });

    /// <summary>Whole textures at their own size need no file: the game lays them over each other as it reads them.</summary>
    static IEnumerable<string>? Stack(Plan plan, Library library)
    {
        var line = $"stack {plan.Name} {plan.Size.Width} {plan.Size.Height}";
        foreach (var (name, at) in plan.Layers)
        {
            if (library.Texture(name) is not var (file, size) || size != plan.Size) return null;
            if (at.Length > 0 && (at[0] != 0 || !float.IsInteger(at[1]) || at[2] != size.Width)) return null;
            line += $" {file} {at.ElementAtOrDefault(1)}";
        }
        return [line];
    }

    /// <summary>Before a whole place only the figures need a file.</summary>
    IEnumerable<string>? Scene(Plan plan, Library library)
    {
        if (!plan.Layers.Any(layer => Library.IsFigure(layer.Picture))) return null;
        if (Stack(plan with { Layers = plan.Layers[..1] }, library) is not { } place) return null;
        // What lies over the whole place, such as the night, is in the light, too.
        using var ground = Draw(
            plan with { Layers = [.. plan.Layers.TakeWhile(layer => !Library.IsFigure(layer.Picture))] }, library);
        using var figures = Draw(plan with { Layers = plan.Layers[1..] }, library, Light.In(ground));
        Thin(figures);
        return [PictureFile.Write($"{plan.Name}_figures", figures, output), $"{place.Single()} {plan.Name}_figures 0"];
    }

    /// <summary>Only somebody before nothing.</summary>
    IEnumerable<string>? Figure(Plan plan, Library library)
    {
        if (!plan.Layers.All(layer => Library.IsFigure(layer.Picture))) return null;
        using var figure = Draw(plan, library);
        Thin(figure);
        return [PictureFile.Write(plan.Name, figure, output)];
    }

    /// <summary>Sixty-four shades of each colour look the same, and pack much smaller.</summary>
    static void Thin(SKBitmap picture)
    {
        foreach (ref var pixel in MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan())) pixel &= 0xfffcfcfc;
    }

    /// <param name="light">Falls on figures that stand in a place.</param>
    static SKBitmap Draw(Plan plan, Library library, Light? light = null)
    {
        var montage = Drawing.Blank(plan.Size.Width, plan.Size.Height);
        using var canvas = new SKCanvas(montage);
        foreach (var (name, at) in plan.Layers)
        {
            using var picture = library.Read(name);
            var cover = Math.Max((float)montage.Width / picture.Width, (float)montage.Height / picture.Height);
            var scale = at.Length == 0 ? cover : Math.Abs(at[2]) / picture.Width;
            var (width, height) = (picture.Width * scale, picture.Height * scale);
            var (left, top) = at.Length == 0 ? ((montage.Width - width) / 2, (montage.Height - height) / 2) : (at[0], at[1]);
            canvas.Save();
            if (at is [_, _, < 0, ..]) canvas.Scale(-1, 1, left + width / 2, 0);
            var box = SKRect.Create(left, top, width, height);
            if (light != null && Library.IsFigure(name)) light.Draw(canvas, picture, box, at.ElementAtOrDefault(3));
            else canvas.DrawBitmap(picture, box, Portrait.Smooth);
            canvas.Restore();
        }
        return montage;
    }

    IEnumerable<Plan> Plans(Line line, string table, string pattern)
    {
        foreach (var (n, row) in (table == "" ? [[]] : Rows(table)).Index())
        {
            var text = Cell().Replace(pattern, match =>
            {
                var (column, field) = (match.Groups["column"].Value, match.Groups["field"].Value);
                if (column == "n") return Rows(match.Groups["other"].Value) is var all ? all[n * 7 % all.Length][field] : "";
                var value = row.In(column);
                if (match.Groups["other"] is { Success: true } other)
                    value = Rows(other.Value).FirstOrDefault(r => r["id"] == value)?[field] ?? "0";
                return match.Groups["digits"].Success ? value.PadLeft(int.Parse(match.Groups["digits"].Value), '0') : value;
            });
            var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length < 3 || words[1].Split('x') is not [var width, var height])
                throw new FormatException("a name, a size like 720x1280 and pictures are needed");
            yield return new(line, words[0], new(Word.Whole(width, 1), Word.Whole(height, 1)), [.. words[2..].Select(Layer)]);
        }
    }

    static (string, float[]) Layer(string word) => word.Split('@') switch
    {
        [_] => (word, []),
        [var name, var at] when at.Split(',') is { Length: 3 or 4 } numbers =>
            (name, Array.ConvertAll(numbers, number => Word.Number(number))),
        _ => throw new FormatException($"\"{word}\" is no picture such as places/lake or places/lake@left,top,width"),
    };

    Dictionary<string, string>[] Rows(string query) => query.Split(' ') is [var table, var column, var value]
        ? [.. All(table).Where(row => row[column] == value)]
        : All(query);

    // Sheets that people write, or tables that rules have made. Where columns share a name, the first counts.
    Dictionary<string, string>[] All(string table)
    {
        if (tables.TryGetValue(table, out var known)) return known;
        string[] files = [Path.Combine(content, table + ".csv"), Path.Combine(output, "tables", table + ".csv")];
        var file = Array.Find(files, File.Exists) ?? throw new FormatException($"there is no table \"{table}\"");
        return tables[table] = [.. SheetRow.Read(file, new()).Select(row =>
            row.Columns.Zip(row.Cells).DistinctBy(cell => cell.First).ToDictionary(cell => cell.First, cell => cell.Second))];
    }

    [GeneratedRegex(@"\{(?<column>[^}>:]+)(>(?<other>\w+)\.(?<field>\w+))?(:(?<digits>\d))?\}")]
    private static partial Regex Cell();
}
