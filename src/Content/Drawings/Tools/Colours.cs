global using static Nivra.Content.Colours;

namespace Nivra.Content;

/// <summary>Colours are written "#rrggbb"; a <see cref="Ramp"/> is the four tones of one material.</summary>
static class Colours
{
    /// <summary>The contour of everything.</summary>
    public const string Ink = "#1d2051";

    /// <summary>The colour that lies a share of the way from one to another: how a thing looks through air.</summary>
    public static string Mix(string from, string to, double share)
    {
        var (a, b) = (Channels(from), Channels(to));
        // double.Lerp takes each processor's quickest way, and a half is then rounded up on one and down on another.
        double Channel(int i) => a[i] + (b[i] - a[i]) * Math.Clamp(share, 0, 1);
        return Hex(Channel(0), Channel(1), Channel(2));
    }

    public static Ramp Mix(Ramp ramp, string air, double share) =>
        new(Mix(ramp.Light, air, share), Mix(ramp.Ground, air, share), Mix(ramp.Shade, air, share), Mix(ramp.Line, air, share));

    public static byte[] Channels(string colour) => colour is ['#', .. { Length: 6 } digits]
        ? Convert.FromHexString(digits) : throw new FormatException($"\"{colour}\" is no colour such as #ff9a3c");

    /// <summary>From red, green and blue between 0 and 255.</summary>
    public static string Hex(params double[] channels) =>
        "#" + Many(channels, value => $"{(int)Math.Round(Math.Clamp(value, 0, 255)):x2}");
}
