/*
 * Runs the server's rules against the full game data while the clock jumps forward, back and
 * between time zones. A test sets World.Clock with At, calls rules through requests made by Asks,
 * and looks at the account's state and letters. Where the state has to outlive a session, the test
 * saves the account's changes to the store and goes on with a new Account read from it. Together
 * the tests hold that progress ends with its period, that ended periods are paid once, and that a
 * clock put back neither costs the player anything nor pays twice.
 */
using System.Text;
using Nivra.Rules;
using Nivra.Rules.Tests;

namespace Nivra.Server.Tests;

/// <summary>Festivals, banners and the festival's shop come and go for ever, and each time the player begins anew.</summary>
public sealed class CalendarTests : IDisposable
{
    /// <summary>
    /// The first three belong to a festival and begin anew with the next one, while the count of
    /// EveryDay goes on.
    /// </summary>
    const int Dungeon = 9110, Wheel = 9120, Missions = 9130, EveryDay = 9200, Ticket = 150001;

    readonly Store store = new(":memory:");
    /// <summary>
    /// The zone is an environment variable of the whole process, so Dispose has to put this value
    /// back.
    /// </summary>
    readonly string? zone = Environment.GetEnvironmentVariable("TZ");
    /// <summary>
    /// Not readonly, as tests replace it by an account read again from the store.
    /// </summary>
    Account account;

    public CalendarTests()
    {
        GameData.Load();
        account = new(store.Create("somebody"), store);
        At("2026-03-04");
    }

    /// <summary>
    /// The request is made for whichever account is current at the call. Values travel as text, so
    /// false becomes "False".
    /// </summary>
    Request Asks(params (string Key, object Value)[] values) =>
        new("", values.ToDictionary(pair => pair.Key, pair => $"{pair.Value}"), account);

    /// <summary>
    /// The time has no zone here; the overload with a place gives it one.
    /// </summary>
    static void At(string time) =>
        World.Clock = new ManualClock(DateTime.Parse(time, System.Globalization.CultureInfo.InvariantCulture));

    /// <summary>
    /// Asking for the letters is also what settles an ended festival, so each call gives the server
    /// another chance to pay, rightly or not.
    /// </summary>
    IEnumerable<Mail> Prizes() => Asks().Letters().Where(mail => mail.Title == (int)Letter.WheelPrize);

    [Fact]
    public void OnAnyDayAllCanBePlayedAndSomethingEndsSoonAndSomethingIsAnnounced()
    {
        EVENT_TYPE[] played = [EVENT_TYPE.DUNGEON, EVENT_TYPE.GACHA, EVENT_TYPE.MISSION, EVENT_TYPE.ATTENDANCE, EVENT_TYPE.STAGE];
        // The attendance group stands outside the calendar's parts, so its events neither count as
        // the one running part of a type nor fill a gap.
        var parts = EventSubTBL.All.FindAll(part => part.m_GroupId != EventSubTBL.Attendance);
        // Twenty years are tried at the first and the last millisecond of each day, where an
        // overlap or a gap between two periods would show.
        for (var day = new DateTime(2025, 1, 1); day.Year < 2045; day = day.AddDays(1))
            foreach (var now in (DateTime[])[day, day.AddDays(1).AddMilliseconds(-1)])
            {
                World.Clock = new ManualClock(now);
                Assert.All(played, type => Assert.Single(EventRules.Running(type), parts.Contains));
                Assert.Contains(parts, part => Period.Of(part) is { IsOpen: true, SecondsLeft: <= 4 * 24 * 3600 });
                Assert.Contains(parts, part => Period.Of(part).Start > now);
                // A guest among the heroines, and one among the aides
                Assert.Equal([SummonType.Nivra, SummonType.Aide], Banners.Open
                    .Where(row => row is { nCeiling_group: 0, summonSelectType: SummonSelectType.None })
                        .Select(row => row.eSummonType));
                // A link must open and close together with what it points to: a shop entry if the
                // first value is 1, and a banner otherwise.
                foreach (var link in parts.Where(part => part.m_Type == EVENT_TYPE.SIMPLE_LINK))
                    Assert.Equal(Period.Of(link), link.m_TypeValue1 == 1
                        ? Period.Of(CashShopTBL.GetData(link.m_TypeValue2)!)
                            : Period.Of(SummonListTBL.GetData(link.m_TypeValue2)!));
                // The festival's missions count by the round.
                var (start, end) = Period.Of(EventSubTBL.GetData(Missions)!);
                // The end is the first moment after the festival, so a day is taken off to land in
                // its last one. A festival that crossed into another round would lose its mission
                // counts halfway.
                Assert.Equal((Period.Round, Period.RoundOf(start)), (end - start, Period.RoundOf(end.AddDays(-1))));
            }
    }

