/*
 * Opens the gacha info popup by passing Apply on to Open.
 */
namespace Nivra.Game;

public sealed partial class EventGachaInfoPopup : baseUI
{
    public void Apply() => Open();
}
