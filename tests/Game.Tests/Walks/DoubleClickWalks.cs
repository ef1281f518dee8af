/*
 * Checks that a second touch, made soon after the first at the same place, does no more than was
 * meant, though another control may lie there by then. Click sends quick clicks 0.15 seconds
 * apart, while TapOn goes on at a slower pace until its condition holds. Neither follows a control
 * that moves, so a test finds the place first, touches it, and then looks at the screen, the
 * server's calls or what the player owns. One test compares one click with two over whole screens,
 * each time from a restored account; the others build a single situation each.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>
/// Many people double-click whatever they want to open, as on their desktop, and many go on tapping where they have just tapped.
/// </summary>
public sealed class DoubleClickWalks : Walk
{
    /// <summary>Here every click counts, however quick.</summary>
    static readonly string[] counting = ["buttons/back", "buttons/arrow", "/Quick win: your best"];

    /// <summary>
    /// Filled by the hook that Open puts on the server, and emptied by After just before it clicks.
    /// </summary>
    readonly List<string> calls = [];

    /// <summary>
    /// Clicks each name once and then twice, from the same start, and expects the same calls in the
    /// same order and the same words on the screen. A second click that asks the server for
    /// anything more, or leads one screen further, shows as a difference.
    /// </summary>
    [Theory]
    [InlineData(UI_TYPE.TopBarUI)]
    [InlineData(UI_TYPE.ContentsListUI)]
    [InlineData(UI_TYPE.MainStageUI)]
    [InlineData(UI_TYPE.StrategyUI)]
    public void ItDoesWhatOneClickDoes(UI_TYPE screen)
    {
        var kept = File + ".kept";
        // The server is closed before its file is copied. Open starts from this copy each time, so
        // nothing that one click has done reaches the next.
        Server.Dispose();
        System.IO.File.Copy(File, kept);
        string[] names = [.. Open().Select(spot => spot.Name).Where(name => !Array.Exists(counting, name.Contains)).Distinct()];
        // Assert.All passes on an empty list, so a screen on which nothing was found would
        // otherwise count as a success.
        Assert.NotEmpty(names);
        Assert.All(names, name => Assert.Equal(After(1, name), After(2, name)));

        string[] After(int clicks, string name)
        {
            Pointer.Move(Open().First(spot => spot.Name == name).Point);
            // Calls made while the screen was being opened are dropped here; only those that the
            // clicks cause are compared.
            calls.Clear();
            Click(clicks);
            return [.. calls, .. Tour.Shown<Label>().Select(label => label.Text)];
        }

        // Each time with the same account, at the same moment and with the same luck.
        List<Curiosity.Spot> Open()
        {
            Server.Dispose();
            System.IO.File.Copy(kept, File, overwrite: true);
            // Clock and seeds are set before the start, so that whatever logging in and entering
            // take from them is the same in each run.
            Clock.Pass(-Clock.Real);
            (World.Random, Time.Random) = (new(7), new(7));
            Start();
            Login();
            Enter();
            Server.Fault = call =>
            {
                calls.Add(call);
                return null;
            };
            if (screen != UI_TYPE.TopBarUI) GlobalUI.Get(screen)!.Sample();
            Linger(1);
            // A fixed seed picks the same points within the controls each time, so that one click
            // and two land on the same spot.
            return Curiosity.Reach(new(0));
        }
    }

    /// <summary>Where she was offered level 70, she is offered 80 a moment later.</summary>
    [Fact]
    public void AHeroineGoesOnlyToTheLevelThatWasOffered()
    {
        // From 61 to 68: then level 70 is on offer, and once it is reached, level 80 takes its
        // place under the pointer.
        var heroine = InventoryManager.I.Invenlist.First(card => card.LEVEL is > 60 and < 69);
        GlobalUI.Get<PlayerInfoUI>().Apply(heroine);
        Tap(Texts.RaiseLevel);
        See("Lv70");
        Pointer.Move(Curiosity.Reach(new(0)).First(spot => Tour.Describe(spot.Control) == "Lv70").Point);
        Click(2);
        Assert.Equal(70, heroine.LEVEL);
        See("Lv80");
    }

    /// <summary>Beneath the button that leads back to the others lies the one that deletes them.</summary>
    [Fact]
    public void AnOpenLetterIsPutBackAndNoneIsDeleted()
    {
        Tap(Texts.Mail);
        Tap<MailData>(letter => letter.isGetItem);
        See(Texts.Back);
        // Counted while the letter is open, so that only what the double click does can change the
        // number.
        var letters = MailManager.I.mailList.Count;
        Pointer.Move(Curiosity.Reach(new(0)).First(spot => spot.Name.EndsWith("/" + Kit.Say(Texts.Back))).Point);
        Click(2);
        See(Texts.DeleteRead);
        Assert.Equal(letters, MailManager.I.mailList.Count);
    }

    /// <summary>
    /// Click waits a second at its end, so the single click that follows is a new one and counts.
    /// With 10 on the bench, two quick clicks leave 9 and the later one leaves 8.
    /// </summary>
    [Fact]
    public void OneHeroineJoinsTheTeamThoughTheNextMovesUpIntoHerPlace()
    {
        GlobalUI.Get<BattleReadyUI>().Sample();
        foreach (var slot in Tour.Shown<TeamSlot>().Take(3)) Assert.True(Pointer.Tap(slot));
        var bench = Tour.Shown<IListOf<CardData>>().Single();
        var left = bench.Items.Count;
        Pointer.Move(Tour.Shown<DeckInvenCardCell>().Single(cell => cell.Index == 0).Node.Center);
        Click(2);
        Assert.Equal(left - 1, bench.Items.Count);
        Click(1);
        Assert.Equal(left - 2, bench.Items.Count);
    }

    /// <summary>One light shows first the way to the team, then the one into the battle, in the same place.</summary>
    [Fact]
    public void ALessonsLightIsAnotherOneForEachControl()
    {
        Change(account =>
        {
            account.Get<Profile>().Tutorial = TutorialTBL.GetDataListByGroup(2)[0].ReferenceID;
            account.Get<Campaign>().Normal = new();
        });
        Stage.Scene.GetBelow<MainSceneUI>()!.onClickStage();
        Until(() => GlobalUI.Get<TutorialUI>().Target != null, "Nothing is shown");
        // The pointer isn't moved again: the second pair of clicks falls on the same place, where
        // the light for the next control is by then.
        Pointer.Move(GlobalUI.Get<TutorialUI>().Target!.Center);
        Click(2);
        See(UI_TYPE.BattleReadyUI);
        Assert.Equal(nameof(MainScene), Stage.Scene.Name);
        Click(2);
        Scene("BattleScene");
    }

    /// <summary>No way on lies where "Skip" was, and advice that has been given once isn't given again.</summary>
    [Theory]
    [InlineData(.2)]
    [InlineData(.7)]
    public void WhoHasSkippedADefeatReadsWhatWouldHaveHelped(double pause)
    {
        Change(account =>
        {
            // At level 1 the battle is lost, which is what brings up the advice.
            foreach (var heroine in account.Get<Nivra.Server.Cards>().Heroines.Values) heroine.Level = 1;
        });
        SampleBattle.Start("stage");
        See("battle/skip");
        // Kept as a point, since the taps have to go on there after the button has gone.
        var skip = Tour.Find("battle/skip")!.Node.Center;
        TapOn(skip, pause, () => GlobalUI.IsShown(UI_TYPE.GameEndUI));
        var read = Time.Real + 2;
        // He taps on for two more seconds where "Skip" was: about ten times at a pause of 0.2,
        // three times at 0.7.
        TapOn(skip, pause, () => Time.Real > read);
        See(Texts.TryAgain);
        // Empty lines are left out because every text ends with an empty one, and the check would
        // then pass without any advice on the screen.
        Assert.Contains(Words(GlobalUI.Get<GameEndUI>()), line => line != "" && GameOption.LastAdvice.EndsWith(line));
    }

    /// <summary>The way into the battle lies where the way to the team was, in which a place is free.</summary>
    [Fact]
    public void ATryOfTheDayIsNotSpentByASecondTouch()
    {
        GlobalUI.Get<BattleReadyUI>().Sample();
        Linger(1);
        Assert.True(Pointer.Tap(Tour.Shown<TeamSlot>().First()));
        Linger(1);
        Back();
        GlobalUI.Get<AttributeDungeonListUI>().Sample();
        See(Texts.SetOut);
        var (place, taps) = (Tour.Find(Texts.SetOut)!.Node.Center, 0);
        // The condition is asked before each tap and counts itself: 1 and 2 let a tap through, 3
        // ends it. So there are two taps, and taps stands at 3.
        TapOn(place, .7, () => ++taps > 2);
        Linger(1);
        See(UI_TYPE.BattleReadyUI);
        // Counting goes on from 3: 4 lets one tap through, 5 ends it. This single tap, made after
        // a rest, does set out.
        TapOn(place, .7, () => ++taps > 4);
        Scene("BattleScene");
    }

    /// <summary>Who wins with a full team knows the way.</summary>
    [Fact]
    public void AfterAVictoryTheSecondTouchSetsOut()
    {
        Change(account =>
        {
            foreach (var heroine in account.Get<Nivra.Server.Cards>().Heroines.Values) heroine.Level = 200;
        });
        SampleBattle.Start("stage");
        SkipBattle();
        Tap(Texts.ToMap);
        See(Texts.SetOut);
        var (way, taps) = (Tour.Find(Texts.SetOut)!.Node.CanvasBounds, 0);
        // Two taps again, but here the second one has to start the battle, since no place in the
        // team is free.
        TapOn(new(way.Right - 40, way.Center.Y), .7, () => ++taps > 2);
        Scene("BattleScene");
    }

    [Fact]
    public void NoRubiesArePaidByASecondTouchInTheFestivalsDungeon()
    {
        Change(account =>
        {
            foreach (var heroine in account.Get<Nivra.Server.Cards>().Heroines.Values) heroine.Level = 200;
            // The plays are set to the table's number for the event dungeon before the walk
            // begins, so that a further one would be the kind that costs something.
            account.Get<Nivra.Server.Events>().Of(9110).Plays = DefaultDataTBL.GetData(DefaultData.event_dungeon_play_num);
        });
        Tap("event_banner_2001");
        Tap<EventSubData>(part => part.m_RefData.m_Type == EVENT_TYPE.DUNGEON);
        See(Texts.SetOut);
        var (place, taps, rubies) = (Tour.Find(Texts.SetOut)!.Node.Center, 0, PlayerData.I.Cash);
        TapOn(place, .7, () => ++taps > 2);
        Linger(1);
        See(UI_TYPE.BattleReadyUI);
        Assert.Equal(rubies, PlayerData.I.Cash);
    }

    /// <summary>What has been combined can't be taken apart.</summary>
    [Fact]
    public void NothingIsCombinedByASecondTouchInTheBag()
    {
        Tap("menu/bag");
        Tap<ItemData>(item => item.refData.MainCategory == ITEM_CATEGORY.SUBCARD_MAT);
        See(Texts.Combine);
        var button = Tour.Find(Texts.Combine)!.Node.CanvasBounds;
        Back();
        // Looks for a cell whose middle lies where "Combine" appears once an item is open. The
        // first tap opens that item, and the second falls on the button. First throws if no cell
        // lies there.
        var (place, taps) = (Tour.Shown<InvenItemCell>().Select(cell => cell.Node.Center).First(button.Contains), 0);
        var before = Mirror.Wealth();
        TapOn(place, .7, () => ++taps > 2);
        See(Texts.Combine);
        Mirror.Same(before, Mirror.Wealth());
    }

    /// <summary>
    /// Presses for 0.07 seconds and then rests, so that taps start one pause apart; pause has to be
    /// longer than 0.07. As the condition is checked before each press, no tap is made if it holds
    /// from the start.
    /// </summary>
    void TapOn(Vector2 place, double pause, Func<bool> enough)
    {
        Pointer.Move(place);
        Do(Stage.Persistent.Run(Taps()));

        IEnumerable<Wait> Taps()
        {
            while (!enough())
            {
                Pointer.Press();
                yield return Wait.Real(.07);
                Pointer.Release();
                yield return Wait.Real(pause - .07);
            }
        }
    }

    /// <summary>
    /// Clicks wherever the pointer is, so it has to be moved there first. Each click holds for 0.07
    /// seconds and rests for 0.08; the second at the end lets the screen settle and parts this call
    /// from the next.
    /// </summary>
    void Click(int times)
    {
        for (var click = 0; click < times; click++)
        {
            Pointer.Press();
            Linger(.07);
            Pointer.Release();
            Linger(.08);
        }
        Linger(1);
    }
}
