/*
 * Picks the cards that a skill acts on and puts them in the order in which it reaches them.
 * FindSkillTargets gathers candidates by target type, through helpers that add, sort or shuffle,
 * then strikes out those who may not be chosen and cuts the list to size. Simulation_Skill calls
 * it right before each skill is used and passes over a skill whose list stays empty. Shuffles draw
 * from the battle's dice, so one draw more or less changes every later chance.
 */
using static Nivra.Rules.SKILL_TARGET_TYPE;

namespace Nivra.Rules;

/// <summary>Whom a skill reaches.</summary>
public sealed partial class BattleSimulator
{
    /// <summary>
    /// Refills the caller's list, which belongs to the current depth of reactions. Order matters
    /// beyond the cut: Use hands each target's position on to Affect.
    /// </summary>
    void FindSkillTargets(SimulationCard caster, SkillReferenceData skill, List<SimulationCard> targets)
    {
        // Some target types below ignore this side: the caster itself, the named rows and the last
        // opponent.
        var ownSide = skill.m_Type is SKILL_TYPE.HEAL or SKILL_TYPE.BUFF or SKILL_TYPE.PASSIVE_BUFF
            or SKILL_TYPE.RESURRECTION or SKILL_TYPE.CHARGE_GUAGE;
        var side = ownSide ? Friends(caster) : Enemies(caster);
        var count = skill.m_TargetCount;

        targets.Clear();
        switch (skill.m_TargetType)
        {
            case SELF:
                targets.Add(caster);
                // Keeps the caster through the cut at the end, whatever count the row gives.
                count = 1;
                break;
            case NORMAL_AND_RANDOM:
                AddLiving(side, targets);
                Shuffle(targets);
                if (FindTarget(caster) is { } normal)
                {
                    // Taken out first so that it isn't listed twice. With a count of 3 the skill
                    // reaches the normal target and two random ones.
                    targets.Remove(normal);
                    targets.Insert(0, normal);
                }
                break;
            case PENETRATE_2 or CIRCULAR_SECTOR_PENETRATE_4 or RADIAL_PENETRATE_4:
                if (FindTarget(caster, side) is { } first) AddAround(first, side, skill.m_TargetType, targets);
                count = skill.m_TargetType == PENETRATE_2 ? 2 : 4;
                break;
            case OTHER_TEAM_FRONT_3 or OTHER_TEAM_BACK_3:
                AddRow(Enemies(caster), skill.m_TargetType == OTHER_TEAM_FRONT_3, targets);
                count = 3;
                break;
            case SAME_TEAM_FRONT_3 or SAME_TEAM_BACK_3:
                AddRow(Friends(caster), skill.m_TargetType == SAME_TEAM_FRONT_3, targets);
                count = 3;
                break;
            case BUFF_OR_DEBUFF_HP_LOW or BUFF_OR_DEBUFF_RANDOM:
                foreach (var card in side.Cards)
                    if (card is { IS_LIVE: true } && IsMarked(card, skill)) targets.Add(card);
                if (skill.m_TargetType == BUFF_OR_DEBUFF_HP_LOW) Sort(targets, HP_LOW);
                else Shuffle(targets);
                break;
            case DEAD or SELF_EXCEPT_DEAD:
                foreach (var card in side.Cards)
                    if (card is { IS_LIVE: false }) targets.Add(card);
                break;
            case PREV_ATTACK_TARGET_OR_COUNTER_ATTACK:
                // NextTarget is set by normal attacks and by attacking skills, for a
                // counter-attack to find. An ATTACK needs it alive; other skill types accept a
                // dead one.
                if (caster.NextTarget is { } last && (last.IS_LIVE || skill.m_Type != SKILL_TYPE.ATTACK)) targets.Add(last);
                break;
            default:
                AddLiving(side, targets);
                // The remainder maps a type from SELF_EXCEPT_RANDOM upwards to the plain order it
                // shares; the caster itself is struck out further down.
                var order = (SKILL_TARGET_TYPE)((int)skill.m_TargetType % (int)SELF_EXCEPT_RANDOM);
                if (order == RANDOM) Shuffle(targets);
                else Sort(targets, order);
                break;
        }

        var blocked = skill.m_Type switch
        {
            SKILL_TYPE.HEAL => SKILL_BUFF_TYPE.BLOCK_HEAL,
            SKILL_TYPE.RESURRECTION => SKILL_BUFF_TYPE.BLOCK_RESURRECTION,
            _ => SKILL_BUFF_TYPE.NONE,
        };
        // Runs backwards, as RemoveAt moves the later cards down. It comes before the cut, so the
        // next candidate takes a blocked card's place.
        if (blocked != SKILL_BUFF_TYPE.NONE)
            for (var i = targets.Count - 1; i >= 0; i--)
                if (targets[i].HasBuffType(blocked)) targets.RemoveAt(i);
        if (skill.m_TargetType >= SELF_EXCEPT_RANDOM) targets.Remove(caster);
        // With 5 targets and a count of 3 the last 2 go; a count of 0 or less empties the list.
        if (targets.Count > count) targets.RemoveRange(Math.Max(0, count), targets.Count - Math.Max(0, count));
    }

