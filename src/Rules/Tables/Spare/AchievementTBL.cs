/*
 * Reads the achievements, each with a goal, a reward and the id of a next mission, and hands them
 * out as one list.
 */
namespace Nivra.Rules;

public sealed class AchievementTBL() : AbstactReferenceContainer<AchievementTBL, AchievementReferenceData>(row => new(row))
{
    public static IReadOnlyList<AchievementReferenceData> GetData() => I.Rows;
}

public sealed class AchievementReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int NextMissionID = row.Int(1);
    public readonly int name = row.Int(2);
    public readonly MISSION_TYPE type = (MISSION_TYPE)row.Int(4);
    public readonly int missionNumber = row.Int(5);
    public readonly int missionMark = row.Int(6);
    /// <summary>
    /// Read as a long, so a goal may pass the int limit of 2,147,483,647, unlike the reward count
    /// below.
    /// </summary>
    public readonly long missionValue = row.Long(7);
    public readonly REWARD_ITEM_TYPE RewardType = (REWARD_ITEM_TYPE)row.Int(8);
    public readonly int RewardID = row.Int(9);
    public readonly int RewardCount = row.Int(10);
}
