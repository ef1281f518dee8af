namespace Nivra.Game;

/// <summary>Rubies; the first time twice as many.</summary>
sealed class RubyCell : Cell<CashShopProductReferenceData>
{
    readonly Label titleText, countText, bonusCountText;
    readonly Image productImg;
    readonly Node firstObj, shine, heap;
    readonly UI_Button buyButton;

    public RubyCell()
    {
        Node.Add(Picture("panels/list_row", Place.Fill()),
            shine = Shine(Place.TopMiddle(0, 8, 200, 200), Style.Gold),
            titleText = Text("", Place.Top(36, down: 12, side: 20)),
            heap = Group(Place.TopMiddle(0, 84, 224, 80),
                Picture("items/ruby_pile", Place.Left(80), Fit.Contain), Picture("items/ruby_pile", Place.Right(80), Fit.Contain)),
            productImg = Picture("", Place.TopMiddle(0, 52, 112, 112), Fit.Contain),
            countText = Count(Place.Top(40, down: 164, side: 16), Style.Large, Align.Middle),
            bonusCountText = Text("", Place.Top(26, down: 202, side: 16), Style.Small, color: Style.Gold),
            buyButton = Button("", Verb.Buy, Place.Bottom(68, up: 12, side: 24), () => Grid.Choose(Item.ReferenceID)),
            firstObj = ShopPopup.Tag(Place.BottomLeft(12, 64, 104, 28), out var first));
        first.Text = StringTBL.GetData(Texts.FirstTime);
        shine.Touchable = false;
    }

    public override void Show(CashShopProductReferenceData product)
    {
        var isFirst = product.shopTypeVale % 2 == 0;
        titleText.Text = StringTBL.GetData(product.nameKey);
        var size = product.shopTypeVale / 10;
        productImg.Sprite = Memo.Of("rubyicon{0:D2}", size);
        (productImg.Node.Scale, heap.On) = (new(Math.Min(1, .6f + size * .14f)), size >= 5);
        countText.Text = $"{product.itemInfo.Sum(item => item.nCount):N0}";
        bonusCountText.Text = product.itemInfo[1].nCount > 0 ? $"{product.itemInfo[0].nCount:N0} + {product.itemInfo[1].nCount:N0}" : "";
        (firstObj.On, shine.On) = (isFirst, isFirst);
        buyButton.Text = product.Price();
    }
}
