namespace Nivra.Server;

/// <summary>The idle reward: so much a minute at the furthest stage, more with a better lab, and now and then a find.</summary>
static class IdleRules
{
    const int FastMinutes = 120;

    /// <summary>What a minute yields for certain; nothing before the first stage is cleared.</summary>
    public static DropItem_Info[] Rates(this Request request)
    {
        if (Furthest(request) is not { } stage) return [];
        var bonus = LabResourceTBL.GetBonusStatPers(request.Get<Profile>().ResourceLab) ?? [0, 0, 0];
        return
        [
            new(REWARD_ITEM_TYPE.USER_EXP, 0, stage.Accumulate_UserExp),
            new(REWARD_ITEM_TYPE.GOLD, 0, Raised(stage.Accumulate_Gold, bonus[0])),
            new(stage.Accumulate_RewardType, stage.Accumulate_RewardID, Raised(stage.Accumulate_RewardCount, bonus[1])),
            new(stage.Accumulate_RewardType_2, stage.Accumulate_RewardID_2, Raised(stage.Accumulate_RewardCount_2, bonus[2])),
        ];

        // Term by term as the idle popup shows it.
        static int Raised(int amount, float tenths) => amount + Whole.Of(tenths * .1f * amount * .01f);
    }

    static StageReferenceData? Furthest(Request request) => StageTBL.GetData(request.Get<Campaign>().Normal.Reached);

    static void Yield(Request request, Idle idle, int minutes)
    {
        foreach (var rate in request.Rates()) idle.Add(rate.eType, rate.nID, rate.nCount * minutes);
        foreach (var group in Furthest(request)!.Accumulate_DropGroupID)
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
        reply.Rows("oRewardInfo", request.Gather().Piles, pile =>
            [("cRewardType", pile.Kind), ("cRewardID", pile.Id), ("cRewardCount", (int)Math.Min(pile.Count, int.MaxValue))]);
    }

    public static void Collect(Request request, Reply reply)
    {
        Unless(Furthest(request) != null, Not_Exists_ClearStage);
        var idle = request.Gather();
        Unless(idle.Piles.Count > 0, Not_Exists_AccumulatedReward);
        // The minute that has begun goes on; what lay beyond the cap is lost.
        var rest = idle.Seconds / 60 > idle.Minutes ? 0 : idle.Seconds % 60;
        idle.Since = Day.Now.AddSeconds(-rest);

        var rows = request.GrantWithLevel(Take(idle), out var rubies);
        reply.Row("oAnsInfo", ("cLevel", request.Get<Profile>().Level), ("cRewardRuby", rubies), ("ElapsedTimeSec", rest));
        reply.Rows("oRewardInfo", rows);
        request.Did(MISSION_TYPE.Accumulated_Reward);
    }

    static List<DropItem_Info> Take(Idle idle)
    {
        List<DropItem_Info> rewards = [.. idle.Piles.Select(pile => new DropItem_Info(pile.Kind, pile.Id, pile.Count))];
        idle.Piles.Clear();
        idle.Minutes = 0;
        return rewards;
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
        if (paid >= 0) profile.PayRuby(DefaultDataTBL.GetData(DefaultData.fast_reward_add_play_ruby_1 + Math.Min(paid, 4)));

        var yield = new Idle();
        Yield(request, yield, FastMinutes);
        reply.Row("oAnsInfo", ("cLeftRuby", profile.Ruby));
        reply.Rows("oRewardInfo", request.Grant(Take(yield)));
        request.Did(MISSION_TYPE.Accumulated_DirectReward);
    }
}
