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

/// <summary>What stands before a letter.</summary>
/// <param name="Source">Index in the text with its tags, for a line that begins here.</param>
/// <param name="Ink">Where the last letter ends that isn't a blank.</param>
readonly record struct Gap(int Source, float Ink, Seam Seam);

/// <summary>Whether a line may end between two letters.</summary>
enum Seam
{
    None,
    /// <summary>Only when two words that are read as one are too long for a line.</summary>
    Close,
    Open,
    /// <summary>Nowhere better.</summary>
    Pause,
}

/// <summary>Breaks text with tags into lines of placed letters. Pure arithmetic: no window, no graphics device.</summary>
sealed class TextLayout
{
    /// <summary>Distance of two lines in shares of the text size.</summary>
    const float Pitch = 1.28f;

    readonly List<PlacedLetter> letters = [];
    readonly List<Gap> gaps = [];
    readonly List<TextLine> lines = [];
    readonly List<int> starts = [];
    readonly List<float> sizes = [];
    readonly List<Color?> colors = [];

    public IReadOnlyList<TextLine> Lines => lines;
    public ReadOnlySpan<PlacedLetter> Letters => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(letters);
    public float Width { get; private set; }
    public float Height { get; private set; }

    /// <summary>Characters that aren't part of a tag.</summary>
    public int Length { get; private set; }

    /// <summary>A word is longer than a line.</summary>
    public bool CutsAWord { get; private set; }

    /// <param name="weight">Letters that are drawn fatter need more room.</param>
    /// <param name="width">Where lines break; infinite for never.</param>
    public void Set(ReadOnlySpan<char> text, bool plain, bool bold, float size, float weight, float leading, float width)
    {
        letters.Clear();
        gaps.Clear();
        lines.Clear();
        sizes.Clear();
        colors.Clear();
        (Width, Height, Length, CutsAWord) = (0, 0, 0, false);
        var (scale, color) = (size, default(Color?));
        var (x, ink, first, source) = (0f, 0f, 0, 0);
        // Where the next word begins, if what came last lets a line end.
        var next = -1;
        // Letters of the present word, and what came last that isn't a blank.
        var (word, last) = (0, default(Rune));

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
                EndParagraph();
                (x, ink, first, source, next, word) = (0, 0, letters.Count, i, -1, 0);
                continue;
            }

            var letter = Fonts.Find(rune, bold);
            var space = Rune.IsWhiteSpace(rune) && rune.Value != 0xA0;
            // In Korean a single syllable belongs to the word behind it, and these four to the one before.
            var seam = space || (next < 0 && !IsIdeograph(rune)) ? Seam.None
                : Rune.IsPunctuation(last) ? Seam.Pause
                : IsSyllable(last) && (word == 1 || rune.Value is '수' or '것' or '거' or '줄') ? Seam.Close
                : Seam.Open;
            gaps.Add(new(next < 0 ? at : next, ink, seam));
            letters.Add(new(letter, x, scale, color, number));
            x += letter.Advance * scale + weight;
            if (seam != Seam.None) word = 0;
            if (!space) (ink, last) = (x, rune);
            if (Rune.IsLetterOrDigit(rune)) word++;
            // Names in a row may stand without blanks; the commas of a number are no place to break.
            next = space || (rune.Value == ',' && i < text.Length && char.IsLetter(text[i])) ? i : -1;
        }
        EndParagraph();

        void EndParagraph()
        {
            Break(first, ink, width);
            Even(ink, width);
            for (var l = 0; l < starts.Count; l++)
            {
                var (start, end) = (starts[l], l + 1 < starts.Count ? starts[l + 1] : letters.Count);
                var (shift, tallest) = (start < end ? letters[start].X : 0, start < end ? 0 : scale);
                var lineWidth = InkBefore(end, ink) - shift;
                for (var i = start; i < end; i++)
                {
                    tallest = Math.Max(tallest, letters[i].Size);
                    if (shift > 0) letters[i] = letters[i] with { X = letters[i].X - shift };
                }
                var height = tallest * Pitch * (lines.Count == 0 ? 1 : leading);
                // The capital's middle lies in the middle of the line.
                var baseline = Height + height - tallest * Pitch / 2 + tallest * Fonts.Capital(bold) / 2;
                lines.Add(new(l == 0 ? source : gaps[start].Source, start, end - start, lineWidth,
                    Height + height - tallest * Pitch, tallest * Pitch, baseline));
                Height += height;
                Width = Math.Max(Width, lineWidth);
            }
        }
    }

    /// <summary>Fills one line after the other with the letters from here on.</summary>
    void Break(int first, float ink, float width)
    {
        starts.Clear();
        starts.Add(first);
        var (start, gap, close) = (first, first, first);
        for (var i = first + 1; i < letters.Count; i++)
        {
            if (gaps[i].Seam >= Seam.Open) gap = i;
            if (gaps[i].Seam == Seam.Close) close = i;
            while (i > start && InkBefore(i + 1, ink) - letters[start].X > width + .01f)
            {
                var end = gap > start ? gap : close;
                CutsAWord |= end <= start;
                starts.Add(start = end > start ? end : i);
            }
        }
    }

    /// <summary>
    /// No word hangs alone, neither below a full line nor behind a pause at its end: words move down as long as the longer one
    /// of two lines becomes shorter by it, or where the upper one then ends with a pause.
    /// </summary>
    void Even(float ink, float width)
    {
        for (var moved = true; moved;)
        {
            moved = false;
            for (var l = starts.Count - 1; l > 0; l--)
            {
                var (above, start, end) = (starts[l - 1], starts[l], l + 1 < starts.Count ? starts[l + 1] : letters.Count);
                var word = start - 1;
                while (word > above && gaps[word].Seam < Seam.Open) word--;
                if (word == above || gaps[start].Seam != Seam.Open) continue;
                var (longer, lower) = (Math.Max(Reach(above, start), Reach(start, end)), Reach(word, end));
                var pauses = gaps[word].Seam == Seam.Pause && lower <= width && Reach(above, word) > width / 2;
                if (lower < longer || pauses) (starts[l], moved) = (word, true);
            }
        }

        float Reach(int start, int end) => InkBefore(end, ink) - letters[start].X;
    }

    float InkBefore(int letter, float last) => letter < letters.Count ? gaps[letter].Ink : last;

    /// <summary>Chinese and Japanese break between any two signs; Korean and Latin between words.</summary>
    static bool IsIdeograph(Rune rune) => rune.Value is >= 0x3040 and < 0x3100 or >= 0x3400 and < 0xA000;

    static bool IsSyllable(Rune rune) => rune.Value is >= 0xAC00 and < 0xD7A4;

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
