/*
 * Steps of event dungeons can be found by their own id or, through the group key, as the list of
 * one dungeon.
 */
namespace Nivra.Rules;

/// <summary>The steps of the events' dungeons, their ids running on.</summary>
public sealed class EventDungeonTBL() : AbstactReferenceContainer<EventDungeonTBL, EventDungeonRefData>(
    row => new(row), group: step => step.m_GroupId, guard: Guard.Saying("## Event Dungeon Table Load Failed, num="))
{
    /// <summary>
    /// Passes on null for an unknown group instead of an empty list, so callers must check.
    /// </summary>
    public static IReadOnlyList<EventDungeonRefData>? GetEventDungeonRefDataList(int group) => I.Group(group);
}

public sealed class EventDungeonRefData(TableRow row)
{
    public readonly int m_Index = row.Int(0);
    public readonly int m_GroupId = row.Int(1);
    public readonly int m_Level = row.Int(2);
    public readonly int m_MonsterSetID = row.Int(3);
    /// <summary>
    /// The three arrays run in parallel: index 0 takes columns 5, 6 and 7, index 1 takes 9, 10 and
    /// 11.
    /// </summary>
    public readonly REWARD_ITEM_TYPE[] m_RewardItemType = row.RewardKinds(5, 3, step: 4);
    public readonly int[] m_RewardItemID = row.Ints(6, 3, step: 4);
    public readonly int[] m_RewardItemCount = row.Ints(7, 3, step: 4);
    public readonly int m_ClearRewardBoxGroup = row.Int(16);
}
