/*
 * Checks how screens open, close, give way to each other and answer the back key, and then sweeps
 * over the registered screens for missing words, leftover scrolling and garbage. The constructor
 * prepares assets and a player before each test. Most tests open screens through GlobalUI, act by
 * Escape, the pointer or the top bar, and read the result from the bar's CurrentScene,
 * GlobalUI.IsShown or the node tree searched by Below. The sweeps go through Screens.All and bring
 * the player home after each screen, so that none is examined on top of the one before it.
 * GlobalUI, World and the managers are shared state, and a changed language is put back before the
 * final assertion.
 */
namespace Nivra.Game.Tests;

/// <summary>The ways in and out of screens, with real ones. The stage is one for the process: these tests run one by one.</summary>
[Collection("stage")]
public sealed class FrameTests
{
    /// <summary>Screens open with something to show: the game's tables, and a player who has a bit of everything.</summary>
    public FrameTests()
    {
        Assets.Open(Assets.Folder());
        Preview.Enter();
    }

    static TopbarUI Bar => GlobalUI.Get<TopbarUI>();

    /// <summary>
    /// One whole press of the key: pending answers are settled first, and the frame afterwards lets
    /// the stage act on it. Tests that count presses rely on one call leading one step back.
    /// </summary>
    static void Escape()
    {
        Sandbox.Settle(); // Nothing leads back while an answer is awaited.
        Keys.Press(Key.Back);
        Stage.Frame(.02);
    }

    [Fact]
    public void TheBackKeyClosesPopupsThenLeavesScreensThenAsksToQuit()
    {
        GlobalUI.Get<ContentsListUI>().Apply();
        // The same screen is put on the way back twice on purpose. It has to count once: after the
        // arena, one press shows the contents list and the next leaves no screen at all.
        GlobalUI.AddSubSceneBack(Bar.CurrentScene!);
        GlobalUI.AddSubSceneBack(Bar.CurrentScene!);
        GlobalUI.Get<ArenaUI>().Apply();
        GlobalUI.Get<CouponPopup>().Apply();
        // A passing message takes no press for itself. The first Escape must reach the question
        // that was opened after it.
        GlobalUI.ShowShortMessage("passes by");
        GlobalUI.ShowOKPupUp("first");
        Escape();
        Assert.False(GlobalUI.IsShown(UI_TYPE.PopupOk));
        Assert.True(GlobalUI.IsShown(UI_TYPE.CouponPopup));
        Escape();
        Assert.Equal(UI_TYPE.ArenaUI, Bar.CurrentScene!.eType);
        Escape();
        Assert.Equal(UI_TYPE.ContentsListUI, Bar.CurrentScene!.eType);
        Assert.True(Bar.CurrentScene.isActiveUI);
        Escape();
        Assert.Null(Bar.CurrentScene);
        // No popup and no screen is left, so this press brings up the question whether to quit.
        Escape();
        Assert.True(GlobalUI.IsShown(UI_TYPE.TopPopupOkCancel));
        GlobalUI.Get<CouponPopup>().Apply(); // comes later, lies beneath
        Escape();
        Assert.Equal((false, true), (GlobalUI.IsShown(UI_TYPE.TopPopupOkCancel), GlobalUI.IsShown(UI_TYPE.CouponPopup)));
    }

    [Fact]
    public void CardsBeingDrawnAndLoadingScreensIgnoreTheBackKey()
    {
        GlobalUI.Get<SummonResultPopup>().Apply([], 0);
        Escape();
        Assert.True(GlobalUI.IsShown(UI_TYPE.SummonResultPopup));
        GlobalUI.CloseUI(UI_TYPE.SummonResultPopup);
        GlobalUI.Get<CouponPopup>().Apply();
        // The loading screen swallows the press, so the popup beneath it stays. The same press
        // closes that popup once the loading screen has gone.
        GlobalUI.ShowUI(UI_TYPE.LoadingUI);
        Escape();
        Assert.True(GlobalUI.IsShown(UI_TYPE.CouponPopup));
        GlobalUI.CloseUI(UI_TYPE.LoadingUI);
        Escape();
        Assert.False(GlobalUI.IsShown(UI_TYPE.CouponPopup));
    }

