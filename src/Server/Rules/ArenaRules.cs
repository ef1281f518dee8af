/*
 * Serves the weekly single arena: the player's state, the ranking, opponents, battle results and
 * rewards. Requests that need the season fetch the stored state through Arena, which turns to the
 * current season first. Rivals' points aren't stored: PointsOf works them out from season and day,
 * and Ranking, Offer, Tell and Result build on it. Offer fills the list of opponents; Result
 * scores a battle, marks it in that list and has Note put it at the head of the history, an order
 * on which Offer relies.
 */
namespace Nivra.Server;

/// <summary>The single arena: points for battles against somebody about as strong, a ranking for each week.</summary>
static class ArenaRules
{
    public const int Offered = 5, Leaders = 3, BattlesKept = 20;
    const int Token = 100006;

    /// <summary>
    /// Turn gets the season, the past ones and a way to begin a new one. Its result must be stored
    /// back, or callers would go on with the season from before the turn.
    /// </summary>
    static Arena Arena(Request request)
    {
        var arena = request.Get<Arena>();
        arena.Season = arena.Later.Turn(arena.Season, arena.Past,
            () => new() { Number = Season.Current, Points = DefaultDataTBL.GetData(DefaultData.pvp_start_score) });
        return arena;
    }

    // Ranking

    sealed record Place(int Rank, int Points, Rival? Rival);

    /// <summary>Day by day each moves away from where all begin, some sooner than others, and on Sunday he is there.</summary>
    static int PointsOf(Rival rival, int season)
    {
        var (start, luck) = (DefaultDataTBL.GetData(DefaultData.pvp_start_score), rival.Luck(season));
        // A strength of 0.5 makes 650 + 550 = 1200, give or take 80. This draw comes before the
        // one for the exponent; swapping them would change the points.
        var end = 650 + (int)(1100 * rival.Strength) + luck.Next(-80, 81);
        // 7 on the date when the season ends, 1 six or more days before. A season that is over
        // stays at 7, so its ranking is made of end points.
        var day = Math.Clamp((Day.Today - Season.EndOf(season)).Days + 7, 1, 7);
        // The exponent lies between .4 and .7: on day 1 a rival has gone about 46% to 26% of the
        // way, on day 7 all of it. Whoever ends below the start loses points day by day.
        return start + (int)((end - start) * Math.Pow(day / 7.0, .4 + .3 * luck.NextDouble()));
    }

    /// <summary>Everybody in order. The player has no rival, and no place before his first battle.</summary>
    static List<Place> Ranking(Request request, ArenaSeason player)
    {
        var all = request.Rivals().Select(rival => new Place(0, PointsOf(rival, player.Number), rival));
        if (player.Battles > 0) all = all.Append(new(0, player.Points, null));
        // The sort is stable and the player was appended last, so with equal points he stands
        // behind the rivals. Ranks begin at 1.
        return [.. all.OrderByDescending(place => place.Points).Select((place, i) => place with { Rank = i + 1 })];
    }

    /// <summary>
    /// The place without a rival is the player's. Before his first battle there is none, and the
    /// rank is 0.
    /// </summary>
    static int RankOf(Request request, ArenaSeason player) =>
        Ranking(request, player).Find(place => place.Rival == null)?.Rank ?? 0;

    /// <summary>
    /// Without a rival the row is the player's. His power then comes from the current season,
    /// whichever season the place belongs to.
    /// </summary>
    static (string, object)[] Row(Request request, Place place) =>
    [
        .. (place.Rival ?? request.Me()).Columns, ("cRank", place.Rank), ("cPoint", place.Points),
        ("cPower", place.Rival?.Team.Power(request.Get<Cards>()) ?? request.Get<Arena>().Season.Power),
    ];

    public static void Info(Request request, Reply reply)
    {
        var (arena, uses) = (Arena(request), request.Get<Uses>());
        var (season, last) = (arena.Season, arena.Past.FirstOrDefault());
        // Without a past season the rank reward is reported as taken, so that nothing seems to
        // wait.
        reply.Row("oMyInfo",
            ("cRank", RankOf(request, season)), ("cPrevRank", last == null ? 0 : RankOf(request, last)),
            ("cPoint", season.Points), ("cRecvPlayRewardStep", season.Rewarded), ("cTotalPlayCount", season.Battles),
            ("cPlayCount", uses[Use.Arena]), ("cSeasonNo", season.Number), ("cRemainTimeSec", Season.SecondsLeft),
            ("cIsRankReward", last?.IsRewarded ?? true));
        reply.Rows("oRankerInfo", Ranking(request, season).Take(Leaders), place => Row(request, place));
        // Only an empty list is filled here, so opponents and their results stay as they are
        // between visits.
        if (arena.Opponents.Count == 0) Offer(request, arena);
        Tell(request, reply, arena);
    }

