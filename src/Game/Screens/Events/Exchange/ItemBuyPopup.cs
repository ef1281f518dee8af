/*
 * Asks for a yes before a purchase and hands the chosen amount to the caller's action; it buys
 * nothing itself. Apply keeps the ware and the action, fits the popup to them and opens it.
 * Changes of the amount run through ShowPrice, and the button ends in onClickBuy. Layout has to
 * run before Apply, which writes to the controls made there.
 */
namespace Nivra.Game;

/// <summary>Asks before something is bought; of what never runs out also how many.</summary>
public sealed class ItemBuyPopup : baseUI
{
    readonly UI_ItemInfo itemInfo = new();
    UI_Amount amount = null!;
    Node box = null!;
    Label titleText = null!, haveText = null!, aboutText = null!;
    UI_PriceButton useButton = null!;
    TradeShopListRefData? ware;
    Action<int> action = _ => { };

    protected override void Layout(Node root)
    {
        root.Add(Popup(out box, out titleText, 640, 0, Leave,
            itemInfo.At(Place.TopMiddle(0, 0, 112, 112)),
            haveText = Text("", Place.Top(32, down: 112), Style.Small, color: Style.Faint),
            aboutText = Text("", Place.Top(52, down: 146), Style.Small, wrap: true),
            amount = new UI_Amount(_ => ShowPrice()).At(Place.TopMiddle(0, 202, 544, 104)),
            useButton = new UI_PriceButton(Texts.Buy, Verb.Buy, onClickBuy).At(Place.BottomMiddle(0, 0, 320, 96))).Asks());
    }

    public override void Sample() => Apply(TradeShopListTBL.All.First(goods => goods.sale_count == 0), _ => { });

    /// <param name="buyAction">Takes how many.</param>
    public void Apply(TradeShopListRefData goods, Action<int> buyAction)
    {
        (ware, action) = (goods, buyAction);
        titleText.Text = UIUtil.GetItemNameString(goods.sale_item_type, goods.sale_item_id);
        haveText.Text = goods.sale_item_type == REWARD_ITEM_TYPE.NIVRA_COSTUME ? ""
            : Say(Texts.Owned, Rewards.GetItemHave(goods.sale_item_type, goods.sale_item_id));
        // With 1000 held and a price of 300, Most gives 3 by whole division. The range has to be
        // set before ShowPrice reads the amount, or the price would be for what was left from the
        // last ware.
        amount.SetRange(1, Most(goods), 1);
        amount.Node.On = goods.sale_count == 0;
        aboutText.Text = goods.About();
        // Without the row for the amount the box is 88 lower, 438 instead of 526.
        box.Place = amount.Node.On ? Place.At(0, 50, 640, 526) : Place.At(0, 0, 640, 438);
        useButton.Look = goods.cost_item_type == REWARD_ITEM_TYPE.AD ? Verb.WatchAd : Verb.Buy;
        ShowPrice();
        Open();
    }

    /// <summary>As many as the player can pay, where there is no limit.</summary>
    static long Most(TradeShopListRefData goods) =>
        goods.sale_count > 0 || goods.Price <= 0
            ? 1
            : Rewards.GetItemHave(goods.cost_item_type, goods.cost_item_id) / goods.Price;

    void ShowPrice()
    {
        // There is no ware before the first Apply, so a change of the amount until then has
        // nothing to price.
        if (ware == null) return;
        itemInfo.TradeShopSetUp(ware.Goods(amount.Value));
        useButton.SetPrice(ware.Cost(amount.Value));
        useButton.SetButtonNotifyCation(ware.cost_item_type == REWARD_ITEM_TYPE.NONE);
    }

    void onClickBuy()
    {
        // Leave comes before the action, so the purchase starts only after the popup has been told
        // to go.
        Leave();
        action((int)amount.Value);
    }
}
