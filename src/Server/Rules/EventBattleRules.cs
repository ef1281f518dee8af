/*
 * Settles battles in event dungeons and event stages and hands out the star rewards of a stage
 * theme. Each request gets its event part and the player's progress from request.Part, which for
 * battles may still be those of an event that has just ended. The limits are tested against that
 * progress, then it is changed, and the reply and the rewards follow from the new state. Tell only
 * reads, and adds the running stage events to the common event reply.
 */
namespace Nivra.Server;

/// <summary>Dungeons and stages of events.</summary>
static class EventBattleRules
{
    /// <summary>The stages and themes, for the events' common reply.</summary>
    public static void Tell(Request request, Reply reply)
    {
        var parts = EventRules.Running(EVENT_TYPE.STAGE)
            .Select(part => (part.m_Index, Theme: part.m_TypeValue1, Progress: request.Get<Events>().Of(part.m_Index))).ToArray();
        reply.Rows("oThemeInfo", parts, part =>
        [
            ("cEventID", part.m_Index), .. part.Progress.Stages.Columns(part.Theme, StarRewards.Count),
            ("cTodayPlayCount", part.Progress.Plays), ("cAdsViewCount", part.Progress.Adverts),
        ]);
        reply.Rows("oStageInfo", parts.SelectMany(part => part.Progress.Stages.Stars, (part, stage) => (part, stage)), entry =>
        [
            ("cEventID", entry.part.m_Index), ("cStage", entry.stage.Key), ("cStar", entry.stage.Value),
            ("cIsLast", entry.stage.Key == entry.part.Progress.Stages.Last),
        ]);
    }

    /// <summary>Some battles a day are free, some more cost rubies. A step's own rewards come once, the box each time.</summary>
    public static void ClearDungeon(Request request, Reply reply)
    {
        var ((part, progress), profile) = (request.Part(EVENT_TYPE.DUNGEON), request.Get<Profile>());
        var steps = EventDungeonTBL.GetEventDungeonRefDataList(part.m_TypeValue1) ?? [];
        var place = steps.FindIndex(step => step.m_Index == request.Int("pStageID"));
        // FindIndex gives -1 while no step of this dungeon is recorded, so only place 0 passes the
        // test below. With last at 2, places 0 to 3 are open: all that were cleared and one new
        // step.
        var last = steps.FindIndex(step => step.m_Index == progress.Step);
        Unless(place >= 0 && place <= last + 1, Stale);
        Unless(progress.Plays < DefaultDataTBL.GetData(DefaultData.event_dungeon_play_num_max), Not_Enough_Count);
        // The difference is the zero-based number of the paid battle: with 3 free ones, the fourth
        // finds Plays at 3 and asks the price for 0. Below zero nothing is paid.
        if (progress.Plays - DefaultDataTBL.GetData(DefaultData.event_dungeon_play_num) is >= 0 and var paid)
            profile.PayRuby(DefaultDataTBL.PriceOfMore(DefaultData.event_dungeon_add_play_ruby_1, paid));

        progress.Plays++;
        // Repeating an earlier step must not set the progress back, so the further of the two is
        // kept.
        progress.Step = steps[Math.Max(place, last)].m_Index;
        request.Did(MISSION_TYPE.SPECIFY_EVENT_DUNGEON_PLAY);
        reply.Row("oAnsInfo", ("cRuby", profile.Ruby), ("cPlayCount", progress.Plays), ("cLastStageID", progress.Step));
        var (step, isFirst) = (steps[place], place > last);
        var rewards = isFirst ? Rewards.Of(step.m_RewardItemType, step.m_RewardItemID, step.m_RewardItemCount) : [];
        reply.Rows("oRewardInfo", request.Grant(rewards.Append(Rewards.Draw(step.m_ClearRewardBoxGroup))));
    }

    /// <summary>The first battle of a day is free, each further one costs an advert.</summary>
    public static void ClearStage(Request request, Reply reply)
    {
        var (part, progress) = request.Part(EVENT_TYPE.STAGE);
        var stages = EventStageTBL.GetStageList(part.m_TypeValue1);
        var stage = StageRules.Open(EventStageTBL.GetData(request.Int("pStageID")), progress.Stages, stages);
        Unless(stage.ThemaIndex == part.m_TypeValue1, DBError);
        // With no advert seen, Plays 0 passes and Plays 1 doesn't; one advert lets Plays 1 pass,
        // and so on.
        Unless(progress.Plays <= progress.Adverts, Not_Enough_Count);
        progress.Plays++;
        var isFirst = progress.Stages.Clear(stage.ReferenceID, request.Byte("pDeadCharCount"));
        request.Did(MISSION_TYPE.Main_Stage_Clear);
        reply.Row("oInfo", ("cTodayPlayCount", progress.Plays));
        reply.Rows("oRewardInfo",
            request.Grant(isFirst ? Rewards.Of(stage.RewardItemType, stage.RewardItemID, stage.RewardItemCount) : []));
    }

    /// <summary>All steps that are due.</summary>
    public static void TakeTheme(Request request, Reply reply)
    {
        var (part, progress) = request.Part(EVENT_TYPE.STAGE);
        var (way, theme) = (progress.Stages, EventStageThemeTBL.GetData(part.m_TypeValue1));
        var (stages, stars) = (EventStageTBL.GetStageList(part.m_TypeValue1), way.Stars.Values.Sum());
        Unless(theme != null && stages.Count > 0, DBError);
        // Steps count from 0 here, in the taken marks and in DropItemInfos, but from 1 in
        // IsEarned.
        int[] due = [.. Enumerable.Range(0, StarRewards.Count).Where(step =>
            StarRewards.IsEarned(step + 1, stages.Count, stars) && !way.IsTaken(theme!.ReferenceID, step))];
        Unless(due.Length > 0, NotEnough_MissionCount);
        // Marked before the reply is built, so that its columns already show these steps as taken.
        way.Take(theme!.ReferenceID, due);
        reply.Row("oInfo", way.Columns(theme.ReferenceID, StarRewards.Count))
            .Rows("oRewardInfo", request.Grant(due.Select(step => theme.DropItemInfos[step])));
    }
}
