namespace Nivra.Rules;

/// <summary>What the player's state asks of the screens. Without a window nobody answers.</summary>
public interface IScreens
{
    void ShowMessage(string text) { }

    /// <summary>The common reward popup, its title a text id.</summary>
    void ShowRewards(List<DropItem_Info> rewards, int titleId, string? line = null) { }

    /// <summary>Asks whether to buy the product, and buys it on yes.</summary>
    void ConfirmPurchase(int productId, Action buy) { }

    /// <summary>A record has joined the inventory of cards, or is about to leave it.</summary>
    void CardAdded(CardData card) { }
    void CardRemoved(long key) { }
}

/// <summary>
/// What the player's state asks of the game server. "done" hears whether it worked; the reply has changed the state by then.
/// </summary>
public interface IRequests
{
    void EnchancelabLevelUp(eLabType lab, Action<bool> done) => done(false);
    void ArenaRanking(eArenaType arena, Action<bool> done) => done(false);
    void ArenaBattleRecord(eArenaType arena, Action<bool> done) => done(false);
    void ArenaOpponentDeck(eArenaType arena, int userIdx, Action<bool> done) => done(false);

    /// <summary>Single arena: the reward for battles fought; team arena: the reward gathered by rank.</summary>
    void ArenaPlayReward(eArenaType arena, Action<bool> done) => done(false);

    void BuyFreeProduct(int productId, Action<bool> done) => done(false);
}

/// <summary>
/// What the player's state asks of the platform below the game: adverts, payments, and the notes on what sells.
/// </summary>
public interface IPlatform
{
    /// <summary>Calls back when an advert has been watched or a monthly pass spares it, and never when there was none.</summary>
    void ShowRewardedAd(Action watched) { }

    /// <summary>Calls back when the server has confirmed the payment.</summary>
    void Pay(int productId, string productCode, int price, Action paid) { }

    /// <summary>For the statistics of what players look at and buy.</summary>
    void Note(string eventName) { }
}

/// <summary>Nobody there: tests, tools and the local server.</summary>
public sealed class Nobody : IScreens, IRequests, IPlatform;
