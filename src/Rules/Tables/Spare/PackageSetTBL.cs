/*
 * Describes package groups, with their type, texts and time span, and finds one by its group.
 */
namespace Nivra.Rules;

public enum PackageType { Bit = 1, Once, Daily, Limit_Day, Limit_Week }

public sealed class PackageSetTBL() : AbstactReferenceContainer<PackageSetTBL, PackageSetRefData>(
    row => new(row), group: set => set.GroupID)
{
    /// <summary>
    /// The first row of the group; further rows with the same GroupID aren't seen here. Null for an
    /// unknown group.
    /// </summary>
    public static PackageSetRefData? GetDataByGroup(int group) => I.Group(group)?[0];
}

public sealed class PackageSetRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly PackageType eventType = (PackageType)row.Int(1);
    public readonly int GroupID = row.Int(2);
    public readonly int name = row.Int(3);
    public readonly int Info = row.Int(5);
    /// <summary>
    /// Both times stay text as the table has them, so callers must parse them.
    /// </summary>
    public readonly string StartTime = row.Text(7);
    public readonly string EndTime = row.Text(8);
    public readonly string icon = row.Text(9);
    public readonly string BG = row.Text(10);
}
