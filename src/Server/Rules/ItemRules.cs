/*
 * Turns items from the bag into other goods. Mix, OpenBox and UseTime each handle one item and a
 * requested amount: Row checks its category, the bag gives it up, and the result is handed out.
 * UseAll does the same for several items with as much as can be used, and shares Contents and
 * Hours with the single requests. What SubCategory and CategoryValue mean depends on the item's
 * category.
 */
namespace Nivra.Server;

/// <summary>Pieces are put together, boxes opened, and hours of idling used up.</summary>
static class ItemRules
{
    /// <summary>
    /// Refuses unknown items and those of other categories, so that callers can read the row's
    /// fields in the sense of the kinds they named.
    /// </summary>
    static ItemReferenceData Row(int item, params ReadOnlySpan<ITEM_CATEGORY> kinds) =>
        ItemTBL.GetData(item) is { } row && kinds.Contains(row.MainCategory) ? row : throw new Refusal(DBError);

    /// <summary>What a player may ask for at once is what he has.</summary>
    static long Count(Request request) => request.Long("pItemCount") is > 0 and var count ? count : throw new Refusal(DBError);

    public static void Mix(Request request, Reply reply)
    {
        var (bag, item, count) = (request.Get<Bag>(), request.Id("pItemUidx"), Count(request));
        var row = Row(item, ITEM_CATEGORY.SUBCARD_MAT, ITEM_CATEGORY.CRAFT);
        // Here SubCategory is the number of pieces for one product and CategoryValue the product's
        // id. The first checks also keep the remainder from dividing by zero. At 30 pieces each,
        // 90 make 3, and 100 are refused.
        Unless(row.SubCategory > 0 && row.CategoryValue > 0 && count % row.SubCategory == 0, DBError);
        var left = bag.Take(item, count);
        var made = count / row.SubCategory;
        bag.Add(row.CategoryValue, made);
        reply.Row("oItemInfo", ("cItemUidx", Key.Of(item)), ("cLeftItemCount", left),
            ("cResultItemUidx", Key.Of(row.CategoryValue)), ("cResultItemID", row.CategoryValue), ("cResultItemCount", made));
    }

    public static void OpenBox(Request request, Reply reply)
    {
        var (item, count) = (request.Id("pItemUidx"), Count(request));
        var row = Row(item, ITEM_CATEGORY.SELECT_BOX, ITEM_CATEGORY.RANDOM_BOX);
        var left = request.Get<Bag>().Take(item, count);
        List<DropItem_Info> rewards = [];
        if (row.MainCategory == ITEM_CATEGORY.SELECT_BOX)
        {
            var (entries, chosen) = (ItemBoxTBL.GetItemBoxGroupList(row.CategoryValue), request.List("pSelectCount"));
            // The numbers chosen belong to the entries by position, so there must be one for each,
            // 0 included. For 5 boxes and three entries, 2, 0 and 3 are right. The lower bound
            // matters because 6, -1 and 0 would add up to 5 as well.
            var addsUp = chosen.Count == entries.Count && chosen.TrueForAll(n => n >= 0 && n <= count) && chosen.Sum() == count;
            Unless(addsUp, DBError);
            rewards.AddRange(entries.Select((entry, i) =>
                new DropItem_Info(entry.ItemType, entry.ItemID, entry.ItemCount * chosen[i])));
        }
        else rewards = Contents(row, count);
        reply.Row("oInfo", ("cItemUidx", Key.Of(item)), ("cLeftItemCount", left));
        reply.Rows("oResultInfo", request.Grant(rewards));
    }

    /// <summary>What comes out of so many boxes, equal things together.</summary>
    static List<DropItem_Info> Contents(ItemReferenceData box, long count)
    {
        // Keyed by kind and id, so the reply has one row for each different thing, however many
        // boxes were opened.
        Dictionary<(REWARD_ITEM_TYPE, int), DropItem_Info> found = [];
        for (var i = 0L; i < count; i++)
        {
            var reward = Rewards.Draw(box.CategoryValue);
            // The first find of its kind stays in the dictionary and grows: 100 gold and again 100
            // become one entry of 200.
            if (!found.TryAdd((reward.eType, reward.nID), reward)) found[(reward.eType, reward.nID)].nCount += reward.nCount;
        }
        return [.. found.Values];
    }

