/*
 * Goes through the rows of the content tables and looks up what they name in other tables. A test
 * calls Check for a table with a function that lists the row's references; the helpers return null
 * for what is found and a short text such as "item 7" for what isn't, and Check hands these texts
 * to findings, which Report turns into a failure. On the way Reward notes in given what rows hand
 * out, and Price notes in asked the items they take. The last test runs the others on its own
 * instance to fill both sets, then compares them with the items and costumes.
 */
using static Nivra.Rules.REWARD_ITEM_TYPE;

namespace Nivra.Rules.Tests;

/// <summary>Whatever a row names is there; what is given has a use, and what is asked for a source.</summary>
public sealed class ReferenceTests
{
    /// <summary>
    /// Gathers over one test only, since xUnit makes a new instance for each.
    /// </summary>
    readonly Findings findings = new();
    /// <summary>
    /// Ids of the texts in which each string has at least one character; a text with an empty
    /// string counts as lost.
    /// </summary>
    readonly HashSet<int> texts;

    /// <summary>What the rows that were checked hand out, and the items that they take.</summary>
    readonly HashSet<(REWARD_ITEM_TYPE Kind, int Id)> given = [];
    /// <summary>
    /// Bare ids, since Price notes payments only of the kind ITEM.
    /// </summary>
    readonly HashSet<int> asked = [];

    public ReferenceTests()
    {
        // The tables must be loaded before texts is filled from one of them and before a test
        // reads its rows.
        GameData.Load();
        texts = [.. StringTBL.All.Where(text => text.text.All(words => words.Length > 0)).Select(text => text.ReferenceID)];
    }

    [Fact]
    public void Cards_aides_and_skills()
    {
        // Name, costume and growth are required, while a SkillID of 0 is an empty place that Skill
        // lets pass.
        Check("char_base", CharacterTBL.All, row => row.ReferenceID, row =>
            [Text(row.NameIndex), Skin(row.SkinID), There("growth", row.StatID, StatTBL.GetData(row.StatID)),
                .. row.SkillID.Select(Skill)]);
        // The character is required. The texts may be 0, but an id above 0 must lead to one.
        Check("char_skin", SkinTBL.All, row => row.ReferenceID, row =>
            [Character(row.BaseCharID), .. Texts(row.NameID, row.InfoID, row.Main_Dialogue_ID),
                .. Texts(row.Random_Dialogue_ID), .. Texts(row.Gift_Dialogue_ID)]);
        // Cost also notes the items as asked for, which gives them a use in the last test.
        Check("exp_char", ExpCharTBL.All, row => row.ReferenceID, row => [Cost(row.costItem1_ID), Cost(row.costItem2_ID)]);
        Check("aide", AideTBL.All, row => row.ReferenceID, row => [Text(row.NameIndex)]);
        Check("exp_aide", ExpAideTBL.All, row => row.ReferenceID, row => row.costItem_ID.Select(Cost));
        Check("skill_list", SkillTBL.All, row => row.m_ID, row =>
            [Text(row.m_NameID), Text(row.m_DescID), .. row.m_BuffIDs.Select(Buff)]);
        Check("skill_buff", SkillBuffTBL.All, row => row.m_ID, row => [Text(row.m_NameID), Text(row.m_DescID)]);
        // An id of 0 is an empty place in the set.
        Check("monster_set_stage", MonsterSetTBL.All, row => row.ReferenceID, row =>
            row.MonsterID.Where(id => id > 0).Select(Character));
        // The row's own id must be that of a heroine, and the things in prefer_ID count as asked
        // for.
        Check("gift", GiftTBL.All, row => row.ReferenceID, row => [Heroine(row.ReferenceID), .. row.prefer_ID.Select(Cost)]);
        // With contents_type 1 nothing is looked up; otherwise contents_id must be a story that
        // has lines.
        Check("illust_bg", IllustBGTBL.All, row => row.ReferenceID, row =>
            [row.contents_type == 1 ? null : Story(row.contents_id)]);
        findings.Report();
    }

