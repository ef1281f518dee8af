/*
 * Sends letters on the summon banners and checks what they cost, what they bring and how the
 * gauges count. Show picks a banner by its number, Send presses a button, confirms the question
 * and skips to the answers, and the result popup is then read or closed. Tickets and rubies are
 * compared before and after, to tell a paid call from a free or refused one. Banners are ended by
 * passing their remaining time and one second more.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>Letters to the stars: for tickets, rubies and adverts, on every kind of banner.</summary>
public sealed class SummonWalks : Walk
{
    /// <summary>
    /// The first five are banner numbers as found in summon_Info; Ticket is the number of an item.
    /// </summary>
    const int Heroines = 1, Guest = 2, Choice = 3, Aides = 6, GuestAide = 7, Ticket = 100021;

    static long Tickets => ItemInvenManager.I.GetItemCount(Ticket);

    static SummonResultPopup Result => GlobalUI.Get<SummonResultPopup>();

    void Show(int banner) => Tap<summon_Info>(info => info.nID == banner);

    void SkipToAnswers()
    {
        // Skip must be on show before the first tap. One tap may pass just one part of the scene,
        // so it is repeated until the result says that all is told.
        See(Texts.Skip);
        while (!Result.Told) Tap(Texts.Skip);
        See(Texts.Close);
    }

    void Send(int button)
    {
        Tap(button);
        Tap(Texts.Ok);
        SkipToAnswers();
    }

    [Fact]
    public void OnceMoreTakesTicketsThenRubiesThenLeadsToTheShop()
    {
        // Twelve tickets lie in the bag. The first ten calls leave 2 of them and all 1,600 rubies;
        // the next ten cost 1,500 rubies and leave the 2 tickets alone; with 100 rubies the third
        // try ends at the shop.
        Change(account => account.Get<Profile>().Ruby = 1_600);
        GoHome();
        Tap(Texts.Summon);
        Send(Texts.TenTimes);
        Assert.Equal((2, 1_600), (Tickets, PlayerData.I.Cash));
        See("1,500");
        Send(Texts.Again);
        Assert.Equal((2, 100), (Tickets, PlayerData.I.Cash));
        Assert.Equal(10, Tour.Shown<SummonResultCard>().Count());
        Tap(Texts.Again);
        Tap(Texts.Ok);
        See(CashShopProductTBL.GetData(10001)!.COST);
        Back();
        // The twenty calls made here count towards 100 together with 34 others, so 46 are left.
        Read(Kit.Say(Texts.UntilSure, 100 - 34 - 20));
    }

    [Fact]
    public void EachKindHasOneAdvertADayAndNoSecondTry()
    {
        Tap(Texts.Summon);
        Send(Texts.Once);
        Tap(Texts.Close);
        foreach (var banner in (int[])[Heroines, Aides])
        {
            Show(banner);
            // An advert asks no question, so Send, which waits for an Ok, can't be used here.
            Tap(Icons.Advert);
            WatchAdvert();
            SkipToAnswers();
            Assert.False(CanTap(Texts.Again));
            Assert.Empty(Tour.Shown<UI_GoodsInfo>(Result));
            Tap(Texts.Close);
            Tap(Icons.Advert);
            Read(Texts.AdvertSummonUsed);
        }
        // The paid call took one ticket of twelve; the two adverts took none.
        Assert.Equal(11, Tickets);
        PassMidnight();
        Read("1/1");
    }

    [Fact]
    public void SkipGoesOnOnlyWhenTheNewHeroineHasBeenSeen()
    {
        Result.Sample();
        Tap(Texts.Skip);
        // The second Skip has to wait until she stands there, or the test wouldn't show that her
        // scene is kept for her.
        Until(() => Tour.Shown<Puppet>(Result).Any(), "She doesn't come");
        Tap(Texts.Skip);
        Read(CharacterTBL.GetData(1103)!.NameIndex);
        SkipToAnswers();
        Tap(Texts.Close);
    }

    [Fact]
    public void ADoubleClickTurnsACardThatLiesFaceDown()
    {
        Result.Sample();
        while (!Result.Told) Tap(Texts.Skip);
        Linger(.3);
        var first = Tour.Shown<SummonResultCard>().First().Node;
        // Both clicks come without a pause between them. Shortly after, one card of ten is open
        // and nine lie face down; the later wait lets the others turn by themselves.
        for (var click = 0; click < 2; click++) Pointer.Tap(first);
        Linger(.2);
        Assert.Equal(9, FaceDown());
        Linger(2.5);
        Assert.Equal(0, FaceDown());

        static int FaceDown() => Tour.Shown<Image>().Count(image => image.Sprite == "summon/reverse");
    }

    [Fact]
    public void AGuestAideTellsHerStoriesAndComesWithAFullGauge()
    {
        Change(account => account.Get<Banners>().Of(GuestAide).Count = 95);
        GoHome();
        Tap(Texts.Summon);
        Show(GuestAide);
        var guest = AideInventoryManager.I.GetCardByIdx(PlayerData.I.GetSummonData(GuestAide)!.Guest())!;
        var stories = StoryAideTBL.GetStoryList(guest.BaseData.ReferenceID)!;
        // Three stories take turns, about ten seconds each, and the fourth look must find the
        // first one again.
        foreach (var turn in (int[])[0, 1, 2, 0])
        {
            var top = Tour.Shown<Image>().Last(picture => picture.Sprite.StartsWith("aide_full_"));
            Assert.Equal($"aide_full_{stories[turn].ReferenceID}", top.Sprite);
            Linger(10.1);
        }

        Hold("95/100", .1);
        See(UI_TYPE.ToolTipUI);
        Send(Texts.WhistleTenTimes);
        Tap(Texts.Close);
        // Noted after the ten calls, so that a change can come from the gauge's reward alone. The
        // same card object is read again afterwards, so it must be updated in place.
        var before = (guest.Star, guest.StackCount);
        // 95 and ten calls make 105; the reward takes 100 of them, and "5/100" is left.
        Tap("105/100");
        Assert.Equal(guest.BaseData.ReferenceID, Assert.Single(TakeRewards()).nID);
        Assert.NotEqual(before, (guest.Star, guest.StackCount));

        Tap(Texts.View);
        See(UI_TYPE.AideInfoUI);
        Back();
        See("5/100");
        Pass(TimeSpan.FromSeconds(PlayerData.I.GetSummonData(GuestAide)!.SummonTimer.REMAIN_TIME + 1));
        Read(SummonListTBL.GetData(Heroines)!.nNameID);
        Assert.DoesNotContain(Tour.Shown<SummonSlotCell>(), cell => cell.Item.nID == GuestAide);
    }

    [Fact]
    public void ABannerThatEndsUnderTheAnswersOrTheQuestionTakesNothing()
    {
        Tap(Texts.Summon);
        Show(GuestAide);
        Send(Texts.WhistleTenTimes);
        // The banner ends first while the answers are on show, and for the other banner while the
        // question is. Again and Ok must then both be refused.
        PassBanner(GuestAide);
        Refused(Texts.Again);
        Tap(Texts.Close);

        Show(Guest);
        Tap(Texts.TenTimes);
        PassBanner(Guest);
        Refused(Texts.Ok);
        Read(SummonListTBL.GetData(Heroines)!.nNameID);

        void PassBanner(int id) => Pass(TimeSpan.FromSeconds(PlayerData.I.GetSummonData(id)!.SummonTimer.REMAIN_TIME + 1));

        void Refused(int button)
        {
            // Tickets and rubies are compared as a pair, so neither may be taken in place of the
            // other.
            var before = (Tickets, PlayerData.I.Cash);
            Tap(button);
            Assert.Equal(Kit.Say(Texts.NotOnSale), Popup);
            Tap(Texts.Ok);
            Assert.Equal(before, (Tickets, PlayerData.I.Cash));
        }
    }

    /// <summary>
    /// The reward is worth 20 shards for a heroine he has. One still asleep spends 10 on waking, so
    /// she ends with one star and 10 shards.
    /// </summary>
    [Theory]
    [InlineData(0, 10)] // waking her takes as many
    [InlineData(1, 20)]
    public void AFullGaugeBringsTheGuestHeroineOnceAndKeepsWhatIsOver(int star, int shards)
    {
        var guest = PlayerData.I.GetSummonData(Guest)!.Guest();
        Change(account =>
        {
            account.Get<Banners>().Of(Guest).Count = 103;
            account.Get<Cards>().Heroines[guest] = new() { Star = star, Level = star };
        });
        GoHome();
        Tap(Texts.Summon);
        Show(Guest);
        Tap("103/100");
        var reward = Assert.Single(TakeRewards());
        Assert.Equal((REWARD_ITEM_TYPE.CARD, guest), (reward.eType, reward.nID));
        var card = InventoryManager.I.GetCardByIdx(guest)!;
        Assert.Equal((1, shards), (card.Star, card.StackCount));
        Hold("3/100", .1);
        See(UI_TYPE.ToolTipUI);
    }

    [Fact]
    public void AChoiceHoldsUntilItsTimeIsOver()
    {
        Tap(Texts.Summon);
        Show(Choice);
        Assert.False(CanTap(Texts.Ok));
        // The second card is wanted, so that a choice which simply fell to the first would be
        // noticed.
        var wanted = PlayerData.I.GetSummonData(Choice)!.selectCardList[1];
        Tap<CardCellInfo>(card => card.cardIndex == wanted);
        Tap(Texts.Ok);
        Send(Texts.Once);
        Tap(Texts.Close);
        Assert.Equal(wanted, PlayerData.I.GetSummonData(Choice)!.targetId);
        See("35/120");

        // When the time is over the banner stays in the list, but it asks anew whom he wants.
        Pass(TimeSpan.FromSeconds(PlayerData.I.GetSummonData(Choice)!.SummonTimer.REMAIN_TIME + 1));
        Show(Choice);
        Read(Texts.WhichNivra);
    }

    [Fact]
    public void WhoWaitsToBeChosenOverNightGivesWayToTheNext()
    {
        Tap(Texts.Summon);
        Show(Choice);
        Pass(SummonListTBL.Choosing);
        // The cells must match the new offer in the same order, or a tap would choose somebody who
        // has left it.
        Assert.Equal(PlayerData.I.GetSummonData(Choice)!.selectCardList,
            Tour.Shown<IListOf<CardCellInfo>>().Single().Items.Select(card => card.cardIndex));
        Tap<CardCellInfo>(_ => true);
        Tap(Texts.Ok);
        Assert.NotEqual(0, PlayerData.I.GetSummonData(Choice)!.targetId);
    }

    [Theory]
    [InlineData(4, 3, 1)] // pieces don't count
    [InlineData(2, 10, 1)]
    [InlineData(3, 10, 3)]
    [InlineData(4, 10, 4)]
    public void TheSkyOutdoesItselfOnlyForAWholeEpicOrLegend(int grade, int pieces, int light)
    {
        var card = CharacterTBL.All.First(row => row.BoneStar == grade).ReferenceID;
        // The result is handed over directly, without a call, so grade and pieces are exactly
        // those of the row.
        Result.Apply([new(REWARD_ITEM_TYPE.CARD, card, pieces, false)], 0);
        HashSet<string> rings = [];
        // The rings are gathered at every look while the opening runs, since earlier ones may be
        // gone by its end. Without an opening the set stays empty, its maximum is null and the
        // check fails.
        Until(() =>
        {
            if (Tour.Shown<SummonOpening>().SingleOrDefault() is not { } sky) return true;
            rings.UnionWith(Tour.Shown<Image>(sky).Select(image => image.Sprite).Where(name => name.StartsWith("summon/ring_")));
            return false;
        }, "The opening doesn't end");
        // Names are compared as text, which puts the highest light last as long as its number has
        // one digit.
        Assert.Equal($"summon/ring_{light}", rings.Max());
    }

    [Fact]
    public void TheSingleBannerGivesOneCallAway()
    {
        // The free call's timer is set to one second and two are passed, so the call is ready when
        // the popup opens.
        PlayerData.I.FreeSummonTimer.StartTimer(1);
        Pass(TimeSpan.FromSeconds(2));
        Open();
        Tap(Texts.ListScrolls);
        Assert.False(GameOption.bSummonListAutoScroll);
        Tap(Texts.ListStands);
        Send(Texts.FreeSummon);
        Tap(Texts.Close);
        Assert.Equal(12, Tickets);
        See("150");

        // One ruby short of the 150 just shown. The twelve tickets don't help, as this banner
        // leads him to the rubies.
        Change(account => account.Get<Profile>().Ruby = 149);
        Open();
        Tap(Texts.Once);
        Read(Texts.GoForRubies);

        static void Open() => baseUI.Load<SummonPopup>(Stage.Find("PopupCanvas")!).Sample();
    }
}
