/*
 * Turns several pieces of one step of equipment into the next step of the same part. The grid
 * shows the ladder without its first step, so one index names two rows: Result in the grid, and
 * Material, one step lower, in the full ladder. A tab leads through SetPage, and a cell directly,
 * to Choose and ShowChosen, which sets the range of amount; amount in turn drives ShowPrice. After
 * a successful forging SetPage reads everything anew and begins at the first piece.
 */
namespace Nivra.Game;

/// <summary>The forge: several pieces of equipment become the next better one of the same part.</summary>
public sealed class EquipSynthesisUI : baseUI
{
    /// <summary>
    /// The index of a tab is an index into this array, so the order here is the order of the tabs.
    /// Their names come from the value of the part and follow along.
    /// </summary>
    static readonly Equip_Parts[] parts = [Equip_Parts.Weapon, Equip_Parts.Armor, Equip_Parts.Ring, Equip_Parts.boots];

    readonly UI_ItemInfo previousItemCell = new(), currentItemCell = new();
    Tabs categoryBtns = null!;
    Grid<ItemEquipReferenceData, EquipItemCell> itemGridView = null!;
    UI_ProgressBar progressBar = null!;
    UI_Amount amount = null!;
    Label needGoldText = null!, materialText = null!, nameText = null!;
    Node tooFew = null!;
    UI_Button useBtn = null!, allSynthesisBtn = null!;

    protected override void Layout(Node root)
    {
        root.Add(Page(Texts.Forge, this, parts: [
            categoryBtns = Tabs(Place.Top(64, down: 4, side: 8), _ => SetPage(),
                [.. parts.Select(part => (Words)(Texts.FirstPart + (int)part))]),
            Panel(Place.Top(148, down: 66, side: 8), itemGridView = Grid<ItemEquipReferenceData,
                EquipItemCell>(Place.Fill(8, 4, 8, 4), 5, new(124, 124))),
            Panel(Place.Fill(8, 224, 8, 112), Group(Place.At(0, 0, 640, 680),
                Shine(Place.TopMiddle(176, -104, 448, 448), Style.Gold.Fade(.5f)),
                Piece(previousItemCell, -176, () => Material),
                Picture("buttons/arrow_right", Place.TopMiddle(0, 84, 72, 72), Fit.Contain),
                Piece(currentItemCell, 176, () => Result),
                materialText = Strong("", Place.TopMiddle(-176, 224, 320, 36)),
                nameText = Strong("", Place.TopMiddle(176, 224, 320, 36), color: Style.Gold),
                progressBar = Bar("gold", Place.TopMiddle(-176, 272, 208, 36)),
                tooFew = Text(Texts.WornGearStays, Place.Top(32, down: 324), Style.Small, color: Style.Faint),
                Group(Place.Bottom(304), Picture("panels/dark_panel", Place.Fill()),
                    Text(Texts.HowManyToForge, Place.Top(36, down: 24), color: Style.Faint),
                    amount = new UI_Amount(_ => ShowPrice()).At(Place.TopMiddle(0, 72, 544, 104)),
                    Group(Place.BottomMiddle(0, 40, 240, 48), Picture("panels/currency_pill", Place.Fill()),
                        Picture(Icons.Gold, Place.MiddleLeft(-4, 0, 52, 52), Fit.Contain),
                        needGoldText = Strong("", Place.Fill(left: 48, right: 24), align: Align.Right))))),
            allSynthesisBtn = Button(Texts.ForgeAll, Look.Secondary, Place.BottomLeft(24, 16, 288, 80),
                OnClickAllSynthesisButton).WhenGrey(ExplainForgeAll),
            useBtn = Button(Texts.Forge, Verb.Forge, Place.BottomRight(24, 16, 368, 80), OnClickSynthesisButton)
                .WhenGrey(() => amount.Value == 0 && CanForge(Material!) ? Texts.HowManyToForge : Texts.NotEnough)]));
        itemGridView.Chosen = Choose;
    }

    /// <summary>
    /// The row comes as a function because the page is built once while the chosen piece keeps
    /// changing.
    /// </summary>
    static Node Piece(UI_ItemInfo slot, float x, Func<ItemEquipReferenceData?> row)
    {
        // The slot would otherwise take the touch meant for the Pressable around it.
        slot.Node.Touchable = false;
        slot.Node.Scale = new(1.5f);
        return Pressable(Place.TopMiddle(x, 36, 168, 168), () => OnClickToolTip(slot, row()), slot);
    }

