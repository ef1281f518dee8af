/*
 * Checks the arithmetic of one card and of a boss's HP. Stands plays a short script of blows,
 * heals, buffs and turn ends on a single simulated card and compares its whole state as text. The
 * two boss tests give the same damage to BossSections, which the simulation counts with, and to
 * BossBar, which takes the HP left. The tests set the shared tables through Ring first, because
 * cards and sections depend on them.
 */
using static Nivra.Rules.SKILL_BUFF_TYPE;

namespace Nivra.Rules.Tests;

public sealed class CardTests
{
    /// <summary>What happens to a card of 1000 HP, and how it stands then: HP, maximum, shield, and buffs with their turns.</summary>
    [Theory]
    [InlineData("SHIELD 100, hit 100", "1000/1000")]
    [InlineData("SHIELD 100, hit 101", "999/1000")]
    [InlineData("SHIELD 100, hit 60", "1000/1000 shield 40 SHIELD:2")]
    [InlineData("SHIELD 300, end, SHIELD 200", "1000/1000 shield 600 SHIELD:1")]
    [InlineData("SHIELD 300, SHIELD 200, SHIELD 300", "1000/1000 shield 600 SHIELD:2")]
    [InlineData("SHIELD 300, end, SHIELD 400", "1000/1000 shield 400 SHIELD:2")]
    [InlineData("SHIELD 100, REMOVE_BUFF 6 0 0 0 0", "1000/1000")]
    [InlineData("SHIELD 100, end, end", "1000/1000")]
    [InlineData("DECREASE_STAT_1 0 0 60, heal 5, DECREASE_STAT_1 0 0 70", "300/300 DECREASE_STAT_1:2")]
    [InlineData("DECREASE_STAT_1 0 0 150", "1/1 DECREASE_STAT_1:2")]
    [InlineData("DECREASE_STAT_1 0 0 60, end, end", "400/1000")]
    [InlineData("INCREASE_STAT_1 0 0 50, heal 900", "1500/1500 INCREASE_STAT_1:2")]
    [InlineData("DOT_FIRE 300, SHIELD 100, end, end", "500/1000")]
    [InlineData("SHIELD 100, DOT_FIRE 150, DOT_POISON 10, end", "940/1000 DOT_FIRE:1 DOT_POISON:1")]
    [InlineData("DOT_POISON 300, DOT_HEAL 200, end", "900/1000 DOT_POISON:1 DOT_HEAL:1")]
    [InlineData("DOT_POISON 300, DOT_HEAL 200, BLOCK_HEAL 1, end", "700/1000 DOT_POISON:1 DOT_HEAL:1 BLOCK_HEAL:1")]
    [InlineData("DECREASE_STAT_2 1, DOT_BLEED 1, REMOVE_BUFF 4 103 0 0 0", "1000/1000 DOT_BLEED:2")]
    [InlineData("DECREASE_STAT_2 1, DOT_BLEED 1, REMOVE_BUFF 4 103 0 0 1", "1000/1000")]
    [InlineData("DOT_FIRE 5, BLOCK_RESURRECTION 1, hit 2000, heal 5", "0/1000 BLOCK_RESURRECTION:2")]
    [InlineData("BLOCK_RESURRECTION 1, hit 2000, end, end", "0/1000")]
    [InlineData("hit 2000, force 5", "5/1000")]
    [InlineData("hit 500, SHIELD 100, DOT_FIRE 5, next", "500/1000")]
    public void Stands(string happens, string state)
    {
        // The position of a kind in this array, plus 1, is the ID of its row: SetTables numbers
        // buffs from 1 in the order given. Sorting or filtering one side alone would give the
        // script the wrong buffs.
        var kinds = Enum.GetValues<SKILL_BUFF_TYPE>();
        // Every row lasts 2 turns and has a stack of 2. So a second, weaker SHIELD doubles the
        // standing 300 to 600 and leaves its turns alone, a third adds nothing, and a stronger one
        // of 400 takes its place with fresh turns.
        Ring.SetTables([new Hero(new Skill(SKILL_TYPE.BUFF, SKILL_TARGET_TYPE.SELF) { Buffs = [.. kinds.Select(kind => new Buff(kind, 2) { Stack = 2 })] })]);
        var lineUp = LineUp.OfDeck([Ring.Card(1)], DECK_INDEX.E_NORMAL_1, true);
        var deck = SimulationDeck.Bring(null, lineUp, eGameMode.Stage);
        var card = deck.GetSimulationCard(1)!;

        foreach (var what in happens.Split(", "))
        {
            var words = what.Split(' ');
            // The five zeros let a word without numbers, or with few, still fill all the values of
            // a buff: "SHIELD 100" gives 100, 0, 0, 0, 0, 0.
            int[] values = [.. words.Skip(1).Select(int.Parse), 0, 0, 0, 0, 0];
            switch (words[0])
            {
                case "hit": card.SetDamage(values[0]); break;
                case "heal": card.SetHeal(values[0]); break;
                case "force": card.SetHeal(values[0], true); break;
                case "end": card.TurnEnd(); break;
                // The result is dropped and the old card is looked at again, so the next round has
                // to clear shield and buffs on this very object and keep its lost HP.
                case "next": SimulationDeck.Bring(deck, lineUp, eGameMode.Stage); break;
                case var kind:
                    card.AddBuffSkill(new BuffRecord(SkillBuffTBL.GetData(Array.IndexOf(kinds, Enum.Parse<SKILL_BUFF_TYPE>(kind)) + 1)!, false, values));
                    break;
            }
        }
        Assert.Equal(state, string.Join(" ", [
            $"{card.CUR_HP}/{card.MAX_HP}", .. card.CUR_SHIELD > 0 ? [$"shield {card.CUR_SHIELD}"] : Array.Empty<string>(),
            .. card.m_BuffList.ToArray().Select(buff => $"{buff.m_Type}:{buff.m_Turn}"),
        ]));
    }

