/*
 * Apply and ApplyNext both open the list without preparing anything first.
 */
namespace Nivra.Game;

public sealed partial class ContentsListUI : baseUI
{
    public void Apply() => Open();
    public void ApplyNext() => Open();
    public void SelectContent(eContents content, bool fromList) { }
}
