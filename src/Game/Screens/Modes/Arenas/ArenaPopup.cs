namespace Nivra.Game;

/// <summary>The arena's lists: who stands where, past seasons, duels fought, and what a rank earns.</summary>
public sealed class ArenaPopup : baseUI
{
    readonly RankLineCell own = new();
    Label title = null!, empty = null!, text_Notice = null!;
    Tabs tabs = null!;
    Node panel = null!;
    Grid<RankLine, RankLineCell> lines = null!;
    Grid<RankReward, RankRewardCell> rewards = null!;
    UI_Button recevieBtn = null!;

    protected override void Layout(Node root) => root.Add(Popup(out title, 680, 1080, Leave,
        tabs = Tabs(Place.Top(64), season => ShowLines(season == 0 ? Ranking : Seasons), Texts.Ranking, Texts.PastSeasons),
        text_Notice = Text("", Place.Top(48), Style.Small, color: Style.Faint),
        panel = Panel(default,
            lines = List<RankLine, RankLineCell>(Place.Fill(8, 4, 8, 4), RankLineCell.Height),
            rewards = List<RankReward, RankRewardCell>(Place.Fill(8, 4, 8, 4), RankRewardCell.Height),
            empty = Text(Texts.NoRecord, Place.Fill(), color: Style.Faint)),
        own.At(Place.Bottom(RankLineCell.Height)),
        recevieBtn = Button(Texts.Take, Look.Confirm, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight), OnClickRankingReward)));

    public override void Sample()
    {
        GlobalUI.Get<ArenaUI>().Sample();
        switch (eType)
        {
            case UI_TYPE.ArenaBattleRecordPopup: ShowBattles(eArenaType.single); break;
            case UI_TYPE.ArenaRankingRewardPopup: ShowRewards(eArenaType.single, 17); break;
            default: ShowRanking(eArenaType.single, ArenaManager.I.mySingleArenaInfo); break;
        }
    }

    static IEnumerable<RankLine> Ranking => ArenaManager.I.arenaRanking.Select(who => new RankLine(who, Standing(who)));

    static IEnumerable<RankLine> Seasons => ArenaManager.I.arenaSeasonRecord.Select(who =>
        new RankLine(who, Say(Texts.Season, who.seasonNo), $"{who.Year}/{who.Month}/{who.Day}"));

    static string Standing(ArenaDataInfo who) => who.type == (int)eArenaType.single ? $"{who.point:#,0}" : "";

    public void ShowRanking(eArenaType arena, ArenaDataInfo mine)
    {
        var player = PlayerData.I;
        own.Show(new(mine.rankNo, player.UserIndex, player.UserID, player.ProfileCardID, player.ProfileFrameID, player.UserLevel,
            UIUtil.GetValueToString(ArenaManager.GetMyDeckPower(arena)), arena == eArenaType.single ? $"{mine.point:#,0}" : ""));
        Arrange(Texts.Ranking, top: arena == eArenaType.single ? 72 : 0, bottom: RankLineCell.Height + 12);
        (tabs.Node.On, tabs.Selected, own.Node.On) = (arena == eArenaType.single, 0, true);
        ShowLines(Ranking);
    }

    public void ShowBattles(eArenaType arena)
    {
        Arrange(Texts.Duels);
        ShowLines(ArenaManager.I.arenaBattleRecord.Select(battle => new RankLine(battle, arena == eArenaType.single ? $"{battle.addPoint:+0;-0;+0}" : Change(battle),
            Since(battle.elapsedTimeSec), battle.bWin ? Style.Good : Style.Bad) { Mark = Say(battle.bWin ? Texts.Won : Texts.Lost) }));
    }

    static string Change(ArenaDataInfo battle) => battle.rankNo == battle.prevRank ? Say(Texts.RankKept, battle.rankNo) : $"{battle.prevRank} > {battle.rankNo}";

    static string Since(int seconds) => seconds switch
    {
        >= 86400 => Say(Texts.DaysAgo, seconds / 86400),
        >= 3600 => Say(Texts.HoursAgo, seconds / 3600),
        _ => Say(Texts.MinutesAgo, seconds / 60),
    };

    void ShowLines(IEnumerable<RankLine> list)
    {
        lines.Show([.. list]);
        lines.GoTo(0);
        empty.Node.On = lines.Items.Count == 0;
    }

    /// <param name="rank">The player's, whose row is marked.</param>
    public void ShowRewards(eArenaType arena, int rank)
    {
        var isSingle = arena == eArenaType.single;
        var rows = isSingle ? ArenaRankTBL.GetData() : ArenaTeamRankTBL.GetData();
        Arrange(Texts.Prizes, top: 56, bottom: isSingle ? Style.ButtonHeight + Style.Gap : 0);
        text_Notice.Text = Say(isSingle ? Texts.PaidAtTheEnd : Texts.GathersMeanwhile);
        (text_Notice.Node.On, recevieBtn.Node.On, rewards.Node.On, lines.Node.On) = (true, isSingle, true, false);
        ShowClaim();
        rewards.Show([.. rows.Select((row, i) => RankReward.Of(row.Rank, i + 1 < rows.Count ? rows[i + 1].Rank : 0,
            row.RewardItemType.Select((kind, j) => new DropItem_Info(kind, row.RewardItemID[j], row.RewardItemCount[j])).Where(reward => reward.eType != REWARD_ITEM_TYPE.NONE)))]);
        rewards.Selected = RankReward.Find([.. rows.Select(row => row.Rank)], rank);
        rewards.GoTo(rewards.Selected, .5f);
    }

    /// <summary>Opens with the list alone; whoever needs more shows it afterwards.</summary>
    void Arrange(int name, float top = 0, float bottom = 0)
    {
        OnEnter();
        title.Text = Say(name);
        panel.Place = Place.Fill(top: top, bottom: bottom);
        lines.Node.On = true;
        tabs.Node.On = text_Notice.Node.On = own.Node.On = recevieBtn.Node.On = rewards.Node.On = empty.Node.On = false;
    }

    void ShowClaim()
    {
        recevieBtn.SetButtonActive(ArenaManager.I.IsSingleRankReward());
        recevieBtn.SetButtonNotifyCation(ArenaManager.I.IsSingleRankReward());
    }

    void OnClickRankingReward()
    {
        if (!ArenaManager.I.bButtonPause) NetManager.SingleArenaRankReward(_ => ShowClaim());
    }
}
