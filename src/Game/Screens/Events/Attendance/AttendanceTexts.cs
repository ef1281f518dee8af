namespace Nivra.Game;

public static partial class Texts
{
    // Coming back
    /// <summary>Names of the boards; this is the first.</summary>
    public const int AttendanceTabs = 113256;
    public const int Day = 113205, ClaimGift = 113262, BoxForAdvert = 113279, MysteryBox = 113261;

    // Passes
    public const int LevelPass = 113258, AboutLevelPass = 113266, YourLevel = 113267, LevelPassRules = 113269;
    public const int StagePass = 521004, AboutStagePass = 113434, YourStage = 113272, StagePassRules = 113273;
}
