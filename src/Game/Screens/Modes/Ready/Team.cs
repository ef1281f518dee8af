namespace Nivra.Game;

/// <summary>
/// A team as the player arranges it on screen: six places, three in front and three behind. The saved deck stays as the server
/// has it until the server accepts the new one, so a refused change is sent again.
/// </summary>
public sealed class Team
{
    readonly CardData?[] places = new CardData?[DeckManager.Places];

    public DECK_INDEX Deck { get; private set; }

    /// <summary>Teams of the same mode that don't fight this time: whoever joins this one leaves them.</summary>
    public IReadOnlyList<DECK_INDEX> Resting { get; set; } = [];

    public IReadOnlyList<CardData?> Places => places;
    public List<CardData> Cards => [.. places.OfType<CardData>()];
    public bool IsEmpty => Array.TrueForAll(places, card => card == null);

    /// <summary>The place of the next card; -1 when the team is full and none is chosen.</summary>
    public int Next { get; private set; }

    public void Load(DECK_INDEX deck)
    {
        Deck = deck;
        PlacesOf(deck).CopyTo(places, 0);
        FindNext();
    }

    static CardData?[] PlacesOf(DECK_INDEX deck)
    {
        var saved = new CardData?[DeckManager.Places];
        foreach (var card in DeckManager.I.GetDeckCardList(deck)) saved[card.GetSlotIndex(deck)] = card;
        return saved;
    }

    static int[] KeysOf(IEnumerable<CardData?> cards) => [.. cards.Select(card => card?.CardKey ?? 0)];

    public void Choose(int place) => Next = place;

    public void TakeOut(int place)
    {
        if (places[place] == null) return;
        places[place] = null;
        Next = place;
    }

    /// <summary>Puts her where the player wants the next one; whoever stands there makes room.</summary>
    public void Put(CardData card)
    {
        if (Next < 0 || places.Contains(card)) return;
        places[Next] = card;
        FindNext();
    }

    /// <summary>
    /// The six best of those who may join. The chosen place stays chosen, for somebody whom he prefers. Other teams of the same
    /// battle in which nobody stands yet get their share.
    /// </summary>
    /// <param name="shared">The server has taken the other teams: who joined them can't join this one any more.</param>
    public void Fill(IEnumerable<CardData> best, Action? shared = null, params DECK_INDEX[] battle)
    {
        var empty = Array.FindAll(battle, deck => deck != Deck && DeckManager.I.GetDeckCardCount(deck) == 0);
        Arrange(0).CopyTo(places, 0);
        if (Next < 0) FindNext();
        if (empty.Length == 0) return;
        // This one first: whoever has changed teams must not be found in both.
        Save(taken =>
        {
            for (var i = 0; taken && i < empty.Length; i++)
                if (IsOnDevice) Keep(empty[i], Arrange(i + 1));
                else if (Arrange(i + 1) is var cards && cards[0] != null)
                    NetManager.ChangeTeamCard(empty[i], KeysOf(cards), cards.Sum(card => card?.GetOverall(null) ?? 0),
                        _ => shared?.Invoke());
        });

        CardData?[] Arrange(int turn) => AutoTeam.Of(best.Where((_, rank) => rank % (empty.Length + 1) == turn));
    }

    void FindNext() => Next = Array.IndexOf(places, null);

    /// <summary>Who may join, best first.</summary>
    /// <param name="group">Decks of which each card may serve only one.</param>
    public List<CardData> Others(PROPERTY element, IReadOnlyList<DECK_INDEX> group, bool withTeam = false) =>
        [.. AutoTeam.Candidates(Deck, element, group).Where(card => withTeam || !places.Contains(card))];

    /// <summary>Cards in a deck, this one as it is on screen.</summary>
    public int CountOf(DECK_INDEX deck) => deck == Deck ? Cards.Count : DeckManager.I.GetDeckCardCount(deck);

    bool IsOnDevice => Deck > DECK_INDEX.E_PVP_3VS3_3;

    /// <summary>The server has another team than this one. An emptied team is never sent.</summary>
    public bool NeedsServer => !IsOnDevice && !IsEmpty && DeckManager.I.IsChanged(Deck, places);

    /// <summary>Keeps a changed team: some decks on the device, those that others meet on the server.</summary>
    public void Save(Action<bool> done)
    {
        if (IsOnDevice)
        {
            Keep(Deck, places);
            done(true);
        }
        else if (!NeedsServer) done(true);
        else NetManager.ChangeTeamCard(Deck, KeysOf(places), DeckManager.I.GetDeckPower(Cards).totalOverall, done);
    }

    void Keep(DECK_INDEX deck, CardData?[] cards)
    {
        foreach (var other in Resting)
            if (PlacesOf(other) is var there && there.Any(card => card != null && cards.Contains(card)))
                Store(other, [.. there.Select(card => cards.Contains(card) ? null : card)]);
        Store(deck, cards);
    }

    static void Store(DECK_INDEX deck, CardData?[] cards)
    {
        DeckManager.SaveContentsUseDeck(deck, KeysOf(cards));
        DeckManager.I.ChangeDeck(deck, cards);
    }

    /// <summary>Before each arena battle the server is told of all teams that fight in it, changed or not.</summary>
    public void SaveAll(DECK_INDEX first, int count, Action<bool> done)
    {
        var (left, well) = (count, true);
        for (var deck = first; deck < first + count; deck++)
        {
            var cards = deck == Deck ? places : PlacesOf(deck);
            NetManager.ChangeTeamCard(deck, KeysOf(cards), cards.Sum(card => card?.GetOverall(null) ?? 0), worked =>
            {
                well &= worked;
                if (--left == 0) done(well);
            });
        }
    }
}
