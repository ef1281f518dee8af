namespace Nivra.Rules;

/// <summary>A round turn by turn, and the normal attack.</summary>
public sealed partial class BattleSimulator
{
    /// <summary>
    /// Slots from 1 in the order in which a normal attack looks for its target, a row for each slot of the attacker.
    /// </summary>
    static ReadOnlySpan<byte> FindTargetIndex =>
    [
        3, 2, 6, 1, 5, 4,
        2, 3, 1, 5, 6, 4,
        1, 2, 4, 3, 5, 6,
        3, 2, 6, 1, 5, 4,
        2, 3, 1, 5, 6, 4,
        1, 2, 4, 3, 5, 6,
    ];

    /// <summary>All cards of the round: the player's, then the opponent's, by slot.</summary>
    readonly List<SimulationCard> everyone = [];

    /// <summary>The same, fastest first. Only a card's own speed counts, so the order lasts for the round.</summary>
    readonly List<SimulationCard> bySpeed = [];

    /// <summary>Those who act in this turn, in order.</summary>
    readonly List<SimulationCard> acting = [];

    int turn, maxTurn, step;
    int gaugePerTurn, gaugeAtFirst, gaugePerHit, maxTurns, maxTurnsSingle;

    /// <summary>In the training centre nobody really dies: neither last words nor trophies.</summary>
    bool IsDeadable => mode != eGameMode.TrainingCenter;

    void ReadConstants()
    {
        gaugePerTurn = DefaultDataTBL.GetData(DefaultData.pvp_auto_gauge_value);
        gaugeAtFirst = DefaultDataTBL.GetData(DefaultData.pvp_auto_gauge_value_3);
        gaugePerHit = DefaultDataTBL.GetData(DefaultData.pvp_auto_gauge_value_2);
        maxTurns = DefaultDataTBL.GetData(DefaultData.battle_max_turns);
        maxTurnsSingle = DefaultDataTBL.GetData(DefaultData.battle_max_turns_1p);
    }

    eBattleResult SImulation_Battle()
    {
        (turn, step, maxTurn) = (1, 1, OpponentDeckData!.LineUp.IsSingle ? maxTurnsSingle : maxTurns);
        everyone.Clear();
        foreach (var deck in (ReadOnlySpan<SimulationDeck>)[MyDeckData!, OpponentDeckData])
            foreach (var card in deck.Cards)
                if (card != null) everyone.Add(card);
        SortBySpeed();
        GatherActing(everyone);

        while (true)
        {
            SImulation_StartTurn();
            GatherActing(bySpeed);
            foreach (var card in acting)
            {
                if (CheckDeckAllDead() is var end and not eBattleResult.None) return end;
                Act(card);
            }

            step++;
            foreach (var card in acting) EndTurn(card);
            foreach (var card in everyone)
                if (!card.InTurn && !card.IS_LIVE) EndTurn(card);

            if (CheckDeckAllDead() is var result and not eBattleResult.None) return result;
            if (++turn <= maxTurn) continue;
            round.bTurnOver = true;
            return eBattleResult.Lose;
        }
    }

    /// <summary>Between equally fast cards the player's act first, in the arena the opponent's; then the lower slot.</summary>
    void SortBySpeed()
    {
        bySpeed.Clear();
        foreach (var card in everyone)
        {
            var place = bySpeed.Count;
            while (place > 0 && IsFaster(card, bySpeed[place - 1])) place--;
            bySpeed.Insert(place, card);
        }
    }

    bool IsFaster(SimulationCard card, SimulationCard other)
    {
        float own = card.Fighter.Stats[(int)STAT_TYPE.SPD], others = other.Fighter.Stats[(int)STAT_TYPE.SPD];
        return own > others || own == others && mode == eGameMode.Pvp && !card.bMyDeck && other.bMyDeck;
    }

    void GatherActing(List<SimulationCard> order)
    {
        acting.Clear();
        foreach (var card in order)
            if (card.InTurn = card.IS_LIVE) acting.Add(card);
    }

    /// <summary>The player wins when both sides are dead.</summary>
    eBattleResult CheckDeckAllDead() =>
        OpponentDeckData!.IsAllDead() ? eBattleResult.Win : MyDeckData!.IsAllDead() ? eBattleResult.Lose : eBattleResult.None;

    /// <summary>Those who acted in the last turn gather strength, even if they died in it.</summary>
    void SImulation_StartTurn()
    {
        var gain = turn == 1 ? gaugeAtFirst : gaugePerTurn;
        foreach (var card in acting) card.AddSkillCharge(gain);
        foreach (var card in acting)
        {
            var record = AddRecord(eBattleRecordType.StartTurn, card);
            record.m_OwnerCharge = gain;
            record.SetOwnerInfo(card);
        }
        if (turn > 1) return;

        foreach (var card in acting)
        {
            reactions = 0;
            Simulation_Skill(card, SKILL_TRIGGER_CONDITION_TYPE.PASSIVE_BUFF_AND_DEBUFF);
        }
        step++;
    }

