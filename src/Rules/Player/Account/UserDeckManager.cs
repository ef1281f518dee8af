namespace Nivra.Rules;

/// <summary>Other players' decks as they were first seen.</summary>
public sealed class UserDeckManager : Singleton<UserDeckManager>
{
    readonly Dictionary<(int User, int Deck), List<CardData>> decks = [];

    /// <summary>Whose deck was asked for; the reply doesn't say.</summary>
    public int m_ReqUserIndex { get; set; }

    public override void Init()
    {
        decks.Clear();
        m_ReqUserIndex = 0;
    }

    public void AddDeck(int deckNo, List<CardData> cards)
    {
        if (m_ReqUserIndex > 0) decks.TryAdd((m_ReqUserIndex, deckNo), cards);
    }

    public List<CardData>? GetDeckCardList(int userIndex, int deckNo) => decks.GetValueOrDefault((userIndex, deckNo));
}
