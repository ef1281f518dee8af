namespace Nivra.Game;

public sealed partial class LevelResetPopup : baseUI
{
    public void Apply() => Open();
}
