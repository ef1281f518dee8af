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
/// <param name="order">By what the rows of a group are sorted; without it they stand as in the file.</param>
/// <param name="guard">What becomes of a bad row. Without one it ends the table.</param>
/// <param name="unique">A repeated number makes a row bad.</param>
public abstract class AbstactReferenceContainer<TTable, TRow>(
    Func<TableRow, TRow> read, Func<TRow, int>? group = null, Func<TRow, int>? order = null,
    Guard? guard = null, bool unique = false) : ITBL
    where TTable : AbstactReferenceContainer<TTable, TRow>, new()
    where TRow : class
{
    protected static readonly IReadOnlyList<TRow> None = [];

    static readonly TABLELIST_TYPE slot = TBLManager.SlotOf<TTable>();
    readonly Dictionary<int, TRow> byId = [];

    protected static TTable I => (TTable)TBLManager.I.GetTable(slot);

    /// <summary>Reads the files of the table again.</summary>
    public static void Load() => TBLManager.I.CreateTable(slot);

    public static TRow? GetData(int id) => I.Find(id);

    /// <summary>Every row in the order of the file, repeated numbers included.</summary>
    public static IReadOnlyList<TRow> All => I.Rows;

    protected TRow? Find(int id) => byId.GetValueOrDefault(id);

    protected List<TRow> Rows { get; } = [];

    /// <summary>The number of the last row, which need not be the largest.</summary>
    protected int LastId { get; private set; }

    /// <summary>The rows that can be found by number, in the order of the file.</summary>
    protected Dictionary<int, TRow>.ValueCollection Found => byId.Values;

    /// <summary>The groups in the order of their first rows.</summary>
    protected Dictionary<int, IReadOnlyList<TRow>> Groups { get; private set; } = [];

    protected IReadOnlyList<TRow>? Group(int key) => Groups.GetValueOrDefault(key);

    public void LoadData(IEnumerable<string> files)
    {
        foreach (var file in files)
            if (World.Table(file) is { } bytes && !Read(file, bytes)) break;
        if (group is not null) Groups = Grouped(Rows, group, order);
        Loaded();
    }

    /// <summary>False when a bad row has ended the table.</summary>
    bool Read(string file, byte[] bytes)
    {
        var lines = bytes.AsSpan().Count((byte)'\n');
        Rows.EnsureCapacity(Rows.Count + lines);
        byId.EnsureCapacity(byId.Count + lines);
        var rule = guard ?? Guard.None;
        using var row = new TableRow(file, bytes);
        while (row.Next())
        {
            var data = read(row);
            if (row.Sound || rule.KeepsHalfRows) Store(data, row);
            if (row.Sound) continue;
            foreach (var line in rule.Lines(row, LastId)) Logger.E(line);
            if (rule.EndsTable) return false;
        }
        return true;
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
    }

    /// <summary>All rows are there: the moment for further groupings, so that no look-up has to search or sort.</summary>
    protected virtual void Loaded() { }

    /// <summary>The groups in the order of their first members.</summary>
    protected static Dictionary<TKey, IReadOnlyList<T>> Grouped<TKey, T>(
        IEnumerable<T> all, Func<T, TKey> key, Func<T, int>? order = null) where TKey : notnull =>
        all.GroupBy(key).ToDictionary(members => members.Key,
            IReadOnlyList<T> (members) => order is null ? members.ToArray() : members.OrderBy(order).ToArray());
}