    [Theory]
    [InlineData(0, "2026-03-16", null)]   // never drew
    [InlineData(700, "2026-03-16", 1000)] // ahead of everybody
    [InlineData(700, "2027-07-01", 1000)] // and away for many festivals
    [InlineData(1, "2026-03-16", 150)]
    public void TheWheelPaysThePlaceOnceWhenItHasEnded(int draws, string back, int? rubies)
    {
        account.Get<Events>().Of(Wheel).Count = draws;
        At("2026-03-15 23:59:59");
        // In the last second nothing is due yet. The festival ends at the midnight after it.
        Assert.Empty(Prizes());
        At(back);
        Assert.Equal(rubies, Prizes().SingleOrDefault()?.Gifts[0].Count);
        Assert.Equal(0, account.Get<Events>().Of(Wheel).Count);
        // Prizes asks for the letters again, so a second payment would be found here.
        Assert.Equal(rubies == null ? 0 : 1, Prizes().Count());
    }

    [Fact]
    public void AnAccountFromBeforeTheCalendarGoesOnUntilTheFestivalEnds()
    {
        var summons = EventMissionTBL.All.Single(mission => mission.m_Type == MISSION_TYPE.NIVRA_Summon);
        // The account reads its parts only when asked for them, so what is saved now is what it
        // finds. These texts say nothing of the round they belong to.
        store.Save(account.Id,
        [
            ("Events", """{"Parts":{"9110":{"Step":710105},"9120":{"Count":40},"9200":{"Count":9}}}"""u8.ToArray()),
            ("Deeds", """{"Date":"2026-03-03T00:00:00","Ever":{"NIVRA_Summon":44}}"""u8.ToArray()),
        ], [0], "");
        // Nothing is lost while the festival of that day still runs. After it, the dungeon, the
        // wheel and the deeds stand at 0, the attendance keeps its 9, and the 40 draws are paid.
        Assert.Equal((710105, 40, 9, 44), Progress());
        At("2026-03-16");
        Assert.Equal((0, 0, 9, 0), Progress());
        Assert.Single(Prizes());

        (int, int, int, int) Progress() => (account.Get<Events>().Of(Dungeon).Step, account.Get<Events>().Of(Wheel).Count,
            account.Get<Events>().Of(EveryDay).Count, EventMissionRules.CountOf(Asks(), summons));
    }

    [Fact]
    public void WhatIsReachedForGoodIsPaidInOneFestivalOnly()
    {
        // These values meet missions that stay met. With the 50 summons they bring 40 tickets; in
        // the next festival only the summons, done again, bring their 20.
        account.Get<Cards>().Heroines[3303] = new() { Star = 6, Level = 100, Affection = 5000 };
        Asks().Did(MISSION_TYPE.NIVRA_Summon, 50);
        Assert.Equal(40, Tickets());
        At("2026-03-16");
        Asks().Did(MISSION_TYPE.NIVRA_Summon, 50);
        Assert.Equal(20, Tickets());

        long Tickets()
        {
            var before = account.Get<Bag>().Count(Ticket);
            EventMissionRules.TakeAll(Asks(("pEventID", Missions)), new());
            return account.Get<Bag>().Count(Ticket) - before;
        }
    }

