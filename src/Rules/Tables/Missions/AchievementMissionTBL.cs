namespace Nivra.Rules;

/// <summary>Long goals in chains, of which one mission at a time is open.</summary>
public sealed class AchievementMissionTBL()
    : AbstactReferenceContainer<AchievementMissionTBL, AchievementMissionReferenceData>(row => new(row))
{
    public static IReadOnlyList<AchievementMissionReferenceData> GetData() => I.Rows;
}

public sealed class AchievementMissionReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly MISSION_TYPE type = (MISSION_TYPE)row.Int(1);
    public readonly int mission_num = row.Int(2);

    /// <summary>0 or less ends the chain.</summary>
    public readonly int next_missionID = row.Int(3);

    public readonly int mission_Value = row.Int(4);
    public readonly int nameIndex = row.Int(5);
    public readonly REWARD_ITEM_TYPE[] Rewardtype = row.RewardKinds(7, 3);
    public readonly int[] RewardID = row.Ints(8, 3, step: 3);
    public readonly int[] RewardCount = row.Ints(9, 3, step: 3);
}
