/*
 * Tells which main stage opens a part of the game, looked up by content type.
 */
namespace Nivra.Rules;

/// <summary>The main stage that opens each part of the game.</summary>
public sealed class ContentsOpenStageTBL() : AbstactReferenceContainer<ContentsOpenStageTBL, ContentsOpenStageRefData>(
    row => new(row), guard: Guard.Saying("## Contents Open Stage Table Load Failed, num="))
{
    /// <summary>
    /// The enum's number serves as the row number. Null means no such row.
    /// </summary>
    public static ContentsOpenStageRefData? GetData(CONTENT_OPEN_STAGE_TYPE type) => GetData((int)type);
}

public sealed class ContentsOpenStageRefData(TableRow row)
{
    /// <summary>
    /// The cast checks nothing: a number without an enum name is kept.
    /// </summary>
    public readonly CONTENT_OPEN_STAGE_TYPE m_Type = (CONTENT_OPEN_STAGE_TYPE)row.Int(0);
    public readonly int m_StageNo = row.Int(2);
}
