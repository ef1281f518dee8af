/*
 * Shows one ware of the exchange with its name, its goods, what is left to buy, its discount and
 * its price. Show sets each changing part anew, so a cell can take another ware without keeping
 * anything of the last. The price button only passes the cell's index to the grid; the shop's
 * screen decides what follows.
 */
namespace Nivra.Game;

/// <summary>Something on the shelf, with its price.</summary>
sealed class TradeShopItemCell : Cell<TradeShopListRefData>
{
    readonly Image ground;
    readonly Label titleText, buyText, saleText;
    readonly UI_ItemInfo itemInfo = new();
    readonly UI_PriceButton price;
    readonly Node soldOutObj, saleObj;

    public TradeShopItemCell() => Node.Add(
        ground = Picture("", Place.Fill()),
        titleText = Text("", Place.Top(32, down: 12, side: 12), Style.Small),
        itemInfo.At(Place.TopMiddle(0, 48, 112, 112)),
        buyText = Text("", Place.Top(26, down: 164, side: 12), 18),
        price = new UI_PriceButton("", Verb.Buy, () => Grid.Choose(Index)).At(Place.Bottom(68, up: 12, side: 16)),
        saleObj = ShopPopup.Tag(Place.TopRight(10, 44, 96, 28), out saleText),
        soldOutObj = ShopPopup.SoldOut(Place.BottomMiddle(0, 4, 168, 84)));

    public override void Show(TradeShopListRefData ware)
    {
        // An owned costume counts as sold out too, so the price can be hidden while buyText still
        // tells of pieces left.
        var soldOut = ware.IsSoldOut();
        ground.Sprite = soldOut ? "panels/list_row_disabled" : "panels/list_row";
        titleText.Text = UIUtil.GetItemNameString(ware.sale_item_type, ware.sale_item_id);
        itemInfo.TradeShopSetUp(ware.Goods(1));
        itemInfo.Node.Opacity = soldOut ? .5f : 1;
        // With a limit of 5 and 2 bought, 3 are left; Max keeps the number from falling below 0. A
        // sale_count of 0 means that there is no limit.
        buyText.Text = ware.sale_count > 0 ? Say(Texts.LeftToBuy, Math.Max(0, ware.sale_count - ware.Bought()), ware.sale_count)
            : Say(Texts.KeptForEver);
        (saleObj.On, saleText.Text) = (ware.sale_discount > 0, Say(Texts.LessBy, ware.sale_discount));
        (soldOutObj.On, price.Node.On) = (soldOut, !soldOut);
        price.Look = ware.cost_item_type == REWARD_ITEM_TYPE.AD ? Verb.WatchAd : Verb.Buy;
        price.SetPrice(ware.Cost(1));
        price.SetButtonNotifyCation(ware.cost_item_type == REWARD_ITEM_TYPE.NONE);
    }
}
