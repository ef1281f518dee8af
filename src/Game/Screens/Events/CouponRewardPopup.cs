/*
 * Opens the coupon reward popup by passing Apply on to Open.
 */
namespace Nivra.Game;

public sealed partial class CouponRewardPopup : baseUI
{
    public void Apply() => Open();
}
