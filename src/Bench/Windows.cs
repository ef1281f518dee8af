using System.Diagnostics;
using System.Globalization;
using Nivra.Engine;
using Nivra.Game;

namespace Nivra.Bench;

/// <summary>
/// What only shows in a real window, each in a fresh process: <c>Nivra.Bench window KIND</c> prints its figure.
/// </summary>
static class Windows
{
    /// <summary>Time to the first picture, against a window that shows nothing.</summary>
    public static double Start() => AgainstBare("first");

    /// <summary>Time to the whole title, likewise.</summary>
    public static double Title() => AgainstBare("title");

    /// <summary>Time until a returning player can touch the title, likewise.</summary>
    public static double Ready()
    {
        var data = Directory.CreateTempSubdirectory("nivra");
        Measure("register", data.FullName);
        var times = AgainstBare("ready", data.FullName);
        data.Delete(recursive: true);
        return times;
    }

    /// <summary>The middle of several starts of each in turn.</summary>
    static double AgainstBare(params string[] kind)
    {
        var (bare, game) = (new List<double>(), new List<double>());
        for (var i = 0; i < 7; i++)
        {
            bare.Add(Measure("bare"));
            game.Add(Measure(kind));
        }
        return game.Order().ElementAt(3) / bare.Order().ElementAt(3);
    }

    /// <summary>Megabytes in use at the end of the tour.</summary>
    public static double Memory() => Measure("tour");

    /// <summary>
    /// Bytes that a frame leaves behind, drawing included, while nobody touches anything: the worst of the lobby and these.
    /// </summary>
    public static double Garbage() => Measure("rest");

    static readonly UI_TYPE[] resting =
    [
        UI_TYPE.CardInventoryUI, UI_TYPE.ItemInventoryUI, UI_TYPE.MissionUI,
        UI_TYPE.MainStageUI, UI_TYPE.ShopPopup, UI_TYPE.OptionPopup,
    ];

    static double Measure(params string[] kind)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true };
        if (Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet")
            start.ArgumentList.Add(typeof(Windows).Assembly.Location);
        start.ArgumentList.Add("window");
        foreach (var word in kind) start.ArgumentList.Add(word);
        using var process = Process.Start(start)!;
        var last = "";
        while (process.StandardOutput.ReadLine() is { } line) last = line;
        return double.TryParse(last, CultureInfo.InvariantCulture, out var figure) ? figure
            : throw new InvalidOperationException($"The window '{kind[0]}' gave no figure");
    }

    /// <summary>The inner process.</summary>
    /// <param name="kept">A data folder that outlasts it.</param>
    public static int Show(string kind, string? kept)
    {
        if (kind == "bare")
        {
            using var window = new Bare();
            window.Run();
            return 0;
        }
        if (kind == "rest") return GameWindow.Run("Nivra", Assets.Folder(), () =>
        {
            Preview.Open(["--screen", nameof(MainSceneUI)]);
            Stage.Persistent.Run(Rest());
        });
        var data = kept != null ? Directory.CreateDirectory(kept) : Directory.CreateTempSubdirectory("nivra");
        var code = GameWindow.Run("Nivra", Assets.Folder(), () =>
        {
            if (kind == "tour") Tour.Prepare();
            Boot.Start(data.FullName);
            if (kind == "tour") new Tour().Begin(Stations.All, SayMemory);
            else Stage.Persistent.Run(kind switch { "register" => Register(), "ready" => TouchToStart(), _ => WholeTitle() });
        }, part: "bundles/start", first: TitlePicture.Greet, ahead: () =>
        {
            if (kind != "first") return Boot.Prepare(data.FullName);
            Say(SinceStart()); // it has just been drawn
            return Task.CompletedTask;
        });
        if (kept == null) data.Delete(recursive: true);
        return code;
    }

    /// <summary>The last scene has just been read: what that took goes back first, which happens by the real clock.</summary>
    static void SayMemory()
    {
        GameWindow.Pace = null;
        Stage.Persistent.Later(5, () => Say(Process.GetCurrentProcess().WorkingSet64 / 1048576.0));
    }

    static IEnumerable<Wait> WholeTitle()
    {
        yield return Wait.Until(() => Stage.Scene.GetBelow<TitlePicture>() != null);
        yield return NextPicture();
        Say(SinceStart());
    }

    static Wait NextPicture()
    {
        var drawn = GameWindow.Drawn;
        return Wait.Until(() => GameWindow.Drawn > drawn);
    }

    static IEnumerable<Wait> Register()
    {
        var player = new Tour();
        foreach (var text in (int[])[Texts.Begin, Texts.AsGuest, Texts.Ok]) yield return player.Tap(text);
        yield return player.Until(() => GlobalUI.IsShown(UI_TYPE.StoryDialoguePopup), "The opening doesn't come");
        Say(0);
    }

    static IEnumerable<Wait> TouchToStart()
    {
        yield return Wait.Until(() => SceneManager.GetScene<IntroScene>() is { IsReady: true });
        yield return NextPicture();
        Say(SinceStart());
    }

    static IEnumerable<Wait> Rest()
    {
        const int frames = 15;
        var most = 0.0;
        foreach (var screen in (UI_TYPE[])[UI_TYPE.NONE, .. resting])
        {
            var shown = screen == UI_TYPE.NONE ? null : GlobalUI.Get(screen);
            shown?.Sample();
            yield return Wait.For(1.5);
            var left = new long[frames];
            for (var i = 0; i < frames; i++)
            {
                var before = GC.GetAllocatedBytesForCurrentThread();
                yield return Wait.Frame;
                left[i] = GC.GetAllocatedBytesForCurrentThread() - before;
            }
            // The middle one: clocks on the screen change once a second.
            most = Math.Max(most, left.Order().ElementAt(frames / 2));
            if (shown != null) GlobalUI.CloseUI(screen);
            GlobalUI.GoToHome();
        }
        Say(most);
    }

    static void Say(double figure)
    {
        Console.WriteLine(figure.ToString(CultureInfo.InvariantCulture));
        Device.Quit();
    }

    static double SinceStart() => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;

    /// <summary>The least that MonoGame can do.</summary>
    sealed class Bare : Microsoft.Xna.Framework.Game
    {
        public Bare() => _ = new Microsoft.Xna.Framework.GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = 720, PreferredBackBufferHeight = 1280,
        };

        protected override void Draw(Microsoft.Xna.Framework.GameTime time) =>
            GraphicsDevice.Clear(Microsoft.Xna.Framework.Color.Black);

        protected override void EndDraw()
        {
            base.EndDraw();
            Console.WriteLine(SinceStart().ToString(CultureInfo.InvariantCulture));
            Exit();
        }
    }
}