    [Fact]
    public void Items_and_summons()
    {
        // What CategoryValue means depends on the category: an item to be made, a box group or an
        // event. Equipment goes by the item's own id instead. Through Reward, what a material can
        // become counts as given.
        Check("item", ItemTBL.All, row => row.ReferenceID, row => [Text(row.NameID), Text(row.DescID), row.MainCategory switch
        {
            ITEM_CATEGORY.SUBCARD_MAT or ITEM_CATEGORY.CRAFT => Or0(row.CategoryValue, made => Reward(ITEM, made, 1)),
            ITEM_CATEGORY.SELECT_BOX or ITEM_CATEGORY.RANDOM_BOX => Box(row.CategoryValue),
            ITEM_CATEGORY.Equip => There("equipment", row.ReferenceID, ItemEquipTBL.GetData(row.ReferenceID)),
            ITEM_CATEGORY.Event => There("event", row.CategoryValue, EventSubTBL.GetData(row.CategoryValue)),
            _ => null,
        }]);
        // The contents count as given even if the box itself comes from nowhere; the last test
        // finds that at the item of the box.
        Check("item_box", ItemBoxTBL.All, row => row.ReferenceID, row => [Reward(row.ItemType, row.ItemID, row.ItemCount)]);
        // Together with the Equip arm above this works in both directions: equipment among the
        // items needs a row here, and a row here needs an item of the same id.
        Check("item_equip", ItemEquipTBL.All, row => row.ReferenceID, row => [Item(row.ReferenceID), row.rewardType switch
        {
            Synthesis_Type.Item => Reward(ITEM, row.RewardValue, 1),
            Synthesis_Type.Box => Box(row.RewardValue),
            _ => null,
        }]);
        Check("drop_stage", DropTBL.All, row => row.nID, row => [Reward(row.ItemType, row.nItemID, row.nItemCount)]);
        // The two tables have different types of row; the type argument names the base that they
        // share.
        Check("*_lab", LabEnchanceTBL.All.Concat<LabReferenceData>(LabResourceTBL.All), row => row.ReferenceID, row =>
            [Price(row.CostItemType, row.CostItemID, row.CostItemCount)]);
        Check("summon_list", SummonListTBL.All, row => row.ReferenceID, row =>
        {
            // The same number means another pool and other odds for aides, so both lookups hang on
            // the type of the summon.
            var heroines = row.eSummonType == SummonType.Nivra;
            var grades = heroines ? SummonGradeTBL.GetData(row.nSummonGradeID) : AideSummonGradeTBL.GetData(row.nSummonGradeID);
            return [Text(row.nNameID), Pool(heroines, row.nSummonGradeID), There("odds", row.nSummonGradeID, grades),
                Cost(row.nCostItemID)];
        });
        Check("summon_grade", SummonGradeTBL.All, row => row.ReferenceID, row => [Or0(row.nPickupCardID, Heroine)]);
        Check("summon_aide_grade", AideSummonGradeTBL.All, row => row.ReferenceID, row => [Or0(row.nPickupCardID, Aide)]);
        Check("summon_detail", SummonDetailTBL.All, row => row.CardID, row => [Heroine(row.CardID)]);
        Check("summon_aide_detail", AideSummonDetailTBL.All, row => row.CardID, row => [Aide(row.CardID)]);
        // Compares sets of card and grade, so a heroine who is missing, one too many or one in the
        // wrong grade breaks the rule. A missing pool counts as an empty one.
        findings.Rule(Drawn(SummonDetailTBL.GetSummonDetail(1))
            .SetEquals(CharacterTBL.GetAlbumList().Select(row => (row.ReferenceID, (int)row.BoneStar))),
                "pool 1 has all heroines by grade");
        findings.Rule(Drawn(AideSummonDetailTBL.GetSummonDetail(1))
            .SetEquals(AideTBL.GetAlbumList().Select(row => (row.ReferenceID, (int)row.BoneStar))),
                "pool 1 has all aides by grade");
        findings.Report();
    }

