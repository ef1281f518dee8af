using SkiaSharp;

namespace Nivra.Content;

/// <summary>One layer of a figure. Parent names the layer that it hangs on.</summary>
/// <param name="Grain">Pixels of the canvas for one of the texture: more than 1 for soft light or what is far behind.</param>
sealed record Layer(string Name, string State, string Parent, Cutout Cutout, SKPoint Pivot,
    float Breath, float Sway, float Glance, float Grain = 1);

/// <summary>Writes figures in layers: one texture with the trimmed parts, one text that says where each belongs.</summary>
static class Puppet
{
    /// <summary>So many clear pixels divide a layer into parts, unless it is small anyway.</summary>
    const int Strait = 24, Small = 200 * 200;

    /// <returns>Its line of the index.</returns>
    public static string Write(string name, SKSizeI canvas, IReadOnlyList<Layer> layers, string output)
    {
        var parts = (from layer in layers
                     from box in Islands(layer.Cutout.Picture, layer.Cutout.Picture.Info.Rect)
                     select (Layer: layer, Box: box, Size: new SKSizeI(Stored(box.Width, layer), Stored(box.Height, layer))))
            .ToArray();
        if (parts.Length == 0) throw new FormatException(name + " has nothing to show");
        var (places, page) = Packer.PackTight([.. parts.Select(part => part.Size)]);
        using var picture = Drawing.Blank(page.Width, page.Height);
        using var board = new SKCanvas(picture);
        // Ears, horns or a hat at the upper edge: lists and battles set such a figure lower.
        var isTall = parts.Any(part => part.Layer.Name is "ears" or "crown"
            && part.Layer.Cutout.At.Y + part.Box.Top < canvas.Height * .04f);
        var lines = new List<string>
            { $"{name} {page.Width} {page.Height} {canvas.Width} {canvas.Height}{(isTall ? " tall" : "")}" };
        foreach (var ((layer, box, size), at) in parts.Zip(places))
        {
            using var part = Drawing.Section(layer.Cutout.Picture, box);
            board.DrawBitmap(part, SKRect.Create(at, size), layer.Grain switch
            {
                1 => SKSamplingOptions.Default,
                < 2 => new(SKCubicResampler.CatmullRom),
                _ => Portrait.Smooth,
            });
            lines.Add(string.Join(' ', layer.Name, layer.State == "" ? "-" : layer.State,
                Array.FindIndex(parts, p => p.Layer.Name == layer.Parent), at.X, at.Y, size.Width, size.Height,
                layer.Cutout.At.X + box.Left, layer.Cutout.At.Y + box.Top, box.Width, box.Height,
                layer.Pivot.X, layer.Pivot.Y, layer.Breath, layer.Sway, layer.Glance));
        }
        PictureFile.Write(name, picture, output);
        Directory.CreateDirectory(Path.Combine(output, "puppets"));
        File.WriteAllLines(Path.Combine(output, "puppets", name), lines);
        return "puppet " + name;
    }

    static int Stored(int pixels, Layer layer) => Math.Max((int)(pixels / layer.Grain), 1);

    /// <summary>What lies far apart, like sparks or two wings, is stored without the void between.</summary>
    public static IEnumerable<SKRectI> Islands(SKBitmap picture, SKRectI within)
    {
        var box = Easel.Trim(picture, within);
        if (box.IsEmpty) return [];
        if (box.Width * box.Height < Small) return [box];
        for (var y = box.Top; y + Strait < box.Bottom; y += Strait / 2)
            if (Clear(box with { Top = y, Bottom = y + Strait })) return Both(box with { Bottom = y }, box with { Top = y });
        for (var x = box.Left; x + Strait < box.Right; x += Strait / 2)
            if (Clear(box with { Left = x, Right = x + Strait })) return Both(box with { Right = x }, box with { Left = x });
        return [box];

        bool Clear(SKRectI strip) => Easel.Trim(picture, strip).IsEmpty;
        IEnumerable<SKRectI> Both(SKRectI one, SKRectI other) => Islands(picture, one).Concat(Islands(picture, other));
    }
}
