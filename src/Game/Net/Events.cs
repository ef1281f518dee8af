/*
 * Keeps EventManager.I in step with the server. EventList loads the state of the events in one
 * reply, and the other calls change the entries that they concern. The small Take methods read a
 * row the same way whether it comes from the full list or from a single action. Rewards are shown
 * at once, after a chest, or, for battles, handed to EventManager, because the player hasn't seen
 * the battle yet.
 */
namespace Nivra.Game;

/// <summary>
/// Events. Each call names the part of an event that it is about. The clears report a battle that is computed but not shown
/// yet, as those of the other modes do.
/// </summary>
public static partial class NetManager
{
    /// <summary>Which events run, and how far the player is with all of them.</summary>
    public static void EventList(Action<bool>? done = null) => Send(NETCALL.EventInfo, "EventInfo", [], reply =>
    {
        var events = EventManager.I;
        // Taken from the reply before the old periods are forgotten, so they are still there if
        // the list can't be read.
        var parts = reply.Rows("oEventInfo");
        events.ForgetPeriods();
        // The times are whole seconds that are easily confused, so they are passed by name.
        foreach (var row in parts)
            events.AddEventData(row.Int("cSubID"), row.Int("cMainID"), subRemain: row.Int("cSubEventRemainSec"),
                mainRemain: row.Int("cMainEventRemainSec"), subStartRemain: row.Int("cSubEventStartRemainSec"));
        // This list and the ones after it belong to kinds of event that may not be running, so
        // each may be missing.
        foreach (var row in reply.RowsIfAny("oDungeonInfo"))
            events.AddEventDungeonClearData(row.Int("cEventID"), row.Int("cLastStageID"), row.Int("cTodayPlayCount"));
        foreach (var row in reply.RowsIfAny("oGachaInfo"))
            events.AddEventGachaData(row.Int("cEventID"), row.Int("cCount"), row.Int("cRecvID"));
        foreach (var row in reply.RowsIfAny("oMissionInfo")) TakeEventMission(row.Int("cEventID"), row);
        foreach (var row in reply.RowsIfAny("oAttendanceInfo"))
            events.AddEventAttendanceData(
                row.Int("cEventID"), row.Int("cCount"), row.Byte("cRewardCount"), row.Byte("cBonusReward"));
        foreach (var row in reply.RowsIfAny("oMissionPassInfo")) TakePassStep(row.Int("cEventID"), row);
        foreach (var row in reply.RowsIfAny("oBoxInfo")) events.AddRandomBox(row.Int("cEventID"), row.Int("cOpenCount"));
        foreach (var row in reply.RowsIfAny("oThemeInfo"))
        {
            // Adds the star rewards first and returns the theme, which then gets the day's counts.
            var theme = TakeEventTheme(row);
            (theme.m_PlayCount, theme.m_AdCount) = (row.Int("cTodayPlayCount"), row.Int("cAdsViewCount"));
        }
        foreach (var row in reply.RowsIfAny("oStageInfo")) events.AddEventStageData(row.Int("cStage"), row.Byte("cStar"));
        // Comes last, so that a reply that fails halfway leaves the request standing.
        events.RequestAllEventInfo = false;
    }, done);

    static void TakeEventMission(int part, Row row) =>
        EventManager.I.AddEventMissionData(part, row.Int("cMissionUID"), row.Int("cUserCnt"), row.Byte("cIsReward") != 0);

    /// <summary>
    /// A step of a pass has two rewards, the common one and that of the pass, and each is marked as
    /// taken on its own.
    /// </summary>
    static void TakePassStep(int part, Row row) => EventManager.I.AddMissionPassData(
        part, row.Int("cMissionUID"), row.Int("cUserCnt"), row.Byte("cIsReward") != 0, row.Byte("cIsPassReward") != 0);

    /// <summary>
    /// Returns the entry so that EventList can add the play counts; EventStageThemeReward needs
    /// only the flags.
    /// </summary>
    static EventStageThemeData TakeEventTheme(Row row) => EventManager.I.AddEventStageThemeData(
        row.Int("cThemeIdx"), row.Flag("cIsReward1"), row.Flag("cIsReward2"), row.Flag("cIsReward3"));

    // Battles

    public static void EventDungeonClear(int part, int step, Action<bool>? done = null) => Send(
        NETCALL.EventDungeon_Clear, "EventDungeon_Clear", [("pEventID", part), ("pStageID", step)], reply =>
        {
            PlayerData.I.SetRuby(reply.First("oAnsInfo").Int("cRuby"));
            // The rewards go to the manager and not to the popup, which would give away the result
            // of the battle.
            EventManager.I.ClearDungeon(reply.Rewards());
        }, done);

