using System.Text.RegularExpressions;

namespace Nivra.Content;

/// <summary>
/// Stories are written as scripts in content/stories and become the game's dialogue tables. A script's lines:
/// <code>
/// # 3303 Serin                       from here on her own lines
/// hello: Korean | English            also touch: and gift:, four of each
/// == stage 103 | Title | Title       a story: first, stage STAGE, heroine LEVEL, date FROM TO, aide AIDE STARS, day DAY,
///                                    event STAGE
/// * bg 3 bgm snd_bgm_main fade_in    sets the stage for the next line: place, music, sounds, directions by name
/// * picture                          the next line shows the story's picture (art/montages.txt); else the last one does
/// * dress 2                          from here on she wears her second costume
/// * show Wolf                        puts somebody on the stage who doesn't speak; "alone" empties it
/// : narration | narration
/// Serin: spoken | spoken
/// Serin (sad): spoken | spoken       with a <see cref="Mood"/>, which stays on her face until somebody speaks again
/// + Serin: spoken | spoken           her portrait looks in, and whoever is on the stage stays
/// ! spoken | spoken                  the player writes a name here
/// ?                                  choices, each with what follows from it; "? shuffled" mixes them
/// > +20 label | label                the number is the affection it earns
/// .                                  all choices go on here
/// </code>
/// </summary>
static partial class Scripts
{
    const int LineNames = 1900000, LastStep = 255;

    /// <summary>Texts that name the kinds of pictures follow it.</summary>
    const int GalleryNames = 113421;

    /// <summary>Heroines have shorter numbers than this, aides longer ones.</summary>
    const int Aides = 10000;

    /// <summary>Pixels by which an aide's face lies lower in its picture than a heroine's.</summary>
    const int AideFace = 300;

    /// <summary>Lines that a heroine has ready: a greeting, four for a touch, four for a gift.</summary>
    const int OwnLines = 9;

    const int MostChoices = 4;

    sealed class Row
    {
        public int Kind = 1, Next, Speaker, Points, Figure, Portrait, Background;
        public int Before, BeforeToo, After;
        public string Sound = "0", Music = "0";
        public (string Korean, string English)? Text;
        public Mood Mood;
        public bool Held, Shuffled, Picture;
        public Line? From;
        public readonly List<(int Next, (string Korean, string English) Label, Line? From)> Choices = [];
    }

    [GeneratedRegex(@"^(?<who>[^:(]*?)( \((?<mood>[^)]*)\))?:\s*(?<text>.+)$")]
    private static partial Regex Spoken { get; }

    public static void Write(Tables tables, string folder)
    {
        tables.New("table_story_stage", "id,chapter,number,name,place,stage,reward,item,count");
        tables.New("table_story_event", "id,theme,number,name,place,event stage,reward,item,count");
        tables.New("table_story_character", "id,heroine,affection level,name,place,reward,item,count,note,height");
        tables.New("table_story_aide", "id,aide,stars,costume,name,place,reward,item,count,note,height");
        tables.New("table_story_date", "id,name,note,heroine,level,from,to");
        tables.New("table_story_dailytalk", "id,day,name,note,open,reward,reward,reward,reward");
        foreach (var kind in (string[])["aide", "char", "date", "stage", "dailytalk", "event"])
        {
            tables.New($"table_story_string_{kind}", "id,note,note,ko,en");
            tables.New($"table_story_dialogue_{kind}", "id,story,step,note,kind,next,next,next,next," +
                "choice,choice,choice,choice,held,points,speaker,note,text,note,background,picture,video,aide picture," +
                "portrait,figure,before,before,after,note,note,note,sound,music,shuffled,mood");
        }
        var cast = SheetRow.By("en", tables.Sheet("cast").Concat(tables.Sheet("aides")))
            .ToDictionary(card => card.Key, card => card.Value.Int("id"));
        var directions = tables.Sheet("tables/table_story_direction", by: "name")
            .ToDictionary(direction => direction.Key, direction => direction.Value.Int("id"));
        Dictionary<int, int> counts = [];
        foreach (var file in Directory.GetFiles(folder, "*.txt").Order(StringComparer.Ordinal))
            tables.Faults.Of(() => new Reader(tables, cast, directions, counts, Line.Read(file)).Read());
    }

