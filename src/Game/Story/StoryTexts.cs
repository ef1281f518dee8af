/*
 * Names the numbers of story and naming texts, so that layouts hand a button or check box a number
 * instead of words.
 */
namespace Nivra.Game;

public static partial class Texts
{
    public const int SkipStory = 198001, AutoPlay = 198002, NoCutScene = 198003, Starkeeper = 902498;

    // The player's name and introduction
    public const int YourName = 113385, NameRules = 113386, NameHint = 113387,
        NewName = 113148, Introduction = 113150, AboutIntroduction = 113152;
    public const int ThatsMe = 100005, Rename = 113149, BadWord = 113401, OwnName = 192180;
}
