/*
 * Lists the cash shop, checks what may be bought, and hands over goods. Paid products pass through
 * StartPayment, which only checks, and then FinishPayment, which notes the payment and calls
 * Deliver; free ones are checked and granted in one call by TakeFree. Limits rest on the player's
 * sales, counted from the moment that Since gives for the product, where the default date means
 * that the count is never renewed. Monthly passes stay out of the sales and are limited by the
 * days they have left. Hot deals must first be opened, which notes when they end.
 */
namespace Nivra.Server;

/// <summary>
/// The cash shop. What was paid for comes by letter, so that nothing is lost when the game is closed meanwhile.
/// </summary>
static class ShopRules
{
    static bool IsOpen(CashShopReferenceData shop) => Period.Of(shop).IsOpen;

    /// <summary>Since when purchases of a product count towards its limit.</summary>
    static DateTime Since(CashShopProductReferenceData product) => (product.type, product.shopTypeVale) switch
    {
        (CashShopType.Regular_Package, 1) => Day.Today,
        (CashShopType.Regular_Package, 2) => Day.WeekOf(Day.Today),
        (CashShopType.Regular_Package, _) => Day.Today.AddDays(1 - Day.Today.Day),
        // Nobody wants the same costume again with the next festival.
        (CashShopType.Event_Package, var id) when CashShopTBL.GetData(id) is { } shop
            && !product.itemInfo.Any(item => item.eType == REWARD_ITEM_TYPE.NIVRA_COSTUME) => Period.Of(shop).Start,
        _ => default,
    };

    public static void List(Request request, Reply reply)
    {
        var purchases = request.Get<Purchases>();
        reply.Set("oHasPaid", HasPaid(request)).Rows("oShopInfo", CashShopTBL.GetAllData().Where(IsOpen), shop =>
            [("cUID", shop.ReferenceID), ("cExpireTimeSec", Period.Of(shop).SecondsLeft)]);
        // A row for each purchase: the client counts them.
        var passes = purchases.Passes.Where(pass => pass.Value.Until > Day.Now)
            .Select(pass => Row(purchases, CashShopType.Monthly, pass.Key));
        // A product bought three times in its running period gives three equal rows, and one whose
        // period has passed gives none, as its count starts again at 0. Products that the table no
        // longer knows are dropped by OfType.
        var others = purchases.Sales.Products.Keys.Select(CashShopProductTBL.GetData).OfType<CashShopProductReferenceData>()
            .SelectMany(product => Enumerable.Repeat(
                Row(purchases, product.type, product.ReferenceID), purchases.Sales.Count(product.ReferenceID, Since(product))));
        reply.Rows("oProductInfo", passes.Concat(others));
        reply.Rows("oHotDealProductInfo", purchases.HotDeals.Where(deal => deal.Value > Day.Now), deal =>
            [("cProductID", deal.Key), ("cRemainTimeSec", Day.SecondsUntil(deal.Value))]);
    }

    /// <summary>
    /// Deliver adds the cost of each paid product to this deed, so it tells of any earlier payment,
    /// however long ago.
    /// </summary>
    static bool HasPaid(Request request) => request.Get<Deeds>().Count(MISSION_TYPE.CASH_RECHARGE_POINT, Span.Ever) > 0;

    static (string, object)[] Row(Purchases purchases, CashShopType type, int product) => type == CashShopType.Monthly
        ? [("cProductType", type), ("cProductID", product), ("cExpireTimeDay", PassRules.DaysLeft(purchases, product))]
        : [("cProductType", type), ("cProductID", product)];

    /// <summary>Something on offer that the player may still buy.</summary>
    static CashShopProductReferenceData Product(Request request, string key, bool isPaid)
    {
        var purchases = request.Get<Purchases>();
        var product = CashShopProductTBL.GetData(request.Int(key));
        // The comparison reads from left to right: whether the product costs cash must equal
        // isPaid. A paid product can't be taken through the free call, nor a free or advert one
        // through the paid calls.
        Unless(product != null && product.buyType == CashShopBuyType.Cash == isPaid, notexists_product);
        // A hot deal that was never opened yields the default date, which lies in the past, and is
        // refused like one that has ended.
        Unless(product!.type switch
        {
            CashShopType.Event_Package => CashShopTBL.GetData(product.shopTypeVale) is { } shop && IsOpen(shop),
            CashShopType.Stage_Hot_deal => purchases.HotDeals.GetValueOrDefault(product.ReferenceID) > Day.Now,
            _ => true,
        }, notexists_product);
        // With a buyCount of 2, a count of 1 still passes and a count of 2 is refused.
        Unless(product.type == CashShopType.Monthly
            ? MonthlyPass.CanRenew(PassRules.DaysLeft(purchases, product.ReferenceID))
            : purchases.Sales.Count(product.ReferenceID, Since(product)) < product.buyCount, Error_Buy_Limit);
        return product;
    }

