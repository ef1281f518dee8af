namespace Nivra.Game;

/// <summary>An item in the bag. A touch explains it, or opens what can be done with it.</summary>
public class InvenItemCell : Cell<ItemData>
{
    readonly UI_ItemInfo item_Info = new();
    readonly Node issueObj;

    public InvenItemCell()
    {
        item_Info.Node.Touchable = false;
        Node.Add(Pressable(Place.Fill(), Open, item_Info.At(Place.Fill()), issueObj = Badge(Place.TopRight(-2, -2, 34, 34))));
    }

    public override void Show(ItemData item)
    {
        item_Info.SetUp(new(REWARD_ITEM_TYPE.ITEM, item.ITEM_ID, item.EQUIP_VALUE));
        issueObj.On = item.refData is { MainCategory: ITEM_CATEGORY.CRAFT, SubCategory: > 0 } row
            && item.StackCount >= row.SubCategory;
    }

    void Open()
    {
        switch (Item.refData.MainCategory)
        {
            case ITEM_CATEGORY.Equip: ItemTips.ShowEquip(Node, Item, held: true); break;
            case ITEM_CATEGORY.PRESENT when Item.ITEM_ID != ItemData.PlainPresent: ItemTips.ShowPresent(Node, Item); break;
            case ITEM_CATEGORY.NORMAL or ITEM_CATEGORY.Event or ITEM_CATEGORY.PRESENT: ItemTips.Show(Node, Item); break;
            case ITEM_CATEGORY.SUBCARD_MAT when Item.refData.SubCategory == 0: ItemTips.Show(Node, Item); break;
            default: GlobalUI.Get<ItemInfoPopup>().Apply(Item); break;
        }
    }
}
