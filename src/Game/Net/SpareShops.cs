/*
 * Sends the shop, package and payment calls and books what the replies bring. Each public method
 * gives Send, Post or Tell a call and its name, and Send and Post also get the values and a
 * handler for the reply. Handlers that end a payment call ServiceManager.DeletePayment before they
 * read anything, then take the balance or tell the player that the goods have arrived, where the
 * call has such a step. A store payment begins with a PaymentStart call, whose payload opens the
 * store; for the ONE store, PaymentFinish_OneStore then reports the purchase data to the server.
 */
namespace Nivra.Game;

/// <summary>What the ONE store tells of a payment.</summary>
public sealed record PurchaseData(string productId, string orderId, string purchaseToken, string packageName);

/// <summary>Packages, and payments that go straight to a store, as other servers sell them.</summary>
public static partial class NetManager
{
    /// <summary>From this kind of product on, a payment ends without a word.</summary>
    const int SilentProducts = 100;

    /// <summary>The one package that doesn't run out.</summary>
    const int LastingPackage = 100;

    /// <summary>
    /// The handler is empty, so the reply changes nothing in the player's data.
    /// </summary>
    public static void SetShop() => Post(NETCALL.SetShop, "GetShop", [("pShopType", 0)], _ => { }, null, overlay: true);

    public static void BuyShop(int product) => Send(NETCALL.BuyShop, "BuyShop", [("pProductID", product)], reply =>
    {
        // Stands before the balance is read, so the payment is dropped even if reading the reply
        // fails.
        ServiceManager.DeletePayment();
        TakeBalance(reply.First("oBuyInfo"));
    });

    /// <summary>
    /// Hands on the row's gold and ruby as they stand; no difference is added or subtracted here.
    /// Gold is read as a long, ruby as an int.
    /// </summary>
    static void TakeBalance(Row row)
    {
        PlayerData.I.SetGold(row.Long("cGold"));
        PlayerData.I.SetRuby(row.Int("cRuby"));
    }

    static void SayArrived() => GlobalUI.ShowOKPupUp(StringTBL.GetData(Texts.PackageArrived));

    // Packages

    public static void GetPackage() =>
        Post(NETCALL.GetPackage, "GetPackage", [("pShopType", 0), User, LinkToken], _ => { }, null, overlay: true);

    public static void GetPackageHistory() => Tell(NETCALL.PackageHistory, "GetPackageHistory");

    public static void BuyPackageList() => Tell(NETCALL.BuyPackageList, "BuyPackageList");

    public static void BuyPackageOnce(int package, int product, string payment) =>
        BuyPackage(NETCALL.BuyPackageOnce, "BuyPackageOnce", package, product, payment);

    public static void BuyPackageDaily(int package, int product, string payment) =>
        BuyPackage(NETCALL.BuyPackageDaily, "BuyPackageDaily", package, product, payment);

    /// <summary>
    /// The common way of the one-time and the daily package, which differ only in call and name.
    /// The product travels as pUid here, while the free package and the daily share send it as
    /// pProductID, so the lists of values can't be swapped.
    /// </summary>
    static void BuyPackage(NETCALL call, string name, int package, int product, string payment) => Send(
        call, name, [("pPackageUID", package), ("pUid", product), ("pPaymentID", payment), LinkToken], reply =>
        {
            ServiceManager.DeletePayment();
            // Takes the rows in order, so with several the last one's balance stands. An empty
            // list leaves the balance alone, and the message still comes.
            reply.Rows("oInfo").ForEach(TakeBalance);
            SayArrived();
        });

    /// <summary>
    /// No payment takes part, so none is deleted. The reply isn't read either: the player gets the
    /// message, but no balance or item is booked here.
    /// </summary>
    public static void BuyPackageOnceFree(int package, int product) => Send(
        NETCALL.BuyPackageOnceFree, "BuyPackageOnceFree", [("pPackageUID", package), ("pProductID", product)], _ => SayArrived());

    /// <summary>
    /// Only the payment is dropped when the reply comes. No balance is taken and no message shown,
    /// so a caller who needs either must get it in another way.
    /// </summary>
    public static void BuyPackageSummon(int package, int product, string payment, int summonType, int slot, int cost) => Send(
        NETCALL.BuyPackageSummon, "BuyPackageSummon",
        [
            ("pPackageUID", package), ("pUid", product), ("pPaymentID", payment),
            ("pSummonType", summonType), ("pSlot", slot), ("pCost", cost), LinkToken,
        ], _ => ServiceManager.DeletePayment());

    /// <summary>The day's share of a package that gives something each day.</summary>
    public static void SetDailyPackageGet(int package, int product) => Send(
        NETCALL.SetDailyPackageGet, "SetDailyPackageGet", [("pPackageUID", package), ("pProductID", product)], reply =>
        {
            // Booked before the message, so a reward that can't be read isn't announced as
            // arrived.
            TakeOne(reply.First("oRewardInfo"), keepsCard: false);
            SayArrived();
        });

    // Payments

    public static void PaymentStart_OneStore(string code, int product, byte type, int package, Action<bool>? done = null) => Send(
        NETCALL.PaymentStart_OneStore, "PaymentStart_OneStore",
        [LinkToken, ("pProductCode", code), ("pPackageUID", package), ("pProductUID", product), ("pProductType", type)],
        OpenTill, done);

    /// <summary>
    /// Sends less than the ONE store's start, without link token, product code or type, and takes
    /// no callback, so the caller isn't told how it ended.
    /// </summary>
    public static void PaymentStart_Google(int package, int product) => Send(
        NETCALL.PaymentStart_GoogleStore, "PaymentStart_GoogleStore", [("pPackageUID", package), ("pProductUID", product)],
        OpenTill);

    /// <summary>
    /// Both stores open from here, and only once the server has answered, because the payload comes
    /// out of its reply.
    /// </summary>
    static void OpenTill(Row reply) => ServiceManager.StartPayment(reply.Text("oPayload"));

    /// <summary>
    /// Joins two sources: product code, order, token and package name come from the store's record,
    /// while price, type, package and product must be passed in by the caller, who has to remember
    /// them from the start of the payment.
    /// </summary>
    public static void PaymentFinish_OneStore(PurchaseData paid, int price, byte type, int package, int product) => Send(
        NETCALL.PaymentFinish_OneStore, "Paymentfinish_OneStore",
        [
            LinkToken, ("pProductCode", paid.productId), ("pOrderID", paid.orderId), ("pPurchaseToken", paid.purchaseToken),
            ("pPackageName", paid.packageName), ("pProductPrice", price), ("pProductType", type),
            ("pPackageUID", package), ("pPackageSubUID", product),
        ], reply =>
        {
            ServiceManager.DeletePayment();
            // The payment is already deleted at this point, so a silent product skips only the
            // balance and the message. Type 99 still gets both, type 100 gets neither.
            if (type >= SilentProducts) return;
            TakeBalance(reply.First("oInfo"));
            SayArrived();
        });

    /// <summary>For developers: a package without paying for it.</summary>
    public static void PaymentEnd_Cheat(int package, int product, string payload, string code) => Send(
        NETCALL.PaymentFinish_Cheat, "PaymentFinish_Cheat",
        [("pPackageUID", package), ("pProductID", product), ("pDevPayload", payload), ("pProductCode", code)], reply =>
        {
            ServiceManager.DeletePayment();
            // A package whose time isn't told hasn't arrived: reading it ends the handler.
            if (package != LastingPackage) _ = reply.Long("oExpireTimeSec");
            SayArrived();
        });
}
