namespace Nivra.Rules;

public interface ITBL
{
    /// <summary>Reads the files in their order. Those that don't exist are left out.</summary>
    void LoadData(IEnumerable<string> files);
}

/// <summary>
/// A table: its rows in the order of the file, and the same ones by the number in their first cell, where the first row
/// of a number wins.
/// </summary>
/// <param name="read">Makes a row of the cells.</param>
/// <param name="group">By what number else the rows are looked up, many to one.</param>
/// <param name="guard">What the log says of a bad row, which is then left out. Without it a bad row ends the table.</param>
/// <param name="keepsHalfRows">A bad row stays with the cells before the bad one.</param>
/// <param name="unique">A repeated number makes a row bad.</param>
public abstract class AbstactReferenceContainer<TTable, TRow>(
    Func<TableRow, TRow> read, Func<TRow, int>? group = null,
    string? guard = null, bool keepsHalfRows = false, bool unique = false) : ITBL
    where TTable : AbstactReferenceContainer<TTable, TRow>, new()
    where TRow : class
{
    /// <summary>What the log says of a bad row where a table has no words of its own.</summary>
    protected const string BadRow = "## Table Load Failed, num=";

    protected static readonly List<TRow> None = [];

    static readonly int slot = TBLManager.SlotOf<TTable>();
    readonly Dictionary<int, TRow> byId = [];

    protected static TTable I => (TTable)TBLManager.I.GetTable(slot);

    /// <summary>Reads the files of the table again.</summary>
    public static void Load() => TBLManager.I.CreateTable(slot);

    public static TRow? GetData(int id) => I.Find(id);

    /// <summary>Every row in the order of the file, repeated numbers included.</summary>
    public static List<TRow> All => I.Rows;

    protected TRow? Find(int id) => byId.GetValueOrDefault(id);

    protected List<TRow> Rows { get; } = [];

    /// <summary>The number of the last row, which need not be the largest.</summary>
    protected int LastId { get; private set; }

    /// <summary>The rows that can be found by number, in the order of the file.</summary>
    protected Dictionary<int, TRow>.ValueCollection Found => byId.Values;

    /// <summary>The groups in the order of their first rows.</summary>
    protected Dictionary<int, List<TRow>> Groups { get; } = [];

    protected List<TRow>? Group(int key) => Groups.GetValueOrDefault(key);

    public void LoadData(IEnumerable<string> files)
    {
        foreach (var file in files)
        {
            if (World.Table(file) is not { } bytes) continue;
            var lines = bytes.AsSpan().Count((byte)'\n');
            Rows.EnsureCapacity(Rows.Count + lines);
            byId.EnsureCapacity(byId.Count + lines);
            using var row = new TableRow(file, bytes);
            while (row.Next())
            {
                var data = read(row);
                if (row.Sound || keepsHalfRows) Store(data, row);
                if (row.Sound) continue;
                Logger.E($"{guard ?? BadRow}{LastId}, {row.Fault}");
                if (guard is null) return;
            }
        }
    }

    protected virtual void Store(TRow data, TableRow row)
    {
        var id = row.Id;
        var isFirst = byId.TryAdd(id, data);
        if (unique && !isFirst)
        {
            row.Refuse(0);
            return;
        }
        Rows.Add(data);
        LastId = id;
        if (group is null) return;
        var key = group(data);
        if (!Groups.TryGetValue(key, out var members)) Groups.Add(key, members = []);
        members.Add(data);
    }
}
