/*
 * Apply hands straight on to Open and sets nothing up before.
 */
namespace Nivra.Game;

public sealed partial class IllustViewPopup : baseUI
{
    public void Apply() => Open();
}
