/*
 * Gives names to the text ids of the profile popup, which other screens use as well. They are ids,
 * not words: Say turns them into text.
 */
namespace Nivra.Game;

public static partial class Texts
{
    // The player's profile
    public const int Profile = 196301, ChangePicture = 196302, ChangeName = 113148,
        Write = 196303, FarthestStage = 196304, HighestFloor = 196305;
    public const int TeamPower = 196306, Account = 196307, Copy = 196308,
        Copied = 113441, News = 196309, Pictures = 196310, PictureFrames = 196311;
    public const int Use = 113005, None = 100034, NoWords = 113151, Clan = 191710, InUse = 191711, CallFirst = 192191;
}
