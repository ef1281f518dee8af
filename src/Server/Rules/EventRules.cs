namespace Nivra.Server;

/// <summary>Which events run, and what their parts give away: days, draws and boxes.</summary>
static class EventRules
{
    /// <summary>What the keenest of the others draw in a period; who plays all of a festival comes near it.</summary>
    const int MostDraws = 600;

    /// <summary>A part runs while it and its event do.</summary>
    static bool IsRunning(EventSubRefData part) => Period.Of(part).IsOpen && MainOf(part).IsOpen;

    static Period MainOf(EventSubRefData part) => EventMainTBL.GetData(part.m_GroupId) is { } main ? Period.Of(main) : default;

    public static IEnumerable<EventSubRefData> Running(EVENT_TYPE type) =>
        EventSubTBL.All.Where(part => part.m_Type == type && IsRunning(part));

    /// <summary>The part that the request names.</summary>
    public static (EventSubRefData Row, EventProgress Progress) Part(this Request request, EVENT_TYPE type)
    {
        var row = EventSubTBL.GetData(request.Int("pEventID"));
        Unless(row?.m_Type == type, DBError);
        var events = request.Get<Events>();
        // A battle that was begun in an event's last moments belongs to that event, not to the next.
        if (type is EVENT_TYPE.DUNGEON or EVENT_TYPE.STAGE && events.JustEnded(row!) is { } last) return (row!, last);
        Unless(IsRunning(row!), Stale);
        return (row!, events.Of(row!.m_Index));
    }

    public static void Info(Request request, Reply reply)
    {
        var events = request.Get<Events>();
        reply.Rows("oEventInfo", EventSubTBL.All.Where(part => MainOf(part).IsOpen && !Period.Of(part).IsOver), part =>
        [
            ("cSubID", part.m_Index), ("cMainID", part.m_GroupId), ("cMainEventRemainSec", MainOf(part).SecondsLeft),
            ("cSubEventRemainSec", Period.Of(part).SecondsLeft),
            ("cSubEventStartRemainSec", Day.SecondsUntil(Period.Of(part).Start)),
        ]);
        reply.Rows("oDungeonInfo", Running(EVENT_TYPE.DUNGEON).Where(part => events.Of(part.m_Index).Step > 0), part =>
        [
            ("cEventID", part.m_Index), ("cLastStageID", events.Of(part.m_Index).Step),
            ("cTodayPlayCount", events.Of(part.m_Index).Plays),
        ]);
        reply.Rows("oGachaInfo", Running(EVENT_TYPE.GACHA), part =>
        [
            ("cEventID", part.m_Index), ("cCount", events.Of(part.m_Index).Count), ("cRecvID", events.Of(part.m_Index).Received),
        ]);
        reply.Rows("oAttendanceInfo", Running(EVENT_TYPE.ATTENDANCE), part => Row(part, events.Of(part.m_Index)));
        reply.Rows("oBoxInfo", Running(EVENT_TYPE.MAGIC_BOX), part =>
            [("cEventID", part.m_Index), ("cOpenCount", events.Of(part.m_Index).Plays)]);
        reply.Rows("oMissionInfo", EventMissionRules.Missions(request));
        reply.Rows("oMissionPassInfo", EventMissionRules.Steps(request));
        EventBattleRules.Tell(request, reply);
    }

    // Attendance

    static int DaysOf(EventSubRefData part) => AttendanceTBL.GetTypeMaxDayData((AttendanceType)part.m_TypeValue1)?.Day ?? 0;

    static bool HasAttended(EventProgress progress) => progress.Plays > 0 || Day.Holds(progress.Attended, Span.Day);

    /// <summary>The days whose gifts were taken. The everyday calendar begins anew after its last one.</summary>
    static int DaysTaken(EventSubRefData part, EventProgress progress) =>
        (AttendanceType)part.m_TypeValue1 == AttendanceType.Nomal && progress.Count >= DaysOf(part)
            && !HasAttended(progress) ? 0 : progress.Count;

    /// <summary>The gifts that wait: today's, and where the calendar forgives it those of the days before.</summary>
    static int Due(EventSubRefData part, EventProgress progress)
    {
        if (HasAttended(progress)) return 0;
        var taken = DaysTaken(part, progress);
        var days = part.m_TypeValue2 == 1 ? (Day.Today - Period.Of(part).Start.Date).Days + 1 - taken : 1;
        return Math.Clamp(days, 0, Math.Max(0, DaysOf(part) - taken));
    }

    /// <summary>Today's second present: 1 waits for an advert, 2 is taken.</summary>
    static int Bonus(EventProgress progress) => Day.Holds(progress.Attended, Span.Day) ? progress.Bonus : 0;

    static (string, object)[] Row(EventSubRefData part, EventProgress progress) =>
    [
        ("cEventID", part.m_Index), ("cRewardCount", Due(part, progress)), ("cCount", DaysTaken(part, progress)),
        ("cBonusReward", Bonus(progress)),
    ];

