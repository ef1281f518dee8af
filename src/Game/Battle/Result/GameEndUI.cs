namespace Nivra.Game;

/// <summary>How a battle has ended, and what it has brought.</summary>
public sealed partial class GameEndUI : baseUI
{
    public void GameEnd(bool bClear)
    {
        title.Text = StringTBL.GetData(bClear ? Texts.Victory : Texts.Defeat);
        Open();
    }

    /// <summary>The back key leads out of a finished battle too.</summary>
    public override bool OnExit()
    {
        if (SceneManager.GetScene<BattleScene>() == null) return base.OnExit();
        OnMain();
        return false;
    }

    void OnMain()
    {
        MainScene.Starttype = MainScene.StartType.None;
        GameExit();
    }

    void GameExit()
    {
        if (SceneManager.GetScene<BattleScene>() is { } battle) battle.GameExit();
        else base.OnExit();
    }
}
