namespace Nivra.Rules;

/// <summary>The buffs and debuffs that skills leave behind.</summary>
public sealed class SkillBuffTBL() : AbstactReferenceContainer<SkillBuffTBL, SkillBuffRefData>(
    row => new(row), guard: Guard.Saying("## SkillBuffTBL Table Load Failed, num="));

public sealed class SkillBuffRefData(TableRow row)
{
    public readonly int m_ID = row.Int(0);
    public readonly int m_NameID = row.Int(3);
    public readonly int m_DescID = row.Int(4);
    public readonly SKILL_BUFF_TYPE m_Type = (SKILL_BUFF_TYPE)row.Int(5);

    /// <summary>How often it can lie on one card.</summary>
    public readonly int m_Accumulate = row.Int(6);

    public readonly int m_Turn = row.Int(7);

    /// <summary>1: can be removed.</summary>
    public readonly int m_BuffDel = row.Int(8);

    public readonly float[] m_ValueMins = row.Floats(9, 5, step: 2);
    public readonly float[] m_ValueMaxs = row.Floats(10, 5, step: 2);
    public readonly int m_IconID = row.Int(19);
    public readonly string m_Effect = row.Text(20) is var effect && effect == "0" ? "" : effect;

    /// <summary>How many of the five ranges are in use.</summary>
    public readonly int m_ValueCount =
        Enumerable.Range(0, 5).Count(i => row.Float(9 + i * 2) != 0 && row.Float(10 + i * 2) != 0);
}
