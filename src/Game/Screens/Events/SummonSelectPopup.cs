/*
 * Opens the popup for choosing through the inherited Open.
 */
namespace Nivra.Game;

public sealed partial class SummonSelectPopup : baseUI
{
    public void Apply() => Open();
}
