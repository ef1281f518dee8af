namespace Nivra.Game;

/// <summary>Shows a single screen with sample data, for whoever works on it.</summary>
public static class Preview
{
    /// <summary>
    /// <c>--screen NAME [--english] [--tap TEXT]… [--picture FILE [--film COUNT]]</c>: what carries these texts is tapped one after the
    /// other; the picture is taken after a moment and ends the program. A film is a picture each third of a second, with its number.
    /// </summary>
    public static void Open(string[] args)
    {
        var name = args.ElementAtOrDefault(1) ?? "";
        World.Language = args.Contains("--english") ? 1 : 0;
        Enter();
        GlobalUI.Quit = Device.Quit;
        var row = Screens.All.FirstOrDefault(screen => $"{screen.Type}" == name) ?? Screens.All.FirstOrDefault(screen => screen.Class.Name == name);
        if (name == nameof(Gallery)) baseUI.Load<Gallery>(Stage.Scene).Sample();
        else if (name == nameof(CutSceneGroup)) baseUI.Load<CutSceneGroup>(Stage.Scene).Sample();
        else if (name == nameof(StoryDialogueTest)) baseUI.Load<StoryDialogueTest>(Stage.Find("SubCanvas")!).OnEnter();
        else if (name == nameof(BattleScene)) Fight(args);
        else if (name == nameof(MiniGameScene)) Play(args.ElementAtOrDefault(2), args.ElementAtOrDefault(3));
        else if (name == nameof(MainSceneUI)) ShowLobby();
        else if (row != null) GlobalUI.Get(row.Type)!.Sample();
        else
        {
            Logger.E($"No screen is called {name}. There are: {string.Join(' ', Screens.All.Select(screen => screen.Type))}");
            Device.Quit();
            return;
        }
        if (args.SkipWhile(word => word != "--picture").ElementAtOrDefault(1) is { } picture)
            Stage.Persistent.Run(Take(picture, [.. args.Zip(args.Skip(1)).Where(pair => pair.First == "--tap").Select(pair => pair.Second)],
                Number(args, "--film")));
    }

    /// <summary>A lobby without anything in it, and a player who has a bit of everything.</summary>
    public static void Enter()
    {
        Stage.Reset();
        World.Table = Assets.Table;
        TBLManager.I.Init();
        PlayerState.Init();
        SamplePlayer.Enter();
        GlobalUI.Init();
        NetManager.Init(new Agreeable());
        Stage.Define("MainScene", Build);
        var load = Stage.Load("MainScene");
        while (!load.Done) Stage.Frame(0);

        static IEnumerable<float> Build(Node root)
        {
            root.Add(Picture("grounds/night", Place.Fill()));
            GlobalUI.AddCanvases(root);
            yield break;
        }
    }

    /// <summary><c>BattleScene MODE [--level N] [--result]</c>: the last one skips every round.</summary>
    static void Fight(string[] args)
    {
        var mode = args is [_, _, [not '-', ..] name, ..] ? name : "stage";
        if (!SampleBattle.Start(mode, Number(args, "--level")))
        {
            Logger.E($"No battle is called {mode}. There are the numbers of stages, and: {string.Join(' ', SampleBattle.Names)}");
            Device.Quit();
        }
        else if (args.Contains("--result"))
            while (!GlobalUI.IsShown(UI_TYPE.GameEndUI) && GlobalUI.BackList.Count == 0)
            {
                Stage.Scene.GetBelow<BattleManager>()?.Skip();
                Stage.Frame(.05);
            }
    }

    static int Number(string[] args, string option) =>
        int.TryParse(args.SkipWhile(word => word != option).ElementAtOrDefault(1), out var number) ? number : 0;

    /// <summary>A page of a mini-game by their names: <c>FindHidden 10103</c>.</summary>
    static void Play(string? game, string? page)
    {
        SceneManager.Init();
        var games = MiniGameManager.I;
        if (Enum.TryParse<eMiniGameType>(game, out var kind)) games.m_eMiniGameType = kind;
        if (int.TryParse(page, out var stage)) games.SetStageIndex(kind, stage);
        SceneManager.ChangeScene(nameof(MiniGameScene));
    }

    /// <summary>A server that agrees to everything.</summary>
    sealed class Agreeable : ITransport
    {
        static readonly object[] rewards = [Reward(REWARD_ITEM_TYPE.GOLD, 1200), Reward(REWARD_ITEM_TYPE.RUBY, 30)];

        public Task<string> Post(string path, string body) => Task.FromResult(Json(new
        {
            oCode = 200, oTutorialNum = 2, oReqType = 1, oType = 2, oMailID = 1,
            oRewardInfo = Json(rewards), oItemInfo = Json(rewards),
            oAnsInfo = Rows(new
            {
                cLevel = 27, cRuby = 3420, cType = 2, cPlayCount = 1, cLastStageID = 0, cDamage = 0, cAdsPlay = true,
                cClearLevel = 12, cClearTurn = 20, cRank = 3,
            }),
            oInfo = Rows(new { cPoint = 1240, cRank = 14, cTicketItemUidx = 0, cTicketItemCount = 3, cTodayPlayCount = 1, cClearStar = 3 }),
        }));

        static object Reward(REWARD_ITEM_TYPE kind, int count) => new { cRewardType = (int)kind, cRewardID = 0, cRewardCount = count };
        static string Rows(object row) => Json(new[] { row });
        static string Json(object value) => System.Text.Json.JsonSerializer.Serialize(value);
    }

    /// <summary>The lobby belongs to its scene, not to the list of screens.</summary>
    static void ShowLobby()
    {
        var lobby = baseUI.Load<MainSceneUI>(Stage.Scene);
        lobby.Node.Index = 1;
        lobby.Sample();
        GlobalUI.ShowUI(UI_TYPE.TopBarUI);
    }

    static IEnumerable<Wait> Take(string picture, string[] taps, int film)
    {
        // The first frames load pictures and may take longer than the whole wait below.
        yield return Wait.Frame;
        yield return Wait.Frame;
        var player = new Tour();
        foreach (var text in taps) yield return player.Tap(text);
        for (var i = 1; i <= film; i++)
        {
            yield return Wait.For(1 / 3.0);
            GameWindow.Screenshot(Path.ChangeExtension(picture, $"{i:00}.png"));
        }
        yield return Wait.For(.7);
        GameWindow.Screenshot(picture);
        Device.Quit();
    }
}
