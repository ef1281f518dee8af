/*
 * Holds the loaded tables to the fixed ids, orders, ranges and links between tables that the game
 * relies on. Each test states its rules as sentences that should be true and passes them through
 * Rule to findings, which Report closes at the end. The static import lets tests name tuning keys
 * directly, and Value turns such a key into its number, often an id to look up in another table.
 * Unbroken and Rising cover the checks of numbering that several tests share. The guide test
 * differs from the rest: it also records progress in StageManager while it walks its table.
 */
using static Nivra.Rules.DefaultData;

namespace Nivra.Rules.Tests;

/// <summary>What the game takes for granted in its tables.</summary>
public sealed class WorldTests
{
    /// <summary>
    /// Cards_and_growth splits this at single spaces, so the space that ends the first half is
    /// needed: without it DE2_SE4 and DE3_SE3 would become one key.
    /// </summary>
    const string TeamBuffs =
        "SE3 SE4 SE5 SE6 SE3_2 SE3_3 SE4_2 DE1 DE2 DE3 DE4 DE5 DE6 DE1_SE3 DE1_SE4 DE1_SE5 DE2_SE2 DE2_SE3 DE2_SE4 "
        + "DE3_SE3 DE4_SE4 DE5_SE5";

    readonly Findings findings = new();
    /// <summary>
    /// This initializer is what loads the tables, and xUnit runs it for each test with the new
    /// instance. It must stay even for tests that do not read the log.
    /// </summary>
    readonly string[] log = GameData.Load();

    [Fact]
    public void All_files_load_without_a_word()
    {
        foreach (var name in GameData.Missing) findings.Add("Missing files", name);
        // Each line of the log counts as a finding, whatever it says, so loading has to be silent.
        foreach (var line in log) findings.Add("The log says", line);
        findings.Report();
    }

    [Fact]
    public void Tuning_numbers()
    {
        // The cast picks the lookup whose result can be null, which tells a missing row from a
        // present one. Value uses the lookup by key, which yields a plain number.
        foreach (var key in Enum.GetValues<DefaultData>())
            if (DefaultDataTBL.GetData((int)key) is null) findings.Add("Missing in table_default_data", $"{key} ({(int)key})");
        Rule(DefaultDataTBL.GetData(boss_hp_standard_value) > 0, "boss_hp_standard_value is above 0");
        // A missing set makes the left side null and the rule false, so a wrong id becomes a
        // finding and not an exception.
        Rule(MonsterSetTBL.GetData(Value(training_boss_id))?.FormationType == CARD_FORMATION_TYPE.Boss,
            "training_boss_id names a boss");
        Rule(SkinTBL.GetData(Value(title_char_skin)) is not null, "title_char_skin is a costume");
        Rule(CharacterTBL.GetData(Value(tutorial_char)) is not null, "tutorial_char is a character");
        DefaultData[] stages = [
            assessment_guidance_stage, battle_speed_2x_stage, battle_skip_stage, daily_talk_stage,
            hidden_picture_open_stage, sliding_open_stage];
        foreach (var key in stages)
            Rule(StageTBL.GetData(Value(key)) is not null, $"{key} is a stage");
        foreach (var key in new[] { arena_ticket_id, synchronization_item_id, hard_stage_ticket_id })
            Rule(ItemTBL.GetData(Value(key)) is not null, $"{key} is an item");
        // Existing as an item is not enough for this key: the table must hold exactly this id.
        Rule(Value(hard_stage_ticket_id) == 100054, "hard_stage_ticket_id is 100054");
        Rule(ItemBoxTBL.GetItemBoxGroupList(Value(magic_box_item_group)).Count > 0, "magic_box_item_group holds something");
        findings.Report();
    }

