/*
 * Numbers of the texts for the lab, the album and the backgrounds, grouped by the screens that say
 * them.
 */
namespace Nivra.Game;

public static partial class Texts
{
    // The lab
    public const int StrengthLab = 110013, ResourceLab = 113087, AboutStrengthLab = 113090, AboutResourceLab = 113091;
    public const int Stardust = 300001, StarSeed = 300002, TooFewMaterials = 100049, LabLevel = 192130;

    // The album
    public const int JourneyStories = 192140, FestivalStories = 192141, SeePictures = 192142, ChapterNumber = 192143, OnlyMine = 192144;
    public const int OnlyFavorites = 192145, NoPictures = 192146;

    /// <summary>Names of the kinds of pictures follow it.</summary>
    public const int KindBefore = 113421;

    // Backgrounds
    public const int WhoWaits = 192150, BackgroundPictures = 192151, HangInLobby = 192152, ShowWhileLoading = 192153, Kinds = 192154, OneAgain = 192155;
    /// <summary>
    /// TenAtMost is said when a list already holds MAX_SELECT_COUNT entries, so the text and that
    /// constant must change together. HowToCollect answers the help button beside the picture
    /// toggles.
    /// </summary>
    public const int AboutWhoWaits = 192156, TenAtMost = 113133, NowInLobby = 113135, NowWhileLoading = 113307, NowOnlyMine = 113320, HowToCollect = 113308;
}
