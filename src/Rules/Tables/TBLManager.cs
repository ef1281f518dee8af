/*
 * Keeps one instance of each table and loads it from its files, all in one sweep or singly on
 * demand. Catalogue says what to create and which files to read, Slots names the enum member for
 * the same place, and the two must match entry for entry. Init runs LoadAll to its end; LoadAll
 * and GetTable both go through CreateTable, which finds the slot's place, stores a new table and
 * fills it. The store is indexed by the slot's value, which differs from its place behind MAX:
 * Road stands at place 124 but has the value 202.
 */
namespace Nivra.Rules;

/// <summary>All tables. <see cref="Init"/> loads every one; a look-up before that loads just the table it needs.</summary>
public sealed class TBLManager : Singleton<TBLManager>
{
    /// <summary>A table, and the files it is read from.</summary>
    public sealed record Entry(Type Table, Func<ITBL> Create, string[] Files);

    /// <summary>The tables in the order in which they load.</summary>
    public static readonly Entry[] Catalogue =
    [
        Of<CharacterTBL>("table_char_base"),
        Of<StageTBL>("table_main_stage"),
        Of<MonsterTBL>("table_mob_base"),
        Of<MonsterDetailTBL>("table_mob_detail"),
        Of<CardTBL>("table_char_card"),
        Of<SkinTBL>("table_char_skin"),
        Of<DefaultCardTBL>("table_default_character"),
        Of<DefaultDataTBL>("table_default_data"),
        Of<ThemaTBL>("table_main_theme"),
        Of<StringTBL>(
            "table_local_string", "table_ui_string", "table_char_string", "table_skill_string", "table_story_string_aide",
            "table_story_string_char", "table_story_string_date", "table_story_string_stage", "table_story_string_event",
            "table_story_string_dailytalk", "table_mail_string"),
        Of<StatTBL>("table_char_stat"),
        Of<ExpUserTBL>("table_exp_user"),
        Of<ExpCharTBL>("table_exp_char"),
        Of<GradeDataTBL>("table_grade_data"),
        Of<MonsterActionTBL>("table_mob_action"),
        Of<ComboTBL>("table_combo_data"),
        Of<CollectionTBL>("table_char_collection"),
        Of<ItemTBL>("table_item"),
        Of<ItemBoxTBL>("table_item_box"),
        Of<AttributeModeTBL>("table_mode_attribute_stage"),
        Of<RankModeTBL>("table_mode_rank_stage"),
        Of<RankModeRewardTBL>("table_mode_rank_reward"),
        Of<ModeSetTBL>("table_mode_set"),
        Of<DailyMissionTBL>("table_mission_daily"),
        Of<WeeklyMissionTBL>("table_mission_weekly"),
        Of<GuideMissionTBL>("table_mission_guide"),
        Of<AchievementMissionTBL>("table_mission_achievement"),
        Of<SpriteAtlasTBL>("table_atlas"),
        Of<badWrodTBL>("table_badword_string"),
        Of<PackageTBL>("table_package"),
        Of<LoadingStringTBL>("table_loading_string"),
        Of<AchievementTBL>("table_mission_achieve"),
        Of<dailyGroupTBL>("table_daily_group"),
        Of<dailyTBL>("table_daily"),
        Of<StoryStageTBL>("table_story_stage"),
        Of<CutSceneTBL>("table_cutscene"),
        Of<ExpLoveTBL>("table_exp_love"),
        Of<LoveConditionTBL>("table_love_condition"),
        Of<LoveCollectionTBL>("table_love_collection"),
        Of<CutSceneGroupTBL>("table_cutscene_group"),
        Of<TutorialTBL>("table_tutorials"),
        Of<PackageSetTBL>("table_package_set"),
        Of<PackageBitSummonTBL>("table_package_bitsummon"),
        Of<PackageOnceTBL>("table_package_once"),
        Of<PackageDailyTBL>("table_package_daily"),
        Of<PackageGoodsTBL>("table_package_goods"),
        Of<PackagePopupTBL>("table_package_popup"),
        Of<AffectionEffectTBL>("table_affection_effect"),
        Of<summon_characterTBL>("table_summon_character"),
        Of<NivraStoryTBL>("table_nivra_story"),
        Of<Package_OnceDayTBL>("table_package_onceday"),
        Of<NoticeTBL>("table_notice"),
        Of<SkillTBL>("table_skill_list"),
        Of<SkillBuffTBL>("table_skill_buff"),
        Of<MobSkillSetTBL>("table_mob_skillset"),
        Of<TeamBuffTBL>("table_teambuff_list"),
        Of<SummonGradeTBL>("table_summon_grade"),
        Of<SummonDetailTBL>("table_summon_detail"),
        Of<SummonListTBL>("table_summon_list"),
        Of<SkillUpDataTBL>("table_skillup_data"),
        Of<DropTBL>("table_drop_stage"),
        Of<AffectionTBL>("table_char_affection"),
        Of<AffectionStoryTBL>("table_char_affection_story"),
        Of<MonsterSetTBL>("table_monster_set_stage"),
        Of<AideTBL>("table_aide"),
        Of<AideSummonGradeTBL>("table_summon_aide_grade"),
        Of<AideSummonDetailTBL>("table_summon_aide_detail"),
        Of<ExpAideTBL>("table_exp_aide"),
        Of<AideGradeDataTBL>("table_grade_data_aide"),
        Of<StoryDateTBL>("table_story_date"),
        Of<StoryCharacterTBL>("table_story_character"),
        Of<StoryAideTBL>("table_story_aide"),
        Of<StoryDirectionTBL>("table_story_direction"),
        Of<ExpAffectionTBL>("table_exp_affection"),
        Of<StoryDialogueTBL>(
            "table_story_dialogue_aide", "table_story_dialogue_char", "table_story_dialogue_date", "table_story_dialogue_stage",
            "table_story_dialogue_dailytalk", "table_story_dialogue_event"),
        Of<TowerTypeTBL>("table_tower_type"),
        Of<TowerStageTBL>("table_tower_stage"),
        Of<AttributeDungeonTBL>("table_attribute_dungeon_day"),
        Of<AttributeDungeonStageTBL>("table_attribute_dungeon"),
        Of<TrainingTBL>("table_training"),
        Of<StrategyTBL>("table_strategy"),
        Of<StrategyDayRewardTBL>("table_strategy_day_reward"),
        Of<StrategyRankRewardTBL>("table_strategy_rank_reward"),
        Of<AideSkinTBL>("table_aide_skin"),
        Of<LabEnchanceTBL>("table_enchance_lab"),
        Of<LabResourceTBL>("table_resource_lab"),
        Of<ArenaCountTBL>("table_arena_count_reward"),
        Of<ArenaRankTBL>("table_arena_rank_reward"),
        Of<ArenaTeamRankTBL>("table_t_arena_rank_reward"),
        Of<GiftTBL>("table_gift"),
        Of<IllustBGTBL>("table_illust_bg"),
        Of<SynchronizationTBL>("table_synchronization"),
        Of<FindDifferenceStageTBL>("table_find_difference_stage"),
        Of<FindDifferenceThemeTBL>("table_find_difference_theme"),
        Of<TradeShopTBL>("table_trade_shop"),
        Of<TradeShopListTBL>("table_trade_shop_list"),
        Of<HonorMissionTBL>("table_honor"),
        Of<ItemEquipTBL>("table_item_equip"),
        Of<ContentsOpenStageTBL>("table_contents_open_stage"),
        Of<EventMainTBL>("table_event_main"),
        Of<EventSubTBL>("table_event_sub"),
        Of<EventDungeonTBL>("table_event_dungoen"),
        Of<EventGachaRewardTBL>("table_event_gacha_count_reward"),
        Of<EventGachaRankRewardTBL>("table_event_gacha_rank_reward"),
        Of<EventMissionTBL>("table_event_mission"),
        Of<AttendanceTBL>("table_attendance"),
        Of<MissionPassTBL>("table_mission_pass"),
        Of<CashShopTBL>("table_cash_shop"),
        Of<CashShopProductTBL>("table_cash_shop_product"),
        Of<CashShopMonthlyTBL>("table_monthly_option"),
        Of<AdjustEventTBL>("table_adjust_event"),
        Of<StoryDailytalkTBL>("table_story_dailytalk"),
        Of<EventStageThemeTBL>("table_event_theme"),
        Of<EventStageTBL>("table_event_stage"),
        Of<StoryEventTBL>("table_story_event"),
        Of<FindHiddenStageTBL>("table_find_hidden_stage"),
        Of<FindHiddenThemeTBL>("table_find_hidden_theme"),
        Of<SubjugationTBL>("table_subjugation"),
        Of<SummonSelectTBL>("table_select_pickup_group"),
        Of<HardStageTBL>("table_hard_stage"),
        Of<SlidingPuzzleStageTBL>("table_sliding_stage"),
        Of<SlidingPuzzleThemeTBL>("table_sliding_theme"),
        Of<HardStageThemeTBL>("table_hard_theme"),
        Of<HidingSpotTBL>("table_hiding_spot"),
        Of<RoadTBL>("table_road"),
        Of<ModelTBL>("table_model"),
    ];

