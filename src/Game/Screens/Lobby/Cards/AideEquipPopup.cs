/*
 * Lets the aide screen open this popup from her equipment button.
 */
namespace Nivra.Game;

public sealed partial class AideEquipPopup : baseUI
{
    public void Apply(int card, int slot) => Open();
}
