namespace Nivra.Game;

/// <summary>The idle reward, adverts watched for a further battle, and the rewards of stories.</summary>
public static partial class NetManager
{
    /// <summary>Seconds for which the chest isn't asked again what it holds.</summary>
    const int ChestIsKnown = 60;

    /// <summary>What waits to be collected.</summary>
    public static void AccumulatedRewardSet(Action<bool>? done = null) => Send(
        NETCALL.AccumulatedRewardSet, "AccumulatedRewardSet", [], reply =>
        {
            StageManager.I.ResetAccumulatedReward();
            foreach (var row in reply.Rows("oRewardInfo")) StageManager.I.SetAccumulatedReward(row.Reward());
            PlayerData.I.ARRequestTimer.StartTimer(ChestIsKnown);
        }, done);

    public static void AccumulatedRewardGet(Action<bool>? done = null) => Send(
        NETCALL.AccumulatedRewardGet, "AccumulatedRewardGet", [], reply =>
        {
            World.Platform.Note($"GET_IDLEREWARD_{PlayerData.I.GetARElapsedTimeSec() / 3600}");
            var answer = reply.First("oAnsInfo");
            var (left, level, rubies) = (answer.Int("ElapsedTimeSec"), answer.Int("cLevel"), answer.Int("cRewardRuby"));
            PlayerData.I.SetAhTime(left);
            var rewards = reply.Rewards();
            StageManager.I.ResetAccumulatedReward();
            PlayerData.I.ARRequestTimer.StartTimer(ChestIsKnown);
            NetReceive.Show(rewards);
            if (level <= PlayerData.I.UserLevel) return;
            PlayerData.I.UserLevel = level;
            NetReceive.SetUserLevelUpReward(rubies);
        }, done);

    /// <summary>Two hours' worth at once, free or for rubies.</summary>
    public static void FastAccumulatedRewardGet(Action<bool>? done = null) => Send(
        NETCALL.FastAccumulatedRewardGet, "AccumulatedRewardFastGet", [], reply =>
        {
            PlayerData.I.SetRuby(Math.Min(PlayerData.I.Cash, reply.First("oAnsInfo").Int("cLeftRuby")));
            var rewards = reply.Rewards();
            PlayerData.I.FAR_RecvCount++;
            NetReceive.Show(rewards);
        }, done);

    /// <summary>An advert was watched for one more battle.</summary>
    /// <param name="value">The element of a dungeon.</param>
    /// <param name="value2">The part of an event that the stages belong to.</param>
    public static void ViewAdsReward(ADS_REWARD_TYPE type, int value, int value2, Action<bool>? done = null) => Send(
        NETCALL.ViewAdsReward, "ViewAds", [("pAdsType", (int)type), ("pTypeValue", value), ("pTypeValue2", value2)], reply =>
        {
            var info = reply.First("oInfo");
            var count = info.Byte("cAdsViewCount");
            switch ((ADS_REWARD_TYPE)info.Byte("cAdsType"))
            {
                case ADS_REWARD_TYPE.E_ADD_ATT_DUNGEON_CNT:
                    AttributeDungeonManager.I.SetAttributeDungeonADCount((PROPERTY)info.Byte("cTypeValue"), count);
                    break;
                case ADS_REWARD_TYPE.E_ADD_TRAINING_DUNGEON_CNT:
                    TrainingManager.I.SetTainingADCount(count);
                    break;
                case ADS_REWARD_TYPE.E_ADD_EVENT_STAGE_CNT:
                    if (EventManager.I.GetEventSubData(info.Int("cTypeValue2"))?.m_RefData.m_TypeValue1 is { } id
                        && EventManager.I.GetEventStageThemeData(id) is { } theme) theme.m_AdCount = count;
                    break;
                case ADS_REWARD_TYPE.E_ADD_SUBJUGATION_CNT:
                    SubjugationManager.I.m_AdCount = count;
                    break;
                case ADS_REWARD_TYPE.E_ADD_HARD_STAGE_CNT:
                    StageManager.I.HardAdsBattleViewCount = count;
                    break;
            }
        }, done);

    /// <summary>Once for each story that has a reward.</summary>
    /// <param name="type">1 a heroine's, 2 an aide's, 3 of the campaign, 4 of an event.</param>
    public static void StoryReward(int story, int type, Action<bool>? done = null) => Send(
        NETCALL.StoryReward, "StoryReward", [("pStoryType", type), ("pStoryID", story)], reply =>
        {
            var row = reply.First("oReward");
            var (read, reward) = (row.Int("cStoryID"), row.Grant());
            Analytics.OnStory(read);
            PlayerData.I.RewardStoryList.Add(read);
            NetReceive.Show([reward]);
        }, done);

    /// <param name="points">Of the answers given.</param>
    public static void StoryDailyTalkResult(int story, int points, Action<bool>? done = null, bool forAdvert = false) => Send(
        NETCALL.StoryDailyTalk, "StoryDailyTalkResult",
        [("pStoryID", story), ("pSelectIndex", points), .. Paid(forAdvert)], reply =>
        {
            var row = reply.First("oReward");
            PlayerData.I.dailyTalkCount = row.Byte("cTalkCount");
            NetReceive.Show([row.Grant()]);
        }, done, refused: code =>
        {
            // The game was left open over night.
            if (code != Result_Enum.None_Error) return false;
            GlobalUI.ShowShortMessage(Say(Texts.YesterdaysTalk));
            return true;
        });
}