    /// <summary>The slot of each entry of the catalogue.</summary>
    static readonly TABLELIST_TYPE[] Slots = [.. Enum.GetValues<TABLELIST_TYPE>().Where(slot => slot != TABLELIST_TYPE.MAX)];

    /// <summary>
    /// Long enough for the highest member: Enum.GetValues sorts by value, so the last slot is
    /// Model, 203, which gives 204 elements. Null means not loaded yet; 123 to 200 belong to no
    /// table and stay null.
    /// </summary>
    readonly ITBL?[] tables = new ITBL?[(int)Slots[^1] + 1];

    public override void Init()
    {
        // LoadAll is an iterator and does nothing until it is stepped through, so this empty loop
        // is what loads the tables. Those already there are replaced as well.
        foreach (var _ in LoadAll()) { }
    }

    /// <summary>Loads every table anew, one at each step, and yields the share that is there.</summary>
    public IEnumerable<float> LoadAll()
    {
        Logger.N("## table manager initliaze");
        // A caller that stops stepping early leaves the remaining slots as they were; GetTable
        // loads those still empty when they are asked for.
        for (var i = 0; i < Slots.Length; i++)
        {
            CreateTable(Slots[i]);
            // Counts the table just loaded: with 126 slots the first step yields about 0.008 and
            // the last exactly 1. The 1f keeps this from being a division of integers, which would
            // give 0 until the last step.
            yield return (i + 1f) / Slots.Length;
        }
    }

