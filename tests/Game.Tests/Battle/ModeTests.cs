/*
 * Taps its way from the lobby into battles and back, and checks where each one lands. The battle
 * tests call Prepare, directly or through Fight, for an account with open modes and enough
 * heroines; Visit then runs a walk, a sequence of taps and waits, by stepping the stage. Fight
 * ends on the result screen, and further walks go on from there. The last test wins its stages and
 * opens the map directly instead.
 */
using Serilog;

namespace Nivra.Game.Tests;

/// <summary>From the lobby through each mode into its battle and back, by what a player taps.</summary>
[Collection("stage")]
public sealed class ModeTests : IDisposable
{
    readonly Player player = new();

    /// <summary>
    /// Visit disposes of its logger while Log.Logger still refers to it, so the silent one is put
    /// back before the player goes.
    /// </summary>
    public void Dispose()
    {
        Log.Logger = Serilog.Core.Logger.None;
        player.Dispose();
    }

    /// <summary>The event that is always there, and the names of its parts.</summary>
    const string Festival = "event_banner_2001";
    const int FestivalDungeon = 117003, FestivalRoad = 117007;

    /// <summary>
    /// Taps from the lobby to the screen where SetOut is tapped first. A mode without a case of its
    /// own takes the festival road; Fight then compares m_GameMode, so a mode that does not belong
    /// there fails.
    /// </summary>
    static Words[] WayTo(eGameMode mode) => mode switch
    {
        eGameMode.Stage => [Texts.Journey, Texts.DifficultyNormal],
        eGameMode.Tower => [Texts.Adventure, Texts.Tower, Texts.Tower],
        eGameMode.AttributeDungeon => [Texts.Adventure, Texts.Dungeons],
        eGameMode.TrainingCenter => [Texts.Adventure, Texts.Training],
        eGameMode.Strategy => [Texts.Adventure, Texts.Strategy],
        eGameMode.Subjugation => [Texts.Adventure, Texts.Hunt],
        eGameMode.EventDungeon => [Festival, FestivalDungeon],
        _ => [Festival, FestivalRoad],
    };

    /// <param name="lands">The screen that the button of the result leads to; none is the plain lobby.</param>
    [Theory]
    [InlineData(eGameMode.Stage, true, Texts.Next, UI_TYPE.BattleReadyUI)]
    [InlineData(eGameMode.Stage, false, Texts.TryAgain, UI_TYPE.BattleReadyUI)]
    [InlineData(eGameMode.Stage, false, Texts.ToMap, UI_TYPE.MainStageUI)]
    [InlineData(eGameMode.Tower, true, Texts.Next, UI_TYPE.BattleReadyUI)]
    [InlineData(eGameMode.Tower, true, Texts.GoBack, UI_TYPE.InfinityTowerStepListUI)]
    [InlineData(eGameMode.Tower, false, Texts.TryAgain, UI_TYPE.BattleReadyUI)]
    [InlineData(eGameMode.AttributeDungeon, true, Texts.GoBack, UI_TYPE.AttributeDungeonListUI)]
    [InlineData(eGameMode.AttributeDungeon, false, Texts.GrowStronger, UI_TYPE.CardInventoryUI)]
    [InlineData(eGameMode.TrainingCenter, true, Texts.GoBack, UI_TYPE.TrainingUI)]
    [InlineData(eGameMode.Strategy, true, Texts.GoBack, UI_TYPE.StrategyUI)]
    [InlineData(eGameMode.Strategy, false, Texts.TryAgain, UI_TYPE.BattleReadyUI)]
    [InlineData(eGameMode.Subjugation, true, Texts.Next, UI_TYPE.BattleReadyUI)]
    [InlineData(eGameMode.Subjugation, false, Texts.GoBack, UI_TYPE.SubjugationUI)]
    [InlineData(eGameMode.EventDungeon, true, Texts.GoBack, UI_TYPE.EventDungeonUI)]
    [InlineData(eGameMode.EventDungeon, false, Texts.Lobby, null)]
    [InlineData(eGameMode.EventStage, true, Texts.GoBack, UI_TYPE.EventStageUI)]
    [InlineData(eGameMode.EventStage, false, Texts.GoBack, UI_TYPE.EventStageUI)]
    public void LeadsIntoItsBattleAndOutAgain(eGameMode mode, bool wins, int button, UI_TYPE? lands)
    {
        Fight(mode, wins);
        // The way to a stage taps DifficultyNormal and must leave the difficulty on HARD; the
        // other ways must not end on it.
        Assert.Equal(mode == eGameMode.Stage, StageManager.I.m_DiffcultyType == STAGE_DIFFICULTY_TYPE.HARD);
        Assert.Equal(wins, All<RewardCell>(GlobalUI.Get<GameEndUI>()).Any());
        Visit(Leave);
        Assert.Equal(lands, GlobalUI.Get<TopbarUI>().CurrentScene?.eType);
        // A won event stage must have at least one star and a lost one none. Other modes are left
        // out, since the stage is read from the event's own m_StageReferenceData.
        if (mode == eGameMode.EventStage) Assert.Equal(wins, EventManager.I.GetStageStar(EventManager.I.m_StageReferenceData!.ReferenceID) > 0);

        IEnumerable<Wait> Leave(Tour player)
        {
            yield return player.Tap(button);
            yield return player.Scene("MainScene");
        }
    }

