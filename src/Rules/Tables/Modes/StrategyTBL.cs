namespace Nivra.Rules;

/// <summary>Whom the decks meet in strategy battles.</summary>
public sealed class StrategyTBL() : AbstactReferenceContainer<StrategyTBL, StrategyReferenceData>(row => new(row))
{
    /// <summary>The last row where there is none with the id.</summary>
    public static new StrategyReferenceData? GetData(int id) => I.Find(id) ?? I.Find(I.LastId);
}

public sealed class StrategyReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int[] MonsterSet = row.Ints(2, 3);

    /// <summary>How many decks fight on each side.</summary>
    public int MaxSetCount => MonsterSet.Count(set => set > 0);
}
