/*
 * Decides whether a mode is open by comparing the furthest normal stage the player has reached
 * with the stage that opens the mode. Hub entries, red-dot buttons and missions are first turned
 * into a CONTENT_OPEN_STAGE_TYPE by the OpenedBy switches; OpenerOf then reads the stage number
 * and IsReached compares it. Mini-games leave this path, as their stage comes from the first row
 * of FindDifferenceThemeTBL. Nothing is cached here, so an answer follows the tables and
 * StageManager at the time of the call.
 */
namespace Nivra.Rules;

/// <summary>The entries of the contents hub.</summary>
public enum eContents
{
    None, Honor, Album, Arena3vs3, Arena, InfinityTower, Strategy, Dungeon, Trainning, Guild, MiniGame, Lab, Setting,
    Subjugation, SelectSummon,
}

/// <summary>Modes open when the normal campaign has reached their stage; hard stages never count.</summary>
public static class ContentsManager
{
    /// <summary>The number of the stage; 0 for what the table doesn't name, which is open.</summary>
    public static int OpenerOf(CONTENT_OPEN_STAGE_TYPE content) => ContentsOpenStageTBL.GetData(content)?.m_StageNo ?? 0;

    /// <summary>The mini-games open with the first sketchbook of the first game.</summary>
    public static int OpenerOf(eContents content) => content == eContents.MiniGame
        ? FindDifferenceThemeTBL.GetDataList().FirstOrDefault()?.m_OpenStage ?? 0 : OpenerOf(OpenedBy(content));

