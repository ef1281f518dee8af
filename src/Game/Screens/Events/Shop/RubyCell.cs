/*
 * Draws one ruby offer in the shop's grid. Show reads two things out of shopTypeVale: an even
 * number marks the first purchase with its bonus, and the number divided by ten picks the picture.
 * The cell has no sold out state, as ShopPopup puts the second product of a pair in its place once
 * the first is bought.
 */
namespace Nivra.Game;

/// <summary>Rubies; the first time twice as many.</summary>
sealed class RubyCell : Cell<CashShopProductReferenceData>
{
    readonly Label titleText, countText, bonusCountText;
    readonly Image productImg;
    readonly Node firstObj, shine;
    readonly UI_Button buyButton;

    public RubyCell()
    {
        Node.Add(Picture("panels/list_row", Place.Fill()),
            shine = Shine(Place.TopMiddle(0, -8, 200, 200), Style.Gold),
            productImg = Picture("", Place.TopMiddle(0, 12, 240, 150), Fit.Contain),
            titleText = Text("", Place.Top(32, down: 160, side: 20), Style.Small),
            Row(Place.Top(40, down: 190), gap: 12, parts: [
                countText = Count(Place.At(0, 0, 0, 40), Style.Large, Align.Middle),
                bonusCountText = Text("", Place.At(0, 0, 0, 40), Style.Small, color: Style.Gold)]),
            buyButton = Button("", Verb.Buy, Place.Bottom(68, up: 12, side: 24), () => Grid.Choose(Item.ReferenceID)),
            firstObj = ShopPopup.Tag(Place.TopLeft(10, 10, 112, 30), out var first));
        first.Text = StringTBL.GetData(Texts.FirstTime);
        shine.Touchable = countText.Shrink = bonusCountText.Shrink = false;
        // Both labels are laid out with a width of 0, so they take their width from their text.
        countText.FitWidth = bonusCountText.FitWidth = true;
    }

    public override void Show(CashShopProductReferenceData product)
    {
        firstObj.On = shine.On = bonusCountText.Node.On = product.shopTypeVale % 2 == 0;
        titleText.Text = StringTBL.GetData(product.nameKey);
        // Whole division: 30 and 31 both give rubyicon03, but only 30, being even, shows the
        // bonus.
        productImg.Sprite = Memo.Of("rubyicon{0:D2}", product.shopTypeVale / 10);
        countText.Text = $"{product.itemInfo.Sum(item => item.nCount):N0}";
        // Both entries are read even when the label is hidden, so itemInfo needs at least two
        // here.
        bonusCountText.Text = $"{product.itemInfo[0].nCount:N0} + {product.itemInfo[1].nCount:N0}";
        buyButton.SetPrice(product);
    }
}
