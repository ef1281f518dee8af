namespace Nivra.Game;

/// <summary>How a battle has ended, and what it has brought.</summary>
public sealed partial class GameEndUI : baseUI
{
    public void GameEnd(bool bClear)
    {
        title.Text = StringTBL.GetData(bClear ? Texts.Victory : Texts.Defeat);
        Open();
    }

    void OnMain()
    {
        MainScene.Starttype = MainScene.StartType.None;
        GameExit();
    }

    void GameExit()
    {
        if (SceneManager.GetScene<BattleScene>() is { } battle) battle.GameExit();
        else OnExit();
    }
}
