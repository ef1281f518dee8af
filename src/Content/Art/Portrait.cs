using SkiaSharp;

namespace Nivra.Content;

/// <summary>Square pictures of figures, as cards and lists show them.</summary>
static class Portrait
{
    const int Side = 200;
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public static SKBitmap Of(SKBitmap whole, SKRectI section) => Draw(canvas => canvas.DrawBitmap(whole, section, SKRect.Create(Side, Side), Smooth));

    public static SKBitmap Of(IEnumerable<Layer> layers) => Draw(canvas =>
    {
        foreach (var layer in layers) canvas.DrawBitmap(layer.Picture, SKRect.Create(Side, Side), Smooth);
    });

    static SKBitmap Draw(Action<SKCanvas> draw)
    {
        var picture = Drawing.Blank(Side, Side);
        using var canvas = new SKCanvas(picture);
        draw(canvas);
        return picture;
    }
}
