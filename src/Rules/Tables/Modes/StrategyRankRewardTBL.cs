/*
 * Reads the rewards for ranks in strategy battles and exposes each row's rank through IRankRow.
 */
namespace Nivra.Rules;

public sealed class StrategyRankRewardTBL() : AbstactReferenceContainer<StrategyRankRewardTBL, StrategyRankRewardReferenceData>(
    row => new(row))
{
    public static IReadOnlyList<StrategyRankRewardReferenceData> GerDataList() => I.Rows;
}

public sealed class StrategyRankRewardReferenceData(TableRow row) : IRankRow
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int rank = row.Int(1);
    /// <summary>
    /// Entries with the same index in the three arrays form one reward: the first is in columns 2
    /// to 4, the second in 5 to 7.
    /// </summary>
    public readonly REWARD_ITEM_TYPE[] RewardType = row.RewardKinds(2, 3);
    public readonly int[] RewardID = row.Ints(3, 3, step: 3);
    public readonly int[] RewardCount = row.Ints(4, 3, step: 3);

    public int FirstRank => rank;
}
