/*
 * Stores the given player in who before opening the popup.
 */
namespace Nivra.Game;

public sealed partial class UserInfoPopup : baseUI
{
    UserInfoData who = new();

    public void Apply(UserInfoData player)
    {
        who = player;
        Open();
    }
}
