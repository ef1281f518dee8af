namespace Nivra.Rules;

/// <summary>What an aide's next level costs.</summary>
public sealed class ExpAideTBL() : AbstactReferenceContainer<ExpAideTBL, ExpAideRefData>(row => new(row))
{
    /// <summary>All levels between the two, the target's own row not included; nothing beyond the last one.</summary>
    public static Price? Cost(int from, int target, PROPERTY element)
    {
        var price = new Price();
        for (var level = from; level < target; level++)
        {
            if (GetData(level) is not { } row) return null;
            price.Add(row.costGold, row.costItem_ID[(int)element - 1], row.costItem_Count);
        }
        return price;
    }
}

public sealed class ExpAideRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int costGold = row.Int(1);

    /// <summary>By element, fire first.</summary>
    public readonly int[] costItem_ID = row.Ints(2, 5);

    public readonly int costItem_Count = row.Int(7);
}
