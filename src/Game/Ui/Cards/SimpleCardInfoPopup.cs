namespace Nivra.Game;

public sealed partial class SimpleCardInfoPopup : baseUI
{
    public void Apply() => Open();
}
