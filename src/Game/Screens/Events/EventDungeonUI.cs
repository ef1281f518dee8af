/*
 * Opens the event dungeon screen by passing Apply on to Open.
 */
namespace Nivra.Game;

public sealed partial class EventDungeonUI : baseUI
{
    public void Apply() => Open();
}
