using System.Diagnostics;

namespace Nivra.Content;

/// <summary>Everything in content/ and what it becomes.</summary>
static class Bake
{
    public static int Run(string content, string output)
    {
        var watch = Stopwatch.StartNew();
        Directory.CreateDirectory(output);
        // A build and a test run may want to bake at the same time: the second finds everything done.
        using var turn = Turn(Path.Combine(output, "lock"));
        var code = Path.Combine(content, "..", "src", "Content");
        string Art(string folder) => Path.Combine(content, "art", folder);

        var baker = new Baker(output);
        var drawing = Path.Combine(code, "Art");
        Figures[] kits = [.. new[] { ("heroines", "char"), ("aides", "aide") }.Where(k => File.Exists(Art(k.Item1 + "/cast.json")))
            .Select(k => new Figures(Art(k.Item1), k.Item2, output))];
        string[] rows = [.. Directory.GetFiles(content, "*.csv"), .. new[] { "tables", "skills", "stories" }.Select(f => Path.Combine(content, f))];
        var sounds = Path.Combine(content, "sounds");
        var instruments = Path.Combine(sounds, "instruments.csv");
        baker.Run([
            new("tables", [.. rows, Path.Combine(code, "Rules")], () => TableRules.Write(content, Path.Combine(output, "tables"))),
            new("interface", [Art("interface"), drawing], () => Atlas.Bake("interface", Art("interface"), Drawings(Art("interface")), "", output)),
            new("effects", [Art("effects"), drawing], () => Atlas.Bake("effects", Art("effects"), Drawings(Art("effects")), "effects/", output)),
            .. Directory.GetFiles(Art("title"), "*.svg").Order(StringComparer.Ordinal).Select(file => Whole("title_", file, drawing, output)),
            .. Rows(Path.Combine(content, "monsters.csv")).Select(row =>
            {
                var file = Art($"world/monsters/{row[1]}.svg");
                if (!File.Exists(file)) file = Art("world/monsters/ghost.svg");
                return new Step("monster_" + row[0], [file, drawing], () => Monsters.Bake(int.Parse(row[0]), file, output));
            }),
            .. Drawings(Art("places")).Select(file => new Step("place_" + Path.GetFileNameWithoutExtension(file), [file, drawing],
                () => Atlas.Bake(Path.GetFileNameWithoutExtension(file), Art("places"), [file], "places/", output))),
            .. kits.SelectMany(k => k.Steps(drawing)),
            .. Directory.GetFiles(sounds, "*.txt").Order(StringComparer.Ordinal).Select(score => new Step("sounds_" + Path.GetFileNameWithoutExtension(score),
                [score, instruments, Path.Combine(code, "Sounds")], () => Orchestra.Record(score, instruments, Path.Combine(output, "sounds")))),
        ]);
        baker.Run(kits.Select(k => k.Portraits(drawing)));
        var tables = Path.Combine(output, "tables");
        baker.Run([new("voices", [tables, Path.Combine(code, "Sounds")], () => Voices.Bake(tables, Path.Combine(output, "sounds")))]);
        baker.Run([new("names", [Art("names.csv")], () => Rows(Art("names.csv")).Select(row => $"name {row[0]} {row[1]}"))]);
        var montage = new Montage(Art("montages.txt"), content, output);
        var putting = Path.Combine(code, "Montage");
        baker.Run([StandIns.For(baker.Lines, montage.Used, putting, output)]);
        baker.Run(montage.Steps(new Library(baker.Lines, output), putting));
        baker.Finish();
        Bundles.Write(content, output);
        if (baker.Made.Count > 0) Console.WriteLine($"content: {baker.Made.Count} of {baker.Steps} steps baked in {watch.Elapsed.TotalSeconds:F1} s");
        return 0;
    }

    static string[] Drawings(string folder) =>
        Directory.Exists(folder) ? [.. Directory.GetFiles(folder, "*.svg", SearchOption.AllDirectories).Order(StringComparer.Ordinal)] : [];

    /// <summary>A drawing that becomes a texture of its own.</summary>
    static Step Whole(string prefix, string file, string code, string output)
    {
        var name = prefix + Path.GetFileNameWithoutExtension(file);
        return new(name, [file, code], () =>
        {
            using var drawing = Drawing.Read(file);
            using var picture = drawing.Render();
            PictureFile.Write(Path.Combine(output, "pictures", name), picture);
            return [$"picture {name} {picture.Width} {picture.Height}"];
        });
    }

    static IEnumerable<string[]> Rows(string file) => File.ReadLines(file).Skip(1).Select(line => line.Split(','));

    static FileStream Turn(string path)
    {
        while (true)
            try { return new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None); }
            catch (IOException) { Thread.Sleep(100); }
    }
}
