using SkiaSharp;

namespace Nivra.Content;

/// <summary>Small pictures of figures, as cards and lists show them: square, unless they are to be taller.</summary>
static class Portrait
{
    const int Side = 200;
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public static SKBitmap Of(SKBitmap whole, SKRectI section, float tall = 1)
    {
        var picture = Drawing.Blank(Side, (int)(Side * tall));
        using var canvas = new SKCanvas(picture);
        canvas.DrawBitmap(whole, section, SKRect.Create(Side, Side * tall), Smooth);
        return picture;
    }
}
