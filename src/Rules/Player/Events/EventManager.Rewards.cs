/*
 * Keeps the player's progress in event rewards, mostly by sub-event id, and works out from it
 * which events show a red dot. The Add methods store reported progress, and CheckIssue later
 * weighs those records against the reference tables, the inventory and the issue lists. Events
 * should be added with AddEventData first: a mission of an unknown sub-event is dropped, and its
 * attendance count is stored as it came. Init empties these records through ClearRewards, whereas
 * ForgetPeriods leaves them as they are.
 */
namespace Nivra.Rules;

/// <summary>What events give away: draws, attendance, missions, passes and boxes, and the red dots of all of them.</summary>
public sealed partial class EventManager
{
    readonly Dictionary<int, EventGachaData> gachas = [];
    readonly Dictionary<int, EventAttendanceData> attendances = [];
    readonly Dictionary<int, List<MissionData>> missions = [];
    /// <summary>
    /// One flat list, since several sub-events can share a step. A step's group is not stored but
    /// looked up through its eventSubID.
    /// </summary>
    readonly List<EventMissionPassData> passSteps = [];
    readonly Dictionary<int, int> openedBoxes = [];

    /// <summary>Events whose missions have a reward waiting, as the server has it.</summary>
    public List<int> m_MissionIssueIdxList { get; } = [];

    /// <summary>The same of the mission passes.</summary>
    public List<int> m_MissionPassIssueIdxList { get; } = [];

    /// <summary>Red dot of the attendance button, as the server has it.</summary>
    public bool isAttendanceIssue { get; set; }

    public List<Rank> m_GachaRankList { get; set; } = [];
    public Rank m_MyGachaRank { get; set; } = new();

    void ClearRewards()
    {
        gachas.Clear();
        attendances.Clear();
        missions.Clear();
        passSteps.Clear();
        openedBoxes.Clear();
        m_MissionIssueIdxList.Clear();
        m_MissionPassIssueIdxList.Clear();
        (m_GachaRankList, m_MyGachaRank) = ([], new());
    }

    // Draws, attendance and boxes, each by sub-event

    public void AddEventGachaData(int subId, int totalCount, int receivedId) =>
        gachas[subId] = new() { m_TotalCount = totalCount, m_ReceiveId = receivedId };

    public EventGachaData? GetEventGachaData(int subId) => gachas.GetValueOrDefault(subId);

    public void AddEventAttendanceData(int subId, int days, int rewardCount, int bonus)
    {
        // Where m_TypeValue2 is 0 the count becomes a yes or no: 3 is stored as 1, and -1 as 0. A
        // sub-event not yet added gives null, which is not 0, so its count stays unclamped.
        if (GetEventSubData(subId)?.m_RefData.m_TypeValue2 == 0) rewardCount = Math.Clamp(rewardCount, 0, 1);
        attendances[subId] = new() { m_DayCount = days, m_RewardCount = rewardCount, m_State = bonus };
    }

    public EventAttendanceData? GetEventAttendanceData(int subId) => attendances.GetValueOrDefault(subId);

    public void AddRandomBox(int subId, int openCount) => openedBoxes[subId] = openCount;
    /// <summary>
    /// 0 also stands for a sub-event with no record.
    /// </summary>
    public int GetRandomBoxCount(int subId) => openedBoxes.GetValueOrDefault(subId);

    // Missions

    /// <summary>A mission that is known already changes in place: screens that show it see its new count.</summary>
    public void AddEventMissionData(int subId, int id, int count, bool isReward)
    {
        if (GetEventSubData(subId) == null || EventMissionTBL.GetData(id) is not { } row) return;
        if (!missions.TryGetValue(subId, out var list)) missions.Add(subId, list = []);
        if (list.Find(held => held.index == id) is not { } mission)
        {
            mission = new(id, MissionCategory.Event, row.m_Type, row.m_Value1, row.m_Value2, row.m_NameId, row.m_RewardItems);
            // Done only on creation, so repeated reports of a daily mission don't stack the
            // prefix.
            if (row.m_isDaily) mission.titleText = StringTBL.GetData(113486) + mission.titleText;
            list.Add(mission);
        }
        mission.Report(count, isReward);
    }

    public List<MissionData>? GetMissionList(int subId) => missions.GetValueOrDefault(subId);
    /// <summary>
    /// Searches across the sub-events; if two hold the same id, the first one found is returned.
    /// </summary>
    public MissionData? GetMissionData(int id) =>
        missions.Values.SelectMany(list => list).FirstOrDefault(mission => mission.index == id);

    bool MissionWaits(int subId) => GetMissionList(subId)?.Exists(mission => mission.state == MissionState.Reward) ?? false;

