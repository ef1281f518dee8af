/*
 * Apply opens the dungeon screen by way of Open from baseUI.
 */
namespace Nivra.Game;

public sealed partial class AttributeDungeonListUI : baseUI
{
    public void Apply() => Open();
}
