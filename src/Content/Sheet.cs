using SkiaSharp;

namespace Nivra.Content;

/// <summary>All drawings of a folder side by side on the colours that they lie on in the game, to judge them by eye.</summary>
static class Sheet
{
    const int Gap = 12, Label = 16, Wide = 1600;
    static readonly SKColor[] Grounds = [SKColor.Parse("1d2050"), SKColor.Parse("2b2f6b"), SKColor.Parse("f3f1ff")];

    /// <summary>Drawings of a folder, at their own size or with the longer side as given.</summary>
    public static void OfDrawings(string folder, string output, int size)
    {
        var files = Directory.GetFiles(folder, "*.svg", SearchOption.AllDirectories).Order().ToArray();
        Draw(output, [.. files.AsParallel().AsOrdered().Select(file =>
        {
            using var drawing = Drawing.Read(file);
            return (Path.GetFileNameWithoutExtension(file), drawing.Render(size == 0 ? 1 : (float)size / Math.Max(drawing.Width, drawing.Height)));
        })]);
    }

    /// <summary>Baked sprites and textures whose names begin as given.</summary>
    public static void OfBaked(string baked, string output, string start)
    {
        var found = new List<(string, SKBitmap)>();
        SKBitmap? page = null;
        var words = Array.Empty<string>();
        foreach (var line in File.ReadLines(Path.Combine(baked, "index")).Select(l => l.Split(' ')))
        {
            if (line[0] == "picture") (words, page) = (line, null);
            if (line[0] is not ("picture" or "sprite") || !line[1].StartsWith(start)) continue;
            page ??= PictureFile.Read(Path.Combine(baked, "pictures", words[1]), int.Parse(words[2]), int.Parse(words[3]));
            if (line[0] == "picture") { found.Add((line[1], page.Copy())); continue; }
            var box = SKRectI.Create(int.Parse(line[2]), int.Parse(line[3]), int.Parse(line[4]), int.Parse(line[5]));
            found.Add((line[1], Drawing.Section(page, box)));
        }
        Draw(output, [.. found]);
    }

    static void Draw(string output, (string Name, SKBitmap Picture)[] all)
    {
        if (all.Length == 0) throw new InvalidDataException("There is nothing to show.");
        var pictures = all.Select(a => a.Picture).ToArray();

        // Shelves from left to right; each drawing stands on one ground, in turns.
        var places = new SKPointI[pictures.Length];
        int x = Gap, y = Gap, shelf = 0;
        for (var i = 0; i < pictures.Length; i++)
        {
            if (x > Gap && x + pictures[i].Width + Gap > Wide) (x, y, shelf) = (Gap, y + shelf + Label + Gap, 0);
            places[i] = new(x, y);
            x += Math.Max(pictures[i].Width, 64) + Gap;
            shelf = Math.Max(shelf, pictures[i].Height);
        }

        using var sheet = new SKBitmap(Wide, y + shelf + Label + Gap);
        using var canvas = new SKCanvas(sheet);
        using var font = new SKFont(SKTypeface.Default, 11);
        using var ink = new SKPaint { Color = SKColors.Black, IsAntialias = true };
        canvas.Clear(new SKColor(0xb8, 0xbc, 0xd8));
        for (var i = 0; i < pictures.Length; i++)
        {
            using var ground = new SKPaint { Color = Grounds[i % Grounds.Length] };
            canvas.DrawRect(places[i].X - 4, places[i].Y - 4, pictures[i].Width + 8, pictures[i].Height + 8, ground);
            canvas.DrawBitmap(pictures[i], places[i], SKSamplingOptions.Default);
            canvas.DrawText(all[i].Name, places[i].X - 4, places[i].Y + pictures[i].Height + Label,
                SKTextAlign.Left, font, ink);
        }
        using var file = File.Create(output);
        sheet.Encode(file, SKEncodedImageFormat.Png, 100);
        Console.WriteLine($"{all.Length} pictures in {output}, {sheet.Width}x{sheet.Height}");
    }
}
