using System.Globalization;

namespace Nivra.Engine;

public static class Colors
{
    /// <summary>Six or eight hexadecimal digits (red, green, blue, perhaps alpha), with or without "#".</summary>
    public static bool TryRead(ReadOnlySpan<char> text, out Color color)
    {
        if (text.StartsWith("#")) text = text[1..];
        color = default;
        if (text.Length is not (6 or 8)
            || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value))
            return false;
        if (text.Length == 6) value = value << 8 | 0xFF;
        color = new Color((int)(value >> 24), (int)(value >> 16 & 255), (int)(value >> 8 & 255), (int)(value & 255));
        return true;
    }

    /// <summary>A colour from its digits; white when they aren't any.</summary>
    public static Color Read(string digits) => TryRead(digits, out var color) ? color : Color.White;

    /// <summary>The same colour, less opaque.</summary>
    public static Color Fade(this Color color, float opacity) => new(color.R, color.G, color.B, (int)(color.A * opacity));
}
