using SkiaSharp;

namespace Nivra.Content;

/// <summary>Small pictures of figures, as cards and lists show them: square, unless they are to be taller.</summary>
static class Portrait
{
    const int Side = 200;
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public static SKBitmap Of(SKBitmap whole, SKRectI section, float tall = 1) =>
        Draw(canvas => canvas.DrawBitmap(whole, section, SKRect.Create(Side, Side * tall), Smooth), tall);

    public static SKBitmap Of(IEnumerable<Layer> layers) => Draw(canvas =>
    {
        foreach (var layer in layers) canvas.DrawBitmap(layer.Picture, SKRect.Create(Side, Side), Smooth);
    });

    static SKBitmap Draw(Action<SKCanvas> draw, float tall = 1)
    {
        var picture = Drawing.Blank(Side, (int)(Side * tall));
        using var canvas = new SKCanvas(picture);
        draw(canvas);
        return picture;
    }
}
