/*
 * Serves the exchange shops: Info lists them, Buy sells from them, Reset has other wares drawn,
 * and IsAnyFree looks for a gift. They start from Open, which picks one table row per shop type by
 * the player's progress, and WaresOf turns that row into wares. A random shop's wares lie in its
 * Stall, which StallOf creates or renews on access, so even a listing can change the player's
 * state. Purchases are kept apart from the stalls, in Exchange.Sales, under FirstId and counted
 * from the date that Since gives.
 */
namespace Nivra.Server;

/// <summary>The exchange shops: things for gold, rubies and tokens.</summary>
static class ExchangeRules
{
    /// <summary>
    /// Start of the period to which both a stall and the purchase counts belong. A shop that never
    /// resets gets the constant default date, so its period never moves; a type other than None and
    /// Daily counts by the week.
    /// </summary>
    static DateTime Since(TradeShopRefData shop) => shop.resetType switch
    {
        ResetType.None => default,
        ResetType.Daily => Day.Today,
        _ => Day.WeekOf(Day.Today),
    };

    /// <summary>Each shop at the stage that the player's progress has opened; those still closed are left out.</summary>
    static IEnumerable<TradeShopRefData> Open(Request request)
    {
        var reached = request.Get<Campaign>().Normal.Reached;
        // TakeWhile stops at the first stage not yet reached, so a group must be in ascending
        // order of open_stage. With stages opening at 0, 50 and 100 and progress at 70, the second
        // row is the one. If even the first is out of reach, LastOrDefault gives null and OfType
        // drops the shop.
        return TradeShopTBL.GetTradeShopList()
            .Select(type => TradeShopTBL.GetGroup(type)!.TakeWhile(stage => reached >= stage.open_stage).LastOrDefault())
            .OfType<TradeShopRefData>();
    }

    /// <summary>
    /// Whatever comes back is also what lies in Stalls, so callers may change it directly, as Reset
    /// does with its count and wares.
    /// </summary>
    static Stall StallOf(Request request, TradeShopRefData shop)
    {
        var stalls = request.Get<Exchange>().Stalls;
        if (!stalls.TryGetValue(shop.shopType, out var stall)) stalls.Add(shop.shopType, stall = New());
        // A stall of an earlier period is replaced before anybody reads it. The shop type goes
        // along as a number because one Later serves the stalls of all shops.
        if (!Day.Holds(stall.Since, Since(shop)))
            stalls[shop.shopType] = stall = request.Get<Exchange>().Later.Turn(
                stall.Since, stall, Since(shop), _ => New(), of: (int)shop.shopType);
        return stall;

        // A new stall starts with no resets, so the free ones are available again with the new
        // wares.
        Stall New() => new() { Since = Since(shop), Wares = Draw(shop) };
    }

    /// <summary>
    /// Draws without putting back, weighted by Ratio_group. A shop with fixed wares gets an empty
    /// list: it has a stall only for its reset count.
    /// </summary>
    static List<int> Draw(TradeShopRefData shop)
    {
        // The spread makes a list of its own, so removing wares below leaves the table's group
        // untouched.
        List<TradeShopListRefData> left = [.. shop.isRandom ? TradeShopListTBL.GetGroup(shop.ReferenceID) ?? [] : []];
        List<int> drawn = [];
        // Ends early when nothing more can be drawn: a shop with room for 6 but only 4 wares in
        // its group shows 4 at most.
        while (drawn.Count < shop.product_count && Rewards.Draw(left, ware => ware.Ratio_group) is { } ware)
        {
            drawn.Add(ware.ReferenceID);
            left.Remove(ware);
        }
        return drawn;
    }

    /// <summary>
    /// A random shop resolves the stored ids, and those without a row in the table are left out. A
    /// fixed shop shows the first rows of its group, so their order decides what is on sale.
    /// </summary>
    static IEnumerable<TradeShopListRefData> WaresOf(Request request, TradeShopRefData shop) => shop.isRandom
        ? StallOf(request, shop).Wares.Select(TradeShopListTBL.GetData).OfType<TradeShopListRefData>()
        : (TradeShopListTBL.GetGroup(shop.ReferenceID) ?? []).Take(shop.product_count);

