/*
 * Reads daily and weekly missions into two tables that share one row type, so a change to its
 * columns must suit both. The tables differ only in their own type, which keeps their rows apart.
 */
namespace Nivra.Rules;

public sealed class DailyMissionTBL() : AbstactReferenceContainer<DailyMissionTBL, DailyMissionReferenceData>(row => new(row))
{
    public static IReadOnlyList<DailyMissionReferenceData> GetData() => I.Rows;
}

public sealed class WeeklyMissionTBL() : AbstactReferenceContainer<WeeklyMissionTBL, DailyMissionReferenceData>(row => new(row))
{
    public static IReadOnlyList<DailyMissionReferenceData> GetData() => I.Rows;
}

public sealed class DailyMissionReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly MISSION_TYPE type = (MISSION_TYPE)row.Int(1);

    /// <summary>How many it takes, or the id or level of what is asked for.</summary>
    public readonly int mission_Value = row.Int(2);

    public readonly int name = row.Int(3);
    /// <summary>
    /// Kind, id and count of a reward share an index: the second reward comes from columns 8, 9 and
    /// 10.
    /// </summary>
    public readonly REWARD_ITEM_TYPE[] Rewardtype = row.RewardKinds(5, 3);
    public readonly int[] RewardID = row.Ints(6, 3, step: 3);
    public readonly int[] RewardCount = row.Ints(7, 3, step: 3);
}
