/*
 * Lists the bag on two pages that share one grid, and shows the button that belongs to the page.
 * The selected tab is the state that counts: RefreshInvenItemList reads it to pick the items, the
 * button and the empty notice. It runs on a change of tab and again on OnReveal, so the list is
 * fetched anew after a popup has used something up.
 */
namespace Nivra.Game;

/// <summary>The bag: things to use on one page, equipment on the other.</summary>
public sealed class ItemInventoryUI : baseUI
{
    public override bool HasMenu => true;

    /// <summary>
    /// The order must match the tabs and the page numbers given to Apply.
    /// </summary>
    enum ItemPage { Item, Equip }

    Tabs pages = null!;
    Grid<ItemData, InvenItemCell> itemGridView = null!;
    Node empty = null!;
    UI_Button useAll = null!, forge = null!;

    protected override void Layout(Node root) => root.Add(Page(Texts.Bag, this, parts: [
        pages = Tabs(Place.Top(64, down: 4, side: 8), ChangePage, Texts.Things, Texts.Equipment)
            .Marked(eIssueMarkMenuType.Inventory),
        Panel(Place.Fill(8, 66, 8, 100),
            itemGridView = Grid<ItemData, InvenItemCell>(Place.Fill(8, 4, 8, 4), 5, new(124, 124)).WithSlots(6),
            empty = Nothing(Texts.EmptyBag)),
        useAll = Button(Texts.OpenAll, Verb.Use, Place.BottomMiddle(0, 12, 360, Style.ButtonHeight), OnClickAllUseItem),
        forge = Button(Texts.Forge, Verb.Forge, Place.BottomMiddle(0, 12, 360, Style.ButtonHeight), OnClickSynthesisUI)]));

    public override void Sample() => Apply(0);

    /// <param name="page">0 for items, 1 for equipment.</param>
    public void Apply(int page)
    {
        // Set before opening, because the refresh in OnReveal reads the selected tab.
        pages.Selected = page;
        Open();
        itemGridView.GoTo(0);
    }

    protected internal override void OnReveal() => RefreshInvenItemList();

    void ChangePage(int page)
    {
        RefreshInvenItemList();
        itemGridView.GoTo(0);
    }

    public void RefreshInvenItemList()
    {
        var ofEquip = pages.Selected == (int)ItemPage.Equip;
        var items = ofEquip ? ItemInvenManager.I.GetEquipItemList() : ItemInvenManager.I.GetItemList();
        itemGridView.Show(items);
        empty.On = items.Count == 0;
        (useAll.Node.On, forge.Node.On) = (!ofEquip, ofEquip);
    }

    void OnClickSynthesisUI()
    {
        GlobalUI.AddSubSceneBack(this);
        GlobalUI.Get<EquipSynthesisUI>().Apply();
    }

    void OnClickAllUseItem() => GlobalUI.Get<ItemAllUsePopup>().Apply(UsePage.Item);
}
