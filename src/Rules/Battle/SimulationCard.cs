using System.Runtime.InteropServices;

namespace Nivra.Rules;

/// <summary>
/// A card in the course of a battle. The simulation computes with it, and the battle on screen repeats the records on
/// cards of the same class, so that both agree.
/// </summary>
public sealed class SimulationCard
{
    readonly int[] teamBuff;
    readonly float[] stats = new float[(int)STAT_TYPE.MAX];
    readonly List<BUFF_SKILL_DATA> buffs = new(16);

    /// <summary>A bit for each trigger condition among the skills.</summary>
    readonly int conditions;

    public SimulationCard(Fighter fighter, LineUp side, eGameMode mode)
    {
        (Fighter, bMyDeck, teamBuff) = (fighter, side.bMyDeck, side.TeamBuffStat);
        Identifier = BattleSimulator.GetIdentifier(bMyDeck, SLOT_INDEX);
        m_ActiveSkillList = new ACTIVE_SKILL_INFO[fighter.Skills.Count];
        for (var i = 0; i < m_ActiveSkillList.Length; i++)
        {
            var (skill, level) = fighter.Skills[i];
            m_ActiveSkillList[i] = new ACTIVE_SKILL_INFO(skill, level);
            conditions |= 1 << (int)skill.m_TriggerConditionType;
        }
        RefreshBuff();
        CUR_HP = MAX_HP;
        if (side.IsBoss) Sections = new BossSections(MAX_HP, mode);
    }

    public Fighter Fighter { get; }
    public CardData CARD_DATA => Fighter.Card;
    public int SLOT_INDEX => Fighter.Slot;
    public bool bMyDeck { get; }
    public int Identifier { get; }
    public ACTIVE_SKILL_INFO[] m_ActiveSkillList { get; }

    public int CUR_HP { get; private set; }
    public int MAX_HP { get; private set; }
    public int CUR_SHIELD { get; private set; }
    public float CUR_HP_RATE => (float)CUR_HP / MAX_HP;
    public bool IS_LIVE => CUR_HP > 0;

    /// <summary>In the order in which they came.</summary>
    public ReadOnlySpan<BUFF_SKILL_DATA> m_BuffList => CollectionsMarshal.AsSpan(buffs);

    /// <summary>Whom this card last fought; counter-attacks go there.</summary>
    public SimulationCard? NextTarget { get; set; }

    /// <summary>Takes part in the current turn. A card brought back to life waits for the next one.</summary>
    public bool InTurn { get; set; }

    /// <summary>Only a boss has them.</summary>
    public BossSections? Sections { get; }

    public ICardWatcher? Watcher { get; set; }

    /// <summary>The gauge of the first skill that has one.</summary>
    public int CUR_GAUGE
    {
        get
        {
            foreach (var skill in m_ActiveSkillList)
                if (skill.IsGauge) return skill.m_CurTriggerValue;
            return 0;
        }
    }

    public bool IsAttackable => IS_LIVE && !HasBuffType(SKILL_BUFF_TYPE.DOT_FREEZE) && !HasBuffType(SKILL_BUFF_TYPE.DOT_STURN);

    public bool HasSkill(SKILL_TRIGGER_CONDITION_TYPE condition) => (conditions & 1 << (int)condition) != 0;

    /// <summary>The value that counts in battle, buffs included.</summary>
    public float GetStat(STAT_TYPE stat) => stats[(int)stat];

    public bool HasBuffType(SKILL_BUFF_TYPE type) => FindBuff(type) != null;

    /// <summary>The first buff of that kind.</summary>
    public BUFF_SKILL_DATA? FindBuff(SKILL_BUFF_TYPE type)
    {
        foreach (var buff in buffs)
            if (buff.m_Type == type) return buff;
        return null;
    }

    public void AddSkillCharge(int value)
    {
        if (!IS_LIVE) return;
        foreach (var skill in m_ActiveSkillList) skill.AddCharge(value);
    }

    public void ResetSkillGauge(int skillId)
    {
        foreach (var skill in m_ActiveSkillList)
            if (skill.SkillID == skillId) skill.ResetCharge();
    }

