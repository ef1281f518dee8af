namespace Nivra.Content;

/// <summary>A material in the light from the upper left: highlight, ground, shade and inner lines, all from one colour.</summary>
sealed record Ramp(string Light, string Ground, string Shade, string Line)
{
    // Shadows lean towards the violet of the night sky; this is its hue, in radians.
    const double Night = 4.95;

    public static Ramp Of(string colour)
    {
        var (l, c, h) = Lch(colour);
        return new(
            FromLch(l + (1 - l) * 0.62, c * 0.55, h),
            colour,
            FromLch(l * (l > 0.5 ? 0.84 : 0.76), Dyed(c * 1.05), Towards(0.2)),
            FromLch(l * 0.53, Dyed(c * 0.95), Towards(0.3)));

        // White and grey have no hue to turn, they take on some violet instead.
        double Dyed(double chroma) => Math.Max(chroma, 0.045);
        double Towards(double by) => c < 0.03 ? Night : h + Math.Clamp(Math.IEEERemainder(Night - h, 2 * Math.PI), -by, by);
    }

    /// <summary>The colour at another lightness, with more or less of its strength, its hue turned towards the night.</summary>
    public static string Turn(string colour, double lightness, double strength, double turn)
    {
        var (_, c, h) = Lch(colour);
        return FromLch(lightness, c * strength, h + Math.Clamp(Math.IEEERemainder(Night - h, 2 * Math.PI), -1, 1) * turn);
    }

    public static double Lightness(string colour) => Lch(colour).L;

    public IEnumerable<string> Colours => [Light, Ground, Shade, Line];

    static (double L, double C, double H) Lch(string hex)
    {
        var rgb = Channels(hex);
        double r = Linear(rgb[0]), g = Linear(rgb[1]), b = Linear(rgb[2]);
        double x = Math.Cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
        double y = Math.Cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
        double z = Math.Cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
        double a = 1.9779984951 * x - 2.4285922050 * y + 0.4505937099 * z, blue = 0.0259040371 * x
            + 0.7827717662 * y - 0.8086757660 * z;
        return (0.2104542553 * x + 0.7936177850 * y - 0.0040720468 * z, Math.Sqrt(a * a + blue * blue), Math.Atan2(blue, a));

        static double Linear(int value) =>
            value / 255.0 is var v && v <= 0.04045 ? v / 12.92 : Math.Pow((v + 0.055) / 1.055, 2.4);
    }

    static string FromLch(double l, double c, double h)
    {
        double a = c * Math.Cos(h), b = c * Math.Sin(h);
        double x = Math.Pow(l + 0.3963377774 * a + 0.2158037573 * b, 3),
            y = Math.Pow(l - 0.1055613458 * a - 0.0638541728 * b, 3), z = Math.Pow(l - 0.0894841775 * a - 1.2914855480 * b, 3);
        return Hex(Channel(4.0767416621 * x - 3.3077115913 * y + 0.2309699292 * z),
            Channel(-1.2684380046 * x + 2.6097574011 * y - 0.3413193965 * z),
            Channel(-0.0041960863 * x - 0.7034186147 * y + 1.7076147010 * z));

        static double Channel(double v) => 255 * (v <= 0.0031308 ? v * 12.92 : 1.055 * Math.Pow(v, 1 / 2.4) - 0.055);
    }
}
