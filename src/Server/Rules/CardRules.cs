/*
 * Handles what a player does with heroines and aides: waking them, raising levels and stars,
 * exchanging aides, filling decks, turning spare pieces into mileage and rating. Each request
 * names its cards by keys or ids, is checked against the stored Cards, Bag, Profile or Decks,
 * changes them in place and replies with the values the client needs. Heroines and aides share
 * Growing, so Activate, Upgrade and Spend each have one common body for both. Nearly everything
 * here needs a card that is awake, which Activate brings about.
 */
namespace Nivra.Server;

/// <summary>Heroines and aides wake up, grow, and stand in decks.</summary>
static class CardRules
{
    // Waking up

    public static void Activate(Request request, Reply reply) => Activate(request, reply, request.Get<Cards>().Heroines);
    public static void ActivateAide(Request request, Reply reply) => Activate(request, reply, request.Get<Cards>().Aides);

    /// <summary>
    /// A card without a star exists only as collected pieces. One that is missing or already awake
    /// is refused as stale; pieces beyond the price stay on the card.
    /// </summary>
    static void Activate<T>(Request request, Reply reply, Dictionary<int, T> cards) where T : Growing
    {
        var id = request.Id("pUidx");
        Unless(cards.TryGetValue(id, out var card) && card.Star == 0, Stale);
        Unless(card!.Pieces >= Pieces.OfACard, NotEnough_Material);
        (card.Star, card.Level, card.Pieces) = (1, 1, card.Pieces - Pieces.OfACard);
        reply.Row("oInfo", ("cUidx", Key.Of(id)), ("cCardIdx", id), ("cStar", 1), ("cLevel", 1), ("cStackCount", card.Pieces));
    }

    // Levels

    static int MaxLevel(Cards cards, Heroine card) =>
        GradeDataTBL.GetMaxLevel(card.Star, cards.Heroines.Values.Count(other => other.Star >= GradeDataTBL.TopStar));

    /// <summary>
    /// Raises a heroine by any number of levels at once, up to the limit that her stars and the
    /// number of heroines with top stars allow. Cost sums up the price from the current level to
    /// the target.
    /// </summary>
    public static void LevelUp(Request request, Reply reply)
    {
        var (cards, profile, bag, id) = (request.Get<Cards>(), request.Get<Profile>(), request.Get<Bag>(), request.Id("pUidx"));
        var card = cards.Awake(id);
        var target = request.Int("pLevel");
        Unless(target > card.Level, Stale);
        Unless(target <= MaxLevel(cards, card), Max_Card_Level);

        var price = ExpCharTBL.Cost(card.Level, target) ?? throw new Refusal(Max_Card_Level);
        profile.Pay(price.Gold);
        foreach (var (item, count) in price.Items) bag.Take(item, count);
        // Counts levels, not requests: from 10 to 15 counts 5. It has to come before the new level
        // is stored, or the difference would be 0.
        request.Did(MISSION_TYPE.NIVRA_LevelUp, target - card.Level);
        card.Level = target;

        // The table asks for two kinds of items at most.
        var (first, second) = (price.Items.Keys.ElementAtOrDefault(0), price.Items.Keys.ElementAtOrDefault(1));
        // With fewer than two kinds, the missing id is 0, which gives key 0 and count 0.
        reply.Row("oInfo", ("cUidx", Key.Of(id)), ("cLevel", card.Level), ("oGold", profile.Gold),
            ("ItemUidx1", Key.Of(first)), ("ItemCount1", bag.Count(first)),
            ("ItemUidx2", Key.Of(second)), ("ItemCount2", bag.Count(second)));
    }

