/*
 * Gives callers a public Apply that only calls Open.
 */
namespace Nivra.Game;

public sealed partial class EnergyNoticePopup : baseUI
{
    public void Apply() => Open();
}
