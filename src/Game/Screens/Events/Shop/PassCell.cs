/*
 * Draws one monthly pass: its banner, the two gifts, the days still to go and the button. The
 * constructor lays out the widgets, using Gift for both rewards, and Show fills them from the
 * product, the monthly table and the package the player holds. Presses leave through Grid.Choose
 * with the ReferenceID, as in the shop's other cells.
 */
namespace Nivra.Game;

/// <summary>A pass for a month: something at once, something every day, and what else it grants.</summary>
sealed class PassCell : Cell<CashShopProductReferenceData>
{
    readonly Image thumbnail_Img;
    readonly Label titleText, guideText, remainText, efficiencyText;
    readonly UI_ItemInfo buyReward = new(), dailyReward = new();
    readonly UI_Button buyButton;

    public PassCell()
    {
        // Made ahead of the tree because its outline is set before it is handed to Banner.
        guideText = Text("", Place.TopLeft(28, 64, 420, 88), 18, Align.TopLeft, wrap: true);
        (guideText.OutlineWidth, guideText.Outline) = (3, Style.Shade);
        Node.Add(Picture("panels/list_row", Place.Fill()),
            ShopPopup.Banner(Place.Top(200), out thumbnail_Img,
                titleText = Count(Place.TopLeft(28, 18, 420, 44), Style.Large, Align.Left), guideText,
                remainText = Count(Place.BottomLeft(28, 14, 420, 32), Style.Body, Align.Left)),
            Gift(buyReward, Texts.AtOnce, 20), Gift(dailyReward, Texts.EveryDay, 228),
            efficiencyText = Text("", Place.BottomRight(20, 92, 216, 28), Style.Small, color: Style.Gold),
            buyButton = Button("", Verb.Buy, Place.BottomRight(20, 14, 216, 76), () => Grid.Choose(Item.ReferenceID))
                .WhenGrey(Texts.PassIsYours));
        remainText.Color = Style.Good;
    }

    /// <summary>
    /// Each group is 208 wide, so the first at 20 ends where the second begins, at 228.
    /// </summary>
    static Node Gift(UI_ItemInfo item, int when, float left)
    {
        item.Scale = .88f;
        return Group(Place.BottomLeft(left, 12, 208, 104), item.At(Place.MiddleLeft(0, 0, 112, 112)),
            Text(when, Place.Fill(left: 108), Style.Small, Align.Left, Style.Faint));
    }

    /// <summary>
    /// Needs at least two entries in itemInfo: the first is what comes at once, the second what
    /// comes daily. Both are read without a check.
    /// </summary>
    public override void Show(CashShopProductReferenceData pass)
    {
        thumbnail_Img.Sprite = Memo.Of("shop_monthly{0:D2}", pass.shopTypeVale);
        titleText.Text = StringTBL.GetData(pass.infoStringKey);
        guideText.Text = CashShopMonthlyTBL.GetData(pass.shopTypeVale) is { } row ? StringTBL.GetData(row.stringKey) : "";
        // Takes the first package held for this pass; an empty list fails the pattern and leaves
        // the line blank.
        remainText.Text = PackageManager.I.GetPackageList(CashShopType.Monthly, pass.ReferenceID) is [var held, ..]
            ? $"{Say(Texts.StillToGo)} : {Say(Texts.Days, held.remainDay)}" : "";
        efficiencyText.Text = pass.efficiencyValue > 0 ? Kit.Say(Texts.Worth, pass.efficiencyValue) : "";
        buyReward.SetUp(pass.itemInfo[0]);
        dailyReward.SetUp(pass.itemInfo[1]);
        buyButton.SetPrice(pass);
        // Grey while the pass is held and MonthlyPass.CanRenew refuses its remaining days; without
        // a held pass it is active.
        buyButton.SetButtonActive(!pass.IsSoldOut());
    }
}
