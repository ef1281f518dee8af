namespace Nivra.Game;

public sealed partial class BattleReadyUI
{
    /// <summary>The team is kept on the way out. An answer may come late or be a refusal: that holds nobody back.</summary>
    protected override void OnClosed() => team.Save(_ => { });

    void OnStartGameReady()
    {
        if (isPaired)
        {
            if (Range(first, Battles).Any(deck => team.CountOf(deck) == 0))
            {
                GlobalUI.ShowOKPupUp(Say(Battles > 1 ? Texts.EmptyTeams : Texts.EmptyTeam));
                return;
            }
        }
        else if (team.IsEmpty)
        {
            GlobalUI.ShowOKPupUp(Say(Texts.EmptyTeam));
            return;
        }
        if (gameMode == eGameMode.Pvp) team.SaveAll(first, Battles, Start);
        else team.Save(Start);

        void Start(bool worked)
        {
            if (worked) OnStartGame();
        }
    }

    void OnStartGame()
    {
        SceneManager.m_GameMode = gameMode;
        if (skipBox.Node.On && skipBox.On)
        {
            if (IsHard) Clear();
            else Skip();
            return;
        }
        MainScene.Starttype = MainScene.StartType.Field;
        SceneManager.ChangeScene("BattleScene");
    }

    // ---- hard stages with all their stars, and duels, can be settled without being shown ----

    void ShowBoxes()
    {
        skipBox.Node.On = gameMode == eGameMode.Pvp ? Battles == 1
            : IsHard && StageManager.I.GetStar(STAGE_DIFFICULTY_TYPE.HARD, StageManager.I.GetSelectStageIndex(STAGE_DIFFICULTY_TYPE.HARD)) == 3;
        skipBox.SetSilently(gameMode == eGameMode.Pvp ? GameOption.CheckBattleSkip(gameMode, eArenaType.single)
            : GameOption.CheckBattleClear(gameMode, STAGE_DIFFICULTY_TYPE.HARD));
    }

    void OnClickSkipBox(bool on) => World.Settings.Set(gameMode == eGameMode.Pvp ? GameOption.GetBattleSkipKey(gameMode, eArenaType.single)
        : GameOption.GetBattleClearKey(gameMode, STAGE_DIFFICULTY_TYPE.HARD), on ? 1 : 0);

    /// <summary>The duel is fought, but only its end is seen.</summary>
    void Skip()
    {
        BattleSimulator.I.Start(gameMode);
        BattleReport.Send(gameMode, worked =>
        {
            Leave();
            if (worked) GlobalUI.Get<GameEndUI>().GameEnd(BattleSimulator.I.BATTLE_RESULT == eBattleResult.Win);
        });
    }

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
