/*
 * Lists the themes of event stages with their star rewards, and tells the lowest and highest theme
 * id.
 */
namespace Nivra.Rules;

public sealed class EventStageThemeTBL() : AbstactReferenceContainer<EventStageThemeTBL, EventStageThemeRefData>(row => new(row))
{
    /// <summary>
    /// Without rows this is int.MaxValue and the maximum 0, so no number lies between the two.
    /// </summary>
    public static int MinStageIndex => I.Rows.Select(theme => theme.ReferenceID).DefaultIfEmpty(int.MaxValue).Min();
    public static int MaxStageIndex => I.Rows.Select(theme => theme.ReferenceID).DefaultIfEmpty().Max();

    public static IReadOnlyList<EventStageThemeRefData> GetList() => I.Rows;
}

public sealed class EventStageThemeRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);

    /// <summary>For a third, two thirds and all of the theme's stars.</summary>
    public readonly DropItem_Info[] DropItemInfos = row.Rewards(1, 3);

    public readonly int m_NameId = row.Int(10);
}
