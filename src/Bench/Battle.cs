/*
 * Plays seeded battles through BattleSimulator and turns the time of the fastest batch into a
 * figure. Both measurements load the tables first, because decks and bosses are looked up in them.
 * They hand SecondsPerBattle a function that builds a fresh plan for each battle, so building it
 * is timed too.
 */
using Nivra.Rules;

namespace Nivra.Bench;

/// <summary>How fast battles are computed on one core, from the cards to the records.</summary>
static class Battle
{
    /// <summary>Battles a second, six heroines against six with their skills.</summary>
    public static double Typical()
    {
        Load();
        return 1 / SecondsPerBattle(() =>
        {
            var plan = new BattlePlan(eGameMode.Pvp);
            plan.MyDecks.Add(Deck(0, true));
            plan.OpponentDecks.Add(Deck(6, false));
            return plan;
        });
    }

    /// <summary>Milliseconds for fifty turns against the training boss.</summary>
    public static double Longest()
    {
        Load();
        var boss = MonsterSetTBL.GetData(DefaultDataTBL.GetData(DefaultData.training_boss_id))!;
        var seconds = SecondsPerBattle(() =>
        {
            var plan = new BattlePlan(eGameMode.TrainingCenter);
            plan.MyDecks.Add(Deck(0, true));
            plan.OpponentDecks.Add(LineUp.OfMonsters(plan.Mode, boss));
            return plan;
        });
        // Scales the time to fifty turns by the turn count in the last record, which is there only
        // after the runs: 0.002 s and 100 turns give 0.002 * 1000 * 50 / 100 = 1 ms.
        return seconds * 1000 * 50 / BattleSimulator.I.RoundRecordList[0].battleRecordList[^1].m_Turn;
    }

    static void Load()
    {
        Tables.Open();
        TBLManager.I.Init();
    }

    /// <summary>
    /// Takes up to six heroines from an index in the album: 0 gives the first six, 6 the next six.
    /// </summary>
    static LineUp Deck(int first, bool mine)
    {
        var cards = new List<CardData>();
        foreach (var heroine in CharacterTBL.GetAlbumList().Skip(first).Take(6))
        {
            cards.Add(new CardData(heroine.ReferenceID, 0, false) { Star = 5 });
            cards[^1].SetLevel(60);
        }
        return LineUp.OfDeck(cards, DECK_INDEX.E_NORMAL_1, mine);
    }

    static double SecondsPerBattle(Func<BattlePlan> prepare)
    {
        const int battles = 100;
        return Timing.Fastest(() =>
        {
            // Seeds 0 to 99 come back in each batch, so Fastest compares equal work.
            for (ulong seed = 0; seed < battles; seed++) BattleSimulator.I.Start(prepare(), new Dice(seed));
        }) / battles;
    }
}
