/*
 * Asks the managers questions whose answers depend on order or on gaps in the data: the neighbour
 * of a heroine, the opponent first seen, a finished theme, a shop with gifts left. Each test
 * enters a little data and reads the answer back.
 */
namespace Nivra.Rules.Tests;

public class QueryTests
{
    readonly SmallWorld world = new();

    [Theory]
    [InlineData(3, true, 2)]
    [InlineData(2, false, 3)]
    [InlineData(1, true, 1)]  // stays at the ends
    [InlineData(3, false, 3)]
    [InlineData(9, true, 3)]  // not among them
    public void TheLobbyStepsThroughHeroines(int from, bool next, int to)
    {
        // Entered out of order on purpose: the lobby goes 3, 2, 1, so next from 3 is 2. The
        // unknown 9 falls back to the first, 3.
        world.Heroine(2).Heroine(3).Heroine(1);
        InventoryManager.I.SetAllNivraCards();
        Assert.Equal(to, InventoryManager.I.GetMainBGCardID(from, next));
    }

    [Fact]
    public void AnOpponentStaysAsHeWasFirstSeen()
    {
        var decks = UserDeckManager.I;
        decks.Init();
        List<CardData> first = [];
        decks.m_ReqUserIndex = 5;
        // Cards under 6 are not taken for the opponent's, but the VIP level 2 given here is the
        // one that stays.
        decks.AddDeck(6, [], vipLevel: 2);
        Assert.Null(decks.GetOpponentDeckCards());

        decks.AddDeck(UserDeckManager.OpponentDeck, first, vipLevel: 9);
        decks.AddDeck(UserDeckManager.OpponentDeck, [], vipLevel: 9);
        Assert.Same(first, decks.GetOpponentDeckCards());
        Assert.Equal(2, decks.GetOpponentVipLevel());
    }

    [Fact]
    public void AThemeIsClearedWithItsLastStage()
    {
        const eMiniGameType game = eMiniGameType.FindDifference;
        world.Row("table_find_difference_theme", 5)
            .Row("table_find_difference_stage", 51, (1, 5)).Row("table_find_difference_stage", 52, (1, 5));
        var games = MiniGameManager.I;
        games.AddStageData(game, 51, 1);
        // Themes 4 and 6 have no rows: the one before theme 5 counts as cleared, the one after it
        // doesn't. Theme 5 still lacks stage 52.
        Assert.Equal([true, false, false], Enumerable.Range(4, 3).Select(theme => games.CheckClearedTheme(game, theme)));
        games.AddStageData(game, 52, 1);
        Assert.True(games.CheckClearedTheme(game, 5));
    }

    [Fact]
    public void AShopIsFreeUntilAllItsGiftsWereAskedFor()
    {
        world.Row("table_trade_shop", 1, (1, (int)TradeShopType.ExchangeShop))
            .Row("table_trade_shop_list", 11, (2, 1)).Row("table_trade_shop_list", 12, (2, 1))
            .Row("table_trade_shop_list", 13, (2, 1), (8, (int)REWARD_ITEM_TYPE.GOLD));
        TradeShopManager.I.Init();
        // A count of 0 is enough to tick off gift 11. Entry 13 costs gold, so it is no gift and
        // needn't be bought.
        TradeShopManager.I.AddBuyList(11, 0);
        Assert.True(TradeShopManager.I.isFreeShop);
        TradeShopManager.I.AddBuyList(12, 1);
        Assert.False(TradeShopManager.I.isFreeShop);
    }
}
