namespace Nivra.Game;

/// <summary>Who the player is to the game server, and how he pays: the server expects it, the store takes it, the server hands over the goods.</summary>
public static class ServiceManager
{
    /// <summary>One purchase at a time: the next one waits until this one has ended.</summary>
    static bool buying;

    static Sequence? handover;

    public static IStore Store { get; set; } = new LocalStore();

    public static string GetID() => $"{GameBaseManager.userId}@nivra.local";
    public static string GetKey() => GameBaseManager.userId;

    /// <summary>In the title: whatever was under way has ended with the last session.</summary>
    public static void Init()
    {
        buying = false;
        handover?.Stop();
    }

    public static void Pay(int product, Action paid)
    {
        if (buying) return;
        buying = true;
        NetManager.IAP_PaymentStart(product, expected =>
        {
            if (expected) Store.Buy($"{product}", Bought);
            else buying = false;
        });

        void Bought(Receipt? receipt, int error)
        {
            buying = false;
            if (receipt != null)
            {
                Note(receipt);
                Finish(receipt, product, worked => { if (worked) paid(); });
            }
            else if (error != IStore.Cancelled)
            {
                Logger.W($"Purchase failed. error is {error}");
                GlobalUI.ShowOKPupUp(string.Format(StringTBL.GetData(Texts.PurchaseFailed), error));
            }
        }
    }

    static void Finish(Receipt receipt, int product, Action<bool> done) =>
        NetManager.IAP_PaymentFinish(product, receipt.paymentSeq, receipt.purchaseToken, worked =>
        {
            if (worked) Store.Consume(receipt);
            done(worked);
        });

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
                Finish(receipt, product, _ => answered = true);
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
