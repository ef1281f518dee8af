namespace Nivra.Game;

public static partial class Texts
{
    public const int JourneyStories = 192140, FestivalStories = 192141, SeePictures = 192142, OnlyMine = 192144;
    public const int OnlyFavorites = 192145, NoPictures = 192146;

    /// <summary>Names of the kinds of pictures follow it.</summary>
    public const int KindBefore = 113421;
}
