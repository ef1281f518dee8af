/*
 * Fights 450 random battles, each twice from the same seed, then plays the records of the second
 * run through a Replay and compares the decks after each round and at the end. The tables made at
 * seeds 1, 16, 31 and so on serve the 15 battles from there, so seed 20 fights with the heroes of
 * seed 16 and can't be run alone. Heroes, plan, late blows and skips draw from one Dice per seed;
 * an added or moved draw changes all that follows it.
 */
using static Nivra.Rules.SKILL_BUFF_TYPE;
using static Nivra.Rules.SKILL_TRIGGER_CONDITION_TYPE;

namespace Nivra.Rules.Tests;

/// <summary>
/// What the player sees is a repetition of the records. Battles with random skills, whatever they do to each other, must end
/// on screen as they were computed.
/// </summary>
public sealed class ReplayTests
{
    /// <summary>
    /// Card IDs run from 1 to this number. MonsterSet counts on from six times the formation's
    /// number, so its highest ID has to fit in here too.
    /// </summary>
    const int Heroes = 40;

    [Fact]
    public void BattlesEndOnScreenAsTheyWereComputed()
    {
        for (var seed = 1; seed <= 450; seed++)
        {
            var dice = new Dice((ulong)seed);
            if (seed % 15 == 1)
                Ring.SetTables([.. Enumerable.Range(0, Heroes).Select(_ => RandomHero(dice))], 25, Enum.GetValues<CARD_FORMATION_TYPE>().Where(type => type > 0).Select(MonsterSet));

            // The remainder gives the modes 0 to 8 in turn, 50 battles each. Any 15 battles on the
            // same tables meet all nine.
            var plan = RandomPlan((eGameMode)(seed % 9), dice);
            var battle = BattleSimulator.I;
            battle.Start(plan, new Dice((ulong)seed));
            var told = Told(battle);
            // Both runs get new dice of the same seed, as the other dice have already been used
            // for the plan. The same text twice shows that the shared simulator carries nothing
            // over from the battle before.
            battle.Start(plan, new Dice((ulong)seed));
            Assert.Equal(told, Told(battle));

            var replay = new Replay(battle.RoundRecordList, plan.Mode);
            while (replay.NextRound != null)
            {
                replay.StartNextRound();
                // The watchers come after StartNextRound, so that they sit on the cards of this
                // round, and before the first record, so that they miss nothing.
                List<Spectator> spectators = [.. Cards(replay.MyDeck).Concat(Cards(replay.OpponentDeck)).Select(card => new Spectator(card))];
                // Half of the rounds are never cut short; the others are after 0 to 99 actions.
                // Take comes before the count in the loop's condition, so the action at the limit
                // is taken but not applied, and Skip has to make up for it.
                var untilSkip = dice.Below(2) == 0 ? int.MaxValue : dice.Below(100);
                BattleRecord[] late = [];
                while (replay.Take() is { Count: > 0 } action && untilSkip-- > 0)
                {
                    // Some blows land only after the next one has begun, or has landed.
                    BattleRecord[] now = [.. action];
                    // With nothing held back, one action in four is kept and nothing is applied
                    // for it. The next action then goes first and the kept one after it: A, B, C
                    // may land as B, A, C.
                    if (late.Length == 0 && dice.Below(4) == 0) (now, late) = (late, now);
                    else if (late.Length > 0) (now, late) = ([.. now, .. late], []);
                    foreach (var record in now) replay.Apply(record);
                }
                // This also runs when all actions were taken, since the last of them may still be
                // held back in late.
                replay.Skip();

                Assert.All(spectators, spectator => Assert.Equal(spectator.Card.IS_LIVE, !spectator.SeesDead));
                var round = replay.Round;
                // What all cards dealt must be what all cards took, or the statistics count some
                // blow on one side only.
                Assert.Equal(Sum(round, eBattleStatsRecordType.Deal), Sum(round, eBattleStatsRecordType.Damage));
                Assert.Equal(Fill(round.m_MyDeckHPs, round.m_MyDeckShields), State(replay.MyDeck));
                Assert.Equal(Fill(round.m_OpponentHPs, round.m_OpponentShields), State(replay.OpponentDeck));
            }
            // HP and shields were compared round by round; this adds maximum HP, gauge and the
            // turns of the buffs, once the last round is over.
            Assert.Equal(Details(battle.MyDeckData!), Details(replay.MyDeck));
            Assert.Equal(Details(battle.OpponentDeckData!), Details(replay.OpponentDeck));
        }
    }

    /// <summary>Sees a card fall and rise, never its HP.</summary>
    sealed class Spectator : ICardWatcher
    {
        public readonly SimulationCard Card;
        public bool SeesDead;

        /// <summary>
        /// It starts from the card's real state, as a card that already lies dead when the round
        /// begins gets no call of Died.
        /// </summary>
        public Spectator(SimulationCard card)
        {
            (Card, SeesDead) = (card, !card.IS_LIVE);
            card.Watcher = this;
        }

        /// <summary>
        /// Any heal counts as standing up, so a Healed call for a card that stays dead fails the
        /// test. A skip passes over the single events, so there the card itself is asked.
        /// </summary>
        public void Died() => SeesDead = true;
        public void Healed(int amount) => SeesDead = false;
        public void Skipped() => SeesDead = !Card.IS_LIVE;
    }

    static IEnumerable<SimulationCard> Cards(SimulationDeck deck) =>
        Enumerable.Range(1, 6).Select(deck.GetSimulationCard).OfType<SimulationCard>();

    static string Told(BattleSimulator battle) =>
        string.Join("\n", battle.RoundRecordList.SelectMany(round => round.battleRecordList).Where(record => record.m_TargetIdentifier > 0).Select(Ring.Tell));

