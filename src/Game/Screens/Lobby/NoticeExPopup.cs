/*
 * Apply takes no notice to show; it only calls Open.
 */
namespace Nivra.Game;

public sealed partial class NoticeExPopup : baseUI
{
    public void Apply() => Open();
}
