using System.Text;
using SkiaSharp;

namespace Nivra.Engine;

/// <summary>A letter of an installed font, and how far it moves the pen, in shares of the text size.</summary>
/// <param name="Dense">Many strokes in one square, which would run together if they grew as much as Latin ones.</param>
readonly record struct Letter(int Face, ushort Glyph, float Advance, bool Dense);

/// <summary>
/// The system's own fonts: the roundest and clearest one with Hangul that is installed, then whatever has the missing letter.
/// </summary>
static class Fonts
{
    static readonly string[] preferred =
    [
        "NanumSquareRound", "NanumSquareRoundOTF", "NanumSquareRoundEB", "Jua", "Gothic A1",
        "Pretendard", "NanumSquare", "SUIT", "Apple SD Gothic Neo", "Malgun Gothic",
        "NanumBarunGothic", "Noto Sans KR", "Noto Sans CJK KR", "NanumGothic", "Baekmuk Gulim",
    ];

    static readonly List<SKTypeface> faces = [];
    static readonly Dictionary<(int Code, bool Bold), Letter> letters = [];
    static float[] capitals = [];
    static float stem;

    public static bool AreMissing => SKFontManager.Default.FontFamilyCount == 0;

    /// <summary>Finds the fonts, which takes a while, and their usual letters. Done before anything else asks for one.</summary>
    public static void Prepare()
    {
        if (AreMissing) throw new InvalidOperationException("No font is installed");
        for (var letter = ' '; letter <= '~'; letter++) _ = (Find((Rune)letter, true), Find((Rune)letter, false));
        _ = (Capital(true), Capital(false), Stem);
        // The first letter that is drawn takes much longer than the others.
        using var surface = SKSurface.Create(new SKImageInfo(16, 16));
        using var font = At(First(true), 16);
        using var path = font.GetGlyphPath(font.GetGlyph('N'));
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 2 };
        surface.Canvas.DrawPath(path, paint);
    }

    public static SKTypeface Face(int number) => faces[number];

    /// <summary>Height of a capital letter: its middle is the middle of a line.</summary>
    public static float Capital(bool bold)
    {
        if (capitals.Length == 0)
        {
            capitals = [Measure(false), Measure(true)];

            static float Measure(bool bold)
            {
                using var font = At(First(bold), 100);
                return (font.Metrics.CapHeight > 0 ? font.Metrics.CapHeight : 70) / 100;
            }
        }
        return capitals[bold ? 1 : 0];
    }

    /// <summary>How thick an upright stroke of the bold font is, in shares of the text size. Fonts differ by half.</summary>
    public static float Stem => stem > 0 ? stem : stem = MeasureStem();

    static float MeasureStem()
    {
        const int Size = 200;
        using var font = At(First(true), Size);
        using var path = font.GetGlyphPath(font.GetGlyph('H'));
        var inked = 0;
        // Across both legs, below the bar.
        for (var x = 0; x < Size; x++) if (path?.Contains(x, -Size * .16f) == true) inked++;
        return inked > 0 ? inked / 2f / Size : 1;
    }

    public static Letter Find(Rune rune, bool bold)
    {
        var key = (rune.Value, bold);
        if (letters.TryGetValue(key, out var letter)) return letter;
        var face = First(bold);
        if (!Has(face, rune.Value)) face = SKFontManager.Default.MatchCharacter(null, Weight(bold), null, rune.Value) ?? face;
        using var font = At(face, 100);
        var glyph = font.GetGlyph(rune.Value);
        return letters[key] = new(Number(face), glyph, font.GetGlyphWidths([glyph])[0] / 100, Dense: rune.Value >= 0x2E80);
    }

    public static SKFont At(SKTypeface face, float size) =>
        new(face, size) { Edging = SKFontEdging.Antialias, Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };

    static SKFontStyle Weight(bool bold) => bold ? SKFontStyle.Bold : SKFontStyle.Normal;

    static readonly SKTypeface?[] first = new SKTypeface?[2];

    static SKTypeface First(bool bold) => first[bold ? 1 : 0] ??=
        preferred.Select(name => SKFontManager.Default.MatchFamily(name, Weight(bold)))
            .FirstOrDefault(f => f != null && Has(f, '가'))
        ?? SKFontManager.Default.MatchCharacter(null, Weight(bold), null, '가')
        ?? SKTypeface.Default;

    static bool Has(SKTypeface face, int code)
    {
        using var font = new SKFont(face);
        return font.GetGlyph(code) != 0;
    }

    static int Number(SKTypeface face)
    {
        for (var i = 0; i < faces.Count; i++) if (faces[i].Handle == face.Handle) return i;
        faces.Add(face);
        return faces.Count - 1;
    }
}
