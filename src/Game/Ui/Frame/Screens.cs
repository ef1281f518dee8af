/*
 * Holds the table from which GlobalUI makes its screens. GlobalUI.Get asks Of for the number of a
 * class, then Find for the row of that number, and calls the row's Make, which loads the screen
 * onto its canvas. The helpers Full, Popup and Plain write the rows and differ in kind, default
 * canvas and music; through Make they also note the class in numbers. Nothing is loaded while the
 * table is built, as a row holds only the function that does it.
 */
namespace Nivra.Game;

/// <summary>One screen of the game: how it is made, and on which canvas.</summary>
public sealed record Screen(
    UI_TYPE Type, Type Class, UI_SUBTYPE SubType, string Canvas, string Music, Func<Node, Screen?, baseUI> Load)
{
    /// <summary>A new one, hidden on its canvas.</summary>
    public baseUI Make() => Load(Stage.Find(Canvas) ?? Stage.Scene, this);
}

/// <summary>
/// Every screen of the game. A new one needs its line here, and a class; whoever opens it writes
/// <c>GlobalUI.Get&lt;MailUI&gt;().Apply()</c>.
/// </summary>
public static class Screens
{
    /// <summary>
    /// Must stay above the table: static fields are set in the order in which they are written, and
    /// building the table already fills this one through Make. Below it, numbers would still be
    /// null then, and the first use of Screens would fail.
    /// </summary>
    static readonly Dictionary<Type, UI_TYPE> numbers = [];

