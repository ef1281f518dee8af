/*
 * Opens the mini-game screen through the inherited Open.
 */
namespace Nivra.Game;

public sealed partial class MiniGameUI : baseUI
{
    public void Apply() => Open();
}