    [Fact]
    public void Stages_and_modes()
    {
        // A NextStageID of 0 ends the chain. The theme is found with GetDataByNo and not by its
        // ReferenceID. A drop group is only looked for here; what it holds is checked under
        // drop_stage.
        Check("main_stage", StageTBL.All, row => row.ReferenceID, row =>
            [Or0(row.NextStageID, Stage), Enemies(row.MonsterSetID), Or0(row.EventIno, Text), .. row.dropItems.Select(Reward),
                There("theme", row.ThemaIndex, ThemaTBL.GetDataByNo(row.ThemaIndex)),
                Reward(row.Accumulate_RewardType, row.Accumulate_RewardID, row.Accumulate_RewardCount),
                Reward(row.Accumulate_RewardType_2, row.Accumulate_RewardID_2, row.Accumulate_RewardCount_2),
                .. row.Accumulate_DropGroupID.Select(id =>
                    Or0(id, id => There("drop group", id, DropTBL.GetDropGroupList(id))))]);
        // Places without enemies are let through, while the box for clearing the stage must have
        // contents.
        Check("hard_stage", HardStageTBL.All, row => row.ReferenceID, row =>
            [Or0(row.NextStageID, id => There("hard stage", id, HardStageTBL.GetData(id))), .. row.MonsterSet.Select(EnemiesOr0),
                There("hard theme", row.ThemaIndex, HardStageThemeTBL.GetData(row.ThemaIndex)),
                Reward(row.InitialDropItem), .. row.dropItems.Select(Reward), Box(row.m_ClearRewardBoxGroup)]);
        Check("main_theme", ThemaTBL.All, row => row.ReferenceID, row => row.dropItems.Select(Reward));
        Check("hard_theme", HardStageThemeTBL.All, row => row.ReferenceID, row => row.dropItems.Select(Reward));
        // The enum value of m_Type, as a number, is what a finding shows as the id.
        Check("contents_open_stage", ContentsOpenStageTBL.All, row => (int)row.m_Type, row => [Stage(row.m_StageNo)]);
        Check("tower_type", TowerTypeTBL.All, row => row.ReferenceID, row => [Or0(row.ConditionStage, Stage)]);
        Check("tower_stage", TowerStageTBL.All, row => row.ReferenceID, row =>
            [Enemies(row.MonsterSetID), .. Rewards(row.RewardItemType, row.RewardItemID, row.RewardItemCount)]);
        Check("attribute_dungeon", AttributeDungeonStageTBL.All, row => row.ReferenceID, row =>
            [Enemies(row.MonsterSetID), Box(row.ClearRewardBox)]);
        Check("training", TrainingTBL.All, row => row.ReferenceID, row =>
            Rewards(row.RewardItemType, row.RewardItemID, row.RewardItemCount));
        Check("strategy", StrategyTBL.All, row => row.ReferenceID, row => row.MonsterSet.Select(EnemiesOr0));
        Check("strategy_day_reward", StrategyDayRewardTBL.All, row => row.ReferenceID, row =>
            Rewards(row.RewardItemType, row.RewardItemID, row.RewardItemCount));
        Check("strategy_rank_reward", StrategyRankRewardTBL.All, row => row.ReferenceID, row =>
            Rewards(row.RewardType, row.RewardID, row.RewardCount));
        Check("subjugation", SubjugationTBL.All, row => row.ReferenceID, row =>
            [.. row.MonsterSet.Select(EnemiesOr0), .. row.dropItems.Select(Reward)]);
        Check("arena_count_reward", ArenaCountTBL.All, row => row.ReferenceID, row =>
            Rewards(row.RewardItemType, row.RewardItemID, row.RewardItemCount));
        // Two tables under one name, so a finding gives the id but leaves open which of them it is
        // in.
        Check("*_arena_rank_reward", ArenaRankTBL.All.Concat(ArenaTeamRankTBL.All), row => row.ReferenceID, row =>
            Rewards(row.RewardItemType, row.RewardItemID, row.RewardItemCount));
        Check("mode_rank_reward", RankModeRewardTBL.All, row => row.ReferenceID, row =>
            [Text(row.RewardName), Text(row.rank_name_text)]);
        findings.Report();
    }

