namespace Nivra.Server;

/// <summary>Monthly passes: what they grant while they last, and their gift of each day.</summary>
static class PassRules
{
    /// <summary>What the player's monthly passes grant of one kind, all together.</summary>
    public static int Monthly(this Request request, MonthlyType type) => MonthlyPass.Sum(
        request.Get<Purchases>().Passes.Where(pass => pass.Value.Until > Day.Now).Select(pass => pass.Key), type);

    public static int DaysLeft(Purchases purchases, int product) =>
        purchases.Passes.TryGetValue(product, out var pass) ? Math.Max(0, (pass.Until - Day.Today).Days) : 0;

    public static void Renew(Request request, CashShopProductReferenceData product)
    {
        // Until now the minutes gather at what the old passes grant.
        request.Gather();
        var passes = request.Get<Purchases>().Passes;
        if (passes.TryGetValue(product.ReferenceID, out var pass) && pass.Until > Day.Today)
            pass.Until = pass.Until.AddDays(MonthlyPass.Days);
        else passes[product.ReferenceID] = new() { Until = Day.Today.AddDays(MonthlyPass.Days), NextGift = Day.Today };
        request.Get<Mailbox>().Send(Letter.Purchase, product.itemInfo[0]);
    }

    /// <summary>The mailbox with the gifts of all days up to today: paid for is paid for, also on days without a login.</summary>
    public static List<Mail> Letters(this Request request)
    {
        var (passes, mailbox) = (request.Get<Purchases>().Passes, request.Get<Mailbox>());
        foreach (var (id, pass) in passes)
        {
            var end = pass.Until <= Day.Today ? pass.Until : Day.Today.AddDays(1);
            if ((end - pass.NextGift).Days is > 0 and var days
                && CashShopProductTBL.GetData(CashShopType.Monthly, id) is { } product)
            {
                mailbox.Send(Letter.Pass,
                    product.itemInfo.Skip(1).Select(gift => new DropItem_Info(gift.eType, gift.nID, gift.nCount * days)));
                pass.NextGift = end;
            }
        }
        EventRules.MailPrizes(request);
        return mailbox.Open;
    }
}
