/*
 * Numbers under which the string table holds the sentences for title, accounts, options, terms and
 * store. Code passes one to StringTBL.GetData, as Boot does, once World.Table is set and StringTBL
 * loaded; World.Language is set before the lookup. Being constants, they are compiled into the
 * code that uses them, so a changed number needs its users rebuilt.
 */
namespace Nivra.Game;

public static partial class Texts
{
    // The title
    public const int TouchToStart = 100057, AsGuest = 191001, AsAccount = 191002, Motto = 191003;
    public const int GuestQuestion = 113338, NameRefused = 113401, NoAnswer = 105, NewVersion = 116;
    public const int GettingReady = 101, Downloading = 102, LookingForData = 103, DownloadQuestion = 104, DataNotSaved = 191570;
    public const int Maintenance = 113342, BackAfterABreak = 113402, ChestFullTitle = 113445, ChestFullNote = 113446;

    // Pages outside the game
    public const int NoSuchPage = 191571, CustomerService = 191572, Privacy = 191573;

    // Accounts
    public const int LoggedOut = 191010, Withdrawn = 191011, Linked = 191012, AlreadyLinked = 191013;
    /// <summary>
    /// Boot.GiveWay looks up AlreadyRunning without calling Start, so it loads the table itself and
    /// takes the language from the settings file.
    /// </summary>
    public const int AccountsRestored = 191100, AccountsLost = 191101, AccountsOutOfReach = 191102, AlreadyRunning = 191103;
    /// <summary>
    /// Boot.Excuse sends this sentence to the console and to a message box of the system, so it has
    /// to read well as plain text.
    /// </summary>
    public const int NoWindow = 191105;

    // Options
    public const int Options = 191020, General = 191021, BattleAndNews = 191022,
        Music = 191023, Effects = 191024, Voices = 191025;
    public const int Quality = 191026, Normal = 191027, Light = 191028, Frames = 191029, Player = 191030, Language = 191031;
    public const int LanguageQuestion = 191032, Notices = 191033, Coupon = 191034, Terms = 191035,
        LogOut = 191036, LogOutQuestion = 910164;
    public const int DeleteAccount = 191037, DeleteQuestion = 191038, Save = 191039,
        LinkAccount = 113172, AccountLinked = 113341, VersionIs = 113392;
    public const int SkillScenes = 191040, AttackTrails = 191041, RewardPush = 191042,
        NewsPush = 191043, OfferPush = 191044, NightPush = 191045;

    // Terms
    public const int BeforeWeBegin = 191050, TermsText = 191051, AgreeNews = 191053, AgreeOffers = 191054, Begin = 191055;
    /// <summary>
    /// These go on from Privacy, 191573, and not from Begin, 191055: the groups follow use, not
    /// number, so compare a new number with all of them.
    /// </summary>
    public const int AgreeTerms = 191574, AgreePrivacy = 191575;

    // Store and adverts
    public const int PlayStore = 191060, NoMoneyMoves = 191061, Pay = 191062, PurchaseFailed = 191063, GoodsInTheMail = 113195;
    public const int AdvertLine = 191064, AdvertLeft = 191065, AdvertOver = 191066, AdvertNotReady = 710039,
        AdvertCutShort = 191067;

    // For developers
    public const int NoSuchStory = 191070;
}
