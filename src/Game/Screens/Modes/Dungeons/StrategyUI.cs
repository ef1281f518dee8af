namespace Nivra.Game;

/// <summary>A season's enemies at a level that the player dares: the best level ranks him, and brings a reward each day.</summary>
public sealed class StrategyUI : baseUI
{
    /// <summary>Seconds between two steps of a held button, and after the first second.</summary>
    const float Slow = .4f, Fast = .1f;

    /// <summary>Seconds for which a ranking is fresh enough to be shown again.</summary>
    const double RankingLasts = 60;

    readonly BossView boss = new();
    readonly RewardRow rewards = new(5);
    Label level = null!, rank = null!, setLevel = null!;
    UI_Button reward = null!;
    double nextRanking;

    static StrategyManager Strategy => StrategyManager.I;

    protected override void Layout(Node root)
    {
        root.Add(Page(Texts.Strategy, Leave, scene: "places/strategy", guide: Texts.AboutStrategy, parts: [
            Row(Place.Top(72), gap: 24, parts: [Figure(Texts.BestLevel, Place.At(0, 0, 300, 72), out level), Figure(Texts.YourRank, Place.At(0, 0, 300, 72), out rank)]),
            new TimeLeft(() => Strategy.SeasonTimer).At(Place.Top(28, down: 76)),
            Dusk(560),
            boss.At(Place.Fill(60, 112, 60, 500)),
            new UI_RoundButton("menu/ranking", Texts.Ranking, OnClickRanking).At(Place.TopLeft(16, 112, UI_RoundButton.Width, UI_RoundButton.Height)),
            new UI_RoundButton("menu/gift", Texts.Rewards, () => GlobalUI.Get<StrategyInfosPopup>().ApplyReward()).At(Place.TopRight(16, 112, UI_RoundButton.Width, UI_RoundButton.Height)),
            new UI_RoundButton("menu/exchange", Texts.Exchange, OnClickStrategyShop).At(Place.TopRight(16, 224, UI_RoundButton.Width, UI_RoundButton.Height)),
            Text(Texts.DailyReward, Place.Bottom(32, up: 452)),
            Panel(Place.Bottom(136, up: 312, side: 16), rewards.At(Place.Fill())),
            reward = Button(Texts.Take, Verb.Claim, Place.BottomLeft(16, 40, 208, 104), OnClickReward)
                .Marked(eIssueMarkMenuType.StrategyDayReward),
            Row(Place.Bottom(72, up: 196), gap: 12, parts: [Step("-10", -10), Step("-1", -1), setLevel = Heading("", Place.At(0, 0, 232, 72)), Step("+1", 1), Step("+10", 10)]),
            new InstantBattleUI(OnClickBattle).At(Place.BottomRight(16, 40, 464, 104))]));
    }

    /// <summary>Held down, it goes on stepping, faster after a second.</summary>
    UI_Button Step(string name, int by)
    {
        var (held, next) = (0f, 0f);
        var button = Button(name, Look.Plain, Place.At(0, 0, 96, 72), () => { });
        button.button.OnPressed += () =>
        {
            (held, next) = (0, Slow);
            SubLevelSetting(by);
        };
        button.button.WhilePressed = () =>
        {
            held += Time.Delta;
            if (held < next) return;
            next = held + (held > 1 ? Fast : Slow);
            SubLevelSetting(by);
        };
        return button;
    }

    public override void Sample() => Apply();

    /// <param name="ready">Goes on to the next battle at once.</param>
    public void Apply(bool ready = false)
    {
        NetManager.StrategyTrainingRankReward();
        Open();
        if (ready) OnClickBattle();
    }

    protected internal override void OnReveal()
    {
        if (StrategyTBL.GetData(Strategy.currentRefID) is { } season) boss.Show(eGameMode.Strategy, season.MonsterSet[^1]);
        if ((StrategyDayRewardTBL.GetDataByLevel(Strategy.newLevel) ?? StrategyDayRewardTBL.GerDataList().LastOrDefault()) is { } row)
            rewards.Show(row.RewardItemType.Select((kind, i) => new DropItem_Info(kind, row.RewardItemID[i], row.RewardItemCount[i])));
        level.Text = Strategy.newLevel == 0 ? "-" : Say(Texts.Level, Strategy.newLevel);
        rank.Text = Strategy.newRank == 0 ? "-" : Say(Texts.Rank, Strategy.newRank);
        reward.Look = Strategy.IsDayReward() ? Verb.Claim : Look.Plain;
        SubLevelSetting(0);
    }

    void SubLevelSetting(int by)
    {
        if (StrategyDayRewardTBL.GerDataList() is not [var lowest, .., var highest]) return;
        Strategy.set_Level = Math.Clamp(Strategy.set_Level + by, lowest.Level, highest.Level);
        setLevel.Text = Say(Texts.Level, Strategy.set_Level);
    }

    void OnClickBattle()
    {
        if (StrategyTBL.GetData(Strategy.currentRefID) is not { } season || StrategyDayRewardTBL.GetDataByLevel(Strategy.set_Level) is not { } day) return;
        GlobalUI.AddSubSceneBack(this);
        Strategy.ApplyStageStrategy(season, day);
        Strategy.strategyBattleTitle = $"{Say(Texts.Strategy)} - {Say(Texts.Level, Strategy.set_Level)}";
        GlobalUI.Get<BattleReadyUI>().ApplyFromStrategy(season, "places/strategy", Strategy.strategyBattleTitle);
    }

    void OnClickRanking()
    {
        if (Time.Now < nextRanking) GlobalUI.Get<StrategyInfosPopup>().ApplyRank();
        else NetManager.StrategyTrainingRank(worked =>
        {
            if (!worked) return;
            nextRanking = Time.Now + RankingLasts;
            GlobalUI.Get<StrategyInfosPopup>().ApplyRank();
        });
    }

    void OnClickStrategyShop() => NetManager.TradeShopInfo(worked =>
    {
        if (!worked || !isActiveUI) return;
        GlobalUI.AddSubSceneBack(this);
        GlobalUI.Get<TradeShopUI>().Apply(TradeShopType.StrategyShop);
    });

    void OnClickReward()
    {
        if (Strategy.newRank == 0) GlobalUI.ShowShortMessage(Say(Texts.WinALevelFirst));
        else if (!Strategy.IsTodayReward) NetManager.StrategyTrainingReward(_ => OnReveal());
    }
}
