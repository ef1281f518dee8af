namespace Nivra.Rules;

/// <summary>What the events consist of.</summary>
public sealed class EventSubTBL() : AbstactReferenceContainer<EventSubTBL, EventSubRefData>(
    row => new(row), group: part => part.m_GroupId, guard: Guard.Saying("## Event Sub Table Load Failed, num="))
{
    Dictionary<EVENT_TYPE, IReadOnlyList<EventSubRefData>> attendance = [];

    /// <summary>The group that the attendance screen shows instead of an event.</summary>
    public const int Attendance = 1000;

    public static IReadOnlyList<EventSubRefData> GetDataListbyGroupId(int group) => I.Group(group) ?? None;

    /// <summary>One row in spite of the name: the first with the value.</summary>
    public static EventSubRefData? GetDataListbyTypeValue1(int value) => I.Rows.Find(part => part.m_TypeValue1 == value);

    public static IReadOnlyDictionary<EVENT_TYPE, IReadOnlyList<EventSubRefData>> GetAttendanceData() => I.attendance;

    protected override void Loaded() => attendance = Grouped(Group(Attendance) ?? None, part => part.m_Type);
}

public sealed class EventSubRefData(TableRow row)
{
    public readonly int m_Index = row.Int(0);
    public readonly int m_GroupId = row.Int(1);
    public readonly EVENT_TYPE m_Type = (EVENT_TYPE)row.Int(2);

    /// <summary>
    /// By kind: the group of its dungeon, rewards, missions or pass; its calendar or theme; where a link leads.
    /// </summary>
    public readonly int m_TypeValue1 = row.Int(3);

    /// <summary>The boxes of a gacha; the page that a link opens.</summary>
    public readonly int m_TypeValue2 = row.Int(4);

    /// <summary>The ticket of a gacha.</summary>
    public readonly int m_TypeValue3 = row.Int(5);

    public readonly int m_NameId = row.Int(6);
    public readonly DateTime m_EventStart = row.Time(8);
    public readonly DateTime m_EventEnd = row.Time(9);
}
