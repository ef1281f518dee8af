/*
 * Numbers of the texts for the map, the preparation of a battle and the modes, added to the same
 * partial class Texts that the minigames extend. Screens hand them to Say or to building blocks
 * such as Tabs and Button. The numbers follow no common order, so none can be worked out from its
 * neighbour unless a comment says so.
 */
namespace Nivra.Game;

public static partial class Texts
{
    // The map
    public const int StageName = 112002, StageTitle = 112004, EventStageName = 100063, Chapter = 112003;
    public const int Hard = 113477, DifficultyNormal = 113478, DifficultyHard = 113479, NothingBeyond = 113383;
    public const int NoHardTicket = 191500;

    /// <summary>Names of the places; the first theme's follows it.</summary>
    public const int PlaceBefore = 192000;
    /// <summary>
    /// Theme names count up from PlaceBefore, so 192001 to 192009 leave room for nine; a tenth
    /// would land on SetOut.
    /// </summary>
    public const int SetOut = 192010, NewRoad = 192011, TheRoadEnds = 192012,
        FirstRewards = 192013, IdleHere = 192014, Finds = 192015;

    // Before a battle
    public const int TeamNumber = 112009, EmptyTeam = 113404, EmptyTeams = 113301;
    public const int AutoTeam = 192020, NobodyFits = 192021, ClearAtOnce = 192022, TeamBuffs = 192023, AboutTeamBuffs = 192024;
    public const int Alike = 191503, DarkOnes = 191504, FrontRow = 192025, BackRow = 192026, OtherSide = 192027,
        TeamIsFull = 192028, OnlyOfElement = 192029, ElementBefore = 109110;

    // The modes
    public const int Tower = 113014, Training = 110010, Arena = 110012, TeamArena = 110014, Strategy = 110015, Hunt = 110029;
    public const int HallOfFame = 110007, Album = 110008, Dungeons = 192030,
        MiniGames = 192031, Lab = 192032, Backgrounds = 192033, Look = 192034;
    public const int ForSeeds = 192050, ForAides = 192051, ForStardust = 192052, ForDailyReward = 192053,
        ForRank = 192054, ForMarks = 192055, ForCostumes = 192056, ForBreak = 192057;
    /// <summary>
    /// Level is said with a number, as in Say(Texts.Level, day.Level), so its text needs a place
    /// for one.
    /// </summary>
    public const int Floor = 100017, Level = 100003, HuntLevel = 100064,
        ClosedToday = 113432, TopOfTower = 192035, FallsBackTo = 192036;
    public const int TimeLeft = 100013, PlaysLeft = 100002, ClearNow = 192037,
        ClearTheLevelBefore = 192038, ClearTheOneBefore = 113254;
    public const int WinTheStageBefore = 192062, HuntIsWon = 192063;
    public const int BestResult = 192039, BestLevel = 192040, YourRank = 192041, RewardsOfLevel = 113109;
    public const int Growth = 192043, Seeds = 192044, DailyReward = 192045, Take = 100021, WinALevelFirst = 113302;
    public const int RewardGuide = 100023, LevelReached = 113253, QuickTraining = 191501, NextFloorFrom = 192058,
        DamageOver = 192059;
    /// <summary>
    /// ModeLocked goes to ContentsLock.Explain together with the stage that opens a sketchbook.
    /// </summary>
    public const int TowerClimbed = 191502, ModeLocked = 113250, ClearOption = 113033;

    // On which three days something is open
    public const int TowerOnMonday = 113020, TowerOnTuesday = 113021, TowerOnWednesday = 113022;
    public const int OtherDays = 113034, MonWedSat = 113035, MonThuSat = 113036, WedFriSun = 113037, TueThuSun = 113038;
}
