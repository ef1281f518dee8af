/*
 * Walks through the single arena and the team arena by tapping what is on screen, then compares
 * the rows shown with ArenaManager's state and with table values. Where a test needs a special
 * account, Change prepares it before the arena is opened. Open leads from the lobby to the arena's
 * page, and Fight plays one whole duel and comes back to it. PassMidnight, PassWeek and the
 * server's Fault hook move the time, which ends days and seasons between two taps or in the middle
 * of a call.
 */
using Nivra.Server;
using static Nivra.Game.Kit;

namespace Nivra.Game.Tests;

public sealed class ArenaWalks : Walk
{
    const string Chest = "items/chest_gold";

    static ArenaManager Arena => ArenaManager.I;
    static int Ticket => DefaultDataTBL.GetData(DefaultData.arena_ticket_id);
    /// <summary>
    /// Looks the list up anew at each use and throws unless exactly one list of such rows is shown,
    /// so the right page must be open first.
    /// </summary>
    static IReadOnlyList<RankLine> Lines => Tour.Shown<IListOf<RankLine>>().Single().Items;
    static IReadOnlyList<RankReward> Prizes => Tour.Shown<IListOf<RankReward>>().Single().Items;

    void Open(int arena)
    {
        Tap(Texts.Adventure);
        Tap(arena);
        See(Texts.Duel);
    }

    [Fact]
    public void ChestsListsAndTheLastSeasonsReward()
    {
        Open(Texts.Arena);
        Tap(Chest, place: 1);
        See(UI_TYPE.ArenaItemTipPopUp);
        Tap(Chest, place: 0);
        Assert.NotEmpty(TakeRewards());
        Tap("items/chest_gold_open");
        See(UI_TYPE.ArenaItemTipPopUp);

        Tap(Texts.Ranking);
        // Ranks count from 1 and rows from 0: whoever is third stands in Lines[2].
        var (own, power) = (Lines[Arena.mySingleArenaInfo.rankNo - 1], ArenaManager.GetMyDeckPower(eArenaType.single));
        Assert.Equal((PlayerData.I.UserID, UIUtil.GetValueToString(power)), (own.Name, own.Below));
        Tap(Texts.PastSeasons);
        Read("1380");
        Back();
        Tap(Texts.Duels);
        Assert.Equal(7, Lines.Count);
        // Compares two things at once: nothing stands below the name, and the change in points
        // begins with a plus exactly when the duel was won.
        Assert.All(Lines, duel =>
            Assert.Equal(("", duel.Mark!.Value.Words == Say(Texts.Won)), (duel.Below, duel.Right[0] == '+')));
        Back();

        Tap(Texts.RewardGuide);
        Assert.Equal("4~10th", Prizes[3].Title);
        Assert.Equal("1000th~", Prizes[^1].Title);
        Tap(Texts.Take);
        Assert.NotEmpty(TakeRewards());
        Assert.False(CanTap(Texts.Take));
        Back();

        Tap(Texts.Exchange);
        See(UI_TYPE.TradeShopUI);
        Back();
        // ToList is needed because Select is lazy: without it the names would be read after the
        // tap, and Except would find nobody new.
        var before = Arena.opponents.Select(rival => rival.userName).ToList();
        Tap(Texts.OtherOpponents);
        Read(Arena.opponents.Select(rival => rival.userName).Except(before).First());
    }

