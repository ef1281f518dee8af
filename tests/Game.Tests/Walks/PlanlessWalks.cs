using Nivra.Server;
using Serilog;
using Serilog.Events;

namespace Nivra.Game.Tests;

/// <summary>
/// A player without a plan: he taps whatever he can reach, and has the mishaps that players have. A seed plays the same way
/// every time. <c>PLANLESS="100 40 5000"</c> plays 40 seeds from 100 on, 5,000 steps each.
/// </summary>
public sealed class PlanlessWalks : Walk, Serilog.Core.ILogEventSink
{
    /// <summary>Steps in one place, or away from the lobby, until he looks for the way back; and until he is trapped.</summary>
    const int Bored = 70, Homesick = 250, Trapped = 1000;

    static readonly int[] plan =
        [.. (Environment.GetEnvironmentVariable("PLANLESS") ?? "0 8 600").Split(' ').Select(int.Parse)];

    static readonly string[] scribbles = ["Robin", "하늘바람", "", " ", "x", "<b>9", "a long line, 그리고 조금 더 긴 글"];

    readonly Action quit = GlobalUI.Quit;
    readonly Curiosity curiosity = new();
    readonly List<string> trail = [];
    readonly HashSet<string> reached = [];

    Random luck = new(0);
    Action<Account> past = null!;
    bool isHasty;
    int player, stepsAway, stepsHere;

    public PlanlessWalks() : base(isNew: true)
    {
        // Quitting is no way out of a trap.
        GlobalUI.Quit = () => { };
        Log.Logger = new LoggerConfiguration().WriteTo.Sink(Tour).WriteTo.Sink(this).CreateLogger();
    }

    void Serilog.Core.ILogEventSink.Emit(LogEvent line)
    {
        if (line.RenderMessage() is var said && (line.Level >= LogEventLevel.Warning || said.Contains("refused")))
            lock (trail) trail.Add($"    {said} {line.Exception}");
    }

    public static TheoryData<int> Seeds => [.. Enumerable.Range(plan[0], plan[1])];

    [Theory, MemberData(nameof(Seeds))]
    public void NothingGoesWrongWhateverHeDoes(int seed)
    {
        Begin(seed);
        try { Roam(plan[2]); }
        finally
        {
            if (Environment.GetEnvironmentVariable("PLANLESS_TRAILS") is { } folder)
                System.IO.File.WriteAllLines(Path.Combine(folder, $"{seed}.txt"), [.. trail, .. reached.Order()]);
        }
    }

    [Theory]
    [InlineData("The roof leaks")]
    [InlineData("no_such_picture")]
    [InlineData("snd_no_such_sound")]
    [InlineData("has no room")]
    [InlineData("outside the window")]
    [InlineData("DBError")]
    [InlineData("finds no way")]
    [InlineData("Gold")]
    public void HeNotices(string fault)
    {
        Begin(0);
        switch (fault)
        {
            case "The roof leaks": Logger.E(fault); break;
            case "no_such_picture": Stage.Scene.Add(new Image { Sprite = fault }); break;
            case "snd_no_such_sound": SoundManager.Play(Channel.Effect, fault); break;
            case "has no room": Stage.Scene.Add(Kit.Text("Far too many words", Place.At(0, 0, 64, 32))); break;
            case "outside the window": Stage.Scene.Add(new Button().At(Place.BottomMiddle(0, -80, 136, 64))); break;
            case "DBError": Server.Fault = _ => Result_Enum.DBError; break;
            case "finds no way": Stage.Persistent.Add(new Blocker().At(Place.Fill())); break;
            case "Gold": PlayerData.I.AddGold(1); break;
        }
        // Whatever he buys on his way puts his gold right again.
        var failure = Assert.Throws<InvalidOperationException>(() => Roam(fault == "Gold" ? 0 : 30));
        Assert.Contains(fault, failure.InnerException!.Message);
        Expect(fault);
        Restart();
    }

    /// <summary>The seed decides the day of the festival's round, the language, the account, his temper and all luck.</summary>
    void Begin(int seed)
    {
        (luck, World.Random, Time.Random) = (new(seed), new(seed), new(seed));
        Clock.Pass(TimeSpan.FromDays(seed % 14).TotalSeconds);
        World.Settings.Set("Language", seed / 4 % 2);
        GameOption.LoadOption();
        isHasty = seed % 5 > 2;
        past = (seed % 4) switch { 0 => MidGame.Fill, 1 => _ => { }, 2 => Spoil, _ => BeforeALesson };
        LiveThePast();
    }

