/*
 * Lays pictures out on contact sheets and saves them as PNG files. Three sources feed it: baked
 * pictures and sprites found through the text file "index", SVG drawings rendered afresh, and
 * costume models read through the library. Each source becomes an array of names and bitmaps in
 * the order to be shown, scaled by one shared rule. That array goes to the shelf layout, which
 * splits it into pages, and each page is then painted and saved by itself.
 */
using SkiaSharp;

namespace Nivra.Content;

/// <summary>Pictures side by side on the colours that they lie on in the game, to judge them by eye.</summary>
static class Sheet
{
    const int Gap = 12, Label = 16, Wide = 1600, High = 1500;
    static readonly SKColor[] Grounds = [SKColor.Parse("1d2050"), SKColor.Parse("2b2f6b"), SKColor.Parse("f3f1ff")];

    /// <summary>Figures as they are baked from their parts, all else as it is drawn.</summary>
    public static void OfAll(string art, string baked, string folder)
    {
        // Saving creates files but no folders, so whoever calls OfDrawings or OfBaked directly
        // needs an output folder that exists.
        Directory.CreateDirectory(folder);
        (string Sheet, string Start, int Size)[] figures =
        [
            ("heroines", "char_full_", 440), ("moments", "char_great_", 380), ("busts", "char_bust_", 0),
            ("thumbnails", "char_small_", 96), ("aides", "aide_half_", 330),
        ];
        (string Sheet, string Folder, int Size)[] drawings =
        [
            ("monsters", "world/monsters", 210), ("places", "places", 440), ("title", "title", 380),
            ("cards", "interface/cards", 0), ("effects", "effects", 180), ("summon", "summon", 300),
            ("interface", "interface", 96),
        ];
        foreach (var (sheet, start, size) in figures) OfBaked(baked, start, Path.Combine(folder, sheet + ".png"), size);
        foreach (var (sheet, from, size) in drawings)
            OfDrawings(Path.Combine(art, from), Path.Combine(folder, sheet + ".png"), size);
        OfCostumes(baked, Path.Combine(folder, "costumes.png"), 440);
    }

    /// <summary>
    /// As she stands in the lobby. Only for a costume is the head a sprite of its own, and not that of her card.
    /// </summary>
    static void OfCostumes(string baked, string output, int size)
    {
        // Compared letter for letter with the index, so the spelling has to stay as it is there.
        // What follows up to the next space is the id: "sprite skin_smaill_7 0 0 64 64" leads to
        // "model_7".
        const string head = "sprite skin_smaill_";
        var index = File.ReadAllLines(Path.Combine(baked, "index"));
        var library = new Library(index, baked);
        Write(output, [.. index.Where(line => line.StartsWith(head)).Select(line => $"model_{line[head.Length..].Split(' ')[0]}")
            .Select(name =>
            {
                using var figure = library.Read(name);
                return (name, Resized(figure, size));
            })]);
    }

    /// <summary>Drawings of a folder, at their own size or with the longer side as given.</summary>
    public static void OfDrawings(string folder, string output, int size)
    {
        var files = Directory.GetFiles(folder, "*.svg", SearchOption.AllDirectories).Order().ToArray();
        // Files are rendered in parallel, but AsOrdered keeps them in the order of their sorted
        // paths.
        Write(output, [.. files.AsParallel().AsOrdered().Select(file =>
        {
            using var drawing = Drawing.Read(file);
            return (Path.GetFileNameWithoutExtension(file), drawing.Render(Scale(drawing.Width, drawing.Height, size)));
        })]);
    }

