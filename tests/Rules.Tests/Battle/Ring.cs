/*
 * Turns small descriptions of heroes, skills and buffs into table rows, fights with them and tells
 * the records as text. SetTables gives out the IDs and fills the tables through SmallWorld; Card
 * and the line-ups use those IDs, so it has to come first. Fight does all of it in one call and
 * returns the first round only, while the other rounds and the result stay in the shared
 * BattleSimulator until the next battle. The order of the columns in the Row methods has to match
 * what the tables read.
 */
using System.Text;

namespace Nivra.Rules.Tests;

/// <summary>A skill as a row of its table. Values are percent, from skill level 1 to 3 alike.</summary>
sealed record Skill(SKILL_TYPE Type, SKILL_TARGET_TYPE Target, SKILL_TRIGGER_CONDITION_TYPE When = SKILL_TRIGGER_CONDITION_TYPE.GAUGE, int At = 10)
{
    public int Count { get; init; } = 1;
    public float[] Values { get; init; } = [100];
    public Buff[] Buffs { get; init; } = [];
    public SKILL_BUFF_TYPE Mark { get; init; }
    public SKILL_STATS_IGNORE_TYPE Ignore { get; init; }
    public PROPERTY Element { get; init; }
    public int Uses { get; init; }

    /// <summary>
    /// The row has room for two buffs. A missing one becomes 0, which means none as IDs begin at 1,
    /// and a third is dropped without a word.
    /// </summary>
    public string Row(int id, int[] buffs) =>
        $"{id},0,0,0,0,0,{(int)Element},{(int)Target},{(int)Mark},{(int)Ignore},{Count},{(int)Type},{buffs.ElementAtOrDefault(0)},{buffs.ElementAtOrDefault(1)}," +
        $"{Ring.Ranges(Values)},0,fx,{(int)When},{At},{Uses},0";
}

sealed record Buff(SKILL_BUFF_TYPE Type, int Turns, params float[] Values)
{
    public int Stack { get; init; }
    public bool Stays { get; init; }

    /// <summary>
    /// The column is the reverse of Stays: 0 for a buff that stays, 1 for one that doesn't.
    /// </summary>
    public string Row(int id) => $"{id},0,0,0,0,{(int)Type},{Stack},{Turns},{(Stays ? 0 : 1)},{Ring.Ranges(Values)},0,0";
}

/// <summary>A card with plain stats: attack 0 and defence 0 leave the others unharmed and the sums easy.</summary>
sealed record Hero(params Skill[] Skills)
{
    public int Atk { get; init; }
    public int Def { get; init; }
    public int Hp { get; init; } = 1000;
    public int Spd { get; init; }
    public int Cri { get; init; }
    public int Dodge { get; init; }
    public PROPERTY Element { get; init; }

    /// <summary>
    /// Cri and Dodge are given in percent and written as hundredths of it, so 25 becomes 2500.
    /// There are four places for skills: missing ones are 0, and a fifth would be lost.
    /// </summary>
    public string Row(int id, int[] skills) =>
        $"{id},0,0,{(int)CARD_TYPE.NIVRA},0,0,1,{(int)Element},0,{Atk},{Def},{Hp},{Cri * 100},20000,{Spd},{Dodge * 100},0,0," +
        $"{string.Join(",", Enumerable.Range(0, 4).Select(skills.ElementAtOrDefault))},0";
}

/// <summary>Where test battles are fought: small tables, made for each battle, and its records as text.</summary>
static class Ring
{
    /// <summary>
    /// The three gauge values go into the default data. GaugeAtFirst equals the At that a Skill has
    /// when none is given, so changing either one moves the moment when such skills are ready.
    /// </summary>
    public const int GaugeAtFirst = 10, GaugePerTurn = 10, GaugePerHit = 5, Training = 7;

    /// <summary>The middle of everything: what has an even chance or better happens.</summary>
    public sealed class EvenDice : IDice
    {
        public float Percent() => 50;
        /// <summary>
        /// The last of several is chosen, so of three candidates the one at index 2.
        /// </summary>
        public int Below(int count) => count - 1;
    }

    /// <summary>
    /// Always five pairs, the lower and upper bound alike, so that the skill level makes no
    /// difference: [100] becomes "100,100" and four times "0,0". Values after the fifth are left
    /// out.
    /// </summary>
    public static string Ranges(float[] values) =>
        string.Join(",", Enumerable.Range(0, 5).Select(i => values.ElementAtOrDefault(i)).Select(value => $"{value},{value}"));

