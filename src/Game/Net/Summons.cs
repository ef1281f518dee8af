/*
 * Draws heroines and aides from the banners, claims a banner's guest, and keeps the banners with a
 * chosen target up to date. Both public draws go through Summon, which reads the reply, and Draw,
 * which lets one draw out at a time by means of bSendSummon. The reply is booked in order: the
 * banner's count, the payment, the cards, and last the result popup. The kind decides which of the
 * two inventories gets a card.
 */
namespace Nivra.Game;

/// <summary>Somebody drawn from a banner.</summary>
/// <param name="IsFirst">She came whole, and the player hadn't met her.</param>
public sealed record SummonedCard(REWARD_ITEM_TYPE Kind, int Id, int Count, bool IsFirst)
{
    /// <summary>Without a count she is a card of her own, which is never turned into pieces.</summary>
    public bool IsWhole => Count == 0 || Pieces.AreWholeCard(Count);
}

public static partial class NetManager
{
    /// <summary>
    /// Values of the reply's cCostType. With any other value a draw changes neither items nor
    /// rubies here.
    /// </summary>
    const int PaidByTicket = 10, PaidByRuby = 2;

    /// <summary>A draw is on its way: a second tap draws nothing.</summary>
    static bool bSendSummon;

    /// <param name="count">1 or 10.</param>
    /// <param name="forAdvert">Paid by an advert just watched, once a day.</param>
    public static void SummonByEvent(int banner, int count, bool forAdvert, Action<bool>? done = null) =>
        Summon(NETCALL.SummonEvent, "SummonEvent", REWARD_ITEM_TYPE.CARD, banner, count, forAdvert, done);

    public static void AideSummonByEvent(int banner, int count, bool forAdvert, Action<bool>? done = null) =>
        Summon(NETCALL.AideSummonEvent, "AideSummonEvent", REWARD_ITEM_TYPE.AIDE, banner, count, forAdvert, done);

    static void Summon(
        NETCALL call, string name, REWARD_ITEM_TYPE kind, int banner, int count, bool forAdvert, Action<bool>? done) =>
        Draw(call, name, [("pSummonListID", banner), ("pSummonCount", count), ("pAds", forAdvert)], reply =>
        {
            var info = reply.First("oInfo");
            PlayerData.I.UpdateSummonInfo(banner, info.Int("cSummonCount"));
            // Only draws of cards are noted, with the count after this draw: banner 7 at 30
            // summons gives SUMMON_7_30.
            if (kind == REWARD_ITEM_TYPE.CARD) World.Platform.Note($"SUMMON_{banner}_{info.Int("cSummonCount")}");
            // Follows the reply, not forAdvert. It is asked before the cost type, so a draw paid
            // by an advert takes no ticket or ruby, whatever the cost type says.
            if (info.Flag("cAdsSummon"))
            {
                if (kind == REWARD_ITEM_TYPE.CARD) PlayerData.I.isAdNivraSummon = true;
                else PlayerData.I.isAdAideSummon = true;
            }
            else if (info.Byte("cCostType") == PaidByTicket)
                ItemInvenManager.I.UseItem(info.Int("cCostItemUIdx"), info.Long("cLeftCostItemCount"));
            else if (info.Byte("cCostType") == PaidByRuby) PlayerData.I.SetRuby(info.Int("cLeftRuby"));

            // Built as a list at once, because each row also puts its card into the inventory.
            // Left as a lazy query it would add nothing until read, and would add everything again
            // on a second reading.
            List<SummonedCard> cards = [.. reply.Rows("oSummonInfo").Select(row =>
            {
                var (id, pieces) = (row.Int("cCardID"), row.Int("cCardCount"));
                return new SummonedCard(
                    kind, id, pieces, AddCard(kind, row.Int("cUidx"), id, pieces, Pieces.AreWholeCard(pieces)));
            })];
            // After an advert the popup gets 0 in place of the banner, so it isn't told where the
            // cards came from.
            GlobalUI.Get<SummonResultPopup>().Apply(cards, info.Flag("cAdsSummon") ? 0 : banner);
        }, done);

