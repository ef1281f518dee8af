/*
 * Asks for the standings, opponents, decks and rewards of the single and the team arena and keeps
 * the answers in ArenaManager.I. Rows go through shared readers: PersonOf for rankings and
 * records, OpponentOf for opponents, DeckOf for cards. The lists are refilled in place by Refill.
 * Opponents and top rankers have a list for each arena, but arenaRanking, arenaBattleRecord and
 * arenaDeck serve both, so a request for one arena replaces what the other left there.
 */
namespace Nivra.Game;

/// <summary>
/// Both arenas. The results report a battle that is computed but not shown yet, as those of the other modes do.
/// </summary>
public static partial class NetManager
{
    /// <summary>Someone in a list of players.</summary>
    static ArenaDataInfo PersonOf(Row row, eArenaType arena) => new()
    {
        type = (int)arena, userIdx = row.Int(row.Has("cOpponentIdx") ? "cOpponentIdx" : "cUserIdx"),
        userName = row.Text("cUserName"), userLevel = row.Int("cUserLevel"),
        profileID = row.Int("cProfileID"), frameID = row.Int("cFrameID"),
        // Past seasons aside, the player's team may have grown since the server heard of it.
        power = row.IntOr0("cUserIdx") == PlayerData.I.UserIndex && !row.Has("cSeasonNo")
            ? ArenaManager.GetMyDeckPower(arena)
            : row.IntOr0("cPower"),
        rankNo = row.IntOr0("cRank"), point = row.IntOr0("cPoint"), seasonNo = row.IntOr0("cSeasonNo"),
        Year = row.IntOr0("cYear"), Month = row.IntOr0("cMonth"), Day = row.IntOr0("cDay"),
    };

    /// <summary>A list that the reply doesn't name stays as it was.</summary>
    static void Refill<T>(List<T> list, Row reply, string key, Func<Row, T> read)
    {
        // The rows are all read into a new list before the old one is cleared, so a row that can't
        // be read leaves the old list whole.
        if (reply.Has(key)) Refill(list, [.. reply.Rows(key).Select(read)]);
    }

    /// <summary>
    /// Keeps the list object and changes only its content, so whoever holds the list sees the new
    /// rows. The news must be another list, since clearing comes first.
    /// </summary>
    static void Refill<T>(List<T> list, List<T> news)
    {
        list.Clear();
        list.AddRange(news);
    }

    static void TakeOpponents(Row reply, List<ArenaOpponentInfo> opponents) =>
        Refill(opponents, reply, "oOpponentInfo", OpponentOf);

    /// <summary>
    /// The result, points and rank are read with IntOr0 because not every list of opponents has to
    /// carry them; the other values are required.
    /// </summary>
    static ArenaOpponentInfo OpponentOf(Row row) => new()
    {
        userIdx = row.Int("cUserIdx"), userName = row.Text("cUserName"), userLevel = row.Int("cUserLevel"),
        profileID = row.Int("cProfileID"), frameID = row.Int("cFrameID"), power = row.Int("cPower"),
        result = row.IntOr0("cResult"), point = row.IntOr0("cCurPoint"), rankNo = row.IntOr0("cCurRank"),
    };

    // Single arena

    public static void SingleArenaMyInfo(Action<bool>? done = null) => Send(
        NETCALL.SingleArenaMyInfo, "SingleArenaMyInfo", [], reply =>
        {
            var (arena, info) = (ArenaManager.I, reply.First("oMyInfo"));
            (arena.mySingleArenaInfo.rankNo, arena.mySingleArenaInfo.prevRank) = (info.Int("cRank"), info.Int("cPrevRank"));
            arena.mySingleArenaInfo.point = info.Int("cPoint");
            (arena.recvPlayReward, arena.totalPlayCount) = (info.Int("cRecvPlayRewardStep"), info.Int("cTotalPlayCount"));
            (arena.todayPlayCount, arena.seasonNo) = (info.Int("cPlayCount"), info.Int("cSeasonNo"));
            arena.SeasonTimer.StartTimer(info.Int("cRemainTimeSec"));
            arena.bSingleRankReward = info.Flag("cIsRankReward");
            // These rows get the player's current team power if he is among them, as PersonOf puts
            // it in.
            Refill(arena.upRankers, reply, "oRankerInfo", row => PersonOf(row, eArenaType.single));
            TakeOpponents(reply, arena.opponents);
        }, done);

    /// <summary>
    /// Replaces the list without asking whether the reply names it, unlike TakeOpponents, which the
    /// arena's main request uses.
    /// </summary>
    public static void SingleArenaOpponentList(Action<bool>? done = null) => Send(
        NETCALL.SingleArenaOpponentList, "SingleArenaOpponentList", [],
        reply => Refill(ArenaManager.I.opponents, reply.Rows("oOpponentInfo").ConvertAll(OpponentOf)),
        ArenaManager.I.Pause(done));

    public static void SingleArenaBattleRecord(Action<bool>? done = null) => Send(
        NETCALL.SingleArenaBattleRecord, "SingleArenaBattleRecord", [], reply => TakeBattles(reply, eArenaType.single), done);

