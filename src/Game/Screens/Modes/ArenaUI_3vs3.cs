/*
 * Opens the 3vs3 arena screen by a plain call to Open.
 */
namespace Nivra.Game;

public sealed partial class ArenaUI_3vs3 : baseUI
{
    public void Apply() => Open();
}
