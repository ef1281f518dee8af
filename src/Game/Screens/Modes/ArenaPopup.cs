/*
 * Opens the arena popup through Open, without any arguments.
 */
namespace Nivra.Game;

public sealed partial class ArenaPopup : baseUI
{
    public void Apply() => Open();
}
