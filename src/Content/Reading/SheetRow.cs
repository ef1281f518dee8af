using System.Text.RegularExpressions;

namespace Nivra.Content;

/// <summary>
/// A row of a sheet, its cells by the name of their column. A cell that can't be read is a fault, and counts as the least
/// that it may say.
/// </summary>
sealed partial class SheetRow(Line line, string[] columns, string[] cells, Faults faults)
{
    public Line Line => line;

    public string[] Columns => columns;

    /// <summary>All of them; those that a spreadsheet program left out at the end are empty.</summary>
    public string[] Cells { get; } = [.. cells, .. Enumerable.Repeat("", Math.Max(0, columns.Length - cells.Length))];

    /// <summary>The rows below the names of the columns.</summary>
    public static SheetRow[] Read(string file, Faults faults)
    {
        if (Line.Read(file) is not [var first, _, ..] lines) throw new InvalidDataException($"{file}: there are no rows");
        var columns = Split(first.Text);
        if (columns.Length == 1) throw first.Wrong("this is a single cell; save the sheet with commas between its cells");
        if (Array.Exists(columns, name => int.TryParse(name, out _))) throw first.Wrong("the names of the columns belong here");
        var rows = new List<SheetRow>();
        var before = new Dictionary<string, Line>();
        foreach (var line in lines[1..])
        {
            var cells = Split(line.Text);
            var used = Array.FindLastIndex(cells, cell => cell != "") + 1;
            if (used == 0) continue;
            var row = new SheetRow(line, columns, cells[..Math.Min(cells.Length, columns.Length)], faults);
            if (line.Text.Count(letter => letter == '"') % 2 > 0) row.Refuse("a quotation mark stands alone");
            else if (used > columns.Length)
                row.Refuse($"{used} cells under {columns.Length} names; a text writes \";\" for a comma");
            else if (!before.TryAdd(line.Text, line)) row.Refuse($"the same stands in {before[line.Text]}");
            else row.Check();
            rows.Add(row);
        }
        return [.. rows];
    }

    /// <summary>Each row begins with what it is about, and says in both languages what it says in one.</summary>
    void Check()
    {
        Needed(columns[0]);
        for (var i = 1; i < columns.Length; i++)
            if (columns[i - 1] != columns[i] && columns[i - 1].Replace("ko", "en") == columns[i].Replace("ko", "en")
                && this[i - 1] == "" != (this[i] == ""))
                Refuse($"a text is needed in Korean and in English: {columns[i - 1]}, {columns[i]}");
    }

    /// <summary>Rows by what stands in a column, where each needs a word of its own.</summary>
    public static Dictionary<string, SheetRow> By(string column, IEnumerable<SheetRow> rows)
    {
        var found = new Dictionary<string, SheetRow>();
        foreach (var row in rows)
            if (!found.TryAdd(row.Needed(column), row))
                row.Refuse($"{column}: {row[column]} is taken by {found[row[column]].Line}");
        return found;
    }

    public string this[string column] => Array.IndexOf(columns, column) is >= 0 and var at
        ? this[at] : throw (line with { Number = 1 }).Wrong($"no column is called \"{column}\"");

    /// <summary>The cell in this place, for columns that repeat.</summary>
    public string this[int column]
    {
        get
        {
            faults.At = line;
            return Cells[column].Trim();
        }
    }

    /// <summary>Never empty.</summary>
    public string Needed(string column) =>
        Read(column, word => word is "" ? throw new FormatException("it can't be empty") : word, "?");

    /// <summary>Empty is 0.</summary>
    public int Int(string column, int least = 0, int most = int.MaxValue) =>
        Read(column, word => Word.Whole(word is "" ? "0" : word, least, most), least);

    /// <summary>The cell as a member of an enumeration.</summary>
    public T As<T>(string column) where T : struct, Enum => Read(column, Word.Member<T>, default);

    /// <summary>The same where empty is 0.</summary>
    public T AsIfAny<T>(string column) where T : struct, Enum => this[column] is "" ? default : As<T>(column);

    /// <summary>What the cell names.</summary>
    public T In<T>(string column, IReadOnlyDictionary<string, T> known) => Read(column, known.In, known.Values.First());

    /// <summary>Words with spaces between them, each read in the same way.</summary>
    public T[] Each<T>(string column, Func<string, T> read) =>
        Read(column, words => words.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(read).ToArray(), []);

    public int[] Ints(string column) => Each(column, word => Word.Whole(word));

    /// <summary>A reward such as "ITEM:100021:1".</summary>
    public Reward Reward(string column) => Read(column, Content.Reward.Of, default);

    /// <summary>The same with a column for each part.</summary>
    public Reward Reward(string kind, string id, string count)
    {
        var type = As<REWARD_ITEM_TYPE>(kind);
        return new(type, Int(id, Content.Reward.LeastId(type)), Int(count, Content.Reward.LeastCount(type)));
    }

    /// <summary>Rewards such as "RUBY:0:50 ITEM:100021:1", filled up to as many as the table has room for.</summary>
    public Reward[] Rewards(string column, int room)
    {
        Needed(column);
        var rewards = Each(column, Content.Reward.Of);
        if (rewards.Length > room) Refuse($"{column}: there is room for {room}, and these are {rewards.Length}");
        Array.Resize(ref rewards, room);
        return rewards;
    }

    public T Read<T>(string column, Func<string, T> read, T otherwise)
    {
        try { return read(this[column]); }
        catch (FormatException e)
        {
            Refuse($"{column}: {e.Message}{(cells.Length < columns.Length ? " (is a comma missing?)" : "")}");
            return otherwise;
        }
    }

    public void Refuse(string why)
    {
        faults.At = line;
        faults.Add(why);
    }

    /// <summary>
    /// Spreadsheet programs put quotes around a cell with a comma or a quote in it. The game's texts have ";" for a comma.
    /// </summary>
    static string[] Split(string text) => !text.Contains('"') ? text.Split(',')
        : [.. Cell.Matches(text).Select(cell => cell.Groups["quoted"] is { Success: true } quoted
            ? quoted.Value.Replace("\"\"", "\"").Replace(',', ';') : cell.Value)];

    [GeneratedRegex("""(?<=^|,)("(?<quoted>([^"]|"")*)"(?=,|$)|[^,]*)""")]
    private static partial Regex Cell { get; }
}