    [Fact]
    public void Mini_games()
    {
        Check("find_difference_stage", FindDifferenceStageTBL.All, row => row.m_Index, row =>
            [There("theme", row.m_Theme, FindDifferenceThemeTBL.GetData(row.m_Theme)), .. row.dropItems.Select(Reward)]);
        // Each hidden thing needs a name: a text id of 0 counts as lost here.
        Check("find_hidden_stage", FindHiddenStageTBL.All, row => row.m_Index, row =>
            [There("theme", row.m_Theme, FindHiddenThemeTBL.GetData(row.m_Theme)), .. row.dropItems.Select(Reward),
                .. row.m_HiddenNameID.Select(Text)]);
        Check("sliding_stage", SlidingPuzzleStageTBL.All, row => row.m_Index, row =>
            [There("theme", row.m_Theme, SlidingPuzzleThemeTBL.GetData(row.m_Theme)), .. row.dropItems.Select(Reward)]);
        // The themes of all three games in one list. Each needs a stage that opens it; 0 isn't let
        // through.
        Check("*_theme", [.. FindDifferenceThemeTBL.All, .. FindHiddenThemeTBL.All, .. SlidingPuzzleThemeTBL.All],
            row => row.m_Index, row => [Stage(row.m_OpenStage), .. row.dropItems.Select(Reward)]);
        findings.Report();
    }

    [Fact]
    public void Stories()
    {
        // The ReferenceID is the number of the story too, so there must be lines for it.
        // type_value names a main stage here, but an event stage in story_event below.
        Check("story_stage", StoryStageTBL.All, row => row.ReferenceID, row =>
            [Story(row.ReferenceID), Text(row.story_name), Stage(row.type_value),
                Reward(row.reward_type, row.reward_item_id, row.reward_item_count)]);
        Check("story_event", StoryEventTBL.All, row => row.ReferenceID, row =>
            [Story(row.ReferenceID), Text(row.story_name),
                There("event stage", row.type_value, EventStageTBL.GetData(row.type_value)),
                Reward(row.reward_type, row.reward_item_id, row.reward_item_count)]);
        Check("story_character", StoryCharacterTBL.All, row => row.ReferenceID, row =>
            [Story(row.ReferenceID), Heroine(row.CharacterID), Text(row.NameID),
                Reward(row.RewardType, row.RewardID, row.RewardCount)]);
        // CharacterID means an aide here, where story_character and story_date mean a heroine.
        Check("story_aide", StoryAideTBL.All, row => row.ReferenceID, row =>
            [Story(row.ReferenceID), Aide(row.CharacterID), Text(row.NameID),
                Reward(row.RewardType, row.RewardID, row.RewardCount)]);
        Check("story_date", StoryDateTBL.All, row => row.ReferenceID, row =>
            [Story(row.ReferenceID), Heroine(row.CharacterID), Text(row.Story_nameID)]);
        Check("story_dailytalk", StoryDailytalkTBL.All, row => row.ReferenceID, row =>
            [Story(row.ReferenceID), Text(row.storyNameId)]);
        // The text of a Select row isn't looked up. Names and the three directions are optional,
        // so only ids above 0 are followed.
        Check("story_dialogue", StoryDialogueTBL.All, row => row.ReferenceID, row =>
            [row.DialogueType == eDialogueType.Select ? null : Text(row.DialogueStrID), .. Texts(row.CharNameStrID),
                .. Texts(row.NextStepNameID),
                .. new[] { row.StartDirectionID1, row.StartDirectionID2, row.EndDirectionID }.Select(id =>
                    Or0(id, id => There("direction", id, StoryDirectionTBL.GetData(id))))]);
        Check("cutscene", CutSceneTBL.All, row => row.ReferenceID, row => Texts(row.charName, row.word));
        findings.Report();
    }

