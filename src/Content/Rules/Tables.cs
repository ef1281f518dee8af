using System.Globalization;
using System.Text;

namespace Nivra.Content;

/// <summary>
/// The tables on their way into the game: what designers write in content/tables, and the rows that follow from rules.
/// </summary>
sealed class Tables
{
    /// <summary>Its rows as they load, each with the line that it was made of.</summary>
    public sealed record Table(string[] Columns)
    {
        public List<(string Text, Line? From)> Rows { get; } = [];

        public override string ToString() => string.Join('\n', [string.Join(',', Columns), .. Rows.Select(row => row.Text), ""]);
    }

    readonly SortedDictionary<string, Table> tables = [];
    readonly Dictionary<string, SheetRow[]> sheets = [];
    readonly Dictionary<string, Line> media = [];

    public Tables(string content)
    {
        foreach (var folder in (string[])["tables", "", "skills", "art"])
            foreach (var file in Directory.GetFiles(Path.Combine(content, folder), "*.csv").Order(StringComparer.Ordinal))
            {
                var name = $"{folder}/{Path.GetFileNameWithoutExtension(file)}".TrimStart('/');
                Faults.Of(() => sheets[name] = SheetRow.Read(file, Faults));
            }
        Faults.Throw();
        var pictures = Sheet("art/names").Select(row => (row[0], row.Line));
        foreach (var (name, line) in pictures.Concat(Pieces(Path.Combine(content, "sounds"))))
            if (!media.TryAdd(name, line))
            {
                Faults.At = line;
                Faults.Add($"the name {name} is taken by {media[name]}");
            }
        Faults.Throw();
        foreach (var (name, rows) in sheets.Where(sheet => sheet.Key.StartsWith("tables/")))
        {
            var table = tables[Path.GetFileName(name)] = new(rows[0].Columns);
            table.Rows.AddRange(rows.Select(row => (string.Join(',', row.Cells), (Line?)row.Line)));
        }
    }

    static IEnumerable<(string Name, Line Line)> Pieces(string folder) =>
        from file in Directory.GetFiles(folder, "*.txt").Order(StringComparer.Ordinal)
        from line in Line.Read(file)
        where line.Text.StartsWith("piece ")
        select (line.Text[6..].Trim(), line);

    public Faults Faults { get; } = new();

    public IReadOnlyDictionary<string, Table> All => tables;

    /// <summary>Names of pictures and sounds, and where they are given.</summary>
    public IReadOnlyDictionary<string, Line> Media => media;

    /// <summary>Every line of the sheets and of the tables that are written by hand.</summary>
    public IEnumerable<Line> Lines => sheets.Values.SelectMany(rows => rows).Select(row => row.Line);

    /// <summary>Lines for the index: further names of drawings.</summary>
    public List<string> Names { get; } = [];

    /// <summary>A sheet in content/ that is no table of the game, but what rules make tables from.</summary>
    public IEnumerable<SheetRow> Sheet(string name) =>
        sheets.GetValueOrDefault(name) ?? throw new InvalidDataException($"{name}.csv is missing");

    public Dictionary<string, SheetRow> Sheet(string name, string by) => SheetRow.By(by, Sheet(name));

    /// <summary>The cells of a table as it stands, without its header.</summary>
    public IEnumerable<string[]> Rows(string table) => tables[table].Rows.Select(row => row.Text.Split(','));

    /// <summary>A table that nothing is written to is still a file, with a first line.</summary>
    public void Expect(string table) => tables.TryAdd(table, new(["id"]));

    /// <summary>Starts a table that has no rows by hand.</summary>
    public void New(string table, string columns) => tables.Add(table, new(columns.Split(',')));

    /// <summary>A number for the next row of a table whose rows nobody names.</summary>
    public int Next(string table) => tables[table].Rows.Count + 1;

    /// <summary>Adds a row. Enumerations become their numbers; a <see cref="Reward"/> fills three cells.</summary>
    public void Add(string table, params ReadOnlySpan<object> cells)
    {
        var row = new StringBuilder();
        foreach (var cell in cells)
            row.Append(cell switch
            {
                Enum e => e.ToString("D"),
                bool b => b ? "1" : "0",
                IFormattable f => f.ToString(null, CultureInfo.InvariantCulture),
                var other => other,
            }).Append(',');
        tables[table].Rows.Add((row.ToString(0, row.Length - 1), Faults.At));
    }

    /// <summary>A text for players in both languages.</summary>
    public int Text(string table, int id, string korean, string english)
    {
        Add(table, id, "", "", Cell(korean), Cell(english));
        return id;
    }

    /// <summary>Lets the game find a drawing under the name that its code forms.</summary>
    public void Name(string name, string drawing) => Names.Add($"name {name} {drawing}");

    public void Write(string folder)
    {
        Faults.Throw();
        Directory.CreateDirectory(folder);
        foreach (var file in Directory.GetFiles(folder)) File.Delete(file);
        foreach (var (name, table) in tables) File.WriteAllText(Path.Combine(folder, name + ".csv"), $"{table}");
    }

    /// <summary>Commas part the cells, so texts write ";" for them.</summary>
    static string Cell(string text) => text.Replace(',', ';').Replace("\n", "/n");
}

/// <summary>A kind, an id and an amount: the three cells of every reward and price.</summary>
readonly record struct Reward(REWARD_ITEM_TYPE Type, int Id, int Count)
{
    public static readonly Reward None = default;
    public static Reward Gold(double count) => new(REWARD_ITEM_TYPE.GOLD, 0, Round(count));
    public static Reward Ruby(int count) => new(REWARD_ITEM_TYPE.RUBY, 0, count);
    public static Reward Exp(double count) => new(REWARD_ITEM_TYPE.USER_EXP, 0, Round(count));
    public static Reward Item(int id, double count = 1) => new(REWARD_ITEM_TYPE.ITEM, id, Round(count));
    public static Reward Card(int id, int pieces) => new(REWARD_ITEM_TYPE.CARD, id, pieces);
    public static Reward Aide(int id, int pieces) => new(REWARD_ITEM_TYPE.AIDE, id, pieces);

    /// <summary>A reward as sheets write it: "ITEM:100021:1".</summary>
    public static Reward Of(string text)
    {
        if (text.Split(':') is not [var word, var id, var count])
            throw new FormatException($"\"{text}\" is no reward such as ITEM:100021:1");
        var kind = Word.Member<REWARD_ITEM_TYPE>(word);
        return new(kind, Word.Whole(id, LeastId(kind)), Word.Whole(count, LeastCount(kind)));
    }

    public static int LeastId(REWARD_ITEM_TYPE kind) => Thing(kind) == null ? 0 : 1;
    public static int LeastCount(REWARD_ITEM_TYPE kind) => kind == REWARD_ITEM_TYPE.NONE ? 0 : 1;

    /// <summary>What its id is the number of.</summary>
    public static string? Thing(REWARD_ITEM_TYPE kind) => kind switch
    {
        REWARD_ITEM_TYPE.ITEM => "item",
        REWARD_ITEM_TYPE.CARD => "card",
        REWARD_ITEM_TYPE.AIDE => "aide",
        REWARD_ITEM_TYPE.NIVRA_COSTUME => "costume",
        _ => null,
    };

    /// <summary>Two leading digits: amounts that people like to read.</summary>
    static int Round(double count)
    {
        var step = Math.Pow(10, Math.Max(0, Math.Floor(Math.Log10(Math.Max(1, count))) - 1));
        return (int)(Math.Round(count / step) * step);
    }

    public override string ToString() => $"{(int)Type},{Id},{Count}";
}
