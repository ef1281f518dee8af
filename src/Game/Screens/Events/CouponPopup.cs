/*
 * Opens the coupon popup by passing Apply on to Open.
 */
namespace Nivra.Game;

public sealed partial class CouponPopup : baseUI
{
    public void Apply() => Open();
}
