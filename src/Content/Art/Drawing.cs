/*
 * Loads SVG text into a picture that Skia can draw at any scale, and holds the bitmap helpers that
 * the other art code builds on. `Read` recolours a file's text before the constructor parses it,
 * while `Alone` turns one group of a parsed tree back into text and sends that through the same
 * constructor. `Render` then sizes a bitmap with `Blank` and fills it through `Draw`. Whoever gets
 * a drawing or a bitmap from here must dispose of it.
 */
using System.Text;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Nivra.Content;

/// <summary>A drawing read from SVG text, in units that are canvas pixels.</summary>
public sealed partial class Drawing : IDisposable
{
    readonly SKSvg svg = new();

    /// <param name="file">Other drawings that it shows lie beside this file.</param>
    public Drawing(string text, string? file = null)
    {
        using var source = new MemoryStream(Encoding.UTF8.GetBytes(text));
        if (text == "" || svg.Load(source, null, file == null ? null : new Uri(Path.GetFullPath(file))) == null)
            throw new FormatException("this is no drawing");
        (Width, Height) = SizeOf(text);
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>
    /// Takes the first match and rounds up, so that a fraction of a pixel isn't cut off: "0 0 100.2
    /// 50" gives 101 by 50. A viewBox that begins anywhere but at 0 0 is refused.
    /// </summary>
    public static (int Width, int Height) SizeOf(string svg) => ViewBox().Match(svg) is { Success: true } box
        ? ((int)MathF.Ceiling(float.Parse(box.Groups[1].Value)), (int)MathF.Ceiling(float.Parse(box.Groups[2].Value)))
        : throw new FormatException("its size is missing: viewBox=\"0 0 WIDTH HEIGHT\"");

    public static Drawing Read(string file, IEnumerable<(string Marker, string Colour)>? palette = null)
    {
        // Whatever fails, from reading to parsing, is reported with the file's path.
        try { return new Drawing(Recolour(File.ReadAllText(file), palette ?? []), file); }
        catch (Exception e) { throw new InvalidDataException($"{file}: {e.Message}", e); }
    }

    /// <summary>What a drawing shows, from back to front: drawing programs add notes of their own.</summary>
    public static IEnumerable<XElement> Shown(XElement root) => root.Elements().Where(element =>
        element.Name.Namespace == root.Name.Namespace
        && element.Name.LocalName is not ("defs" or "title" or "desc" or "metadata" or "style"));

    public static FormatException Stray(XElement element, string groups) =>
        new($"\"{(string?)element.Attribute("id") ?? element.Name.LocalName}\" lies outside the groups {groups}");

    /// <summary>One group of a drawing, with no more definitions than it uses: reading them takes longer than drawing.</summary>
    public static Drawing Alone(XElement group)
    {
        var root = group.Parent!;
        // Only direct children of a defs element count, and two with the same id throw.
        var definitions = root.Descendants().Where(e => e.Parent!.Name.LocalName == "defs" && e.Attribute("id") != null)
            .ToDictionary(e => e.Attribute("id")!.Value);
        var used = new HashSet<XElement>();
        Use(group);
        var defs = new XElement(root.Name.Namespace + "defs", definitions.Values.Where(used.Contains));
        // Elements that already have a parent are copied, so the tree stays as it was. The root's
        // attributes carry the viewBox that the constructor needs.
        return new(new XElement(root.Name, root.Attributes(), defs, group).ToString(SaveOptions.DisableFormatting));

        void Use(XElement element)
        {
            // Both "url(#glow)" and "#glow" lead to "glow". Definitions may use others, hence the
            // recursion; `used.Add` ends it when they form a circle.
            foreach (var value in element.DescendantsAndSelf().Attributes().Select(a => a.Value))
                if (value.IndexOf('#') is >= 0 and var at
                    && definitions.TryGetValue(value[(at + 1)..].TrimEnd(')'), out var found) && used.Add(found)) Use(found);
        }
    }

    public static string Recolour(string svg, IEnumerable<(string Marker, string Colour)> palette)
    {
        var colours = palette.ToDictionary(p => p.Marker, p => p.Colour, StringComparer.OrdinalIgnoreCase);
        // One pass over the text, so a colour just put in is never replaced again. Colours without
        // a marker stay.
        return colours.Count == 0 ? svg : HexColour().Replace(svg, m => colours.GetValueOrDefault(m.Value, m.Value));
    }

    public void Draw(SKCanvas canvas, float scale = 1)
    {
        // Multiplies the caller's matrix, as after a translation, and isn't undone.
        canvas.Scale(scale);
        canvas.DrawPicture(svg.Picture);
    }

    public SKBitmap Render(float scale = 1)
    {
        var bitmap = Blank((int)MathF.Ceiling(Width * scale), (int)MathF.Ceiling(Height * scale));
        using var canvas = new SKCanvas(bitmap);
        Draw(canvas, scale);
        return bitmap;
    }

    public static SKBitmap Blank(int width, int height)
    {
        // `Easel.Trim` takes any pixel other than zero for visible, so the bitmap must start out
        // cleared.
        var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        bitmap.Erase(SKColors.Transparent);
        return bitmap;
    }

    public static SKBitmap Section(SKBitmap picture, SKRectI box)
    {
        var section = Blank(box.Width, box.Height);
        using var pixels = picture.PeekPixels();
        // Copies the pixels, so the source may be erased afterwards. Whatever part of the box lies
        // outside it stays transparent.
        pixels.ReadPixels(section.Info, section.GetPixels(), section.RowBytes, box.Left, box.Top);
        return section;
    }

    public void Dispose() => svg.Dispose();

    [GeneratedRegex("""viewBox="0 0 ([\d.]+) ([\d.]+)""")]
    private static partial Regex ViewBox();

    [GeneratedRegex("#[0-9a-fA-F]{6}")]
    private static partial Regex HexColour();
}
