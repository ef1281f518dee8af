/*
 * Runs the normal and the hard campaign: lists their stages, books cleared battles with their
 * rewards, and pays out the star rewards of themes. The progress of each campaign is a Way, so the
 * private helpers and Open are written once and are handed the normal or the hard one. A clear
 * goes through Open, is then marked on the Way, and the Way's answer whether it was the first one
 * decides what is granted. Theme rewards are worked out from the stars those clears left on the
 * same Way.
 */
namespace Nivra.Server;

/// <summary>The campaign: battles won, stars, and the rewards of themes.</summary>
static class StageRules
{
    public static void GetStage(Request request, Reply reply)
    {
        var campaign = request.Get<Campaign>();
        reply.Set("oAR_ElapsedTimeSec", request.Get<Idle>().Seconds);
        Stages(reply, campaign.Normal, campaign.Normal.Last);
        if (campaign.Floors.Count > 0)
            reply.Rows("oInfinityTowerInfo", campaign.Floors, floor => [("cType", floor.Key), ("cStage", floor.Value)]);
    }

    public static void HardInfo(Request request, Reply reply)
    {
        var (hard, uses) = (request.Get<Campaign>().Hard, request.Get<Uses>());
        reply.Row("oInfo",
            ("cStageHardAdsPlayCnt", uses[Use.HardStageAdvert]), ("cStageHardAdsViewCnt", uses[Use.HardStageAdvertWatched]));
        // Also asked at midnight, when a chosen stage must not change under the player's finger.
        Stages(reply, hard, request.Get<Session>().IsFirst(request.Call) ? hard.Last : 0);
    }

    /// <summary>
    /// A stage counts as last when its id equals the argument, so HardInfo passes 0 to mark none.
    /// </summary>
    static void Stages(Reply reply, Way way, int last) => reply.Rows("oStageInfo", way.Stars, stage =>
        [("cStage", stage.Key), ("cStar", stage.Value), ("cIsReward", true), ("cIsLast", stage.Key == last)]);

    /// <summary>A stage is open when it is the first or the one before it was cleared.</summary>
    public static T Open<T>(T? stage, Way way, IReadOnlyList<T> all) where T : CampaignStage
    {
        // Must come first: the next check reads the stage's id.
        Unless(stage != null, DBError);
        // A stage already cleared stays open for replays. Otherwise some stage must name it as
        // NextStageID and have stars: if A leads to B, B opens with A's first clear.
        Unless(stage == all[0] || way.Stars.ContainsKey(stage!.ReferenceID) || all.Exists(before =>
            before.NextStageID == stage.ReferenceID && way.Stars.ContainsKey(before.ReferenceID)), Not_Exists_ClearStage);
        return stage!;
    }

    public static void Clear(Request request, Reply reply)
    {
        var way = request.Get<Campaign>().Normal;
        var stage = Open(StageTBL.GetData(request.Int("pStage")), way, StageTBL.All);
        request.Gather();
        // Tells whether the stage was new. A repeat is still booked and counted for missions, but
        // grants an empty list.
        var isFirst = way.Clear(stage.ReferenceID, request.Byte("pDeadCharCount"));
        request.Did(MISSION_TYPE.Main_Stage_Clear);
        reply.Rows("oRewardInfo", request.GrantWithLevel(isFirst ? stage.dropItems : [], out _));
        // Read after the grant, so that the level includes what the rewards brought.
        reply.Row("oAnsInfo", ("cLevel", request.Get<Profile>().Level));
    }

