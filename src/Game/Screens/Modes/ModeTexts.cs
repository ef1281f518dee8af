namespace Nivra.Game;

public static partial class Texts
{
    // The map
    public const int StageName = 112002, EventStageName = 100063, Chapter = 112003;
    public const int Hard = 113477, DifficultyNormal = 113478, DifficultyHard = 113479, NothingBeyond = 113383;

    /// <summary>Names of the places; the first theme's follows it.</summary>
    public const int PlaceBefore = 192000;
    public const int SetOut = 192010, NewRoad = 192011, TheRoadEnds = 192012, FirstRewards = 192013, IdleHere = 192014, Finds = 192015;

    // Before a battle
    public const int TeamNumber = 112009, EmptyTeam = 113404, EmptyTeams = 113301;
    public const int AutoTeam = 192020, NobodyFits = 192021, ClearAtOnce = 192022, TeamBuffs = 192023, AboutTeamBuffs = 192024;
}
