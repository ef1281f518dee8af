/*
 * Opens the popup through its base class; Apply needs no data.
 */
namespace Nivra.Game;

public sealed partial class NoticePopup : baseUI
{
    public void Apply() => Open();
}
