/*
 * Draws one bag entry as an item picture with a badge, and sends a touch to the tip or popup that
 * suits its category. Show fills the cell, and Open reads Item at the moment of the touch, so a
 * cell given another item opens that one.
 */
namespace Nivra.Game;

/// <summary>An item in the bag. A touch explains it, or opens what can be done with it.</summary>
public class InvenItemCell : Cell<ItemData>
{
    readonly UI_ItemInfo item_Info = new();
    readonly Node issueObj;

    public InvenItemCell()
    {
        item_Info.Node.Touchable = false;
        Node.Add(Pressable(Place.Fill(), () => Open(Node, Item), item_Info.At(Place.Fill()),
            issueObj = Badge(Place.TopRight(-2, -2, 34, 34))));
    }

    public override void Show(ItemData item)
    {
        item_Info.SetUp(new(REWARD_ITEM_TYPE.ITEM, item.ITEM_ID, item.EQUIP_VALUE));
        issueObj.On = item.IsComplete;
    }

    public static void Open(Node at, ItemData item)
    {
        // Order matters: a PlainPresent fails the guard and drops to the plain tip, while
        // SUBCARD_MAT with a SubCategory reaches the popup.
        switch (item.refData.MainCategory)
        {
            case ITEM_CATEGORY.Equip: ItemTips.ShowEquip(at, item, held: true); break;
            case ITEM_CATEGORY.PRESENT when item.ITEM_ID != ItemData.PlainPresent: ItemTips.ShowPresent(at, item); break;
            case ITEM_CATEGORY.NORMAL or ITEM_CATEGORY.Event or ITEM_CATEGORY.PRESENT: ItemTips.Show(at, item); break;
            case ITEM_CATEGORY.SUBCARD_MAT when item.refData.SubCategory == 0: ItemTips.Show(at, item); break;
            default: GlobalUI.Get<ItemInfoPopup>().Apply(item); break;
        }
    }
}
