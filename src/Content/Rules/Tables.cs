using System.Globalization;
using System.Text;

namespace Nivra.Content;

/// <summary>
/// The tables on their way into the game: what designers write in content/tables, and the rows that follow from rules.
/// </summary>
sealed class Tables
{
    readonly string content;
    readonly SortedDictionary<string, StringBuilder> files = [];
    readonly Dictionary<string, int> rows = [];

    public Tables(string content)
    {
        this.content = content;
        foreach (var file in Directory.GetFiles(Path.Combine(content, "tables"), "*.csv"))
            files[Path.GetFileNameWithoutExtension(file)] = new StringBuilder(string.Join('\n', File.ReadLines(file)).TrimEnd()).Append('\n');
    }

    /// <summary>Lines for the index: further names of drawings.</summary>
    public List<string> Names { get; } = [];

    /// <summary>A sheet in content/ that is no table of the game, but what rules make tables from.</summary>
    public IEnumerable<SheetRow> Sheet(string name)
    {
        var lines = File.ReadAllLines(Path.Combine(content, name + ".csv"));
        var columns = lines[0].Split(',');
        return lines.Skip(1).Select(line => new SheetRow(name, columns, line.Split(',')));
    }

    /// <summary>The cells of a table as it stands, without its header.</summary>
    public IEnumerable<string[]> Rows(string table) =>
        files[table].ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1).Select(row => row.Split(','));

    /// <summary>A table that nothing is written to is still a file, with a first line.</summary>
    public void Expect(string table) => files.TryAdd(table, new StringBuilder("id\n"));

    /// <summary>Starts a table that has no rows by hand.</summary>
    public void New(string table, string columns) => files.Add(table, new StringBuilder(columns).Append('\n'));

    /// <summary>A number for the next row of a table whose rows nobody names.</summary>
    public int Next(string table) => rows.GetValueOrDefault(table) + 1;

    /// <summary>Adds a row. Enumerations become their numbers; a <see cref="Reward"/> fills three cells.</summary>
    public void Add(string table, params ReadOnlySpan<object> cells)
    {
        var row = files[table];
        for (var i = 0; i < cells.Length; i++)
        {
            if (i > 0) row.Append(',');
            row.Append(cells[i] switch
            {
                Enum e => e.ToString("D"),
                bool b => b ? "1" : "0",
                IFormattable f => f.ToString(null, CultureInfo.InvariantCulture),
                var other => other,
            });
        }
        row.Append('\n');
        rows[table] = Next(table);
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
        Directory.CreateDirectory(folder);
        foreach (var file in Directory.GetFiles(folder)) File.Delete(file);
        foreach (var (name, text) in files)
        {
            Check(name, text.ToString().Split('\n'));
            File.WriteAllText(Path.Combine(folder, name + ".csv"), text.ToString());
        }
    }

    /// <summary>A cell too many or too few shifts all that follow, and the game would read nonsense.</summary>
    static void Check(string table, string[] lines)
    {
        var width = lines[0].Count(',');
        if (lines.Skip(1).FirstOrDefault(line => line != "" && line.Count(',') != width) is { } odd)
            throw new InvalidDataException($"{table}.csv: not as wide as its first line: {odd}");
    }

    /// <summary>Commas part the cells, so texts write ";" for them.</summary>
    static string Cell(string text) => text.Replace(',', ';').Replace("\n", "/n");
}

/// <summary>A row of a sheet, its cells by the name of their column.</summary>
sealed class SheetRow(string sheet, string[] columns, string[] cells)
{
    public string this[string column] =>
        Array.IndexOf(columns, column) is var at and >= 0 && at < cells.Length
            ? cells[at]
            : throw new InvalidDataException($"{sheet}.csv: no \"{column}\" in the row {string.Join(',', cells)}");

    /// <summary>The cell in this place, for columns that repeat.</summary>
    public string this[int column] => cells[column];

    public int Int(string column) => this[column] is "" ? 0 : int.Parse(this[column], CultureInfo.InvariantCulture);

    /// <summary>The cell as a member of an enumeration, written by name or number; empty is 0.</summary>
    public T As<T>(string column) where T : struct, Enum => this[column] is "" ? default : Enum.Parse<T>(this[column]);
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

    /// <summary>Rewards as sheets write them: "RUBY:0:50 ITEM:100021:1", filled up to as many as the table has room for.</summary>
    public static Reward[] List(string text, int room)
    {
        var rewards = text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(one => one.Split(':'))
            .Select(one => new Reward(Enum.Parse<REWARD_ITEM_TYPE>(one[0]), int.Parse(one[1]), int.Parse(one[2]))).ToArray();
        if (rewards.Length > room) throw new InvalidDataException($"\"{text}\" is more than {room}");
        return [.. rewards, .. new Reward[room - rewards.Length]];
    }

    /// <summary>Two leading digits: amounts that people like to read.</summary>
    static int Round(double count)
    {
        var step = Math.Pow(10, Math.Max(0, Math.Floor(Math.Log10(Math.Max(1, count))) - 1));
        return (int)(Math.Round(count / step) * step);
    }

    public override string ToString() => $"{(int)Type},{Id},{Count}";
}