    [Theory]
    [InlineData("2026-03-15 23:30", true)]  // a journey westward, into the last festival
    [InlineData("2026-03-10", true)]
    [InlineData("2025-06-01", false)]       // it may have been months ahead: he needn't wait for March
    public void AClockThatIsPutBackTakesNothingAndGivesNothingTwice(string back, bool isKept)
    {
        const int Souvenir = 41004, Summoned = 5007;
        const string Monday = "2026-03-16 00:30";
        // Everything is done in the first half hour of a new day, week and festival, so a small
        // step back crosses all three borders.
        At(Monday);
        account.Get<Events>().Of(Wheel).Count = 3;
        account.Get<Events>().Taken.In(Span.Round).Add(Summoned);
        account.Get<Uses>()[Use.Date]++;
        Asks().Did(MISSION_TYPE.NIVRA_Summon);
        ShopRules.TakeFree(Asks(("pProductID", Souvenir)), new());
        EventRules.Attend(Asks(("pEventID", EveryDay)), new());

        // The second pass returns to Monday, where all must still be known, even after a stay in a
        // time months before.
        foreach (var now in (string[])[back, Monday])
        {
            At(now);
            // The three draws belong to the festival that has just begun, and leaving it backwards
            // must not count as its end.
            Assert.Empty(Prizes());
            // Each entry is true if the deed is still remembered. The try at the souvenir really
            // takes it where that is allowed, and Monday's must be refused even then.
            bool[] kept =
            [
                account.Get<Events>().Of(Wheel).Count == 3,
                account.Get<Events>().Taken.In(Span.Round).Contains(Summoned), account.Get<Uses>()[Use.Date] == 1,
                .. new[] { Span.Day, Span.Week, Span.Round }
                    .Select(span => Progress.Of(Asks(), MISSION_TYPE.NIVRA_Summon, span) == 1),
                Record.Exception(() => ShopRules.TakeFree(Asks(("pProductID", Souvenir)), new())) is Refusal,
                !EventRules.Waiting(Asks()).Contains(EveryDay),
            ];
            Assert.All(kept, one => Assert.Equal(isKept || now == Monday, one));
        }
    }

