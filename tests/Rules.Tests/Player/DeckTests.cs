/*
 * Checks how decks are stored, compared, valued and built for monsters. Heroines puts cards into
 * the inventory, DeckManager places them by slot, and each card can tell its slot in a given deck.
 * Saved decks hold card keys, not cards, so loading depends on what the inventory holds by then.
 */
namespace Nivra.Rules.Tests;

public class DeckTests
{
    readonly SmallWorld world = new();

    /// <summary>
    /// Registers heroines 1, 2 and so on, one per element, and gives the player a card of each;
    /// heroine 1 gets card key 1001.
    /// </summary>
    CardData[] Heroines(params PROPERTY[] elements) =>
    [
        .. elements.Select((element, i) =>
        {
            world.Heroine(i + 1, element);
            return SmallWorld.Own(i + 1);
        }),
    ];

    [Fact]
    public void DecksOfThisDeviceSurviveARestart()
    {
        var cards = Heroines(PROPERTY.FIRE, PROPERTY.WATER);
        PlayerData.I.UserIndex = 77;
        // The text starts with the player's index, followed by six slots in order, 0 for an empty
        // one. Key 999 is written as it stands and is sorted out on loading.
        DeckManager.SaveContentsUseDeck(DECK_INDEX.E_DARK, [1002, 0, 0, 1001, 0, 999]);
        Assert.Equal("77|1002|0|0|1001|0|999|", World.Settings.Get("E_DARK", ""));
        // Two texts that must load as empty decks: one is unreadable after the index, the other
        // carries the index of player 78.
        World.Settings.Set("E_FIRE", "77|what|");
        World.Settings.Set("E_WATER", "78|1001|0|0|0|0|0|");

        // Another player of this device has his own.
        PlayerData.I.UserIndex = 78;
        DeckManager.SaveContentsUseDeck(DECK_INDEX.E_DARK, [1001, 0, 0, 0, 0, 0]);
        Assert.Equal("78|1001|0|0|0|0|0|", World.Settings.Get("E_DARK", ""));

        world.Restart();
        PlayerData.I.UserIndex = 77;
        // The cards have to be back before LoadContentsDeck, which finds them by their keys.
        foreach (var card in cards) SmallWorld.Own(card.BaseData.ReferenceID);
        world.Heroine(3);
        InventoryManager.I.Invenlist.Add(new(3, 999, true)); // only pieces of her
        DeckManager.I.LoadContentsDeck();

        Assert.Equal([1002, 1001], DeckManager.I.GetDeckCardList(DECK_INDEX.E_DARK).Select(card => card.CardKey));
        // The list above closes the gaps, but the card keeps its saved slot 3.
        Assert.Equal(3, InventoryManager.I.GetCardByKey(1001)!.GetSlotIndex(DECK_INDEX.E_DARK));
        Assert.Equal(0, DeckManager.I.GetDeckCardCount(DECK_INDEX.E_FIRE) + DeckManager.I.GetDeckCardCount(DECK_INDEX.E_WATER));
    }

    [Fact]
    public void ARearrangedDeckCountsAsChangedUntilItIsSaved()
    {
        const DECK_INDEX deck = DECK_INDEX.E_NORMAL_1;
        var cards = Heroines(PROPERTY.FIRE, PROPERTY.WATER);
        var (a, b) = (cards[0], cards[1]);
        DeckManager.I.ChangeDeck(deck, [a, b, null, null, null, null]);
        // The same two cards in swapped slots are a change, because the order counts.
        Assert.True(DeckManager.I.IsChanged(deck, [b, a, null, null, null, null]));

        DeckManager.I.ChangeDeck(deck, [b, null, null, null, null, null]);
        Assert.False(DeckManager.I.IsChanged(deck, [b, null, null, null, null, null]));
        // A card left out of the new deck must lose its slot (-1), and b moves from slot 1 to 0.
        Assert.Equal((-1, 0), (a.GetSlotIndex(deck), b.GetSlotIndex(deck)));
    }

    // F fire, W water, N wind, L light, D dark
    [Theory]
    [InlineData("FFFWWW", "SE3_3")]
    [InlineData("FFFFWW", "SE4_2")]
    [InlineData("FFWLDD", "DE2_SE3_2")]
    [InlineData("FFFFDD", "DE2_SE4")] // its longer key has no row
    [InlineData("DDDDFF", "DE4_SE4")]
    [InlineData("LLLLLL", "SE6")]
    [InlineData("FFWW", null)]
    public void ElementsEarnTheTeamBuff(string elements, string? buff)
    {
        foreach (var (i, key) in new[] { "SE3_3", "SE4_2", "DE2_SE3_2", "DE2_SE4", "DE4_SE4", "SE6" }.Index())
            world.Row("table_teambuff_list", i + 1, (1, key), (3, 1), (4, 10));
        // The position in the letters plus one is the element's number: F is 1, D is 5.
        var cards = Heroines([.. elements.Select(letter => (PROPERTY)("FWNLD".IndexOf(letter) + 1))]);
        var power = DeckManager.I.GetDeckPower(cards);
        Assert.Equal(buff, power.teamBuff?.ConditionStr);
        // Six cards with a buff come to 6600; the four of "FFWW" match no key and stay at 4000.
        Assert.Equal(cards.Length * (buff == null ? 1000 : 1100), power.totalOverall);
    }

    [Fact]
    public void MonstersStandWhereTheirSetPutsThem()
    {
        // Columns 6 and 15 put monster 20001 into slots 2 and 5, and the card key equals the slot.
        // 666 has no character row and gives no card, without moving the later one forward.
        world.Row("table_char_base", 20001, (3, 2), (9, 100))
            .Row("table_monster_set_stage", 5, (2, 3), (6, 20001), (7, 4), (8, 2), (9, 666), (15, 20001), (22, 150));
        var deck = DeckManager.I.MakeMonsterDeck(eGameMode.Stage, MonsterSetTBL.GetData(5)!);
        Assert.Equal([2, 5], deck.Select(card => card.CardKey));
        Assert.Equal((2, 4, 2, 150f), (deck[0].GetSlotIndex(0), deck[0].LEVEL, deck[0].Star, deck[0].GetStat(STAT_TYPE.ATK)));
    }
}
