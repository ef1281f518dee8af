/*
 * Shows a team of up to five cards above a list of heroines that can be filtered by element.
 * ApplyDeck fills the seats, ApplyInven fills the list, and SetTeamSetting marks the team's
 * members in it. The chosen team is remembered, so that a change of filter can mark it again,
 * until closing the page drops it. Touches in the list go to the handler in SelectCard.
 */
namespace Nivra.Game;

/// <summary>A deck of five above the heroines who could join it. Battles are prepared in <see cref="BattleReadyUI"/>.</summary>
public sealed class StageReadyUI : baseUI
{
    public override bool HasMenu => true;

    const int Places = 5, Decks = 5;

    readonly Card[] m_DeckCardList = [.. Enumerable.Range(0, Places).Select(_ => new Card())];
    readonly Node[] img_DeckMark = new Node[Decks];
    readonly InvenCardItemFiller InvenCardListFiller = new();
    Label text_TotalOverall = null!;
    Filter elements = null!;
    List<CardData>? m_SelectedCardList;

    /// <summary>Hears the index of the entry that is touched.</summary>
    public Action<int>? SelectCard { get; set; }

    protected override void Layout(Node root) => root.Add(Page(Texts.TeamNumber, this, parts: [
        Panel(Place.Top(272, side: 16),
            Row(Place.TopLeft(16, 16, 320, 56), gap: Style.Unit, align: 0,
                parts: [.. Enumerable.Range(0, Decks).Select(DeckMark)]),
            Picture("common_icon_power_ally", Place.TopRight(168, 20, 48, 48), Fit.Contain),
            text_TotalOverall = Strong("", Place.TopRight(20, 16, 140, 56), Style.Large, Align.Right, Style.Gold),
            Row(Place.Bottom(160, up: 20), gap: 4, parts: [.. m_DeckCardList.Select(Seat)])),
        Panel(Place.Fill(16, 288, 16, 8),
            elements = Filter.Elements(Place.TopLeft(16, 12, 400, 52), OnFilter),
            InvenCardListFiller.At(Place.Fill(6, 72, 6, 4)))]));

    Node DeckMark(int deck) => Group(Place.At(0, 0, 56, 56),
        Picture("buttons/round", Place.Fill()),
        img_DeckMark[deck] = Picture("buttons/round_rose", Place.Fill()),
        Heading($"{deck + 1}", Place.Fill(8, 8, 8, 10)));

    static Node Seat(Card card)
    {
        (card.Node.Scale, card.Node.On) = (new(.8f), false);
        return Group(Place.At(0, 0, 128, 160), Picture("panels/slot_empty", Place.Fill(4, 4, 4, 4)), card);
    }

    public override void Sample()
    {
        // The order counts: the list must be filled before SetTeamSetting has entries to mark.
        // ToList gives the page a list of its own, which OnClosed may empty.
        var team = DeckManager.I.GetCurrentDeckCardList().Take(Places).ToList();
        ApplyDeck(team);
        ApplyInven();
        SetTeamSetting(team);
        Open();
    }

    /// <summary>From the left, as many as there is room for.</summary>
    public void ApplyDeck(IReadOnlyList<CardData> cards)
    {
        // Emptied first, so that a smaller team leaves nobody behind from a larger one. Zip stops
        // at the shorter side: three cards leave two seats empty, and seven fill only five.
        foreach (var seat in m_DeckCardList) (seat.cardData, seat.Node.On) = (null, false);
        foreach (var (seat, card) in m_DeckCardList.Zip(cards)) seat.ApplyData(card);
        for (var deck = 0; deck < Decks; deck++) img_DeckMark[deck].On = deck == (int)DeckManager.I.CURRENT_DECK_INDEX;
        // The sum covers all the cards passed, seated or not, which is why Sample cuts the team to
        // five beforehand. A power below 1 leaves the label blank.
        var power = cards.Sum(card => card.GetOverall(null));
        text_TotalOverall.Text = power < 1 ? "" : $"{power:n0}";
    }

    public void ApplyInven()
    {
        InvenCardListFiller.Fill(InventoryManager.I.GetCardList((PROPERTY)elements.Selected));
        // Hands over the handler as it is now, so one that is set later reaches the list only at
        // the next ApplyInven.
        InvenCardListFiller.SelectSlotAction(SelectCard);
    }

    public void OnFilter(PROPERTY element)
    {
        elements.Selected = (int)element;
        ApplyInven();
        // The list has just been filled anew, so the team is marked again. Before SetTeamSetting,
        // and after closing, there is no team to mark.
        if (m_SelectedCardList != null) InvenCardListFiller.UpdateTeamCardSelect(m_SelectedCardList);
    }

    /// <summary>
    /// Keeps the caller's own list, not a copy, and OnClosed empties it. Pass one that nothing else
    /// relies on.
    /// </summary>
    public void SetTeamSetting(List<CardData> cards) => InvenCardListFiller.UpdateTeamCardSelect(m_SelectedCardList = cards);

    public void SelectTeamCardSetting(LIST_CARD_STATE state, CardSlot slot) =>
        InvenCardListFiller.SelectTeamCardSetting(state, slot);

    public CardSlot GetInvenCardSlot(int index) => InvenCardListFiller.GetInvenCardItem(index);
    public CardSlot? GetInvenCardSlotByKey(long key) => InvenCardListFiller.GetInvenCardItemByKey(key);

    protected override void OnClosed()
    {
        // Takes the marks off the entries and then forgets the team, so that a later filter does
        // not bring them back.
        InvenCardListFiller.UpdateInvenCardList(LIST_CARD_STATE.NONE);
        m_SelectedCardList?.Clear();
        m_SelectedCardList = null;
    }
}
