namespace Nivra.Rules;

/// <summary>The pools of the summons: a line for each card, a column for each pool.</summary>
public abstract class SummonPoolTBL<TTable>() : AbstactReferenceContainer<TTable, SummonCardRow>(
    row => new(row), guard: Guard.NamingEachCell with { KeepsHalfRows = true })
    where TTable : SummonPoolTBL<TTable>, new()
{
    readonly Dictionary<int, SummonDetailRefData> pools = [];

    public static SummonDetailRefData? GetSummonDetail(int pool) => I.pools.GetValueOrDefault(pool);

    /// <summary>The cards of a grade, counted from 0.</summary>
    public static IReadOnlyList<SummonDetailItem>? GetSummonDetailGrade(int pool, int grade) =>
        GetSummonDetail(pool)?.ItemList[grade];

    protected override void Store(SummonCardRow card, TableRow row)
    {
        Rows.Add(card);
        for (var i = 0; i < card.Ratios.Length; i++)
        {
            if (card.Ratios[i] <= 0) continue;
            if (!pools.TryGetValue(i + 1, out var pool)) pools.Add(i + 1, pool = new(i + 1));
            pool.Add(card.Grade - 1, new(card.CardID, card.Ratios[i]));
        }
    }
}

public sealed class SummonDetailTBL : SummonPoolTBL<SummonDetailTBL>;

public sealed class AideSummonDetailTBL : SummonPoolTBL<AideSummonDetailTBL>;

public sealed class SummonCardRow
{
    public readonly int CardID;
    public readonly int Grade;
    public readonly int[] Ratios;

    public SummonCardRow(TableRow row)
    {
        CardID = row.Int(1);
        Grade = row.Int(3);
        if (Grade is < 1 or > 4) row.Refuse(3);
        Ratios = row.Ints(4, Math.Max(0, row.Count - 4));
    }
}

/// <summary>A card in a pool, and its weight among those of its grade.</summary>
public sealed record SummonDetailItem(int nCardID, int nRatio);

public sealed class SummonDetailRefData(int pool)
{
    public readonly int ReferenceID = pool;
    public readonly int[] TotalRatio = new int[4];
    readonly List<SummonDetailItem>[] items = [[], [], [], []];

    /// <summary>By grade, counted from 0.</summary>
    public IReadOnlyList<IReadOnlyList<SummonDetailItem>> ItemList => items;

    internal void Add(int grade, SummonDetailItem item)
    {
        TotalRatio[grade] += item.nRatio;
        items[grade].Add(item);
    }
}