    public static void ClearHard(Request request, Reply reply)
    {
        var campaign = request.Get<Campaign>();
        var opener = ContentsOpenStageTBL.GetData(CONTENT_OPEN_STAGE_TYPE.HARD_STAGE);
        // Without an opener row the hard campaign is open from the start.
        Unless(opener is null || campaign.Normal.Reached >= opener.m_StageNo, Not_Exists_ClearStage);
        var stage = Open(HardStageTBL.GetData(request.Int("pStageID")), campaign.Hard, HardStageTBL.All);

        var (uses, bag) = (request.Get<Uses>(), request.Get<Bag>());
        var ticket = DefaultDataTBL.GetData(DefaultData.hard_stage_ticket_id);
        var forAdvert = request.Flag("pAdsPlay");
        if (forAdvert)
        {
            // Watched adverts are credit, raised by StoryRules.ViewAdvert: with 2 watched and 1
            // used one battle is left, with 2 used none.
            Unless(uses[Use.HardStageAdvert] < uses[Use.HardStageAdvertWatched], Not_Enough_Count);
            uses[Use.HardStageAdvert]++;
        }
        else bag.Take(ticket, 1);

        var isFirst = campaign.Hard.Clear(stage.ReferenceID, request.Byte("pDeadCharCount"));
        request.Did(MISSION_TYPE.Main_Stage_Clear);
        // The result has room for four: gold is what needs it least.
        var rewards = stage.dropItems.Reverse().Prepend(Rewards.Draw(stage.m_ClearRewardBoxGroup));
        reply.Row("oAnsInfo", ("cAdsPlay", forAdvert),
            ("cTicketItemKey", Key.Of(ticket)), ("cLeftTicketCount", bag.Count(ticket)));
        // Unlike on a normal stage, a repeat pays too; only InitialDropItem is kept for the first
        // clear. With drops a, b the rows are the initial item, the drawn one, b, a.
        reply.Rows("oRewardInfo", request.Grant(isFirst ? rewards.Prepend(stage.InitialDropItem) : rewards));
    }

    // Themes

    public static void Theme(Request request, Reply reply) =>
        Tell(reply, request.Get<Campaign>().Normal, request.Int("pThemeIdx"));
    public static void HardTheme(Request request, Reply reply) =>
        Tell(reply, request.Get<Campaign>().Hard, request.Int("pThemeIdx"));

    static void Tell(Reply reply, Way way, int theme) => reply.Row("oInfo", way.Columns(theme, StarRewards.Count));

    public static void TakeTheme(Request request, Reply reply)
    {
        var row = ThemaTBL.GetData(request.Int("pThemeIdx"));
        // An unknown theme gets this far as a null row and is refused in Take.
        Take(request, reply, request.Get<Campaign>().Normal, row, StageTBL.GetSubStageList(row?.ThemaNo ?? 0),
            [request.Count("pRewardNo", StarRewards.Count)]);
    }

    /// <summary>Names no step: all that are due.</summary>
    public static void TakeHardTheme(Request request, Reply reply)
    {
        var row = HardStageThemeTBL.GetData(request.Int("pThemeIdx"));
        Take(request, reply, request.Get<Campaign>().Hard, row, HardStageTBL.GetSubStageList(row?.ReferenceID ?? 0), [1, 2, 3]);
    }

    /// <summary>
    /// Steps count from 1, while the Way and dropItems count from 0. Two filters in turn give two
    /// different refusals: nothing earned, or everything earned already taken. If steps 1 and 2 are
    /// earned and 1 is taken, only step 2 is left and pays dropItems[1].
    /// </summary>
    static void Take(
        Request request, Reply reply, Way way, ThemaReferenceData? row, IReadOnlyCollection<CampaignStage> stages, int[] steps)
    {
        Unless(row != null && stages.Count > 0, DBError);
        var theme = row!.ReferenceID;
        // Stages not yet cleared add 0.
        var stars = stages.Sum(stage => way.Stars.GetValueOrDefault(stage.ReferenceID));
        steps = [.. steps.Where(step => StarRewards.IsEarned(step, stages.Count, stars))];
        Unless(steps.Length > 0, NotEnough_MissionCount);
        steps = [.. steps.Where(step => !way.IsTaken(theme, step - 1))];
        Unless(steps.Length > 0, Aleady_Get_Reward);

        // Marked before Tell, so that the reply already shows the steps as taken.
        way.Take(theme, steps.Select(step => step - 1));
        Tell(reply, way, theme);
        reply.Rows("oRewardInfo", request.Grant(steps.Select(step => row.dropItems[step - 1])));
    }
}
