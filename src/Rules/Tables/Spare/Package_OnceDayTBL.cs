/*
 * Groups once-a-day packages by their event type. The enum is cast to int for the group key, and
 * GetList makes the same cast, so both must stay alike.
 */
namespace Nivra.Rules;

public sealed class Package_OnceDayTBL() : AbstactReferenceContainer<Package_OnceDayTBL, Package_OnceDayRefData>(
    row => new(row), group: package => (int)package.eventType)
{
    public static IReadOnlyList<Package_OnceDayRefData>? GetList(Package_OnceDayRefData.EventType type) => I.Group((int)type);
}

public sealed class Package_OnceDayRefData(TableRow row)
{
    public enum EventType { hSceneEvent = 1 }

    /// <summary>
    /// Numbered from 1: money is 1 and ruby 2, while 0 has no name.
    /// </summary>
    public enum CostType { money = 1, ruby }

    public readonly int ReferenceID = row.Int(0);
    public readonly EventType eventType = (EventType)row.Int(1);
    public readonly int packageNum = row.Int(2);
    public readonly int name = row.Int(4);
    public readonly int goods = row.Int(6);
    public readonly CostType costType = (CostType)row.Int(7);
    public readonly int costValue = row.Int(8);
    public readonly string code = row.Text(9);
    public readonly string img = row.Text(10);
}