    [Fact]
    public void Cards_and_growth()
    {
        Rule(CharacterTBL.GetAlbumList().Exists(heroine => heroine.ReferenceID == 3303), "the first heroine is 3303");
        foreach (var character in CharacterTBL.All)
        {
            var id = character.ReferenceID;
            // An id outside the album is accepted only for a monster, so a new heroine must get an
            // id that the album takes in.
            Rule(character.InAlbum || character.CardType == CARD_TYPE.MON,
                $"character {id} is a heroine up to 9999 or a monster");
            Rule(character.Property is >= PROPERTY.FIRE and <= PROPERTY.DARK, $"character {id} has an element");
            Rule(AideTBL.GetData(id) is null, $"character {id} shares its id with no aide");
        }
        // Both tables are compared in one pair, so a wrong top star for either characters or aides
        // breaks the rule for that grade.
        for (var grade = 1; grade <= 6; grade++)
            Rule((GradeDataTBL.GetMaxStar(grade), AideGradeDataTBL.GetMaxStar(grade)) == (6, 6),
                $"what is born with {grade} stars rises to 6");
        // The needed length grows with the cast. If grade 6 ended at level 100, each heroine added
        // 5 and the album held 40, the table would need 100 + 5 * 40 = 300 rows. Adding a heroine
        // can therefore call for more rows here.
        Unbroken("exp_char", ExpCharTBL.All.Select(row => row.ReferenceID),
            (GradeDataTBL.GetData(6)?.MaxLv ?? 0) + Value(max_star_add_lv) * CharacterTBL.GetAlbumList().Count);
        Unbroken("exp_affection", ExpAffectionTBL.All.Select(row => row.ReferenceID), Value(affect_max_level));
        // One row fewer than the top level is enough: a top level of 60 needs 59 rows.
        Unbroken("exp_aide", ExpAideTBL.All.Select(row => row.ReferenceID), (AideGradeDataTBL.GetData(6)?.MaxLv ?? 0) - 1);
        // An end of 1 asks only that the table is not empty and has no gap; its length is free.
        Unbroken("exp_user", ExpUserTBL.All.Select(row => row.ReferenceID), 1);
        Unbroken("enchance_lab", LabEnchanceTBL.All.Select(row => row.ReferenceID), 1);
        Unbroken("resource_lab", LabResourceTBL.All.Select(row => row.ReferenceID), 1);
        Unbroken("synchronization", SynchronizationTBL.All.Select(row => row.ReferenceID), 1);
        // The five ids must stand in this order. Comparing with true turns the null of a missing
        // first row into a broken rule.
        Rule(ExpAideTBL.GetData(1)?.costItem_ID.SequenceEqual(Enumerable.Range(110011, 5)) == true,
            "aides grow with the items 110011 to 110015");
        foreach (var make in TeamBuffs.Split(' '))
            Rule(TeamBuffTBL.ContainsKey(make), $"there is a team buff {make}");
        findings.Report();
    }

    /// <summary>Numbers that are written by hand and that somebody new outgrows.</summary>
    [Fact]
    public void What_counts_the_cast_counts_everybody()
    {
        var (heroines, aides) = (CharacterTBL.GetAlbumList().Count, AideTBL.GetAlbumList().Count);
        // Only the highest step of each goal is compared, and it must equal the size of the cast:
        // with 40 heroines, 39 and 41 both fail. Max throws if a goal has no step at all.
        foreach (var (goal, all) in ((MISSION_TYPE, int)[])[
            (MISSION_TYPE.NIVRA_ACTIVE, heroines), (MISSION_TYPE.GET_NIVRA_STORY, heroines), (MISSION_TYPE.NIVRA_AFFECTION_MAX, heroines),
            (MISSION_TYPE.GET_AIDE_STORY, aides)])
            Rule(AchievementMissionTBL.GetData().Where(step => step.type == goal).Max(step => step.mission_Value) == all,
                $"the last step of {goal} in content/chains.csv is {all}");
        // Random shops are left out. A fixed shop with 12 wares and a product_count of 10 breaks
        // the rule; spare room does not.
        foreach (var shop in TradeShopTBL.GetTradeShopList().SelectMany(type => TradeShopTBL.GetGroup(type)!).Where(shop => !shop.isRandom))
            Rule(TradeShopListTBL.All.Count(ware => ware.trade_shop_id == shop.ReferenceID) <= shop.product_count,
                $"shop {shop.ReferenceID} in content/tables/table_trade_shop.csv shows all its wares");
        findings.Report();
    }

