/*
 * Caches other players' decks and VIP levels under their user index. A reply does not name its
 * owner, so m_ReqUserIndex has to be set before AddDeck files it, and the opponent getters read
 * back through that same index.
 */
namespace Nivra.Rules;

public enum DECK_REQ_TYPE { None, PvpMode, PvpReady }

/// <summary>Other players' decks as they were first seen.</summary>
public sealed class UserDeckManager : Singleton<UserDeckManager>
{
    /// <summary>The number under which the deck of an opponent is kept.</summary>
    public const int OpponentDeck = 7;

    readonly Dictionary<(int User, int Deck), List<CardData>> decks = [];
    readonly Dictionary<int, byte> vipLevels = [];

    /// <summary>Whose deck was asked for; the reply doesn't say.</summary>
    public int m_ReqUserIndex { get; set; }
    public DECK_REQ_TYPE REQ_DECK_TYPE { get; set; }
    public int REQ_BATTLE_NO { get; set; }

    public override void Init()
    {
        Clear();
        (m_ReqUserIndex, REQ_DECK_TYPE, REQ_BATTLE_NO) = (0, DECK_REQ_TYPE.None, 0);
    }

    /// <summary>
    /// Leaves the request fields alone, so a reply still under way is filed under its user.
    /// </summary>
    public void Clear()
    {
        decks.Clear();
        vipLevels.Clear();
    }

    public void AddDeck(int deckNo, List<CardData> cards, byte vipLevel = 0)
    {
        if (m_ReqUserIndex <= 0) return;
        // The first deck filed for a user and number stays until Clear; later ones are ignored.
        decks.TryAdd((m_ReqUserIndex, deckNo), cards);
        vipLevels.TryAdd(m_ReqUserIndex, vipLevel);
    }

    public bool IsDeck(int userIndex, int deckNo) => decks.ContainsKey((userIndex, deckNo));
    public List<CardData>? GetDeckCardList(int userIndex, int deckNo) => decks.GetValueOrDefault((userIndex, deckNo));
    /// <summary>
    /// 0 also stands for a user not filed yet.
    /// </summary>
    public byte GetVipLevel(int userIndex) => vipLevels.GetValueOrDefault(userIndex);
    public List<CardData>? GetOpponentDeckCards() => GetDeckCardList(m_ReqUserIndex, OpponentDeck);
    public byte GetOpponentVipLevel() => GetVipLevel(m_ReqUserIndex);
}
