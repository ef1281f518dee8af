namespace Nivra.Content;

/// <summary>A chord by its symbol: "C", "F#m7", "Bbmaj9", "G7sus4", "Dm/F".</summary>
sealed class Chord
{
    static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["7"] = [0, 4, 7, 10], ["maj7"] = [0, 4, 7, 11], ["m7"] = [0, 3, 7, 10],
        ["6"] = [0, 4, 7, 9], ["m6"] = [0, 3, 7, 9], ["sus2"] = [0, 2, 7], ["sus4"] = [0, 5, 7], ["7sus4"] = [0, 5, 7, 10],
        ["add9"] = [0, 4, 7, 14], ["madd9"] = [0, 3, 7, 14], ["9"] = [0, 4, 7, 10, 14], ["maj9"] = [0, 4, 7, 11, 14],
        ["m9"] = [0, 3, 7, 10, 14], ["dim"] = [0, 3, 6], ["dim7"] = [0, 3, 6, 9], ["m7b5"] = [0, 3, 6, 10], ["aug"] = [0, 4, 8],
        ["5"] = [0, 7],
    };

    readonly int root, bass;
    readonly int[] tones;

    public Chord(string symbol)
    {
        var parts = symbol.Split('/');
        var name = parts[0].Length > 1 && parts[0][1] is '#' or 'b' ? 2 : 1;
        root = Pitch.Class(parts[0][..name]);
        bass = parts.Length > 1 ? Pitch.Class(parts[1]) : root;
        tones = kinds.GetValueOrDefault(parts[0][name..]) ?? throw new FormatException($"there is no chord \"{symbol}\"");
    }

    /// <summary>A step above the root as players count: 3 is the third, 8 the octave, 10 the third above it.</summary>
    /// <param name="from">The lowest pitch that a root may have here. Low down the bass note counts as the root.</param>
    public int Degree(int degree, int from)
    {
        if (degree == 1 && from < 48) return Above(bass, from);
        var (octave, step) = ((degree - 1) / 7, (degree - 1) % 7);
        var tone = step switch
        {
            0 => 0,
            2 => tones[1],
            4 => tones.Length > 2 ? tones[2] : 7,
            6 => tones.Length > 3 && tones[3] < 12 ? tones[3] : 12,
            1 => 2,
            3 => 5,
            _ => 9,
        };
        return Above(root, from) + tone + 12 * octave;
    }

    /// <summary>All tones within one octave: neighbouring chords lie close to each other. Where two would rub, the root is left
    /// to the bass beside a major seventh, and the ninth gives way to a minor third.</summary>
    public IEnumerable<int> All(int from) => tones
        .Where(tone => !(tone == 0 && tones.Contains(11) || tone == 14 && tones.Contains(3)))
        .Select(tone => Above((root + tone) % 12, from)).Distinct().Order();

    static int Above(int pitchClass, int from) => from + ((pitchClass - from) % 12 + 12) % 12;
}

/// <summary>Notes by name: "c4" is the middle c, 60.</summary>
static class Pitch
{
    public static int Class(string name) => Tone(name) ?? throw new FormatException($"there is no note \"{name}\"");

    public static int Of(string name) => name is [.. var note, >= '1' and <= '8' and var octave] && Tone(note) is { } tone
        ? tone + 12 * (octave - '0' + 1) : throw new FormatException($"there is no note \"{name}\"; there are c1 to b8");

    static int? Tone(string name) => name is [var letter, .. var signs] && signs.Trim('#', 'b') == ""
        && "c d ef g a b".IndexOf(char.ToLowerInvariant(letter)) is >= 0 and var at
        ? (at + signs.Count(c => c == '#') - signs.Count(c => c == 'b') + 12) % 12 : null;
}