    /// <summary>Pieces that are bound to a class count together, whichever class it is.</summary>
    static void OnClickToolTip(UI_ItemInfo slot, ItemEquipReferenceData? row)
    {
        if (row == null) return;
        // Of a piece that isn't owned there is no item, so an empty one with its id stands in for
        // the tip.
        var item = ItemInvenManager.I.GetItemByID(row.ReferenceID) ?? new ItemData(0, row.ReferenceID, 0);
        if (row.EquipClass == CLASS.NONE) ItemTips.ShowEquip(slot, item, held: true);
        else GlobalUI.Get<ToolTipUI>()
            .Apply(slot, item.NAME, Say(Texts.AboutForging), Say(Texts.Owned, Rewards.GetEquipItemCount(row)), Shown(row));
    }

    public override void Sample() => Apply();

    /// <param name="whatWaits">Begins with something that can be forged, if there is any.</param>
    public void Apply(bool whatWaits = false)
    {
        // FindIndex gives -1 when nothing waits anywhere, and Max turns that into the first tab.
        categoryBtns.Selected = whatWaits ? Math.Max(0, Array.FindIndex(parts, part => Waiting(part) >= 0)) : 0;
        Open();
        SetPage();
        // SetPage has just chosen 0, so this must follow it. The index of a material serves as
        // that of its result, because the grid lacks the first step: material 2 makes ladder step
        // 3, which is cell 2.
        if (whatWaits) Choose(Math.Max(0, Waiting(Part)));
    }

    Equip_Parts Part => parts[categoryBtns.Selected];

    /// <summary>The ladder of the part; its first step can't be made.</summary>
    IReadOnlyList<ItemEquipReferenceData> Ladder => ItemEquipTBL.GetPartsList(Part);

    /// <summary>What becomes the chosen piece.</summary>
    ItemEquipReferenceData? Material => Ladder.ElementAtOrDefault(itemGridView.Selected);

    /// <summary>
    /// Cell i is ladder step i + 1. With the first cell selected, step 0 is used up to make step 1.
    /// </summary>
    ItemEquipReferenceData? Result => itemGridView.Items.ElementAtOrDefault(itemGridView.Selected);

    /// <summary>A part begins with its first piece, also after something was made.</summary>
    void SetPage()
    {
        // The grid needs the new part's rows before one is chosen. Choose then drops the old
        // amount for as many as can be paid.
        OnReveal();
        itemGridView.GoTo(0);
        Choose(0);
    }

    /// <summary>
    /// Coming back to the page keeps the chosen piece and the amount, unlike SetPage, which resets
    /// both.
    /// </summary>
    protected internal override void OnReveal()
    {
        var ladder = Ladder;
        itemGridView.Show([.. ladder.Skip(1)]);
        // The old amount is handed on, and ShowChosen lowers it if there are now too few pieces
        // for it.
        ShowChosen(amount.Value);
        // Each step is paired with the one it makes. Results bound to a class don't count here,
        // though they do in Waiting, so a tab can be marked while this button is grey.
        var waits = ladder.Zip(ladder.Skip(1)).Any(step => step.Second.EquipClass == CLASS.NONE && CanForge(step.First));
        allSynthesisBtn.SetButtonActive(waits);
        allSynthesisBtn.SetButtonNotifyCation(waits);
        // Gold and pieces may have changed for the other parts too, so each tab is marked anew.
        foreach (var (i, part) in parts.Index()) categoryBtns.Mark(i, Waiting(part) >= 0);
    }

    /// <summary>The first step of a part that can be made, or -1.</summary>
    static int Waiting(Equip_Parts part) =>
        ItemEquipTBL.GetPartsList(part).FindIndex(row => row.NeedCount > 0 && CanForge(row));

    /// <summary>There are enough pieces and gold to make one of the next.</summary>
    public static bool CanForge(ItemEquipReferenceData material) =>
        Rewards.GetEquipItemCount(material) >= material.NeedCount && PlayerData.I.Gold >= material.Gold_Cost;

    /// <summary>
    /// Selected is set first, since Material and Result both read it.
    /// </summary>
    void Choose(int index)
    {
        itemGridView.Selected = index;
        ShowChosen();
    }

