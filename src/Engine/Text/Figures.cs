/*
 * Gathers text in the struct's own buffer: an interpolated string becomes one append per piece,
 * each writing at length and moving it on.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Nivra.Engine;

/// <summary>A few numbers and words, put together like <c>$"{now:N0}/{most}"</c> but without making a string.</summary>
[InterpolatedStringHandler]
public struct Figures
{
    [InlineArray(40)]
    struct Room { char first; }

    Room room;
    int length;

    public Figures(int literalLength, int formattedCount) { }

    /// <summary>
    /// A view into this very struct, not a copy, so it must not outlive it.
    /// </summary>
    [UnscopedRef] public readonly ReadOnlySpan<char> Letters => room[..length];

    public void AppendLiteral(string words)
    {
        words.CopyTo(room[length..]);
        length += words.Length;
    }

    public void AppendFormatted(string words) => AppendLiteral(words);

    /// <summary>
    /// With 38 characters in, 123 doesn't fit the 40: this throws and length stays 38.
    /// </summary>
    public void AppendFormatted<T>(T number, string? format = null) where T : struct, ISpanFormattable =>
        length += number.TryFormat(room[length..], out var written, format, CultureInfo.InvariantCulture)
            ? written : throw new ArgumentException("More than a few figures", nameof(number));
}
