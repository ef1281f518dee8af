/*
 * Lets small teams fight through Ring.Fight and compares the lines that come back with stories
 * written out here. Fight plays the cases of Triggers and Kinds and compares the whole story, so a
 * change in order, damage or wording breaks it. Targets keeps only the names that one caster's
 * skill reaches, and ReactionsWithoutEndEnd looks at the log instead. A and B build the usual
 * heroes of the two sides, and A's Spd lets her strike first. Skill numbers run on through both
 * teams: in the ATTACK case A1's skill is 1, B1's 2 and B2's 3.
 */
using static Nivra.Rules.SKILL_BUFF_TYPE;
using static Nivra.Rules.SKILL_TARGET_TYPE;
using static Nivra.Rules.SKILL_TRIGGER_CONDITION_TYPE;
using static Nivra.Rules.SKILL_TYPE;

namespace Nivra.Rules.Tests;

/// <summary>Short battles, told as "step: who>whom what"; A are the player's cards.</summary>
public sealed class SkillTests
{
    /// <summary>
    /// An Atk of 100 lets percentages be read off as damage: 200 in Values becomes -200 in the
    /// story.
    /// </summary>
    static Hero A(params Skill[] skills) => new(skills) { Atk = 100, Spd = 9 };
    static Hero B(params Skill[] skills) => new(skills) { Atk = 100 };
    /// <summary>
    /// A skill whose line in the story proves that its trigger fired. What `at` means hangs on the
    /// trigger: the gauge needed for GAUGE (15), the turn for TURN (2), a percentage of health for
    /// LEES_THAN_HP (90), a chance for DAMAGED. A chance of 50 comes true in these battles and one
    /// of 49 doesn't, as the DAMAGED case shows, hence the default.
    /// </summary>
    static Skill Cheer(SKILL_TRIGGER_CONDITION_TYPE when, int at = 50) => new(BUFF, SELF, when, at) { Buffs = [new(INCREASE_STAT_1, 1, 10)] };

    /// <summary>
    /// Name is an object because it holds either the enum value under test or a few words, such as
    /// "elements".
    /// </summary>
    public sealed record Case(object Name, string Told)
    {
        /// <summary>
        /// One plain hero on each side, unless the case sets others in its initializer.
        /// </summary>
        internal Hero[] Mine = [A()], Theirs = [B()];
        internal int Turns = 1;
        /// <summary>
        /// Keeps the name of a case short; the record's own ToString would add the whole of Told.
        /// </summary>
        public override string ToString() => $"{Name}";
    }