    /// <summary>The text of a heroine's line: 0 greets, 1 to 4 answer a touch, 5 to 8 a gift.</summary>
    public static int LineOf(int heroine, int number) => LineNames + heroine * 10 + number;

    /// <param name="counts">How many stories of a kind each heroine, companion or place has so far, over all files.</param>
    sealed class Reader(
        Tables tables, Dictionary<string, int> cast, Dictionary<string, int> directions, Dictionary<int, int> counts,
        Line[] lines)
    {
        readonly Dictionary<string, int> speakers =
            cast.Select(card => KeyValuePair.Create(card.Key, Heroines.Names + card.Value)).Concat(Voices).ToDictionary();

        int heroine, at, dress;

        Faults Faults => tables.Faults;

        static FormatException Wrong(string what) => new(what);

        (string Korean, string English) Both(string text) => Faults.Of(() => text.Split(" | ") is [var korean, var english]
            ? (korean.Trim(), english.Trim()) : throw Wrong("\"Korean | English\" is needed here, a text in each language"));

        string Take()
        {
            Faults.At = lines[at];
            return lines[at++].Text.Trim();
        }

        bool Ends => at == lines.Length || lines[at].Text.StartsWith("== ") || lines[at].Text.StartsWith("# ");

        public void Read()
        {
            while (at < lines.Length)
                if (Take() is var line && line.StartsWith("== ")) Story(line[3..]);
                else if (line.StartsWith("# ")) Own(line.Split(' ')[1]);
                else if (line != "") throw Wrong("this belongs to nobody");
        }

        /// <summary>What a heroine has ready, if it stands here.</summary>
        void Own(string id)
        {
            heroine = Word.Whole(id);
            if (!cast.ContainsValue(heroine)) throw Wrong($"nobody has the number {id}");
            for (var said = 0; !Ends;)
            {
                if (Take() is var line && line == "") continue;
                var due = said switch { 0 => "hello", < 5 => "touch", _ => "gift" };
                if (said == OwnLines || Spoken.Match(line) is not { Success: true } own || own.Groups["who"].Value != due)
                    throw Wrong("\"hello:\" stands here once, then \"touch:\" and \"gift:\" four times each");
                var (korean, english) = Both(own.Groups["text"].Value);
                tables.Text("table_char_string", LineOf(heroine, said++), korean, english);
                if (Ends && said < OwnLines) throw Wrong($"{OwnLines} lines are needed here, and these are {said}");
            }
        }

        void Story(string title)
        {
            var (start, head) = (Faults.At, title.Split(" | "));
            if (head.Length != 3) throw Wrong("a story needs its kind and both titles");
            var words = head[0].Split(' ');
            int Number(int word) => Word.Whole(words.ElementAtOrDefault(word)
                ?? throw Wrong($"a number is missing behind \"{words[^1]}\""));
            int Count(int key) => counts[key] = counts.GetValueOrDefault(key) + 1;

            var (id, kind) = words[0] switch
            {
                "first" => (101000, "stage"),
                "stage" => (101000 + Number(1), "stage"),
                "heroine" => (heroine * 100 + Count(heroine), "char"),
                "date" => (heroine * 100 + 50 + Count(heroine + 50000), "date"),
                "aide" => (Number(1) * 100 + Count(Number(1)), "aide"),
                "day" => (700000 + Number(1), "dailytalk"),
                "event" => (800000 + Number(1), "event"),
                _ => throw Word.Unknown(words[0], ["first", "stage", "heroine", "date", "aide", "day", "event"]),
            };
            if (Count(id) > 1) throw Wrong("there is such a story already");
            var name = tables.Text($"table_story_string_{kind}", id * 1000 + 999, head[1], head[2]);
            var rows = Rows();
            Faults.At = start;
            if (rows.Count is 0 or > LastStep + 1) throw Wrong($"this story has {rows.Count} lines; there can be {LastStep + 1}");
            var shown = rows.Find(row => row.Picture) ?? rows[^1];
            var place = shown.Background;
            switch (words[0])
            {
                case "stage":
                    tables.Add("table_story_stage", id, Number(1) / 100, Count(Number(1) / 100), name, place, Number(1),
                        Reward.Ruby(30));
                    tables.Name($"story_stage_list_{id}", $"story_illust_{id}");
                    Picture(4);
                    break;
                case "heroine":
                    tables.Add("table_story_character", id, heroine, Number(1), name, place, Reward.Ruby(50), "", 0);
                    Picture(2);
                    break;
                case "date":
                    // The answers are what a date is for: a skip leads to them.
                    foreach (var question in rows.Where(row => row.Kind == 3)) question.Held = true;
                    tables.Add("table_story_date", id, name, "", heroine, 1, Number(1), Number(2));
                    break;
                case "aide":
                    tables.Add("table_story_aide", id, Number(1), Number(2), 0, name, place, Reward.Ruby(30), "", AideFace);
                    Picture(3);
                    break;
                case "day":
                    tables.Add("table_story_dailytalk", id, Number(1), name, "", "2025-01-01 00:00:00", 1, 2, 3, 4);
                    break;
                case "event":
                    tables.Add("table_story_event", id, Number(1) / 100, Count(Number(1) / 100), name, place, Number(1),
                        Reward.Ruby(30));
                    Picture(4);
                    break;
            }

            // Who has watched a story may hang its picture in the lobby.
            void Picture(int gallery)
            {
                tables.Add("table_illust_bg", id, gallery, id, "", id, 0, GalleryNames + gallery, 1);
                shown.Picture = true;
            }

            var labels = 0;
            for (var step = 0; step < rows.Count; step++)
            {
                var (row, line) = (rows[step], id * 1000 + step);
                var texts = $"table_story_string_{kind}";
                var choices = row.Choices.ConvertAll(choice =>
                {
                    Faults.At = choice.From;
                    return tables.Text(texts, id * 1000 + 300 + labels++, choice.Label.Korean, choice.Label.English);
                });
                Faults.At = row.From;
                if (row.Text is var (korean, english)) tables.Text(texts, line, korean, english);
                int Next(int i) => row.Choices.Count == 0 ? i == 0 ? row.Next : 0
                    : i < row.Choices.Count ? row.Choices[i].Next : 0;
                int Label(int i) => i < choices.Count ? choices[i] : 0;
                var (illustration, aidePicture) = !row.Picture ? (0, 0) : kind == "aide" ? (0, id) : (id, 0);
                tables.Add($"table_story_dialogue_{kind}", line, id, step, "", row.Kind, Next(0), Next(1), Next(2), Next(3),
                    Label(0), Label(1), Label(2), Label(3), row.Held, row.Points, row.Speaker, "",
                    row.Text == null ? 0 : line, "", row.Background, illustration, 0, aidePicture, row.Portrait, row.Figure,
                    row.Before, row.BeforeToo, row.After, "", "", "", row.Sound, row.Music, row.Shuffled, row.Mood);
            }
        }

        /// <summary>The rows up to the next story. What the stage shows stays until a line changes it.</summary>
        List<Row> Rows()
        {
            List<Row> rows = [];
            List<Row> open = [];       // go on with the next line
            List<Row> ends = [];       // ends of choices, waiting for the "."
            Row? choice = null;
            var (next, background, figure, earned) = (new Row(), 0, 0, 0);
            dress = 1;

            Row Put(int kind, int speaker, string? text = null)
            {
                foreach (var row in open) row.Next = rows.Count;
                open.Clear();
                (next.Kind, next.Speaker, next.Text, next.Points) = (kind, speaker, text == null ? null : Both(text), earned);
                (next.Background, next.Figure, next.From) = (background, figure, Faults.At);
                earned = 0;
                rows.Add(next);
                var put = next;
                next = new Row();
                return put;
            }

            // Each choice leads to the row after it, which must be its own.
            void Answered()
            {
                if (choice is not { Choices: [.., var last] } || last.Next < rows.Count) return;
                Faults.At = last.From;
                throw Wrong("nothing follows from this choice");
            }

            while (!Ends)
            {
                if (Take() is var line && line == "") continue;
                if (line[0] == '*') { Faults.Of(() => Stage(line[1..], next, ref background, ref figure)); continue; }
                if (line[0] == '?')
                {
                    choice = Put(3, 0);
                    choice.Shuffled = line[1..].Trim() switch
                    {
                        "" => false,
                        "shuffled" => true,
                        var word => throw Word.Unknown(word, ["shuffled"]),
                    };
                    continue;
                }
                if (line[0] == '>')
                {
                    if (choice == null) throw Wrong("a choice without \"?\"");
                    if (choice.Choices.Count == MostChoices) throw Wrong($"a question has no more than {MostChoices} choices");
                    Answered();
                    ends.AddRange(open);
                    open.Clear();
                    var label = line[1..].Trim();
                    if (label.Split(' ')[0] is ['+', ..] points)
                        (earned, label) = (Word.Whole(points), label[points.Length..].Trim());
                    choice.Choices.Add((rows.Count, Both(label), Faults.At));
                    continue;
                }
                if (line == ".") { Answered(); open.AddRange(ends); ends.Clear(); choice = null; continue; }
                if (line[0] == '!')
                {
                    var input = Put(4, cast.In("Serin") + Heroines.Names, line[1..].Trim());
                    input.Held = true;
                    open.Add(input);
                    continue;
                }
                if (Spoken.Match(line.TrimStart('+', ' ')) is not { Success: true } spoken)
                    throw Wrong("neither a line such as \"Serin (happy): Korean | English\" nor a choice");
                var who = spoken.Groups["who"].Value;
                var speaker = who == "" ? 0 : Faults.Of(() => speakers.In(who));
                // Who has a figure stands on the stage while speaking; others are only voices.
                if (line[0] == '+')
                    next.Portrait = speaker - Heroines.Names is > 0 and < Aides and var id ? id
                        : throw Wrong($"{who} is no heroine");
                else if (who != "") figure = Figure(who) ?? 0;
                if (spoken.Groups["mood"].Value is not "" and var mood) next.Mood = Faults.Of(() => Word.Member<Mood>(mood));
                open.Add(Put(who == "" ? 2 : 1, speaker, spoken.Groups["text"].Value));
            }
            if (choice == null) return rows;
            Faults.At = choice.From;
            throw Wrong("these choices need a line \".\" at their end");
        }

        int? Figure(string who) => cast.TryGetValue(who, out var id) ? id * 10 + (id == heroine ? dress : 1)
            : Monsters.TryGetValue(who, out var monster) ? monster * 10 + 1 : null;

        void Stage(string text, Row row, ref int background, ref int figure)
        {
            var words = new Queue<string>(text.Split(' ', StringSplitOptions.RemoveEmptyEntries));
            while (words.TryDequeue(out var word))
                switch (word)
                {
                    case "bg":
                        background = Word.Whole(After(word));
                        tables.Media.In($"story_bg_{background}");
                        break;
                    case "picture": row.Picture = true; break;
                    case "dress": dress = Word.Whole(After(word)); break;
                    case "bgm": row.Music = Heard(After(word)); break;
                    case "sound": row.Sound = Heard(After(word)); break;
                    case "show":
                        var who = After(word);
                        figure = Figure(who) ?? throw Word.Unknown(who, cast.Keys.Concat(Monsters.Keys));
                        break;
                    case "alone": figure = 0; break;
                    case "after": row.After = directions.In(After(word)); break;
                    case "held": row.Held = true; break;
                    default:
                        if (row.Before == 0) row.Before = directions.In(word);
                        else row.BeforeToo = directions.In(word);
                        break;
                }

            string Heard(string sound) => tables.Media.In(sound) != null ? sound : "";
            string After(string word) => words.TryDequeue(out var next) ? next
                : throw Wrong($"something is missing behind \"{word}\"");
        }
    }

    /// <summary>The monsters that have a part in a story.</summary>
    static readonly Dictionary<string, int> Monsters = new()
    {
        ["Slime"] = 30012, ["Hare"] = 30093, ["Bell"] = 30512, ["Voice"] = 30523, ["Dragon"] = 30531, ["Wolf"] = 30542,
        ["Palace"] = 30554, ["Phoenix"] = 30563, ["Conductor"] = 30575, ["Unsigned"] = 30585,
    };

    /// <summary>Speakers who are not in the cast, by their names in the scripts.</summary>
    static readonly Dictionary<string, int> Voices = new()
    {
        ["???"] = 1090001, ["Unsigned"] = 1090002, ["Everyone"] = 1090003, ["Aide"] = 1090004, ["Slime"] = 1090005,
        ["Bell"] = 1090006, ["Dragon"] = 1090007, ["Voice"] = 1090008,
    };
}
