/*
 * Runs one popup in two modes that share a grid, a button and itemList. Apply fixes the mode,
 * fills itemList and enters; OnReveal then shows the list, and SetUI decides whether the button is
 * live. In Item mode the entries are bag items ticked one by one. In Equip mode they are grades,
 * ticked from the lowest up to selectGrade, with the price worked out by Forged. StartEquipMix
 * sends the request, and a successful reply closes the popup and calls made.
 */
namespace Nivra.Game;

public enum UsePage { None, Item, Equip }

/// <summary>An item among those that are used together.</summary>
public sealed class UseItemData(ItemData itemData)
{
    public ItemData itemData { get; } = itemData;
    /// <summary>
    /// Starts ticked, so the player leaves things out rather than picking them.
    /// </summary>
    public bool isSelect { get; set; } = true;
}

/// <summary>Opens many things at once; or forges all equipment of a part up to a grade.</summary>
public sealed class ItemAllUsePopup : baseUI
{
    Grid<UseItemData, UseItemCell> itemGridView = null!;
    Label titleText = null!, needGoldText = null!;
    Node box = null!, needObj = null!, inside = null!, equipGuideObj = null!;
    UI_Button useBtn = null!;
    /// <summary>
    /// Bag items in Item mode; in Equip mode, entries built from the equipment table that stand for
    /// grades and not for things owned.
    /// </summary>
    List<UseItemData> itemList = [];
    UsePage type;
    Equip_Parts equipPart;
    /// <summary>
    /// The grade to forge up to, or 0 when nothing can be forged, which keeps the button grey.
    /// </summary>
    int selectGrade;
    Action? made;

