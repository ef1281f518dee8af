/*
 * Opens the step list of the infinity tower through the inherited Open.
 */
namespace Nivra.Game;

public sealed partial class InfinityTowerStepListUI : baseUI
{
    public void Apply() => Open();
}
