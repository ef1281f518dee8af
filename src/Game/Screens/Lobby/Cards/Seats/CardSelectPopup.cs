/*
 * Lets the player choose one card for a seat and hands its key to the action given to Apply.
 * Refresh makes new cells for the cards that qualify, which also drops an earlier choice. The
 * choice lives in isSelect of the cells: Choose sets it, Chosen finds it, and the button is active
 * while there is one. Use hides the popup and then runs the action.
 */
namespace Nivra.Game;

/// <summary>Who shall take a free seat: one of those on the first level who doesn't sit or guide already.</summary>
public sealed class CardSelectPopup : Component
{
    readonly Filter elements;
    readonly Grid<CardCellInfo, CardSelectCell> cardGirdView;
    readonly UI_Button selectBtn;
    readonly Label text_CardCount;
    Action<int> selectAction = _ => { };

    public CardSelectPopup()
    {
        Node.Place = Place.Fill();
        // The words of the grey button are chosen when they are needed: with cards in the grid
        // they ask for a choice, without any they tell who may sit.
        Node.Add(Popup(Texts.WhoSits, 656, 960, Node.Hide,
            elements = Filter.Elements(Place.TopLeft(0, 0, 400, 56), _ => Refresh()),
            text_CardCount = Strong("", Place.TopRight(8, 0, 160, 56), align: Align.Right, color: Style.Gold),
            Text(Texts.OnlyBeginnersSit, Place.Top(64, down: 64), Style.Small, color: Style.Faint, wrap: true),
            Panel(Place.Fill(top: 136, bottom: 88),
                cardGirdView = Grid<CardCellInfo, CardSelectCell>(Place.Fill(8, 4, 8, 4), 4, new(140, 175)).WithSlots(3)),
            selectBtn = Button(Texts.TakeSeat, Look.Primary, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight), Use)
                .WhenGrey(() => cardGirdView!.Items.Count > 0 ? Texts.WhoSits : Texts.OnlyBeginnersSit)));
        cardGirdView.Chosen = Choose;
        Node.Hide();
    }

    /// <param name="use">Gets the key of the chosen card.</param>
    public void Apply(Action<int> use)
    {
        selectAction = use;
        // The filter goes back to 0 before Refresh, which reads it.
        elements.Selected = 0;
        Refresh();
        Node.Show();
    }

    void Refresh()
    {
        var guides = InventoryManager.I.GetSynchronizationCardList() ?? [];
        // A card needs a star, exactly level 1, no seat and no place among the guides; level 2 is
        // already too high.
        cardGirdView.Show([.. InventoryManager.I.GetCardList((PROPERTY)elements.Selected)
            .Where(card => card is { Star: > 0, LEVEL: 1, isLevelSync: false } && !guides.Contains(card))
            .Select(card => new CardCellInfo(card.BaseData.ReferenceID))]);
        cardGirdView.GoTo(0);
        text_CardCount.Text = InventoryManager.I.GetCardCountState();
        // The new cells are unmarked, so the button must go grey even if the card chosen before is
        // still in the list.
        selectBtn.SetButtonActive(false);
    }

    /// <summary>A second touch takes the choice back.</summary>
    void Choose(int id)
    {
        // One pass keeps at most one mark: when A is marked and B is touched, A fails the
        // comparison and B is set; touching B again turns its mark off.
        foreach (var cell in cardGirdView.Items) cell.isSelect = cell.cardIndex == id && !cell.isSelect;
        cardGirdView.Refresh();
        selectBtn.SetButtonActive(Chosen != null);
    }

    CardCellInfo? Chosen => cardGirdView.Items.FirstOrDefault(cell => cell.isSelect);

    void Use()
    {
        // The cell knows the reference ID, but the action wants CardKey, so the card is looked up
        // once more; if it isn't found, the popup stays open.
        if (Chosen is not { } chosen || InventoryManager.I.GetCardByIdx(chosen.cardIndex) is not { } card) return;
        Node.Hide();
        selectAction(card.CardKey);
    }
}
