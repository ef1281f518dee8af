namespace Nivra.Game;

public sealed partial class ShopPopup
{
    const float BannerHeight = 224;

    Grid<ShopInfoData, ShopTabCell> tabs = null!;
    Grid<CashShopProductReferenceData, RubyCell> rubies = null!;
    Grid<CashShopProductReferenceData, PassCell> passes = null!;
    Grid<CashShopProductReferenceData, PackageCell> packages = null!;
    Node regular = null!, festive = null!;
    Tabs period = null!;
    Image picture = null!;
    Label guide = null!;

    protected override void Layout(Node root)
    {
        root.Add(Page(Texts.Shop, Leave, scene: "places/shop", parts: [
            Dusk(1040),
            tabs = new Grid<ShopInfoData, ShopTabCell>(Axes.Horizontal) { CellSize = new(172, 0), Chosen = OnClickTab }.At(Place.Top(72, side: 16)),
            Group(Place.Fill(16, 80, 16, 0),
                rubies = Grid<CashShopProductReferenceData, RubyCell>(Place.Fill(), 2, new(0, 316), 12),
                passes = List<CashShopProductReferenceData, PassCell>(Place.Fill(), 328, 12),
                regular = Group(Place.Top(64),
                    period = Tabs(Place.Left(420), SetRegularPage, Texts.Today, Texts.ThisWeek, Texts.ThisMonth),
                    new TimeLeft(() => Timer, Texts.RestocksIn).At(Place.Fill(left: 428))),
                festive = Banner(Place.Top(BannerHeight), out picture,
                    guide = Count(Place.BottomLeft(28, 52, 400, 32), Style.Body, Align.Left),
                    new TimeLeft(() => Timer, Texts.OnSaleFor, Align.Left).At(Place.BottomLeft(28, 20, 400, 32))),
                packages = List<CashShopProductReferenceData, PackageCell>(Place.Fill(), 184))]));
        rubies.Chosen = passes.Chosen = packages.Chosen = Buy;
    }

    /// <summary>Somebody stands on its right; the left is in shadow, for words.</summary>
    internal static Node Banner(Place at, out Image picture, params ReadOnlySpan<Node> parts) =>
        Glimpse(at, at.Size.Y > BannerHeight ? "masks/header" : "masks/shop", out picture, Picture("masks/side", Place.Fill())).Add(parts);

    /// <summary>Shines on the dark side of a tall banner.</summary>
    internal static Node Prize(string icon) => Group(Place.MiddleLeft(16, 0, 240, 240),
        Shine(Place.Fill(), Style.Gold), Picture(icon, Place.At(0, 0, 112, 112), Fit.Contain));

    /// <summary>A word that speaks for an offer.</summary>
    internal static Node Tag(Place at, out Label text) => Group(at,
        new Box { Color = Style.Gold, Radius = at.Size.Y / 2 }.At(Place.Fill()), text = Text("", Place.Fill(12, 0, 12, 2), 18, color: Style.Dark));
}

sealed class ShopTabCell : TabCell<ShopInfoData>
{
    public override void Show(ShopInfoData page) => Show(page.refData!.nameKey, Products.IsFreeOneLeft(Products.Of(page.refData)));
}
