/*
 * Keeps the weekly seasons of strategy training: the player's best clear, a daily reward for its
 * level, the ranking and a reward for the rank in the last season. Each public call begins with
 * Records, which turns the seasons over if needed, so that the rest works on the season that runs.
 * Ranking is worked out anew from the rivals and the player's record whenever a rank is needed; no
 * rank is stored. Clear feeds the record that Reward and the ranking read.
 */
namespace Nivra.Server;

/// <summary>Strategy training: a season a week, ranked among the rivals by level and then by turns.</summary>
static class StrategyRules
{
    const int SeasonsShown = 5;

    /// <summary>The player's record of the season that runs.</summary>
    static Modes Records(Request request)
    {
        var modes = request.Get<Modes>();
        // The finished seasons are joined newest first for Turn, which works on this list, and are
        // then split again: 7, 6, 5 becomes 7 as LastStrategy and 6, 5 as the earlier ones.
        List<StrategySeason> past = [modes.LastStrategy, .. modes.EarlierStrategy];
        modes.Strategy = modes.LaterStrategy.Turn(modes.Strategy, past, () => new() { Number = Season.Current });
        (modes.LastStrategy, modes.EarlierStrategy) = (past.FirstOrDefault() ?? StrategySeason.None, [.. past.Skip(1)]);
        return modes;
    }

    /// <summary>
    /// Either trace is enough: the count that Reward raises, or a StrategyRewarded time that still
    /// holds for the day.
    /// </summary>
    static bool IsRewarded(Request request) => request.Get<Uses>()[Use.StrategyReward] > 0
        || Day.Holds(request.Get<Modes>().StrategyRewarded, Span.Day);

    /// <summary>
    /// A null Rival marks the player; RankOf and Rank rely on it.
    /// </summary>
    sealed record Place(int Rank, int Level, int Turns, Rival? Rival);

    /// <summary>Everybody in order; the player has no rival and no place before his first clear.</summary>
    static List<Place> Ranking(Request request, StrategySeason player)
    {
        var levels = StrategyDayRewardTBL.GerDataList();
        var all = request.Rivals(player.Number).Select(rival =>
        {
            var luck = rival.Luck(player.Number);
            // A might of 100 gives a strength from 80 to just under 105. The highest level not
            // above it is found by taking the last match, so the rows must ascend by level. Turns
            // run from 8 to 59.
            var strength = rival.Might * (.8 + .25 * luck.NextDouble());
            return new Place(0, levels.LastOrDefault(row => row.Level <= strength)?.Level ?? 1, luck.Next(8, 60), rival);
        });
        if (player.Level > 0) all = all.Append(new(0, player.Level, player.Turns, null));
        // Level 20 in 15 turns stands before level 20 in 18, and both before level 19 in 8. The
        // sort is stable and the player is appended last, so in a full tie the rival stays ahead.
        return [.. all.OrderByDescending(place => place.Level).ThenBy(place => place.Turns)
            .Select((place, i) => place with { Rank = i + 1 })];
    }

    /// <summary>
    /// 0 stands for no place, as before the first clear of the season.
    /// </summary>
    static int RankOf(Request request, StrategySeason player) =>
        Ranking(request, player).Find(place => place.Rival == null)?.Rank ?? 0;

    public static void Info(Request request, Reply reply)
    {
        var modes = Records(request);
        var rows = StrategyTBL.All;
        // The season number walks through the table and starts over: with 4 rows, season 6 shows
        // the row at index 2.
        reply.Row("oInfo",
            ("cRank", RankOf(request, modes.Strategy)), ("cClearLevel", modes.Strategy.Level),
            ("cClearTurn", modes.Strategy.Turns), ("cIsReward", IsRewarded(request)), ("cRewardRemainTimeSec", Day.SecondsLeft),
            ("cSeasonRemainTimeSec", Day.WeekSecondsLeft), ("cIsRankReward", modes.LastStrategy.IsRewarded),
            ("cSeasonNo", rows.Count > 0 ? rows[Season.Current % rows.Count].ReferenceID : 1));
    }

