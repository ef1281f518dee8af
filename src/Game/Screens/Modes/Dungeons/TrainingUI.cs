namespace Nivra.Game;

/// <summary>A sturdy dummy that can be hit as hard as one likes: the most damage ever done says what a visit brings.</summary>
public sealed class TrainingUI : baseUI
{
    readonly BossView boss = new() { ShowsPower = false };
    readonly RewardRow rewards = new(3);
    Tabs choice = null!;
    Label score = null!, rank = null!, rewardTitle = null!, reached = null!;
    QuickClear quickClear = null!;
    Node levels = null!;
    Grid<TrainingReferenceData, TrainingReward> levelList = null!;

    static TrainingManager Training => TrainingManager.I;
    static DailyPlays Plays => new(Training.ClearInfo?.playCount ?? 0, Training.ClearInfo?.adCount ?? 0);

    protected override void Layout(Node root)
    {
        var figure = Place.At(0, 0, 300, 84);
        root.Add(Page(Texts.Training, Leave, Above.Goods, scene: "places/training", guide: Texts.AboutTraining, parts: [
            Dusk(536),
            boss.At(Place.Fill(60, 136, 60, 456)),
            Row(Place.Top(84), gap: 24, parts: [Figure(Texts.BestResult, figure, out score),
                Figure(Texts.YourRank, figure, out rank)]),
            new Box { Color = Style.Night.Fade(.75f), Radius = 16 }.At(Place.TopMiddle(0, 92, 288, 32)),
            new TimeLeft(() => Training.DayTimer).At(Place.Top(32, down: 92)),
            new UI_RoundButton("menu/ranking", Texts.Ranking, () => GlobalUI.Get<HallofFameUI>().Apply(HOF_Type.Tranning, this))
                .At(Place.TopLeft(16, 112, UI_RoundButton.Width, UI_RoundButton.Height)),
            new UI_RoundButton("menu/gift", Texts.RewardGuide, OnClickRewardInfo)
                .At(Place.TopRight(16, 112, UI_RoundButton.Width, UI_RoundButton.Height)),
            choice = Tabs(Place.Bottom(64, up: 376, side: 16), OnClickSelect, Texts.Gold, Texts.Growth, Texts.Seeds),
            Panel(Place.Bottom(188, up: QuickClear.Height + 16, side: 16),
                rewardTitle = Text("", Place.Top(36, down: 12)), rewards.At(Place.Bottom(112, up: 20))),
            quickClear = new QuickClear("TRAINING_OPTION", OnClickBattle, OnClickClear, OnReveal)]));
        levels = Popup($"{Say(Texts.Training)} {Say(Texts.RewardGuide)}", 640, 1000, () => levels.Hide(),
            reached = Text("", Place.Top(36), color: Style.Gold),
            Panel(Place.Fill(top: 52), levelList = List<TrainingReferenceData, TrainingReward>(Place.Fill(8, 4, 8, 4), 128)));
        levels.Hide();
        root.Add(levels);
    }

    public override void Sample() => Apply();

    public void Apply()
    {
        Training.InitialTrainingInfo();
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
        if (Training.rewardType == TRAINING_REWARD_TYPE.NONE) Training.rewardType = TRAINING_REWARD_TYPE.GOLD;
        GlobalUI.Get<TopbarUI>().SetGoodsGroup(UI_TYPE.TrainingUI);
        var level = TrainingTBL.LevelOf(Training.maxScore);
        choice.Selected = Training.rewardType - TRAINING_REWARD_TYPE.GOLD;
        score.Text = $"{Training.maxScore:#,0}";
        rank.Text = RankMark.InWords(Training.newRank);
        rewardTitle.Text = Say(Texts.RewardsOfLevel, level);
        boss.Show(eGameMode.TrainingCenter, DefaultDataTBL.GetData(DefaultData.training_boss_id));
        if (TrainingTBL.GetData().ElementAtOrDefault(level - 1) is { } row) rewards.Show(TrainingReward.Of(row));
        reached.Text = Say(Texts.LevelReached, level);
        levelList.Show(TrainingTBL.GetData());
        levelList.Selected = level - 1;
        Plays.Show(quickClear);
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
        if (Plays.NeedsAdvert) Watch(OnTrainingCenterClear);
        else OnTrainingCenterClear();
    }

    static void Watch(Action then) => ExtraPlay.Earn(ADS_REWARD_TYPE.E_ADD_TRAINING_DUNGEON_CNT, then);

    void OnTrainingCenterClear() => NetManager.TrainingCenterClear(Training.rewardType, Training.maxScore, worked =>
    {
        if (!worked) return;
        Training.SetBattleResult(TrainingTBL.LevelOf(Training.maxScore), Training.maxScore);
        SceneManager.m_GameMode = eGameMode.TrainingCenter;
        GlobalUI.Get<GameEndUI>().GameEnd(true);
        Refresh(worked);
    });
}
