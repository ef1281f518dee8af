using System.Runtime.InteropServices;
using SkiaSharp;

namespace Nivra.Content;

/// <summary>What is seen of a drawing, with a clear edge, and where that lies on its canvas.</summary>
sealed record Cutout(SKBitmap Picture, SKPointI At) : IDisposable
{
    public SKRectI Box => SKRectI.Create(At, Picture.Info.Size);

    public void Draw(SKCanvas canvas, SKSamplingOptions sampling = default) => canvas.DrawBitmap(Picture, At.X, At.Y, sampling);

    public void Dispose() => Picture.Dispose();
}

/// <summary>One canvas for all layers of a figure in turn: a mouth is not worth eight megabytes.</summary>
sealed class Easel(int width, int height) : IDisposable
{
    /// <summary>As far as the widest filter reaches.</summary>
    const int Edge = 2;

    readonly SKBitmap sheet = Drawing.Blank(width, height);

    public SKSizeI Size => new(width, height);

    public Cutout Paint(Action<SKCanvas> draw)
    {
        using (var canvas = new SKCanvas(sheet)) draw(canvas);
        var box = SKRectI.Intersect(SKRectI.Inflate(Trim(sheet, sheet.Info.Rect), Edge, Edge), sheet.Info.Rect);
        var cut = Drawing.Section(sheet, box);
        sheet.Erase(SKColors.Transparent, box);
        return new(cut, box.Location);
    }

    /// <summary>The smallest rectangle that holds everything visible within another.</summary>
    public static SKRectI Trim(SKBitmap picture, SKRectI within)
    {
        var (stride, seen) = (picture.Width, SKRectI.Empty);
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        for (var y = within.Top; y < within.Bottom; y++)
        {
            var row = pixels.Slice(y * stride + within.Left, within.Width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            var line = new SKRectI(within.Left + first, y, within.Left + row.LastIndexOfAnyExcept(0u) + 1, y + 1);
            seen = seen.IsEmpty ? line : SKRectI.Union(seen, line);
        }
        return seen;
    }

    public void Dispose() => sheet.Dispose();
}
