namespace Nivra.Game;

public static partial class NetManager
{
    public static void IAP_PurchaseList(Action<bool>? done = null) =>
        Send(NETCALL.IAP_PurchaseList, "PurchaseList", [], _ => { }, done);
}
