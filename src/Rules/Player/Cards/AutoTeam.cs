namespace Nivra.Rules;

/// <summary>The team that the game puts together by itself: the six best by level, whoever can take a blow in front.</summary>
public static class AutoTeam
{
    static readonly CLASS[] order = [CLASS.DEFENDER, CLASS.FIGHTER, CLASS.SUPPORTER, CLASS.ASSASSIN, CLASS.HEALER];

    /// <summary>Who may join a deck or is in it, best first.</summary>
    /// <param name="group">Decks of which each card may serve only one.</param>
    public static IEnumerable<CardData> Candidates(DECK_INDEX deck, PROPERTY element, IReadOnlyList<DECK_INDEX> group) =>
        InventoryManager.I.Invenlist
            .Where(card => card.CheckBattleCard && card.IsOf(element))
            .Where(card => !group.Any(other => other != deck && card.IsDeckCard(other)))
            .OrderByDescending(card => card.LEVEL)
            .ThenByDescending(card => card.Star)
            .ThenByDescending(card => card.BaseData.BoneStar)
            .ThenBy(card => card.BaseData.Property)
            .ThenByDescending(card => card.BaseData.ReferenceID);

    public static CardData?[] Of(IEnumerable<CardData> best)
    {
        var places = new CardData?[DeckManager.Places];
        best.Take(DeckManager.Places)
            .Where(card => order.Contains(card.BaseData.Class))
            .OrderBy(card => Array.IndexOf(order, card.BaseData.Class)).ToArray().CopyTo(places, 0);
        return places;
    }
}
