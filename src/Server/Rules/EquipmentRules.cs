/*
 * Dresses heroines with pieces and aides, and turns spare pieces into better ones. Swap and Auto
 * put pieces on through Wear, which keeps the Worn counts of the bag in step with what the cards
 * hold. Mix and MixAuto use up only pieces that the bag counts as free, pay gold for them and
 * report the deed for the missions. What fails an Unless is refused with its error code.
 */
namespace Nivra.Server;

/// <summary>What heroines wear, and how better pieces are made of it.</summary>
static class EquipmentRules
{
    /// <summary>
    /// An unknown item fits nobody; an unknown heroine is tested as class NONE.
    /// </summary>
    static bool Fits(int heroine, int item, int part) =>
        ItemEquipTBL.GetData(item)?.Fits((Equip_Parts)part, CharacterTBL.GetData(heroine)?.Class ?? CLASS.NONE) == true;

    /// <summary>
    /// Parts count from 1, the array from 0, and item 0 empties the place. Nothing is tested here:
    /// callers must first make sure that the piece fits and a copy is free.
    /// </summary>
    static void Wear(Bag bag, Heroine card, int part, int item)
    {
        if (card.Equipment[part - 1] is not 0 and var before) bag.Items[before].Worn--;
        card.Equipment[part - 1] = item;
        if (item != 0) bag.Items[item].Worn++;
    }

    /// <summary>
    /// The first side gets the item of the second, who gets what the first one wore. A free piece names the same heroine on
    /// both sides, taking off names nobody on the second.
    /// </summary>
    public static void Swap(Request request, Reply reply)
    {
        var (cards, bag) = (request.Get<Cards>(), request.Get<Bag>());
        var (id1, id2) = (request.Id("pCardKey1"), request.Id("pCardKey2"));
        var part = request.Count("pEquipSlot1", 4);
        Unless(request.Byte("pEquipSlot2") == part, DBError);
        var (item1, item2) = (request.Id("pEquipIemKey1"), request.Id("pEquipIemKey2"));
        var card1 = cards.Awake(id1);
        Unless(card1.Equipment[part - 1] == item1 && (item2 == 0 || Fits(id1, item2, part)), Stale);

        var other = id2 != 0 && id2 != id1 ? cards.Awake(id2) : null;
        if (other != null)
        {
            Unless(item2 != 0 && other.Equipment[part - 1] == item2, Stale);
            // Her piece comes off first, so no spare copy is needed: if A wears 10 and B wears 20,
            // the count of 20 goes down here and up again when A puts it on.
            Wear(bag, other, part, 0);
        }
        else Unless(item2 == 0 || bag.Free(item2) > 0, NotEnough_Material);
        Wear(bag, card1, part, item2);
        // If the old piece of the first heroine doesn't fit the other one, that place stays empty
        // and the piece is no longer worn.
        if (other != null && item1 != 0 && Fits(id2, item1, part)) Wear(bag, other, part, item1);

        reply.Row("oInfo", ("cCardKey1", Key.Of(id1)), ("cSlot1", part), ("cEquipItemKey1", Key.Of(item2)),
            ("cCardKey2", Key.Of(id2)), ("cSlot2", part), ("cEquipItemKey2", Key.Of((other ?? card1).Equipment[part - 1])));
        reply.Rows("oItemInfo", new[] { item1, item2 }.Where(item => item != 0).Distinct(),
            item => [("cUidx", Key.Of(item)), ("cEquipCount", bag.Items[item].Worn)]);
    }

    /// <summary>
    /// Slots 1 and 2 hold aides, 3 to 6 the four parts. What is worn elsewhere or doesn't fit stays where it is.
    /// </summary>
    public static void Auto(Request request, Reply reply)
    {
        var (cards, bag, id) = (request.Get<Cards>(), request.Get<Bag>(), request.Id("pCardKey"));
        var card = cards.Awake(id);
        List<(int Slot, int Id)> done = [];
        foreach (var pair in request.List("pEquipItems").Chunk(2))
        {
            Unless(pair.Length == 2 && pair[0] is >= 1 and <= 6, DBError);
            var (slot, item) = ((int)pair[0], Key.Id(pair[1]));
            if (slot <= 2)
            {
                // IsWorn is also true for an aide of this very card, so the card's own aides are
                // let through to change places.
                if (item != 0 && (cards.IsWorn(item) && !card.Aides.Contains(item) || cards.AwakeAide(item).Star == 0
                    || AideTBL.GetData(item)?.Class != CharacterTBL.GetData(id)?.Class)) continue;
                card.Aides[slot - 1] = item;
            }
            else
            {
                var part = slot - 2;
                // A piece that is already in this place skips the test for a free copy, as the
                // only copy may be the one worn here.
                if (item != 0 && card.Equipment[part - 1] != item && (bag.Free(item) <= 0 || !Fits(id, item, part))) continue;
                Wear(bag, card, part, item);
            }
            done.Add((slot, item));
        }
        // Tested only after all pairs, because exchanging two aides passes through a double: from
        // 7 and 8, the first pair gives 8 and 8, the second 8 and 7.
        Unless(card.Aides[0] == 0 || card.Aides[0] != card.Aides[1], DBError);
        reply.Set("oCardKey", Key.Of(id)).Rows("oInfo", done, row => [("slotNo", row.Slot), ("itemKey", Key.Of(row.Id))]);
    }

