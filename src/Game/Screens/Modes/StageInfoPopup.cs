/*
 * Adds an Apply without arguments that only opens the popup.
 */
namespace Nivra.Game;

public sealed partial class StageInfoPopup : baseUI
{
    public void Apply() => Open();
}
