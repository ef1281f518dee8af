/*
 * Gives names to the numeric result codes of a reply. The numbers are what counts in an exchange
 * with the other end, so a member may be moved or renamed, but its value has to stay.
 */
namespace Nivra.Rules;

/// <summary>The codes of a reply. What the player reads to each of them is the client's business.</summary>
public enum Result_Enum
{
    /// <summary>
    /// Each value is written out, so adding a member shifts no other. There are gaps, such as 2004
    /// and 8004, and no member is 0: a default value is not SUCCESS, which is 200, and casting an
    /// unlisted number gives a value without a name instead of an exception.
    /// </summary>
    Duplication_Connect = 99, ExistID = 109, SUCCESS = 200, UserInit = 300, None_Error = 400, DBError = 500,
    ServerMainTenance = 504, Not_Enough_Count = 506, Not_Exists_CouponNo_OR_Expired = 800, Aleady_Used_Coupon = 801,
    Expired_Coupon = 802, Aleady_Used_CouponType = 803, NotAlphaUser = 1101, CardskinNotSkinIndex = 2002,
    CardskinNotCondition = 2003, cardskinNotCardLevel = 2005, Max_Card_Level = 2010, NotEnough_Material = 2011,
    NotEnough_Gold = 2101, NotEnough_Shoes = 2201, NotEnoughHeart = 2202, NotAttendance = 2203, NotHeart = 2204,
    NotRuby = 2505, NotEnough_MissionCount = 2506, Already_Ads_Summon = 2602, Not_Exists_PvpUser = 2701,
    Not_Find_PvpUser = 2702, Not_Exists_Reward = 2703, Already_Battle_Users = 2704, Aleady_Get_Reward = 3001,
    EventMissionAlreadyReward = 3101, EventMissionNotComplete = 3102, Already_PromotionReward = 4101, packageUseNonce = 8001,
    packagePaymentIDWrong = 8002, packageTimeWrong = 8003, packagepUIDWrong = 8005, finished_purchase = 8006,
    notexists_product = 8007, notmatching_packageid = 8101, Already_BuyPackage = 8201, Error_Buy_Limit = 8202,
    Is_Season_Passer = 8203, Blocked_User = 9003, Not_Exists_WalletAccount = 10005, Not_VIP = 10006,
    Not_Exists_ClearStage = 100101, Not_Exists_AccumulatedReward = 100102, Not_Exists_AccumulatedReward_Success = 100105,
    Not_Exists_Rank_Reward_Strategy = 100122, Not_Exists_Rank = 100302, Not_Exists_BroadCasting = 100701,
}