    [Fact]
    public void DuelsCostTicketsUntilTheDayAndTheSeasonEnd()
    {
        var free = DefaultDataTBL.GetData(DefaultData.arena_free_count);
        // Uses up the free duels and leaves a single ticket: of 5 held, 4 are taken. The first
        // Fight spends it, so that the next try must ask for one.
        Change(account =>
        {
            account.Get<Uses>()[Use.Arena] = free;
            account.Get<Bag>().Take(Ticket, account.Get<Bag>().Items[Ticket].Count - 1);
        });
        Open(Texts.Arena);
        var beaten = Arena.opponents[0].userIdx;
        Fight();
        Read(Say(Texts.DuelsFought, 8));
        // Opponents change with every tap, so the beaten one is looked for in the offer right
        // after the duel and in the nine that follow.
        for (var offer = 0; offer < 10; offer++)
        {
            Assert.DoesNotContain(Arena.opponents, rival => rival.userIdx == beaten);
            Tap(Texts.OtherOpponents);
        }
        Tap(Texts.Duel);
        Read(Texts.NeedsTicket);

        PassMidnight();
        Read(Say(Texts.FreePlays, free, free));
        Tap(Texts.Duel);
        Tap(Texts.ClearAtOnce);
        Tap(Texts.SetOut);
        Linger(2);
        // This popup comes up only sometimes, and would lie over the way back.
        if (GlobalUI.IsShown(UI_TYPE.FirstBuyBenefitPopup)) Back();
        Tap(Texts.GoBack);
        Read(Say(Texts.FreePlays, free - 1, free));
        // The others go on until Sunday.
        while (Clock.Now.DayOfWeek != DayOfWeek.Sunday) PassMidnight();
        // Both are noted before the week passes, because the new season replaces them.
        var (rank, best) = (Arena.mySingleArenaInfo.rankNo, Arena.upRankers[0].point);
        PassWeek();
        Read(Say(Texts.DuelsFought, 0));
        // For them it begins anew too.
        Assert.InRange(Arena.upRankers[0].point, 1000, best - 300);
        Tap(Texts.RewardGuide);
        // The marked row is kept before the reward is taken, since afterwards the mark moves to
        // the last row, where a player without duels in the new season stands.
        var marked = Marked();
        Tap(Texts.Take);
        Read($"No. {rank}");
        Assert.Equal(marked.Rewards[0].nCount, TakeRewards()[0].nCount);
        Assert.Equal(Prizes[^1], Marked());

        static RankReward Marked() => Tour.Shown<RankRewardCell>().Single(row => row.Selected).Item;
    }

    [Fact]
    public void ADuelPreparedOnSundayCountsFromTheNewSeasonsStart()
    {
        Open(Texts.Arena);
        Tap(Texts.Duel);
        // The week ends between choosing the opponent and setting out, so the points must be
        // reckoned from the start score and not from those of the old season.
        PassWeek();
        Tap(Texts.SetOut);
        SkipBattle();
        var (points, change) = (Arena.ClearInfo!.point, Arena.ClearInfo.subPoint);
        // Taking the change off the new points gives those before the duel: start score + 20 with
        // a change of 20 leads back to the start score.
        Assert.Equal(DefaultDataTBL.GetData(DefaultData.pvp_start_score), points - change);
    }

    /// <summary>The season or the day ends while the result is on its way.</summary>
    [Theory]
    [InlineData(Texts.Arena)]
    [InlineData(Texts.TeamArena)]
    public void ADuelAtTheLastMomentShowsWhatItHasChanged(int arena)
    {
        // Id 0 is the player's own place in the ranking. He is put first and removed further down,
        // so that he is listed once and has a place to lose.
        Change(account => account.Get<TeamArena>().Ranking = [0, .. account.Get<TeamArena>().Ranking.Where(id => id != 0)]);
        Open(arena);
        Tap(Texts.Duel);
        Server.Fault = call =>
        {
            // The hook serves only to move the clock: the rest of the week passes while the result
            // is being asked for, after the battle itself is over.
            if (call.EndsWith("ArenaGameResult")) Clock.Pass(Day.WeekSecondsLeft);
            return null;
        };
        Tap(Texts.SetOut);
        SkipBattle();
        var (now, before) = (Arena.ClearInfo!.point, Arena.ClearInfo.subPoint);
        // subPoint is a change in points in the single arena, but the former place in the team
        // arena. There it must not be the first place, which he lost in the night before the
        // result counted.
        if (arena == Texts.Arena) Assert.Equal(DefaultDataTBL.GetData(DefaultData.pvp_start_score), now - before);
        else Assert.NotEqual(1, before);
    }

    [Fact]
    public void APlaceThatIsLostAtNightIsSeenAtOnce()
    {
        Change(account =>
        {
            var ranking = account.Get<TeamArena>().Ranking;
            ranking.Remove(0);
            ranking.Insert(0, 0);
        });
        Open(Texts.TeamArena);
        Assert.Equal(1, Arena.myTeamArenaInfo.rankNo);
        // Nobody stands above the first, so there are no other opponents to ask for, and the
        // button has to say why.
        AskWhy(Texts.OtherOpponents);
        Read(Texts.NobodyAbove);
        PassMidnight();
        var rank = Arena.myTeamArenaInfo.rankNo;
        Assert.NotEqual(1, rank);
        Tap(Texts.Duels);
        // The newest entry comes first, and a place lost overnight is listed among the duels
        // although he fought none.
        Assert.Equal(($"No. 1 > No. {rank}", Style.Bad), (Lines[0].Right, Lines[0].Tint));
    }

