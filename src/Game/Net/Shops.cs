namespace Nivra.Game;

/// <summary>The cash shop, its free gifts and hot deals, and the exchange shops.</summary>
public static partial class NetManager
{
    public static void IAP_PurchaseList(Action<bool>? done = null) => Send(NETCALL.IAP_PurchaseList, "PurchaseList", [], reply =>
    {
        // Also asked at midnight, when what was bought by the day no longer counts.
        var (shops, bought, deals) = (reply.Rows("oShopInfo"), reply.Rows("oProductInfo"), reply.Rows("oHotDealProductInfo"));
        var shop = PackageManager.I;
        var news = shop.isHotDealOpen;
        shop.Init();
        (shop.isHotDealOpen, shop.HasEverPaid) = (news, reply.Has("oHasPaid") && reply.Flag("oHasPaid"));
        foreach (var row in shops) shop.AddShopList(row.Int("cUID"), row.Int("cExpireTimeSec"));
        foreach (var row in bought) TakePurchase(row);
        foreach (var row in deals) shop.AddHotDealList(row.Int("cProductID"), row.Int("cRemainTimeSec"));
    }, done);

    static CashShopType TakePurchase(Row row)
    {
        var type = (CashShopType)row.Int("cProductType");
        PackageManager.I.AddPackageList(
            type, row.Int("cProductID"), type == CashShopType.Monthly ? row.Int("cExpireTimeDay") : 0);
        return type;
    }

    /// <summary>The server expects a payment for this product.</summary>
    public static void IAP_PaymentStart(int product, Action<bool> done) => Send(
        NETCALL.IAP_PaymentStart, "IAP_PaymentStart", [("pProductUID", product)], _ => ServiceManager.StartPayment(""), done);

    /// <summary>
    /// The store has been paid: the server checks it and sends the goods by letter, once for each payment. The store keeps the
    /// receipt until the server has said so.
    /// </summary>
    /// <param name="paid">The buyer's next step. A receipt from an earlier session has no buyer.</param>
    public static void IAP_PaymentFinish(
        int product, string payment, string token, Action<bool>? done = null, Action? paid = null)
    {
        var take = TakePayment(paid);
        Send(NETCALL.IAP_PaymentFinish, "IAP_PaymentFinish",
            [("pProductID", product), ("pPaymentSeq", payment), ("pToken", token)], reply =>
            {
                ServiceManager.Store.Consume(payment);
                take(reply);
            }, done, refused: code =>
            {
                if (code != Result_Enum.finished_purchase) return false;
                ServiceManager.Store.Consume(payment);
                return paid == null;
            });
    }

    public static void IAP_PaymentEnd_Dev(int product, string productCode, Action paid) => Send(
        NETCALL.IAP_PaymentFinish_Dev, "IAP_PaymentFininsh_Dev", [("pProductID", product), ("pProductCode", productCode)],
        TakePayment(paid));

    /// <summary>The handler for a payment that is sent now. Its buyer hears of it only in this scene.</summary>
    static Action<Row> TakePayment(Action? paid)
    {
        var from = scene;
        return reply =>
        {
            var info = reply.First("oInfo");
            var type = TakePurchase(info);
            MailManager.I.bNew = true;
            if (type == CashShopType.Monthly) PlayerData.I.SetAhTime(info.Int("cAR_ElapsedTimeSec"));
            if (type != CashShopType.Mission_Pass) GlobalUI.ShowShortMessage(StringTBL.GetData(Texts.GoodsInTheMail));
            if (from == scene) paid?.Invoke();
        };
    }

    /// <summary>Something free, or paid by an advert that was watched.</summary>
    public static void BuyFreeProduct(int product, Action<bool>? done = null) => Send(
        NETCALL.Buy_FreeProduct, "BuyFreeProduct", [("pProductID", product)], reply =>
        {
            TakePurchase(reply.First("oInfo"));
            NetReceive.Show(reply.Rewards());
        }, done);

    /// <summary>A stage was cleared for the first time that an offer belongs to.</summary>
    public static void RegistHotDealProduct(int product, Action<bool>? done = null) => Send(
        NETCALL.HotDeal_Product_Regist, "HotDealProductRegist", [("pProductID", product)], reply =>
        {
            var info = reply.First("oInfo");
            PackageManager.I.AddHotDealList(info.Int("cProductID"), info.Int("cRemainTimeSec"));
            PackageManager.I.isHotDealOpen = true;
        }, done);

    // Exchange shops

    /// <summary>Before each visit.</summary>
    public static void TradeShopInfo(Action<bool>? done = null) => Send(NETCALL.TradeshopInfo, "TradeShopInfo", [], reply =>
    {
        foreach (var row in reply.Rows("oInfo"))
            TradeShopManager.I.AddShopResetCount((TradeShopType)row.Byte("cShopType"), row.Byte("cResetCount"));
        TakeWares(reply);
    }, done);

    /// <summary>Everything at once: yesterday's wares and purchases must not stay.</summary>
    static void TakeWares(Row reply)
    {
        var (wares, bought) = (reply.Rows("oProductInfo"), reply.Rows("oBuyInfo"));
        TradeShopManager.I.randomList.Clear();
        TradeShopManager.I.shopBuyList.Clear();
        foreach (var row in wares)
            TradeShopManager.I.AddRandomShopData((TradeShopType)row.Byte("cShopType"), row.Int("cProductID"));
        foreach (var row in bought) TradeShopManager.I.AddBuyList(row.Int("cProductID"), row.Int("cBuyCount"));
    }

    public static void TradeShopBuy(int product, int count, Action<bool>? done = null) => Send(
        NETCALL.TradeShopBuy, "TradeShopBuy", [("pProductID", product), ("pProductBuyCount", count)], reply =>
        {
            var info = reply.First("oInfo");
            TradeShopManager.I.AddBuyList(info.Int("cProductID"), info.Int("cBuyCount"));
            var goods = new DropItem_Info(
                (REWARD_ITEM_TYPE)info.Byte("cBuyItemType"), info.Int("cBuyItemID"), info.Long("cBuyItemCount"))
            {
                nUidx = info.Int("cBuyItemKey"),
            };
            NetReceive.ExcuteReward(goods);
            NetReceive.SetUseItem(new((REWARD_ITEM_TYPE)info.Byte("cCostItemType"), 0, info.Long("cCostItemCount"))
            {
                nUidx = info.Int("cCostItemKey"),
            });
            NetReceive.Show([goods]);
        }, done);

    /// <summary>Other wares in a shop that changes them.</summary>
    public static void TradeShopReset(TradeShopType shop, Action<bool>? done = null) => Send(
        NETCALL.TradeShopReset, "TradeShopReset", [("pShopType", (int)shop)], reply =>
        {
            var info = reply.First("oInfo");
            PlayerData.I.SetRuby(info.Int("cRuby"));
            TradeShopManager.I.AddShopResetCount((TradeShopType)info.Byte("cShopType"), info.Byte("cResetCount"));
            TakeWares(reply);
        }, done);
}
