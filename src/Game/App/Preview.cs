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

    /// <summary>What was asked for can't be shown.</summary>
    public static bool HasFailed { get; private set; }

    /// <summary>
    /// <c>--screen NAME [--english] [--date DAY] [--tap TEXT]… [--picture FILE [--film COUNT]]</c>: what carries these texts is
    /// tapped one after the other; the picture, taken after a moment, ends the program. A film has three pictures a second.
    /// <c>--screen PlayerInfoUI 3502</c> shows this heroine, or somebody in this costume; <see cref="numbered"/> has more.
    /// </summary>
    public static void Open(string[] args)
    {
        string[] words = [.. args.Words("--screen")];
        var name = words.FirstOrDefault("");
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
        else if (name == nameof(BattleScene)) Fight(words.ElementAtOrDefault(1) ?? "stage", args);
        else if (name == nameof(MiniGameScene)) Play(words.ElementAtOrDefault(1), words.ElementAtOrDefault(2));
        else if (int.TryParse(words.ElementAtOrDefault(1), out var number) && numbered.TryGetValue(name, out var show))
        {
            if (!show(number)) GiveUp($"{name} knows no number {number}.");
        }
        else if (Screens.Unlisted.FirstOrDefault(screen => screen.Class.Name == name) is { } spare) spare.Make().Sample();
        else if (row != null) GlobalUI.Get(row.Type)!.Sample();
        else if (name != nameof(MainSceneUI))
        {
            GiveUp($"No screen is called {name}. There are: {string.Join(' ', Screens.All.Select(screen => screen.Type))}");
            return;
        }
        string[] taps = [.. args.Zip(args.Skip(1)).Where(pair => pair.First == "--tap").Select(pair => pair.Second)];
        var picture = args.Option("--picture");
        var work = Stage.Persistent.Run(Show(taps, picture, Number(args, "--film")));
        Stage.Persistent.Run([Wait.Until(() => !work.Running), Wait.Until(End)]);

        bool End()
        {
            HasFailed |= work.Failed;
            if (work.Failed || picture != null) Device.Quit();
            return true;
        }
    }

    static void GiveUp(string why)
    {
        Logger.E(why);
        HasFailed = true;
        Device.Quit();
    }

    /// <summary>The lobby, with a fresh account.</summary>
    /// <param name="now">Without it, always the same Wednesday.</param>
    public static void Enter(DateTime? now = null)
    {
        (World.Settings, World.Random) = (new MemorySettings(), new Random(7));
        SoundManager.SetVolumes();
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

    /// <summary>Screens that show something of the content by its number, if there is one.</summary>
    static readonly Dictionary<string, Func<int, bool>> numbered = new()
    {
        [nameof(PlayerInfoUI)] = Meet,
        [nameof(StoryDialoguePopup)] = story => GlobalUI.Get<StoryDialoguePopup>().ApplyData(story),
        [nameof(StageInfoPopup)] = Visit,
        [nameof(ItemBoxInfoPopup)] = Unpack,
    };

    static bool Visit(int id)
    {
        var stage = StageTBL.GetData(id) ?? HardStageTBL.GetData(id) ?? (CampaignStage?)EventStageTBL.GetData(id);
        if (stage != null) GlobalUI.Get<StageInfoPopup>().Apply(stage, isCleared: false, whyNot: 0, () => { });
        return stage != null;
    }

    /// <summary>A box by its group in content/boxes.csv; many lie in no item of the bag.</summary>
    static bool Unpack(int group)
    {
        var item = ItemTBL.All.Find(item =>
            item.MainCategory is ITEM_CATEGORY.RANDOM_BOX or ITEM_CATEGORY.SELECT_BOX && item.CategoryValue == group);
        var drops = Rewards.ChancesOf(group);
        if (item != null) GlobalUI.Get<ItemBoxInfoPopup>().Apply(item.ReferenceID);
        else if (drops.Count > 0) GlobalUI.Get<ItemRatePopup>().Apply(drops);
        return drops.Count > 0;
    }

    static bool Meet(int id)
    {
        var who = SkinTBL.GetData(id)?.BaseCharID ?? id;
        if (CharacterTBL.GetData(who) == null) return false;
        Change(account =>
        {
            var cards = account.Get<Cards>();
            cards.Add(who, 1, whole: true);
            if (id == who) return;
            cards.Skins.Add(id);
            cards.Heroines[who].Skin = id;
        });
        GlobalUI.Get<PlayerInfoUI>().Apply(InventoryManager.I.GetCardByIdx(who)!);
        return true;
    }

    /// <summary>
    /// <c>BattleScene MODE [--team ID…] [--level N] [--result]</c>: the last one skips every round.
    /// </summary>
    static void Fight(string mode, string[] args)
    {
        int[] team = [.. args.Words("--team").Select(int.Parse)];
        if (team.FirstOrDefault(id => CharacterTBL.GetData(id) == null) is > 0 and var stranger)
            GiveUp($"Nobody has the number {stranger}.");
        else if (!SampleBattle.Start(mode, Number(args, "--level"), team))
            GiveUp($"No battle is called {mode}. There are the numbers of stages, and: {string.Join(' ', SampleBattle.Names)}");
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

    static IEnumerable<Wait> Show(string[] taps, string? picture, int film)
    {
        // The first frames load pictures and may take longer than the whole wait below.
        yield return Wait.Frame;
        yield return Wait.Frame;
        yield return Wait.Until(() => !NetManager.IsBusy && !SceneManager.IsLoading);
        var player = new Tour();
        foreach (var text in taps)
        {
            yield return player.Until(() => CanTap(text), $"Nothing to tap says \"{text}\"");
            yield return player.Tap(text);
        }
        if (picture == null) yield break;
        for (var i = 1; i <= film; i++)
        {
            yield return Wait.For(1 / 3.0);
            GameWindow.Screenshot(Path.ChangeExtension(picture, $"{i:00}.png"));
        }
        yield return Wait.For(.7);
        GameWindow.Screenshot(picture);

        static bool CanTap(string text)
        {
            if (Tour.CanTap(text)) return true;
            GlobalUI.CloseUI(UI_TYPE.CommonRewardPopup); // what the tap before has brought
            return false;
        }
    }
}
