/*
 * Taps through the festival's pages as a player does and compares what they show with the client's
 * tables, bag and event manager. Open leads through the lobby and the hub into one part, so a walk
 * can change parts from wherever it stands. Time moves through the Pass methods or Clock, and
 * Server.Fault makes a named call fail until it is set back to null. The steps of a walk build on
 * each other, so moving one shifts the numbers after it.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>The festival from its hub: its parts, its links, and the night in which it makes room for the next one.</summary>
public sealed class FestivalWalks : Walk
{
    const int Dungeon = 9110, Wheel = 9120, Missions = 9130, Calendar = 9140, Road = 9150, Stall = 9155, Ticket = 150001;

    static EventManager Events => EventManager.I;
    /// <summary>
    /// Read afresh at each use, so a button text built from it follows the tickets as they are
    /// spent: "38/10", then "28/10".
    /// </summary>
    static long Tickets => ItemInvenManager.I.GetItemCount(Ticket);

    void Open(int part)
    {
        GoHome();
        Tap("event_banner_2001");
        Tap<EventSubData>(card => card.m_RefData.m_Index == part);
    }

    /// <summary>
    /// The wheel's period stands for the whole festival: with 100 seconds left this passes 101.
    /// Walks that look at the dungeon or the road afterwards count on those ending no later than
    /// the wheel.
    /// </summary>
    void PassTheFestival() => Pass(TimeSpan.FromSeconds(Period.Of(EventSubTBL.GetData(Wheel)!).SecondsLeft + 1));

    [Fact]
    public void TheDungeonIsClearedForNothingThenForRubies()
    {
        Open(Dungeon);
        Read("11d 1");
        Tap("Lv.1");
        See(UI_TYPE.SkillInfoPopup);
        Back();
        Tap(Kit.Say(Texts.Floor, 5));
        Read(Texts.ClearTheOneBefore);

        // The button comes with the option, and the way to the floor before switches that on.
        Tap(Kit.Say(Texts.Floor, 3));
        Assert.False(CanTap(Texts.ClearNow));
        Tap(Kit.Say(Texts.Floor, 4));
        Tap(Texts.ClearTheLevelBefore);
        Assert.Equal("True", World.Settings.Get("EVENT_DUNGEON_OPTION", ""));
        Tap(Kit.Say(Texts.ClearOption, 3));
        Assert.False(CanTap(Texts.ClearNow));
        // The option is a toggle: the tap above hid the button, and this one has to bring it back,
        // or the loop below would not run at all.
        Tap(Kit.Say(Texts.ClearOption, 3));

        // Adds 0 to 4 to the first price's member, so the five members of DefaultData have to stay
        // consecutive.
        var prices = Enumerable.Range(0, 5).Select(n => DefaultDataTBL.GetData(DefaultData.event_dungeon_add_play_ruby_1 + n));
        List<long> paid = [];
        // Goes on until the page itself refuses, so the length of the list checks the day's limit
        // too: three free clears and five paid ones. The price "20" may show just once, when three
        // clears are behind him.
        while (CanTap(Texts.ClearNow))
        {
            var rubies = PlayerData.I.Cash;
            Assert.Equal(paid.Count == 3, CanTap("20"));
            Tap(Texts.ClearNow);
            paid.Add(rubies - PlayerData.I.Cash);
            Tap(Texts.GoBack);
        }
        Assert.Equal([0, 0, 0, .. prices], paid);
        Tap(Kit.Say(Texts.Floor, 4));
        Assert.False(CanTap(Texts.SetOut) || CanTap(Texts.ClearTheLevelBefore));

        // The new day's plays come while he looks.
        PassMidnight();
        Tap(Texts.SetOut);
        Tap(Texts.SetOut);
        SkipBattle();
        Tap(Texts.GoBack);
        Scene(nameof(MainScene));
        // Two of three shows both that midnight brought new plays and that the battle took one.
        Read(Kit.Say(Texts.PlaysLeft, 2, 3));
        Assert.Equal(710104, Events.GetEventDungeonClearData(Dungeon)!.m_LastIndex);

        Open(Missions);
        Tap<MissionData>(mission => mission.missionType == MISSION_TYPE.NIVRA_Summon, Texts.Go);
        See(UI_TYPE.SummonListUI);
        Tap("buttons/back");
        See(UI_TYPE.EventMissionUI);
    }

    [Fact]
    public void MissionsAndCalendarGiveTicketsAndTheWheelTurnsForThem()
    {
        Open(Missions);
        Read(Kit.Say(Texts.RemainingTime) + " : 11d");
        Tap<MissionData>(mission => mission.missionType == MISSION_TYPE.Main_Stage_Clear, Texts.Claim);
        Assert.Equal(3, Assert.Single(TakeRewards()).nCount);
        Tap(Texts.ClaimAll);
        TakeRewards();
        Assert.False(CanTap(Texts.ClaimAll));

        Open(Calendar);
        Tap(Texts.Claim);
        Assert.Equal(8, Assert.Single(TakeRewards()).nCount);
        Assert.False(CanTap(Texts.Claim) || CanRead(Texts.WatchAd));

        Open(Wheel);
        // 38 tickets allow three turns of ten and leave 8, which is why the fourth try below is
        // refused.
        Assert.Equal(38, Tickets);
        // One tap takes two due steps together. Like goods arrive added up, and Order makes the
        // check independent of their sequence.
        Tap<Milestone>(step => step.IsDue);
        Assert.Equal([3 + 4, 50 + 60], TakeRewards().Select(reward => reward.nCount).Order());
        Assert.False(CanTap(Texts.Claim));
        Tap(Icons.Item(Ticket), place: 0);
        See(UI_TYPE.ToolTipUI);
        Tap(Texts.GoThere);

        var rank = Events.m_MyGachaRank.rank;
        for (var turn = 0; turn < 3; turn++)
        {
            Tap($"{Tickets}/10");
            // The finger that opens the chest doesn't put away what was in it.
            See(UI_TYPE.BoxOpenPopup);
            for (var touch = 0; touch < 2; touch++) Pointer.Tap(Stage.Scene);
            TakeRewards();
        }
        Tap(Texts.DrawTen);
        Read(Texts.NotEnough);
        Assert.Equal(8, Tickets);
        Assert.InRange(Events.m_MyGachaRank.rank, 1, rank - 1);
        Tap(Texts.Claim);
        Assert.Contains(TakeRewards(), reward => reward.nID == 100032);
        Tap(Texts.Ranking);
        Read(Kit.Say(Texts.DrawCount, 64));
        Tap(Texts.Prizes);
        Read("4~10th");
        // Back closes the ranking, then leaves the wheel for the hub. The ticket's link followed
        // earlier must not have added a stop on this way.
        Back();
        Back();
        See(UI_TYPE.EventMainUI);
        Back();
        See(Texts.Journey);
    }

    [Fact]
    public void TheRoadPaysForStarsAndAsksAnAdvertForTheSecondBattle()
    {
        Open(Road);
        var rubies = PlayerData.I.Cash;
        Until(() => Pointer.Tap(Tour.Shown<RewardStep>().First()), "The first star reward can't be touched");
        TakeRewards();
        Read($"{rubies + 100:N0}");
        Tap(Icons.Ruby, place: 0);
        See(UI_TYPE.ShopPopup);
        Tap("Festival");
        Tap(Icons.Item(Ticket), place: 0);
        Tap(Texts.GoThere);
        Back();
        See(UI_TYPE.EventMainUI);
        Back();
        See(Texts.Journey);
        Open(Road);

        // The first battle shows no advert icon; the second does, and its preparation opens after
        // the advert. Both times the battle has to lead back to the road's map, not to the lobby.
        foreach (var isFree in (bool[])[true, false])
        {
            Assert.Equal(isFree, !CanTap(Icons.Advert));
            Tap(Texts.SetOut);
            if (!isFree) WatchAdvert();
            See(UI_TYPE.BattleReadyUI);
            Tap(Texts.SetOut);
            SkipBattle();
            Tap(Texts.GoBack);
            Scene(nameof(MainScene));
            See(UI_TYPE.EventStageUI);
        }
        Read(Kit.Say(Texts.EventStageName, 7));
        Back();
        See(UI_TYPE.EventMainUI);
    }

    [Fact]
    public void AStageChosenInTheLastFestivalLeadsToTheFirstOfTheNew()
    {
        Open(Road);
        Tap("5");
        See(UI_TYPE.StageInfoPopup);
        // The popup still holds stage 5 of the old festival when the new one begins. The new road
        // starts empty, so setting out has to lead to its first stage, which then gets the three
        // stars.
        PassTheFestival();
        Tap(Texts.SetOut);
        Tap(Texts.SetOut);
        SkipBattle();
        Assert.Equal(3, Events.GetStageStar(EventStageTBL.GetStageList(EventSubTBL.GetData(Road)!.m_TypeValue1)[0].ReferenceID));
    }

    [Fact]
    public void TheCalendarForgivesTheDaysThatWereMissed()
    {
        Pass(TimeSpan.FromDays(2));
        Open(Calendar);
        // Two days went by unclaimed, so with today three cells are ready. One claim pays 8 + 9 +
        // 10 = 27 as a single reward, and the day after brings 11.
        Assert.Equal(3, Tour.Shown<AttendanceDayCell>().Count(day => day.Item.Ready));
        Tap(Texts.Claim);
        Assert.Equal([8 + 9 + 10], TakeRewards().Select(reward => reward.nCount));
        Assert.False(CanTap(Texts.Claim));
        PassMidnight();
        Tap(Texts.Claim);
        Assert.Equal(11, Assert.Single(TakeRewards()).nCount);
    }

    [Fact]
    public void LinksLeadToTheShopAndToAGuestWhoWasAnnounced()
    {
        const int Announced = 9163, HerBanner = 9;
        Open(Stall);
        Read(CashShopTBL.GetData(101)!.guideKey);
        Back();
        Tap<EventSubData>(card => card.m_RefData.m_Index == Announced);
        Read(Kit.Say(Texts.StillToGo) + " 1d 1");
        Assert.False(GlobalUI.IsShown(UI_TYPE.SummonListUI));

        Pass(TimeSpan.FromHours(36));
        Tap<EventSubData>(card => card.m_RefData.m_Index == Announced);
        Read(AideTBL.GetData(SummonListTBL.GetData(HerBanner)!.Odds!.nPickupCardID)!.NameIndex);
        Read($"{Kit.Say(Texts.FullDate, 2026, 3, 6)} ~ {Kit.Say(Texts.FullDate, 2026, 3, 12)}");
        Assert.Null(PlayerData.I.GetSummonData(7));

        // Only the hub follows a link.
        GlobalUI.Get<EventAttendanceAndLinkUI>().Apply(Events.GetEventSubData(Stall));
        Tap(Texts.Go);
        Assert.False(CanRead(Texts.Claim) || GlobalUI.IsShown(UI_TYPE.ShopPopup));
    }

    [Fact]
    public void ABattleBegunInAFestivalsLastSecondStillPays()
    {
        Open(Dungeon);
        // Stops 60 seconds before the end, which leaves time to set out; Clock.Pass spends those
        // 60 once the battle has begun. Its rewards still arrive, but the new festival's dungeon
        // has no record of the clear.
        Pass(TimeSpan.FromSeconds(Period.Of(EventSubTBL.GetData(Dungeon)!).SecondsLeft - 60));
        Tap(Kit.Say(Texts.Floor, 4));
        Tap(Texts.SetOut);
        Tap(Texts.SetOut);
        Clock.Pass(60);
        SkipBattle();
        Assert.NotEmpty(Events.m_DungeonClearRewardList);
        Tap(Texts.GoBack);
        Scene(nameof(MainScene));
        Read("13d 23h");
        Assert.Null(Events.GetEventDungeonClearData(Dungeon));
    }

    /// <summary>
    /// Without a touch the chest may take 1.5 to 4 seconds to come; with one or two touches it must
    /// be there within 1 second.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 1.5)]
    [InlineData(1, 1, 0)]
    [InlineData(10, 2, 0)]
    public void TheWheelRestsAtTheLastPrizeBeforeTheChestOpens(int draws, int touches, double atLeast)
    {
        Open(Wheel);
        var bag = ItemInvenManager.I.GetItemCount(Ticket);
        Tap($"{Tickets}/{draws}");
        Until(() => ItemInvenManager.I.GetItemCount(Ticket) < bag, "No ticket is taken");
        var began = Time.Now;
        for (var touch = 0; touch < touches; touch++) Pointer.Tap(Stage.Scene);
        See(UI_TYPE.BoxOpenPopup);
        Assert.InRange(Time.Now - began, atLeast, touches > 0 ? 1 : 4);
        // The winning field is the one whose centre has the greatest Y. It is compared by type and
        // ID without the count, since ten draws may bring a prize more than once.
        var under = Tour.Shown<WheelPrize>().MaxBy(field => field.Node.Center.Y)!.Prize;
        Assert.Contains(TakeRewards(), reward => (reward.eType, reward.nID) == (under.eType, under.nID));
    }

    [Fact]
    public void ALongNameStaysWholeAmongTheWheelsLeaders()
    {
        Change(account =>
        {
            account.Get<Profile>().Name = "MoonlitStarfever";
            account.Get<Nivra.Server.Events>().Of(Wheel).Count = 1000;
        });
        Open(Wheel);
        Read(Kit.Say(Texts.DrawCount, 1000));
    }

    [Fact]
    public void AFestivalEndsAndBeginsAgain()
    {
        Open(Wheel);
        Tap(Texts.Claim);
        TakeRewards();
        Open(Dungeon);
        Tap(Texts.SetOut);
        See(UI_TYPE.BattleReadyUI);
        var tickets = Tickets;

        // While the server tells nothing new, the dungeon is covered.
        Expect("DBError");
        // Set before the time passes, so that the client can't learn of the new festival. Null
        // leaves the other calls answered as usual.
        Server.Fault = call => call == "EventInfo" ? Result_Enum.DBError : null;
        PassTheFestival();
        Tap(Texts.Ok);
        Read($"{Kit.Say(EventSubTBL.GetData(Dungeon)!.m_NameId)} {Kit.Say(Texts.EventEnded)}");
        Assert.False(CanTap(Texts.SetOut));
        Server.Fault = null;
        // Nothing is tapped meanwhile: the page has to recover by itself within 62 seconds and
        // uncover the dungeon.
        Linger(62);
        See(Texts.SetOut);
        Read("13d 23h");
        Assert.Null(Events.GetEventDungeonClearData(Dungeon));

        Open(Road);
        Read("0/30");
        Open(Wheel);
        Read(Kit.Say(Texts.Draws, 0));
        // Tickets outlive the festival, while draws, rank, stars and calendar begin anew; the 6
        // below is the first day's present.
        Assert.Equal((tickets, 0), (Tickets, Events.m_MyGachaRank.rank));
        Open(Calendar);
        Tap(Texts.Claim);
        Assert.Equal(6, Assert.Single(TakeRewards()).nCount);

        GoHome();
        Tap(Texts.Mail);
        Tap<MailData>(letter => letter.titleId == (int)Nivra.Server.Letter.WheelPrize);
        Tap(Texts.Claim);
        Assert.Equal(2, TakeRewards().Count);
    }

    [Fact]
    public void WhoLeavesTheGameOpenForMonthsFindsTheFestivalOfThatDay()
    {
        var shop = CashShopTBL.GetData(101)!;
        Open(Stall);
        Tap(Texts.Free);
        TakeRewards();

        // Until the server tells the new day, the stall is gone with its festival.
        Expect("DBError");
        Server.Fault = call => call == "ResetDailyData" ? Result_Enum.DBError : null;
        Pass(TimeSpan.FromDays(101));
        Tap(Texts.Ok);
        Assert.False(CanRead(shop.nameKey));
        Server.Fault = null;
        Linger(62);
        Tap(shop.nameKey);
        Tap(Texts.Free);
        TakeRewards();

        Back();
        Read("8d 11h");
        Tap<EventSubData>(card => card.m_RefData.m_Index == 9160);
        Read(CharacterTBL.GetData(SummonListTBL.GetData(2)!.Odds!.nPickupCardID)!.NameIndex);
        Open(Missions);
        Tap<MissionData>(mission => mission.missionType == MISSION_TYPE.NIVRA_Summon, Texts.Go);
        GoHome();
        Tap(Texts.Mail);
        // More than one festival has ended in the 101 days, yet just one prize letter may have
        // come.
        Assert.Single(MailManager.I.mailList, letter => letter.titleId == (int)Nivra.Server.Letter.WheelPrize);
    }

    /// <summary>The tour runs on whatever date it is.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(5)]
    [InlineData(11)]
    [InlineData(12)]
    public void TheTourFindsItsWayInEachPhaseOfTheCalendar(int daysLater)
    {
        // The clock moves before the restart, so the game starts on that day instead of living
        // through the midnights. The festival has 11 days and some hours left at first: 11 days
        // later it is about to end, 12 days later the next one runs.
        Clock.Pass(daysLater * 24 * 3600);
        Restart();
        foreach (var station in FestivalStations.All) Do(Stage.Persistent.Run(station.Walk(Tour)));
    }
}