    /// <summary>
    /// Keyed by number, so a number may stand in one row only: a second one makes ToDictionary
    /// throw, and then no screen can be opened at all. A class may stand in several rows, as
    /// PopupOk does for PopupOk and TopPopupOk; their order matters, since Of answers with the
    /// first. The name after "on" is that of a node: "GlobalUI" is the canvas made by
    /// GlobalUI.Init, the others are those that AddCanvases gives to a scene.
    /// </summary>
    static readonly Dictionary<UI_TYPE, Screen> all = new Screen[]
    {
        // The numbers' names are older than the classes: LoadingUI fills the way into another scene, WaitingUI that to an answer.
        Plain<LoadingUI>(UI_TYPE.InGameLoadingUI, on: "GlobalUI"),
        Plain<WaitingUI>(UI_TYPE.LoadingUI, on: "GlobalUI"),
        Full<MainStageUI>(UI_TYPE.MainStageUI),
        Full<InventoryUI>(UI_TYPE.CardInventoryUI),
        Full<ItemInventoryUI>(UI_TYPE.ItemInventoryUI),
        Full<PlayerInfoUI>(UI_TYPE.PlayerInfoUI),
        Plain<TopbarUI>(UI_TYPE.TopBarUI, on: "TopbarCanvas"),
        Popup<CreateAccountPopup>(UI_TYPE.CreateAccountUI, on: "GlobalUI"),
        Popup<PopupOk>(UI_TYPE.PopupOk, on: "GlobalUI"),
        Popup<PopupOkCancel>(UI_TYPE.PopupOkCancel, on: "GlobalUI"),
        Popup<SummonCompletePopup>(UI_TYPE.SummonCompletePopup, on: "TopbarCanvas"),
        Full<ShopPopup>(UI_TYPE.ShopPopup),
        Popup<UserLevelUpPopup>(UI_TYPE.UserLevelUpPopup, on: "GlobalUI"),
        Full<MissionUI>(UI_TYPE.MissionUI),
        Popup<OptionPopup>(UI_TYPE.OptionPopup),
        Popup<ErrorOk>(UI_TYPE.ErrorOK, on: "GlobalUI"),
        Plain<SpinnerUI>(UI_TYPE.SpinnerUI, on: "GlobalUI"),
        Popup<DevLoginPopup>(UI_TYPE.DevLoginUI),
        Popup<RankRewardPopup>(UI_TYPE.RankRewardPopup, on: "TopbarCanvas"),
        Popup<CouponPopup>(UI_TYPE.CouponPopup),
        Popup<ShopPackagePopup>(UI_TYPE.ShopPackagePopup, on: "SubCanvas"),
        Popup<CouponRewardPopup>(UI_TYPE.CouponRewardPopup, on: "TopbarCanvas"),
        Plain<WaitingUI>(UI_TYPE.LoadingUIEx, on: "GlobalUI"),
        Full<GuideUI>(UI_TYPE.GuideUI, on: "TopbarCanvas"),
        Full<MailUI>(UI_TYPE.MailUI),
        Popup<NoticePopup>(UI_TYPE.NoticePopup),
        Full<HallofFameUI>(UI_TYPE.HallofFameUI),
        Plain<TutorialUI>(UI_TYPE.TutorialUI, on: "TutorialCanvas"),
        Plain<ConnectionUI>(UI_TYPE.ConnectionUI, on: "GlobalUI"),
        Popup<PopupOk>(UI_TYPE.TopPopupOk, on: "GlobalUI"),
        Popup<PopupOkCancel>(UI_TYPE.TopPopupOkCancel, on: "GlobalUI"),
        Popup<ServerCheckUI>(UI_TYPE.ServerCheckUI, on: "TutorialCanvas"),
        Popup<NoticeExPopup>(UI_TYPE.NoticeExPopup),
        Popup<EnergyNoticePopup>(UI_TYPE.EnergyNoticePopup, on: "GlobalUI"),
        Popup<SummonRatePopup>(UI_TYPE.SummonRatePopup),
        Popup<ReviewPopup>(UI_TYPE.ReviewPopup, on: "TopbarCanvas"),
        Full<StageReadyUI>(UI_TYPE.StageReadyUI),
        Popup<TeamBuffPopup>(UI_TYPE.TeamBuffListPopup),
        Full<SummonListUI>(UI_TYPE.SummonListUI),
        Popup<SummonResultPopup>(UI_TYPE.SummonResultPopup, on: "TutorialCanvas"),
        Popup<ItemInfoPopup>(UI_TYPE.ItemInfoPopup),
        Popup<ToolTipUI>(UI_TYPE.ToolTipUI, on: "TutorialCanvas"),
        Popup<AccumulatedRewardPopup>(UI_TYPE.AccumulatedPopup),
        Popup<CommonRewardPopup>(UI_TYPE.CommonRewardPopup, on: "TutorialCanvas"),
        Popup<ThemaRewardPopup>(UI_TYPE.ThemaRewardPopup),
        Full<ContentsListUI>(UI_TYPE.ContentsListUI),
        Full<InfinityTowerListUI>(UI_TYPE.InfinityTowerListUI),
        Full<InfinityTowerStepListUI>(UI_TYPE.InfinityTowerStepListUI),
        Full<BattleReadyUI>(UI_TYPE.BattleReadyUI),
        Popup<StageInfoPopup>(UI_TYPE.StageInfoPopup),
        Full<AideInfoUI>(UI_TYPE.AideInfoUI),
        Full<AttributeDungeonListUI>(UI_TYPE.AttributeDungeonListUI),
        Popup<StoryDialoguePopup>(UI_TYPE.StoryDialoguePopup, on: "TutorialCanvas"),
        Popup<GameEndUI>(UI_TYPE.GameEndUI),
        Popup<PieceExchangePopup>(UI_TYPE.PieceExchangePopup),
        Full<TrainingUI>(UI_TYPE.TrainingUI),
        Full<StrategyUI>(UI_TYPE.StrategyUI),
        Popup<AideEquipPopup>(UI_TYPE.AideEquipPopup),
        Full<LabUI>(UI_TYPE.LabUI),
        Popup<CardStoryListPopup>(UI_TYPE.CardStoryListPopup),
        Full<ArenaUI>(UI_TYPE.ArenaUI),
        Full<AlbumUI>(UI_TYPE.AlbumUI),
        Full<BackgroundSettingUI>(UI_TYPE.BackgroundSettingUI),
        Popup<ShortMessageUI>(UI_TYPE.ShortMessageUI),
        Popup<UserProfilePopup>(UI_TYPE.UserProfilePopup),
        Popup<LevelSynchronizationUI>(UI_TYPE.LevelSynchronizationUI),
        Popup<ArenaPopup>(UI_TYPE.ArenaBattleRecordPopup),
        Popup<ArenaPopup>(UI_TYPE.ArenaRankingPopup),
        Popup<ArenaPopup>(UI_TYPE.ArenaRankingRecordPopup),
        Popup<ArenaPopup>(UI_TYPE.ArenaRankingRewardPopup),
        Full<MiniGameUI>(UI_TYPE.MiniGame),
        Popup<UserInfoPopup>(UI_TYPE.UserInfoPopup),
        Popup<SkillInfoPopup>(UI_TYPE.SkillInfoPopup),
        Popup<StateDetailPopup>(UI_TYPE.StateDetailPopup),
        Popup<ReportPopup>(UI_TYPE.ReportPopup),
        Popup<HOF_MissionPopup>(UI_TYPE.HOF_MissionPopup),
        Full<TradeShopUI>(UI_TYPE.TradeShopUI),
        Popup<AffectionLevelUpPopup>(UI_TYPE.AffectionLevelUpPopup),
        Popup<StrategyInfosPopup>(UI_TYPE.StrategyInfosPopup),
        Popup<ItemBuyPopup>(UI_TYPE.ItemBuyPopup),
        Popup<BattleGuidePopup>(UI_TYPE.BattleGuidePopup),
        Full<ArenaUI_3vs3>(UI_TYPE.ArenaUI_3vs3),
        Popup<ArenaItemTipPopUp>(UI_TYPE.ArenaItemTipPopUp),
        Full<EquipSynthesisUI>(UI_TYPE.EquipSynthesisUI),
        Popup<EquipPopup>(UI_TYPE.EquipPopup),
        Popup<ItemAllUsePopup>(UI_TYPE.ItemAllUsePopup),
        Full<AttendanceUI>(UI_TYPE.AttendanceUI),
        Full<EventMainUI>(UI_TYPE.EventMainUI),
        Full<EventDungeonUI>(UI_TYPE.EventDungeonUI),
        Full<EventGachaUI>(UI_TYPE.EventGachaUI),
        Full<EventMissionUI>(UI_TYPE.EventMissionUI),
        Full<EventAttendanceAndLinkUI>(UI_TYPE.EventAttendanceAndLinkUI),
        Popup<ItemRatePopup>(UI_TYPE.ItemRatePopup),
        Popup<SimpleCardInfoPopup>(UI_TYPE.SimpleCardInfoPopup),
        Popup<BoxOpenPopup>(UI_TYPE.BoxOpenPopup),
        Popup<FirstBuyBenefitPopup>(UI_TYPE.FirstBuyBenefitPopup),
        Popup<HotDealPopup>(UI_TYPE.HotDealPopup),
        Popup<ShopBuyPopup>(UI_TYPE.ShopBuyPopup),
        Popup<ItemBoxInfoPopup>(UI_TYPE.ItemBoxInfoPopup, on: "TutorialCanvas"),
        Popup<ContentsGuidePopup>(UI_TYPE.ContentsGuidePopup),
        Popup<LevelResetPopup>(UI_TYPE.LevelResetPopup),
        Popup<UpgradeResultPopup>(UI_TYPE.UpgradeResultPopup),
        Popup<OverallResultUI>(UI_TYPE.OverallResultUI),
        Popup<DateResultUI>(UI_TYPE.DateResultUI),
        Popup<BattleStatUI>(UI_TYPE.BattleStatUI),
        Popup<CardEvaluationPopup>(UI_TYPE.CardEvaluationPopup),
        Popup<BroadcastingUI>(UI_TYPE.BroadcastingUI),
        Popup<DailyTalkGuidePopup>(UI_TYPE.DailyTalkGuidePopup),
        Full<EventStageUI>(UI_TYPE.EventStageUI),
        Popup<IllustViewPopup>(UI_TYPE.IllustViewPopup, on: "TopbarCanvas"),
        Full<SubjugationUI>(UI_TYPE.SubjugationUI),
        Popup<SummonSelectPopup>(UI_TYPE.SummonSelectPopup),
        Popup<EventGachaInfoPopup>(UI_TYPE.EventGachaInfoPopup),
    }.ToDictionary(row => row.Type);

