/*
 * Opens the lab screen through the inherited Open.
 */
namespace Nivra.Game;

public sealed partial class LabUI : baseUI
{
    public void Apply() => Open();
}
