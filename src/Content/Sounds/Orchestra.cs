/*
 * Mixes each score and writes it as a wave file, one piece per step of the caller's enumeration.
 * Mix lays the notes of all parts dry into left and right, and a share of them into two room
 * buffers, which then pass through a Room for each side. Record measures the finished mix and only
 * then sets its level, so the parts' volumes matter just in relation to each other.
 */
namespace Nivra.Content;

/// <summary>Plays scores into wave files.</summary>
static class Orchestra
{
    const int MusicRate = 24000, SoundRate = 32000;

    /// <summary>Loudness of music (its average), and the height of the peaks of sounds.</summary>
    const float MusicLevel = .105f, Peak = .82f;

    /// <summary>All pieces of a file of scores.</summary>
    public static IEnumerable<string> Record(string scores, string instruments, string folder)
    {
        foreach (var score in Score.Read(scores, Instrument.Read(instruments)))
        {
            Record(score, folder);
            yield return "sound " + score.Name;
        }
    }

    static void Record(Score score, string folder)
    {
        var rate = score.Loops ? MusicRate : SoundRate;
        var (left, right) = Mix(score, new Synth(rate));
        var loudest = MathF.Max(left.Max(MathF.Abs), right.Max(MathF.Abs));
        // Loops are scaled by their average over both channels, so that pieces of music match in
        // loudness, single sounds by their highest peak. That peak is taken before Middle joins
        // the sides, which can't raise it. A volume of -6 dB halves the result.
        var level = MathF.Pow(10, score.Volume / 20) * (score.Loops
            ? MusicLevel / MathF.Sqrt((left.Sum(s => s * s) + right.Sum(s => s * s)) / left.Length / 2)
            : Peak / loudest);
        WaveFile.Write(Path.Combine(folder, score.Name + ".wav"), rate, level,
            score.Loops ? [left, right] : [Middle(left, right)]);
    }

    static float[] Middle(float[] left, float[] right) => [.. left.Zip(right, (l, r) => (l + r) / 2)];

    static (float[], float[]) Mix(Score score, Synth synth)
    {
        var beat = 60 / score.Tempo;
        var length = (int)(score.Length * beat * synth.Rate);
        // What rings on after the end goes to the beginning of a loop, and else needs room.
        var total = score.Loops ? length : length + (int)(2.5f * synth.Rate);
        float[] left = new float[total], right = new float[total], roomLeft = new float[total], roomRight = new float[total];
        foreach (var part in score.Parts) Play(part);

        Room near = new(synth.Rate, 0), far = new(synth.Rate, 23);
        // A loop goes through the rooms twice: round 0 only fills their echo lines, so that in
        // round 1 the beginning already carries the echo of the end. Without it the seam would be
        // heard.
        for (var round = score.Loops ? 0 : 1; round < 2; round++)
            for (var i = 0; i < total; i++)
            {
                var (l, r) = (near.Next(roomLeft[i]), far.Next(roomRight[i]));
                if (round == 0) continue;
                left[i] += l;
                right[i] += r;
            }
        if (score.Loops) return (left, right);
        var end = Array.FindLastIndex(left, s => MathF.Abs(s) > .002f) + 1;
        return (left[..end], right[..end]);

        void Play(Part part)
        {
            if (part.Notes.Count == 0) return;
            var instrument = part.Instrument;
            // One factor for the whole part, measured at its average pitch, keeps the differences
            // between its notes. Drums keep the loudness their kit gives them.
            var volume = MathF.Pow(10, part.Volume / 20) * (instrument.Tone == Tone.Drum ? 1
                : Even(instrument, (float)part.Notes.Average(n => n.Pitch), synth));
            // The squares of both factors add up to that of the volume, so a part is equally
            // strong wherever it stands: .71 on each side in the middle, 1 and 0 at the far left.
            var (toLeft, toRight) = (volume * MathF.Sqrt((1 - part.Place) / 2), volume * MathF.Sqrt((1 + part.Place) / 2));
            // People never play a note twice alike; three ways of it are enough.
            var played = new Dictionary<(int, int, int, uint), float[]>();
            var hand = new Noise((uint)part.Name.Length + 7);
            uint turn = 0;
            foreach (var note in part.Notes)
            {
                var loudness = note.Loudness * (1 + hand.Next() * .06f);
                // Swing delays just the notes halfway through a beat, by up to half a beat: with
                // .33 a note at 2.5 comes at about 2.67. The tolerance absorbs rounding in the
                // sums of steps.
                var late = score.Swing > 0 && MathF.Abs(note.At % 1 - .5f) < .01f ? score.Swing / 2 : 0;
                var start = (int)(((note.At + late) * beat + (score.Loops ? .006f * (1 + hand.Next()) : 0)) * synth.Rate);
                turn++;
                var way = turn % 3;
                float[] Take(uint seed)
                {
                    // Loudness is cut down to twelfths in the key and for the synth alike, .68 to
                    // 8/12, so that nearly equal notes share their samples. The shared array must
                    // not be changed.
                    var key = (note.Pitch, (int)(note.Length * 96), (int)(loudness * 12), seed);
                    if (!played.TryGetValue(key, out var samples))
                        played[key] = samples = synth.Play(
                            instrument, note.Pitch, note.Length * beat * .96f, (int)(loudness * 12) / 12f, seed);
                    return samples;
                }
                var one = Take(way);
                // Seeds 3 to 5 never meet the 0 to 2 of the left side, so the two sides differ and
                // sound wide. The loop below needs both takes to be equally long.
                var other = instrument.Wide > 0 && instrument.Tone != Tone.Bell && score.Loops ? Take(way + 3) : one;
                for (var i = 0; i < one.Length; i++)
                {
                    var at = start + i;
                    if (at >= total) { if (score.Loops) at %= total; else break; }
                    var (l, r) = (one[i] * toLeft, other[i] * toRight);
                    left[at] += l;
                    right[at] += r;
                    roomLeft[at] += l * part.Room;
                    roomRight[at] += r * part.Room;
                }
            }
        }
    }

    /// <summary>Makes all instruments equally loud, so that volumes in scores mean the same for each.</summary>
    static float Even(Instrument instrument, float pitch, Synth synth)
    {
        // The loudest eighth of a second counts, so slow and quickly fading instruments are judged
        // at their best moment. For short blows the peak takes over: an average of .1 with a peak
        // of .5 counts as .2.
        var note = synth.Play(instrument, pitch, .8f, .7f, 1);
        var loudest = MathF.Sqrt(note.Chunk(synth.Rate / 8).Max(part => part.Average(s => s * s)));
        return .2f / MathF.Max(loudest, note.Max(MathF.Abs) * .4f);
    }
}
