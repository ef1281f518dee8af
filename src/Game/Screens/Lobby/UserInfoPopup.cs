namespace Nivra.Game;

public sealed partial class UserInfoPopup : baseUI
{
    public void Apply() => Open();
}
