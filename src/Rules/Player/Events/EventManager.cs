namespace Nivra.Rules;

/// <summary>The running events: their times, their dungeons and their stages.</summary>
public sealed partial class EventManager : Singleton<EventManager>
{
    /// <summary>Main event of the attendance screen; never listed among the others.</summary>
    const int AttendanceEvent = 1000;

    readonly List<EventMainData> mainEvents = [];
    readonly List<EventSubData> subEvents = [];
    readonly Dictionary<int, EventDungeonClearData> dungeons = [];
    readonly Dictionary<int, EventStageData> stages = [];
    readonly Dictionary<int, EventStageThemeData> themes = [];
    readonly Dictionary<int, FxStarInfo> newStars = [];

    /// <summary>The lobby has to ask for everything again.</summary>
    public bool RequestAllEventInfo { get; set; } = true;

    /// <summary>What the lobby opens when it is entered next.</summary>
    public EventMainData? StartEventMainData { get; set; }
    public EventSubData? StartEventSubData { get; set; }

    // The dungeon and the stage being played, and what their last clears brought
    public EventSubRefData? m_DungeonEventSubReferenceData { get; private set; }
    public EventDungeonRefData? m_DungeonReferenceData { get; private set; }
    public List<DropItem_Info> m_DungeonClearRewardList { get; private set; } = [];
    public EventSubRefData? m_StageEventSubReferenceData { get; private set; }
    public EventStageRefData? m_StageReferenceData { get; private set; }
    public List<DropItem_Info> m_StageClearRewardList { get; set; } = [];

    public override void Init()
    {
        mainEvents.Clear();
        subEvents.Clear();
        dungeons.Clear();
        stages.Clear();
        themes.Clear();
        newStars.Clear();
        RequestAllEventInfo = true;
        StartEventMainData = null;
        StartEventSubData = null;
        m_DungeonEventSubReferenceData = null;
        m_DungeonReferenceData = null;
        m_DungeonClearRewardList = [];
        m_StageClearRewardList = [];
        ClearRewards();
    }

    // Events

    /// <summary>
    /// Before the server tells the events anew. What it then leaves out has ended, and a dungeon or a road that it leaves out
    /// has begun again.
    /// </summary>
    public void ForgetPeriods()
    {
        foreach (var main in mainEvents) main.m_RemainTimer.Reset();
        foreach (var sub in subEvents)
        {
            sub.m_RemainTimer.Reset();
            sub.m_StartRemainTimer.Reset();
        }
        dungeons.Clear();
        stages.Clear();
    }

    /// <summary>Times in seconds from now. A known event changes in place: its screens see the new times.</summary>
    public void AddEventData(int subId, int mainId, int subRemain, int mainRemain, int subStartRemain)
    {
        if (EventMainTBL.GetData(mainId) is not { } mainRow) return;
        if (GetEventMainData(mainId) is not { } main) mainEvents.Add(main = new(mainRow));
        Count(main.m_RemainTimer, mainRemain);
        if (EventSubTBL.GetData(subId) is not { } subRow) return;
        if (GetEventSubData(subId) is not { } sub) subEvents.Add(sub = new(subRow));
        Count(sub.m_RemainTimer, subRemain);
        Count(sub.m_StartRemainTimer, subStartRemain);

        static void Count(CustomTimer timer, int seconds)
        {
            if (seconds > 0) timer.StartTimer(seconds);
            else timer.Reset();
        }
    }

    /// <summary>A part has begun or ended since the server told the events.</summary>
    public bool IsOutdated => subEvents.Exists(static sub => HasRunOut(sub.m_RemainTimer) || HasRunOut(sub.m_StartRemainTimer));

    static bool HasRunOut(CustomTimer timer) => timer is { IsActive: true, REMAIN_TIME: < 0 };

    public EventMainData? GetEventMainData(int id) => mainEvents.Find(main => main.m_RefData.m_Index == id);
    public List<EventMainData> GetIngEventMainDatas() =>
        mainEvents.FindAll(main => main.m_bIngEvent && main.m_RefData.m_Index != AttendanceEvent);
    public EventSubData? GetEventSubData(int id) => subEvents.Find(sub => sub.m_RefData.m_Index == id);

