/*
 * Opens the report popup through its base class, without a player.
 */
namespace Nivra.Game;

public sealed partial class ReportPopup : baseUI
{
    public void Apply() => Open();
}
