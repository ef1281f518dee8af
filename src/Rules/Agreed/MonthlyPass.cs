namespace Nivra.Rules;

/// <summary>A pass lasts a month, and only a few months can be held at a time.</summary>
public static class MonthlyPass
{
    public const int Days = 30;

    public static bool CanRenew(int daysLeft) =>
        daysLeft + Days <= Days * DefaultDataTBL.GetData(DefaultData.monthly_product_count);

    /// <summary>What these passes grant of one kind, all together. Two that grant the same count once.</summary>
    public static int Sum(IEnumerable<int> passes, MonthlyType type) => passes
        .Select(pass => CashShopProductTBL.GetData(CashShopType.Monthly, pass)?.shopTypeVale ?? 0).Distinct()
        .Sum(option => CashShopMonthlyTBL.GetData(option) is { } row && Array.IndexOf(row.type, type) is >= 0 and var place
            ? row.value[place]
            : 0);
}
