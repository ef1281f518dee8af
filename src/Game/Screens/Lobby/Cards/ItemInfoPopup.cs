/*
 * Opens the popup about an item; Apply leads straight to Open.
 */
namespace Nivra.Game;

public sealed partial class ItemInfoPopup : baseUI
{
    public void Apply() => Open();
}
