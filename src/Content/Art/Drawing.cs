using System.Text.RegularExpressions;
using SkiaSharp;
using Svg.Skia;

namespace Nivra.Content;

/// <summary>A drawing read from SVG text, in units that are canvas pixels.</summary>
public sealed partial class Drawing : IDisposable
{
    readonly SKSvg svg = new();

    public Drawing(string text)
    {
        if (svg.FromSvg(text) == null) throw new InvalidDataException("this is no drawing");
        var box = ViewBox().Match(text);
        Width = (int)MathF.Ceiling(float.Parse(box.Groups[1].Value));
        Height = (int)MathF.Ceiling(float.Parse(box.Groups[2].Value));
    }

    public int Width { get; }
    public int Height { get; }

    public static Drawing Read(string file, IEnumerable<(string Marker, string Colour)>? palette = null)
    {
        try { return new Drawing(Recolour(File.ReadAllText(file), palette ?? [])); }
        catch (Exception e) { throw new InvalidDataException($"{file}: {e.Message}", e); }
    }

    public static string Recolour(string svg, IEnumerable<(string Marker, string Colour)> palette)
    {
        var colours = palette.ToDictionary(p => p.Marker, p => p.Colour, StringComparer.OrdinalIgnoreCase);
        return colours.Count == 0 ? svg : HexColour().Replace(svg, m => colours.GetValueOrDefault(m.Value, m.Value));
    }

    public void Draw(SKCanvas canvas) => canvas.DrawPicture(svg.Picture);

    public SKBitmap Render(float scale = 1)
    {
        var bitmap = Blank((int)MathF.Ceiling(Width * scale), (int)MathF.Ceiling(Height * scale));
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(scale);
        Draw(canvas);
        return bitmap;
    }

    public static SKBitmap Blank(int width, int height)
    {
        var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        bitmap.Erase(SKColors.Transparent);
        return bitmap;
    }

    public void Dispose() => svg.Dispose();

    [GeneratedRegex("""viewBox="0 0 ([\d.]+) ([\d.]+)""")]
    private static partial Regex ViewBox();

    [GeneratedRegex("#[0-9a-fA-F]{6}")]
    private static partial Regex HexColour();
}
