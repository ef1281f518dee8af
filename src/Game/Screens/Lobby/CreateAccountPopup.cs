namespace Nivra.Game;

public sealed partial class CreateAccountPopup : baseUI
{
    public void Apply() => Open();
}
