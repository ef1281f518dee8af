using Nivra.Game;
using Nivra.Server;
using Serilog;

if (args.Contains("--help"))
{
    Console.Write(CommandLine.Help);
    return 0;
}
if (args.Complaint() is { } complaint)
{
    Console.Error.WriteLine(complaint);
    return 1;
}
var tour = args.Option("--tour") is { } pictures ? new Tour(Directory.CreateDirectory(pictures).FullName) : null;
// The tour is always somebody's first start.
var data = args.Option("--data") is { } folder ? Path.GetFullPath(folder)
    : tour != null ? Directory.CreateTempSubdirectory("nivra").FullName
    : Device.DataFolder("Nivra");
try { Device.MakeFolder(data); }
catch (Exception error) when (error is IOException or UnauthorizedAccessException) { } // the title says that nothing is saved
if (tour != null && File.Exists(Path.Combine(data, AccountsFile.Name)))
{
    Console.Error.WriteLine($"The tour needs a folder in which nobody has played: {data} has accounts.");
    return 1;
}
// Before the log is opened, which belongs to the first game too. A single screen keeps nothing.
using var folderLock = args.Contains("--screen") ? null : new FolderLock(data);
if (folderLock is { IsTaken: true })
{
    if (GameWindow.Run("Nivra", Assets.Folder(), () => Boot.GiveWay(data), "bundles/start", TitlePicture.Greet) != 0)
        Boot.Excuse();
    return 1;
}
GameBaseManager.DropTellingLogs(data);
var log = new LoggerConfiguration()
    .WriteTo.Console(outputTemplate: "{Level:u3} {Message:l}{NewLine}{Exception}")
    .WriteTo.File(Path.Combine(data, "log.txt"),
        rollOnFileSizeLimit: true, fileSizeLimitBytes: 4 << 20, retainedFileCountLimit: 2);
if (tour != null) log.WriteTo.Sink(tour);
var console = args.Contains("--developer") ? new LogScript() : null;
if (console != null) log.WriteTo.Sink(console);
Log.Logger = log.CreateLogger();

// A single screen has everything at hand; the game begins with what it brings along and fetches the rest.
var code = args.Contains("--screen")
    ? GameWindow.Run("Nivra", Assets.Folder(), () => Preview.Open(args))
    : GameWindow.Run("Nivra", Assets.Folder(), () =>
    {
        Boot.Developer = console != null;
        if (tour != null) Tour.Prepare(args);
        Boot.Start(data);
        if (console != null) Stage.Persistent.Add(console);
        tour?.Begin(Stations.All, Device.Quit);
    }, part: "bundles/start", first: TitlePicture.Greet, ahead: () => Boot.Prepare(data));
// A tour or a single screen may be a machine's, which reads the log and closes no message.
if (code != 0 && tour == null && !args.Contains("--screen")) Boot.Excuse();
Log.CloseAndFlush();
folderLock?.Dispose();
if (tour != null && args.Option("--data") == null) Directory.Delete(data, recursive: true);
return tour is { Faults.Count: > 0 } || Preview.HasFailed ? 1 : code;
