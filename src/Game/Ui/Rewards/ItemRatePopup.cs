namespace Nivra.Game;

public sealed partial class ItemRatePopup : baseUI
{
    public void Apply() => Open();
}