    [Fact]
    public void Items()
    {
        // The second argument of Range is a count, so Range(100006, 6) ends at 100011.
        int[] known = [
            100001, 100002, .. Enumerable.Range(100006, 6), 100052, 100053, 100054, 100101,
            .. Enumerable.Range(110011, 5), .. Enumerable.Range(110021, 5), .. Enumerable.Range(110031, 5), 120001];
        foreach (var id in known) Rule(ItemTBL.GetData(id) is not null, $"item {id} exists");
        foreach (var parts in new[] { Equip_Parts.Weapon, Equip_Parts.Armor, Equip_Parts.Ring, Equip_Parts.boots })
            Rule(ItemEquipTBL.GetPartsList(parts).Count > 1, $"{parts} has a ladder");
        // Equipment bound to a class needs a fighter's piece among those of the same part and
        // grade. Equipment for no class is skipped.
        foreach (var equip in ItemEquipTBL.All.Where(equip => equip.EquipClass != CLASS.NONE))
            Rule(ItemEquipTBL.GetRandomItemList(equip.Parts, equip.Grade).Exists(family => family.EquipClass == CLASS.FIGHTER),
                $"a fighter's {equip.Parts} stands for {equip.ReferenceID}");
        // Who combines all snacks of one kind has none left for some of his aides.
        var last = ExpAideTBL.All[^1].ReferenceID;
        // Each of the five entries in costItem_ID is followed through the levels, and the levels
        // are grouped by the snack they cost. A snack used from level 21 to 40 has the edges 21
        // and 41, and its description must contain both. Level 1 and edges from the last row's
        // level on are dropped, since no change of snack happens there. First and Last rely on
        // rows in rising order.
        for (var element = 0; element < 5; element++)
            foreach (var levels in ExpAideTBL.All.GroupBy(row => row.costItem_ID[element], row => row.ReferenceID))
                foreach (var edge in ((int[])[levels.First(), levels.Last() + 1]).Where(level => level > 1 && level < last))
                    Rule(StringTBL.GetData(ItemTBL.GetData(levels.Key)!.DescID).Contains($"{edge}"),
                        $"snack {levels.Key} names level {edge}");
        findings.Report();
    }

    [Fact]
    public void Enemies_stand_where_their_formation_has_places()
    {
        foreach (var set in MonsterSetTBL.All)
        {
            // Formations other than these two, Boss among them, have a single place.
            var places = set.FormationType switch
            {
                CARD_FORMATION_TYPE.Default_6p => 6,
                CARD_FORMATION_TYPE.Default_3p => 3,
                _ => 1,
            };
            // Ids of 0 or less mean an empty place. With Default_3p, the entries from index 3 on
            // must be empty, and at least one entry must hold an enemy.
            Rule(set.MonsterID.Any(id => id > 0) && set.MonsterID.Skip(places).All(id => id <= 0),
                $"enemies {set.ReferenceID} stand on 1 to {places}");
        }
        findings.Report();
    }

    [Fact]
    public void Stages_follow_one_another()
    {
        // Hard stages carry the same numbering as normal ones, moved up by 10000.
        Chain(StageTBL.All, 0);
        Chain(HardStageTBL.All, 10000);
        Rule(StageTBL.GetMaxThemaIndex() == Value(final_thema), "final_thema is the last theme with stages");
        findings.Report();

        // Checks a list in table order. Theme 3, place 7 must be stage 307, or 10307 when hard,
        // and each stage must name the one in the next row. The last stage must name 0.
        void Chain<T>(IReadOnlyList<T> stages, int from) where T : CampaignStage
        {
            for (var i = 0; i < stages.Count; i++)
            {
                var (stage, next) = (stages[i], i + 1 < stages.Count ? stages[i + 1].ReferenceID : 0);
                // A hard stage's ThemaIndex is a key into the theme table, whose ThemaNo goes into
                // the id. If that row is missing, theme is null and the comparison below is false.
                var theme = from == 0 ? stage.ThemaIndex : HardStageThemeTBL.GetData(stage.ThemaIndex)?.ThemaNo;
                Rule(stage.ReferenceID == from + theme * 100 + stage.SubIndex,
                    $"stage {stage.ReferenceID} is named after its theme and place");
                Rule(stage.NextStageID == next, $"stage {stage.ReferenceID} leads to {next}");
            }
        }
    }

