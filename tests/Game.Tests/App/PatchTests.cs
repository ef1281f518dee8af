using System.Net;
using System.Security.Cryptography;
using System.Text;

namespace Nivra.Game.Tests;

/// <summary>New data from a server that keeps count, and sometimes cuts the line.</summary>
[Collection("stage")]
public sealed class PatchTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("nivra").FullName;
    readonly HttpClient before = Web.Client;
    readonly Files server = new();

    public PatchTests()
    {
        File.WriteAllText(Path.Combine(folder, "index"), "");
        Boot.Data = folder;
        (Web.Client, NetURL.PatchAddress) = (new HttpClient(server), "http://patch.test");
        foreach (var name in (string[])["one", "two", "three"]) server.Put(name, "first");
    }

    public void Dispose()
    {
        Web.Client = before;
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void OnlyWhatIsMissingDamagedOrNewIsFetched()
    {
        Assert.Equal("one two three", Start());
        Assert.Equal("first of two", Encoding.UTF8.GetString(Assets.Table("two")!));
        Assert.Equal("", Start());

        File.Delete(Cached("two"));
        Assert.Equal("two", Start());

        File.WriteAllText(Cached("three"), "spoiled");
        Assert.Equal("three", Start());

        var old = Cached("one");
        server.Put("one", "second");
        Assert.Equal("one", Start());
        Assert.Equal("second of one", Encoding.UTF8.GetString(Assets.Table("one")!));
        Assert.False(File.Exists(old));
    }

    [Fact]
    public void ALineThatIsAlwaysCutLeavesTheChoiceToThePlayer()
    {
        server.Cut = "two";
        Assert.Equal("one two three two two", Start(stopAtQuestion: true));
        Assert.False(File.Exists(Cached("two")));
        server.Cut = "";
        Assert.True(GlobalUI.IsShown(UI_TYPE.PopupOkCancel));
        Assert.Equal("two", Continue());
    }

    [Fact]
    public void ABrokenListIsAskedForAgain()
    {
        server.System = "android";
        Assert.Equal("", Start(stopAtQuestion: true));
        server.System = "Android";
        Assert.Equal("one two three", Continue());
    }

    string Cached(string name) => Path.Combine(folder, "bundles", server.HashOf(name));

    /// <summary>Starts the game's patching anew and returns the bundles that were asked for.</summary>
    string Start(bool stopAtQuestion = false)
    {
        Stage.Reset();
        GlobalUI.Init();
        Assets.Open(folder, part: "index");
        run = Stage.Persistent.Run(new BundlePatcher().Patch());
        return Wait(stopAtQuestion);
    }

    string Continue()
    {
        new Tour().Begin([new("", tour => [tour.Tap(Texts.Ok)])], () => { });
        return Wait(false);
    }

    Sequence run = null!;

    string Wait(bool stopAtQuestion)
    {
        server.Asked.Clear();
        for (var frame = 0; run.Running && !(stopAtQuestion && GlobalUI.IsShown(UI_TYPE.PopupOkCancel)); frame++)
        {
            Assert.True(frame < 5000);
            Thread.Sleep(1);
            Stage.Frame(.02);
        }
        return string.Join(' ', server.Asked);
    }

    sealed class Files : HttpMessageHandler
    {
        readonly Dictionary<string, byte[]> bundles = [];

        public List<string> Asked { get; } = [];
        public string Cut { get; set; } = "";
        public string System { get; set; } = "Android";

        public void Put(string name, string text)
        {
            var content = $"{text} of {name}";
            bundles[name] = Encoding.UTF8.GetBytes($"file tables/{name}.csv {content.Length}\n\n{content}");
        }

        public string HashOf(string name) => Convert.ToHexStringLower(SHA256.HashData(bundles[name]).AsSpan(0, 16));

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken stop)
        {
            var name = Path.GetFileNameWithoutExtension(request.RequestUri!.AbsolutePath);
            if (name == "live_patch")
            {
                // One bundle is listed twice.
                var units = bundles.Keys.Append("one").Select(bundle => $$"""{"assetbundle_name":"{{bundle}}","hash":"{{HashOf(bundle)}}","size_kb":1}""");
                return Answer(Encoding.UTF8.GetBytes($$"""{"os_type":"{{System}}","units":[{{string.Join(',', units)}}]}"""));
            }
            lock (Asked) Asked.Add(name);
            return Answer(name == Cut ? bundles[name][..^3] : bundles[name]);
        }

        static Task<HttpResponseMessage> Answer(byte[] content) =>
            Task.FromResult(new HttpResponseMessage(HttpStatusCode.OK) { Content = new ByteArrayContent(content) });
    }
}
