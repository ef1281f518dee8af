namespace Nivra.Game;

public sealed partial class BattleGuidePopup : baseUI
{
    public void Apply() => Open();
}
