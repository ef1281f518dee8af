/*
 * Holds the arena battle counts and their rewards, served in file order.
 */
namespace Nivra.Rules;

/// <summary>Rewards for the number of arena battles.</summary>
public sealed class ArenaCountTBL() : AbstactReferenceContainer<ArenaCountTBL, ArenaCountReferenceData>(row => new(row))
{
    public static IReadOnlyList<ArenaCountReferenceData> GetData() => I.Rows;
}

public sealed class ArenaCountReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int Count = row.Int(1);
    public readonly REWARD_ITEM_TYPE[] RewardItemType = row.RewardKinds(2, 2);
    /// <summary>
    /// IDs come from cells 3 and 6, counts from 4 and 7; the same index in the three arrays
    /// describes one reward.
    /// </summary>
    public readonly int[] RewardItemID = row.Ints(3, 2, step: 3);
    public readonly int[] RewardItemCount = row.Ints(4, 2, step: 3);
}
