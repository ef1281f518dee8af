/*
 * Shows the player's items in a grid, or a notice when there are none. The page reads the item
 * list in OnReveal and hands it to the grid, whose cells are InvenItem. Each cell draws an item's
 * frame, icon and count, and a press on it opens the item through InvenItemCell.
 */
namespace Nivra.Game;

/// <summary>The player's items at a glance, without the pages and the work of the bag.</summary>
public sealed class Inven_ItemGroupUI : baseUI
{
    public override bool HasMenu => true;

    Grid<ItemData, InvenItem> items = null!;
    Node empty = null!;

    protected override void Layout(Node root) => root.Add(Page(Texts.Things, this, parts: [
        Panel(Place.Fill(16, 8, 16, 8),
            items = Grid<ItemData, InvenItem>(Place.Fill(8, 4, 8, 4), 5, new(0, 156)),
            empty = Nothing(Texts.EmptyBag))]));

    protected override void Created() => GlobalUI.ShowUI(UI_TYPE.TopBarUI);

    protected internal override void OnReveal()
    {
        items.Show(ItemInvenManager.I.GetItemList());
        // Judged by what the grid now holds, so it has to follow Show.
        empty.On = items.Items.Count == 0;
    }
}

/// <summary>An item above its count.</summary>
public sealed class InvenItem : Cell<ItemData>
{
    readonly Image frame, icon;
    readonly Label count;

    /// <summary>
    /// Item is read at the moment of the press, not when the cell is built, so a cell that has been
    /// given another item opens the new one.
    /// </summary>
    public InvenItem() => Node.Add(Pressable(Place.Fill(), () => InvenItemCell.Open(Node, Item),
        Group(Place.TopMiddle(0, 0, 112, 112),
            frame = Picture("", Place.Fill()),
            icon = Picture("", Place.Fill(14, 14, 14, 14), Fit.Contain)),
        count = Strong("", Place.Bottom(36, up: 4))));

    public override void Show(ItemData item)
    {
        (frame.Sprite, icon.Sprite) = (Icons.Frame(item.refData.Grade), Icons.Item(item.ITEM_ID));
        count.Text = Memo.Of("X {0:n0}", item.StackCount);
    }
}
