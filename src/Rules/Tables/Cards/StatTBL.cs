namespace Nivra.Rules;

/// <summary>What a card gains with each level.</summary>
public sealed class StatTBL() : AbstactReferenceContainer<StatTBL, StatReferenceData>(row => new(row));

public sealed class StatReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);

    /// <summary>By <see cref="STAT_TYPE"/>. Critical damage and speed don't grow.</summary>
    public readonly float[] Stat =
        [0, row.Float(2), row.Float(3), row.Float(4), row.Float(5), 0, 0, row.Float(6), row.Float(7)];
}