    /// <summary>
    /// Keeps UI_TYPE and Screens in step. A new type without an entry shows up here as an extra
    /// number, and a listed type that gets its entry has to be taken out. The numbers are sorted,
    /// so keep the list ascending.
    /// </summary>
    [Fact]
    public void OnlyTheScreensThatWereNeverMadeHaveNoLine() => Assert.Equal(
        [-1, 10, 11, 12, 15, 16, 18, 19, 20, 32, 36, 37, 38, 39, 41, 42, 43, 44, 49, 58, 60, 62, 100],
        Enum.GetValues<UI_TYPE>().Where(type => Screens.Find(type) == null).Select(type => (int)type).Order());

    [Fact]
    public void EachRankedModeHasABossWithAPicture() => Assert.All(RankModeTBL.All, stage =>
    {
        // GetBossDetailData takes no stage as an argument, so the manager's CurrentData has to be
        // set before each call.
        RankingStageManager.I.CurrentData = stage;
        var boss = MonsterTBL.GetData(RankingStageManager.I.GetBossDetailData()!.BaseID)!;
        Assert.True(Assets.HasSprite($"img_mon_{boss.EngName}"));
    });

    [Fact]
    public void TheSpinnerTurnsAndHoldsBackTheKey()
    {
        var answers = "";
        GlobalUI.Get<EnergyNoticePopup>().Set(() => answers += "yes", () => answers += "no");
        GlobalUI.ShowUI(UI_TYPE.EnergyNoticePopup);
        GlobalUI.ShowSpinner();
        Escape();
        Assert.Equal("", answers);
        // The frame at the end of Escape has already turned the image, so a rotation of 0 would
        // mean a spinner that stands still.
        Assert.NotEqual(0, Tour.Shown<Image>(GlobalUI.Get<SpinnerUI>()).Last().Node.Rotation);
        GlobalUI.HideSpinner();
        Escape();
        // Once the spinner is hidden, the back key counts as the second answer, "no", and the
        // first one isn't called.
        Assert.Equal("no", answers);
    }

    [Fact]
    public void AnswersComeInTheirOrderAndLastWordsStay()
    {
        List<string> said = [];
        // The second question is opened from within the first one's answer and uses the same
        // popup. Closing the first must not take the second with it, which is why the popup has to
        // be shown still after the tap.
        GlobalUI.ShowOKCancelPupUp("ask", onOk: () => GlobalUI.ShowOKCancelPupUp("ask again", onCancel: () => said.Add("no")));
        // A finger that is still tapping answers nothing.
        Pointer.Tap(Find("PopupOkCancel", Texts.Ok));
        // A tap right after opening is ignored. After .6 seconds the same tap counts.
        Stage.Frame(.6);
        Pointer.Tap(Find("PopupOkCancel", Texts.Ok));
        Assert.True(GlobalUI.IsShown(UI_TYPE.PopupOkCancel));
        Escape();
        Assert.Equal(["no"], said);

        // A final message can't be replaced by a later one: the press answers "maintenance", and
        // "never" doesn't get into the list.
        GlobalUI.ShowOKPupUp("maintenance", () => said.Add("quit"), final: true);
        GlobalUI.ShowOKPupUp("no connection", () => said.Add("never"));
        Escape();
        Assert.Equal(["no", "quit"], said);

        // Searches by the button's text in the current language, below the named screen. First
        // throws if there is no such button, so a missing one fails the test here.
        static Node Find(string screen, int text) =>
            Below(Stage.Find(screen)!).First(node => node.Get<UI_Button>()?.Text == StringTBL.GetData(text));
    }