    [Fact]
    public void Unlocks_and_tutorial()
    {
        // NONE and MAX only bound the loop. A type added between them needs a row that opens it.
        for (var type = CONTENT_OPEN_STAGE_TYPE.NONE + 1; type < CONTENT_OPEN_STAGE_TYPE.MAX; type++)
            Rule(ContentsOpenStageTBL.GetData(type) is not null, $"a stage opens {type}");
        Rule(ContentsOpenStageTBL.GetData(CONTENT_OPEN_STAGE_TYPE.NONE) is null, "no stage opens nothing");
        // Steps and groups are numbered apart: the ids of the steps run from 1 without a gap, and
        // each of the 22 groups must hold at least one step.
        Unbroken("tutorials", TutorialTBL.All.Select(step => step.ReferenceID), 22);
        for (var group = 1; group <= 22; group++)
            Rule(TutorialTBL.GetDataListByGroup(group).Count > 0, $"tutorial {group} has steps");
        findings.Report();
    }

    [Fact]
    public void Modes()
    {
        // FinalStage is looked up among the tower's own floors, so raising it without adding that
        // floor breaks the rule.
        foreach (var tower in TowerTypeTBL.All)
            Rule(TowerStageTBL.GetSubTowerStageList(tower.towerType).Exists(floor => floor.StageNum == tower.FinalStage),
                $"{tower.towerType} has its last floor");
        Unbroken("subjugation", SubjugationTBL.All.Select(row => row.ReferenceID), 1);
        Unbroken("arena_count_reward", ArenaCountTBL.All.Select(row => row.ReferenceID), 1);
        Unbroken("strategy_day_reward", StrategyDayRewardTBL.All.Select(row => row.ReferenceID), 1);
        Rule(Rising(StrategyDayRewardTBL.All.Select(row => row.Level)), "the levels of table_strategy_day_reward rise");
        Rule(Rising(TrainingTBL.All.Select(row => row.Point)), "the sections of table_training rise");
        // The pattern also fails on an empty table, because it requires a first row.
        Rule(ArenaTeamRankTBL.All is [{ Rank: 1 }, ..], "the team arena's ranks start at 1");
        // The cast to the base type gives the three tuples a common type, so that one loop can
        // check the different tables.
        foreach (var (game, themes, stages) in new[]
        {
            ("find_difference", FindDifferenceThemeTBL.All, FindDifferenceStageTBL.All.Cast<MiniGameStageRefData>()),
            ("find_hidden", FindHiddenThemeTBL.All, FindHiddenStageTBL.All),
            ("sliding", SlidingPuzzleThemeTBL.All, SlidingPuzzleStageTBL.All),
        })
            Rule(themes is [{ m_Index: 101 }, ..] && stages.FirstOrDefault()?.m_Index == 10101,
                $"{game} starts with theme 101 and stage 10101");
        findings.Report();
    }

