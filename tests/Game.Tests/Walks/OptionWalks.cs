/*
 * Changes options in the popup and checks what takes effect at once, what is kept by saving and
 * what survives a damaged file. Other walks cover what the open game does unasked: asking for the
 * new day, covering a lost connection, planning a notification and showing the log. Open brings up
 * the popup, Touch presses a control in its middle, and Slider and Switch find controls by their
 * place in line. Much of this rests on static state such as World.Settings, Device.Browser and
 * Network.Reach, so Dispose puts it back for the walks that follow.
 */
using Serilog;

namespace Nivra.Game.Tests;

/// <summary>The options, and what the game does by itself while it is open.</summary>
public sealed class OptionWalks : Walk
{
    /// <summary>
    /// Field initialisers run before the constructors, so these hold what was there before a walk
    /// changed it.
    /// </summary>
    readonly Action<Uri> browser = Device.Browser;
    readonly Func<Reach> reach = Network.Reach;

    public OptionWalks()
    {
        // The language is set first because LoadOption takes it from the settings.
        World.Settings.Set("Language", 1);
        GameOption.LoadOption();
    }

    static Slider Slider(int line) => Tour.Shown<Slider>().ElementAt(line);
    /// <summary>
    /// Counts within the last six toggles of the popup, from 0 to 5, so toggles that come before
    /// them don't shift the numbers.
    /// </summary>
    static Toggle Switch(int line) => Tour.Shown<Toggle>(GlobalUI.Get<OptionPopup>()).TakeLast(6).ElementAt(line);

    void Open()
    {
        GlobalUI.Get<OptionPopup>().Apply();
        See(Texts.Save);
        Linger(.5);
    }

    void Touch(Control control)
    {
        Pointer.Move(control.Node.Center);
        Pointer.Press();
        Linger(.05);
        Pointer.Release();
        Linger(.05);
    }

    [Fact]
    public void WhatTheDiskDoesntTakeIsToldOfAndKeptAsSoonAsItDoes()
    {
        var file = Path.Combine(Boot.Data, "settings.json");
        World.Settings = new Settings(file);
        Expect(file);
        // With a directory under the file's name, saving fails and the player is told the folder.
        // The chosen volume stays in memory.
        System.IO.Directory.CreateDirectory(file); // no file can take its place
        Open();
        Touch(Slider(0));
        var chosen = GameOption.BGMVolume;
        Tap(Texts.Save);
        Read(Boot.Data);
        Tap(Texts.Ok);

        System.IO.Directory.Delete(file);
        // Nothing is chosen the second time. Saving alone must now write the volume picked before.
        Open();
        Tap(Texts.Save);
        Assert.False(GlobalUI.IsShown(UI_TYPE.PopupOk));
        // A new object reads the file from disk. The -1 would show that the volume isn't in it.
        Assert.Equal(chosen, new DeviceSettings(file).Get("BGMVolume", -1f));
    }

    [Fact]
    public void VolumesAreHeardAtOnceAndLastWhenSavedButMutesLastAnyway()
    {
        Open();
        for (var line = 0; line < 3; line++) Touch(Slider(line));
        Assert.Equal(.2f, Sounds.Volume(Channel.Music), 2);
        var (effect, voice) = (SoundManager.On(Channel.Effect)!, SoundManager.On(Channel.Voice)!);
        Assert.Equal(("snd_fx_affection", "story_voice_10103003", true), (effect.Name, voice.Name, voice.Playing));
        // Moving the slider again stops the sample that was playing and starts another, so two
        // voices don't overlap.
        Slider(2).Value = .8f;
        Assert.Equal((false, true), (voice.Playing, SoundManager.On(Channel.Voice)!.Playing));

        Tap("menu/chat");
        Assert.False(effect.Playing || Slider(2).Enabled);
        Tap(Texts.Light);
        Tap(Texts.Cancel);
        // Cancel takes back the moved sliders and the light mode. The muted channel stays at 0,
        // because a mute doesn't wait for saving.
        Assert.Equal([0, .4f, .5f], Enum.GetValues<Channel>().Select(Sounds.Volume));
        Assert.False(GameOption.LowMode);

        Open();
        Touch(Slider(0));
        Tap(Texts.Light);
        Tap("30");
        Tap(Texts.Save);
        // Loading again shows that the values come from the settings and are not just left over in
        // memory.
        GameOption.LoadOption();
        Assert.Equal(.2f, GameOption.BGMVolume, 2);
        Assert.Equal((true, true, 30), (GameOption.VOICE_Mute, GameOption.LowMode, Device.FrameLimit));
    }

