/*
 * Its three methods have empty bodies, so they change nothing here.
 */
namespace Nivra.Game;

public sealed partial class MainSceneUI : baseUI
{
    public void Apply() { }
    public void onClickStage() { }
    public void onClickAccumulatedPopup() { }
}
