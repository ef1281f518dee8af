/*
 * Names the ids under which the shop's wording is looked up.
 */
namespace Nivra.Game;

public static partial class Texts
{
    // What is sold for money
    public const int ThisMonth = 196601, FirstTime = 196602, Parcels = 118003,
        LeftToBuy = 113180, SoldOut = 113182, CurrentOffer = 113183, OnSaleFor = 113370, PlayMoney = 196604;
    /// <summary>
    /// AtOnce and EveryDay must stay consecutive: ShopBuyPopup reaches the second as AtOnce + 1.
    /// </summary>
    public const int Worth = 113470, Days = 100012, BuyThis = 113193,
        EveryDayAPresent = 113346, AtOnce = 113428, EveryDay = 113429;

    // Offers
    public const int ToShop = 113282, ThankYou = 196603, WriteCoupon = 113395, PassIsYours = 865226, BoughtAll = 113414;
}
