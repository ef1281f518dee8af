/*
 * Apply shows the popup by calling Open, with nothing prepared beforehand.
 */
namespace Nivra.Game;

public sealed partial class OptionPopup : baseUI
{
    public void Apply() => Open();
}