    [Fact]
    public void TheTeamArenaFromItsChestToADuel()
    {
        Open(Texts.TeamArena);
        // Read before the tap, because taking the reward empties the chest, as the second tap
        // shows.
        var gathered = Arena.myTeamArenaInfo.point;
        Tap(Chest);
        Assert.Equal(gathered, TakeRewards().Single().nCount);
        Tap(Chest);
        Assert.Equal("Nothing to collect yet", Popup);
        Tap(Texts.Ok);

        var (before, tickets) = (Arena.myTeamArenaInfo.rankNo, ItemInvenManager.I.GetItemCount(Ticket));
        // The last opponent's place is noted before the duel, since the winner takes it over: from
        // 50 against 45 he comes to 45.
        var theirs = Arena.teamArenaOpponents[^1].rankNo;
        Fight(Arena.teamArenaOpponents.Count - 1);
        Assert.Equal((theirs, tickets - 1), (Arena.myTeamArenaInfo.rankNo, ItemInvenManager.I.GetItemCount(Ticket)));
        Tap(Texts.Duels);
        Assert.Equal(($"No. {before} > No. {theirs}", Style.Good), (Lines[0].Right, Lines[0].Tint));
        // The entry below is an older duel that left him where he was, hence neither good nor bad
        // in colour.
        Assert.Equal(($"Still No. {before}", Microsoft.Xna.Framework.Color.White), (Lines[1].Right, Lines[1].Tint));
        Back();
        Tap(Texts.Ranking);
        Assert.Equal(PlayerData.I.UserID, Lines[theirs - 1].Name);
        Back();
        Tap(Texts.RewardGuide);
        Read(Texts.PerMinute);
        Assert.False(CanRead(Texts.Take));
    }

    [Fact]
    public void WhereTwoTeamsHaveEverybodyTheThirdStillGetsItsShare()
    {
        // Leaves nobody free: the third team is emptied, and every heroine outside the first two
        // loses her stars and levels. The automatic line-up can then fill the third only with
        // members of the other teams.
        Change(account =>
        {
            account.Get<SyncSlots>().Slots.Clear();
            var teams = account.Get<Decks>().Slots;
            teams[(int)DECK_INDEX.E_PVP_3VS3_3] = new int[DeckManager.Places];
            foreach (var (id, heroine) in account.Get<Cards>().Heroines)
                if (!teams[(int)DECK_INDEX.E_PVP_3VS3_1].Concat(teams[(int)DECK_INDEX.E_PVP_3VS3_2]).Contains(id))
                    heroine.Star = heroine.Level = 0;
        });
        Open(Texts.TeamArena);
        Tap(Texts.Duel);
        Tap(Texts.SetOut);
        // Setting out with an empty team is refused first, which proves that the later start of
        // the battle is due to the automatic line-up.
        Assert.Equal(Say(Texts.EmptyTeams), Popup);
        Tap(Texts.Ok);
        Tap(Texts.AutoTeam);
        Tap(Texts.SetOut);
        Scene("BattleScene");
    }

    /// <summary>Else the same advice would come again after the next defeat.</summary>
    [Fact]
    public void ADuelOfWhichOnlyTheEndIsSeenUsesUpNoAdvice()
    {
        Change(account =>
        {
            // Level 1 for all whom he owns makes sure that both battles are lost.
            foreach (var heroine in account.Get<Cards>().Heroines.Values.Where(card => card.Star > 0)) heroine.Level = 1;
        });
        Tap(Texts.Journey);
        Tap(Texts.SetOut);
        Tap(Texts.SetOut);
        SkipBattle();
        // Kept after the defeat that was watched. The second one, cleared at once, also shows the
        // way to grow stronger but must leave this value as it is.
        var heard = GameOption.LastAdvice;
        Assert.NotEmpty(heard);
        Linger(4);
        if (GlobalUI.IsShown(UI_TYPE.FirstBuyBenefitPopup)) Back();
        Tap(Texts.Lobby);
        Scene(nameof(MainScene));

        Open(Texts.Arena);
        Tap(Texts.Duel);
        Tap(Texts.ClearAtOnce);
        Tap(Texts.SetOut);
        See(Texts.GrowStronger);
        Assert.Equal(heard, GameOption.LastAdvice);
    }

    /// <summary>
    /// Starts and ends on the arena's page, so that calls can follow one another. The opponent is
    /// the place of his button among those for a duel, counted from 0.
    /// </summary>
    void Fight(int opponent = 0)
    {
        Tap(Texts.Duel, opponent);
        Tap(Texts.SetOut);
        SkipBattle();
        Linger(2);
        if (GlobalUI.IsShown(UI_TYPE.FirstBuyBenefitPopup)) Back();
        Tap(Texts.GoBack);
        See(Texts.Duel);
    }
}
