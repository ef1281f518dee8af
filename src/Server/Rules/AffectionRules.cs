/*
 * Raises a heroine's affection by gifts or by a date, and changes what she wears. Each method
 * looks the card up with Awake, checks the request, changes the card and answers with its new
 * state. Present and Date both add their points through Warm.
 */
namespace Nivra.Server;

/// <summary>Presents, dates and costumes.</summary>
static class AffectionRules
{
    /// <summary>
    /// Added as long, since the sum of two ints could overflow; it stops at the highest int.
    /// </summary>
    static void Warm(Heroine card, int points) =>
        card.Affection = (int)Math.Min((long)card.Affection + points, int.MaxValue);

    public static void Present(Request request, Reply reply)
    {
        var (bag, id) = (request.Get<Bag>(), request.Id("pCardKey"));
        var card = request.Get<Cards>().Awake(id);
        Unless(AffectData.GetAffectionLevel(card.Affection) < ExpAffectionTBL.GetMaxLevel(), Max_Card_Level);
        List<int> given = [];
        // The list goes item, amount, item, amount. An odd number leaves a last piece with one
        // entry, which the pattern below refuses, as it does an amount of 0 or less.
        foreach (var pair in request.List("pUseItemKeyList").Chunk(2))
        {
            var item = Key.Id(pair[0]);
            Unless(pair is [_, > 0] && ItemTBL.GetData(item)?.MainCategory == ITEM_CATEGORY.PRESENT, DBError);
            bag.Take(item, pair[1]);
            given.Add(item);
            // Capped before the cast, so that a huge amount can't turn negative.
            Warm(card, (int)Math.Min(GiftTBL.WorthOf(item, id) * pair[1], int.MaxValue));
            request.Did(MISSION_TYPE.NIVRA_Gift, pair[1]);
        }
        Unless(given.Count > 0, NotEnough_Material);
        reply.Row("oInfo", ("cUidx", Key.Of(id)), ("cAffectionExp", card.Affection));
        // An item may be named twice in the list, but gets one row with what is left in the end.
        reply.Rows("oItemInfo", given.Distinct(), item => [("cItemUidx", Key.Of(item)), ("cLeftStackCount", bag.Count(item))]);
    }

    public static void Date(Request request, Reply reply)
    {
        var (uses, id) = (request.Get<Uses>(), request.Id("pCardKey"));
        var card = request.Get<Cards>().Awake(id);
        var date = StoryDateTBL.GetData(request.Int("pStoryID"));
        // An unknown date is null, which equals no id, so it is refused as well.
        Unless(date?.CharacterID == id, DBError);
        var most = DefaultDataTBL.GetData(DefaultData.go_out_count_max) + request.Monthly(MonthlyType.Date_Count);
        Unless(uses[Use.Date] < most, Not_Enough_Count);
        uses[Use.Date] = request.Spend(uses[Use.Date], Use.LateDate);
        // No date can go better than with all its good answers.
        var best = StoryDialogueTBL.GetDialogueList(date!.ReferenceID)?.Sum(line => Math.Max(0, line.AffectionPoint)) ?? 0;
        // The client reports the points, so they are held between 0 and the best sum: lines worth
        // 5, -2 and 3 allow 8.
        Warm(card, Math.Clamp(request.Int("pResult"), 0, best));
        request.Did(MISSION_TYPE.NIVRA_Date);
        reply.Row("oInfo", ("cUidx", Key.Of(id)), ("cAffectionExp", card.Affection), ("cLeftPlayCount", uses[Use.Date]));
    }

    /// <summary>0 is the costume she came in.</summary>
    public static void ChangeCostume(Request request, Reply reply)
    {
        var (cards, id, skin) = (request.Get<Cards>(), request.Id("pCardUidx"), request.Int("pSkinIdx"));
        var card = cards.Awake(id);
        // A bought costume must be both owned and hers; 0 and her own need no ownership.
        Unless(skin == 0 || skin == CharacterTBL.GetData(id)?.SkinID
            || cards.Skins.Contains(skin) && SkinTBL.GetData(skin)?.BaseCharID == id, CardskinNotCondition);
        card.Skin = skin;
        reply.Row("oInfo", ("cUidx", Key.Of(id)), ("cSkinID", skin));
    }
}