    [Fact]
    public void Events()
    {
        Check("event_main", EventMainTBL.All, row => row.m_Index, row => [Text(row.m_NameId), Text(row.m_IconNameId)]);
        Check("event_sub", EventSubTBL.All, row => row.m_Index, row =>
        {
            // Depending on the type of the event this is a group of rows, a type of calendar or a
            // theme. m_TypeValue2 and m_TypeValue3 are read only for GACHA, as the box and the
            // item that it costs.
            var group = row.m_TypeValue1;
            // Turns an empty list into null, because There looks for null alone and would let a
            // group without rows pass.
            string? Some(string kind, IReadOnlyCollection<object>? rows) =>
                There(kind, group, rows is { Count: > 0 } ? rows : null);
            // The arms in brackets have no type of their own; the empty array in the last arm
            // gives the switch its type, so it can't be shortened to []. Types of event that
            // aren't listed have only their name checked.
            return [Text(row.m_NameId), .. row.m_Type switch
            {
                EVENT_TYPE.DUNGEON => [Some("dungeon", EventDungeonTBL.GetEventDungeonRefDataList(group))],
                EVENT_TYPE.GACHA => [Some("count rewards", EventGachaRewardTBL.GetEventGachaRewardRefDataList(group)),
                    Box(row.m_TypeValue2), Cost(row.m_TypeValue3)],
                EVENT_TYPE.MISSION => [Some("missions", EventMissionTBL.GetEventMissionRefData(group))],
                EVENT_TYPE.ATTENDANCE => [Some("calendar", AttendanceTBL.GetTypeList((AttendanceType)group))],
                EVENT_TYPE.MISSION_PASS => [Some("pass steps", MissionPassTBL.All.FindAll(step => step.groupID == group))],
                EVENT_TYPE.STAGE => [There("event theme", group, EventStageThemeTBL.GetData(group)),
                    Some("event stages", EventStageTBL.GetStageList(group))],
                _ => new string?[0],
            }];
        });
        Check("event_dungoen", EventDungeonTBL.All, row => row.m_Index, row =>
            [Enemies(row.m_MonsterSetID), Box(row.m_ClearRewardBoxGroup),
                .. Rewards(row.m_RewardItemType, row.m_RewardItemID, row.m_RewardItemCount)]);
        Check("event_gacha_count_reward", EventGachaRewardTBL.All, row => row.m_Index, row =>
            Rewards(row.m_RewardItemType, row.m_RewardItemID, row.m_RewardItemCount));
        Check("event_gacha_rank_reward", EventGachaRankRewardTBL.All, row => row.ReferenceID, row =>
            row.rankRewardItems.Select(Reward));
        Check("event_mission", EventMissionTBL.All, row => row.ReferenceID, row =>
            [Text(row.m_NameId), .. row.m_RewardItems.Select(Reward)]);
        // Event stages form a chain of their own, so the next one is looked up here and not among
        // the main stages.
        Check("event_stage", EventStageTBL.All, row => row.ReferenceID, row =>
            [Enemies(row.MonsterSetID), Or0(row.NextStageID, id => There("event stage", id, EventStageTBL.GetData(id))),
                .. Rewards(row.RewardItemType, row.RewardItemID, row.RewardItemCount)]);
        Check("event_theme", EventStageThemeTBL.All, row => row.ReferenceID, row =>
            [Text(row.m_NameId), .. row.DropItemInfos.Select(Reward)]);
        findings.Report();
    }

