namespace Nivra.Server;

/// <summary>Which events run, and what their parts give away: days, draws and boxes.</summary>
static class EventRules
{
    /// <summary>A part runs while it and its event do.</summary>
    static bool IsRunning(EventSubRefData part) => part.m_EventStart <= Day.Now && part.m_EventEnd > Day.Now && MainOf(part) != null;

    static EventMainRefData? MainOf(EventSubRefData part) =>
        EventMainTBL.GetData(part.m_GroupId) is { } main && main.m_EventStart <= Day.Now && main.m_EventEnd > Day.Now ? main : null;

    public static IEnumerable<EventSubRefData> Running(EVENT_TYPE type) =>
        EventSubTBL.All.Where(part => part.m_Type == type && IsRunning(part));

    /// <summary>The part that the request names.</summary>
    public static (EventSubRefData Row, EventProgress Progress) Part(this Request request, EVENT_TYPE type)
    {
        var row = EventSubTBL.GetData(request.Int("pEventID"));
        Unless(row?.m_Type == type, DBError);
        // What was begun on an event's last evening may be ended in the night.
        Unless(IsRunning(row!) || row!.m_EventEnd <= Day.Now && row.m_EventEnd > Day.Lately, Stale);
        return (row!, request.Get<Events>().Of(row!.m_Index));
    }

    public static void Info(Request request, Reply reply)
    {
        var events = request.Get<Events>();
        reply.Rows("oEventInfo", EventSubTBL.All.Where(part => MainOf(part) != null && part.m_EventEnd > Day.Now), part =>
        [
            ("cSubID", part.m_Index), ("cMainID", part.m_GroupId), ("cMainEventRemainSec", Day.SecondsUntil(MainOf(part)!.m_EventEnd)),
            ("cSubEventRemainSec", part.m_EventStart <= Day.Now ? Day.SecondsUntil(part.m_EventEnd) : 0),
            ("cSubEventStartRemainSec", Day.SecondsUntil(part.m_EventStart)),
        ]);
        reply.Rows("oDungeonInfo", Running(EVENT_TYPE.DUNGEON).Where(part => events.Of(part.m_Index).Step > 0), part =>
            [("cEventID", part.m_Index), ("cLastStageID", events.Of(part.m_Index).Step), ("cTodayPlayCount", events.Of(part.m_Index).Plays)]);
        reply.Rows("oGachaInfo", Running(EVENT_TYPE.GACHA), part =>
            [("cEventID", part.m_Index), ("cCount", events.Of(part.m_Index).Count), ("cRecvID", events.Of(part.m_Index).Received)]);
        reply.Rows("oAttendanceInfo", Running(EVENT_TYPE.ATTENDANCE), part => Row(part, events.Of(part.m_Index)));
        reply.Rows("oBoxInfo", Running(EVENT_TYPE.MAGIC_BOX), part =>
            [("cEventID", part.m_Index), ("cOpenCount", events.Of(part.m_Index).Plays)]);
        reply.Rows("oMissionInfo", EventMissionRules.Missions(request));
        reply.Rows("oMissionPassInfo", EventMissionRules.Steps(request));
        EventBattleRules.Tell(request, reply);
    }

    // Attendance

    static int DaysOf(EventSubRefData part) => AttendanceTBL.GetTypeMaxDayData((AttendanceType)part.m_TypeValue1)?.Day ?? 0;

    /// <summary>Today's gift hasn't been taken. The everyday calendar begins anew after its last day.</summary>
    static bool IsWaiting(EventSubRefData part, EventProgress progress)
    {
        if (progress.Attended == Day.Today) return false;
        progress.Bonus = 0;
        if (progress.Count >= DaysOf(part) && (AttendanceType)part.m_TypeValue1 == AttendanceType.Nomal) progress.Count = 0;
        return progress.Count < DaysOf(part);
    }

    static (string, object)[] Row(EventSubRefData part, EventProgress progress) =>
    [
        ("cEventID", part.m_Index), ("cRewardCount", IsWaiting(part, progress) ? 1 : 0),
        ("cCount", progress.Count), ("cBonusReward", progress.Bonus),
    ];

    /// <summary>For the dots of the lobby.</summary>
    public static IEnumerable<int> Waiting(Request request) => Running(EVENT_TYPE.ATTENDANCE)
        .Where(part => IsWaiting(part, request.Get<Events>().Of(part.m_Index))).Select(part => part.m_Index);

