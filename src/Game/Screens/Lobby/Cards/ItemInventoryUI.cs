/*
 * Opens the screen of the items; Apply leads straight to Open.
 */
namespace Nivra.Game;

public sealed partial class ItemInventoryUI : baseUI
{
    public void Apply(int page) => Open();
}