    [Fact]
    public void Every_page_of_the_find_games_is_fair()
    {
        foreach (var (name, page) in FindHiddenStageTBL.All.Select(row => ($"hidden {row.m_Index}", HiddenThings.Of(row)))
            .Concat(FindDifferenceStageTBL.All.Select(row => ($"difference {row.m_Index}", HiddenThings.Of(row)))))
        {
            // Counts the things numbered up to Named. A page may hold others with higher numbers;
            // they do not enter this count.
            Rule(page.Things.Count(thing => thing.Thing <= HiddenThings.Named) == HiddenThings.Named, $"{name} holds all named things");
            foreach (var thing in page.Sought)
            {
                // A thing of size 100 must keep its position at least 40 from each edge. The
                // vertical limits are shifted by the page's Top, the horizontal ones start at 0.
                var reach = thing.Size * 0.4;
                Rule(thing.X >= reach && thing.X <= HidingSpotTBL.Side - reach && thing.Y >= page.Top + reach
                    && thing.Y <= page.Top + page.Height - reach, $"{name} shows its {thing.Sprite}");
                // The thing finds itself at distance 0, so a count of 1 means that nothing else is
                // nearer than 40. Exactly 40 apart is allowed.
                Rule(page.Things.Count(other => double.Hypot(other.X - thing.X, other.Y - thing.Y) < 40) == 1,
                    $"nothing covers the {thing.Sprite} of {name}");
                // The wider distance of 64 applies only among sought things, so other things may
                // lie between 40 and 64 away.
                Rule(page.Sought.Count(other => double.Hypot(other.X - thing.X, other.Y - thing.Y) < 64) == 1,
                    $"a touch on the {thing.Sprite} of {name} hits nothing else that counts");
            }
        }
        findings.Report();
    }

    [Fact]
    public void Stories_can_be_played_to_their_end()
    {
        Rule(StoryDialogueTBL.GetDialogueList(101000)?.Exists(line => line.DialogueType == eDialogueType.Input) == true,
            "story 101000 asks for a name");
        foreach (var story in StoryDialogueTBL.All.GroupBy(line => line.StoryGroupID))
        {
            var lines = story.ToList();
            Rule(lines.Count <= 256, $"story {story.Key} has up to 256 lines");
            foreach (var (line, step) in lines.Select((line, step) => (line, step)))
            {
                // Only ids above 0 count as choices; the other entries are unused slots.
                var choices = line.NextStepNameID.Where(choice => choice > 0).ToList();
                var isChoice = line.DialogueType == eDialogueType.Select;
                // Steps count from 0 in table order, so a line moved or inserted needs its story
                // renumbered, along with the jumps that point at it.
                Rule(line.Step == step, $"line {line.ReferenceID} is step {step} of its story");
                // The first half reads as isChoice == (choices.Count > 0): a Select line must have
                // choices and other lines must have none. The second half forbids the same choice
                // twice.
                Rule(isChoice == choices.Count > 0 && choices.Distinct().Count() == choices.Count,
                    $"line {line.ReferenceID} has choices that differ");
                // On a Select line, NextStep is read at the indexes that hold a choice; on other
                // lines only its first entry counts.
                var ways = line.NextStep.Where((_, i) => isChoice ? line.NextStepNameID[i] > 0 : i == 0);
                // A jump is 0 or goes forward within the story, which rules out loops. From step 4
                // of a story with 10 lines, 5 to 9 are allowed.
                Rule(ways.All(next => next == 0 || (next > step && next < lines.Count)), $"line {line.ReferenceID} leads on");
            }
        }
        for (var day = 1; day <= 31; day++)
            Rule(StoryDailytalkTBL.All.Exists(talk => talk.number == day), $"there is a talk on day {day}");
        // AffectionPoint is compared with indexes into rewardIndex, not with amounts. Each index
        // of the first talk's array must be reached by some line of a talk.
        var answers = StoryDailytalkTBL.All.SelectMany(talk => StoryDialogueTBL.GetDialogueList(talk.ReferenceID)!)
            .Select(line => line.AffectionPoint).ToHashSet();
        for (var present = 0; present < StoryDailytalkTBL.All[0].rewardIndex.Length; present++)
            Rule(answers.Contains(present), $"some answer in a talk earns present {present}");
        // Only heroines with StoryOpen 0 need a story, and a date for each level of affection from
        // 1 to the top.
        foreach (var heroine in CharacterTBL.GetAlbumList().Where(heroine => heroine.StoryOpen == 0))
        {
            if (StoryCharacterTBL.GetStoryList(heroine.ReferenceID) is null)
                findings.Add("Heroines without a story", heroine.ReferenceID);
            for (var level = 1; level <= Value(affect_max_level); level++)
                if (StoryDateTBL.GetStoryDate(heroine.ReferenceID, level) is null)
                    findings.Add("Heroines without a date", $"{heroine.ReferenceID} at {level}");
        }
        findings.Report();
    }

