namespace Nivra.Game;

public static partial class Texts
{
    // On the field
    public const int Miss = 197001, Ready = 197002, Fight = 197003, Round = 197004, TurnsOver = 197005, NoBattle = 197006, Turn = 112053;

    // The result
    public const int Victory = 197010, Defeat = 197011;
}
