/*
 * Opens the shop; page isn't used to choose anything here.
 */
namespace Nivra.Game;

public sealed partial class ShopPopup : baseUI
{
    public void Apply(CashShopType page) => Open();
}