    [Fact]
    public void BackClosesAnInnerPageAndTheMenuClosesAll()
    {
        // The counter tells an inner page from its screen: hiding the picker leaves it at 0, and
        // leaving the screen raises it to 1.
        var (seats, exits) = (GlobalUI.Get<LevelSynchronizationUI>(), 0);
        Bar.OnEnter();
        seats.Sample();
        seats.SetExitFunc(() => exits++);
        var picker = seats.Node.GetBelow<CardSelectPopup>()!.Node;
        picker.Show();
        Escape();
        Assert.Equal((true, false, 0), (seats.isActiveUI, picker.On, exits));
        picker.Show();
        Pointer.Tap(Bar.ButtonOf(TopbarUI.botMenu.ItemInven));
        // The menu has already led to another screen. Closing the seats again must not bring the
        // exits to 2.
        seats.Close();
        Assert.Equal((UI_TYPE.ItemInventoryUI, false, 1), (Bar.CurrentScene!.eType, picker.On, exits));
    }

    [Fact]
    public void AChestShowsWhatWasInItWhenTheShopCutsItShort()
    {
        var shown = 0;
        GlobalUI.Get<BoxOpenPopup>().Apply(() => shown++);
        Bar.OnShopRuby();
        // Going to the shop ends the chest early, and its callback has to come at once. The 80
        // frames, four seconds, then show that the chest's own course doesn't call it a second
        // time.
        Assert.Equal(1, shown);
        for (var i = 0; i < 80; i++) Stage.Frame(.05);
        Assert.Equal(1, shown);
    }

    [Fact]
    public void NothingFollowsThePlayerToTheTitle()
    {
        // Everything opened below would raise this counter if it were answered. It has to stay 0,
        // since going to the title drops open questions without answering them.
        var answers = 0;
        SceneManager.Init();
        GlobalUI.Get<CreateAccountPopup>().SetExitFunc(() => answers++);
        GlobalUI.Get<CreateAccountPopup>().Apply(CreateAccountType.Create);
        GlobalUI.ShowTopOKCancelPupUp("till", () => answers++, () => answers++);
        new LocalAdverts().Show(_ => answers++);
        GlobalUI.ShowOKPupUp("away", () => SceneManager.ChangeScene("IntroScene"), final: true);
        // Leaving the "away" message runs its callback, which changes the scene while the other
        // windows are still open.
        GlobalUI.Get<PopupOk>().Leave();
        Stage.Frame(.02);
        // A WaitingUI may remain on the canvas. Anything else still switched on has followed the
        // player.
        Assert.DoesNotContain(GlobalUI.Canvas.Children, shown => shown.On && shown.Get<WaitingUI>() == null);
        Assert.Equal((0, true), (answers, GlobalUI.CanBackButton));
    }

    [Fact]
    public void TheMenuMarksTheScreenThatIsOpenHoweverItCame()
    {
        GlobalUI.Get<SummonListUI>().Apply();
        // Button 2 belongs to the screen that was just opened without the menu. Pressing it closes
        // that screen, so the menu must have noticed it; otherwise the press would open it again.
        Bar.OnClick_BotMenu(2);
        Assert.Null(Bar.CurrentScene);
        Bar.OnClick_BotMenu(0);
        Assert.Equal(UI_TYPE.CardInventoryUI, Bar.CurrentScene!.eType);
        Bar.OnShopRuby();
        Assert.Equal(UI_TYPE.ShopPopup, Bar.CurrentScene!.eType);
        // The shop was opened over the card inventory, so one press leads back there and not home.
        Escape();
        Assert.Equal(UI_TYPE.CardInventoryUI, Bar.CurrentScene!.eType);
    }