    /// <summary>Standard section 300: the simulation puts the rest in front, the bar on screen has equal parts.</summary>
    [Theory]
    [InlineData(0, 3, 100, "3 334")]
    [InlineData(70, 3, 30, "2 262")]
    [InlineData(170, 2, 230, "2 162")]
    [InlineData(750, 0, 250, "0 250")]
    public void BossesHaveSections(int damage, int remaining, int current, string bar)
    {
        Ring.SetTables([]);
        var sections = new BossSections(1000, eGameMode.Stage);
        // 1000 HP are sections of 100, 300, 300 and 300. Damage of 170 uses up the 100 and takes
        // 70 from the next, which leaves 230 and two more behind it. The bar fits parts of 334
        // instead: 830 HP less two parts shows 162.
        if (damage > 0) sections.Lose(damage);
        var (left, shown, _, _) = new BossBar(1000, eGameMode.Stage).At(1000 - damage);
        Assert.Equal((remaining, current, bar), (sections.Remaining, sections.CurHP, $"{left} {shown}"));
    }

    /// <summary>Levels of 500, 1000 and 7500 HP.</summary>
    [Theory]
    [InlineData(0, 1, 500)]
    [InlineData(499, 1, 1)]
    [InlineData(500, 2, 1000)]
    [InlineData(1600, 3, 7400)]
    [InlineData(9500, 3, 0)]
    public void TheTrainingBossHasLevels(int damage, int level, int current)
    {
        Ring.SetTables([]);
        var sections = new BossSections(10000, eGameMode.TrainingCenter);
        // Ring's training table holds running totals of 500, 1500 and 9000. Damage of 1600 is 100
        // into the third level, so 7400 of 7500 remain; exactly 500 already opens the second, and
        // beyond 9000 the last stays at 0.
        sections.Lose(damage);
        var bar = new BossBar(10000, eGameMode.TrainingCenter).At(10000 - damage);
        Assert.Equal((level, current, current), (bar.Level, bar.Current, sections.CurHP));
    }
}
