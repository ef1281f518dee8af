/*
 * Groups the products by shop id and, once the rows are loaded, collects the ids of the free ones
 * for each shop. Both groupings use trade_shop_id, not shopType, so the lookups need that id.
 */
namespace Nivra.Rules;

/// <summary>What the exchange shops sell.</summary>
public sealed class TradeShopListTBL() : AbstactReferenceContainer<TradeShopListTBL, TradeShopListRefData>(
    row => new(row), group: product => product.trade_shop_id)
{
    Dictionary<int, IReadOnlyList<int>> free = [];

    /// <summary>
    /// Null for a shop without products.
    /// </summary>
    public static IReadOnlyList<TradeShopListRefData>? GetGroup(int shop) => I.Group(shop);

    /// <summary>The ids of what a shop gives away.</summary>
    public static IReadOnlyList<int>? GetFreeItemList(int shop) => GetAllFreeItemList().GetValueOrDefault(shop);

    /// <summary>
    /// Holds only shops that give something away, so GetFreeItemList returns null for the others,
    /// not an empty list.
    /// </summary>
    public static IReadOnlyDictionary<int, IReadOnlyList<int>> GetAllFreeItemList() => I.free;

    /// <summary>
    /// What makes a product free is a cost type of NONE; a price of 0 in another currency doesn't
    /// count.
    /// </summary>
    protected override void Loaded() => free = Rows
        .Where(product => product.cost_item_type == REWARD_ITEM_TYPE.NONE)
        .GroupBy(product => product.trade_shop_id, product => product.ReferenceID)
        .ToDictionary(shop => shop.Key, IReadOnlyList<int> (shop) => shop.ToArray());
}

public sealed class TradeShopListRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly TradeShopType shopType = (TradeShopType)row.Int(1);
    public readonly int trade_shop_id = row.Int(2);
    public readonly REWARD_ITEM_TYPE sale_item_type = (REWARD_ITEM_TYPE)row.Int(3);
    public readonly int sale_item_id = row.Int(4);
    public readonly int sale_item_value = row.Int(5);

    /// <summary>How often it can be bought; 0 without end.</summary>
    public readonly int sale_count = row.Int(6);

    public readonly REWARD_ITEM_TYPE cost_item_type = (REWARD_ITEM_TYPE)row.Int(8);
    public readonly int cost_item_id = row.Int(9);
    public readonly int cost_item_value = row.Int(10);

    /// <summary>Percent off.</summary>
    public readonly int sale_discount = row.Int(11);

    /// <summary>For one, the discount taken off.</summary>
    public int Price => cost_item_value - Whole.Of(sale_discount / 100f * cost_item_value);

    public readonly int Ratio_group = row.Int(12);
}
