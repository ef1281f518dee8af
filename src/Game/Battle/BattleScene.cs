namespace Nivra.Game;

/// <summary>Where battles are shown.</summary>
public sealed class BattleScene : SceneRoot
{
    protected override void Start() => GlobalUI.CloseUI(UI_TYPE.InGameLoadingUI);
}