    /// <summary>The back key skips the story; it still ends on the event's road, which pays for it.</summary>
    [Fact]
    public void AnEventsStoryLeadsBackToItsRoad()
    {
        Fight(eGameMode.EventStage, wins: true);
        var story = StoryEventTBL.FindTypeValue(EventManager.I.m_StageReferenceData!.ReferenceID)!;
        Visit(Watch);
        Assert.True(GlobalUI.IsShown(UI_TYPE.EventStageUI));
        Assert.Contains(story.ReferenceID, PlayerData.I.RewardStoryList);

        static IEnumerable<Wait> Watch(Tour player)
        {
            yield return player.Tap(Texts.WatchStory);
            // One press each half second for as long as the battle scene stays; if it stayed for
            // good, Visit's frame limit would end the test.
            while (SceneManager.scene == SCENE.BattleScene)
            {
                yield return Wait.For(.5);
                GlobalUI.OnBackButton();
            }
            yield return player.Scene("MainScene");
        }
    }

    /// <summary>Up to the result. Who shall lose goes with one heroine who is no match for anybody.</summary>
    void Fight(eGameMode mode, bool wins)
    {
        Prepare();
        GameOption.ViewTodayNotice(TODAY_TYPE.FIRST_BUY);
        // Set before the weakest is picked, so that ATK is compared at the levels that are fought
        // with.
        foreach (var card in InventoryManager.I.GetBattleCardList()) card.SetLevel(wins ? 150 : 1);
        var weakest = InventoryManager.I.GetBattleCardList().MinBy(card => card.GetStat(STAT_TYPE.ATK));
        // Three decks get the lone heroine and five empty places. Winners replace her later by
        // tapping AutoTeam.
        foreach (var deck in (DECK_INDEX[])[DECK_INDEX.E_NORMAL_1, DECK_INDEX.E_HARD_STAGE_1, DECK_INDEX.E_STRATEGY_1])
            DeckManager.I.ChangeDeck(deck, [weakest, null, null, null, null, null]);
        Visit(Walk);
        Assert.Equal(mode, SceneManager.m_GameMode);
        Assert.Equal(wins, All<Label>(GlobalUI.Get<GameEndUI>()).Any(label => label.Text == StringTBL.GetData(Texts.Victory)));

        IEnumerable<Wait> Walk(Tour player)
        {
            foreach (var text in WayTo(mode)) yield return player.Tap(text);
            yield return player.Tap(Texts.SetOut);
            // Two teams are filled for a hunt, this one and the one after the arrow, even when it
            // shall be lost; level 1 alone then has to bring the defeat.
            if (mode == eGameMode.Subjugation)
            {
                yield return player.Tap(Texts.AutoTeam);
                yield return player.Tap("buttons/arrow_right");
            }
            if (wins || mode == eGameMode.Subjugation) yield return player.Tap(Texts.AutoTeam);
            yield return player.Tap(Texts.SetOut);
            yield return player.Scene("BattleScene");
            yield return Stage.Persistent.Run(SkipToTheResult());
        }
    }

