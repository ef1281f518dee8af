namespace Nivra.Game;

public static partial class Texts
{
    // Coming back
    /// <summary>Names of the boards; this is the first.</summary>
    public const int AttendanceTabs = 113256;
    public const int Day = 113205, OpenBox = 113262, BoxForAdvert = 113279;
}
