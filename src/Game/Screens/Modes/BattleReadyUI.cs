/*
 * Opens the screen for getting ready without naming an opponent or a stage.
 */
namespace Nivra.Game;

public sealed partial class BattleReadyUI : baseUI
{
    public void Apply() => Open();
}
