/*
 * Exchanges progress and results of five battle modes with the server and stores them in each
 * mode's manager. The info calls load play counts, timers and records; the clear calls report a
 * finished battle and update them. Rewards are granted as the reply is read, while most clears
 * leave the list in the manager for the result screen. Strategy has calls of its own for the daily
 * reward, the rankings and the season's reward.
 */
namespace Nivra.Game;

/// <summary>
/// Tower, elements' dungeons, training, strategy and subjugation. The clears report a battle that is computed but not shown
/// yet: on true its sender shows it, on false it leaves for the lobby.
/// </summary>
public static partial class NetManager
{
    /// <summary>
    /// The rewards belong to the player as soon as the reply is read; SetClearResult only receives
    /// the list of what was granted.
    /// </summary>
    public static void ClearInfinityTower(TOWER_TYPE tower, int floor, Action<bool>? done = null) => Send(
        NETCALL.InfinityTowerClear, "InfinityTowerClear", [("pType", (int)tower), ("pStage", floor)],
        reply => TowerManager.I.SetClearResult(reply.Rewards()), done);

    public static void AttributeDungeonInfo(Action<bool>? done = null) => Send(
        NETCALL.AttributeDungeonInfo, "AttributeDungeonInfo", [], reply =>
        {
            AttributeDungeonManager.I.SetRemainTime(reply.Int("oRemainTimeSec"));
            // The rows may be missing altogether; the loop is then skipped, and
            // InitialAttDungeonInfo still runs after it.
            foreach (var row in reply.RowsIfAny("oInfo"))
                AttributeDungeonManager.I.AddAttributeDungeonClearInfo(
                    (PROPERTY)row.Byte("cType"), row.Byte("cTodayPlayCount"), row.Byte("cAdsViewCount"), row.Int("cStage"));
            AttributeDungeonManager.I.InitialAttDungeonInfo();
        }, done);

    /// <param name="forAdvert">It pays for this clear without a battle.</param>
    public static void AttributeDungeonClear(
        PROPERTY element, int stage, Action<bool>? done = null, bool forAdvert = false) => Send(
        NETCALL.AttributeDungeonCleer, "AttributeDungeonClear",
        [("pType", (int)element), ("pStage", stage), .. Paid(forAdvert)], reply =>
        {
            // The count and last stage stored here are the server's own, not derived from the
            // stage that was sent.
            var answer = reply.First("oAnsInfo");
            AttributeDungeonManager.I.SetAttributeDungeonClearInfo(
                (PROPERTY)answer.Byte("cType"), answer.Byte("cPlayCount"), answer.Int("cLastStageID"));
            // SetRuby takes a balance, while Grant below adds to it, so the order matters. With a
            // balance of 100 and a reward of 20 rubies the player ends at 120; the other way round
            // the reward would be overwritten.
            PlayerData.I.SetRuby(answer.Int("cRuby"));
            // This call brings a single reward row, wrapped in a list because SetClearResult takes
            // one.
            AttributeDungeonManager.I.SetClearResult([reply.First("oItemInfo").Grant()]);
        }, done);

    public static void TrainingCenterInfo(Action<bool>? done = null) => Send(
        NETCALL.TrainingCenterInfo, "TrainingCenterInfo", [], reply =>
        {
            var info = reply.First("oInfo");
            TrainingManager.I.SetRemainTime(info.Int("cRemainTimeSec"));
            TrainingManager.I.AddTainingClearInfo(
                info.Byte("cTodayPlayCount"), info.Byte("cAdsViewCount"), info.Int("cMaxDamage"), info.Int("cRank"));
        }, done);

    /// <param name="choice">The reward that the player trains for.</param>
    public static void TrainingCenterClear(TRAINING_REWARD_TYPE choice, int damage, Action<bool>? done = null) => Send(
        NETCALL.TrainingCenterClear, "TrainingCenterClear", [("pSelect", (int)choice), ("pDamage", damage)], reply =>
        {
            // The damage kept is the one in the reply, not the argument. A missing rank is stored
            // as 0.
            var answer = reply.First("oAnsInfo");
            TrainingManager.I.SetTainingClearInfo(answer.Byte("cPlayCount"), answer.Int("cDamage"), answer.IntOr0("cRank"));
            TrainingManager.I.SetClearResult(reply.Rewards());
        }, done);

    public static void StrategyTrainingInfo(Action<bool>? done = null) => Send(
        NETCALL.StrategyTrainingInfo, "StrategyTrainingInfo", [], reply =>
        {
            // Every column is read into a local or a tuple before the manager is touched, so a
            // reply that fails to read leaves the strategy state as it was.
            var (strategy, info) = (StrategyManager.I, reply.First("oInfo"));
            var (level, rank, turns) = (info.Int("cClearLevel"), info.Int("cRank"), info.Int("cClearTurn"));
            var (isTaken, left) = (info.Flag("cIsReward"), info.Int("cSeasonRemainTimeSec"));
            (strategy.currentRefID, strategy.IsRecvRankReward) = (info.Int("cSeasonNo"), info.Flag("cIsRankReward"));
            // The reward flag comes from the server here, whereas a clear passes false; isLogin
            // tells the manager which of the two it is.
            strategy.AddStrategyClearInfo(level, rank, turns, isTaken, isLogin: true);
            strategy.SetRemainTime(left);
        }, done);

