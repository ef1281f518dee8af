namespace Nivra.Game;

public sealed partial class UpgradeResultPopup : baseUI
{
    public void Apply(CardData card) => Open();
}
