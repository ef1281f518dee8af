namespace Nivra.Game;

/// <summary>
/// The shop for money: rubies, monthly passes, parcels that come back every day, week and month, and those of an event.
/// </summary>
public sealed partial class ShopPopup : baseUI, IUpdate
{
    /// <summary>The page that opens when the one asked for isn't there, and the first number that isn't a page.</summary>
    const int Usual = 3, NoPage = 1000;

    /// <summary>The costume shop points at this parcel.</summary>
    const int CostumeParcel = 30205;

    int selectIndex = Usual, shownTime;

    /// <summary>
    /// The parcels as they lie on a page: what is bought stays where the finger is until a page is opened anew.
    /// </summary>
    List<CashShopProductReferenceData> laid = [];
    (int Shop, int Period) laidFor;

    /// <summary>Newest first, without those that have ended.</summary>
    static List<ShopInfoData> Pages => [.. PackageManager.I.shopList
        .Where(shop => shop is { nId: < NoPage, refData: not null, endTimer.REMAIN_TIME: > 0 })
        .Reverse()];

    public override void Sample() => Apply(CashShopType.Event_Package);

    public void Apply(CashShopType page) => Apply(Pages.FindLast(shop => shop.refData!.type == page)?.nId ?? Usual);

    public void Apply(int shopId)
    {
        selectIndex = shopId;
        Open();
        StartPage();
    }

    /// <summary>Where rubies come from that buy a costume's ribbons.</summary>
    public void ShowCostumeParcel()
    {
        GlobalUI.Get<TopbarUI>().GoToShop(CashShopType.Regular_Package);
        period.Selected = 1;
        OnReveal();
        packages.GoTo(packages.Items.ToList().FindIndex(product => product.ReferenceID == CostumeParcel));
    }

    /// <summary>Also after each purchase.</summary>
    protected internal override void OnReveal()
    {
        var pages = Pages;
        if (!pages.Exists(page => page.nId == selectIndex)) selectIndex = Usual;
        if (laidFor != (selectIndex, period.Selected)) (laid, laidFor) = ([], (selectIndex, period.Selected));
        tabs.Show(pages);
        tabs.Selected = pages.FindIndex(page => page.nId == selectIndex);
        if (CashShopTBL.GetData(selectIndex) is not { } page) return;

        rubies.Node.On = page.type == CashShopType.Ruby;
        passes.Node.On = page.type == CashShopType.Monthly;
        regular.On = page.type == CashShopType.Regular_Package;
        festive.On = page.type == CashShopType.Event_Package;
        packages.Node.On = regular.On || festive.On;
        packages.Node.Place = festive.On ? Place.Fill(top: BannerHeight + Style.Gap) : Place.Fill(top: 72);
        var products = Products.Of(page);
        switch (page.type)
        {
            case CashShopType.Ruby:
                // Each place has a first purchase with a bonus, and then the usual one.
                rubies.Show([.. products.Chunk(2).Select(pair => pair[0].IsSoldOut() ? pair[^1] : pair[0])]);
                break;
            case CashShopType.Monthly:
                passes.Show([.. products]);
                break;
            case CashShopType.Regular_Package:
                for (var i = 0; i < 3; i++)
                    period.Mark(i, Products.IsFreeOneLeft(products.Where(product => product.shopTypeVale == i + 1)));
                ShowPackages(products.Where(product => product.shopTypeVale == period.Selected + 1));
                break;
            case CashShopType.Event_Package:
                (picture.Sprite, title.Text, guide.Text) = (page.shop_Img, Say(page.nameKey), Say(page.guideKey));
                ShowPackages(products);
                break;
        }
        ShowTime();
    }

    void ShowTime()
    {
        shownTime = Timer.REMAIN_TIME;
        var left = $"<color=#FFD766>{Say(Texts.TimeLeft, UIUtil.GetTimeMin(Math.Max(0, shownTime)))}</color>";
        restockTime.Text = $"{Say(Texts.CurrentOffer)}\n{left}";
        saleTime.Text = shownTime < TimeLeft.NoEnd ? $"{Say(Texts.OnSaleFor)}\n{left}" : "";
    }

    /// <summary>A page whose time is over goes while it is looked at.</summary>
    public void Update()
    {
        var left = Timer.REMAIN_TIME;
        if (left <= 0 && shownTime > 0) OnReveal();
        else if (left / 60 != shownTime / 60) ShowTime();
    }

    protected override void Init() => laid = [];

    void ShowPackages(IEnumerable<CashShopProductReferenceData> products)
    {
        if (laid.Count == 0) laid = [.. products.OrderBy(product => product.IsSoldOut()).ThenBy(product => product.ReferenceID)];
        packages.Show(laid);
    }

    /// <summary>When the shown parcels come back, or go for good.</summary>
    CustomTimer Timer => CashShopTBL.GetData(selectIndex)?.type == CashShopType.Event_Package
        ? PackageManager.I.GetShopData(selectIndex)?.endTimer ?? PlayerData.I.dailyTimer
        : period.Selected switch { 0 => PlayerData.I.dailyTimer, 1 => PlayerData.I.weeklyTimer, _ => PlayerData.I.monthlyTimer };

    void OnClickTab(int index)
    {
        if (tabs.Items[index].nId == selectIndex) return;
        selectIndex = tabs.Items[index].nId;
        OnReveal();
        StartPage();
    }

    void SetRegularPage(int _)
    {
        OnReveal();
        StartPage();
    }

    void StartPage()
    {
        packages.GoTo(0);
        rubies.GoTo(0);
        passes.GoTo(0);
    }

    void Buy(int product)
    {
        if (CashShopProductTBL.GetData(product) is not { } row || row.IsSoldOut()) return;
        PackageManager.I.BuyItem(row, () => Refresh(worked: true));
    }
}
