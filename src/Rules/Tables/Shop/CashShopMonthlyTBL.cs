/*
 * Reads up to five benefits for each monthly pass, as pairs of a kind and its value.
 */
namespace Nivra.Rules;

/// <summary>What the monthly passes grant.</summary>
public sealed class CashShopMonthlyTBL() : AbstactReferenceContainer<CashShopMonthlyTBL, CashShopMonthlyReferenceData>(
    row => new(row));

public sealed class CashShopMonthlyReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    /// <summary>
    /// type[i] belongs to value[i]: the pairs fill columns 2 to 11, so the third is in 6 and 7.
    /// </summary>
    public readonly MonthlyType[] type = Array.ConvertAll(row.Ints(2, 5, step: 2), benefit => (MonthlyType)benefit);
    public readonly int[] value = row.Ints(3, 5, step: 2);
    public readonly int stringKey = row.Int(12);
}
