using System.Buffers.Binary;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;
using Serilog;

namespace Nivra.Engine;

/// <summary>A wave file: its length and loudness are known without a sound device, what is heard needs one.</summary>
sealed class Wave
{
    const int StepsPerSecond = 50;

    static bool silent;

    readonly byte[] loudness;

    /// <summary>Nothing without a sound device.</summary>
    public SoundEffect? Effect { get; }
    public double Length { get; }

    Wave(ReadOnlySpan<byte> samples, int rate, int channels)
    {
        Length = samples.Length / 2 / channels / (double)rate;
        var values = MemoryMarshal.Cast<byte, short>(samples);
        var step = rate * channels / StepsPerSecond;
        loudness = new byte[values.Length / step + 1];
        for (var i = 0; i < loudness.Length; i++)
        {
            var part = values[(i * step)..Math.Min(values.Length, (i + 1) * step)];
            var sum = 0.0;
            foreach (var value in part) sum += value * value;
            // A loud voice reaches about a third of the full range on average.
            loudness[i] = (byte)Math.Min(255, part.Length == 0 ? 0 : Math.Sqrt(sum / part.Length) / 32768 * 3 * 255);
        }
        if (silent) return;
        try { Effect = new(samples.ToArray(), rate, channels == 1 ? AudioChannels.Mono : AudioChannels.Stereo); }
        catch (NoAudioHardwareException)
        {
            silent = true;
            Log.Information("No sound device: the game plays on in silence");
        }
    }

    /// <summary>0 to 1 at a moment of the clip.</summary>
    public float Loudness(double seconds)
    {
        var at = Math.Clamp(seconds * StepsPerSecond, 0, loudness.Length - 1);
        var from = (int)at;
        var until = Math.Min(from + 1, loudness.Length - 1);
        return (float)(loudness[from] + (loudness[until] - loudness[from]) * (at - from)) / 255;
    }

    /// <summary>Sixteen-bit samples of one or two channels; anything else is refused with a line in the log.</summary>
    public static Wave? Read(string name)
    {
        if (Assets.Sound(name) is not { } file) return null;
        var (rate, channels, bits) = (0, 0, 0);
        for (var at = 12; at + 8 <= file.Length;)
        {
            var id = BinaryPrimitives.ReadUInt32BigEndian(file.AsSpan(at));
            var length = BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(at + 4));
            at += 8;
            if (length < 0) break;
            if (id == 0x666D7420 && at + 16 <= file.Length) // "fmt "
                (channels, rate, bits) = (BinaryPrimitives.ReadInt16LittleEndian(file.AsSpan(at + 2)),
                    BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(at + 4)), BinaryPrimitives.ReadInt16LittleEndian(file.AsSpan(at + 14)));
            else if (id == 0x64617461 && bits == 16 && channels is 1 or 2 && rate is >= 8000 and <= 48000) // "data"
            {
                var frame = 2 * channels;
                return new(file.AsSpan(at, Math.Min(length, file.Length - at) / frame * frame), rate, channels);
            }
            at += length + (length & 1);
        }
        Log.Error("Sound {Name:l} is no wave file of 16 bits", name);
        return null;
    }
}