    /// <summary>
    /// The groups are compared as one string in tree order, so "GoodsGroup BotMenuGroup" also
    /// demands that order. An empty string means that the bar shows no group. The plain node
    /// "Group" is left out of the comparison.
    /// </summary>
    [Theory]
    [InlineData(UI_TYPE.BattleReadyUI, "")]
    [InlineData(UI_TYPE.TradeShopUI, "GoodsGroup")]
    [InlineData(UI_TYPE.ArenaUI, "DefaultGroup")]
    [InlineData(UI_TYPE.SummonListUI, "GoodsGroup BotMenuGroup")]
    [InlineData(UI_TYPE.CardInventoryUI, "DefaultGroup BotMenuGroup")]
    public void TheBarLeavesRoomForTheScreen(UI_TYPE screen, string groups)
    {
        GlobalUI.Get(screen)!.Sample();
        Sandbox.Settle();
        Assert.Equal(groups, string.Join(' ', Below(Bar).Where(node => node.Active && node.Name.EndsWith("Group") && node.Name != "Group").Select(node => node.Name)));
    }

    [Fact]
    public void HoldingACardOfTheTeamShowsHerAndBackLeadsToTheTeam()
    {
        GlobalUI.Get<BattleReadyUI>().Sample();
        Stage.Frame(.02);
        var card = Below(GlobalUI.Get<BattleReadyUI>()).First(node => node.Active && node.Get<DeckInvenCardCell>() != null);
        Pointer.Move(card.Center);
        Pointer.Press();
        // About .9 seconds of holding must not open anything yet. The next .3 bring the total to
        // about 1.2, which is enough. The pointer is released before the new screen is checked, so
        // that the release doesn't undo it.
        for (var time = 0.0; time < .9; time += .05) Stage.Frame(.05);
        Assert.Equal(UI_TYPE.BattleReadyUI, Bar.CurrentScene!.eType);
        for (var time = 0.0; time < .3; time += .05) Stage.Frame(.05);
        Pointer.Release();
        Stage.Frame(.05);
        Assert.Equal(UI_TYPE.PlayerInfoUI, Bar.CurrentScene!.eType);
        Escape();
        Assert.Equal(UI_TYPE.BattleReadyUI, Bar.CurrentScene!.eType);
    }

    /// <summary>
    /// A null screen stands for a mission without a way: MissionMovePage returns false and no
    /// screen is open. In the other cases it returns true and the named screen is current.
    /// </summary>
    [Theory]
    [InlineData(MISSION_TYPE.AIDE_Summon, UI_TYPE.SummonListUI)]
    [InlineData(MISSION_TYPE.NIVRA_Gift, UI_TYPE.CardInventoryUI)]
    [InlineData(MISSION_TYPE.Time_Item_Use_Count, UI_TYPE.ItemInventoryUI)]
    [InlineData(MISSION_TYPE.LAB_LEVEL_UP, UI_TYPE.LabUI)]
    [InlineData(MISSION_TYPE.AD_Play, UI_TYPE.MissionUI)]
    [InlineData(MISSION_TYPE.Level_Synchronization, null)]
    public void MissionsLeadToWhereTheyAreDone(MISSION_TYPE type, UI_TYPE? screen)
    {
        var leads = GlobalUI.MissionMovePage(new MissionData(1, MissionCategory.Daily, type, goal: 1, whom: 0, nameId: 0, rewards: []));
        Assert.Equal((screen != null, screen), (leads, Bar.CurrentScene?.eType));
    }

