using Nivra.Game;
using Serilog;

Log.Logger = new LoggerConfiguration().WriteTo.Console(outputTemplate: "{Level:u3} {Message:l}{NewLine}{Exception}").CreateLogger();
return GameWindow.Run("Nivra", Assets.Folder(), () =>
{
    if (args is ["--screen", ..]) Preview.Open(args);
    else Stage.Scene.Add(Title());
});

static Node Title() => new("Title",
    new Box { Color = Colors.Read("2E3A86"), Lower = Colors.Read("F2A7BC"), Node = { Place = Place.Fill() } },
    new Puppet("model_3303") { Watches = true, Node = { Place = Place.BottomMiddle(0, -60, 720, 1100) } },
    new Label("Nivra", 132)
    {
        Lower = Colors.Read("FFD27A"), Outline = Colors.Read("3A2560"), OutlineWidth = 7,
        Node = { Place = Place.TopMiddle(0, 70, 700, 160) },
    });
