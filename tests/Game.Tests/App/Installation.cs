using Nivra.Server;
using Serilog;

namespace Nivra.Game.Tests;

/// <summary>The game as it is started from its icon, without a window, on a data folder of its own.</summary>
[Collection("stage")]
public abstract class Installation : IDisposable
{
    readonly ILogger log = Log.Logger;
    readonly Func<DateTime> calendar = Time.Local;

    protected string Data { get; } = Directory.CreateTempSubdirectory("nivra").FullName;

    protected string PathOf(string file) => Path.Combine(Data, file);

    /// <summary>The program starts; what it kept on the device is there.</summary>
    protected void Start()
    {
        Boot.Stop();
        Stage.Reset();
        PlayerState.Init();
        Assets.Open(Assets.Folder(), part: "bundles/start");
        Boot.Start(Data);
    }

    protected void Configure(params (string Name, string Value)[] values)
    {
        var settings = new DeviceSettings(PathOf("settings.json"));
        foreach (var (name, value) in values) settings.Set(name, value);
    }

    protected static void Do(Func<Tour, Wait> step) => Walk.Visit(new Station("", player => [step(player)], Rest: false));

    protected static void Tap(params int[] texts)
    {
        foreach (var text in texts) Do(player => player.Tap(text));
    }

    /// <summary>Through the title by whatever it offers, until the server's account is there.</summary>
    /// <returns>What the game had to tell him on the way.</returns>
    protected static string Enter(int login = Texts.AsGuest)
    {
        var told = "";
        int[] ways = [Texts.Ok, Texts.Begin, login, Texts.TouchToStart];
        Do(player => player.Scene(nameof(IntroScene)));
        while (!IsIn())
        {
            Do(player => player.Until(() => IsIn() || (!IsLeaving() && ways.Any(way => Tour.CanTap(way))),
                "The title leads nowhere", 120));
            if (GlobalUI.IsShown(UI_TYPE.PopupOk))
                told += string.Concat(Tour.Shown<Label>(GlobalUI.Get<PopupOk>(UI_TYPE.PopupOk)).Select(label => label.Text));
            if (!IsIn()) Tap(ways.First(way => Tour.CanTap(way)));
            Do(_ => Wait.Real(.5));
        }
        return told;

        static bool IsLeaving() => SceneManager.IsLoading || Stage.Scene.Name != nameof(IntroScene);
        static bool IsIn() =>
            Stage.Scene.Name != nameof(IntroScene) && PlayerData.I.dailyTimer.REMAIN_TIME > 0 && !NetManager.IsBusy;
    }

    /// <summary>A guest has played for weeks, and closed the game.</summary>
    protected void PlayForWeeks()
    {
        Start();
        Enter();
        Account.Change(Boot.Server.Store, PlayerData.I.UserIndex, MidGame.Fill);
        Boot.Stop();
    }

    /// <summary>Whether the account that is logged in is that guest's.</summary>
    protected static bool IsVeteran => PlayerData.I.UserLevel > 1;

    public virtual void Dispose()
    {
        (Log.Logger, Time.Local, Boot.Developer, NetURL.ServerAddress) = (log, calendar, false, "");
        Boot.Stop();
        Directory.Delete(Data, recursive: true);
        Assets.Open(Assets.Folder()); // what was fetched is gone
    }
}
