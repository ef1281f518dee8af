/*
 * Opens the list screen of the infinity tower through the inherited Open.
 */
namespace Nivra.Game;

public sealed partial class InfinityTowerListUI : baseUI
{
    public void Apply() => Open();
}
