namespace Nivra.Game;

/// <summary>Shows a single screen with sample data, for whoever works on it.</summary>
public static class Preview
{
    /// <summary><c>--screen NAME [--english] [--picture FILE]</c>: the picture is taken after a moment and ends the program.</summary>
    public static void Open(string[] args)
    {
        var name = args.ElementAtOrDefault(1) ?? "";
        World.Language = args.Contains("--english") ? 1 : 0;
        Enter();
        GlobalUI.Quit = Device.Quit;
        var row = Screens.All.FirstOrDefault(screen => $"{screen.Type}" == name) ?? Screens.All.FirstOrDefault(screen => screen.Class.Name == name);
        if (name == nameof(Gallery)) baseUI.Load<Gallery>(Stage.Scene).Sample();
        else if (row != null) GlobalUI.Get(row.Type)!.Sample();
        else
        {
            Logger.E($"No screen is called {name}. There are: {string.Join(' ', Screens.All.Select(screen => screen.Type))}");
            Device.Quit();
            return;
        }
        if (args.SkipWhile(word => word != "--picture").ElementAtOrDefault(1) is { } picture) Stage.Persistent.Run(Take(picture));
    }

    /// <summary>A lobby without anything in it, and a player who has a bit of everything.</summary>
    public static void Enter()
    {
        Stage.Reset();
        World.Table = Assets.Table;
        TBLManager.I.Init();
        SamplePlayer.Enter();
        GlobalUI.Init();
        Stage.Define("MainScene", Build);
        var load = Stage.Load("MainScene");
        while (!load.Done) Stage.Frame(0);

        static IEnumerable<float> Build(Node root)
        {
            root.Add(Picture("grounds/night", Place.Fill()));
            GlobalUI.AddCanvases(root);
            yield break;
        }
    }

    static IEnumerable<Wait> Take(string picture)
    {
        yield return Wait.Real(.7);
        GameWindow.Screenshot(picture);
        Device.Quit();
    }
}