    /// <summary>Back to the first level for a few rubies; everything that the levels had cost comes back.</summary>
    public static void ResetLevel(Request request, Reply reply)
    {
        var (profile, bag, id) = (request.Get<Profile>(), request.Get<Bag>(), request.Id("pUidx"));
        var card = request.Get<Cards>().Awake(id);
        // At level 1 nothing could come back, so this refuses before any rubies are paid.
        Unless(card.Level > 1, Stale);
        if (request.Monthly(MonthlyType.ResetLevelUp_Free) == 0)
            profile.PayRuby(DefaultDataTBL.GetData(DefaultData.level_reset_ruby));
        // Uses the same table as LevelUp, from level 1 to the present one, and so must run before
        // the level is set back.
        var price = ExpCharTBL.Cost(1, card.Level) ?? throw new Refusal(DBError);
        profile.Gold += price.Gold;
        foreach (var (item, count) in price.Items) bag.Add(item, count);
        card.Level = 1;
        reply.Row("oInfo", ("cUidx", Key.Of(id)), ("cLevel", 1), ("cGold", profile.Gold), ("cRuby", profile.Ruby));
        // The counts are the new totals in the bag, not the amounts returned.
        reply.Rows("oReturnItem", price.Items.Keys,
            item => [("cUidx", Key.Of(item)), ("cItemIdx", item), ("cStackCount", bag.Count(item))]);
    }

    public static void LevelUpAide(Request request, Reply reply)
    {
        var (profile, bag, id) = (request.Get<Profile>(), request.Get<Bag>(), request.Id("pUidx"));
        var aide = request.Get<Cards>().AwakeAide(id);
        // The property counts from 1, the table's item columns from 0.
        var element = (int)(AideTBL.GetData(id)?.Property ?? throw new Refusal(DBError)) - 1;
        var target = request.Int("pLevel");
        Unless(target > aide.Level, Stale);
        // If the grade has no row, the comparison with null is false and the request is refused
        // too.
        Unless(target <= AideGradeDataTBL.GetData(aide.Star)?.MaxLv, Max_Card_Level);

        // The reply can name one kind of item: a jump ends where the levels begin to ask for the next one.
        var item = ExpAideTBL.GetData(aide.Level)?.costItem_ID[element] ?? throw new Refusal(Max_Card_Level);
        // Each row holds the price of the step from its level to the next. From 18 towards 30, if
        // row 20 is the first to ask for another item, the loop pays rows 18 and 19 and ends at
        // 20. The first step always fits, since the item comes from its row.
        var (level, gold, count) = (aide.Level, 0L, 0L);
        for (; level < target && ExpAideTBL.GetData(level) is { } row && row.costItem_ID[element] == item; level++)
            (gold, count) = (gold + row.costGold, count + row.costItem_Count);
        profile.Pay(gold);
        var left = bag.Take(item, count);
        // Counts the levels really gained, which may be fewer than asked for.
        request.Did(MISSION_TYPE.AIDE_LevelUp, level - aide.Level);
        aide.Level = level;
        reply.Row("oInfo", ("cUidx", Key.Of(id)), ("cLevel", level), ("oGold", profile.Gold),
            ("ItemUidx", Key.Of(item)), ("ItemCount", left));
    }

    // Stars

    public static void Upgrade(Request request, Reply reply)
    {
        var id = request.Id("pUidx");
        // The price of a star depends on the stars a heroine was born with as well as those she
        // has now.
        var born = CharacterTBL.GetData(id)?.BoneStar ?? 0;
        var card = request.Get<Cards>().Awake(id);
        Upgrade(request, reply, id, card, GradeDataTBL.PiecesForNextStar(born, card.Star));
        request.Did(MISSION_TYPE.NIVRA_GRADE_UP_COUNT);
    }

    public static void UpgradeAide(Request request, Reply reply)
    {
        var id = request.Id("pUidx");
        var born = AideTBL.GetData(id)?.BoneStar ?? 0;
        var aide = request.Get<Cards>().AwakeAide(id);
        Upgrade(request, reply, id, aide, AideGradeDataTBL.PiecesForNextStar(born, aide.Star));
        request.Did(MISSION_TYPE.AIDE_GRADE_UP_COUNT);
    }

