namespace Nivra.Rules;

public enum MissionCategory { None, Daily, Weekly, Guide, Achievement, DailyReward, WeeklyReward, Event }

/// <summary>In progress, reward waiting, reward taken.</summary>
public enum MissionState { Ready, Reward, Clear }

/// <summary>A mission with the player's progress.</summary>
/// <param name="goal">How often, or which stage, floor or level.</param>
/// <param name="whom">The heroine or aide it is about, if any.</param>
public sealed class MissionData(int id, MissionCategory category, MISSION_TYPE type, int goal, int whom, int nameId,
    DropItem_Info[] rewards, int guideLevel = 0)
{
    public int index { get; } = id;
    public MissionCategory category { get; } = category;
    public MISSION_TYPE missionType { get; } = type;
    public int goal { get; } = goal;

    /// <summary>The heroine or aide that it names, or 0.</summary>
    public int whom { get; } = whom;

    public string titleText { get; set; } = GetTitleText(type, nameId, goal, whom);
    public DropItem_Info[] rewards { get; } = rewards;

    /// <summary>Guide missions open level by level.</summary>
    public int guideLevel { get; } = guideLevel;

    /// <summary>Some goals are reached or not; of the others the count is shown.</summary>
    public int needCount { get; } = IsReachedOrNot(type)
        || type is MISSION_TYPE.SPECIFY_NIVRA_GRADE_GOAL or MISSION_TYPE.SPECIFY_AIDE_GRADE_GOAL
            or MISSION_TYPE.SPECIFY_NIVRA_AFFECTION_LEVEL
        ? 1
        : goal;

    public int count { get; private set; }
    public bool isReward { get; private set; }

    /// <summary>For these the server counts the last stage or floor.</summary>
    static bool IsReachedOrNot(MISSION_TYPE type) =>
        type is >= MISSION_TYPE.Stage_Clear_ID and <= MISSION_TYPE.InfinityTower_DARK_Clear_ID
            or MISSION_TYPE.SPECIFY_EVENT_DUNGEON_CLEAR;

    public MissionState state => count < needCount ? MissionState.Ready : isReward ? MissionState.Clear : MissionState.Reward;

    /// <summary>Place in a list: rewards first, then what is left to do, then what is over.</summary>
    public int Order => state switch { MissionState.Reward => 0, MissionState.Ready => 1, _ => 2 };

    public void Report(int serverCount, bool isRewardTaken)
    {
        count = !IsReachedOrNot(missionType) ? serverCount : serverCount >= goal ? 1 : 0;
        isReward = isRewardTaken;
    }

    public static string GetTitleText(MISSION_TYPE type, int nameId, int goal, int whom = 0)
    {
        object? subject = type switch
        {
            MISSION_TYPE.Stage_Clear_ID => StageTBL.GetData(goal) is { } stage ? StageManager.CovertTitle(stage) : null,
            >= MISSION_TYPE.InfinityTower_BASE_Clear_ID and <= MISSION_TYPE.InfinityTower_DARK_Clear_ID =>
                TowerStageTBL.GetData(goal)?.StageNum,
            MISSION_TYPE.SPECIFY_NIVRA_GRADE_GOAL or MISSION_TYPE.SPECIFY_NIVRA_AFFECTION_LEVEL =>
                CharacterTBL.GetData(whom) is { } heroine ? StringTBL.GetData(heroine.NameIndex) : null,
            MISSION_TYPE.SPECIFY_AIDE_GRADE_GOAL or MISSION_TYPE.SPECIFY_AIDE_LEVEL_GOAL =>
                AideTBL.GetData(whom) is { } aide ? StringTBL.GetData(aide.NameIndex) : null,
            MISSION_TYPE.SPECIFY_EVENT_DUNGEON_CLEAR => EventDungeonTBL.GetData(goal)?.m_Level,
            _ => goal,
        };
        try
        {
            if (subject != null) return string.Format(StringTBL.GetData(nameId), subject, goal);
        }
        catch (FormatException)
        {
        }
        Logger.E($"{type}Mission Title Error : text {nameId}, value {goal}, {whom}");
        return "";
    }
}
