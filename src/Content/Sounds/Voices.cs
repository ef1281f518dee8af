namespace Nivra.Content;

/// <summary>
/// Nobody speaks in this game, they hum: soft melodies of syllables, in the voice of whoever it is and as long as the line.
/// A few for each voice serve all lines.
/// </summary>
static class Voices
{
    const int Rate = 22050;

    /// <summary>
    /// Pitch, size of the mouth, speed and how far the melody wanders, from the deepest voice to the brightest.
    /// </summary>
    static readonly (int Pitch, float Mouth, float Speed, int Range)[] voices =
    [
        (55, 1.02f, .9f, 3), (57, 1.05f, 1, 4), (58, 1.1f, .85f, 3), (60, 1.08f, 1.1f, 4), (61, 1.14f, 1, 5),
        (62, 1.12f, 1.2f, 4), (64, 1.18f, 1, 5), (65, 1.2f, 1.15f, 6), (67, 1.24f, 1.05f, 5), (69, 1.28f, 1.3f, 6),
    ];

    /// <summary>Syllables of each melody: shouts for battles, then lines that get longer.</summary>
    static readonly int[] melodies = [1, 2, 3, 4, 5, 7, 8, 10, 12, 15, 22, 30];

    const int Shouts = 2;

    /// <summary>
    /// Average of a line, which is to be heard above the music; and peak of a shout, which is one sound of many.
    /// </summary>
    const float LineLevel = .24f, ShoutPeak = .5f;

    /// <summary>A balloon goes with its voice, so the melodies from this one on last as long as it takes to read one.</summary>
    const int Balloons = 10;

    static readonly int[] scale = [0, 2, 4, 7, 9, 12, 14];

    public static IEnumerable<string> Bake(string tables, string folder)
    {
        foreach (var voice in Enumerable.Range(0, voices.Length))
            foreach (var melody in Enumerable.Range(0, melodies.Length))
            {
                var hum = Hum(voice, melody);
                var level = melody < Shouts ? ShoutPeak / hum.Max(MathF.Abs) : LineLevel / MathF.Sqrt(hum.Average(s => s * s));
                WaveFile.Write(Path.Combine(folder, $"voice_{voice}_{melody}.wav"), Rate, level, [hum]);
                yield return $"sound voice_{voice}_{melody}";
            }
        foreach (var line in Lines(tables)) yield return line;
    }

    static float[] Hum(int who, int melody)
    {
        var (synth, voice, random) = (new Synth(Rate), voices[who], new Random(who * 100 + melody));
        var length = melodies[melody];
        var shout = melody < Shouts;
        var samples = new List<float>();
        var (step, start) = (random.Next(1, 3), 0f);
        for (var i = 0; i < length; i++)
        {
            var last = i == length - 1;
            var seconds = (shout ? .2f : .085f + random.NextSingle() * .06f + (last ? .1f : 0)) / voice.Speed;
            // A line wanders about and comes home; every third one ends as a question.
            step = last ? melody % 3 == 0 ? 4 : 0 : Math.Clamp(step + random.Next(-1, 2) * (1 + random.Next(2)), 0, voice.Range);
            var vowel = random.Next(5) + random.NextSingle() * .5f;
            var syllable = new Instrument("", Tone.Voice, vowel, .018f, .2f, .7f, .09f, voice.Mouth, .25f, .05f, 0, 12,
                shout ? -4 : random.Next(-2, 3));
            var note = synth.Play(syllable, voice.Pitch + scale[step] + (shout ? 3 : 0), seconds,
                shout ? .9f : .6f + random.NextSingle() * .15f, (uint)(i + 1));
            var at = (int)(start * Rate);
            while (samples.Count < at + note.Length) samples.Add(0);
            for (var k = 0; k < note.Length; k++) samples[at + k] += note[k];
            // Words have small gaps between them.
            start += seconds + (i % 4 == 3 ? .07f : .015f);
        }
        // The game ends a sound by its own clock, which is a little ahead of the device.
        return [.. samples, .. new float[Rate / 10]];
    }

    // Which hum is heard with which line of the tables.
    static IEnumerable<string> Lines(string folder)
    {
        string[][] Rows(string table) =>
            [.. File.ReadLines(Path.Combine(folder, table + ".csv")).Skip(1).Select(l => l.Split(','))];
        var lengths = new Dictionary<string, int>();
        foreach (var strings in Directory.GetFiles(folder, "table_*_string*.csv"))
            foreach (var row in Rows(Path.GetFileNameWithoutExtension(strings)).Where(r => r.Length > 3))
                lengths[row[0]] = row[3].Count(char.IsLetter);

        var heroines = Rows("table_char_base").Where(r => r[3] == "1").ToArray();
        var names = heroines.ToDictionary(r => r[1], r => int.Parse(r[0]));
        foreach (var dialogue in Directory.GetFiles(folder, "table_story_dialogue_*.csv"))
            foreach (var row in Rows(Path.GetFileNameWithoutExtension(dialogue)))
                if (int.Parse(row[15]) is > 0 and var name) // Aides and monsters take their voice from the number of their name.
                    yield return $"name story_voice_{row[0]} {Line(names.GetValueOrDefault(row[15], name), row[17])}";
        foreach (var costume in Rows("table_char_skin"))
            foreach (var text in costume[7..16].Where(t => t != "0").Distinct())
                yield return $"name char_voice_{text} {Voice(int.Parse(costume[2]))}_{Balloons + (Letters(text) > 22 ? 1 : 0)}";
        foreach (var heroine in heroines)
        {
            var id = int.Parse(heroine[0]);
            yield return $"name char_voice_etc_{id}_31 {Voice(id)}_1";
            foreach (var skill in heroine[18..22].Where(s => s != "0").Distinct())
                yield return $"name char_voice_skill_{skill} {Voice(id)}_{int.Parse(skill) % 2}";
        }

        string Line(int who, string text) => $"{Voice(who)}_{Math.Clamp(2 + Letters(text) / 5, 2, Balloons - 1)}";
        int Letters(string text) => lengths.GetValueOrDefault(text);
        static string Voice(int who) => $"voice_{who * 7 % voices.Length}";
    }
}
