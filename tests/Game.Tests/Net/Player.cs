using Nivra.Rules.Tests;
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>A player without a window: the real requests, the real server and the game's own tables, his account on a real disk.</summary>
public class Player : IDisposable
{
    static readonly string[] loaded = GameData.Load();

    readonly string folder = Directory.CreateTempSubdirectory("nivra").FullName;

    readonly List<GameServer> killed = [];

    public string File => Path.Combine(folder, "accounts.db");

    public ManualClock Clock { get; } = new(new DateTime(2026, 3, 4, 12, 0, 0)); // a Wednesday
    public LocalTransport Transport { get; private set; } = null!;
    public GameServer Server { get; private set; } = null!;

    public Player()
    {
        _ = loaded;
        World.Clock = Clock;
        World.Random = new Random(7);
        World.Settings = new MemorySettings();
        Start();
        Login();
    }

    protected virtual void Start()
    {
        Stage.Reset();
        Assets.Open(Assets.Folder());
        GlobalUI.Init();
        GlobalUI.AddCanvases(Stage.Scene);
        Server = new GameServer(new Store(File), NetManager.Cipher);
        NetManager.Init(Transport = new LocalTransport(() => Server));
        PlayerState.Init();
    }

    /// <summary>Puts things into his account as if he had earned them, and logs him in again.</summary>
    public void Give(params IEnumerable<DropItem_Info> gifts) => Change(account => new Request("", [], account).Grant(gifts));

    /// <summary>Finds his account as it would be after a longer time.</summary>
    public void Change(Action<Account> change)
    {
        Server.Dispose();
        using (var store = new Store(File)) Account.Change(store, PlayerData.I.UserIndex, change);
        Start();
        Login();
        Enter();
    }

    /// <summary>The program is killed and starts anew.</summary>
    public void Restart()
    {
        killed.Add(Server);
        Start();
        Login();
        Enter();
    }

    /// <summary>After he has come back: somebody with screens goes where the game begins.</summary>
    protected virtual void Enter() { }

    public virtual void Login()
    {
        Assert.True(Ask(done => NetManager.GetStopServerTime("somebody", done)));
        Assert.True(Ask(NetManager.GetSeverTime));
        var entered = 0;
        NetManager.Login("somebody", "key", () => entered++);
        Frames(10);
        Assert.Equal(1, entered);
    }

    /// <summary>Sends a request and returns what its sender hears.</summary>
    public static bool Ask(Action<Action<bool>> request)
    {
        bool? heard = null;
        request(worked =>
        {
            Assert.Null(heard);
            heard = worked;
        });
        Assert.Null(heard);
        Frames(3);
        return heard ?? throw new TimeoutException("Nobody called back");
    }

    /// <summary>A battle of the campaign won, as the battle scene reports it.</summary>
    public void Win(int stage, int deadCount = 0)
    {
        StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.NORMAL, stage);
        Assert.True(Ask(done => NetManager.SetStageReward(stage, deadCount, false, done)));
    }

    public void WinUpTo(int last)
    {
        foreach (var stage in StageTBL.All.TakeWhile(stage => stage.ReferenceID <= last)) Win(stage.ReferenceID);
    }

    /// <summary>The message that waits for his OK, if there is one.</summary>
    public static string? Popup => GlobalUI.IsShown(UI_TYPE.PopupOk) ? Words(GlobalUI.Get<PopupOk>(UI_TYPE.PopupOk))[1] : null;

    /// <summary>All that he can read on a screen.</summary>
    public static List<string> Words(Component screen) => [.. Words(screen.Node)];

    static IEnumerable<string> Words(Node node) => !node.On ? []
        : node.Get<Label>() is { } label ? [label.Text] : node.Children.SelectMany(child => Words(child));

    public static void Frames(int count)
    {
        for (var i = 0; i < count; i++) Stage.Frame(.02);
    }

    public virtual void Dispose()
    {
        killed.ForEach(server => server.Dispose());
        Server.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
