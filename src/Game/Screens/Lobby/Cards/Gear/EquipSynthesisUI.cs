/*
 * Opens its screen by passing Apply straight on to Open().
 */
namespace Nivra.Game;

public sealed partial class EquipSynthesisUI : baseUI
{
    public void Apply() => Open();
}
