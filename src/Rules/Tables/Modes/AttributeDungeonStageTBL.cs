/*
 * Groups the dungeon levels by element, with Level as the key for their order. An element without
 * levels gives an empty list and a count of 0, so callers need no check for null.
 */
namespace Nivra.Rules;

/// <summary>The levels of the elements' dungeons.</summary>
public sealed class AttributeDungeonStageTBL()
    : AbstactReferenceContainer<AttributeDungeonStageTBL, AttributeDungeonStageReferenceData>(
        row => new(row), group: stage => (int)stage.attType, order: stage => stage.Level, guard: Guard.Plain, unique: true)
{
    public static IReadOnlyList<AttributeDungeonStageReferenceData> GetAttDungeonStageList(PROPERTY type) =>
        I.Group((int)type) ?? None;

    /// <summary>
    /// The number of rows, which equals the highest level only while the levels run from 1 without
    /// gaps.
    /// </summary>
    public static int GetStageCount(PROPERTY type) => I.Group((int)type)?.Count ?? 0;
}

public sealed class AttributeDungeonStageReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly PROPERTY attType = (PROPERTY)row.Int(1);
    public readonly int Level = row.Int(2);
    public readonly int MonsterSetID = row.Int(3);
    public readonly string StageBackGround = row.Text(4);
    public readonly string BGM = row.Text(5);

    /// <summary>The group of boxes won.</summary>
    public readonly int ClearRewardBox = row.Int(6);
}
