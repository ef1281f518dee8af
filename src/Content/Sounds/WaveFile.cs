/*
 * Writes float channels as an uncompressed wave file, header first and then the samples, after
 * scaling them by a level and bending loud ones below full scale.
 */
using System.Text;

namespace Nivra.Content;

/// <summary>Sounds as the game reads them: 16 bits, one or two channels.</summary>
static class WaveFile
{
    /// <summary>
    /// The first channel's length sets the size for all, so the others must be as long.
    /// </summary>
    public static void Write(string path, int rate, float level, float[][] channels)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var file = new BinaryWriter(File.Create(path));
        var size = channels[0].Length * channels.Length * 2;
        file.Write(Encoding.ASCII.GetBytes("RIFF"));
        // Counts the bytes after this field: 4 for WAVE, 24 for the format, 8 before the data.
        file.Write(36 + size);
        file.Write(Encoding.ASCII.GetBytes("WAVEfmt "));
        file.Write(16);
        file.Write((short)1);
        file.Write((short)channels.Length);
        file.Write(rate);
        file.Write(rate * channels.Length * 2);
        file.Write((short)(channels.Length * 2));
        file.Write((short)16);
        file.Write(Encoding.ASCII.GetBytes("data"));
        file.Write(size);
        // Channels alternate sample by sample. Soft stays within .99, so the cast to short can't
        // overflow.
        for (var i = 0; i < channels[0].Length; i++)
            foreach (var channel in channels)
                file.Write((short)(Soft(channel[i] * level) * 32767));
    }

    /// <summary>Lets the highest peaks bend instead of breaking.</summary>
    static float Soft(float sample) => MathF.Abs(sample) < .6f ? sample
        : MathF.Sign(sample) * (.6f + .39f * MathF.Tanh((MathF.Abs(sample) - .6f) / .39f));
}
