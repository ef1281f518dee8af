/*
 * Reads the love levels, each with an icon, a ratio and a value range.
 */
namespace Nivra.Rules;

public sealed class LoveConditionTBL() : AbstactReferenceContainer<LoveConditionTBL, LoveConditionReferenceData>(row => new(row))
{
    /// <summary>
    /// Takes the last id for the highest level, so ids have to be level numbers.
    /// </summary>
    public static int MaxLevel => I.LastId;
}

public sealed class LoveConditionReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly string iconResource = row.Text(2);
    public readonly int conditionRatio = row.Int(3);
    public readonly int minValue = row.Int(4);
    public readonly int maxValue = row.Int(5);
}
