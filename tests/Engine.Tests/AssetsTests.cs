/*
 * Opens a small hand-written index and two puppets through Assets and checks what can be found by
 * name, what a later bundle may change, and how damaged entries are treated. Assets is static, so
 * the class shares the "stage" collection, whose classes don't run at the same time. The pixel
 * tests need no files: they check the arithmetic of Pixels on small arrays.
 */
using Microsoft.Xna.Framework;

namespace Nivra.Engine.Tests;

/// <summary>What is baked is found by name, without a window too.</summary>
[Collection("stage")]
public sealed class AssetsTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("nivra").FullName;

    public AssetsTests()
    {
        // A sprite lies in the picture named above it: x, y, width, height and, if given, four
        // borders. "broken" has a word for a number and "nothing" leads to no sprite; good entries
        // follow them to show that reading goes on.
        File.WriteAllText(Path.Combine(folder, "index"), """
            step interface 0123
            picture interface_0 2048 1024
            sprite buttons/gold 8 16 96 48 32 30 28 26
            sprite broken 8 16 ninety 48
            sprite marks/new 200 16 64 64
            name btn_confirm ok
            name ok buttons/gold
            name nothing marks/old
            picture char_full_1 720 1280
            """);
        Directory.CreateDirectory(Path.Combine(folder, "puppets"));
        File.WriteAllText(Path.Combine(folder, "puppets", "model_11"), """
            model_11 400 300 720 1280
            body - -1 4 4 100 200 310 600 100 200 360 900 1 0.25 0
            eyes open 0 110 4 60 20 330 180 60 20 360 190 0 0 1
            """);
        // Cut off after its first number, so this puppet can't be read.
        File.WriteAllText(Path.Combine(folder, "puppets", "model_12"), "model_12 400");
        Assets.Open(folder);
    }

    public void Dispose()
    {
        // Assets outlives the test, so it is turned away from the folder before that is deleted.
        Assets.Open("");
        Directory.Delete(folder, true);
    }

    [Fact]
    public void SpritesHaveTheirPlaceAndBorders()
    {
        // Two steps lead there: btn_confirm to ok, and ok to buttons/gold.
        var gold = Assets.Sprite("btn_confirm")!;
        Assert.Equal(("interface_0", new Rectangle(8, 16, 96, 48), new Slices(32, 30, 28, 26)), (gold.Picture.Name, gold.Source, gold.Slices));
        Assert.Equal((720, 1280), (Assets.Sprite("char_full_1")!.Width, Assets.Sprite("char_full_1")!.Height));
        // Without a window there is no texture, yet places and sizes are known.
        Assert.Null(gold.Picture.Texture);
    }

    [Fact]
    public void ANameFollowsThePictureThatALaterBundleBrings()
    {
        var bundle = Path.Combine(folder, "bundle");
        // Until now "ok" was just a name for buttons/gold. Once the bundle brings a picture called
        // "ok", btn_confirm must end there, at width 720 instead of 96.
        File.WriteAllText(bundle, "stack ok 720 1280 char_full_1 40\n\n");
        Assets.Add(bundle);
        Assert.Equal(("ok", 720), (Assets.Sprite("btn_confirm")!.Name, Assets.Sprite("btn_confirm")!.Width));
    }

    [Fact]
    public void WhatIsThereAlreadyIsNotReplacedByABundle()
    {
        var bundle = Path.Combine(folder, "bundle");
        File.WriteAllText(bundle, """
            picture more 64 64
            sprite buttons/gold 0 0 8 8
            name ok more
            picture char_full_1 8 8
            sprite cut 0 0 4 4


            """);
        Assets.Add(bundle);
        // "ok" still leads to the old gold sprite, 96 wide, and not to "more". "cut" lies in the
        // second char_full_1, which is refused, and goes with it.
        Assert.Equal((64, 96, 720),
            (Assets.Sprite("more")!.Width, Assets.Sprite("ok")!.Width, Assets.Sprite("char_full_1")!.Width));
        Assert.False(Assets.HasSprite("cut"));
    }

    [Fact]
    public void APictureThatNoMemoryHoldsIsDamaged()
    {
        var bundle = Path.Combine(folder, "bundle");
        // 60000 by 60000 is 3.6 billion pixels, more than an int can count. "part" falls with the
        // picture it lies in. "tall" has only 480,000 pixels and is refused too, so area alone
        // doesn't decide.
        File.WriteAllText(bundle, "picture small 8 8\npicture huge 60000 60000\nsprite part 0 0 4 4\nstack tall 8 60000\n\n");
        Assets.Add(bundle);
        Assert.Equal(["small"], new[] { "small", "huge", "part", "tall" }.Where(Assets.HasSprite));
    }

    [Theory]
    [InlineData(2, 2, new uint[] { 0xFFFF0001, 0xFF000001, 0xFF00FF00, 0 }, new uint[] { 0xBF404001 })]
    [InlineData(1, 5, new uint[] { 10, 20, 30, 50, 255 }, new uint[] { 15, 40, 28 })]
    [InlineData(5, 1, new uint[] { 10, 20, 30, 50, 255 }, new uint[] { 15, 40, 28 })]
    public void SmallerCopiesAreMeansDownToOnePixel(int width, int height, uint[] picture, uint[] copies)
    {
        var levels = Pixels.Levels(width, height).ToArray();
        // The copies lie one behind the other after the picture. The last is a single pixel, so
        // its start plus 1 is the length of the whole.
        uint[] all = [.. picture, .. new uint[levels[^1].From + 1 - picture.Length]];
        // Each turn reads one level and writes the next, so the order matters. Of 10 20 30 50 255
        // the odd last pixel is dropped: 15 and 40, then 27.5, rounded up to 28.
        foreach (var level in levels[..^1]) Pixels.Halve(all.AsSpan(level.From), level.Width, level.Height);
        Assert.Equal(copies, all[picture.Length..]);
    }

    [Fact]
    public void ALayerHidesWhatIsBehindItAsFarAsItCovers()
    {
        uint[] back = [0xFFFF8000, 0xFFFF8000, 0xFFFF8000];
        // What is behind keeps the share that the layer's alpha leaves: under 0x80 that is 127 of
        // 255, so FF becomes 7F and 80 becomes 40, and the layer's own colour is added. Alpha 0
        // changes nothing, FF replaces all.
        Pixels.Lay([0, 0x80000080, 0xFF010203], back);
        Assert.Equal([0xFFFF8000, 0xFF7F4080, 0xFF010203], back);
    }

    [Theory]
    [InlineData("broken")]
    [InlineData("nothing")]
    [InlineData("nobody")]
    public void WhatIsMissingOrDamagedIsNothing(string name)
    {
        Assert.Null(Assets.Sprite(name));
        Assert.Null(Assets.Sound(name));
        Assert.Null(Assets.Puppet(name));
        // The entry after the broken one is still found.
        Assert.NotNull(Assets.Sprite("marks/new"));
    }

    [Fact]
    public void PuppetsKnowTheirParts()
    {
        var parts = Assets.Puppet("model_11")!.Parts;
        // "-" in the file stands for no state and -1 for no parent; other parents are places in
        // this list, as 0 for the eyes on the body.
        Assert.Equal(new PuppetPart("body", "", -1, new(4, 4, 100, 200), new(310, 600), new(100, 200), new(360, 900), 1, .25f, 0), parts[0]);
        Assert.Equal(("open", 0, 1f), (parts[1].State, parts[1].Parent, parts[1].Glance));
        Assert.Null(Assets.Puppet("model_12"));
    }
}
