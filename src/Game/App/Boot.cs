using Nivra.Server;

namespace Nivra.Game;

/// <summary>Everything that lives as long as the program, set up in the order in which one needs the other.</summary>
public static class Boot
{
    /// <summary>It opens its accounts while the title appears.</summary>
    static Task<GameServer>? server;

    /// <summary>The folder of all that the game keeps on this device.</summary>
    public static string Data { get; internal set; } = "";

    /// <summary>The title asks for a name each time and plays with the account of that name.</summary>
    public static bool Developer { get; set; }

    /// <summary>Reads what the title needs, while its place is already seen.</summary>
    public static void Prepare()
    {
        TitlePicture.Prepare();
        World.Table = Assets.Table;
        StringTBL.Load();
    }

    /// <summary>Opens the title.</summary>
    public static void Start(string data)
    {
        Data = data;
        World.Clock = new Clock();
        World.Settings = new Settings(Path.Combine(data, "settings.json"));
        World.Table = Assets.Table;
        if (StringTBL.IsEmpty) StringTBL.Load();
        GameOption.LoadOption();
        GlobalUI.Quit = Device.Quit;
        NetURL.ServerAddress = "";
        Wire(Line());
        Stage.Persistent.Add(new TouchFx());
        SceneManager.ChangeScene("IntroScene");
        Stage.Persistent.Later(1, () => GameWindow.Icon("title/sign"));
    }

    /// <summary>Joins screens, scenes, the platform and the line to the server.</summary>
    internal static void Wire(ITransport line)
    {
        World.Platform = new Analytics();
        GlobalUI.Init();
        NetURL.VersionURL = $"{Web.Here}/patch_config.json";
        NetManager.Init(line);
        NetManager.ToTitle = () => SceneManager.ChangeScene("IntroScene");
        Listen();
        SceneManager.Init();
    }

    static bool listening;

    /// <summary>What the parts of the game do at each other's moments.</summary>
    static void Listen()
    {
        LoadingUI.Chosen = () => GameOption.bIsLoadingview && GameOption.BackgroundIllustList is var sets && GameOption.SelectDeck < sets.Count
            ? sets[GameOption.SelectDeck] : [];
        if (listening) return;
        listening = true;
        NetManager.AccountLoaded += GameOption.CheckBackgroundIllusts;
        NetManager.AccountLoaded += ServiceManager.HandOver;
        NetManager.DayBegan += GameOption.ResetTodayNotice;
        NetManager.Closing += GlobalUI.ShowShortMessage;
        Device.Quitting += Stop;
    }

    /// <summary>Turns to another game server; an empty address is the one in the program.</summary>
    public static void Connect(string address)
    {
        if (address == NetURL.ServerAddress) return;
        NetURL.ServerAddress = address;
        NetManager.Init(Line());
    }

    static ITransport Line()
    {
        if (NetURL.ServerAddress != "") return new HttpTransport();
        server ??= Task.Run(() => new GameServer(new Store(Path.Combine(Data, "accounts.db")), NetManager.Cipher));
        return new LocalTransport(() => server.Result);
    }

    public static void Stop()
    {
        server?.Result.Dispose();
        server = null;
    }

    sealed class Clock : IClock
    {
        public double Game => Time.Counted;
        public double Real => Time.Real + Time.Away;
        public DateTime Now => Time.Local();
    }
}
