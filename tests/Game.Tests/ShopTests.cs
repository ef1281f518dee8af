/*
 * Buys, collects presents and restocks shelves against the game's server, then compares balances
 * with what the shop shows. Each test has its own Player, which supplies goods, victories and a
 * clock that can be moved. Requests go out through Player.Ask, whose result tells whether the
 * server agreed, or through taps on the open shop.
 */
namespace Nivra.Game.Tests;

/// <summary>The shops as a player meets them, with the game's own server behind the counter.</summary>
[Collection("stage")]
public sealed class ShopTests : IDisposable
{
    readonly Player player = new();

    public void Dispose() => player.Dispose();

    /// <summary>
    /// Plays the taps one after another as a tour and lets 100 frames pass for their effects.
    /// Without texts it only lets the frames pass.
    /// </summary>
    static void Tap(params int[] texts)
    {
        new Tour().Begin([new("", tour => texts.Select(text => tour.Tap(text)))], () => { });
        Player.Frames(100);
    }

    [Fact]
    public void EveryWareCostsWhatItsButtonSays()
    {
        player.Give(new(REWARD_ITEM_TYPE.GOLD, 0, 10_000_000), new(REWARD_ITEM_TYPE.RUBY, 0, 100_000));
        player.Win(101);
        Assert.True(Player.Ask(NetManager.TradeShopInfo));
        int[] wares = [.. TradeShopListTBL.GetGroup(101)!.Select(ware => ware.ReferenceID), .. TradeShopManager.I.randomList[TradeShopType.RandomShop]];
        foreach (var ware in wares.Select(id => TradeShopListTBL.GetData(id)!))
        {
            // Only prices in gold or rubies are compared. Wares that are gold themselves are left
            // out, since receiving them would blur the difference in the balance.
            if (ware.cost_item_type is not (REWARD_ITEM_TYPE.GOLD or REWARD_ITEM_TYPE.RUBY) || ware.sale_item_type == REWARD_ITEM_TYPE.GOLD) continue;
            var before = Rewards.GetItemHave(ware.cost_item_type, 0);
            Assert.True(Player.Ask(done => NetManager.TradeShopBuy(ware.ReferenceID, 1, done)));
            Assert.Equal(ware.Cost(1).Amount, $"{before - Rewards.GetItemHave(ware.cost_item_type, 0):N0}");
        }
    }

    [Fact]
    public void APresentIsThereOnceADay()
    {
        const int present = 30101, ofTheWeek = 30201;
        Assert.True(Player.Ask(NetManager.IAP_PurchaseList));
        var shop = GlobalUI.Get<ShopPopup>();
        shop.Apply(CashShopType.Regular_Package);
        var gold = PlayerData.I.Gold;
        Tap(Texts.Free);
        Assert.Equal(gold + 2000, PlayerData.I.Gold);
        Assert.True(CashShopProductTBL.GetData(present)!.IsSoldOut());
        // The server itself refuses the second claim, whatever the button shows.
        Assert.False(Player.Ask(done => NetManager.BuyFreeProduct(present, done)));
        Assert.True(Player.Ask(done => NetManager.BuyFreeProduct(ofTheWeek, done)));

        // A day of 86,400 seconds brings back the daily present but not the weekly one. The list
        // is asked for again, so that both states are fresh.
        player.Clock.Pass(24 * 3600);
        Assert.True(Player.Ask(NetManager.IAP_PurchaseList));
        Assert.False(CashShopProductTBL.GetData(present)!.IsSoldOut());
        Assert.True(CashShopProductTBL.GetData(ofTheWeek)!.IsSoldOut());
    }

    [Fact]
    public void ShelvesAreFilledAnewForNothingThenForRubiesThenNoMore()
    {
        player.Give(new DropItem_Info(REWARD_ITEM_TYPE.RUBY, 0, 1000));
        player.Win(101);
        Assert.True(Player.Ask(NetManager.TradeShopInfo));
        GlobalUI.Get<TradeShopUI>().Apply(TradeShopType.RandomShop);
        var shop = TradeShopTBL.OpenData(TradeShopType.RandomShop)!;
        // With 1 free restock out of 3, round 0 costs nothing, rounds 1 and 2 cost reset_Cost and
        // need a confirmation, and round 3 taps nothing. That extra round is there to compare the
        // shelves after the last restock.
        for (var used = 0; used < shop.reset_Count + 1; used++)
        {
            var rubies = PlayerData.I.Cash;
            Assert.Equal(TradeShopManager.I.randomList[TradeShopType.RandomShop].Order(), Shown().Order());
            Tap(used < shop.reset_FreeCount ? [Texts.Restock] : used < shop.reset_Count ? [Texts.Restock, Texts.Ok] : []);
            Assert.Equal(used < shop.reset_FreeCount || used == shop.reset_Count ? 0 : shop.reset_Cost, rubies - PlayerData.I.Cash);
        }
        Assert.Equal(shop.reset_Count, TradeShopManager.I.GetResetCount(TradeShopType.RandomShop));
        Assert.False(Player.Ask(done => NetManager.TradeShopReset(TradeShopType.RandomShop, done)));

        static IEnumerable<int> Shown() =>
            Tour.Shown<IListOf<TradeShopListRefData>>().Single().Items.Select(ware => ware.ReferenceID);
    }
}
