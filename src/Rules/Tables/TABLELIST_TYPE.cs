/*
 * Numbers the tables for TBLManager, which uses a member's value as the index into its array and a
 * member's position to find the catalogue entry. A new member needs its entry at the same
 * position; if the two drift apart, the slots behind that point load the wrong tables.
 */
namespace Nivra.Rules;

/// <summary>The slots of the tables, in the order of <see cref="TBLManager.Catalogue"/>.</summary>
public enum TABLELIST_TYPE
{
    /// <summary>
    /// The values run from 0 without gaps, so CutScene is 35. A member put in between raises all
    /// that follow it, up to MAX.
    /// </summary>
    Character, Stage, Monster, MonsterDetail, Card, Skin, DefaultCard, DefaultData, Thema, text, Stat, ExpUser, ExpChar,
    GradeData, MonsterAction, Combo, Collection, Item, ItemBox, AttributeMode, RankModeStage, RankModeReward, ModeSet,
    MissionDaily, MissionWeekly, MissionGuide, MissionAchievement, SpriteAtlas, BadWord, Packeage, LoadingString, Achievement,
    dailyGroup, daily, StageStory, CutScene, ExpLove, LoveCondition, LoveCollection, CutSceneGroup, Tutorial, PackageSet,
    PackageBitSummon, PackageOnce, PackageDaily, PackageGoods, PackagePopup, AffectionEffect, SummonCharacter, NivraStory,
    package_onceday, Notice, Skill, SkillBuff, MobSkillSet, TeamBuff, SummonGrade, SummonDetail, SummonList, SkillUP,
    DropStage, CharAffection, CharAffectionStory, MonsterSet, Aide, AideSummonGrade, AideSummonDetail, AideExp, AideGradeData,
    StoryDate, StoryCharacter, StoryAide, StoryDirection, ExpAffection, StoryDialogue, TowerType, TowerStage, AttDungeonType,
    AttDungeonStage, Training, Strategy, StrategyDayReward, StrategyRankReward, AideSkin, LabEnchance, LabResource,
    ArenaCountReward, ArenaRankReward, ArenaTeamRankReward, Gift, IllustBG, SynchronizationTBL, FindDifferenceStage,
    FindDifferenceTheme, TradeShopTBL, TradeShopListTBL, HonorMissionTBL, ItemEquipTBL, ContentsOpenStageTBL, EventMainTBL,
    EventSubTBL, EventDungeonTBL, EventGachaRewardTBL, EventGachaRankRewardTBL, EventMissionTBL, AttendanceTBL,
    MissionPassTBL, CashShopTBL, CashShopProductTBL, CashShopMonthlyTBL, AdjustEventTBL, StoryDailytalkTBL,
    EventStageThemeTBL, EventStageTBL, StoryEventTBL, FindHiddenStageTBL, FindHiddenThemeTBL, SubjugationTBL, SummonSelectTBL,
    HardStageTBL, SlidingPuzzleStageTBL, SlidingPuzzleThemeTBL, HardStageThemeTBL,
    /// <summary>
    /// Equals the count of members above it, 123. It has no table: TBLManager leaves it out of its
    /// slots, so HidingSpot comes next, at place 123 of the catalogue.
    /// </summary>
    MAX,

    /// <summary>Written together with the pictures that they describe.</summary>
    HidingSpot = 201, Road, Model,
}