    public void AddSkillUseCount(int skillId)
    {
        foreach (var skill in m_ActiveSkillList)
            if (skill.SkillID == skillId) skill.AddUse();
    }

    /// <param name="saved">A later record brings the card back at once, so nobody is told of its death.</param>
    public void SetDamage(int amount, bool critical = false, bool saved = false)
    {
        if (!IS_LIVE || amount <= 0) return;
        var lost = Absorb(amount);
        Watcher?.Damaged(amount, lost, critical);
        Lose(lost, saved);
    }

    /// <summary>Works on a dead card only when forced.</summary>
    public void SetHeal(int amount, bool force = false)
    {
        if (amount <= 0 || !IS_LIVE && !force) return;
        CUR_HP = (int)Math.Min(MAX_HP, (long)CUR_HP + amount);
        Watcher?.Healed(amount);
    }

    /// <param name="prepared">The buff of this record, where it was made ahead.</param>
    public void AddBuffSkill(BuffRecord record, BUFF_SKILL_DATA? prepared = null)
    {
        var type = record.Row.m_Type;
        if (type == SKILL_BUFF_TYPE.REMOVE_BUFF)
        {
            RemoveBuffs(record);
            return;
        }

        var buff = prepared ?? new(record);
        if (type == SKILL_BUFF_TYPE.SHIELD)
        {
            if (FindBuff(type) is { } held)
            {
                // The weaker of two shields strengthens the stronger one, but doesn't make it last longer.
                if (ShieldOf(held) >= ShieldOf(buff))
                {
                    held.AddAccumulate();
                    CUR_SHIELD = ShieldOf(held);
                    Watcher?.BuffAdded(held);
                    return;
                }
                buffs.Remove(held);
                Watcher?.BuffLost(held, null);
            }
            CUR_SHIELD = ShieldOf(buff);
        }
        else
            for (var i = 0; i < buffs.Count; i++)
                if (buffs[i].Row.m_ID == record.Row.m_ID)
                {
                    buffs.RemoveAt(i);
                    break;
                }

        buffs.Add(buff);
        RefreshBuff();
        Watcher?.BuffAdded(buff);
    }

    /// <summary>Buffs hurt or heal, count down and end. One in its last turn still works.</summary>
    public void TurnEnd()
    {
        var alive = IS_LIVE;

        for (var i = 0; i < buffs.Count; i++)
        {
            var buff = buffs[i];
            if (alive ? !buff.isPassive : buff.m_Type == SKILL_BUFF_TYPE.BLOCK_RESURRECTION) buff.m_Turn--;
            if (!alive) continue;

            // A shield that breaks leaves the list. Death clears it, and the count goes on behind this place with what is left.
            Tick(buff);
            if (IS_LIVE) i = buffs.IndexOf(buff);
        }

        var before = buffs.Count;
        for (var i = buffs.Count - 1; i >= 0; i--)
        {
            var (buff, isOver) = (buffs[i], buffs[i].m_Turn <= 0);
            if (alive ? !buff.isPassive && isOver : buff.m_Type != SKILL_BUFF_TYPE.BLOCK_RESURRECTION || isOver) Drop(i);
        }
        if (buffs.Count != before) RefreshBuff();
    }

    /// <summary>The card stays for another round: it keeps HP and gauges and loses everything else.</summary>
    public void SetNextRound()
    {
        foreach (var skill in m_ActiveSkillList)
            if (skill.ReferenceData.m_TriggerConditionType == SKILL_TRIGGER_CONDITION_TYPE.TURN) skill.ResetCharge();
        while (buffs.Count > 0) Drop(buffs.Count - 1);
        CUR_SHIELD = 0;
        NextTarget = null;
        RefreshBuff();
    }

    /// <summary>What of the amount comes through the shield.</summary>
    int Absorb(int amount)
    {
        if (FindBuff(SKILL_BUFF_TYPE.SHIELD) is not { } shield) return amount;
        var absorbed = Math.Min(CUR_SHIELD, amount);
        CUR_SHIELD -= absorbed;
        if (CUR_SHIELD == 0) Drop(buffs.IndexOf(shield));
        return amount - absorbed;
    }