    /// <summary>The contents of a main event.</summary>
    public List<EventSubData> GetEventSubDatas(int mainId) => subEvents.FindAll(sub => sub.m_RefData.m_GroupId == mainId);

    public EventSubData? GetEventSubDataFromMissionGroupID(int group) =>
        subEvents.Find(sub => sub.m_RefData is { m_Type: EVENT_TYPE.MISSION } row && row.m_TypeValue1 == group);

    /// <summary>The event whose stages belong to a theme, -1 for none.</summary>
    public static int GetSubEventIDByTypeValue1(int theme) =>
        EventSubTBL.All.Find(part => part.m_Type == EVENT_TYPE.STAGE && part.m_TypeValue1 == theme)?.m_Index ?? -1;

    // Dungeons

    public void SetDungeonReferenceData(EventSubRefData subEvent, EventDungeonRefData step) =>
        (m_DungeonEventSubReferenceData, m_DungeonReferenceData) = (subEvent, step);

    public void AddEventDungeonClearData(int subId, int lastStep, int playCount) =>
        dungeons[subId] = new() { m_LastIndex = lastStep, m_TodayPlayCount = playCount };

    public EventDungeonClearData? GetEventDungeonClearData(int subId) => dungeons.GetValueOrDefault(subId);

    /// <summary>The server has confirmed the clear of the step being played.</summary>
    public void ClearDungeon(List<DropItem_Info> rewards)
    {
        m_DungeonClearRewardList = rewards;
        if (m_DungeonEventSubReferenceData is not { } sub || m_DungeonReferenceData is not { } step) return;
        var before = GetEventDungeonClearData(sub.m_Index);
        AddEventDungeonClearData(
            sub.m_Index, Math.Max(step.m_Index, before?.m_LastIndex ?? 0), 1 + (before?.m_TodayPlayCount ?? 0));
    }

    // Stages and their themes

    public void SetStageReferenceData(EventSubRefData subEvent, EventStageRefData stage) =>
        (m_StageEventSubReferenceData, m_StageReferenceData) = (subEvent, stage);

    public void AddEventStageData(int stage, int starCount) =>
        StageOf(stage).m_StarCount = Math.Max(StageOf(stage).m_StarCount, starCount);

    EventStageData StageOf(int id)
    {
        if (!stages.TryGetValue(id, out var stage)) stages.Add(id, stage = new());
        return stage;
    }

    /// <summary>Nothing for a stage that was never cleared.</summary>
    public EventStageData? GetEventStageData(int stage) => stages.GetValueOrDefault(stage);
    public int GetStageStar(int stage) => GetEventStageData(stage)?.m_StarCount ?? 0;

    /// <summary>Counts a won battle that the server has confirmed.</summary>
    public void ClearEventStage(int deadCount)
    {
        if (m_StageReferenceData is not { ReferenceID: var id }) return;
        var isFirst = GetEventStageData(id) == null;
        var stage = StageOf(id);
        var earned = StageManager.ClearStars(deadCount);
        stage.m_FirstClear = isFirst;
        if (stage.m_StarCount >= earned) return;
        newStars[id] = new(id, stage.m_StarCount, earned);
        stage.m_StarCount = earned;
    }

    public EventStageThemeData AddEventStageThemeData(int id, bool reward1, bool reward2, bool reward3)
    {
        if (!themes.TryGetValue(id, out var theme)) themes.Add(id, theme = new());
        theme.m_IsRewards = [reward1, reward2, reward3];
        return theme;
    }

    public EventStageThemeData? GetEventStageThemeData(int id) => themes.GetValueOrDefault(id);

    // Stars that the event's map has still to show
    public FxStarInfo? GetFxStarInfo(int stage) => newStars.GetValueOrDefault(stage);
    public void RemoveGetFxStarInfo(int stage) => newStars.Remove(stage);

    /// <summary>Red dot: the story of a cleared event stage has not been rewarded yet.</summary>
    public bool GetStroyRewardCheck() => StoryEventTBL.GetAllStoryKeyList().Exists(id =>
        StoryEventTBL.GetData(id) is { reward_type: not REWARD_ITEM_TYPE.NONE } story && stages.ContainsKey(story.type_value)
        && !PlayerData.I.RewardStoryList.Contains(id));
}
