/*
 * Opens the popup for using items; Apply leads straight to Open.
 */
namespace Nivra.Game;

public sealed partial class ItemAllUsePopup : baseUI
{
    public void Apply() => Open();
}