    protected override void Layout(Node root)
    {
        root.Add(Popup(out box, out titleText, 640, 0, Leave,
            inside = Panel(Place.Fill(), itemGridView = Grid<UseItemData,
                UseItemCell>(Place.Fill(8, 4, 8, 4), 4, new(124, 124), 12).WithSlots(3)),
            equipGuideObj = Text(Texts.ChooseGrade, Place.Bottom(32, up: 148), Style.Small, color: Style.Faint),
            needObj = Group(Place.BottomMiddle(0, 88, 320, 48), Picture("panels/currency_pill", Place.Fill()),
                Picture(Icons.Gold, Place.MiddleLeft(-4, 0, 52, 52), Fit.Contain),
                needGoldText = Strong("", Place.Fill(left: 48, right: 24), align: Align.Right)),
            useBtn = Button("", Verb.Use, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight), StartEquipMix)
                .WhenGrey(() => type == UsePage.Equip ? Texts.NotEnough
                    : itemList.Count > 0 ? Texts.ChooseThings : Texts.NothingToCombine)).Asks());
        itemGridView.Chosen = OnClickItem;
    }

    public override void Sample() => Apply(UsePage.Item);

    /// <summary>Boxes, time, and pieces that are enough for a whole.</summary>
    public static IEnumerable<ItemData> Usable() =>
        ItemInvenManager.I.Invenlist.Where(item => item.refData.MainCategory is ITEM_CATEGORY.RANDOM_BOX or ITEM_CATEGORY.TIME
        || item.refData is { MainCategory: ITEM_CATEGORY.CRAFT, SubCategory: > 0 } row && item.StackCount >= row.SubCategory);

    /// <param name="made">For the screen beneath, which then has something else to show.</param>
    public void Apply(UsePage page, Equip_Parts part = Equip_Parts.None, Action? made = null)
    {
        (type, equipPart, this.made) = (page, part, made);
        var forges = page == UsePage.Equip;
        needObj.On = equipGuideObj.On = forges;
        // Forging needs room for the price and the guide text: the box grows by 104 (728 - 624)
        // and the panel's lower margin by the same 104 (192 - 88), so the list keeps its height.
        box.Resize(640, forges ? 728 : 624);
        inside.Place = Place.Fill(bottom: forges ? 192 : 88);
        titleText.Text = Say(forges ? Texts.Forge : Texts.CombineTitle);
        useBtn.Text = Say(forges ? Texts.ForgeAll : Texts.OpenAll);
        useBtn.Look = forges ? Verb.Forge : Verb.Use;
        if (forges) SetGrades();
        else itemList = [.. Usable().Select(item => new UseItemData(item))];
        // With nothing to list, a short message takes the place of the popup, which is not
        // entered. A part with grades still opens when the pieces are too few; then the button
        // stays grey.
        if (itemList.Count == 0)
        {
            GlobalUI.ShowShortMessage(Say(Texts.NothingToCombine));
            return;
        }
        OnEnter();
        itemGridView.GoTo(0);
    }

    /// <summary>An item may have been used up from its own popup.</summary>
    protected internal override void OnReveal()
    {
        // Drops what is no longer usable but keeps the remaining entries themselves, and so their
        // ticks. Grades are not bag items and would all fall out here, hence the check of the
        // mode.
        if (type == UsePage.Item) itemList = [.. itemList.IntersectBy(Usable(), entry => entry.itemData)];
        itemGridView.Show(itemList);
        SetUI();
    }

    /// <summary>The grades that can be made of what is there, the best one chosen.</summary>
    void SetGrades()
    {
        var ladder = ItemEquipTBL.GetPartsList(equipPart);
        // The lowest rung is skipped because nothing is forged into it, so entry 0 stands for the
        // second rung. The list ends at the first row that has a class.
        itemList = [.. ladder.Skip(1).TakeWhile(row => row.EquipClass == CLASS.NONE)
            .Select(row => new UseItemData(new ItemData(0, row.ReferenceID, 0)))];
        var last = itemList.Count == 0 ? 0 : Grade(^1);
        // With rungs graded from 1, Reached counts the entries that can be made: if grade 2 was
        // the last one spent, entries 0 and 1 are ticked and selectGrade is 3.
        var reached = Forged(ladder, last).Reached;
        for (var i = 0; i < itemList.Count; i++) itemList[i].isSelect = i < reached;
        selectGrade = reached > 0 ? Grade(reached - 1) : 0;
    }

    /// <summary>
    /// Takes an Index so that ^1 gives the top grade; the list must not be empty.
    /// </summary>
    int Grade(Index entry) => itemList[entry].itemData.equipRefData!.Grade;

    /// <summary>
    /// Forges in thought from the lowest grade up: what it costs, and the highest grade that still gave something.
    /// </summary>
    static (long Gold, int Reached) Forged(IReadOnlyList<ItemEquipReferenceData> ladder, int grade)
    {
        // Example: 10 pieces of grade 1 with NeedCount 3 make 3 of grade 2, and the odd piece is
        // left out. With 1 of grade 2 already owned that is 4, which at NeedCount 3 makes 1 of
        // grade 3. Gold is 3 times the first Gold_Cost plus 1 times the second, and reached is 2.
        var (carry, gold, reached) = (0L, 0L, 0);
        // A target grade takes one step fewer than its number, since grade 1 is where forging
        // starts; a grade of 0 takes none.
        for (var i = 0; i < grade - 1 && i < ladder.Count; i++)
        {
            carry += ItemInvenManager.I.GetItemByID(ladder[i].ReferenceID)?.EQUIP_VALUE ?? 0;
            // A NeedCount of 0 ends the carry here instead of dividing by zero.
            carry = ladder[i].NeedCount > 0 ? carry / ladder[i].NeedCount : 0;
            // An empty rung does not end the climb: a higher one may still have enough pieces of
            // its own.
            if (carry <= 0) continue;
            gold += carry * ladder[i].Gold_Cost;
            reached = ladder[i].Grade;
        }
        return (gold, reached);
    }

    void SetUI()
    {
        if (type == UsePage.Item)
        {
            useBtn.SetButtonActive(itemList.Exists(entry => entry.isSelect));
            return;
        }
        var cost = Forged(ItemEquipTBL.GetPartsList(equipPart), selectGrade).Gold;
        needGoldText.Text = UIUtil.GetValueToString(cost);
        needGoldText.Color = PlayerData.I.Gold >= cost ? Color.White : Style.Bad;
        // A cost of 0 means that no step gave anything, so there is nothing to send.
        useBtn.SetButtonActive(selectGrade > 0 && cost > 0 && PlayerData.I.Gold >= cost);
    }

    void OnClickItem(int index)
    {
        if (type == UsePage.Item) itemList[index].isSelect ^= true;
        else
        {
            // Measured to the top grade and not to selectGrade, so that a player who chose a lower
            // grade can go up again.
            var reachable = Forged(ItemEquipTBL.GetPartsList(equipPart), Grade(^1)).Reached;
            if (reachable == 0) return;
            // A touch beyond reach picks the best grade within it: with 3 reachable, entry 5
            // becomes entry 2.
            index = Math.Min(index, reachable - 1);
            for (var i = 0; i < itemList.Count; i++) itemList[i].isSelect = i <= index;
            selectGrade = Grade(index);
        }
        itemGridView.Refresh();
        SetUI();
    }

    void StartEquipMix()
    {
        if (type == UsePage.Equip) NetManager.SetEquipItemMixAuto(equipPart, selectGrade, Done);
        else NetManager.UseItemAll(itemList.Where(entry => entry.isSelect).Select(entry => entry.itemData.ItemKey), Done);

        void Done(bool done)
        {
            // After a refusal the popup stays open with its choices, and made is not called.
            if (!done) return;
            Leave();
            made?.Invoke();
        }
    }
}

/// <summary>An item that is used together with others, unless the player leaves it out.</summary>
public sealed class UseItemCell : Cell<UseItemData>
{
    readonly UI_ItemInfo item_Info = new();
    readonly Node selectObj, about;

    public UseItemCell()
    {
        // The picture lets touches pass to the Pressable that holds it. The help button stands
        // beside that Pressable, not in it, so asking about an item does not change its tick.
        item_Info.Node.Touchable = false;
        Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Index), item_Info.At(Place.Fill()),
            selectObj = Picture("marks/done", Place.BottomLeft(2, 2, 48, 48), Fit.Contain)),
            about = IconButton("buttons/help", Place.TopLeft(-4, -4, 36, 36), OnClickItemCell));
    }

    void OnClickItemCell()
    {
        var item = Item.itemData;
        if (item.refData is { MainCategory: ITEM_CATEGORY.NORMAL or ITEM_CATEGORY.PRESENT }
            or { MainCategory: ITEM_CATEGORY.SUBCARD_MAT, SubCategory: 0 }) ItemTips.Show(Node, item);
        else GlobalUI.Get<ItemInfoPopup>().Apply(item);
    }

    public override void Show(UseItemData entry)
    {
        item_Info.SetUp(new(REWARD_ITEM_TYPE.ITEM, entry.itemData.ITEM_ID, entry.itemData.EQUIP_VALUE));
        item_Info.Node.Opacity = entry.isSelect ? 1 : Style.Spent;
        (selectObj.On, about.On) = (entry.isSelect, entry.itemData.StackCount > 0);
    }
}
