/*
 * Runs the passes of PatchManager against a server held in memory, which lists bundles with their
 * hashes and notes which ones are asked for. Start stands for a restart of the game, Pass runs one
 * pass within it, and Answer taps a button of the popup. All three go on frame by frame until the
 * pass is over, the game quits or a question is shown, and return the names asked for, in order.
 * The constructor replaces the static web client, address and quit action, and Dispose puts the
 * statics back for the tests that follow.
 */
using System.Net;
using System.Security.Cryptography;
using System.Text;
using Nivra.Rules.Tests;

namespace Nivra.Game.Tests;

/// <summary>New data from a server that keeps count, and sometimes cuts the line.</summary>
[Collection("stage")]
public sealed class PatchTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("nivra").FullName;
    /// <summary>
    /// Field initialisers run before the constructor's body, so these hold the statics as they were
    /// before it replaces them.
    /// </summary>
    readonly HttpClient before = Web.Client;
    readonly Func<Reach> reach = Network.Reach;
    readonly TimeSpan patience = BundlePatcher.Silence;
    readonly Files server = new();
    Sequence run = null!;
    bool hasQuit;

    string Cache => Path.Combine(folder, "bundles");

    public PatchTests()
    {
        GameData.Load();
        // The index lists nothing, so a table that is found later can only come from a bundle.
        File.WriteAllText(Path.Combine(folder, "index"), "");
        (Web.Client, NetURL.PatchAddress) = (new HttpClient(server), "http://patch.test");
        GlobalUI.Quit = () => hasQuit = true;
        foreach (var name in (string[])["one", "two", "three"]) server.Put(name, "first");
    }

    public void Dispose()
    {
        (Web.Client, Network.Reach, GlobalUI.Quit, BundlePatcher.Silence) = (before, reach, () => { }, patience);
        Directory.Delete(folder, recursive: true);
        Assets.Open(Assets.Folder());
    }

    [Fact]
    public void OnlyWhatIsMissingDamagedOrNewIsFetched()
    {
        Assert.Equal("one two three", Start());
        Assert.Equal("first of two", Table("two"));
        Assert.Equal("", Start());

        File.Delete(Cached("two"));
        Assert.Equal("two", Start());

        File.WriteAllText(Cached("three"), "spoiled");
        Assert.Equal("three", Start());

        // The path has to be taken before Put, since Cached works it out from the current hash.
        var old = Cached("one");
        server.Put("one", "second");
        // A pass without a restart asks for nothing and the table keeps its first text. The next
        // start fetches the second one, and the file with the old hash is gone.
        Assert.Equal(("", "first of one"), (Pass(PatchManager.PrePatchStart), Table("one")));
        Assert.Equal(("one", "second of one"), (Start(), Table("one")));
        Assert.False(File.Exists(old));
    }

    [Fact]
    public void ABundleIsReadAgainOnlyWhenItsSizeOrDateHasChanged()
    {
        Start();
        var (file, date) = (Cached("one"), File.GetLastWriteTimeUtc(Cached("one")));
        // The new text is as long as the old and the date is put back, so the change goes
        // unnoticed. Moving the date by a minute makes the game read the file again, find the
        // wrong hash and fetch it.
        File.WriteAllText(file, File.ReadAllText(file).Replace("first", "FIRST"));
        File.SetLastWriteTimeUtc(file, date);
        Assert.Equal("", Start());
        File.SetLastWriteTimeUtc(file, date.AddMinutes(1));
        Assert.Equal("one", Start());
    }

    [Fact]
    public void APassCoversTheBundlesOfItsKindAndTheFirstToListAFileServesIt()
    {
        // Both bundles hold the same table. Android's text is the one that is read, although the
        // list names later first.
        server.Put("later", "late", table: "shared");
        server.Put("Android", "manifest", table: "shared");
        server.Later = ["later", "Android"];
        Assert.Equal("later Android", Start(PatchManager.PatchStart));
        Assert.Equal(("manifest of shared", null), (Table("shared"), Table("one")));
        Assert.Equal("one two three", Pass(PatchManager.PrePatchStart));
    }

    [Fact]
    public void AnEmptyListCompletesAndABrokenOneIsAskedForAgain()
    {
        server.Bundles.Clear();
        // With no units in the list, the system's name is what makes it broken: it has to match in
        // case too. Once that is right, an empty list is a success.
        server.System = "android";
        Start();
        Assert.Equal(StringTBL.GetData(Texts.NoAnswer), Question);
        server.System = "Android";
        Answer(Texts.Ok);
        Assert.False(run.Running || run.Failed);
    }

    [Fact]
    public void ALineThatIsAlwaysCutLeavesTheChoiceToThePlayer()
    {
        server.Cut = "two";
        // The cut bundle gets three attempts in all, the further two after the others had their
        // turn. Nothing of it stays on disk under its hash, and the player's Ok asks for this one
        // alone.
        Assert.Equal("one two three two two", Start());
        Assert.Equal(StringTBL.GetData(Texts.NoAnswer), Question);
        Assert.Empty(Directory.GetFiles(Cache, server.HashOf("two") + "*"));
        server.Cut = "";
        Assert.Equal("two", Answer(Texts.Ok));
    }

    [Fact]
    public void ALineThatFallsSilentCountsAsCut()
    {
        server.Silent = "two";
        Assert.Equal("one two three two two", Start());
        Assert.Equal(StringTBL.GetData(Texts.NoAnswer), Question);
    }

    [Fact]
    public void WhoSendsFarMoreThanListedIsNotHeardOut()
    {
        // These 20 MB arrive complete and with the right hash, so the 512 KB in the list are the
        // sole ground for giving up.
        server.Put("two", new('2', 20 << 20));
        Assert.Equal("one two three two two", Start());
        Assert.Empty(Directory.GetFiles(Cache, server.HashOf("two") + "*"));
    }

    [Fact]
    public void AnAddressThatLeadsNowhereIsNoSuccess()
    {
        (Web.Client, NetURL.PatchAddress) = (before, "ftp://patch.test");
        // HttpClient doesn't take the ftp scheme, so the request fails before anything is sent.
        // After Cancel the pass must still be running, as its end would let the game go on without
        // data.
        Start();
        Answer(Texts.Cancel);
        Assert.True(hasQuit && run.Running);
    }

    [Theory]
    [InlineData(true)] // a file is in the way of the folder
    [InlineData(false)] // a folder is in the way of a bundle
    public void ADiskThatTakesNothingIsNamed(bool noFolder)
    {
        if (noFolder) File.WriteAllText(Cache, "");
        else Directory.CreateDirectory(Cached("two"));
        Start();
        // The message names the cache folder in both cases, so that the player knows where to
        // look. With the obstacle gone, Ok carries on without a restart.
        Assert.Contains(Cache, Question);

        if (noFolder) File.Delete(Cache);
        else Directory.Delete(Cached("two"));
        Answer(Texts.Ok);
        Assert.Equal("first of two", Table("two"));
    }

    [Fact]
    public void OnAMeteredLineThePlayerIsAskedBeforeAnythingIsFetched()
    {
        Network.Reach = () => Reach.Metered;
        Assert.Equal("", Start());
        // Three bundles of 512 KB make 1.5 MB. The bundle that is listed twice is counted once, or
        // it would say 2.
        Assert.Contains("1.5 MByte", Question);
        Assert.Equal(("", true), (Answer(Texts.Cancel), hasQuit));
        Start();
        Assert.Equal("one two three", Answer(Texts.Ok));
        // All is in the cache by now, so the pass ends without a question even on a metered line.
        Start();
        Assert.False(run.Running);
    }

    string Cached(string name) => Path.Combine(Cache, server.HashOf(name));

    static string? Table(string name) => Assets.Table(name) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;

    static string Question => Player.Words(GlobalUI.Get<PopupOkCancel>(UI_TYPE.PopupOkCancel))[1];

    /// <summary>Starts the game's patching anew and returns the bundles that were asked for.</summary>
    string Start(Func<IEnumerable<Wait>>? pass = null)
    {
        // All that a restart would lose is built anew, while the files in the cache stay. The
        // stage is reset first because the canvas belongs to its new scene.
        hasQuit = false;
        Stage.Reset();
        GlobalUI.Init();
        GlobalUI.AddCanvases(Stage.Scene.Add(new Node("Canvas")));
        Assets.Open(folder, part: "index");
        ResourceManager.BundleContainer = new(Cache);
        return Pass(pass ?? PatchManager.PrePatchStart);
    }

    string Pass(Func<IEnumerable<Wait>> pass)
    {
        server.Asked.Clear();
        run = Stage.Scene.Run(pass());
        return UntilOverOrAsked(() => false);
    }

    string Answer(int button)
    {
        server.Asked.Clear();
        // The popup is still open when the tap begins, so the loop must not stop at it. The tap
        // and the wait after it count as busy until the popup has had time to close.
        var tap = Stage.Persistent.Run([new Tour().Tap(button), Wait.Real(1)]);
        return UntilOverOrAsked(() => tap.Running);
    }

    string UntilOverOrAsked(Func<bool> isBusy)
    {
        // The busy check stands apart from the rest: while it holds, neither an open popup nor an
        // ended pass stops the loop. The limit of 500 frames turns a pass that hangs into a failed
        // test.
        for (var frame = 0; isBusy() || run.Running && !hasQuit && !GlobalUI.IsShown(UI_TYPE.PopupOkCancel); frame++)
        {
            Assert.True(frame < 500);
            Sequences.AwaitTasks();
            Stage.Frame(.02);
        }
        return string.Join(' ', server.Asked);
    }

    /// <summary>Its other end writes long after anybody still listens.</summary>
    sealed class Pipe(byte[] content) : MemoryStream(content)
    {
        public override async ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken stop = default)
        {
            // Ten seconds are far beyond the 50 milliseconds of patience set for this bundle, and
            // the token ends the wait as soon as the reader gives up.
            await Task.Delay(TimeSpan.FromSeconds(10), stop);
            return await base.ReadAsync(buffer, stop);
        }
    }

    sealed class Files : HttpMessageHandler
    {
        public Dictionary<string, byte[]> Bundles { get; } = [];
        public List<string> Asked { get; } = [];
        public string Cut { get; set; } = "";
        public string Silent { get; set; } = "";
        public string System { get; set; } = "Android";

        /// <summary>Those that the list leaves for a later pass.</summary>
        public string[] Later { get; set; } = [];

        public void Put(string name, string text, string? table = null)
        {
            // Put("one", "first") gives the content "first of one" under the heading "file
            // tables/one.csv 12". The length counts characters, which equals the bytes as long as
            // the text is plain ASCII.
            var content = $"{text} of {table ??= name}";
            Bundles[name] = Encoding.UTF8.GetBytes($"file tables/{table}.csv {content.Length}\n\n{content}");
        }

        /// <summary>
        /// Half of the SHA-256 gives 32 hex digits. It is worked out from the present content, so a
        /// Put under the same name changes the hash, the list and the cached path together.
        /// </summary>
        public string HashOf(string name) => Convert.ToHexStringLower(SHA256.HashData(Bundles[name]).AsSpan(0, 16));

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken stop)
        {
            var name = Path.GetFileNameWithoutExtension(request.RequestUri!.AbsolutePath);
            if (name == "live_patch")
            {
                // One bundle is listed twice.
                var units = Bundles.Keys.Concat(Bundles.Keys.Take(1)).Select(Unit);
                return Answer(Encoding.UTF8.GetBytes($$"""{"os_type":"{{System}}","units":[{{string.Join(',', units)}}]}"""));
            }
            Asked.Add(name);
            // All others have time, however busy the machine is.
            BundlePatcher.Silence = name == Silent ? TimeSpan.FromMilliseconds(50) : TimeSpan.FromMinutes(1);
            if (name == Silent)
                return Task.FromResult(new HttpResponseMessage(HttpStatusCode.OK) { Content = new StreamContent(new Pipe(Bundles[name])) });
            // The answer is three bytes short but well formed in itself, so the transfer succeeds
            // and the loss shows only against the list.
            return Answer(name == Cut ? Bundles[name][..^3] : Bundles[name]);
        }

        /// <summary>
        /// The size is 512 KB whatever the bundle holds. The preloading mark is written for the
        /// later ones and left out for the rest.
        /// </summary>
        string Unit(string name) => $$"""{"assetbundle_name":"{{name}}","hash":"{{HashOf(name)}}","size_kb":512"""
            + (Later.Contains(name) ? ""","preloading":0}""" : "}");

        static Task<HttpResponseMessage> Answer(byte[] content) =>
            Task.FromResult(new HttpResponseMessage(HttpStatusCode.OK) { Content = new ByteArrayContent(content) });
    }
}
