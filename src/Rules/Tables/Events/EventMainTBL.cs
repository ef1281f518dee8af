/*
 * Keeps the events as one flat list with their names, icons and times. Nothing here compares those
 * times with the clock, so the list also holds events outside their dates.
 */
namespace Nivra.Rules;

/// <summary>The events. The server tells which of them run.</summary>
public sealed class EventMainTBL() : AbstactReferenceContainer<EventMainTBL, EventMainRefData>(
    row => new(row), guard: Guard.Saying("## Event Main Table Load Failed, num="))
{
    public static IReadOnlyList<EventMainRefData> GetEventMainRefDataList() => I.Rows;
}

public sealed class EventMainRefData(TableRow row)
{
    public readonly int m_Index = row.Int(0);
    public readonly int m_NameId = row.Int(1);
    public readonly DateTime m_EventStart = row.Time(3);
    public readonly DateTime m_EventEnd = row.Time(4);
    public readonly int m_IconNameId = row.Int(5);
    public readonly string m_IconImageName = row.Text(6);
}
