namespace Nivra.Game;

/// <summary>The player's cards for a purpose, below a filter of elements. Its owner shows and hides it.</summary>
public sealed class InvenGroupUIEx : Component
{
    readonly InvenCardItemFiller InvenCardListFiller = new();
    readonly Filter elements;
    readonly Toggle descending;
    InvenType curInvenTpe;
    long m_TargetCardKey;

    public InvenGroupUIEx()
    {
        Node down = Picture("buttons/arrow_down", Place.Fill(), Fit.Contain),
            up = Picture("buttons/arrow_up", Place.Fill(), Fit.Contain);
        // The switch only turns its arrow: the inventory has one order for each purpose.
        descending = new Toggle { OnLook = down, OffLook = up, Changed = _ => Refill() }.At(Place.TopRight(20, 12, 52, 52));
        Node.Add(Panel(Place.Fill(),
            elements = Filter.Elements(Place.TopLeft(16, 12, 400, 52), _ => Refill()),
            descending.Node.Add(down, up),
            InvenCardListFiller.At(Place.Fill(6, 72, 6, 4))));
        InvenCardListFiller.SelectSlotAction(index => SelectCard?.Invoke(index));
    }

    /// <summary>Hears the index of the entry that is touched.</summary>
    public Action<int>? SelectCard { get; set; }

    /// <summary>Only while a team is being set.</summary>
    public List<CardData>? selectedCardList { get; private set; }

    public void ApplyInven(InvenType type, long targetCardKey)
    {
        (curInvenTpe, m_TargetCardKey) = (type, targetCardKey);
        if (type is InvenType.LevelUp or InvenType.TeamSetting) descending.SetSilently(type == InvenType.TeamSetting);
        Fill();
    }

    void Fill() =>
        InvenCardListFiller.Fill(InventoryManager.I.GetCardList(curInvenTpe, (PROPERTY)elements.Selected), m_TargetCardKey);

    void Refill()
    {
        Fill();
        if (selectedCardList != null) InvenCardListFiller.UpdateTeamCardSelect(selectedCardList);
    }

    public CardSlot GetInvenCardSlot(int index) => InvenCardListFiller.GetInvenCardItem(index);
    public CardSlot? GetInvenCardSlotByKey(long key) => InvenCardListFiller.GetInvenCardItemByKey(key);
    public void RefreshInvenCardItems() => InvenCardListFiller.RefreshItems();

    public void SetTeamSetting(List<CardData> team) => InvenCardListFiller.UpdateTeamCardSelect(selectedCardList = team);

    /// <summary>Takes a card into the team that <see cref="SetTeamSetting"/> began, or out of it.</summary>
    public void SetTeamCardSetting(LIST_CARD_STATE state, CardSlot slot)
    {
        var team = selectedCardList ?? throw new InvalidOperationException("No team is being set");
        slot.m_State = state;
        if (state == LIST_CARD_STATE.SELECT) team.Add(slot.m_CardData);
        else if (team.Find(card => card.CardKey == slot.m_CardData.CardKey) is { } member) team.Remove(member);
        RefreshInvenCardItems();
    }

    public void DropSelection()
    {
        selectedCardList?.Clear();
        selectedCardList = null;
    }

    public void OnExit()
    {
        InvenCardListFiller.UpdateInvenCardList(LIST_CARD_STATE.NONE);
        DropSelection();
        GameOption.SaveOption();
    }
}
