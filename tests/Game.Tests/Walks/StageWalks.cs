/*
 * Walks from the map through the preparation into a battle and out of its result, and checks what
 * was saved, paid and earned on the way. On the map SetOut opens the preparation, and there it
 * starts the battle; Fight or SkipBattle brings the result, and Leave goes on from it. Change sets
 * the account before the map is opened, and Server.Fault makes chosen server calls fail in
 * between. The expected values come from the stage tables and from the client's managers, so most
 * walks depend on where the account stands on the road when they begin.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>The map and the preparation: star rewards, teams, and what hard stages cost.</summary>
public sealed class StageWalks : ModeWalk
{
    const STAGE_DIFFICULTY_TYPE Hard = STAGE_DIFFICULTY_TYPE.HARD;

    static int Ticket => StageManager.HardTicketItemInfo.nID;
    static int Saved => DeckManager.I.GetDeckCardCount(DECK_INDEX.E_NORMAL_1);

    /// <summary>
    /// Takes away what is held beyond the wanted number: of 5 tickets, KeepTickets(1) takes 4. The
    /// account must hold at least count.
    /// </summary>
    void KeepTickets(int count) => Change(account => account.Get<Bag>().Take(Ticket, account.Get<Bag>().Count(Ticket) - count));

    /// <summary>
    /// The map opens on the normal stages, and its button names the difficulty that is shown.
    /// Tapping "normal" therefore switches to hard.
    /// </summary>
    void OpenHardMap()
    {
        Tap(Texts.Journey);
        Tap(Texts.DifficultyNormal);
    }

    [Theory]
    [InlineData("buttons/back", UI_TYPE.MainStageUI)]
    [InlineData("buttons/home", null)]
    public void ThePreparationIsLeftOnlyWithItsTeamSaved(string way, UI_TYPE? there)
    {
        Tap(Texts.Journey);
        Tap(Texts.SetOut);
        // Touching a filled place takes its heroine out on the screen only; the saved team stays
        // at 6 until SetDeck goes through.
        Touch(Tour.Shown<TeamSlot>().First());
        // Fault gets the name of a server call and gives the error to answer with, or null to let
        // the call pass. It stays in force until it is set to null.
        Server.Fault = call => call.Contains("SetDeck") ? Result_Enum.Not_Enough_Count : null;
        Tap(way);
        Tap(Texts.Ok);
        Assert.Equal((true, 6), (GlobalUI.IsShown(UI_TYPE.BattleReadyUI), Saved));

        Server.Fault = null;
        Tap(way);
        Assert.Equal((there, 5), (GlobalUI.Get<TopbarUI>().CurrentScene?.eType, Saved));
    }

    /// <summary>The new login at the end of the walk would miss them.</summary>
    [Fact]
    public void AWinThatTheServerRefusesBringsNoStars()
    {
        Tap(Texts.Journey);
        FightInVain("SetStageReward");
        GoHome();
        Tap("event_banner_2001");
        Tap<EventSubData>(part => part.m_RefData.m_Type == EVENT_TYPE.STAGE);
        FightInVain("EventStageClear");

        // The fault is set only when the preparation is open, so that nothing but the report of
        // the win is refused. Ok closes the refusal, and the fault is lifted before the next
        // fight.
        void FightInVain(string report)
        {
            Tap(Texts.SetOut);
            See(UI_TYPE.BattleReadyUI);
            Server.Fault = call => call == report ? Result_Enum.Not_Exists_ClearStage : null;
            Tap(Texts.SetOut);
            Tap(Texts.Ok);
            Scene(nameof(MainScene));
            Server.Fault = null;
        }
    }

    [Fact]
    public void TheAutomaticTeamLeavesTheChosenPlaceToThePlayer()
    {
        Tap(Texts.Journey);
        Tap(Texts.SetOut);
        // The place with index 4 is emptied and stays open when the automatic team fills the rest.
        // The card tapped next lands there, and with six in the team one more is refused.
        Touch(Tour.Shown<TeamSlot>().ElementAt(4));
        Tap(Texts.AutoTeam);
        var preferred = Tour.Shown<IListOf<CardData>>().Single().Items[0];
        Tap<CardData>(preferred.Equals);
        Tap<CardData>(card => card != preferred);
        Read(Kit.Say(Texts.TeamIsFull));
        Back();
        Assert.Equal((6, 4), (Saved, preferred.GetSlotIndex(DECK_INDEX.E_NORMAL_1)));
    }

    /// <summary>A curtain that rose and fell with each of them would flash.</summary>
    [Fact]
    public void WhoLeafsQuicklyThroughThePlacesStaysInTheDark()
    {
        Tap(Texts.Journey);
        var curtain = Tour.Shown<Box>(GlobalUI.Get<MainStageUI>().Node).Single(box => box.Color == Style.Night).Node;
        var back = Tour.Shown<Button>().Single(button => button.Node.GetBelow<Image>()?.Sprite == "buttons/arrow_left");
        for (var taps = 0; taps < 3; taps++)
        {
            // The frames are driven here to set the pace: 15 frames of 1/60 are a quarter of a
            // second between taps. The curtain is still rising after the first tap, so its opacity
            // is checked from the second on, in every frame.
            Assert.True(Pointer.Tap(back));
            for (var frame = 0; frame < 15; frame++)
            {
                Stage.Frame(1 / 60.0);
                Assert.True(taps == 0 || curtain.Opacity > .7);
            }
        }
        Linger(1);
        Assert.Equal(0, curtain.Opacity);
    }

    [Fact]
    public void StarsEarnTheirRewardsOnceInBothDifficulties()
    {
        Tap(Texts.Journey);
        Claim();
        Tap(Texts.DifficultyNormal);
        while (CanTap("buttons/arrow_left")) Tap("buttons/arrow_left");
        Claim();

        void Claim()
        {
            var step = Tour.Shown<RewardStep>().First();
            Touch(step);
            Assert.NotEmpty(TakeRewards());
            Touch(step);
            See(UI_TYPE.ToolTipUI);
        }
    }

    [Fact]
    public void AHardStageTakesAllItsTeamsAndIsPaidByATicketThenByAnAdvert()
    {
        KeepTickets(1);
        var stage = HardStageTBL.All.First(row => row.MaxSetCount > 1);
        OpenHardMap();
        // The first tap opens the preparation and the second tries to start. With an empty team
        // among those the stage needs, the start is refused.
        Tap(Texts.SetOut);
        Tap(Texts.SetOut);
        Read(Texts.EmptyTeams);
        Tap(Texts.Ok);
        // The team that was empty is on the screen now.
        See("buttons/arrow_left");
        Tap(Texts.AutoTeam);
        Fight();
        Assert.Equal(stage.MaxSetCount, BattleSimulator.I.RoundRecordList.Count);
        var found = ItemBoxTBL.GetItemBoxGroupList(stage.m_ClearRewardBoxGroup).Select(entry => entry.ItemID);
        Assert.Contains(StageManager.I.ClearResults[(int)Hard].DropItem, reward => found.Contains(reward.nID));

        // Refused once, it can be watched again.
        Server.Fault = call => call == "ViewAds" ? Result_Enum.Not_Enough_Count : null;
        // The server refuses the watched advert, so it pays for nothing: Ok closes the message,
        // and Next asks for a new one.
        Tap(Texts.Next);
        WatchAdvert();
        Tap(Texts.Ok);
        Server.Fault = null;
        Tap(Texts.Next);
        WatchAdvert();
        Scene(nameof(MainScene));
        Fight();
        Assert.False(CanTap(Texts.Next));
        Leave(Texts.ToMap);
        Assert.Equal((stage.NextStageID, false), (StageManager.I.GetReachStageIndex(Hard), CanTap(Texts.SetOut)));

        // "Try again" comes this way, past the grey button.
        GlobalUI.Get<MainStageUI>().Apply(stage.ReferenceID, ready: true);
        Read(Texts.NoHardTicket);
        Assert.False(GlobalUI.IsShown(UI_TYPE.BattleReadyUI));

        PassMidnight();
        See(Texts.SetOut);
        Assert.True(ShowsAdvert);
    }

    [Fact]
    public void AnAdvertOfYesterdayIsAskedForAgainBeforeTheHardBattle()
    {
        KeepTickets(0);
        OpenHardMap();
        Tap(Texts.SetOut);
        Tap("buttons/close");
        Read(Texts.AdvertCutShort);
        Tap(Texts.SetOut);
        WatchAdvert();
        FillTeams(StageManager.I.HardReferenceData!.MaxSetCount);
        // The advert was watched before midnight and the battle has not begun, so it no longer
        // pays on the new day. The sign returns, and SetOut asks for another.
        PassMidnight();
        Assert.True(ShowsAdvert);
        Tap(Texts.SetOut);
        WatchAdvert();
        SkipBattle();
        Assert.Equal(3, StageManager.I.GetStar(Hard, StageManager.I.HardReferenceData!.ReferenceID));
    }

    [Fact]
    public void AHardStageWithAllItsStarsIsClearedWithoutItsBattle()
    {
        KeepTickets(0);
        var stage = HardStageTBL.All.TakeWhile(row => row.MaxSetCount == 1).Last();
        OpenHardMap();
        while (!CanRead(StageManager.CovertTitle(stage))) Tap("buttons/arrow_left");
        Tap(StageManager.CovertTitle(stage));
        Tap(Texts.SetOut);
        WatchAdvert();
        // A card counts as placed if its parent is a team slot. The search runs anew after each
        // touch and ends when the team is empty.
        while (Tour.Shown<DeckCard>().FirstOrDefault(card => card.Node.Parent!.Get<TeamSlot>() != null) is { } placed)
            Touch(placed);
        Tap(Texts.SetOut);
        Assert.Equal(Say(Texts.EmptyTeams), Popup);
        Tap(Texts.Ok);
        Tap(Texts.AutoTeam);
        Tap(Texts.ClearAtOnce);
        Tap(Texts.SetOut);
        See(UI_TYPE.GameEndUI);
        // The result is up while the scene is still MainScene, so no battle scene was entered; the
        // choice is kept in the settings as 1.
        Assert.Equal((nameof(MainScene), 1), (Stage.Scene.Name, World.Settings.Get("battle_clear_Stage_HARD", 0)));
        Tap(Texts.ToMap);
        Assert.Equal((true, false), (GlobalUI.IsShown(UI_TYPE.MainStageUI), CanTap(Texts.SetOut)));

        // The lobby names the next normal stage, and leads there.
        GoHome();
        Tap(Texts.Journey);
        See(Texts.DifficultyNormal);
    }

    [Fact]
    public void TheLastPlaceSaysSoOnArrivalAndItsArrowLeadsNowhere()
    {
        var last = StageTBL.All[^1];
        Change(account =>
        {
            foreach (var won in StageTBL.All.SkipLast(1)) account.Get<Campaign>().Normal.Clear(won.ReferenceID, 0);
        });
        Tap(Texts.Journey);
        Read(Texts.TheRoadEnds);
        Tap("buttons/arrow_right");
        Read(Texts.NothingBeyond);
        Tap("buttons/arrow_left");
        Tap("buttons/arrow_right");
        See(Say(Texts.StageName, last.ThemaIndex, last.SubIndex));

        // Opens the preparation of a hard stage while the map stands on normal. Going back has to
        // show the hard map.
        GlobalUI.Get<MainStageUI>().SelectBattleReady(Hard, HardStageTBL.GetFirstStageID(), UI_TYPE.MainStageUI);
        Read($"{Say(Texts.StageTitle, 1, 1)} {Say(Texts.Hard)}");
        Back();
        See(Texts.DifficultyHard);
        Tap(Texts.DifficultyHard);

        // Behind the last stage there is no place, from wherever he set out.
        while (!CanTap(Texts.SetOut)) Tap("buttons/arrow_left");
        Tap("buttons/arrow_left");
        // Setting out from an earlier place still fights the stage he has reached, which is the
        // last; its result offers no next place.
        Tap(Texts.SetOut);
        Fight();
        Assert.Equal((last.ReferenceID, false), (StageManager.I.ReferenceData!.ReferenceID, CanTap(Texts.NextPlace)));
        Leave(Texts.ToMap);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheLastStageOfAPlaceLeadsToTheNext(bool watchesItsStory)
    {
        var last = StageTBL.All.Last(stage => stage.ThemaIndex == 5);
        // Everything with a lower ID is won, so the place's last stage is the next to fight. This
        // relies on IDs that rise along the road.
        Change(account =>
        {
            foreach (var stage in StageTBL.All.Where(stage => stage.ReferenceID < last.ReferenceID))
                account.Get<Campaign>().Normal.Clear(stage.ReferenceID, 0);
        });
        Tap(Texts.Journey);
        Tap(Texts.SetOut);
        Fight();
        if (watchesItsStory)
        {
            Tap(Texts.WatchStory);
            Tap(Texts.SkipStory);
            Scene(nameof(MainScene));
            TakeRewards();
        }
        else Leave(Texts.NextPlace);
        Tap("Cloud Harbour");
        See(StageManager.CovertTitle(StageTBL.GetData(last.NextStageID)!));
    }

    [Fact]
    public void AWinWithLossesCostsStarsAndANewLevelIsCelebrated()
    {
        Change(account =>
        {
            // Only the first of the team keeps her level, so that the win costs lives. The
            // experience is that of the row one above the player's level, which makes the win lift
            // him by two, for instance from 10 to 12.
            var (team, profile) = (account.Get<Decks>().Slots[0], account.Get<Profile>());
            foreach (var weak in team[1..]) account.Get<Cards>().Heroines[weak].Level = 1;
            profile.Exp = ExpUserTBL.GetData(profile.Level + 1)!.exp;
        });
        var (level, rubies) = (PlayerData.I.UserLevel, PlayerData.I.Cash);
        Tap(Texts.Journey);
        Tap(Texts.SetOut);
        Tap(Texts.SetOut);
        SkipBattle();
        See(UI_TYPE.UserLevelUpPopup);
        var ofStage = StageManager.I.ReferenceData!.dropItems.Where(gift => gift.eType == REWARD_ITEM_TYPE.RUBY);
        // What the popup shows must be the gain without the stage's own rubies: 130 gained with 30
        // from the stage leave 100.
        Assert.Equal((level + 2, PlayerData.I.Cash - rubies - ofStage.Sum(gift => gift.nCount)),
            (PlayerData.I.UserLevel, Tour.Shown<UI_ItemInfo>(GlobalUI.Get<UserLevelUpPopup>()).Single().Info.nCount));
        var fallen = BattleSimulator.I.MyDeckData!.GetDeadPlayerCount();
        Assert.InRange(fallen, 1, 5);
        Assert.Equal(StageManager.ClearStars(fallen),
            StageManager.I.GetStar(STAGE_DIFFICULTY_TYPE.NORMAL, StageManager.I.ReferenceData!.ReferenceID));
    }

    [Fact]
    public void ANewLevelIsCelebratedWhereTheStageWasWonBeforeToo()
    {
        Change(account => account.Get<Profile>().Exp = ExpUserTBL.GetData(account.Get<Profile>().Level)!.exp);
        Tap(Texts.Journey);
        Tap(StageManager.CovertTitle(StageTBL.GetData(501)!));
        Tap(Texts.SetOut);
        Tap(Texts.SetOut);
        SkipBattle();
        Read(Texts.FirstRewardTaken);
        See(UI_TYPE.UserLevelUpPopup);
    }

    [Fact]
    public void ADefeatNamesTheLowestInTheTeamAndLeadsToHer()
    {
        SetLevels(12);
        // The last in the team is set one level below the rest, so that there is just one lowest.
        // The gold and items given next are the means to raise her.
        Change(account => account.Get<Cards>().Heroines[account.Get<Decks>().Slots[(int)DECK_INDEX.E_NORMAL_1][^1]].Level = 11);
        Give(new(REWARD_ITEM_TYPE.GOLD, 0, 100_000_000), new(REWARD_ITEM_TYPE.ITEM, 100001, 10_000_000),
            new(REWARD_ITEM_TYPE.ITEM, 100002, 1_000_000));
        Tap(Texts.Journey);
        Tap(Texts.SetOut);
        Tap(Texts.SetOut);
        SkipBattle();
        var lowest = DeckManager.I.GetDeckCardList(DECK_INDEX.E_NORMAL_1).MinBy(card => card.Level)!;
        Read(Say(Texts.RaiseLowest, lowest.NAME));
        Leave(Texts.GrowStronger);
        See(UI_TYPE.CardInventoryUI);
        Assert.True(IsInView(lowest));
    }

    [Fact]
    public void WhoCanDoNothingElseAfterADefeatIsSentToWhatHeHasNotOpened()
    {
        const int WoodenBox = 130001;
        SetLevels(1);
        // Gold, idle earnings, items, pieces and equipment all go, so that no other advice fits.
        // The box is given afterwards, since clearing the bag would take it too.
        Change(account =>
        {
            (account.Get<Profile>().Gold, account.Get<Idle>().Since) = (0, Day.Now);
            account.Get<Bag>().Items.Clear();
            foreach (var heroine in account.Get<Cards>().Heroines.Values)
                (heroine.Pieces, heroine.Equipment) = (0, new int[heroine.Equipment.Length]);
        });
        Give(new DropItem_Info(REWARD_ITEM_TYPE.ITEM, WoodenBox, 1));
        Tap(Texts.Journey);
        Tap(Texts.SetOut);
        Tap(Texts.SetOut);
        SkipBattle();
        Read(Say(Texts.OpenThings, Say(Texts.Bag), Say(Texts.OpenAll)));
        Linger(4);
        if (GlobalUI.IsShown(UI_TYPE.FirstBuyBenefitPopup)) Back();
        Leave(Texts.Lobby);
        Tap(Texts.Bag);
        Tap(Texts.OpenAll);
        Tap(Texts.OpenAll);
        Assert.NotEmpty(TakeRewards());
    }

    [Fact]
    public void AfterADefeatTheGiftForAPurchaseIsClaimedOnTheSpot()
    {
        SetLevels(1);
        // The deed alone makes the gift claimable; no purchase is made in this walk.
        Change(account => account.Get<Deeds>().Add(MISSION_TYPE.CASH_RECHARGE_POINT, 100));
        Tap(Texts.Journey);
        Tap(Texts.SetOut);
        Tap(Texts.SetOut);
        SkipBattle();
        See(UI_TYPE.FirstBuyBenefitPopup);
        Tap(Texts.ClaimGift);
        Assert.Equal(CashShopProductTBL.GetData(CashShopProductTBL.FirstBuyGift)!.itemInfo.Count(gift => gift.nCount > 0),
            TakeRewards().Count);
        Assert.False(GlobalUI.IsShown(UI_TYPE.FirstBuyBenefitPopup));
        Leave(Texts.ToMap);
    }

    [Fact]
    public void ALostStageIsPreparedAgainAndTheDaysSecondDefeatBringsNoOffer()
    {
        SetLevels(1);
        Tap(Texts.Journey);
        Tap(Texts.SetOut);
        Tap(Texts.SetOut);
        SkipBattle();
        See(UI_TYPE.FirstBuyBenefitPopup);
        Back();
        Assert.Contains(Tour.Shown<Puppet>(GlobalUI.Get<GameEndUI>()).Single().Figure,
            DeckManager.I.GetCurrentDeckCardList().Select(card => Icons.Model(card.SkinID)));
        Leave(Texts.TryAgain);
        Read(Say(Texts.StageTitle, 5, 7));
        See(Texts.AutoTeam);
        // "Try again" has led straight to the preparation, so one tap starts the battle, where the
        // map needs two.
        Tap(Texts.SetOut);
        SkipBattle();
        // The wait gives the offer time to come; without it, its absence would prove nothing.
        Linger(5);
        Assert.False(GlobalUI.IsShown(UI_TYPE.FirstBuyBenefitPopup), "The gift is offered twice a day");
        Leave(Texts.TryAgain);
        Back();
        See(UI_TYPE.MainStageUI);
    }
}
