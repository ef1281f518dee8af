using Nivra.Rules;
using Nivra.Rules.Tests;

namespace Nivra.Server.Tests;

/// <summary>The arena is worth a visit from its first day on, and never easy at the top.</summary>
public sealed class RivalTests
{
    const DECK_INDEX Deck = DECK_INDEX.E_PVP_1VS1_1;

    public RivalTests() => GameData.Load();

    [Theory]
    [InlineData(35, 1, .7, 0)]   // when the arena opens
    [InlineData(100, 4, 1, 0)]   // near the end of the story
    [InlineData(210, 6, 1, .5)]  // everything there is
    public void WhoCanBeBeaten(int level, int star, double ofBeginners, double ofTheBest)
    {
        List<CardData> team = [.. new[] { 4101, 3303, 4402, 2501, 1302, 1102 }.Select((id, place) => Card(id, star, level, place))];
        var rivals = Rival.All.OrderBy(rival => rival.Strength).ToArray();
        Assert.True(Share(rivals[..15]) >= ofBeginners, $"{Share(rivals[..15])} of the beginners");
        Assert.True(ofTheBest > 0 ? Share(rivals[^10..]) >= ofTheBest : Share(rivals[^10..]) == 0, $"{Share(rivals[^10..])} of the best");

        double Share(Rival[] some) => (double)some.Count(rival => Wins(team, rival)) / some.Length;
    }

    static bool Wins(List<CardData> team, Rival rival)
    {
        var theirs = rival.Team.Decks[0].Select((id, place) =>
            Card(id, rival.Team.Cards.Heroines[id].Star, rival.Team.Cards.Heroines[id].Level, place)).ToList();
        var plan = new BattlePlan(eGameMode.Pvp);
        plan.MyDecks.Add(LineUp.OfDeck(team, Deck, bMyDeck: true));
        plan.OpponentDecks.Add(LineUp.OfDeck(theirs, Deck, bMyDeck: false));
        BattleSimulator.I.Start(plan, new Dice(5));
        return BattleSimulator.I.BATTLE_RESULT == eBattleResult.Win;
    }

    static CardData Card(int id, int star, int level, int place)
    {
        var card = new CardData(id, 0, inTheInventory: false) { Star = star };
        card.SetLevel(level);
        card.SetSlotIndex(Deck, place);
        return card;
    }
}
