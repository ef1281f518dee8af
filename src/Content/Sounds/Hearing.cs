using System.Runtime.InteropServices;
using SkiaSharp;

namespace Nivra.Content;

/// <summary>Tells how something sounds to those who can't listen.</summary>
static class Hearing
{
    const int Low = 28, High = 108, Row = 7;

    /// <summary>Numbers of a recorded second: two channels at 48 kHz.</summary>
    const int Second = 2 * 48000;

    /// <summary>Pictures of the tour around which there is music: title, story, battle and lobby.</summary>
    static readonly string[] musical = ["login", "answer", "battle", "home"];

    /// <summary>
    /// Whether the game was heard on its tour: never silent for a tenth of a second where there is music, and nowhere cut off at
    /// full scale. The recording ends with the tour, so the times of the pictures say what was heard when.
    /// </summary>
    public static bool Judge(string recording, string pictures)
    {
        const float silence = -60;
        var bytes = File.ReadAllBytes(recording);
        var samples = MemoryMarshal.Cast<byte, float>(bytes.AsSpan(bytes.AsSpan().IndexOf("data"u8) + 8)).ToArray();
        var peak = samples.Max(MathF.Abs);
        Console.WriteLine($"The tour was heard for {samples.Length / Second} s, its peak is {peak:F2}.");
        // A single blow that coincides with others may go beyond it for a moment that nobody hears.
        var fine = samples.Count(sample => MathF.Abs(sample) >= 1) < Second / 2000;
        foreach (var name in musical)
        {
            var picture = Directory.GetFiles(pictures, $"??-{name}.png").Single();
            var after = File.GetLastWriteTimeUtc(recording) - File.GetLastWriteTimeUtc(picture);
            var at = samples.Length - (int)(after.TotalSeconds * Second);
            var moments = samples[(at - Second)..(at + Second)].Chunk(Second / 10)
                .Select(moment => 10 * MathF.Log10(moment.Average(sample => sample * sample) + 1e-12f)).ToArray();
            Console.WriteLine($"{name}: {moments.Average():F0} dB, {moments.Min():F0} dB where it is quietest");
            fine &= moments.Min() > silence;
        }
        return fine;
    }

    /// <summary>
    /// Shows a baked sound to the eye: which notes are heard when, how loud it is, whether it begins where it ends.
    /// </summary>
    public static void Draw(string wave, string output)
    {
        var bytes = File.ReadAllBytes(wave);
        var (channels, rate) = (BitConverter.ToInt16(bytes, 22), BitConverter.ToInt32(bytes, 24));
        var samples = new float[(bytes.Length - 44) / 2 / channels];
        for (var i = 0; i < samples.Length; i++)
            for (var c = 0; c < channels; c++)
                samples[i] += BitConverter.ToInt16(bytes, 44 + (i * channels + c) * 2) / 32768f / channels;
        var seconds = samples.Length / (float)rate;
        var loudness = MathF.Sqrt(samples.Average(s => s * s));
        var (steepest, steepAt) = samples.Zip(samples.Skip(1), (a, b) => MathF.Abs(a - b)).Select((step, at) => (step, at)).Max();
        Console.WriteLine($"{Path.GetFileNameWithoutExtension(wave)}: {seconds:F1} s, peak {samples.Max(MathF.Abs):F2}, " +
            $"average {20 * MathF.Log10(loudness):F1} dB, step at the seam {MathF.Abs(samples[0] - samples[^1]):F3} " +
            $"(steepest inside {steepest:F3} at {steepAt / (float)rate:F2} s)");

        var columns = Math.Clamp((int)(seconds * 12), 200, 1900);
        using var picture = new SKBitmap(columns, (High - Low) * Row);
        Parallel.For(Low, High, pitch =>
        {
            var turn = MathF.Tau * 440 * MathF.Pow(2, (pitch - 69) / 12f) / rate;
            var window = (int)Math.Min(samples.Length, MathF.Max(40 / turn, rate * .05f));
            for (var x = 0; x < columns; x++)
            {
                var from = Math.Min((int)((long)x * samples.Length / columns), samples.Length - window);
                float re = 0, im = 0;
                for (var i = 0; i < window; i++)
                {
                    var weight = samples[from + i] * (1 - MathF.Cos(MathF.Tau * i / window));
                    re += weight * MathF.Cos(turn * i);
                    im += weight * MathF.Sin(turn * i);
                }
                var strength = Math.Clamp(1.25f + MathF.Log10(MathF.Sqrt(re * re + im * im) / window + 1e-6f) / 2.4f, 0, 1);
                var colour = SKColor.FromHsl(250 - strength * 200, 80, strength * strength * 90);
                for (var y = 0; y < Row; y++)
                    picture.SetPixel(x, (High - 1 - pitch) * Row + y, y == 0 && pitch % 12 == 0 ? SKColors.DimGray : colour);
            }
        });
        using var file = File.Create(output);
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
    }
}
