/*
 * Sends the requests that use up, combine, open and equip items, and carries each reply over into
 * the inventory, the cards and the gold. The work on a reply sits in the callback given to Send,
 * so local state changes when the server has answered and not when the player taps. Stack sizes
 * mostly arrive as what is left, which is why UseItem is given a remainder. Slots count from 1 in
 * requests and replies but from 0 on the cards.
 */
namespace Nivra.Game;

/// <summary>Items are used and put together, equipment is worn and forged.</summary>
public static partial class NetManager
{
    /// <param name="count">Of the pieces to use up, not of what is made.</param>
    public static void SetItemMix(int key, long count, Action<bool>? done = null) => Send(
        NETCALL.SetItemMix, "SetItemMix", [("pItemUidx", key), ("pItemCount", count)], reply =>
        {
            var info = reply.First("oItemInfo");
            // The second argument is what remains, not what was spent: using 4 of 10 pieces brings
            // back 6, and 6 is passed on.
            ItemInvenManager.I.UseItem(info.Int("cItemUidx"), info.Long("cLeftItemCount"));
            var made = new DropItem_Info(REWARD_ITEM_TYPE.ITEM, info.Int("cResultItemID"), info.Long("cResultItemCount"))
            {
                nUidx = info.Int("cResultItemUidx"),
            };
            // Unlike the count of the used stack, cResultItemCount is a gain, so it goes through
            // AddItem. The same record is then shown.
            ItemInvenManager.I.AddItem(made, isNew: false);
            NetReceive.Show([made]);
        }, done);

    /// <param name="chosen">The entries of a box with a choice, each with its <see cref="DropItem_Info.nSelectCount"/>.</param>
    public static void UseItemBox(int key, long count, IEnumerable<DropItem_Info> chosen, Action<bool>? done = null) => Send(
        NETCALL.UseItemBox, "UseItemBox",
        [("pItemUidx", key), ("pItemCount", count), ("pSelectCount", Envelope.List(chosen.Select(entry => entry.nSelectCount)))],
        TakeUsed, done);

    public static void UseItemTimeGoods(int key, long count, Action<bool>? done = null) => Send(
        NETCALL.UseItemTimeGoods, "UseItemTimeGoods", [("pItemUidx", key), ("pItemCount", count)], TakeUsed, done);

    /// <summary>
    /// Serves both boxes and time goods: one stack is set to its remainder, and what came out is
    /// read from oResultInfo.
    /// </summary>
    static void TakeUsed(Row reply)
    {
        var info = reply.First("oInfo");
        ItemInvenManager.I.UseItem(info.Int("cItemUidx"), info.Long("cLeftItemCount"));
        NetReceive.Show(reply.Rewards("oResultInfo"));
    }

    /// <summary>
    /// Only keys are sent; the server decides how much of each stack goes and names the remainder
    /// per key.
    /// </summary>
    public static void UseItemAll(IEnumerable<int> keys, Action<bool>? done = null) => Send(
        NETCALL.UseItemAll, "UseItemAll", [("pSelectedItemList", Envelope.List(keys))], reply =>
        {
            foreach (var row in reply.Rows("oUseItemInfo")) ItemInvenManager.I.UseItem(row.Int("ItemKey"), row.Long("LeftCount"));
            NetReceive.Show(reply.Rewards("oResultItemInfo"));
        }, done);

    /// <summary>
    /// Side 1 is the place to fill and what is worn there now, side 2 who wears the chosen piece: the same heroine for a free
    /// one. Taking off names nobody and nothing there, and the same slot.
    /// </summary>
    public static void SetEquipItemSwap(
        int card1, int slot1, int item1, int card2, int slot2, int item2, Action<bool>? done = null) => Send(
            NETCALL.EquipItemSwap, "EquipItemSwap",
            [
                ("pCardKey1", card1), ("pEquipSlot1", slot1), ("pEquipIemKey1", item1),
                ("pCardKey2", card2), ("pEquipSlot2", slot2), ("pEquipIemKey2", item2),
            ],
            reply =>
            {
                var info = reply.First("oInfo");
                // May find no card, hence the null checks on first; the second side and the equip
                // counts are still handled then.
                var first = InventoryManager.I.GetCardByKey(info.Int("cCardKey1"));
                Strengthen(first, () =>
                {
                    // The server's slot 1 is index 0 on the card, so cSlot1 = 3 fills index 2.
                    first?.SetEquipSlotIndex(info.Byte("cSlot1") - 1, info.Int("cEquipItemKey1"));
                    // A key of 0 means that no second heroine took part. Otherwise she gets
                    // whatever the reply leaves her with, which completes the exchange.
                    if (info.Int("cCardKey2") is > 0 and var second)
                        InventoryManager.I.GetCardByKey(second)
                            ?.SetEquipSlotIndex(info.Byte("cSlot2") - 1, info.Int("cEquipItemKey2"));
                });
                // These are totals set as they come, not differences, so nothing is added or
                // subtracted here. Pieces that the inventory doesn't know are passed over.
                foreach (var row in reply.Rows("oItemInfo"))
                    if (ItemInvenManager.I.GetItemByKey(row.Int("cUidx")) is { } item) item.equipCount = row.Int("cEquipCount");
            }, done);

