/*
 * Opens the popup of summon rates through the inherited Open.
 */
namespace Nivra.Game;

public sealed partial class SummonRatePopup : baseUI
{
    public void Apply() => Open();
}
