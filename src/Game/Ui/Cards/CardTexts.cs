/*
 * Gives names to the numeric ids of the texts that the card screens show. An id means nothing by
 * itself: callers such as SellCardGroup.Refuses and TeamChoice.TakeOut hand it to Say and put the
 * result in a popup. The class is partial, so a name must be unique across its parts, but values
 * need not be: LevelSync and Seats are both 193003, and changing that text changes it for both
 * names.
 */
namespace Nivra.Game;

public static partial class Texts
{
    // Cards
    public const int All = 193001, Aides = 193002, LevelSync = 193003, ExchangePieces = 193004, Power = 193005;
    /// <summary>
    /// Ids can't be reached by counting: Attack to Health run from 109121 to 109123, but Speed is
    /// 109128.
    /// </summary>
    public const int NotMetYet = 113389, Attack = 109121, Defence = 109122, Health = 109123, Speed = 109128;
    public const int Skill = 193011, SkillOpensAt = 113453, Stats = 193012;

    // Picking cards
    public const int ArenaTeamMark = 902520, TeamNeedsSomebody = 902421;
    /// <summary>
    /// SellCardGroup.Refuses tests these in this order and tells only the first that applies, so a
    /// locked card in a team gives 902190. It uses 0 for "no reason", so none of these may become
    /// 0.
    /// </summary>
    public const int CardIsLocked = 902190, CardIsInTeam = 902191, CardIsProfile = 902408;

    // What grows
    public const int LevelUp = 193006, Affection = 193007, AffectionGained = 111057, GrewFonder = 111037, NewStory = 111038;
    public const int LevelReset = 193008, ResetsLevel = 111071, AllComesBack = 111072, SeatsSink = 111073,
        FreeWithPass = 113365, FreeByPass = 113366;
    public const int Ratings = 193009, Rate = 193010, OwnRating = 191431, TouchTheStars = 193047;

    // A heroine's screen
    public const int Grow = 193013, Equipment = 193014, Rating = 193015, Reset = 193016, RaiseLevel = 193017, AddStar = 193018,
        StarAdded = 193030, Activate = 193019;
    public const int TopLevel = 113403, StarLiftsIt = 197056, HasAllStars = 197057;
    public const int MostLevel = 193020, InSeat = 193021, LeaveSeat = 111063, SeatLevelBack = 111064, SeatRests = 111065;
    public const int SkillLearned = 113381, SkillStronger = 113382, ShopForRubies = 100011;
    public const int ElementNeedsStars = 902152, ChangeElement = 902153;
    public const int AutoEquip = 193022, TakeOff = 193023, NothingBetter = 193044;
    public const int Gifts = 193024, Date = 193025, Costumes = 193026, Stories = 193027, NoGifts = 193028, Give = 193029;
    public const int DatesToday = 111033, WatchAdvert = 221014, AffectionHelps = 113304, ChooseAPresent = 192065,
        ClosestAlready = 113315, WornNow = 193046, Change = 111050, GetCostume = 100038, ForAll = 197055;

    // Aides
    public const int Aide = 191432, BondTitle = 111045, BondHelps = 111046, BondShines = 113407, BondWaits = 113408;

    // What is worn
    public const int Wear = 111051, Worn = 111048, NothingWorn = 113232, NoAide = 111054, TravelsAlone = 111049;
    public const int TakeOffOne = 193031, NothingFits = 193032, NobodyFree = 193033, NoFreeAide = 193045;

    // The bag
    public const int Things = 193034, EmptyBag = 193035, OpenAll = 113220, Combine = 113004, UseItem = 113005, Forge = 113227,
        ForgeAll = 113223;
    /// <summary>
    /// ChooseThings has the highest of the 193xxx ids in this list, though names with lower ones
    /// follow below.
    /// </summary>
    public const int CombineTitle = 113222, NothingToCombine = 113221, ChooseThings = 193048, ChooseGrade = 191430;

    // Stories
    public const int HerStories = 111036, StoryPictures = 193037, OpensByAffection = 111035, OpensByStars = 113305,
        OpensAfterEarlier = 113306;
    public const int OpensAfterStage = 113059, EventStage = 100063, StrengthLabLevel = 113097, ResourceLabLevel = 113098;

    // Seats
    public const int Seats = 193003, AboutSeats = 113358, MoreSeats = 111060, OneMoreShines = 111061, HowToOpen = 111062;
    public const int RestingSeat = 111066, ReadyAgainIn = 111067, WakeForRubies = 111068;
    /// <summary>
    /// WhoHasSparePieces is 192193, outside the 193xxx run of its neighbours.
    /// </summary>
    public const int WhoSits = 193038, OnlyBeginnersSit = 193039, TakeSeat = 193040, Open = 193041, NoSparePieces = 193042,
        ExchangeNow = 193043, WhoHasSparePieces = 192193;
}
