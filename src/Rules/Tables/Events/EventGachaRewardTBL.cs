/*
 * Draw rewards are grouped by m_GroupId, so that an event gets its own list of thresholds, each
 * with two rewards.
 */
namespace Nivra.Rules;

/// <summary>Rewards for the number of draws in an event.</summary>
public sealed class EventGachaRewardTBL() : AbstactReferenceContainer<EventGachaRewardTBL, EventGachaRewardRefData>(
    row => new(row), group: reward => reward.m_GroupId, guard: Guard.Saying("## Event Gacha Reward Table Load Failed, num="))
{
    /// <summary>
    /// An unknown group gives None, not null, so callers can loop without a check.
    /// </summary>
    public static IReadOnlyList<EventGachaRewardRefData> GetEventGachaRewardRefDataList(int group) => I.Group(group) ?? None;
}

public sealed class EventGachaRewardRefData(TableRow row)
{
    public readonly int m_Index = row.Int(0);
    public readonly int m_GroupId = row.Int(1);

    /// <summary>The draws that it takes.</summary>
    public readonly int m_Level = row.Int(2);

    /// <summary>
    /// Index i in these three arrays is one reward: columns 4 to 6, then 8 to 10.
    /// </summary>
    public readonly REWARD_ITEM_TYPE[] m_RewardItemType = row.RewardKinds(4, 2, step: 4);
    public readonly int[] m_RewardItemID = row.Ints(5, 2, step: 4);
    public readonly int[] m_RewardItemCount = row.Ints(6, 2, step: 4);
}