    /// <summary>Whoever thinks of a new kind of mission adds its way, and the lock of its mode.</summary>
    [Fact]
    public void EveryMissionLeadsSomewhereAndNeverToALockedDoor()
    {
        // Gathers the kinds used in the five mission tables once each, so a kind that is new to a
        // table is tested without a change here.
        MISSION_TYPE[] types = [.. GuideMissionTBL.All.Select(row => row.type)
            .Concat(DailyMissionTBL.All.Select(row => row.type)).Concat(WeeklyMissionTBL.All.Select(row => row.type))
            .Concat(AchievementMissionTBL.All.Select(row => row.type)).Concat(EventMissionTBL.All.Select(row => row.m_Type)).Distinct()];
        // Kinds that are excused from having a way. The check below asks for a way from all others
        // and names those that have none.
        MISSION_TYPE[] everywhere =
        [
            MISSION_TYPE.Daily_Point_Goal, MISSION_TYPE.Weekly_Point_Goal, MISSION_TYPE.Level_Synchronization,
            MISSION_TYPE.Guide_Mission_Clear_Level, MISSION_TYPE.CASH_RECHARGE_POINT, MISSION_TYPE.CASH_RECHARGE_DATE,
            MISSION_TYPE.SPECIFY_EVENT_DUNGEON_PLAY, MISSION_TYPE.SPECIFY_EVENT_DUNGEON_CLEAR, MISSION_TYPE.MISSIONPASS_USER_LEVEL,
            MISSION_TYPE.AFFECTION_EXP_TOTAL,
        ];
        Assert.Equal([], types.Except(everywhere).Where(type => !GlobalUI.IsMissionMovePage(Mission(type))));

        // Only the first normal stage is cleared, so most locks can still be closed. The loop
        // tries the kinds whose content counts as unlocked for such a player.
        StageManager.I.Init();
        StageManager.I.AddStageClearInfo(STAGE_DIFFICULTY_TYPE.NORMAL, StageTBL.GetFirstStageID(), 3, isRewarded: true, isLast: true);
        foreach (var type in types.Where(type => ContentsManager.CheckUnLockContent(type, out _)))
        {
            // Each kind starts from home, so the message looked for below comes from this move. A
            // short message is how a locked door shows itself.
            GlobalUI.GoToHome();
            GlobalUI.MissionMovePage(Mission(type));
            Assert.False(GlobalUI.IsShown(UI_TYPE.ShortMessageUI), $"{type} leads to a locked door");
        }

        static MissionData Mission(MISSION_TYPE type) => new(1, MissionCategory.Daily, type, goal: 1, whom: 0, nameId: 0, rewards: []);
    }

    [Fact]
    public void TheShopOfTheHeroinesShowsRubiesAndItsCoins()
    {
        GlobalUI.Get<TradeShopUI>().Sample();
        Sandbox.Settle();
        Bar.SetGoodsGroup(UI_TYPE.TradeShopUI, TradeShopType.NivraShop);
        PlayerData.I.SetRuby(77);
        Stage.Frame(.02);
        // The label lies two levels below its UI_GoodsInfo, hence Parent twice. Changing the depth
        // of that slot breaks this search, not the amount shown.
        Assert.Contains(Below(Bar), node => node.Active && node.Get<Label>()?.Text == "77" && node.Parent!.Parent!.Get<UI_GoodsInfo>() != null);
        // One sprite is taken from each active slot, the first whose name starts with "item", so
        // frames and backgrounds don't count. The order of the slots matters: rubies come before
        // the coins.
        Assert.Equal(["item_icon_ruby", "item_icon_100009"], Below(Bar).Where(node => node.Active && node.Get<UI_GoodsInfo>() != null)
            .Select(slot => Below(slot).Select(node => node.Get<Image>()?.Sprite).First(name => name?.StartsWith("item") == true)));
    }

    /// <summary>
    /// It takes the last one's place at once, since quick touches would make it flash; after a closed one it comes anew.
    /// </summary>
    [Fact]
    public void TheNextLineStaysForItsFullTime()
    {
        GlobalUI.ShowShortMessage("one");
        var band = GlobalUI.Get<ShortMessageUI>().Node.Children[0];
        Assert.Equal(0, band.Opacity);
        Pass(2.5);
        GlobalUI.ShowShortMessage("two");
        Assert.Equal(1, band.Opacity);
        // Five seconds have passed since "one" but 2.5 since "two". The band must still be there,
        // and be gone .7 seconds later, so a line lasts between 2.5 and 3.2 seconds from its own
        // start.
        Pass(2.5);
        Assert.True(GlobalUI.IsShown(UI_TYPE.ShortMessageUI));
        Pass(.7);
        Assert.False(GlobalUI.IsShown(UI_TYPE.ShortMessageUI));
        GlobalUI.ShowShortMessage("three");
        Pass(1);
        // An explicit close ends the band's course. "four" therefore starts at opacity 0 and fades
        // in, whereas "two" stood at 1 from its first moment.
        GlobalUI.Get<ShortMessageUI>().Close();
        GlobalUI.ShowShortMessage("four");
        Assert.Equal(0, band.Opacity);
        Pass(1);
        Assert.Equal(1, band.Opacity);

        static void Pass(double seconds)
        {
            for (var time = 0.0; time < seconds; time += .05) Stage.Frame(.05);
        }
    }

