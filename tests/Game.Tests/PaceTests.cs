using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>The first hour and the first weeks of somebody who spends what he earns.</summary>
[Collection("stage")]
public sealed class PaceTests : IDisposable
{
    readonly Player player = new();

    public void Dispose() => player.Dispose();

    [Fact]
    public void TheFirstTwelveStagesAreWonAtOnceInHalfAMinuteAndTheTeamGrowsMeanwhile()
    {
        var (team, seconds) = (new Team(), 0.0);
        DeckManager.I.CURRENT_DECK_INDEX = DECK_INDEX.E_NORMAL_1;
        foreach (var stage in StageTBL.All.Take(12).Select(row => row.ReferenceID))
        {
            Spend();
            team.Load(DECK_INDEX.E_NORMAL_1);
            team.Fill(Best(team));
            team.Save(Assert.True);
            Player.Frames(3);
            StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.NORMAL, stage);
            seconds -= Time.Real;
            BattleSceneTests.Fight(eGameMode.Stage);
            seconds += Time.Real;
            Assert.True(BattleSimulator.I.BATTLE_RESULT == eBattleResult.Win, $"Stage {stage} is lost");
        }
        Assert.InRange(seconds / 12, 15, 40);
        Assert.Equal(DeckManager.Places, team.Cards.Count);
        Assert.All(team.Cards, card => Assert.True(card.Level >= 10, $"{card.NAME} is left behind"));

        void Spend()
        {
            Assert.True(Player.Ask(done => NetManager.MissionList(MissionCategory.Guide, done)));
            while (MissionManager.I.GetCurrentGuideMission() is { state: MissionState.Reward } mission)
                Assert.True(Player.Ask(done => NetManager.MissionReward(MissionCategory.Guide, mission.index, done)));
            while (ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.SUMMON_AND_LOBBY_BUTTON) && !SummonListTBL.GetData(1)!.Price(10).TooMuch)
                Assert.True(Player.Ask(done => NetManager.SummonByEvent(1, 10, false, done)));
            while (Best(team).Take(DeckManager.Places).Where(card => card.IsLevelup()).MinBy(card => card.Level) is { } card)
                Assert.True(Player.Ask(done => NetManager.SetCardLevelup(card.CardKey, card.Level + 1, done)));
        }
    }

    /// <summary>A red dot leads there before anybody has grown.</summary>
    [Fact]
    public void TheFestivalsFirstFloorIsWonByTheFirstFour()
    {
        DeckManager.I.CURRENT_DECK_INDEX = DECK_INDEX.E_NORMAL_1;
        var dungeon = EventSubTBL.All.First(part => part.m_Type == EVENT_TYPE.DUNGEON);
        EventManager.I.SetDungeonReferenceData(dungeon, EventDungeonTBL.GetEventDungeonRefDataList(dungeon.m_TypeValue1)![0]);
        var won = 0;
        for (var battle = 0; battle < 50; battle++)
        {
            BattleSimulator.I.Start(eGameMode.EventDungeon);
            if (BattleSimulator.I.BATTLE_RESULT == eBattleResult.Win) won++;
        }
        Assert.InRange(won, 45, 50);
    }

    [Fact]
    public void TheDummyWearsDownWhoBringsNeitherDefenderNorHealer()
    {
        player.Change(MidGame.Fill);
        DeckManager.I.CURRENT_DECK_INDEX = DECK_INDEX.E_NORMAL_1;
        foreach (var card in InventoryManager.I.Invenlist) card.SetLevel(20);
        var kinds = InventoryManager.I.GetBattleCardList()
            .ToLookup(card => card.BaseData.Class is CLASS.DEFENDER or CLASS.HEALER);
        Assert.Equal(0, Fallen([.. kinds[true].DistinctBy(card => card.BaseData.Class), .. kinds[false].Take(4)]));
        Assert.InRange(Fallen(kinds[false].Take(6)), 10, 100);

        static int Fallen(IEnumerable<CardData> team)
        {
            DeckManager.I.ChangeDeck(DECK_INDEX.E_NORMAL_1, [.. AutoTeam.Of(team)]);
            var fallen = 0;
            for (var battle = 0; battle < 20; battle++)
            {
                BattleSimulator.I.Start(eGameMode.TrainingCenter);
                fallen += BattleSimulator.I.MyDeckData!.GetDeadPlayerCount();
            }
            return fallen;
        }
    }

    /// <summary>He comes twice a day. The bounds are wide: luck moves the end of the campaign by two weeks.</summary>
    [Fact]
    public void TheFirstWeeksAreAContestAndNoQueue()
    {
        var (free, ended) = (new FreePlayer(), 0);
        for (var day = 1; day <= 45 && (ended == 0 || day <= 30); day++)
        {
            foreach (var first in (bool[])[true, false])
            {
                player.Restart();
                free.Visit(first);
                player.Clock.Pass((first ? 11 : 13) * 3600);
            }
            if (ended == 0 && FreePlayer.Reached(STAGE_DIFFICULTY_TYPE.NORMAL) == StageTBL.All[^1].ReferenceID) ended = day;
        }
        Assert.InRange(ended, 10, 45);
        Assert.InRange(100 * free.DuelsWon / free.Duels, 55, 85);
        Assert.Contains(free.HardLost, stage => stage < 10300);
        Assert.InRange(FreePlayer.Reached(STAGE_DIFFICULTY_TYPE.HARD), 10401, 10810);
        Assert.InRange(ItemInvenManager.I.GetItemCount(100006), 0, 5_000);
    }

    static List<CardData> Best(Team team) => team.Others(PROPERTY.NONE, [], withTeam: true);
}