    /// <summary>
    /// Several cases fix an edge of their trigger. LEES_THAN_HP 90 stays quiet after the first blow
    /// of 100, which leaves 90 percent of 1000, and fires after the second. KILL fires once for
    /// each of two victims, and also for one whom WHEN_DIE saves. NORMAL_ATTACK fires though the
    /// blow is evaded, and also for the skill that CHANGE_NORMAL_ATTACK puts in its place. With
    /// Uses at 1, TURN cheers once in three turns but GAUGE twice.
    /// </summary>
    public static TheoryData<Case> Triggers => new(
        new Case(GAUGE, "3: A1>B1 -100 | 4: B1>A1 -100 | 5: A1>A1 skill 1 INCREASE_STAT_1 10 | 7: B1>A1 -100 | 8: A1>A1 skill 1 INCREASE_STAT_1 10 | 10: B1>A1 -100")
            { Mine = [A(Cheer(GAUGE, 15) with { Uses = 1 })], Turns = 3 },
        new Case(TURN, "3: A1>B1 -100 | 4: B1>A1 -100 | 5: A1>A1 skill 1 INCREASE_STAT_1 10 | 7: B1>A1 -100 | 9: A1>B1 -100 | 10: B1>A1 -100")
            { Mine = [A(Cheer(TURN, 2) with { Uses = 1 })], Turns = 3 },
        new Case(WHEN_DIE, "3: A1>B1 saved -1000 | 3: B1>B1 skill 2 +500 | 4: A1>A1 skill 1 INCREASE_STAT_1 10 | 6: B1>A1 -100")
            { Mine = [A(Cheer(KILL)) with { Atk = 1000 }], Theirs = [B(new Skill(HEAL, SELF, WHEN_DIE, 1) { Values = [0, 50] })] },
        new Case(CHANGE_NORMAL_ATTACK, "2: A1>B1 skill 1 -200 | 3: A1>A1 skill 2 INCREASE_STAT_1 10 | 5: B1>A1 -100")
            { Mine = [A(new Skill(ATTACK, RANDOM, CHANGE_NORMAL_ATTACK) { Values = [200] }, Cheer(NORMAL_ATTACK))] },
        new Case(DAMAGED, "3: A1>B1 -100 | 3: B1>A1 skill 1 -100 | 5: B1>A1 -100")
            { Theirs = [B(new Skill(ATTACK, PREV_ATTACK_TARGET_OR_COUNTER_ATTACK, DAMAGED, 50), Cheer(DAMAGED, 49))] },
        new Case(PASSIVE_BUFF_AND_DEBUFF, "1: B1>A1 skill 1 DECREASE_STAT_1 for good 30 | 4: A1>B1 -70 | 5: B1>A1 -100")
            { Theirs = [B(new Skill(PASSIVE_DEBUFF, RANDOM, PASSIVE_BUFF_AND_DEBUFF) { Buffs = [new(DECREASE_STAT_1, 1, 30)] })] },
        new Case(LEES_THAN_HP, "3: A1>B1 -100 | 4: B1>A1 -100 | 6: A1>B1 -100 | 6: B1>B1 skill 1 INCREASE_STAT_1 10 | 7: B1>B1 skill 1 INCREASE_STAT_1 10 | 9: B1>A1 -110")
            { Theirs = [B(Cheer(LEES_THAN_HP, 90))], Turns = 2 },
        new Case(KILL, "2: A1>B1 skill 2 -1000 | 2: A1>B2 skill 2 -1000 | 3: A1>A1 skill 1 INCREASE_STAT_1 10 | 4: A1>A1 skill 1 INCREASE_STAT_1 10 | 6: B3>A1 -100")
            { Mine = [A(Cheer(KILL), new Skill(ATTACK, HP_LOW) { Count = 2, Values = [1000] })], Theirs = [B(), B(), B()] },
        new Case(MAIN_ATTACK, "2: A1>A1 skill 2 INCREASE_STAT_1 10 | 3: A1>A1 skill 1 INCREASE_STAT_1 10 | 5: B1>A1 -100")
            { Mine = [A(Cheer(MAIN_ATTACK), Cheer(GAUGE, 10))] },
        new Case(NORMAL_ATTACK, "3: A1>B1 evaded | 3: A1>A1 skill 1 INCREASE_STAT_1 10 | 5: B1>A1 -100")
            { Mine = [A(Cheer(NORMAL_ATTACK))], Theirs = [B() with { Dodge = 50 }] },
        new Case(ACTIVE_CRITICAL, "3: A1>B1 critical -200 | 3: A1>A1 skill 1 INCREASE_STAT_1 10 | 5: B1>A1 -100")
            { Mine = [A(Cheer(ACTIVE_CRITICAL)) with { Cri = 51 }] },
        new Case(SUCCESS_EVASION, "3: A1>B1 evaded | 3: B1>B1 skill 1 INCREASE_STAT_1 10 | 5: B1>A1 -110")
            { Theirs = [B(Cheer(SUCCESS_EVASION)) with { Dodge = 50 }] });

    static readonly Buff Poison = new(DOT_POISON, 2, 30);
    /// <summary>
    /// Passives act in the first steps, before anybody strikes, and the story tells their buffs as
    /// "for good" though they are given 1 turn.
    /// </summary>
    static Skill Passive(SKILL_TYPE type, SKILL_TARGET_TYPE target, Buff buff) => new(type, target, PASSIVE_BUFF_AND_DEBUFF) { Buffs = [buff] };

