/*
 * Lists what each package group contains, one row per item.
 */
namespace Nivra.Rules;

public sealed class PackageGoodsTBL() : AbstactReferenceContainer<PackageGoodsTBL, PackageGoodsRefData>(
    row => new(row), group: goods => goods.GroupID)
{
    public static IReadOnlyList<PackageGoodsRefData>? GetList(int group) => I.Group(group);

    /// <summary>
    /// Counts rows, not pieces: a row with this ItemID and an ItemCount of 5 adds 1. An unknown
    /// group gives 0.
    /// </summary>
    public static int GetCardCount(int group, int card) => (I.Group(group) ?? None).Count(goods => goods.ItemID == card);
}

public sealed class PackageGoodsRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int GroupID = row.Int(1);
    public readonly REWARD_ITEM_TYPE ItemType = (REWARD_ITEM_TYPE)row.Int(3);
    public readonly int ItemCount = row.Int(4);
    public readonly int ItemID = row.Int(5);
}
