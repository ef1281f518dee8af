/*
 * Opens the event mission screen by passing Apply on to Open.
 */
namespace Nivra.Game;

public sealed partial class EventMissionUI : baseUI
{
    public void Apply() => Open();
}