    /// <summary>
    /// The rows that GlobalUI can open by number. Those of Unlisted aren't among them, so code that
    /// wants to go through all screens has to read both.
    /// </summary>
    public static IReadOnlyCollection<Screen> All => all.Values;

    /// <summary>Spare screens that <see cref="GlobalUI"/> doesn't load: each is made anew by whoever wants to see it.</summary>
    public static IReadOnlyList<Screen> Unlisted { get; } =
    [
        Loose<UserTermsPopup>(on: "GlobalUI"), Loose<PlayerInfoDetail>(), Loose<AffectionResultPopup>(), Loose<SummonPopup>(),
        Loose<MonsterInfoPopup>(), Loose<DetailStarPopup>(), Loose<CardRewardInfoPopup>(),
        Loose<Inven_CardGrouUI>(on: "SubCanvas"), Loose<Inven_ItemGroupUI>(on: "SubCanvas"),
        Loose<PlayerLimitUI>(on: "SubCanvas"),
        Loose<LimitCompletePopup>(), Loose<PromotionCompletePopup>(), Loose<CommunionLevelUpPopup>(),
    ];

    /// <summary>
    /// Null for a number without a row, NONE among them. GlobalUI.Get relies on that: it logs the
    /// failure and returns null, where an indexer would throw.
    /// </summary>
    public static Screen? Find(UI_TYPE type) => all.GetValueOrDefault(type);

