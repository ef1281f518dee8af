/*
 * Opens the profile popup by a plain call to Open.
 */
namespace Nivra.Game;

public sealed partial class UserProfilePopup : baseUI
{
    public void Apply() => Open();
}
