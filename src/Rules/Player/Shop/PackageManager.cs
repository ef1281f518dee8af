namespace Nivra.Rules;

/// <summary>A shop tab or a hot deal that is open for a while.</summary>
public sealed class ShopInfoData(int id)
{
    /// <summary>Of a tab its id, of a hot deal the product's.</summary>
    public int nId { get; } = id;
    public CustomTimer endTimer { get; } = new();

    /// <summary>Only tabs have one.</summary>
    public CashShopReferenceData? refData { get; init; }
}

/// <summary>One purchase.</summary>
public sealed record ShopProductData(CashShopType pType, int nUID, int remainDay);

/// <summary>The cash shop as it stands for the player: open tabs, purchases, monthly passes and hot deals.</summary>
public sealed class PackageManager : Singleton<PackageManager>
{
    public List<ShopInfoData> shopList { get; } = [];

    /// <summary>One entry for each purchase: a product's purchases are counted by its entries.</summary>
    readonly List<ShopProductData> bought = [];
    readonly List<ShopInfoData> hotDeals = [];

    /// <summary>The player has paid for something at some time; daily packages are soon forgotten.</summary>
    public bool HasEverPaid { get; set; }

    /// <summary>A hot deal came up and has not been shown yet.</summary>
    public bool isHotDealOpen { get; set; }

    public override void Init()
    {
        shopList.Clear();
        bought.Clear();
        hotDeals.Clear();
        isHotDealOpen = HasEverPaid = false;
    }

    public void AddShopList(int id, int seconds) => shopList.Add(Open(new(id) { refData = CashShopTBL.GetData(id) }, seconds));
    public void AddHotDealList(int productId, int seconds) => hotDeals.Add(Open(new(productId), seconds));

    static ShopInfoData Open(ShopInfoData offer, int seconds)
    {
        offer.endTimer.StartTimer(seconds);
        return offer;
    }

    /// <summary>What counts down asks in each frame: a search with a lambda would leave garbage.</summary>
    public ShopInfoData? GetShopData(int id)
    {
        foreach (var shop in shopList)
            if (shop.nId == id) return shop;
        return null;
    }

    public void AddPackageList(CashShopType type, int productId, int remainDay)
    {
        // A monthly pass is renewed, everything else is bought once more.
        if (type == CashShopType.Monthly) bought.RemoveAll(held => held.pType == type && held.nUID == productId);
        bought.Add(new(type, productId, remainDay));
    }

    public List<ShopProductData> GetPackageList(CashShopType type) => bought.FindAll(held => held.pType == type);
    public List<ShopProductData> GetPackageList(CashShopType type, int productId) =>
        bought.FindAll(held => held.pType == type && held.nUID == productId);
    public ShopProductData? GetPackageData(int productId) => bought.Find(held => held.nUID == productId);

    /// <summary>Something was paid for, which the first-purchase benefit asks for.</summary>
    public bool HasPaid() => HasEverPaid || bought.Exists(held =>
        held.pType != CashShopType.First_Buy && CashShopProductTBL.GetData(held.pType, held.nUID)?.buyCost > 0);

    /// <summary>The player owns the pass of an event.</summary>
    public bool HasMissionPass(int eventSubId) =>
        CashShopProductTBL.GetMissionPass(eventSubId) is { } pass
        && GetPackageList(CashShopType.Mission_Pass, pass.ReferenceID).Count > 0;

    /// <summary>Hot deals with time left that were not bought.</summary>
    public List<ShopInfoData> GetHotDealList() => hotDeals.FindAll(deal =>
        deal.endTimer.REMAIN_TIME > 0 && GetPackageList(CashShopType.Stage_Hot_deal, deal.nId).Count == 0);

    /// <summary>What the monthly passes grant of one kind, all together.</summary>
    public int AddMonthlyTypeValue(MonthlyType type) =>
        MonthlyPass.Sum(GetPackageList(CashShopType.Monthly).Select(pass => pass.nUID), type);

    // Buying

    public void BuyItem(CashShopProductReferenceData product, Action? success)
    {
        switch (product.buyType)
        {
            case CashShopBuyType.AD:
                World.Platform.ShowRewardedAd(() => Claim("AD"));
                break;
            case CashShopBuyType.Free:
                Claim("PAY");
                break;
            default:
                World.Screens.ConfirmPurchase(product.ReferenceID, () =>
                    World.Platform.Pay(product.ReferenceID, product.productID, product.buyCost, () => Done("PAY")));
                World.Platform.Note(IntentOf(product));
                break;
        }

        void Claim(string note) => World.Requests.BuyFreeProduct(product.ReferenceID, worked =>
        {
            if (worked) Done(note);
        });

        void Done(string note)
        {
            success?.Invoke();
            World.Platform.Note($"{note}_{product.ReferenceID}");
        }
    }

    /// <summary>Noted when the player looks at the confirmation, whether he buys or not.</summary>
    static string IntentOf(CashShopProductReferenceData product) =>
        (product.type, product.ReferenceID, product.shopTypeVale) switch
        {
            (CashShopType.Event_Package, >= 41001 and <= 41005, _) => "PURCHASE_PAKAGE_LUNCH",
            (CashShopType.Event_Package, >= 43001 and <= 43005, _) => "PURCHASE_PAKAGE_YU",
            (CashShopType.Event_Package, >= 45001 and <= 45005, _) => "PURCHASE_PAKAGE_AIDE",
            (CashShopType.Regular_Package, _, 3) => "PURCHASE_PAKAGE_MONTHLY",
            (CashShopType.Regular_Package, _, 2) => "PURCHASE_PAKAGE_WEEKLY",
            (CashShopType.Regular_Package, _, _) => "PURCHASE_PAKAGE_DAILY",
            (CashShopType.Monthly, _, _) => "PURCHASE_MONTHLY_PAYMENT",
            _ => "PURCHASE_COMMON",
        };
}
