namespace Nivra.Game;

/// <summary>
/// A season's enemies at a level that the player dares: the best level ranks him, and brings a reward each day.
/// </summary>
public sealed partial class StrategyUI : baseUI
{
    /// <summary>Seconds for which a ranking is fresh enough to be shown again.</summary>
    const double RankingLasts = 60;

    double nextRanking;

    static StrategyManager Strategy => StrategyManager.I;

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
        battle.Waits = Strategy.newRank == 0;
        // Not golden: a better level may still be won before the reward is taken.
        reward.Look = Strategy.IsDayReward() ? Look.Secondary : Look.Plain;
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
        else if (Strategy.IsTodayReward) GlobalUI.ShowShortMessage(Say(Texts.OverForToday));
        else NetManager.StrategyTrainingReward(Refresh);
    }
}
