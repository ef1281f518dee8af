namespace Nivra.Rules;

/// <summary>
/// Computes a whole battle before anything of it is shown, and leaves the records from which <see cref="Replay"/> shows it.
/// </summary>
public sealed partial class BattleSimulator : Singleton<BattleSimulator>
{
    readonly List<BattleRoundRecord> rounds = [];

    IDice dice = null!;
    eGameMode mode;
    BattleRoundRecord round = null!;

    /// <summary>Both sides as the last round has left them; nothing when no round was fought.</summary>
    public SimulationDeck? MyDeckData { get; private set; }
    public SimulationDeck? OpponentDeckData { get; private set; }

    /// <summary>Empty when a side had no deck to bring.</summary>
    public IReadOnlyList<BattleRoundRecord> RoundRecordList => rounds;

    public eBattleResult BATTLE_RESULT { get; private set; }

    public override void Init()
    {
        rounds.Clear();
        (MyDeckData, OpponentDeckData, BATTLE_RESULT) = (null, null, eBattleResult.None);
    }

    /// <summary>Fights the battle that the player has prepared.</summary>
    public void Start(eGameMode mode) => Start(BattlePlan.Of(mode), new Dice((ulong)World.Random.NextInt64()));

    public void Start(BattlePlan plan, IDice dice)
    {
        Init();
        ReadConstants();
        (this.dice, mode, depth) = (dice, plan.Mode, 0);

        int mine = 0, theirs = 0, won = 0, lost = 0;
        while (mine < plan.MyDecks.Count && theirs < plan.OpponentDecks.Count)
        {
            MyDeckData = SimulationDeck.Bring(MyDeckData, plan.MyDecks[mine], mode);
            OpponentDeckData = SimulationDeck.Bring(OpponentDeckData, plan.OpponentDecks[theirs], mode);
            round = new BattleRoundRecord(MyDeckData.LineUp, OpponentDeckData.LineUp) { btRound = (byte)rounds.Count };
            BATTLE_RESULT = round.roundResult = SImulation_Battle();
            Collect();

            var win = BATTLE_RESULT == eBattleResult.Win;
            if (win) won++;
            else lost++;
            if (plan.MustWinAll && !win) return;
            if (win || plan.NewDecksEachRound) theirs++;
            if (!win || plan.NewDecksEachRound) mine++;
        }
        if (plan.NewDecksEachRound && rounds.Count > 0) BATTLE_RESULT = won > lost ? eBattleResult.Win : eBattleResult.Lose;
    }

    /// <summary>How the records name a card: 10000 and its slot from 0, or 20000 for the opponent's.</summary>
    public static int GetIdentifier(bool bMyDeck, int slot) => (bMyDeck ? 10000 : 20000) + slot;

    /// <summary>The slot from 1; 0 for a record without that card.</summary>
    public static int ConvertIdentifierToIndex(int identifier) => identifier switch
    {
        >= 9999 and < 19999 => identifier - 9999,
        >= 19999 and < 29999 => identifier - 19999,
        _ => identifier + 1,
    };

    void Collect()
    {
        Leave(MyDeckData!, round.m_MyDeckHPs, round.m_MyDeckShields);
        Leave(OpponentDeckData!, round.m_OpponentHPs, round.m_OpponentShields);

        foreach (var record in round.battleRecordList)
        {
            if (record.m_TargetDamage > 0)
            {
                StatsOf(record.m_OwnerIdentifier).AddValue(eBattleStatsRecordType.Deal, record.m_TargetDamage);
                StatsOf(record.m_TargetIdentifier).AddValue(eBattleStatsRecordType.Damage, record.m_TargetDamage);
            }
            if (record.m_OwnerHeal + record.m_TargetHeal > 0)
                StatsOf(record.m_OwnerIdentifier).AddValue(eBattleStatsRecordType.Heal, record.m_OwnerHeal + record.m_TargetHeal);
        }
        rounds.Add(round);
    }

    void Leave(SimulationDeck deck, int[] hps, int[] shields)
    {
        foreach (var card in deck.Cards)
            if (card != null)
            {
                (hps[card.SLOT_INDEX], shields[card.SLOT_INDEX]) = (card.CUR_HP, card.CUR_SHIELD);
                round.battleStatsRecordList.Add(new BattleStatsRecord(card));
            }
    }

    BattleStatsRecord StatsOf(int identifier)
    {
        foreach (var stats in round.battleStatsRecordList)
            if (stats.Identifier == identifier) return stats;
        throw new ArgumentException($"No card {identifier} in this round");
    }
}
