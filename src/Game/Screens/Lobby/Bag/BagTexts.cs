namespace Nivra.Game;

public static partial class Texts
{
    // The forge
    public const int AboutForging = 113298, HowManyToForge = 191712, WornGearStays = 191716, ForgeThisOne = 192194;

    /// <summary>Of the snacks of aides, each level takes its own.</summary>
    public const int CombinedForGood = 192192;
}
