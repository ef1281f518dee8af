/*
 * Reads packages and finds them by group or by product code; both lookups give null when nothing
 * fits.
 */
namespace Nivra.Rules;

public sealed class PackageOnceTBL() : AbstactReferenceContainer<PackageOnceTBL, PackageOnceRefData>(
    row => new(row), group: package => package.GroupID)
{
    public static List<PackageOnceRefData>? GetList(int group) => I.Group(group);

    /// <summary>
    /// Codes of five characters or fewer never match, even when equal, so rows with such a code
    /// can't be found this way. Longer ones must match exactly, including case.
    /// </summary>
    public static PackageOnceRefData? GetData(string code) =>
        I.Rows.Find(package => package.code.Length > 5 && package.code == code);
}

public sealed class PackageOnceRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int GroupID = row.Int(1);
    public readonly int name = row.Int(2);
    public readonly int Info = row.Int(4);
    public readonly int goods = row.Int(6);
    public readonly int cost = row.Int(7);
    public readonly byte buyLimit = row.Byte(8);
    public readonly string code = row.Text(9);
    public readonly string image = row.Text(10);
}