    public static void Ranking(Request request, Reply reply)
    {
        var arena = Arena(request);
        reply.Rows("oRankList", Ranking(request, arena.Season), place => Row(request, place));
        reply.Rows("oHistoryList", arena.Past, season =>
        {
            var end = Season.EndOf(season.Number);
            return
            [
                .. request.Me().Columns, ("cSeasonNo", season.Number), ("cPoint", season.Points), ("cPower", season.Power),
                ("cYear", end.Year), ("cMonth", end.Month), ("cDay", end.Day),
            ];
        });
    }

    // Opponents

    /// <summary>A few of those whose points are nearest. Who has just been beaten gives way to others.</summary>
    static void Offer(Request request, Arena arena)
    {
        var season = arena.Season;
        // The history has the newest battle first, so this looks at the last five only; whoever
        // was beaten earlier may come back.
        var beaten = arena.Battles.Take(Offered).Where(battle => battle.IsWon).Select(battle => battle.Opponent).ToHashSet();
        var near = request.Rivals().Where(rival => !beaten.Contains(rival.Index))
            .OrderBy(rival => Math.Abs(PointsOf(rival, season.Number) - season.Points))
            .Take(Offered * 3)
            .ToArray();
        // Shuffling the 15 nearest before taking five lets repeated requests bring different
        // opponents. The value 0 means not fought yet.
        World.Random.Shuffle(near);
        arena.Opponents = near.Take(Offered).ToDictionary(rival => rival.Index, _ => 0);
    }

    static void Tell(Request request, Reply reply, Arena arena)
    {
        var season = arena.Season.Number;
        var rivals = arena.Opponents.Keys.Select(id => request.RivalOf(id)!).OrderBy(rival => PointsOf(rival, season));
        reply.Rows("oOpponentInfo", rivals, rival =>
        [
            .. rival.Columns, ("cResult", arena.Opponents[rival.Index]), ("cCurPoint", PointsOf(rival, season)),
            ("cPower", rival.Team.Power(request.Get<Cards>())),
        ]);
    }

    public static void Opponents(Request request, Reply reply)
    {
        var arena = Arena(request);
        Offer(request, arena);
        Tell(request, reply, arena);
    }

    public static void Deck(Request request, Reply reply)
    {
        var rival = request.RivalOf(request.Int("pOpponentIdx")) ?? throw new Refusal(Not_Find_PvpUser);
        reply.Row("oLevelInfo", ("cSyncLevel", 0));
        rival.Team.Tell(reply, "oInfo", 0);
    }

    // Battles

    /// <summary>The first battles of a day are free. Defeats bring something too.</summary>
    public static void Result(Request request, Reply reply)
    {
        var (arena, uses, id) = (Arena(request), request.Get<Uses>(), request.Int("pOpponentIdx"));
        var (season, result) = (arena.Season, request.Count("pGameResult", 2));
        var rival = request.RivalOf(id) ?? throw new Refusal(Not_Find_PvpUser);
        // Read before the counter goes up: with five free battles, the counts 0 to 4 are free and
        // the sixth battle costs a ticket. Take refuses if there is none, before points or history
        // change.
        var isFree = uses[Use.Arena] < DefaultDataTBL.GetData(DefaultData.arena_free_count);
        var ticket = isFree ? (0, 0) : PayTicket(request);
        uses[Use.Arena]++;

        // Who beats a stronger one gains more; who loses against a weaker one loses more.
        var (isWon, lead) = (result == (int)eBattleResult.Win, season.Points - PointsOf(rival, season.Number));
        // Lead is the player's points minus the rival's, from before this battle. With a lead of
        // 200 a win brings 20 - 10 = 10 and a defeat costs 10 + 5 = 15; with -200 it is 30 and 5.
        // A defeat never costs more than the player has, so points don't fall below 0.
        var points = isWon ? Math.Clamp(20 - lead / 20, 5, 40) : Math.Min(season.Points, Math.Clamp(10 + lead / 40, 3, 20));
        var before = season.Points;
        season.Points += isWon ? points : -points;
        season.Battles++;
        // The power that was noted when this deck was set. Row shows it as the player's in the
        // ranking.
        season.Power = request.Get<Decks>().Power[(int)DECK_INDEX.E_PVP_1VS1_1];
        // Others may be on offer by now: the battle counts all the same.
        if (arena.Opponents.ContainsKey(id)) arena.Opponents[id] = result;
        Note(arena.Battles, new() { Opponent = id, IsWon = isWon, Date = Day.Now, Points = points });
        request.Did(MISSION_TYPE.Arena_Battle_Play);
        reply.Row("oInfo", ("cPoint", season.Points), ("cPrevPoint", before),
            ("cTicketItemUidx", ticket.Item1), ("cTicketItemCount", ticket.Item2));
        reply.Rows("oRewardInfo", [request.Grant(Prize(isWon))]);
    }

