namespace Nivra.Game;

/// <summary>What the player's state asks for by itself.</summary>
sealed class Requests : IRequests
{
    public void EnchancelabLevelUp(eLabType lab, Action<bool> done) => NetManager.EnchancelabLevelUp(lab, done);
    public void BuyFreeProduct(int product, Action<bool> done) => NetManager.BuyFreeProduct(product, done);
}
