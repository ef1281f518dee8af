/*
 * Applies a skill to one target, changing the cards at once and writing the amounts into the
 * record that shows it later. Affect chooses by skill type; attacks go through Record_AttackSkill,
 * and attacks, heals and buffs alike put their buffs on through Record_SkillBuff. Each step reads
 * the cards as the one before left them, so the order matters.
 */
namespace Nivra.Rules;

/// <summary>What each kind of skill does to one target.</summary>
public sealed partial class BattleSimulator
{
    /// <param name="index">Place among the targets of this use.</param>
    void Affect(SimulationCard caster, ACTIVE_SKILL_INFO skill, SimulationCard target, int index, BattleRecord record)
    {
        switch (skill.ReferenceData.m_Type)
        {
            case SKILL_TYPE.ATTACK or SKILL_TYPE.DISCHARGE_GUAGE_ATTACK:
                Record_AttackSkill(caster, skill, target, index, record);
                break;
            case SKILL_TYPE.HEAL:
                record.m_TargetHeal = HealOf(caster, skill, target);
                record.m_bForceApply = IsLastHeal(skill.ReferenceData);
                // Has to be read before SetHeal, which may bring the card back and so wipe out the
                // sign that it was dying.
                var dying = !target.IS_LIVE && target == caster;
                target.SetHeal(record.m_TargetHeal, record.m_bForceApply);
                if (dying && target.IS_LIVE) HideDeath(target);
                // Comes after the heal because a dead target is refused most buffs: a card that
                // the heal has just saved can receive them.
                Record_SkillBuff(caster, skill, target, record, false);
                break;
            case SKILL_TYPE.RESURRECTION:
                record.m_TargetResurrectionHeal = HealOf(caster, skill, target);
                target.SetHeal(record.m_TargetResurrectionHeal, true);
                break;
            case SKILL_TYPE.CHARGE_GUAGE:
                record.m_TargetCharge = Whole.Of(skill.Value(0));
                target.AddSkillCharge(record.m_TargetCharge);
                break;
            case SKILL_TYPE.BUFF or SKILL_TYPE.DEBUFF:
                Record_SkillBuff(caster, skill, target, record, false);
                break;
            case SKILL_TYPE.PASSIVE_BUFF or SKILL_TYPE.PASSIVE_DEBUFF:
                Record_SkillBuff(caster, skill, target, record, true);
                break;
        }
    }

    /// <summary>
    /// Values: damage on the first target, damage on the others of a spreading blow, chance of buffs or gauge taken away,
    /// bonus damage on a marked target, life drained. A value takes part when its minimum isn't 0.
    /// </summary>
    void Record_AttackSkill(SimulationCard caster, ACTIVE_SKILL_INFO skill, SimulationCard target, int index, BattleRecord record)
    {
        var row = skill.ReferenceData;
        var marked = IsMarked(target, row);
        // A secondary target takes its damage from value 1 instead of value 0 and gains no gauge
        // from the blow.
        var isSecondary = index > 0
            && row.m_TargetType is >= SKILL_TARGET_TYPE.NORMAL_AND_RANDOM and <= SKILL_TARGET_TYPE.RADIAL_PENETRATE_4;

        // Both chances are always taken, and the mark may override them.
        var isHit = IsHit(caster, target);
        // IsCritical stands left of the ||, so it is asked even when the mark alone would decide.
        record.m_bCritical = IsCritical(caster) || marked && row.m_StatsIgnore == SKILL_STATS_IGNORE_TYPE.CRI;
        // A miss ends the whole use on this target: no damage, gauge, buffs or drain.
        if (!isHit && !(marked && row.m_StatsIgnore == SKILL_STATS_IGNORE_TYPE.DDG))
        {
            record.m_bTargetEvasion = true;
            return;
        }

        var defence = marked && row.m_StatsIgnore == SKILL_STATS_IGNORE_TYPE.DEF ? 0 : target.GetStat(STAT_TYPE.DEF);
        var damage = Damage(caster, defence);
        if (record.m_bCritical) damage *= caster.GetStat(STAT_TYPE.CRI_DMG) * 0.01f;

        var isDischarge = row.m_Type == SKILL_TYPE.DISCHARGE_GUAGE_ATTACK;
        if (!isSecondary && !isDischarge)
        {
            record.m_TargetCharge = gaugePerHit;
            target.AddSkillCharge(gaugePerHit);
        }
        // Values are percentages: damage 200 becomes 300 with value 0 at 150, or 100 on a
        // secondary target with value 1 at 50.
        if (!isSecondary || row.m_ValueMins[1] != 0)
            damage = Strike(record, target, row.m_Attribute, damage * (skill.Value(isSecondary ? 1 : 0) * 0.01f));

        if (isDischarge)
        {
            // For a discharge, value 2 is the amount of gauge to take and not a chance. Both ways
            // out return here, so it never brings a marked bonus, buffs or drain.
            if (row.m_ValueMins[2] == 0) return;
            // An amount of 60 takes 10 from a Boss or Default_1p, 30 from a Default_3p and 60 from
            // others.
            record.m_TargetDisCharge = Discharge(Whole.Of(skill.Value(2)), target.CARD_DATA.m_FormationType);
            target.AddSkillCharge(-record.m_TargetDisCharge);
            return;
        }

        // The mark is asked for again, so the state after the first strike decides. This bonus
        // meets the full defence and has no critical factor, whatever the first strike had.
        if (row.m_ValueMins[3] != 0 && IsMarked(target, row))
            damage = Strike(
                record, target, row.m_Attribute, skill.Value(3) * 0.01f * Damage(caster, target.GetStat(STAT_TYPE.DEF)));

        // The dice are drawn only if the skill has such a chance; moving the draw forward would
        // shift the later ones.
        if (row.m_ValueMins[2] != 0 && skill.Value(2) > dice.Percent())
            Record_SkillBuff(caster, skill, target, record, false);

        if (row.m_ValueMins[4] == 0 || damage <= 0 || caster.HasBuffType(SKILL_BUFF_TYPE.BLOCK_HEAL)) return;
        // Damage 300 with value 4 at 20 heals the caster by 60.
        record.m_OwnerHeal = Whole.Of(damage * (skill.Value(4) * 0.01f));
        caster.SetHeal(record.m_OwnerHeal);
    }

