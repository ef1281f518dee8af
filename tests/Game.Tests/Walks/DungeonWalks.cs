/*
 * Walks through the dungeons, the training, the strategy, the hunt and the towers as a player
 * would, by the words on the buttons. A test first puts the account into the state it needs with
 * Change, then enters a mode, fights or clears, and lets hours, days or weeks go by at awkward
 * moments, such as during the preparation or an advert. What it expects is read both from the
 * screen and from the modes' managers, which are shared through their static I. Teams are put
 * together, battles fought and time moved by helpers that the tests have in common.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>The modes behind the hub: there and back, to the end of the day's plays and into the next day.</summary>
public sealed class DungeonWalks : ModeWalk
{
    /// <summary>
    /// Looked up anew at each use, so that it shows what the manager holds at that moment, also
    /// after a midnight.
    /// </summary>
    static AttDungeonClearInfo Fire => AttributeDungeonManager.I.ClearInfoList[PROPERTY.FIRE];
    static StrategyManager Strategy => StrategyManager.I;

    /// <summary>
    /// Uses up three plays of one day: the fight on floor 4, a first instant clear, and a second
    /// one that an advert makes possible. The counter reads 1 of 2 after the fight and 1 of 3 after
    /// the advert, so the advert adds a play and spends none. On the next day fire is closed and
    /// its count is back at 0, while water is open.
    /// </summary>
    [Fact]
    public void ADungeonIsFoughtClearedAndUsedUpAndClosesAtMidnight()
    {
        Enter(Texts.Dungeons);
        Tap("buttons/help");
        Touch(GlobalUI.Get<ContentsGuidePopup>().Node);
        Assert.False(GlobalUI.IsShown(UI_TYPE.ContentsGuidePopup), "A touch leaves the guide open");
        Tap(Say(Texts.Floor, 5));
        Read(Texts.ClearTheOneBefore);

        // Back from the preparation finds the floor that was chosen.
        Tap(Say(Texts.Floor, 2));
        Tap(Texts.SetOut);
        Back();
        See(Say(Texts.ClearOption, 2));
        // Floor 2 can't be cleared at once as long as the option for the level before is off; it
        // is switched on further down, for floor 4.
        Assert.False(CanTap(Texts.ClearNow));

        Tap(Say(Texts.Floor, 4));
        Tap(Texts.SetOut);
        Fight(Texts.GoBack);
        Read(Say(Texts.PlaysLeft, 1, 2));
        Tap(Texts.ClearTheLevelBefore);
        See(Say(Texts.ClearOption, 4));
        // The choice is stored as the text "True", the form in which other tests here put it in
        // beforehand.
        Assert.Equal("True", World.Settings.Get("ATT_DUNGEON_OPTION", ""));
        Tap(Texts.ClearNow);
        Tap(Texts.GoBack);

        Assert.True(ShowsAdvert);
        Tap(Texts.SetOut);
        WatchAdvert();
        Read(Say(Texts.PlaysLeft, 1, 3));
        var box = Tour.Shown<Toggle>(Tour.Shown<QuickClear>().Single()).Single();
        Assert.Same(box, Pointer.At(box.Node.Center with { Y = box.Node.CanvasBounds.Y + 1 })); // the button below spends a play
        Tap(Texts.ClearNow);
        Tap(Texts.GoBack);
        Assert.Equal((3, false, false), (Fire.playCount, CanTap(Texts.SetOut), CanTap(Texts.ClearNow)));

        PassMidnight();
        Read(Texts.ClosedToday);
        Assert.Equal((0, false, PROPERTY.NONE), (Fire.playCount, CanTap(Texts.SetOut), AttributeDungeonManager.I.bakupProperty));
        Tap(Icons.Element(PROPERTY.WATER));
        See(Texts.SetOut);
    }

    /// <summary>
    /// Two plays are already used, so clearing at once leads to an advert. Midnight passes before
    /// the advert is over, and the clear must not be counted on the new day: the count is 0, not 1.
    /// </summary>
    [Fact]
    public void AnAdvertForAClearThatOutlastsTheDayCostsNothingOfTheNext()
    {
        // Set before the screen is entered, so that floor 2 can be cleared without having been
        // won.
        World.Settings.Set("ATT_DUNGEON_OPTION", "True");
        Change(account => account.Get<Uses>()[Use.FireDungeon] = 2);
        Enter(Texts.Dungeons);
        Tap(Say(Texts.Floor, 2));
        Tap(Texts.ClearNow);
        PassMidnight();
        WatchAdvert();
        Tap(Texts.GoBack);
        Assert.Equal(0, Fire.playCount);
    }

    /// <summary>
    /// Begins without any result, so training can't be done quickly and the stored option is
    /// switched off on entering. The fight gives a score and a better rank. A quick clear and
    /// another one behind an advert then use up the day, and the next day begins with gold chosen
    /// again instead of seeds.
    /// </summary>
    [Fact]
    public void TrainingRanksTheBestResultAndPaysItAgainUntilTheDayIsUsedUp()
    {
        World.Settings.Set("TRAINING_OPTION", "True");
        Change(account => account.Get<Modes>().Training = 0);
        Enter(Texts.Training);
        Assert.Equal("false", World.Settings.Get("TRAINING_OPTION", ""));
        Assert.False(CanTap(Texts.QuickTraining));
        var (training, before) = (TrainingManager.I, TrainingManager.I.newRank);

        // A card's own screen has other currencies in the bar.
        Tap(Texts.Seeds);
        Tap(Texts.SetOut);
        Touch(Tour.Shown<TeamSlot>().First(), seconds: 1.2);
        See(UI_TYPE.PlayerInfoUI);
        GlobalUI.Get<TopbarUI>().SetGoodsGroup(UI_TYPE.PlayerInfoUI, InfoMenu.Equip);
        Back();
        Back();
        // The card's screen has put its own currencies into the bar; after two steps back the
        // three of the training must be there again.
        Assert.Equal(3, Tour.Shown<UI_GoodsInfo>().Count());

        Tap(Texts.SetOut);
        Fight(Texts.GoBack);
        // A better rank is a smaller number. The range needs a rank of at least 2 to start from,
        // or it would be empty.
        Assert.InRange(training.newRank, 1, before - 1);
        // The score is the damage noted in the last round for the one fighter who isn't the
        // player's.
        Assert.Equal(BattleSimulator.I.RoundRecordList[^1].battleStatsRecordList.Single(card => !card.m_bMyPlayer).m_TotalDamage,
            training.maxScore);
        Read(Say(Texts.Rank, training.newRank));
        Tap(Texts.RewardGuide);
        Read(Say(Texts.LevelReached, TrainingTBL.LevelOf(training.maxScore)));
        Back();

        var seeds = ItemInvenManager.I.GetItemCount(100002);
        Tap(Texts.QuickTraining);
        Tap(Texts.ClearNow);
        Tap(Texts.GoBack);
        Assert.True(ItemInvenManager.I.GetItemCount(100002) > seeds);
        // The music is turned down for the fanfare and has to be back at its full share by now,
        // before the next result is asked for.
        Linger(1.5);
        Assert.True(Sounds.MusicShare == 1, "The fanfare outlasts the result");
        Tap(Texts.ClearNow);
        WatchAdvert();
        Tap(Texts.GoBack);
        Assert.False(CanTap(Texts.SetOut) || CanTap(Texts.ClearNow));

        PassMidnight();
        See(Texts.ClearNow);
        Assert.Equal(TRAINING_REWARD_TYPE.GOLD, training.rewardType);
    }

    /// <summary>
    /// With a best result of 60,000, a training that reaches only 100 must still pay what the
    /// screen has promised for the best.
    /// </summary>
    [Fact]
    public void AWeakTrainingPaysWhatTheBestHasPromised()
    {
        Change(account => account.Get<Modes>().Training = 60_000);
        Enter(Texts.Training);
        // Turned into a list at once, so that it keeps what the screen showed before the request.
        var promised = Tour.Shown<UI_ItemInfo>(GlobalUI.Get<TrainingUI>())
            .Select(slot => (slot.Info.nID, slot.Info.nCount)).ToList();
        Assert.True(Ask(done => NetManager.TrainingCenterClear(TrainingManager.I.rewardType, 100, done)));
        Assert.Equal(promised, TrainingManager.I.ClearResultTraining.Select(reward => (reward.nID, reward.nCount)));
        Ask(NetManager.TrainingCenterInfo);
    }

    /// <summary>
    /// Midnight sets the chosen reward back to gold. Here it passes between the tap and the end of
    /// the advert, and the seeds that were chosen before must be paid all the same.
    /// </summary>
    [Fact]
    public void TrainingForAnAdvertThatOutlastsTheDayPaysWhatWasChosen()
    {
        Change(account => account.Get<Uses>()[Use.Training] = 2);
        Enter(Texts.Training);
        Tap(Texts.Seeds);
        Tap(Texts.QuickTraining);
        var seeds = ItemInvenManager.I.GetItemCount(100002);
        Tap(Texts.ClearNow);
        PassMidnight();
        WatchAdvert();
        Tap(Texts.GoBack);
        Assert.True(ItemInvenManager.I.GetItemCount(100002) > seeds);
    }

    /// <summary>
    /// Takes the day's reward, wins a level after midnight and finds a reward waiting again. At the
    /// week's end the rank that was held is paid; after that, the new season gives no daily reward
    /// until a level has been won in it.
    /// </summary>
    [Fact]
    public void StrategyPaysEachDayAndAtTheSeasonsEndForTheRankThatWasHeld()
    {
        Enter(Texts.Strategy);
        Tap(Texts.Take);
        Assert.NotEmpty(TakeRewards());
        Assert.False(Strategy.IsDayReward());
        Tap("+10");

        // Midnight in the preparation leaves the chosen level alone.
        Tap(Texts.SetOut);
        PassMidnight();
        Tap(Texts.AutoTeam);
        Fight(Texts.GoBack);
        // Level 20 shows that the choice made with "+10" has outlived midnight. The day's reward,
        // false after it was taken, is there again.
        Assert.Equal((20, true), (Strategy.newLevel, Strategy.IsDayReward()));
        var rank = Strategy.newRank;

        Tap(Texts.Ranking);
        // Ranks count from 1 and the list from 0, so rank 3 stands at index 2.
        Assert.Equal(PlayerData.I.UserIndex, Strategy.rankList[rank - 1].userId);
        Tap(Texts.PastSeasons);
        Back();
        Tap(Texts.Ranking);
        Read(PlayerData.I.UserID);
        Assert.Equal(Strategy.rankList.Count, Tour.Shown<IListOf<RankLine>>().Single().Items.Count);
        Back();

        PassWeek();
        Read(Say(113078, rank));
        // The amount is taken from the table's row for the rank noted before the week ended, not
        // from the rank he has now.
        Assert.Equal(StrategyRankRewardTBL.GerDataList().RowOfRank(rank)!.RewardCount[0], TakeRewards()[0].nCount);
        Tap(Texts.Take);
        Read(Texts.WinALevelFirst);

        // A win below last season's record counts.
        Hold("-10", 1.5);
        Tap(Texts.SetOut);
        Fight(Texts.GoBack);
        // Holding "-10" has brought the choice down to the table's first level, and the new season
        // takes that as his result.
        Assert.Equal(StrategyDayRewardTBL.GerDataList()[0].Level, Strategy.newLevel);
        Assert.True(Strategy.IsDayReward());
    }

    /// <summary>
    /// The season ends while the game is closed. He held the table's highest level, so he is told
    /// of rank 1 at his next visit, and his name stays with that season after a second one has
    /// ended.
    /// </summary>
    [Fact]
    public void ASeasonThatEndedWhileHeWasAwayNamesTheRankItPays()
    {
        var best = StrategyDayRewardTBL.GerDataList()[^1].Level;
        Change(account => account.Get<Modes>().Strategy.Level = best);
        // One minute into the new week, so that the restart falls clearly behind the season's end.
        Clock.Pass(Day.WeekSecondsLeft + 60);
        Restart();
        GoHome();
        Enter(Texts.Strategy);
        Read(Say(113078, 1));
        TakeRewards();

        // Who was first stays the winner of his season, also when another one has passed.
        Tap("+10");
        Tap(Texts.SetOut);
        Tap(Texts.AutoTeam);
        Fight(Texts.GoBack);
        PassWeek();
        TakeRewards();
        Tap(Texts.Ranking);
        Tap(Texts.PastSeasons);
        // Two seasons have ended by now, and the one he led is at index 1.
        Assert.Equal((PlayerData.I.UserID, best), (Strategy.seasonRankList[1].name, Strategy.seasonRankList[1].clearLevel));
        Back();

        // At once, after 0.4 and 0.8 seconds, then about ten times a second.
        var before = Strategy.set_Level;
        Hold("+1", 1.18);
        // By 0.8 seconds there are three steps, and up to 1.18 about three more, which makes 6.
        // The range allows for a step or two fewer when frames fall badly.
        Assert.InRange(Strategy.set_Level - before, 4, 6);
    }

    /// <summary>
    /// Only one play is left at the start, so going on after the first win needs an advert, and so
    /// does the one after that. Midnight brings the plays back but leaves the level alone; only the
    /// week's end takes the hunt from level 5 down to 3.
    /// </summary>
    [Fact]
    public void TheHuntGoesOnBehindAdvertsAndFallsBackWithTheWeek()
    {
        Change(account => account.Get<Uses>()[Use.Subjugation] = SubjugationManager.ToDayMaxPlayCount - 1);
        var hunt = SubjugationManager.I;
        Enter(Texts.Hunt);
        Tap(Texts.SetOut);
        Pass(TimeSpan.FromHours(2));
        Back();
        // Worked out after the two hours have gone by, so a time that the screen has kept from
        // before would not match.
        Read(UIUtil.GetTimeMin(Day.WeekSecondsLeft));

        Tap(Texts.SetOut);
        Tap(Texts.AutoTeam);
        Fight();
        Tap(Texts.Next);
        WatchAdvert();
        Scene(nameof(MainScene));
        Read("LEVEL 4");
        FillTeams(SubjugationTBL.GetData(4)!.MaxSetCount);
        Fight(Texts.GoBack);

        Read(Say(Texts.HuntLevel, 5));
        Tap(Texts.SetOut);
        WatchAdvert();
        See(UI_TYPE.BattleReadyUI);
        PassMidnight();
        Back();
        Read($"{SubjugationManager.ToDayMaxPlayCount}/{SubjugationManager.ToDayMaxPlayCount}");
        Read(Say(Texts.FallsBackTo, Say(Texts.HuntLevel, 3)));
        PassWeek();
        Read(Say(Texts.HuntLevel, 3));
        // The index stands one below the level on the screen: 2 for level 3.
        Assert.Equal(2, hunt.m_LastIndex);
    }

    /// <summary>The first team is full: "Auto team" would change nothing there.</summary>
    [Theory]
    [InlineData(Texts.Journey, Texts.TryAgain)]
    [InlineData(Texts.Strategy, Texts.TryAgain)]
    [InlineData(Texts.Hunt, Texts.GoBack)]
    public void WhoLosesWithRoomInHisSecondTeamIsToldToFillThatOne(int mode, int again)
    {
        // Heroines of level 1 lose each of these battles, so that there is advice to read.
        SetLevels(1);
        if (mode == Texts.Journey)
        {
            Tap(mode);
            Tap(Texts.DifficultyNormal);
        }
        else Enter(mode);
        if (mode == Texts.Strategy) Tap("+10");
        Tap(Texts.SetOut);
        // The second team is the one on the screen after this, so the touch on a slot makes room
        // there and leaves the first team full.
        FillTeams(2);
        Touch(Tour.Shown<TeamSlot>().First());
        Lose();
        var advice = Say(Texts.FillLaterTeam, 2, Say(Texts.AutoTeam));
        Read(advice);

        PrepareAgain();
        NextTeam();
        Tap(Texts.AutoTeam);
        Lose();
        Assert.False(CanRead(advice));

        // Nothing has changed but the team that he looked at last: he reads something else.
        var heard = GameOption.LastAdvice[^12..];
        PrepareAgain();
        Lose();
        // Compares only the last twelve characters of the earlier advice, so a repeated hint is
        // found even behind a different beginning.
        Assert.DoesNotContain(heard, GameOption.LastAdvice);

        void Lose()
        {
            Tap(Texts.SetOut);
            SkipBattle();
        }

        // Waits for the result to finish and closes the offer that may lie over it. After a hunt
        // the way back ends at the mode's own screen, which takes one more tap to reach the
        // preparation.
        void PrepareAgain()
        {
            Linger(4);
            if (GlobalUI.IsShown(UI_TYPE.FirstBuyBenefitPopup)) Back();
            Leave(again);
            if (mode == Texts.Hunt) Tap(Texts.SetOut);
        }
    }

    /// <summary>
    /// With star and level at 0, nobody of the wind element counts as his. Setting out for the wind
    /// tower must then name the element in a popup; its word is found by adding the element's
    /// number to Texts.ElementBefore.
    /// </summary>
    [Fact]
    public void WhoHasNobodyOfATowersElementReadsWhyNobodyCanClimb()
    {
        Change(account =>
        {
            foreach (var (id, heroine) in account.Get<Cards>().Heroines)
                if (CharacterTBL.GetData(id)!.Property == PROPERTY.WIND) heroine.Star = heroine.Level = 0;
        });
        GlobalUI.Get<BattleReadyUI>().ApplyFromTower(TowerStageTBL.GetSubTowerStageList(TOWER_TYPE.WIND_TOWER)[0], "", "");
        Tap(Texts.SetOut);
        Assert.Equal(Kit.Say(Texts.OnlyOfElement, Kit.Say(Texts.ElementBefore + (int)PROPERTY.WIND)), Popup);
    }

    /// <summary>
    /// Looking through an element that nobody has shows an empty list, and an empty team can't set
    /// out. "Auto team" must nevertheless find heroines of other elements while that choice is
    /// still on.
    /// </summary>
    [Fact]
    public void WhoLooksAtAnElementWithoutAnybodyStillGetsATeam()
    {
        Change(account =>
        {
            foreach (var (id, heroine) in account.Get<Cards>().Heroines)
                if (CharacterTBL.GetData(id)!.Property == PROPERTY.WIND) heroine.Star = heroine.Level = 0;
        });
        DeckManager.I.ChangeDeck(DeckManager.I.CURRENT_DECK_INDEX, []);
        Enter(Texts.Training);
        Tap(Texts.SetOut);
        Tap(Icons.Element(PROPERTY.WIND));
        Read(Texts.NobodyFits);
        Tap(Texts.SetOut);
        Assert.Equal(Kit.Say(Texts.EmptyTeam), Popup);
        Tap(Texts.Ok);
        Tap(Texts.AutoTeam);
        Tap(Texts.SetOut);
        Scene("BattleScene");
    }

    /// <summary>
    /// On the first day fire is closed and wind open. The first "Set out" leads to the preparation,
    /// and the second is refused for want of a team. Two floors are then won with wind heroines
    /// alone, before midnight closes this tower too. The basic tower has no way on once its last
    /// floor is noted as reached.
    /// </summary>
    [Fact]
    public void TowersOpenOnTheirDaysTakeTheirElementAndEndAtTheTop()
    {
        var floors = TowerStageTBL.GetSubTowerStageList(TOWER_TYPE.WIND_TOWER);
        Enter(Texts.Tower);
        Tap(TowerTypeTBL.GetTypeName(TOWER_TYPE.FIRE_TOWER));
        Read(Texts.ClosedToday);
        Tap(TowerTypeTBL.GetTypeName(TOWER_TYPE.WIND_TOWER));
        Tap(Texts.SetOut);
        Tap(Texts.SetOut);
        Read(Texts.EmptyTeam);
        Tap(Texts.Ok);
        Tap(Texts.AutoTeam);
        Fight(Texts.Next);
        Assert.Equal([PROPERTY.WIND], DeckManager.I.GetCurrentDeckCardList().Select(card => card.BaseData.Property).Distinct());
        Fight(Texts.GoBack);
        // Two fights were won, so the last floor is the second in the list, at index 1.
        Assert.Equal(floors[1].ReferenceID, TowerManager.I.GetLastStageID(TOWER_TYPE.WIND_TOWER));

        PassMidnight();
        Tap(Texts.SetOut);
        Read(Texts.ClosedToday);
        Assert.False(GlobalUI.IsShown(UI_TYPE.BattleReadyUI));

        var top = TowerManager.GetLastStageData(TOWER_TYPE.BASIC_TOWER)!;
        Change(account => account.Get<Campaign>().Floors[TOWER_TYPE.BASIC_TOWER] = top.ReferenceID);
        GlobalUI.Get<InfinityTowerStepListUI>().Apply(TOWER_TYPE.BASIC_TOWER);
        Read(Texts.TowerClimbed);
        Assert.False(CanTap(Texts.SetOut));
    }

    /// <summary>
    /// He prepares on an open day and sets out on the next, when the doors are closed. The refusal
    /// has to come in the preparation and leave him there. The dungeons are entered a day after the
    /// tower, as the first round has moved the clock.
    /// </summary>
    [Fact]
    public void WhoSetsOutADayLateReadsThatTheDoorsAreClosed()
    {
        Enter(Texts.Tower);
        Tap(TowerTypeTBL.GetTypeName(TOWER_TYPE.WIND_TOWER));
        SetOutTomorrow();
        Enter(Texts.Dungeons);
        SetOutTomorrow();

        void SetOutTomorrow()
        {
            Tap(Texts.SetOut);
            Tap(Texts.AutoTeam);
            Pass(TimeSpan.FromDays(1));
            Tap(Texts.SetOut);
            Read(Texts.ClosedToday);
            Assert.True(GlobalUI.IsShown(UI_TYPE.BattleReadyUI));
            GoHome();
        }
    }

    /// <summary>
    /// Takes the account back to just before the stage that opens the hunt. The lock must name that
    /// stage, and winning it must open the entry without a restart.
    /// </summary>
    [Fact]
    public void ALockedEntryNamesItsStageAndOpensWithIt()
    {
        var opener = ContentsManager.GetStageReferenceData(CONTENT_OPEN_STAGE_TYPE.SUBJUGATION)!;
        Change(account =>
        {
            var way = account.Get<Campaign>().Normal;
            // Keeps only stages numbered below the opener, which makes the opener the next one to
            // fight; Reached is read after this cut.
            way.Stars = way.Stars.Where(won => won.Key < opener.ReferenceID).ToDictionary();
            way.Last = way.Reached;
        });
        Tap(Texts.Adventure);
        Tap("marks/lock");
        Read(Say(Texts.ModeLocked, StageManager.CovertTitle(opener)));
        Assert.False(CanRead(Texts.ForCostumes), "The lock lies on words");

        // Left while only its picture was shown, the hub has its buttons again.
        Tap(Texts.Look);
        Back();
        GlobalUI.Get<TopbarUI>().OnClick_BotMenu((int)TopbarUI.botMenu.Contents);
        See(Texts.Tower);

        GoHome();
        Tap(Texts.Journey);
        Tap(Texts.SetOut);
        Fight(Texts.Lobby);
        GoHome();
        Enter(Texts.Hunt);
        See(UI_TYPE.SubjugationUI);
    }
}
