/*
 * Opens the screen as soon as Apply is called.
 */
namespace Nivra.Game;

public sealed partial class TrainingUI : baseUI
{
    public void Apply() => Open();
}
