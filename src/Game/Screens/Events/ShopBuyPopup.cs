/*
 * Opens the popup without setting a product or an action.
 */
namespace Nivra.Game;

public sealed partial class ShopBuyPopup : baseUI
{
    public void Apply() => Open();
}
