namespace Nivra.Content;

/// <summary>How a voice makes its tone.</summary>
enum Tone
{
    /// <summary>Detuned saws or pulses through a filter that opens and closes: strings, brass, leads.</summary>
    Wave,
    /// <summary>One sine bends another: bells, electric piano, mallets.</summary>
    Bell,
    /// <summary>A plucked string.</summary>
    String,
    /// <summary>Breath through a tube.</summary>
    Flute,
    /// <summary>Air alone, around a pitch.</summary>
    Wind,
    /// <summary>Vowels: choirs and speech.</summary>
    Voice,
    Drum,
}

/// <summary>A row of instruments.csv. Times in seconds.</summary>
/// <param name="Shape">
/// Wave: 0 saw to 1 pulse to 2 triangle. Bell: ratio of the two sines. String: brightness. Voice: vowel.
/// </param>
/// <param name="Bright">Filter or bending when the tone begins, in harmonics.</param>
/// <param name="Dull">The same when it has settled.</param>
/// <param name="Settle">How long that takes.</param>
/// <param name="Wide">Detuning of the voices beside the main one, in cents.</param>
/// <param name="Vibrato">In cents.</param>
/// <param name="Slide">Semitones from which the pitch slides to the note, within <paramref name="Settle"/>.</param>
sealed record Instrument(string Name, Tone Tone, float Shape, float Attack, float Decay, float Sustain, float Release,
    float Bright, float Dull, float Settle, float Wide, float Vibrato, float Slide)
{
    public static readonly Instrument Drums = new("drums", Tone.Drum, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0);

    public static Dictionary<string, Instrument> Read(string file)
    {
        var faults = new Faults();
        var all = new Dictionary<string, Instrument> { [Drums.Name] = Drums };
        foreach (var row in SheetRow.Read(file, faults))
            faults.Of(() =>
            {
                float[] n = [.. Enumerable.Range(2, 11).Select(column => Word.Number(row[column]))];
                all.Add(row[0], new(row[0], Word.Member<Tone>(row[1]),
                    n[0], n[1], n[2], n[3], n[4], n[5], n[6], n[7], n[8], n[9], n[10]));
            });
        faults.Throw();
        return all;
    }
}