    /// <summary>
    /// Later requests get the same instance until CreateTable puts a new one in its place, so a
    /// caller that must see a reload has to ask again.
    /// </summary>
    public ITBL GetTable(TABLELIST_TYPE slot)
    {
        if (tables[(int)slot] is null) CreateTable(slot);
        // For a slot of the catalogue CreateTable has filled the element by now, hence the "!".
        return tables[(int)slot]!;
    }

    /// <summary>Loads a table anew. Rows handed out from the earlier one stay as they are.</summary>
    public void CreateTable(TABLELIST_TYPE slot)
    {
        // MAX isn't among the slots, so IndexOf gives -1 and only the error is logged. The new
        // table is stored before LoadData runs, so a GetTable for the same slot during the loading
        // finds this instance, perhaps half filled, instead of creating another.
        if (Array.IndexOf(Slots, slot) is >= 0 and var place)
            (tables[(int)slot] = Catalogue[place].Create()).LoadData(Catalogue[place].Files);
        else
            Logger.E($"can`t reward data {slot}");
    }

    /// <summary>
    /// Compares exact types, so a base class doesn't match: StoryDialogueTBL stands at place 74 and
    /// gives StoryDialogue. T must be in the catalogue; for others FindIndex gives -1, and that
    /// index throws.
    /// </summary>
    public static TABLELIST_TYPE SlotOf<T>() => Slots[Array.FindIndex(Catalogue, entry => entry.Table == typeof(T))];

    /// <summary>
    /// Only describes a table, so building the catalogue creates none and reads no file. Each call
    /// of Create makes a fresh T, which lets CreateTable load anew without touching the earlier
    /// instance. Several files, as for StringTBL, go into one table.
    /// </summary>
    static Entry Of<T>(params string[] files) where T : ITBL, new() => new(typeof(T), static () => new T(), files);
}
