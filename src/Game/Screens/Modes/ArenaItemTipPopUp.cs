/*
 * Opens the item tip through Open, without any arguments.
 */
namespace Nivra.Game;

public sealed partial class ArenaItemTipPopUp : baseUI
{
    public void Apply() => Open();
}