    /// <summary>
    /// A price of null means there is no further star. Only pieces are spent; the gold in the reply
    /// is just the present balance.
    /// </summary>
    static void Upgrade(Request request, Reply reply, int id, Growing card, int? price)
    {
        var pieces = price ?? throw new Refusal(Max_Card_Level);
        Unless(card.Pieces >= pieces, NotEnough_Material);
        card.Pieces -= pieces;
        card.Star++;
        reply.Row("oInfo",
            ("cUidx", Key.Of(id)), ("cStar", card.Star), ("cStackCount", card.Pieces), ("oGold", request.Get<Profile>().Gold));
    }

    // Aides go to the heroines of their class

    /// <summary>
    /// Two heroines exchange their aides. Without a second one, the first takes one whom nobody wears, or none.
    /// </summary>
    public static void SwapAides(Request request, Reply reply)
    {
        var cards = request.Get<Cards>();
        var (id1, slot1, aide1) = (request.Id("pCardUidx1"), request.Count("pCardSlot1", 2), request.Id("pAideUidx1"));
        // Without a second heroine this slot has no meaning, so its range is checked only once
        // there is one.
        var (id2, slot2, aide2) = (request.Id("pCardUidx2"), request.Byte("pCardSlot2"), request.Id("pAideUidx2"));
        var card1 = cards.Awake(id1);
        // The client must name the aide that is really in the slot, 0 for none; otherwise its
        // picture is out of date.
        Unless(card1.Aides[slot1 - 1] == aide1, Stale);
        if (aide2 != 0)
        {
            cards.AwakeAide(aide2);
            Unless(AideTBL.GetData(aide2)?.Class == CharacterTBL.GetData(id1)?.Class, DBError);
        }
        // With a second heroine, aide2 must sit in her slot, and aide1, or nothing if it is 0,
        // takes its place. Both ids may name the same heroine: slots 7 and 9 become 9 and 7.
        // Without her, aide2 must be unworn, so that no two heroines wear one aide; 0 just empties
        // the first slot.
        if (id2 != 0)
        {
            Unless(slot2 is 1 or 2 && aide2 != 0 && cards.Awake(id2).Aides[slot2 - 1] == aide2, Stale);
            cards.Awake(id2).Aides[slot2 - 1] = aide1;
        }
        else Unless(aide2 == 0 || !cards.IsWorn(aide2), Stale);
        card1.Aides[slot1 - 1] = aide2;
        reply.Row("oInfo", ("cCardKey1", Key.Of(id1)), ("cSlot1", slot1), ("cEquipAideKey1", Key.Of(aide2)),
            ("cCardKey2", Key.Of(id2)), ("cSlot2", slot2), ("cEquipAideKey2", Key.Of(id2 == 0 ? 0 : aide1)));
    }

    // Decks

    public static void SetDeck(Request request, Reply reply)
    {
        var (cards, decks) = (request.Get<Cards>(), request.Get<Decks>());
        var deck = request.Count("pDeckNo", decks.Slots.Length) - 1;
        // An empty place arrives as key 0 and stays 0.
        int[] heroines = [.. request.List("pSetCard").Select(Key.Id)];
        Unless(heroines.Length <= Decks.Places, DBError);
        // Empty places may repeat, but a heroine must be awake and stand in the deck only once.
        foreach (var heroine in heroines)
            if (heroine != 0) Unless(cards.Awake(heroine).Level > 0 && heroines.Count(other => other == heroine) == 1, DBError);
        Unless(!heroines.Any(heroine => decks.IsTaken(heroine, deck)), DBError);
        // A shorter list is filled up with zeros, so each stored deck has the same number of
        // places.
        Array.Resize(ref heroines, Decks.Places);
        decks.Slots[deck] = heroines;
        // The client reports the power, and anything negative becomes 0. The arena later copies it
        // into the season.
        decks.Power[deck] = Math.Max(0, request.Int("pTotalPower"));
    }

    // Pieces that nobody needs any more become mileage

