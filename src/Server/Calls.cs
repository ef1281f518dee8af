namespace Nivra.Server;

/// <summary>Every call the server answers, by the name in its address.</summary>
static class Calls
{
    /// <summary>Asked before anybody has logged in.</summary>
    public static readonly HashSet<string> Anonymous = ["GetServerTime", "GetStopServerTime"];

    public static readonly Dictionary<string, Rule> All = new()
    {
        ["GetServerTime"] = (_, reply) => reply.Set("oUnixTimeStamp", UnixTimeStamp.ConvertToUnixTimeStamp(Day.Now)),
        ["GetStopServerTime"] = (_, reply) => reply.Row("oInfo", ("remainStartSecond", -1), ("remainEndSecond", -1)),
        ["Login"] = AccountRules.Login,
        ["UserInit"] = AccountRules.UserInit,
        ["ResetDailyData"] = AccountRules.ResetDailyData,

        // What the login asks for next
        ["SelectPickupInfo"] = (_, reply) => reply.Rows("oInfo", []),
        ["PurchaseList"] = (_, reply) => reply.Rows("oShopInfo", []).Rows("oProductInfo", []).Rows("oHotDealProductInfo", []),
        ["GetStage"] = (_, reply) => reply.Set("oAR_ElapsedTimeSec", 0).Rows("oStageInfo", []),
        ["AttributeDungeonInfo"] = (_, reply) => reply.Set("oRemainTimeSec", Day.SecondsLeft),
        ["TrainingCenterInfo"] = (_, reply) => reply.Row("oInfo",
            ("cRank", 0), ("cMaxDamage", 0), ("cTodayPlayCount", 0), ("cRemainTimeSec", Day.SecondsLeft), ("cAdsViewCount", 0)),
        ["StrategyTrainingInfo"] = (_, reply) => reply.Row("oInfo",
            ("cRank", 0), ("cClearLevel", 0), ("cClearTurn", 0), ("cIsReward", false), ("cRewardRemainTimeSec", Day.SecondsLeft),
            ("cSeasonRemainTimeSec", Day.MonthSecondsLeft), ("cIsRankReward", true), ("cSeasonNo", 1)),
        ["FindDiffStageInfo"] = (_, _) => { },
        ["FindHiddenStageInfo"] = (_, _) => { },
        ["SlidingStageInfo"] = (_, _) => { },
        ["StageHard_Info"] = (_, reply) => reply.Row("oInfo", ("cStageHardAdsPlayCnt", 0), ("cStageHardAdsViewCnt", 0)).Rows("oStageInfo", []),
        ["SingleArenaMyInfo"] = (_, reply) => reply.Row("oMyInfo",
            ("cRank", 0), ("cPrevRank", 0), ("cPoint", 0), ("cRecvPlayRewardStep", 0), ("cTotalPlayCount", 0), ("cPlayCount", 0),
            ("cSeasonNo", 1), ("cRemainTimeSec", Day.WeekSecondsLeft), ("cIsRankReward", true)),
        ["HOFInfo"] = (_, reply) => reply.Rows("oRewardInfo", []),
    };
}
