/*
 * Fights one stage or tower floor per test row twice in the real battle scene: first with a lone
 * healer, who must lose when the turns run out, then with the account's own team, which must win
 * before that. Fight sets deck, stage and mode, loads the scene, waits for the result and hands
 * back the round's record. It also returns to the lobby, from where the second fight starts.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>Each way in which monsters stand is fought in the real scene: to a victory, and to the last turn.</summary>
public sealed class FormationTests : Walk
{
    /// <summary>She heals in place of every attack, so that alone she neither falls nor wins.</summary>
    const int Healer = 2501;

    [Theory]
    [InlineData(eGameMode.Stage, 203, CARD_FORMATION_TYPE.Default_6p, 6)]
    [InlineData(eGameMode.Stage, 205, CARD_FORMATION_TYPE.Default_3p, 3)]
    [InlineData(eGameMode.Stage, 110, CARD_FORMATION_TYPE.Boss, 1)]
    [InlineData(eGameMode.Tower, 1010, CARD_FORMATION_TYPE.Default_1p, 1)]
    public void IsOutlastedAndBeaten(eGameMode mode, int id, CARD_FORMATION_TYPE formation, int monsters)
    {
        // The tower row fights floor 1010, so the account is put just below it, at 1009.
        Change(account =>
        {
            account.Get<Campaign>().Floors[TOWER_TYPE.BASIC_TOWER] = 1009;
            account.Get<Cards>().Heroines[Healer] = new() { Star = 6, Level = 160 };
        });
        // Copied before the first Fight overwrites this same deck with the healer.
        var team = DeckManager.I.GetDeckCardList(DECK_INDEX.E_NORMAL_1).ToList();
        Assert.True(Fight([InventoryManager.I.GetCardByIdx(Healer)!]) is { bTurnOver: true, roundResult: eBattleResult.Lose });
        Assert.True(Fight(team) is { bTurnOver: false, roundResult: eBattleResult.Win });

        BattleRoundRecord Fight(List<CardData> cards)
        {
            DeckManager.I.ChangeDeck(DeckManager.I.CURRENT_DECK_INDEX = DECK_INDEX.E_NORMAL_1, cards);
            if (mode == eGameMode.Tower) TowerManager.I.ApplyStage(id);
            else StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.NORMAL, id);
            SceneManager.m_GameMode = mode;
            SceneManager.ChangeScene(nameof(BattleScene));
            Scene(nameof(BattleScene));
            BattleSceneTests.Until(() => GlobalUI.IsShown(UI_TYPE.GameEndUI));

            // Single also demands that the battle had just one round.
            var round = BattleSimulator.I.RoundRecordList.Single();
            var theirs = BattleSceneTests.All<PlayCard>(Stage.Scene).Select(shown => shown.Card)
                .Where(card => !card.bMyDeck).ToList();
            Assert.Equal((formation, monsters), (BattleSimulator.I.OpponentDeckData!.LineUp.FormationType, theirs.Count));
            Assert.All(theirs, card => Assert.Equal(round.m_OpponentHPs[card.SLOT_INDEX], card.CUR_HP));
            Back();
            Scene("MainScene");
            return round;
        }
    }
}