    [Fact]
    public void Events()
    {
        var attendance = EventSubTBL.GetDataListbyGroupId(EventSubTBL.Attendance);
        var calendars = attendance.Where(part => part.m_Type == EVENT_TYPE.ATTENDANCE);
        // The whole sequence is compared, so a third calendar or a change of order fails as well
        // as a wrong value.
        Rule(calendars.Select(part => (part.m_Index, part.m_TypeValue1)).SequenceEqual([(9100, 1), (9200, 2)]),
            "the attendance screen has the calendars 9100 (1) and 9200 (2)");
        foreach (var type in new[] { EVENT_TYPE.MISSION, EVENT_TYPE.MAGIC_BOX })
            Rule(attendance.Count(part => part.m_Type == type) == 1, $"the attendance screen has one {type}");
        // Shop expects these four passes too, so a change of their ids has to be made in both
        // tests.
        foreach (var (pass, group) in new[] { (9300, 1), (9400, 2), (9301, 3), (9401, 4) })
            Rule(EventSubTBL.GetData(pass) is { m_Type: EVENT_TYPE.MISSION_PASS } part && part.m_TypeValue1 == group,
                $"pass {pass} has the steps {group}");
        // The count runs over events of every type and includes the theme itself, so 1 means that
        // no other event shares its value.
        foreach (var theme in EventSubTBL.All.Where(part => part.m_Type == EVENT_TYPE.STAGE))
            Rule(EventSubTBL.All.Count(part => part.m_TypeValue1 == theme.m_TypeValue1) == 1,
                $"no other event has the value {theme.m_TypeValue1}");
        Rule(MissionPassTBL.MissionPassCount == 2, "passes have steps by stage and by level");
        // The keys are sorted first because Unbroken compares them in sequence.
        Unbroken("mission_guide", GuideMissionTBL.GetAllData().Keys.Order(), 1);
        findings.Report();
    }

