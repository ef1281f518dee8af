namespace Nivra.Content;

/// <summary>One key pressed: in beats from the piece's beginning.</summary>
readonly record struct Note(float At, float Length, int Pitch, float Loudness);

/// <param name="Volume">In decibels.</param>
/// <param name="Place">-1 left to 1 right.</param>
/// <param name="Room">How much of it the room throws back.</param>
/// <param name="From">Where chords and steps of them begin.</param>
sealed record Part(string Name, string Instrument, float Volume, float Place, float Room, int From)
{
    public List<Note> Notes { get; } = [];
}

/// <summary>A piece of music or a sound, as its short text tells. content/README.md describes how to write one.</summary>
sealed class Score
{
    public required string Name { get; init; }
    public float Tempo { get; private set; } = 120;
    public int Beats { get; private set; } = 4;
    public float Swing { get; private set; }
    public bool Loops { get; private set; }

    /// <summary>Decibels above or below the usual.</summary>
    public float Volume { get; private set; }
    public float Length { get; private set; }
    public List<Part> Parts { get; } = [];

    sealed record Section(int Bars, List<(Part Part, string[] Bars)> Lines, string[] Chords);

    /// <summary>All pieces of a file, each beginning with a line "piece NAME".</summary>
    public static IEnumerable<Score> Read(string file)
    {
        var pieces = new List<(Score Score, List<(int Number, string Text)> Lines)>();
        foreach (var (number, line) in File.ReadLines(file).Index())
        {
            // A sharp has no space before it, a remark has.
            var text = (line.StartsWith('#') ? "" : line.IndexOf(" #", StringComparison.Ordinal) is > 0 and var remark ? line[..remark] : line).Trim();
            if (text == "") continue;
            if (text.StartsWith("piece ")) pieces.Add((new Score { Name = text[6..] }, []));
            else if (pieces.Count > 0) pieces[^1].Lines.Add((number + 1, text));
        }
        foreach (var (score, lines) in pieces)
        {
            var sections = new Dictionary<string, Section>();
            var current = "";
            if (!lines.Exists(line => line.Text.StartsWith("form "))) lines.Add((0, "form"));
            foreach (var (number, text) in lines)
                try { score.Take(text, sections, ref current); }
                catch (Exception e) when (e is FormatException or IndexOutOfRangeException or KeyNotFoundException)
                {
                    throw new InvalidDataException($"{file}, {score.Name}{(number > 0 ? $", line {number}" : "")}: {e.Message}", e);
                }
            yield return score;
        }
    }

    void Take(string text, Dictionary<string, Section> sections, ref string current)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        float Number(int i, float otherwise = 0) => i < words.Length ? float.Parse(words[i]) : otherwise;
        switch (words[0])
        {
            case "tempo": Tempo = Number(1); break;
            case "beats": Beats = (int)Number(1); break;
            case "swing": Swing = Number(1); break;
            case "volume": Volume = Number(1); break;
            case "loop": Loops = true; break;
            case "part":
                Parts.Add(new(words[1], words[2], Number(3), Number(4), Number(5, .2f), words.Length > 6 ? Pitch.Of(words[6]) : 60));
                break;
            case "section":
                current = words[1];
                if (words.Length > 2) sections[current] = sections[words[2]] with { Lines = [.. sections[words[2]].Lines] };
                break;
            case "form":
                foreach (var name in words.Length > 1 ? words[1..] : [.. sections.Keys]) Play(sections[name]);
                break;
            default:
                var bars = text[words[0].Length..].Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
                var section = sections.GetValueOrDefault(current) ?? new(0, [], []);
                if (words[0] == "chords") section = section with { Chords = bars, Bars = Math.Max(section.Bars, bars.Length) };
                else
                {
                    var part = Parts.Find(p => p.Name == words[0]) ?? throw new FormatException($"there is no part \"{words[0]}\"");
                    if (bars[0].StartsWith('=')) bars = section.Lines.First(l => l.Part.Name == bars[0][1..].Trim()).Bars;
                    section.Lines.RemoveAll(l => l.Part == part);
                    section.Lines.Add((part, bars));
                    section = section with { Bars = Math.Max(section.Bars, bars.Length) };
                }
                sections[current] = section;
                break;
        }
    }

    // Shorter lines are repeated until the section is over.
    void Play(Section section)
    {
        for (var bar = 0; bar < section.Bars; bar++, Length += Beats)
        {
            var chords = section.Chords.Length == 0 ? []
                : section.Chords[bar % section.Chords.Length].Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(c => new Chord(c)).ToArray();
            foreach (var (part, bars) in section.Lines)
            {
                var words = bars[bar % bars.Length];
                try { Bar(part, words.Split(' ', StringSplitOptions.RemoveEmptyEntries), chords); }
                catch (FormatException e) { throw new FormatException($"{part.Name} {words}: {e.Message}", e); }
            }
        }
    }

    // The words of a bar share its time evenly: "~" holds the note before, "-" is silence.
    void Bar(Part part, string[] words, Chord[] chords)
    {
        var step = (float)Beats / words.Length;
        for (var i = 0; i < words.Length; i++)
        {
            if (words[i] == "-") continue;
            if (words[i] == "~")
            {
                for (var n = part.Notes.Count - 1; n >= 0 && MathF.Abs(part.Notes[n].At + part.Notes[n].Length - Length - i * step) < .01f; n--)
                    part.Notes[n] = part.Notes[n] with { Length = part.Notes[n].Length + step };
                continue;
            }
            var loudness = words[i][^1] switch { '!' => 1f, '?' => .45f, _ => i == 0 ? .8f : i * 2 == words.Length ? .75f : .68f };
            var word = words[i].TrimEnd('!', '?');
            var chord = chords.Length == 0 ? null : chords[i * chords.Length / words.Length];
            foreach (var pitch in Pitches(part, word, chord)) part.Notes.Add(new(Length + i * step, step, pitch, loudness));
        }
    }

    static IEnumerable<int> Pitches(Part part, string word, Chord? chord)
    {
        if (part.Instrument == "drums") return word.Select(c => (int)c);
        return word.Split('+').SelectMany(one =>
            one == "*" ? (chord ?? throw new FormatException("there is no chord for \"*\"")).All(part.From)
            : char.IsDigit(one[0]) ? [(chord ?? throw new FormatException($"there is no chord for \"{one}\"")).Degree(int.Parse(one), part.From)]
            : new[] { Pitch.Of(one) });
    }
}
