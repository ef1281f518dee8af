/*
 * Plays through what a player finds in the lobby: the chest, the daily talk, mail, review, offers,
 * banners and the ticker. Change edits the account on the server's side before a walk looks at it,
 * so mailboxes and offers start from a known state. Much of the rest is about time: walks pass
 * midnight, let things run out while their page is open, or turn the clock itself, and then check
 * that rewards, dots and popups still agree with the account.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>What waits in the lobby itself: the chest, the day's talk, its questions and offers, and what runs past.</summary>
public sealed class HomeWalks : Walk
{
    /// <summary>
    /// Finds the round button by the exact text of its label and looks for the dot among its
    /// images. It is false as well when the button isn't on the screen, so a caller has to be in
    /// the lobby.
    /// </summary>
    static bool HasDot(Words button) => Tour.Shown<UI_RoundButton>()
        .Where(round => Tour.Shown<Label>(round).Any(label => label.Text == button.Text))
        .SelectMany(round => Tour.Shown<Image>(round)).Any(image => image.Sprite == "marks/red_dot");

    [Fact]
    public void TheChestIsEmptiedAndFilledQuicklyAsOftenAsADayAllows()
    {
        var (gold, rubies) = (PlayerData.I.Gold, PlayerData.I.Cash);
        // Refused once, it is asked again.
        Server.Fault = call => call == "AccumulatedRewardSet" ? Result_Enum.Not_Enough_Count : null;
        Tap("items/chest_gold");
        Tap(Texts.Ok);
        Server.Fault = null;
        Tap("items/chest_gold");
        Read("[05:30");
        Pass(TimeSpan.FromSeconds(20)); // the minute that has begun goes on after the claim
        // Summed just before the claim, because the chest goes on filling while it is open.
        var waiting = StageManager.I.AccumulatedRewardList
            .Where(one => one.eType == REWARD_ITEM_TYPE.GOLD).Sum(one => one.nCount);
        Tap(Texts.Claim);
        Take();
        Assert.Equal(gold + waiting, PlayerData.I.Gold);
        Read("[00:00");
        Tap(Texts.Claim);
        Assert.Equal(Kit.Say(Texts.ChestIsEmpty), Popup);
        Back();
        // Passes what is missing to a full minute: with 20 seconds already counted, 40 are enough
        // to put something into the empty chest.
        Pass(TimeSpan.FromSeconds(60 - PlayerData.I.GetARElapsedTimeSec())); // it fills while it is open
        Tap(Texts.Claim);
        Take();

        foreach (var price in (int[])[0, 30, 50])
        {
            (gold, rubies) = (PlayerData.I.Gold, PlayerData.I.Cash);
            Tap(Texts.Fill);
            Tap(price == 0 ? Kit.Say(Texts.Free) : $"{price}");
            See(UI_TYPE.CommonRewardPopup);
            Assert.True(PlayerData.I.Gold > gold);
            // A new level brings presents of its own, which could change the rubies, so the price
            // is checked just when none was reached.
            if (!Take()) Assert.Equal(rubies - price, PlayerData.I.Cash);
        }
        Tap(Texts.Fill);
        Read(Kit.Say(Texts.LeftToday, 0));
        Assert.False(CanTap(Texts.Claim));
        Back();
        See(Texts.Fill);
        Back();
        Read("0%");

        // The chest may stay open over midnight.
        Tap("items/chest_gold");
        Tap(Texts.Fill);
        // Long enough both to cross midnight, which brings back the free filling, and to fill the
        // chest, which then shows its open picture.
        Pass(TimeSpan.FromHours(13));
        See(Texts.Free);
        GoHome();
        Read("100%");
        Tap("items/chest_gold_open");
        Tap(Texts.Fill);
        See(Texts.Free);

        // True when it has brought a new level, which has presents of its own.
        bool Take()
        {
            // The new level has to wait its turn: for 1.5 seconds it must not cover the reward,
            // and it may come when that is closed. Then up to four steps back lead through its
            // popups until the chest can be filled again.
            See(UI_TYPE.CommonRewardPopup);
            Linger(1.5);
            Assert.False(GlobalUI.IsShown(UI_TYPE.UserLevelUpPopup));
            Back();
            var grown = GlobalUI.IsShown(UI_TYPE.UserLevelUpPopup);
            for (var step = 0; step < 4 && !CanTap(Texts.Fill); step++) Back();
            return grown;
        }
    }

    /// <summary>As after a flight to the west: all that was noted lies ahead.</summary>
    [Fact]
    public void WhereTheClockIsPutBackTheChestFillsFromThereAndNoDuelLiesAhead()
    {
        Tap("items/chest_gold");
        Tap(Texts.Claim);
        See(UI_TYPE.CommonRewardPopup);
        // The claim above was noted at a time that now lies 17 hours ahead. The chest must not
        // wait for that hour: one hour after the restart it has to hold exactly one hour.
        Clock.Turn(-17);
        Restart();
        Pass(TimeSpan.FromHours(1));
        Tap("items/chest_gold");
        Read("[01:00");
        Tap(Texts.Claim);
        Assert.NotEmpty(TakeRewards());
        GoHome();
        Tap(Texts.Adventure);
        Tap(Texts.Arena);
        Tap(Texts.Duels);
        // The duels on record lie ahead too, and are told as 0 minutes ago rather than as a
        // negative number.
        Read(Kit.Say(Texts.MinutesAgo, 0));
    }

    /// <summary>The battery on its mainboard is empty: the computer starts in 2001 until somebody sets the clock.</summary>
    [Fact]
    public void ALookAtTheLobbyInAnotherYearCostsNothing()
    {
        var hours = (Clock.Now - new DateTime(2001, 1, 1)).TotalHours;
        Tap(Texts.DailyTalk);
        Tap(Texts.SkipStory);
        TakeRewards();
        // The clock stands still so that the two looks in the same year can't differ by the
        // seconds between them. The restart that follows puts the first look on the same footing
        // as the later ones, which also come after a restart.
        Sandbox.ClockStands = true;
        Restart();
        var before = Seen();
        Clock.Turn(-hours);
        Restart();
        // Shows that the lines do depend on the date; otherwise the comparison after the way back
        // would prove nothing.
        Assert.NotEqual(before, Seen());
        Clock.Turn(hours);
        Restart();
        Mirror.Same(before, Seen());

        static List<string> Seen()
        {
            Mirror.Lists();
            Assert.True(Ask(NetManager.StrategyTrainingInfo));
            return Mirror.Lines();
        }
    }

    [Fact]
    public void OnMondayTheDotOfLastWeeksMissionsGoesOut()
    {
        Tap(Texts.Missions);
        // Takes the achievements out of the way, so that the dot left over belongs to missions
        // that end with the week.
        Assert.True(Ask(done => NetManager.MissionRewardAll(MissionCategory.Achievement, 0, done)));
        GoHome();
        Assert.True(HasDot(Texts.Missions));
        PassWeek();
        Assert.False(HasDot(Texts.Missions));
    }

    [Fact]
    public void TheFirstTalkOfADayIsFreeAndTheNextCostsAnAdvert()
    {
        Assert.True(HasDot(Texts.DailyTalk));
        Tap(Texts.DailyTalk);
        Listen();
        Assert.False(HasDot(Texts.DailyTalk));

        Tap(Texts.DailyTalk);
        Tap(Texts.WatchAd);
        Linger(1);
        // The advert is closed after one second, which must not start the talk. The second time it
        // is watched to its end.
        Tap("buttons/close");
        Assert.False(GlobalUI.IsShown(UI_TYPE.StoryDialoguePopup));
        Tap(Texts.WatchAd);
        Read(Texts.AdvertOver);
        Tap(Texts.AdvertOver);
        Listen();
        Tap(Texts.DailyTalk);
        Read(Texts.NoMoreTalks);

        PassMidnight();
        Assert.True(HasDot(Texts.DailyTalk));

        // Summer time begins while the game is open.
        Clock.Turn(1);
        // Tells the game that it is back in front after the clock was turned, so that it can find
        // the next midnight by the new time.
        Device.Resume(0);
        Linger(1);
        PassMidnight();
        Tap(Texts.DailyTalk);
        Listen();
        Assert.False(HasDot(Texts.DailyTalk));
        Restart();

        void Listen()
        {
            Tap(Texts.SkipStory);
            Assert.NotEmpty(TakeRewards());
        }
    }

    [Fact]
    public void ATalkThatWaitedForItsAnswerUntilTheMorningIsOver()
    {
        Tap(Texts.DailyTalk);
        // Midnight passes while the talk is open. Ending it then pays nothing for yesterday, and
        // the dot shows that today's talk hasn't been used up by it.
        Pass(TimeSpan.FromHours(20));
        Tap(Texts.SkipStory);
        Read(Texts.YesterdaysTalk);
        Assert.True(HasDot(Texts.DailyTalk));
    }

    [Theory]
    [InlineData(0, REWARD_ITEM_TYPE.GOLD, 3_000)]
    [InlineData(1, REWARD_ITEM_TYPE.ITEM, 200)]
    [InlineData(2, REWARD_ITEM_TYPE.ITEM, 2)]
    public void EachAnswerInTheTalkHasAPresentOfItsOwn(int answer, REWARD_ITEM_TYPE kind, long count)
    {
        var talk = StoryDailytalkTBL.GetTodayData(PlayerData.I.ServerTime.Date)!.ReferenceID;
        var question = StoryDialogueTBL.GetDialogueList(talk)!.First(line => line.DialogueType == eDialogueType.Select);
        // Has to be set before the talk opens, so that it runs to the question by itself. The four
        // seconds below show that it then waits for an answer instead of going on.
        GameOption.bStoryAuto = true;
        Tap(Texts.DailyTalk);
        Read(question.NextStepNameID[0]);
        Linger(4);
        Tap(question.NextStepNameID[answer]);
        var present = Assert.Single(TakeRewards());
        Assert.Equal((kind, count), (present.eType, present.nCount));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void EachLetterHasRoomForItsTitleBesideManyGifts(int language)
    {
        World.Language = language;
        Change(account =>
        {
            account.Get<Mailbox>().Mails.Clear();
            foreach (var (i, letter) in Enum.GetValues<Nivra.Server.Letter>().Index())
                account.Get<Mailbox>().Send(letter,
                    Enumerable.Repeat(new DropItem_Info(REWARD_ITEM_TYPE.GOLD, 0, 60_000), 4 + i % 2));
        });
        Tap(Texts.Mail);
        See(Texts.ClaimAll);
        Assert.All(Tour.Shown<MailItem>(), letter =>
        {
            // Labels inside a gift are its count, not the letter's text, so they are left out.
            // What remains is the right edge of the farthest word, which must lie left of the
            // leftmost gift.
            var words = Tour.Shown<Label>(letter).Where(label => label.Node.GetAbove<UI_ItemInfo>() == null)
                .Max(label => Blemishes.Letters(label).Right);
            Assert.True(words < Tour.Shown<UI_ItemInfo>(letter).Min(gift => gift.Node.CanvasBounds.X));
        });
        Tap("60,000", place: 4);
        See(UI_TYPE.ToolTipUI);
    }

    /// <summary>They are gone then, and nobody is told that he has claimed them.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void LettersMayRunOutWhileTheMailboxIsOpen(bool anotherStays, bool isRead)
    {
        Change(account =>
        {
            var mailbox = account.Get<Mailbox>();
            mailbox.Mails.Clear();
            mailbox.Send(Nivra.Server.Letter.Review, new DropItem_Info(REWARD_ITEM_TYPE.RUBY_FREE, 0, 60));
            mailbox.Mails[0].Until = Clock.Now.AddMinutes(5);
            // The count of 7 marks this letter's gift, so the check below can tell it from the 60
            // rubies that have run out.
            if (anotherStays) mailbox.Send(Nivra.Server.Letter.Purchase, new DropItem_Info(REWARD_ITEM_TYPE.GOLD, 0, 7));
        });
        Tap(Texts.Mail);
        if (isRead) Tap<MailData>(_ => true);
        Pass(TimeSpan.FromMinutes(6));
        Tap(isRead ? Texts.Claim : Texts.ClaimAll);
        if (anotherStays) Assert.Equal(7, Assert.Single(TakeRewards()).nCount);
        else Read(Texts.LettersRanOut);
        // A claimed letter stays in the list, while one that ran out is gone from it.
        Assert.Equal(anotherStays ? 1 : 0, MailManager.I.mailList.Count);
        GoHome();
        Assert.False(HasDot(Texts.Mail));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AReadLetterKeepsItsDotUntilItsGiftsAreTakenOrHaveRunOut(bool isTaken)
    {
        Change(account =>
        {
            var mailbox = account.Get<Mailbox>();
            mailbox.Mails.Clear();
            mailbox.Send(Nivra.Server.Letter.Review, new DropItem_Info(REWARD_ITEM_TYPE.RUBY_FREE, 0, 60));
            mailbox.Mails[0].Until = Clock.Now.AddMinutes(5);
        });
        Tap(Texts.Mail);
        Tap<MailData>(_ => true);
        // Changes nothing on the account; it is there to have the dot worked out anew from what
        // the server holds, where the letter is read but its gift not taken.
        Change(_ => { });
        Assert.True(HasDot(Texts.Mail));
        Tap(Texts.Mail);
        if (isTaken)
        {
            Tap(Texts.ClaimAll);
            TakeRewards();
        }
        GoHome();
        Assert.Equal(!isTaken, HasDot(Texts.Mail));
        Pass(TimeSpan.FromMinutes(6));
        Tap("menu/bag");
        GoHome();
        Assert.False(HasDot(Texts.Mail));
    }

    /// <summary>
    /// Zero stars means that the popup is closed with Back, and button 0 that no comment is asked
    /// for. So four stars are noted as 5 at once, three with a comment sent as 1, one star with the
    /// comment declined as 3, and closing as 100. A letter of thanks comes for any number of stars,
    /// but not for closing.
    /// </summary>
    [Theory]
    [InlineData(4, 0, 5)]
    [InlineData(3, Texts.Send, 1)]
    [InlineData(1, Texts.NoComment, 3)]
    [InlineData(0, 0, 100)]
    public void TheReviewIsAskedForOnceAndThankedForByLetter(int stars, int button, int answer)
    {
        Change(account => (account.Get<Profile>().Review, account.Get<Mailbox>().Mails) = (0, []));
        See(UI_TYPE.ReviewPopup);
        if (stars == 0) Back();
        else
        {
            Tap("cards/star_gold", place: stars - 1);
            Tap(Texts.Send);
            if (button != 0)
            {
                Write("More cats");
                // "More cats" has nine characters with its space, which the counter must show.
                Read("(9/");
                Tap(button);
            }
        }
        Assert.Equal(answer, PlayerData.I.GameReview);
        GoHome();
        Tap(Texts.Mail);
        Assert.Equal(stars == 0 ? 0 : 1,
            MailManager.I.mailList.Count(letter => letter.titleId == (int)Nivra.Server.Letter.Review));
        Back();
        See(Texts.Journey);
    }

    [Fact]
    public void ANewOfferComesUpOnceAndWhatIsBoughtWaitsInTheMail()
    {
        Change(account => account.Get<Mailbox>().Mails.Clear());
        Tap(Texts.Bag);
        // Set while the bag is open, because the offer comes up on entering the lobby. The second
        // visit shows that the flag has been used up.
        PackageManager.I.isHotDealOpen = true;
        Tap(Texts.Lobby);
        See(UI_TYPE.HotDealPopup);
        Back();
        Tap(Texts.Bag);
        Tap(Texts.Lobby);
        Linger(1);
        Assert.False(HasDot(Texts.Mail));

        var offer = CashShopProductTBL.GetData(CashShopType.Stage_Hot_deal, PackageManager.I.GetHotDealList()[0].nId)!;
        Tap("items/gift_box");
        Tap(offer.Price());
        Tap(offer.Price());
        Tap(Texts.Pay);
        Linger(3);
        Assert.Contains(MailManager.I.mailList, letter => letter.isGetItem);
        Assert.True(HasDot(Texts.Mail));
        Assert.Empty(Tour.Shown<HotDealButton>());
    }

    [Fact]
    public void AnOfferThatRunsOutIsNotSoldAndHoldsNothingUp()
    {
        const int Lake = 70110, Wood = 70210;
        var price = CashShopProductTBL.GetData(Wood)!.Price();
        Change(account =>
        {
            // The start of the next day plus one hour. Wood ends then and Lake an hour later, so
            // after midnight each further hour ends one offer: Wood while its purchase is open,
            // Lake while the notice covers the lobby.
            var tomorrow = Day.Now.AddSeconds(Day.SecondsLeft).AddHours(1);
            account.Get<Purchases>().HotDeals = new() { [Lake] = tomorrow.AddHours(1), [Wood] = tomorrow };
        });
        Tap("items/gift_box");
        PassMidnight();
        Tap(price);
        Pass(TimeSpan.FromHours(1));
        Tap(price);
        Assert.Equal(Kit.Say(113411), Popup);
        Back();
        See(CashShopProductTBL.GetData(Lake)!.Price());
        Back();

        // The last one ends while the day's news lie before it.
        Tap(Texts.Bag);
        (PackageManager.I.isHotDealOpen, PlayerData.I.GameReview) = (true, 0);
        // An offer, a review and the notice are due together, and the notice comes first. When it
        // is closed the offer has run out, so the review must follow without a popup for the offer
        // in between.
        Tap(Texts.Lobby);
        See(UI_TYPE.NoticePopup);
        Pass(TimeSpan.FromHours(1));
        Back();
        See(UI_TYPE.ReviewPopup);
        Back();
        Assert.Empty(Tour.Shown<HotDealButton>());
        Restart();
    }

    [Fact]
    public void TheBannersLeadToTheSummonsTheCommunityAndTheNews()
    {
        Tap(Texts.BannerBefore + 1);
        See(UI_TYPE.SummonListUI);
        GoHome();
        Tap(Texts.BannerBefore + 2);
        Read(Texts.NoSuchPage);
        // The second banner just brought a message and left the lobby in place, so this one can be
        // tapped without going home first.
        Tap(Texts.BannerBefore + 4);
        See(UI_TYPE.NoticePopup);
    }

    [Fact]
    public void TheTickerTellsOneNewsAfterTheOtherAndStaysBehind()
    {
        var name = InventoryManager.I.GetCardByIdx(1103)!.NAME;
        // The third value picks the sentence: 1 tells of a card drawn, 2 of a card raised, where
        // the last value is the 5 that is read below.
        BroadcastingData[] news = [new(1, "MoonFox", 1, 1103, 0), new(2, "SunOwl", 2, 1103, 5)];
        GlobalUI.Get<BroadcastingUI>().Apply(news);
        Read(Kit.Say(Texts.Drew, "MoonFox", name));
        Read(Kit.Say(Texts.Raised, "SunOwl", name, 5));
        Linger(3.5);
        Assert.False(GlobalUI.IsShown(UI_TYPE.BroadcastingUI));

        GlobalUI.Get<BroadcastingUI>().Apply(news);
        Tap(Texts.Bag);
        Linger(.1);
        Assert.False(GlobalUI.IsShown(UI_TYPE.BroadcastingUI));
    }
}
