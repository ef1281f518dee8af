namespace Nivra.Rules;

/// <summary>The decks that two sides bring to a battle, and how one follows the other.</summary>
public sealed class BattlePlan(eGameMode mode)
{
    public eGameMode Mode => mode;

    /// <summary>Their order is that of the rounds.</summary>
    public List<LineUp> MyDecks { get; } = [];
    public List<LineUp> OpponentDecks { get; } = [];

    /// <summary>Both sides bring their next deck to every round. Otherwise the winner of a round fights on.</summary>
    public bool NewDecksEachRound { get; init; }

    /// <summary>The first lost round loses the battle.</summary>
    public bool MustWinAll { get; init; }

    /// <summary>The battle that the player has prepared in this mode.</summary>
    public static BattlePlan Of(eGameMode mode)
    {
        var hard = mode == eGameMode.Stage && StageManager.I.m_DiffcultyType == STAGE_DIFFICULTY_TYPE.HARD;
        var team = mode == eGameMode.Pvp && ArenaManager.I.arenaType == eArenaType.team;
        var series = hard || mode == eGameMode.Subjugation;
        var plan = new BattlePlan(mode) { NewDecksEachRound = series || team, MustWinAll = series };

        if (team)
            for (var i = 0; i < 3; i++)
            {
                // The opponent's cards have their slots in the deck of the same round, like the player's.
                var deck = DECK_INDEX.E_PVP_3VS3_1 + i;
                plan.AddMine(deck);
                plan.OpponentDecks.Add(
                    LineUp.OfDeck(ArenaManager.I.arenaDeck.ElementAtOrDefault(i)?.arenaCardList ?? [], deck, false));
            }
        else if (hard)
            plan.AddSeries(DECK_INDEX.E_HARD_STAGE_1, StageManager.I.HardReferenceData?.MaxSetCount ?? 0);
        else if (mode == eGameMode.Subjugation)
            plan.AddSeries(DECK_INDEX.E_SUBJUGATION_1, SubjugationManager.I.m_SubjugationReferenceData?.MaxSetCount ?? 0);
        else if (mode == eGameMode.Strategy)
        {
            for (var deck = DECK_INDEX.E_STRATEGY_1; deck <= DECK_INDEX.E_STRATEGY_5; deck++)
                if (DeckManager.I.GetDeckCardCount(deck) > 0) plan.AddMine(deck);
            plan.AddMonsters(3);
        }
        else
        {
            plan.AddMine(DeckManager.I.CURRENT_DECK_INDEX);
            if (mode == eGameMode.Pvp)
                plan.OpponentDecks.Add(LineUp.OfDeck(DeckManager.I.OpponentDeck, DeckManager.I.CURRENT_DECK_INDEX, false));
            else plan.AddMonsters(1);
        }
        return plan;
    }

    void AddSeries(DECK_INDEX first, int count)
    {
        for (var i = 0; i < count; i++) AddMine(first + i);
        AddMonsters(count);
    }

    void AddMine(DECK_INDEX deck) => MyDecks.Add(LineUp.OfDeck(DeckManager.I.GetDeckCardList(deck), deck, true));

    void AddMonsters(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var id = DeckManager.GetMonsterSetID(Mode, i);
            if (MonsterSetTBL.GetData(id) is not { } set)
            {
                Logger.E($"MonsterSetTBL not found data ID = {id}");
                return;
            }
            OpponentDecks.Add(LineUp.OfMonsters(Mode, set));
        }
    }
}
