/*
 * Runs the summon banners: draws cards for an advert, tickets or rubies, hands over guests, and
 * lets the player choose whom some banners look for. Summon checks the banner, takes the payment,
 * calls Draw once for each card and then adds the cards. Draw raises the banner's Count; with a
 * ceiling group a full count turns into a legendary draw, without one TakeGuest spends it. Choices
 * offers a selection and Choose sets the Target, without which Summon refuses such a banner.
 */
namespace Nivra.Server;

/// <summary>Draws by the odds that the rates popup shows.</summary>
static class SummonRules
{
    /// <summary>
    /// Sent as cCostType; a summon by advert reports 0.
    /// </summary>
    const int PaidByTicket = 10, PaidByRuby = 2;

    /// <summary>Groups of those who can be looked for.</summary>
    const int HeroinesToChoose = 11, AidesToChoose = 12;

    public static void Heroines(Request request, Reply reply) => Summon(request, reply, SummonType.Nivra, Use.HeroineAdvert);
    public static void Aides(Request request, Reply reply) => Summon(request, reply, SummonType.Aide, Use.AideAdvert);

    static void Summon(Request request, Reply reply, SummonType type, Use advert)
    {
        var (profile, bag, uses) = (request.Get<Profile>(), request.Get<Bag>(), request.Get<Uses>());
        var (row, state) = Open(request);
        var count = request.Int("pSummonCount");
        var forAdvert = request.Flag("pAds");
        // The type must fit the call, or aides would be added as heroines. An advert pays for a
        // single draw only.
        Unless(row.eSummonType == type && (count == 1 || count == 10 && !forAdvert), DBError);
        // The choice may have ended while the player was asked whether he means it.
        Unless(row.summonSelectType == SummonSelectType.None || state.Target != 0, notexists_product);

        var paidBy = 0;
        if (forAdvert)
        {
            Unless(row.bFreeSummon, DBError);
            // The count belongs to the kind of summon, not to the banner: an advert used on one
            // heroine banner uses it up for the others too.
            Unless(uses[advert] == 0, Already_Ads_Summon);
            uses[advert]++;
            request.Did(MISSION_TYPE.AD_Play);
        }
        else if (bag.Free(row.nCostItemID) >= count)
        {
            // Tickets pay for all or nothing: with 9 of them a summon of ten costs rubies and
            // leaves the tickets alone.
            bag.Take(row.nCostItemID, count);
            paidBy = PaidByTicket;
        }
        else
        {
            profile.PayRuby(count == 1 ? row.nCost1 : row.nCost10);
            paidBy = PaidByRuby;
        }

        List<(int Id, int Count)> drawn = [];
        // All draws are done before a card is added, so a refusal inside Draw comes before the
        // collection changes.
        for (var i = 0; i < count; i++) drawn.Add(Draw(row, state));
        foreach (var (id, pieces) in drawn)
            if (type == SummonType.Nivra) request.Get<Cards>().Add(id, pieces, whole: Pieces.AreWholeCard(pieces));
            else request.Get<Cards>().AddAide(id, pieces, whole: Pieces.AreWholeCard(pieces));
        request.Did(type == SummonType.Nivra ? MISSION_TYPE.NIVRA_Summon : MISSION_TYPE.AIDE_Summon, count);

        reply.Row("oInfo",
            ("summonID", row.ReferenceID), ("cSummonCount", state.Count), ("cCostType", paidBy), ("cAdsSummon", forAdvert),
            ("cCostItemUIdx", Key.Of(row.nCostItemID)), ("cLeftCostItemCount", bag.Count(row.nCostItemID)),
            ("cLeftRuby", profile.Ruby));
        reply.Rows("oSummonInfo", drawn, card => [("cUidx", Key.Of(card.Id)), ("cCardID", card.Id), ("cCardCount", card.Count)]);
    }

    /// <summary>
    /// Finds the row only among the banners that are open now, and with it the player's own count
    /// and target there.
    /// </summary>
    static (SummonListRefData Row, Banner State) Open(Request request)
    {
        var row = Banners.Open.FirstOrDefault(row => row.ReferenceID == request.Int("pSummonListID"))
            ?? throw new Refusal(notexists_product);
        return (row, request.Get<Banners>().Of(row.ReferenceID));
    }

    /// <summary>
    /// One draw. A banner without a guest promises somebody legendary at the latest when its count is full.
    /// </summary>
    static (int Id, int Count) Draw(SummonListRefData banner, Banner state)
    {
        var grades = banner.Odds ?? throw new Refusal(DBError);
        state.Count++;
        // With nCount_mileage 100 and Count at 95, the fifth of ten draws is the promised one and
        // the other five bring Count to 5. A legendary card drawn by luck doesn't reset the count.
        if (banner.nCeiling_group > 0 && state.Count >= banner.nCount_mileage)
        {
            state.Count = 0;
            return Card(SUMMON_GRADE_TYPE.LEGEND);
        }
        // Takes the ratios off a random number until it falls below 0. With 70, 25 and 5, a roll
        // of 80 leaves 10 and then -15, which is the second grade.
        var left = World.Random.Next(grades.nTotalRatio);
        for (var grade = SUMMON_GRADE_TYPE.NORMAL; grade < SUMMON_GRADE_TYPE.MAX; grade++)
            if ((left -= grades.nGradeRatio[(int)grade]) < 0) return Card(grade);
        // Reached only when the ratios add up to less than nTotalRatio.
        throw new Refusal(DBError);

        (int, int) Card(SUMMON_GRADE_TYPE grade)
        {
            // Below PICKUP two neighbouring grades share a pool, the even one giving a whole card
            // and the odd one pieces: 2 and 3 both draw from pool 1. From PICKUP on the card is
            // the guest.
            var id = grade >= SUMMON_GRADE_TYPE.PICKUP ? banner.Guest(state.Target)
                : Rewards.Draw(banner.Pool((int)grade / 2), card => card.nRatio)?.nCardID ?? throw new Refusal(DBError);
            return (id, (int)grade % 2 == 0 ? Pieces.OfACard : SomePieces());
        }
    }

