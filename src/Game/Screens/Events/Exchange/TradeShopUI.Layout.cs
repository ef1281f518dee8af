/*
 * Lays out the exchange: the keeper's banner, the tabs, two filters over a grid of wares, and a
 * foot for restocking or the costume parcel. OnReveal decides which of them are on and how much
 * room the grid gets. Choices run back to ChangeTab, Choose and, from the filters, OnReveal.
 * TradeTabItem draws a tab and works out its dot.
 */
namespace Nivra.Game;

public sealed partial class TradeShopUI
{
    readonly Particles resetEffect = new(Bursts.Stars(48, 760, 48));
    Grid<TradeShopType, TradeTabItem> tabs = null!;
    Grid<TradeShopListRefData, TradeShopItemCell> goods = null!;
    /// <summary>
    /// Both take the same strip above the goods; OnReveal turns on one at most, by the chosen shop.
    /// </summary>
    Filter elements = null!, classes = null!;
    Image picture = null!;
    Label speech = null!, resetCount = null!;
    UI_PriceButton reset = null!;
    UI_Button parcel = null!;
    /// <summary>
    /// resetTime reads the timer field anew through its lambda, so it follows when OnReveal
    /// switches between the daily and the weekly timer.
    /// </summary>
    Node resetTime = null!, foot = null!;

    protected override void Layout(Node root)
    {
        root.Add(Page(Texts.ExchangeTitle, this, scene: "places/shop", parts: [
            Dusk(960),
            ShopPopup.Banner(Place.Top(224, side: 16), out picture,
                Group(Place.TopLeft(28, 28, 380, 112),
                    Picture("panels/speech_balloon", Place.Fill()),
                    speech = Text("", Place.Fill(28, 12, 28, 12), Style.Small, color: Style.Dark, wrap: true)),
                resetTime = new TimeLeft(() => timer, $"{Say(Texts.CurrentOffer)} :", Align.Left)
                    .At(Place.BottomLeft(28, 20, 400, 32))),
            // The last tab in view is cut off, which tells that more follow.
            tabs = new Grid<TradeShopType, TradeTabItem>(Axes.Horizontal) { CellSize = new(148, 0), Chosen = ChangeTab }
                .At(Place.Top(68, down: 232, side: 16)),
            Group(Place.Fill(16, 304, 16, 0),
                elements = Filter.Elements(Place.Top(60), _ => OnReveal()),
                classes = Filter.Classes(Place.Top(60), _ => OnReveal()),
                goods = Grid<TradeShopListRefData, TradeShopItemCell>(Place.Fill(), 3, new(0, 276))),
            foot = Group(Place.Bottom(108), Picture("panels/bottom_bar", Place.Fill()),
                reset = new UI_PriceButton(Texts.Restock, Look.Primary, OnClick_Reset).WhenGrey(ExplainReset)
                    .At(Place.BottomMiddle(0, 10, 320, 88)),
                parcel = Button(Texts.GetRibbons, Look.Gold, Place.BottomMiddle(0, 14, 400, 76),
                    () => GlobalUI.Get<ShopPopup>().ShowCostumeParcel())),
            resetEffect.At(Place.Fill())]));
        // The count is a child of the button's node, so it comes and goes with the button.
        reset.Node.Add(resetCount = Count(Place.MiddleRight(-96, 0, 80, 40), Style.Body, Align.Left));
        goods.Chosen = Choose;
        resetEffect.Node.Hide();
    }
}

sealed class TradeTabItem : TabCell<TradeShopType>
{
    public override void Show(TradeShopType shop)
    {
        // Null for a shop that isn't open yet. Its tab still gets a name from BaseData, but no
        // dot.
        var open = TradeShopTBL.OpenData(shop);
        Show(TradeShopTBL.BaseData(shop)!.nameID, open != null && IsFreeOneLeft(shop, open), open != null);
    }

    /// <summary>
    /// A free ware counts only while it isn't sold out, and in a random shop only if it is among
    /// those now in randomList. Otherwise the dot would promise something that the shop doesn't
    /// list.
    /// </summary>
    static bool IsFreeOneLeft(TradeShopType shop, TradeShopRefData open) =>
        TradeShopListTBL.GetFreeItemList(open.ReferenceID) is { } free
        && free.Exists(id => TradeShopListTBL.GetData(id) is { } ware && !ware.IsSoldOut()
            && (!open.isRandom || TradeShopManager.I.randomList.GetValueOrDefault(shop, []).Contains(id)));
}
