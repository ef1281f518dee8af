/*
 * Runs three mini games through one set of handlers. Of binds a game to its four calls, and the
 * games table supplies what differs: the counter of plays, its column and the tables of themes and
 * stages. Start marks the game as begun, Clear uses up that mark and keeps the stage's best stars,
 * and TakeTheme adds those stars up to pay a theme's steps.
 */
namespace Nivra.Server;

/// <summary>Find the differences, find the hidden things, put the picture together.</summary>
static class MiniGameRules
{
    /// <summary>
    /// Themes and Stages are functions, so the tables are read at each request and not when the
    /// dictionary is built.
    /// </summary>
    sealed record Game(Use Plays, string PlaysColumn,
        Func<IReadOnlyList<MiniGameThemeRefData>> Themes, Func<int, IReadOnlyList<MiniGameStageRefData>> Stages);

    static readonly Dictionary<eMiniGameType, Game> games = new()
    {
        [eMiniGameType.FindDifference] =
            new(Use.FindDifference, "cFindDiffPlayCnt", FindDifferenceThemeTBL.GetDataList, FindDifferenceStageTBL.GetDataList),
        [eMiniGameType.FindHidden] =
            new(Use.FindHidden, "cFindHiddenPlayCnt", FindHiddenThemeTBL.GetDataList, FindHiddenStageTBL.GetDataList),
        [eMiniGameType.SlidingPuzzle] =
            new(Use.SlidingPuzzle, "cSlidingPlayCnt", SlidingPuzzleThemeTBL.GetDataList, SlidingPuzzleStageTBL.GetDataList),
    };

    /// <summary>The rules of one game, by the names that its calls have.</summary>
    public static IEnumerable<KeyValuePair<string, Rule>> Of(eMiniGameType game, string stage, string reward) =>
    [
        new(stage + "Info", (request, reply) => Info(request, reply, game)),
        new(stage + "Start", (request, reply) => Start(request, reply, game)),
        new(stage + "Clear", (request, reply) => Clear(request, reply, game)),
        new(reward, (request, reply) => TakeTheme(request, reply, game)),
    ];

    /// <summary>
    /// Clear and TakeTheme search only here, so what the campaign still locks is refused like what
    /// doesn't exist.
    /// </summary>
    static List<MiniGameThemeRefData> Open(Request request, eMiniGameType game) =>
        games[game].Themes().FindAll(theme => request.Get<Campaign>().Normal.Reached >= theme.m_OpenStage);

    static void Info(Request request, Reply reply, eMiniGameType game)
    {
        var way = request.Get<MiniGames>().Of(game);
        // Clear writes a stage's stars and grants its reward in the same call, so each stage
        // listed here has been rewarded.
        reply.Rows("oStageInfo", way.Stars, stage =>
            [("cStage", stage.Key), ("cStar", stage.Value), ("cIsLast", stage.Key == way.Last), ("cIsReward", true)]);
        reply.Rows("oThemeInfo", Open(request, game), theme => Row(way, theme.m_Index));
    }

    static (string, object)[] Row(Way way, int theme) => way.Columns(theme, MiniGameManager.ThemeRewardStarCounts.Length);

    /// <summary>Beyond the free plays an advert pays for each.</summary>
    static void Start(Request request, Reply reply, eMiniGameType game)
    {
        var (uses, plays) = (request.Get<Uses>(), games[game].Plays);
        // A set, so two starts in a row still allow only one clear.
        request.Get<MiniGames>().Started.Add(game);
        uses[plays] = request.Spend(uses[plays], Use.LateGame);
        reply.Row("oInfo", (games[game].PlaysColumn, uses[plays]));
    }

    static void Clear(Request request, Reply reply, eMiniGameType game)
    {
        var (way, id, seconds) = (request.Get<MiniGames>().Of(game), request.Int("pStage"), request.Int("pRemainTime"));
        var stage = Open(request, game).SelectMany(theme => games[game].Stages(theme.m_Index))
            .FirstOrDefault(stage => stage.m_Index == id) ?? throw new Refusal(Not_Exists_ClearStage);
        Unless(seconds >= 0, DBError);
        Unless(request.Get<MiniGames>().Started.Remove(game), Stale);
        // One star for the clear itself and one for each time that was met: with times of 30 and
        // 60, 45 seconds left give 2.
        var stars = 1 + stage.StarTimes.Count(time => seconds >= time);

        // Must be asked before the stars are stored, or no clear would count as the first. The
        // reply tells the stars of this play, the Way keeps the best.
        var isFirst = !way.Stars.TryGetValue(id, out var before);
        (way.Stars[id], way.Last) = (Math.Max(before, stars), id);
        if (game == eMiniGameType.FindDifference) request.Did(MISSION_TYPE.FindDifference_Clear);
        reply.Row("oInfo", ("cClearStar", stars)).Rows("oRewardInfo", request.Grant(isFirst ? stage.dropItems : []));
    }

    /// <summary>All steps that are due.</summary>
    static void TakeTheme(Request request, Reply reply, eMiniGameType game)
    {
        var way = request.Get<MiniGames>().Of(game);
        var theme = Open(request, game).Find(theme => theme.m_Index == request.Int("pThemeIdx"))
            ?? throw new Refusal(Not_Exists_ClearStage);
        var stars = games[game].Stages(theme.m_Index).Sum(stage => way.Stars.GetValueOrDefault(stage.m_Index));
        // The index of a step is also its place in the theme's dropItems. If the steps were 5, 10
        // and 15 stars, 12 stars with the first step taken would leave only index 1 due.
        int[] due = [.. MiniGameManager.ThemeRewardStarCounts.Index()
            .Where(step => stars >= step.Item && !way.IsTaken(theme.m_Index, step.Index)).Select(step => step.Index)];
        Unless(due.Length > 0, NotEnough_MissionCount);
        way.Take(theme.m_Index, due);
        reply.Row("oInfo", Row(way, theme.m_Index)).Rows("oRewardInfo", request.Grant(due.Select(step => theme.dropItems[step])));
    }
}