    /// <summary>Whoever has done all that came before must find the door open.</summary>
    [Fact]
    public void The_guide_follows_the_order_in_which_things_open()
    {
        // Progress starts afresh here and then builds up from mission to mission, so the order of
        // the rows is part of what is tested.
        StageManager.I.Init();
        foreach (var mission in GuideMissionTBL.All)
        {
            var (goal, value) = (mission.type, mission.mission_Value);
            // The stage is recorded before the checks below, so a mission to clear it already
            // counts as done when its own turn is judged.
            if (goal == MISSION_TYPE.Stage_Clear_ID)
                StageManager.I.AddStageClearInfo(STAGE_DIFFICULTY_TYPE.NORMAL, value, 3, isRewarded: true, isLast: true);
            // Three stars a stage is the most that can be asked: with 20 stages reached, a star
            // goal of 60 passes and 61 fails.
            var stages = StageTBL.All.Count(stage => ContentsManager.IsReached(stage.ReferenceID));
            // The general check must hold for each goal, and some goals need a further door open.
            // Goals without an arm of their own rest on the general check alone.
            Rule(ContentsManager.CheckUnLockContent(goal, out _) && goal switch
            {
                MISSION_TYPE.NIVRA_Summon or MISSION_TYPE.AIDE_Summon =>
                    ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.SUMMON_AND_LOBBY_BUTTON),
                MISSION_TYPE.Level_Synchronization => ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.LEVEL_SYNC),
                MISSION_TYPE.FindDifference_Clear => ContentsManager.CheckUnLockContent(eContents.MiniGame),
                MISSION_TYPE.Stage_Accumulate_STAR_Count => value <= 3 * stages,
                _ => true,
            }, $"guide mission {mission.ReferenceID} ({goal} {value}) asks for something that is open by then");
        }
        findings.Report();
    }

    [Fact]
    public void Shop()
    {
        Rule(CashShopTBL.GetData(3) is not null, "the shop has page 3");
        // The loop goes by the numbers of the enum, so a type added between these two must have a
        // product to sell.
        for (var type = CashShopType.Ruby; type <= CashShopType.Stage_Hot_deal; type++)
            Rule(CashShopProductTBL.GetTypeListData(type).Count > 0, $"the shop sells {type}");
        Rule(CashShopProductTBL.GetData(60000)?.type == CashShopType.First_Buy, "60000 is for the first purchase");
        Rule(CashShopProductTBL.GetData(30205) is { type: CashShopType.Regular_Package, shopTypeVale: 2 },
            "30205 is a weekly package");
        var rubies = CashShopProductTBL.GetTypeListData(CashShopType.Ruby);
        // The parity of shopTypeVale must match the position: even values at 0, 2, 4 and odd ones
        // at 1, 3, 5. The even count keeps the last pair whole.
        Rule(rubies.Count % 2 == 0 && rubies.Select((pack, i) => pack.shopTypeVale % 2 == i % 2).All(fits => fits),
            "rubies stand in pairs, the one with the bonus first");
        var passes = CashShopProductTBL.GetTypeListData(CashShopType.Mission_Pass);
        Rule(passes.Select(pass => pass.shopTypeVale).SequenceEqual([9300, 9400, 9301, 9401]),
            "passes are sold in the order 9300, 9400, 9301, 9401");
        findings.Report();
    }

    [Fact]
    public void Words_and_pictures()
    {
        for (var id = 1; id <= 5; id++) Rule(IllustBGTBL.GetData(id)?.contents_type == 1, $"picture {id} is always there");
        // Needs a picture that is not of the kind always there and is marked for random use.
        Rule(IllustBGTBL.All.Exists(picture => picture is { contents_type: not 1, random_Default: true }),
            "a picture of a story can show while loading");
        Rule(LoadingStringTBL.All.Count > 0, "there is a tip");
        // The two lists hold the filter from both sides. Yoshitsune and Ashita contain a word of
        // the second list as letters, so a plain search for that word would wrongly refuse them.
        foreach (var name in (string[])["Wren", "Grape", "Trapeze", "새끼고양이", "Yoshitsune", "Ashita", "ASHITA", "Badminton",
            "다시발견", "건강간식"])
            Rule(PlayerWords.AreDecent(name), $"{name} may be somebody's name");
        foreach (var name in (string[])["개새끼야", "shit", "SHIT", "Oh ShIt", "시발", "admin", "Admin1"])
            Rule(!PlayerWords.AreDecent(name), $"nobody is called {name}");
        findings.Report();
    }

    void Rule(bool holds, string rule) => findings.Rule(holds, rule);

    /// <summary>Ids run 1, 2, 3 … at least to an end.</summary>
    void Unbroken(string table, IEnumerable<int> ids, int end)
    {
        // Made a list because it is read twice. The ids 1, 2, 4 fail against 1, 2, 3, and so do
        // unsorted or repeated ids; rows past the end must be unbroken too.
        var all = ids.ToList();
        Rule(all.Count >= end && all.SequenceEqual(Enumerable.Range(1, all.Count)),
            $"table_{table} runs from 1 to {end} or more without a gap");
    }

    /// <summary>
    /// Compares each number with the next. Equal neighbours fail, and a sequence of one number or
    /// none passes.
    /// </summary>
    static bool Rising(IEnumerable<int> numbers) => numbers.Zip(numbers.Skip(1)).All(pair => pair.First < pair.Second);

    static int Value(DefaultData key) => DefaultDataTBL.GetData(key);
}