    /// <summary>The day's gift; asked a second time, what there is for an advert.</summary>
    public static void Attend(Request request, Reply reply)
    {
        var (part, progress) = request.Part(EVENT_TYPE.ATTENDANCE);
        var isBonus = !IsWaiting(part, progress);
        Unless(!isBonus || progress.Bonus == 1, Aleady_Get_Reward);
        if (!isBonus) (progress.Count, progress.Attended) = (progress.Count + 1, Day.Today);
        var day = AttendanceTBL.GetTypeList((AttendanceType)part.m_TypeValue1).Find(day => day.Day == progress.Count)
            ?? throw new Refusal(DBError);
        progress.Bonus = isBonus ? 2 : day.bonusRewardItem.eType != REWARD_ITEM_TYPE.NONE ? 1 : 0;
        if (isBonus) request.Did(MISSION_TYPE.AD_Play);
        reply.Row("oInfo", Row(part, progress)).Rows("oRewardInfo", request.Grant([isBonus ? day.bonusRewardItem : day.rewardItem]));
    }

    // Draws

    public static void Draw(Request request, Reply reply)
    {
        var ((part, progress), count) = (request.Part(EVENT_TYPE.GACHA), request.Count("pUseCount", 10));
        var left = request.Get<Bag>().Take(part.m_TypeValue3, count);
        progress.Count += count;
        reply.Set("oEventID", part.m_Index);
        reply.Row("oInfo", ("cItemUidx", Key.Of(part.m_TypeValue3)), ("cLeftItemCount", left), ("cCount", progress.Count));
        reply.Rows("oResultInfo", request.Grant(Enumerable.Range(0, count).Select(_ => Rewards.Draw(part.m_TypeValue2))));
    }

    /// <summary>For the number of draws: all that are due.</summary>
    public static void TakeDrawReward(Request request, Reply reply)
    {
        var (part, progress) = request.Part(EVENT_TYPE.GACHA);
        var due = EventGachaRewardTBL.GetEventGachaRewardRefDataList(part.m_TypeValue1)
            .FindAll(step => step.m_Level <= progress.Count && step.m_Index > progress.Received);
        Unless(due.Count > 0, NotEnough_MissionCount);
        progress.Received = due[^1].m_Index;
        reply.Set("oEventID", part.m_Index).Set("oRecvRewardID", progress.Received);
        reply.Rows("oRewardInfo", request.Grant(due.SelectMany(step =>
            Rewards.Of(step.m_RewardItemType, step.m_RewardItemID, step.m_RewardItemCount))));
    }

    /// <summary>Who has drawn most. The player has no place before his first draw.</summary>
    public static void DrawRanking(Request request, Reply reply)
    {
        var (part, progress) = request.Part(EVENT_TYPE.GACHA);
        var all = Rival.All.Select(rival => (Who: rival, Count: (int)(400 * Math.Pow(rival.Luck(part.m_Index).NextDouble(), 3))));
        if (progress.Count > 0) all = all.Append((request.Me(), progress.Count));
        reply.Rows("oRankList", all.Where(place => place.Count > 0).OrderByDescending(place => place.Count).Index(), place =>
            [.. place.Item.Who.Columns, ("cRank", place.Index + 1), ("cCount", place.Item.Count)]);
    }

    // Boxes: one a day is free, the others cost an advert each

    public static void OpenBox(Request request, Reply reply)
    {
        var (part, progress) = request.Part(EVENT_TYPE.MAGIC_BOX);
        var forAdvert = request.Flag("pViewAds");
        Unless(progress.Plays < DefaultDataTBL.GetData(DefaultData.magic_box_advertisement_num_max), Not_Enough_Count);
        Unless(progress.Plays == 0 || forAdvert, Not_Enough_Count);
        progress.Plays++;
        if (forAdvert) request.Did(MISSION_TYPE.AD_Play);
        var row = request.Grant(Rewards.Draw(DefaultDataTBL.GetData(DefaultData.magic_box_item_group)));
        // This reply, too, calls the key of the goods by another name.
        reply.Row("oInfo", [("cEventID", part.m_Index), ("cOpenCount", progress.Plays), .. row, ("cRewardKey", row[1].Item2)]);
    }
}