    void Lose(int amount, bool saved)
    {
        if (amount == 0) return;
        CUR_HP = Math.Max(0, CUR_HP - amount);
        Sections?.Lose(amount);
        if (IS_LIVE) return;

        for (var i = buffs.Count - 1; i >= 0; i--)
            if (buffs[i].m_Type != SKILL_BUFF_TYPE.BLOCK_RESURRECTION) Drop(i);
        RefreshBuff();
        if (!saved) Watcher?.Died();
    }

    void Tick(BUFF_SKILL_DATA buff)
    {
        var amount = buff.GetValue(0);
        if (!IS_LIVE || amount <= 0) return;
        switch (buff.m_Type)
        {
            case SKILL_BUFF_TYPE.DOT_FIRE or SKILL_BUFF_TYPE.DOT_BLEED or SKILL_BUFF_TYPE.DOT_POISON:
                Watcher?.Ticked(buff, amount);
                Lose(Absorb(amount), false);
                break;
            case SKILL_BUFF_TYPE.DOT_HEAL when !HasBuffType(SKILL_BUFF_TYPE.BLOCK_HEAL):
                CUR_HP = (int)Math.Min(MAX_HP, (long)CUR_HP + amount);
                Watcher?.Ticked(buff, amount);
                break;
        }
    }

    /// <summary>At most one buff of each kind named by the first four values, and one more than the fifth in all.</summary>
    void RemoveBuffs(BuffRecord remover)
    {
        var left = remover.m_Values[4];
        for (var kind = 0; kind < 4; kind++)
            for (var i = 0; i < buffs.Count && left >= 0; i++)
                if ((int)buffs[i].m_Type == remover.m_Values[kind] && buffs[i].m_CanRemove)
                {
                    Drop(i, remover);
                    left--;
                    break;
                }
        RefreshBuff();
    }

    void Drop(int index, BuffRecord? remover = null)
    {
        var buff = buffs[index];
        buffs.RemoveAt(index);
        if (buff.m_Type == SKILL_BUFF_TYPE.SHIELD) CUR_SHIELD = 0;
        Watcher?.BuffLost(buff, remover);
    }

    static int ShieldOf(BUFF_SKILL_DATA buff) => buff.GetValue(0) + buff.GetValue(1);

    void RefreshBuff()
    {
        Span<int> bonus = stackalloc int[(int)STAT_TYPE.MAX];
        teamBuff.CopyTo(bonus);
        foreach (var buff in buffs)
            switch (buff.m_Type)
            {
                case SKILL_BUFF_TYPE.INCREASE_STAT_1: Add(bonus, First, buff, 1); break;
                case SKILL_BUFF_TYPE.INCREASE_STAT_2: Add(bonus, Second, buff, 1); break;
                case SKILL_BUFF_TYPE.DECREASE_STAT_1: Add(bonus, First, buff, -1); break;
                case SKILL_BUFF_TYPE.DECREASE_STAT_2: Add(bonus, Second, buff, -1); break;
            }

        for (var i = (int)STAT_TYPE.ATK; i < stats.Length; i++)
        {
            var own = Fighter.Stats[i];
            stats[i] = i <= (int)STAT_TYPE.HP ? Math.Max(0, own + own * (bonus[i] * 0.01f)) : own + bonus[i];
        }

        // Debuffs together can pass 100 percent, but nobody dies of a debuff.
        MAX_HP = Math.Max(1, Whole.Of(GetStat(STAT_TYPE.HP)));
        CUR_HP = Math.Min(CUR_HP, MAX_HP);
    }

    static ReadOnlySpan<byte> First =>
        [(byte)STAT_TYPE.ATK, (byte)STAT_TYPE.DEF, (byte)STAT_TYPE.HP, (byte)STAT_TYPE.CRI, (byte)STAT_TYPE.CRI_DMG];
    static ReadOnlySpan<byte> Second => [(byte)STAT_TYPE.ACC, (byte)STAT_TYPE.DDG, (byte)STAT_TYPE.SPD];

    static void Add(Span<int> bonus, ReadOnlySpan<byte> order, BUFF_SKILL_DATA buff, int sign)
    {
        for (var i = 0; i < order.Length; i++) bonus[order[i]] += sign * buff.GetValue(i);
    }
}
