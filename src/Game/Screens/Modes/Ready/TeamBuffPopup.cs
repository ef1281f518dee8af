namespace Nivra.Game;

public sealed partial class TeamBuffPopup : baseUI
{
    public void Apply() => Open();
}
