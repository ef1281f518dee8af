namespace Nivra.Rules;

/// <summary>The gifts that a heroine likes best.</summary>
public sealed class GiftTBL() : AbstactReferenceContainer<GiftTBL, GiftReferenceData>(row => new(row))
{
    Dictionary<int, int[]> fans = [];

    /// <summary>The heroines who like an item best.</summary>
    public static IReadOnlyList<int> GetGiftPreferList(int item) => I.fans.GetValueOrDefault(item, []);

    /// <summary>How much closer a present brings a heroine: twice as much if it is one that she likes best.</summary>
    public static int WorthOf(int present, int heroine) =>
        (ItemTBL.GetData(present)?.CategoryValue ?? 0) * (GetData(heroine)?.prefer_ID.Contains(present) == true ? 2 : 1);

    protected override void Loaded() => fans =
        (from heroine in Rows from item in heroine.prefer_ID group heroine.ReferenceID by item)
        .ToDictionary(heroines => heroines.Key, heroines => heroines.ToArray());
}

public sealed class GiftReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int[] prefer_ID = row.Ints(2, 4, step: 2);
}
