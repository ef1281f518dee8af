using System.Xml.Linq;
using SkiaSharp;

namespace Nivra.Content;

/// <summary>
/// A drawing that becomes a texture of its own. If it has <see cref="Layers"/>, these share a second one, which holds only the
/// pieces that can be seen: most of the near layer is empty, and most of the far one lies behind the middle.
/// </summary>
static class Backdrop
{
    /// <summary>Pieces are made of cells, and begin anew in each band of rows.</summary>
    const int Cell = 16, Band = 8 * Cell;

    /// <summary>
    /// Each piece keeps this much of its neighbours around it, so that no seam shows down to a quarter of its size.
    /// </summary>
    const int Hem = 4;

    /// <summary>Further than the game ever moves the far layer against the middle.</summary>
    const int Play = 24;

    /// <summary>In a summon the ground falls away and uncovers this whole sky.</summary>
    const string Uncovered = "places/altar";

    public static IEnumerable<string> Bake(string name, string file, string output)
    {
        var svg = XElement.Parse(File.ReadAllText(file));
        var layered = Drawing.Shown(svg).ToLookup(group => Layers.Names.Contains((string?)group.Attribute("id")));
        XElement[] groups = [.. layered[true]];
        if (groups.Length > 0 && layered[false].FirstOrDefault() is { } stray)
            throw Drawing.Stray(stray, string.Join(", ", Layers.Names));
        SKBitmap[] layers =
            groups.Length == 0 ? [Render(Drawing.Read(file))] : [.. groups.Select(group => Render(Drawing.Alone(group)))];
        using var whole = Drawing.Blank(layers[0].Width, layers[0].Height);
        using var canvas = new SKCanvas(whole);
        foreach (var layer in layers) canvas.DrawBitmap(layer, 0, 0, SKSamplingOptions.Default);

        var flat = name.Replace('/', '_');
        List<string> lines = [PictureFile.Write(flat, whole, output)];
        if (flat != name) lines.Add($"sprite {name} 0 0 {whole.Width} {whole.Height}");
        if (groups.Length > 0) lines.AddRange(InPieces(name, layers, output));
        foreach (var layer in layers) layer.Dispose();
        return lines;

        static SKBitmap Render(Drawing drawing)
        {
            using (drawing) return drawing.Render();
        }
    }

    static IEnumerable<string> InPieces(string name, SKBitmap[] layers, string output)
    {
        var pieces = (from layer in Enumerable.Range(0, layers.Length)
                      from box in Pieces(layers[layer], cover: layer == 0 && name != Uncovered ? layers[1] : null)
                      select (Layer: layer, Box: box, Hemmed: SKRectI.Inflate(box, Hem, Hem))).ToArray();
        var (places, size) = Packer.PackTight([.. pieces.Select(piece => piece.Hemmed.Size)]);
        using var page = Drawing.Blank(size.Width, size.Height);
        using var canvas = new SKCanvas(page);
        var lines = new List<string>();
        for (var layer = 0; layer < Layers.Names.Length; layer++)
        {
            var line = $"pieces {name}/{Layers.Names[layer]} {layers[0].Width} {layers[0].Height}";
            using var pixels = layers.ElementAtOrDefault(layer)?.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = pixels };
            foreach (var ((_, box, hemmed), at) in pieces.Zip(places).Where(pair => pair.First.Layer == layer))
            {
                canvas.SetMatrix(SKMatrix.CreateTranslation(at.X - hemmed.Left, at.Y - hemmed.Top));
                canvas.DrawRect(hemmed, paint);
                line += $" {at.X + Hem} {at.Y + Hem} {box.Width} {box.Height} {box.Left} {box.Top}";
            }
            lines.Add(line);
        }
        return lines.Prepend(PictureFile.Write(name.Replace('/', '_') + "_layers", page, output));
    }

    /// <summary>Rectangles that don't overlap and hold all of a layer that may come out from behind its cover.</summary>
    public static List<SKRectI> Pieces(SKBitmap layer, SKBitmap? cover)
    {
        var (all, pieces) = (layer.Info.Rect, new List<SKRectI>());
        for (var top = 0; top < all.Bottom; top += Band)
        {
            var piece = SKRectI.Empty;
            for (var x = 0; x < all.Right + Cell; x += Cell)
            {
                SKRectI[] column = [.. Enumerable.Range(0, Band / Cell)
                    .Select(row => Within(SKRectI.Create(x, top + row * Cell, Cell, Cell), 0))
                    .Where(cell => cell is { Width: > 0, Height: > 0 } && Seen(cell))];
                foreach (var cell in column) piece = piece.IsEmpty ? cell : SKRectI.Union(piece, cell);
                if (column.Length > 0 || piece.IsEmpty) continue;
                var above = pieces.FindIndex(other =>
                    (other.Left, other.Right, other.Bottom) == (piece.Left, piece.Right, piece.Top));
                if (above < 0) pieces.Add(piece);
                else pieces[above] = SKRectI.Union(pieces[above], piece);
                piece = SKRectI.Empty;
            }
        }
        return pieces;

        SKRectI Within(SKRectI box, int more) => SKRectI.Intersect(SKRectI.Inflate(box, more, more), all);

        // A smoothed pixel reaches into the next cell.
        bool Seen(SKRectI cell) =>
            !Easel.Trim(layer, Within(cell, 1)).IsEmpty && !(cover != null && Opaque(cover, Within(cell, Play)));
    }

    static bool Opaque(SKBitmap picture, SKRectI box)
    {
        var stride = picture.Width;
        var pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        for (var y = box.Top; y < box.Bottom; y++)
            if (pixels.Slice(y * stride + box.Left, box.Width).ContainsAnyInRange(0u, 0xFEFFFFFFu)) return false;
        return true;
    }
}
