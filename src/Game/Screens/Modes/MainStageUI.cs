/*
 * Opens the main stage screen through the inherited Open.
 */
namespace Nivra.Game;

public sealed partial class MainStageUI : baseUI
{
    public void Apply(int stage) => Open();
}
