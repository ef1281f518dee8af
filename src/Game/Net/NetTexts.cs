namespace Nivra.Game;

public static partial class Texts
{
    public const int PackageArrived = 902158, RankRewardCame = 902165, RankRewardTitle = 191150;
}
