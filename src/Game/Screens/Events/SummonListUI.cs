/*
 * Opens the screen with the list of summons through Apply.
 */
namespace Nivra.Game;

public sealed partial class SummonListUI : baseUI
{
    public void Apply() => Open();
    public void MovePageIndex(int summon) { }
    public void SetBottomUI() { }
}
