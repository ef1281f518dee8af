/*
 * Keeps the player's place in a ranking shared with computed rivals, where a list position is a
 * rank. Nearly every request goes through Arena, which fills the ranking on the first visit and
 * then catches up on the time since: first the goods gathered by the minute, then the nights on
 * which a rival may climb past. Only after that do the public methods read ranks, offer opponents,
 * settle a battle or pay out, so they work on a state that is up to date. Battles count only
 * against those last offered.
 */
namespace Nivra.Server;

/// <summary>
/// The team arena: who wins against somebody of a better rank takes his place. Each rank yields something by the minute, and at
/// night others may take the player's.
/// </summary>
static class TeamArenaRules
{
    /// <summary>
    /// Stands for the player in Ranking, among the indexes of the rivals, so no rival may have the
    /// index 0.
    /// </summary>
    const int Player = 0;

    /// <summary>After a longer absence no more is lost.</summary>
    const int Nights = 7;

    /// <summary>
    /// The way in for whoever needs the current state. It changes the section even when the request
    /// only reads.
    /// </summary>
    static TeamArena Arena(Request request)
    {
        var arena = request.Get<TeamArena>();
        if (arena.Ranking.Count == 0)
        {
            // The player starts last, below the weakest rival.
            arena.Ranking = [.. request.Rivals().OrderByDescending(rival => rival.Strength).Select(rival => rival.Index), Player];
            arena.Until = Day.Now;
        }
        // Taken before Gather, which moves Until forward; afterwards the nights in between
        // couldn't be counted.
        var since = arena.Until.Date;
        Gather(arena);
        // Counts midnights, not spans of 24 hours: from Monday 23:50 to Wednesday 00:10 makes 2
        // nights, ten days make 7.
        for (var night = Math.Min((arena.Until.Date - since).Days, Nights); night > 0; night--) Defend(arena);
        return arena;
    }

    /// <summary>The better a place, the more often one of the next two takes it.</summary>
    static void Defend(TeamArena arena)
    {
        var rank = RankOf(arena, Player);
        // The upper bound is exclusive: one or two places below.
        var theirs = rank + World.Random.Next(1, 3);
        // The place is lost in 5 of 5 + rank cases: 5 of 6 at rank 1, 5 of 15 at rank 10. Nobody
        // stands below the last place, so it can't be lost.
        if (World.Random.Next(5 + rank) >= 5 || theirs > arena.Ranking.Count) return;
        var rival = arena.Ranking[theirs - 1];
        (arena.Ranking[rank - 1], arena.Ranking[theirs - 1]) = (rival, Player);
        ArenaRules.Note(arena.Battles, new() { Opponent = rival, Date = Day.Today, RankBefore = rank, Rank = theirs });
    }

    /// <summary>
    /// Counts from 1; an id that isn't in the ranking gives 0.
    /// </summary>
    static int RankOf(TeamArena arena, int id) => arena.Ranking.IndexOf(id) + 1;

    /// <summary>Before the rank changes. The minute that has begun goes on.</summary>
    static void Gather(TeamArena arena)
    {
        var minutes = Day.SecondsSince(arena.Until) / 60;
        // The whole absence is paid at the rank held before the nights are played.
        var rate = BandOf(arena).RewardItemCount[0];
        var most = DefaultDataTBL.GetData(DefaultData.t_arena_rank_reward_max_value);
        // Older accounts had more room, and keep what lies there.
        if (arena.Gathered < most) arena.Gathered = (int)Math.Min(most, arena.Gathered + (long)minutes * rate);
        // Moves by whole minutes only, so the seconds left over count next time. It moves even
        // when the store is full: those minutes are gone.
        arena.Until = arena.Until.AddMinutes(minutes);
    }

    /// <summary>For the lobby's dot; nothing before the player's first visit.</summary>
    public static void Mark(Request request, Reply reply)
    {
        // Asked before Arena, which would fill an empty ranking and so start the gathering.
        if (request.Get<TeamArena>().Ranking.Count == 0) return;
        var arena = Arena(request);
        reply.Row("oTeamArenaInfo",
            ("cRank", RankOf(arena, Player)), ("cRankRewardCount", arena.Gathered), ("cElapsedTimeMin", 0));
    }

    static (string, object)[] Row(Request request, TeamArena arena, int id)
    {
        var (rival, rank) = (request.RivalOf(id), RankOf(arena, id));
        // The player is no rival, so the power comes from the three decks of this mode, which lie
        // side by side.
        var power = rival?.Team.PowerOfDecks(request.Get<Cards>())
            ?? request.Get<Decks>().Power.Skip((int)DECK_INDEX.E_PVP_3VS3_1).Take(3).Sum();
        return [.. (rival ?? request.Me()).Columns, ("cRank", rank), ("cCurRank", rank), ("cPower", power)];
    }

