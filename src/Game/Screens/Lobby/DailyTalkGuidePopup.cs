/*
 * Opens the daily talk guide's popup as soon as Apply is called.
 */
namespace Nivra.Game;

public sealed partial class DailyTalkGuidePopup : baseUI
{
    public void Apply(Action success) => Open();
}
