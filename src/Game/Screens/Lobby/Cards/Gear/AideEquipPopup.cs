/*
 * Pairs aides with heroines from either side, depending on whose id Apply gets. Apply sets card,
 * aide and slotIndex, and the click handlers read these later to know which side is fixed and
 * which was picked from the list. A change goes to the server as one swap, and only its agreement
 * closes the popup. Layout must have run before Apply, which fills the nodes made there.
 */
namespace Nivra.Game;

/// <summary>Who travels with whom: opened for a heroine's place it offers aides, opened for an aide it offers heroines.</summary>
public sealed class AideEquipPopup : baseUI
{
    Grid<DropItem_Info, AideEquipCell> list = null!;
    CardInfoUI linkCardInfo = null!;

    /// <summary>Both aides of the heroine with whom this one travels.</summary>
    readonly CardInfoUI[] slotCards = [new("menu/companion"), new("menu/companion")];
    Node slots = null!;
    Label heading = null!, nameText = null!, stateText = null!, empty = null!;
    UI_Button clear = null!, growButton = null!;

    /// <summary>The heroine whose place is filled, or nobody while an aide looks for company.</summary>
    CardData? card;
    /// <summary>
    /// With card set, this is the aide now in her place, or null if it is empty; without card, it
    /// is the aide for whom the popup was opened, and then not null.
    /// </summary>
    AideData? aide;
    int slotIndex;

    protected override void Layout(Node root)
    {
        root.Add(Popup(out heading, 656, 1064, Leave,
            Group(Place.Top(208), Picture("panels/dark_panel", Place.Fill()),
                linkCardInfo = new CardInfoUI("menu/companion").At(Place.MiddleLeft(12, 0, 144, 180)),
                nameText = Strong("", Place.TopLeft(172, 20, 232, 40), Style.Body, Align.Left),
                stateText = Text("", Place.TopLeft(172, 64, 232, 36), Style.Small, Align.Left),
                slots = Row(Place.TopRight(16, 12, 184, 110), gap: 8,
                    parts: [.. slotCards.Select(slot => slot.At(Place.At(0, 0, 88, 110)).Node)]),
                growButton = Button(Texts.Grow, Look.Primary, Place.BottomRight(16, 96, 184, 68), OnClickGrowButton),
                clear = Button(Texts.TakeOffOne, Look.Plain, Place.BottomRight(16, 12, 184, 68), OnClickEquipClear)),
            Panel(Place.Fill(top: 224), list = List<DropItem_Info, AideEquipCell>(Place.Fill(8, 4, 8, 4), 176),
                empty = Text("", Place.Fill(), color: Style.Faint))));
        // The choice goes through the cell and not the grid, because a heroine's row has to say
        // which of two places was pressed.
        list.Made = cell => cell.Chosen = OnClickEquipAide;
    }

    /// <summary>
    /// Needs an owned heroine with a star and an aide in her first place; First throws if there is
    /// none.
    /// </summary>
    public override void Sample() => Apply(InventoryManager.I.Invenlist.First(card => card.Star > 0 && card.GetAideSlotKey(0) > 0)
        .BaseData.ReferenceID, 0);

    /// <param name="id">Of a heroine, or of an aide.</param>
    /// <param name="slot">The heroine's place, 0 or 1.</param>
    public void Apply(int id, int slot)
    {
        (card, slotIndex) = (InventoryManager.I.GetCardByIdx(id), slot);
        // The id is looked up among heroines first and among aides only if that finds nobody. An
        // id known to neither ends here, before OnEnter and with the nodes unchanged.
        aide = card == null ? AideInventoryManager.I.GetCardByIdx(id) : card.Aide(slot);
        if (card == null && aide == null) return;
        List<int> fitting;
        slots.On = card == null && aide!.Wearer != null;
        if (card != null)
        {
            linkCardInfo.SetUp(aide);
            Tell(aide?.NAME, Texts.NoAide);
            fitting = AideInventoryManager.I.GetEquipPossibleList(card);
        }
        else
        {
            var friend = aide!.Wearer;
            linkCardInfo.SetUp(friend);
            // For an aide who travels alone the loop doesn't run; the old pictures may stay, since
            // slots is off then.
            for (var i = 0; friend != null && i < slotCards.Length; i++) slotCards[i].SetUp(friend.Aide(i));
            Tell(friend?.NAME, Texts.TravelsAlone);
            fitting = InventoryManager.I.GetEquipPossibleList(aide!);
        }
        heading.Text = card?.NAME ?? aide!.NAME;
        growButton.Node.On = card != null && aide != null;
        empty.Node.On = fitting.Count == 0;
        empty.Text = card != null ? Say(Texts.NoFreeAide, UIUtil.ClassString(card.BaseData.Class))
            : Say(Texts.NobodyFree, UIUtil.ClassString(aide!.BaseData.Class));
        // The kind follows the side that is offered, opposite to the one the popup was opened for;
        // candidate is an id that the cell looks up again.
        list.Show([.. fitting.Select(candidate =>
            new DropItem_Info(card != null ? REWARD_ITEM_TYPE.AIDE : REWARD_ITEM_TYPE.CARD, candidate))]);
        list.GoTo(0);
        OnEnter();
    }

    /// <summary>
    /// A null name means that nobody is there: otherwise is then the text shown, and the button to
    /// part them goes away, so OnClickEquipClear runs with a pair to part.
    /// </summary>
    void Tell(string? name, int otherwise)
    {
        nameText.Text = name ?? "";
        (stateText.Text, stateText.Color) = (Say(name != null ? Texts.Worn : otherwise), Tints.Slot(name != null));
        clear.Node.On = name != null;
    }

    void OnClickEquipAide(int id, int place)
    {
        // A heroine's place was fixed when the popup opened, so the place from the cell counts
        // only when an aide picks a heroine.
        if (card != null) Move(AideInventoryManager.I.GetCardByIdx(id)!, card, slotIndex);
        else Move(aide!, InventoryManager.I.GetCardByIdx(id)!, place);
    }

    /// <summary>The aide leaves whom she travels with, who gets the one that makes room.</summary>
    void Move(AideData who, CardData to, int slot)
    {
        // Places go to the server counted from 1, and 0 stands for nobody. A free aide 7 put into
        // slot 1 of heroine 30, where aide 9 is, sends 30, 2, 9, 0, 0, 7.
        var from = who.Wearer;
        NetManager.SetAideSwap(to.CardKey, slot + 1, to.GetAideSlotKey(slot), from?.CardKey ?? 0,
            from?.GetSlotAideIndex(who.CardKey) ?? 0, who.CardKey, Done);
    }

    void OnClickEquipClear()
    {
        // Zeros for the other side mean that nobody comes in return. GetSlotAideIndex is passed as
        // it is, while slotIndex counts from 0 and needs the one added.
        if (card != null) NetManager.SetAideSwap(card.CardKey, slotIndex + 1, card.GetAideSlotKey(slotIndex), 0, 0, 0, Done);
        else if (aide!.Wearer is { } friend) NetManager.SetAideSwap(friend.CardKey, friend.GetSlotAideIndex(aide!.CardKey),
            aide.CardKey, 0, 0, 0, Done);
    }

    void Done(bool done)
    {
        // After a refusal the popup stays open with the same list, so another choice can be made.
        if (done) Leave();
    }

    void OnClickGrowButton()
    {
        // The button is on only with both card and aide set, so aide isn't null here.
        Leave();
        GlobalUI.AddSubSceneBack(GlobalUI.Get<PlayerInfoUI>());
        GlobalUI.Get<AideInfoUI>().Apply(aide!);
    }
}
