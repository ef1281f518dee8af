/*
 * Reads the bosses' details, which are looked up by id through the base class. A row that can't be
 * read is reported in one line with its id and fault.
 */
namespace Nivra.Rules;

/// <summary>Bosses of the ranked modes.</summary>
public sealed class MonsterDetailTBL() : AbstactReferenceContainer<MonsterDetailTBL, MonsterDetailReferenceData>(
    row => new(row), guard: new((row, _) => [$"MonsterDetailTBL error id = {row.Id}, {row.Fault}"], EndsTable: true));

public sealed class MonsterDetailReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int NameID = row.Int(2);
    public readonly PROPERTY property = (PROPERTY)row.Int(4);
    public readonly int Level = row.Int(5);
    /// <summary>
    /// Eight stats from column 6 on, which fill the columns up to BaseID at 14.
    /// </summary>
    public readonly float[] Stats = row.Stats(6, 8);
    public readonly int BaseID = row.Int(14);
    public readonly int SkillSetID = row.Int(15);
}
