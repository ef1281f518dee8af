/*
 * Redeems coupon codes from a fixed table: Redeem finds the code, checks it against those in the
 * player's Mailbox, notes it there and grants its gifts.
 */
namespace Nivra.Server;

/// <summary>Codes that the makers give away on their pages and in streams.</summary>
static class CouponRules
{
    /// <param name="Kind">Of each kind a player can redeem one.</param>
    sealed record Coupon(string Code, string Kind, DateTime Until, DropItem_Info[] Gifts);

    const int Ticket = 100021;

    static readonly DateTime never = new(2099, 12, 31);

    static readonly Coupon[] all =
    [
        new("STARKEEPER", "welcome", never, [new(REWARD_ITEM_TYPE.RUBY_FREE, 0, 300), new(REWARD_ITEM_TYPE.ITEM, Ticket, 5)]),
        new("OBSERVATORY", "welcome", never, [new(REWARD_ITEM_TYPE.RUBY_FREE, 0, 300), new(REWARD_ITEM_TYPE.GOLD, 0, 50_000)]),
        new("WHERESTHECOOKIE", "cookie", never, [new(REWARD_ITEM_TYPE.RUBY_FREE, 0, 100), new(REWARD_ITEM_TYPE.GOLD, 0, 10_000)]),
        new("FIRSTLIGHT", "opening", new(2025, 12, 31), [new(REWARD_ITEM_TYPE.RUBY_FREE, 0, 500)]),
    ];

    public static void Redeem(Request request, Reply reply)
    {
        var used = request.Get<Mailbox>().Coupons;
        // Codes in the table must be in upper case, or no input would match them.
        var code = request.Text("pCoupon").Trim().ToUpperInvariant();
        var coupon = Array.Find(all, coupon => coupon.Code == code) ?? throw new Refusal(Not_Exists_CouponNo_OR_Expired);
        Unless(!used.Contains(code), Aleady_Used_Coupon);
        Unless(coupon.Until > Day.Now, Expired_Coupon);
        // Only codes are stored, so kinds are looked up in the table: after STARKEEPER,
        // OBSERVATORY is refused. A repeated code must be caught earlier, or it would be reported
        // as a used kind.
        Unless(!Array.Exists(all, other => other.Kind == coupon.Kind && used.Contains(other.Code)), Aleady_Used_CouponType);
        used.Add(code);
        reply.Rows("oRewardInfo", request.Grant(coupon.Gifts));
    }
}
