using SkiaSharp;

namespace Nivra.Content;

/// <summary>What makes a figure part of a place: it takes on some of its colour, and throws a shadow on its ground.</summary>
sealed class Light(SKColorFilter tint)
{
    /// <summary>How much of the place's colour a figure takes on.</summary>
    const float Share = 0.4f;

    /// <summary>Where figures stand, as a share of their canvas's height.</summary>
    const float Ground = 0.957f;

    /// <summary>What is above this throws no shadow: somebody who leans still stands on her feet.</summary>
    const float Hem = 0.8f;

    static readonly SKColor dusk = new(0x14, 0x12, 0x3c, 0xa8);

    public static Light In(SKBitmap place)
    {
        using var one = place.Resize(new SKSizeI(1, 1), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        var colour = one.GetPixel(0, 0);
        float brightest = Math.Max(colour.Red, Math.Max(colour.Green, colour.Blue));
        float Of(byte channel) => 1 - Share + Share * channel / brightest;
        return new(SKColorFilter.CreateColorMatrix(
            [Of(colour.Red), 0, 0, 0, 0, 0, Of(colour.Green), 0, 0, 0, 0, 0, Of(colour.Blue), 0, 0, 0, 0, 0, 1, 0]));
    }

    /// <param name="above">How high over the ground she is.</param>
    public void Draw(SKCanvas canvas, SKBitmap figure, SKRect at, float above)
    {
        using var dark = SKColorFilter.CreateBlendMode(dusk, SKBlendMode.SrcIn);
        using var soft = SKImageFilter.CreateBlur(at.Height / 70, at.Height / 200);
        using var shadow = new SKPaint { ColorFilter = dark, ImageFilter = soft };
        canvas.SaveLayer(shadow);
        canvas.Translate(0, above);
        canvas.Scale(1, 0.24f, 0, at.Top + at.Height * Ground);
        canvas.ClipRect(at with { Top = at.Top + at.Height * Hem });
        canvas.DrawBitmap(figure, at, Portrait.Smooth);
        canvas.Restore();
        using var lit = new SKPaint { ColorFilter = tint };
        canvas.DrawBitmap(figure, at, Portrait.Smooth, lit);
    }
}
