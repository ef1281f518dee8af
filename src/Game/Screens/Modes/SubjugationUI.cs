/*
 * Opens the screen through Apply, which takes no arguments.
 */
namespace Nivra.Game;

public sealed partial class SubjugationUI : baseUI
{
    public void Apply() => Open();
}