    [Fact]
    public void RewardsAreGatheredAndTheirLineGoesWithThem()
    {
        var popup = GlobalUI.Get<CommonRewardPopup>();
        // Equal rewards are added up: gold 100 and 50 become one slot of 150. The ruby's 1 is
        // expected before it, although gold was handed in first.
        World.Screens.ShowRewards([new(REWARD_ITEM_TYPE.GOLD, 0, 100), new(REWARD_ITEM_TYPE.RUBY, 0, 1), new(REWARD_ITEM_TYPE.GOLD, 0, 50)], 1, "No. 3");
        Assert.Equal(["1", "150"], Shown());
        Assert.True(Line("No. 3"));
        Escape();
        World.Screens.ShowRewards([.. Enumerable.Range(1, 9).Select(id => new DropItem_Info(REWARD_ITEM_TYPE.ITEM, id, id))], 1);
        // The second call passes no line, so the first one's "No. 3" must not be left over from
        // the reused popup.
        Assert.False(Line("No. 3"));
        Assert.Equal(9, Shown().Count);
        // The list can't be scrolled while its nine rewards are still coming in. Eight frames of
        // .2, or 1.6 seconds, are enough for it to be released.
        Assert.False(popup.Node.GetBelow<ScrollView>()!.Enabled);
        for (var i = 0; i < 8; i++) Stage.Frame(.2);
        Assert.True(popup.Node.GetBelow<ScrollView>()!.Enabled);

        List<string> Shown() => [.. Below(popup).Select(node => node.Get<UI_ItemInfo>()).Where(slot => slot is { Node.Active: true })
            .Select(slot => slot!.Info.nCount.ToString())];
        bool Line(string text) => Below(popup).Any(node => node.Active && node.Get<Label>()?.Text == text);
    }

    [Fact]
    public void ABoxGivesItsContentsOnceHoweverItIsClosed()
    {
        var given = 0;
        GlobalUI.Get<BoxOpenPopup>().Apply(() => given++);
        Escape();
        Stage.Frame(.3);
        // The press alone gives nothing within .3 seconds. The tap and the 3.6 seconds after it
        // finish the opening, and both ways together must give the contents once.
        Assert.Equal(0, given);
        Pointer.Tap(GlobalUI.Get<BoxOpenPopup>());
        for (var i = 0; i < 12; i++) Stage.Frame(.3);
        Assert.Equal(1, given);
    }

    /// <summary>
    /// Goes depth first with a parent before its children and leaves out the starting node. Hidden
    /// nodes are included, so callers filter by Active themselves. First and the joined group names
    /// depend on this order.
    /// </summary>
    static IEnumerable<Node> Below(Node node) => node.Children.SelectMany(child => Below(child).Prepend(child));

