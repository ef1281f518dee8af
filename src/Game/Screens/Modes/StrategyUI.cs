/*
 * Opens the screen; Apply has nothing to prepare before that.
 */
namespace Nivra.Game;

public sealed partial class StrategyUI : baseUI
{
    public void Apply() => Open();
}