    public static void EventStageClear(int part, int stage, int deadCount, Action<bool>? done = null) => Send(
        NETCALL.EventStageClear, "EventStageClear",
        [("pEventID", part), ("pStageID", stage), ("pDeadCharCount", deadCount)], reply =>
        {
            // The request knows the stage, but the count belongs to its theme, which the table
            // gives. If either is unknown, only the count is skipped and the clear still goes on.
            if (EventStageTBL.GetData(stage) is { } row && EventManager.I.GetEventStageThemeData(row.ThemaIndex) is { } theme)
                theme.m_PlayCount = reply.First("oInfo").Int("cTodayPlayCount");
            EventManager.I.ClearEventStage(deadCount);
            // A clear may bring no reward at all, hence RewardsIfAny. The list waits here until
            // the battle has been shown.
            EventManager.I.m_StageClearRewardList = reply.RewardsIfAny();
        }, done);

    /// <summary>Every star reward of the theme that is due.</summary>
    public static void EventStageThemeReward(int part, int theme, Action<bool>? done = null) => Send(
        NETCALL.EventStageThemeReward, "EventStage_ThemeReward", [("pEventID", part), ("pThemeIdx", theme)], reply =>
        {
            var rewards = reply.Rows("oRewardInfo");
            TakeEventTheme(reply.First("oInfo"));
            // Grant runs for each row and returns what the popup lists, so one request can show
            // several star rewards together.
            NetReceive.Show(rewards.ConvertAll(NetReceive.Grant));
        }, done);

    // Draws, attendance and boxes

    /// <param name="count">1 or 10.</param>
    /// <param name="first">Gets what was won, and what opens the chest with it.</param>
    public static void EventGacha(int part, int count, Action<bool>? done = null,
        Action<List<DropItem_Info>, Action>? first = null) => Send(
        NETCALL.EventGacha_Gacha, "EventGacha_Gacha", [("pEventID", part), ("pUseCount", count)], reply =>
        {
            var info = reply.First("oInfo");
            var draws = info.Int("cCount");
            ItemInvenManager.I.UseItem(info.Int("cItemUidx"), info.Long("cLeftItemCount"));
            // The entry holds the number of draws and the last reward taken, and both are written
            // together. The reply tells only the draws, so the known reward id is passed on, or 0
            // if there is no entry yet.
            EventManager.I.AddEventGachaData(part, draws, EventManager.I.GetEventGachaData(part)?.m_ReceiveId ?? 0);
            var won = reply.Rewards("oResultInfo");
            // With a first callback the chest stays closed until the caller runs the action it
            // gets, for instance after a scene of its own. Without one it opens at once.
            if (first == null) OpenBox(won);
            else first(won, () => OpenBox(won));
        }, done);

    /// <summary>The chest first, then what was in it.</summary>
    static void OpenBox(List<DropItem_Info> rewards) => GlobalUI.Get<BoxOpenPopup>().Apply(() =>
    {
        NetReceive.Show(rewards);
        GlobalUI.Get<CommonRewardPopup>().GiveTimeToRead();
    });

    public static void EventGachaReward(int part, Action<bool>? done = null) => Send(
        NETCALL.EventGacha_Reward, "EventGacha_Reward", [("pEventID", part)], reply =>
        {
            // The reverse of a draw: the reward id is new and the known number of draws is passed
            // on.
            EventManager.I.AddEventGachaData(
                part, EventManager.I.GetEventGachaData(part)?.m_TotalCount ?? 0, reply.Int("oRecvRewardID"));
            NetReceive.Show(reply.Rewards());
        }, done);

    public static void EventRankGacha(int part, Action<bool>? done = null) => Send(
        NETCALL.EventRankGacha, "EventRankingGacha", [("pEventID", part)], reply =>
        {
            // Without a list the ranking is empty, and the player gets a blank Rank below.
            List<Rank> ranking = [.. reply.RowsIfAny("oRankList").Select(row => new Rank
            {
                rank = row.Int("cRank"), count = row.Int("cCount"), userInfo = UserOf(row),
            })];
            // Who hasn't drawn in this period has no place, whatever he had in the last.
            var mine = EventManager.I.m_MyGachaRank =
                ranking.Find(place => place.userInfo.userID == PlayerData.I.UserIndex) ?? new();
            // The player's row can come along although his place is beyond the list. At place 340
            // it is kept as his own rank but taken out of the list; at 100 or better it stays in
            // both.
            if (mine.rank > 100) ranking.Remove(mine);
            EventManager.I.m_GachaRankList = ranking;
        }, done);

    /// <summary>The day's gift.</summary>
    public static void EventAttendanceReward(int part, Action<bool>? done = null) => Attend([("pEventID", part)], done);

    /// <summary>The second present of a day, for an advert. That may have begun on the day before.</summary>
    public static void EventAttendanceBonus(int part, Action<bool>? done = null) =>
        Attend([("pEventID", part), ("pViewAds", 1)], done);

