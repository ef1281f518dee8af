/*
 * Ids under which StringTBL.GetData finds the texts of messages and titles, so each number has to
 * match its entry there.
 */
namespace Nivra.Game;

public static partial class Texts
{
    public const int PackageArrived = 902158, RankRewardCame = 902165, RankRewardTitle = 191150;
    public const int MaintenanceNow = 117, MaintenanceAhead = 118, MaintenanceBegan = 119, OutOfStep = 122, Suspended = 113438;
    public const int StrategyRewardOfToday = 113079, ThanksForReview = 113451, YesterdaysTalk = 192181;
}
