/*
 * Lets the aide screen open this popup with her ReferenceID.
 */
namespace Nivra.Game;

public sealed partial class CardStoryListPopup : baseUI
{
    public void Apply(int card) => Open();
}
