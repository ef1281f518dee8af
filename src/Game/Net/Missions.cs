/*
 * Asks for mission lists, collects mission rewards and reports watched adverts. Progress from
 * lists and rewards reaches MissionManager through TakeMissions. Both reward calls go through
 * TakeMissionRewards first, so the player's state is up to date before a tutorial is offered or
 * the popup opens.
 */
namespace Nivra.Game;

/// <summary>Daily, weekly and guide missions and achievements.</summary>
public static partial class NetManager
{
    public static void MissionList(MissionCategory category, Action<bool>? done = null) =>
        Send(NETCALL.MissionList, "MissionList", [("pCategory", (int)category)], reply => TakeMissions(reply, "oInfo"), done);

    /// <summary>
    /// The category comes from the reply, not from the request, and holds for all rows under the
    /// key. Lists come under "oInfo", progress after a reward under "oMissionInfo".
    /// </summary>
    static void TakeMissions(Row reply, string key)
    {
        var category = (MissionCategory)reply.Byte("oCategory");
        foreach (var row in reply.Rows(key))
            MissionManager.I.AddMissionData(category, row.Int("cMissionUID"), row.Int("cUserCnt"), row.Byte("cIsReward") != 0);
    }

    public static void MissionReward(MissionCategory category, int mission, Action<bool>? done = null) =>
        Send(NETCALL.MissionReward, "MissionReward", [("pCategory", (int)category), ("pMissionID", mission)], reply =>
        {
            var rewards = TakeMissionRewards(reply);
            if (category == MissionCategory.Guide) TutorialUI.Offer(TUTORIAL_CONDITION_TYPE.RECEIVE_GUIDE_REWARD);
            NetReceive.Show(rewards);
        }, done);

    /// <param name="page">Of the guide; 0 for the other categories.</param>
    public static void MissionRewardAll(MissionCategory category, int page, Action<bool>? done = null) =>
        Send(NETCALL.MissionRewardAll, "MissionRewardAll", [("pCategory", (int)category), ("pStepLevel", page)],
            reply =>
            {
                var rewards = TakeMissionRewards(reply);
                if (category == MissionCategory.Guide) TutorialUI.Offer(TUTORIAL_CONDITION_TYPE.RECEIVE_GUIDE_REWARD);
                NetReceive.Show(rewards);
            }, done);

    /// <summary>
    /// Grants the rewards, then stores the new progress and logs one entry for each mission in the
    /// reply.
    /// </summary>
    static List<DropItem_Info> TakeMissionRewards(Row reply)
    {
        var category = reply.Byte("oCategory");
        var rewards = reply.Rewards();
        // ExcuteReward gives nothing for mission points, so their id is free to carry the
        // category's picture for the popup.
        foreach (var points in rewards.Where(reward => reward.eType == REWARD_ITEM_TYPE.MISSION_POINT))
            points.nID = MissionPoints.PictureOf((MissionCategory)category);
        TakeMissions(reply, "oMissionInfo");
        foreach (var row in reply.Rows("oMissionInfo")) Analytics.SetMissionLog(category, row.Int("cMissionUID"));
        return rewards;
    }

    /// <summary>The advert that a mission asks for has been watched.</summary>
    public static void ViewAdsMission(int mission, Action<bool>? done = null) =>
        Send(NETCALL.View_Ads_Mission, "ViewAdsMission", [("pMissionID", mission)], reply =>
        {
            var info = reply.First("oInfo");
            var (id, count) = (info.Int("cMissionID"), info.Int("cUserCnt"));
            // The reply has an id and a count but no category, so ordinary missions are searched
            // first, then event missions. The reward flag is kept from the stored data. An id that
            // neither search resolves changes nothing, yet the handler still counts as a success.
            if (MissionManager.I.GetMissionData(id) is { } normal)
                MissionManager.I.AddMissionData(normal.category, id, count, normal.isReward);
            else if (EventManager.I.GetMissionData(id) is { } ofEvent && EventMissionTBL.GetData(id) is { } row
                && EventManager.I.GetEventSubDataFromMissionGroupID(row.m_GroupId) is { } subEvent)
                EventManager.I.AddEventMissionData(subEvent.m_RefData.m_Index, id, count, ofEvent.isReward);
        }, done);
}
