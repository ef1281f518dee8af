namespace Nivra.Game;

/// <summary>
/// Who the player is to the game server, and how he pays:
/// the server expects it, the store takes it, the server hands over the goods.
/// </summary>
public static class ServiceManager
{
    /// <param name="Paid">What its buyer does once the server has handed over the goods.</param>
    sealed record Order(int Product, Action Paid);

    /// <summary>One purchase at a time: from the question to the server until the till has closed.</summary>
    static Order? order;
    static bool atTheTill;

    static Sequence? handover;

    public static IStore Store { get; set; } = new LocalStore();

    /// <summary>Another server may want another domain. The own one keeps its own, or no account would be found again.</summary>
    public static string GetID() =>
        GetKey() + (NetURL.ServerAddress == "" ? LocalAccounts.Domain : World.Settings.Get("MailDomain", LocalAccounts.Domain));

    public static string GetKey() => GameBaseManager.userId;

    /// <summary>In the title: whatever was under way has ended with the last session.</summary>
    public static void Init()
    {
        DeletePayment();
        handover?.Stop();
    }

    public static void Pay(int product, Action paid)
    {
        if (order != null) return;
        order = new(product, paid);
        NetManager.IAP_PaymentStart(product, _ => { if (!atTheTill) DeletePayment(); });
    }

    public static void DeletePayment() => (order, atTheTill) = (null, false);

    /// <summary>The server expects the payment. A developer gets the goods without a store.</summary>
    /// <param name="devPayload">For stores that hand it back with the receipt; ours doesn't.</param>
    public static void StartPayment(string devPayload)
    {
        if (order is not var (product, paid) || atTheTill) return;
        if (Boot.Developer)
        {
            NetManager.IAP_PaymentEnd_Dev(product, CashShopProductTBL.GetData(product)?.productID ?? "", paid);
            return;
        }
        atTheTill = true;
        Store.Buy($"{product}", (receipt, error) =>
        {
            DeletePayment();
            if (receipt != null)
            {
                Logger.N("Purchase succeeded.");
                Note(receipt);
                NetManager.IAP_PaymentFinish(product, receipt.paymentSeq, receipt.purchaseToken, paid: paid);
            }
            else if (error == IStore.Cancelled) Logger.N("User canceled purchase.");
            else
            {
                var line = $"Purchase failed. error is {error}";
                Logger.W(line);
                NetManager.UserCrashReport(line, "");
                GlobalUI.ShowOKPupUp(Say(Texts.PurchaseFailed, error));
            }
        });
    }

    /// <summary>After each login: what was paid for before the game was cut off.</summary>
    public static void HandOver() => Store.NotConsumed(receipts =>
    {
        foreach (var receipt in receipts) Note(receipt);
        handover = Stage.Persistent.Run(One(receipts));

        static IEnumerable<Wait> One(IReadOnlyList<Receipt> receipts)
        {
            foreach (var receipt in receipts)
            {
                if (!int.TryParse(receipt.gamebaseProductId, out var product))
                {
                    Logger.E($"A receipt for {receipt.gamebaseProductId} means no product");
                    continue;
                }
                var answered = false;
                NetManager.IAP_PaymentFinish(product, receipt.paymentSeq, receipt.purchaseToken, _ => answered = true);
                yield return Wait.Until(() => answered);
            }
        }
    });

    static void Note(Receipt receipt)
    {
        if (int.TryParse(receipt.gamebaseProductId, out var id) && CashShopProductTBL.GetData(id) != null)
            Analytics.Revenue(receipt.gamebaseProductId, receipt.price, receipt.currency);
    }
}