    /// <summary>What each kind of skill does. Values are percent: 100, 50, 51, 20, 33.</summary>
    public static TheoryData<Case> Kinds => new(
        // In full on the first, half on the others, a fifth more on who is marked; buffs and a third of the last blow drained.
        new Case(ATTACK, "1: B1>A1 skill 2 DECREASE_STAT_1 for good 50 | 2: B2>B2 skill 3 BLOCK_HEAL for good 1 | 4: A1>B2 skill 1 -119 drains 6 DOT_POISON 29 | 4: A1>B1 skill 1 -50 drains 16 DOT_POISON 29 | 6: B1>A1 -100 | 7: B2>A1 -100")
        {
            Mine = [A(new Skill(ATTACK, RADIAL_PENETRATE_4) { Values = [100, 50, 51, 20, 33], Buffs = [Poison], Mark = BLOCK_HEAL }) with { Element = PROPERTY.FIRE }],
            Theirs = [B(Passive(PASSIVE_DEBUFF, RANDOM, new(DECREASE_STAT_1, 1, 0, 0, 50))), B(Passive(PASSIVE_BUFF, SELF, new(BLOCK_HEAL, 1, 1)))],
        },
        new Case("an empty row", "2: A1>B1 skill 1 -100 | 4: B1>A1 -100") { Mine = [A(new Skill(ATTACK, OTHER_TEAM_BACK_3))] },
        new Case("elements", "2: A1>B1 skill 1 -150 | 2: A1>B2 skill 1 -100 | 4: B1>A1 -150 | 5: B2>A1 -100")
        {
            Mine = [A(new Skill(ATTACK, OTHER_TEAM_FRONT_3) { Element = PROPERTY.WIND }) with { Element = PROPERTY.FIRE }],
            Theirs = [B() with { Element = PROPERTY.WATER }, B() with { Element = PROPERTY.WIND }],
        },
        new Case(DEBUFF, "1: B1>B1 skill 2 BLOCK_DEBUFF for good 104/3 | 3: A1>B1 skill 1 DOT_POISON 29 | 3: A1>B2 skill 1 DOT_STURN 1 DOT_POISON 29 | 5: B1>A1 -100")
        {
            Mine = [A(new Skill(DEBUFF, RANDOM) { Count = 2, Buffs = [new(DOT_STURN, 2, 1), Poison] })],
            Theirs = [B(Passive(PASSIVE_BUFF, SELF, new(BLOCK_DEBUFF, 1, 104, 3))), B()],
        },
        new Case(HEAL, "1: A2>A2 skill 2 BLOCK_HEAL for good 1 | 3: A1>A1 skill 1 +150 | 5: A2>B1 -100 | 6: B1>A2 -100")
        {
            Mine = [A(new Skill(HEAL, RANDOM) { Count = 6, Values = [50, 10] }), A(Passive(PASSIVE_BUFF, SELF, new(BLOCK_HEAL, 1, 1)))],
        },
        new Case(BUFF, "2: A1>A1 skill 1 SHIELD 50/99 DOT_HEAL 50/99 | 4: B1>A1 -100") { Mine = [A(new Skill(BUFF, SELF) { Buffs = [new(SHIELD, 1, 50, 10), new(DOT_HEAL, 1, 50, 10)] })] },
        new Case(RESURRECTION, "3: A1>B1 -100 | 4: A2>B1 | 5: B1>A2 -100 | 6: A1>A2 skill 1 revived 60 | 8: B1>A2 -100 | 9: A1>A2 skill 1 revived 60 | 11: B1>A2 -100")
        {
            Mine = [A(new Skill(RESURRECTION, DEAD, TURN, 2) { Count = 2, Values = [50, 10] }), new Hero { Hp = 100, Spd = 1 }], Turns = 3,
        },
        new Case(CHARGE_GUAGE, "2: A1>A2 skill 1 gauge +20 | 3: A2>A2 skill 2 INCREASE_STAT_1 10 | 5: B1>A2 -100") { Mine = [A(new Skill(CHARGE_GUAGE, SELF_EXCEPT_RANDOM) { Values = [20] }), new Hero(Cheer(GAUGE, 30))] },
        new Case(DISCHARGE_GUAGE_ATTACK, "2: A1>B1 skill 1 -200 gauge -7 | 4: B1>A1 -100") { Mine = [A(new Skill(DISCHARGE_GUAGE_ATTACK, RANDOM) { Values = [200, 0, 7] })], Theirs = [B(Cheer(GAUGE, 10))] });

