namespace Nivra.Rules;

/// <summary>Always as the player sees it. None: no round could be fought.</summary>
public enum eBattleResult { None, Win, Lose }

public enum eBattleStatsRecordType { Deal, Heal, Damage, Max }

/// <summary>One round: who met whom, what happened, and how it left them.</summary>
public sealed class BattleRoundRecord(LineUp mine, LineUp opponent)
{
    public byte btRound;

    /// <summary>The turns ran out.</summary>
    public bool bTurnOver;
    public eBattleResult roundResult = eBattleResult.Lose;

    /// <summary>Two rounds in a row with the same line-up: that side fights on as the first round left it.</summary>
    public LineUp MyLineUp => mine;
    public LineUp OpponentLineUp => opponent;

    public List<BattleRecord> battleRecordList = [];
    public List<BattleStatsRecord> battleStatsRecordList = [];

    /// <summary>By slot, from 0; empty slots have 0.</summary>
    public readonly int[] m_MyDeckHPs = new int[6], m_OpponentHPs = new int[6],
        m_MyDeckShields = new int[6], m_OpponentShields = new int[6];
}

/// <summary>What one card did and suffered in a round.</summary>
public sealed class BattleStatsRecord(SimulationCard card)
{
    readonly int[] values = new int[(int)eBattleStatsRecordType.Max];

    public int Identifier => card.Identifier;
    public bool m_bMyPlayer => card.bMyDeck;

    /// <summary>Slot, from 1.</summary>
    public int m_Index => card.SLOT_INDEX + 1;

    public CardData CardData => card.CARD_DATA;

    /// <summary>HP missing at the end of the round.</summary>
    public int m_TotalDamage { get; } = card.MAX_HP - card.CUR_HP;

    public int GetValue(eBattleStatsRecordType kind) => values[(int)kind];
    public void AddValue(eBattleStatsRecordType kind, int value) => values[(int)kind] += value;
}
