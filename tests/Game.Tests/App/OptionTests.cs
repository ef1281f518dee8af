/*
 * Checks that options are limited when loaded, kept per player where they should be, and written
 * to the device. Every test gets an empty MemorySettings through the constructor, and GameOption
 * reads and writes it by way of World.Settings. GameOption and PlayerData are static and outlive a
 * test, so each test sets the values it relies on, and the shared collection keeps such tests from
 * running at the same time.
 */
namespace Nivra.Game.Tests;

[Collection("stage")]
public sealed class OptionTests
{
    readonly MemorySettings kept = new();

    public OptionTests() => World.Settings = kept;

    [Fact]
    public void OptionsStartWellAndStayWithinTheirLimits()
    {
        Device.Language = "en";
        GameOption.LoadOption();
        Assert.Equal((.4f, .5f, .5f, 50, LANGUAGE.ENG), (GameOption.BGMVolume, GameOption.EffectVoluem, GameOption.VoiceVoluem, GameOption.Frame, GameOption.Language));

        (GameOption.BGMVolume, GameOption.EffectVoluem, GameOption.VoiceVoluem) = (1, .7f, .2f);
        GameOption.SaveOption();
        GameOption.LoadOption();
        // Values above a limit come back as the limit: 1 becomes .4 and .7 becomes .5, while .2
        // lies within and stays.
        Assert.Equal((.4f, .5f, .2f), (GameOption.BGMVolume, GameOption.EffectVoluem, GameOption.VoiceVoluem));

        // Neither value can be used. The language falls back to English here, and the frame rate
        // rises to 30, not to the 50 of a fresh start.
        kept.Set("Language", 7);
        kept.Set("Frame", 0);
        GameOption.LoadOption();
        Assert.Equal((LANGUAGE.ENG, 30), (GameOption.Language, GameOption.Frame));
    }

    [Fact]
    public void SettingsThatNothingActsOnAreKeptAllTheSame()
    {
        PlayerData.I.UserLevel = 4;
        kept.Set("BitSort", 3);
        GameOption.LoadOption();
        GameOption.SaveViewGuide(GUIDE_TYPE.E_SUMMON);
        // Ten numbers from 10 to 19 go into slot 2, so the last one is found under bitValue29,
        // slot 2 and index 9.
        GameOption.SaveBit([.. Enumerable.Range(10, 10)], 2, type: 7);
        GameOption.SaveStory(new Dictionary<int, int> { [5] = 1, [8] = 1 });
        GameOption.SaveOption();
        GameOption.LoadOption();
        string[] keys = ["BitSort", "CombineStar_2", "bAutoPlay", "bitValue29", "bitType2"];
        // The default of -1 is expected nowhere, so a key that was not written shows up.
        Assert.Equal([3, 1, 0, 19, 7], keys.Select(key => kept.Get(key, -1)));
        Assert.Equal([false, false, false, false, true, false], GameOption.view_guilde);
        // The story ids come back as texts with an empty entry at the end, which whoever reads the
        // list has to expect.
        Assert.Equal(["5", "8", ""], GameOption.LoadStory());
    }

    [Fact]
    public void TheyAreThereAfterARestart()
    {
        var file = Path.GetTempFileName();
        // The temporary file exists already, and the settings are to begin without one. Nothing
        // asks for saving later on, so each Set has to reach the disk by itself.
        File.Delete(file);
        var written = new DeviceSettings(file);
        written.Set("number", 7);
        written.Set("share", 2f);
        written.Set("text", "별");
        var read = new DeviceSettings(file);
        Assert.Equal((7, 2f, "별"), (read.Get("number", 0), read.Get("share", 0f), read.Get("text", "")));
        File.Delete(file);
    }

    [Fact]
    public void TwoPlayersOnOneDeviceKeepTheirOwn()
    {
        PlayerData.I.UserIndex = 1;
        GameOption.favoriteIllustList = [];
        GameOption.bAuto2XPlay = true;
        GameOption.ViewTodayNotice(TODAY_TYPE.NOTICE);
        PlayerData.I.UserIndex = 2;
        // The default list, [0], stands in for a missing entry only: the first player emptied his
        // list, and below it is still empty.
        Assert.Equal([0], GameOption.favoriteIllustList);
        Assert.False(GameOption.bAuto2XPlay);
        Assert.True(GameOption.bTodayNotice(TODAY_TYPE.NOTICE));

        PlayerData.I.UserIndex = 1;
        Assert.Empty(GameOption.favoriteIllustList);
        Assert.False(GameOption.bTodayNotice(TODAY_TYPE.NOTICE));
        GameOption.ResetTodayNotice();
        Assert.True(GameOption.bTodayNotice(TODAY_TYPE.NOTICE));
        // The key is the player's number, a bar and the option's name. Entries that are no numbers
        // are skipped, so 12 and 7 remain.
        kept.Set("1|FavoriteIllust", "12|x||7");
        Assert.Equal([12, 7], GameOption.favoriteIllustList);
    }
}
