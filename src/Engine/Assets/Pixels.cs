namespace Nivra.Engine;

/// <summary>Work on bare pixels with premultiplied alpha, a number each. Two of its four bytes are reckoned at a time.</summary>
public static class Pixels
{
    const uint Even = 0x00FF00FF;

    // A class, as all that the first picture goes through: lists of structures are not compiled ahead.
    public sealed record Level(int From, int Width, int Height);

    /// <summary>
    /// A picture, its half, its quarter and so on down to one pixel, and where each begins when they follow each other.
    /// </summary>
    public static IEnumerable<Level> Levels(int width, int height)
    {
        for (var from = 0; ; (from, width, height) = (from + width * height, Math.Max(width / 2, 1), Math.Max(height / 2, 1)))
        {
            yield return new(from, width, height);
            if (width <= 1 && height <= 1) yield break;
        }
    }

    /// <summary>Writes the picture at half its size right behind it.</summary>
    public static void Halve(Span<uint> pixels, int width, int height)
    {
        var (across, down) = (Math.Max(width / 2, 1), Math.Max(height / 2, 1));
        var next = width > 1 ? 1 : 0;
        for (var y = 0; y < down; y++)
        {
            var above = pixels.Slice(y * 2 * width, width);
            var below = pixels.Slice(Math.Min(y * 2 + 1, height - 1) * width, width);
            var half = pixels.Slice(width * height + y * across, across);
            for (var x = 0; x < half.Length; x++)
            {
                uint a = above[x * 2], b = above[x * 2 + next], c = below[x * 2], d = below[x * 2 + next];
                half[x] = Mean(a, b, c, d) | Mean(a >> 8, b >> 8, c >> 8, d >> 8) << 8;
            }
        }

        static uint Mean(uint a, uint b, uint c, uint d) =>
            ((a & Even) + (b & Even) + (c & Even) + (d & Even) + 0x00020002) >> 2 & Even;
    }

    /// <summary>Lays a row over another of the same length.</summary>
    public static void Lay(ReadOnlySpan<uint> front, Span<uint> back)
    {
        for (var x = 0; x < front.Length; x++)
        {
            var through = 255 - (front[x] >> 24);
            if (through < 255) back[x] = front[x] + (Share(back[x], through) | Share(back[x] >> 8, through) << 8);
        }

        static uint Share(uint pair, uint of255)
        {
            var product = (pair & Even) * of255 + 0x00800080;
            return (product + (product >> 8 & Even)) >> 8 & Even;
        }
    }
}
