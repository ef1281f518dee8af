/*
 * Tells how far the player is in event missions and mission passes, and gives out their rewards.
 * For missions, SpanOf chooses the period, and both the progress and the marks of what was taken
 * are read in that same period. For passes, each step has two separate marks, one for the free and
 * one for the bought track, and Due works out what is left of both. The take requests collect what
 * is due, set the marks and then grant, while Missions, Steps and the Waiting methods only report
 * for the screens and the lobby.
 */
namespace Nivra.Server;

/// <summary>The missions of events, and the mission passes with their free and their bought track.</summary>
static class EventMissionRules
{
    // Missions

    static IEnumerable<(EventSubRefData Part, EventMissionRefData Mission)> All() => EventRules.Running(EVENT_TYPE.MISSION)
        .SelectMany(part => EventMissionTBL.GetEventMissionRefData(part.m_TypeValue1), (part, mission) => (part, mission));

    /// <summary>
    /// A festival's missions begin anew with it; those of the attendance screen are there for good, and so is what somebody
    /// whom a mission names has reached.
    /// </summary>
    static Span SpanOf(EventMissionRefData mission) => mission.m_isDaily ? Span.Day
        : mission.m_Value2 > 0 || EventSubTBL.GetDataListbyGroupId(EventSubTBL.Attendance)
            .Exists(part => part.m_Type == EVENT_TYPE.MISSION && part.m_TypeValue1 == mission.m_GroupId) ? Span.Ever
        : Span.Round;

    /// <summary>
    /// For a mission that names a card, m_Value2 is passed on and SpanOf gives Ever, unless the
    /// mission is daily.
    /// </summary>
    static long Reached(Request request, EventMissionRefData mission) =>
        Progress.Of(request, mission.m_Type, SpanOf(mission), mission.m_Value2);

    /// <summary>Of the stars or the affection of a named card the client wants to hear only yes or no.</summary>
    public static int CountOf(Request request, EventMissionRefData mission) => mission.m_Type switch
    {
        MISSION_TYPE.SPECIFY_NIVRA_GRADE_GOAL or MISSION_TYPE.SPECIFY_AIDE_GRADE_GOAL
            or MISSION_TYPE.SPECIFY_NIVRA_AFFECTION_LEVEL =>
            Reached(request, mission) >= mission.m_Value1 ? 1 : 0,
        _ => (int)Math.Min(Reached(request, mission), int.MaxValue),
    };

    /// <summary>
    /// The marks lie in the same span as the progress, so a daily mission can be taken again when
    /// its count begins anew. If the two spans differed, a mission could stay closed or pay twice.
    /// </summary>
    static HashSet<int> Taken(Request request, EventMissionRefData mission) => request.Get<Events>().Taken.In(SpanOf(mission));

    static bool IsDue(Request request, EventMissionRefData mission) =>
        Reached(request, mission) >= mission.m_Value1 && !Taken(request, mission).Contains(mission.ReferenceID);

    static (string, object)[] Row(Request request, EventSubRefData part, EventMissionRefData mission) =>
    [
        ("cEventID", part.m_Index), ("cMissionUID", mission.ReferenceID), ("cUserCnt", CountOf(request, mission)),
        ("cIsReward", Taken(request, mission).Contains(mission.ReferenceID) ? 1 : 0),
    ];

    public static IEnumerable<(string, object)[]> Missions(Request request) =>
        All().Select(entry => Row(request, entry.Part, entry.Mission));

    public static void Take(Request request, Reply reply) => Take(request, reply, request.Int("pMissionID"));
    /// <summary>
    /// An id of 0 matches every mission of the part, so no real mission can have that number.
    /// </summary>
    public static void TakeAll(Request request, Reply reply) => Take(request, reply, 0);

    /// <param name="id">0 for all that are due.</param>
    static void Take(Request request, Reply reply, int id)
    {
        var (part, _) = request.Part(EVENT_TYPE.MISSION);
        var due = EventMissionTBL.GetEventMissionRefData(part.m_TypeValue1)
            .FindAll(mission => (id == 0 || mission.ReferenceID == id) && IsDue(request, mission));
        Unless(due.Count > 0, NotEnough_MissionCount);
        // Marked before the rows are built, so that the reply shows these missions as taken and no
        // longer due.
        foreach (var mission in due) Taken(request, mission).Add(mission.ReferenceID);
        reply.Set("oEventID", part.m_Index).Rows("oMissionInfo", due, mission => Row(request, part, mission));
        reply.Rows("oRewardInfo", request.Grant(due.SelectMany(mission => mission.m_RewardItems)));
    }

    // Passes

    static IReadOnlyList<MissionPassRefData> StepsOf(EventSubRefData part) => MissionPassTBL.GetPass(part.m_TypeValue1);