    /// <summary>After a reward was taken: the server's red dot goes with the last of them.</summary>
    public void RemoveMissionIssueIndex(int subId)
    {
        // The taken mission must have left the Reward state before this call, or it still counts
        // as waiting and the entry stays. Once the list is empty, CheckIssue judges mission events
        // by their own missions instead.
        if (!MissionWaits(subId)) m_MissionIssueIdxList.Remove(subId);
    }

    // Mission passes, whose steps events share by a group

    public void AddMissionPassData(int subId, int id, int count, bool isReward, bool isPassReward)
    {
        // Looks in the table, not among the announced events, so a pass can be stored before its
        // event is added.
        if (EventSubTBL.GetData(subId) is not { m_TypeValue1: var group } || MissionPassTBL.GetData(id) is not { } row) return;
        // Sub-events 7 and 8 with the same m_TypeValue1 share one step for an id: a report for 8
        // overwrites the one for 7, eventSubID included.
        if (GetMissionPassData(group, id) is not { } step) passSteps.Add(step = new(row));
        (step.eventSubID, step.missionCount, step.isReward, step.isPassReward) = (subId, count, isReward, isPassReward);
    }

    /// <summary>
    /// Changes only the two flags of a step that is already stored; an unknown step is ignored.
    /// </summary>
    public void SetMissionPassData(int subId, int id, bool isReward, bool isPassReward)
    {
        if (EventSubTBL.GetData(subId) is { } sub && GetMissionPassData(sub.m_TypeValue1, id) is { } step)
            (step.isReward, step.isPassReward) = (isReward, isPassReward);
    }

    public List<EventMissionPassData> GetMissionPassList(int group) =>
        passSteps.FindAll(step => EventSubTBL.GetData(step.eventSubID)?.m_TypeValue1 == group);

    public EventMissionPassData? GetMissionPassData(int group, int id) =>
        GetMissionPassList(group).Find(step => step.missionID == id);

    public bool IsGetMissionPassReward(int group) =>
        GetMissionPassList(group).Exists(step => step.isGetReward || step.isGetPassReward);

    /// <summary>Everything is taken, the paid track included.</summary>
    public bool IsGetMissionPassClear(int group) =>
        GetMissionPassList(group) is { Count: > 0 } steps && steps.TrueForAll(step => step.isReward && step.isPassReward);

    // Red dots

    /// <summary>The server's list of passes counts where there is one.</summary>
    public bool IsGetMissionReward(int subId) =>
        m_MissionPassIssueIdxList.Count > 0 ? m_MissionPassIssueIdxList.Contains(subId) : MissionWaits(subId);

    public bool CheckIssue(EventMainData main) => GetEventSubDatas(main.m_RefData.m_Index).Exists(CheckIssue);

    public bool CheckIssue(EventSubData sub)
    {
        var row = sub.m_RefData;
        // A dungeon without a clear record shows the dot, because comparing null yields false and
        // is then negated; with a limit of 3, two plays show it and three don't. For draws, a
        // reward counts when its level is reached and its index lies above the last one taken:
        // with 15 draws, level 10 can count but level 20 cannot. One held item of m_TypeValue3 is
        // enough too.
        return row.m_Type switch
        {
            EVENT_TYPE.DUNGEON => !(GetEventDungeonClearData(row.m_Index)?.m_TodayPlayCount
                >= DefaultDataTBL.GetData(DefaultData.event_dungeon_play_num)),
            EVENT_TYPE.GACHA => GetEventGachaData(row.m_Index) is { } gacha
                && (EventGachaRewardTBL.GetEventGachaRewardRefDataList(row.m_TypeValue1)
                        .Exists(reward => reward.m_Level <= gacha.m_TotalCount && reward.m_Index > gacha.m_ReceiveId)
                    || ItemInvenManager.I.GetItemCount(row.m_TypeValue3) > 0),
            EVENT_TYPE.MISSION => m_MissionIssueIdxList.Count > 0
                ? m_MissionIssueIdxList.Contains(row.m_Index)
                : MissionWaits(row.m_Index),
            EVENT_TYPE.ATTENDANCE => GetEventAttendanceData(row.m_Index) is { m_RewardCount: > 0 } attendance
                && attendance.m_DayCount < AttendanceTBL.GetTypeMaxDayData((AttendanceType)row.m_TypeValue1)?.Day,
            EVENT_TYPE.STAGE => EventStageThemeTBL.GetData(row.m_TypeValue1) != null && ThemeRewardWaits(row.m_TypeValue1),
            _ => false,
        };
    }

    bool ThemeRewardWaits(int theme)
    {
        // This local list hides the field of the same name. Stages without a record add 0 stars,
        // and a theme without one passes null for its taken rewards.
        var stages = EventStageTBL.GetStageList(theme);
        return StarRewards.IsAnyDue(
            stages.Count, stages.Sum(stage => GetStageStar(stage.ReferenceID)), GetEventStageThemeData(theme)?.m_IsRewards);
    }
}
