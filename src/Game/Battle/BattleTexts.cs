/*
 * Holds text ids, which callers pass to Say or StringTBL.GetData to get the words. The class is
 * partial, so a name may occur only once across all its parts. Some texts carry a placeholder:
 * BattleSceneUI splits Turn at {0} and writes the number between the pieces, and without the
 * placeholder the whole text would stand on both sides of it.
 */
namespace Nivra.Game;

public static partial class Texts
{
    // On the field
    public const int Miss = 197001, Ready = 197002, Fight = 197003,
        Round = 197004, TurnsOver = 197005, NoBattle = 197006, Turn = 112053;
    /// <summary>
    /// BattleScene.ShowStarRewardPopup passes StarRewardEarned without arguments, as the count goes
    /// to the popup separately.
    /// </summary>
    public const int OpeningKind = 710089, OpeningTitle = 710090, StarRewardEarned = 850022;

    // The guide
    public const int HowBattlesGo = 197030, AboutElements = 197031, AboutGauge = 197032,
        AboutRows = 197033, AboutTeams = 197034, AboutEffects = 197035, AboutStars = 197036, AboutWatching = 197037;

    // The result
    public const int Victory = 197010, Defeat = 197011, Next = 197012,
        NextPlace = 197013, ToMap = 197014, GoBack = 197015, TryAgain = 197016;
    public const int GrowStronger = 197017, WatchStory = 197018, BattleRecord = 197019, NewRecord = 197021;
    public const int Dealt = 197022, Healed = 197023, Taken = 197024, Won = 112028, Lost = 112029;
    public const int RewardTaken = 112020, FirstRewardTaken = 112021, BestLevelPays = 113077, GoodMatch = 113127;
    public const int DamageScore = 191250, ArenaScore = 191251;
    public const int Rank = 100020, SameRank = 113236, TrainingLevel = 113032, StrategyLevel = 113430;

    // What the result says after a defeat
    public const int RaiseLowest = 197040, TakeAlong = 197041, ChangePlaces = 197042, SoClose = 197043, ChestGathers = 197044,
        FillTeam = 197045, OtherTeam = 197046, WearBest = 197047, NewStar = 197048, WakeHer = 197049, EmptyChest = 197050,
        WriteLetters = 197051, RaiseAndTake = 197052, JourneyFirst = 197053, FillLaterTeam = 197054, OpenThings = 197058;
}
