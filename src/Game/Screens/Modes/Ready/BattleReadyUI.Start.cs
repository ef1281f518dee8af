namespace Nivra.Game;

public sealed partial class BattleReadyUI
{
    /// <summary>A changed team is saved before the player goes; after a refusal he is still here with it.</summary>
    protected override bool Stays()
    {
        if (!team.NeedsServer) return false;
        SaveAnd(Leave);
        return true;
    }

    void OnClick_Home() => SaveAnd(GlobalUI.GoToHome);

    void SaveAnd(Action go) => team.Save(worked => { if (worked && isActiveUI) go(); });

    /// <summary>There are other ways out, such as a card's own screen.</summary>
    protected override void OnClosed() => team.Save(_ => { });

    void OnStartGameReady()
    {
        // The day may have turned since the player came here.
        if (!encounter.IsOpenOn(World.Clock.Now.DayOfWeek))
        {
            GlobalUI.ShowShortMessage(Say(Texts.ClosedToday));
            return;
        }
        if (encounter.IsHard && !ExtraPlay.PaysHardStage(OnStartGameReady)) return;
        if (Array.FindIndex(IsPaired ? group : [team.Deck], deck => team.CountOf(deck) == 0) is >= 0 and var empty)
        {
            if (IsPaired)
            {
                // The empty one may be out of sight. If nobody is left to join it, "Auto team" has to begin where somebody is.
                var fills = team.Others(PROPERTY.NONE, group).Count > 0 ? group[empty] : group.MaxBy(team.CountOf);
                if (fills != team.Deck) Step(fills - team.Deck);
            }
            // Perhaps it is only the chosen element that has nobody left, and "Auto team" takes no others.
            if (nobody.On)
            {
                elements.Selected = (int)encounter.Element;
                ShowElement();
            }
            GlobalUI.ShowOKPupUp(IsPaired ? Say(Texts.EmptyTeams) : nobody.On ? whyNobody.Text : Say(Texts.EmptyTeam));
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
            if (encounter.IsHard) Clear();
            else Skip();
            return;
        }
        MainScene.Starttype = MainScene.StartType.Field;
        SceneManager.ChangeScene("BattleScene");
    }

    // ---- hard stages with all their stars, and duels, can be settled without being shown ----

    void ShowBoxes()
    {
        const STAGE_DIFFICULTY_TYPE Hard = STAGE_DIFFICULTY_TYPE.HARD;
        skipBox.Node.On = gameMode == eGameMode.Pvp ? !IsPaired
            : encounter.IsHard && StageManager.I.GetStar(Hard, StageManager.I.GetSelectStageIndex(Hard)) == 3;
        skipBox.SetSilently(gameMode == eGameMode.Pvp ? GameOption.CheckBattleSkip(gameMode, eArenaType.single)
            : GameOption.CheckBattleClear(gameMode, Hard));
    }

    void OnClickSkipBox(bool on) => World.Settings.Set(
        gameMode == eGameMode.Pvp
            ? GameOption.GetBattleSkipKey(gameMode, eArenaType.single)
            : GameOption.GetBattleClearKey(gameMode, STAGE_DIFFICULTY_TYPE.HARD),
        on ? 1 : 0);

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
        NetManager.SetStageHardClear(stages.GetSelectStageIndex(STAGE_DIFFICULTY_TYPE.HARD), 0, stages.AdvertPaysHard, worked =>
        {
            if (!worked) return;
            Leave();
            GlobalUI.Get<GameEndUI>().GameEnd(true);
        });
    }
}
