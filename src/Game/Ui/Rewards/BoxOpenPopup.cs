namespace Nivra.Game;

public sealed partial class BoxOpenPopup : baseUI
{
    public void Apply() => Open();
}
