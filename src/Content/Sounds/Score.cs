/*
 * Turns the text of scores into timed notes, in two passes. Read first hands each line to Take,
 * which collects settings, parts and sections, and throws the faults found; only then does Play
 * walk through the sections and fill each part's Notes. Length is the clock of that second pass:
 * it grows by one bar at a time and ends as the length of the piece in beats.
 */
namespace Nivra.Content;

/// <summary>One key pressed: in beats from the piece's beginning.</summary>
readonly record struct Note(float At, float Length, int Pitch, float Loudness);

/// <param name="Volume">In decibels.</param>
/// <param name="Place">-1 left to 1 right.</param>
/// <param name="Room">How much of it the room throws back.</param>
/// <param name="From">Where chords and steps of them begin.</param>
sealed record Part(string Name, Instrument Instrument, float Volume, float Place, float Room, int From)
{
    /// <summary>
    /// Bar appends in order of time, and "~" relies on finding the latest notes at the end.
    /// </summary>
    public List<Note> Notes { get; } = [];
}

/// <summary>A piece of music or a sound, as its short text tells. content/README.md describes how to write one.</summary>
sealed class Score(Line from, IReadOnlyDictionary<string, Instrument> instruments, Faults faults)
{
    /// <summary>
    /// From is the line to blame when a bar turns out wrong during Play. Chords has one array for
    /// each bar. A copy made by "with" shares the list of Lines unless that is copied, too.
    /// </summary>
    sealed record Section(int Bars, List<(Part Part, Line? From, string[] Bars)> Lines, Chord[][] Chords);

    readonly Dictionary<string, Section> sections = [];
    Section[]? form;
    string current = "";

    const string Head = "piece ";

    public string Name { get; } = from.Text[Head.Length..].Trim();
    public float Tempo { get; private set; } = 120;
    public int Beats { get; private set; } = 4;
    public float Swing { get; private set; }
    public bool Loops { get; private set; }

    /// <summary>Decibels above or below the usual.</summary>
    public float Volume { get; private set; }
    public float Length { get; private set; }
    public List<Part> Parts { get; } = [];

    /// <summary>All pieces of a file, each beginning with a line "piece NAME".</summary>
    public static List<Score> Read(string file, IReadOnlyDictionary<string, Instrument> instruments)
    {
        var (scores, faults, isSound) = (new List<Score>(), new Faults(), true);
        foreach (var line in Line.Read(file))
        {
            // A sharp has no space before it, a remark has.
            var text = (line.Text.StartsWith('#') ? "" : line.Text.Split(" #")[0]).Trim();
            if (text == "") continue;
            if (text.StartsWith(Head))
            {
                scores.Add(new(line with { Text = text }, instruments, faults));
                isSound = true;
            }
            // The first fault of a piece may be that of later lines, too.
            else if (isSound) isSound = faults.Of(line, () => scores.Count > 0 ? scores[^1].Take(text)
                : throw new FormatException("a piece begins with \"piece\" and its name"));
        }
        faults.Throw();
        foreach (var score in scores) score.Play();
        faults.Throw();
        return scores;
    }

    static string[] Words(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    bool Take(string text)
    {
        var words = Words(text);
        string At(int i) => words.ElementAtOrDefault(i)
            ?? throw new FormatException($"something is missing behind \"{words[^1]}\"");
        // Without a value for otherwise the word is required, and At complains if it is missing;
        // with one, a line may stop early.
        float Number(int i, float least, float most, float otherwise = float.NaN) =>
            i < words.Length || float.IsNaN(otherwise) ? Word.Number(At(i), least, most) : otherwise;
        switch (words[0])
        {
            case "tempo": Tempo = Number(1, 20, 1000); break;
            case "beats": Beats = (int)Number(1, 1, 16); break;
            case "swing": Swing = Number(1, 0, 1); break;
            case "volume": Volume = Number(1, -60, 12); break;
            case "loop": Loops = true; break;
            case "part":
                // The optional words go by position: whoever gives the lowest pitch for chords
                // must also write volume, place and room before it.
                Parts.Add(new(At(1), instruments.In(At(2)), Number(3, -60, 12, 0), Number(4, -1, 1, 0), Number(5, 0, 1, .2f),
                    words.Length > 6 ? Pitch.Of(words[6]) : 60));
                break;
            case "section":
                current = At(1);
                // "section B A" begins B as a copy of A. The list is copied, too, or a line told
                // anew in B would also change A.
                if (words.Length > 2) sections[current] = sections.In(words[2]) with { Lines = [.. sections.In(words[2]).Lines] };
                break;
            // The form takes hold of the sections as they are now. Tell puts a new record in the
            // dictionary, so chords or further bars told after this line don't reach the form.
            case "form": form = [.. words[1..].Select(sections.In)]; break;
            default:
                // Empty bars vanish, so "bass | c2 ~ | g2 |" has two bars. A silent one has to be
                // written as "-".
                Tell(words[0], text[words[0].Length..]
                    .Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries));
                break;
        }
        return true;
    }

