/*
 * Opens this screen as it is, taking no data.
 */
namespace Nivra.Game;

public sealed partial class StageReadyUI : baseUI
{
    public void Apply() => Open();
}
