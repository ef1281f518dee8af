/*
 * Draws one package as a row of the shop's list. The constructor builds the widgets once, and Show
 * writes each value that depends on the product, for the sold out case and for the other, so
 * nothing stays behind from an earlier product. A press on the button goes through Grid.Choose
 * with the product's ReferenceID to the handler that ShopPopup sets on the grid.
 */
namespace Nivra.Game;

/// <summary>Several things together for one price, for an advert, or for nothing.</summary>
sealed class PackageCell : Cell<CashShopProductReferenceData>
{
    readonly Image ground;
    readonly Label titleText, buyCountText, efficiencyText;
    readonly RewardRow itemInfos = new(5, align: 0);
    readonly Node soldOutObj, efficiencyObj;
    readonly UI_Button buyBtn;

    public PackageCell()
    {
        // The button's function reads Item when it is pressed, not when the cell is built.
        Node.Add(ground = Picture("", Place.Fill()),
            titleText = Strong("", Place.TopLeft(24, 14, 420, 34), align: Align.Left),
            buyCountText = Text("", Place.TopLeft(24, 46, 420, 26), 18, Align.Left),
            itemInfos.At(Place.BottomLeft(20, 14, 600, 112)),
            efficiencyObj = ShopPopup.Tag(Place.TopRight(40, 40, 144, 32), out efficiencyText),
            buyBtn = Button("", Verb.Buy, Place.BottomRight(20, 20, 184, 80), () => Grid.Choose(Item.ReferenceID))
                .WhenGrey(Texts.BoughtAll),
            soldOutObj = ShopPopup.SoldOut(Place.BottomLeft(32, 20, 168, 84)));
        itemInfos.Scale = .84f;
    }

    public override void Show(CashShopProductReferenceData product)
    {
        var soldOut = product.IsSoldOut();
        ground.Sprite = soldOut ? "panels/list_row_disabled" : "panels/list_row";
        titleText.Text = StringTBL.GetData(product.nameKey);
        // With a buyCount of 3 and 1 bought it says 2 of 3. Max keeps the number from going below
        // 0 if more are held than buyCount.
        buyCountText.Text = Kit.Say(Texts.LeftToBuy, Math.Max(0, product.buyCount - product.Bought()), product.buyCount);
        itemInfos.Show(product.itemInfo);
        itemInfos.Node.Opacity = soldOut ? .5f : 1;
        efficiencyObj.On = product.efficiencyValue > 0;
        efficiencyText.Text = Kit.Say(Texts.Worth, product.efficiencyValue);
        soldOutObj.On = soldOut;
        buyBtn.SetPrice(product);
        // Has to follow SetPrice, which writes both Text and Note and would put the price back.
        if (soldOut) (buyBtn.Text, buyBtn.Note) = (Say(Texts.SoldOut), "");
        buyBtn.SetButtonActive(!soldOut);
        buyBtn.Look = product.buyType switch
        {
            CashShopBuyType.Free => Verb.Claim,
            CashShopBuyType.AD => Verb.WatchAd,
            _ => Verb.Buy,
        };
        // The same condition as in Products.IsFreeOneLeft, so the mark on the button agrees with
        // the one on the tab.
        buyBtn.SetButtonNotifyCation(product.buyType == CashShopBuyType.Free && !soldOut);
    }
}
