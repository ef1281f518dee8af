/*
 * Numbers of the texts for the minigame screens, added to the partial class Texts; code such as
 * MiniGameUI passes them to Say, so a changed number shows another text.
 */
namespace Nivra.Game;

public static partial class Texts
{
    public const int FindDifference = 113206, FindHidden = 113464, SlidingPuzzle = 113482;
    public const int AboutDifference = 113207, AboutHidden = 113465, AboutPuzzle = 113483;
    public const int Sketchbook = 113212, PageOfBook = 113213, TimeIsUp = 113209, EnterGame = 112010;
    public const int GetReady = 192120, Begins = 192121, LeaveGame = 192122,
        ToSketchbook = 192123, WholePicture = 192124, PageDone = 192125, HadRewards = 192126, NewStarCounts = 192127;
    public const int ResultNotSaved = 191781, SendAgain = 191782, LeaveUnsaved = 191783;
}
