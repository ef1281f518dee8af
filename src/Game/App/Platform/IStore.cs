namespace Nivra.Game;

/// <summary>A payment that the store has taken and the game server hasn't settled yet.</summary>
public sealed record Receipt(string gamebaseProductId, double price, string currency, string paymentSeq, string purchaseToken);

/// <summary>Takes the player's money. Every answer comes on the main thread, in a later frame.</summary>
public interface IStore
{
    const int Cancelled = 4002;

    /// <param name="done">Hears a receipt, or why there is none.</param>
    void Buy(string product, Action<Receipt?, int> done);

    /// <summary>What was paid for and never settled.</summary>
    void NotConsumed(Action<IReadOnlyList<Receipt>> done);

    /// <summary>The game server has handed over the goods.</summary>
    void Consume(string paymentSeq);
}
