namespace Nivra.Game;

public sealed partial class StrategyInfosPopup : baseUI
{
    public void Apply() => Open();
}
