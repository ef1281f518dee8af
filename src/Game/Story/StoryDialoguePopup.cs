namespace Nivra.Game;

public sealed partial class StoryDialoguePopup : baseUI
{
    public void Apply() => Open();

    /// <param name="ended">Hears the affection points of the answers given.</param>
    public void ApplyData(int story, Action<int>? ended = null) => ended?.Invoke(0);
}