    [Fact]
    public void Missions_and_shops()
    {
        Check("mission_daily or _weekly", DailyMissionTBL.All.Concat(WeeklyMissionTBL.All), row => row.ReferenceID, row =>
            [Text(row.name), .. Rewards(row.Rewardtype, row.RewardID, row.RewardCount)]);
        // A next_mission of 0 ends the chain; any number above it must be a mission of the same
        // table. The achievements below follow the same rule.
        Check("mission_guide", GuideMissionTBL.All, row => row.ReferenceID, row =>
            [Text(row.nameID), Or0(row.next_mission, id => There("mission", id, GuideMissionTBL.GetData(id))),
                .. Rewards(row.Rewardtype, row.RewardID, row.RewardCount)]);
        Check("mission_achievement", AchievementMissionTBL.All, row => row.ReferenceID, row =>
            [Text(row.nameIndex), Or0(row.next_missionID, id => There("mission", id, AchievementMissionTBL.GetData(id))),
                .. Rewards(row.Rewardtype, row.RewardID, row.RewardCount)]);
        Check("honor", HonorMissionTBL.All, row => row.ReferenceID, row =>
            [Text(row.stringID), Reward(row.Rewardtype, row.RewardID, row.RewardCount)]);
        // value is a stage only for the type STAGE; for the others it isn't looked up.
        Check("mission_pass", MissionPassTBL.All, row => row.ReferenceID, row =>
            [row.type == MissionPassType.STAGE ? Stage(row.value) : null, .. row.rewardItems.Select(Reward)]);
        // A day without a bonus passes if the kind of its bonus is NONE, whatever its count.
        Check("attendance", AttendanceTBL.All, row => row.ReferenceID, row =>
            [Reward(row.rewardItem), Reward(row.bonusRewardItem)]);
        Check("cash_shop", CashShopTBL.All, row => row.ReferenceID, row => [Text(row.nameKey), Or0(row.guideKey, Text)]);
        // shopTypeVale points to another table for each type: the monthly benefits, a page of the
        // shop, a pass among the events, or a stage. For types that aren't listed it isn't looked
        // up.
        Check("cash_shop_product", CashShopProductTBL.All, row => row.ReferenceID, row =>
            [Text(row.nameKey), Or0(row.infoStringKey, Text), .. row.itemInfo.Select(Reward), row.type switch
            {
                CashShopType.Monthly => There("benefits", row.shopTypeVale, CashShopMonthlyTBL.GetData(row.shopTypeVale)),
                CashShopType.Event_Package => There("shop page", row.shopTypeVale, CashShopTBL.GetData(row.shopTypeVale)),
                CashShopType.Mission_Pass => There("pass", row.shopTypeVale, EventSubTBL.GetData(row.shopTypeVale)),
                CashShopType.Stage_Hot_deal => Stage(row.shopTypeVale),
                _ => null,
            }]);
        Check("monthly_option", CashShopMonthlyTBL.All, row => row.ReferenceID, row => [Text(row.stringKey)]);
        Check("trade_shop", TradeShopTBL.All, row => row.ReferenceID, row =>
            [Text(row.nameID), Text(row.npc_StringID), Or0(row.open_stage, Stage),
                There("goods", row.ReferenceID, TradeShopListTBL.GetGroup(row.ReferenceID))]);
        foreach (var shop in TradeShopTBL.All.Where(shop => !shop.isRandom))
        {
            // A shop without rows becomes an empty list, which keeps the rule only if
            // product_count is 0. Its missing goods were noted by the Check above.
            var wares = TradeShopListTBL.GetGroup(shop.ReferenceID) ?? [];
            // These two shops may sell only their own kind; null means that any kind will do.
            REWARD_ITEM_TYPE? only =
                shop.shopType switch { TradeShopType.NivraShop => CARD, TradeShopType.AideShop => AIDE, _ => null };
            // The number of rows has to equal product_count: 12 rows in a shop that shows 10 break
            // the rule, and so does a single ware of the wrong kind.
            findings.Rule(wares.Count == shop.product_count && wares.All(ware => only is null || ware.sale_item_type == only),
                $"shop {shop.ReferenceID} shows all its wares");
        }
        // The ware is noted as given and its cost as asked for, so an item sold here has a source,
        // and one that is paid here has a use.
        Check("trade_shop_list", TradeShopListTBL.All, row => row.ReferenceID, row =>
            [Reward(row.sale_item_type, row.sale_item_id, row.sale_item_value),
                Price(row.cost_item_type, row.cost_item_id, row.cost_item_value)]);
        findings.Report();
    }

