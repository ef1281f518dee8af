/*
 * Groups the bit summon packages by GroupID, so that a group's offers are fetched together; an
 * unknown group gives null.
 */
namespace Nivra.Rules;

public sealed class PackageBitSummonTBL() : AbstactReferenceContainer<PackageBitSummonTBL, PackageBitSummonRefData>(
    row => new(row), group: package => package.GroupID)
{
    public static IReadOnlyList<PackageBitSummonRefData>? GetList(int group) => I.Group(group);
}

public sealed class PackageBitSummonRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int GroupID = row.Int(1);
    public readonly int name = row.Int(2);
    public readonly int Info = row.Int(4);
    /// <summary>
    /// Ten numbers from columns 6 to 15, which is why the goods follow at column 16.
    /// </summary>
    public readonly int[] summon = row.Ints(6, 10);
    public readonly int goods = row.Int(16);
    public readonly int cost = row.Int(17);
    public readonly string code = row.Text(18);
    public readonly string image = row.Text(19);
}
