namespace Nivra.Server;

/// <summary>
/// The hall of fame ranks everybody by what he has achieved, and remembers who was the first to reach something. The rivals
/// come further day by day, so that an eager player can be ahead of them.
/// </summary>
static class HonourRules
{
    const int Player = 0, Slowness = 60;

    sealed record Place(int Rank, long Count, Rival? Rival);

    /// <summary>In order; those with nothing to show are left out.</summary>
    static List<Place> Ranking(Request request, HOF_Type type)
    {
        var days = Math.Max(0, (Day.Now - request.Get<Honours>().Since).TotalDays);
        var growth = 1 - Math.Exp(-(1 + days) / Slowness);
        return [.. Rival.All.Select(rival => new Place(0, CountOf(rival, type, growth), rival))
            .Append(new(0, Progress.Of(request, (MISSION_TYPE)type), null))
            .Where(place => place.Count > 0)
            .OrderByDescending(place => place.Count)
            .Select((place, i) => place with { Rank = i + 1 })];
    }

    /// <summary>The player's; 0 while he has nothing to show.</summary>
    public static int RankOf(Request request, HOF_Type type) =>
        Ranking(request, type).Find(place => place.Rival == null)?.Rank ?? 0;

    /// <param name="growth">0 when the world is new, towards 1 in the course of months.</param>
    static long CountOf(Rival rival, HOF_Type type, double growth)
    {
        var far = rival.Strength * growth;
        return type switch
        {
            HOF_Type.Stage_Clear => Reached(StageTBL.All, stage => stage.ReferenceID),
            >= HOF_Type.BaseTower and <= HOF_Type.Wind_Tower => Reached(
                TowerStageTBL.GetSubTowerStageList(TOWER_TYPE.BASIC_TOWER + (type - HOF_Type.BaseTower)),
                floor => floor.ReferenceID),
            >= HOF_Type.Total and <= HOF_Type.Dark_Nivra =>
                (long)(Team.PowerOfAll(rival.Team.Cards, PROPERTY.NONE + (type - HOF_Type.Total)) * (.3 + growth)),
            HOF_Type.Total_Aide => (long)(Team.PowerOfAides(rival.Team.Cards) * (.3 + growth)),
            HOF_Type.Tranning => (long)(1_500_000 * far),
            HOF_Type.AFFECTION => (long)(60_000 * far),
            _ => 0,
        };

        long Reached<T>(IReadOnlyList<T> steps, Func<T, int> id) =>
            (int)(far * steps.Count) is > 0 and var count ? id(steps[count - 1]) : 0;
    }

    /// <summary>The honours of a kind that somebody has by now.</summary>
    static IEnumerable<(HonorMissionReferenceData Row, Honour Honour)> Achieved(
        Request request, HOF_Type type, List<Place> ranking)
    {
        var all = request.Get<Honours>().All;
        foreach (var row in HonorMissionTBL.GetGroup(type) ?? [])
        {
            if (!all.TryGetValue(row.ReferenceID, out var honour))
            {
                if (ranking.Count == 0 || ranking[0].Count < row.value) continue;
                all.Add(row.ReferenceID, honour = new() { Holder = ranking[0].Rival?.Index ?? Player, Date = Day.Now });
            }
            yield return (row, honour);
        }
    }

    public static void Leaders(Request request, Reply reply)
    {
        List<(string, object)[]> leaders = [], due = [];
        foreach (var type in HonorMissionTBL.GetKeyList())
        {
            var ranking = Ranking(request, type);
            if (ranking.Count > 0)
                leaders.Add([("cType", type), ("cCount", Int(ranking[0].Count)), .. (ranking[0].Rival ?? request.Me()).Columns]);
            if (Achieved(request, type, ranking).Count(honour => !honour.Honour.IsTaken) > 0) due.Add([("cMissionType", type)]);
        }
        reply.Rows("oInfo", leaders).Rows("oRewardInfo", due);
    }

    static int Int(long count) => (int)Math.Min(count, int.MaxValue);

    public static void List(Request request, Reply reply)
    {
        var type = (HOF_Type)request.Byte("pType");
        Unless(HonorMissionTBL.GetGroup(type) != null, DBError);
        var ranking = Ranking(request, type);
        reply.Set("oMissionType", type);
        reply.Rows("oInfo", ranking.Where(place => place.Rival == null),
            place => [("cRank", place.Rank), ("cCount", Int(place.Count))]);
        reply.Rows("oRankInfo", ranking, place =>
            [.. (place.Rival ?? request.Me()).Columns, ("cRank", place.Rank), ("cCount", Int(place.Count))]);
        reply.Rows("oRewardInfo", Achieved(request, type, ranking), honour =>
        [
            .. (Rival.Of(honour.Honour.Holder) ?? request.Me()).Columns,
            ("cMissionUID", honour.Row.ReferenceID), ("cIsReward", honour.Honour.IsTaken), ("cRegDate", honour.Honour.Date),
        ]);
    }

    public static void Take(Request request, Reply reply)
    {
        var (type, id) = ((HOF_Type)request.Byte("pMissionType"), request.Int("pMissionID"));
        var wanted = Achieved(request, type, Ranking(request, type))
            .Where(honour => id == 0 || honour.Row.ReferenceID == id)
            .ToArray();
        var due = Array.FindAll(wanted, honour => !honour.Honour.IsTaken);
        Unless(due.Length > 0, wanted.Length > 0 ? Aleady_Get_Reward : NotEnough_MissionCount);
        foreach (var (_, honour) in due) honour.IsTaken = true;
        reply.Set("oMissionType", type);
        reply.Rows("oRewardInfo", request.Grant(due.Select(honour =>
            new DropItem_Info(honour.Row.Rewardtype, honour.Row.RewardID, honour.Row.RewardCount))));
        reply.Rows("oMissionInfo", due, honour => [("cMissionUID", honour.Row.ReferenceID), ("cIsReward", true)]);
    }
}