    /// <param name="count">Of the pieces to use up.</param>
    public static void SetEquipItemMix(int item, long count, Action<bool>? done = null) => Send(
        NETCALL.EquipItemMix, "EquipItemMix", [("pItemID", item), ("pItemCount", count)], reply =>
        {
            PlayerData.I.SetGold(reply.First("oInfo").Long("cGold"));
            // A stack is not set below the number being worn: ResultCount 1 with EquipCount 2
            // leaves 2.
            foreach (var row in reply.Rows("oMaterialItem"))
                ItemInvenManager.I.UseItem(row.Int("ItemKey"), Math.Max(row.Int("ResultCount"), row.Int("EquipCount")));
            var made = reply.Rows("oResultItem").ConvertAll(row =>
                new DropItem_Info(REWARD_ITEM_TYPE.ITEM, row.Int("itemID"), row.Long("addCount")) { nUidx = row.Int("ItemKey") });
            // Each piece is booked first; Show then gets the whole list.
            made.ForEach(NetReceive.ExcuteReward);
            NetReceive.Show(made);
        }, done);

    /// <summary>Everything of a part up to a grade. The reply names the new totals; what has grown is shown.</summary>
    public static void SetEquipItemMixAuto(Equip_Parts part, int grade, Action<bool>? done = null) => Send(
        NETCALL.EquipItemMixAuto, "EquipItemMixAuto", [("pType", (int)part), ("pGrade", grade)], reply =>
        {
            PlayerData.I.SetGold(reply.First("oInfo").Long("cGold"));
            List<DropItem_Info> made = [];
            foreach (var row in reply.Rows("oResultItem"))
            {
                var (key, id, total) = (row.Int("ItemKey"), row.Int("itemID"), row.Long("resultCount"));
                // Read before the stack is changed below, because the gain is the difference
                // between the two. Owning 3 with a new total of 5 shows 2; a total that fell from
                // 5 to 2 shows nothing.
                var owned = ItemInvenManager.I.GetItemByKey(key)?.StackCount ?? 0;
                if (total > owned) made.Add(new(REWARD_ITEM_TYPE.ITEM, id, total - owned) { nUidx = key });
                // A stack not held yet has to be created with its item id, which UseItem doesn't
                // take. A stack already held is just set to the new total, whether it grew or
                // shrank.
                if (owned == 0 && total > 0) ItemInvenManager.I.AddItem(key, id, total, isNew: false);
                else ItemInvenManager.I.UseItem(key, total);
            }
            NetReceive.Show(made);
        }, done);

    /// <param name="slots">1 and 2 for aides, 3 to 6 for the parts, each with the key to put there; 0 empties it.</param>
    public static void AutoEquip(int card, IEnumerable<(int Slot, int Key)> slots, Action<bool>? done = null) => Send(
        NETCALL.AutoEquip, "SetAutoEquip",
        [("pCardKey", card), ("pEquipItems", Envelope.List(slots.SelectMany(slot => new[] { slot.Slot, slot.Key })))], reply =>
        {
            if (InventoryManager.I.GetCardByKey(reply.Int("oCardKey")) is not { } heroine) return;
            Strengthen(heroine, () =>
            {
                foreach (var row in reply.Rows("oInfo"))
                {
                    var (slot, key) = (row.Int("slotNo"), row.Int("itemKey"));
                    // Slots 1 and 2 become aide indexes 0 and 1; slots 3 to 6 become equipment
                    // indexes 0 to 3.
                    if (slot <= 2)
                    {
                        heroine.SetAideSlotIndex(slot - 1, key);
                        continue;
                    }
                    // The old piece must be released before the slot is overwritten, since its key
                    // is read from that slot. If the same piece stays, -1 and +1 cancel out.
                    ItemInvenManager.I.AddEquipItem(heroine.GetEquipSlot(slot - 3), -1);
                    ItemInvenManager.I.AddEquipItem(key, 1);
                    heroine.SetEquipSlotIndex(slot - 3, key);
                }
            });
        }, done);
}
