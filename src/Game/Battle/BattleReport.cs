/*
 * Maps the outcome of the finished simulation to one NetManager call, picked by mode and mostly
 * only for a win. BattleScene.Start calls Send once a battle has been built, and the done callback
 * leads to BattleScene.Reported, which starts the show on true and goes back to the lobby on
 * false. So every path has to pass done on or call it, or the scene would stay waiting. The two
 * sums at the end read all rounds of the simulation, so they need its records complete.
 */
namespace Nivra.Game;

/// <summary>
/// Tells the server how a battle has ended, before it is shown: the result screen then has the rewards at hand.
/// </summary>
static class BattleReport
{
    /// <param name="done">True: the battle can be shown. Where nothing is to be reported it comes at once.</param>
    public static void Send(eGameMode mode, Action<bool> done)
    {
        var simulation = BattleSimulator.I;
        // Both are read from the computed battle, before a blow is shown. Without a deck of one's
        // own the dead count as 0.
        var (won, dead) = (simulation.BATTLE_RESULT == eBattleResult.Win, simulation.MyDeckData?.GetDeadPlayerCount() ?? 0);
        switch (mode)
        {
            // Must stand before the plain Stage case: that one takes any won stage, so a hard win
            // would be sent as a normal one.
            case eGameMode.Stage when won && StageManager.I.m_DiffcultyType == STAGE_DIFFICULTY_TYPE.HARD:
                NetManager.SetStageHardClear(StageManager.I.GetSelectStageIndex(STAGE_DIFFICULTY_TYPE.HARD), dead,
                    StageManager.I.AdvertPaysHard, done);
                break;
            case eGameMode.Stage when won:
                NetManager.SetStageReward(StageManager.I.GetSelectStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL), dead, false, done);
                break;
            // Without reference data the pattern fails even after a win, and the default answers
            // instead.
            case eGameMode.Tower when won && TowerManager.I.ReferenceData is { } floor:
                NetManager.ClearInfinityTower(floor.TowerType, floor.ReferenceID, done);
                break;
            case eGameMode.AttributeDungeon when won && AttributeDungeonManager.I.ReferenceData is { } dungeon:
                NetManager.AttributeDungeonClear(dungeon.attType, dungeon.ReferenceID, done);
                break;
            // No check of won: the score is sent after a defeat too, and the level is derived from
            // the same score.
            case eGameMode.TrainingCenter:
                var score = TrainingScore();
                NetManager.TrainingCenterClear(TrainingManager.I.rewardType, score, done);
                TrainingManager.I.SetBattleResult(TrainingTBL.LevelOf(score), score);
                break;
            // A win that sets no new record falls through to the default and sends nothing.
            case eGameMode.Strategy when won && StrategyManager.I.CheckNewRecord(StrategyManager.I.set_Level, Turns()):
                NetManager.StrategyTrainingClear(StrategyManager.I.set_Level, Turns(), done);
                break;
            case eGameMode.Subjugation when won && SubjugationManager.I.m_SubjugationReferenceData is { } hunt:
                NetManager.SetSubjugationClear(hunt.ReferenceID, done);
                break;
            // Arena results go out won or lost, since the result itself is an argument.
            case eGameMode.Pvp when ArenaManager.I.arenaType == eArenaType.single:
                NetManager.SingleArenaGameResult(DeckManager.I.oppontIdx, simulation.BATTLE_RESULT, done);
                break;
            case eGameMode.Pvp:
                NetManager.TeamArenaGameResult(DeckManager.I.oppontIdx, simulation.BATTLE_RESULT, done);
                break;
            case eGameMode.EventDungeon
                when won && EventManager.I is { m_DungeonEventSubReferenceData: { } part, m_DungeonReferenceData: { } step }:
                NetManager.EventDungeonClear(part.m_Index, step.m_Index, done);
                break;
            case eGameMode.EventStage when won && EventManager.I.m_StageReferenceData is { } stage:
                NetManager.EventStageClear(
                    EventManager.GetSubEventIDByTypeValue1(stage.ThemaIndex), stage.ReferenceID, dead, done);
                break;
            default: // a defeat or an old record; the win of a mode without a case would be lost here
                // Runs before Send returns, so the caller must be ready for its callback at once.
                done(true);
                break;
        }
    }

    /// <summary>All damage done to the training partner.</summary>
    static int TrainingScore() =>
        BattleSimulator.I.RoundRecordList
            .Sum(round => round.battleStatsRecordList.Where(card => !card.m_bMyPlayer).Sum(card => card.m_TotalDamage));

    /// <summary>
    /// Takes the last record of each round, plus one: rounds that end on m_Turn 4 and 2 give 5 + 3
    /// = 8. A round without records adds 0.
    /// </summary>
    static int Turns() =>
        BattleSimulator.I.RoundRecordList.Sum(round => round.battleRecordList is [.., var last] ? last.m_Turn + 1 : 0);
}
