namespace Nivra.Game;

public sealed partial class BattleReadyUI
{
    /// <summary>The team is kept on the way out. An answer may come late or be a refusal: that holds nobody back.</summary>
    public override bool OnExit()
    {
        if (isActiveUI) team.Save(_ => { });
        return base.OnExit();
    }

    void OnStartGameReady()
    {
        if (isPaired)
        {
            if (Enumerable.Range((int)first, sets.Length).Any(deck => team.CountOf((DECK_INDEX)deck) == 0))
            {
                GlobalUI.ShowOKPupUp(Say(Texts.EmptyTeams));
                return;
            }
        }
        else if (team.IsEmpty)
        {
            GlobalUI.ShowOKPupUp(Say(Texts.EmptyTeam));
            return;
        }
        team.Save(worked => { if (worked) OnStartGame(); });
    }

    void OnStartGame()
    {
        SceneManager.m_GameMode = gameMode;
        if (clearBox.Node.On && clearBox.On)
        {
            Clear();
            return;
        }
        MainScene.Starttype = MainScene.StartType.Field;
        SceneManager.ChangeScene("BattleScene");
    }

    // ---- hard stages with all their stars can be cleared without a battle ----

    void ShowBoxes()
    {
        clearBox.Node.On = IsHard && StageManager.I.GetStar(STAGE_DIFFICULTY_TYPE.HARD, StageManager.I.GetSelectStageIndex(STAGE_DIFFICULTY_TYPE.HARD)) == 3;
        clearBox.SetSilently(GameOption.CheckBattleClear(gameMode, STAGE_DIFFICULTY_TYPE.HARD));
    }

    static void OnClickClearBox(bool on) => World.Settings.Set(GameOption.GetBattleClearKey(eGameMode.Stage, STAGE_DIFFICULTY_TYPE.HARD), on ? 1 : 0);

    void Clear()
    {
        var stages = StageManager.I;
        var forAdvert = ItemInvenManager.I.GetItemCount(StageManager.HardTicketItemInfo.nID) == 0 && stages.CheckCanAdsBattle();
        NetManager.SetStageHardClear(stages.GetSelectStageIndex(STAGE_DIFFICULTY_TYPE.HARD), 0, forAdvert, worked =>
        {
            if (!worked) return;
            Leave();
            GlobalUI.Get<GameEndUI>().GameEnd(true);
        });
    }
}
