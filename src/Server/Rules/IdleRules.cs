namespace Nivra.Server;

/// <summary>The idle reward: so much a minute at the furthest stage, more with a better lab, and now and then a find.</summary>
static class IdleRules
{
    const int FastMinutes = 120;

    static StageReferenceData? Furthest(Request request) => StageTBL.GetData(request.Get<Campaign>().Normal.Reached);

    static void Yield(Request request, Idle idle, int minutes)
    {
        var stage = Furthest(request)!;
        foreach (var (kind, id, count) in IdleYield.OfMinute(stage, request.Get<Profile>().ResourceLab))
            idle.Add(kind, id, count * minutes);
        foreach (var group in stage.Accumulate_DropGroupID)
        {
            if (DropTBL.GetDropGroupList(group) is not { nTotalRatio: > 0 } drops) continue;
            for (var minute = 0; minute < minutes; minute++)
                if (Rewards.Draw(drops.ItemList, drop => drop.nRatio) is { } found)
                    idle.Add(found.ItemType, found.nItemID, found.nItemCount);
        }
    }

    /// <summary>Brings the piles up to date. Rules call it before they change what a minute yields.</summary>
    public static Idle Gather(this Request request)
    {
        var idle = request.Get<Idle>();
        if (Furthest(request) == null) return idle;
        var most = (DefaultDataTBL.GetData(DefaultData.ah_max_hour_basic) + request.Monthly(MonthlyType.Accumulated_Time)) * 60;
        var minutes = Math.Min(idle.Seconds / 60, most);
        if (minutes <= idle.Minutes) return idle;
        Yield(request, idle, minutes - idle.Minutes);
        idle.Minutes = minutes;
        return idle;
    }

    public static void Show(Request request, Reply reply)
    {
        Unless(Furthest(request) != null, Not_Exists_ClearStage);
        reply.Rows("oRewardInfo", request.Gather().Ready, pile =>
            [("cRewardType", pile.eType), ("cRewardID", pile.nID), ("cRewardCount", (int)Math.Min(pile.nCount, int.MaxValue))]);
    }

    public static void Collect(Request request, Reply reply)
    {
        Unless(Furthest(request) != null, Not_Exists_ClearStage);
        var idle = request.Gather();
        Unless(idle.Ready.Count > 0, Not_Exists_AccumulatedReward);
        // The minute that has begun goes on; what lay beyond the cap is lost.
        var rest = idle.Seconds / 60 > idle.Minutes ? 0 : idle.Seconds % 60;
        idle.Since = Day.Now.AddSeconds(-rest);

        var rows = request.GrantWithLevel(idle.Take(), out var rubies);
        reply.Row("oAnsInfo", ("cLevel", request.Get<Profile>().Level), ("cRewardRuby", rubies), ("ElapsedTimeSec", rest));
        reply.Rows("oRewardInfo", rows);
        request.Did(MISSION_TYPE.Accumulated_Reward);
    }

    /// <summary>Two hours at once: the first of a day free, the others for more and more rubies.</summary>
    public static void CollectFast(Request request, Reply reply)
    {
        Unless(Furthest(request) != null, Not_Exists_ClearStage);
        var (profile, uses) = (request.Get<Profile>(), request.Get<Uses>());
        var used = uses[Use.FastIdleReward]++;
        var most = DefaultDataTBL.GetData(DefaultData.fast_reward_day_count_basic)
            + request.Monthly(MonthlyType.Accumulated_Fast_Count);
        Unless(used < most, Not_Enough_Count);
        var paid = used - 1 - request.Monthly(MonthlyType.Accumulated_Fast_Free);
        if (paid >= 0) profile.PayRuby(DefaultDataTBL.PriceOfMore(DefaultData.fast_reward_add_play_ruby_1, paid));

        var yield = new Idle();
        Yield(request, yield, FastMinutes);
        reply.Row("oAnsInfo", ("cLeftRuby", profile.Ruby));
        reply.Rows("oRewardInfo", request.Grant(yield.Take()));
        request.Did(MISSION_TYPE.Accumulated_DirectReward);
    }
}
