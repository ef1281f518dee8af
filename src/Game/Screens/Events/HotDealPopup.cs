/*
 * Opens the popup through its base class, and needs no arguments.
 */
namespace Nivra.Game;

public sealed partial class HotDealPopup : baseUI
{
    public void Apply() => Open();
}
