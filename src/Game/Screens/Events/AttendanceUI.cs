/*
 * Opens the attendance screen by passing Apply on to Open.
 */
namespace Nivra.Game;

public sealed partial class AttendanceUI : baseUI
{
    public void Apply() => Open();
}
