namespace Nivra.Game;

/// <summary>A line of the battle statistics: who fought, what the columns mean, or one card with its side's totals.</summary>
public sealed record BattleStat
{
    /// <summary>Set for a side's first line.</summary>
    public string? Name { get; init; }
    public bool IsMine { get; init; }
    public bool Won { get; init; }
    public int Power { get; init; }

    /// <summary>0 for monsters, who have no portrait either.</summary>
    public int Level { get; init; }
    public int Portrait { get; init; }
    public int FrameID { get; init; }

    /// <summary>Set for the line of a card.</summary>
    public BattleStatsRecord? Card { get; init; }

    /// <summary>What the whole side has dealt, healed and taken.</summary>
    public int[] Totals { get; init; } = [];

    public float Height => Name != null ? 96 : Card != null ? 112 : 36;
}
