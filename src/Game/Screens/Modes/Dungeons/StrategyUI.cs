namespace Nivra.Game;

/// <summary>
/// A season's enemies at a level that the player dares: the best level ranks him, and brings a reward each day.
/// </summary>
public sealed class StrategyUI : baseUI
{
    /// <summary>Seconds between two steps of a held button, and after the first second.</summary>
    const float Slow = .4f, Fast = .1f;

    /// <summary>Seconds for which a ranking is fresh enough to be shown again.</summary>
    const double RankingLasts = 60;

    readonly BossView boss = new() { ShowsPower = false };
    readonly RewardRow rewards = new(5);
    Label level = null!, rank = null!, setLevel = null!;
    UI_Button reward = null!;
    Node battleReady = null!, battleIssueObj = null!;
    double nextRanking;

    static StrategyManager Strategy => StrategyManager.I;

    protected override void Layout(Node root)
    {
        var figure = Place.At(0, 0, 300, 84);
        var (width, height) = (UI_RoundButton.Width, UI_RoundButton.Height);
        var battle = new InstantBattleUI(OnClickBattle).At(InstantBattleUI.Right);
        battle.Node.Add(battleIssueObj = Badge(Place.TopRight(-4, -4, 32, 32)));
        root.Add(Page(Texts.Strategy, Leave, scene: "places/strategy", guide: Texts.AboutStrategy, parts: [
            Dusk(512),
            boss.At(Place.Fill(60, 136, 60, 448)),
            Row(Place.Top(84), gap: 24, parts: [Figure(Texts.BestLevel, figure, out level),
                Figure(Texts.YourRank, figure, out rank)]),
            new Box { Color = Style.Night.Fade(.75f), Radius = 16 }.At(Place.TopMiddle(0, 92, 288, 32)),
            new TimeLeft(() => Strategy.SeasonTimer) { Format = TimeLeft.DaysAndClock }.At(Place.Top(32, down: 92)),
            new UI_RoundButton("menu/ranking", Texts.Ranking, OnClickRanking).At(Place.TopLeft(16, 112, width, height)),
            new UI_RoundButton("menu/gift", Texts.RewardGuide, OnClickRewardInfo).At(Place.TopRight(16, 112, width, height)),
            new UI_RoundButton("menu/exchange", Texts.Exchange, OnClickStrategyShop).At(Place.TopRight(16, 224, width, height)),
            battleReady = Group(Place.Fill(),
                Row(Place.Bottom(72, up: 352), gap: 12, parts: [
                    Step("-10", -10), Step("-1", -1), setLevel = Heading("", Place.At(0, 0, 232, 72)),
                    Step("+1", 1), Step("+10", 10)]),
                Panel(Place.Bottom(200, up: 132, side: 16),
                    Strong(Texts.DailyReward, Place.TopLeft(24, 16, 320, 36), align: Align.Left),
                    new TimeLeft(() => Strategy.SeasonTimer, align: Align.Right) { Format = TimeLeft.Clock }
                        .At(Place.TopRight(24, 16, 280, 36)),
                    rewards.At(Place.Bottom(112, up: 24))),
                reward = Button(Texts.Take, Verb.Claim, InstantBattleUI.Left, OnClickReward)
                    .Marked(eIssueMarkMenuType.StrategyDayReward),
                battle)]));
    }

    /// <summary>Held down, it goes on stepping, faster after a second.</summary>
    UI_Button Step(string name, int by)
    {
        var (held, stepped) = (0f, 0f);
        var button = Button(name, Look.Plain, Place.At(0, 0, 96, 72), () => { });
        button.button.OnPressed += () =>
        {
            held = stepped = 0;
            SubLevelSetting(by);
        };
        button.button.WhilePressed = () =>
        {
            held += Time.Delta;
            if (held - stepped < (held > 1 ? Fast : Slow)) return;
            stepped = held;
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
        var day = StrategyDayRewardTBL.GetDataByLevel(Strategy.newLevel) ?? StrategyDayRewardTBL.GerDataList().LastOrDefault();
        if (day is { } row)
            rewards.Show(DropItem_Info.Listed(row.RewardItemType, row.RewardItemID, row.RewardItemCount));
        level.Text = Say(Texts.Level, Strategy.newLevel);
        rank.Text = RankMark.InWords(Strategy.newRank);
        battleIssueObj.On = Strategy.newRank == 0;
        reward.Look = Strategy.IsDayReward() ? Verb.Claim : Look.Plain;
        SubLevelSetting(0);
    }

    /// <summary>It may have been the last day of a season.</summary>
    protected internal override void OnNewDay()
    {
        nextRanking = 0;
        NetManager.StrategyTrainingRankReward();
        OnReveal();
    }

    void SubLevelSetting(int by)
    {
        if (StrategyDayRewardTBL.GerDataList() is not [var lowest, .., var highest]) return;
        Strategy.set_Level = Math.Clamp(Strategy.set_Level + by, lowest.Level, highest.Level);
        setLevel.Text = Say(Texts.Level, Strategy.set_Level);
    }

    void OnClickBattle()
    {
        if (StrategyTBL.GetData(Strategy.currentRefID) is not { } season) return;
        if (StrategyDayRewardTBL.GetDataByLevel(Strategy.set_Level) is not { } day) return;
        GlobalUI.AddSubSceneBack(this);
        Strategy.ApplyStageStrategy(season, day);
        Strategy.strategyBattleTitle = $"{Say(Texts.Strategy)} - {Say(Texts.Level, Strategy.set_Level)}";
        GlobalUI.Get<BattleReadyUI>().ApplyFromStrategy(season, "places/strategy", Strategy.strategyBattleTitle);
    }

    /// <summary>The controls of the battle give way to it.</summary>
    StrategyInfosPopup Infos()
    {
        var popup = GlobalUI.Get<StrategyInfosPopup>();
        battleReady.Hide();
        popup.SetExitFunc(() => battleReady.Show());
        return popup;
    }

    void OnClickRewardInfo() => Infos().ApplyReward();

    void OnClickRanking()
    {
        if (Time.Now < nextRanking) Infos().ApplyRank();
        else NetManager.StrategyTrainingRank(worked =>
        {
            if (!worked || !isActiveUI) return;
            nextRanking = Time.Now + RankingLasts;
            Infos().ApplyRank();
        });
    }

    void OnClickStrategyShop() => TradeShopUI.Visit(TradeShopType.StrategyShop, this);

    void OnClickReward()
    {
        if (Strategy.newRank == 0) GlobalUI.ShowShortMessage(Say(Texts.WinALevelFirst));
        else if (!Strategy.IsTodayReward) NetManager.StrategyTrainingReward(Refresh);
    }
}
