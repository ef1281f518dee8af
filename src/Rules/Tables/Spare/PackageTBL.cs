/*
 * Reads the packages with their contents, cost, code and images, and hands them out as one list.
 */
namespace Nivra.Rules;

public sealed class PackageTBL() : AbstactReferenceContainer<PackageTBL, PackageReferenceData>(row => new(row))
{
    public static IReadOnlyList<PackageReferenceData> GetList() => I.Rows;
}

public sealed class PackageReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly string productImg = row.Text(2);
    public readonly int ruby = row.Int(3);
    public readonly int stone = row.Int(4);
    public readonly int gold = row.Int(5);
    public readonly int cost = row.Int(6);
    public readonly string productcode = row.Text(7);
    public readonly string productBGImg = row.Text(9);
    /// <summary>
    /// Columns 8 and 10 to 13 aren't read, so the numbers here jump and can't be counted on from
    /// the field above.
    /// </summary>
    public readonly int name = row.Int(14);
    public readonly int info = row.Int(15);
    public readonly string webImage = row.Text(16);
}