    /// <summary>Baked sprites and textures whose names begin as given.</summary>
    public static void OfBaked(string baked, string start, string output, int size)
    {
        var found = new List<(string, SKBitmap)>();
        SKBitmap? page = null;
        var words = Array.Empty<string>();
        foreach (var line in File.ReadLines(Path.Combine(baked, "index")).Select(l => l.Split(' ')))
        {
            // A sprite belongs to the last "picture" line above it, so the order of the index
            // matters. Only the line is kept here; the pixels are read once a name matches, and
            // then serve all further sprites of that picture.
            if (line[0] == "picture") (words, page) = (line, null);
            if (line[0] is not ("picture" or "sprite") || !line[1].StartsWith(start)) continue;
            page ??= PictureFile.Read(Path.Combine(baked, "pictures", words[1]), int.Parse(words[2]), int.Parse(words[3]));
            // A whole picture is copied because the using disposes of what it holds, while later
            // sprites still have to be cut from the page.
            using var picture = line[0] == "picture" ? page.Copy() : Drawing.Section(page,
                SKRectI.Create(int.Parse(line[2]), int.Parse(line[3]), int.Parse(line[4]), int.Parse(line[5])));
            found.Add((line[1], Resized(picture, size)));
        }
        Write(output, [.. found]);
    }

    static SKBitmap Resized(SKBitmap picture, int size)
    {
        var scale = Scale(picture.Width, picture.Height, size);
        return picture.Resize(new SKSizeI((int)(picture.Width * scale), (int)(picture.Height * scale)),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    /// <summary>
    /// The longer side becomes the given size, which also enlarges small pictures: 48x24 at 96
    /// gives 2. Size 0 means unscaled.
    /// </summary>
    static float Scale(int width, int height, int size) => size == 0 ? 1 : (float)size / Math.Max(width, height);

    /// <summary>Shelves from left to right. What is too much for one sheet goes on in NAME-2.png and so on.</summary>
    static void Write(string output, (string Name, SKBitmap Picture)[] all)
    {
        if (all.Length == 0) throw new InvalidDataException("There is nothing to show.");
        List<List<(string, SKBitmap, SKPointI)>> pages = [[]];
        int x = Gap, y = Gap, shelf = 0;
        foreach (var (name, picture) in all)
        {
            // At 440x440, pictures stand at x 12, 464 and 916; a fourth would end at 1820 with its
            // gap, so it starts a shelf at y 480. One too wide for any shelf still gets its own.
            if (x > Gap && x + picture.Width + Gap > Wide) (x, y, shelf) = (Gap, y + shelf + Label + Gap, 0);
            // Tested after the shelf has moved, since it needs the new y. A picture too tall for
            // any page stays on a fresh one; otherwise an empty page would be left behind, and
            // Draw fails on that.
            if (y > Gap && y + picture.Height > High)
            {
                pages.Add([]);
                (x, y, shelf) = (Gap, Gap, 0);
            }
            pages[^1].Add((name, picture, new(x, y)));
            // Narrow pictures still take 64 pixels, to give their names some room.
            x += Math.Max(picture.Width, 64) + Gap;
            shelf = Math.Max(shelf, picture.Height);
        }
        foreach (var (i, page) in pages.Index())
            Draw(i == 0 ? output : $"{Path.ChangeExtension(output, null)}-{i + 1}.png", page);
    }

    static void Draw(string output, List<(string Name, SKBitmap Picture, SKPointI At)> page)
    {
        using var sheet = new SKBitmap(Wide, page.Max(one => one.At.Y + one.Picture.Height) + Label + Gap);
        using var canvas = new SKCanvas(sheet);
        using var font = new SKFont(SKTypeface.Default, 11);
        using var ink = new SKPaint { Color = SKColors.Black, IsAntialias = true };
        canvas.Clear(new SKColor(0xb8, 0xbc, 0xd8));
        foreach (var (i, (name, picture, at)) in page.Index())
        {
            using var ground = new SKPaint { Color = Grounds[i % Grounds.Length] };
            // The ground reaches 4 pixels beyond the picture on each side, so a Gap of 12 leaves 4
            // between neighbours.
            canvas.DrawRect(at.X - 4, at.Y - 4, picture.Width + 8, picture.Height + 8, ground);
            canvas.DrawBitmap(picture, at, SKSamplingOptions.Default);
            canvas.DrawText(name, at.X - 4, at.Y + picture.Height + Label, SKTextAlign.Left, font, ink);
        }
        using var file = File.Create(output);
        sheet.Encode(file, SKEncodedImageFormat.Png, 100);
        Console.WriteLine($"{page.Count} pictures in {output}, {sheet.Width}x{sheet.Height}");
    }
}
