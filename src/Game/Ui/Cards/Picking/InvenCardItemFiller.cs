namespace Nivra.Game;

/// <summary>A scrolling list of cards to pick from, four to a row, that keeps the state of each entry.</summary>
public class InvenCardItemFiller : Component
{
    protected readonly List<CardSlot> m_ItemList = [];
    protected readonly Grid<CardSlot, InvenCard> grid;

    public InvenCardItemFiller() : this(columns: 4, CardInfoUI.Width) { }

    protected InvenCardItemFiller(int columns, float width) => Node.Add(grid = Grid<CardSlot, InvenCard>(
        Place.Fill(), columns, new(width, width * CardInfoUI.Height / CardInfoUI.Width + InvenCardCell.Below)));

    public int Count => m_ItemList.Count;

    /// <summary>Hears the index of the entry that is touched.</summary>
    public void SelectSlotAction(Action<int>? select) => grid.Chosen = select;

    public void Clear()
    {
        m_ItemList.Clear();
        RefreshItems();
    }

    /// <summary>It is seen after the next <see cref="RefreshItems"/>.</summary>
    public void AddCardData(CardSlot slot) => m_ItemList.Add(slot);

    public void RefreshItems() => grid.Show([.. m_ItemList]);

    /// <summary>New entries for these cards; the one with the key is selected.</summary>
    public void Fill(IEnumerable<CardData> cards, long selectedKey = 0)
    {
        Clear();
        foreach (var card in cards) AddCardData(new(card));
        if (selectedKey > 0) GetInvenCardItemByKey(selectedKey)?.m_State = LIST_CARD_STATE.SELECT;
        RefreshItems();
    }

    public CardSlot GetInvenCardItem(int index) => m_ItemList[index];
    public CardSlot? GetInvenCardItemByKey(long key) => m_ItemList.Find(slot => slot.m_CardData.CardKey == key);

    /// <summary>INACTIVE goes to all entries but this one, NONE to all; other states change nothing.</summary>
    public void UpdateInvenCardList(LIST_CARD_STATE state, CardSlot? card = null)
    {
        foreach (var slot in m_ItemList)
            if (state == LIST_CARD_STATE.NONE || state == LIST_CARD_STATE.INACTIVE && slot != card) slot.m_State = state;
        RefreshItems();
    }

    /// <summary>A card that leaves the team may come from an earlier filling, so her entry is found by her key.</summary>
    public void SelectTeamCardSetting(LIST_CARD_STATE state, CardSlot card)
    {
        var slot = state switch
        {
            LIST_CARD_STATE.SELECT => card,
            LIST_CARD_STATE.NONE => GetInvenCardItemByKey(card.m_CardData.CardKey),
            _ => null,
        };
        slot?.m_State = state;
        RefreshItems();
    }

    /// <summary>Exactly these are selected, as far as they are listed.</summary>
    public void UpdateTeamCardSelect(IEnumerable<CardData> team)
    {
        foreach (var slot in m_ItemList) slot.m_State = LIST_CARD_STATE.NONE;
        foreach (var card in team) GetInvenCardItemByKey(card.CardKey)?.m_State = LIST_CARD_STATE.SELECT;
        RefreshItems();
    }
}

/// <summary>Six small cards to a row, of which only the owned ones are seen.</summary>
public sealed class InvenSlot : InvenCardItemFiller
{
    const int ITEM_SIZE = 6;

    public InvenSlot() : base(ITEM_SIZE, width: 104) => grid.Made = cell => cell.OwnedOnly = true;
}

/// <summary>One card to a row, for a strip beside a heroine.</summary>
public sealed class PlayerInfoInvenItemFiller() : InvenCardItemFiller(columns: 1, CardInfoUI.Width)
{
    public int GetInvenCardIndex(CardData card) => m_ItemList.FindIndex(slot => slot.m_CardData.CardKey == card.CardKey);

    public void GotoListItem(int index) => grid.GoTo(index);
}
