/*
 * Shortens an amount by its size: TryFormat picks a unit and divides, and both ToString methods
 * end there through string interpolation, so the format argument passed in is ignored.
 */
namespace Nivra.Rules;

/// <summary>An amount as players read it: 12,345, but 123K, 12M and 12B.</summary>
public readonly struct Compact(long value) : ISpanFormattable
{
    public bool TryFormat(Span<char> into, out int written, ReadOnlySpan<char> format, IFormatProvider? provider)
    {
        // Limits are exclusive and division drops the remainder: 100,000 stays 100,000, while
        // 100,999 becomes 100K.
        var (amount, unit) = value switch
        {
            > 10_000_000_000 => (value / 1_000_000_000, "B"),
            > 10_000_000 => (value / 1_000_000, "M"),
            > 100_000 => (value / 1000, "K"),
            _ => (value, ""),
        };
        if (!amount.TryFormat(into, out written, unit == "" ? "N0" : "", provider) || !unit.TryCopyTo(into[written..]))
            return false;
        written += unit.Length;
        return true;
    }

    public string ToString(string? format, IFormatProvider? provider) => ToString();
    public override string ToString() => $"{this}";
}