    public static void ToMileage(Request request, Reply reply)
    {
        var (cards, bag) = (request.Get<Cards>(), request.Get<Bag>());
        var heroines = Spend(
            request.List("pCardKeyList"), cards.Heroines, id => CharacterTBL.GetData(id)?.BoneStar ?? 0, GradeDataTBL.GetMaxStar);
        var aides = Spend(
            request.List("pAideKeyList"), cards.Aides, id => AideTBL.GetData(id)?.BoneStar ?? 0, AideGradeDataTBL.GetMaxStar);
        // Cards without pieces leave no entry, so a request that yields nothing at all is refused.
        Unless(heroines.Count + aides.Count > 0, NotEnough_Material);
        var item = DefaultDataTBL.GetData(DefaultData.character_mileage_item_id);
        var itemOfAides = DefaultDataTBL.GetData(DefaultData.aide_mileage_item_id);
        var (gain, gainOfAides) = (heroines.Sum(spent => spent.Worth), aides.Sum(spent => spent.Worth));
        // Adding 0 would leave an empty stack in the bag, since Add creates a missing one.
        if (gain > 0) bag.Add(item, gain);
        if (gainOfAides > 0) bag.Add(itemOfAides, gainOfAides);
        // The counts are what was gained now, not the totals in the bag.
        reply.Row("oInfo",
            ("cCardMieageItemUidx", Key.Of(item)), ("cCardMileageItemID", item), ("cCardMileageItemCount", gain),
            ("cAideMieageItemUidx", Key.Of(itemOfAides)), ("cAideMileageItemID", itemOfAides),
            ("cAideMileageItemCount", gainOfAides));
        reply.Rows("oCardInfo", heroines, spent => [("cCardUidx", Key.Of(spent.Id)), ("cMinusCount", spent.Pieces)]);
        reply.Rows("oAideInfo", aides, spent => [("cCardUidx", Key.Of(spent.Id)), ("cMinusCount", spent.Pieces)]);
    }

    /// <summary>Takes all pieces of those who have all their stars.</summary>
    static List<(int Id, int Pieces, long Worth)> Spend<T>(
        List<long> keys, Dictionary<int, T> cards, Func<int, int> bornStar, Func<int, int> mostStars) where T : Growing
    {
        List<(int, int, long)> spent = [];
        foreach (var id in keys.Select(Key.Id).Distinct())
        {
            // The stars at birth decide both how many stars are the most and what a piece is
            // worth. At a worth of 5, 12 pieces make 60.
            var born = bornStar(id);
            Unless(cards.TryGetValue(id, out var card) && card.Star >= mostStars(born), Stale);
            if (card!.Pieces == 0) continue;
            spent.Add((id, card.Pieces, card.Pieces * Pieces.WorthOf(born)));
            card.Pieces = 0;
        }
        return spent;
    }

    // Ratings: those of the rivals follow from the heroine

    public static void Rate(Request request, Reply reply)
    {
        // This is a plain id, not a key, and the heroine needn't be owned. Rating again replaces
        // the earlier stars.
        var (cards, id) = (request.Get<Cards>(), request.Int("pCardID"));
        Unless(CharacterTBL.GetData(id) != null, DBError);
        cards.Ratings[id] = request.Count("pStar", 5);
        reply.Row("oInfo", Ratings(cards, id));
    }

    public static void ShowRatings(Request request, Reply reply)
    {
        var id = request.Int("pCardID");
        reply.Row("oInfo", [("cCardID", id), .. Ratings(request.Get<Cards>(), id)]);
    }

    /// <summary>
    /// The seed is the id, so a heroine's counts come out the same on each call and needn't be
    /// stored. Each rival gives the better of two draws, which favours high ratings: 9 in 25 for
    /// five stars, 1 in 25 for one. The player's own rating is added on top.
    /// </summary>
    static (string, object)[] Ratings(Cards cards, int id)
    {
        var (luck, mine) = (new Random(id), cards.Ratings.GetValueOrDefault(id));
        var counts = new int[5];
        for (var rival = 0; rival < Rival.Count; rival++) counts[Math.Max(luck.Next(5), luck.Next(5))]++;
        if (mine > 0) counts[mine - 1]++;
        return [("cMyStar", mine), .. counts.Select((count, i) => ($"cStar{i + 1}Count", (object)count))];
    }
}
