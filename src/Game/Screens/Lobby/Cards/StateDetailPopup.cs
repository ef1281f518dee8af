namespace Nivra.Game;

public sealed partial class StateDetailPopup : baseUI
{
    public void Apply() => Open();
}
