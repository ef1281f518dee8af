namespace Nivra.Game;

/// <summary>
/// A <see cref="Card"/> for each record of the inventory while the lobby lasts, and spare ones to lend.
/// A record's card is built when it is first asked for, so the lobby doesn't wait for any.
/// </summary>
public static class InvenCardObjectPool
{
    static readonly List<Entry> InvenCard = [];
    static GameObjectPool? pool;

    static GameObjectPool Pool
    {
        get
        {
            if (pool.Alive()) return pool;
            pool = new(() => new Card(), initSize: 0, stepSize: 4);
            pool.Node.Hide();
            Stage.Persistent.Add(pool);
            return pool;
        }
    }

    // ---- following the inventory ----

    public static void Apply()
    {
        PushAll();
        InventoryManager.I.Invenlist.ForEach(Add);
    }

    public static void PushAll()
    {
        foreach (var entry in InvenCard) entry.Release();
        InvenCard.Clear();
    }

    public static void Add(CardData record) => InvenCard.Add(new(record));

    public static void Remove(long key)
    {
        if (Find(key) is not { } entry) return;
        entry.Release();
        InvenCard.Remove(entry);
    }

    // ---- spare cards ----

    /// <summary>Hidden and nobody's; whoever takes it gives it back with <see cref="Delete"/>.</summary>
    public static Card Get()
    {
        var card = Pool.New().Get<Card>()!;
        card.OnClick = null;
        return card;
    }

    public static Card Get(Node parent)
    {
        var card = Get();
        card.Node.MoveTo(parent);
        return card;
    }

    public static void Delete(Card card)
    {
        (card.cardData, card.bCheck) = (null, false);
        card.SetMask(false);
        card.HideHeart();
        Pool.Delete(card);
    }

    // ---- the inventory's cards ----

    public static Card? Get(long key) => Find(key)?.Card;

    /// <summary>Of this very record, not of a copy.</summary>
    public static Card? Get(CardData record) => InvenCard.Find(entry => entry.Record == record)?.Card;

    public static Card? ChangeSkin(CardData record)
    {
        var card = Get(record.CardKey);
        card?.Apply();
        return card;
    }

    public static void ClearCheck()
    {
        foreach (var card in InvenCard.Select(entry => entry.Built).OfType<Card>())
        {
            card.SetSelectCheck(false);
            card.bCheck = false;
        }
    }

    public static List<Card> GetCardList(int cardId) =>
        [.. InvenCard.Where(entry => entry.Record.BaseData.ReferenceID == cardId).Select(entry => entry.Card)];

    /// <summary>The other monsters of her element or of none, the commonest first.</summary>
    public static List<Card> GetMaterailCardList(Card target) =>
    [
        .. InvenCard
            .Where(entry => entry.Record.CardKey != target.cardData!.CardKey && entry.Record.BaseData.CardType == CARD_TYPE.MON
                && target.cardData.IsOf(entry.Record.BaseData.Property))
            .OrderBy(entry => entry.Record.BaseData.BoneStar)
            .Select(entry => entry.Card),
    ];

    static Entry? Find(long key) => InvenCard.Find(entry => entry.Record.CardKey == key);

    sealed class Entry(CardData record)
    {
        public CardData Record => record;

        /// <summary>A card that was put on a screen dies with it.</summary>
        public Card? Built { get => field.Alive() ? field : null; private set; }

        public Card Card
        {
            get
            {
                if (Built == null) (Built = Get()).ApplyData(record);
                return Built;
            }
        }

        public void Release()
        {
            if (Built is { } card) Delete(card);
        }
    }
}
