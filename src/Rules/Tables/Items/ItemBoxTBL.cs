/*
 * Box contents are grouped by DropGroup, the number that a box refers to. No total is kept, so a
 * chance is Ratio over the sum of its list: 1 beside 3 is a quarter.
 */
namespace Nivra.Rules;

/// <summary>What boxes hold, and how likely each thing is.</summary>
public sealed class ItemBoxTBL() : AbstactReferenceContainer<ItemBoxTBL, ItemBoxReferenceData>(
    row => new(row), group: entry => entry.DropGroup, unique: true)
{
    /// <summary>
    /// None for an unknown group, never null.
    /// </summary>
    public static IReadOnlyList<ItemBoxReferenceData> GetItemBoxGroupList(int group) => I.Group(group) ?? None;
}

public sealed class ItemBoxReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int DropGroup = row.Int(1);

    /// <summary>Weight inside the group.</summary>
    public readonly int Ratio = row.Int(2);

    public readonly REWARD_ITEM_TYPE ItemType = (REWARD_ITEM_TYPE)row.Int(3);
    public readonly int ItemID = row.Int(4);
    public readonly int ItemCount = row.Int(5);
    public readonly string Desc = row.Text(6);
}
