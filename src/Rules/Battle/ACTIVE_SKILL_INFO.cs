namespace Nivra.Rules;

/// <summary>A skill that a card has learnt, in the course of a battle.</summary>
public sealed class ACTIVE_SKILL_INFO(SkillReferenceData row, int level)
{
    /// <summary>How far the values are on their way from the lowest to the highest: all the way from skill level 3 on.</summary>
    readonly float growth = Math.Clamp((level - 1) * 0.5f, 0, 1);

    public SkillReferenceData ReferenceData => row;
    public int SkillID => row.m_ID;

    public int m_CurTriggerValue { get; private set; }
    public int m_CurUseCount { get; private set; }

    public bool IsGauge => row.m_TriggerConditionType == SKILL_TRIGGER_CONDITION_TYPE.GAUGE;

    public bool HasUsesLeft => row.m_UseCount == 0 || m_CurUseCount < row.m_UseCount;

    public float GetGaugeRate() => row.m_TriggerValue > 0 ? (float)m_CurTriggerValue / row.m_TriggerValue : 0;

    public float Value(int index) => Grown(row.m_ValueMins[index], row.m_ValueMaxs[index]);

    public float Grown(float min, float max) => min + growth * (max - min);

    public void AddCharge(int value)
    {
        if (IsGauge) m_CurTriggerValue = Math.Clamp(m_CurTriggerValue + value, 0, Math.Max(0, row.m_TriggerValue));
    }

    public void AddUse() => m_CurUseCount++;

    public void ResetCharge() => m_CurTriggerValue = m_CurUseCount = 0;
}
