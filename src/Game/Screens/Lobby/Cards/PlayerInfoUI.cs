/*
 * Names the pages of a heroine's screen and opens it through Open; InventoryUI passes a page as
 * its number, so Affection goes out as 2.
 */
namespace Nivra.Game;

/// <summary>Pages of a heroine's screen.</summary>
public enum InfoMenu { Grow, Equip, Affection }

public sealed partial class PlayerInfoUI : baseUI
{
    public void Apply(CardData card) => Open();
    public void OnClick_BotMenu(int tab) { }
    public void OnClickCostume() { }
}
