using Nivra.Rules;

namespace Nivra.Bench;

/// <summary>How fast battles are computed, on one core, with the heroines and monsters of the game.</summary>
static class Battle
{
    /// <summary>Battles a second, six against six with their skills.</summary>
    public static double Typical()
    {
        Load();
        var heroines = CharacterTBL.GetAlbumList();
        var plan = new BattlePlan(eGameMode.Pvp);
        plan.MyDecks.Add(Deck(heroines.Take(6), true));
        plan.OpponentDecks.Add(Deck(heroines.Skip(6).Take(6), false));
        return 1 / SecondsPerBattle(plan);
    }

    /// <summary>Milliseconds for the battle against the training boss, who outlasts all turns.</summary>
    public static double Longest()
    {
        Load();
        var plan = new BattlePlan(eGameMode.TrainingCenter);
        plan.MyDecks.Add(Deck(CharacterTBL.GetAlbumList().Take(6), true));
        plan.OpponentDecks.Add(LineUp.OfMonsters(plan.Mode, MonsterSetTBL.GetData(DefaultDataTBL.GetData(DefaultData.training_boss_id))!));
        return SecondsPerBattle(plan) * 1000;
    }

    static void Load()
    {
        Tables.Open();
        TBLManager.I.Init();
    }

    static LineUp Deck(IEnumerable<CharacterReferenceData> heroines, bool mine)
    {
        List<CardData> cards = [.. heroines.Select(heroine => new CardData(heroine.ReferenceID, 0, false) { Star = 5 })];
        foreach (var card in cards) card.SetLevel(60);
        return LineUp.OfDeck(cards, DECK_INDEX.E_NORMAL_1, mine);
    }

    static double SecondsPerBattle(BattlePlan plan)
    {
        const int battles = 100;
        return Timing.Fastest(() =>
        {
            for (ulong seed = 0; seed < battles; seed++) BattleSimulator.I.Start(plan, new Dice(seed));
        }) / battles;
    }
}
