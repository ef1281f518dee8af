/*
 * Apply opens the background settings by way of Open from baseUI.
 */
namespace Nivra.Game;

public sealed partial class BackgroundSettingUI : baseUI
{
    public void Apply() => Open();
}
