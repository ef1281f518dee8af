namespace Nivra.Rules;

/// <summary>Rewards and prices of every kind against what the player holds.</summary>
public static class Rewards
{
    /// <summary>How much of it the player has; cards and aides count in pieces.</summary>
    public static long GetItemHave(REWARD_ITEM_TYPE kind, int id) => kind switch
    {
        REWARD_ITEM_TYPE.GOLD => PlayerData.I.Gold,
        REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE => PlayerData.I.Cash,
        REWARD_ITEM_TYPE.CARD => InventoryManager.I.GetCardStackCount(id),
        REWARD_ITEM_TYPE.ITEM => ItemInvenManager.I.GetItemCount(id),
        REWARD_ITEM_TYPE.USER_EXP => PlayerData.I.Exp,
        REWARD_ITEM_TYPE.AIDE => AideInventoryManager.I.GetCardStackCount(id),
        _ => 0,
    };

    /// <summary>A heroine or an aide to whom further pieces add nothing.</summary>
    public static bool HasAllStars(int card) =>
        InventoryManager.I.GetCardByIdx(card)?.IS_MAX == true || AideInventoryManager.I.GetCardByIdx(card)?.IS_MAX == true;

    /// <summary>The player can pay the price. Nothing and an advert can always be paid.</summary>
    public static bool isItemBuy(REWARD_ITEM_TYPE kind, int id, long price) => kind switch
    {
        REWARD_ITEM_TYPE.NONE or REWARD_ITEM_TYPE.AD => true,
        REWARD_ITEM_TYPE.MISSION_POINT or REWARD_ITEM_TYPE.NIVRA_COSTUME => false,
        _ => GetItemHave(kind, id) >= price,
    };

    /// <summary>Free pieces of an equipment; one bound to a class counts with those of the other classes.</summary>
    public static long GetEquipItemCount(ItemEquipReferenceData row) => row.EquipClass == CLASS.NONE
        ? ItemInvenManager.I.GetEquipItemCount(row.ReferenceID)
        : ItemEquipTBL.GetRandomItemList(row.Parts, row.Grade)
            .Sum(variant => ItemInvenManager.I.GetEquipItemCount(variant.ReferenceID));

    /// <summary>What a box of this group may hold, each part with its share of all chances.</summary>
    public static List<DropItem_Info> ChancesOf(int boxGroup)
    {
        var parts = ItemBoxTBL.GetItemBoxGroupList(boxGroup);
        var all = parts.Sum(part => (float)part.Ratio);
        return [.. parts.Select(part =>
            new DropItem_Info(part.ItemType, part.ItemID, part.ItemCount) { DropRate = all > 0 ? part.Ratio / all * 100 : 0 })];
    }

    /// <summary>A new list in which equal rewards are one entry, in the order in which players see them.</summary>
    public static List<DropItem_Info> SetDropItemListSort(IEnumerable<DropItem_Info> rewards) =>
    [
        .. rewards
            .GroupBy(reward => (reward.eType, reward.nID))
            .Select(equal =>
            {
                var sum = equal.First().Clone();
                sum.nCount = equal.Sum(reward => reward.nCount);
                return sum;
            })
            .OrderBy(reward => reward.GetSortValue())
            .ThenBy(reward => reward.eType switch
            {
                REWARD_ITEM_TYPE.CARD => -CharacterTBL.GetData(reward.nID)?.BoneStar,
                REWARD_ITEM_TYPE.AIDE => -AideTBL.GetData(reward.nID)?.BoneStar,
                REWARD_ITEM_TYPE.ITEM => ItemTBL.GetData(reward.nID)?.DisplayNo,
                _ => 0,
            }),
    ];
}