    /// <summary>
    /// One reader for both records. They differ in the last value: the team arena keeps the rank
    /// before the battle, the single arena the points won or lost.
    /// </summary>
    static void TakeBattles(Row reply, eArenaType arena) =>
        Refill(ArenaManager.I.arenaBattleRecord, reply, "oBattleRecord", row =>
        {
            // When the row has a cOpponentIdx, PersonOf takes that as the user's id and not
            // cUserIdx.
            var battle = PersonOf(row, arena);
            var result = (eBattleResult)row.Byte("cResult");
            (battle.bWin, battle.elapsedTimeSec) = (result == eBattleResult.Win, row.Int("cBattleTimeSec"));
            // The sign comes from the result: a cPoint of 12 becomes -12 for a defeat and stays 12
            // for any other result.
            if (arena == eArenaType.team) battle.prevRank = row.Int("cPrevRank");
            else battle.addPoint = result == eBattleResult.Lose ? -row.Int("cPoint") : row.Int("cPoint");
            return battle;
        });

    public static void SingleArenaRanking(Action<bool>? done = null) => Send(
        NETCALL.SingleArenaRanking, "SingleArenaRanking", [], reply =>
        {
            Refill(ArenaManager.I.arenaRanking, reply, "oRankList", row => PersonOf(row, eArenaType.single));
            // A row with a cSeasonNo keeps the power from the reply even for the player himself,
            // since the current team says nothing about a past season.
            Refill(ArenaManager.I.arenaSeasonRecord, reply, "oHistoryList", row => PersonOf(row, eArenaType.single));
        }, done);

    public static void SingleArenaPlayReward(Action<bool>? done = null) => Send(
        NETCALL.SingleArenaPlayReward, "SingleArenaPlayReward", [], reply =>
        {
            var steps = reply.Int("oRecvRewardCount");
            // The manager needs the number of steps besides the rewards, as one request can cover
            // several.
            ArenaManager.I.GetArenaPlayReward(reply.Rewards(), steps);
        }, done);

    public static void SingleArenaRankReward(Action<bool>? done = null) => Send(
        NETCALL.SingleArenaRankReward, "SingleArenaRankReward", [], reply =>
        {
            var rank = reply.Int("oRank");
            ArenaManager.I.ReceiveArenaRankingReward(reply.Rewards(), rank);
        }, ArenaManager.I.Pause(done));

    /// <summary>
    /// One deck, stored as a list of one. Here oInfo holds the cards and oSyncInfo the heroines
    /// with a lent level.
    /// </summary>
    public static void SingleArenaOpponentDeck(int opponent, Action<bool>? done = null) => Send(
        NETCALL.SingleArenaOpponentDeck, "SingleArenaOpponentDeck", [("pOpponentIdx", opponent)],
        reply => TakeDecks(reply, "oSyncInfo", (DECK_INDEX.E_PVP_1VS1_1, "oInfo")), done);

    public static void SingleArenaGameResult(int opponent, eBattleResult result, Action<bool>? done = null) => Send(
        NETCALL.SingleArenaGameResult, "SingleArenaGameResult", [("pOpponentIdx", opponent), ("pGameResult", (int)result)],
        reply =>
        {
            TakeResult(reply, "cPoint", "cPrevPoint");
            // The lobby's dots ask for these before the arena is opened again.
            ArenaManager.I.todayPlayCount++;
            // Both counts are raised by hand, as they aren't read from this reply. The next
            // SingleArenaMyInfo overwrites them with the server's.
            ArenaManager.I.totalPlayCount++;
        }, done);

    /// <summary>
    /// Shared by both arenas. The two keys name what the standing is measured in: points in the
    /// single arena, rank in the team arena.
    /// </summary>
    static void TakeResult(Row reply, string standing, string previous)
    {
        var info = reply.First("oInfo");
        // A reply without the previous standing passes null, which is not the same as a previous
        // standing of 0.
        ArenaManager.I.AddArenaClearInfo(
            info.Int(standing), info.Int("cTicketItemUidx"), info.Int("cTicketItemCount"), reply.First("oRewardInfo").Grant(),
            info.Has(previous) ? info.Int(previous) : null);
        // Set after a defeat as well as after a victory.
        ArenaManager.I.bRefreshOpponent = true;
    }

    // Team arena

    public static void TeamArenaMyInfo(Action<bool>? done = null) => Send(NETCALL.TeamArenaMyInfo, "TeamArenaMyInfo", [], reply =>
    {
        // In the team arena the field point holds cRankRewardCount, not points as in the single
        // arena.
        var (arena, info) = (ArenaManager.I, reply.First("oMyInfo"));
        (arena.myTeamArenaInfo.rankNo, arena.myTeamArenaInfo.point) = (info.Int("cRank"), info.Int("cRankRewardCount"));
        Refill(arena.teamArenaUpRankers, reply, "oRankerInfo", row => PersonOf(row, eArenaType.team));
        TakeOpponents(reply, arena.teamArenaOpponents);
    }, done);

