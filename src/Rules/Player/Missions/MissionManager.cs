namespace Nivra.Rules;

/// <summary>Daily, weekly and guide missions and achievements. Those of events belong to <see cref="EventManager"/>.</summary>
public sealed class MissionManager : Singleton<MissionManager>
{
    readonly List<MissionData> missions = [];

    /// <summary>The highest guide level that is open.</summary>
    public int guideMaxLevel { get; private set; } = 1;

    /// <summary>Red dot of the lobby, as the server has it.</summary>
    public bool isMissionIssue { get; set; }

    public override void Init()
    {
        missions.Clear();
        guideMaxLevel = 1;
        isMissionIssue = false;
    }

    /// <summary>A mission as the server reports it, under one of the first four categories.</summary>
    public void AddMissionData(MissionCategory category, int id, int count, bool isReward)
    {
        MissionData? mission = null;
        switch (category)
        {
            case MissionCategory.Daily when DailyMissionTBL.GetData(id) is { } row:
                category = row.type == MISSION_TYPE.Daily_Point_Goal ? MissionCategory.DailyReward : category;
                mission = new(id, category, row.type, row.mission_Value, 0, row.name,
                    Rewards(row.Rewardtype, row.RewardID, row.RewardCount));
                break;

            case MissionCategory.Weekly when WeeklyMissionTBL.GetData(id) is { } row:
                category = row.type == MISSION_TYPE.Weekly_Point_Goal ? MissionCategory.WeeklyReward : category;
                mission = new(id, category, row.type, row.mission_Value, 0, row.name,
                    Rewards(row.Rewardtype, row.RewardID, row.RewardCount));
                break;

            case MissionCategory.Guide when GuideMissionTBL.GetData(id) is { } row:
                if (isReward && row.next_mission > 0) guideMaxLevel = Math.Max(guideMaxLevel, row.level + 1);
                mission = new(id, category, row.type, row.mission_Value, 0, row.nameID,
                    Rewards(row.Rewardtype, row.RewardID, row.RewardCount), row.level);
                break;

            case MissionCategory.Achievement when AchievementMissionTBL.GetData(id) is { } row:
                // A finished achievement gives way to the next one of its chain, which the server reports by itself.
                if (isReward && row.next_missionID > 0) missions.RemoveAll(held => held.category == category && held.index == id);
                else
                    mission = new(id, category, row.type, row.mission_Value, 0, row.nameIndex,
                        Rewards(row.Rewardtype, row.RewardID, row.RewardCount));
                break;
        }
        if (mission == null) return;
        mission.Report(count, isReward);
        var place = missions.FindIndex(held => held.category == category && held.index == id);
        if (place < 0) missions.Add(mission);
        else missions[place] = mission;
    }

    static DropItem_Info[] Rewards(REWARD_ITEM_TYPE[] kinds, int[] ids, int[] counts) =>
        [.. kinds.Select((kind, i) => new DropItem_Info(kind, ids[i], counts[i]))];

    IEnumerable<MissionData> Of(MissionCategory category) =>
        missions.Where(mission => mission.category == category)
            .OrderBy(mission => mission.Order)
            .ThenBy(mission => mission.index);

    public List<MissionData> GetMissionList(MissionCategory category) => [.. Of(category)];
    public MissionData? GetMissionData(int id) => missions.Find(mission => mission.index == id);

    /// <summary>The missions of a guide level, led by the one for clearing the level.</summary>
    public List<MissionData> GetGuideMissionList(int level) =>
    [
        .. Of(MissionCategory.Guide)
            .Where(mission => mission.guideLevel == level)
            .OrderBy(mission => mission.missionType != MISSION_TYPE.Guide_Mission_Clear_Level),
    ];

    /// <summary>What the lobby's guide button shows: a waiting reward or else the first thing left to do.</summary>
    public MissionData? GetCurrentGuideMission() => Of(MissionCategory.Guide).FirstOrDefault(mission =>
        mission.guideLevel <= guideMaxLevel
        && (mission.state == MissionState.Reward
            || mission.state == MissionState.Ready && mission.missionType != MISSION_TYPE.Guide_Mission_Clear_Level));

    // Red dots

    public bool GetMissionRewardCheck(MissionCategory category) => missions.Exists(mission =>
        mission.category == category && mission.state == MissionState.Reward && mission.guideLevel <= guideMaxLevel);

    public bool GetMissionPopupRewardCheck() => missions.Exists(mission =>
        mission.category != MissionCategory.Guide && mission.state == MissionState.Reward);
}
