namespace Nivra.Server;

/// <summary>The codes of a reply that the local server uses; the client knows what to say to each.</summary>
public enum Result
{
    Duplication_Connect = 99, ExistID = 109, SUCCESS = 200, UserInit = 300, DBError = 500, Not_Enough_Count = 506,
    Not_Exists_Coupon = 800, Used_Coupon = 801, Expired_Coupon = 802, Used_CouponType = 803,
    CardskinNotCondition = 2003, Max_Card_Level = 2010, NotEnough_Material = 2011, NotEnough_Gold = 2101, NotRuby = 2505,
    NotEnough_MissionCount = 2506, Already_Ads_Summon = 2602, Already_Reward = 3001, finished_purchase = 8006,
    notexists_product = 8007, Error_Buy_Limit = 8202, Not_Exists_ClearStage = 100101, Not_Exists_AccumulatedReward = 100102,
    Not_Exists_Rank_Reward = 100122, Not_Exists_Rank = 100302, Not_Exists_BroadCasting = 100701,
}

/// <summary>A rule says no: the request changes nothing, and the player reads why.</summary>
public sealed class Refusal(Result code) : Exception(code.ToString())
{
    public Result Code => code;

    public static void Unless(bool condition, Result code)
    {
        if (!condition) throw new Refusal(code);
    }
}
