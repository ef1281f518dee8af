/*
 * Finds an element's dungeon by its group and tells from three day columns whether it is open.
 */
namespace Nivra.Rules;

/// <summary>The days on which the dungeon of each element is open, counted from Sunday as 0.</summary>
public sealed class AttributeDungeonTBL() : AbstactReferenceContainer<AttributeDungeonTBL, AttributeDungeonReferenceData>(
    row => new(row), group: dungeon => (int)dungeon.attType)
{
    public static IReadOnlyList<AttributeDungeonReferenceData> GetData() => I.Rows;

    /// <summary>
    /// Takes the element's first row; further rows for it are ignored here, and an element without
    /// rows gives null.
    /// </summary>
    public static AttributeDungeonReferenceData? GetData(PROPERTY type) => I.Group((int)type)?[0];
}

public sealed class AttributeDungeonReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly PROPERTY attType = (PROPERTY)row.Int(1);
    public readonly int OpenDay1 = row.Int(2);
    public readonly int OpenDay2 = row.Int(3);
    public readonly int OpenDay3 = row.Int(4);

    /// <summary>
    /// With 1, 3 and 6 it opens on Monday, Wednesday and Saturday. A 0 always means Sunday, never
    /// an unused column.
    /// </summary>
    public bool IsOpenOn(DayOfWeek day) => (int)day == OpenDay1 || (int)day == OpenDay2 || (int)day == OpenDay3;
}
