/*
 * Builds the shop's widgets once and holds the small builders that its cells and HotDealPopup
 * share. The bodies of all pages lie in one group on top of each other, and OnReveal switches on
 * those that the chosen page needs. Parcels of the regular and the event page share one grid under
 * different heads. The tab cells mark a page that still has something free.
 */
namespace Nivra.Game;

public sealed partial class ShopPopup
{
    /// <summary>
    /// Also the limit at which Banner changes its mask: the hot deal's 296 gets masks/header, while
    /// the pass's 200 and the event's own 224, which isn't above the limit, get masks/shop.
    /// </summary>
    const float BannerHeight = 224;

    Grid<ShopInfoData, ShopTabCell> tabs = null!;
    Grid<CashShopProductReferenceData, RubyCell> rubies = null!;
    Grid<CashShopProductReferenceData, PassCell> passes = null!;
    Grid<CashShopProductReferenceData, PackageCell> packages = null!;
    /// <summary>
    /// The heads above the packages grid: regular holds the periods and the restock time, festive
    /// is the event's banner.
    /// </summary>
    Node regular = null!, festive = null!;
    /// <summary>
    /// Selected counts from 0 and shopTypeVale from 1, so the week is 1 here and 2 in the product.
    /// </summary>
    Tabs period = null!;
    Image picture = null!;
    Label title = null!, guide = null!, restockTime = null!, saleTime = null!;

    protected override void Layout(Node root)
    {
        root.Add(Page(Texts.Shop, this, scene: "places/shop", parts: [
            Dusk(1040),
            tabs = new Grid<ShopInfoData, ShopTabCell>(Axes.Horizontal) { CellSize = new(172, 0), Chosen = OnClickTab }
                .At(Place.Top(72, side: 16)),
            Group(Place.Fill(16, 80, 16, 0),
                rubies = Grid<CashShopProductReferenceData, RubyCell>(Place.Fill(), 2, new(0, 316), 12),
                passes = List<CashShopProductReferenceData, PassCell>(Place.Fill(), 328, 12),
                regular = Group(Place.Top(64),
                    period = Tabs(Place.Left(456), SetRegularPage, Texts.Today, Texts.ThisWeek, Texts.ThisMonth),
                    restockTime = Count(Place.Fill(left: 464, right: 4), 18, Align.Right)),
                festive = Banner(Place.Top(BannerHeight), out picture,
                    title = Count(Place.TopLeft(28, 20, 400, 48), 36, Align.Left),
                    guide = Count(Place.TopLeft(28, 72, 400, 32), Style.Small, Align.Left),
                    saleTime = Count(Place.BottomLeft(28, 20, 400, 56), Style.Small, Align.Left)),
                packages = List<CashShopProductReferenceData, PackageCell>(Place.Fill(), 184))]));
        // Here Chosen receives a ReferenceID, because the cells pass it to Grid.Choose, whereas
        // OnClickTab treats its number as an index into the tabs.
        rubies.Chosen = passes.Chosen = packages.Chosen = Buy;
    }

    /// <summary>Somebody stands on its right; the left is in shadow, for words.</summary>
    internal static Node Banner(Place at, out Image picture, params ReadOnlySpan<Node> parts) =>
        Glimpse(at, at.Size.Y > BannerHeight ? "masks/header" : "masks/shop", out picture, Picture("masks/side", Place.Fill()))
            .Add(parts);

    /// <summary>Shines on the dark side of a tall banner.</summary>
    internal static Node Prize(string icon) => Group(Place.MiddleLeft(16, 0, 240, 240),
        Shine(Place.Fill(), Style.Gold), Picture(icon, Place.At(0, 0, 112, 112), Fit.Contain));

    /// <summary>A word that speaks for an offer.</summary>
    internal static Node Tag(Place at, out Label text) => Group(at,
        new Box { Color = Colors.Read("f06fab"), Lower = Colors.Read("d3458c"), Radius = at.Size.Y / 2 }.At(Place.Fill()),
        text = Text("", Place.Fill(8, 0, 8, 2), 18).On(Look.Primary));

    /// <summary>A stamp, twice as wide as high.</summary>
    internal static Node SoldOut(Place at)
    {
        var word = Strong(Texts.SoldOut, Place.Fill(24, 16, 24, 18), 26, color: Style.Bad);
        var stamp = Group(at, Picture("marks/sold_out", Place.Fill()), word);
        (word.Node.Rotation, stamp.Touchable) = (9, false);
        // Only the word is tilted, not the picture. The stamp isn't touchable, so it takes no
        // presses from what lies beneath.
        return stamp;
    }
}

sealed class ShopTabCell : TabCell<ShopInfoData>
{
    /// <summary>
    /// Relies on ShopPopup.Pages having dropped shops without refData. On the regular page a free
    /// parcel of any period sets the mark, as Products.Of doesn't narrow by period.
    /// </summary>
    public override void Show(ShopInfoData page) =>
        Show(page.refData!.nameKey, Products.IsFreeOneLeft(Products.Of(page.refData)));
}
