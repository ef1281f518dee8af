/*
 * Keeps the daily packages by group and, where the code is long enough, by code. Store fills both
 * while the table loads.
 */
namespace Nivra.Rules;

public sealed class PackageDailyTBL() : AbstactReferenceContainer<PackageDailyTBL, PackageDailyRefData>(
    row => new(row), group: package => package.GroupID)
{
    readonly Dictionary<string, PackageDailyRefData> byCode = [];

    public static IReadOnlyList<PackageDailyRefData>? GetList(int group) => I.Group(group);

    /// <summary>
    /// Null for a code of five characters or fewer, even if a package has it, as those never enter
    /// byCode.
    /// </summary>
    public static PackageDailyRefData? GetData(string code) => I.byCode.GetValueOrDefault(code);

    /// <summary>Short codes only hold the place, and may repeat.</summary>
    protected override void Store(PackageDailyRefData package, TableRow row)
    {
        // The length test comes first, so a five-character code is stored without being indexed.
        // From six on a repeated code is refused with its column, 10, and that package is missing
        // from its group too.
        if (package.code.Length <= 5 || byCode.TryAdd(package.code, package)) base.Store(package, row);
        else row.Refuse(10);
    }
}

public sealed class PackageDailyRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int GroupID = row.Int(1);
    public readonly int name = row.Int(2);
    public readonly int Info = row.Int(4);
    public readonly int dailyCount = row.Int(6);
    public readonly int GoodsOnce = row.Int(7);
    public readonly int GoodsDaily = row.Int(8);
    public readonly int cost = row.Int(9);
    public readonly string code = row.Text(10);
    public readonly string image = row.Text(11);
}
