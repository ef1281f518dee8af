using SkiaSharp;

namespace Nivra.Content;

/// <summary>Packs many small pictures onto a few pages, so that a whole screen is drawn from one texture.</summary>
static class Atlas
{
    const int Side = 2048;

    /// <summary>Longer ones have a texture of their own.</summary>
    const int Small = 500;

    /// <summary>All drawings below a folder, named by their path in it: "buttons/gold".</summary>
    public static IEnumerable<string> Bake(string name, string folder, string prefix, string output)
    {
        var sheet = Path.Combine(folder, "slices.json");
        var slices = Slices(sheet);
        var all = Directory.GetFiles(folder, "*.svg", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .AsParallel().AsOrdered().Select(file =>
            {
                using var drawing = Drawing.Read(file);
                return (Name: prefix + Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/'),
                    Picture: drawing.Render());
            }).ToArray();
        if (slices.Keys.Except(all.Select(p => p.Name)).FirstOrDefault() is { } unknown)
            throw new InvalidDataException($"{sheet}: {Word.Unknown(unknown, all.Select(p => p.Name)).Message}");
        var pictures = all.ToLookup(p => p.Picture.Width <= Small && p.Picture.Height <= Small);
        return [.. Write(name, [.. pictures[true]], slices, output),
            .. pictures[false].SelectMany(p => Write(p.Name.Replace('/', '_'), [p], slices, output))];
    }

    /// <returns>
    /// Lines of the index: "picture FILE WIDTH HEIGHT", then "sprite NAME X Y WIDTH HEIGHT [LEFT TOP RIGHT BOTTOM]" on it.
    /// </returns>
    public static IEnumerable<string> Write(string name, IReadOnlyList<(string Name, SKBitmap Picture)> pictures,
        Dictionary<string, int[]> slices, string output)
    {
        var (places, pages) = Packer.Pack([.. pictures.Select(p => new SKSizeI(p.Picture.Width, p.Picture.Height))], Side, Side);
        for (var page = 0; page < pages.Length; page++)
        {
            using var bitmap = Drawing.Blank(pages[page].Width, pages[page].Height);
            using var canvas = new SKCanvas(bitmap);
            var file = $"{name}_{page}";
            yield return $"picture {file} {bitmap.Width} {bitmap.Height}";
            for (var i = 0; i < places.Length; i++)
            {
                if (places[i].Page != page) continue;
                var (picture, at) = (pictures[i].Picture, places[i].At);
                Place(canvas, picture, at);
                var borders = slices.TryGetValue(pictures[i].Name, out var s) ? " " + string.Join(' ', s) : "";
                yield return $"sprite {pictures[i].Name} {at.X} {at.Y} {picture.Width} {picture.Height}{borders}";
                picture.Dispose();
            }
            PictureFile.Write(file, bitmap, output);
        }
    }

    /// <summary>Draws a picture with its edge pixels repeated outside, so that no seam shows where it is stretched.</summary>
    static void Place(SKCanvas canvas, SKBitmap picture, SKPointI at)
    {
        const int Edge = 2;
        var (w, h) = (picture.Width, picture.Height);
        ReadOnlySpan<(int From, int Size, int To, int Length)> across = [(0, 1, -Edge, Edge), (0, w, 0, w), (w - 1, 1, w, Edge)];
        ReadOnlySpan<(int From, int Size, int To, int Length)> down = [(0, 1, -Edge, Edge), (0, h, 0, h), (h - 1, 1, h, Edge)];
        using var image = SKImage.FromBitmap(picture);
        foreach (var x in across)
            foreach (var y in down)
                canvas.DrawImage(image, SKRect.Create(x.From, y.From, x.Size, y.Size),
                    SKRect.Create(at.X + x.To, at.Y + y.To, x.Length, y.Length), SKSamplingOptions.Default);
    }

    static Dictionary<string, int[]> Slices(string file)
    {
        var slices = File.Exists(file) ? JsonFile.Read<Dictionary<string, int[]>>(file) : [];
        return slices.FirstOrDefault(slice => slice.Value.Length != 4).Key is not { } odd ? slices
            : throw new InvalidDataException($"{file}: {odd} needs four numbers: left, top, right, bottom");
    }
}