    /// <summary>
    /// One Skip ends one round, so it is repeated until the result shows. A scene without a
    /// BattleManager is just waited out, and a result already shown ends this at once.
    /// </summary>
    static IEnumerable<Wait> SkipToTheResult()
    {
        while (!GlobalUI.IsShown(UI_TYPE.GameEndUI))
        {
            Stage.Scene.GetBelow<BattleManager>()?.Skip();
            yield return Wait.For(.5);
        }
    }

    static IEnumerable<T> All<T>(Node node) => BattleSceneTests.All<T>(node);

    [Theory]
    [InlineData(eArenaType.single, false)]
    [InlineData(eArenaType.single, true)]
    [InlineData(eArenaType.team, false)]
    public void AnotherPlayersTeamsAreMet(eArenaType arena, bool skips)
    {
        Prepare();
        GameOption.ViewTodayNotice(TODAY_TYPE.FIRST_BUY);
        var single = arena == eArenaType.single;
        GlobalUI.Get<ContentsListUI>().SelectContent(single ? eContents.Arena : eContents.Arena3vs3, fromList: false);
        Player.Frames(10);
        GlobalUI.GoToHome();
        ArenaManager.I.arenaType = arena;
        // The order counts: own info first, then a rival from the list, then the rival's deck, and
        // last the screen for the battle.
        Assert.True(Player.Ask(single ? NetManager.SingleArenaMyInfo : NetManager.TeamArenaMyInfo));
        var rival = (single ? ArenaManager.I.opponents : ArenaManager.I.teamArenaOpponents)[0];
        Assert.True(Player.Ask(done => { if (single) NetManager.SingleArenaOpponentDeck(rival.userIdx, done); else NetManager.TeamArenaOpponentDeck(rival.userIdx, done); }));
        GlobalUI.Get<BattleReadyUI>().ApplyFromArena("places/arena", "", rival.userIdx, rival.userName, ArenaManager.I.arenaDeck, arena);
        Visit(Walk);
        // Clearing at once brings the result without leaving the lobby; otherwise the walk ends in
        // the battle scene with no result yet.
        Assert.Equal(skips ? "MainScene" : "BattleScene", Stage.Scene.Name);
        Assert.Equal(skips, GlobalUI.IsShown(UI_TYPE.GameEndUI));

        Visit(Look);
        var statistics = GlobalUI.Get<BattleStatUI>().Node;
        Assert.Contains(All<Label>(statistics), label => label.Text == (single ? "- 1 -" : "- 3 -"));
        var lines = statistics.GetBelow<Grid<BattleStat, BattleStatCell>>()!.Items.Where(line => line.Card != null).ToArray();
        // Look has turned to the last page, so the lines must name the cards of the last round, in
        // any order.
        Assert.Equal(BattleSimulator.I.RoundRecordList[^1].battleStatsRecordList.ToHashSet(), lines.Select(line => line.Card!).ToHashSet());
        Assert.All(lines.GroupBy(line => line.Card!.m_bMyPlayer),
            side => Assert.Equal(side.First().Totals[0], side.Sum(line => line.Card!.GetValue(eBattleStatsRecordType.Deal))));

        Visit(Return);
        Assert.Equal(skips ? null : single ? UI_TYPE.ArenaUI : UI_TYPE.ArenaUI_3vs3, GlobalUI.Get<TopbarUI>().CurrentScene?.eType);

        IEnumerable<Wait> Return(Tour player)
        {
            yield return player.Tap("buttons/close");
            yield return player.Tap(Texts.GoBack);
            yield return player.Scene("MainScene");
            yield return player.See("buttons/plus"); // the top bar is back
        }

        // A cleared battle shows its result already, so the first step is over at once. Three
        // rounds take two taps on the arrow to reach page "- 3 -"; one round takes none.
        IEnumerable<Wait> Look(Tour player)
        {
            yield return Stage.Persistent.Run(SkipToTheResult());
            yield return player.Tap(Texts.BattleRecord);
            for (var page = 1; page < BattleSimulator.I.RoundRecordList.Count; page++) yield return player.Tap("buttons/arrow_right");
        }

        IEnumerable<Wait> Walk(Tour player)
        {
            // Each team but the last is filled before the arrow leads to the next; the last is
            // filled after the loop. With one team the loop does not run.
            for (var team = 1; team < ArenaManager.I.arenaDeck.Count; team++)
            {
                yield return player.Tap(Texts.AutoTeam);
                yield return player.Tap("buttons/arrow_right");
            }
            yield return player.Tap(Texts.AutoTeam);
            if (skips) yield return player.Tap(Texts.ClearAtOnce);
            yield return player.Tap(Texts.SetOut);
            yield return player.Until(() => Stage.Scene.Name == "BattleScene" || GlobalUI.IsShown(UI_TYPE.GameEndUI), "There is no battle");
        }
    }