    /// <param name="count">How many to make; without it as many as can be paid.</param>
    void ShowChosen(long? count = null)
    {
        // An index outside the ladder leaves one of them null, and then there is nothing to show.
        if (Material is not { } material || Result is not { } result) return;
        var held = Rewards.GetEquipItemCount(material);
        previousItemCell.SetUp(Shown(material));
        currentItemCell.SetUp(Shown(result));
        (materialText.Text, nameText.Text) = (NameOf(material), NameOf(result));
        progressBar.SetProgress(held, material.NeedCount);
        tooFew.On = held < material.NeedCount;
        // Only full sets count: 7 pieces at 3 each make 2. A NeedCount of 0 would divide by zero,
        // and gives 0 instead.
        var most = material.NeedCount > 0 ? held / material.NeedCount : 0;
        var payable = material.Gold_Cost > 0 ? PlayerData.I.Gold / material.Gold_Cost : 0;
        // The pieces alone limit the range; gold only sets where it starts. With 12 pieces at 3
        // each and 500 gold at 200 each, the range ends at 4 and starts at 2. The player may go
        // higher, and ShowPrice then shows that he can't pay.
        amount.SetRange(0, most, Math.Min(count ?? payable, most));
        ShowPrice();
    }

    static string NameOf(ItemEquipReferenceData row) => UIUtil.GetItemNameString(REWARD_ITEM_TYPE.ITEM, row.ReferenceID);

    /// <summary>A piece of some class; which one shows when it is there.</summary>
    public static DropItem_Info Shown(ItemEquipReferenceData row) =>
        new(REWARD_ITEM_TYPE.ITEM, row.ReferenceID) { bRandom = row.EquipClass != CLASS.NONE };

    void ShowPrice()
    {
        // Without a material the price is 0. This runs at each change of the amount and after each
        // new choice.
        var price = (Material?.Gold_Cost ?? 0) * amount.Value;
        needGoldText.Text = UIUtil.GetValueToString(price);
        needGoldText.Color = PlayerData.I.Gold >= price ? Color.White : Style.Bad;
        // An amount of 0 costs nothing and would pass the test of gold, so it is ruled out
        // separately.
        useBtn.SetButtonActive(amount.Value > 0 && PlayerData.I.Gold >= price);
    }

    void OnClickSynthesisButton()
    {
        // The request names the pieces to use up, not those to make: 2 results at 3 each send 6.
        if (Material is { } material)
            NetManager.SetEquipItemMix(material.ReferenceID, amount.Value * material.NeedCount, worked =>
            {
                // The answer comes later, when the page may be closed already; then it is left
                // alone.
                if (worked && isActiveUI) SetPage();
            });
    }

    /// <summary>
    /// The popup works on the part of the open tab, and SetPage renews this page once something was
    /// made.
    /// </summary>
    void OnClickAllSynthesisButton() => GlobalUI.Get<ItemAllUsePopup>().Apply(UsePage.Equip, Part, made: SetPage);

    /// <summary>Pieces for a class aren't made together with others. If one waits, it is chosen.</summary>
    void ExplainForgeAll()
    {
        // The button is grey when no step without a class can be made, so what Waiting still finds
        // is bound to one. It gets chosen, and the message points to the ordinary button.
        var waiting = Waiting(Part);
        if (waiting >= 0) Choose(waiting);
        GlobalUI.ShowShortMessage(waiting >= 0 ? Say(Texts.ForgeThisOne, Say(Texts.Forge)) : Say(Texts.NotEnough));
    }
}

/// <summary>A piece that can be forged; the red dot says that there is enough for it.</summary>
public sealed class EquipItemCell : Cell<ItemEquipReferenceData>
{
    readonly UI_ItemInfo iteminfo = new();
    readonly Node issueObj, selectObj;

    public EquipItemCell()
    {
        // The press belongs to the cell, not to the item picture inside it.
        iteminfo.Node.Touchable = false;
        Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Index),
            selectObj = new Box { Color = Style.Gold, Radius = 20 }.At(Place.Fill()),
            iteminfo.At(Place.Fill(6, 6, 6, 6)), issueObj = Badge(Place.TopRight(-2, -2, 34, 34))));
    }

    public override void Show(ItemEquipReferenceData row)
    {
        // This counts the piece itself, the result, while the dot below asks about the step before
        // it.
        var owned = Rewards.GetEquipItemCount(row);
        var info = EquipSynthesisUI.Shown(row);
        info.nCount = owned;
        iteminfo.SetUp(info);
        selectObj.On = Selected;
        // The row's place in the ladder must be above 0: the first step has nothing to be made
        // from, and -1 means that the row isn't in it. For place 3 the pieces and gold for step 2
        // are checked.
        issueObj.On = ItemEquipTBL.GetPartsList(row.Parts) is var ladder && ladder.IndexOf(row) is > 0 and var step
            && EquipSynthesisUI.CanForge(ladder[step - 1]);
    }
}