    /// <summary>For the dots of the lobby.</summary>
    public static IEnumerable<int> Waiting(Request request) => Running(EVENT_TYPE.ATTENDANCE)
        .Where(part => Due(part, request.Get<Events>().Of(part.m_Index)) > 0).Select(part => part.m_Index);

    /// <summary>The gifts that are due; asked again, what there is for an advert.</summary>
    public static void Attend(Request request, Reply reply)
    {
        var (part, progress) = request.Part(EVENT_TYPE.ATTENDANCE);
        var due = Due(part, progress);
        // An advert that began before midnight pays for yesterday's present, and leaves the new day's gift where it is.
        var isLate = request.Has("pViewAds") && progress.Bonus == 1 && progress.Attended == Day.Lately.Date;
        var days = AttendanceTBL.GetTypeList((AttendanceType)part.m_TypeValue1);
        if (due == 0 || isLate)
        {
            Unless(isLate || Bonus(progress) == 1, Aleady_Get_Reward);
            progress.Bonus = 2;
            request.Did(MISSION_TYPE.AD_Play);
            Give(days.Where(day => day.Day == progress.Count).Select(day => day.bonusRewardItem));
            return;
        }
        var taken = DaysTaken(part, progress);
        (progress.Count, progress.Attended, progress.Plays) = (taken + due, Day.Today, 1);
        AttendanceRefData[] gifts = [.. days.Where(day => day.Day > taken && day.Day <= progress.Count)];
        progress.Bonus = gifts[^1].bonusRewardItem.eType != REWARD_ITEM_TYPE.NONE ? 1 : 0;
        Give(gifts.Select(day => day.rewardItem));

        void Give(IEnumerable<DropItem_Info> gifts) =>
            reply.Row("oInfo", Row(part, progress)).Rows("oRewardInfo", request.Grant(gifts));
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

    public static void DrawRanking(Request request, Reply reply)
    {
        var (part, progress) = request.Part(EVENT_TYPE.GACHA);
        var (start, end) = Period.Of(part);
        reply.Rows("oRankList", Ranking(request, start, (Day.Today.AddDays(1) - start) / (end - start), progress.Count).Index(),
            place => [.. place.Item.Who.Columns, ("cRank", place.Index + 1), ("cCount", place.Item.Count)]);
    }

    /// <summary>Who has drawn most; nobody has a place before his first draw. The others draw a little every day.</summary>
    /// <param name="share">How much of the period has gone by tonight.</param>
    static List<(Rival Who, int Count)> Ranking(Request request, DateTime start, double share, int draws) =>
    [
        .. request.Rivals()
            .Select(rival => (Who: rival, Zeal: Math.Pow(rival.Luck(Period.RoundOf(start)).NextDouble(), 3)))
            .Select(other => (other.Who, Count: (int)(MostDraws * share * other.Zeal)))
            .Append((Who: request.Me(), Count: draws)).Where(place => place.Count > 0).OrderByDescending(place => place.Count),
    ];

    /// <summary>For each wheel that has ended, what the player's last place on it earns.</summary>
    public static void MailPrizes(Request request)
    {
        var events = request.Get<Events>();
        // Asking for the progress closes a period that is over.
        foreach (var part in EventSubTBL.All.Where(part => part.m_Type == EVENT_TYPE.GACHA)) events.Of(part.m_Index);
        foreach (var wheel in events.Unpaid)
        {
            var rank = 1 + Ranking(request, wheel.Since, 1, wheel.Count)
                .FindIndex(place => place.Who.Index == request.Account.Id);
            if (EventGachaRankRewardTBL.GetRankDataList().RowOfRank(rank) is { } prize)
                request.Get<Mailbox>().Send(Letter.WheelPrize, prize.rankRewardItems);
        }
        events.Unpaid.Clear();
    }

    // Boxes: one a day is free, the others cost an advert each

    public static void OpenBox(Request request, Reply reply)
    {
        var (part, progress) = request.Part(EVENT_TYPE.MAGIC_BOX);
        Unless(progress.Plays < DefaultDataTBL.GetData(DefaultData.magic_box_advertisement_num_max), Not_Enough_Count);
        Unless(progress.Plays == 0 || request.Flag("pViewAds"), Not_Enough_Count);
        progress.Plays = request.Spend(progress.Plays, Use.LateBox);
        var gift = Rewards.Draw(DefaultDataTBL.GetData(DefaultData.magic_box_item_group));
        var key = request.Give(gift);
        // This reply, too, calls the key of the goods by another name.
        reply.Row("oInfo", [
            ("cEventID", part.m_Index), ("cOpenCount", progress.Plays), .. Rewards.Row(gift, key), ("cRewardKey", key)]);
    }
}