    static void Draw(NETCALL call, string name, (string, object)[] values, Action<Row> reply, Action<bool>? done)
    {
        // A refused draw ends here without calling done, so a caller mustn't lock anything that
        // only done would open again.
        if (bSendSummon) return;
        bSendSummon = true;
        Send(call, name, values, reply, worked =>
        {
            // Cleared before the caller's done runs, so that done may start the next draw; the
            // other way round that draw would be refused. It is cleared whether or not the call
            // worked.
            bSendSummon = false;
            done?.Invoke(worked);
        });
    }

    /// <summary>True for somebody new.</summary>
    static bool AddCard(REWARD_ITEM_TYPE kind, int key, int id, int count, bool isWhole) => kind == REWARD_ITEM_TYPE.CARD
        ? InventoryManager.I.AddNewCard(key, id, count, isWhole)
        : AideInventoryManager.I.AddNewCard(key, id, count, isWhole);

    /// <summary>The banner's guest, after enough summons.</summary>
    public static void SummonPickupReward(int banner, Action<bool>? done = null) => Send(
        NETCALL.PickupSummonReward, "PickupSummonReward", [("pSummonListID", banner)], reply =>
        {
            var info = reply.First("oSummonInfo");
            PlayerData.I.UpdateSummonInfo(banner, info.Int("cSummonCount"));
            // A banner that isn't in the table counts as one of aides.
            var kind = SummonListTBL.GetData(banner) is { OfHeroines: true } ? REWARD_ITEM_TYPE.CARD : REWARD_ITEM_TYPE.AIDE;
            var (key, id, count) = (info.Int("cRewardCardUidx"), info.Int("cRewardCardID"), info.Int("cRewardCardCount"));
            // She is first added whole. If she was new, a second call adds what Pieces.AfterWaking
            // leaves of the count as pieces; if she was known, the first call is the only one.
            if (AddCard(kind, key, id, count, isWhole: true)) AddCard(kind, key, id, Pieces.AfterWaking(count), isWhole: false);
            // Only shown, not granted, since AddCard has already booked her. The count is the
            // reply's full one, not what is left after waking.
            NetReceive.Show([new(kind, id, count) { nUidx = key }]);
        }, done);

    /// <summary>The banners on which the player chooses whom to look for.</summary>
    public static void GetSelectPickupInfo(Action<bool>? done = null) => Send(
        NETCALL.SelectPick_Get, "SelectPickupInfo", [], reply =>
        {
            foreach (var row in reply.Rows("oInfo"))
            {
                // A banner that the player's data doesn't hold is passed over, and the remaining
                // rows are still taken.
                if (PlayerData.I.GetSummonData(row.Int("cSummonID")) is not { } banner) continue;
                (banner.targetId, banner.nStackCount) = (row.Int("cTargetID"), row.Int("cSummonCount"));
                banner.SummonTimer.StartTimer(row.Int("cRemainTimeSec"));
                // The list is emptied and filled again, not replaced, so whoever holds it sees the
                // new choice. A text such as 101|102| gives two ids, and an empty one gives none.
                // A part that isn't a number throws, and the rows after it aren't taken.
                banner.selectCardList.Clear();
                banner.selectCardList.AddRange(
                    row.Text("cCardList").Split('|', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse));
            }
        }, done);

    public static void SetSelectPickup(int banner, int card, Action<bool>? done = null) => Send(
        NETCALL.SelectPick_Set, "SelectPickupSet", [("pSummonID", banner), ("pTargetCardID", card)], reply =>
        {
            var info = reply.First("oInfo");
            // Looks the banner up by the reply's id. Only the target and the timer change; the
            // stack count and the list of choices stay as GetSelectPickupInfo left them.
            if (PlayerData.I.GetSummonData(info.Int("cSummonID")) is not { } state) return;
            state.targetId = info.Int("cTargetCardID");
            state.SummonTimer.StartTimer(info.Int("cRemainTimeSec"));
        }, done);
}
