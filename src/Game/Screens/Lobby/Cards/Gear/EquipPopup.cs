/*
 * Shows what a heroine wears in one of four places and lists what could replace it, with one row
 * for each wearer of a piece and one for a free copy. Apply keeps card and part, builds the list
 * through Candidates and scrolls to the first free piece that IsBetter accepts. Putting on, taking
 * from another and taking off all end in Swap, which closes the popup once the server agrees.
 */
namespace Nivra.Game;

/// <summary>
/// One of a heroine's four pieces of equipment, and all that could take its place: from the bag, or from others.
/// </summary>
public sealed class EquipPopup : baseUI
{
    readonly UI_ItemInfo linkItemInfo = new();
    Grid<GearChoice, EquipCell> list = null!;
    Label nameText = null!, stateText = null!, heading = null!, empty = null!;
    UI_Button unequipBtn = null!;
    CardData card = null!;
    /// <summary>
    /// Counts from 0, while Equip_Parts, isUpgradeEquip and the server count from 1; hence each
    /// part + 1.
    /// </summary>
    int part;

    protected override void Layout(Node root)
    {
        root.Add(Popup(out heading, 656, 1000, Leave,
            Group(Place.Top(128), Picture("panels/dark_panel", Place.Fill()),
                Picture("panels/slot_empty", Place.MiddleLeft(12, 0, 104, 104)),
                linkItemInfo.At(Place.MiddleLeft(12, 0, 104, 104)),
                nameText = Strong("", Place.TopLeft(132, 20, 280, 40), Style.Body, Align.Left),
                stateText = Text("", Place.TopLeft(132, 64, 280, 36), Style.Small, Align.Left),
                unequipBtn = Button(Texts.TakeOffOne, Look.Plain, Place.MiddleRight(16, 0, 160, Style.ButtonHeight),
                    OnClickUnEquip)),
            Panel(Place.Fill(top: 144), list = List<GearChoice, EquipCell>(Place.Fill(8, 4, 8, 4), 128),
                empty = Text(Texts.NothingFits, Place.Fill(), color: Style.Faint))));
        list.Chosen = OnClickEquip;
        list.Made = cell => cell.Waits = IsBetter;
    }

    public override void Sample() => Apply(InventoryManager.I.Invenlist.First(card => card.Star > 0).BaseData.ReferenceID, 0);

    /// <param name="slot">0 to 3.</param>
    public void Apply(int id, int slot)
    {
        (card, part) = (InventoryManager.I.GetCardByIdx(id)!, slot);
        heading.Text = StringTBL.GetData(Texts.FirstPart + 1 + slot);
        var worn = Worn;
        linkItemInfo.Node.On = unequipBtn.Node.On = worn != null;
        if (worn != null) linkItemInfo.SetUp(new(REWARD_ITEM_TYPE.ITEM, worn.ITEM_ID));
        nameText.Text = worn?.NAME ?? "";
        // Without a name above it the state moves to the middle of the panel: 46 + 36 / 2 = 64,
        // half of 128.
        stateText.Node.Place = Place.TopLeft(132, worn != null ? 64 : 46, 280, 36);
        (stateText.Text, stateText.Color) = (Say(worn != null ? Texts.Worn : Texts.NothingWorn), Tints.Slot(worn != null));
        // Candidates is lazy; the list runs it once, so the count, the rows and the index to
        // scroll to belong together.
        var fitting = Candidates(worn).ToList();
        empty.Node.On = fitting.Count == 0;
        list.Show(fitting);
        // What others wear comes first; the dot that led here means a free one.
        list.GoTo(Math.Max(0, fitting.FindIndex(IsBetter)));
        OnEnter();
    }

    /// <summary>
    /// The grade must equal the best among free pieces for her class, so several rows can pass.
    /// equipRefData isn't null here, as Candidates has already read it for each row.
    /// </summary>
    bool IsBetter(GearChoice choice) => choice.Wearer == null && card.isUpgradeEquip(part + 1)
        && choice.Item.equipRefData!.Grade == ItemInvenManager.I.BestFreeGrade((Equip_Parts)(part + 1), card.BaseData.Class);

    /// <summary>
    /// Looked up anew at each use; a key of 0 or less means an empty place.
    /// </summary>
    ItemData? Worn => card.GetEquipSlot(part) > 0 ? ItemInvenManager.I.GetItemByKey(card.GetEquipSlot(part)) : null;

    /// <summary>Whoever gives a piece away gets what this heroine wears now, which has to suit her.</summary>
    IEnumerable<GearChoice> Candidates(ItemData? worn)
    {
        foreach (var item in ItemInvenManager.I.GetEquipItemList((Equip_Parts)(part + 1)))
        {
            // A piece bound to a class is left out for the others; one with CLASS.NONE suits
            // everybody.
            if (item.equipRefData!.EquipClass is not CLASS.NONE and var only && only != card.BaseData.Class) continue;
            // Another wearer counts if this heroine wears nothing or a piece without a class;
            // otherwise the wearer needs the class of that piece. If hers is bound to class A, a
            // wearer of class B isn't offered.
            foreach (var key in item.equipCount > 0 ? InventoryManager.I.GetEquipCardList(item.ItemKey) : [])
                if (key != card.CardKey && InventoryManager.I.GetCardByKey(key) is { } wearer
                    && (worn?.equipRefData is not { EquipClass: not CLASS.NONE } bound
                        || wearer.BaseData.Class == bound.EquipClass))
                    yield return new(item, wearer);
            // A free copy comes after the wearers of the same piece, and not at all if she wears
            // that piece already.
            if (item.EQUIP_VALUE > 0 && !card.isEquipKey(item.ItemKey)) yield return new(item, null);
        }
    }

    void OnClickEquip(int index)
    {
        // The index is that of the row, since an item id could stand for several rows with
        // different wearers.
        var chosen = list.Items[index];
        Swap((chosen.Wearer ?? card).CardKey, chosen.Item.ItemKey);
    }

    void OnClickUnEquip() => Swap(0, 0);

    /// <summary>
    /// Heroine 10 with piece 5 at part 2 who takes piece 8 from heroine 20 sends 10, 3, 5, 20, 3,
    /// 8. For a free piece her own key stands in place of 20, and taking off sends 0 for both the
    /// giver and the new piece.
    /// </summary>
    void Swap(int from, int item) =>
        NetManager.SetEquipItemSwap(card.CardKey, part + 1, Worn?.ItemKey ?? 0, from, part + 1, item,
            done => { if (done) Leave(); });
}