    public static void Clear(Request request, Reply reply)
    {
        var season = Records(request).Strategy;
        var (level, turns) = (request.Int("pClearLevel"), request.Count("pClearTurn"));
        var levels = StrategyDayRewardTBL.GerDataList();
        // The pattern also needs two rows at least; a shorter table refuses every clear.
        Unless(levels is [var first, .., var last] && level >= first.Level && level <= last.Level, DBError);
        // Only a better result replaces the record: level 12 in 20 turns gives way to 12 in 18 or
        // 13 in 50, not to 11 in 5. The reply below tells the record, not this battle.
        if (level > season.Level || level == season.Level && turns < season.Turns) (season.Level, season.Turns) = (level, turns);
        request.Did(MISSION_TYPE.Strategy_Training_Clear);
        reply.Row("oAnsInfo", ("cRank", RankOf(request, season)), ("cClearLevel", season.Level), ("cClearTurn", season.Turns));
    }

    public static void Reward(Request request, Reply reply)
    {
        var modes = Records(request);
        Unless(modes.Strategy.Level > 0, Not_Exists_Rank);
        Unless(!IsRewarded(request), Aleady_Get_Reward);
        request.Get<Uses>()[Use.StrategyReward]++;
        // A level without a row of its own is paid by the last row.
        var row = StrategyDayRewardTBL.GetDataByLevel(modes.Strategy.Level) ?? StrategyDayRewardTBL.GerDataList()[^1];
        reply.Rows("oRewardInfo", request.Grant(Rewards.Of(row.RewardItemType, row.RewardItemID, row.RewardItemCount)));
    }

    public static void Rank(Request request, Reply reply)
    {
        var modes = Records(request);
        var (season, past, me) = (modes.Strategy, modes.EarlierStrategy.Prepend(modes.LastStrategy), request.Me());
        var ranking = Ranking(request, season);
        reply.Row("oInfo", ("cRank", RankOf(request, season)), ("cClearLevel", season.Level), ("cClearTurn", season.Turns));
        reply.Rows("oRankInfo", ranking, place =>
        [
            ("cRank", place.Rank), ("cClearLevel", place.Level), ("cClearTurn", place.Turns),
            .. (place.Rival ?? me).Columns,
        ]);
        // In season 3 only seasons 2 and 1 are shown, since numbers below 1 drop out.
        reply.Rows("oHistoryInfo",
            Enumerable.Range(1, SeasonsShown).Select(back => Season.Current - back).Where(number => number > 0), number =>
            {
                // A season without a record gets an empty one, which leaves the player out, so the
                // best is then a rival.
                var best = Ranking(request, past.FirstOrDefault(mine => mine.Number == number) ?? new() { Number = number })[0];
                var end = Season.EndOf(number);
                return
                [
                    ("cSeasonNo", number), ("cClearLevel", best.Level), ("cClearTurn", best.Turns),
                    ("cYear", end.Year), ("cMonth", end.Month), ("cDay", end.Day), .. (best.Rival ?? me).Columns,
                ];
            });
    }

    /// <summary>Asked each time the screen opens; the client says nothing when no season's reward waits.</summary>
    public static void RankReward(Request request, Reply reply)
    {
        Records(request);
        var last = request.Get<Modes>().LastStrategy;
        Unless(!last.IsRewarded, Not_Exists_Rank_Reward_Strategy);
        var rank = RankOf(request, last);
        // Comes before the flag is set, so a rank without a row is refused without using up the
        // reward.
        var row = StrategyRankRewardTBL.GerDataList().RowOfRank(rank) ?? throw new Refusal(Not_Exists_Reward);
        last.IsRewarded = true;
        reply.Set("oRank", rank);
        reply.Rows("oRankReward", request.Grant(Rewards.Of(row.RewardType, row.RewardID, row.RewardCount)));
    }
}
