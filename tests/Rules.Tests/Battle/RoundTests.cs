/*
 * Follows battles over several rounds and checks who meets whom, when it ends and who has won. The
 * first tests set up heroes with Ring and fill a BattlePlan by hand, so the expected HP can be
 * worked out on paper; the last two start from the managers of a SmallWorld, as the game does.
 * Results are read from the shared BattleSimulator, so they have to be checked before another
 * battle starts.
 */
namespace Nivra.Rules.Tests;

/// <summary>How decks follow each other.</summary>
public sealed class RoundTests
{
    /// <summary>
    /// All have 1000 HP. Strong fells Even with five blows and, being faster, takes only four of
    /// 100 in return; Weak does 1 a blow and loses to Even.
    /// </summary>
    static readonly Hero Strong = new() { Atk = 200, Spd = 1 }, Weak = new() { Atk = 1 }, Even = new() { Atk = 100 };

    static LineUp Deck(int id, bool mine) => LineUp.OfDeck([Ring.Card(id)], DECK_INDEX.E_NORMAL_1, mine);

    [Theory]
    [InlineData(true, "WWL", "WWL", eBattleResult.Lose)]
    [InlineData(true, "LWW", "L", eBattleResult.Lose)]
    [InlineData(true, "WWW", "WWW", eBattleResult.Win)]
    [InlineData(false, "LWW", "LWW", eBattleResult.Win)] // the team arena always plays three
    [InlineData(false, "WLL", "WLL", eBattleResult.Lose)]
    public void BothSidesBringNewDecks(bool mustWinAll, string strengths, string rounds, eBattleResult result)
    {
        Ring.SetTables([Strong, Weak, Even]);
        // The mode is the same in all rows; only MustWinAll differs. With it the first defeat ends
        // the battle, so "LWW" stops after "L". Without it all three rounds are fought and two
        // wins are enough.
        var plan = new BattlePlan(eGameMode.Subjugation) { NewDecksEachRound = true, MustWinAll = mustWinAll };
        foreach (var strength in strengths)
        {
            plan.MyDecks.Add(Deck(strength == 'W' ? 1 : 2, true));
            plan.OpponentDecks.Add(Deck(3, false));
        }
        BattleSimulator.I.Start(plan, new Ring.EvenDice());

        // The first letter of the result's name, W or L, makes the rounds comparable with the row.
        Assert.Equal(rounds, string.Concat(BattleSimulator.I.RoundRecordList.Select(round => $"{round.roundResult}"[0])));
        Assert.Equal(result, BattleSimulator.I.BATTLE_RESULT);
    }

    [Fact]
    public void WhoFallsTogetherWithTheLastFoeHasWon()
    {
        var venom = new Hero(new Skill(SKILL_TYPE.DEBUFF, SKILL_TARGET_TYPE.RANDOM) { Buffs = [new(SKILL_BUFF_TYPE.DOT_POISON, 2, 100)] })
            { Atk = 100, Hp = 50 };
        Ring.Fight([venom], [venom]);
        var round = Assert.Single(BattleSimulator.I.RoundRecordList);
        // Both sides end at 0 HP in the only round, and this counts as a win for the player's
        // side.
        Assert.Equal((0, 0, eBattleResult.Win), (round.m_MyDeckHPs[0], round.m_OpponentHPs[0], BattleSimulator.I.BATTLE_RESULT));
    }

    [Fact]
    public void TheWinnerOfAStrategyRoundFightsOnAsItIs()
    {
        Ring.SetTables([Strong, Even]);
        // NewDecksEachRound stays off, so a winner keeps its lost HP. In round three the first
        // deck has 200 left: it strikes twice, takes two blows and falls, and its foe keeps 600.
        // The second deck needs three blows for those and takes two, which leaves 800.
        var plan = new BattlePlan(eGameMode.Strategy);
        plan.MyDecks.AddRange([Deck(1, true), Deck(1, true)]);
        plan.OpponentDecks.AddRange([Deck(2, false), Deck(2, false), Deck(2, false)]);
        BattleSimulator.I.Start(plan, new Ring.EvenDice());

        // Five blows of 200 beat 1000 HP and cost 400. The first deck falls in the third round, to one that the second deck meets half beaten.
        Assert.Equal([(600, 0), (200, 0), (0, 600), (800, 0)], BattleSimulator.I.RoundRecordList.Select(round => (round.m_MyDeckHPs[0], round.m_OpponentHPs[0])));
        Assert.Equal(eBattleResult.Win, BattleSimulator.I.BATTLE_RESULT);
    }

    [Fact]
    public void EveryRoundOfTheTeamArenaTakesItsOwnDecksAndSlots()
    {
        var world = new SmallWorld();
        for (var id = 1; id <= 3; id++) world.Heroine(id);
        ArenaManager.I.arenaType = eArenaType.team;
        for (var i = 0; i < 3; i++)
        {
            var deck = DECK_INDEX.E_PVP_3VS3_1 + i;
            // My slots rise from 3 while the opponent's fall from 5, so a deck from the wrong
            // round or the wrong side shows up as a wrong pair.
            DeckManager.I.SetDeck(deck, i + 3, SmallWorld.Own(i + 1));
            var opponent = new CardData(i + 1, 1, false);
            opponent.SetSlotIndex(deck, 5 - i);
            ArenaManager.I.arenaDeck.Add(new ArenaDeck { arenaCardList = { opponent } });
        }
        var plan = BattlePlan.Of(eGameMode.Pvp);

        Assert.Equal([(1, 3), (2, 4), (3, 5)], plan.MyDecks.Select(Place));
        Assert.Equal([(1, 5), (2, 4), (3, 3)], plan.OpponentDecks.Select(Place));

        // Single also fails if a deck holds a second card, say from another round.
        static (int, int) Place(LineUp side) => side.Fighters.OfType<Fighter>().Select(fighter => (fighter.Card.BaseData.ReferenceID, fighter.Slot)).Single();
    }

    [Fact]
    public void WithoutMonstersThereIsNoBattle()
    {
        _ = new SmallWorld();
        // It has to listen before the start, or the error line would be missed.
        using var lines = new Lines();
        BattleSimulator.I.Start(eGameMode.Tower);
        Assert.Equal((0, eBattleResult.None), (BattleSimulator.I.RoundRecordList.Count, BattleSimulator.I.BATTLE_RESULT));
        Assert.Contains("MonsterSetTBL not found data ID = 0", lines);
    }
}
