namespace Nivra.Rules;

/// <summary>The player's items, in the order in which they came. One item may lie in several stacks.</summary>
public sealed class ItemInvenManager : Singleton<ItemInvenManager>
{
    public List<ItemData> Invenlist { get; } = [];

    public override void Init() => Invenlist.Clear();

    public void AddItem(int key, int itemId, long count, bool isNew, int equipCount = 0)
    {
        var item = GetItemByKey(key);
        if (item != null)
            item.StackCount += count;
        else if (ItemTBL.GetData(itemId) != null)
            Invenlist.Add(item = new ItemData(key, itemId, count) { bNewItem = isNew });
        else
            Logger.W($"Item {itemId} has no row and is left out");
        if (item != null && equipCount > 0) item.equipCount = equipCount;
    }

    public void AddItem(DropItem_Info item, bool isNew)
    {
        if (item.eType == REWARD_ITEM_TYPE.ITEM) AddItem(item.nUidx, item.nID, item.nCount, isNew);
    }

    /// <summary>Copies put on (1) or taken off (-1).</summary>
    public void AddEquipItem(int key, int change)
    {
        if (GetItemByKey(key) is { } item) item.equipCount += change;
    }

    public bool DeleteItem(int key) => GetItemByKey(key) is { } item && Invenlist.Remove(item);

    /// <summary>Takes the count that is left, not the one that was used.</summary>
    public void UseItem(int key, long leftCount)
    {
        if (leftCount <= 0) DeleteItem(key);
        else if (GetItemByKey(key) is { } item) item.StackCount = leftCount;
    }

    public ItemData? GetItemByKey(int key)
    {
        foreach (var item in Invenlist)
            if (item.ItemKey == key) return item;
        return null;
    }

    public ItemData? GetItemByID(int itemId) => Invenlist.Find(item => item.ITEM_ID == itemId);

    /// <summary>What shows it asks in each frame: a sum with a lambda would leave garbage.</summary>
    public long GetItemCount(int itemId)
    {
        var count = 0L;
        foreach (var item in Invenlist)
            if (item.ITEM_ID == itemId) count += item.StackCount;
        return count;
    }

    /// <summary>Copies that nobody wears.</summary>
    public long GetEquipItemCount(int itemId) => Invenlist.Sum(item => item.ITEM_ID == itemId ? item.EQUIP_VALUE : 0);

    // Lists for the screens

    public List<ItemData> GetItemList() =>
    [
        .. Invenlist
            .Where(item => item.refData.DisplayNo > 0 && item.refData.MainCategory != ITEM_CATEGORY.Equip)
            .OrderBy(item => item.refData.DisplayNo)
            .ThenBy(item => item.ITEM_ID),
    ];

    IEnumerable<ItemData> Equipment => Invenlist
        .Where(item => item.refData.MainCategory == ITEM_CATEGORY.Equip)
        .OrderByDescending(item => item.equipRefData?.Grade);

    /// <summary>All equipment that nobody wears.</summary>
    public List<ItemData> GetEquipItemList() => [.. Equipment.Where(item => item.refData.DisplayNo > 0 && item.EQUIP_VALUE > 0)];

    /// <summary>Everything for one part, worn or not.</summary>
    public List<ItemData> GetEquipItemList(Equip_Parts part) => [.. Equipment.Where(item => item.equipRefData?.Parts == part)];

    /// <summary>What a heroine of this class could put on.</summary>
    public List<ItemData> GetEquipItemList(Equip_Parts part, CLASS type) => [.. Equipment.Where(item => Fits(item, part, type))];

    static bool Fits(ItemData item, Equip_Parts part, CLASS type) =>
        item.equipRefData?.Fits(part, type) == true && item.EQUIP_VALUE > 0;

    /// <summary>Grade of the best free piece of the inventory for a part, -1 without one.</summary>
    public int BestFreeGrade(Equip_Parts part, CLASS type)
    {
        var best = -1;
        foreach (var item in Invenlist)
            if (item.refData.DisplayNo > 0 && Fits(item, part, type)) best = Math.Max(best, item.equipRefData!.Grade);
        return best;
    }

    public List<ItemData> GetCategoryItemList(ITEM_CATEGORY category) =>
        [.. Invenlist.Where(item => item.refData.MainCategory == category)];

    public bool IsCraftItem() => Invenlist.Exists(item => item.IsComplete);
}
