namespace Nivra.Content.Tests;

public sealed class BakerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("nivra").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    string Source(string name, string text)
    {
        var path = Path.Combine(folder, name);
        File.WriteAllText(path, text);
        return path;
    }

    [Fact]
    public void OnlyWhatChangedIsMadeAgain()
    {
        var (sun, moon) = (Source("sun", "1"), Source("moon", "1"));
        Assert.Equal(["sun", "moon"], Bake());
        var here = Environment.CurrentDirectory;
        Environment.CurrentDirectory = folder;
        Assert.Empty(Bake());
        Environment.CurrentDirectory = here;
        Source("moon", "2");
        Assert.Equal(["moon"], Bake());
        Assert.Equal(["sprite sun", "sprite moon"], File.ReadAllLines(Path.Combine(folder, "index")).Where(l => l.StartsWith("sprite")));

        List<string> Bake()
        {
            var baker = new Baker(folder);
            baker.Run([new("sun", [sun, "a colour"], () => ["sprite sun"]), new("moon", [moon], () => ["sprite moon"])]);
            baker.Finish();
            return baker.Made;
        }
    }

    [Fact]
    public void WhatFailsIsTriedAgainAndStopsNothingElse()
    {
        for (var turn = 0; turn < 2; turn++)
        {
            var baker = new Baker(folder);
            baker.Run([new("bad", [], () => throw new InvalidDataException("torn")), new("good", [], () => ["sprite good"])]);
            baker.Finish();
            Assert.Equal(turn == 0 ? ["bad", "good"] : ["bad"], baker.Made);
            Assert.Contains("sprite good", baker.Lines);
        }
    }

    [Fact]
    public void NamesWithoutADrawingGetAPlainOne()
    {
        string[] index = ["picture page 64 64", "sprite places/sun 0 0 8 8", "name day places/sun", "name old marks/old", "name older old"];
        var lines = StandIns.For(index, ["places/sun", "places/moon"], folder, folder).Make().ToArray();
        Assert.Equal(["name places/moon places/sun", "picture stand-ins_0", "sprite marks/old"], lines.Select(l => string.Join(' ', l.Split(' ').Take(l[0] == 'n' ? 3 : 2))));
        Assert.True(File.Exists(Path.Combine(folder, "pictures", "stand-ins_0")));
    }

    [Fact]
    public void PackedPicturesNeverTouch()
    {
        var random = new Random(7);
        SkiaSharp.SKSizeI[] sizes = [.. Enumerable.Range(0, 200).Select(_ => new SkiaSharp.SKSizeI(random.Next(1, 300), random.Next(1, 200)))];
        var (places, pages) = Packer.Pack(sizes, 1024, 1024);
        Assert.All(pages, page => Assert.True(page is { Width: <= 1024, Height: <= 1024 }));
        for (var a = 0; a < sizes.Length; a++)
            for (var b = 0; b < a; b++)
                Assert.False(places[a].Page == places[b].Page && SkiaSharp.SKRectI.Create(places[a].At, sizes[a])
                    .IntersectsWith(SkiaSharp.SKRectI.Inflate(SkiaSharp.SKRectI.Create(places[b].At, sizes[b]), 2, 2)));
    }
}