    /// <summary>
    /// Reaching the opening stage is enough: with an opener of 30, a reach index of 30 opens the
    /// mode and 29 does not.
    /// </summary>
    public static bool IsReached(int stage) => StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL) >= stage;
    public static bool IsReached(CONTENT_OPEN_STAGE_TYPE content) => IsReached(OpenerOf(content));

    public static bool CheckUnLockContent(eContents content) => IsReached(OpenerOf(content));
    /// <summary>
    /// Minigame has to go by way of eContents, because OpenedBy(menu) has no arm for it and would
    /// look up NONE instead of the theme table.
    /// </summary>
    public static bool CheckUnLockContent(eIssueMarkMenuType menu) => menu == eIssueMarkMenuType.Minigame
        ? CheckUnLockContent(eContents.MiniGame) : IsReached(OpenedBy(menu));

    /// <summary>While the mission's mode is closed, the message names the stage that opens it.</summary>
    public static bool CheckUnLockContent(MISSION_TYPE mission, out string message)
    {
        // Stays empty when the mode is open, and also when it is closed but the opening stage has
        // no row in StageTBL, so callers must go by the return value and not by the text.
        message = "";
        var content = OpenedBy(mission);
        if (IsReached(content)) return true;
        if (GetStageReferenceData(content) is { } stage)
            message = string.Format(StringTBL.GetData(113250), StageManager.CovertTitle(stage));
        return false;
    }

    /// <summary>The stage that opens the content, if the table names one.</summary>
    public static StageReferenceData? GetStageReferenceData(CONTENT_OPEN_STAGE_TYPE content) =>
        ContentsOpenStageTBL.GetData(content) is { } row ? StageTBL.GetData(row.m_StageNo) : null;

    public static StageReferenceData? GetStageReferenceData(eContents content) => GetStageReferenceData(OpenedBy(content));

    /// <summary>
    /// Honor, Album, Guild, Setting and None fall through to NONE, so they are open unless the
    /// table gives NONE a stage. MiniGame lands there too, but OpenerOf catches it before asking
    /// here.
    /// </summary>
    static CONTENT_OPEN_STAGE_TYPE OpenedBy(eContents content) => content switch
    {
        eContents.Arena3vs3 => CONTENT_OPEN_STAGE_TYPE.ARENA_3_VS_3,
        eContents.Arena => CONTENT_OPEN_STAGE_TYPE.ARENA,
        eContents.InfinityTower => CONTENT_OPEN_STAGE_TYPE.DEFAULT_AND_INFINITY_DUNGEON,
        eContents.Strategy => CONTENT_OPEN_STAGE_TYPE.STRATEGY,
        eContents.Dungeon => CONTENT_OPEN_STAGE_TYPE.ATTRIBUTE_DUNGEON,
        eContents.Trainning => CONTENT_OPEN_STAGE_TYPE.TRAINING_CENTER,
        eContents.Lab => CONTENT_OPEN_STAGE_TYPE.LAB,
        eContents.Subjugation => CONTENT_OPEN_STAGE_TYPE.SUBJUGATION,
        eContents.SelectSummon => CONTENT_OPEN_STAGE_TYPE.SELECT_SUMMON,
        _ => CONTENT_OPEN_STAGE_TYPE.NONE,
    };

    /// <summary>
    /// The range arms rest on the declaration order of eIssueMarkMenuType: a member inserted
    /// between Lab and LabLevelUp would open with the lab. ArenaTeam is declared after Character,
    /// outside the ArenaSingle range, and so keeps its own stage.
    /// </summary>
    static CONTENT_OPEN_STAGE_TYPE OpenedBy(eIssueMarkMenuType menu) => menu switch
    {
        eIssueMarkMenuType.Contents or eIssueMarkMenuType.Tower => CONTENT_OPEN_STAGE_TYPE.DEFAULT_AND_INFINITY_DUNGEON,
        >= eIssueMarkMenuType.Attribute and <= eIssueMarkMenuType.Att_Dark => CONTENT_OPEN_STAGE_TYPE.ATTRIBUTE_DUNGEON,
        eIssueMarkMenuType.Training => CONTENT_OPEN_STAGE_TYPE.TRAINING_CENTER,
        eIssueMarkMenuType.Strategy or eIssueMarkMenuType.StrategyDayReward => CONTENT_OPEN_STAGE_TYPE.STRATEGY,
        >= eIssueMarkMenuType.Lab and <= eIssueMarkMenuType.LabLevelUp => CONTENT_OPEN_STAGE_TYPE.LAB,
        >= eIssueMarkMenuType.ArenaSingle and <= eIssueMarkMenuType.ArenaRankingReward => CONTENT_OPEN_STAGE_TYPE.ARENA,
        eIssueMarkMenuType.ArenaTeam => CONTENT_OPEN_STAGE_TYPE.ARENA_3_VS_3,
        _ => CONTENT_OPEN_STAGE_TYPE.NONE,
    };

    /// <summary>
    /// In the first arm "and" binds tighter than "or", so it takes InfinityTower_Clear or anything
    /// from BASE to DARK, which again depends on the order of the enum.
    /// </summary>
    static CONTENT_OPEN_STAGE_TYPE OpenedBy(MISSION_TYPE mission) => mission switch
    {
        MISSION_TYPE.InfinityTower_Clear
            or >= MISSION_TYPE.InfinityTower_BASE_Clear_ID and <= MISSION_TYPE.InfinityTower_DARK_Clear_ID =>
            CONTENT_OPEN_STAGE_TYPE.DEFAULT_AND_INFINITY_DUNGEON,
        MISSION_TYPE.Arena_Battle_Play => CONTENT_OPEN_STAGE_TYPE.ARENA,
        MISSION_TYPE.TrainingCenter_Play or MISSION_TYPE.Accumulate_TrainingCenter_Score =>
            CONTENT_OPEN_STAGE_TYPE.TRAINING_CENTER,
        MISSION_TYPE.Elemental_Dungeon_Clear => CONTENT_OPEN_STAGE_TYPE.ATTRIBUTE_DUNGEON,
        MISSION_TYPE.Strategy_Training_Clear => CONTENT_OPEN_STAGE_TYPE.STRATEGY,
        MISSION_TYPE.LAB_LEVEL_UP => CONTENT_OPEN_STAGE_TYPE.LAB,
        MISSION_TYPE.Arena_Battle_3vs3_Play => CONTENT_OPEN_STAGE_TYPE.ARENA_3_VS_3,
        _ => CONTENT_OPEN_STAGE_TYPE.NONE,
    };
}