    /// <summary>Far enough that everything is open, with heroines for three teams.</summary>
    void Prepare()
    {
        foreach (var stage in StageTBL.All.Where(stage => stage.ReferenceID <= 505)) player.Win(stage.ReferenceID);
        // Twenty heroines cover three teams of six, which take 18. The tickets are for the hard
        // stage and the arena.
        player.Give(CharacterTBL.GetAlbumList().Take(20).Select(row => new DropItem_Info(REWARD_ITEM_TYPE.CARD, row.ReferenceID, 100))
            .Append(new(REWARD_ITEM_TYPE.ITEM, StageManager.HardTicketItemInfo.nID, 2))
            .Append(new(REWARD_ITEM_TYPE.ITEM, DefaultDataTBL.GetData(DefaultData.arena_ticket_id), 1)));
        foreach (var card in InventoryManager.I.Invenlist.Where(card => card.IsActiveCard()).ToArray())
            Assert.True(Player.Ask(done => NetManager.SetCardActive(card, done)));
        SceneManager.Init();
        SceneManager.ChangeScene("MainScene");
        // Closing once is not enough when more popups follow, so this waits 60 frames and closes
        // them three times over.
        for (var news = 0; news < 3; news++)
        {
            Player.Frames(60);
            GlobalUI.CloseAllPopup();
        }
    }

    /// <summary>
    /// Steps the stage itself until the callback sets over; 3000 frames at 30 a second give a walk
    /// 100 seconds. The tour is also the log's sink, so log events on the way reach it. Its faults
    /// are checked before over, as they tell more than a walk that did not end.
    /// </summary>
    static void Visit(Func<Tour, IEnumerable<Wait>> walk)
    {
        var (tour, over) = (new Tour(), false);
        using var log = new LoggerConfiguration().WriteTo.Sink(tour).CreateLogger();
        Log.Logger = log;
        tour.Begin([new("battle", walk)], () => over = true);
        for (var frame = 0; !over && frame < 3000; frame++) Stage.Frame(1 / 30.0);
        Assert.Empty(tour.Faults);
        Assert.True(over);
    }

    [Theory]
    [InlineData(101)]
    [InlineData(810)]
    public void AStoryThatWasWatchedIsPaidForOnTheMap(int map)
    {
        var story = StoryStageTBL.GetStoryList(1)!.First(story => story.reward_type != REWARD_ITEM_TYPE.NONE);
        // Wins the stages up to the story's type_value, then names the story before Apply runs. It
        // must be the one story rewarded, whichever map is shown.
        foreach (var stage in StageTBL.All.Where(stage => stage.ReferenceID <= story.type_value)) player.Win(stage.ReferenceID);
        MainStageUI.m_StoryStageReferenceData = story;
        GlobalUI.Get<MainStageUI>().Apply(map);
        Player.Frames(5);
        Assert.Equal([story.ReferenceID], PlayerData.I.RewardStoryList);
    }
}