    /// <summary>
    /// In each of the four phases of the festival's calendar, one of them on the last night of a year. Korean comes first: no
    /// English screen may have kept its words.
    /// </summary>
    [Theory]
    [InlineData("2026-03-04 12:00", "2026-03-09 00:00")]
    [InlineData("2026-03-06 00:00", "2028-12-31 23:00")]
    public void EveryScreenOpensAndHasItsWords(DateTime inKorean, DateTime inEnglish)
    {
        // Findings are collected here and judged at the end, so one run names the trouble of all
        // screens and not just of the first.
        using var log = new Rules.Tests.Lines();
        Assets.Open(Assets.Folder());
        Visit(0, inKorean);
        Visit(1, inEnglish);
        // The language is shared by the process. It is put back before the assertion, which may
        // throw, so that later tests don't run in English.
        World.Language = 0;
        Assert.True(log.Count == 0, string.Join('\n', log.Distinct()));

        void Visit(int language, DateTime now)
        {
            World.Language = language;
            Preview.Enter(now);
            foreach (var screen in Screens.All)
            {
                var opened = GlobalUI.Get(screen.Type)!;
                opened.Sample();
                // The veils of requests go with any answer.
                if (opened is not WaitingUI) Sandbox.Settle();
                Look(opened);
                GlobalUI.CloseUI(screen.Type);
                GlobalUI.GoToHome();
                Sandbox.Settle();
            }
            // These have no type that GlobalUI could find or close, so they are made here and
            // closed by their own Close.
            foreach (var spare in Screens.Unlisted.Select(screen => screen.Make()))
            {
                spare.Sample();
                Sandbox.Settle();
                Look(spare);
                spare.Close();
            }
        }

        void Look(baseUI screen)
        {
            if (!screen.isActiveUI) log.Add($"{screen} doesn't open");
            log.AddRange(Blemishes.OnShow());
            // Language 0 is Korean, where Korean letters are expected, so the search for them is
            // left out.
            if (World.Language == 0) return;
            // The range holds the composed Korean syllables, so one such letter in a label is
            // enough. The language's own name is allowed, since a choice of languages shows it in
            // its own script.
            log.AddRange(Tour.Shown<Label>().Select(label => label.Text)
                .Where(text => text != "한국어" && text.Any(letter => letter is >= '가' and <= '힣'))
                .Select(text => $"{screen} says \"{text}\" in English"));
        }
    }

    [Fact]
    public void AScreenBeginsAnewWhereverItsListsWereLeft()
    {
        foreach (var screen in Screens.All)
        {
            // ToList fixes the offsets now. Without it they would be read during the comparison,
            // after the views have been moved.
            var begun = Open().Select(view => view.Offset).ToList();
            // Each view is sent away from where it stands: to its end, or to the start if it was
            // at the end already. A list that begins at its end is thus tested too, while one with
            // nothing to scroll stays put.
            foreach (var view in Open()) view.Offset = view.Offset == view.End ? default : view.End;
            Assert.True(begun.SequenceEqual(Open().Select(view => view.Offset)), $"{screen.Type} goes on where it was left");

            List<ScrollView> Open()
            {
                GlobalUI.CloseUI(screen.Type);
                GlobalUI.GoToHome();
                Sandbox.Settle();
                var opened = GlobalUI.Get(screen.Type)!;
                opened.Sample();
                if (opened is not WaitingUI) Sandbox.Settle();
                return [.. Tour.Shown<ScrollView>(opened.Node)];
            }
        }
    }

