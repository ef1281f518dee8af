namespace Nivra.Rules;

public enum eBattleRecordType { Attack, Skill, TurnEnd, StartTurn }

/// <summary>One thing that happened in a battle, with all that is needed to show it later.</summary>
public sealed class BattleRecord
{
    static readonly BuffRecord?[] NoBuffs = new BuffRecord?[2];

    public eBattleRecordType m_RecordType;

    /// <summary>Who acts, or whose turn starts or ends.</summary>
    public int m_OwnerIdentifier = -1;

    /// <summary>Who is acted on; -1 when a turn starts or ends.</summary>
    public int m_TargetIdentifier = -1;

    /// <summary>The acting card is the player's.</summary>
    public bool m_bMyPlayer;

    /// <summary>From 1.</summary>
    public int m_Turn;
    public int m_MaxTurn;

    /// <summary>Place among the records of the round, from 1.</summary>
    public int m_Index;

    /// <summary>The targets of one use of a skill share a step.</summary>
    public int m_Step;

    public SkillReferenceData? Skill;

    public bool m_bCritical;
    public bool m_bTargetEvasion;

    /// <summary>The target falls to 0 HP but is saved by a later record: it must not be seen dying.</summary>
    public bool m_bDontAction;

    /// <summary>The heal works on a dead card too.</summary>
    public bool m_bForceApply;

    /// <summary>Before the target's shield takes its part.</summary>
    public int m_TargetDamage;
    public int m_TargetHeal;
    public int m_TargetResurrectionHeal;
    public int m_TargetCharge;
    public int m_TargetDisCharge;
    public int m_OwnerHeal;
    public int m_OwnerCharge;

    /// <summary>The target right after this record; all 0 when it evaded a normal attack.</summary>
    public int m_TargetHP, m_TargetMaxHP, m_TargetShield, m_TargetGauge;

    /// <summary>The acting card, in the records of a turn's start and end only.</summary>
    public int m_OwnerHP, m_OwnerMaxHP, m_OwnerShield, m_OwnerGauge;

    /// <summary>What the skill's two buffs became on the target; empty where one was not applied.</summary>
    public ReadOnlySpan<BuffRecord?> m_BuffRecords => buffs;
    BuffRecord?[] buffs = NoBuffs;

    public int m_SkillID => Skill?.m_ID ?? 0;

    public int GetOwnerIndex() => BattleSimulator.ConvertIdentifierToIndex(m_OwnerIdentifier);
    public int GetTargetIndex() => BattleSimulator.ConvertIdentifierToIndex(m_TargetIdentifier);

    public void SetBuff(int index, BuffRecord buff)
    {
        if (buffs == NoBuffs) buffs = new BuffRecord?[2];
        buffs[index] = buff;
    }

    public void SetOwnerInfo(SimulationCard card) =>
        (m_OwnerHP, m_OwnerMaxHP, m_OwnerShield, m_OwnerGauge) = (card.CUR_HP, card.MAX_HP, card.CUR_SHIELD, card.CUR_GAUGE);

    public void SetTargetInfo(SimulationCard card) =>
        (m_TargetHP, m_TargetMaxHP, m_TargetShield, m_TargetGauge) = (card.CUR_HP, card.MAX_HP, card.CUR_SHIELD, card.CUR_GAUGE);
}

/// <summary>A buff or debuff as a skill has put it on a card.</summary>
public sealed class BuffRecord(SkillBuffRefData row, bool passive, int[] values)
{
    public SkillBuffRefData Row => row;

    /// <summary>From a passive skill: it lasts as long as its card lives.</summary>
    public bool m_isPssive => passive;

    /// <summary>
    /// Shields, heals and damage over time are amounts by now, all others percentages, points or kinds of buffs.
    /// </summary>
    public int[] m_Values => values;
}
