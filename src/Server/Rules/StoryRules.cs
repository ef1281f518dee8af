/*
 * Pays for stories on their first play and for the daily talk, and counts the adverts watched for
 * extra battles. Find looks a story up, checks the player's progress and returns its reward, or
 * null while it is closed; Reward pays from that and IsOpen just tests it. Paid stories are
 * remembered in the profile, talks and most adverts in Uses, and adverts for event stages on the
 * event's own progress. Watching an advert here only raises a count; the hard campaign's count is
 * spent in StageRules.ClearHard.
 */
namespace Nivra.Server;

/// <summary>Stories give something when they are played for the first time, and a talk each day does.</summary>
static class StoryRules
{
    public static void Reward(Request request, Reply reply)
    {
        var story = request.Int("pStoryID");
        // An unknown story and a closed one are refused alike, since Find returns null for both.
        var reward = Find(request, story) ?? throw new Refusal(Not_Exists_ClearStage);
        Unless(reward.eType != REWARD_ITEM_TYPE.NONE, Aleady_Get_Reward);
        // Add both tests and records: it is false when the story was there already, so a second
        // call ends before the grant.
        Unless(request.Get<Profile>().Stories.Add(story), Aleady_Get_Reward);
        reply.Row("oReward", [("cStoryID", story), .. request.Grant(reward)]);
    }

    public static bool IsOpen(Request request, int story) => Find(request, story) != null;

    /// <summary>Nothing for a story that isn't open yet.</summary>
    static DropItem_Info? Find(Request request, int story)
    {
        var cards = request.Get<Cards>();
        // The first table that knows the id decides, even if the story is closed there. A
        // type_value of 0 needs no cleared stage.
        if (StoryStageTBL.GetData(story) is { } stage)
            return stage.type_value == 0 || request.Get<Campaign>().Normal.Stars.ContainsKey(stage.type_value) ? Of(stage) : null;
        // One part of any event with that stage cleared is enough.
        if (StoryEventTBL.GetData(story) is { } ofEvent)
            return request.Get<Events>().Parts.Values.Any(part => part.Stages.Stars.ContainsKey(ofEvent.type_value))
                ? Of(ofEvent)
                : null;
        // Being listed is not enough: the heroine needs at least one star and the affection level
        // of the row.
        if (StoryCharacterTBL.GetData(story) is { } ofHeroine)
            return cards.Heroines.TryGetValue(ofHeroine.CharacterID, out var heroine) && heroine.Star > 0
                && AffectData.GetAffectionLevel(heroine.Affection) >= ofHeroine.OpenLv ? OfCard(ofHeroine) : null;
        if (StoryAideTBL.GetData(story) is { } ofAide)
            return cards.Aides.TryGetValue(ofAide.CharacterID, out var aide) && aide.Star >= ofAide.OpenGrade
                ? OfCard(ofAide)
                : null;
        return null;

        static DropItem_Info Of(StoryStageReferenceData row) => new(row.reward_type, row.reward_item_id, row.reward_item_count);
        static DropItem_Info OfCard(StoryCardRef row) => new(row.RewardType, row.RewardID, row.RewardCount);
    }

    /// <summary>The better the answers, the further behind in the talk's row stands the reward.</summary>
    public static void DailyTalk(Request request, Reply reply)
    {
        var talk = StoryDailytalkTBL.GetData(request.Int("pStoryID")) ?? throw new Refusal(DBError);
        // Talks are numbered by the day of the month: on the 5th, talk 5 is current, and another
        // number passes only if it is the day of Day.Lately.
        var (uses, isOld) = (request.Get<Uses>(), talk.number != Day.Today.Day);
        var before = uses[Use.DailyTalk];
        Unless(!isOld || talk.number == Day.Lately.Day, Stale);
        // The first talk comes on top of the added ones: with an add count of 2, earlier counts of
        // 0, 1 and 2 pass and 3 is refused.
        Unless(before <= DefaultDataTBL.GetData(DefaultData.daily_talk_add_count), Not_Enough_Count);
        uses[Use.DailyTalk] = request.Spend(before, Use.LateTalk, isOld);
        // Of yesterday's talks only the one that went on at midnight may end.
        Unless(!isOld || uses[Use.DailyTalk] == before, Stale);
        // Answers count from 0, which is also what a skipped talk reports.
        var choice = Math.Clamp(request.Int("pSelectIndex"), 0, talk.rewardIndex.Length - 1);
        // The clamp keeps the index inside the row: with three rewards, -1 takes the first and 7
        // the last.
        var reward = ItemBoxTBL.GetData(talk.rewardIndex[choice]) ?? throw new Refusal(DBError);
        var gift = new DropItem_Info(reward.ItemType, reward.ItemID, reward.ItemCount);
        reply.Row("oReward", [("cTalkCount", uses[Use.DailyTalk]), .. request.Grant(gift)]);
    }

    /// <summary>An advert was watched for one more battle.</summary>
    public static void ViewAdvert(Request request, Reply reply)
    {
        var (kind, value, value2) = (request.Byte("pAdsType"), request.Byte("pTypeValue"), request.Int("pTypeValue2"));
        // Here pTypeValue2 names the event part, and the count is kept with that part instead of
        // in Uses.
        if (kind == 3)
        {
            // For one more battle on the stages of an event
            var progress = request.Get<Events>().Of(value2);
            Unless(EventSubTBL.GetData(value2)?.m_Type == EVENT_TYPE.STAGE, DBError);
            request.Did(MISSION_TYPE.AD_Play);
            reply.Row("oInfo",
                ("cAdsType", kind), ("cTypeValue", value), ("cTypeValue2", value2), ("cAdsViewCount", ++progress.Adverts));
            return;
        }
        // A kind not listed, or kind 1 with an element outside FIRE to DARK, becomes null and is
        // refused below.
        Use? use = kind switch
        {
            1 when value is >= (int)PROPERTY.FIRE and <= (int)PROPERTY.DARK => ModeRules.AdvertOf((PROPERTY)value),
            2 => Use.TrainingAdvert,
            4 => Use.SubjugationAdvert,
            5 => Use.HardStageAdvertWatched,
            _ => null,
        };
        Unless(use != null, DBError);
        var uses = request.Get<Uses>();
        // Only hard stage adverts have a limit here, checked before the count rises: with a limit
        // of 3, the fourth is refused.
        Unless(use != Use.HardStageAdvertWatched || uses[Use.HardStageAdvertWatched] < StageManager.MaxHardAdsBalttleCount,
            Not_Enough_Count);
        // Only the number in the reply stops at 255; the stored count goes on.
        var count = Math.Min(++uses[use!.Value], byte.MaxValue);
        request.Did(MISSION_TYPE.AD_Play);
        reply.Row("oInfo", ("cAdsType", kind), ("cTypeValue", value), ("cTypeValue2", value2), ("cAdsViewCount", count));
    }
}
