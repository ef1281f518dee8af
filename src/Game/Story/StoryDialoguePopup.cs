namespace Nivra.Game;

public sealed partial class StoryDialoguePopup : baseUI
{
    public void Apply() => Open();
}
