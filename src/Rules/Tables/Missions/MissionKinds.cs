/*
 * Numbers the kinds of missions, hall of fame rankings and passes. The mission tables cast a cell
 * straight to these enums, so the numbers are part of the table data: a member put in the middle
 * shifts those after it and gives existing rows another meaning.
 */
namespace Nivra.Rules;

/// <summary>What a mission asks for.</summary>
public enum MISSION_TYPE
{
    /// <summary>
    /// Counted from 0, so Weekly_Point_Goal is 18; the next block starts afresh at 101.
    /// </summary>
    None, Main_Stage_Clear, InfinityTower_Clear, Accumulated_Reward, Accumulated_DirectReward, NIVRA_Summon, AIDE_Summon,
    NIVRA_LevelUp, AIDE_LevelUp, NIVRA_Date, NIVRA_Gift, Arena_Battle_Play, TrainingCenter_Play, Elemental_Dungeon_Clear,
    AD_Play, Strategy_Training_Clear, Shop_Buy, Daily_Point_Goal, Weekly_Point_Goal,

    /// <summary>
    /// Only the first number is written out: Stage_Clear_ID is 102, TOTAL_NIVRA_Score 121 and
    /// SPECIFY_AIDE_LEVEL_GOAL 159.
    /// </summary>
    Stage_Accumulate_Clear = 101, Stage_Clear_ID, InfinityTower_BASE_Clear_ID, InfinityTower_FIRE_Clear_ID,
    InfinityTower_WATER_Clear_ID, InfinityTower_WIND_Clear_ID, InfinityTower_LIGHT_Clear_ID, InfinityTower_DARK_Clear_ID,
    Level_Synchronization, NIVRA_4STAR_COUNT, NIVRA_5STAR_COUNT, NIVRA_6STAR_COUNT, AIDE_4STAR_COUNT, AIDE_5STAR_COUNT,
    AIDE_6STAR_COUNT, Accumulate_Reward_Count, NIVRA_GRADE_UP_COUNT, AIDE_GRADE_UP_COUNT, Stage_Accumulate_STAR_Count,
    Guide_Mission_Clear_Level, TOTAL_NIVRA_Score, FIRE_NIVRA_Score, WATER_NIVRA_Score, WIND_NIVRA_Score, LIGHT_NIVRA_Score,
    DARK_NIVRA_Score, TOTAL_AIDE_Score, Accumulate_TrainingCenter_Score, NIVRA_LEVEL_Achieve, AIDE_LEVEL_Achieve, LAB_LEVEL_UP,
    GET_NIVRA_STORY, GET_AIDE_STORY, NIVRA_AFFECTION_MAX, NIVRA_ACTIVE, CASH_RECHARGE_POINT, CASH_RECHARGE_DATE,
    SPECIFY_NIVRA_GRADE_GOAL, SPECIFY_AIDE_GRADE_GOAL, SPECIFY_EVENT_DUNGEON_PLAY, SPECIFY_EVENT_DUNGEON_CLEAR,
    SPECIFY_NIVRA_AFFECTION_LEVEL, MISSIONPASS_USER_LEVEL, EQUIP_SYNTHESIS, Arena_Battle_3vs3_Play, FindDifference_Clear,
    AFFECTION_EXP_TOTAL, Time_Item_Use_Count, Theme_Accumulate_STAR_Count_1_2, Theme_Accumulate_STAR_Count_3_4,
    Theme_Accumulate_STAR_Count_5_6, Theme_Accumulate_STAR_Count_7_8, Theme_Accumulate_STAR_Count_9_10,
    Theme_Accumulate_STAR_Count_11_12, Theme_Accumulate_STAR_Count_13_14, Theme_Accumulate_STAR_Count_15_16, NIVRA_3STAR_COUNT,
    AIDE_3STAR_COUNT, SPECIFY_AIDE_LEVEL_GOAL,
}

/// <summary>What a mission of the hall of fame ranks; the numbers are those of <see cref="MISSION_TYPE"/>.</summary>
public enum HOF_Type
{
    /// <summary>
    /// Three runs with gaps, each of which must keep step with MISSION_TYPE: Wind_Tower is 106 like
    /// InfinityTower_WIND_Clear_ID, and Tranning 128 like Accumulate_TrainingCenter_Score.
    /// </summary>
    Stage_Clear = 102, BaseTower, Fire_Tower, Water_Tower, Wind_Tower,
    Total = 121, Fire_Nivra, Water_Nivra, Wind_Nivra, Light_Nivra, Dark_Nivra, Total_Aide, Tranning,
    AFFECTION = 147,
}

/// <summary>
/// These match MISSION_TYPE too: 102 is Stage_Clear_ID and 143 is MISSIONPASS_USER_LEVEL.
/// </summary>
public enum MissionPassType { None, STAGE = 102, LEVEL = 143 }
