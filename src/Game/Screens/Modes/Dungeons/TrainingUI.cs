/*
 * Drives the training screen, where the best score gives the level, and the level the rewards.
 * OnReveal redraws everything from TrainingManager; a tab, the quick-clear option and a new day
 * all end in it. The chosen reward type lives in the manager, where TrainingReward.Of reads it
 * too. When the day's plays are used up an advert comes first: a clear then goes on by itself,
 * while a battle takes a second press.
 */
namespace Nivra.Game;

/// <summary>A sturdy dummy that can be hit as hard as one likes: the most damage ever done says what a visit brings.</summary>
public sealed partial class TrainingUI : baseUI
{
    public override Above Above => Above.Goods;

    static TrainingManager Training => TrainingManager.I;
    /// <summary>
    /// Built anew at each use, so it follows the manager; without a ClearInfo the day counts as
    /// unplayed.
    /// </summary>
    static DailyPlays Plays => new(Training.ClearInfo?.playCount ?? 0, Training.ClearInfo?.adCount ?? 0);

    public override void Sample() => Apply();

    public void Apply()
    {
        Training.InitialTrainingInfo();
        // Before Open, so that the box is drawn without the old tick.
        if (Training.maxScore == 0) quickClear.Untick();
        Open();
    }

    protected internal override void OnNewDay()
    {
        Reset();
        OnReveal();
    }

    static void Reset() => Training.rewardType = TRAINING_REWARD_TYPE.NONE;

    protected internal override void OnReveal()
    {
        // Has to come first: the tab's index and the rewards' column are both reckoned from the
        // type, and NONE is what a new day leaves.
        if (Training.rewardType == TRAINING_REWARD_TYPE.NONE) Training.rewardType = TRAINING_REWARD_TYPE.GOLD;
        GlobalUI.Get<TopbarUI>().SetGoodsGroup(UI_TYPE.TrainingUI);
        var level = TrainingTBL.LevelOf(Training.maxScore);
        choice.Selected = Training.rewardType - TRAINING_REWARD_TYPE.GOLD;
        score.Text = $"{Training.maxScore:#,0}";
        rank.Text = RankMark.InWords(Training.newRank);
        rewardTitle.Text = Say(Texts.RewardsOfLevel, level);
        boss.Show(eGameMode.TrainingCenter, DefaultDataTBL.GetData(DefaultData.training_boss_id));
        // Levels count from 1 and rows from 0, so level 3 reads row 2; a level outside of the
        // table leaves the rewards alone.
        if (TrainingTBL.GetData().ElementAtOrDefault(level - 1) is { } row)
        {
            rewards.Show(TrainingReward.Of(row));
            // A row's Point is where the next level begins, so the last level has nothing to
            // announce.
            if (level < TrainingTBL.GetCount()) rewardTitle.Text += $"  ·  {Say(Texts.NextFloorFrom, row.Point)}";
        }
        reached.Text = Say(Texts.LevelReached, level);
        levelList.Show(TrainingTBL.GetData());
        levelList.Selected = level - 1;
        Plays.Show(quickClear);
        // A level above 1 is proof enough of an earlier result; at level 1 it takes a play today.
        quickClear.Show(Texts.QuickTraining, isCleared: Plays.Played > 0 || level > 1);
    }

    void OnClickSelect(int chosen)
    {
        Training.rewardType = TRAINING_REWARD_TYPE.GOLD + chosen;
        OnReveal();
    }

    void OnClickRewardInfo()
    {
        levels.Show();
        levelList.GoTo(levelList.Selected, .5f);
    }

    protected override bool CloseInnerPage() => levels.Dismiss();

    void OnClickBattle()
    {
        if (Plays.NeedsAdvert)
        {
            Watch(OnReveal);
            return;
        }
        GlobalUI.AddSubSceneBack(this);
        GlobalUI.Get<BattleReadyUI>()
            .ApplyFromTraining(DefaultDataTBL.GetData(DefaultData.training_boss_id), "places/training", boss.BossName);
    }

    void OnClickClear()
    {
        // A new day may take the choice back during the advert.
        var reward = Training.rewardType;
        if (Plays.NeedsAdvert) Watch(() => OnTrainingCenterClear(reward));
        else OnTrainingCenterClear(reward);
    }

    static void Watch(Action then) => ExtraPlay.Earn(ADS_REWARD_TYPE.E_ADD_TRAINING_DUNGEON_CNT, then);

    void OnTrainingCenterClear(TRAINING_REWARD_TYPE reward) => NetManager.TrainingCenterClear(reward, Training.maxScore, worked =>
    {
        if (!worked) return;
        // The result and the mode are set before GameEnd brings up the result screen.
        Training.SetBattleResult(TrainingTBL.LevelOf(Training.maxScore), Training.maxScore);
        SceneManager.m_GameMode = eGameMode.TrainingCenter;
        GlobalUI.Get<GameEndUI>().GameEnd(true);
        Refresh(worked);
    });
}
