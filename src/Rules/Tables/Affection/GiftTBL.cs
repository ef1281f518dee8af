namespace Nivra.Rules;

/// <summary>The gifts that a heroine likes best.</summary>
public sealed class GiftTBL() : AbstactReferenceContainer<GiftTBL, GiftReferenceData>(row => new(row))
{
    /// <summary>The heroines who like an item best.</summary>
    public static List<int> GetGiftPreferList(int item) =>
        [.. from heroine in I.Rows from preferred in heroine.prefer_ID where preferred == item select heroine.ReferenceID];
}

public sealed class GiftReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int[] prefer_ID = row.Ints(2, 4, step: 2);
}
