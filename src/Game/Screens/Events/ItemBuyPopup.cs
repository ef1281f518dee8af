/*
 * Opens the popup through its base class; callers hand over nothing.
 */
namespace Nivra.Game;

public sealed partial class ItemBuyPopup : baseUI
{
    public void Apply() => Open();
}
