/*
 * Reads the daily groups, each with a type, a start, an end and two text numbers, all kept as
 * plain ints.
 */
namespace Nivra.Rules;

public sealed class dailyGroupTBL() : AbstactReferenceContainer<dailyGroupTBL, dailyGroupReferenceData>(row => new(row));

public sealed class dailyGroupReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int dailyType = row.Int(1);
    public readonly int dailyStart = row.Int(2);
    public readonly int dailyEnd = row.Int(3);
    public readonly int dailyName = row.Int(4);
    public readonly int dailyInfo = row.Int(5);
}
