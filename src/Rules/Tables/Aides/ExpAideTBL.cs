namespace Nivra.Rules;

/// <summary>What an aide's next level costs.</summary>
public sealed class ExpAideTBL() : AbstactReferenceContainer<ExpAideTBL, ExpAideRefData>(row => new(row));

public sealed class ExpAideRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int costGold = row.Int(1);

    /// <summary>By element, fire first.</summary>
    public readonly int[] costItem_ID = row.Ints(2, 5);

    public readonly int costItem_Count = row.Int(7);
}
