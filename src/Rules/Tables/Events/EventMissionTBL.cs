/*
 * Missions of events are grouped by m_GroupId, and a lookup returns one group's missions, or None
 * if the group is unknown.
 */
namespace Nivra.Rules;

public sealed class EventMissionTBL() : AbstactReferenceContainer<EventMissionTBL, EventMissionRefData>(
    row => new(row), group: mission => mission.m_GroupId, guard: Guard.Saying("## Event Mission Table Load Failed, num="))
{
    public static IReadOnlyList<EventMissionRefData> GetEventMissionRefData(int group) => I.Group(group) ?? None;
}

public sealed class EventMissionRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int m_GroupId = row.Int(1);
    /// <summary>
    /// Any number above 0 means daily; 0 and negative ones don't.
    /// </summary>
    public readonly bool m_isDaily = row.Int(3) > 0;
    public readonly MISSION_TYPE m_Type = (MISSION_TYPE)row.Int(4);
    public readonly int m_Value1 = row.Int(5);
    public readonly int m_Value2 = row.Int(6);
    public readonly int m_NameId = row.Int(7);
    /// <summary>
    /// The three rewards start at columns 10, 14 and 18.
    /// </summary>
    public readonly DropItem_Info[] m_RewardItems = row.Rewards(10, 3, step: 4);
}
