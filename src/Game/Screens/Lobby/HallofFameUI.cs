/*
 * Opens the hall of fame screen as soon as Apply is called.
 */
namespace Nivra.Game;

public sealed partial class HallofFameUI : baseUI
{
    public void Apply() => Open();
}
