/*
 * Keeps the one-time packages by group and by code, the second index being filled in Store during
 * loading.
 */
namespace Nivra.Rules;

public sealed class PackageOnceTBL() : AbstactReferenceContainer<PackageOnceTBL, PackageOnceRefData>(
    row => new(row), group: package => package.GroupID)
{
    readonly Dictionary<string, PackageOnceRefData> byCode = [];

    public static IReadOnlyList<PackageOnceRefData>? GetList(int group) => I.Group(group);

    /// <summary>
    /// Finds codes of six characters or more; shorter ones give null.
    /// </summary>
    public static PackageOnceRefData? GetData(string code) => I.byCode.GetValueOrDefault(code);

    /// <summary>Short codes only hold the place, and may repeat.</summary>
    protected override void Store(PackageOnceRefData package, TableRow row)
    {
        // TryAdd runs only for long codes and keeps the first package. A later one with the same
        // code is refused with 9, the code's column, and reaches neither the group nor the id
        // lookup.
        if (package.code.Length <= 5 || byCode.TryAdd(package.code, package)) base.Store(package, row);
        else row.Refuse(9);
    }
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
