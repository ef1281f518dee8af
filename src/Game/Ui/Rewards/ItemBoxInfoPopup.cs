namespace Nivra.Game;

/// <summary>The contents of an item box, each with its share of all chances.</summary>
public sealed class ItemBoxInfoPopup : ItemRatePopup
{
    public override void Sample() =>
        Apply(ItemTBL.All.Find(item => item.MainCategory == ITEM_CATEGORY.RANDOM_BOX)?.ReferenceID ?? 0);

    public void Apply(int item)
    {
        var row = ItemTBL.GetData(item);
        var contents = row == null ? [] : ItemBoxTBL.GetItemBoxGroupList(row.CategoryValue);
        var all = contents.Sum(part => (float)part.Ratio);
        var drops = contents.Select(part =>
            new DropItem_Info(part.ItemType, part.ItemID, part.ItemCount) { DropRate = all > 0 ? part.Ratio / all * 100 : 0 });
        Show(row == null ? "" : StringTBL.GetData(row.NameID), [.. drops]);
    }
}
