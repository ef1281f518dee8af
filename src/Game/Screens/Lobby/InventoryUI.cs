/*
 * Apply opens it; SetAffectionPage and OnChanagePage leave everything as it is.
 */
namespace Nivra.Game;

public enum INVEN_TYPE { NIVRA = 1, AIDE }

public sealed partial class InventoryUI : baseUI
{
    public void Apply() => Open();
    public void SetAffectionPage(bool on) { }
    public void OnChanagePage(INVEN_TYPE page) { }
}
