namespace Nivra.Game;

/// <summary>A sturdy dummy that can be hit as hard as one likes: the most damage ever done says what a visit brings.</summary>
public sealed class TrainingUI : baseUI
{
    readonly BossView boss = new();
    readonly RewardRow rewards = new(3);
    Tabs choice = null!;
    Label score = null!, rank = null!, rewardTitle = null!;
    InstantBattleUI battle = null!, clear = null!;
    Node levels = null!;
    Grid<TrainingReferenceData, TrainingReward> levelList = null!;

    static TrainingManager Training => TrainingManager.I;
    static DailyPlays Plays => new(Training.ClearInfo?.playCount ?? 0, Training.ClearInfo?.adCount ?? 0);

    /// <summary>The level that the best result has reached, from 0; the highest one holds for everything beyond.</summary>
    static int LevelOf(int score) => TrainingTBL.LevelOf(score) - 1;

    protected override void Layout(Node root)
    {
        root.Add(Page(Texts.Training, Leave, Above.Goods, scene: "places/training", guide: Texts.AboutTraining, parts: [
            Row(Place.Top(72), gap: 24, parts: [Figure(Texts.BestResult, Place.At(0, 0, 300, 72), out score), Figure(Texts.YourRank, Place.At(0, 0, 300, 72), out rank)]),
            new TimeLeft(() => Training.DayTimer).At(Place.Top(28, down: 76)),
            new UI_RoundButton("menu/ranking", Texts.Ranking, () => GlobalUI.Get<HallofFameUI>().Apply(HOF_Type.Tranning, this))
                .At(Place.TopLeft(16, 112, UI_RoundButton.Width, UI_RoundButton.Height)),
            Dusk(560),
            boss.At(Place.Fill(60, 112, 60, 480)),
            rewardTitle = Text("", Place.Bottom(32, up: 432)),
            choice = Tabs(Place.Bottom(64, up: 360, side: 16), OnClickSelect, Texts.Gold, Texts.Growth, Texts.Seeds),
            Panel(Place.Bottom(152, up: 212, side: 16), rewards.At(Place.Fill()),
                IconButton("buttons/help", Place.MiddleRight(16, 0, 64, 64), OnClickRewardInfo)),
            clear = new InstantBattleUI(OnClickClear, Texts.ClearNow, "items/ticket_skip").At(Place.BottomLeft(16, 48, 336, 104)),
            battle = new InstantBattleUI(OnClickBattle).At(Place.BottomRight(16, 48, 336, 104))]));
        levels = Popup(Texts.TrainingLevels, 640, 1000, () => levels.Hide(), Panel(Place.Fill(), levelList = List<TrainingReferenceData, TrainingReward>(Place.Fill(8, 4, 8, 4), 128)));
        levels.Hide();
        root.Add(levels);
    }

    public override void Sample() => Apply();

    public void Apply()
    {
        Training.InitialTrainingInfo();
        if (Training.rewardType == TRAINING_REWARD_TYPE.NONE) Training.rewardType = TRAINING_REWARD_TYPE.GOLD;
        Open();
        GlobalUI.Get<TopbarUI>().SetGoodsGroup(UI_TYPE.TrainingUI);
    }

    protected internal override void OnReveal()
    {
        var (level, row) = (LevelOf(Training.maxScore), TrainingTBL.GetData().ElementAtOrDefault(LevelOf(Training.maxScore)));
        choice.Selected = Training.rewardType - TRAINING_REWARD_TYPE.GOLD;
        score.Text = $"{Training.maxScore:#,0}";
        rank.Text = Training.newRank == 0 ? "-" : Say(Texts.Rank, Training.newRank);
        rewardTitle.Text = Say(Texts.RewardsOfLevel, level + 1);
        boss.Show(eGameMode.TrainingCenter, DefaultDataTBL.GetData(DefaultData.training_boss_id));
        if (row != null) rewards.Show(TrainingReward.Of(row));
        Plays.Show(battle);
        Plays.Show(clear);
        clear.Node.On = Plays.Played > 0 || level > 0;
    }

    void OnClickSelect(int chosen)
    {
        Training.rewardType = TRAINING_REWARD_TYPE.GOLD + chosen;
        OnReveal();
    }

    void OnClickRewardInfo()
    {
        levels.Show();
        levelList.Show(TrainingTBL.GetData());
        levelList.Selected = LevelOf(Training.maxScore);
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
        GlobalUI.Get<BattleReadyUI>().ApplyFromTraining(DefaultDataTBL.GetData(DefaultData.training_boss_id), "places/training", boss.BossName);
    }

    void OnClickClear()
    {
        if (Plays.NeedsAdvert) Watch(OnTrainingCenterClear);
        else OnTrainingCenterClear();
    }

    static void Watch(Action then) => World.Platform.ShowRewardedAd(() =>
        NetManager.ViewAdsReward(ADS_REWARD_TYPE.E_ADD_TRAINING_DUNGEON_CNT, 0, 0, worked => { if (worked) then(); }));

    void OnTrainingCenterClear() => NetManager.TrainingCenterClear(Training.rewardType, Training.maxScore, worked =>
    {
        if (!worked) return;
        Training.SetBattleResult(TrainingTBL.LevelOf(Training.maxScore), Training.maxScore);
        SceneManager.m_GameMode = eGameMode.TrainingCenter;
        GlobalUI.Get<GameEndUI>().GameEnd(true);
        GlobalUI.Get<TopbarUI>().SetGoodsGroup(UI_TYPE.TrainingUI);
    });
}
