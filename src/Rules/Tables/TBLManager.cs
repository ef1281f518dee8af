namespace Nivra.Rules;

/// <summary>All tables of the game. <see cref="Init"/> loads every one; a look-up before that loads just the table it needs.</summary>
public sealed class TBLManager : Singleton<TBLManager>
{
    /// <summary>A table, and the files it is read from.</summary>
    public sealed record Entry(Type Table, Func<ITBL> Create, string[] Files);

    /// <summary>The tables in the order in which they load.</summary>
    public static readonly Entry[] Catalogue =
    [
        Of<DefaultDataTBL>("table_default_data"),
    ];

    readonly ITBL?[] tables = new ITBL?[Catalogue.Length];

    public override void Init()
    {
        Logger.N("## table manager initliaze");
        for (var slot = 0; slot < tables.Length; slot++) CreateTable(slot);
    }

    public ITBL GetTable(int slot) => tables[slot] ?? CreateTable(slot);

    /// <summary>Loads a table anew. Rows handed out from the earlier one stay as they are.</summary>
    public ITBL CreateTable(int slot)
    {
        var table = tables[slot] = Catalogue[slot].Create();
        table.LoadData(Catalogue[slot].Files);
        return table;
    }

    public static int SlotOf<T>() => Array.FindIndex(Catalogue, entry => entry.Table == typeof(T));

    static Entry Of<T>(params string[] files) where T : ITBL, new() => new(typeof(T), static () => new T(), files);
}
