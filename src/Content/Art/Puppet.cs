using SkiaSharp;

namespace Nivra.Content;

/// <summary>One layer of a figure, drawn on the whole canvas. Parent names the layer that it hangs on.</summary>
sealed record Layer(string Name, string State, string Parent, SKBitmap Picture, SKPoint Pivot, float Breath, float Sway, float Glance);

/// <summary>Writes figures in layers: one texture with the trimmed parts, one text that says where each belongs.</summary>
static class Puppet
{
    /// <returns>Its line of the index.</returns>
    public static string Write(string name, IReadOnlyList<Layer> layers, string output)
    {
        var parts = layers.Select(layer => (Layer: layer, Box: Trim(layer.Picture))).Where(p => !p.Box.IsEmpty).ToArray();
        if (parts.Length == 0) throw new InvalidDataException(name + " has nothing to show");
        var (places, page) = Packer.PackTight([.. parts.Select(p => p.Box.Size)]);
        using var picture = Drawing.Blank(page.Width, page.Height);
        using var board = new SKCanvas(picture);
        var lines = new List<string> { $"{name} {page.Width} {page.Height} {layers[0].Picture.Width} {layers[0].Picture.Height}" };
        for (var i = 0; i < parts.Length; i++)
        {
            var ((layer, box), at) = (parts[i], places[i]);
            board.DrawBitmap(layer.Picture, box, SKRect.Create(at, box.Size), SKSamplingOptions.Default);
            lines.Add(string.Join(' ', layer.Name, layer.State == "" ? "-" : layer.State,
                Array.FindIndex(parts, p => p.Layer.Name == layer.Parent), at.X, at.Y, box.Width, box.Height, box.Left, box.Top,
                layer.Pivot.X, layer.Pivot.Y, layer.Breath, layer.Sway, layer.Glance));
        }
        PictureFile.Write(Path.Combine(output, "pictures", name), picture);
        Directory.CreateDirectory(Path.Combine(output, "puppets"));
        File.WriteAllLines(Path.Combine(output, "puppets", name), lines);
        return "puppet " + name;
    }

    /// <summary>The smallest rectangle that holds everything visible.</summary>
    public static SKRectI Trim(SKBitmap picture)
    {
        var pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        int left = picture.Width, top = -1, right = 0, bottom = 0;
        for (var y = 0; y < picture.Height; y++)
        {
            var row = pixels.Slice(y * picture.Width, picture.Width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            if (top < 0) top = y;
            bottom = y + 1;
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1);
        }
        return top < 0 ? SKRectI.Empty : new SKRectI(left, top, right, bottom);
    }
}