    /// <summary>What a part plays in the section at hand, or its chords.</summary>
    void Tell(string who, string[] bars)
    {
        // What is told before any "section" line lands in a section with an empty name.
        var section = sections.GetValueOrDefault(current) ?? new(0, [], []);
        if (who == "chords")
            section = section with
                { Chords = Array.ConvertAll(bars, bar => Array.ConvertAll(Words(bar), word => new Chord(word))) };
        else
        {
            var part = Parts.ToDictionary(part => part.Name).In(who);
            if (bars.Length == 0) throw new FormatException($"what does {who} play?");
            // "=bass" borrows the bars that the bass already has in this section. They are read
            // again with the borrowing part's own instrument and lowest pitch, so steps of chords
            // may lie elsewhere.
            if (bars[0].StartsWith('='))
                bars = section.Lines.ToDictionary(line => line.Part.Name, line => line.Bars).In(bars[0][1..].Trim());
            // A part has one line in a section: telling it again replaces the old one, which is
            // how a copied section is varied.
            section.Lines.RemoveAll(line => line.Part == part);
            section.Lines.Add((part, faults.At, bars));
        }
        sections[current] = section with { Bars = Math.Max(section.Bars, bars.Length) };
    }

    void Play()
    {
        foreach (var section in form ?? [.. sections.Values]) Play(section);
        // The bars have moved the place of faults to their own lines; this fault concerns the
        // whole piece.
        faults.At = from;
        if (Parts.TrueForAll(part => part.Notes.Count == 0)) faults.Add("nobody plays in this piece");
    }

    // Shorter lines are repeated until the section is over.
    void Play(Section section)
    {
        // Length moves on after all parts have played the bar, so they begin it together. Lines
        // and chords repeat independently: in bar 5, counted from 0, a line of two bars plays its
        // second and chords of four bars give theirs for bar 1. Tell refuses lines without bars,
        // so the remainder is defined.
        for (var bar = 0; bar < section.Bars; bar++, Length += Beats)
            foreach (var (part, from, bars) in section.Lines)
            {
                faults.At = from;
                faults.Of(() => Bar(part, Words(bars[bar % bars.Length]),
                    section.Chords.Length == 0 ? [] : section.Chords[bar % section.Chords.Length]));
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
                // Every note that ends where this step begins is lengthened, so a whole chord is
                // held. Times count from the beginning of the piece, so this works across bars,
                // too; after "-" nothing ends here and the silence goes on.
                for (var n = part.Notes.Count - 1;
                    n >= 0 && MathF.Abs(part.Notes[n].At + part.Notes[n].Length - Length - i * step) < .01f; n--)
                    part.Notes[n] = part.Notes[n] with { Length = part.Notes[n].Length + step };
                continue;
            }
            // Without a mark, the first word is stressed most and the one exactly in the middle a
            // little: of four words .8, .68, .75, .68.
            var loudness = words[i][^1] switch
                { '!' => 1f, '?' => .45f, _ => i == 0 ? .8f : i * 2 == words.Length ? .75f : .68f };
            var word = words[i].TrimEnd('!', '?');
            // The chords share the bar evenly, rounded down to words: with two chords and eight
            // words, the first four get the first chord.
            var chord = chords.Length == 0 ? null : chords[i * chords.Length / words.Length];
            foreach (var pitch in Pitches(part, word, chord)) part.Notes.Add(new(Length + i * step, step, pitch, loudness));
        }
    }

    /// <summary>
    /// Notes of one word sound together. For drums each letter is a blow and its character code
    /// serves as the pitch. Otherwise "+" joins names, steps and "*": over Cm7 from 60, "1+3" gives
    /// 60 and 63. Faults appear only while Bar goes through the result, still inside its faults.Of.
    /// </summary>
    static IEnumerable<int> Pitches(Part part, string word, Chord? chord)
    {
        if (part.Instrument.Tone == Tone.Drum)
            return word.Select(letter =>
                Drums.Has(letter) ? (int)letter : throw new FormatException($"there is no drum \"{letter}\""));
        return word.Split('+').SelectMany(one =>
            one == "*" ? (chord ?? throw new FormatException("there is no chord for \"*\"")).All(part.From)
            : char.IsDigit(one[0])
                ? [(chord ?? throw new FormatException($"there is no chord for \"{one}\""))
                    .Degree(Word.Whole(one, 1, 28), part.From)]
            : new[] { Pitch.Of(one) });
    }
}
