namespace Nivra.Game;

/// <summary>One side of the field.</summary>
public sealed class PlayDeck(BattleField field, Node cardLayer, eGameMode mode)
{
    PlayCard?[] cards = [];

    public SimulationDeck? Deck { get; private set; }

    /// <summary>By slot from 0; empty slots hold nothing.</summary>
    public ReadOnlySpan<PlayCard?> Cards => cards;

    /// <summary>Brings a new deck. One that fights on keeps its cards.</summary>
    /// <returns>Whether the deck is new.</returns>
    public bool Show(SimulationDeck deck)
    {
        if (Deck == deck)
        {
            foreach (var card in cards) card?.TurnEnd();
            return false;
        }
        Deck = deck;
        foreach (var card in cards) card?.Node.Destroy();
        cards = new PlayCard?[deck.Cards.Length];
        var formation = Formation.Of(deck.LineUp.FormationType);
        var shift = formation.Center(deck.Cards);
        for (var i = 0; i < cards.Length; i++)
            if (deck.Cards[i] is { } card)
            {
                var place = formation.Places[i] + shift;
                if (deck.LineUp.bMyDeck) place.Y = -place.Y;
                cards[i] = new PlayCard(card, mode, deck.LineUp.FormationType, place, field);
                cardLayer.Add(cards[i]!);
            }
        return true;
    }

    public PlayCard? Find(SimulationCard card)
    {
        foreach (var shown in cards)
            if (shown?.Card == card) return shown;
        return null;
    }
}