    [Fact]
    public void WhoTurnsTheClockBackAndForthGetsEachDaysGiftsOnce()
    {
        account.Get<Campaign>().Normal.Clear(101, 0);
        (Rule Rule, (string, object)[] Values)[] gifts =
        [
            (IdleRules.CollectFast, []), (StrategyRules.Reward, []), (ShopRules.TakeFree, [("pProductID", 41004)]),
            (EventRules.Attend, [("pEventID", EveryDay)]), (EventRules.OpenBox, [("pEventID", 9600), ("pViewAds", false)]),
        ];
        // A day is new only at its first visit, so going back to 2025-06-01 or 2026-03-04 must
        // bring refusals.
        foreach (var (day, isNew) in ((string, bool)[])[("2026-03-04", true), ("2025-06-01", true), ("2025-02-01", true),
            ("2025-06-01", false), ("2026-03-04", false), ("2026-03-18", true)])
        {
            At(day);
            // The strategy is cleared at every visit, so that a refused reward is due to the day
            // and not to a missing result.
            StrategyRules.Clear(Asks(("pClearLevel", StrategyDayRewardTBL.GerDataList()[0].Level), ("pClearTurn", 9)), new());
            // The days already used have to survive in the store, not just in memory.
            store.Save(account.Id, account.Changes(), [0], "");
            account = new(account.Id, store);
            // Without rubies, nothing that can be had again for a price passes as a gift.
            account.Get<Profile>().Ruby = 0;
            Assert.All(gifts, gift =>
                Assert.Equal(isNew, Record.Exception(() => gift.Rule(Asks(gift.Values), new())) is not Refusal));
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void EachSeasonPaysItsRankOnceWhereverTheClockHasBeen(bool isArena)
    {
        // Earlier releases kept a season of next year before the last one.
        (account.Get<Arena>().Season, account.Get<Arena>().Past) =
            (new() { Number = 61 }, [new() { Number = 112, Battles = 1 }, new() { Number = 60, Battles = 1 }]);
        (account.Get<Modes>().Strategy, account.Get<Modes>().LastStrategy, account.Get<Modes>().EarlierStrategy) =
            (new() { Number = 61 }, new() { Number = 112, Level = 1 }, [new() { Number = 60, Level = 1 }]);
        // The days lie whole weeks apart, and a season lasts one week. A claim pays for the season
        // before the current one, if it was played and not yet paid. On 2026-03-04, in season 61,
        // that is 60; 52 weeks later it is 112. On 2025-06-04 nobody had played the week before,
        // so nothing is due until 06-11.
        foreach (var (day, isPaid) in ((string, bool)[])
        [
            ("2026-03-04", true), ("2027-03-03", true), ("2027-03-10", true), ("2027-03-17", true), // a year ahead
            ("2026-03-11", true), ("2026-03-18", true), ("2026-03-25", true),
            ("2025-06-04", false), ("2025-06-11", true), // a year behind
            ("2026-04-01", true), ("2026-03-18", false), ("2026-04-08", true),
            ("2027-03-10", false), ("2027-03-24", true), // these were paid before
        ])
        {
            At(day);
            store.Save(account.Id, account.Changes(), [0], "");
            account = new(account.Id, store);
            Assert.True(isPaid == Record.Exception(Claim) is not Refusal, day);
            // Whether or not the first claim was paid, a second one in the same season is refused.
            Assert.Throws<Refusal>(Claim);
            // A result now is what the claim of the following week will pay for.
            Play();
        }

        void Claim() => (isArena ? (Rule)ArenaRules.TakeRankReward : StrategyRules.RankReward)(Asks(), new());

        void Play()
        {
            if (isArena) ArenaRules.Result(Asks(("pOpponentIdx", Rival.All(40)[0].Index), ("pGameResult", 1)), new());
            else StrategyRules.Clear(Asks(("pClearLevel", StrategyDayRewardTBL.GerDataList()[0].Level), ("pClearTurn", 9)), new());
        }
    }

    [Fact]
    public void AClockThatForgetsTheYearCostsNoCalendarAndAddsNoGiftsToAPass()
    {
        var pass = CashShopProductTBL.GetData(20001)!;
        PassRules.Renew(Asks(), pass);
        account.Get<Events>().Of(EveryDay).Count = 9;
        // Asking for the letters at each stop lets the server settle what it believes has ended.
        // The look into 2001 must not begin the attendance anew.
        foreach (var now in (string[])["2026-03-04", "2001-01-01", "2026-03-05", "2026-09-01"])
        {
            At(now);
            Asks().Letters();
            Assert.Equal(9, account.Get<Events>().Of(EveryDay).Count);
        }
        var gifts = Asks().Letters().Where(mail => mail.Title == (int)Letter.Pass);
        // The pass gives its second item on 30 days. By September all are due, and the detour has
        // neither added nor cost one.
        Assert.Equal(30 * pass.itemInfo[1].nCount, gifts.Sum(mail => mail.Gifts[0].Count));
    }

    [Theory]
    [InlineData("2001-01-01")]
    [InlineData("2025-03-05")]
    [InlineData("2027-03-05")]
    public void AYearThatWasWrongForALookCostsNoPresentAndNoPass(string wrong)
    {
        PassRules.Renew(Asks(), CashShopProductTBL.GetData(20001)!);
        // One present is sent before the wrong year and one during it. Both must be there when the
        // clock is right again.
        Send();
        At(wrong);
        MailRules.List(Asks(), new());
        Send();
        At("2026-03-05");
        Assert.Equal(2, Asks().Letters().Count(mail => mail.Title == (int)Letter.Review));
        // Only the one real day since the purchase is gone from the 30.
        Assert.Equal(29, PassRules.DaysLeft(account.Get<Purchases>(), 20001));

        void Send() => account.Get<Mailbox>().Send(Letter.Review, new DropItem_Info(REWARD_ITEM_TYPE.RUBY, 0, 100));
    }

    /// <summary>Many stop on their first evening.</summary>
    [Theory]
    [InlineData(Letter.Welcome, 1)]
    [InlineData(Letter.Review, 0)]
    public void TheWelcomeStillWaitsForWhoComesBackAfterMonths(Letter letter, int left)
    {
        account.Get<Mailbox>().Send(letter, new DropItem_Info(REWARD_ITEM_TYPE.RUBY, 0, 100));
        // An ordinary present has run out after these three months.
        At("2026-06-01");
        Assert.Equal(left, Asks().Letters().Count(mail => mail.Title == (int)letter));
    }

    [Theory]
    [InlineData("2026-03-03 22:00")]
    [InlineData("2025-01-01")]
    public void WhereTheClockIsPutBackBothChestsFillOnAndNobodyWaitsLonger(string back)
    {
        account.Get<Campaign>().Normal.Clear(101, 0);
        // The first access creates the chest and starts its time, at midnight. The call to Info
        // below does the same for the team arena.
        _ = account.Get<Idle>();
        TeamArenaRules.Info(Asks(), new());
        account.Get<SyncSlots>().Slots = [new() { Heroine = 3303 }];
        // Emptying the slot locks it for 24 hours.
        GrowthRules.ChangeSlot(Asks(("pSlot", 1), ("pCardUidx", 0), ("pUnLock", "False")), new());
        At("2026-03-04 05:00");
        Assert.Equal(300, Asks().Gather().Minutes);
        TeamArenaRules.TakeReward(Asks(), new());

        At(back);
        // The five hours gathered are kept as seconds, and counting starts anew from the earlier
        // time.
        Assert.Equal((300, 300 * 60), (Asks().Gather().Minutes, account.Get<Idle>().Seconds));
        Assert.Throws<Refusal>(() => TeamArenaRules.TakeReward(Asks(), new()));
        // The lock would end 26 hours or more than a year later by this clock, so the wait is cut
        // to the full 24 hours.
        Assert.Equal(24 * 3600, Day.SecondsUntil(account.Get<SyncSlots>().Slots[0].LockedUntil));

        // From here all goes on as usual: one more hour gives 60 minutes and a new arena reward,
        // and takes an hour off the lock.
        World.Clock = new ManualClock(Day.Now.AddHours(1));
        Assert.Equal(360, Asks().Gather().Minutes);
        TeamArenaRules.TakeReward(Asks(), new());
        Assert.Equal(23 * 3600, Day.SecondsUntil(account.Get<SyncSlots>().Slots[0].LockedUntil));
    }

    [Theory]
    [InlineData("""{"Ranking":[0],"Until":"2026-03-04T05:00:00","LaterUntil":"2027-03-04T12:00:00"}""")]
    [InlineData("""{"LaterUntil":"2027-03-04T12:00:00","Until":"2026-03-04T05:00:00","Ranking":[0]}""")]
    [InlineData("""{"Ranking":[0],"Until":"2027-03-04T12:00:00"}""")]
    public void AMomentOfAnotherYearWaitsUntilItsTimeIsBack(string stored)
    {
        // The order of the stored fields must not matter, and a text without LaterUntil may carry
        // the far moment in Until.
        store.Save(account.Id, [("TeamArena", Encoding.UTF8.GetBytes(stored))], [0], "");
        At("2026-03-04 06:00");
        // The moment a year ahead is set aside in LaterUntil, while Until gets one the player can
        // reach in 2026.
        Assert.Equal(new(2027, 3, 4, 12, 0, 0), account.Get<TeamArena>().LaterUntil);
        Assert.Equal(2026, account.Get<TeamArena>().Until.Year);
        store.Save(account.Id, account.Changes(), [0], "");

        account = new(account.Id, store);
        At("2027-03-05");
        // Once the clock has come near it, the moment set aside is the valid one again.
        Assert.Equal(new(2027, 3, 4, 12, 0, 0), account.Get<TeamArena>().Until);
    }

    /// <summary>As the device's own clock tells it, which has a zone.</summary>
    static void At(string place, string time)
    {
        Environment.SetEnvironmentVariable("TZ", place);
        // .NET keeps the zone it has read, so a changed TZ has no effect until the cache is
        // cleared.
        TimeZoneInfo.ClearCachedData();
        At(time);
        // Parsing leaves the kind open. Marked as local, the time follows the zone's rules for
        // summer time.
        World.Clock = new ManualClock(DateTime.SpecifyKind(Day.Now, DateTimeKind.Local));
    }

    [Theory]
    [InlineData("Asia/Seoul", "2026-03-29", 24)]
    [InlineData("Europe/Berlin", "2026-03-29", 23)]
    [InlineData("Europe/Berlin", "2026-10-25", 25)]
    [InlineData("Africa/Cairo", "2026-04-23", 24)] // the next day begins at one
    public void TheNextDayBeginsAtMidnightAlsoWhereSummerTimeDoes(string place, string day, int hours)
    {
        At(place, day);
        // Seconds are counted as they really pass, so Berlin's days have 23 hours in March and 25
        // in October.
        Assert.Equal(hours * 3600, Day.SecondsLeft);
    }

    [Fact]
    public void AJourneyWestwardBringsBackNoDayAndTakesNoWeek()
    {
        // This is 18:00 UTC on Sunday. Ten in the evening in Los Angeles is 06:00 UTC on Monday,
        // twelve hours later, though the local date is a day earlier and in the week before.
        At("Asia/Seoul", "2026-03-02 03:00"); // a Monday
        account.Get<Campaign>().Normal.Clear(101, 0);
        account.Get<Idle>().Since = Day.Now;
        account.Get<Uses>()[Use.Date]++;
        account.Get<Modes>().Subjugation = 40;
        ModeRules.SubjugationInfo(Asks(), new());
        // Read after the call, since SubjugationInfo may change the 40 when it opens the week.
        var reached = account.Get<Modes>().Subjugation;
        PassRules.Renew(Asks(), CashShopProductTBL.GetData(20001)!);
        store.Save(account.Id, account.Changes(), [0], "");

        account = new(account.Id, store);
        At("America/Los_Angeles", "2026-03-01 22:00"); // twelve hours later
        Assert.Equal(720, Asks().Gather().Minutes);
        // On the second evening the local date is again the one already used in Seoul, so its use
        // must still be counted.
        foreach (var time in (string[])["2026-03-01 22:00", "2026-03-02 22:00"])
        {
            At("America/Los_Angeles", time);
            ModeRules.SubjugationInfo(Asks(), new());
            Assert.Equal((1, reached), (account.Get<Uses>()[Use.Date], account.Get<Modes>().Subjugation));
        }
        At("America/Los_Angeles", "2026-04-10");
        var gifts = Asks().Letters().Where(mail => mail.Title == (int)Letter.Pass);
        // By April the pass has run out. The day lived twice has brought no extra gift, and none
        // is missing.
        Assert.Equal(30 * CashShopProductTBL.GetData(20001)!.itemInfo[1].nCount, gifts.Sum(mail => mail.Gifts[0].Count));
    }

    public void Dispose()
    {
        // The variable and the cached zone would otherwise reach into tests that run later.
        Environment.SetEnvironmentVariable("TZ", zone);
        TimeZoneInfo.ClearCachedData();
    }

    [Theory]
    [InlineData(41001, 2, true)]
    [InlineData(41003, 1, false)] // a costume
    public void TheShopsLimitsBeginAnewWithTheFestival(int product, int limit, bool comesAgain)
    {
        // Buying up to the limit must work each time, and the next try is refused even in the
        // festival's last second.
        for (var bought = 0; bought < limit; bought++) Assert.True(Buys());
        At("2026-03-15 23:59:59");
        Assert.False(Buys());
        At("2026-03-16");
        // The limit of 41001 is counted by the festival and that of the costume for good.
        Assert.Equal(comesAgain, Buys());

        bool Buys() =>
            Record.Exception(() => ShopRules.FinishDeveloperPayment(Asks(("pProductID", product)), new())) is not Refusal;
    }
}
