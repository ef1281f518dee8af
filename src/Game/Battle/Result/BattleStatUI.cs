namespace Nivra.Game;

public sealed partial class BattleStatUI : baseUI
{
    public void Apply(string title) => Open();
}
