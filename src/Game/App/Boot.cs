using Nivra.Server;

namespace Nivra.Game;

/// <summary>Everything that lives as long as the program, set up in the order in which one needs the other.</summary>
public static class Boot
{
    const string SettingsFile = "settings.json";

    /// <summary>They are opened and looked over while the title appears.</summary>
    static Task<AccountsFile>? accounts;
    static GameServer? server;

    /// <summary>The one inside the program.</summary>
    internal static GameServer Server => server ??= new(accounts!.Result.Store, NetManager.Cipher);

    /// <summary>The folder of all that the game keeps on this device.</summary>
    public static string Data { get; internal set; } = "";

    /// <summary>The title asks for a name each time and plays with the account of that name.</summary>
    public static bool Developer { get; set; }

    /// <summary>Reads what the title will ask for, side by side, while its place is already seen.</summary>
    public static Task Prepare(string data)
    {
        World.Table = Assets.Table;
        var tables = Task.Run(GameTables.Prepare);
        TitlePicture.Prepare();
        accounts = Open(data);
        _ = Task.Run(BundleCache.Prepare);
        return tables;
    }

    static Task<AccountsFile> Open(string data) => Task.Run(() => new AccountsFile(data));

    /// <summary>Opens the title.</summary>
    public static void Start(string data)
    {
        Data = data;
        World.Clock = new Clock();
        World.Settings = new Settings(Path.Combine(data, SettingsFile));
        World.Table = Assets.Table;
        if (StringTBL.IsEmpty) StringTBL.Load();
        GameOption.LoadOption();
        GlobalUI.Quit = Device.Quit;
        NetURL.Load();
        ResourceManager.BundleContainer = new(Path.Combine(data, "bundles"));
        NetManager.Cipher = new(Key());
        accounts ??= Open(data);
        GameBaseManager.Accounts = new LocalAccounts(() => Server, accounts);
        Wire(Line());
        Stage.Persistent.Add(new TouchFxManager());
        SceneManager.ChangeScene("IntroScene");
        Stage.Persistent.Later(1, () => GameWindow.Icon("title/sign"));
    }

    /// <summary>Joins screens, scenes, the platform and the line to the server.</summary>
    internal static void Wire(ITransport line)
    {
        World.Platform = new Analytics();
        GlobalUI.Init();
        NetManager.Init(line);
        NetManager.ToTitle = () => SceneManager.ChangeScene("IntroScene");
        Listen();
        SceneManager.Init();
    }

    /// <summary>Two games on one folder would overwrite each other's progress: the second one says so and ends.</summary>
    public static void GiveWay(string data)
    {
        const int Seconds = 6;
        World.Table = Assets.Table;
        StringTBL.Load();
        World.Language = new DeviceSettings(Path.Combine(data, SettingsFile)).Get("Language", 0) == 0 ? 0 : 1;
        var sentence = StringTBL.GetData(Texts.AlreadyRunning);
        Console.Error.WriteLine(sentence);
        GlobalUI.Init();
        GlobalUI.AddCanvases(Stage.Scene);
        GlobalUI.ShowOKPupUp(sentence, Device.Quit, final: true);
        Stage.Persistent.Later(Seconds, Device.Quit);
    }

    /// <summary>Without a window of the game's own one of the system's says so. Those of Linux know no Hangul.</summary>
    public static void Excuse()
    {
        World.Table = Assets.Table;
        if (StringTBL.IsEmpty) StringTBL.Load();
        World.Language = Device.Language == "ko" && !OperatingSystem.IsLinux() ? 0 : 1;
        var sentence = StringTBL.GetData(Texts.NoWindow);
        Console.Error.WriteLine(sentence);
        Device.Say("Nivra", sentence);
    }

    /// <summary>The secret that is shared with the server: made once, unless the settings name another server's.</summary>
    static string Key()
    {
        const string Name = "AES_Key";
        if (!World.Settings.Has(Name)) World.Settings.Set(Name, AES.NewKey());
        if (World.Settings.Get(Name, "") is var key && AES.IsKey(key)) return key;
        Logger.E($"{Name} in the settings isn't 32 ASCII characters: only the game's own server can read its requests");
        return AES.NewKey();
    }

    static bool listening;

    /// <summary>What the parts of the game do at each other's moments.</summary>
    static void Listen()
    {
        LoadingUI.Chosen = () =>
            GameOption.bIsLoadingview ? GameOption.BackgroundIllustList[GameOption.SelectDeck] : [];
        if (listening) return;
        listening = true;
        NetManager.AccountLoaded += GameOption.CheckBackgroundIllusts;
        NetManager.AccountLoaded += ServiceManager.HandOver;
        NetManager.AccountLoaded += GameBaseManager.SetPush;
        NetManager.AccountLoaded += KeepAccounts;
        NetManager.DayBegan += GameOption.ResetTodayNotice;
        Device.Quitting += Stop;
    }

    /// <summary>Turns to another game server; an empty address is the one in the program.</summary>
    public static void Connect(string address)
    {
        if (address == NetURL.ServerAddress) return;
        NetURL.ServerAddress = address;
        NetManager.Init(Line());
    }

    static ITransport Line() => NetURL.ServerAddress != "" ? new HttpTransport() : new LocalTransport(() => Server);

    /// <summary>With each login and at the end, so that even a first session has its copy.</summary>
    static void KeepAccounts()
    {
        if (accounts is { IsCompletedSuccessfully: true } && accounts.Result.Keep() is { } advice) GlobalUI.ShowOKPupUp(advice);
    }

    public static void Stop()
    {
        if (accounts == null) return;
        Task.WaitAny(accounts);
        KeepAccounts();
        if (accounts.IsCompletedSuccessfully) accounts.Result.Store.Dispose();
        (accounts, server) = (null, null);
    }

    sealed class Clock : IClock
    {
        public double Real => Time.Real + Time.Away;
        public DateTime Now => Time.Local();
    }
}
