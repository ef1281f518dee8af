/*
 * Each request works out the ranking anew: Ranking sets the player's present results beside those
 * that CountOf invents for the rivals from a weekly snapshot. Leaders, List and Take hand the
 * ranking on to Achieved, which records a new honour as soon as whoever leads has reached its
 * value. Recorded honours stay in Honours.All with their holder, even if another leads later.
 * Whether the reward was taken is noted there too.
 */
namespace Nivra.Server;

/// <summary>
/// The hall of fame ranks everybody by what he has achieved, and remembers who was the first to reach something. On Mondays the
/// best rivals are a little ahead of the player, and in the course of the week he can pass them.
/// </summary>
static class HonourRules
{
    const int Player = 0;

    /// <summary>
    /// Without a rival the place is the player's own. Rank stays 0 until the list is in order.
    /// </summary>
    sealed record Place(int Rank, long Count, Rival? Rival);

    /// <summary>In order; those with nothing to show are left out. Equals go first in turns, each for a week.</summary>
    static List<Place> Ranking(Request request, HOF_Type type)
    {
        var honours = request.Get<Honours>();
        // The first ranking of a new week takes the snapshot for all kinds at once, as they share
        // one date. Until the next, the rivals' numbers stand still while the player's grow.
        if (!Day.Holds(honours.Since, Span.Week))
            (honours.Results, honours.Since) = (honours.Later.Turn(honours.Since, honours.Results, Day.WeekOf(Day.Today),
                _ => HonorMissionTBL.GetKeyList().ToDictionary(kind => kind, Result)), Day.Today);
        // Kinds without an entry among the limits aren't capped.
        var (before, limit) = (honours.Results.GetValueOrDefault(type), most.Value.GetValueOrDefault(type, long.MaxValue));
        // The groups are ordered by count, and within one the order turns with Season.Current.
        // With three equals and a season of 1 the keys are 1, 2 and 0, so the third goes first,
        // then the first and the second. Ranks follow the position, so equals still get different
        // ones.
        return [.. request.Rivals().Select(rival => new Place(0, Math.Min(limit, CountOf(rival, type, before)), rival))
            .Append(new(0, Result(type), null))
            .Where(place => place.Count > 0)
            .GroupBy(place => place.Count)
            .OrderByDescending(equals => equals.Key)
            .SelectMany(equals => equals.Index().OrderBy(place => (place.Index + Season.Current) % equals.Count()))
            .Select((place, i) => place.Item with { Rank = i + 1 })];

        // The cast works only as long as both enums give the same number to the same achievement.
        long Result(HOF_Type kind) => Progress.Of(request, (MISSION_TYPE)kind);
    }

    /// <summary>The player's; 0 while he has nothing to show.</summary>
    public static int RankOf(Request request, HOF_Type type) =>
        Ranking(request, type).Find(place => place.Rival == null)?.Rank ?? 0;

    /// <summary>
    /// Cards can't be worth more than all of them are together. That takes a while to add up, and never changes.
    /// </summary>
    static readonly Lazy<Dictionary<HOF_Type, long>> most = new(() =>
    {
        // Adding up goes by the same Progress.Worth for a player who owns everything, so the limit
        // follows the tables.
        var all = Everybody();
        return HonorMissionTBL.GetKeyList().Where(type => type >= HOF_Type.Total && type != HOF_Type.Tranning)
            .ToDictionary(type => type, type => Progress.Worth(all, (MISSION_TYPE)type));
    });

    /// <summary>Every card there is, with all its stars and levels.</summary>
    internal static Cards Everybody() => new()
    {
        Heroines = CharacterTBL.GetAlbumList().ToDictionary(row => row.ReferenceID, row => new Heroine
        {
            Star = GradeDataTBL.GetMaxStar(row.BoneStar), Level = ExpCharTBL.All[^1].ReferenceID,
            Affection = ExpAffectionTBL.GetData(ExpAffectionTBL.GetMaxLevel() - 1)?.Exp ?? 0,
        }),
        Aides = AideTBL.GetAlbumList().ToDictionary(row => row.ReferenceID, row => new Growing
        {
            Star = AideGradeDataTBL.GetMaxStar(row.BoneStar), Level = ExpAideTBL.All[^1].ReferenceID,
        }),
        Skins = [.. SkinTBL.All.Select(skin => skin.ReferenceID)],
    };