    /// <summary>The card carries the buff that the skill looks for.</summary>
    static bool IsMarked(SimulationCard card, SkillReferenceData skill) =>
        skill.m_TargetValue != SKILL_BUFF_TYPE.NONE && card.HasBuffType(skill.m_TargetValue);

    static void AddLiving(SimulationDeck side, List<SimulationCard> targets)
    {
        foreach (var card in side.Cards)
            if (card is { IS_LIVE: true }) targets.Add(card);
    }

    /// <summary>The front or back row, or the other one when nobody stands there.</summary>
    static void AddRow(SimulationDeck side, bool front, List<SimulationCard> targets)
    {
        for (var row = 0; row < 2 && targets.Count == 0; row++, front = !front)
            for (var i = 0; i < 3; i++) Add(side.Living(front ? i : i + 3), targets);
    }

    /// <summary>A target and those that the blow reaches behind and beside it.</summary>
    static void AddAround(SimulationCard first, SimulationDeck side, SKILL_TARGET_TYPE shape, List<SimulationCard> targets)
    {
        var slot = first.SLOT_INDEX;
        var column = slot % 3;
        var front = slot < 3;
        targets.Add(first);
        // One of the two slots lies outside 0 to 5, so Living must answer null there: for slot 1
        // it is asked for -2, then 4.
        if (shape == PENETRATE_2)
            Add(side.Living(slot - 3) ?? side.Living(slot + 3), targets);
        else if (shape == CIRCULAR_SECTOR_PENETRATE_4 && front)
        {
            Add(side.Living(slot + 3), targets);
            if (column < 2) Add(side.Living(slot + 4), targets);
            if (column > 0) Add(side.Living(slot + 2), targets);
        }
        else if (shape == RADIAL_PENETRATE_4)
        {
            if (front) Add(side.Living(slot + 3), targets);
            // The column checks keep to the row: slot 2 plus 1 would be slot 3, at the back. From
            // slot 1 this reaches 1, 4, 0 and 2.
            if (column > 0) Add(side.Living(slot - 1), targets);
            if (column < 2) Add(side.Living(slot + 1), targets);
        }
    }

    static void Add(SimulationCard? card, List<SimulationCard> targets)
    {
        if (card != null) targets.Add(card);
    }

    /// <summary>Equal cards keep their order.</summary>
    static void Sort(List<SimulationCard> targets, SKILL_TARGET_TYPE order)
    {
        for (var i = 1; i < targets.Count; i++)
        {
            var card = targets[i];
            var rank = Rank(card, order);
            var place = i;
            // Only a strictly greater rank moves up, which keeps equal cards in order; List.Sort
            // wouldn't promise that.
            for (; place > 0 && Rank(targets[place - 1], order) > rank; place--) targets[place] = targets[place - 1];
            targets[place] = card;
        }
    }

    /// <summary>
    /// Lower comes first, so the high orders negate: attack 120 ranks -120, before -90. Attack and
    /// defence are the values from before the battle, without buffs, but HP is the current rate.
    /// </summary>
    static float Rank(SimulationCard card, SKILL_TARGET_TYPE order) => order switch
    {
        HP_LOW => card.CUR_HP_RATE,
        HP_HIGH => -card.CUR_HP_RATE,
        ATTACK_LOW => card.Fighter.Stats[(int)STAT_TYPE.ATK],
        ATTACK_HIGH => -card.Fighter.Stats[(int)STAT_TYPE.ATK],
        DEFENSE_LOW => card.Fighter.Stats[(int)STAT_TYPE.DEF],
        DEFENSE_HIGH => -card.Fighter.Stats[(int)STAT_TYPE.DEF],
        _ => 0,
    };

    void Shuffle(List<SimulationCard> targets)
    {
        for (var i = targets.Count - 1; i > 0; i--)
        {
            // The card may stay where it is, hence i + 1. Four targets take three draws, one or
            // none take no draw.
            var other = dice.Below(i + 1);
            (targets[i], targets[other]) = (targets[other], targets[i]);
        }
    }
}
