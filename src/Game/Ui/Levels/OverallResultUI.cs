namespace Nivra.Game;

public sealed partial class OverallResultUI : baseUI
{
    public void Apply() => Open();
}
