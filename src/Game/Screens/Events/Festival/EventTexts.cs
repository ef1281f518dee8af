/*
 * Names the ids of event texts, so that screens can ask for a text by name.
 */
namespace Nivra.Game;

public static partial class Texts
{
    // Events
    public const int StillToGo = 113284, EventEnded = 100047, RemainingTime = 100054;
    public const int DrawOnce = 196641, DrawTen = 196642, Draws = 196643, DrawCount = 191303, SupportSoFar = 113291;
    public const int FloorRewards = 191304, BossSkills = 191305;
}
