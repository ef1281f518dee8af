using Serilog;

namespace Nivra.Game.Tests;

/// <summary>From the lobby through each mode into its battle, by what a player taps.</summary>
[Collection("stage")]
public sealed class ModeTests : IDisposable
{
    readonly Player player = new();

    public void Dispose()
    {
        Log.Logger = Serilog.Core.Logger.None;
        player.Dispose();
    }

    [Theory]
    [InlineData(eGameMode.Stage, 1, Texts.Journey, Texts.DifficultyNormal)]
    [InlineData(eGameMode.Tower, 1, Texts.Adventure, Texts.Tower, Texts.Tower)]
    [InlineData(eGameMode.AttributeDungeon, 1, Texts.Adventure, Texts.Dungeons)]
    [InlineData(eGameMode.TrainingCenter, 1, Texts.Adventure, Texts.Training)]
    [InlineData(eGameMode.Strategy, 1, Texts.Adventure, Texts.Strategy)]
    [InlineData(eGameMode.Subjugation, 2, Texts.Adventure, Texts.Hunt)]
    public void LeadsToItsBattle(eGameMode mode, int teams, params int[] way)
    {
        Prepare();
        Visit(Walk);
        Assert.Equal(("BattleScene", mode), (Stage.Scene.Name, SceneManager.m_GameMode));
        Assert.Equal(mode == eGameMode.Stage, StageManager.I.m_DiffcultyType == STAGE_DIFFICULTY_TYPE.HARD);

        IEnumerable<Wait> Walk(Tour player)
        {
            foreach (var text in way) yield return player.Tap(text);
            yield return player.Tap(Texts.SetOut);
            for (var team = 1; team < teams; team++)
            {
                yield return player.Tap(Texts.AutoTeam);
                yield return player.Tap("buttons/arrow_right");
            }
            yield return player.Tap(Texts.AutoTeam);
            yield return player.Tap(Texts.SetOut);
            yield return player.Scene("BattleScene");
        }
    }

    [Theory]
    [InlineData(eArenaType.single, false)]
    [InlineData(eArenaType.single, true)]
    [InlineData(eArenaType.team, false)]
    public void AnotherPlayersTeamsAreMet(eArenaType arena, bool skips)
    {
        Prepare();
        ArenaManager.I.arenaType = arena;
        var single = arena == eArenaType.single;
        Assert.True(Player.Ask(single ? NetManager.SingleArenaMyInfo : NetManager.TeamArenaMyInfo));
        var rival = (single ? ArenaManager.I.opponents : ArenaManager.I.teamArenaOpponents)[0];
        Assert.True(Player.Ask(done => { if (single) NetManager.SingleArenaOpponentDeck(rival.userIdx, done); else NetManager.TeamArenaOpponentDeck(rival.userIdx, done); }));
        GlobalUI.Get<BattleReadyUI>().ApplyFromArena("places/arena", "", rival.userIdx, rival.userName, ArenaManager.I.arenaDeck, arena);
        Visit(Walk);
        Assert.Equal(skips ? "MainScene" : "BattleScene", Stage.Scene.Name);
        Assert.Equal(skips, GlobalUI.IsShown(UI_TYPE.GameEndUI));

        IEnumerable<Wait> Walk(Tour player)
        {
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
        player.Give(CharacterTBL.GetAlbumList().Take(20).Select(row => new DropItem_Info(REWARD_ITEM_TYPE.CARD, row.ReferenceID, 100))
            .Append(new(REWARD_ITEM_TYPE.ITEM, StageManager.HardTicketItemInfo.nID, 1)));
        foreach (var card in InventoryManager.I.Invenlist.Where(card => card.IsActiveCard()).ToArray())
            Assert.True(Player.Ask(done => NetManager.SetCardActive(card, done)));
        SceneManager.Init();
        SceneManager.ChangeScene("MainScene");
        for (var news = 0; news < 3; news++)
        {
            Player.Frames(60);
            GlobalUI.CloseAllPopup();
        }
    }

    static void Visit(Func<Tour, IEnumerable<Wait>> walk)
    {
        var (tour, over) = (new Tour(), false);
        using var log = new LoggerConfiguration().WriteTo.Sink(tour).CreateLogger();
        Log.Logger = log;
        tour.Begin([new("battle", walk)], () => over = true);
        for (var frame = 0; !over && frame < 3000; frame++) Stage.Frame(1 / 30.0);
        Assert.Empty(tour.Faults);
    }

    [Theory]
    [InlineData(101)]
    [InlineData(810)]
    public void AStoryThatWasWatchedIsPaidForOnTheMap(int map)
    {
        var story = StoryStageTBL.GetStoryList(1)!.First(story => story.reward_type != REWARD_ITEM_TYPE.NONE);
        foreach (var stage in StageTBL.All.Where(stage => stage.ReferenceID <= story.type_value)) player.Win(stage.ReferenceID);
        MainStageUI.m_StoryStageReferenceData = story;
        GlobalUI.Get<MainStageUI>().Apply(map);
        Player.Frames(5);
        Assert.Equal([story.ReferenceID], PlayerData.I.RewardStoryList);
    }
}