    /// <summary>A shop that has grown lists its wares again under new ids. Purchases count under the first.</summary>
    static int FirstId(TradeShopListRefData ware) => TradeShopListTBL.All.First(other => other.shopType == ware.shopType
        && (other.sale_item_type, other.sale_item_id, other.sale_item_value, other.cost_item_type, other.cost_item_id)
        == (ware.sale_item_type, ware.sale_item_id, ware.sale_item_value, ware.cost_item_type, ware.cost_item_id)).ReferenceID;

    /// <summary>
    /// Counts only from the start of the shop's current period, so a limit is fresh again when the
    /// period turns, without anything being deleted.
    /// </summary>
    static int Bought(Request request, TradeShopRefData shop, TradeShopListRefData ware) =>
        request.Get<Exchange>().Sales.Count(FirstId(ware), Since(shop));

    public static void Info(Request request, Reply reply)
    {
        var resets = Open(request).ToDictionary(shop => shop.shopType, shop => StallOf(request, shop).Resets);
        // Goes through all shop types, not just the open ones; a closed shop is reported with 0
        // resets.
        reply.Rows("oInfo", TradeShopTBL.GetTradeShopList(), type =>
            [("cShopType", type), ("cResetCount", resets.GetValueOrDefault(type))]);
        Wares(request, reply);
    }

    /// <summary>What the changing shops sell now, and what was bought since each shop was renewed.</summary>
    static void Wares(Request request, Reply reply)
    {
        // Made into an array because both lists below go through it, and counting the purchases
        // once is enough.
        var offers = Open(request).SelectMany(shop => WaresOf(request, shop),
            (shop, ware) => (Shop: shop, Ware: ware.ReferenceID, Bought: Bought(request, shop, ware))).ToArray();
        reply.Rows("oProductInfo", offers.Where(offer => offer.Shop.isRandom), offer =>
            [("cShopType", offer.Shop.shopType), ("cProductID", offer.Ware)]);
        // Includes the fixed shops too. The count sent stops at 255, so 300 purchases are shown as
        // 255, while Sales keeps the real number.
        reply.Rows("oBuyInfo", offers.Where(offer => offer.Bought > 0), offer =>
            [("cProductID", offer.Ware), ("cBuyCount", Math.Min(offer.Bought, byte.MaxValue))]);
    }

    /// <summary>Something waits that costs nothing.</summary>
    public static bool IsAnyFree(Request request) => Open(request).Any(shop => WaresOf(request, shop).Any(ware =>
        ware.cost_item_type == REWARD_ITEM_TYPE.NONE && Bought(request, shop, ware) < ware.sale_count));

    public static void Buy(Request request, Reply reply)
    {
        var (id, count) = (request.Int("pProductID"), request.Count("pProductBuyCount", int.MaxValue));
        // Looks only among what open shops offer at this moment, so an id from an earlier draw or
        // a closed stage is refused although the table knows it.
        var shop = Open(request).FirstOrDefault(shop => WaresOf(request, shop).Any(ware => ware.ReferenceID == id))
            ?? throw new Refusal(notexists_product);
        var ware = TradeShopListTBL.GetData(id)!;
        // A sale_count of 0 means no limit, but then a ware without a price goes only one at a
        // time. Otherwise the count must fit into what is left: with a limit of 5 and 3 bought, 2
        // are allowed and 3 are refused.
        Unless(ware.sale_count == 0 ? count == 1 || ware.Price > 0 : count <= ware.sale_count - Bought(request, shop, ware),
            Error_Buy_Limit);
        if (ware.sale_item_type == REWARD_ITEM_TYPE.NIVRA_COSTUME)
            Unless(!request.Get<Cards>().Skins.Contains(ware.sale_item_id), Error_Buy_Limit);

        // Multiplied as long, since 50,000 pieces at 50,000 each would already exceed an int.
        // Payment comes before the purchase is counted and the goods are given.
        var (key, cost) = Pay(request, ware, (long)ware.Price * count);
        var bought = request.Get<Exchange>().Sales.Add(FirstId(ware), count, Since(shop));
        var goods = new DropItem_Info(ware.sale_item_type, ware.sale_item_id, (long)ware.sale_item_value * count);
        var place = request.Give(goods);
        request.Did(MISSION_TYPE.Shop_Buy, count);
        reply.Row("oInfo", ("cProductID", id), ("cBuyCount", bought),
            ("cBuyItemType", goods.eType), ("cBuyItemKey", place), ("cBuyItemID", goods.nID), ("cBuyItemCount", goods.nCount),
            ("cCostItemType", ware.cost_item_type), ("cCostItemKey", key), ("cCostItemCount", cost));
    }

