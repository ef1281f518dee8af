namespace Nivra.Rules;

/// <summary>Everything that lies in the player's bag.</summary>
public sealed class ItemTBL() : AbstactReferenceContainer<ItemTBL, ItemReferenceData>(row => new(row))
{
    Dictionary<ITEM_CATEGORY, IReadOnlyList<ItemReferenceData>> byCategory = [];

    public static ItemReferenceData? GetDataIndex(int index) => I.Found.ElementAtOrDefault(index);

    public static IReadOnlyList<ItemReferenceData> GetTypeDataList(ITEM_CATEGORY type) =>
        I.byCategory.GetValueOrDefault(type, None);

    protected override void Loaded() => byCategory = Grouped(Found, item => item.MainCategory);
}

public sealed class ItemReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int NameID = row.Int(1);
    public readonly int DescID = row.Int(3);
    public readonly byte Grade = row.Byte(5);
    public readonly ITEM_CATEGORY MainCategory = (ITEM_CATEGORY)row.Int(6);

    /// <summary>
    /// Material: how many make one of the next kind. Summon ticket: 1 heroines, else aides. Equipment: stars.
    /// Time: 1 experience, 2 gold, else the items of the idle reward.
    /// </summary>
    public readonly byte SubCategory = row.Byte(7);

    /// <summary>
    /// Material: the next kind. Summon ticket: the pool. Box: the group of its contents. Present: the affection it wins.
    /// Event: the event it belongs to.
    /// </summary>
    public readonly int CategoryValue = row.Int(8);

    /// <summary>Place in the bag; 0: not shown there.</summary>
    public readonly int DisplayNo = row.Int(9);
}
