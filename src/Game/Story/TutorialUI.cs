namespace Nivra.Game;

public sealed partial class TutorialUI : baseUI
{
    public void Apply() => Open();
}