    [Fact]
    public void OffersNeedTheNewsAndThoseAtNightTheOffers()
    {
        const int Skills = 0, News = 3, Offers = 4, Night = 5;
        GameBaseManager.SetPush(true, true, true);
        Linger(.2);
        Open();
        Tap(Texts.BattleAndNews);
        // The choice isn't saved yet, but has to survive a change to the other tab and back.
        Touch(Switch(Skills));
        Tap(Texts.General);
        Tap(Texts.BattleAndNews);
        Assert.True(Switch(Skills).On);

        // Skills is touched once more and ends off. News and offers are touched twice and end on
        // again, while the night offers are touched once and end off.
        foreach (var line in (int[])[Skills, News, Offers, News, Night, Offers]) Touch(Switch(line));
        Tap(Texts.Save);
        GameOption.LoadOption();
        Assert.Equal((false, true, true, false),
            (GameOption.bSkillEffect, GameOption.bEnableContentsPush, GameOption.bEnableAdPush, GameOption.bEnableAdNightPush));
    }

    /// <summary>Somebody has edited the file.</summary>
    [Theory]
    [InlineData("-7")]
    [InlineData("2000000000")]
    [InlineData("\"x\"")]
    [InlineData("\"77777\"")]
    public void WhateverTheSettingsSayTheLobbyIsWhole(string value)
    {
        var file = Path.Combine(Boot.Data, "settings.json");
        var settings = new Settings(file);
        World.Settings = settings;
        // These assignments and the save put the keys into the settings, since the file written
        // below only spoils keys that are already there.
        foreach (var deck in Enum.GetValues<DECK_INDEX>()) DeckManager.SaveContentsUseDeck(deck, []);
        (GameOption.BackgroundCharList, GameOption.BackgroundIllustList, GameOption.SelectDeck) = ([1], [[1]], 0);
        GameOption.bIsMainview = GameOption.bIsLoadingview = GameOption.bAuto2XPlay = false;
        GameOption.SetPushSave(true, true, true);
        GameOption.ResetTodayNotice();
        GameOption.SaveOption();
        // Gives the same odd value to all the keys, whatever type they should have.
        System.IO.File.WriteAllText(file, $"{{{string.Join(',', settings.Keys.Select(key => $"\"{key}\":{value}"))}}}");
        World.Settings = new Settings(file);
        GameOption.LoadOption();
        Restart();
        // It can't be known which view the odd value leads to, only that the model is shown
        // exactly when the picture view is off. The picture view is then chosen outright and
        // checked too.
        Assert.NotEqual(GameOption.bIsMainview, Tour.Shown<Live2DModel>().Any());
        GameOption.bIsMainview = true;
        Restart();
        Assert.Contains(Tour.Shown<Image>(Assert.Single(Tour.Shown<BackgroundPictures>())), picture => picture.Sprite != "");
    }

    [Fact]
    public void PagesOutsideOpenWhereTheSettingsNameThem()
    {
        List<string> pages = [];
        // Notes the page instead of opening it. Uri turns the host into small letters, so
        // CustomerService.test is expected as customerservice.test.
        Device.Browser = page => pages.Add(page.Host);
        Open();
        Tap(Texts.Terms);
        Tap(Texts.Ok);
        Tap("Discord");
        Read(Texts.NoSuchPage);

        foreach (var name in (string[])["CustomerService", "Twitter", "Terms", "Privacy"])
            World.Settings.Set($"{name}URL", $"https://{name}.test");
        // Only the Korean page has an address of its own. Language 0 must take it, while language
        // 1 gets the general one.
        World.Settings.Set("PrivacyURL_KOR", "https://korean.test");
        foreach (var button in (Words[])[Texts.CustomerService, "Twitter", Texts.Terms, Texts.Privacy]) Tap(button);
        World.Language = 0;
        Tap("Privacy");
        World.Language = 1;
        Assert.Equal(["customerservice.test", "twitter.test", "terms.test", "privacy.test", "korean.test"], pages);
    }

    [Fact]
    public void TheLobbyAsksForTheNewDayAndAfterARefusalAgainInAMinute()
    {
        List<string> asked = [];
        Server.Fault = call =>
        {
            if (call.Contains("Daily") || call.Contains("MissionList")) asked.Add(call);
            // Refuses the first request alone: it is the only one in the list then. Its repeat
            // makes the count two and goes through.
            return asked.Count == 1 && call == asked[0] ? Result_Enum.Not_Exists_BroadCasting : null;
        };
        PassMidnight();
        // After 50 seconds there must still be one request. The 12 that follow pass the minute,
        // and the mission list comes after the repeat.
        Linger(50);
        Assert.Single(asked);
        Linger(12);
        Assert.Equal(asked[0], asked[1]);
        Assert.Contains("MissionList", asked[2]);
        Assert.True(PlayerData.I.dailyTimer.REMAIN_TIME > 0);
    }

    [Fact]
    public void ALostConnectionCoversTheGameUntilItIsBack()
    {
        Network.Reach = () => Reach.None;
        See(UI_TYPE.ConnectionUI);
        Assert.False(CanTap(Texts.Mail));
        Linger(20);
        Tap(Texts.Ok); // it has said so again
        Network.Reach = reach;
        Tap(Texts.Mail);
        See(UI_TYPE.MailUI);
    }

    [Fact]
    public void WhoeverLeavesIsToldWhenHisChestIsFull()
    {
        // Leaves the game and returns at once. The plan has to exist only while the player is
        // away, so coming back must clear it.
        double? PendingWhileAway()
        {
            Device.Pause();
            var pending = Notifications.Pending;
            Device.Resume(0);
            Assert.Null(Notifications.Pending);
            Linger(.1);
            return pending;
        }

        var left = PlayerData.MaxIdleSeconds - PlayerData.I.GetARElapsedTimeSec();
        Assert.Equal(left, PendingWhileAway());
        GameOption.bRewardPush = false;
        Assert.Null(PendingWhileAway());
        GameOption.bRewardPush = true;
        // Waits until the chest is full. There is nothing left to announce then, even with the
        // option on.
        Pass(TimeSpan.FromSeconds(left));
        Restart();
        Assert.Null(PendingWhileAway());
    }

    [Fact]
    public void ADeveloperReadsTheLogOnTheScreen()
    {
        var console = new LogScript();
        Stage.Persistent.Add(console);
        // Replaces the logger of the whole process. The tour stays among its sinks, so it goes on
        // receiving the log.
        Log.Logger = new LoggerConfiguration().WriteTo.Sink(console).WriteTo.Sink(Tour).CreateLogger();
        LogScript.Log("Chest", "opened");
        Assert.False(CanRead("opened"));
        Tap("LOG");
        Read("]::[Chest]: opened");
        Tap("Clear");
        Assert.False(CanRead("opened"));
        // The console was added to the persistent part of the stage, so the walk removes it
        // itself.
        console.Node.Destroy();
    }

    [Fact]
    public void EachOfTheTwoAgreementsIsTickedBeforeItCounts()
    {
        var terms = baseUI.Load<UserTermsPopup>(GlobalUI.Canvas);
        terms.OnEnter();
        // The first two presses come before anything is ticked and must not lead on, or the terms
        // would no longer be there to tick.
        foreach (var text in (int[])[Texts.Ok, Texts.Ok, Texts.AgreeTerms, Texts.Ok]) Tap(text);
        // Back must not return to the terms already agreed to, nor close the popup: the second
        // agreement is still asked for.
        Back();
        Assert.False(CanTap(Texts.AgreeTerms));
        Tap(Texts.AgreePrivacy);
        Tap(Texts.Ok);
        Assert.False(terms.isActiveUI);
    }

    public override void Dispose()
    {
        (Device.Browser, Network.Reach) = (browser, reach);
        base.Dispose();
        // Loading from empty settings would also reset the language, so it is remembered and set
        // again afterwards.
        var language = GameOption.Language;
        World.Settings = new MemorySettings();
        GameOption.LoadOption();
        GameOption.Language = language;
    }
}