    static int SomePieces()
    {
        var one = DefaultDataTBL.GetData(DefaultData.summon_1_piece_ratio);
        var two = DefaultDataTBL.GetData(DefaultData.summon_2_piece_ratio);
        // With ratios 60, 30 and 10, rolls 0 to 59 give one piece, 60 to 89 two and 90 to 99
        // three.
        var luck = World.Random.Next(Math.Max(1, one + two + DefaultDataTBL.GetData(DefaultData.summon_3_piece_ratio)));
        return luck < one ? 1 : luck < one + two ? 2 : 3;
    }

    /// <summary>Enough summons: the guest comes without a draw.</summary>
    public static void TakeGuest(Request request, Reply reply)
    {
        var (row, state) = Open(request);
        // The counterpart of the promise in Draw: only banners without a ceiling group let their
        // count be traded for the guest.
        Unless(row.nCeiling_group == 0 && state.Count >= row.nCount_mileage, NotEnough_MissionCount);
        var (guest, count) = (row.Guest(state.Target), Pieces.OfAGuest);
        // 0 means that there is no guest; refused before the count is spent.
        Unless(guest != 0, Stale);
        // Subtracted, not reset, so what is over stays: 230 with a price of 200 leaves 30.
        state.Count -= row.nCount_mileage;
        if (row.OfHeroines) request.Get<Cards>().Add(guest, count, whole: true);
        else request.Get<Cards>().AddAide(guest, count, whole: true);
        reply.Row("oSummonInfo", ("summonID", row.ReferenceID), ("cSummonCount", state.Count),
            ("cRewardCardUidx", Key.Of(guest)), ("cRewardCardID", guest), ("cRewardCardCount", count));
    }

    // Banners on which the player chooses whom to look for; after some days others stand to choose

    public static void Choices(Request request, Reply reply)
    {
        var choosing = Banners.Open.Where(row => row.summonSelectType != SummonSelectType.None);
        reply.Rows("oInfo", choosing, row =>
        {
            var state = request.Get<Banners>().Of(row.ReferenceID);
            // Only here does a choice run out. Until this list is asked for again, Summon and
            // Choose go on with the old one.
            if (state.Until <= Day.Now) Renew(row, state);
            return
            [
                ("cSummonID", row.ReferenceID), ("cTargetID", state.Target), ("cRemainTimeSec", Day.SecondsUntil(state.Until)),
                ("cSummonCount", state.Count), ("cCardList", string.Concat(state.Choice.Select(card => $"{card}|"))),
            ];
        });
    }

    /// <summary>
    /// Clears the target and offers a new random selection for a new term, but leaves Count, so
    /// summons already made still count.
    /// </summary>
    static void Renew(SummonListRefData row, Banner state)
    {
        var choices = SummonSelectTBL.GetGroupData(row.OfHeroines ? HeroinesToChoose : AidesToChoose) ?? [];
        // Shuffling all and taking the first few gives a selection without repeats beyond those in
        // the table, and a shorter one if the table holds too few.
        int[] all = [.. choices.Select(choice => choice.cardId)];
        World.Random.Shuffle(all);
        var count = DefaultDataTBL.GetData(
            row.OfHeroines ? DefaultData.select_pickup_summon_nivra_count : DefaultData.select_pickup_summon_aide_count);
        (state.Target, state.Until, state.Choice) = (0, Day.Now + SummonListTBL.Choosing, [.. all.Take(count)]);
    }

    public static void Choose(Request request, Reply reply)
    {
        var row = Banners.Open.FirstOrDefault(row => row.ReferenceID == request.Int("pSummonID"));
        var state = request.Get<Banners>().Of(row?.ReferenceID ?? throw new Refusal(notexists_product));
        // Must be one of the cards on offer, and a target once set stays until Renew clears it.
        // Choosing starts a full new term.
        var target = request.Int("pTargetCardID");
        // A choice that ran out while the player looked at it still counts.
        Unless(state.Target == 0 && state.Choice.Contains(target), Stale);
        (state.Target, state.Until) = (target, Day.Now + SummonListTBL.Choosing);
        reply.Row("oInfo", ("cSummonID", row.ReferenceID), ("cTargetCardID", target),
            ("cRemainTimeSec", Day.SecondsUntil(state.Until)));
    }
}
