namespace Nivra.Game.Tests;

/// <summary>
/// The strongest test of the server's replies: a session is played through the real requests, then the player logs in anew and
/// has to find the same state. It meets every reply that the client takes otherwise than the server meant it.
/// </summary>
[Collection("stage")]
public sealed class MirrorTests
{
    static void Same(Player player)
    {
        Lists();
        var before = Mirror.Lines();
        player.Restart();
        Lists();
        var after = Mirror.Lines();
        Assert.True(before.SequenceEqual(after), string.Join("\n",
            before.Except(after).Select(line => "was " + line).Concat(after.Except(before).Select(line => "now " + line)).Order().Take(40)));
    }

    /// <summary>What the lobby asks for.</summary>
    static void Lists()
    {
        for (var category = MissionCategory.Daily; category <= MissionCategory.Achievement; category++)
            Assert.True(Player.Ask(done => NetManager.MissionList(category, done)));
        Assert.True(Player.Ask(NetManager.SetSubjugationInfo));
    }

    [Fact]
    public void ANewPlayer()
    {
        using var player = new Player();
        Same(player);
    }

    [Fact]
    public void TheCampaignWithItsRewards()
    {
        using var player = new Player();
        for (var stage = 101; stage <= 110; stage++) player.Win(stage, deadCount: stage % 2);
        player.Win(101);
        Assert.True(Player.Ask(done => NetManager.SetThemaReward(1, 1, done)));
        Assert.True(Player.Ask(done => NetManager.SetThemaReward(1, 2, done)));
        Assert.False(Player.Ask(done => NetManager.SetThemaReward(1, 2, done)));
        Assert.True(Player.Ask(done => NetManager.StoryReward(101103, 3, done)));
        player.Clock.Pass(3 * 3600 + 30);
        Assert.True(Player.Ask(NetManager.AccumulatedRewardSet));
        var shown = StageManager.I.AccumulatedRewardList.Single(reward => reward.eType == REWARD_ITEM_TYPE.GOLD).nCount;
        var gold = PlayerData.I.Gold;
        Assert.True(Player.Ask(NetManager.AccumulatedRewardGet));
        Assert.Equal(gold + shown, PlayerData.I.Gold);
        Assert.Equal(30, PlayerData.I.GetARElapsedTimeSec());
        Assert.True(Player.Ask(NetManager.FastAccumulatedRewardGet));
        Assert.True(Player.Ask(NetManager.FastAccumulatedRewardGet));
        Same(player);
    }

    [Fact]
    public void MissionsFollowWhatThePlayerDoes()
    {
        using var player = new Player();
        for (var stage = 101; stage <= 103; stage++) player.Win(stage);
        Lists();
        var daily = MissionManager.I.GetMissionList(MissionCategory.Daily);
        var clear = daily.Find(mission => mission.missionType == MISSION_TYPE.Main_Stage_Clear)!;
        Assert.Equal(MissionState.Reward, clear.state);
        Assert.True(Player.Ask(done => NetManager.MissionReward(MissionCategory.Daily, clear.index, done)));
        Assert.False(Player.Ask(done => NetManager.MissionReward(MissionCategory.Daily, clear.index, done)));
        Assert.All(MissionManager.I.GetMissionList(MissionCategory.DailyReward), goal => Assert.Equal(20, goal.count));
        Assert.True(Player.Ask(done => NetManager.MissionRewardAll(MissionCategory.Daily, 0, done)));
        Assert.True(Player.Ask(done => NetManager.MissionRewardAll(MissionCategory.Guide, 1, done)));
        Same(player);
    }

    [Fact]
    public void TheOtherBattles()
    {
        using var player = new Player();
        for (var stage = 101; StageTBL.GetData(stage) != null && stage < 900; stage = StageTBL.GetNextStageIndex(stage)) player.Win(stage);
        TowerManager.I.ApplyStage(TowerStageTBL.GetSubTowerStageList(TOWER_TYPE.BASIC_TOWER)[0].ReferenceID);
        Assert.True(Player.Ask(done => NetManager.ClearInfinityTower(TOWER_TYPE.BASIC_TOWER, TowerManager.I.ReferenceData!.ReferenceID, done)));
        var open = AttributeDungeonTBL.GetData().Find(row => row.OpenDay1 == 3 || row.OpenDay2 == 3 || row.OpenDay3 == 3)!.attType;
        var dungeon = AttributeDungeonStageTBL.GetAttDungeonStageList(open)[0].ReferenceID;
        for (var play = 0; play < 4; play++) Assert.True(Player.Ask(done => NetManager.AttributeDungeonClear(open, dungeon, done)));
        Assert.False(Player.Ask(done => NetManager.AttributeDungeonClear(open, dungeon, done)));
        Assert.True(Player.Ask(done => NetManager.ViewAdsReward(ADS_REWARD_TYPE.E_ADD_TRAINING_DUNGEON_CNT, 0, 0, done)));
        Assert.True(Player.Ask(done => NetManager.TrainingCenterClear(TRAINING_REWARD_TYPE.A_CHIP, 12_345, done)));
        Assert.True(Player.Ask(done => NetManager.StrategyTrainingClear(StrategyDayRewardTBL.GerDataList()[2].Level, 12, done)));
        Assert.True(Player.Ask(NetManager.StrategyTrainingReward));
        Assert.True(Player.Ask(NetManager.StrategyTrainingRank));
        Assert.Contains(StrategyManager.I.rankList, place => place.userId == PlayerData.I.UserIndex && place.rank == StrategyManager.I.newRank);
        Assert.True(Player.Ask(done => NetManager.SetSubjugationClear(1, done)));
        Assert.True(Player.Ask(done => NetManager.ViewAdsReward(ADS_REWARD_TYPE.E_ADD_HARD_STAGE_CNT, 0, 0, done)));
        StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.HARD, 10101);
        StageManager.I.IsPerfectClear(STAGE_DIFFICULTY_TYPE.HARD, 0);
        Assert.True(Player.Ask(done => NetManager.SetStageHardClear(10101, 0, forAdvert: true, done)));
        Same(player);
    }
}