    static int Sum(BattleRoundRecord round, eBattleStatsRecordType kind) => round.battleStatsRecordList.Sum(stats => stats.GetValue(kind));

    /// <summary>
    /// Pairs print as "(HP, shield)" here and in State, which writes (0, 0) for an empty slot; the
    /// records need zeros there too.
    /// </summary>
    static string Fill(int[] hps, int[] shields) => string.Join(" ", hps.Zip(shields));

    static string State(SimulationDeck deck) => string.Join(" ", Enumerable.Range(1, 6)
        .Select(slot => deck.GetSimulationCard(slot)).Select(card => (card?.CUR_HP ?? 0, card?.CUR_SHIELD ?? 0)));

    static string Details(SimulationDeck deck) => string.Join(" ", Enumerable.Range(1, 6).Select(deck.GetSimulationCard)
        .Select(card => card == null ? "" : $"{card.MAX_HP}:{card.CUR_GAUGE}:{string.Join(",", card.m_BuffList.ToArray().Select(buff => (buff.Row.m_ID, buff.m_Turn)))}"));

    static BattlePlan RandomPlan(eGameMode mode, Dice dice)
    {
        var series = mode is eGameMode.Subjugation or eGameMode.Tower;
        var team = mode == eGameMode.Pvp;
        var plan = new BattlePlan(mode) { NewDecksEachRound = series || team, MustWinAll = series };
        // Strategy gets three decks a side as well, but without NewDecksEachRound: they are
        // reserves there, not one for each round.
        for (var i = 0; i < (plan.NewDecksEachRound || mode == eGameMode.Strategy ? 3 : 1); i++)
        {
            plan.MyDecks.Add(LineUp.OfDeck(RandomCards(dice), DECK_INDEX.E_NORMAL_1, true));
            plan.OpponentDecks.Add(team
                ? LineUp.OfDeck(RandomCards(dice), DECK_INDEX.E_NORMAL_1, false)
                : LineUp.OfMonsters(mode, MonsterSetTBL.GetData(mode == eGameMode.TrainingCenter ? (int)CARD_FORMATION_TYPE.Boss : dice.Below(4) + 1)!));
        }
        return plan;
    }

    static List<CardData> RandomCards(Dice dice) => [.. Enumerable.Range(0, 1 + dice.Below(6)).Select(_ => Ring.Card(dice.Below(Heroes) + 1))];

    static string MonsterSet(CARD_FORMATION_TYPE formation)
    {
        var id = (int)formation;
        // A set fills its first places and leaves the rest 0. Formation 2 begins with card 13 and
        // formation 3 with card 19, so no two sets share a hero.
        var count = formation switch { CARD_FORMATION_TYPE.Default_6p => 6, CARD_FORMATION_TYPE.Default_3p => 3, _ => 1 };
        return $"{id},,{id},{string.Join(",", Enumerable.Range(1, 6).Select(i => i <= count ? $"{id * 6 + i},2,1" : "0,0,0"))},{600 / count},100,100,0,0,music";
    }

    static Hero RandomHero(Dice dice) => new([.. Enumerable.Range(0, 4).Select(_ => RandomSkill(dice))])
    {
        Atk = 50 + dice.Below(200), Def = dice.Below(400), Hp = 500 + dice.Below(1000), Spd = dice.Below(5),
        Cri = dice.Below(60), Dodge = dice.Below(60), Element = (PROPERTY)dice.Below(6),
    };

    static Skill RandomSkill(Dice dice)
    {
        var when = Any<SKILL_TRIGGER_CONDITION_TYPE>(dice);
        // Half of the skills that wait for a death become a heal on the card itself, with two
        // uses, so revivals aren't left to rare luck.
        if (when == WHEN_DIE && dice.Below(2) == 0) return new Skill(SKILL_TYPE.HEAL, SKILL_TARGET_TYPE.SELF, when, 1) { Values = [0, 40], Uses = 2 };
        var at = when switch { GAUGE => 10 + dice.Below(30), TURN => 1 + dice.Below(4), WHEN_DIE => 1 + dice.Below(2), _ => 20 + dice.Below(60) };
        return new Skill(Any<SKILL_TYPE>(dice), Any<SKILL_TARGET_TYPE>(dice), when, at)
        {
            Count = 1 + dice.Below(6),
            Values = [.. Enumerable.Range(0, 5).Select(_ => dice.Below(3) == 0 ? 0f : 10 + dice.Below(150))],
            Buffs = [.. Enumerable.Range(0, dice.Below(3)).Select(_ => RandomBuff(dice))],
            Mark = Any<SKILL_BUFF_TYPE>(dice),
            Ignore = Any<SKILL_STATS_IGNORE_TYPE>(dice),
            Element = Any<PROPERTY>(dice),
            Uses = dice.Below(4),
        };
    }

    static Buff RandomBuff(Dice dice)
    {
        var type = Any<SKILL_BUFF_TYPE>(dice);
        // These two kinds read their first four values as numbers of buff kinds. Any other number
        // up to 69 would often name no buff at all.
        float[] values = type is REMOVE_BUFF or BLOCK_DEBUFF
            ? [.. Enumerable.Range(0, 4).Select(_ => (float)Any<SKILL_BUFF_TYPE>(dice)), dice.Below(3)]
            : [.. Enumerable.Range(0, 5).Select(_ => (float)dice.Below(70))];
        return new Buff(type, 1 + dice.Below(4), values) { Stack = dice.Below(4), Stays = dice.Below(4) == 0 };
    }

    static T Any<T>(Dice dice) where T : struct, Enum
    {
        // It picks by place and not by number, because the numbers of an enum may have gaps.
        var values = Enum.GetValues<T>();
        return values[dice.Below(values.Length)];
    }
}
