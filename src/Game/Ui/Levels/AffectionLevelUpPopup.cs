namespace Nivra.Game;

public sealed partial class AffectionLevelUpPopup : baseUI
{
    public void Apply() => Open();
}
