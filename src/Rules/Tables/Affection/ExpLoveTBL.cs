/*
 * Finds a communion level by number or by experience, which needs the rows to stand in rising
 * order of exp.
 */
namespace Nivra.Rules;

/// <summary>The levels of communion.</summary>
public sealed class ExpLoveTBL() : AbstactReferenceContainer<ExpLoveTBL, ExpLoveReferenceData>(row => new(row))
{
    public static int MaxLevel => I.LastId;

    /// <summary>
    /// With exp values 10 and 30, an exp of 10 already gives the second row; 30 or more falls back
    /// to the last.
    /// </summary>
    public static ExpLoveReferenceData? GetLevelByExp(int exp) =>
        I.Found.FirstOrDefault(level => level.exp > exp) ?? GetData(MaxLevel);
}

public sealed class ExpLoveReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int exp = row.Int(1);
    public readonly int lvup_stat_up = row.Int(3);
}
