namespace Nivra.Game;

/// <summary>The title and what follows it up to the lobby count as one.</summary>
public enum SCENE { NONE = -1, LogoScene, MainScene, BattleScene, MiniGameScene }

/// <summary>Changes scenes, and looks after the game while the player is away.</summary>
public static class SceneManager
{
    /// <summary>After a longer absence everything is loaded anew.</summary>
    const double LongestAbsence = 15 * 60;

    /// <summary>How long the old scene takes to vanish, and the new one to appear.</summary>
    const double Fade = .2;

    static readonly Dictionary<string, (SCENE Number, Func<SceneRoot> Root)> scenes = new()
    {
        ["IntroScene"] = (SCENE.LogoScene, () => new IntroScene()),
        ["StartScene"] = (SCENE.LogoScene, () => new StartScene()),
        ["MainScene"] = (SCENE.MainScene, () => new MainScene()),
        ["BattleScene"] = (SCENE.BattleScene, () => new BattleScene()),
        ["MiniGameScene"] = (SCENE.MiniGameScene, () => new MiniGameScene()),
    };

    static Node keeper = null!;
    static Box curtain = null!;
    static Sequence? change;
    static SceneLoad? load;

    /// <summary>The scene on show, or on its way.</summary>
    public static SCENE scene { get; private set; }

    /// <summary>The lobby's scene is on show, and not just on its way.</summary>
    public static bool InLobby => Stage.Scene.Name == nameof(MainScene);

    /// <summary>What the next or the present battle is fought for.</summary>
    public static eGameMode m_GameMode { get; set; }

    public static bool IsLoading => load is { Done: false };

    /// <summary>What runs the scene on show, if it is of this kind.</summary>
    public static T? GetScene<T>() where T : SceneRoot => Stage.Scene.GetBelow<T>();

    /// <summary>Once, before the first scene.</summary>
    public static void Init()
    {
        (scene, m_GameMode, change, load) = (SCENE.LogoScene, eGameMode.Stage, null, null);
        foreach (var (name, (_, root)) in scenes) Stage.Define(name, node => Build(node, root()));
        Stage.Persistent.Add(keeper = new Node("SceneManager") { Place = Place.Fill(), Touchable = false });
        keeper.Add(curtain = new Box().At(Place.Fill()));
        curtain.Node.Opacity = 0;
        keeper.Attach(new Connection());
        Device.Paused -= OnPause;
        Device.Paused += OnPause;
        Device.Resumed -= OnResume;
        Device.Resumed += OnResume;
    }

    static IEnumerable<float> Build(Node scene, SceneRoot root)
    {
        var canvas = new Node("Canvas") { Place = Place.Fill() };
        scene.Add(root.At(Place.Fill()).Node.Add(canvas));
        GlobalUI.AddCanvases(scene);
        return root.Build(canvas);
    }

    /// <summary>Leaves the scene with all its screens. A change already on its way gives way to the new one.</summary>
    public static void ChangeScene(string name)
    {
        if (name == "IntroScene")
        {
            NetManager.CancelAll();
            GlobalUI.DropMessages();
        }
        else NetManager.LeaveScene();
        GlobalUI.ClearBackList();
        GlobalUI.CloseUI(UI_TYPE.UserLevelUpPopup);
        if (name == "MainScene") InvenCardObjectPool.Apply();
        else if (name is "StartScene" or "BattleScene") InvenCardObjectPool.PushAll();
        Time.Scale = 1;
        Logger.N($"SceneName :{name}");
        scene = scenes[name].Number;
        change?.Stop();
        change = keeper.Run(scene == SCENE.BattleScene ? LoadBattle(name) : Load(name));
    }

    static IEnumerable<Wait> Load(string name)
    {
        GlobalUI.CloseUI(UI_TYPE.InGameLoadingUI);
        if (Stage.Scene.Name != "") GlobalUI.ShowUI(UI_TYPE.LoadingUI);
        load = Stage.Load(name, held: true);
        // The start goes on before the title's own picture, and leads into the lobby through light.
        curtain.Color = Stage.Scene.Name == "StartScene" ? Style.Ink : Style.Night;
        var fades = name != "StartScene" && Stage.Scene.Name != "";
        if (fades)
        {
            curtain.Node.FadeTo(1, Fade).RealTime();
            yield return Wait.Real(Fade);
        }
        load.Held = false;
        yield return Wait.Until(() => load.Done);
        GlobalUI.CloseUI(UI_TYPE.LoadingUI);
        if (fades) curtain.Node.FadeTo(0, Fade).RealTime();
    }

    /// <summary>The bar runs steadily to its end, however unevenly the battle is built; then the battle begins.</summary>
    static IEnumerable<Wait> LoadBattle(string name)
    {
        GlobalUI.CloseUI(UI_TYPE.LoadingUI);
        curtain.Node.FadeTo(0, Fade).RealTime();
        var screen = GlobalUI.Get<LoadingUI>(UI_TYPE.InGameLoadingUI);
        screen.Apply();
        load = Stage.Load(name, held: true);
        float timer = 0, progress = 0;
        while (!load.Done)
        {
            timer += Time.Delta;
            var built = load.Progress >= .9f;
            var goal = built ? 1 : load.Progress;
            progress += (goal - progress) * Math.Min(timer, 1);
            if (built) load.Held = progress < 1;
            else if (progress >= goal) timer = 0;
            screen.SetProgress(progress);
            yield return default;
        }
    }

    // ---- while the player is away ----

    static void OnPause()
    {
        if (!GameOption.bRewardPush || scene == SCENE.LogoScene) return;
        var left = PlayerData.MaxIdleSeconds - PlayerData.I.GetARElapsedTimeSec();
        if (left > 0) Notifications.Schedule(Say(Texts.ChestFullTitle), Say(Texts.ChestFullNote), left);
    }

    static void OnResume(double away)
    {
        Notifications.Cancel();
        // Without a player there is nothing to catch up on.
        if (PlayerData.I.UserIndex == 0) return;
        if (away > LongestAbsence) GlobalUI.ShowOKPupUp(Say(Texts.BackAfterABreak), () => ChangeScene("IntroScene"), final: true);
        else NetManager.ResetDailyData();
    }

    /// <summary>Shows when the network is lost, and goes when it is back.</summary>
    sealed class Connection : Component, IUpdate
    {
        const float Every = 1;

        bool there = true;
        float wait;

        public void Update()
        {
            wait -= Time.RealDelta;
            if (wait > 0) return;
            wait = Every;
            var now = Network.Reach() != Reach.None;
            if (now == there) return;
            there = now;
            if (now) GlobalUI.CloseUI(UI_TYPE.ConnectionUI);
            else GlobalUI.ShowUI(UI_TYPE.ConnectionUI);
        }
    }
}
