/*
 * Turns a call with a card and a part into a plain Open().
 */
namespace Nivra.Game;

public sealed partial class EquipPopup : baseUI
{
    public void Apply(int card, int part) => Open();
}
