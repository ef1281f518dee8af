namespace Nivra.Game;

public sealed partial class ItemBoxInfoPopup : baseUI
{
    public void Apply(int item) => Open();
}
