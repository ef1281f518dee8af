/*
 * Uses one window for several arena lists: ranking, past seasons, duels and prizes. Each public
 * Show method calls Arrange, which opens the window bare, then turns on the controls it needs and
 * fills lists. Rankings, seasons and duels are read from ArenaManager, so its data must have
 * arrived first; Sample therefore shows ranking and duels from the callbacks of their requests.
 */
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
        recevieBtn = Button(Texts.Take, Verb.Claim, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight), OnClickRankingReward)
            .WhenGrey(Texts.PaidAtTheEnd)));

    public override void Sample()
    {
        const eArenaType single = eArenaType.single;
        var arena = ArenaManager.I;
        GlobalUI.Get<ArenaUI>().Apply();
        // The same class stands behind several UI types, and eType tells which one is being
        // sampled.
        switch (eType)
        {
            case UI_TYPE.ArenaBattleRecordPopup: arena.GetBattleRecord(single, _ => ShowBattles()); break;
            case UI_TYPE.ArenaRankingRewardPopup: ShowRewards(single); break;
            default: arena.GetRankingInfo(single, _ => ShowRanking(single, arena.mySingleArenaInfo)); break;
        }
    }

    public void ShowRanking(eArenaType arena, ArenaDataInfo standing)
    {
        var player = PlayerData.I;
        // Kept in a field so that the tabs can return to the ranking without building the player's
        // line again. The type is set because Ranked decides by it whether to show points.
        mine = Ranked(new()
        {
            type = (int)arena, rankNo = standing.rankNo, point = standing.point, power = ArenaManager.GetMyDeckPower(arena),
            userIdx = player.UserIndex, userName = player.UserID, userLevel = player.UserLevel,
            profileID = player.ProfileCardID, frameID = player.ProfileFrameID,
        });
        // Only the single arena has tabs, so only there does the list start lower.
        Arrange(Texts.Ranking, top: arena == eArenaType.single ? 62 : 0);
        (tabs.Node.On, tabs.Selected) = (arena == eArenaType.single, 0);
        ShowSeason(0);
    }

    /// <param name="past">0 for the ranking of today, 1 for the player's seasons before.</param>
    void ShowSeason(int past)
    {
        if (past == 0) lists.Show(ArenaManager.I.arenaRanking.Select(Ranked), mine);
        else lists.Show(ArenaManager.I.arenaSeasonRecord.Select(Past));
    }

    public void ShowBattles()
    {
        Arrange(Texts.Duels);
        lists.Show(ArenaManager.I.arenaBattleRecord.Select(Fought));
    }

    static RankLine Ranked(ArenaDataInfo who) =>
        new(who, who.type == (int)eArenaType.single ? $"{who.point}" : "") { Plate = RankReward.PlateOf(who.rankNo) };

    /// <summary>The server tells no rank for it.</summary>
    static RankLine Past(ArenaDataInfo season) =>
        new(season, $"{season.point}", $"{season.Year}/{season.Month}/{season.Day}")
        {
            Mark = (Say(Texts.Season, season.seasonNo), Style.Ink),
        };

    /// <summary>The server tells no power for it.</summary>
    static RankLine Fought(ArenaDataInfo duel)
    {
        // In the single arena the change of points is shown with its sign, such as +12, -8 or +0,
        // and zero counts as good. Otherwise an unchanged rank is named once in white, while a
        // move from 9 to 5 shows both ranks and counts as good, because the smaller number is the
        // better rank.
        var (change, tint) = duel.type == (int)eArenaType.single ? ($"{duel.addPoint:+0;-0;+0}", Tint(duel.addPoint >= 0))
            : duel.rankNo == duel.prevRank ? (Say(Texts.RankKept, duel.rankNo), Color.White)
            : ($"{Say(Texts.Rank, duel.prevRank)} > {Say(Texts.Rank, duel.rankNo)}", Tint(duel.rankNo < duel.prevRank));
        return new(duel, change, Since(duel.elapsedTimeSec), tint)
        {
            Below = "", Mark = (Say(duel.bWin ? Texts.Won : Texts.Lost), Tint(duel.bWin)),
        };

        static Color Tint(bool isGood) => isGood ? Style.Good : Style.Bad;
    }

    /// <summary>
    /// Whole units only, rounded down: 90000 seconds are 1 day, 7300 are 2 hours, 59 are 0 minutes.
    /// A negative time counts as 0.
    /// </summary>
    static string Since(int seconds) => seconds switch
    {
        >= 86400 => Say(Texts.DaysAgo, seconds / 86400),
        >= 3600 => Say(Texts.HoursAgo, seconds / 3600),
        _ => Say(Texts.MinutesAgo, Math.Max(0, seconds) / 60),
    };

    public void ShowRewards(eArenaType arena)
    {
        var isSingle = arena == eArenaType.single;
        // Room at the bottom is kept only for the single arena, which alone shows the button.
        Arrange(isSingle ? Texts.Arena : Texts.TeamArena, top: 56, bottom: isSingle ? Style.ButtonHeight + Style.Gap : 0);
        text_Notice.Text = Say(isSingle ? Texts.PaidAtTheEnd : Texts.GathersMeanwhile);
        (text_Notice.Node.On, recevieBtn.Node.On) = (true, isSingle);
        ShowPrizes(isSingle);
    }

    /// <summary>The player's row is marked; as long as last season's reward waits, the one that "Claim" pays.</summary>
    void ShowPrizes(bool isSingle)
    {
        var arena = ArenaManager.I;
        var rank = !isSingle ? arena.myTeamArenaInfo.rankNo
            : arena.IsSingleRankReward() ? arena.mySingleArenaInfo.prevRank : arena.mySingleArenaInfo.rankNo;
        var rows = isSingle ? ArenaRankTBL.GetData() : ArenaTeamRankTBL.GetData();
        lists.Show(rows.Select(Prize), rows.PlaceOfRank(rank), align: 0);
        recevieBtn.SetButtonActive(arena.IsSingleRankReward());
        recevieBtn.SetButtonNotifyCation(IssueManager.IssueCheck(eIssueMarkMenuType.ArenaRankingReward));

        // A row holds only the first rank of its band; the end is one less than the next row's
        // first. Rows starting at 4 and 11 give "4~10th", and a last row starting at 101 gives
        // "101th~". This needs the rows in rising order of rank.
        RankReward Prize(ArenaRankReferenceData row, int i) =>
            new(row.Rank, i + 1 < rows.Count ? $"{row.Rank}~{rows[i + 1].Rank - 1}th" : $"{row.Rank}th~",
                DropItem_Info.Listed(row.RewardItemType, row.RewardItemID, row.RewardItemCount))
            {
                Note = isSingle ? "" : Say(Texts.PerMinute),
            };
    }

    /// <summary>Opens with the list alone; whoever needs more shows it afterwards.</summary>
    void Arrange(int name, float top = 0, float bottom = 0)
    {
        // Callers must turn on tabs, notice or button after this call, since it hides them all and
        // would undo an earlier choice.
        OnEnter();
        title.Text = Say(name);
        lists.Node.Place = Place.Fill(top: top, bottom: bottom);
        tabs.Node.On = text_Notice.Node.On = recevieBtn.Node.On = false;
    }

    void OnClickRankingReward()
    {
        // The answer calls ShowPrizes, not ShowRewards, so rows, button and mark are renewed
        // without entering the window a second time.
        if (ArenaManager.I.IsSingleRankReward() && !ArenaManager.I.bButtonPause)
            NetManager.SingleArenaRankReward(_ => ShowPrizes(isSingle: true));
    }
}
