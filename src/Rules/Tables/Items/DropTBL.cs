/*
 * Drops are read row by row and grouped by nGroupID. Once loading is done, each group becomes a
 * pool that carries its summed weight, and GetDropGroupList looks only at these pools.
 */
namespace Nivra.Rules;

/// <summary>What the idle reward may hold beside its steady part.</summary>
public sealed class DropTBL() : AbstactReferenceContainer<DropTBL, DropItemData>(
    row => new(row), group: drop => drop.nGroupID, guard: Guard.Plain)
{
    Dictionary<int, DropReferenceData> pools = [];

    public static DropReferenceData? GetDropGroupList(int group) => I.pools.GetValueOrDefault(group);

    /// <summary>
    /// Needs the finished Groups, since each total is summed once, when its pool is made.
    /// </summary>
    protected override void Loaded() =>
        pools = Groups.ToDictionary(group => group.Key, group => new DropReferenceData(group.Key, group.Value));
}

public sealed class DropItemData(TableRow row)
{
    public readonly int nID = row.Int(0);
    public readonly int nGroupID = row.Int(1);
    public readonly int nRatio = row.Int(2);
    public readonly REWARD_ITEM_TYPE ItemType = (REWARD_ITEM_TYPE)row.Int(3);
    public readonly int nItemID = row.Int(4);
    public readonly int nItemCount = row.Int(5);
}

public sealed class DropReferenceData(int group, IReadOnlyList<DropItemData> drops)
{
    public readonly int ReferenceID = group;
    /// <summary>
    /// The upper bound for a weighted pick: ratios 30 and 70 give 100. Sum throws on overflow.
    /// </summary>
    public readonly int nTotalRatio = drops.Sum(drop => drop.nRatio);
    public readonly IReadOnlyList<DropItemData> ItemList = drops;
}
