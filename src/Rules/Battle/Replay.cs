namespace Nivra.Rules;

/// <summary>
/// Repeats a computed battle on cards of its own, record by record. Who shows it takes an action, lets it play, and
/// applies each record when its blow lands; <see cref="ICardWatcher"/> tells what to show on the card.
/// </summary>
public sealed class Replay(IReadOnlyList<BattleRoundRecord> rounds, eGameMode mode)
{
    readonly List<BattleRecord> action = new(16);

    /// <summary>Taken, but not yet applied.</summary>
    readonly List<BattleRecord> pending = new(64);

    /// <summary>The buffs of this round are made before it begins: while it is shown, nothing is allocated.</summary>
    readonly Dictionary<BuffRecord, BUFF_SKILL_DATA> buffs = [];
    int round = -1, next;

    /// <summary>From 0.</summary>
    public int RoundIndex => round;
    public BattleRoundRecord Round => rounds[round];
    public SimulationDeck MyDeck { get; private set; } = null!;
    public SimulationDeck OpponentDeck { get; private set; } = null!;

    public BattleRoundRecord? NextRound => round + 1 < rounds.Count ? rounds[round + 1] : null;

    /// <summary>
    /// Brings the decks of the next round.
    /// A side that fights on keeps its deck, with HP and gauges; a new deck needs new watchers.
    /// </summary>
    public void StartNextRound()
    {
        Skip();
        (round, next) = (round + 1, 0);
        MyDeck = SimulationDeck.Bring(MyDeck, Round.MyLineUp, mode);
        OpponentDeck = SimulationDeck.Bring(OpponentDeck, Round.OpponentLineUp, mode);
        buffs.Clear();
        foreach (var record in Round.battleRecordList)
            foreach (var buff in record.m_BuffRecords)
                if (buff != null) buffs[buff] = new(buff);
    }

    /// <summary>
    /// What happens next: one record, or those of all targets of a skill. Empty at the end of the round.
    /// The list is good until the next call.
    /// </summary>
    public IReadOnlyList<BattleRecord> Take()
    {
        action.Clear();
        var records = Round.battleRecordList;
        while (next < records.Count && (action.Count == 0 || IsSameSkill(action[0], records[next]))) action.Add(records[next++]);
        pending.AddRange(action);
        return action;
    }

    /// <summary>The record with which the next action begins.</summary>
    public BattleRecord? Next => next < Round.battleRecordList.Count ? Round.battleRecordList[next] : null;

    /// <summary>The card that a record names.</summary>
    public SimulationCard? GetCard(int identifier) =>
        (identifier < BattleSimulator.GetIdentifier(false, 0) ? MyDeck : OpponentDeck)
            .GetSimulationCard(BattleSimulator.ConvertIdentifierToIndex(identifier));

    /// <summary>The skill of this record begins: its gauge is spent before anything lands.</summary>
    public void Begin(BattleRecord record)
    {
        if (!pending.Contains(record)) return;
        ApplyEarlier(record);
        if (GetCard(record.m_OwnerIdentifier) is { } owner) Spend(record, owner);
    }

    /// <summary>
    /// Earlier actions whose blows are still on their way land first. Does nothing once the round was passed over.
    /// </summary>
    public void Apply(BattleRecord record)
    {
        if (!pending.Contains(record)) return;
        ApplyEarlier(record);
        pending.Remove(record);

        if (GetCard(record.m_OwnerIdentifier) is not { } owner) return;
        switch (record.m_RecordType)
        {
            case eBattleRecordType.StartTurn: owner.AddSkillCharge(record.m_OwnerCharge); break;
            case eBattleRecordType.TurnEnd: owner.TurnEnd(); break;
            case var _ when GetCard(record.m_TargetIdentifier) is { } target: Land(record, owner, target); break;
        }
    }

    /// <summary>Goes to the end of the round at once.</summary>
    public void Skip()
    {
        if (round < 0 || pending.Count == 0 && next == Round.battleRecordList.Count) return;
        var watched = new List<(SimulationCard Card, ICardWatcher Watcher)>();
        foreach (var deck in (ReadOnlySpan<SimulationDeck>)[MyDeck, OpponentDeck])
            foreach (var card in deck.Cards)
                if (card?.Watcher is { } watcher)
                {
                    watched.Add((card, watcher));
                    card.Watcher = null;
                }

        while (pending.Count > 0 || Take().Count > 0)
            while (pending.Count > 0) Apply(pending[0]);

        foreach (var (card, watcher) in watched)
        {
            card.Watcher = watcher;
            watcher.Skipped();
        }
    }

    void ApplyEarlier(BattleRecord record)
    {
        while (pending[0] != record && !IsSameSkill(pending[0], record)) Apply(pending[0]);
    }

    void Land(BattleRecord record, SimulationCard owner, SimulationCard target)
    {
        // A skill fills the gauge before it hurts, a normal attack only when the target has survived it.
        var isSkill = record.m_RecordType == eBattleRecordType.Skill;
        if (isSkill) target.AddSkillCharge(record.m_TargetCharge);
        if (record.m_bTargetEvasion) target.Watcher?.Evaded();
        target.SetDamage(record.m_TargetDamage, record.m_bCritical, record.m_bDontAction);
        target.SetHeal(record.m_TargetHeal, record.m_bForceApply);
        target.SetHeal(record.m_TargetResurrectionHeal, true);
        target.AddSkillCharge(isSkill ? -record.m_TargetDisCharge : record.m_TargetCharge);
        foreach (var buff in record.m_BuffRecords)
            if (buff != null) target.AddBuffSkill(buff, buffs[buff]);

        owner.SetHeal(record.m_OwnerHeal);
        // Once more: a skill never refills its own gauge, and one that is passed over has not begun.
        Spend(record, owner);
    }

    static void Spend(BattleRecord record, SimulationCard owner)
    {
        if (record.Skill?.m_TriggerConditionType == SKILL_TRIGGER_CONDITION_TYPE.GAUGE) owner.ResetSkillGauge(record.m_SkillID);
    }

    static bool IsSameSkill(BattleRecord first, BattleRecord other) =>
        first.Skill != null && other.Skill == first.Skill && other.m_Step == first.m_Step;
}
