/*
 * Starts the installed game again and again with something broken on the way to the lobby: the
 * version document, the platform, the login or a table. Launch starts it and puts counters in
 * place of quitting and opening the browser; Despite, Read and Tap then follow what the player
 * sees and answers. A local Peer serves the version document from a field, so a test can change
 * the answer while the game is running. Hooks and tables are static, so whatever a test replaces
 * has to be put back.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Serilog;

namespace Nivra.Game.Tests;

/// <summary>Whatever goes wrong between the icon and the lobby, the player is told and has a way on or out.</summary>
public sealed partial class StartTests : Installation
{
    readonly Action<Uri> browser = Device.Browser;
    readonly List<string> pages = [];
    string document = "";
    Peer? peer;
    int quits;

    /// <param name="version">What the version document says, where it isn't the game's own.</param>
    void Launch(string? version = null)
    {
        // The peer is made once and reads the field at each request, so a later change of document
        // shows up without another Launch.
        if (version != null)
        {
            (document, peer) = (version, peer ?? new(_ => document));
            Configure(("VersionURL", peer.Address + "/patch_config.json"));
        }
        Start();
        (GlobalUI.Quit, Device.Browser) = (() => quits++, page => pages.Add(page.AbsoluteUri));
    }

    /// <summary>For steps that are meant to log an error.</summary>
    static void Despite(Words message)
    {
        Log.Logger = Serilog.Core.Logger.None;
        // Tasks are awaited and time is moved by hand, as the message may depend on either. It has
        // 1000 frames, 20 seconds of game time, to appear.
        for (var frame = 0; !Tour.CanRead(message); frame++)
        {
            Assert.True(frame < 1000, $"Nobody reads \"{message}\"");
            Sequences.AwaitTasks();
            Stage.Frame(.02);
        }
    }

    static void Read(Words what) => Do(player => player.Read(what));

    [Fact]
    public void TheGameAsItComesFetchesNothingAndClearsAwayAnEarlierCopy()
    {
        // A file left in the bundles folder stands for the earlier copy. The folder itself has to
        // survive the start, or listing it would throw.
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(PathOf("bundles")).FullName, new('0', 32)), "old");
        Launch();
        Enter();
        Assert.Empty(Directory.GetFiles(PathOf("bundles")));
        Assert.True(Assets.HasSprite("places/lake"));

        // Only its own button skips the opening.
        Do(player => player.Until(() => GlobalUI.IsShown(UI_TYPE.StoryDialoguePopup), "No opening"));
        for (var press = 0; press < 3; press++) Do(_ => Tour.Back());
        Assert.Equal([UI_TYPE.StoryDialoguePopup], GlobalUI.BackList.Select(popup => popup.eType));
    }

    /// <summary>
    /// Status 303 means maintenance and its only tested answer quits. After 400 the player may
    /// quit, or ask again with OK and then get the 200 that is next in the queue.
    /// </summary>
    [Theory]
    [InlineData(303, Texts.Maintenance, Texts.Ok, 1)]
    [InlineData(400, Texts.NoAnswer, Texts.Cancel, 1)]
    [InlineData(400, Texts.NoAnswer, Texts.Ok, 0)]
    public void APlatformThatIsClosed(int status, int message, int answer, int quit)
    {
        Launch();
        var platform = DispatchProxy.Create<IAccounts, Closed>();
        ((Closed)platform).Statuses = new([status, 200]);
        GameBaseManager.Accounts = platform;
        Despite(message);
        Tap(answer);
        Assert.Equal(quit, quits);
        if (quit == 0) Do(player => player.See(Texts.Begin));
    }

    /// <summary>
    /// DispatchProxy derives a class from this one at run time, so it can't be sealed and needs a
    /// constructor without parameters.
    /// </summary>
    public class Closed : DispatchProxy
    {
        public Queue<int> Statuses { get; set; } = [];

        protected override object? Invoke(MethodInfo? method, object?[]? values)
        {
            // Only Launch is answered: its first argument is the callback, which gets the next
            // status a little later. One status is used up for each call, and a call beyond the
            // last would throw. Other methods do nothing.
            if (method!.Name == nameof(IAccounts.Launch))
                LocalAccounts.Later(() => ((Action<int>)values![0]!)(Statuses.Dequeue()));
            return null;
        }
    }

    [Fact]
    public void ABadVersionDocumentIsAskedForUntilAGoodOneComes()
    {
        Launch("");
        // Each round reads the complaint about the document before it, then puts the next one in
        // place and asks again. "null" is valid JSON without an object in it. The last document is
        // good: code 1000035 doesn't lead to the store although update is true, while 1000036 does
        // in the next test.
        foreach (var next in (string[])["<html>", "null", """{"version_code":1000035,"update":true}"""])
        {
            Read(Texts.NoAnswer);
            document = next;
            Tap(Texts.Ok);
        }
        Enter();
        Assert.Equal(("", "ver 1.0.9"), (NetURL.ServerAddress, VersionController.DisplayVersion));

        Launch("{");
        Tap(Texts.Cancel);
        Assert.Equal(1, quits);
    }

    [Fact]
    public void AnOldReleaseLeadsToTheStoreAndNowhereElse()
    {
        Launch("""{"version_code":1000036,"update":true,"link_googlestore":"https://store.test/nivra"}""");
        Read(Texts.NewVersion);
        Tap(Texts.Ok);
        // Time for the popup to close or the game to go on, if it wrongly did; the notice must
        // still stand there after the store was opened.
        Do(_ => Wait.Real(3));
        Assert.Equal(["https://store.test/nivra"], pages);
        Assert.True(Tour.CanRead(Texts.NewVersion) && !Tour.CanRead(Texts.Begin));
    }

    [GeneratedRegex(@"^\d{4}/\d\d/\d\d \d\d:\d\d\(GoogleStore\)$")]
    private static partial Regex Stamp { get; }

    [Fact]
    public void ANewerReleasePlaysOnTheTestSideAndShowsItsStamp()
    {
        // Without a version code there is no update to offer. Of the values given, the live server
        // must stay unused and the advert id must be the one for qa.
        Launch("""{"server_live":"http://live.invalid","adsUnitId_live":"live","adsUnitId_qa":"trial"}""");
        Boot.Developer = true;
        Tap(Texts.Begin);
        Read("ver 1.0.9(QA)");
        Assert.Contains(Tour.Shown<Label>(), label => Stamp.IsMatch(label.Text));
        Assert.Equal("", NetURL.ServerAddress);

        Do(player => player.Tap("Ad inspector"));
        Read("trial\nLoaded");
        Tap(Texts.Ok);
        Do(player => player.Tap("Show ad"));
        Read(Texts.AdvertOver);
    }

    [Fact]
    public void ARefusedLoginLeadsBackToTheTitle()
    {
        Launch();
        // Only the login is refused. None_Error counts as a refusal here despite its name; null
        // lets a call through.
        Boot.Server.Fault = call => call == "Login" ? Result_Enum.None_Error : null;
        Tap(Texts.Begin, Texts.AsGuest, Texts.Ok);
        Do(player => player.Scene(nameof(StartScene)));
        Tap(Texts.Ok);
        Boot.Server.Fault = null;
        Do(player => player.See(Texts.TouchToStart));
        Do(player => player.Tap("title_help"));
        Read(Texts.NoSuchPage);
        Enter();
    }

    [Fact]
    public void ATableThatCantBeLoadedIsNamedAndEndsTheGame()
    {
        // The last table of the catalogue, so that the others have been read before the failure.
        var file = TBLManager.Catalogue[^1].Files[0];
        Launch();
        // Tables stay loaded between tests; without this the start would skip them and never meet
        // the spoiled file.
        GameTables.IsLoaded = false;
        World.Table = name => name == file ? throw new InvalidDataException("spoiled") : Assets.Table(name);
        try
        {
            Despite(file);
            Tap(Texts.Ok);
            Assert.True(quits == 1 && !Tour.CanRead(Texts.Begin));
        }
        finally
        {
            World.Table = Assets.Table;
            // Load does its work while it is enumerated, so the empty loop is what loads the
            // tables again for later tests.
            foreach (var _ in GameTables.Load()) { }
        }
    }

    /// <summary>
    /// xUnit makes a new instance for each test, so fields start afresh, but these hooks are static
    /// and would go on counting into the old one.
    /// </summary>
    public override void Dispose()
    {
        (Device.Browser, GlobalUI.Quit) = (browser, () => { });
        peer?.Dispose();
        base.Dispose();
    }
}