    /// <param name="before">What the player had achieved when the week began.</param>
    static long CountOf(Rival rival, HOF_Type type, long before)
    {
        // Everybody is good at something else.
        var talent = new Random(rival.Index * 1000 + (int)type).NextDouble();
        // Talent comes from a fixed seed, so a rival keeps it from one request to the next. With
        // strength and talent both at .5 the share is .7; with both at 1 it is 1.15, which puts
        // him ahead of the player's snapshot.
        var share = .25 + .9 * (.6 * rival.Strength + .4 * talent);
        // Half of the first honour's value is the least the rivals are measured by. Before the
        // player has any result, a first value of 100 and a share of .7 give a rival 35.
        var start = HonorMissionTBL.GetGroup(type)![0].value;
        return type switch
        {
            HOF_Type.Stage_Clear => Reached(StageTBL.All, stage => stage.ReferenceID),
            >= HOF_Type.BaseTower and <= HOF_Type.Wind_Tower => Reached(
                TowerStageTBL.GetSubTowerStageList(TOWER_TYPE.BASIC_TOWER + (type - HOF_Type.BaseTower)),
                floor => floor.ReferenceID),
            _ => (long)(share * Math.Max(before, start / 2)),
        };

        // Stages and floors are known by ids, which can't be multiplied. So the steps are counted,
        // the share is taken of that number, and the result is turned back into an id; this needs
        // steps in ascending order.
        long Reached<T>(IReadOnlyList<T> steps, Func<T, int> id)
        {
            var count = Math.Max(steps.Count(step => id(step) <= before), steps.Count(step => id(step) <= start) / 2);
            // With 40 steps and a share of .75 the rival stands on the 30th, at index 29. A share
            // above 1 can't lead past the last step, and 0 keeps him out of the ranking.
            return (int)(share * count) is > 0 and var reached ? id(steps[Math.Min(reached, steps.Count) - 1]) : 0;
        }
    }

    /// <summary>The honours of a kind that somebody has by now.</summary>
    static IEnumerable<(HonorMissionReferenceData Row, Honour Honour)> Achieved(
        Request request, HOF_Type type, List<Place> ranking)
    {
        // Runs only as far as the caller enumerates it, and new honours are recorded on the way.
        var all = request.Get<Honours>().All;
        foreach (var row in HonorMissionTBL.GetGroup(type) ?? [])
        {
            if (!all.TryGetValue(row.ReferenceID, out var honour))
            {
                if (ranking.Count == 0 || ranking[0].Count < row.value) continue;
                // The date is that of the request which noticed the honour.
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
                leaders.Add([("cType", type), ("cCount", ranking[0].Count), .. (ranking[0].Rival ?? request.Me()).Columns]);
            // Count goes through all honours of the kind, so each one reached is recorded now. Any
            // would stop at the first that is due.
            if (Achieved(request, type, ranking).Count(honour => !honour.Honour.IsTaken) > 0) due.Add([("cMissionType", type)]);
        }
        reply.Rows("oInfo", leaders).Rows("oRewardInfo", due);
    }

    public static void List(Request request, Reply reply)
    {
        var type = (HOF_Type)request.Byte("pType");
        Unless(HonorMissionTBL.GetGroup(type) != null, DBError);
        var ranking = Ranking(request, type);
        reply.Set("oMissionType", type);
        reply.Rows("oInfo", ranking.Where(place => place.Rival == null),
            place => [("cRank", place.Rank), ("cCount", place.Count)]);
        reply.Rows("oRankInfo", ranking, place =>
            [.. (place.Rival ?? request.Me()).Columns, ("cRank", place.Rank), ("cCount", place.Count)]);
        reply.Rows("oRewardInfo", Achieved(request, type, ranking), honour =>
        [
            .. (request.RivalOf(honour.Honour.Holder) ?? request.Me()).Columns,
            ("cMissionUID", honour.Row.ReferenceID), ("cIsReward", honour.Honour.IsTaken), ("cRegDate", honour.Honour.Date),
        ]);
    }

    public static void Take(Request request, Reply reply)
    {
        var (type, id) = ((HOF_Type)request.Byte("pMissionType"), request.Int("pMissionID"));
        // Going through Achieved means that an honour reached just now can be taken without
        // opening the list before. An id of 0 asks for all of the kind.
        var wanted = Achieved(request, type, Ranking(request, type))
            .Where(honour => id == 0 || honour.Row.ReferenceID == id)
            .ToArray();
        var due = Array.FindAll(wanted, honour => !honour.Honour.IsTaken);
        // Tells apart honours that were all taken before from those nobody has reached yet.
        Unless(due.Length > 0, wanted.Length > 0 ? Aleady_Get_Reward : NotEnough_MissionCount);
        foreach (var (_, honour) in due) honour.IsTaken = true;
        reply.Set("oMissionType", type);
        reply.Rows("oRewardInfo", request.Grant(due.Select(honour =>
            new DropItem_Info(honour.Row.Rewardtype, honour.Row.RewardID, honour.Row.RewardCount))));
        reply.Rows("oMissionInfo", due, honour => [("cMissionUID", honour.Row.ReferenceID), ("cIsReward", true)]);
    }
}
