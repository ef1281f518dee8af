/*
 * Follows a player's progress through the managers: stage stars, themes, strategy records, arena
 * points, guide missions and merged rewards. Most tests feed in results one after another and
 * check after each what was kept, what was replaced and what is announced. The order matters,
 * since a result is judged against the state the earlier ones left behind.
 */
namespace Nivra.Rules.Tests;

public class ProgressTests
{
    const STAGE_DIFFICULTY_TYPE Normal = STAGE_DIFFICULTY_TYPE.NORMAL;

    /// <summary>
    /// Stages 1-1 and 1-2 make up theme 1 and lead on to 2-1, whose row names no next stage. Column
    /// 3 is that link.
    /// </summary>
    readonly SmallWorld world = new SmallWorld()
        .Row("table_main_stage", 101, (1, 1), (2, 1), (3, 102))
        .Row("table_main_stage", 102, (1, 1), (2, 2), (3, 201))
        .Row("table_main_stage", 201, (1, 2), (2, 1));

    [Fact]
    public void StarsKeepTheBestAndAreShownOnce()
    {
        var stages = StageManager.I;
        // The runs build on each other: 4 dead earn one star and 3 earn two, then 6 dead would
        // earn less but two stay.
        foreach (var (dead, stars, isPerfect) in new[] { (4, 1, false), (3, 2, false), (6, 2, false), (0, 3, true), (1, 3, true) })
        {
            // The call does more than answer: it also records the stars read in the next line.
            Assert.Equal(isPerfect, stages.IsPerfectClear(Normal, dead));
            Assert.Equal(stars, stages.GetStar(Normal, 101));
        }
        // Holds the latest gain, from 2 to 3 stars. Once removed it stays away, because another
        // perfect clear gains nothing.
        Assert.Equal(new FxStarInfo(101, 2, 3), stages.GetFxStarInfo(Normal, 101));
        stages.RemoveGetFxStarInfo(Normal, 101);
        stages.IsPerfectClear(Normal, 0);
        Assert.Null(stages.GetFxStarInfo(Normal, 101));
    }

    [Fact]
    public void TheLastStageOfAThemeAnnouncesTheNextOnce()
    {
        var stages = StageManager.I;
        stages.IsPerfectClear(Normal, 0);
        stages.SetClearResult(Normal, [], false);
        // -1 means there is nothing to announce: the next stage, 102, is still in theme 1.
        Assert.Equal((101, "1-1", -1), (stages.GetReachStageIndex(Normal), stages.CurrentStageText(), stages.ShowNextAreaThemaIndex));

        stages.NextStage(Normal);
        stages.IsPerfectClear(Normal, 0);
        // The theme is known before SetClearResult stores the clear. Afterwards stage 102 counts
        // as cleared, so playing it again announces nothing.
        Assert.Equal(2, stages.ShowNextAreaThemaIndex);
        stages.SetClearResult(Normal, [], false);
        stages.IsPerfectClear(Normal, 0);
        Assert.Equal(-1, stages.ShowNextAreaThemaIndex);
    }

    // Login at level 5 in 20 turns, rank 7; then a further clear
    [Theory]
    [InlineData(5, 18, 6, 5, 18, 6)] // fewer turns
    [InlineData(5, 20, 7, 5, 20, 7)] // the same again
    [InlineData(5, 25, 9, 5, 20, 7)] // worse in everything
    [InlineData(6, 40, 0, 6, 40, 7)] // a higher level counts first; no rank replaces none
    public void StrategyKeepsTheBestRecord(int level, int turns, int rank, int bestLevel, int bestTurns, int bestRank)
    {
        var strategy = StrategyManager.I;
        strategy.AddStrategyClearInfo(5, 7, 20, false, true);
        // Has to come before the new result is added, as it compares with the stored best. Equal
        // turns pass the check, but newRecord is set by a higher level alone; it is read second
        // because CheckNewRecord sets it.
        Assert.Equal((level > 5 || turns <= 20, level > 5), (strategy.CheckNewRecord(level, turns), strategy.newRecord));
        strategy.AddStrategyClearInfo(level, rank, turns, false, false);
        Assert.Equal((bestLevel, bestTurns, bestRank), (strategy.newLevel, strategy.newTurn, strategy.newRank));
    }

    [Fact]
    public void ArenaPointsAndLocks()
    {
        var arena = ArenaManager.I;
        // The change is worked out from the points held before: 1185 - 1200 = -15.
        arena.mySingleArenaInfo.point = 1200;
        arena.AddArenaClearInfo(1185, 0, 0, null);
        Assert.Equal((1185, -15, 1185), (arena.ClearInfo!.point, arena.ClearInfo.subPoint, arena.mySingleArenaInfo.point));

        var server = new SlowServer();
        World.Requests = server;
        arena.GetRankingInfo(eArenaType.single);
        Assert.True(arena.bButtonPause);
        server.Answer!(false); // refused: the screens must not stay locked
        Assert.False(arena.bButtonPause);
    }

    /// <summary>
    /// Keeps the callback instead of calling it, so the test can look at the lock between request
    /// and answer. Answer is null until a ranking was requested.
    /// </summary>
    sealed class SlowServer : IRequests
    {
        public Action<bool>? Answer;
        void IRequests.ArenaRanking(eArenaType arena, Action<bool> done) => Answer = done;
    }

    [Fact]
    public void GuideLevelsOpenOneAfterAnother()
    {
        world.Row("table_ui_string", 7, (3, "Clear {0}"))
            .Row("table_mission_guide", 1, (1, 1), (2, 102), (3, 102), (4, 2), (5, 7))
            .Row("table_mission_guide", 2, (1, 2), (2, 12), (3, 3), (5, 7));
        var missions = MissionManager.I;
        missions.AddMissionData(MissionCategory.Guide, 1, 101, false);
        // Mission 2 already has its 3 of 3, yet it must not show before the reward of mission 1 is
        // taken.
        missions.AddMissionData(MissionCategory.Guide, 2, 3, false);
        // Progress is a stage number here: 101 falls short of the goal 102, which is shown as 0 of
        // 1, not 101 of 102.
        Assert.Equal(("Clear 1-2", 0, 1), (missions.GetCurrentGuideMission()!.titleText, missions.GetMissionData(1)!.count, missions.GetMissionData(1)!.needCount));
        missions.AddMissionData(MissionCategory.Guide, 1, 102, true);
        Assert.Equal(2, missions.GetCurrentGuideMission()!.index);
    }

    [Fact]
    public void RewardsMergeInTheOrderPlayersKnow()
    {
        // Column 9 gives the order among items.
        world.Heroine(1).Row("table_item", 9, (9, 2)).Row("table_item", 8, (9, 1));
        DropItem_Info[] rewards = [new(REWARD_ITEM_TYPE.ITEM, 9, 1), new(REWARD_ITEM_TYPE.GOLD, 0, 100), new(REWARD_ITEM_TYPE.CARD, 1, 5),
            new(REWARD_ITEM_TYPE.ITEM, 8, 1), new(REWARD_ITEM_TYPE.GOLD, 0, 50)];
        Assert.Equal(
            [(REWARD_ITEM_TYPE.CARD, 5), (REWARD_ITEM_TYPE.GOLD, 150), (REWARD_ITEM_TYPE.ITEM, 1), (REWARD_ITEM_TYPE.ITEM, 1)],
            Rewards.SetDropItemListSort(rewards).Select(reward => (reward.eType, reward.nCount)));
        // Merging 100 and 50 gold must not write the sum into the caller's own reward.
        Assert.Equal(100, rewards[1].nCount);
    }
}
