/*
 * Ties the name of each call to the rule that answers it. GameServer cuts the name out of the
 * path, looks it up in All, and answers DBError without running a rule when it isn't there. Names
 * in Anonymous run at once against an account numbered 0, with no session check, and nothing they
 * change is saved. The rest run against the player's account, after a token check that only Login
 * and UserInit are spared. A rule that returns means SUCCESS, and its changes are stored along
 * with the answer; one that throws has its changes dropped from memory.
 */
namespace Nivra.Server;

/// <summary>Every call the server answers, by the name in its address.</summary>
static class Calls
{
    /// <summary>Asked before anybody has logged in.</summary>
    public static readonly HashSet<string> Anonymous = ["GetServerTime", "GetStopServerTime"];

    /// <summary>
    /// Names match exactly, upper and lower case included: "/Game/Login.aspx" finds "Login", while
    /// "login" finds nothing. A second entry under the same name would silently replace the first.
    /// A call needed before login must stand in Anonymous as well, or it is held to the session
    /// check. An empty lambda still answers SUCCESS and adds no fields, whereas throwing a Refusal
    /// sends its code instead. Times are read inside the lambdas, so they are fresh at each call
    /// and not fixed when the table is built: cRemainTimeSec at noon on a Wednesday is 4.5 days, or
    /// 388800 seconds, unless the clocks change before Monday.
    /// </summary>
    public static readonly Dictionary<string, Rule> All = new()
    {
        ["GetServerTime"] = (_, reply) => reply.Set("oUnixTimeStamp", UnixTimeStamp.ConvertToUnixTimeStamp(Day.Now)),
        ["GetStopServerTime"] = (_, reply) => reply.Row("oInfo", ("remainStartSecond", -1), ("remainEndSecond", -1)),
        ["Login"] = AccountRules.Login,
        ["UserInit"] = AccountRules.UserInit,
        ["ResetDailyData"] = AccountRules.ResetDailyData,
        ["UserProfileUpdate"] = ProfileRules.Update,
        ["TutorialSave"] = ProfileRules.SaveTutorial,
        ["SetReview"] = ProfileRules.Review,
        ["BroadCastingInfo"] = ProfileRules.News,
        ["CheckIssueMark"] = ProfileRules.Marks,
        ["GetMailList"] = MailRules.List,
        ["ReceiveMail"] = MailRules.Take,
        ["ReceiveMail_all"] = MailRules.TakeAll,
        ["DeleteMail"] = MailRules.Change,
        ["UseCoupon"] = CouponRules.Redeem,
        ["SetPushTimeEvent"] = (_, _) => { },
        ["UserReport"] = (_, _) => { },
        ["SetBlockUser"] = (_, _) => { },
        // No table says which heroine is the same one in another element.
        ["ChangeAttr"] = (_, _) => throw new Refusal(Not_Enough_Count),

        ["SetCardActive"] = CardRules.Activate,
        ["SetCardLevelup"] = CardRules.LevelUp,
        ["SetCardUpgrade"] = CardRules.Upgrade,
        ["SetCardLevelInit"] = CardRules.ResetLevel,
        ["SetAideActive"] = CardRules.ActivateAide,
        ["SetAideLevelup"] = CardRules.LevelUpAide,
        ["SetAideUpgrade"] = CardRules.UpgradeAide,
        ["SetAideSwap"] = CardRules.SwapAides,
        ["SetDeck"] = CardRules.SetDeck,
        ["SetCardToMileage"] = CardRules.ToMileage,
        ["CardAssessmentAdd"] = CardRules.Rate,
        ["CardAssessmentInfo"] = CardRules.ShowRatings,
        ["BuyInven"] = (_, _) => { },

        ["SummonEvent"] = SummonRules.Heroines,
        ["AideSummonEvent"] = SummonRules.Aides,
        ["PickupSummonReward"] = SummonRules.TakeGuest,
        ["SelectPickupInfo"] = SummonRules.Choices,
        ["SelectPickupSet"] = SummonRules.Choose,

        ["SetItemMix"] = ItemRules.Mix,
        ["UseItemBox"] = ItemRules.OpenBox,
        ["UseItemTimeGoods"] = ItemRules.UseTime,
        ["UseItemAll"] = ItemRules.UseAll,
        ["EquipItemSwap"] = EquipmentRules.Swap,
        ["EquipItemMix"] = EquipmentRules.Mix,
        ["EquipItemMixAuto"] = EquipmentRules.MixAuto,
        ["SetAutoEquip"] = EquipmentRules.Auto,

        ["AffectionUpByPresent"] = AffectionRules.Present,
        ["AffectionUpByDate"] = AffectionRules.Date,
        ["CharacterSkinSwap"] = AffectionRules.ChangeCostume,
        ["EnchanceLab_LevelUp"] = GrowthRules.LevelUpLab,
        ["CharacterSyncEquip"] = GrowthRules.ChangeSlot,
        ["CharacterSyncBuySlot"] = GrowthRules.BuySlot,

        ["GetStage"] = StageRules.GetStage,
        ["GetThemeReward"] = StageRules.Theme,
        ["SetThemeReward"] = StageRules.TakeTheme,
        ["SetStageReward"] = StageRules.Clear,
        ["StageHard_Info"] = StageRules.HardInfo,
        ["StageHard_Clear"] = StageRules.ClearHard,
        ["StageHard_ThemeInfo"] = StageRules.HardTheme,
        ["StageHard_ThemeReward"] = StageRules.TakeHardTheme,

        ["InfinityTowerClear"] = ModeRules.ClearTower,
        ["AttributeDungeonInfo"] = ModeRules.DungeonInfo,
        ["AttributeDungeonClear"] = ModeRules.ClearDungeon,
        ["TrainingCenterInfo"] = ModeRules.TrainingInfo,
        ["TrainingCenterClear"] = ModeRules.ClearTraining,
        ["SubjugationInfo"] = ModeRules.SubjugationInfo,
        ["SubjugationClear"] = ModeRules.ClearSubjugation,
        ["StrategyTrainingInfo"] = StrategyRules.Info,
        ["StrategyTrainingClear"] = StrategyRules.Clear,
        ["StrategyTrainingReward"] = StrategyRules.Reward,
        ["StrategyTrainingRank"] = StrategyRules.Rank,
        ["StrategyTrainingRankReward"] = StrategyRules.RankReward,

        ["AccumulatedRewardSet"] = IdleRules.Show,
        ["AccumulatedRewardGet"] = IdleRules.Collect,
        ["AccumulatedRewardFastGet"] = IdleRules.CollectFast,

        ["ViewAds"] = StoryRules.ViewAdvert,
        ["StoryReward"] = StoryRules.Reward,
        ["StoryDailyTalkResult"] = StoryRules.DailyTalk,

        ["MissionList"] = MissionRules.List,
        ["MissionReward"] = MissionRules.Take,
        ["MissionRewardAll"] = MissionRules.TakeAll,
        ["ViewAdsMission"] = MissionRules.ViewAdvert,

        ["PurchaseList"] = ShopRules.List,
        ["IAP_PaymentStart"] = ShopRules.StartPayment,
        ["IAP_PaymentFinish"] = ShopRules.FinishPayment,
        ["BuyFreeProduct"] = ShopRules.TakeFree,
        ["HotDealProductRegist"] = ShopRules.OpenHotDeal,
        ["TradeShopInfo"] = ExchangeRules.Info,
        ["TradeShopBuy"] = ExchangeRules.Buy,
        ["TradeShopReset"] = ExchangeRules.Reset,

        // Still the smallest answers that the login takes
        ["FindDiffStageInfo"] = (_, _) => { },
        ["FindHiddenStageInfo"] = (_, _) => { },
        ["SlidingStageInfo"] = (_, _) => { },
        ["SingleArenaMyInfo"] = (_, reply) => reply.Row("oMyInfo",
            ("cRank", 0), ("cPrevRank", 0), ("cPoint", 0), ("cRecvPlayRewardStep", 0), ("cTotalPlayCount", 0), ("cPlayCount", 0),
            ("cSeasonNo", 1), ("cRemainTimeSec", Day.WeekSecondsLeft), ("cIsRankReward", true)),
        ["HOFInfo"] = (_, reply) => reply.Rows("oRewardInfo", []),
    };
}