    public static void TeamArenaOpponentList(Action<bool>? done = null) => Send(
        NETCALL.TeamArenaOpponentList, "TeamArenaOpponentList", [],
        reply => TakeOpponents(reply, ArenaManager.I.teamArenaOpponents), ArenaManager.I.Pause(done));

    public static void TeamArenaBattleRecord(Action<bool>? done = null) => Send(
        NETCALL.TeamArenaBattleRecord, "TeamArenaBattleRecord", [], reply => TakeBattles(reply, eArenaType.team), done);

    public static void TeamArenaRanking(Action<bool>? done = null) => Send(NETCALL.TeamArenaRanking, "TeamArenaRanking", [],
        reply => Refill(ArenaManager.I.arenaRanking, reply, "oRankList", row => PersonOf(row, eArenaType.team)), done);

    /// <summary>
    /// The reply has a single reward row, wrapped in a list because the manager takes a list.
    /// </summary>
    public static void TeamArenaRankReward(Action<bool>? done = null) => Send(
        NETCALL.TeamArenaRankReward, "TeamArenaRankReward", [],
        reply => ArenaManager.I.GetTeamArenaPlayReward([reply.First("oRewardInfo").Grant()]), done);

    /// <summary>
    /// Three decks, in the order of the team's battles. Here oInfo is the list of synchronised
    /// heroines, while in the single arena's reply the same key holds the deck.
    /// </summary>
    public static void TeamArenaOpponentDeck(int opponent, Action<bool>? done = null) => Send(
        NETCALL.TeamArenaOpponentDeck, "TeamArenaOpponentDeck", [("pOpponentIdx", opponent)],
        reply => TakeDecks(reply, "oInfo", (DECK_INDEX.E_PVP_3VS3_1, "oDeckInfo1"), (DECK_INDEX.E_PVP_3VS3_2, "oDeckInfo2"),
            (DECK_INDEX.E_PVP_3VS3_3, "oDeckInfo3")), done);

    /// <summary>
    /// Reports the rank as the standing, and leaves the play counts alone, which belong to the
    /// single arena.
    /// </summary>
    public static void TeamArenaGameResult(int opponent, eBattleResult result, Action<bool>? done = null) => Send(
        NETCALL.TeamArenaGameResult, "TeamArenaGameResult", [("pOpponentIdx", opponent), ("pGameResult", (int)result)],
        reply => TakeResult(reply, "cRank", "cPrevRank"), done);

    // Decks of others

    static void TakeDecks(Row reply, string synchronised, params ReadOnlySpan<(DECK_INDEX Deck, string Key)> decks)
    {
        List<ArenaDeck> read = [];
        foreach (var (deck, key) in decks)
        {
            // A deck gets its entry even if it turns out empty, so the position in the list still
            // tells which deck it is.
            read.Add(new());
            read[^1].arenaCardList.AddRange(DeckOf(reply, key, deck, synchronised));
        }
        // Only now, when all decks are read, is the old list replaced.
        Refill(ArenaManager.I.arenaDeck, read);
    }

    /// <summary>Heroines that this client doesn't know are left out.</summary>
    static IEnumerable<CardData> DeckOf(Row reply, string key, DECK_INDEX deck, string synchronised)
    {
        // The level that the opponent's sync slots lend. It counts only for the heroines whose
        // keys are collected next; without such a list the set is empty and nobody gets it.
        var lent = reply.First("oLevelInfo").Int("cSyncLevel");
        HashSet<int> keys = [.. reply.RowsIfAny(synchronised).Select(row => row.Int("cUidx"))];
        return reply.Rows(key).Where(row => CharacterTBL.GetData(row.Int("cCardIdx")) != null).Select(row =>
        {
            var card = new CardData(row.Int("cCardIdx"), row.Int("cUidx"), inTheInventory: false) { Star = row.Byte("cStar") };
            // A synchronised heroine never loses by it: with 80 lent, one of level 65 fights at 80
            // and one of level 90 stays at 90. The others keep their own level.
            card.SetLevel(keys.Contains(card.CardKey) ? Math.Max(lent, row.Int("cLevel")) : row.Int("cLevel"));
            // Slots count from 0 here, the reply's names from 1, so slot 0 reads cAide1CardIdx.
            // That is a card id, whereas SetAideSwap stores the key of an owned aide.
            for (var slot = 0; slot < 2; slot++) card.SetAideSlotIndex(slot, row.Int($"cAide{slot + 1}CardIdx"));
            for (var slot = 0; slot < 4; slot++) card.SetEquipSlotIndex(slot, row.Int($"cEquipItem{slot + 1}"));
            card.affectData.SetExp(row.Int("cAffectionExp"));
            // The reply counts places from 1: its place 3 is 2 here.
            card.SetSlotIndex(deck, row.Int("cSlotIndex") - 1);
            // With 0 the card keeps the costume that it was created with.
            if (row.Int("cSkinID") is > 0 and var skin) card.SkinID = skin;
            return card;
        });
    }
}
