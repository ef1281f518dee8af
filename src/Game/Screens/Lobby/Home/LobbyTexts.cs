namespace Nivra.Game;

public static partial class Texts
{
    // The lobby
    public const int Missions = 196001, Mail = 196002, Attendance = 196003, Shop = 196004, Exchange = 196005, FirstGift = 196006;
    public const int DailyTalk = 196007, Journey = 196008, Go = 196010, Chest = 196011;
    public const int ClearAStageFirst = 700102, Claim = 100021;
    public const int NoTalkToday = 113459, NoMoreTalks = 113461;

    /// <summary>Plus the number of a banner's page.</summary>
    public const int BannerBefore = 191720;

    // Notices
    public const int MoreTalk = 196501, HowIsIt = 196502, AboutReview = 196503, TellUs = 196504, Send = 196505;
    public const int NoComment = 191715;

    /// <summary>Title and words of each picture.</summary>
    public const int NoticeTitle = 196510;

    // The chest that fills by itself
    public const int ChestHolds = 112031, RefillsIn = 112035, LeftToday = 112036, Free = 112037, ChestIsEmpty = 700103;
    public const int Fill = 196012, AboutFill = 196013;
}
