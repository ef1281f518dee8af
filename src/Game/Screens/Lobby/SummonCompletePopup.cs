/*
 * Opens the popup through Open, with nothing to set beforehand.
 */
namespace Nivra.Game;

public sealed partial class SummonCompletePopup : baseUI
{
    public void Apply() => Open();
}