    /// <summary>Clocks may write a new text once a second: what counts is the least of some frames.</summary>
    [Fact]
    public void AScreenAtRestLeavesNoGarbage()
    {
        List<string> wasteful = [];
        foreach (var screen in Screens.All)
        {
            var opened = GlobalUI.Get(screen.Type)!;
            opened.Sample();
            if (opened is not WaitingUI) Sandbox.Settle();
            // Five seconds let opening animations run out, so that what is measured is the screen
            // at rest.
            for (var i = 0; i < 50; i++) Stage.Frame(.1);
            // One frame without allocation is enough to pass. Nine frames that write a clock's
            // text and one of 0 bytes give a least of 0; a screen that allocates in all ten is
            // noted with its smallest amount.
            if (Enumerable.Range(0, 10).Min(_ => Garbage()) is > 0 and var bytes) wasteful.Add($"{screen.Type}: {bytes}");
            GlobalUI.CloseUI(screen.Type);
            GlobalUI.GoToHome();
            Sandbox.Settle();
        }
        Assert.Equal([], wasteful);

        static long Garbage()
        {
            // Counts this thread's allocations, so work on other threads doesn't disturb the
            // result.
            var before = GC.GetAllocatedBytesForCurrentThread();
            Stage.Frame(.02);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void EveryRewardHasRoomForItsName(int language)
    {
        World.Language = language;
        var row = new EquipCell().At(Place.At(0, 0, 576, 128));
        Stage.Scene.Add(row);
        // Items are shown with a count of 9999 so that the number takes up much room beside the
        // name.
        DropItem_Info[] rewards =
        [
            .. ItemTBL.All.Select(item => new DropItem_Info(REWARD_ITEM_TYPE.ITEM, item.ReferenceID, 9999)),
            .. CharacterTBL.GetAlbumList().Select(card => new DropItem_Info(REWARD_ITEM_TYPE.CARD, card.ReferenceID, 1)),
            .. AideTBL.All.Select(aide => new DropItem_Info(REWARD_ITEM_TYPE.AIDE, aide.ReferenceID, 1)),
            .. SkinTBL.All.Select(skin => new DropItem_Info(REWARD_ITEM_TYPE.NIVRA_COSTUME, skin.ReferenceID, 1)),
        ];
        HashSet<string> cramped = [];
        foreach (var reward in rewards)
        {
            ItemTips.Show(row, reward, held: true);
            // Equipment has a second place where its name must fit, the row of the equipment list,
            // so it is shown there as well before the labels are examined.
            if (ItemEquipTBL.GetData(reward.nID) != null)
                row.Show(new(new ItemData(1, reward.nID, 1), InventoryManager.I.Invenlist[0]));
            cramped.UnionWith(Tour.Shown<Label>().Where(label => label.Overruns).Select(label => label.Text));
        }
        World.Language = 0;
        Assert.True(cramped.Count == 0, string.Join('\n', cramped));
    }

    /// <summary>L for a lit star, o for an unlit one, D for one of the second kind.</summary>
    [Theory]
    [InlineData(0, 0, "", "")]
    [InlineData(3, 5, "LLLoo", "")]
    [InlineData(6, 6, "LLLLLL", "")]
    [InlineData(7, 7, "D", "star_small_on_2_bg")]
    [InlineData(9, 9, "DDD", "star_small_on_2_bg")]
    [InlineData(12, 12, "", "star_small_on_3_max")]
    public void AGradeIsARowOfStars(int star, int most, string row, string behind)
    {
        var info = new UI_StarInfo(20);
        Stage.Scene.Add(info);
        info.SetStar(star, most);
        // OfType drops the nodes that have no image or no sprite, so what remains is the names of
        // the visible sprites in tree order.
        var shown = Below(info).Where(node => node.Active).Select(node => node.Get<Image>()?.Sprite).OfType<string>().ToList();
        Assert.Equal(behind, string.Concat(shown.Where(sprite => sprite is "star_small_on_2_bg" or "star_small_on_3_max")));
        // Sprites that aren't stars turn into empty text. Three lit and two unlit ones give
        // "LLLoo"; a grade of 9 gives "DDD", with its background checked separately above.
        Assert.Equal(row, string.Concat(shown.Select(sprite => sprite switch { "star_small_on_1" => "L", "star_big_off" => "o", "star_small_on_2" => "D", _ => "" })));
    }

    /// <summary>
    /// The size is 200 by 100, and the result lies half of it away from the point: -340 becomes
    /// -240 and 340 becomes 240, -620 becomes -570. A coordinate of 0 is treated like a positive
    /// one and gives -100 and -50.
    /// </summary>
    [Theory]
    [InlineData(0, 0, -100, -50)]
    [InlineData(-340, 0, -240, -50)]
    [InlineData(-340, -620, -240, -570)]
    [InlineData(340, -620, 240, -570)]
    public void ATipStandsBesideThePointInsideTheCanvas(float x, float y, float atX, float atY) =>
        Assert.Equal(new Vector2(atX, atY), ToolTipUI.Beside(new(x, y), new(200, 100)));
}