    /// <summary>
    /// IDs are places in the lists, counted from 1 across all heroes. If the first hero has a skill
    /// with one buff and the second a skill with two, these are skills 1 and 2 with buffs 1, and 2
    /// and 3.
    /// </summary>
    public static void SetTables(IReadOnlyList<Hero> heroes, int turns = 30, IEnumerable<string>? monsterSets = null)
    {
        List<string> characters = [], skills = [], buffs = [];
        foreach (var hero in heroes)
        {
            List<int> learnt = [];
            foreach (var skill in hero.Skills)
            {
                List<int> left = [];
                foreach (var buff in skill.Buffs)
                {
                    // The ID is noted before the row is added; the other way round it would point
                    // one row too far.
                    left.Add(buffs.Count + 1);
                    buffs.Add(buff.Row(buffs.Count + 1));
                }
                learnt.Add(skills.Count + 1);
                skills.Add(skill.Row(skills.Count + 1, [.. left]));
            }
            characters.Add(hero.Row(characters.Count + 1, [.. learnt]));
        }

        new SmallWorld().Tables(new()
        {
            ["table_char_base"] = characters,
            ["table_skill_list"] = skills,
            ["table_skill_buff"] = buffs,
            ["table_monster_set_stage"] = monsterSets ?? [],
            ["table_exp_char"] = ["1,0,0,0,0,0,0,11213141", "2,0,0,0,0,0,0,12223242"],
            ["table_exp_affection"] = ["1,0,0,0"],
            ["table_grade_data"] = ["1,0,0,10,0,0,0,0"],
            ["table_training"] = new[] { 500, 1500, 9000 }.Select((point, i) => $"{i + 1},{point}{string.Concat(Enumerable.Repeat(",0", 15))}"),
            ["table_default_data"] =
            [
                $"{(int)DefaultData.battle_max_turns},,,{turns}", $"{(int)DefaultData.battle_max_turns_1p},,,{turns}",
                $"{(int)DefaultData.pvp_auto_gauge_value},,,{GaugePerTurn}", $"{(int)DefaultData.pvp_auto_gauge_value_2},,,{GaugePerHit}",
                $"{(int)DefaultData.pvp_auto_gauge_value_3},,,{GaugeAtFirst}", $"{(int)DefaultData.property_count_rate},,,150",
                $"{(int)DefaultData.boss_hp_standard_value},,,300", $"{(int)DefaultData.training_boss_id},,,{Training}",
            ],
        });
    }

    public static CardData Card(int id)
    {
        // The tables above know only grade 1 and the levels 1 and 2, so a card with more stars or
        // a higher level would have no rows to take its stats from.
        var card = new CardData(id, 0, false) { Star = 1 };
        card.SetLevel(1);
        return card;
    }

    /// <summary>Fights with the cards in slot order, and tells what they did to each other: "step: who>whom what".</summary>
    public static string[] Fight(Hero[] mine, Hero[] theirs, int turns = 1, eGameMode mode = eGameMode.Stage, IDice? dice = null)
    {
        SetTables([.. mine, .. theirs], turns);
        var plan = new BattlePlan(mode);
        plan.MyDecks.Add(LineUp.OfDeck([.. mine.Select((_, i) => Card(i + 1))], DECK_INDEX.E_NORMAL_1, true));
        // The other side's heroes follow mine in the same table: with two of mine, the first of
        // theirs is card 3.
        plan.OpponentDecks.Add(LineUp.OfDeck([.. theirs.Select((_, i) => Card(mine.Length + i + 1))], DECK_INDEX.E_NORMAL_1, false));
        BattleSimulator.I.Start(plan, dice ?? new EvenDice());
        return [.. BattleSimulator.I.RoundRecordList[0].battleRecordList.Where(record => record.m_TargetIdentifier > 0).Select(Tell)];
    }

    /// <summary>
    /// Amounts of 0 are left out, so a record without effect is only "step: who&gt;whom". The order
    /// of the parts is fixed, as tests compare the whole line.
    /// </summary>
    public static string Tell(BattleRecord record)
    {
        var text = new StringBuilder($"{record.m_Step}: {Name(record.m_OwnerIdentifier)}>{Name(record.m_TargetIdentifier)}");
        if (record.Skill != null) text.Append($" skill {record.m_SkillID}");
        if (record.m_bTargetEvasion) text.Append(" evaded");
        if (record.m_bCritical) text.Append(" critical");
        if (record.m_bDontAction) text.Append(" saved");
        Add(" -", record.m_TargetDamage);
        Add(" +", record.m_TargetHeal);
        Add(" revived ", record.m_TargetResurrectionHeal);
        // A charge is told only for a skill that charges; other records may carry one without a
        // word here.
        if (record.Skill?.m_Type == SKILL_TYPE.CHARGE_GUAGE) Add(" gauge +", record.m_TargetCharge);
        Add(" gauge -", record.m_TargetDisCharge);
        Add(" drains ", record.m_OwnerHeal);
        // The array may have empty places. Values of 0 are left out, and the blank that remains
        // after a buff without values is cut off at the end of the line.
        foreach (var buff in record.m_BuffRecords)
            if (buff != null) text.Append($" {buff.Row.m_Type}{(buff.m_isPssive ? " for good" : "")} {string.Join("/", buff.m_Values.Where(value => value != 0))}");
        return text.ToString().TrimEnd();

        void Add(string what, int amount)
        {
            if (amount > 0) text.Append(what + amount);
        }
    }

    /// <summary>
    /// Identifiers below 20000 belong to my side, A; the number after the letter is the card's
    /// index in its deck.
    /// </summary>
    static string Name(int identifier) => $"{(identifier < 20000 ? "A" : "B")}{BattleSimulator.ConvertIdentifierToIndex(identifier)}";
}
