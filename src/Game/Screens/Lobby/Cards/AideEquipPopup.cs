namespace Nivra.Game;

public sealed partial class AideEquipPopup : baseUI
{
    public void Apply() => Open();
}
