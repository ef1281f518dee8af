/*
 * Groups the daily rewards by their group number.
 */
namespace Nivra.Rules;

public sealed class dailyTBL() : AbstactReferenceContainer<dailyTBL, dailyReferencedata>(row => new(row), group: day => day.group)
{
    /// <summary>
    /// Hides the inherited GetData(int), which looks for an id: dailyTBL.GetData(5) gives the days
    /// of group 5, not row 5.
    /// </summary>
    public static new IReadOnlyList<dailyReferencedata>? GetData(int group) => I.Group(group);
}

public sealed class dailyReferencedata(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int group = row.Int(1);
    public readonly int day = row.Int(2);
    public readonly REWARD_ITEM_TYPE ItemType = (REWARD_ITEM_TYPE)row.Int(3);
    public readonly int ItemID = row.Int(4);
    public readonly int ItemCount = row.Int(5);
}
