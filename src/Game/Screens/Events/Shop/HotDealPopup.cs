/*
 * Shows limited offers one by one and sells the one in view. The field deal is the state that the
 * methods share: Apply sets it to the last entry of the list, Turn moves it one place, and
 * OnReveal finds it again in a fresh list and fills the widgets from its product row. Update calls
 * OnReveal once the time of the offer is over, so expiry and turning take the same path. OnClicBuy
 * hands the product to PackageManager and refreshes the popup after the purchase.
 */
namespace Nivra.Game;

/// <summary>Offers that run out, one at a time, the newest first.</summary>
public sealed class HotDealPopup : baseUI, IUpdate
{
    readonly RewardRow rewards = new(5);
    Image thumbnail_Img = null!;
    Label titleText = null!, contentsText = null!, efficiencyText = null!;
    Node efficiencyObj = null!;
    Button leftBtn = null!, rightBtn = null!;
    UI_Button buyButton = null!;
    /// <summary>
    /// Null until Apply finds an offer. Later lists are searched for its nId, as the record itself
    /// may have been replaced.
    /// </summary>
    ShopInfoData? deal;
    /// <summary>
    /// Each Apply replaces it, so a call without an argument drops the callback of the call before.
    /// </summary>
    Action? success;

    /// <summary>
    /// Asks the manager at each read. A method that needs both an index and a count therefore keeps
    /// one list in a local.
    /// </summary>
    static List<ShopInfoData> Deals => PackageManager.I.GetHotDealList();

    /// <summary>
    /// The clock's function reads deal whenever it runs, so it follows a turn to another offer
    /// without being rebuilt.
    /// </summary>
    protected override void Layout(Node root) => root.Add(Popup(out titleText, 640, 712, Leave,
        ShopPopup.Banner(Place.Top(296), out thumbnail_Img, ShopPopup.Prize("items/chest_gold_open"),
            efficiencyObj = ShopPopup.Tag(Place.TopLeft(24, 20, 160, 36), out efficiencyText),
            new TimeLeft(() => deal?.endTimer ?? PlayerData.I.dailyTimer, $"{Say(Texts.CurrentOffer)} :", Align.Left)
                .At(Place.BottomLeft(24, 16, 400, 32))),
        leftBtn = IconButton("buttons/arrow_left", Place.TopLeft(-48, 116, 64, 64), () => Turn(-1)),
        rightBtn = IconButton("buttons/arrow_right", Place.TopRight(-48, 116, 64, 64), () => Turn(1)),
        contentsText = Text("", Place.Top(64, down: 304), wrap: true),
        rewards.At(Place.Top(112, down: 376)),
        buyButton = Button("", Verb.Buy, Place.BottomMiddle(0, 0, 320, 80), OnClicBuy)).Asks());

    public override void Sample() => Apply();

    /// <param name="bought">After each purchase.</param>
    public void Apply(Action? bought = null)
    {
        (deal, success) = (Deals.LastOrDefault(), bought);
        if (deal != null) Open();
    }

    protected internal override void OnReveal()
    {
        var deals = Deals;
        // By its id: midnight brings the same offers as new records.
        var index = Math.Max(0, deals.FindIndex(other => other.nId == deal?.nId));
        // An offer that has gone gives -1, which Max turns into 0, the first in the list. With an
        // empty list that yields null, and the popup leaves.
        deal = deals.ElementAtOrDefault(index);
        if (deal == null || CashShopProductTBL.GetData(CashShopType.Stage_Hot_deal, deal.nId) is not { } product)
        {
            Leave();
            return;
        }
        (leftBtn.Node.On, rightBtn.Node.On) = (index > 0, index < deals.Count - 1);
        thumbnail_Img.Sprite = $"hotdeal_frame_{deal.nId}";
        titleText.Text = StringTBL.GetData(product.nameKey);
        contentsText.Text = StringTBL.GetData(product.infoStringKey);
        efficiencyObj.On = product.efficiencyValue > 0;
        efficiencyText.Text = Say(Texts.Worth, product.efficiencyValue);
        rewards.Show(product.itemInfo);
        buyButton.SetPrice(product);
    }

    /// <summary>When the time is over, the next offer takes its place.</summary>
    public void Update()
    {
        // With no deal the comparison is between null and 0, which is false, so nothing happens.
        if (deal?.endTimer.REMAIN_TIME <= 0) OnReveal();
    }

    void Turn(int way)
    {
        var deals = Deals;
        // From index 2 of 3, one step right asks for 3, gets null and keeps the present offer.
        deal = deals.ElementAtOrDefault(deals.FindIndex(other => other.nId == deal?.nId) + way) ?? deal;
        OnReveal();
    }

    void OnClicBuy()
    {
        if (deal == null || CashShopProductTBL.GetData(CashShopType.Stage_Hot_deal, deal.nId) is not { } product) return;
        PackageManager.I.BuyItem(product, () =>
        {
            // The caller's callback runs before this popup refreshes.
            success?.Invoke();
            Refresh(worked: true);
        });
    }
}
