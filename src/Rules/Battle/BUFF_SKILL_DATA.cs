namespace Nivra.Rules;

/// <summary>A buff or debuff on a card.</summary>
public sealed class BUFF_SKILL_DATA(BuffRecord record)
{
    public SkillBuffRefData Row => record.Row;
    public SKILL_BUFF_TYPE m_Type => record.Row.m_Type;
    public bool isPassive => record.m_isPssive;

    /// <summary>A skill that removes buffs can take it away.</summary>
    public bool m_CanRemove => !isPassive && Row.m_BuffDel == 1;

    /// <summary>Turns left.</summary>
    public int m_Turn = record.Row.m_Turn;

    public int m_CurAccumulate { get; private set; } = 1;
    public int m_MaxAccumulate => Math.Max(1, Row.m_Accumulate);

    public int GetValue(int index) => record.m_Values[index] * m_CurAccumulate;

    public void AddAccumulate() => m_CurAccumulate = Math.Min(m_CurAccumulate + 1, m_MaxAccumulate);
}
