namespace Nivra.Game;

/// <summary>What a battle is called, on the field and in its result.</summary>
public static class BattleTitle
{
    public static (string Text, Color Color) Of(eGameMode mode) => mode switch
    {
        eGameMode.Stage when StageManager.I.m_DiffcultyType == STAGE_DIFFICULTY_TYPE.HARD => (HardStage(), Tints.Difficulty(STAGE_DIFFICULTY_TYPE.HARD)),
        eGameMode.Stage => (StageManager.I.ReferenceData is { } stage ? Format(112004, stage.ThemaIndex, stage.SubIndex) : "", Color.White),
        eGameMode.Pvp => (Text(ArenaManager.I.arenaType == eArenaType.single ? 110012 : 110014), Color.White),
        eGameMode.Tower => (TowerManager.I.GetStageStepName(), Color.White),
        eGameMode.AttributeDungeon => (AttributeDungeonManager.I.TitleName, Color.White),
        eGameMode.TrainingCenter => (Text(110010), Color.White),
        eGameMode.Strategy => ($"{Text(110015)} - {Format(100003, StrategyManager.I.set_Level)}", Color.White),
        eGameMode.EventDungeon => (Event(EventManager.I.m_DungeonEventSubReferenceData), Color.White),
        eGameMode.EventStage => (Event(EventManager.I.m_StageEventSubReferenceData), Color.White),
        eGameMode.Subjugation => ($"{Text(110029)} - LEVEL {SubjugationManager.I.m_SubjugationReferenceData?.ReferenceID}", Color.White),
        _ => ("", Color.White),
    };

    static string HardStage() => StageManager.I.HardReferenceData is { } stage
        ? $"{Format(112004, StageManager.CovertThemeNo(stage), stage.SubIndex)} {Text(113477)}" : "";

    static string Event(EventSubRefData? row) => row == null ? "" : Text(row.m_NameId);
    static string Text(int id) => StringTBL.GetData(id);
    static string Format(int id, params object[] values) => string.Format(Text(id), values);
}
