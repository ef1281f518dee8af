/*
 * Names the string table ids of the summon screens, which are looked up through StringTBL.GetData
 * or Say, or handed to a widget.
 */
namespace Nivra.Game;

public static partial class Texts
{
    // Banners
    public const int ByChoice = 196101, ForEverybody = 196102, PickUp = 196103, PickUpTitle = 113070;
    /// <summary>
    /// The first two stand on a banner where nobody is chosen yet, the last two are the question in
    /// SummonSelectPopup.
    /// </summary>
    public const int ChooseNivra = 111002, ChooseAide = 111003, WhichNivra = 191640, WhichAide = 191641;
    public const int Period = 113491, FullDate = 113492, UntilSure = 113085, AboutUntilSure = 113086;

    // Drawing
    public const int Rates = 196104, Once = 196105, TenTimes = 196106,
        SummonNow = 113388, Skip = 196107, Close = 196108, Again = 196109;
    public const int WhistleOnce = 191920, WhistleTenTimes = 191921;
    public const int Answers = 196110, RubiesForSummon = 100011, NoRoomForCards = 902189, AdvertSummonUsed = 113436,
        NotOnSale = 113411;
    public const int AdvertSummon = 113435, FreeSummon = 710007, ListScrolls = 191644, ListStands = 191645;
}
