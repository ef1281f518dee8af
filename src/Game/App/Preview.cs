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
        else if (name == nameof(BattleScene)) Fight(args.ElementAtOrDefault(2));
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
                int.TryParse(args.SkipWhile(word => word != "--film").ElementAtOrDefault(1), out var count) ? count : 0));
    }

    /// <summary>A lobby without anything in it, and a player who has a bit of everything.</summary>
    public static void Enter()
    {
        Stage.Reset();
        World.Table = Assets.Table;
        TBLManager.I.Init();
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

    /// <summary>A colourful team in stage 101, or in the one given, or in the "arena"; there is nobody to report it to.</summary>
    public static void Fight(string? where = null)
    {
        SceneManager.Init();
        CardData[] cards = [.. InventoryManager.I.Invenlist.Where(card => card.LEVEL > 0)];
        CardData[] Team(int first) => [.. Enumerable.Range(0, DeckManager.Places).Select(place => cards[(first + place * 5) % cards.Length])];
        DeckManager.I.ChangeDeck(DECK_INDEX.E_NORMAL_1, Team(2));
        if (int.TryParse(where, out var stage)) StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.NORMAL, stage);
        if (where == "arena") (SceneManager.m_GameMode, DeckManager.I.OpponentDeck) = (eGameMode.Pvp, [.. Team(4)]);
        SceneManager.ChangeScene(nameof(BattleScene));
    }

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
        public Task<string> Post(string path, string body) => Task.FromResult(
            """{"oCode":"200","oTutorialNum":"2","oAnsInfo":"[{\"cLevel\":\"27\"}]","oInfo":"[{\"cPoint\":\"1240\",\"cTicketItemUidx\":\"0\",\"cTicketItemCount\":\"3\"}]","oRewardInfo":"[{\"cRewardType\":\"1\",\"cRewardID\":\"0\",\"cRewardCount\":\"1200\"}]"}""");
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
        var player = new Tour();
        foreach (var text in taps) yield return player.Tap(text);
        for (var i = 1; i <= film; i++)
        {
            yield return Wait.For(1 / 3.0);
            GameWindow.Screenshot(Path.ChangeExtension(picture, $"{i:00}.png"));
        }
        yield return Wait.Real(.7);
        GameWindow.Screenshot(picture);
        Device.Quit();
    }
}
