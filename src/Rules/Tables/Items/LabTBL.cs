namespace Nivra.Rules;

/// <summary>The levels of a lab.</summary>
public abstract class LabTBL<TTable, TRow>(Func<TableRow, TRow> read) : AbstactReferenceContainer<TTable, TRow>(read)
    where TTable : LabTBL<TTable, TRow>, new()
    where TRow : LabReferenceData
{
    public static IReadOnlyList<TRow> GetData() => I.Rows;

    public static int GetDataCount() => I.Rows.Count;

    public static float[]? GetBonusStatPers(int level) => GetData(level)?.Stats;
}

/// <summary>Raises attack, defence and hit points of all cards.</summary>
public sealed class LabEnchanceTBL() : LabTBL<LabEnchanceTBL, LabEnchanceReferenceData>(row => new(row));

/// <summary>Raises gold and the two items of the idle reward.</summary>
public sealed class LabResourceTBL() : LabTBL<LabResourceTBL, LabResourceReferenceData>(row => new(row));

public abstract class LabReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);

    /// <summary>What the next level costs.</summary>
    public readonly REWARD_ITEM_TYPE CostItemType = (REWARD_ITEM_TYPE)row.Int(1);

    public readonly int CostItemID = row.Int(2);
    public readonly int CostItemCount = row.Int(3);

    /// <summary>In tenths of a percent.</summary>
    public readonly float[] Stats = row.Floats(4, 3);
}

public sealed class LabEnchanceReferenceData(TableRow row) : LabReferenceData(row);

public sealed class LabResourceReferenceData(TableRow row) : LabReferenceData(row);
