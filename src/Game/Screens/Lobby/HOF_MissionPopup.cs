/*
 * Opens the mission popup as soon as Apply is called.
 */
namespace Nivra.Game;

public sealed partial class HOF_MissionPopup : baseUI
{
    public void Apply() => Open();
}
