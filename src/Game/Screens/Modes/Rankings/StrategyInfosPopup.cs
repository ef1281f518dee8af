/*
 * Shows four lists of strategy training in one popup, two under each pair of tabs. ApplyReward and
 * ApplyRank are the ways in: Arrange sets the title and the pair of tabs, then ShowRewards or
 * ShowRecords fills the shared RankLists. The tabs call the same two methods when a page is
 * chosen.
 */
namespace Nivra.Game;

/// <summary>Strategy training in lists: what levels and ranks earn, or who stands where and who did before.</summary>
public sealed class StrategyInfosPopup : baseUI
{
    readonly RankLists lists = new();
    Label title = null!;
    Tabs rewardTabs = null!, recordTabs = null!;

    static StrategyManager Strategy => StrategyManager.I;

    protected override void Layout(Node root)
    {
        root.Add(Popup(out title, 680, 1080, Leave,
            rewardTabs = Tabs(Place.Top(64), ShowRewards, Texts.DailyReward, Texts.Prizes),
            recordTabs = Tabs(Place.Top(64), ShowRecords, Texts.Ranking, Texts.PastSeasons), lists));
        lists.Node.Place = Place.Fill(top: 62);
    }

    public override void Sample() => ApplyReward();

    /// <summary>Opens on the page that was open last.</summary>
    public void ApplyReward()
    {
        Arrange(Texts.RewardGuide, rewardTabs);
        ShowRewards(rewardTabs.Selected);
    }

    public void ApplyRank()
    {
        Arrange(Texts.Ranking, recordTabs);
        // Starts on the current ranking each time, unlike the rewards, which keep their page.
        ShowRecords(recordTabs.Selected = 0);
    }

    void Arrange(int name, Tabs tabs)
    {
        OnEnter();
        title.Text = Say(name);
        (rewardTabs.Node.On, recordTabs.Node.On) = (tabs == rewardTabs, tabs == recordTabs);
    }

    void ShowRewards(int page)
    {
        if (page == 0)
        {
            // The highest level first.
            var days = StrategyDayRewardTBL.GerDataList().AsEnumerable().Reverse().ToList();
            // Marks the lowest level that is not below the player's: with rows 5, 4, 3, 2, 1 and
            // level 3, the last match is index 2. Above all rows nothing matches, and the top row
            // is marked instead of none.
            lists.Show(days.Select(day => new RankReward(0, Say(Texts.Level, day.Level),
                    DropItem_Info.Listed(day.RewardItemType, day.RewardItemID, day.RewardItemCount)) { IsLevel = true }),
                Math.Max(0, days.FindLastIndex(day => day.Level >= Strategy.newLevel)));
            return;
        }
        var ranks = StrategyRankRewardTBL.GerDataList();
        // A row reaches to just before the next one: ranks 4 and 11 give "4~10". The last row has
        // no next, so its end stays empty, as in "11~". The cell hides the title of the first
        // three, which show medals.
        lists.Show(ranks.Select((row, i) => new RankReward(row.rank, $"{row.rank}~{ranks.ElementAtOrDefault(i + 1)?.rank - 1}",
                DropItem_Info.Listed(row.RewardType, row.RewardID, row.RewardCount))
                    { Plate = RankReward.PlateOf(row.rank) }),
            ranks.PlaceOfRank(Strategy.newRank));
    }

    void ShowRecords(int page)
    {
        // The player's own line stands below the ranking, even if the list lacks him; past seasons
        // have none, and the list takes its room.
        if (page == 0) lists.Show(Strategy.rankList.Select(Line), Line(Mine));
        else lists.Show(Strategy.seasonRankList.Select(Line));
    }

    static RankLine Line(StrategyRankInfo who) =>
        new(who.rank, who.userId, who.userName, who.profileCardID, who.profileFrameID, who.userLevel,
            $"<color=#00F4FF>{Say(Texts.Level, who.strategyLevel)}</color> / {Say(Texts.Turns, who.turn)}", Right: "")
        {
            ProfileType = 1,
        };

    /// <summary>
    /// Rank 1 is fixed, so each past season shows the first medal, with the season and its date at
    /// the end.
    /// </summary>
    static RankLine Line(StrategySeasonRankInfo who) =>
        new(1, who.userId, who.name, who.profileCardID, who.profileFrameID, who.userLevel,
            $"{Say(Texts.Level, who.clearLevel)} / {Say(Texts.Turns, who.clearTurn)}", Say(Texts.Season, who.nSeasonNo),
            $"{who.recordYear}/{who.recordMonth}/{who.recordDay}") { ProfileType = 1 };

    /// <summary>
    /// Put together anew at each call, so it follows the current rank, level and profile.
    /// </summary>
    static StrategyRankInfo Mine => new()
    {
        rank = Strategy.newRank, strategyLevel = Strategy.newLevel, turn = Strategy.newTurn,
        userId = PlayerData.I.UserIndex, userName = PlayerData.I.UserID, userLevel = PlayerData.I.UserLevel,
        profileCardID = PlayerData.I.ProfileCardID, profileFrameID = PlayerData.I.ProfileFrameID,
    };
}
