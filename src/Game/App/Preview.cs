namespace Nivra.Game;

/// <summary>Shows a single screen with sample data, for whoever works on it.</summary>
static class Preview
{
    /// <summary><c>--screen NAME [--english] [--picture FILE]</c>: the picture is taken after a moment and ends the program.</summary>
    public static void Open(string[] args)
    {
        var name = args.ElementAtOrDefault(1) ?? "";
        var picture = args.SkipWhile(word => word != "--picture").ElementAtOrDefault(1);
        World.Language = args.Contains("--english") ? 1 : 0;
        World.Table = Assets.Table;
        TBLManager.I.Init();
        SamplePlayer.Enter();
        Stage.Define("MainScene", Build);
        Stage.Load("MainScene");
        GlobalUI.Init();
        GlobalUI.Quit = Device.Quit;
        Stage.Persistent.Run(Show(name, picture));
    }

    static IEnumerable<float> Build(Node root)
    {
        root.Add(new Box { Color = Style.Dusk, Lower = Style.Night }.At(Place.Fill()));
        GlobalUI.AddCanvases(root);
        yield break;
    }

    static IEnumerable<Wait> Show(string name, string? picture)
    {
        yield return Wait.Until(() => Stage.Scene.Name == "MainScene");
        var row = Screens.All.FirstOrDefault(screen => $"{screen.Type}" == name) ?? Screens.All.FirstOrDefault(screen => screen.Class.Name == name);
        if (name == nameof(Gallery)) baseUI.Load<Gallery>(Stage.Scene).Sample();
        else if (row != null) GlobalUI.Get(row.Type)!.Sample();
        else
        {
            Logger.E($"No screen is called {name}. There are: {string.Join(' ', Screens.All.Select(screen => screen.Type))}");
            Device.Quit();
            yield break;
        }
        if (picture == null) yield break;
        yield return Wait.Real(.7);
        GameWindow.Screenshot(picture);
        Device.Quit();
    }
}
