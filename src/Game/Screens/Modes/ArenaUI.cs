/*
 * Opens the arena screen through Open, without any arguments.
 */
namespace Nivra.Game;

public sealed partial class ArenaUI : baseUI
{
    public void Apply() => Open();
}
