/*
 * Raises the two labs and runs the slots of SyncSlots. LevelUpLab pays with items from the bag and
 * moves a level in the profile. ChangeSlot takes a slot round a circle: empty, occupied, and
 * resting after the heroine has left, until time or rubies end the rest. BuySlot appends one more
 * slot, paid with an item or rubies. The replies carry the state after the change.
 */
namespace Nivra.Server;

/// <summary>The labs, and the slots that lift heroines to the level of the best.</summary>
static class GrowthRules
{
    public static void LevelUpLab(Request request, Reply reply)
    {
        var (profile, bag, type) = (request.Get<Profile>(), request.Get<Bag>(), request.Count("pType", 2));
        var isResource = type == 2;
        var level = isResource ? profile.ResourceLab : profile.EnhanceLab;
        LabReferenceData? row = isResource ? LabResourceTBL.GetData(level) : LabEnchanceTBL.GetData(level);
        var levels = isResource ? LabResourceTBL.GetDataCount() : LabEnchanceTBL.GetDataCount();
        // The cost stands in the row of the present level, and the number of rows is the highest
        // level. With 10 rows, level 9 can still rise to 10, and level 10 is refused.
        Unless(row != null && level < levels, Max_Card_Level);
        var left = bag.Take(row!.CostItemID, row.CostItemCount);
        if (isResource)
        {
            // The minutes that have already passed must be credited at the old level. Gather
            // multiplies them by the yield of the lab as it is when called, so raising the level
            // first would pay them at the new rate.
            request.Gather();
            profile.ResourceLab++;
        }
        else profile.EnhanceLab++;
        reply.Row("oInfo", ("cType", type), ("cLevel", level + 1),
            ("cItemUidx", Key.Of(row.CostItemID)), ("cLeftItemCount", left));
    }

    /// <summary>Puts a heroine into a slot or takes her out; then it rests for a day, unless rubies wake it.</summary>
    public static void ChangeSlot(Request request, Reply reply)
    {
        var (cards, profile, slots) = (request.Get<Cards>(), request.Get<Profile>(), request.Get<SyncSlots>().Slots);
        var (number, heroine, wakes) = (request.Byte("pSlot"), request.Id("pCardUidx"), request.Flag("pUnLock"));
        // Slots are numbered from 1, the list from 0.
        Unless(number >= 1 && number <= slots.Count, DBError);
        var slot = slots[number - 1];
        if (wakes)
        {
            Unless(slot.Heroine == 0, Stale);
            // The rest may have ended while the player thought it over.
            if (slot.LockedUntil > Day.Now) profile.PayRuby(DefaultDataTBL.GetData(DefaultData.synchronization_unlock_ruby));
            // The default date lies in the past, so the slot passes the check for a new heroine at
            // once.
            slot.LockedUntil = default;
        }
        else if (heroine == 0)
        {
            Unless(slot.Heroine != 0, Stale);
            (slot.Heroine, slot.LockedUntil) = (0, Day.Now + SyncSlot.Rest);
        }
        else
        {
            cards.Awake(heroine);
            // A heroine can go only into a slot that is empty and has rested, and she can't be in
            // two slots at the same time.
            Unless(slot.Heroine == 0 && slot.LockedUntil <= Day.Now && !slots.Exists(other => other.Heroine == heroine), Stale);
            slot.Heroine = heroine;
        }
        reply.Row("oInfo", ("cRuby", profile.Ruby), ("cIsUnLock", wakes ? 1 : 0), ("cSlot", number),
            ("cCardUidx", Key.Of(slot.Heroine)), ("cRemainLockTimeSec", Day.SecondsUntil(slot.LockedUntil)));
    }

    public static void BuySlot(Request request, Reply reply)
    {
        var (profile, bag, slots) = (request.Get<Profile>(), request.Get<Bag>(), request.Get<SyncSlots>().Slots);
        var type = request.Count("pCostType", 2);
        // Each row prices the slot of its number: who has 3 slots pays by row 4. When there is no
        // such row, no more can be bought.
        var row = SynchronizationTBL.GetData(slots.Count + 1);
        Unless(row != null, Error_Buy_Limit);
        var item = DefaultDataTBL.GetData(DefaultData.synchronization_item_id);
        if (type == 1) bag.Take(item, row!.cost_coin);
        else profile.PayRuby(row!.cost_ruby);
        // Added last, so that the count in the reply is the number of the new slot.
        slots.Add(new());
        reply.Row("oInfo", ("cSlot", slots.Count), ("cCostType", type),
            ("cItemUidx", Key.Of(item)), ("cItemCount", bag.Count(item)), ("cRuby", profile.Ruby));
    }
}
