namespace Nivra.Game;

/// <summary>What the exchange's screens ask of a ware.</summary>
static class Wares
{
    public static int Bought(this TradeShopListRefData ware) => TradeShopManager.I.GetBuyCount(ware.ReferenceID);

    /// <summary>Nobody needs the same costume twice.</summary>
    public static bool IsSoldOut(this TradeShopListRefData ware) => ware.sale_count > 0 && ware.Bought() >= ware.sale_count
        || ware.sale_item_type == REWARD_ITEM_TYPE.NIVRA_COSTUME && InventoryManager.I.IsSkin(ware.sale_item_id);

    /// <summary>What or whom a thing is for, and who needs no more shards.</summary>
    public static string About(this TradeShopListRefData ware) => ware.sale_item_type switch
    {
        REWARD_ITEM_TYPE.ITEM when ItemTBL.GetData(ware.sale_item_id) is { } item =>
            Say(item.MainCategory == ITEM_CATEGORY.PRESENT ? Texts.AboutPresents : item.DescID),
        REWARD_ITEM_TYPE.CARD or REWARD_ITEM_TYPE.AIDE when Rewards.HasAllStars(ware.sale_item_id) => Say(Texts.HasAllStars),
        REWARD_ITEM_TYPE.NIVRA_COSTUME when SkinTBL.GetData(ware.sale_item_id) is { } costume
            && CharacterTBL.GetData(costume.BaseCharID) is { } wearer => Say(Texts.CostumeOf, Say(wearer.NameIndex)),
        _ => "",
    };

    public static DropItem_Info Goods(this TradeShopListRefData ware, long count) =>
        new(ware.sale_item_type, ware.sale_item_id, ware.sale_item_value * count);

    /// <summary>What so many of it cost, as a button shows it.</summary>
    public static (string Icon, string Amount, bool TooMuch) Cost(this TradeShopListRefData ware, long count) =>
        ware.cost_item_type switch
        {
            REWARD_ITEM_TYPE.NONE => ("", StringTBL.GetData(Texts.Free), false),
            REWARD_ITEM_TYPE.AD => ("", StringTBL.GetData(Texts.WatchAd), false),
            var kind => (
                Icons.Of(kind, ware.cost_item_id),
                $"{ware.Price * count:N0}",
                !Rewards.isItemBuy(kind, ware.cost_item_id, ware.Price * count)),
        };
}