    [Fact]
    public void What_is_given_has_a_use_and_what_is_asked_for_a_source()
    {
        // These are called for what they leave in given and asked. Each ends with a Report, so the
        // first one with a finding fails this test before anything is compared. A table that none
        // of them checks adds nothing to the sets, and its items may then look as if they came
        // from nowhere.
        Cards_aides_and_skills();
        Items_and_summons();
        Stages_and_modes();
        Mini_games();
        Stories();
        Events();
        Missions_and_shops();
        // The server knows these by itself: tickets, what spare shards become, the first frame, and points.
        asked.UnionWith(
            Values(DefaultData.arena_ticket_id, DefaultData.synchronization_item_id, DefaultData.hard_stage_ticket_id));
        asked.UnionWith([100052, 100053]);
        foreach (var id in Values(DefaultData.character_mileage_item_id, DefaultData.aide_mileage_item_id)) given.Add((ITEM, id));
        // Takes the first row of the list, which therefore must not be empty.
        given.Add((ITEM, ItemTBL.GetTypeDataList(ITEM_CATEGORY.FRAME)[0].ReferenceID));

        // Nobody holds these two: the sign of gold, and the money of a shop that has no rows.
        foreach (var item in ItemTBL.All.Where(item => item.ReferenceID is not (100101 or 100008)))
        {
            // One row that hands the item out is enough; whether a player ever gets as far as that
            // row isn't asked.
            if (!given.Contains((ITEM, item.ReferenceID))) findings.Add("Items that come from nowhere", item.ReferenceID);
            // Items of these categories need no row that asks for them. SUBCARD_MAT isn't among
            // them, so such a material must be the price of something.
            var hasUse = asked.Contains(item.ReferenceID)
                || item.MainCategory is ITEM_CATEGORY.SELECT_BOX or ITEM_CATEGORY.RANDOM_BOX
                or ITEM_CATEGORY.TIME or ITEM_CATEGORY.FRAME or ITEM_CATEGORY.CRAFT or ITEM_CATEGORY.Equip;
            if (!hasUse) findings.Add("Items that nothing takes", item.ReferenceID);
        }
        // The costume in the character's own row needs no source. Where the character is missing,
        // the comparison is with null, and the costume is checked like the others.
        foreach (var skin in SkinTBL.All.Where(skin => CharacterTBL.GetData(skin.BaseCharID)?.SkinID != skin.ReferenceID))
            if (!given.Contains((NIVRA_COSTUME, skin.ReferenceID)))
                findings.Add("Costumes that come from nowhere", skin.ReferenceID);
        findings.Report();

        static IEnumerable<int> Values(params DefaultData[] keys) => keys.Select(key => DefaultDataTBL.GetData(key));
    }

    /// <summary>
    /// ItemList holds the cards by grade, with grade 1 at index 0. No pool gives an empty set.
    /// </summary>
    static HashSet<(int Card, int Grade)> Drawn(SummonDetailRefData? pool) =>
        [.. (pool?.ItemList ?? []).SelectMany((cards, grade) => cards.Select(card => (card.nCardID, grade + 1)))];

    /// <param name="names">What the row names and isn't there; nothing for what is.</param>
    void Check<T>(string table, IEnumerable<T> rows, Func<T, int> id, Func<T, IEnumerable<string?>> names)
    {
        // Some of the lists are lazy, and Reward and Price fill their sets only while a list is
        // read. So each list has to be read to its end, even after something was lost.
        foreach (var row in rows)
            foreach (var lost in names(row))
                if (lost is not null) findings.Add($"table_{table} names what isn't there", $"{id(row)}: {lost}");
    }

    /// <summary>
    /// Null means that all is well. An empty list isn't null and passes, so callers who need rows
    /// must check the count themselves.
    /// </summary>
    static string? There(string kind, int id, object? found) => found is null ? $"{kind} {id}" : null;

    /// <summary>
    /// For references that may be left out: 0 or less names nothing, and the lookup isn't even
    /// called.
    /// </summary>
    static string? Or0(int id, Func<int, string?> there) => id <= 0 ? null : there(id);

    /// <summary>
    /// The set itself only serves as something that isn't null. An id of 0 is lost here, so
    /// optional texts go through Texts or Or0.
    /// </summary>
    string? Text(int id) => There("text", id, texts.Contains(id) ? texts : null);

