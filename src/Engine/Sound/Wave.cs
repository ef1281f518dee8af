using System.Buffers.Binary;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;
using Serilog;

namespace Nivra.Engine;

/// <summary>A wave file: its length and loudness are known without a sound device, what is heard needs one.</summary>
sealed class Wave
{
    const int StepsPerSecond = 50;

    /// <summary>
    /// Longer clips, that is music, are made ready aside, each time anew: their memory goes with the one player that has them.
    /// </summary>
    const double KeptLength = 15;

    readonly Task ready = Task.CompletedTask;
    byte[] loudness = [0];
    SoundEffect? effect;
    SoundEffectInstance? first;

    Wave(string name, Stream file, int length, int rate, int channels)
    {
        Length = length / 2 / channels / (double)rate;
        IsLong = Length >= KeptLength;
        if (IsLong) ready = Task.Run(Prepare);
        else Prepare();

        void Prepare()
        {
            try { Load(file, length, rate, channels); }
            catch (Exception error)
            {
                Length = 0;
                Log.Error("Sound {Name:l} can't be played: {Why:l}", name, error.Message);
            }
        }
    }

    /// <summary>In seconds; none if it turns out that the clip can't be played.</summary>
    public double Length { get; private set; }
    public bool IsLong { get; }
    public bool IsReady => ready.IsCompleted;

    /// <summary>For one player, once the clip is ready; nothing without a sound device.</summary>
    public SoundEffectInstance? Connect(bool loop)
    {
        if (!IsReady) return null;
        var made = first ?? effect?.CreateInstance();
        first = null;
        if (made != null) made.IsLooped = loop;
        return made;
    }

    public void Release() => effect?.Dispose();

    void Load(Stream file, int length, int rate, int channels)
    {
        var samples = new byte[length];
        using (file) file.ReadAtLeast(samples, length, throwOnEndOfStream: false);
        var values = MemoryMarshal.Cast<byte, short>(samples);
        var step = rate * channels / StepsPerSecond;
        var stride = IsLong ? 7 : 1; // nobody's lips move to music
        var steps = new byte[values.Length / step + 1];
        for (var i = 0; i < steps.Length; i++)
        {
            var part = values[(i * step)..Math.Min(values.Length, (i + 1) * step)];
            var (sum, count) = (0.0, 0);
            for (var s = 0; s < part.Length; s += stride, count++) sum += part[s] * part[s];
            // A loud voice reaches about 60 % of the full range on average.
            steps[i] = (byte)Math.Min(255, Math.Sqrt(sum / Math.Max(count, 1)) / 32768 * 1.7 * 255);
        }
        loudness = steps;
        effect = SoundDevice.Load(samples, rate, channels == 1 ? AudioChannels.Mono : AudioChannels.Stereo);
        // Music may be ready in the middle of a fight, which leaves no garbage.
        if (IsLong) first = effect?.CreateInstance();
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
        Span<byte> head = stackalloc byte[16];
        file.Position += 12;
        while (file.ReadAtLeast(head[..8], 8, throwOnEndOfStream: false) == 8)
        {
            var (kind, length) = (BinaryPrimitives.ReadUInt32BigEndian(head), BinaryPrimitives.ReadInt32LittleEndian(head[4..]));
            var end = file.Position + length + (length & 1);
            if (length < 0 || end > file.Length + 1) break;
            if (kind == 0x666D7420 && file.ReadAtLeast(head, 16, throwOnEndOfStream: false) == 16) // "fmt "
                (channels, rate, bits) = (
                    BinaryPrimitives.ReadInt16LittleEndian(head[2..]),
                    BinaryPrimitives.ReadInt32LittleEndian(head[4..]),
                    BinaryPrimitives.ReadInt16LittleEndian(head[14..]));
            else if (kind == 0x64617461 && bits == 16 && channels is 1 or 2 && rate is >= 8000 and <= 48000) // "data"
            {
                var wave = new Wave(name, file, length / (2 * channels) * 2 * channels, rate, channels);
                return wave.Length > 0 ? wave : null;
            }
            file.Position = end;
        }
        file.Dispose();
        Log.Error("Sound {Name:l} is no wave file of 16 bits", name);
        return null;
    }
}
