namespace Nivra.Game;

/// <summary>The arena's lists: who stands where, past seasons, duels fought, and what a rank earns.</summary>
public sealed class ArenaPopup : baseUI
{
    readonly RankLists lists = new();
    Label title = null!, text_Notice = null!;
    Tabs tabs = null!;
    UI_Button recevieBtn = null!;
    RankLine? mine;

    protected override void Layout(Node root) => root.Add(Popup(out title, 680, 1080, Leave,
        tabs = Tabs(Place.Top(64), ShowSeason, Texts.Ranking, Texts.PastSeasons),
        text_Notice = Text("", Place.Top(48), Style.Small, color: Style.Faint),
        lists,
        recevieBtn = Button(Texts.Take, Verb.Claim, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight), OnClickRankingReward)));

    public override void Sample()
    {
        const eArenaType single = eArenaType.single;
        var arena = ArenaManager.I;
        switch (eType)
        {
            case UI_TYPE.ArenaBattleRecordPopup: arena.GetBattleRecord(single, _ => ShowBattles(single)); break;
            case UI_TYPE.ArenaRankingRewardPopup: ShowRewards(single, arena.mySingleArenaInfo.rankNo); break;
            default: arena.GetRankingInfo(single, _ => ShowRanking(single, arena.mySingleArenaInfo)); break;
        }
    }

    public void ShowRanking(eArenaType arena, ArenaDataInfo standing)
    {
        var player = PlayerData.I;
        mine = new(standing.rankNo, player.UserIndex, player.UserID, player.ProfileCardID, player.ProfileFrameID, player.UserLevel,
            UIUtil.GetValueToString(ArenaManager.GetMyDeckPower(arena)), arena == eArenaType.single ? $"{standing.point:#,0}" : "");
        Arrange(Texts.Ranking, top: arena == eArenaType.single ? 62 : 0);
        (tabs.Node.On, tabs.Selected) = (arena == eArenaType.single, 0);
        ShowSeason(0);
    }

    /// <param name="past">0 for the ranking of today, 1 for the player's seasons before.</param>
    void ShowSeason(int past)
    {
        if (past == 0) lists.Show(ArenaManager.I.arenaRanking.Select(who => new RankLine(who, who.type == (int)eArenaType.single ? $"{who.point:#,0}" : "")), mine);
        else lists.Show(ArenaManager.I.arenaSeasonRecord.Select(who => new RankLine(who, Say(Texts.Season, who.seasonNo), $"{who.Year}/{who.Month}/{who.Day}")));
    }

    public void ShowBattles(eArenaType arena)
    {
        Arrange(Texts.Duels);
        lists.Show(ArenaManager.I.arenaBattleRecord.Select(battle => new RankLine(battle, arena == eArenaType.single ? $"{battle.addPoint:+0;-0;+0}" : Change(battle),
            Since(battle.elapsedTimeSec), battle.bWin ? Style.Good : Style.Bad) { Mark = Say(battle.bWin ? Texts.Won : Texts.Lost) }));
    }

    static string Change(ArenaDataInfo battle) => battle.rankNo == battle.prevRank ? Say(Texts.RankKept, battle.rankNo) : $"{battle.prevRank} > {battle.rankNo}";

    static string Since(int seconds) => seconds switch
    {
        >= 86400 => Say(Texts.DaysAgo, seconds / 86400),
        >= 3600 => Say(Texts.HoursAgo, seconds / 3600),
        _ => Say(Texts.MinutesAgo, seconds / 60),
    };

    /// <param name="rank">The player's, whose row is marked.</param>
    public void ShowRewards(eArenaType arena, int rank)
    {
        var isSingle = arena == eArenaType.single;
        var rows = isSingle ? ArenaRankTBL.GetData() : ArenaTeamRankTBL.GetData();
        Arrange(Texts.Prizes, top: 56, bottom: isSingle ? Style.ButtonHeight + Style.Gap : 0);
        text_Notice.Text = Say(isSingle ? Texts.PaidAtTheEnd : Texts.GathersMeanwhile);
        (text_Notice.Node.On, recevieBtn.Node.On) = (true, isSingle);
        ShowClaim();
        lists.Show(rows.Select((row, i) => RankReward.Of(row.Rank, i + 1 < rows.Count ? rows[i + 1].Rank : 0,
            RankReward.RewardsOf(row.RewardItemType, row.RewardItemID, row.RewardItemCount))), rows.PlaceOfRank(rank));
    }

    /// <summary>Opens with the list alone; whoever needs more shows it afterwards.</summary>
    void Arrange(int name, float top = 0, float bottom = 0)
    {
        OnEnter();
        title.Text = Say(name);
        lists.Node.Place = Place.Fill(top: top, bottom: bottom);
        tabs.Node.On = text_Notice.Node.On = recevieBtn.Node.On = false;
    }

    void ShowClaim()
    {
        recevieBtn.SetButtonActive(ArenaManager.I.IsSingleRankReward());
        recevieBtn.SetButtonNotifyCation(IssueManager.IssueCheck(eIssueMarkMenuType.ArenaRankingReward));
    }

    void OnClickRankingReward()
    {
        if (!ArenaManager.I.bButtonPause) NetManager.SingleArenaRankReward(_ => ShowClaim());
    }
}