    /// <summary>
    /// A defeat brings half, rounded down: of 25 it would be 12.
    /// </summary>
    public static DropItem_Info Prize(bool isWon) =>
        new(REWARD_ITEM_TYPE.ITEM, Token, DefaultDataTBL.GetData(DefaultData.arena_battle_reward) / (isWon ? 1 : 2));

    /// <summary>Returns its key and how many are left.</summary>
    public static (int Key, long Left) PayTicket(Request request)
    {
        var ticket = DefaultDataTBL.GetData(DefaultData.arena_ticket_id);
        return (Key.Of(ticket), request.Get<Bag>().Take(ticket, 1));
    }

    /// <summary>
    /// Puts the newest first and keeps 20. Each call adds one battle, so removing one is enough to
    /// hold the limit.
    /// </summary>
    public static void Note(List<ArenaBattle> battles, ArenaBattle battle)
    {
        battles.Insert(0, battle);
        if (battles.Count > BattlesKept) battles.RemoveAt(BattlesKept);
    }

    public static void Battles(Request request, Reply reply) => Tell(request, reply, request.Get<Arena>().Battles);

    /// <summary>Columns that only the other arena has do no harm.</summary>
    public static void Tell(Request request, Reply reply, List<ArenaBattle> battles) =>
        reply.Rows("oBattleRecord", battles, battle =>
        [
            ("cResult", battle.IsWon ? eBattleResult.Win : eBattleResult.Lose), ("cPoint", battle.Points),
            ("cPrevRank", battle.RankBefore), ("cRank", battle.Rank),
            ("cBattleTimeSec", Day.SecondsSince(battle.Date)), ("cOpponentIdx", battle.Opponent),
            .. request.RivalOf(battle.Opponent)?.Columns ?? [],
        ]);

    // Rewards

    /// <summary>For the number of battles in a season: all steps that are due.</summary>
    public static void TakeBattleReward(Request request, Reply reply)
    {
        // Rewarded holds a number of battles, not of steps. With steps at 5, 10 and 20 and 12
        // battles fought, 5 and 10 are due and Rewarded becomes 10. Taking the last one due relies
        // on the table being in ascending order.
        var season = Arena(request).Season;
        var due = ArenaCountTBL.GetData().FindAll(step => step.Count > season.Rewarded && step.Count <= season.Battles);
        Unless(due.Count > 0, NotEnough_MissionCount);
        season.Rewarded = due[^1].Count;
        reply.Set("oRecvRewardCount", season.Rewarded);
        reply.Rows("oRewardInfo", request.Grant(due.SelectMany(step =>
            Rewards.Of(step.RewardItemType, step.RewardItemID, step.RewardItemCount))));
    }

    /// <summary>For the rank at the end of the last season.</summary>
    public static void TakeRankReward(Request request, Reply reply)
    {
        var last = Arena(request).Past.FirstOrDefault();
        Unless(last != null, Not_Exists_Rank);
        Unless(!last!.IsRewarded, Aleady_Get_Reward);
        last.IsRewarded = true;
        // The rank isn't stored but worked out now, from the points the player ended with and the
        // end points of the rivals.
        var rank = RankOf(request, last);
        var row = ArenaRankTBL.GetData().RowOfRank(rank) ?? throw new Refusal(Not_Exists_Reward);
        reply.Set("oRank", rank)
            .Rows("oRewardInfo", request.Grant(Rewards.Of(row.RewardItemType, row.RewardItemID, row.RewardItemCount)));
    }
}
