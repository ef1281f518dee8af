/*
 * Opens the popup through this Apply, without a stage.
 */
namespace Nivra.Game;

public sealed partial class ThemaRewardPopup : baseUI
{
    public void Apply() => Open();
}
