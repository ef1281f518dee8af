namespace Nivra.Rules;

/// <summary>A main event that the server has announced. The event 1000 gathers what the attendance screen shows.</summary>
public sealed class EventMainData(EventMainRefData row)
{
    public EventMainRefData m_RefData { get; } = row;
    public CustomTimer m_RemainTimer { get; } = new();
    public bool m_bIngEvent => m_RemainTimer.REMAIN_TIME > 0;
}

/// <summary>One content of a main event: waiting to start, running or over.</summary>
public sealed class EventSubData(EventSubRefData row)
{
    public EventSubRefData m_RefData { get; } = row;
    public CustomTimer m_RemainTimer { get; } = new();
    public CustomTimer m_StartRemainTimer { get; } = new();
    public bool m_bIngEvent => m_RemainTimer.REMAIN_TIME > 0;
    public bool m_bIngWaitEvent => m_StartRemainTimer.REMAIN_TIME > 0;
    public bool IsOpen => m_bIngEvent && !m_bIngWaitEvent;

    /// <summary>The player owns the paid track of this mission pass.</summary>
    public bool buyPass => m_RefData.m_Type == EVENT_TYPE.MISSION_PASS && PackageManager.I.HasMissionPass(m_RefData.m_Index);
}

public sealed class EventDungeonClearData
{
    /// <summary>The highest step cleared.</summary>
    public int m_LastIndex;
    public int m_TodayPlayCount;
}

public sealed class EventStageData
{
    public int m_StarCount;

    /// <summary>The battle just won was the first on this stage.</summary>
    public bool m_FirstClear;
}

public sealed class EventStageThemeData
{
    /// <summary>Which of the three star rewards are taken.</summary>
    public bool[] m_IsRewards = new bool[3];

    /// <summary>Today: plays, and adverts watched for more.</summary>
    public int m_PlayCount, m_AdCount;
}

public sealed class EventGachaData
{
    public int m_TotalCount;

    /// <summary>The last reward taken for a number of draws.</summary>
    public int m_ReceiveId;
}

public sealed class EventAttendanceData
{
    public int m_DayCount;

    /// <summary>Rewards that wait; for some events only whether any does.</summary>
    public int m_RewardCount;

    /// <summary>1: a bonus waits behind an advert.</summary>
    public int m_State;
}

/// <summary>A step of a mission pass: one reward for everybody, and further ones for those who bought the pass.</summary>
public sealed class EventMissionPassData(MissionPassRefData row)
{
    public int eventSubID;
    public MissionPassRefData data { get; } = row;
    public int missionID => data.ReferenceID;
    public int missionNeedCount => data.value;
    public int missionCount;
    public bool isReward, isPassReward;

    bool IsDone => missionCount >= missionNeedCount;
    public bool isGetReward => IsDone && !isReward;
    public bool isGetPassReward => IsDone && !isPassReward && PackageManager.I.HasMissionPass(eventSubID);
}
