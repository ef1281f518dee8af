namespace Nivra.Game;

/// <summary>What the shop's screens ask of a product.</summary>
static class Products
{
    public static int Bought(this CashShopProductReferenceData product) =>
        PackageManager.I.GetPackageList(product.type, product.ReferenceID).Count;

    /// <summary>A pass is on sale again when enough of its days have gone.</summary>
    public static bool IsSoldOut(this CashShopProductReferenceData product) => product.type == CashShopType.Monthly
        ? PackageManager.I.GetPackageData(product.ReferenceID) is { } held && !MonthlyPass.CanRenew(held.remainDay)
        : product.Bought() >= product.buyCount;

    /// <summary>What its button says.</summary>
    public static string Price(this CashShopProductReferenceData product) => product.buyType switch
    {
        CashShopBuyType.Free => StringTBL.GetData(Texts.Free),
        CashShopBuyType.AD => StringTBL.GetData(Texts.WatchAd),
        _ => product.COST,
    };

    /// <summary>Wherever a price is read, it says at once that nobody has to pay it.</summary>
    public static void SetPrice(this UI_Button button, CashShopProductReferenceData product)
    {
        button.Text = product.Price();
        button.Note = product.buyType == CashShopBuyType.Cash ? StringTBL.GetData(Texts.PlayMoney) : "";
    }

    /// <summary>What a page of the shop sells.</summary>
    public static IEnumerable<CashShopProductReferenceData> Of(CashShopReferenceData page) =>
        CashShopProductTBL.GetTypeListData(page.type)
            .Where(product => page.type != CashShopType.Event_Package || product.shopTypeVale == page.ReferenceID);

    public static bool IsFreeOneLeft(IEnumerable<CashShopProductReferenceData> products) =>
        products.Any(product => product.buyType == CashShopBuyType.Free && !product.IsSoldOut());
}
