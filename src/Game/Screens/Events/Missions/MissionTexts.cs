/*
 * Names the ids of mission texts: titles, tabs, buttons and the notes on when points are lost.
 */
namespace Nivra.Game;

public static partial class Texts
{
    // Missions
    public const int DailyMissions = 113063, WeeklyMissions = 113064,
        Achievements = 113065, GuideMissions = 110019, WatchAd = 221014;
    public const int Today = 196201, ThisWeek = 196202, OnTheWay = 196203, GuidePage = 196204, ClaimAll = 113137;
    public const int GoneAtMidnight = 192066, GoneAfterSunday = 192067, DailyGoneAtMidnight = 192068;
}
