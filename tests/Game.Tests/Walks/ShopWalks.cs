/*
 * Plays through the shop, the passes, the calendar, the mystery box and the exchange by tapping
 * what is on the screen, then compares balances and buttons with the game's own tables. Where a
 * walk needs a certain account, it sets it with Change before it opens the page. A purchase runs
 * from a tapped price into Pay, and Buy puts the choice of the row before it. Adverts are begun by
 * a tap and ended by WatchAdvert, which lets midnight fall between the two.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>What is bought for money, for tokens and for adverts.</summary>
public sealed class ShopWalks : Walk
{
    static string Price(int product) => CashShopProductTBL.GetData(product)!.COST;

    /// <summary>Through the confirmation and the till.</summary>
    void Pay(int product)
    {
        // The price that opened this popup stands in it again, so the popup has to be seen before
        // the same text is tapped. Otherwise the tap could meet the button behind it.
        See(UI_TYPE.ShopBuyPopup);
        Tap(Price(product));
        Tap(Texts.Pay);
        Linger(.5);
    }

    void Buy(int product)
    {
        Tap<CashShopProductReferenceData>(row => row.ReferenceID == product, Price(product));
        Pay(product);
    }

    static string Title(CashShopType page) => Kit.Say(CashShopTBL.All.First(row => row.type == page).nameKey);

    [Fact]
    public void AHotDealIsTheFirstPurchaseAndBringsItsGiftAndThePatronsThanks()
    {
        const int Lake = 70110, Dragon = 70310, Wood = 70210;
        Change(account =>
        {
            // Wood runs out in ten minutes and Dragon in an hour, so passing ten minutes ends one
            // deal and leaves the other. Lake gets no deadline here and is still offered.
            account.Get<Purchases>().HotDeals[Wood] = Day.Now.AddMinutes(10);
            account.Get<Purchases>().HotDeals[Dragon] = Day.Now.AddHours(1);
        });
        GoHome();
        Tap(Texts.FirstGift);
        Tap(Texts.ToShop);
        See(UI_TYPE.ShopPopup);
        Back();

        Tap("items/gift_box");
        // The popup opens at the right end of its deals, so only the left arrow can be tapped, and
        // that brings Wood. Once Wood's ten minutes are over, Lake's price is on the open popup
        // without another tap.
        Assert.False(CanTap("buttons/arrow_right"));
        Tap("buttons/arrow_left");
        See(Price(Wood));
        Pass(TimeSpan.FromMinutes(10));
        See(Price(Lake));

        Restart();
        GoHome();
        Tap("items/gift_box");
        Tap(Price(Dragon));
        Pay(Dragon);
        Tap(Price(Lake));
        Pay(Lake);
        Assert.False(GlobalUI.IsShown(UI_TYPE.HotDealPopup));

        var gold = PlayerData.I.Gold;
        Tap(Texts.FirstGift);
        Tap(Texts.Claim);
        TakeRewards();
        Assert.Equal(gold + 50_000, PlayerData.I.Gold);
        Assert.False(CanRead(Texts.FirstGift));

        Tap(Texts.Attendance);
        Assert.True(Tour.Shown<AttendanceTabCell>().Single(tab => tab.Item is PatronPage).Item.Offer.Waits);
        Tap<AttendancePage>(page => page is PatronPage);
        Read("12,900");
        Tap(Texts.ClaimAll);
        Assert.NotEmpty(TakeRewards());
        Assert.False(CanTap(Texts.ClaimAll));
    }

    [Fact]
    public void RubiesDoubleOnceAPassCountsItsDaysAndParcelsSellOut()
    {
        const int FirstPouch = 10003, Starlight = 20001, ForAnAdvert = 30102;
        Tap(Texts.Shop);
        Tap("buttons/plus", place: 1); // in the purse, which is a button, too
        // The doubling is 260 + 260, so 520 for the first purchase. Buying once uses it up: 275 is
        // read afterwards and the sum is gone.
        Read("260 + 260");
        Buy(FirstPouch);
        Read("275");
        Assert.False(CanRead("260 +"));

        Tap(Title(CashShopType.Monthly));
        Buy(Starlight);
        Read(Kit.Say(Texts.Days, 30));
        Buy(Starlight);
        Read(Kit.Say(Texts.Days, 60));
        Buy(Starlight);
        Read(Kit.Say(Texts.Days, 90));
        var held = Tour.Shown<PassCell>().First(cell => cell.Item.ReferenceID == Starlight);
        // Each purchase adds 30 days, from 30 to 60 to 90. At 90 the button is inactive, so a
        // fourth purchase can't begin.
        Assert.False(held.Node.GetBelow<UI_Button>()!.isActive);

        var rubies = PlayerData.I.Cash;
        Tap(Title(CashShopType.Regular_Package));
        var place = Place();
        Tap(Texts.WatchAd);
        Tap("buttons/close");
        Assert.Equal(rubies, PlayerData.I.Cash);
        Tap(Texts.WatchAd);
        WatchAdvert();
        TakeRewards();
        Assert.Equal(rubies + 15, PlayerData.I.Cash);
        Read(Texts.SoldOut);

        // It moves to the end only when the finger is elsewhere.
        Assert.Equal(place, Place());
        // Leaving the page and coming back is what sorts it anew; the sold-out offer then has the
        // highest index of the shown cells.
        Tap(Title(CashShopType.Monthly));
        Tap(Title(CashShopType.Regular_Package));
        Assert.Equal(Tour.Shown<PackageCell>().Max(cell => cell.Index), Place());
        PassMidnight();
        See(Texts.WatchAd);

        static int Place() => Tour.Shown<PackageCell>().First(cell => cell.Item.ReferenceID == ForAnAdvert).Index;
    }

    [Fact]
    public void APassPaysForWhatWasReachedAndTheNextOneWaitsForItsFirstStep()
    {
        const int First = 50001, Second = 50003;
        var steps = MissionPassTBL.GetPass(1);
        // The level meets the last step, so every step counts as reached and the pass owes all its
        // rubies at once when it is bought.
        Change(account => account.Get<Profile>().Level = steps[^1].value);
        GoHome();
        Tap(Texts.Attendance);
        Tap(Texts.LevelPass);
        Tap<EventMissionPassData>(step => step.data == steps[0]);
        Assert.Equal(steps[0].rewardItems[0].nCount, Assert.Single(TakeRewards()).nCount);

        var rubies = PlayerData.I.Cash;
        Tap(Price(First));
        Pay(First);
        TakeRewards();
        var promised = steps.SelectMany(step => step.rewardItems).Where(IsRuby).Sum(gift => gift.nCount);
        Assert.Equal(rubies + promised, PlayerData.I.Cash);

        Tap(Price(Second));
        Pay(Second);
        Assert.Null(Popup);
        Assert.False(CanTap(Price(Second)) || CanTap(Texts.ClaimAll));
        // Its last levels have the numbers of stages.
        var last = Tour.Shown<IListOf<EventMissionPassData>>().Select(list => list.Reach(list.Items.Count - 1)).Single()!;
        Assert.Equal($"{MissionPassTBL.GetPass(3)[^1].value}", last.Node.GetBelow<Label>()!.Text);
        Assert.Contains(Tour.Shown<Image>(last), picture => picture.Sprite == "benefit_level_icon");

        static bool IsRuby(DropItem_Info gift) => gift.eType is REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE;
    }

    [Fact]
    public void TheCalendarAndTheBoxGiveMoreForAdverts()
    {
        var day = AttendanceTBL.GetTypeList(AttendanceType.Nomal).First(row => row.bonusRewardItem.nCount > 0);
        Change(account =>
        {
            // A count as long as the calendar means that all its days are taken, so nothing there
            // can be claimed today. The other count is one short of the chosen day, for instance 2
            // for day 3, which makes that day due.
            account.Get<Events>().Of(9100).Count = AttendanceTBL.GetTypeList(AttendanceType.Summon_2000).Count;
            account.Get<Events>().Of(9200).Count = day.Day - 1;
        });
        GoHome();
        Tap(Texts.Attendance);
        See(Texts.AttendanceTabs + 1);
        Assert.False(CanTap(Texts.Claim), "The first two weeks begin anew");
        Tap(Texts.AttendanceTabs + 1);
        Tap(Texts.Claim);
        Assert.Equal(day.rewardItem.nCount, Assert.Single(TakeRewards()).nCount);
        // The free gift doesn't settle a day that has an advert bonus: the day is ready again for
        // the advert, and is received only after that.
        Assert.Equal(new(day, Received: false, Ready: true, ForAdvert: true), Today());
        Tap<AttendanceDay>(cell => cell.Ready);
        WatchAdvert();
        Assert.Equal(day.bonusRewardItem.nCount, Assert.Single(TakeRewards()).nCount);
        Assert.Equal(new(day, Received: true, Ready: false, ForAdvert: true), Today());
        Assert.False(CanTap(Texts.WatchAd));

        Tap(Texts.MysteryBox);
        Tap(Texts.ClaimGift);
        TakeRewards();
        var adverts = DefaultDataTBL.GetData(DefaultData.magic_box_advertisement_num);
        // The label carries how many adverts are left of the total. With a total of 3 the loop
        // taps 3 of 3, 2 of 3 and 1 of 3, and then 0 of 3 can't be tapped.
        for (var left = adverts; left > 0; left--)
        {
            Tap(Kit.Say(Texts.BoxForAdvert, left, adverts));
            WatchAdvert();
            Assert.Single(TakeRewards());
        }
        Assert.False(CanTap(Kit.Say(Texts.BoxForAdvert, 0, adverts)));
        PassMidnight();
        See(Texts.ClaimGift);

        AttendanceDay Today() => Tour.Shown<AttendanceDayCell>().Single(cell => cell.Item.Row == day).Item;
    }

    [Fact]
    public void AnAdvertThatOutlastsTheDayPaysItsPresentAndCostsNothingOfTheNext()
    {
        var adverts = DefaultDataTBL.GetData(DefaultData.magic_box_advertisement_num);
        Tap(Texts.Attendance);
        Tap(Texts.Claim);
        TakeRewards();
        Tap(Texts.WatchAd);
        // Midnight falls between the start of the advert and its end. The present is still paid,
        // and the new day's own gift stays to be claimed.
        PassMidnight();
        WatchAdvert();
        Assert.Equal((REWARD_ITEM_TYPE.GOLD, 3_000), TakeRewards().Select(gift => (gift.eType, gift.nCount)).Single());
        See(Texts.Claim);

        Tap(Texts.MysteryBox);
        Tap(Texts.ClaimGift);
        TakeRewards();
        Tap(Kit.Say(Texts.BoxForAdvert, adverts, adverts));
        PassMidnight();
        WatchAdvert();
        Assert.Single(TakeRewards());
        See(Texts.ClaimGift);
    }

    [Fact]
    public void TheExchangeSellsAsManyAsThePlayerCanPay()
    {
        const int Letters = 100021, Marks = 100009;
        static long Have(int item) => ItemInvenManager.I.GetItemCount(item);
        static bool IsLetters(TradeShopListRefData ware) => ware is { sale_count: 0, sale_item_id: Letters };
        // Without rubies, a second restock and a ware that costs rubies both lead to the offer of
        // some.
        Change(account => account.Get<Profile>().Ruby = 0);
        GoHome();
        var (letters, marks) = (Have(Letters), Have(Marks));
        Tap(Texts.Exchange);
        Tap(Texts.WatchAd);
        Tap(Texts.WatchAd);
        WatchAdvert();
        Assert.Single(TakeRewards());
        Read(Texts.SoldOut);
        PassMidnight();
        See(Texts.WatchAd);

        Tap<TradeShopListRefData>(IsLetters, "30");
        Tap(Texts.Most);
        Read($"{marks / 30}/{marks / 30}");
        // Least sets 1 and minus can't go below it, so two taps of plus make 3, and 3 at 30 each
        // cost the 90 tapped next.
        Tap(Texts.Least);
        Tap("buttons/minus");
        Tap("buttons/plus");
        Tap("buttons/plus");
        Tap("90");
        TakeRewards();
        Assert.Equal((letters + 3, marks - 90), (Have(Letters), Have(Marks)));

        Tap<TradeShopListRefData>(IsLetters, "30");
        Tap(Texts.Most);
        Tap(Texts.Buy);
        TakeRewards();
        // Taking 90 first doesn't change the remainder. From 200 marks 110 are left, 3 more pieces
        // cost 90, and 20 stay, which is 200 % 30.
        Assert.Equal(marks % 30, Have(Marks));
        Tap<TradeShopListRefData>(IsLetters, "30");
        Read(Texts.NotEnough);

        Tap<TradeShopType>(shop => shop == TradeShopType.RandomShop);
        Tap(Texts.Restock); // free once a day
        AskWhy(Texts.Restock);
        Read(Texts.GoForRubies);
        Tap(Texts.Cancel);
        Tap<TradeShopType>(shop => shop == TradeShopType.ExchangeShop);
        Tap<TradeShopListRefData>(ware => ware.cost_item_type == REWARD_ITEM_TYPE.RUBY, Icons.Ruby);
        Tap(Texts.Ok);
        Read(Texts.FirstTime);
        Back();
        Tap<TradeShopType>(shop => shop == TradeShopType.CostumeShop);
        Tap(Texts.GetRibbons);
        See(Price(30205));
    }

    [Fact]
    public void TheFreeWareThatTheTabsDotMeansIsInView()
    {
        var shop = TradeShopTBL.OpenData(TradeShopType.RandomShop)!;
        // True sorts before false in descending order, so a free ware stands first, survives the
        // cut to the stall's size, and is the drawn[0] looked for at the end.
        TradeShopListRefData[] drawn = [.. TradeShopListTBL.GetGroup(shop.ReferenceID)!
            .OrderByDescending(ware => ware.cost_item_type == REWARD_ITEM_TYPE.NONE).Take(shop.product_count)];
        Change(account => account.Get<Exchange>().Stalls[shop.shopType] =
            new() { Since = Day.Today, Wares = [.. drawn.Select(ware => ware.ReferenceID)] });
        Tap(Texts.Exchange);
        Tap<TradeShopType>(type => type == shop.shopType);
        Linger(.5);
        Assert.True(IsInView(drawn[0]));
    }

    [Fact]
    public void APurchaseSaysWhatTheThingIsForAndWhoNeedsNoMoreShards()
    {
        TradeShopListRefData[] wares =
            [.. TradeShopListTBL.All.DistinctBy(ware => (ware.sale_item_type, ware.sale_item_id, ware.sale_count == 0))];
        foreach (var (language, ware) in new[] { 0, 1 }.SelectMany(_ => wares, (language, ware) => (language, ware)))
        {
            World.Language = language;
            GlobalUI.Get<ItemBuyPopup>().Apply(ware, _ => { });
            Linger(.1);
            if (ware.sale_item_type == REWARD_ITEM_TYPE.ITEM) Read(ware.About());
            // For a ware that is no heroine the lookup gives null and the check is left out. For a
            // heroine the notice must be there exactly when IS_MAX is true.
            if (InventoryManager.I.GetCardByIdx(ware.sale_item_id) is { } heroine)
                Assert.Equal(heroine.IS_MAX, CanRead(Texts.HasAllStars));
        }
    }
}
