namespace Nivra.Server;

/// <summary>Daily and weekly missions, the guide's pages and chains of achievements.</summary>
static class MissionRules
{
    /// <summary>A row of any mission table.</summary>
    /// <param name="Claim">The number under which its reward is remembered.</param>
    /// <param name="Next">Of an achievement the next of its chain.</param>
    /// <param name="Page">Of a guide mission.</param>
    sealed record Mission(
        int Id, int Claim, MISSION_TYPE Goal, int Value, IEnumerable<DropItem_Info> Rewards, int Next = 0, int Page = 0);

    static IEnumerable<Mission> All(MissionCategory category) => category switch
    {
        MissionCategory.Daily => DailyMissionTBL.GetData().Select(OfDay),
        MissionCategory.Weekly => WeeklyMissionTBL.GetData().Select(OfDay),
        MissionCategory.Guide => GuideMissionTBL.All.Select(row => new Mission(
            row.ReferenceID, row.Claim, row.type, row.mission_Value, Rewards.Of(row.Rewardtype, row.RewardID, row.RewardCount),
            Page: row.level)),
        MissionCategory.Achievement => AchievementMissionTBL.GetData().Select(row => new Mission(
            row.ReferenceID, row.ReferenceID, row.type, row.mission_Value,
            Rewards.Of(row.Rewardtype, row.RewardID, row.RewardCount), row.next_missionID)),
        _ => throw new Refusal(DBError),
    };

    static Mission OfDay(DailyMissionReferenceData row) => new(row.ReferenceID, row.ReferenceID, row.type, row.mission_Value,
        Rewards.Of(row.Rewardtype, row.RewardID, row.RewardCount));

    static Span SpanOf(MissionCategory category) => category switch
    {
        MissionCategory.Daily => Span.Day,
        MissionCategory.Weekly => Span.Week,
        _ => Span.Ever,
    };

    /// <summary>The missions of one category as they stand for a player.</summary>
    sealed class Board(Request request, MissionCategory category)
    {
        public readonly List<Mission> Missions = [.. All(category)];
        readonly HashSet<int> claims = request.Get<Missions>().In(SpanOf(category));

        public long Count(Mission mission) => mission.Goal == MISSION_TYPE.Guide_Mission_Clear_Level
            ? Missions.Count(other => other.Page == mission.Page && other != mission && IsTaken(other))
            : Progress.Of(request, mission.Goal, SpanOf(category));

        public void Take(Mission mission) => claims.Add(mission.Claim);

        /// <summary>Nobody is led back to what a page has gained since he turned it.</summary>
        public bool IsTaken(Mission mission) => claims.Contains(mission.Claim) || IsTurned(mission.Page);

        bool IsTurned(int page) => Missions.Exists(last =>
            last.Page == page && last.Goal == MISSION_TYPE.Guide_Mission_Clear_Level && claims.Contains(last.Claim));

        /// <summary>A page opens when the one before is finished, an achievement when the one before was rewarded.</summary>
        public bool IsOpen(Mission mission) => category switch
        {
            MissionCategory.Guide => mission.Page == 1 || IsTurned(mission.Page - 1),
            MissionCategory.Achievement =>
                Missions.Find(before => before.Next == mission.Id) is not { } before || IsTaken(before),
            _ => true,
        };

        public bool IsDue(Mission mission) => !IsTaken(mission) && IsOpen(mission) && Count(mission) >= mission.Value;

        /// <summary>Of a chain of achievements the client knows one at a time.</summary>
        public bool IsShown(Mission mission) =>
            category != MissionCategory.Achievement || IsOpen(mission) && (!IsTaken(mission) || mission.Next == 0);

        /// <summary>A count can fall, and the client would then ask again for what was rewarded.</summary>
        public (string, object)[] Row(Mission mission) =>
        [
            ("cMissionUID", mission.Id),
            ("cUserCnt", (int)Math.Clamp(Count(mission), IsTaken(mission) ? mission.Value : 0, int.MaxValue)),
            ("cIsReward", IsTaken(mission) ? 1 : 0),
        ];
    }

    public static void List(Request request, Reply reply)
    {
        var category = (MissionCategory)request.Byte("pCategory");
        var board = new Board(request, category);
        reply.Set("oCategory", category).Rows("oInfo", board.Missions.Where(board.IsShown), board.Row);
    }

    /// <summary>The guide has a button of its own in the lobby.</summary>
    public static bool IsAnyDue(Request request) =>
        new[] { MissionCategory.Daily, MissionCategory.Weekly, MissionCategory.Achievement }
            .Select(category => new Board(request, category)).Any(board => board.Missions.Exists(board.IsDue));

    public static void Take(Request request, Reply reply) =>
        Take(request, reply, mission => mission.Id == request.Int("pMissionID"));

    /// <summary>Everything due, also what becomes due by it. Of the guide one page.</summary>
    public static void TakeAll(Request request, Reply reply)
    {
        var page = request.Byte("pStepLevel");
        Take(request, reply, mission => mission.Page == 0 || mission.Page == page);
    }

    static void Take(Request request, Reply reply, Func<Mission, bool> wanted)
    {
        var category = (MissionCategory)request.Byte("pCategory");
        var board = new Board(request, category);
        List<(string, object)[]> rewards = [];
        List<Mission> taken = [];
        while (board.Missions.Find(mission => wanted(mission) && board.IsDue(mission)) is { } mission)
        {
            board.Take(mission);
            taken.Add(mission);
            rewards.AddRange(request.Grant(mission.Rewards));
            foreach (var points in mission.Rewards.Where(reward => reward.eType == REWARD_ITEM_TYPE.MISSION_POINT))
                request.Did(
                    category == MissionCategory.Daily ? MISSION_TYPE.Daily_Point_Goal : MISSION_TYPE.Weekly_Point_Goal,
                    points.nCount);
        }
        var isOver = board.Missions.Exists(mission => wanted(mission) && board.IsTaken(mission));
        Unless(taken.Count > 0, isOver ? Aleady_Get_Reward : NotEnough_MissionCount);

        // What was taken first: that makes room in a chain for the next one.
        var changed = board.Missions.Where(mission =>
            !taken.Contains(mission) && board.IsShown(mission)
            && (mission.Goal is MISSION_TYPE.Daily_Point_Goal or MISSION_TYPE.Weekly_Point_Goal
                or MISSION_TYPE.Guide_Mission_Clear_Level
                || taken.Exists(before => before.Next == mission.Id)));
        reply.Set("oCategory", category).Rows("oRewardInfo", rewards).Rows("oMissionInfo", taken.Concat(changed), board.Row);
    }

    /// <summary>The advert that a mission asks for has been watched.</summary>
    public static void ViewAdvert(Request request, Reply reply)
    {
        request.Did(MISSION_TYPE.AD_Play);
        var id = request.Int("pMissionID");
        for (var category = MissionCategory.Daily; category <= MissionCategory.Achievement; category++)
        {
            var board = new Board(request, category);
            if (board.Missions.Find(mission => mission.Id == id) is not { } mission) continue;
            reply.Row("oInfo", ("cMissionID", id), ("cUserCnt", board.Count(mission)));
            return;
        }
        var ofEvent = EventMissionTBL.GetData(id) ?? throw new Refusal(DBError);
        reply.Row("oInfo", ("cMissionID", id), ("cUserCnt", EventMissionRules.CountOf(request, ofEvent)));
    }
}
