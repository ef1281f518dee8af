namespace Nivra.Rules;

/// <summary>A pass lasts a month, and only a few months can be held at a time.</summary>
public static class MonthlyPass
{
    public const int Days = 30;

    public static bool CanRenew(int daysLeft) =>
        daysLeft + Days <= Days * DefaultDataTBL.GetData(DefaultData.monthly_product_count);
}
