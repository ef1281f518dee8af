/*
 * Opens the popup through Apply, which takes no data.
 */
namespace Nivra.Game;

public sealed partial class ShopPackagePopup : baseUI
{
    public void Apply() => Open();
}
