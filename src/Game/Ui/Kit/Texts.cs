/*
 * Names entries of the text table as constants, so that a screen can write Texts.Ok wherever a
 * Words is expected: the int converts implicitly, and StringTBL.GetData looks the text up at that
 * moment. Some entries are patterns which Say fills with values, as with Owned and an amount.
 */
namespace Nivra.Game;

/// <summary>Numbers of texts in the text table.</summary>
public static partial class Texts
{
    // The bottom menu
    public const int Heroines = 190001, Summon = 190002, Lobby = 190003, Bag = 190004, Adventure = 190005;

    // Modes
    public const int Guide = 190006, OpenedByStage = 100039, NotOpenYet = 113129, SparringPartner = 700010;
    public const int AboutTraining = 113359, AboutDungeons = 113360, AboutLab = 113361,
        AboutArena = 113362, AboutStrategy = 113363, AboutTeamArena = 113364;

    // Messages
    public const int Ok = 106, Cancel = 107, Notice = 108, QuitQuestion = 109, NoConnection = 113, TooFewRubies = 902186;
    /// <summary>
    /// Drew and Raised are given the same three values in the same order: the player's name, the
    /// card's name and the grade. BroadcastingUI picks between them by the type of the record.
    /// </summary>
    public const int Drew = 113418, Raised = 113419, EventOver = 113485, WhereNewsAre = 191859;

    // What the player owns
    public const int Gold = 213001, AboutGold = 213002, Ruby = 213007, AboutRuby = 213008;
    public const int UserExp = 213011, AboutUserExp = 213012;
    public const int MissionPoint = 213015, PieceOf = 213009, AboutPiece = 213010, CostumeOf = 113455;
    public const int Owned = 113002, Amount = 113132;

    public const int NothingToClaim = 192064, OverForToday = 192061;
    public const int Rewards = 100008, Chances = 113008, TouchToClose = 190007, TouchBeside = 190008, TouchToGoOn = 190009,
        DressHer = 190010;

    // Items
    public const int AnyClass = 113296, Part = 113224, FirstPart = 109133, ClassOnly = 113225, LikedBy = 113440;
    public const int View = 113439, Contents = 113367, GoThere = 113068;
}
