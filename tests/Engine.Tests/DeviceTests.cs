/*
 * Checks what the engine keeps on the device and how it behaves without one: settings, a folder
 * lock, the replacing of files, and sounds whose time passes with the stage's frames. xUnit
 * constructs the class anew for each case, so each has a temporary folder of its own, which
 * Dispose deletes with whatever is in it. To learn what was really saved, the settings tests open
 * a second DeviceSettings on the same path instead of asking the one that was written to.
 */
using System.Text;

namespace Nivra.Engine.Tests;

/// <summary>
/// xUnit runs the classes of one collection one after the other. The sound test needs that, since
/// it drives the static Stage, Assets and Sounds.
/// </summary>
[Collection("stage")]
public sealed class DeviceTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("nivra-tests").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void SettingsAreOnDiskAtOnce()
    {
        var file = Path.Combine(folder, "settings.json");
        var settings = new DeviceSettings(file);
        settings.Set("name", "세린 \"♥\"");
        settings.Set("number", 7);
        settings.Set("whole fraction", 1f);
        settings.Set("gone", 1);
        settings.Remove("gone");
        // Nothing asks for a save before this, so each Set and Remove must have reached the file
        // by the time it returned.
        settings = new(file);
        Assert.Equal(("세린 \"♥\"", 7, 1f, false), (settings.Get("name", ""), settings.Get("number", 0), settings.Get("whole fraction", 0f), settings.Has("gone")));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{ \"number\": 7, \"na")]
    [InlineData("[1, 2]")]
    [InlineData("{ \"number\": [7] }")]
    [InlineData("{ \"number\": 99999999999 }")]
    public void DamagedSettingsAreKeptAside(string content)
    {
        var file = Path.Combine(folder, "settings.json");
        File.WriteAllText(file, content);
        var settings = new DeviceSettings(file);
        // Each content gives the fallback instead of an exception, even a number that is too
        // large: 99999999999 is beyond an int's 2147483647.
        Assert.Equal(3, settings.Get("number", 3));
        settings.Set("number", 4);
        Assert.Equal(4, new DeviceSettings(file).Get("number", 3));
        Assert.Equal(content, File.ReadAllText(file + ".damaged"));
    }

    [Theory]
    [InlineData("null")]
    [InlineData("true")]
    [InlineData("1e3")]
    [InlineData("1E99")]
    public void AnOddValueCostsNoOther(string odd)
    {
        var file = Path.Combine(folder, "settings.json");
        File.WriteAllText(file, $"{{ \"name\": \"세린\", \"odd\": {odd}, \"volume\": 1, }}");
        DeviceSettings settings = new(file);
        // The comma before the closing brace is accepted too, and a 1 without a fraction is read
        // as a float.
        Assert.Equal(("세린", false, 1f), (settings.Get("name", ""), settings.Has("odd"), settings.Get("volume", 0f)));
        settings.Set("number", 7);
        settings = new(file);
        Assert.Equal(("세린", 7), (settings.Get("name", ""), settings.Get("number", 0)));
        Assert.Contains($"\"odd\": {odd}", File.ReadAllText(file + ".damaged"));
    }

    [Fact]
    public void AnEditorMayMarkTheSettingsAsText()
    {
        var file = Path.Combine(folder, "settings.json");
        File.WriteAllText(file, "{ \"name\": \"세린\" }", Encoding.UTF8);
        // Proves the premise: Encoding.UTF8 puts a byte order mark, which begins with EF, before
        // the text.
        Assert.Equal(0xEF, File.ReadAllBytes(file)[0]);
        Assert.Equal("세린", new DeviceSettings(file).Get("name", ""));
    }

    [Fact]
    public void SettingsThatCouldntBeReadAreNotSavedOver()
    {
        var file = Path.Combine(folder, "settings.json");
        new DeviceSettings(file).Set("number", 7);
        DeviceSettings settings;
        // FileShare.None keeps the constructor from reading. The handle is closed again before
        // Set, so a save would succeed, and only the settings' own restraint keeps the 7 on the
        // disk.
        using (File.Open(file, FileMode.Open, FileAccess.Read, FileShare.None)) settings = new(file);
        settings.Set("other", 1);
        Assert.Equal((1, 7), (settings.Get("other", 0), new DeviceSettings(file).Get("number", 0)));
    }

    [Fact]
    public void AFolderHasOneOwnerAtATime()
    {
        using (var first = new FolderLock(folder))
        using (var second = new FolderLock(folder))
            Assert.Equal((false, true), (first.IsTaken, second.IsTaken));
        // Both locks above are disposed by now, so the folder can be had again within the same
        // process.
        using var third = new FolderLock(folder);
        Assert.False(third.IsTaken);
    }

    [Fact]
    public void AFileIsReplacedWholeOrNotAtAll()
    {
        var file = Path.Combine(folder, "file");
        StreamHelper.WriteText("a longer text", file);
        StreamHelper.SaveToLocal([1, 2], file);
        // Saving no bytes leaves the file as it was: the next line still finds the two from
        // before, with no rest of the longer text behind them.
        StreamHelper.SaveToLocal([], file);
        Assert.Equal([1, 2], File.ReadAllBytes(file));
        Assert.ThrowsAny<IOException>(() => StreamHelper.WriteText("", Path.Combine(folder, "nowhere", "file")));
        StreamHelper.DeleteFromLocal(file);
        // Neither the deleted file nor a temporary one from the failed write may be left.
        Assert.Empty(Directory.GetFiles(folder));
    }

    [Fact]
    public void SoundsKeepTheirTimeWithoutADevice()
    {
        // Half a second of silence, then half a second of noise.
        const int rate = 8000;
        Directory.CreateDirectory(Path.Combine(folder, "sounds"));
        using (var to = new BinaryWriter(File.Create(Path.Combine(folder, "sounds", "voice.wav"))))
        {
            // A header for one second of mono sound: 8000 samples of 2 bytes are 16000 bytes of
            // data, and the size in front counts 36 more.
            to.Write("RIFF"u8); to.Write(36 + rate * 2); to.Write("WAVEfmt "u8); to.Write(16); to.Write((short)1); to.Write((short)1);
            to.Write(rate); to.Write(rate * 2); to.Write((short)2); to.Write((short)16); to.Write("data"u8); to.Write(rate * 2);
            for (var i = 0; i < rate; i++) to.Write((short)(i < rate / 2 ? 0 : i % 2 * 20000 - 10000));
        }
        Stage.Reset();
        Assets.Open(folder);
        Assert.Null(Sounds.Play("nothing"));
        var voice = Sounds.Play("voice", Channel.Voice)!;
        // The frames end at .25, .75 and 1.05 seconds: in the silence, in the noise, and past the
        // end of the sound.
        Stage.Frame(.25);
        Assert.Equal((true, 0f), (voice.Playing, voice.Loudness));
        Stage.Frame(.5);
        Assert.InRange(voice.Loudness, .5f, 1);
        Stage.Frame(.3);
        Assert.False(voice.Playing);
    }
}
