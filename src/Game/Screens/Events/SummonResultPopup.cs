namespace Nivra.Game;

public sealed partial class SummonResultPopup : baseUI
{
    public void Apply() => Open();
}