    /// <summary>The number of a screen class; the first, where several screens share one.</summary>
    public static UI_TYPE Of<T>() where T : baseUI => numbers[typeof(T)];

    /// <summary>Fills the whole window; the top bar knows it as the current one.</summary>
    static Screen Full<T>(UI_TYPE type, string on = "SubCanvas") where T : baseUI, new() =>
        Make<T>(type, UI_SUBTYPE.SUBSCENE, on, "snd_bgm_main");

    /// <summary>Lies over others until the player closes it.</summary>
    static Screen Popup<T>(UI_TYPE type, string on = "PopupCanvas") where T : baseUI, new() =>
        Make<T>(type, UI_SUBTYPE.POPUP, on, "");

    /// <summary>Neither: it comes and goes by itself.</summary>
    static Screen Plain<T>(UI_TYPE type, string on = "PopupCanvas") where T : baseUI, new() =>
        Make<T>(type, UI_SUBTYPE.DEFAULT, on, "");

    /// <summary>
    /// Bypasses Make, so the class gets no entry in numbers and Of throws for it, as does
    /// GlobalUI.Get by class. These rows share the number NONE and could not stand together in the
    /// table, which allows each number once. Their Make works like that of any other row.
    /// </summary>
    static Screen Loose<T>(string on = "PopupCanvas") where T : baseUI, new() =>
        new(UI_TYPE.NONE, typeof(T), UI_SUBTYPE.POPUP, on, "", baseUI.Load<T>);

    /// <summary>
    /// Every row of the table comes through here, which keeps numbers and the table in step: a row
    /// written with new Screen directly could be found by its number, but not by its class.
    /// </summary>
    static Screen Make<T>(UI_TYPE type, UI_SUBTYPE kind, string canvas, string music) where T : baseUI, new()
    {
        // Keeps the first number and ignores later ones instead of throwing. ArenaPopup stands in
        // four rows and is known by ArenaBattleRecordPopup, the topmost; the other three have to
        // be asked for with their number, through Get with a type. Moving a row of a shared class
        // above its first one changes what Get by class opens.
        numbers.TryAdd(typeof(T), type);
        // Passes the loader itself, not a screen: each call of the row's Make runs it anew.
        // GlobalUI keeps the result and asks again only when that screen is no longer alive, as
        // after a change of scene.
        return new(type, typeof(T), kind, canvas, music, baseUI.Load<T>);
    }
}
