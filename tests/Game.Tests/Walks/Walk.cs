using Nivra.Server;
using Serilog;

namespace Nivra.Game.Tests;

/// <summary>
/// A player in front of the whole game, without a window. He begins in the lobby with the account of <see cref="MidGame"/>, on a
/// Wednesday at noon. Each step returns when the server has answered it, and fails on an error line, a missing picture or
/// sound, a code on the screen or words without room. After the last step he logs in anew and has to find what he was shown.
/// </summary>
[Collection("stage")]
public abstract class Walk : Player
{
    const double Step = 1 / 30.0;

    readonly ILogger log = Log.Logger;
    readonly IPlatform platform = World.Platform;
    readonly int language = World.Language;
    readonly List<string> forgiven = [];

    /// <param name="isNew">He has never played, and begins with the opening story.</param>
    protected Walk(bool isNew = false)
    {
        (World.Language, Time.Random) = (1, new Random(7));
        Listen(Tour);
        if (isNew) Enter();
        else
            Change(account =>
            {
                MidGame.Fill(account);
                // No name is longer, and this one has no blank where a line could end.
                account.Get<Profile>().Name = "MarmaladeMammoth";
            });
    }

    /// <summary>For what has no step of its own here: <c>Do(Tour.Follow())</c>.</summary>
    protected Tour Tour { get; } = new();

    protected override void Start()
    {
        base.Start();
        Sandbox.Start(Transport, Clock, Path.GetDirectoryName(File)!);
    }

    public override void Login() => Sandbox.LogIn();

    protected override void Enter()
    {
        if (PlayerData.I.TutorialStep > 0) Sandbox.EnterLobby();
        else Sandbox.EnterOpening();
        Check();
    }

    // ---- hands and eyes ----

    /// <summary>By a text, a picture or a name; of several, the one at this place in reading order, from 0.</summary>
    protected void Tap(Words what, int? place = null) => Do(Tour.Tap(what, place));

    /// <summary>Scrolls a list to the first such item and taps its cell, or what says this in it.</summary>
    protected void Tap<TItem>(Func<TItem, bool> which, Words? what = null) => Do(Tour.Tap(which, what));

    /// <summary>Touches a grey button, which says what is missing.</summary>
    protected void AskWhy(int button)
    {
        Linger(1);
        Pointer.Tap(Tour.Shown<UI_Button>().Last(each => each.Text == Kit.Say(button)).Node);
    }

    protected void Hold(Words what, double seconds) => Do(Tour.Hold(what, seconds));
    protected void Write(string text) => Do(Tour.Write(text));
    protected void Back() => Do(Tour.Back());

    /// <summary>This can be tapped.</summary>
    protected void See(Words what) => Do(Tour.See(what));

    protected void See(UI_TYPE screen) => Until(() => GlobalUI.IsShown(screen), $"{screen} doesn't open");

    /// <summary>Some label on show contains these words.</summary>
    protected void Read(Words what) => Do(Tour.Read(what));

    protected static bool CanTap(Words what) => Tour.CanTap(what);
    protected static bool CanRead(Words what) => Tour.CanRead(what);

    /// <summary>A list stands so that its cell can be touched at once.</summary>
    protected static bool IsInView<TItem>(TItem item) => Tour.Shown<Cell<TItem>>().Any(cell =>
        Equals(cell.Item, item) && Pointer.At(cell.Node.Center)?.Node.GetAbove<Cell<TItem>>() == cell);

    protected void Scene(string name) => Do(Tour.Scene(name));
    protected void Until(Func<bool> condition, string otherwise) => Do(Tour.Until(condition, otherwise));

    // ---- what comes again and again ----

    protected void SkipBattle() => Do(Tour.Battle(skip: true));
    protected void WatchBattle() => Do(Tour.Battle(skip: false));

    /// <summary>To its end; an advert that is closed sooner pays nothing.</summary>
    protected void WatchAdvert()
    {
        Read(Texts.AdvertOver);
        Tap("buttons/close");
    }

    /// <summary>Looks at the rewards that have come, and puts them away.</summary>
    protected List<DropItem_Info> TakeRewards()
    {
        See(UI_TYPE.CommonRewardPopup);
        Linger(1.5);
        List<DropItem_Info> shown = [.. Tour.Shown<UI_ItemInfo>(GlobalUI.Get<CommonRewardPopup>()).Select(slot => slot.Info)];
        Back();
        return shown;
    }

    /// <summary>From anywhere in the lobby's scene; whatever waits at home is closed.</summary>
    protected void GoHome() => Do(Stage.Persistent.Run(ShopStations.GoHome()));

    // ---- time ----

    /// <summary>Frame by frame.</summary>
    protected void Linger(double seconds) => Do(Wait.Real(seconds));

    /// <summary>At once, for server and game alike; the game stays open and has a moment to notice.</summary>
    protected void Pass(TimeSpan time)
    {
        Clock.Pass(Math.Ceiling(time.TotalSeconds));
        Linger(2.5);
    }

    protected void PassMidnight() => Pass(TimeSpan.FromSeconds(Day.SecondsLeft));

    /// <summary>To Monday: the seasons end with the week.</summary>
    protected void PassWeek() => Pass(TimeSpan.FromSeconds(Day.WeekSecondsLeft));

    // ---- faults ----

    /// <summary>Faults that contain these words are meant: the walk is about them.</summary>
    protected void Expect(string fault) => forgiven.Add(fault);

    protected void Do(Wait wait)
    {
        Play(Stage.Persistent.Run([wait]));
        Sandbox.Settle();
        Check();
    }

    protected void Check()
    {
        string[] faults = [.. Tour.Faults.Concat(Blemishes.OnShow()).Where(fault => !forgiven.Exists(fault.Contains))];
        Assert.True(faults.Length == 0, string.Join('\n', faults));
    }

    /// <summary>The tour's stations, in a game that somebody else has started.</summary>
    internal static void Visit(params IEnumerable<Station> stations)
    {
        var tour = new Tour();
        Listen(tour);
        Play(tour.Begin(stations, () => { }), patient: true);
        Assert.Empty(tour.Faults);
    }

    static void Listen(Tour tour) => Log.Logger = new LoggerConfiguration().WriteTo.Sink(tour).CreateLogger();

    /// <param name="patient">No time passes while the disk or the line is at work, however busy the machine is.</param>
    static void Play(Sequence steps, bool patient = false)
    {
        for (var frame = 0; steps.Running && frame < 30_000; frame++)
        {
            if (patient || Stage.Scene.Name == nameof(IntroScene)) Sequences.AwaitTasks();
            Stage.Frame(Step);
        }
        Assert.False(steps.Running, "The walk doesn't end");
    }

    public override void Dispose()
    {
        try
        {
            if (TestContext.Current.TestState?.Result == TestResult.Failed || PlayerData.I.UserIndex == 0) return;
            if (PlayerData.I.TutorialStep > 0) Sandbox.EnterLobby();
            Sandbox.ClockStands = true;
            // A lesson is saved as over when it begins.
            Mirror.Same(this, but: nameof(PlayerData.TutorialStep));
            Check();
        }
        finally
        {
            (Log.Logger, World.Platform, World.Language, Sandbox.ClockStands) = (log, platform, language, false);
            base.Dispose();
        }
    }
}
