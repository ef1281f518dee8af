/*
 * Reads the skills, one row each, into objects that never change after they are built. A row that
 * can't be read is reported by the table's own guard, which puts the last number and the row's
 * fault into one line.
 */
namespace Nivra.Rules;

/// <summary>What cards and monsters can do.</summary>
public sealed class SkillTBL() : AbstactReferenceContainer<SkillTBL, SkillReferenceData>(
    row => new(row), guard: new((row, last) => [$"## Skill Table Load Failed, num={last} Error : {row.Fault}"]));

public sealed class SkillReferenceData(TableRow row)
{
    public readonly int m_ID = row.Int(0);
    public readonly int m_NameID = row.Int(4);
    public readonly int m_DescID = row.Int(5);
    public readonly PROPERTY m_Attribute = (PROPERTY)row.Int(6);
    public readonly SKILL_TARGET_TYPE m_TargetType = (SKILL_TARGET_TYPE)row.Int(7);

    /// <summary>The buff that the choice of targets and the skill's extra effects look for.</summary>
    public readonly SKILL_BUFF_TYPE m_TargetValue = (SKILL_BUFF_TYPE)row.Int(8);

    public readonly SKILL_STATS_IGNORE_TYPE m_StatsIgnore = (SKILL_STATS_IGNORE_TYPE)row.Int(9);
    public readonly int m_TargetCount = row.Int(10);
    public readonly SKILL_TYPE m_Type = (SKILL_TYPE)row.Int(11);
    /// <summary>
    /// From columns 12 and 13.
    /// </summary>
    public readonly int[] m_BuffIDs = row.Ints(12, 2);
    /// <summary>
    /// Minimums and maximums alternate: these come from columns 14, 16, 18, 20 and 22, the maximums
    /// from 15, 17, 19, 21 and 23. Index i of both arrays is therefore one range.
    /// </summary>
    public readonly float[] m_ValueMins = row.Floats(14, 5, step: 2);
    public readonly float[] m_ValueMaxs = row.Floats(15, 5, step: 2);
    public readonly int m_IconID = row.Int(24);
    public readonly string m_Effect = row.Text(25);
    public readonly SKILL_TRIGGER_CONDITION_TYPE m_TriggerConditionType = (SKILL_TRIGGER_CONDITION_TYPE)row.Int(26);
    public readonly int m_TriggerValue = row.Int(27);
    public readonly int m_UseCount = row.Int(28);
    public readonly SKILL_CUT_TYPE m_SKillCutType = (SKILL_CUT_TYPE)row.Int(29);
}
