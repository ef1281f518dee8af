/*
 * Reads the skill sets of monsters.
 */
namespace Nivra.Rules;

public sealed class MobSkillSetTBL() : AbstactReferenceContainer<MobSkillSetTBL, MobSkillSetReferenceData>(row => new(row));

public sealed class MobSkillSetReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    /// <summary>
    /// Five triples of id, level and turn from column 2 on: set i starts at column 2 + 3 * i.
    /// </summary>
    public readonly int[] SkillID = row.Ints(2, 5, step: 3);
    public readonly int[] SkillLv = row.Ints(3, 5, step: 3);
    public readonly int[] SkillTurn = row.Ints(4, 5, step: 3);
}
