namespace Nivra.Rules;

/// <summary>When skills fire, and what they set off.</summary>
public sealed partial class BattleSimulator
{
    /// <summary>Reactions can answer each other without end: so deep, and so many in one action, and no further.</summary>
    const int MaxDepth = 16, MaxReactions = 500;

    readonly SkillUse[] uses = [.. Enumerable.Range(0, MaxDepth).Select(_ => new SkillUse())];
    readonly HashSet<int> endless = [];
    int depth, reactions;

    /// <summary>The lists of one run of skills, kept for the next one at the same depth.</summary>
    sealed class SkillUse
    {
        public readonly List<ACTIVE_SKILL_INFO> Skills = [];
        public readonly List<SimulationCard> Targets = [], Hit = [], Killed = [], Evaded = [];
    }

    /// <summary>Something has happened to a card. It answers at once, unless it waits for the next turn.</summary>
    void React(SimulationCard card, SKILL_TRIGGER_CONDITION_TYPE condition)
    {
        if (card.InTurn) Simulation_Skill(card, condition);
    }

    /// <summary>Runs the card's skills of that condition. True when one of them had a target.</summary>
    bool Simulation_Skill(SimulationCard caster, SKILL_TRIGGER_CONDITION_TYPE condition)
    {
        if (!CanFire(caster, condition) || !caster.HasSkill(condition)) return false;
        if (depth == MaxDepth || reactions == MaxReactions)
        {
            ReportEndless(caster, condition);
            return false;
        }
        reactions++;

        var use = uses[depth++];
        use.Skills.Clear();
        foreach (var skill in caster.m_ActiveSkillList)
            if (skill.ReferenceData.m_TriggerConditionType == condition && skill.HasUsesLeft && IsTriggered(caster, skill))
                use.Skills.Add(skill);

        var fired = false;
        var kills = 0;
        foreach (var skill in use.Skills)
        {
            // The answer to the skill before may have killed or stunned the caster, or used this skill up.
            if (!CanFire(caster, condition) || !skill.HasUsesLeft) continue;
            FindSkillTargets(caster, skill.ReferenceData, use.Targets);
            if (use.Targets.Count == 0) continue;
            fired = true;
            kills += Use(caster, skill, use);
        }
        for (; kills > 0; kills--) Simulation_Skill(caster, SKILL_TRIGGER_CONDITION_TYPE.KILL);
        depth--;
        return fired;
    }

    /// <summary>The dead have only their last words.</summary>
    static bool CanFire(SimulationCard caster, SKILL_TRIGGER_CONDITION_TYPE condition) =>
        caster.IsAttackable || !caster.IS_LIVE && condition == SKILL_TRIGGER_CONDITION_TYPE.WHEN_DIE;

    bool IsTriggered(SimulationCard caster, ACTIVE_SKILL_INFO skill)
    {
        var value = skill.ReferenceData.m_TriggerValue;
        return skill.ReferenceData.m_TriggerConditionType switch
        {
            SKILL_TRIGGER_CONDITION_TYPE.GAUGE => skill.m_CurTriggerValue >= value,
            SKILL_TRIGGER_CONDITION_TYPE.TURN => turn >= value,
            SKILL_TRIGGER_CONDITION_TYPE.LEES_THAN_HP => caster.CUR_HP_RATE * 100 < value,
            SKILL_TRIGGER_CONDITION_TYPE.DAMAGED or SKILL_TRIGGER_CONDITION_TYPE.MAIN_ATTACK
                or SKILL_TRIGGER_CONDITION_TYPE.NORMAL_ATTACK or SKILL_TRIGGER_CONDITION_TYPE.ACTIVE_CRITICAL
                or SKILL_TRIGGER_CONDITION_TYPE.SUCCESS_EVASION => dice.Percent() <= value,
            _ => true,
        };
    }

    /// <summary>Applies a skill to its targets and lets them and the caster answer. Returns how many it killed.</summary>
    int Use(SimulationCard caster, ACTIVE_SKILL_INFO skill, SkillUse use)
    {
        var row = skill.ReferenceData;
        var isAttack = row.m_Type is SKILL_TYPE.ATTACK or SKILL_TYPE.DISCHARGE_GUAGE_ATTACK;
        var criticals = 0;
        use.Hit.Clear();
        use.Killed.Clear();
        use.Evaded.Clear();

        for (var i = 0; i < use.Targets.Count; i++)
        {
            var target = use.Targets[i];
            var lived = target.IS_LIVE;
            var record = AddRecord(eBattleRecordType.Skill, caster);
            record.Skill = row;
            record.m_TargetIdentifier = target.Identifier;
            if (isAttack) target.NextTarget = caster;
            Affect(caster, skill, target, i, record);
            record.SetTargetInfo(target);
            if (!isAttack) continue;

            if (record.m_bTargetEvasion) use.Evaded.Add(target);
            if (record.m_bCritical) criticals++;
            (IsDeadable && lived && !target.IS_LIVE ? use.Killed : use.Hit).Add(target);
        }

        caster.AddSkillUseCount(row.m_ID);
        if (skill.IsGauge) caster.ResetSkillGauge(row.m_ID);
        step++;

        foreach (var target in use.Killed) React(target, SKILL_TRIGGER_CONDITION_TYPE.WHEN_DIE);
        foreach (var target in use.Hit)
        {
            React(target, SKILL_TRIGGER_CONDITION_TYPE.DAMAGED);
            React(target, SKILL_TRIGGER_CONDITION_TYPE.LEES_THAN_HP);
        }
        foreach (var target in use.Evaded) React(target, SKILL_TRIGGER_CONDITION_TYPE.SUCCESS_EVASION);
        for (; criticals > 0; criticals--) Simulation_Skill(caster, SKILL_TRIGGER_CONDITION_TYPE.ACTIVE_CRITICAL);
        return use.Killed.Count;
    }

    void ReportEndless(SimulationCard caster, SKILL_TRIGGER_CONDITION_TYPE condition)
    {
        foreach (var skill in caster.m_ActiveSkillList)
            if (skill.ReferenceData.m_TriggerConditionType == condition && endless.Add(skill.SkillID))
                Logger.W($"Skill {skill.SkillID} takes part in reactions without end");
    }
}
