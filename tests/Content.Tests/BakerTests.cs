using SkiaSharp;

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

    static SKBitmap Painted(params SKRectI[] boxes)
    {
        var picture = Drawing.Blank(400, 600);
        foreach (var box in boxes) picture.Erase(SKColors.White, box);
        return picture;
    }

    [Fact]
    public void ALayerKeepsOnceWhatCanBeSeenAndLittleElse()
    {
        using var sky = Painted(new SKRectI(0, 0, 400, 600));
        using var ground = Painted(new(0, 200, 400, 500), new(0, 500, 390, 600));
        var pieces = Backdrop.Pieces(sky, cover: ground);
        int Over(int x, int y) => pieces.Count(piece => piece.Contains(x, y));
        Assert.All(Enumerable.Range(0, 216), y => Assert.Equal((1, 1), (Over(0, y), Over(399, y))));
        Assert.Equal((1, 1, 0, 0), (Over(399, 599), Over(375, 485), Over(200, 260), Over(200, 599)));
        Assert.DoesNotContain(Backdrop.Pieces(ground, null), piece => piece.Top < 180);
    }

    [Fact]
    public void OnlyAWideGapDividesAPartOfAPuppet()
    {
        using var wings = Painted(new(10, 10, 100, 300), new(104, 10, 150, 300), new(300, 20, 390, 310), new(200, 500, 210, 510));
        Assert.Equal([new(10, 10, 150, 300), new(300, 20, 390, 310), new SKRectI(200, 500, 210, 510)], Puppet.Islands(wings, wings.Info.Rect));
    }

    [Fact]
    public void MontagesThatComeOutAlikeAreBakedOnce()
    {
        var plans = Source("montages.txt", "a 8x8 sun\nb 4x4 sun\nc 4x4 sun\na 8x8 sun\n  sun@0,2,8");
        using var sun = Drawing.Blank(8, 8);
        var steps = new Montage(plans, folder, folder).Steps(new Library([PictureFile.Write("sun", sun, folder)], folder), folder);
        Assert.Equal(["picture b_0 12 12", "sprite b 4 4 4 4", "name c b", "stack a 8 8 sun 0 sun 2"], steps.SelectMany(step => step.Make()));
    }

    [Fact]
    public void PackedPicturesNeverTouch()
    {
        var random = new Random(7);
        SKSizeI[] sizes = [.. Enumerable.Range(0, 200).Select(_ => new SKSizeI(random.Next(1, 300), random.Next(1, 200)))];
        var (places, pages) = Packer.Pack(sizes, 1024, 1024);
        Assert.All(pages, page => Assert.True(page is { Width: <= 1024, Height: <= 1024 }));
        for (var a = 0; a < sizes.Length; a++)
            for (var b = 0; b < a; b++)
                Assert.False(places[a].Page == places[b].Page && SKRectI.Create(places[a].At, sizes[a])
                    .IntersectsWith(SKRectI.Inflate(SKRectI.Create(places[b].At, sizes[b]), 2, 2)));
    }
}
