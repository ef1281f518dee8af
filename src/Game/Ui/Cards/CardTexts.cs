namespace Nivra.Game;

public static partial class Texts
{
    // Cards
    public const int All = 193001, Aides = 193002, LevelSync = 193003, ExchangePieces = 193004;
    public const int NotMetYet = 113389, Attack = 109121, Defence = 109122, Health = 109123, Speed = 109128;
}
