namespace Nivra.Game;

public sealed partial class UserLevelUpPopup : baseUI
{
    public void Apply() => Open();

    public void Apply(int rubies, int level) => Open();
}