    void LiveThePast()
    {
        Change(past);
        player = PlayerData.I.UserIndex;
    }

    /// <summary>His next win begins a lesson, and he is strong enough for those after it.</summary>
    void BeforeALesson(Account account)
    {
        var lessons = TutorialTBL.All.FindAll(row => row is { Num: 1, ConditionType: TUTORIAL_CONDITION_TYPE.CLEAR_STAGE });
        var next = lessons[luck.Next(lessons.Count)];
        account.Get<Profile>().Tutorial = next.ReferenceID;
        foreach (var won in StageTBL.All.Where(row => row.ReferenceID < next.ConditionValue))
            account.Get<Campaign>().Normal.Clear(won.ReferenceID, deadCount: 0);
        foreach (var (id, heroine) in account.Get<Cards>().Heroines) (heroine.Star, heroine.Level) = (MaxStar(id), 200);
    }

    /// <summary>He can afford everything, and so comes to where things end.</summary>
    static void Spoil(Account account)
    {
        MidGame.Fill(account);
        var (profile, cards) = (account.Get<Profile>(), account.Get<Cards>());
        (profile.Gold, profile.Ruby, profile.Review) = (5_000_000_000, 2_000_000, 0);
        foreach (var card in cards.Heroines.Values.Concat(cards.Aides.Values)) card.Pieces += 500;
        foreach (var (id, card) in cards.Heroines.Where(one => one.Value.Aides[0] > 0 || one.Value.Level > 50))
        {
            card.Star = MaxStar(id);
            card.Level = GradeDataTBL.GetMaxLevel(card.Star, 0) - 1;
        }
        foreach (var item in ItemTBL.All.Where(item => item.DisplayNo > 0 && item.MainCategory != ITEM_CATEGORY.FRAME))
            account.Get<Bag>().Add(item.ReferenceID, item.ReferenceID < 120000 ? 50_000_000 : 300);
    }

    static int MaxStar(int heroine) => GradeDataTBL.GetMaxStar(CharacterTBL.GetData(heroine)!.BoneStar);

    void Roam(int steps)
    {
        try
        {
            for (var step = 0; step < steps || stepsAway > 0; step++)
            {
                // He has deleted his account, or taken another.
                if (stepsAway == 0 && PlayerData.I.UserIndex != player) LiveThePast();
                Server.Fault ??= call => { reached.Add($"call {call}"); return null; };
                var (place, lesson) = (Whereabouts, PlayerData.I.TutorialStep);
                if (step >= steps || stepsAway > Homesick || stepsHere > Bored) SeekTheLobby();
                else Act();
                Frames(luck.Next(8) == 0 ? 1 : luck.Next(2, isHasty && stepsAway < Homesick ? 8 : 30));
                stepsAway = IsHome ? 0 : stepsAway + 1;
                // One lesson may lead to the next for a long time.
                if (PlayerData.I.TutorialStep > lesson) stepsAway = Math.Min(stepsAway, Homesick);
                stepsHere = stepsAway > 0 && place == Whereabouts ? stepsHere + 1 : 0;
                Assert.True(stepsAway < Trapped, $"He finds no way from {Here} to the lobby");
            }
            // No midnight may fall between this login and the one that ends every walk.
            Sandbox.ClockStands = true;
            StartAnew();
        }
        catch (Exception fault)
        {
            throw new InvalidOperationException($"After {trail.Count} steps:\n{string.Join('\n', trail.TakeLast(25))}", fault);
        }
    }

    static TopbarUI? Bar => Stage.Scene.GetBelow<TopbarUI>();

    static bool IsHome => Stage.Scene.Name == nameof(MainScene) && !SceneManager.IsLoading && GlobalUI.CanBackButton
        && GlobalUI.BackList.Count == 0 && Bar is { CurrentScene: null } && CanTap(Texts.Journey);

    static (Node, baseUI?) Whereabouts => (Stage.Scene, Bar?.CurrentScene);

    static string Here => (GlobalUI.BackList is [.., var top] ? top : Bar?.CurrentScene)?.GetType().Name ?? Stage.Scene.Name;