    /// <summary>Texts that may be left out.</summary>
    IEnumerable<string?> Texts(params int[] ids) => ids.Select(id => Or0(id, Text));

    static string? Character(int id) => There("character", id, CharacterTBL.GetData(id));
    /// <summary>
    /// Stricter than Character: the row must be in the album too, so a character outside it counts
    /// as lost.
    /// </summary>
    static string? Heroine(int id) =>
        There("heroine", id, CharacterTBL.GetData(id) is { InAlbum: true } heroine ? heroine : null);
    static string? Aide(int id) => There("aide", id, AideTBL.GetData(id));
    static string? Skin(int id) => There("costume", id, SkinTBL.GetData(id));
    static string? Skill(int id) => Or0(id, id => There("skill", id, SkillTBL.GetData(id)));
    static string? Buff(int id) => Or0(id, id => There("buff", id, SkillBuffTBL.GetData(id)));
    static string? Item(int id) => There("item", id, ItemTBL.GetData(id));
    static string? Enemies(int id) => There("enemies", id, MonsterSetTBL.GetData(id));
    static string? EnemiesOr0(int id) => Or0(id, Enemies);
    static string? Stage(int id) => There("stage", id, StageTBL.GetData(id));
    static string? Story(int id) => There("lines of story", id, StoryDialogueTBL.GetDialogueList(id));
    /// <summary>
    /// A group without entries counts as lost, just like one that isn't there.
    /// </summary>
    static string? Box(int group) =>
        There("box contents", group, ItemBoxTBL.GetItemBoxGroupList(group) is { Count: > 0 } box ? box : null);

    static string? Pool(bool heroines, int id) =>
        There("summon pool", id, heroines ? SummonDetailTBL.GetSummonDetail(id) : AideSummonDetailTBL.GetSummonDetail(id));

    string? Reward(DropItem_Info reward) => Reward(reward.eType, reward.nID, reward.nCount);

    string? Reward(REWARD_ITEM_TYPE kind, int id, long count)
    {
        // Noted before the check, so a reward that fails it still counts as a source.
        // MISSION_POINT is noted as ITEM, because the last test looks for items under that kind.
        given.Add((kind == MISSION_POINT ? ITEM : kind, id));
        return Goods(kind, id, count);
    }

    string? Price(REWARD_ITEM_TYPE kind, int id, long count)
    {
        // Other currencies, such as RUBY, aren't noted, as the last test asks only items for their
        // source.
        if (kind == ITEM) asked.Add(id);
        return Goods(kind, id, count);
    }

    /// <summary>
    /// An id of 0 means that nothing is paid. Only the item matters here, so the count of 1 is just
    /// enough to pass Goods.
    /// </summary>
    string? Cost(int item) => Or0(item, item => Price(ITEM, item, 1));

    /// <summary>
    /// The order of the arms matters. NONE and AD pass with any count; after them a count of 0 or
    /// less is a finding whatever the kind, such as "ITEM 7 times 0"; only then is the id looked
    /// up. Kinds that aren't listed, such as RUBY, pass with any id.
    /// </summary>
    static string? Goods(REWARD_ITEM_TYPE kind, int id, long count) => kind switch
    {
        NONE or AD => null,
        _ when count <= 0 => $"{kind} {id} times {count}",
        CARD => Heroine(id),
        AIDE => Aide(id),
        ITEM => Item(id),
        NIVRA_COSTUME => Skin(id),
        _ => null,
    };

    /// <summary>
    /// The three arrays belong together by position, and kinds sets the length. If ids or counts is
    /// shorter, the index throws and the test stops there instead of noting a finding. A place
    /// without a reward needs the kind NONE, as a count of 0 alone is reported.
    /// </summary>
    IEnumerable<string?> Rewards(REWARD_ITEM_TYPE[] kinds, int[] ids, int[] counts) =>
        kinds.Select((kind, i) => Reward(kind, ids[i], counts[i]));
}