    /// <summary>
    /// A part for which the shop has no pass product counts as not bought, which leaves its free
    /// track open.
    /// </summary>
    static bool IsBought(Request request, EventSubRefData part) =>
        CashShopProductTBL.GetMissionPass(part.m_Index) is { } pass
        && request.Get<Purchases>().Sales.Count(pass.ReferenceID, default) > 0;

    static int CountOf(Request request, MissionPassRefData step) => (int)Progress.Of(request, (MISSION_TYPE)step.type);

    static (string, object)[] Row(Request request, EventSubRefData part, MissionPassRefData step)
    {
        var events = request.Get<Events>();
        return
        [
            ("cEventID", part.m_Index), ("cMissionUID", step.ReferenceID), ("cUserCnt", CountOf(request, step)),
            ("cIsReward", events.Taken.Ever.Contains(step.ReferenceID) ? 1 : 0),
            ("cIsPassReward", events.TakenOfPass.Contains(step.ReferenceID) ? 1 : 0),
        ];
    }

    public static IEnumerable<(string, object)[]> Steps(Request request) =>
        EventRules.Running(EVENT_TYPE.MISSION_PASS).SelectMany(part => StepsOf(part), (part, step) => Row(request, part, step));

    /// <summary>The free reward, and the others if the pass was bought, as far as they weren't taken.</summary>
    static IEnumerable<DropItem_Info> Due(Request request, MissionPassRefData step, bool isBought)
    {
        var events = request.Get<Events>();
        if (CountOf(request, step) < step.value) return [];
        // The first item of a step is the free reward, the rest belong to the bought track. With
        // three items, a player without the pass gets the first; after buying it, the same step is
        // due again for the second and third only.
        var free = events.Taken.Ever.Contains(step.ReferenceID) ? [] : step.rewardItems.Take(1);
        return isBought && !events.TakenOfPass.Contains(step.ReferenceID) ? free.Concat(step.rewardItems.Skip(1)) : free;
    }

    public static void TakeStep(Request request, Reply reply) => TakeSteps(request, reply, request.Int("pMissionID"));
    public static void TakeAllSteps(Request request, Reply reply) => TakeSteps(request, reply, 0);

    static void TakeSteps(Request request, Reply reply, int id)
    {
        var (events, (part, _)) = (request.Get<Events>(), request.Part(EVENT_TYPE.MISSION_PASS));
        var isBought = IsBought(request, part);
        // A step stays in the list as long as either track has something left, so a late purchase
        // brings finished steps back.
        var due = StepsOf(part).FindAll(step => (id == 0 || step.ReferenceID == id) && Due(request, step, isBought).Any());
        Unless(due.Count > 0, NotEnough_MissionCount);
        // The rewards must be put into an array before the marks are set: Due reads those marks,
        // and asked afterwards it would find nothing left to grant.
        DropItem_Info[] rewards = [.. due.SelectMany(step => Due(request, step, isBought))];
        foreach (var step in due)
        {
            events.Taken.Ever.Add(step.ReferenceID);
            // Without the pass this mark must stay unset, or the bought rewards of the step would
            // be lost to a player who buys it later.
            if (isBought) events.TakenOfPass.Add(step.ReferenceID);
        }
        reply.Set("oEventID", part.m_Index).Rows("oMissionInfo", due, step => Row(request, part, step));
        reply.Rows("oRewardInfo", request.Grant(rewards));
    }

    // What the screens ask for again, and the dots of the lobby

    /// <summary>1 for missions, 2 for passes.</summary>
    public static void Info(Request request, Reply reply)
    {
        var type = request.Count("pType", 2);
        reply.Set("oReqType", type).Rows("oMissionInfo", type == 1 ? Missions(request) : Steps(request));
    }

    /// <summary>
    /// A part comes up once for each mission that is due, but its dot is wanted once.
    /// </summary>
    public static IEnumerable<int> Waiting(Request request) =>
        All().Where(entry => IsDue(request, entry.Mission)).Select(entry => entry.Part.m_Index).Distinct();

    /// <summary>A second pass shows when everything of the one before it is taken.</summary>
    public static IEnumerable<int> WaitingPasses(Request request) => EventRules.Running(EVENT_TYPE.MISSION_PASS).Where(part =>
    {
        var (taken, isBought) = (request.Get<Events>().TakenOfPass, IsBought(request, part));
        // Passes are paired by number: an even one stands first, an odd one follows the number
        // before it. So 4 needs nothing, while 5 waits for 4, if there is a part with that number.
        var before = part.m_Index % 2 == 0 ? null : EventSubTBL.GetData(part.m_Index - 1);
        // The pass before is judged by the marks of its bought track, which are set only when
        // steps are taken with the pass bought; taking the free rewards alone doesn't open the
        // second.
        return StepsOf(part).Exists(step => Due(request, step, isBought).Any())
            && (before == null || StepsOf(before).TrueForAll(step => taken.Contains(step.ReferenceID)));
    }).Select(part => part.m_Index);
}