    void Note(string deed) => trail.Add($"{Clock.Now:MM-dd HH:mm:ss} {Here}: {deed}");

    void Act()
    {
        switch (luck.Next(isHasty ? 300 : 1000))
        {
            case < 3: StartAnew(); break;
            case < 7: StayUpLate(); break;
            case < 9: BeAway(); break;
            case < 25: LoseReplies(); break;
            case < 55: PressBack(); break;
            default: Touch(spots => curiosity.Choose(spots, luck)); break;
        }
    }

    void SeekTheLobby()
    {
        if (luck.Next(3) > 0) PressBack();
        else Touch(spots => spots[luck.Next(spots.Count)]);
    }

    /// <summary>Now and then so many that the game gives up.</summary>
    void LoseReplies()
    {
        Transport.Losses = luck.Next(12) == 0 ? 10 : luck.Next(1, 4);
        Note($"will lose {Transport.Losses} replies");
    }

    void PressBack()
    {
        Note("Back");
        Keys.Press(Engine.Key.Back);
    }

    void Touch(Func<List<Curiosity.Spot>, Curiosity.Spot> choose)
    {
        var within = Curiosity.Reach(luck);
        // Where there is little to do, as in an advert, he mostly watches.
        if (within.Count == 0 || within.Count == 1 && luck.Next(3) > 0)
        {
            Note("waits");
            Frames(90);
            return;
        }
        var (control, point, name) = choose(within);
        Pointer.Move(point);
        switch (control, luck.Next(100))
        {
            case (ScrollView, _) or (not Button, < 30):
                Note($"drags {name}");
                Drag(new(luck.Next(-500, 500), luck.Next(-300, 700)));
                break;
            case (_, < 3):
                Note($"holds {name}");
                Press(frames: 45);
                break;
            case (_, < 13):
                Note($"taps twice {name}");
                Press();
                Frames(luck.Next(1, 5));
                Press();
                break;
            default:
                Note($"taps {name}");
                Press();
                break;
        }
        if (Keys.Focus == null) return;
        Keys.Press(Engine.Key.SelectAll);
        Keys.Type(scribbles[luck.Next(scribbles.Length)]);
        if (luck.Next(2) == 0) Keys.Press(Engine.Key.Enter);
    }

    void Press(int frames = 1)
    {
        Pointer.Press();
        Frames(frames);
        Pointer.Release();
    }

    void Drag(Vector2 way)
    {
        Pointer.Press();
        for (var i = 0; i < 5; i++)
        {
            Pointer.Move(Pointer.Position + way / 5);
            Frames(1);
        }
        Pointer.Release();
    }

    /// <summary>The day or the week ends within his next few taps.</summary>
    void StayUpLate()
    {
        Clock.Pass(Math.Max(0, (luck.Next(4) == 0 ? Day.WeekSecondsLeft : Day.SecondsLeft) - luck.Next(8)));
        Note("has left the game open");
    }

    void BeAway()
    {
        var seconds = luck.Next(2) == 0 ? luck.Next(900) : Day.SecondsLeft + luck.Next(200_000);
        Clock.Pass(seconds);
        Device.Resume(seconds);
        Note("is back");
    }

    /// <summary>The program ends wherever he is. What the game had heard of his wealth is there again.</summary>
    void StartAnew()
    {
        Note("starts anew");
        Sandbox.Settle();
        var isTold = Transport.Losses == 0 && Popup == null && SceneManager.scene != SCENE.LogoScene;
        var (who, before) = (PlayerData.I.UserIndex, Mirror.Wealth());
        Restart();
        if (isTold && PlayerData.I.UserIndex == who) Mirror.Same(before, Mirror.Wealth());
    }

    new void Frames(int count)
    {
        for (var i = 0; i < count; i++)
        {
            Sequences.AwaitTasks();
            Stage.Frame(1 / 30.0);
        }
        if (count > 1) Check();
        foreach (var screen in Screens.All) if (GlobalUI.IsShown(screen.Type)) reached.Add($"screen {screen.Type}");
    }

    public override void Dispose()
    {
        try { base.Dispose(); }
        finally
        {
            // The options that he has played with are not those of the next player.
            var language = World.Language;
            World.Settings = new MemorySettings();
            GameOption.LoadOption();
            (GlobalUI.Quit, World.Language) = (quit, language);
        }
    }
}
