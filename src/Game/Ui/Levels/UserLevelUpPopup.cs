namespace Nivra.Game;

public sealed partial class UserLevelUpPopup : baseUI
{
    public void Apply() => Open();
}
