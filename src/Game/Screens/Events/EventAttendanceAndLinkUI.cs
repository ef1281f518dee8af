/*
 * Opens this event screen by passing Apply on to Open.
 */
namespace Nivra.Game;

public sealed partial class EventAttendanceAndLinkUI : baseUI
{
    public void Apply() => Open();
}
