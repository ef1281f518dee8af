namespace Nivra.Rules;

/// <summary>One side as it enters the field: who stands where, and what their elements give them together.</summary>
public sealed class LineUp
{
    LineUp(bool bMyDeck, CARD_FORMATION_TYPE formation, List<CardData> cards)
    {
        this.bMyDeck = bMyDeck;
        FormationType = formation;
        Fighters = new Fighter?[formation switch
        {
            CARD_FORMATION_TYPE.Default_1p or CARD_FORMATION_TYPE.Boss => 1,
            CARD_FORMATION_TYPE.Default_3p => 3,
            _ => 6,
        }];

        TeamBuffRef = DeckManager.I.GetTeamBuffData(cards);
        for (var i = 0; i < TeamBuffRef?.Upstat_type.Length; i++)
            if (TeamBuffRef.Upstat_type[i] > STAT_TYPE.None)
                TeamBuffStat[(int)TeamBuffRef.Upstat_type[i]] = TeamBuffRef.Upstat_value[i];
    }

    public bool bMyDeck { get; }
    public CARD_FORMATION_TYPE FormationType { get; }

    /// <summary>By slot.</summary>
    public Fighter?[] Fighters { get; }

    /// <summary>The deck that it was made of. Means nothing for monsters.</summary>
    public DECK_INDEX Deck { get; private init; }

    public TeamBuffReferenceData? TeamBuffRef { get; }

    /// <summary>By <see cref="STAT_TYPE"/>: percent for attack, defence and HP, points for the others.</summary>
    public int[] TeamBuffStat { get; } = new int[(int)STAT_TYPE.MAX];

    /// <summary>The monsters' set, which also names the place and the music.</summary>
    public MonsterSetReferenceData? MonsterSet { get; private init; }

    /// <summary>One strong enemy: it has more turns to be beaten in.</summary>
    public bool IsSingle => Fighters.Length == 1;

    public bool IsBoss => FormationType == CARD_FORMATION_TYPE.Boss;

    /// <summary>
    /// Cards stand in their slots of the deck; one that has none there, or shares one, takes the next free slot.
    /// </summary>
    public static LineUp OfDeck(List<CardData> cards, DECK_INDEX deck, bool bMyDeck)
    {
        var side = new LineUp(bMyDeck, CARD_FORMATION_TYPE.Default_6p, cards) { Deck = deck };
        for (var i = 0; i < cards.Count; i++)
        {
            var slot = cards[i].GetSlotIndex(deck);
            if (slot < 0) slot = i;
            if (slot >= side.Fighters.Length || side.Fighters[slot] != null) slot = Array.IndexOf(side.Fighters, null);
            if (slot >= 0) side.Fighters[slot] = new Fighter(cards[i], slot);
        }
        return side;
    }

    /// <summary>The same deck with somebody else, or nobody, in some places.</summary>
    public LineUp With(CardData?[] places)
    {
        var side = new LineUp(bMyDeck, FormationType, [.. places.OfType<CardData>()]) { Deck = Deck };
        for (var slot = 0; slot < places.Length; slot++)
            if (places[slot] is { } card) side.Fighters[slot] = new Fighter(card, slot);
        return side;
    }

    public static LineUp OfMonsters(eGameMode mode, MonsterSetReferenceData set)
    {
        var monsters = DeckManager.I.MakeMonsterDeck(mode, set);
        var side = new LineUp(false, set.FormationType, monsters) { MonsterSet = set };
        foreach (var monster in monsters)
        {
            var slot = monster.GetSlotIndex(0) - 1;
            if (slot < side.Fighters.Length) side.Fighters[slot] = new Fighter(monster, slot);
            else Logger.W($"Monster set {set.ReferenceID}: no place for a monster in slot {slot + 1}");
        }
        return side;
    }
}
