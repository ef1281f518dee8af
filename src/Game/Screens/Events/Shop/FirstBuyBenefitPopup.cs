/*
 * Shows the present for a first purchase and has one button with two uses. Before a purchase it
 * leads to the shop, and afterwards it claims the present. OnReveal words the button, and
 * OnClickMove asks HasPaid again at the press, so the two conditions must stay alike.
 */
namespace Nivra.Game;

/// <summary>A present for whoever has bought something for the first time.</summary>
public sealed class FirstBuyBenefitPopup : baseUI
{
    readonly RewardRow rewards = new(5);
    UI_Button rewardButton = null!;
    /// <summary>
    /// Set anew by each Apply; null means the way through the top bar.
    /// </summary>
    Action? toShop;

    protected override void Layout(Node root)
    {
        root.Add(Popup(Texts.FirstGift, 640, 704, Leave,
            ShopPopup.Banner(Place.Top(296), out var picture, ShopPopup.Prize("items/gift_box")),
            Text(Texts.ThankYou, Place.Top(64, down: 308), wrap: true),
            rewards.At(Place.Top(112, down: 388)),
            rewardButton = Button("", Verb.Claim, Place.BottomMiddle(0, 0, 320, 80), OnClickMove)
                .Marked(PackageManager.I.HasPaid)).Asks());
        picture.Sprite = "shop_first_gift";
    }

    /// <param name="toShop">The way to the shop from a scene that has none.</param>
    public void Apply(Action? toShop = null)
    {
        this.toShop = toShop;
        Open();
    }

    protected internal override void OnReveal()
    {
        // If the product has no row in the table, the row of rewards stays empty.
        rewards.Show(CashShopProductTBL.GetData(CashShopProductTBL.FirstBuyGift)?.itemInfo ?? []);
        rewardButton.Text = StringTBL.GetData(PackageManager.I.HasPaid() ? Texts.ClaimGift : Texts.ToShop);
    }

    void OnClickMove()
    {
        if (PackageManager.I.HasPaid() && CashShopProductTBL.GetData(CashShopProductTBL.FirstBuyGift) is { } present)
        {
            // The present is claimed like a purchase, and Leave is handed over as the callback
            // instead of being called here.
            PackageManager.I.BuyItem(present, Leave);
            return;
        }
        // The popup closes before the shop is opened, whichever way leads there.
        Leave();
        if (toShop != null) toShop();
        else GlobalUI.Get<TopbarUI>().GoToShop(CashShopType.Event_Package);
    }
}
