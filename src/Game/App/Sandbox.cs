namespace Nivra.Game;

/// <summary>The game without its title, on somebody else's server and clock: for single screens and for tests.</summary>
public static class Sandbox
{
    const double Step = 1 / 30.0;

    /// <summary>The clock stands still while the frames go on.</summary>
    public static bool ClockStands { get; set; }

    /// <summary>Like <see cref="Boot.Start"/>, up to where a guest is known to the platform.</summary>
    /// <param name="data">Where the till keeps its receipts.</param>
    public static void Start(LocalTransport line, ManualClock clock, string data)
    {
        Stage.Reset();
        (Boot.Data, World.Clock, World.Table) = (data, clock, Assets.Table);
        foreach (var _ in GameTables.Load()) { }
        GameBaseManager.Accounts = new LocalAccounts(() => line.Server);
        (AdsManager.Adverts, ServiceManager.Store) = (new LocalAdverts(), new LocalStore());
        NetURL.Load();
        ResourceManager.BundleContainer = new(Path.Combine(data, "bundles"));
        Boot.Wire(line);
        Stage.Persistent.Attach(new Ticking(clock));
        GlobalUI.AddCanvases(Stage.Scene);
        AdsManager.SetAdUnitId("");
        PassTitle();
    }

    /// <summary>What the title does: the game forgets its player, and the guest comes in.</summary>
    static void PassTitle()
    {
        PlayerState.Init();
        ServiceManager.Init();
        Await(done => GameBaseManager.Login(LoginType.GUEST, done));
    }

    /// <summary>The guest's account comes from the server, in place of whatever the game knew of him.</summary>
    public static void LogIn()
    {
        PassTitle();
        Await(done => NetManager.GetSeverTime(_ => done()));
        Await(done => NetManager.Login(ServiceManager.GetID(), ServiceManager.GetKey(), done));
        Settle();
    }

    /// <summary>The lobby with all its news; today's notice has been read.</summary>
    public static void EnterLobby()
    {
        GameOption.ViewTodayNotice(TODAY_TYPE.NOTICE);
        MainScene.Starttype = MainScene.StartType.None;
        Enter(nameof(MainScene));
    }

    /// <summary>A new player's first minutes, which begin with a login of their own.</summary>
    public static void EnterOpening()
    {
        PassTitle();
        Enter(nameof(StartScene));
    }

    static void Enter(string scene)
    {
        SceneManager.ChangeScene(scene);
        Until(() => !SceneManager.IsLoading);
        Settle();
    }

    /// <summary>Until every request is answered, and those that the answers have sent.</summary>
    public static void Settle()
    {
        var quiet = 0;
        Until(() => (quiet = NetManager.IsBusy ? 0 : quiet + 1) > 2);
    }

    static void Await(Action<Action> work)
    {
        var isDone = false;
        work(() => isDone = true);
        Until(() => isDone);
    }

    static void Until(Func<bool> there)
    {
        for (var frames = 0; !there(); frames++)
            if (frames < 1000) Stage.Frame(Step);
            else throw new TimeoutException($"The game doesn't come to rest in \"{Stage.Scene.Name}\"");
    }

    /// <summary>
    /// Whole seconds only: the server counts in them, so its countdowns and the game's stay equal. An answer is read in the
    /// second in which it was given.
    /// </summary>
    sealed class Ticking(ManualClock clock) : Component, IUpdate
    {
        int second;

        public void Update()
        {
            if (Time.Real < second + 1 || NetManager.IsBusy) return;
            if (!ClockStands) clock.Pass((int)Time.Real - second);
            second = (int)Time.Real;
        }
    }
}
