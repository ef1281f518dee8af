namespace Nivra.Rules;

/// <summary>A stack of equal items, or (key 0) one that a screen only shows.</summary>
public sealed class ItemData(int key, int itemId, long count)
{
    /// <summary>The present that everybody likes, and so is nobody's favourite.</summary>
    public const int PlainPresent = 120001;

    public ItemReferenceData refData { get; } = ItemTBL.GetData(itemId)!;

    /// <summary>Only equipment has one.</summary>
    public ItemEquipReferenceData? equipRefData { get; } = ItemEquipTBL.GetData(itemId);

    public int ItemKey { get; } = key;
    public long StackCount { get; set; } = count;
    public bool bNewItem { get; set; }

    /// <summary>Copies that heroines wear.</summary>
    public int equipCount { get; set; }

    public int ITEM_ID => refData.ReferenceID;
    public string NAME => StringTBL.GetData(refData.NameID);
    public string DESC => StringTBL.GetData(refData.DescID);

    /// <summary>Pieces that are enough to be put together.</summary>
    public bool IsComplete =>
        refData is { MainCategory: ITEM_CATEGORY.CRAFT, SubCategory: > 0 } && StackCount >= refData.SubCategory;

    /// <summary>Free copies.</summary>
    public long EQUIP_VALUE => StackCount - equipCount;
}