    /// <summary>
    /// Some figures of Kinds: HEAL with 50 and 10 gives 150, which is 50 percent of 100 Atk and 10
    /// percent of 1000 health. RESURRECTION with the same numbers gives 60, half of 100 Hp and 10
    /// on top. Losing 7 of the gauge leaves B1 short of the 10 that her cheer needs, so she strikes
    /// instead. In "elements" the skill's WIND counts and not A1's FIRE: -150 against WATER, -100
    /// against WIND.
    /// </summary>
    [Theory, MemberData(nameof(Triggers)), MemberData(nameof(Kinds))]
    public void Fight(Case it)
    {
        var told = string.Join(" | ", Ring.Fight(it.Mine, it.Theirs, it.Turns));
        Assert.True(it.Told == told, told); // whole, to be read and copied
    }

    /// <summary>Whom two uses of a skill reach, one in each of two turns. The caster stands in slot 2, one enemy in each slot.</summary>
    [Theory]
    [InlineData(ATTACK, HP_LOW, "B1 B2 B3 B3 B1 B2")]
    [InlineData(ATTACK, HP_HIGH, "B1 B2 B3 B4 B5 B6")]
    [InlineData(ATTACK, ATTACK_LOW, "B4 B6 B2 B4 B6 B2")]
    [InlineData(ATTACK, ATTACK_HIGH, "B5 B1 B3 B5 B1 B3")]
    [InlineData(ATTACK, DEFENSE_LOW, "B4 B6 B5 B4 B6 B5")]
    [InlineData(ATTACK, DEFENSE_HIGH, "B2 B3 B1 B2 B3 B1")]
    [InlineData(ATTACK, RANDOM, "B1 B2 B3 B1 B2 B3")]
    [InlineData(ATTACK, NORMAL_AND_RANDOM, "B2 B1 B3 B2 B1 B3")]
    [InlineData(ATTACK, PENETRATE_2, "B2 B5 B2 B5")]
    [InlineData(ATTACK, CIRCULAR_SECTOR_PENETRATE_4, "B2 B5 B6 B4 B2 B5 B6 B4")]
    [InlineData(ATTACK, RADIAL_PENETRATE_4, "B2 B5 B1 B3 B2 B5 B1 B3")]
    [InlineData(ATTACK, OTHER_TEAM_FRONT_3, "B1 B2 B3 B1 B2 B3")]
    [InlineData(ATTACK, OTHER_TEAM_BACK_3, "B4 B5 B6 B4 B5 B6")]
    [InlineData(ATTACK, BUFF_OR_DEBUFF_HP_LOW, "B4 B6 B4 B6")]
    [InlineData(ATTACK, BUFF_OR_DEBUFF_RANDOM, "B4 B6 B4 B6")]
    [InlineData(ATTACK, PREV_ATTACK_TARGET_OR_COUNTER_ATTACK, "B5")]
    [InlineData(BUFF, SELF, "A2 A2")]
    [InlineData(BUFF, SAME_TEAM_FRONT_3, "A1 A2 A3 A1 A2 A3")]
    [InlineData(BUFF, SAME_TEAM_BACK_3, "A4 A5 A6 A4 A5 A6")]
    [InlineData(BUFF, SELF_EXCEPT_RANDOM, "A1 A3 A4 A1 A3 A4")]
    [InlineData(BUFF, SELF_EXCEPT_HP_LOW, "A1 A3 A4 A3 A1 A4")]
    [InlineData(BUFF, SELF_EXCEPT_HP_HIGH, "A1 A3 A4 A4 A5 A6")]
    [InlineData(BUFF, SELF_EXCEPT_ATTACK_LOW, "A3 A1 A6 A3 A1 A6")]
    [InlineData(BUFF, SELF_EXCEPT_ATTACK_HIGH, "A4 A5 A6 A4 A5 A6")]
    [InlineData(BUFF, SELF_EXCEPT_DEFENSE_LOW, "A4 A5 A6 A4 A5 A6")]
    [InlineData(BUFF, SELF_EXCEPT_DEFENSE_HIGH, "A3 A1 A6 A3 A1 A6")]
    [InlineData(RESURRECTION, DEAD, "A1 A5")]
    [InlineData(RESURRECTION, SELF_EXCEPT_DEAD, "A1 A5")]
    public void Targets(SKILL_TYPE type, SKILL_TARGET_TYPE target, string reached)
    {
        // Atk and Def run against each other, so that an order by the one can't pass for an order
        // by the other: slot 4 has 60 and 10, slot 2 has 10 and 60.
        Hero[] six = [.. new[] { 30, 10, 20, 60, 50, 40 }.Select(strength => new Hero { Atk = strength, Def = 70 - strength })];
        // Two arrays of the same heroes, so that a slot replaced on one side stays as it was on
        // the other.
        Hero[] mine = [.. six], theirs = [.. six];
        // TURN with 1 fires in both turns. Mark names the buff that the BUFF_OR_DEBUFF targets
        // look for.
        mine[1] = A(new Skill(type, target, TURN, 1) { Count = 3, Mark = INCREASE_STAT_2 });
        // B4 and B6 carry the marked buff from the start. They have no Atk or Def set, so they
        // come first in ATTACK_LOW and DEFENSE_LOW, while ATTACK_HIGH gives B5, B1, B3 with 50, 30
        // and 20.
        theirs[3] = theirs[5] = new Hero(Passive(PASSIVE_BUFF, SELF, new Buff(INCREASE_STAT_2, 1, 1)));
        // Passives run first, so A1 and A5 strike themselves dead before the caster moves. Her
        // first use reaches both and the second finds nobody, hence each name stands once.
        if (type == RESURRECTION) mine[0] = mine[4] = new Hero(new Skill(ATTACK, SELF, PASSIVE_BUFF_AND_DEBUFF) { Values = [9999] }) { Atk = 100 };

        // "2: A2>B1 skill 1 -100" splits into "2:", "A2", "B1" and so on, so index 2 is who was
        // reached. The filter drops the other heroes and the caster's normal attacks, which lack
        // the word "skill".
        Assert.Equal(reached, string.Join(" ", Ring.Fight(mine, theirs, 2).Where(told => told.Contains(": A2>") && told.Contains("skill")).Select(told => told.Split('>', ' ')[2])));
    }
    [Fact]
    public void ReactionsWithoutEndEnd()
    {
        // Has to stand before the fight, to catch what is logged during it.
        using var lines = new Lines();
        // Each blow can call up three more, and each of these three again, so the battle is over
        // only if Ring.Fight cuts the chain.
        var rage = new Skill(ATTACK, OTHER_TEAM_FRONT_3, DAMAGED, 100) { Count = 3 };
        Hero[] side = [.. Enumerable.Repeat(new Hero(rage), 6)];
        Ring.Fight(side, side, 30);
        // In 30 turns the chain can be cut many times, yet no line may be logged twice.
        Assert.Equal(lines.Count, lines.Distinct().Count());
        Assert.Contains(lines, line => line.Contains("reactions without end"));
    }
}
