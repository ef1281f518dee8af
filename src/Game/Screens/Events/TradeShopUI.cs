/*
 * Opens the trade shop screen through the inherited Open.
 */
namespace Nivra.Game;

public sealed partial class TradeShopUI : baseUI
{
    public void Apply(TradeShopType shop) => Open();
}