    /// <summary>Returns the key of what was spent and how much is left of it; of a heroine's pieces how many went.</summary>
    static (int Key, long Count) Pay(Request request, TradeShopListRefData ware, long price)
    {
        var profile = request.Get<Profile>();
        switch (ware.cost_item_type)
        {
            case REWARD_ITEM_TYPE.NONE: return (0, 0);
            case REWARD_ITEM_TYPE.AD:
                request.Did(MISSION_TYPE.AD_Play);
                return (0, 0);
            case REWARD_ITEM_TYPE.GOLD:
                profile.Pay(price);
                return (0, profile.Gold);
            case REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE:
                // Must come before the cast, which would turn a price beyond the int range into a
                // different, perhaps negative one.
                Unless(price <= int.MaxValue, NotRuby);
                profile.PayRuby((int)price);
                return (0, profile.Ruby);
            case REWARD_ITEM_TYPE.ITEM: return (Key.Of(ware.cost_item_id), request.Get<Bag>().Take(ware.cost_item_id, price));
            case REWARD_ITEM_TYPE.CARD:
                var heroine = request.Get<Cards>().Heroines.GetValueOrDefault(ware.cost_item_id);
                // For a heroine the player doesn't have, the comparison with null is false, so she
                // is refused just like one with too few pieces.
                Unless(heroine?.Pieces >= price, NotEnough_Material);
                heroine!.Pieces -= (int)price;
                return (Key.Of(ware.cost_item_id), price);
            default: throw new Refusal(DBError);
        }
    }

    /// <summary>Other wares, which can all be bought anew: first free, then for rubies.</summary>
    public static void Reset(Request request, Reply reply)
    {
        var type = (TradeShopType)request.Byte("pShopType");
        var shop = Open(request).FirstOrDefault(shop => shop.shopType == type) ?? throw new Refusal(Not_Exists_ClearStage);
        Unless(shop.isRandom, DBError);
        var (stall, profile) = (StallOf(request, shop), request.Get<Profile>());
        // Extra resets raise both the limit and the free share, so they cost nothing. With 5
        // resets, 1 of them free, and 2 extra, there are 7 in all: the first 3 free, the other 4
        // for rubies.
        var more = type == TradeShopType.RandomShop ? request.Monthly(MonthlyType.TradeShop_Random_Reset) : 0;
        Unless(stall.Resets < shop.reset_Count + more, Not_Enough_Count);
        if (stall.Resets >= shop.reset_FreeCount + more) profile.PayRuby(shop.reset_Cost);
        stall.Resets++;
        // Has to happen while the stall still holds the old wares. After the draw their counts
        // would stay behind, and a ware that came back would still be partly or wholly sold out.
        foreach (var ware in WaresOf(request, shop)) request.Get<Exchange>().Sales.Products.Remove(FirstId(ware));
        stall.Wares = Draw(shop);
        reply.Row("oInfo", ("cRuby", profile.Ruby), ("cShopType", type), ("cResetCount", stall.Resets));
        Wares(request, reply);
    }
}
