namespace Nivra.Game;

/// <summary>The three mini-games ask the same, each by calls of its own.</summary>
public static partial class NetManager
{
    /// <param name="First">Its four calls are numbered in a row: progress, start, clear, theme reward.</param>
    /// <param name="Plays">The column with today's plays.</param>
    sealed record MiniGameCalls(NETCALL First, string Stage, string Reward, string Plays);

    static readonly MiniGameCalls[] miniGames =
    [
        new(NETCALL.FindDiff_StageInfo, "FindDiffStage", "FindDiffStageReward", "cFindDiffPlayCnt"),
        new(NETCALL.FindHidden_StageInfo, "FindHiddenStage", "FindHiddenThemeReward", "cFindHiddenPlayCnt"),
        new(NETCALL.SlidingPuzzle_StageInfo, "SlidingStage", "SlidingThemeReward", "cSlidingPlayCnt"),
    ];

    public static void MiniGameInfo(eMiniGameType game, Action<bool>? done = null)
    {
        var calls = miniGames[(int)game];
        Send(calls.First, calls.Stage + "Info", [], reply =>
        {
            foreach (var row in reply.RowsIfAny("oStageInfo"))
                if (row.Int("cStage") is not 0 and var stage) MiniGameManager.I.AddStageData(game, stage, row.Int("cStar"));
            foreach (var row in reply.RowsIfAny("oThemeInfo")) TakeMiniGameTheme(game, row);
            MiniGameManager.I.SetCurrentTheme(game);
        }, done);
    }

    static void TakeMiniGameTheme(eMiniGameType game, Row row) => MiniGameManager.I.AddThemeData(
        game, row.Int("cThemeIdx"),
        [row.Flag("cIsReward1"), row.Flag("cIsReward2"), row.Flag("cIsReward3"), row.Flag("cIsReward4")]);

    /// <summary>Before every play.</summary>
    public static void MiniGameStart(eMiniGameType game, Action<bool>? done = null, bool forAdvert = false)
    {
        var calls = miniGames[(int)game];
        Send(calls.First + 1, calls.Stage + "Start", Paid(forAdvert),
            reply => MiniGameManager.I.SetPlayCount(game, reply.First("oInfo").Int(calls.Plays)), done);
    }

    /// <summary>The stage that the scene plays is done.</summary>
    /// <param name="seconds">Left on the clock; the find games can tell up to 255.</param>
    /// <param name="show">Hears what the stage has brought, and the stars that the server counted.</param>
    public static void MiniGameClear(
        eMiniGameType game, int stage, int seconds, Action<int, List<DropItem_Info>> show, Action<bool>? done = null)
    {
        var calls = miniGames[(int)game];
        Send(calls.First + 2, calls.Stage + "Clear", [("pStage", stage), ("pRemainTime", seconds)], reply =>
        {
            var stars = reply.First("oInfo").Int("cClearStar");
            var rewards = reply.RewardsIfAny();
            MiniGameManager.I.AddStageData(game, stage, stars);
            show(stars, rewards);
        }, done);
    }

    /// <summary>Every star reward of the theme that is due.</summary>
    public static void MiniGameReward(eMiniGameType game, int theme, Action<bool>? done = null)
    {
        var calls = miniGames[(int)game];
        Send(calls.First + 3, calls.Reward, [("pThemeIdx", theme)], reply =>
        {
            var rewards = reply.Rewards();
            TakeMiniGameTheme(game, reply.First("oInfo"));
            NetReceive.Show(rewards);
        }, done);
    }
}
