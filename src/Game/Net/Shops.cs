namespace Nivra.Game;

public static partial class NetManager
{
    public static void IAP_PurchaseList(Action<bool>? done = null) =>
        Send(NETCALL.IAP_PurchaseList, "PurchaseList", [], _ => { }, done);

    /// <summary>The server expects a payment for this product.</summary>
    public static void IAP_PaymentStart(int product, Action<bool> done) =>
        Send(NETCALL.IAP_PaymentStart, "IAP_PaymentStart", [("pProductUID", product)], _ => { }, done);

    /// <summary>The store has been paid: the server checks it and hands over the goods, once for each payment.</summary>
    public static void IAP_PaymentFinish(int product, string payment, string token, Action<bool> done) => Send(
        NETCALL.IAP_PaymentFinish, "IAP_PaymentFinish", [("pProductID", product), ("pPaymentSeq", payment), ("pToken", token)], reply =>
        {
            var info = reply.First("oInfo");
            var (type, id) = ((CashShopType)info.Int("cProductType"), info.Int("cProductID"));
            PackageManager.I.AddPackageList(type, id, type == CashShopType.Monthly ? info.Int("cExpireTimeDay") : 0);
            if (type == CashShopType.Monthly) PlayerData.I.SetAhTime(info.Int("cAR_ElapsedTimeSec"));
            if (type != CashShopType.Mission_Pass) GlobalUI.ShowShortMessage(StringTBL.GetData(113195));
        }, done);
}
