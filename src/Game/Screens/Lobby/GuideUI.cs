/*
 * Opens the guide screen as soon as Apply is called.
 */
namespace Nivra.Game;

public sealed partial class GuideUI : baseUI
{
    public void Apply() => Open();
}