    /// <summary>A strong enemy is as hard to drain as the whole side that it stands for.</summary>
    static int Discharge(int amount, CARD_FORMATION_TYPE formation) => formation switch
    {
        CARD_FORMATION_TYPE.Default_1p or CARD_FORMATION_TYPE.Boss => amount / 6,
        CARD_FORMATION_TYPE.Default_3p => Whole.Of(amount * 0.5f),
        _ => amount,
    };

    /// <summary>Part of the caster's attack and part of the target's full HP.</summary>
    static int HealOf(SimulationCard caster, ACTIVE_SKILL_INFO skill, SimulationCard target) => Math.Max(0, Whole.Of(
        skill.Value(0) * 0.01f * caster.GetStat(STAT_TYPE.ATK) + skill.Value(1) * 0.01f * target.GetStat(STAT_TYPE.HP)));

    /// <summary>The heal that saves a card from the death which sets it off.</summary>
    static bool IsLastHeal(SkillReferenceData skill) =>
        skill is { m_TriggerConditionType: SKILL_TRIGGER_CONDITION_TYPE.WHEN_DIE, m_TriggerValue: 1 };

    /// <summary>Since the card was last seen alive, no blow may be seen killing it.</summary>
    void HideDeath(SimulationCard saved)
    {
        var records = round.battleRecordList;
        for (var i = records.Count - 1; i >= 0; i--)
        {
            // Runs from the newest record back, past those of other cards, to the last one that
            // left this card with HP. If its records read 40, 0, 0, both zeros are visited and the
            // 40 ends the search. Only those with damage are marked, since a record without any
            // can't show a killing blow.
            if (records[i].m_TargetIdentifier != saved.Identifier) continue;
            if (records[i].m_TargetHP > 0) return;
            records[i].m_bDontAction = records[i].m_TargetDamage > 0;
        }
    }

    void Record_SkillBuff(
        SimulationCard caster, ACTIVE_SKILL_INFO skill, SimulationCard target, BattleRecord record, bool passive)
    {
        var ids = skill.ReferenceData.m_BuffIDs;
        for (var i = 0; i < ids.Length; i++)
        {
            // A skipped buff leaves its place in the record empty, so place i still belongs to id
            // i. The record has two places, so a skill may name no more than two ids.
            if (ids[i] == 0 || SkillBuffTBL.GetData(ids[i]) is not { } row || IsBlocked(target, row.m_Type)) continue;
            if (!target.IS_LIVE && !record.m_bForceApply && row.m_Type != SKILL_BUFF_TYPE.BLOCK_RESURRECTION) continue;

            // Record and card share this one object, and its amounts are fixed now: later changes
            // to the caster's attack don't reach it.
            var buff = new BuffRecord(row, passive, BuffValues(caster, skill, target, row));
            record.SetBuff(i, buff);
            target.AddBuffSkill(buff);
        }
    }

    static bool IsBlocked(SimulationCard target, SKILL_BUFF_TYPE type)
    {
        // The last pattern takes in every type numbered from DOT_FIRE up, so the order of
        // SKILL_BUFF_TYPE matters when a type is added.
        if (type is not (SKILL_BUFF_TYPE.DECREASE_STAT_1 or SKILL_BUFF_TYPE.DECREASE_STAT_2
            or SKILL_BUFF_TYPE.BLOCK_RESURRECTION or SKILL_BUFF_TYPE.REMOVE_BUFF or SKILL_BUFF_TYPE.BLOCK_HEAL
            or >= SKILL_BUFF_TYPE.DOT_FIRE))
            return false;
        // The shelter's five values are the numbers of the types it keeps off.
        if (target.FindBuff(SKILL_BUFF_TYPE.BLOCK_DEBUFF) is not { } shelter) return false;
        for (var i = 0; i < 5; i++)
            if (shelter.GetValue(i) == (int)type) return true;
        return false;
    }

    static int[] BuffValues(SimulationCard caster, ACTIVE_SKILL_INFO skill, SimulationCard target, SkillBuffRefData row)
    {
        var values = new int[5];
        for (var i = 0; i < values.Length; i++)
        {
            // A minimum of 10 and a maximum of 20 give 10 at skill level 1, 15 at level 2 and 20
            // from level 3 on.
            var value = skill.Grown(row.m_ValueMins[i], row.m_ValueMaxs[i]);
            // A SHIELD with 30 and 5, a caster's ATK of 1000 and a target's HP of 4000 gives 300
            // and 200, kept as separate values. Damage over time turns only its first value into
            // an amount.
            values[i] = Whole.Of((row.m_Type, i) switch
            {
                (SKILL_BUFF_TYPE.DOT_HEAL or SKILL_BUFF_TYPE.SHIELD or SKILL_BUFF_TYPE.DOT_FIRE or SKILL_BUFF_TYPE.DOT_BLEED or
                    SKILL_BUFF_TYPE.DOT_POISON, 0) => value * 0.01f * caster.GetStat(STAT_TYPE.ATK),
                (SKILL_BUFF_TYPE.DOT_HEAL or SKILL_BUFF_TYPE.SHIELD, 1) => value * 0.01f * target.GetStat(STAT_TYPE.HP),
                _ => value,
            });
        }
        return values;
    }
}
