using System.Globalization;
using Nivra.Server;

namespace Nivra.Game;

/// <summary>Shows a single screen, with the account of <see cref="MidGame"/> on a server in memory.</summary>
public static class Preview
{
    /// <summary>What is bought here must never reach the player's own account.</summary>
    static readonly Lazy<string> data = new(() =>
    {
        var folder = Directory.CreateTempSubdirectory("nivra");
        AppDomain.CurrentDomain.ProcessExit += (_, _) => folder.Delete(recursive: true);
        return folder.FullName;
    });

    static Store? store;
    static GameServer server = null!;

    public static LocalTransport Line { get; } = new(() => server);

    /// <summary>
    /// <c>--screen NAME [--english] [--date DAY] [--tap TEXT]… [--picture FILE [--film COUNT]]</c>: what carries these texts is
    /// tapped one after the other; the picture, taken after a moment, ends the program. A film has three pictures a second.
    /// </summary>
    public static void Open(string[] args)
    {
        var name = args.ElementAtOrDefault(1) ?? "";
        World.Language = args.Contains("--english") ? 1 : 0;
        Enter(DateTime.TryParse(args.Option("--date"), CultureInfo.InvariantCulture, out var date) ? date : DateTime.Now);
        GlobalUI.CloseUI(UI_TYPE.BroadcastingUI); // the lobby's news would run across the picture
        GlobalUI.Quit = Device.Quit;
        var row = Screens.All.FirstOrDefault(screen => $"{screen.Type}" == name)
            ?? Screens.All.FirstOrDefault(screen => screen.Class.Name == name);
        if (name == nameof(Gallery)) baseUI.Load<Gallery>(Stage.Scene).Sample();
        else if (name == nameof(CutSceneGroup)) baseUI.Load<CutSceneGroup>(Stage.Scene).Sample();
        else if (name == nameof(GameStartUI)) baseUI.Load<GameStartUI>(Stage.Scene).Sample();
        else if (name == nameof(CharacterSkillAction)) baseUI.Load<CharacterSkillAction>(Stage.Scene).Sample();
        else if (name == nameof(StoryDialogueTest)) baseUI.Load<StoryDialogueTest>(Stage.Find("SubCanvas")!).OnEnter();
        else if (name == nameof(BattleScene)) Fight(args);
        else if (name == nameof(MiniGameScene)) Play(args.ElementAtOrDefault(2), args.ElementAtOrDefault(3));
        else if (Screens.Unlisted.FirstOrDefault(screen => screen.Class.Name == name) is { } spare) spare.Make().Sample();
        else if (row != null) GlobalUI.Get(row.Type)!.Sample();
        else if (name != nameof(MainSceneUI))
        {
            Logger.E($"No screen is called {name}. There are: {string.Join(' ', Screens.All.Select(screen => screen.Type))}");
            Device.Quit();
            return;
        }
        if (args.Option("--picture") is { } picture)
            Stage.Persistent.Run(Take(
                picture,
                [.. args.Zip(args.Skip(1)).Where(pair => pair.First == "--tap").Select(pair => pair.Second)],
                Number(args, "--film")));
    }

    /// <summary>The lobby, with a fresh account.</summary>
    /// <param name="now">Without it, always the same Wednesday.</param>
    public static void Enter(DateTime? now = null)
    {
        (World.Settings, World.Random) = (new MemorySettings(), new Random(7));
        store?.Dispose();
        server = new GameServer(store = new Store(":memory:"), NetManager.Cipher);
        Sandbox.Start(Line, new ManualClock(now ?? new(2026, 3, 4, 12, 0, 0)), data.Value);
        MidGame.Create(store, ServiceManager.GetID());
        Sandbox.LogIn();
        Sandbox.EnterLobby();
    }

    /// <summary>Changes the account on the server, and logs in again.</summary>
    public static void Change(Action<Account> change)
    {
        Account.Change(store!, PlayerData.I.UserIndex, change);
        server = new GameServer(store!, NetManager.Cipher);
        Sandbox.LogIn();
        Sandbox.EnterLobby();
    }

    /// <summary>A part of whatever event runs today.</summary>
    internal static EventSubData EventPart(EVENT_TYPE type) => EventManager.I.GetIngEventMainDatas()
        .SelectMany(main => EventManager.I.GetEventSubDatas(main.m_RefData.m_Index))
        .First(part => part.IsOpen && part.m_RefData.m_Type == type);

    internal static void OpenEvent(EVENT_TYPE type)
    {
        var part = EventPart(type);
        GlobalUI.Get<EventMainUI>().SubApply(EventManager.I.GetEventMainData(part.m_RefData.m_GroupId)!, part);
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

    static int Number(string[] args, string option) => int.TryParse(args.Option(option), out var number) ? number : 0;

    /// <summary>A page of a mini-game by their names: <c>FindHidden 10103</c>.</summary>
    static void Play(string? game, string? page)
    {
        var games = MiniGameManager.I;
        if (Enum.TryParse<eMiniGameType>(game, out var kind)) games.m_eMiniGameType = kind;
        if (int.TryParse(page, out var stage)) games.SetStageIndex(kind, stage);
        SceneManager.ChangeScene(nameof(MiniGameScene));
    }

    static IEnumerable<Wait> Take(string picture, string[] taps, int film)
    {
        // The first frames load pictures and may take longer than the whole wait below.
        yield return Wait.Frame;
        yield return Wait.Frame;
        yield return Wait.Until(() => !NetManager.IsBusy);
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