    // Synthesis

    /// <summary>
    /// So many pieces of a kind become better ones. Pieces bound to a class count together, and keep the class of the first.
    /// </summary>
    public static void Mix(Request request, Reply reply)
    {
        var (bag, profile) = (request.Get<Bag>(), request.Get<Profile>());
        var row = ItemEquipTBL.GetData(request.Int("pItemID"));
        var count = request.Count("pItemCount", int.MaxValue);
        Unless(row is { NeedCount: > 0, rewardType: not Synthesis_Type.None } && count % row.NeedCount == 0, DBError);
        var times = count / row!.NeedCount;
        profile.Pay((long)row.Gold_Cost * times);

        List<ItemEquipReferenceData> kinds = row.EquipClass == CLASS.NONE ? [row]
            : [row, .. ItemEquipTBL.GetRandomItemList(row.Parts, row.Grade).Where(other => other.ReferenceID != row.ReferenceID)];
        Unless(kinds.Sum(kind => bag.Free(kind.ReferenceID)) >= count, NotEnough_Material);
        Dictionary<int, int> worn = kinds.ToDictionary(
            kind => kind.ReferenceID, kind => bag.Items.GetValueOrDefault(kind.ReferenceID)?.Worn ?? 0);
        HashSet<int> spent = [];
        Dictionary<int, long> made = [];
        for (var time = 0; time < times; time++)
        {
            // The first kind with free pieces decides what the round makes, even if others fill it
            // up. With 3 needed, 4 free of A and 2 of B, the second round takes 1 of A and 2 of B
            // and still follows A's row. The total was tested above, so a kind is found each time.
            var first = kinds.Find(kind => bag.Free(kind.ReferenceID) > 0)!;
            for (var need = row.NeedCount; need > 0;)
            {
                var kind = kinds.Find(kind => bag.Free(kind.ReferenceID) > 0)!.ReferenceID;
                var taken = Math.Min(need, bag.Free(kind));
                bag.Take(kind, taken);
                spent.Add(kind);
                need -= (int)taken;
            }
            var result = first.rewardType == Synthesis_Type.Box ? Rewards.Draw(first.RewardValue).nID : first.RewardValue;
            made[result] = made.GetValueOrDefault(result) + 1;
        }
        // Added only after all rounds, so that nothing made here serves as material in the same
        // request.
        foreach (var (item, n) in made) bag.Add(item, n);
        request.Did(MISSION_TYPE.EQUIP_SYNTHESIS, times);

        reply.Row("oInfo", ("cGold", profile.Gold));
        reply.Rows("oMaterialItem", spent,
            item => [("ItemKey", Key.Of(item)), ("EquipCount", worn[item]), ("ResultCount", bag.Count(item))]);
        reply.Rows("oResultItem", made, item => [("ItemKey", Key.Of(item.Key)), ("itemID", item.Key), ("addCount", item.Value)]);
    }

    /// <summary>
    /// Everything of a part that can, up to a grade. Pieces that would be bound to a class are left to the player.
    /// </summary>
    public static void MixAuto(Request request, Reply reply)
    {
        var (bag, profile) = (request.Get<Bag>(), request.Get<Profile>());
        var ladder = ItemEquipTBL.GetPartsList((Equip_Parts)request.Count("pType", 4));
        var grade = request.Byte("pGrade");
        HashSet<int> touched = [];
        // The next step must be within the grade and bound to no class; the first that isn't ends
        // the climb. What one step makes is in the bag before the next is counted, so it can be
        // used up at once.
        for (var step = 0;
             step + 1 < ladder.Count && ladder[step + 1].Grade <= grade && ladder[step + 1].EquipClass == CLASS.NONE;
             step++)
        {
            var row = ladder[step];
            // Ten free pieces at three each give 3 times and leave 1; a NeedCount of 0 must not
            // reach the division.
            var times = row.NeedCount > 0 ? bag.Free(row.ReferenceID) / row.NeedCount : 0;
            if (times == 0) continue;
            profile.Pay(row.Gold_Cost * times);
            bag.Take(row.ReferenceID, times * row.NeedCount);
            bag.Add(row.RewardValue, times);
            // As a set, it lists a piece once even if one step makes it and the next uses it up.
            touched.Add(row.ReferenceID);
            touched.Add(row.RewardValue);
            request.Did(MISSION_TYPE.EQUIP_SYNTHESIS, times);
        }
        Unless(touched.Count > 0, NotEnough_Material);
        reply.Row("oInfo", ("cGold", profile.Gold));
        reply.Rows("oResultItem", touched,
            item => [("ItemKey", Key.Of(item)), ("itemID", item), ("resultCount", bag.Count(item))]);
    }
}
