using System.Text.RegularExpressions;

namespace Nivra.Content;

/// <summary>
/// Stories are written as scripts in content/stories and become the game's dialogue tables. A script's lines:
/// <code>
/// # 3303 Serin                       from here on her own lines
/// hello: Korean | English            also touch: and gift:, four of each
/// == stage 103 | Title | Title       a story: first, stage STAGE, heroine LEVEL, date FROM TO, aide AIDE STARS, day DAY, event STAGE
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

    sealed class Row
    {
        public int Kind = 1, Next, Speaker, Points, Figure, Portrait, Background;
        public int Before, BeforeToo, After;
        public string Text = "", Sound = "0", Music = "0";
        public Mood Mood;
        public bool Held, Shuffled, Picture;
        public readonly List<(int Next, string Label)> Choices = [];
    }

    [GeneratedRegex(@"^(?<who>[^:(]*?)( \((?<mood>[^)]*)\))?:\s*(?<text>.+)$")]
    private static partial Regex Spoken { get; }

    public static void Write(Tables tables, string folder)
    {
        tables.New("table_story_stage", "id,chapter,number,name,place,stage,reward,item,count");
        tables.New("table_story_event", "id,theme,number,name,place,stage,reward,item,count");
        tables.New("table_story_character", "id,heroine,affection level,name,place,reward,item,count,note,height");
        tables.New("table_story_aide", "id,aide,stars,costume,name,place,reward,item,count,note,height");
        tables.New("table_story_date", "id,name,note,heroine,level,from,to");
        tables.New("table_story_dailytalk", "id,day,name,note,open,reward,reward,reward,reward");
        foreach (var kind in (string[])["aide", "char", "date", "stage", "dailytalk", "event"])
        {
            tables.New($"table_story_string_{kind}", "id,note,note,ko,en");
            tables.New($"table_story_dialogue_{kind}", "id,story,step,note,kind,next,next,next,next,choice,choice,choice,choice,held,points,speaker,note,text,note,background,picture,video,aide,portrait,figure,before,before,after,note,note,note,sound,music,shuffled,mood");
        }
        var cast = tables.Sheet("cast").Concat(tables.Sheet("aides")).ToDictionary(h => h["en"], h => h.Int("id"));
        var directions = tables.Rows("table_story_direction").ToDictionary(r => r[1], r => int.Parse(r[0]));
        Dictionary<int, int> counts = [];
        foreach (var file in Directory.GetFiles(folder, "*.txt").Order(StringComparer.Ordinal))
            new Reader(tables, cast, directions, counts, Path.GetFileName(file)).Read(File.ReadAllLines(file));
    }

    /// <summary>The text of a heroine's line: 0 greets, 1 to 4 answer a touch, 5 to 8 a gift.</summary>
    public static int Line(int heroine, int number) => LineNames + heroine * 10 + number;

    /// <param name="counts">How many stories of a kind each heroine, companion or place has so far, over all files.</param>
    sealed class Reader(Tables tables, Dictionary<string, int> cast, Dictionary<string, int> directions, Dictionary<int, int> counts, string file)
    {
        int heroine, said, at, dress;

        InvalidDataException Wrong(string what) => new($"{file}, line {at + 1}: {what}");

        (string Korean, string English) Both(string text) =>
            text.Split(" | ") is [var korean, var english] ? (korean.Trim(), english.Trim()) : throw Wrong("not one text in each language");

        public void Read(string[] lines)
        {
            while (at < lines.Length)
                if (lines[at].StartsWith("== ")) Story(lines);
                else Own(lines[at++]);
        }

        void Own(string line)
        {
            if (line.Length == 0) return;
            if (line.StartsWith("# "))
            {
                (heroine, said) = (line.Split(' ')[1] is var id && int.TryParse(id, out var number) ? number : 0, 0);
                return;
            }
            if (heroine == 0 || Spoken.Match(line) is not { Success: true } own) throw Wrong("belongs to nobody");
            var place = own.Groups["who"].Value switch { "hello" => 0, "touch" => 1, "gift" => 5, _ => throw Wrong("hello, touch or gift") };
            if (said is 0 or 1 or 5 && said != place) throw Wrong("one hello, four touches, four gifts, in this order");
            var (korean, english) = Both(own.Groups["text"].Value);
            tables.Text("table_char_string", Line(heroine, said++), korean, english);
            if (said == OwnLines) said = 0;
        }

        void Story(string[] lines)
        {
            var head = lines[at++][3..].Split(" | ");
            if (head.Length != 3) throw Wrong("a story needs its kind and both titles");
            var words = head[0].Split(' ');
            int Number(int word) => int.Parse(words[word]);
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
                _ => throw Wrong("no such kind of story"),
            };
            var name = tables.Text($"table_story_string_{kind}", id * 1000 + 999, head[1], head[2]);
            var rows = Rows(lines);
            if (rows.Count is 0 or > LastStep + 1) throw Wrong($"{rows.Count} lines in the story before");
            var shown = rows.Find(row => row.Picture) ?? rows[^1];
            var place = shown.Background;
            switch (words[0])
            {
                case "stage":
                    tables.Add("table_story_stage", id, Number(1) / 100, Count(Number(1) / 100), name, place, Number(1), Reward.Ruby(30));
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
                    tables.Add("table_story_event", id, Number(1) / 100, Count(Number(1) / 100), name, place, Number(1), Reward.Ruby(30));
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
                if (row.Text != "") { var (korean, english) = Both(row.Text); tables.Text(texts, line, korean, english); }
                var choices = row.Choices.Select(c => { var (ko, en) = Both(c.Label); return tables.Text(texts, id * 1000 + 300 + labels++,
                    ko, en); }).ToList();
                int Next(int i) => row.Choices.Count == 0 ? i == 0 ? row.Next : 0 : i < row.Choices.Count ? row.Choices[i].Next : 0;
                int Label(int i) => i < choices.Count ? choices[i] : 0;
                var (illustration, aidePicture) = !row.Picture ? (0, 0) : kind == "aide" ? (0, id) : (id, 0);
                tables.Add($"table_story_dialogue_{kind}", line, id, step, "", row.Kind, Next(0), Next(1), Next(2), Next(3),
                    Label(0), Label(1), Label(2), Label(3), row.Held, row.Points, row.Speaker, "", row.Text == "" ? 0 : line, "",
                    row.Background, illustration, 0, aidePicture, row.Portrait, row.Figure,
                    row.Before, row.BeforeToo, row.After, "", "", "", row.Sound, row.Music, row.Shuffled, row.Mood);
            }
        }

        /// <summary>The rows up to the next story. What the stage shows stays until a line changes it.</summary>
        List<Row> Rows(string[] lines)
        {
            List<Row> rows = [];
            List<Row> open = [];       // go on with the next line
            List<Row> ends = [];       // ends of choices, waiting for the "."
            Row? choice = null;
            var (next, background, figure, earned) = (new Row(), 0, 0, 0);
            dress = 1;

            Row Put(int kind, int speaker, string text)
            {
                foreach (var row in open) row.Next = rows.Count;
                open.Clear();
                (next.Kind, next.Speaker, next.Text, next.Points) = (kind, speaker, text, earned);
                (next.Background, next.Figure) = (background, figure);
                earned = 0;
                rows.Add(next);
                var put = next;
                next = new Row();
                return put;
            }

            // Each choice leads to the row after it, which must be its own.
            void Answered()
            {
                if (choice is { Choices: [.., var last] } && last.Next == rows.Count) throw Wrong("the choice before has no answer");
            }

            for (; at < lines.Length && !lines[at].StartsWith("== ") && !lines[at].StartsWith("# "); at++)
            {
                var line = lines[at].Trim();
                if (line.Length == 0) continue;
                if (line[0] == '*') { Stage(line[1..], next, ref background, ref figure); continue; }
                if (line[0] == '?')
                {
                    choice = Put(3, 0, "");
                    choice.Shuffled = line.EndsWith("shuffled");
                    continue;
                }
                if (line[0] == '>')
                {
                    if (choice == null) throw Wrong("a choice without \"?\"");
                    Answered();
                    ends.AddRange(open);
                    open.Clear();
                    var label = line[1..].Trim();
                    if (label[0] == '+') (earned, label) = (int.Parse(label.Split(' ')[0]), label[label.IndexOf(' ')..].Trim());
                    choice.Choices.Add((rows.Count, label));
                    continue;
                }
                if (line == ".") { Answered(); open.AddRange(ends); ends.Clear(); choice = null; continue; }
                if (line[0] == '!')
                {
                    var input = Put(4, cast["Serin"] + Heroines.Names, line[1..].Trim());
                    input.Held = true;
                    open.Add(input);
                    continue;
                }
                if (Spoken.Match(line.TrimStart('+', ' ')) is not { Success: true } spoken) throw Wrong("neither a line nor a choice");
                var who = spoken.Groups["who"].Value;
                var speaker = who == "" ? 0 : Speaker(who);
                // Who has a figure stands on the stage while speaking; others are only voices.
                if (line[0] == '+') next.Portrait = speaker - Heroines.Names is > 0 and < Aides and var id ? id : throw Wrong("no heroine");
                else if (who != "") figure = Figure(who) ?? 0;
                next.Mood = MoodOf(spoken.Groups["mood"].Value);
                open.Add(Put(who == "" ? 2 : 1, speaker, spoken.Groups["text"].Value));
            }
            if (choice != null) throw Wrong("choices without their end");
            return rows;
        }

        Mood MoodOf(string word) => word == "" ? Mood.None
            : Enum.TryParse<Mood>(word, ignoreCase: true, out var mood) && Enum.IsDefined(mood) ? mood
            : throw Wrong($"no mood \"{word}\"; there are {string.Join(", ", Enum.GetNames<Mood>()[1..]).ToLowerInvariant()}");

        int Speaker(string who) => cast.TryGetValue(who, out var id) ? Heroines.Names + id
            : Voices.TryGetValue(who, out var voice) ? voice : throw Wrong($"who is {who}?");

        int? Figure(string who) => cast.TryGetValue(who, out var id) ? id * 10 + (id == heroine ? dress : 1)
            : Monsters.TryGetValue(who, out var monster) ? monster * 10 + 1 : null;

        void Stage(string words, Row row, ref int background, ref int figure)
        {
            var word = words.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            for (var i = 0; i < word.Length; i++)
                switch (word[i])
                {
                    case "bg": background = int.Parse(word[++i]); break;
                    case "picture": row.Picture = true; break;
                    case "dress": dress = int.Parse(word[++i]); break;
                    case "bgm": row.Music = word[++i]; break;
                    case "sound": row.Sound = word[++i]; break;
                    case "show": figure = Figure(word[++i]) ?? throw Wrong($"who is {word[i]}?"); break;
                    case "alone": figure = 0; break;
                    case "after": row.After = Direction(word[++i]); break;
                    case "held": row.Held = true; break;
                    default:
                        if (row.Before == 0) row.Before = Direction(word[i]);
                        else row.BeforeToo = Direction(word[i]);
                        break;
                }
        }

        int Direction(string name) => directions.TryGetValue(name, out var id) ? id : throw Wrong($"no direction \"{name}\"");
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