    public static void UseTime(Request request, Reply reply)
    {
        var (item, count) = (request.Id("pItemUidx"), Count(request));
        var row = Row(item, ITEM_CATEGORY.TIME);
        var left = request.Get<Bag>().Take(item, count);
        reply.Row("oInfo", ("cItemUidx", Key.Of(item)), ("cLeftItemCount", left));
        reply.Rows("oResultInfo", request.Grant([Hours(request, row, count)]));
    }

    /// <summary>An hour at the furthest stage for each item. The lab's bonus isn't part of it.</summary>
    static DropItem_Info Hours(Request request, ItemReferenceData item, long count)
    {
        // Without a stage reached there is no yield to go by, and the request is refused.
        var stage = StageTBL.GetData(request.Get<Campaign>().Normal.Reached) ?? throw new Refusal(Not_Exists_ClearStage);
        // Counted here so that hours used singly and through UseAll both go towards the mission.
        request.Did(MISSION_TYPE.Time_Item_Use_Count, count);
        // SubCategory chooses which yield of the stage is paid: 1 gold, 2 the first reward,
        // anything else the second. The stage's values are per minute, so 2 items at 50 gold a
        // minute give 50 * 60 * 2 = 6000.
        return item.SubCategory switch
        {
            1 => new(REWARD_ITEM_TYPE.GOLD, 0, stage.Accumulate_Gold * 60 * count),
            2 => new(stage.Accumulate_RewardType, stage.Accumulate_RewardID, stage.Accumulate_RewardCount * 60 * count),
            _ => new(stage.Accumulate_RewardType_2, stage.Accumulate_RewardID_2, stage.Accumulate_RewardCount_2 * 60 * count),
        };
    }

    /// <summary>All boxes, hours and whole sets of pieces of the named items.</summary>
    public static void UseAll(Request request, Reply reply)
    {
        var bag = request.Get<Bag>();
        List<(string, object)[]> used = [];
        List<DropItem_Info> gained = [];
        foreach (var item in request.List("pSelectedItemList").Select(Key.Id).Distinct())
        {
            // Boxes with a choice aren't accepted, as this request carries no choice for them.
            var row = Row(item, ITEM_CATEGORY.RANDOM_BOX, ITEM_CATEGORY.TIME, ITEM_CATEGORY.CRAFT, ITEM_CATEGORY.SUBCARD_MAT);
            var count = bag.Free(item);
            if (row.MainCategory is ITEM_CATEGORY.CRAFT or ITEM_CATEGORY.SUBCARD_MAT)
            {
                // Too few pieces for a single product don't stop the request; the item is passed
                // over and the others are still used.
                if (row.SubCategory == 0 || row.CategoryValue == 0 || count < row.SubCategory) continue;
                // Pieces beyond whole sets stay in the bag: of 95 at 30 each, 90 are taken for 3
                // products.
                count -= count % row.SubCategory;
            }
            if (count == 0) continue;
            var left = bag.Take(item, count);
            used.Add([("ItemKey", Key.Of(item)), ("LeftCount", left)]);
            gained.AddRange(row.MainCategory switch
            {
                ITEM_CATEGORY.RANDOM_BOX => Contents(row, count),
                ITEM_CATEGORY.TIME => [Hours(request, row, count)],
                _ => [new(REWARD_ITEM_TYPE.ITEM, row.CategoryValue, count / row.SubCategory)],
            });
        }
        // Refused only if not one of the named items could be used.
        Unless(used.Count > 0, NotEnough_Material);
        // Given only now: the client adds it to what was left, which must not hold it already.
        reply.Rows("oUseItemInfo", used).Rows("oResultItemInfo", request.Grant(gained));
    }
}