    void Act(SimulationCard card)
    {
        reactions = 0;
        Simulation_Skill(card, SKILL_TRIGGER_CONDITION_TYPE.LEES_THAN_HP);
        if (Simulation_Skill(card, SKILL_TRIGGER_CONDITION_TYPE.GAUGE))
            Simulation_Skill(card, SKILL_TRIGGER_CONDITION_TYPE.MAIN_ATTACK);
        else if (Simulation_Skill(card, SKILL_TRIGGER_CONDITION_TYPE.TURN))
            return;
        else if (Simulation_Skill(card, SKILL_TRIGGER_CONDITION_TYPE.CHANGE_NORMAL_ATTACK))
            Simulation_Skill(card, SKILL_TRIGGER_CONDITION_TYPE.NORMAL_ATTACK);
        else if (card.IsAttackable && FindTarget(card) is { } target)
            Simulation_Attack(card, target);
    }

    void EndTurn(SimulationCard card)
    {
        var record = AddRecord(eBattleRecordType.TurnEnd, card);
        card.TurnEnd();
        record.SetOwnerInfo(card);
    }

    void Simulation_Attack(SimulationCard attacker, SimulationCard defender)
    {
        step++;
        var record = AddRecord(eBattleRecordType.Attack, attacker);
        record.m_TargetIdentifier = defender.Identifier;
        (attacker.NextTarget, defender.NextTarget) = (defender, attacker);

        if (IsHit(attacker, defender))
        {
            var damage = Damage(attacker, defender.GetStat(STAT_TYPE.DEF));
            record.m_bCritical = IsCritical(attacker);
            if (record.m_bCritical) damage *= attacker.GetStat(STAT_TYPE.CRI_DMG) * 0.01f;
            Strike(record, defender, PropertyOf(attacker), damage);
            defender.AddSkillCharge(gaugePerHit);
            record.m_TargetCharge = gaugePerHit;
            record.SetTargetInfo(defender);

            if (defender.IS_LIVE)
            {
                React(defender, SKILL_TRIGGER_CONDITION_TYPE.DAMAGED);
                React(defender, SKILL_TRIGGER_CONDITION_TYPE.LEES_THAN_HP);
            }
            else
            {
                if (IsDeadable) React(defender, SKILL_TRIGGER_CONDITION_TYPE.WHEN_DIE);
                React(attacker, SKILL_TRIGGER_CONDITION_TYPE.KILL);
            }
            if (record.m_bCritical) React(attacker, SKILL_TRIGGER_CONDITION_TYPE.ACTIVE_CRITICAL);
        }
        else
        {
            record.m_bTargetEvasion = true;
            React(defender, SKILL_TRIGGER_CONDITION_TYPE.SUCCESS_EVASION);
        }
        Simulation_Skill(attacker, SKILL_TRIGGER_CONDITION_TYPE.NORMAL_ATTACK);
    }

    /// <summary>Whom a normal attack would hit.</summary>
    SimulationCard? FindTarget(SimulationCard attacker) => FindTarget(attacker, Enemies(attacker));

    /// <summary>The living card of a side that comes first for this attacker.</summary>
    SimulationCard? FindTarget(SimulationCard attacker, SimulationDeck side)
    {
        // A single enemy stands in the middle.
        var row = !attacker.bMyDeck && OpponentDeckData!.LineUp.IsSingle ? 1 : attacker.SLOT_INDEX;
        foreach (var slot in FindTargetIndex.Slice(row * 6, 6))
            if (side.Living(slot - 1) is { } target) return target;
        return null;
    }

    SimulationDeck Friends(SimulationCard card) => card.bMyDeck ? MyDeckData! : OpponentDeckData!;
    SimulationDeck Enemies(SimulationCard card) => card.bMyDeck ? OpponentDeckData! : MyDeckData!;

    /// <summary>At most 80 percent can be evaded.</summary>
    bool IsHit(SimulationCard attacker, SimulationCard defender) =>
        Math.Clamp(defender.GetStat(STAT_TYPE.DDG) - attacker.GetStat(STAT_TYPE.ACC), 0, 80) < dice.Percent();

    bool IsCritical(SimulationCard attacker) => attacker.GetStat(STAT_TYPE.CRI) > dice.Percent();

    static float Damage(SimulationCard attacker, float defence) => Damage(attacker.GetStat(STAT_TYPE.ATK), defence);

    /// <summary>With defence equal to attack, 60 percent of the attack come through.</summary>
    public static float Damage(float attack, float defence)
    {
        if (attack <= 0) return 0;
        var hardness = defence * 0.1f;
        return attack - hardness * attack / (hardness + attack * 15 * 0.01f);
    }

    /// <summary>Deals what the elements make of the damage, and returns it.</summary>
    static float Strike(BattleRecord record, SimulationCard target, PROPERTY element, float damage)
    {
        damage = Elements.CalcDamageByProperty(element, PropertyOf(target), damage);
        var amount = Math.Max(0, Whole.Of(damage));
        record.m_TargetDamage += amount;
        target.SetDamage(amount);
        return damage;
    }

    static PROPERTY PropertyOf(SimulationCard card) => card.CARD_DATA.BaseData.Property;

    BattleRecord AddRecord(eBattleRecordType type, SimulationCard owner)
    {
        var record = new BattleRecord
        {
            m_RecordType = type,
            m_OwnerIdentifier = owner.Identifier,
            m_bMyPlayer = owner.bMyDeck,
            m_Turn = turn,
            m_MaxTurn = maxTurn,
            m_Step = step,
            m_Index = round.battleRecordList.Count + 1,
        };
        round.battleRecordList.Add(record);
        return record;
    }
}
