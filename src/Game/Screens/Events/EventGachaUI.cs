/*
 * Opens the event gacha screen by passing Apply on to Open.
 */
namespace Nivra.Game;

public sealed partial class EventGachaUI : baseUI
{
    public void Apply() => Open();
}
