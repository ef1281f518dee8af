using System.Globalization;
using System.Text;

namespace Nivra.Engine;

/// <summary>A letter in its line.</summary>
/// <param name="X">Distance from the beginning of the line.</param>
/// <param name="Number">Its place among all characters that aren't part of a tag.</param>
readonly record struct PlacedLetter(Letter Letter, float X, float Size, Color? Color, int Number);

/// <param name="Source">Index of its first character in the text with its tags.</param>
/// <param name="Baseline">Distance from the top of the text.</param>
readonly record struct TextLine(int Source, int First, int Count, float Width, float Top, float Height, float Baseline);

/// <summary>Breaks text with tags into lines of placed letters. Pure arithmetic: no window, no graphics device.</summary>
sealed class TextLayout
{
    /// <summary>Distance of two lines in shares of the text size.</summary>
    const float Pitch = 1.28f;

    readonly List<PlacedLetter> letters = [];
    readonly List<TextLine> lines = [];
    readonly List<float> sizes = [];
    readonly List<Color?> colors = [];

    public IReadOnlyList<TextLine> Lines => lines;
    public ReadOnlySpan<PlacedLetter> Letters => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(letters);
    public float Width { get; private set; }
    public float Height { get; private set; }

    /// <summary>Characters that aren't part of a tag.</summary>
    public int Length { get; private set; }

    /// <param name="weight">Letters that are drawn fatter need more room.</param>
    /// <param name="width">Where lines break; infinite for never.</param>
    public void Set(ReadOnlySpan<char> text, bool plain, bool bold, float size, float weight, float leading, float width)
    {
        letters.Clear();
        lines.Clear();
        sizes.Clear();
        colors.Clear();
        (Width, Height, Length) = (0, 0, 0);
        var (scale, color) = (size, default(Color?));
        var (x, inked, start, source) = (0f, 0f, 0, 0);
        // Where the line could be broken: the letter that would begin the next one, and the width up to there.
        var (breakAt, breakSource, breakWidth) = (-1, 0, 0f);
        var tallest = size;

        for (var i = 0; i < text.Length;)
        {
            if (!plain && text[i] == '<' && Tag(text, i, ref scale, ref color, size) is var tag and > 0)
            {
                i += tag;
                continue;
            }
            if (Rune.DecodeFromUtf16(text[i..], out var rune, out var taken) != System.Buffers.OperationStatus.Done)
                rune = Rune.ReplacementChar;
            var at = i;
            i += taken;
            if (rune.Value == '\r') continue;
            if (rune.Value == Label.Less) rune = new('<');
            var number = Length++;
            if (rune.Value == '\n')
            {
                EndLine(letters.Count, inked);
                (x, inked, start, source, breakAt, tallest) = (0, 0, letters.Count, i, -1, scale);
                continue;
            }

            var letter = Fonts.Find(rune, bold);
            var advance = letter.Advance * scale + weight;
            var space = Rune.IsWhiteSpace(rune) && rune.Value != 0xA0;
            if (!space && x + advance > width + .01f && letters.Count > start)
            {
                if (breakAt > start)
                {
                    EndLine(breakAt, breakWidth);
                    var shift = breakAt < letters.Count ? letters[breakAt].X : x;
                    for (var l = breakAt; l < letters.Count; l++) letters[l] = letters[l] with { X = letters[l].X - shift };
                    (start, source, x) = (breakAt, breakSource, x - shift);
                }
                else
                {
                    EndLine(letters.Count, inked);
                    (start, source, x) = (letters.Count, at, 0);
                }
                (breakAt, tallest) = (-1, scale);
                for (var l = start; l < letters.Count; l++) tallest = Math.Max(tallest, letters[l].Size);
            }
            else if (!space && letters.Count > start && IsIdeograph(rune))
                (breakAt, breakSource, breakWidth) = (letters.Count, at, x);

            letters.Add(new(letter, x, scale, color, number));
            x += advance;
            tallest = Math.Max(tallest, scale);
            if (space) (breakAt, breakSource, breakWidth) = (letters.Count, i, inked);
            else inked = x;
            // Names in a row may stand without blanks; the commas of a number are no place to break.
            if (rune.Value == ',' && i < text.Length && char.IsLetter(text[i]))
                (breakAt, breakSource, breakWidth) = (letters.Count, i, x);
        }
        EndLine(letters.Count, inked);

        void EndLine(int end, float lineWidth)
        {
            var height = tallest * Pitch * (lines.Count == 0 ? 1 : leading);
            // The capital's middle lies in the middle of the line.
            var baseline = Height + height - tallest * Pitch / 2 + tallest * Fonts.Capital(bold) / 2;
            lines.Add(new(source, start, end - start, lineWidth, Height + height - tallest * Pitch, tallest * Pitch, baseline));
            Height += height;
            Width = Math.Max(Width, lineWidth);
        }
    }

    /// <summary>Chinese and Japanese break between any two signs; Korean and Latin between words.</summary>
    static bool IsIdeograph(Rune rune) => rune.Value is >= 0x3040 and < 0x3100 or >= 0x3400 and < 0xA000;

    /// <summary>Length of the tag that begins here, or 0 when it is text like any other.</summary>
    int Tag(ReadOnlySpan<char> text, int at, ref float size, ref Color? color, float plainSize)
    {
        var length = text[at..].IndexOf('>');
        if (length < 0) return 0;
        var tag = text.Slice(at + 1, length - 1);
        if (tag.StartsWith("color=", StringComparison.OrdinalIgnoreCase) && Colors.TryRead(tag[6..], out var tint))
        {
            colors.Add(color);
            color = tint;
        }
        else if (tag.StartsWith("size=", StringComparison.OrdinalIgnoreCase)
            && float.TryParse(tag[5..], NumberStyles.Float, CultureInfo.InvariantCulture, out var points) && points > 0)
        {
            sizes.Add(size);
            size = Math.Min(points, 400);
        }
        else if (tag.Equals("/color", StringComparison.OrdinalIgnoreCase)) color = Pop(colors, null);
        else if (tag.Equals("/size", StringComparison.OrdinalIgnoreCase)) size = Pop(sizes, plainSize);
        else return 0;
        return length + 1;
    }

    static T Pop<T>(List<T> stack, T otherwise)
    {
        if (stack.Count == 0) return otherwise;
        var last = stack[^1];
        stack.RemoveAt(stack.Count - 1);
        return last;
    }
}
