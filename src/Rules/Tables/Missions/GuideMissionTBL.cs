/*
 * Groups the guide missions by level and answers from those groups: one level's missions, the
 * number of levels, or the mission that matches a type and value. A level without missions gives
 * an empty list, while a failed search by type and value gives null.
 */
namespace Nivra.Rules;

/// <summary>Missions that lead a new player through the game, level by level.</summary>
public sealed class GuideMissionTBL() : AbstactReferenceContainer<GuideMissionTBL, GuideMissionReferenceData>(
    row => new(row), group: mission => mission.level)
{
    public static IReadOnlyList<GuideMissionReferenceData> GetDataList(int level) => I.Group(level) ?? None;

    /// <summary>
    /// Counts the levels that have missions, which is the highest level only if they run from 1
    /// without gaps.
    /// </summary>
    public static int GetGuideLevelCount() => I.Groups.Count;

    public static IReadOnlyDictionary<int, IReadOnlyList<GuideMissionReferenceData>> GetAllData() => I.Groups;

    /// <summary>
    /// Goes through the levels group by group and stops at the first match, so a later mission with
    /// the same type and value isn't found.
    /// </summary>
    public static GuideMissionReferenceData? GetData(MISSION_TYPE type, int value) =>
        I.Groups.Values.SelectMany(level => level)
            .FirstOrDefault(mission => mission.type == type && mission.mission_Value == value);
}

public sealed class GuideMissionReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int level = row.Int(1);
    public readonly MISSION_TYPE type = (MISSION_TYPE)row.Int(2);
    public readonly int mission_Value = row.Int(3);
    public readonly int next_mission = row.Int(4);
    public readonly int nameID = row.Int(5);
    public readonly REWARD_ITEM_TYPE[] Rewardtype = row.RewardKinds(7, 2);
    public readonly int[] RewardID = row.Ints(8, 2, step: 3);
    public readonly int[] RewardCount = row.Ints(9, 2, step: 3);

    /// <summary>Accounts remember its reward by this number, wherever the mission stands; without one, by its id.</summary>
    public readonly int Claim = row.Optional(13, row.Int(0));
}
