using SkiaSharp;

namespace Nivra.Content;

/// <summary>Square pictures of figures, as cards and lists show them.</summary>
static class Portrait
{
    public const int Side = 200;
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>The whole of a square figure.</summary>
    public static SKBitmap Of(IEnumerable<Layer> layers)
    {
        var picture = Drawing.Blank(Side, Side);
        using var canvas = new SKCanvas(picture);
        foreach (var layer in layers)
            canvas.DrawBitmap(layer.Picture, SKRect.Create(Side, Side), Smooth);
        return picture;
    }
}
