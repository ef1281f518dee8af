namespace Nivra.Game;

public static partial class Texts
{
    // The map
    public const int StageName = 112002, Chapter = 112003, Hard = 113477, DifficultyNormal = 113478, DifficultyHard = 113479;
    public const int NothingBeyond = 113383;

    /// <summary>Names of the places; the first theme's follows it.</summary>
    public const int PlaceBefore = 192000;
    public const int SetOut = 192010, NewRoad = 192011, TheRoadEnds = 192012;
}