    /// <summary>
    /// The gift and the bonus are one call that differs only in pViewAds, and the reply is handled
    /// alike.
    /// </summary>
    static void Attend((string, object)[] values, Action<bool>? done) => Send(
        NETCALL.EventAttendance_Reward, "EventAttendance_Reward", values, reply =>
        {
            var info = reply.First("oInfo");
            // The event's id is taken from the reply. The reward count may be missing here, unlike
            // in EventList, where it is required.
            EventManager.I.AddEventAttendanceData(
                info.Int("cEventID"), info.Int("cCount"), info.IntOr0("cRewardCount"), info.Byte("cBonusReward"));
            NetReceive.Show(reply.Rewards());
        }, done);

    /// <param name="forAdvert">Paid by an advert just watched; the first one of a day is free.</param>
    public static void EventBoxOpen(int part, bool forAdvert, Action<bool>? done = null) => Send(
        NETCALL.EventBox_Open, "EventBox_Open", [("pEventID", part), ("pViewAds", forAdvert ? 1 : 0)], reply =>
        {
            var info = reply.First("oInfo");
            EventManager.I.AddRandomBox(info.Int("cEventID"), info.Int("cOpenCount"));
            // The row that tells the count is also the reward itself, so it is granted directly
            // and put in a list of one.
            OpenBox([info.Grant()]);
        }, done);

    // Missions and passes

    /// <summary>Brings the counts of the missions up to date, or those of the passes.</summary>
    public static void EventMissionInfo(bool ofPasses, Action<bool>? done = null) => Send(
        NETCALL.EventMissionInfo, "EventMissionInfo", [("pType", ofPasses ? 2 : 1)], reply =>
        {
            // The type in the reply decides how the rows are read, not the argument: 2 for passes,
            // 1 for missions. Any other type changes nothing.
            var type = reply.Byte("oReqType");
            foreach (var row in reply.Rows("oMissionInfo"))
                if (type == 2) TakePassStep(row.Int("cEventID"), row);
                else if (type == 1) TakeEventMission(row.Int("cEventID"), row);
        }, done);

    public static void EventMissionReward(int part, int mission, Action<bool>? done = null) => Send(
        NETCALL.EventMission_Reward, "EventMission_Reward", [("pEventID", part), ("pMissionID", mission)],
        reply => TakeEventMissions(part, reply), done);

    /// <summary>
    /// Answered with the same rows as a single reward, only more of them, so both share
    /// TakeEventMissions.
    /// </summary>
    public static void EventMissionRewardAll(int part, Action<bool>? done = null) => Send(
        NETCALL.EventMission_RewardAll, "EventMission_RewardAll", [("pEventID", part)],
        reply => TakeEventMissions(part, reply), done);

    static void TakeEventMissions(int part, Row reply)
    {
        foreach (var row in reply.Rows("oMissionInfo"))
        {
            var (id, isTaken) = (row.Int("cMissionUID"), row.Byte("cIsReward") != 0);
            // A row may leave out the count. Then the known one is kept, so a mission at 5 stays
            // at 5 and is only marked as taken; an unknown mission gets 0.
            var count = row.Has("cUserCnt") ? row.Int("cUserCnt") : EventManager.I.GetMissionData(id)?.count ?? 0;
            EventManager.I.AddEventMissionData(part, id, count, isTaken);
            Analytics.SetMissionLog(Analytics.EventMission, id);
        }
        // Done once for the event, after all rows are stored.
        EventManager.I.RemoveMissionIssueIndex(part);
        NetReceive.Show(reply.Rewards());
    }

    public static void EventMissionPassReward(int part, int step, Action<bool>? done = null) => Send(
        NETCALL.EventMissionPass_Reward, "EventMissionPass_Reward", [("pEventID", part), ("pMissionID", step)], reply =>
        {
            var row = reply.First("oMissionInfo");
            // No count is read from this row, so SetMissionPassData changes only the two marks.
            // TakePassStep would need a cUserCnt.
            EventManager.I.SetMissionPassData(
                part, row.Int("cMissionUID"), row.Byte("cIsReward") != 0, row.Byte("cIsPassReward") != 0);
            NetReceive.Show(reply.Rewards());
        }, done);

    public static void EventMissionPassRewardAll(int part, Action<bool>? done = null) => Send(
        NETCALL.EventMissionPass_RewardAll, "EventMissionPass_RewardAll", [("pEventID", part)], reply =>
        {
            // These rows carry the count as well, so they go through the same reader as those of
            // EventList.
            foreach (var row in reply.Rows("oMissionInfo")) TakePassStep(part, row);
            NetReceive.Show(reply.Rewards());
        }, done);
}
