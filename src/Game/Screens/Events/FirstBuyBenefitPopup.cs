/*
 * Opens the popup through its base class, with nothing to prepare first.
 */
namespace Nivra.Game;

public sealed partial class FirstBuyBenefitPopup : baseUI
{
    public void Apply() => Open();
}
