namespace Nivra.Game;

public static partial class Texts
{
    // Events
    public const int EventStartsIn = 113284, EventEnded = 100047, DrawOnce = 196641, DrawTen = 196642, Draws = 196643;
}