    public static void Info(Request request, Reply reply)
    {
        var arena = Arena(request);
        reply.Row("oMyInfo", ("cRank", RankOf(arena, Player)), ("cRankRewardCount", arena.Gathered));
        reply.Rows("oRankerInfo", arena.Ranking.Take(ArenaRules.Leaders), id => Row(request, arena, id));
        // An offer stays until the player asks for another, since Result accepts nobody else.
        if (arena.Opponents.Count == 0) Offer(arena);
        Tell(request, reply, arena);
    }

    /// <summary>Some from the nearest third above. Near the top, those just below fill the list.</summary>
    static void Offer(TeamArena arena)
    {
        var above = RankOf(arena, Player) - 1;
        // With 30 above, and were 3 offered, it skips min(20, 27) and draws from places 21 to 30.
        // With 4 above it skips min(2, 1), so that 3 remain. A negative number skips nothing.
        int[] near = [.. arena.Ranking.Take(above).Skip(Math.Min(above * 2 / 3, above - ArenaRules.Offered))];
        World.Random.Shuffle(near);
        arena.Opponents =
            [.. near.Concat(arena.Ranking.Skip(above + 1)).Take(ArenaRules.Offered).OrderBy(id => RankOf(arena, id))];
    }

    /// <summary>Somebody may have changed places since.</summary>
    static void Tell(Request request, Reply reply, TeamArena arena) =>
        reply.Rows("oOpponentInfo", arena.Opponents.OrderBy(id => RankOf(arena, id)), id => Row(request, arena, id));

    public static void Opponents(Request request, Reply reply)
    {
        var arena = Arena(request);
        Offer(arena);
        Tell(request, reply, arena);
    }

    public static void Ranking(Request request, Reply reply)
    {
        var arena = Arena(request);
        reply.Rows("oRankList", arena.Ranking, id => Row(request, arena, id));
    }

    public static void Battles(Request request, Reply reply) => ArenaRules.Tell(request, reply, Arena(request).Battles);

    public static void Decks(Request request, Reply reply)
    {
        var rival = request.RivalOf(request.Int("pOpponentIdx")) ?? throw new Refusal(Not_Find_PvpUser);
        reply.Row("oLevelInfo", ("cSyncLevel", 0));
        for (var deck = 0; deck < 3; deck++) rival.Team.Tell(reply, $"oDeckInfo{deck + 1}", deck);
    }

    public static void Result(Request request, Reply reply)
    {
        var (arena, id) = (Arena(request), request.Int("pOpponentIdx"));
        var isWon = request.Count("pGameResult", 2) == (int)eBattleResult.Win;
        // Checked before the ticket is paid.
        Unless(arena.Opponents.Contains(id), Stale);
        var (key, left) = ArenaRules.PayTicket(request);

        var (before, theirs) = (RankOf(arena, Player), RankOf(arena, id));
        // A win over somebody below changes nothing. Rank 8 beating rank 5 swaps these two; 6 and
        // 7 stay where they are.
        if (isWon && theirs < before) (arena.Ranking[before - 1], arena.Ranking[theirs - 1]) = (id, Player);
        var rank = RankOf(arena, Player);
        ArenaRules.Note(arena.Battles, new() { Opponent = id, IsWon = isWon, Date = Day.Now, RankBefore = before, Rank = rank });
        request.Did(MISSION_TYPE.Arena_Battle_3vs3_Play);
        reply.Row("oInfo", ("cRank", rank), ("cPrevRank", before), ("cTicketItemUidx", key), ("cTicketItemCount", left));
        reply.Rows("oRewardInfo", [request.Grant(ArenaRules.Prize(isWon))]);
    }

    public static void TakeReward(Request request, Reply reply)
    {
        var arena = Arena(request);
        Unless(arena.Gathered > 0, Not_Exists_AccumulatedReward);
        var band = BandOf(arena);
        // Gathered is a bare number: what it is paid in depends on the rank at this moment.
        var pay = new DropItem_Info(band.RewardItemType[0], band.RewardItemID[0], arena.Gathered);
        var key = request.Give(pay);
        arena.Gathered = 0;
        // This reply alone calls the key of the goods by another name.
        reply.Rows("oRewardInfo", [[.. Rewards.Row(pay, key), ("cRewardKey", key)]]);
    }

    /// <summary>
    /// Gather needs the row too, so a rank without one refuses whatever goes through Arena.
    /// </summary>
    static ArenaRankReferenceData BandOf(TeamArena arena) =>
        ArenaTeamRankTBL.GetData().RowOfRank(RankOf(arena, Player)) ?? throw new Refusal(Not_Exists_Reward);
}