    /// <summary>
    /// Nothing is noted or reserved here, and no row is written: the call only refuses what can't
    /// be bought.
    /// </summary>
    public static void StartPayment(Request request, Reply reply) => Product(request, "pProductUID", isPaid: true);

    /// <summary>Whoever has paid gets his goods, also when the limit was reached or the offer ended meanwhile.</summary>
    public static void FinishPayment(Request request, Reply reply)
    {
        var payment = request.Text("pPaymentSeq");
        Unless(payment != "" && request.Text("pToken") != "", packagePaymentIDWrong);
        // Add is false for a payment already in the set, so repeating the call with the same one
        // brings no second delivery.
        Unless(request.Get<Purchases>().Payments.Add(payment), finished_purchase);
        Deliver(request, reply, CashShopProductTBL.GetData(request.Int("pProductID")));
    }

    /// <summary>No store was asked, so there is no receipt, and the limits hold.</summary>
    public static void FinishDeveloperPayment(Request request, Reply reply) =>
        Deliver(request, reply, Product(request, "pProductID", isPaid: true));

    static void Deliver(Request request, Reply reply, CashShopProductReferenceData? product)
    {
        // An unknown product fails here too, since null is not Cash; the lines below rely on it.
        Unless(product?.buyType == CashShopBuyType.Cash, notexists_product);
        var purchases = request.Get<Purchases>();
        // This must be asked before the points are added below, or the day would never count as
        // new. Two purchases on one day note the date once, but the points of both.
        if (request.Get<Deeds>().Count(MISSION_TYPE.CASH_RECHARGE_POINT, Span.Day) == 0)
            request.Did(MISSION_TYPE.CASH_RECHARGE_DATE);
        request.Did(MISSION_TYPE.CASH_RECHARGE_POINT, product!.buyCost);
        // A pass is only renewed, so it never shows up among the sales that List repeats.
        if (product.type == CashShopType.Monthly) PassRules.Renew(request, product);
        else
        {
            purchases.Sales.Add(product.ReferenceID, 1, Since(product));
            request.Get<Mailbox>().Send(Letter.Purchase, product.itemInfo);
        }
        // Built after the renewal, so that the days left are read from the pass as it stands now.
        reply.Row("oInfo",
            [.. Row(purchases, product.type, product.ReferenceID), ("cAR_ElapsedTimeSec", request.Get<Idle>().Seconds)]);
    }

    /// <summary>Given away, or for an advert.</summary>
    public static void TakeFree(Request request, Reply reply)
    {
        var product = Product(request, "pProductID", isPaid: false);
        // The gift for a first purchase is free, yet stays refused until something was paid for.
        Unless(product.ReferenceID != CashShopProductTBL.FirstBuyGift || HasPaid(request), NotEnough_MissionCount);
        // The sale is what the limit counts next time. The goods go straight into the account, not
        // by letter, and the reply carries their rows.
        request.Get<Purchases>().Sales.Add(product.ReferenceID, 1, Since(product));
        if (product.buyType == CashShopBuyType.AD) request.Did(MISSION_TYPE.AD_Play);
        reply.Row("oInfo", ("cProductType", product.type), ("cProductID", product.ReferenceID));
        reply.Rows("oRewardInfo", request.Grant(product.itemInfo));
    }

    /// <summary>After the first clear of some stages an offer stands for a day. Nobody reads a refusal.</summary>
    public static void OpenHotDeal(Request request, Reply reply)
    {
        var product = CashShopProductTBL.GetData(CashShopType.Stage_Hot_deal, request.Int("pProductID"));
        // For a hot deal shopTypeVale is the stage that must have been cleared. The order matters:
        // TryAdd comes last, so that a deal is noted only when the rest holds. Its entry stays
        // after the time is up, which is why a second try for the same product is refused.
        Unless(product != null && request.Get<Campaign>().Normal.Stars.ContainsKey(product.shopTypeVale)
            && request.Get<Purchases>().HotDeals.TryAdd(
                product.ReferenceID, Day.Now.AddSeconds(DefaultDataTBL.GetData(DefaultData.hotdeal_time_limit))),
            Already_PromotionReward);
        reply.Row("oInfo", ("cProductID", product!.ReferenceID),
            ("cRemainTimeSec", DefaultDataTBL.GetData(DefaultData.hotdeal_time_limit)));
    }
}