    public static void StrategyTrainingClear(int level, int turns, Action<bool>? done = null) => Send(
        NETCALL.StrategyTrainingClear, "StrategyTrainingClear", [("pClearLevel", level), ("pClearTurn", turns)], reply =>
        {
            var answer = reply.First("oAnsInfo");
            StrategyManager.I.AddStrategyClearInfo(
                answer.Int("cClearLevel"), answer.Int("cRank"), answer.Int("cClearTurn"), false, isLogin: false);
        }, done);

    public static void StrategyTrainingReward(Action<bool>? done = null) => Send(
        NETCALL.StrategyTrainingReward, "StrategyTrainingReward", [], reply =>
        {
            // Show may display nothing outside the lobby, but its argument is evaluated first, so
            // the reward is granted either way.
            NetReceive.Show(reply.Rewards(), Texts.StrategyRewardOfToday);
            StrategyManager.I.IsTodayReward = true;
        }, done);

    public static void StrategyTrainingRank(Action<bool>? done = null) => Send(
        NETCALL.StrategyTrainingRank, "StrategyTrainingRank", [], reply =>
        {
            var strategy = StrategyManager.I;
            // Must come before the two AddRange calls, which append to the lists. Either list may
            // be missing from the reply and then adds nothing.
            strategy.InitialRank();
            strategy.rankList.AddRange(reply.RowsIfAny("oRankInfo").Select(row => new StrategyRankInfo
            {
                rank = row.Int("cRank"), strategyLevel = row.Int("cClearLevel"), turn = row.Int("cClearTurn"),
                userId = row.Int("cUserIdx"), userName = row.Text("cUserName"), userLevel = row.IntOr0("cUserLevel"),
                profileCardID = row.IntOr0("cProfileID"), profileFrameID = row.IntOr0("cFrameID"),
            }));
            strategy.seasonRankList.AddRange(reply.RowsIfAny("oHistoryInfo").Select(row => new StrategySeasonRankInfo
            {
                nSeasonNo = row.Int("cSeasonNo"), clearLevel = row.Int("cClearLevel"), clearTurn = row.Int("cClearTurn"),
                recordYear = row.Int("cYear"), recordMonth = row.Int("cMonth"), recordDay = row.Int("cDay"),
                name = row.Text("cUserName"), userLevel = row.IntOr0("cUserLevel"),
                profileCardID = row.IntOr0("cProfileID"), profileFrameID = row.IntOr0("cFrameID"),
            }));
        }, done);

    /// <summary>Asked each time the strategy screen opens; nothing happens while no season's reward waits.</summary>
    public static void StrategyTrainingRankReward(Action<bool>? done = null)
    {
        // The flag is loaded by StrategyTrainingInfo, so that call has to be answered first. When
        // it is set, no request goes out and done is not called.
        if (StrategyManager.I.IsRecvRankReward) return;
        // The rewards are already granted when the manager receives them; a missing rank arrives
        // as 0.
        Send(NETCALL.StrategyTrainingRankReward, "StrategyTrainingRankReward", [],
            reply => StrategyManager.I.GetStrategyTrainingRankReward(reply.Rewards("oRankReward"), reply.IntOr0("oRank")), done);
    }

    /// <summary>Each time the subjugation screen opens.</summary>
    public static void SetSubjugationInfo(Action<bool>? done = null) => Send(
        NETCALL.SubjugationInfo, "SubjugationInfo", [], reply =>
        {
            var subjugation = SubjugationManager.I;
            // Started before the check below, so the countdown runs even for a player without a
            // record.
            subjugation.ResetTimer.StartTimer(reply.Int("oRemainTimeSec"));
            // Without a row the counts and levels keep their values. Leaving the handler here is
            // still a success for the sender.
            if (reply.RowsIfAny("oInfo") is not [var info, ..]) return;
            (subjugation.m_ToDayPlayCount, subjugation.m_AdCount) = (info.Int("cPlayCount"), info.Int("cAdsViewCount"));
            (subjugation.m_LastIndex, subjugation.m_ResetIndex) = (info.Int("cLastLevel"), info.Int("cResetLevel"));
        }, done);

    public static void SetSubjugationClear(int level, Action<bool>? done = null) => Send(
        NETCALL.SubjugationCleer, "SubjugationClear", [("pClearLevel", level)], reply =>
        {
            // Apart from the rewards, nothing is taken from the reply: the count and the level are
            // advanced locally, until SetSubjugationInfo next overwrites them.
            var subjugation = SubjugationManager.I;
            subjugation.m_ClearRewardList = reply.Rewards();
            subjugation.m_ToDayPlayCount++;
            // One step further, whatever level was sent, but not past the table's last entry: with
            // an end of 30, 29 becomes 30 and 30 stays. Without an end entry the limit is 0.
            subjugation.m_LastIndex = Math.Min(subjugation.m_LastIndex + 1, SubjugationTBL.GetEndData()?.ReferenceID ?? 0);
        }, done);
}
