/*
 * Opens the screen of shared levels; Apply leads straight to Open.
 */
namespace Nivra.Game;

public sealed partial class LevelSynchronizationUI : baseUI
{
    public void Apply() => Open();
}
