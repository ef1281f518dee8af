/*
 * Gives the title and its colour for a mode, with a tint for hard stages and white for all else.
 * The names come from what the managers hold at the moment of the call, so the stage, floor or
 * level must be chosen before.
 */
namespace Nivra.Game;

/// <summary>What a battle is called, on the field and in its result.</summary>
public static class BattleTitle
{
    public static (string Text, Color Color) Of(eGameMode mode) =>
        mode == eGameMode.Stage && StageManager.I.m_DiffcultyType == STAGE_DIFFICULTY_TYPE.HARD
            ? (HardStage(), Tints.Difficulty(STAGE_DIFFICULTY_TYPE.HARD))
            : (Name(mode), Color.White);

    /// <summary>
    /// There is no default arm, so a mode without a line here throws; a new mode needs its own.
    /// </summary>
    static string Name(eGameMode mode) => mode switch
    {
        eGameMode.Stage =>
            StageManager.I.ReferenceData is { } stage ? Say(Texts.StageTitle, stage.ThemaIndex, stage.SubIndex) : "",
        eGameMode.Pvp => Say(ArenaManager.I.arenaType == eArenaType.single ? Texts.Arena : Texts.TeamArena),
        eGameMode.Tower => TowerManager.I.GetStageStepName(),
        eGameMode.AttributeDungeon => AttributeDungeonManager.I.TitleName,
        eGameMode.TrainingCenter => Say(Texts.Training),
        eGameMode.Strategy => $"{Say(Texts.Strategy)} - {Say(Texts.Level, StrategyManager.I.set_Level)}",
        eGameMode.EventDungeon => OfPart(EventManager.I.m_DungeonEventSubReferenceData),
        eGameMode.EventStage => OfPart(EventManager.I.m_StageEventSubReferenceData),
        eGameMode.Subjugation => $"{Say(Texts.Hunt)} - LEVEL {SubjugationManager.I.m_SubjugationReferenceData?.ReferenceID}",
    };

    static string OfPart(EventSubRefData? part) => part == null ? "" : Say(part.m_NameId);

    /// <summary>
    /// The theme number goes through CovertThemeNo here, while a normal stage uses ThemaIndex as it
    /// is.
    /// </summary>
    static string HardStage() => StageManager.I.HardReferenceData is { } stage
        ? $"{Say(Texts.StageTitle, StageManager.CovertThemeNo(stage), stage.SubIndex)} {Say(Texts.Hard)}" : "";
}
