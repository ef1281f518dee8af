/*
 * Identifies screens for the code that treats some of them apart. Load copies a type from a
 * Screens row into eType, together with the subtype and music. TopbarUI then picks the lit menu
 * button and the goods slots by it, and baseUI decides which popups stay off the back list.
 */
namespace Nivra.Game;

/// <summary>Every screen and popup by number. Those without a row in <see cref="Screens"/> were never made.</summary>
public enum UI_TYPE
{
    /// <summary>
    /// The eType of a screen loaded without a row; being -1, it lets the real entries count from 0.
    /// </summary>
    NONE = -1,
    InGameLoadingUI, LoadingUI, MainStageUI, CardInventoryUI, ItemInventoryUI, PlayerInfoUI, TopBarUI, CreateAccountUI,
    PopupOk, PopupOkCancel, LevelUpCompletePopup, LimitCompletePopup, PromotionCompletePopup, SummonCompletePopup, ShopPopup,
    MainStageDetailStarPopup, CardRewardInfoPopup, UserLevelUpPopup, RankModeMainUI, RankingUI, RankingModeReadyUI, MissionUI,
    OptionPopup, ErrorOK, SpinnerUI, DevLoginUI, RankRewardPopup, CouponPopup, ShopPackagePopup, CouponRewardPopup,
    LoadingUIEx, GuideUI, MonsterInfoPopup, MailUI, NoticePopup, HallofFameUI, AttendancePopup, AttendanceEventPopup,
    EventPopup, EventMissionRankingUI, TutorialUI, PlayerLevelupUI, PackagePopup, SummonExUI, CommunionUI, ConnectionUI,
    TopPopupOk, TopPopupOkCancel, ServerCheckUI, AttendanceEventPopupEx, NoticeExPopup, EnergyNoticePopup, SummonRatePopup,
    ReviewPopup, StageReadyUI, TeamBuffListPopup, SummonListUI, SummonResultPopup, CardDetailUI, ItemInfoPopup,
    DailyDungeonReadyUI, ToolTipUI, PvpHistoryPopup, AccumulatedPopup, CommonRewardPopup, ThemaRewardPopup, ContentsListUI,
    InfinityTowerListUI, InfinityTowerStepListUI, BattleReadyUI, StageInfoPopup, AideInfoUI, AttributeDungeonListUI,
    StoryDialoguePopup, GameEndUI, PieceExchangePopup, TrainingUI, StrategyUI, AideEquipPopup, LabUI, CardStoryListPopup,
    /// <summary>
    /// The suffix of a name decides nothing in baseUI: popup behaviour comes from eSubType, which
    /// the row sets.
    /// </summary>
    ArenaUI, AlbumUI, BackgroundSettingUI, ShortMessageUI, UserProfilePopup, LevelSynchronizationUI, ArenaBattleRecordPopup,
    ArenaRankingPopup, ArenaRankingRecordPopup, ArenaRankingRewardPopup, MiniGame, UserInfoPopup, SkillInfoPopup,
    StateDetailPopup, ReportPopup, HOF_MissionPopup, TradeShopUI, AffectionLevelUpPopup, StrategyInfosPopup, ArenaGameEndUI,
    ItemBuyPopup, BattleGuidePopup, ArenaUI_3vs3, ArenaItemTipPopUp, EquipSynthesisUI, EquipPopup, ItemAllUsePopup,
    AttendanceUI, EventMainUI, EventDungeonUI, EventGachaUI, EventMissionUI, EventAttendanceAndLinkUI, ItemRatePopup,
    SimpleCardInfoPopup, BoxOpenPopup, FirstBuyBenefitPopup, HotDealPopup, ShopBuyPopup, ItemBoxInfoPopup, ContentsGuidePopup,
    LevelResetPopup, UpgradeResultPopup, OverallResultUI, DateResultUI, BattleStatUI, CardEvaluationPopup, BroadcastingUI,
    /// <summary>
    /// A new entry added here at the end leaves the existing numbers as they are.
    /// </summary>
    DailyTalkGuidePopup, EventStageUI, IllustViewPopup, SubjugationUI, SummonSelectPopup, EventGachaInfoPopup,
}
