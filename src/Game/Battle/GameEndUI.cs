/*
 * Gives callers Apply, which does nothing but call Open.
 */
namespace Nivra.Game;

public sealed partial class GameEndUI : baseUI
{
    public void Apply() => Open();
}
